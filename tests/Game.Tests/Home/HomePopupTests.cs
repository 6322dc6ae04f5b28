/*
 * Checks which boxes the home screen offers by itself, in what order and how many in one visit.
 * The constructor puts one plain test panel in the place of each box, so only the keys in Shown
 * matter. Boxes makes a visit at a level, closes whatever opens and asks for the next offer until
 * nothing more can come, then clears up for another visit. Player, Settings and GlobalValue decide
 * what is due.
 */
namespace BrickVolley.Tests.Home;

public sealed class HomePopupTests : HomeTest
{
    public HomePopupTests()
    {
        // Only their order counts here.
        Assets.AddTemplates(typeof(HomePopupTests).Assembly);
        // The main screen stays real, since it is the one that makes the offers.
        foreach (var key in UIKey.All.Where(static key => key != UIKey.UI_Main))
            UIManager.Ins.Add(new UIData(key, "Test/Panel.prefab", UIType.Popup, false, false));
    }

    /// <summary>What a visit offers, with each box closed again.</summary>
    List<string> Boxes(int level, bool isAfterWin = false)
    {
        if (isAfterWin)
            VisitAfterWin(level);
        else
            Visit(level);
        Host.Run(1);
        // Far more rounds than a visit has offers, so a list that ends early ends by the game's
        // own limit.
        for (var i = 0; i < 20; i++)
        {
            UIManager.Ins.CloseBoxes();
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
            Host.Step(2);
        }
        // The first entry is the main screen itself.
        var shown = Shown.Skip(1).ToList();
        // Hidden and cleared, so that the next call is a new visit with its own list.
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        Shown.Clear();
        return shown;
    }

    [Fact]
    public void TwoBoxesAreEnoughForAVisit()
    {
        Player.CurSurvivalLevelNum = 0;
        GlobalValue.needOpenPbBox = true;
        Player.SetPigBankLv(1);
        Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();

        // Four boxes are due and two come; the other two stay due for the next visit.
        Assert.Equal([UIKey.UI_SurvivalOpenBoxA, UIKey.UI_PigBankA], Boxes(70));
        // The next visit goes on with what is still due.
        Assert.Equal([UIKey.UI_NoviceBox, UIKey.UI_CactusBox], Boxes(70));
    }

    [Fact]
    public void WhoComesBackToTheWindowSeesTwoMore()
    {
        Player.CurSurvivalLevelNum = 0;
        GlobalValue.needOpenPbBox = true;
        Player.SetPigBankLv(1);
        Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
        Visit(70);
        for (var i = 0; i < 8; i++)
        {
            // By now the visit has used up its two boxes. Coming back to the window allows two
            // more, without a new visit.
            if (i == 4)
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.FocusOn);
            Host.Run(1);
            UIManager.Ins.CloseBoxes();
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
        }
        Assert.Equal([UIKey.UI_Main, UIKey.UI_SurvivalOpenBoxA, UIKey.UI_PigBankA, UIKey.UI_NoviceBox, UIKey.UI_CactusBox], Shown);
    }

    /// <summary>Opened while the stars fly, also in the very moment when the offers begin.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void WhatThePlayerOpenedIsNotCovered(float after)
    {
        Player.CurSurvivalLevelNum = 0;
        VisitAfterWin(70);
        Host.Run(after);
        UIManager.Ins.Show(UIKey.UI_Setting);
        Host.Run(3);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FocusOn);
        Host.Run(3);
        Assert.Equal([UIKey.UI_Main, UIKey.UI_Setting], Shown);

        UIManager.Ins.CloseBoxes();
        Host.Run(1);
        // The offer was only held back: it comes as soon as the player's own box is closed.
        Assert.Equal(UIKey.UI_SurvivalOpenBoxA, Shown[^1]);
    }

    [Fact]
    public void ABoxThatIsMissingHoldsNothingUp()
    {
        Player.CurSurvivalLevelNum = 0;
        GlobalValue.needOpenPbBox = true;
        Player.SetPigBankLv(1);
        // Without its data the first box in line can't open, and the one after it has to come in
        // its place.
        UIManager.Ins.Remove(UIKey.UI_SurvivalOpenBoxA);
        Visit(70);
        Host.Run(1);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_PigBankA));
    }

    [Fact]
    public void QuestionsAndAdvertsDontCount()
    {
        GlobalValue.commentOpen = GlobalValue.needShowRemoveADBox = true;
        Player.DailyActiveTime = double.MaxValue;
        // The limit of two isn't tested by the number here but by the kind: both of these come in
        // one visit after a win.
        Assert.Equal([UIKey.UI_CommentStar, UIKey.UI_RemoveAdsBoxA], Boxes(15, isAfterWin: true));
    }

    [Fact]
    public void TheDailyChallengeComesByItselfOnceAndThenWhenItIsDone()
    {
        Player.DailyActiveFirstShowBoxed = false;
        Assert.Equal([UIKey.UI_DailyActive], Boxes(20));
        Assert.Empty(Boxes(20));

        var today = DataHelper.GetDailyEventsVO(GameHelper.GetToDayInWeek())!;
        // Reaching the goal makes today's challenge done, and the time keeps it valid until
        // tomorrow. That brings the box back once more after the empty visit.
        Player.DailyActiveTarDatas[(int)today.dailyEventType] = new() { num = today.goalNum, time = GameHelper.GetTomEarlyMorningTimeStamp() };
        Assert.Equal([UIKey.UI_DailyActive], Boxes(20));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhoHasWonAllLevelsIsNotInvitedToWinMore(int beyond)
    {
        (Player.DailyActiveTime, Player.RaceRankInWeekDays) = (double.MaxValue, [4]);
        (Settings.AutoShowWeekPack, Settings.GottedNoviceGift) = (false, true);
        Player.SetPigBankLv(1);
        UIManager.Ins.Control<RaceRankStartControl>(UIKey.UI_RaceRankStart).onFirstSign(null);
        // A Thursday, and the Friday after it.
        var boxes = Boxes(GameSetting.MaxLevelCount + beyond);
        Host.Jump = TimeSpan.FromDays(1);
        boxes.AddRange(Boxes(GameSetting.MaxLevelCount + beyond));
        // On the last level the invitations still come over the two days. One level beyond it
        // there is nothing left to win, so none may come.
        Assert.Equal(beyond > 0 ? [] : [UIKey.UI_CactusBox, UIKey.UI_RaceRankStart, UIKey.UI_MedalRankOpen], boxes);
    }

    /// <summary>Once a run of the program, until the player accepts.</summary>
    [Fact]
    public void ANewMedalRoundInvites()
    {
        (Player.DailyActiveTime, Player.RaceRankInWeekDays) = (double.MaxValue, [4]);
        (Settings.AutoShowWeekPack, Settings.GottedNoviceGift) = (false, true);
        Player.SetPigBankLv(1);
        Boxes(100);
        // A Friday.
        Host.Jump = TimeSpan.FromDays(1);
        Assert.Contains(UIKey.UI_MedalRankOpen, Boxes(100));
        // The same Friday and the same run of the program: the invitation has been seen, so a
        // second visit stays without it.
        Assert.DoesNotContain(UIKey.UI_MedalRankOpen, Boxes(100));
    }

    /// <summary>
    /// Without losses the pack comes only if it hasn't been shown today. Once opened in this run,
    /// one loss doesn't bring it back, but two do.
    /// </summary>
    [Theory]
    [InlineData(0, 0, false, true)]
    [InlineData(1, 0, false, false)]
    [InlineData(0, 1, true, false)]
    [InlineData(0, 2, true, true)]
    public void TheStarterPackIsOfferedOnceADayAndAfterLosses(int today, int losses, bool wasOpen, bool isOffered)
    {
        Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
        (Settings.NoviveTodayOpenTimes, Settings.LossTimeForNovice, GlobalValue.openedNoviceBox) = (today, losses, wasOpen);
        Player.DailyActiveTime = double.MaxValue;
        Assert.Equal(isOffered, Boxes(31).Contains(UIKey.UI_NoviceBox));
    }

    [Fact]
    public void ARaceShowsItsStartAndItsResultOnce()
    {
        (Player.DailyActiveTime, Player.RaceRankInWeekDays, Player.ShowRaceRank) = (double.MaxValue, [4], 0);
        // Ends ten seconds from now, so the first visits fall into the race and the run below
        // leads past its end.
        Settings.RaceEndTime = GameHelper.GetCurTimestamp() + 10;
        Assert.Equal([UIKey.UI_RaceRank], Boxes(41));
        Assert.Empty(Boxes(41));

        Host.Run(10);
        Assert.Equal([UIKey.UI_RaceRank], Boxes(41));
        // Showing the result also replaces the days that were set to 4 above.
        Assert.Equal([1, 2, 3], Player.RaceRankInWeekDays!);
    }

    [Fact]
    public void BallsLentByTheShopGoBack()
    {
        // Both are marked as lent and still have time left; the visit must take them back all the
        // same.
        foreach (var type in new[] { BallType.PeachBall, BallType.OnionBall })
            Player.MyBalls.Add(new() { ballType = type, isDailyShopBall = true, time = 5 });
        Boxes(3);
        Assert.DoesNotContain(Player.MyBalls, ball => ball.isDailyShopBall);
    }
}
