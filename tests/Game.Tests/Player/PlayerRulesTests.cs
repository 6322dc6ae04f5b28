/*
 * Checks the rules for what a player holds: lives, diamonds, props, balls, stars, the difficulty
 * score and a record that comes from the cloud. xUnit builds a new instance for each test, so the
 * constructor gives each one a freshly started game. A test sets Player directly, lets Manager
 * apply a rule and reads Player again. Time passes by Host.Run, which plays it, or by Host.Jump,
 * which moves the clock at one stroke; limits such as Now + 60 run out that way.
 */
namespace BrickVolley.Tests.Player;

public class PlayerRulesTests : PlayerGame
{
    public PlayerRulesTests() => Start();

    static double Now => GameHelper.GetCurTimestamp();

    /// <summary>
    /// A life takes 1200 seconds. In the first row 2900 seconds turn 2 lives into 4 and leave 500,
    /// so counting goes on from 2400. In the third row the cap of 5 is reached after 3600 seconds
    /// and the count stays there; the 5400 seconds since then leave 600 after whole rounds of 1200.
    /// </summary>
    [Theory]
    [InlineData(2, 2900, 4, 500, 2400)]
    [InlineData(2, 500, 2, 500, 0)]
    [InlineData(2, 9000, 5, 600, 3600)]
    [InlineData(-3, 100, 0, 100, 0)]
    [InlineData(2, -600, 2, 0, -600)] // the clock was set back a little
    [InlineData(10, 5000, 10, 0, 5000)] // above the cap the count starts over
    public void Time_away_gives_stamina(int had, int away, int has, int towardsNext, int countedFrom)
    {
        var start = Player.LastChangeSpTime = Now;
        Player.Sp = had;
        Host.SetFocus(false);
        Host.Jump += TimeSpan.FromSeconds(away);
        Host.SetFocus(true);

        Assert.Equal((has, towardsNext), (Player.Sp, (int)Manager.GetNextSpTime()));
        // The last argument is an int and so means one decimal place, not a tolerance of one
        // second.
        Assert.Equal(countedFrom, Player.LastChangeSpTime - start, 1);
    }

    /// <summary>
    /// The ceiling is the greater of the cap, 5, and what the player had: 99 becomes 5 for one who
    /// had 3, but 10 for one who had 10.
    /// </summary>
    [Theory]
    [InlineData(10, 9, 9)] // a new player pays one life
    [InlineData(10, 99, 10)]
    [InlineData(3, 99, 5)]
    public void Stamina_is_never_filled_beyond_its_cap_nor_cut_to_it(int had, int set, int has)
    {
        Player.Sp = had;
        Manager.SetSp(set);
        Assert.Equal(has, Player.Sp);
    }

    [Fact]
    public void Lives_above_the_cap_are_lost_by_losing_only()
    {
        Player.Sp = 10;
        Manager.GiveSpBack(); // a won pit, for which nothing was paid
        Assert.Equal(10, Player.Sp);
        // Each round pays one life and gets it back, as in 10, 9, 10. With 3 the refund leads back
        // to 3 only, and the unlimited time then fills up to the cap, hence the Math.Max.
        foreach (var lives in new[] { 10, 6, 5, 3 })
        {
            Player.Sp = lives;
            Manager.SetSp(Player.Sp - 1);
            Manager.GiveSpBack();
            Manager.SetUnlimitSpTime(60);
            Assert.Equal(Math.Max(lives, 5), Player.Sp);
        }
        // The paid life has already grown back, from 4 to 5, so the refund must not lift the count
        // to 6.
        Manager.SetSp(4);
        Manager.SetSp(5); // comes by itself during the battle
        Manager.GiveSpBack();
        Assert.Equal(5, Player.Sp);
        Player.Sp = 10;
        Manager.SetSp(9); // a lost level, and then a won pit
        // This call ends the claim to the life paid before it. Without it the 9 would go back to
        // 10, as in the first round of the loop.
        Manager.AddSurivalLevelPlayTimes(1);
        Manager.GiveSpBack();
        Assert.Equal(9, Player.Sp);
    }

    [Fact]
    public void A_machine_that_slept_has_earned_its_lives()
    {
        Host.Run(1);
        Manager.SetSp(0);
        Host.Run(60);
        Host.Jump += TimeSpan.FromMinutes(50);
        Host.Run(1);
        // 60 + 3000 + 1 seconds make 3061: two lives of 1200 and 661 seconds over, which is 11
        // whole minutes. The focus is not lost in this test, so the gap has to be noticed without
        // it.
        Assert.Equal((2, 11), (Player.Sp, (int)Manager.GetNextSpTime() / 60));
        Host.Jump += TimeSpan.FromHours(3);
        Host.Run(1);
        Assert.Equal(5, Player.Sp);

        Host.Jump += TimeSpan.FromHours(3);
        Host.Run(1);
        // The hours spent with full lives must not turn into a sixth one when the cap rises to 6;
        // counting begins only now.
        Manager.AddSpMax(1);
        Host.Run(1);
        Assert.Equal((5, 0), (Player.Sp, (int)Manager.GetNextSpTime() / 60));
    }

    [Fact]
    public void The_season_pass_takes_its_stamina_cap_along()
    {
        Manager.SetGoldPassTime(Now + 60);
        Manager.ChangeSpMaxLimit(3);
        Assert.Equal(8, Player.SpMax);
        Host.Jump += TimeSpan.FromMinutes(2);
        Assert.Equal(5, Player.SpMax);
        Manager.SetGoldPassTime(Now + 60);
        // The three extra lives ended with the pass that was running, and a later pass does not
        // bring them back.
        Assert.Equal(5, Player.SpMax);
    }

    [Fact]
    public void After_a_lent_ball_the_last_owned_one_comes_back()
    {
        Manager.BuyBall(BallType.IceBall);
        // LavaBall is in use when DuckBall arrives, but it is lent too and runs out at the same
        // time. IceBall therefore has to stay remembered through both loans.
        foreach (var lent in new[] { BallType.LavaBall, BallType.DuckBall })
        {
            Manager.ChangeBallData(new MyBallData { ballType = lent, time = Now + 60 });
            Manager.SetCurBall(Player.Owned(lent));
        }
        Assert.Equal(BallType.DuckBall, Player.CurBall.ballType);
        Host.Jump += TimeSpan.FromMinutes(2);
        Assert.Same(Player.Owned(BallType.IceBall), Player.CurBall);
    }

    [Fact]
    public void Diamonds_and_props_never_fall_below_nothing()
    {
        Player.DailyActiveFirstShowBoxed = true;
        Manager.AddDiamond(200);
        Manager.AddDiamond(-500);
        Manager.AddDiamond(100000);
        // 200 less 500 stops at 0, and the loss does not lower the total. The addition of 100000
        // is expected to change none of the three counts.
        Assert.Equal((0, 200, 200), (Player.Diamond, Player.TotalDiamond, Player.DailyActiveTarDatas[(int)EDailyActive.GetGold]!.num));

        Manager.ChangeProp(EPropType.Hammer, 3);
        Manager.ChangeProp(EPropType.Hammer, -5);
        Manager.ChangeProp(EPropType.CleanLine, -1);
        // A prop that was not touched stays at -1. A change, even a loss, brings it to 0 or above.
        Assert.Equal([0, 0, -1, -1, -1], Player.PropNums);

        // Adding 10 here would wrap round to a negative int; both counts stop at the maximum
        // instead.
        Player.Diamond = Player.TotalDiamond = int.MaxValue - 5;
        Manager.AddDiamond(10);
        Assert.Equal((int.MaxValue, int.MaxValue), (Player.Diamond, Player.TotalDiamond));
    }

    [Fact]
    public void Time_is_still_counted_after_weeks_of_play()
    {
        // A float near one million moves in steps of 0.0625, so short frame times added to it one
        // by one would be rounded away and the count would stand still.
        Player.TotalRunTime = 1_000_000;
        Host.Run(10);
        Assert.Equal(1_000_010, Player.TotalRunTime, 0.1f);
    }

    [Fact]
    public void Changes_of_one_moment_cost_one_save()
    {
        Host.Run(0.2f);
        // Finish comes first, so that a save still being written is on disk before the file is
        // read.
        var gold = () => { SaveFile.Finish(); return SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(FileOf("playerInfo.dat")))!.Gold; };
        Manager.AddGold(1);
        Host.Run(0.05f);
        Manager.AddGold(2);
        // Nothing is written 0.05 seconds after the first change; 0.07 seconds later one read
        // finds both, 1 + 2. Losing the focus does not wait, so the 4 is there at once.
        Assert.Equal(0, gold());
        Host.Run(0.07f);
        Assert.Equal(3, gold());
        Manager.AddGold(4);
        Host.SetFocus(false);
        Assert.Equal(7, gold());
    }

    /// <summary>
    /// PlayerLevelScore moves with each result, while ShouldUsePlayerLevelScore is the one the
    /// difficulty goes by. In the last row a loss takes the first from 15 to 10, but 15 stays in
    /// use and the level stays Hard.
    /// </summary>
    [Theory]
    [InlineData(5, 1, "w", 6, 6, PlayerLevelEnum.Normal)]
    [InlineData(10, 1, "w", 10, 11, PlayerLevelEnum.Normal)] // the sum above the band's best counts once
    [InlineData(3, 1, "l", 0, 3, PlayerLevelEnum.Newbie)]
    [InlineData(14, 11, "w", 15, 15, PlayerLevelEnum.Hard)]
    [InlineData(15, 11, "l", 10, 15, PlayerLevelEnum.Hard)] // a loss waits for the next win or a pause
    public void Wins_and_losses_move_the_difficulty(int score, int level, string result, int newScore, int inUse, PlayerLevelEnum difficulty)
    {
        (Player.PlayerLevelScore, Player.ShouldUsePlayerLevelScore, Player.CurrentLevelNum) = (score, score, level);
        Manager.InitPlayerLevelList(withLogTime: true);
        if (result == "w")
            Manager.addWinPlayerLevelScore();
        else
            Manager.addLosePlayerLevelScore();
        Assert.Equal((newScore, inUse, difficulty), (Player.PlayerLevelScore, Player.ShouldUsePlayerLevelScore, Manager.GetCurPlayerLevelEnum()));

        Host.Jump += TimeSpan.FromHours(5);
        Manager.InitPlayerLevelList(withLogTime: true);
        Host.Jump += TimeSpan.FromHours(5);
        Manager.InitPlayerLevelList(withLogTime: true);
        // Ten hours have gone by, but in two pauses of five. A pause is measured from the latest
        // call that logs the time and is not added up; the 6.1 hours below are long enough.
        Assert.Equal(inUse, Player.ShouldUsePlayerLevelScore);
        Host.Jump += TimeSpan.FromHours(6.1);
        Manager.InitPlayerLevelList(withLogTime: true);
        Assert.Equal(newScore, Player.ShouldUsePlayerLevelScore);
    }

    [Fact]
    public void The_season_pass_takes_stars_up_to_its_last_step()
    {
        (Player.CurrentLevelNum, Player.DailyActiveFirstShowBoxed) = (GameSetting.mDailyActiveUnlockLV, true);
        (Player.GoldPassId, Player.star) = (1, 785);
        for (var win = 0; win < 3; win++)
            Manager.AddStar(3);
        // The pass goes from 785 to 788 and 791, and the third win adds nothing to it. The daily
        // counts still take all three wins, nine stars in sum.
        Assert.Equal(791, Player.star);
        Assert.Equal((9, 3), (Player.DailyActiveTarDatas[(int)EDailyActive.CollectStar]!.num, Player.DailyActiveTarDatas[(int)EDailyActive.PerfectPass]!.num));
    }

    [Fact]
    public void A_cloud_document_keeps_the_ball_in_use_among_the_owned_ones()
    {
        var name = Player.GUID;
        // Numbers may come as text, a null name becomes empty, an unknown member is skipped, and
        // the player's own GUID stays. The balls in use are separate objects in the document and
        // have to be matched with entries of MyBalls.
        Player.FromJson("""
            {"Gold":"12","TotalRunTime":"1.5","PigBankLv":3,"GUID":"other","Name":null,"Compaign":2,
             "MyBalls":[{"ballType":1},{"ballType":14,"time":"99999999999.5"}],
             "CurBall":{"ballType":14,"time":99999999999.5},"LastBall":{"ballType":1},"Unheard":{}}
            """);
        Assert.Equal((12, 1.5f, 3, name, "", E_Compaign.Purchase), (Player.Gold, Player.TotalRunTime, Player.PigBankLv, Player.GUID, Player.Name, Player.Compaign));
        Assert.Same(Player.MyBalls[1], Player.CurBall);
        Assert.Same(Player.MyBalls[0], Player.LastBall);
    }

    [Fact]
    public void A_cloud_document_brings_the_whole_record()
    {
        // Reflection finds the members, so a new public property is covered without a change here.
        // Numbers differ by their place in the list, which shows up two members that were swapped;
        // the quotation mark and the ü try the escaping.
        var properties = typeof(PlayerInfo7).GetProperties().Where(property => property.SetMethod is { IsPublic: true }).ToList();
        foreach (var (number, property) in properties.Index())
            if (property.PropertyType == typeof(bool))
                property.SetValue(Player, true);
            else if (property.PropertyType.IsPrimitive)
                property.SetValue(Player, Convert.ChangeType(100 + number, property.PropertyType));
            else if (property.PropertyType == typeof(string))
                property.SetValue(Player, "\"ü" + number);
        Player.MyBalls.Add(new() { ballType = (BallType)14, time = 1.5 });
        Player.EventDatas.Add(new() { Score = 3, EndTime = 1.5 });
        Player.DailyActiveTarDatas[2] = new() { num = 4 };
        Player.AddBallLimitDatas.Add(new() { num = 5, time = 1e10 });
        Player.Mend();

        var other = new PlayerInfo7();
        other.FromJson(Player.ToJson());

        Assert.All(properties, property => Assert.Equivalent(property.GetValue(Player), property.GetValue(other), strict: true));
        Assert.Equal("", other.GUID);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Both_roads_come_from_the_cloud(bool isBackAtPits)
    {
        var other = new PlayerInfo7 { CurSurvivalLevelNum = 21 };
        other.DefaulData();
        // From here on CurSurvivalLevelNum stands for the rabbit road, so the 10 set next leaves
        // the 21 of the other road alone. After TakeOver nothing of the local 3 may remain.
        other.OpenRabbitRoad();
        (other.CurSurvivalLevelNum, other.IsBackAtPits) = (10, isBackAtPits);
        Player.CurSurvivalLevelNum = 3;
        Manager.TakeOver(other);
        Assert.Equal((21, 10, !isBackAtPits), (Player.SurvivalLevelOf(rabbit: false), Player.SurvivalLevelOf(rabbit: true), Player.IsOnRabbitRoad));
    }
}
