/*
 * Plays through a medal round: the gifts, the prize, the invitation on the home screen and the
 * player's place among 49 rivals. Open backdates the round's start, writes the scores straight
 * into Settings and shows the panel; from there the tests go on by clicks, by running the host and
 * by moving its clock. The stage in Settings links the panel to MedalHome, whose Offer opens
 * something while a prize or an invitation is due. A start 73 hours back counts as ended, and
 * closing the panel then leaves the stage at ResultShown until the prize is claimed.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class MedalScreenTests : HomeTest
{
    /// <param name="hours">Since the round began.</param>
    MedalRankPanel Open(int hours, int score, int gold)
    {
        (Player.Name, Player.CurrentLevelNum) = ("Ann", 59);
        Settings.MedalRankStartTime = GameHelper.GetCurTimestamp() - hours * 3600;
        (Settings.MedalRank, Settings.MedalScore, Settings.GoldMedalScore) = (MedalStage.Playing, score, gold);
        Settings.MRLastAddScoreTime = GameHelper.GetCurTimestamp();
        // The rivals hold 100, 200 and so on up to 4900, so a score of 5000 beats them all and
        // 4850 comes second, behind 4900 alone.
        Settings.MedalRankRobots = [.. Enumerable.Range(1, 49).Select(number => new MedalRankRobot { name = $"Rival {number}", score = number * 100 })];
        return Show<MedalRankPanel>(UIKey.UI_MedalRank);
    }

    [Fact]
    public void GiftsAreTakenOneAfterTheOther()
    {
        // 1300 gold is past the gift marks at 500 and 1200, so two gifts wait.
        var panel = Open(10, 1500, 1300);
        Assert.True(panel.me.Node.IsActive);
        for (var gift = 0; gift < 2; gift++)
        {
            // While a gift waits the panel offers no way to close it; the button is back only
            // after the second claim.
            Assert.False(panel.btn_close.IsActive);
            Click(panel.btn_claim);
            Host.Run(0.2f);
            Assert.Equal(new[] { 500, 1200 }[gift], Settings.MedalGotRewardScore);
            UIManager.Ins.Hide(UIKey.UI_Reward, true);
            Host.Run(0.5f);
        }
        Assert.Equal((false, true, true), (panel.btn_claim.IsActive, panel.btn_continue.IsActive, panel.btn_close.IsActive));

        // What was taken can be looked at, but not taken again; the next needs twelve more first tries.
        var box = UIManager.Ins.Control<GiftBoxControl>(UIKey.UI_GiftBox);
        // Exactly on the second gift's mark, so the box must count a mark that is just reached as
        // reached.
        Settings.GoldMedalScore = 1200;
        Click(panel.sld.btn_rewards[1]);
        Assert.True(box.Needlv < 0);
        Host.Run(0.5f);
        UIManager.Ins.Hide(UIKey.UI_GiftBox, true);
        Host.Step(2);
        Settings.GoldMedalScore = 1300;
        Click(panel.sld.btn_rewards[2]);
        Assert.Equal(12, box.Needlv);
    }

    [Fact]
    public void ThePrizeWaitsForThePlayerAndIsPaidOnce()
    {
        var diamonds = Player.Diamond;
        Open(73, 5000, 600).Hide(true);
        Host.Run(0.5f);
        // Looking at the result and closing the panel pays nothing; only the claim does.
        Assert.Equal((MedalStage.ResultShown, diamonds), (Settings.MedalRank, Player.Diamond));

        var home = Visit(59);
        Assert.Equal(HomeStep.Opened, home.Part<MedalHome>().Offer());
        Host.Run(1);
        Click(World.Find<MedalRankPanel>()!.btn_claim);
        Host.Run(0.5f);

        // With the gift that was earned in time.
        Assert.Equal((diamonds + 1000, true), (Player.Diamond, Player.IsUnlimitSp));
        // The claim has used up the prize, so neither the home screen nor a newly opened panel
        // offers it again.
        Assert.Equal(HomeStep.Nothing, home.Part<MedalHome>().Offer());
        Assert.False(Show<MedalRankPanel>(UIKey.UI_MedalRank).btn_claim.IsActive);
    }

    [Fact]
    public void ARoundInvitesOnceHoweverOftenTheGameIsStarted()
    {
        Host.Jump += TimeHelper.Parse("2021-04-16 09:00:00") - GameHelper.GetNowUtcDateTime();
        Assert.Equal(HomeStep.Opened, Visit(60).Part<MedalHome>().Offer());
        Host.Run(0.5f);
        // Five hours later is still the same Friday and the same round, so only what was saved can
        // keep the second visit quiet.
        Restart(TimeSpan.FromHours(5));
        StartScreens();
        StartServices();
        Assert.Equal(HomeStep.Nothing, Visit(60).Part<MedalHome>().Offer());
    }

    /// <summary>Whoever comes back only for the next round has the last one's prize first.</summary>
    [Fact]
    public void TheNextRoundWaitsForThePrize()
    {
        Player.CurrentLevelNum = 60;
        Host.Jump += TimeHelper.Parse("2021-04-16 09:00:00") - GameHelper.GetNowUtcDateTime();
        // 177 hours before Friday 09:00 is midnight of the Friday before, so a whole week has
        // passed and the next round is due.
        Open(7 * 24 + 9, 5000, 600).Hide(true);
        // Open has put the level back to 59.
        Player.CurrentLevelNum = 60;
        var diamonds = Player.Diamond;
        // This check would open the new round, but the unclaimed prize has to hold the old stage
        // and score in place.
        MedalRankOpenControl.CheckOpen();
        Assert.Equal((MedalStage.ResultShown, 5000), (Settings.MedalRank, Settings.MedalScore));

        var medals = Visit(60).Part<MedalHome>();
        Assert.True(medals.IsDue());
        Assert.Equal(HomeStep.Opened, medals.Offer());
        Host.Run(1);
        Click(World.Find<MedalRankPanel>()!.btn_claim);
        Host.Run(2.5f);
        // The claim pays the prize and then lets the new round open, with the score back at 0.
        Assert.Equal((diamonds + 1000, MedalStage.Open, 0), (Player.Diamond, Settings.MedalRank, Settings.MedalScore));
    }

    [Fact]
    public void WhoeverWonNothingGetsNothing()
    {
        Open(73, 0, 0).Hide(true);
        Settings.MedalRankRobots.Clear();
        Assert.False(Show<MedalRankPanel>(UIKey.UI_MedalRank).btn_claim.IsActive);

        // The round has ended while the player was thinking of a name.
        Settings.MedalRank = MedalStage.Open;
        // Joining late must not start play in a round that is over, so the stage stays as it was.
        MedalRankOpenControl.Join();
        Assert.Equal(MedalStage.Open, Settings.MedalRank);
    }

    [Fact]
    public void TheResultIsTheSameAtASecondLook()
    {
        // The rivals' gains are drawn at random; a fixed seed makes the places repeatable.
        Rng.Seed(3);
        Player.CurrentLevelNum = 59;
        var panel = Open(71, 4850, 0);
        foreach (var rival in Settings.MedalRankRobots)
            (rival.group, rival.MedalMax) = (new MedalGroup { iIdleWinRate = 100, iIdleTime = 3, iGoldRate = 100 }, new MedalMaxData { GoldNum = 50 });
        Assert.Equal(2, UIManager.Ins.Control<MedalRankControl>(UIKey.UI_MedalRank).MyRank);

        // 71 and 2 hours make 73, so the round ends while the panel is open and the rivals have
        // gained enough to push the player down from second.
        Host.Jump += TimeSpan.FromHours(2);
        Host.Run(2);
        var place = UIManager.Ins.Control<MedalRankControl>(UIKey.UI_MedalRank).MyRank;
        Assert.True(place > 2);
        panel.Hide(true);
        Show<MedalRankPanel>(UIKey.UI_MedalRank);
        // The place is fixed with the result. If opening the panel let the rivals gain once more,
        // it would differ here.
        Assert.Equal(place, UIManager.Ins.Control<MedalRankControl>(UIKey.UI_MedalRank).MyRank);
    }
}
