/*
 * Checks how rewards, given as a flat list of id and amount in turn, reach the player and which
 * box shows them. Give passes such a list to PlayerInfoHelper.Reward, and the tests then read
 * Player, the reported events and the list shown. That list is filled by LookAtTheBox, which
 * listens to the log for the reward box being opened, notes its contents and releases it. The
 * tests depend on this release, since a box that stays open holds up the next one.
 */
using BrickVolley.Tests.Platform;
using static BrickVolley.ResId;

namespace BrickVolley.Tests.Player;

public class RewardTests : PlatformTest
{
    readonly List<string> shown = [];

    public RewardTests()
    {
        Start(PlatformSet.Android);
        Log.Written += LookAtTheBox;
    }

    public override void Dispose()
    {
        // Taken off before the base class closes the game, so that nothing logged while closing
        // reaches this instance.
        Log.Written -= LookAtTheBox;
        base.Dispose();
    }

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static double Now => GameHelper.GetCurTimestamp();

    void Give(RewardUIType type, params List<int> rewards) => PlayerInfoHelper.Instance.Reward(rewards, "test", type);

    [Fact]
    public void Each_kind_of_resource_reaches_the_player()
    {
        // A new player has 10 lives, more than the cap, where added ones would not show. From 1
        // the two given here lead to 3.
        Manager.SetSp(1);
        Give(RewardUIType.Normal, Diamond, 50, Hammer, 2, Rocket, 1, ReviveCard, 3, PowerLimit, 1, Power, 2);
        Assert.Equal((50, 50, 3, 6), (Player.Diamond, Player.TotalDiamond, Player.Sp, Player.SpMax));
        Assert.Equal([2, -1, -1, 1, 3], Player.PropNums);
        Assert.Equal(
            ["g_coin_get: test, 50, 50", "g_item_get: Hammer, 2, test", "g_item_get: CleanFive, 1, test", "g_item_get: Resurrection, 3, test"],
            Reported);

        // The amounts of these three are minutes, while the times kept on the player are in
        // seconds.
        Give(RewardUIType.Normal, EndlessPower, 30, AimLine, 20, TimedDoubleBall, 10);
        Assert.Equal((30 * 60, 20 * 60, 10 * 60), ((int)(Player.UnlimitSpTime - Now), (int)(Player.LimitAddAim!.time - Now), (int)(Player.AddBallLimitDatas[0].time - Now)));
        Assert.Equal(2, shown.Count);
    }

    [Fact]
    public void A_ball_owned_for_good_turns_into_diamonds_and_a_lent_one_stays_longer()
    {
        var ball = Ball(BallType.LavaBall);
        // For a ball an amount of 1 means for good, which is kept as time 0; 30 lends it for 30
        // minutes. Two loans add up to 60 minutes, and a ball already owned for good is paid out
        // as 8000 diamonds. With RewardUIType.None no box opens, so only the first and the last
        // gift are in shown.
        Give(RewardUIType.Normal, ball, 30);
        Give(RewardUIType.None, ball, 30);
        Assert.Equal(60 * 60, Player.Owned(BallType.LavaBall).time - Now, 1);

        Give(RewardUIType.None, ball, 1);
        Assert.Equal((0, 0), (Player.CurBall.time, Player.Diamond));
        Assert.Equal(BallType.LavaBall, Player.CurBall.ballType);

        Give(RewardUIType.Purchase, ball, 1);
        Assert.Equal(8000, Player.Diamond);
        Assert.Equal([$"Ball {ball},30", $"Normal ui_shop_purchase_successful{Diamond},8000"], shown);
    }

    /// <summary>Whatever was in use before, for good or lent.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_ball_that_is_given_is_used_at_once(int minutes)
    {
        // With 1 the IceBall is owned, with 2 it is lent for two minutes. In the second case its
        // loan ends during the jump, which must not take the DuckBall out of use.
        Give(RewardUIType.None, Ball(BallType.IceBall), minutes);
        PlayerInfoHelper.Instance.UseBall(Ball(BallType.IceBall));
        Give(RewardUIType.None, Ball(BallType.DuckBall), 1);
        Assert.Equal(BallType.DuckBall, Player.CurBall.ballType);
        Host.Jump += TimeSpan.FromMinutes(5);
        Assert.Equal(BallType.DuckBall, Player.CurBall.ballType);
    }

    [Fact]
    public void A_ball_chest_gives_what_is_missing_and_then_diamonds()
    {
        var chest = DataHelper.GetBallGiftboxVO(LegendaryBallChest)!;
        // One call for each ball in the chest is just enough: the amount of 3 still gives a single
        // ball, and none comes twice. A duplicate would have brought 8000 diamonds, but only the
        // single ones given beside the chest are counted.
        foreach (var _ in chest.ballsId)
            Give(RewardUIType.None, LegendaryBallChest, 3, Diamond, 1);
        Assert.True(chest.ballsId.TrueForAll(PlayerInfoHelper.Instance.IsMyBallForeverById));
        Assert.Equal((chest.ballsId.Count + 1, chest.ballsId.Count), (Player.MyBalls.Count, Player.Diamond));

        Give(RewardUIType.Normal, LegendaryBallChest, 1, Diamond, 1);
        Assert.Equal($"Box {LegendaryBallChest},1,{Diamond},1,{Diamond},8000", shown.Single());
    }

    [Fact]
    public void A_gift_box_leaves_its_table_as_it_was()
    {
        var box = DataHelper.GetGiftboxVO(GiftBox(12))!;
        var own = box.items.Count;
        // A random prop and a ball the player already owns are entries that have to be replaced by
        // something else when the box is opened. That must happen in a copy, or the table would
        // differ for the next box.
        box.items.AddRange([RandomProp, 1, Ball(BallType.NormalBall), 1]);
        var before = box.items.ToList();

        Give(RewardUIType.Normal, box.id, 1);
        var after = box.items.ToList();
        // The table is put back before the asserts, so that a failing one does not leave the added
        // entries in it.
        box.items.RemoveRange(own, 4);

        Assert.Equal(before, after);
        Assert.Equal(5, Player.PropNums.Take(4).Sum());
        Assert.Equal($"Gift {box.id},1", shown.Single());
    }

    [Fact]
    public void Removed_ads_and_the_season_pass_are_granted_without_a_box()
    {
        Give(RewardUIType.Normal, SeasonPass, 1);
        Assert.Equal((true, true), (Player.CloseAds, Player.IsGoldPass));
        Assert.Equal(["g_res_get: no_ads", "g_res_get: gold_pass"], Reported);

        Give(RewardUIType.Normal, RemoveAds, 1, Diamond, 5);
        // An id without an amount and an id that stands for nothing are both passed over without a
        // box.
        Give(RewardUIType.Normal, Diamond);
        Give(RewardUIType.Normal, -5, 1);
        PlayerInfoHelper.Instance.DailyReward([Ball(BallType.NormalBall), 1], 10017);
        Assert.Equal([$"Normal {Diamond},5", $"Gift 10017,1,{Ball(BallType.NormalBall)},1"], shown);
    }

    void LookAtTheBox(LogEntry entry)
    {
        // The space at the end of the prefix keeps out boxes whose key merely begins with the same
        // letters. The log line only tells that the box opened; what it holds is read from the
        // control.
        if (!entry.Message.StartsWith($"Show:{UIKey.UI_Reward} ") || UIManager.Ins.GetUIControl(UIKey.UI_Reward) is not RewardControl box)
            return;
        shown.Add($"{box.ShowType} {box.title}{string.Join(",", box.RewardList!)}");
        // As if it were closed at once: the next one waits for that.
        box.Release();
    }
}
