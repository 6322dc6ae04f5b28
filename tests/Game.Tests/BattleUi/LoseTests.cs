/*
 * Checks what a lost battle offers and what becomes of it: revives and their price, the pack for a
 * player with nothing left, the warning before giving up, and the list of targets. Lose ends the
 * running battle and opens the panel itself, so a test sets level, cards, diamonds and revive
 * count beforehand, because the panel chooses its buttons from them as it opens. Clicking an offer
 * should close the panel and bring the battle back to Play. The last test needs no battle: it
 * moves the clock and sends the event of a loss.
 */
namespace BrickVolley.Tests.BattleUi;

public sealed class LoseTests : ResultTest
{
    /// <summary>
    /// Starts a plain level of three bricks if no battle is alive, so a test may prepare its own.
    /// The panel is refreshed on opening, and later changes to the player's data wouldn't show in
    /// it.
    /// </summary>
    GameWinOrOverPanel Lose()
    {
        if (!BattleManager.Instance.Alive())
            Start("10 10 10");
        Battle.doLose();
        var panel = Open(GameWinOrOverPanel.Build(), panel => panel.Refresh());
        Host.Run(1);
        return panel;
    }

    /// <summary>Also when it is lost.</summary>
    [Fact]
    public void TheFirstLevelEverPaysOnce()
    {
        Start("10 10 10");
        Field.GetLevelConfig()!.Number = 1;
        Player.Compaign = E_Compaign.None;
        // Losing twice must pay the 500 diamonds once, although the level number and the campaign
        // are still the same.
        Battle.doLose();
        Battle.doLose();
        Assert.Equal(500, Player.Diamond);
    }

    /// <summary>
    /// Lists the active buttons in the fixed order free, card, video, diamonds. Expected strings
    /// have to keep that order.
    /// </summary>
    static string Offers(GameWinOrOverPanel panel) => string.Join(" ", new (string, Button)[]
    {
        ("free", panel.btn_FreeRelive), ("card", panel.btn_ReliveCard), ("video", panel.btn_Ad), ("diamonds", panel.btn_GoldRevive),
    }.Where(offer => offer.Item2.Node.Active).Select(offer => offer.Item1));

    [Theory]
    [InlineData(10, 5, false, 0, "free")]
    [InlineData(30, 0, false, 0, "free")]
    [InlineData(30, 1, false, 0, "card video")]
    [InlineData(30, 1, false, 9, "card diamonds")]
    [InlineData(10, 0, true, 0, "card video")]
    public void ThePlayerIsOfferedWhatFits(int level, int revives, bool isBuyer, int videosToday, string offers)
    {
        // At level 10 even the sixth revive is free, at level 30 just the first. After that a card
        // or a video is offered, and with nine videos used today diamonds take the video's place.
        // A buyer gets no free revive at level 10.
        Start("10 10 10");
        (Player.CurrentLevelNum, Player.IsPurchaseUser, Player.AdReviveData.num) = (level, isBuyer, videosToday);
        Settings.ReliftTimeCount = revives;

        Assert.Equal(offers, Offers(Lose()));
    }

    [Theory]
    [InlineData("free", 3, 0, 0, 1)]
    [InlineData("card", 3, -1, 0, 2)]
    [InlineData("video", 1, 0, 0, 2)]
    [InlineData("diamonds", 1, 0, -200, 1)]
    public void AReviveMovesTheBricksUpAndGoesOn(string way, int rows, int cards, int diamonds, int revives)
    {
        Start("10 10 10");
        Player.CurrentLevelNum = 30;
        // At level 30 a count of 0 makes the revive free, and 1 rules that out. Nine videos used
        // bring up the diamond button in the next line.
        Settings.ReliftTimeCount = way == "free" ? 0 : 1;
        Player.AdReviveData.num = way == "diamonds" ? 9 : 0;
        (Player.PropNums[4], Player.Diamond) = (2, 300);
        var brick = UnitAt(1, 2);
        var panel = Lose();

        Click(way switch { "free" => panel.btn_FreeRelive, "card" => panel.btn_ReliveCard, "video" => panel.btn_Ad, _ => panel.btn_GoldRevive });
        Host.Run(1);

        Assert.False(panel.IsActive);
        Assert.Equal(BattleBase.BattleStates.Play, Battle.CurBattleState);
        // The brick starts in row 2. A free revive or a card lifts it by three rows to 5, a video
        // or diamonds by one to 3.
        Assert.Equal(2 + rows, brick.GetMainCell()!.ToPoint().Y);
        // Diamonds cost 200 of the 300 and, unlike the other ways, leave the revive count as it
        // was.
        Assert.Equal((2 + cards, 300 + diamonds, revives), (Player.PropNums[4], Player.Diamond, Settings.ReliftTimeCount));
        Assert.Empty(Faults);
    }

    [Theory]
    [InlineData(0, 499, 17, true)]
    [InlineData(0, 499, 16, false)]
    [InlineData(0, 500, 17, false)]
    [InlineData(1, 0, 17, false)]
    public void APackIsForThoseWhoHaveNothingLeft(int cards, int diamonds, int level, bool isOffered)
    {
        // Each refused case misses one condition by the smallest step: level 16 instead of 17, 500
        // diamonds instead of 499, one card instead of none.
        Start("10 10 10");
        (Player.PropNums[4], Player.Diamond, Player.CurrentLevelNum) = (cards, diamonds, level);
        var panel = Lose();
        Assert.Equal(isOffered, panel.obj_revive.Active);
        if (!isOffered)
            return;

        Buy(panel.btn_buyReviveGift);
        Host.Run(0.5f);

        Assert.Equal(BattleBase.BattleStates.Play, Battle.CurBattleState);
        // The pack adds 1000 diamonds to the 499 and leaves one card, and the battle goes on
        // without another click.
        Assert.Equal((1499, 1), (Player.Diamond, Player.PropNums[4]));
        Assert.Equal(2, DataCenter.Ins.reviveDataMgr.reviveData!.reviveType);
    }

    [Fact]
    public void GivingUpSaysFirstWhatIsLost()
    {
        Start("10 10 10");
        RunStreak(4);
        (Settings.MedalRank, Settings.MedalRankStartTime, Settings.MedalLevelEnterTimes) = (2, GameHelper.GetNowLocalTimestamp(), 1);
        var panel = Lose();

        // The first click shows the streak that would be lost and opens no box. The second one, on
        // the same button, gives up.
        Click(panel.btn_OpenRetry);
        Assert.True(panel.obj_EventReward_Loss.IsActive);
        Assert.Equal(LanUtil.getValue("back_quit_button_Settlement3"), panel.obj_EventReward_Loss.txt_EventsRewardInfo.Text);
        Assert.False(UIManager.Ins.HasBox);

        Click(panel.btn_OpenRetry);
        Host.Step(3);
        Assert.False(panel.IsActive);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_LoseRetry));
    }

    [Fact]
    public void ACompleteTargetIsTickedOff()
    {
        Start("10 10 10", (WinConditonType.AllBrick, 0), (WinConditonType.Chocolate, 5), (WinConditonType.Balloon, 2));
        Battle.AddCollectCounter(WinConditonType.Balloon, 1);
        var panel = Lose();

        // Three bricks are left, and one of two balloons is missing. No chocolate stands on the
        // field, so that target is ticked and shows no number.
        Assert.Equal(["3", "", "1"], panel.txt.Select(text => text.Text));
        Assert.Equal([false, true, false], panel.targetComplete.Select(mark => mark.Active));
    }

    [Theory]
    [InlineData(3, "2021-01-01 10:00:00", "2021-01-05 09:59:00", 2, 202101031000)]
    [InlineData(3, "2021-01-01 10:00:00", "2021-01-05 14:00:00", 1, 202101051000)]
    [InlineData(2, "2021-01-01 10:00:00", "2021-01-03 09:59:00", 2, 202101011000)]
    [InlineData(0, "1970-01-01 00:00:00", "2021-01-01 10:00:00", 1, 197001010000)]
    public void PacksGetSmallerEveryTwoDays(int step, string changed, string now, int offered, long stamp)
    {
        // Shifts the host's clock so that the local time becomes the wanted one.
        Host.Jump += TimeHelper.Parse(now) - GameHelper.GetNowLocalDateTime();
        (Settings.CurReviveId, Settings.ReviveLastUpTime) = (step, GameHelper.DateTimeToYMDHM(TimeHelper.Parse(changed)));

        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE);

        // Each full two days take one step off, and the stamp moves by just those days, so the
        // rest counts towards the next step. From 1 January 10:00 to 5 January 09:59 is one
        // period: 3 becomes 2, stamped 3 January 10:00. At 14:00 it is two, which gives 1. A
        // minute short of two days changes nothing, and step 0 becomes 1 with its stamp kept.
        Assert.Equal(offered, DataCenter.Ins.reviveDataMgr.reviveData!.reviveType);
        Assert.Equal(stamp, Settings.ReviveLastUpTime);
    }
}
