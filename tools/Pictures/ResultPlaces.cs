/*
 * Brings a battle to its win, loss, retry or quit box without playing it. Fight starts a plain
 * level; Win and Lose then write score, player and event data by hand and switch on the panel
 * inside the battle's HUD. Panels show what they find when refreshed, so the data has to be set
 * after Fight and before Refresh. Places that prepare more call Fight themselves and pass isReady
 * to Win, which would otherwise start a new battle.
 */
namespace BrickVolley.Pictures;

/// <summary>How battles end.</summary>
static class ResultPlaces
{
    static BattlePanel Hud => World.Find<BattlePanel>()!;

    [Place]
    static IEnumerator<Wait> Win1(Hand hand) => Win(hand, 1);

    [Place]
    static IEnumerator<Wait> Win2(Hand hand) => Win(hand, 2);

    [Place]
    static IEnumerator<Wait> Win3(Hand hand) => Win(hand, 3);

    [Place]
    static IEnumerator<Wait> WinHard(Hand hand) => Win(hand, 3, isHard: true);

    /// <summary>Every event has moved on, and the reward may be doubled.</summary>
    [Place]
    static IEnumerator<Wait> WinEvents(Hand hand)
    {
        yield return hand.Run(Fight(false));
        var now = GameHelper.GetCurTimestamp();
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        var events = (EventsControl)UIManager.Ins.GetUIControl(UIKey.UI_Events)!;
        // Events are set after Fight and before Win, whose panel shows them. All end 10000 after
        // now, so they are still running.
        events.repeatedWin = new EventData { Score = 4, EndTime = now + 10000 };
        events.cactus = new EventData { eventSign = E_EventSign.Cactus, Score = 3, EndTime = now + 10000 };
        // The player's list holds the same object as the control, so both see the same score.
        player.EventDatas = [events.cactus];
        player.DailyActiveFirstShowBoxed = true;
        // Each kind of daily task moves on by 1.
        foreach (var task in Enum.GetValues<EDailyActive>())
            player.AddDailyActiveTar(task, GameHelper.GetTomEarlyMorningTimeStamp(), 1);
        GameSetting.mAdAddBallLevel = 5;
        yield return hand.Run(Win(hand, 2, wait: 3.5f, isReady: true));
    }

    /// <summary>Three stars bring the pumpkins that were missing for a gift.</summary>
    [Place]
    static IEnumerator<Wait> WinHalloween(Hand hand)
    {
        yield return hand.Run(Fight(false));
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        // The event must be created before the next line, which writes into the player data that
        // belongs to it.
        settings.CreateHalloWeenEvent(0, GameHelper.GetNowLocalTimestamp() + 10000, 560, 20);
        (settings.halloweenPlayerData!.tokenCount, settings.halloweenPlayerData.rewardGotRecord) = (10, 1);
        yield return hand.Run(Win(hand, 3, wait: 2.2f, isReady: true));
        yield return hand.Film("strip", 12, 0.12f);
    }

    /// <summary>From the first star on.</summary>
    [Place]
    static IEnumerator<Wait> WinFilm(Hand hand)
    {
        // Only 0.1 seconds pass after the panel opens, so the film catches the stars from the
        // start instead of the finished panel that Win1 to Win3 show.
        yield return hand.Run(Win(hand, 3, wait: 0.1f));
        yield return hand.Film("win", 22, 0.12f);
    }

    /// <summary>A new player's first loss.</summary>
    [Place]
    static IEnumerator<Wait> LoseFree(Hand hand) => Lose(hand, 0);

    [Place]
    static IEnumerator<Wait> LoseCard(Hand hand) => Lose(hand, 2);

    /// <summary>Without cards and diamonds.</summary>
    [Place]
    static IEnumerator<Wait> LosePack(Hand hand) => Lose(hand, 3, isHard: true, diamonds: 120, cards: 0);

    /// <summary>What the player who gives up is told first.</summary>
    [Place]
    static IEnumerator<Wait> LoseStreak(Hand hand)
    {
        yield return hand.Run(Lose(hand, 2));
        var now = GameHelper.GetCurTimestamp();
        var events = (EventsControl)UIManager.Ins.GetUIControl(UIKey.UI_Events)!;
        (events.repeatedWin, events.TempRepeatedWinCount) = (new EventData { Score = 4, EndTime = now + 10000 }, 4);
        (PlayerInfoManager.instance.CurSettingInfo.MedalRank, PlayerInfoManager.instance.CurSettingInfo.MedalRankStartTime) = (2, now);
        // The streak and the medal are set after Lose has refreshed its panel but before this
        // click, which leads to the step that warns of losing them.
        yield return hand.Click(Hud.LosePanel.btn_OpenRetry);
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> Retry(Hand hand)
    {
        yield return hand.Run(Fight(false));
        UIManager.Ins.Show(UIKey.UI_LoseRetry);
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> RetryWithBalls(Hand hand)
    {
        yield return hand.Run(Retry(hand));
        // Reports a watched advert without showing one. The retry box must be open already, so
        // that it can answer the event.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.AD_Success, new TEventArgs<EAdType>(EAdType.EAdType_LoseRetryDoubleBall));
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>No life was paid.</summary>
    [Place]
    static IEnumerator<Wait> QuitFree(Hand hand)
    {
        yield return hand.Run(Fight(false));
        // Makes a changed copy of the entry and stores it back. It comes after Fight, so that
        // starting the battle can't replace it.
        LevelManager.Entry = LevelManager.Entry with { IsFree = true };
        UIManager.Ins.Show(UIKey.UI_QuitRetryBox);
        yield return Wait.Seconds(1);
    }

    static IEnumerator<Wait> Lose(Hand hand, int revives, bool isHard = false, int diamonds = 1240, int cards = 2)
    {
        yield return hand.Run(Fight(isHard));
        // Overrides the level and diamonds that Fight has set. The cards go into slot 4 of
        // PropNums.
        var player = PlayerInfoManager.instance;
        (player.CurPlayerInfo.CurrentLevelNum, player.CurPlayerInfo.Diamond, player.CurPlayerInfo.PropNums[4]) = (42, diamonds, cards);
        player.CurSettingInfo.ReliftTimeCount = revives;
        // Runs after the player's numbers have changed and before the panel is refreshed, so that
        // both steps work with the new values.
        DataCenter.Ins.InitDatas();
        Hud.LosePanel.Node.Active = true;
        Hud.LosePanel.Refresh();
        yield return Wait.Seconds(1);
    }

    /// <summary>Two stars fit into the piggy bank, the third finds it full.</summary>
    [Place]
    static IEnumerator<Wait> WinPiggyBank(Hand hand)
    {
        yield return hand.Run(Fight(false));
        PlayerInfoManager.instance.CurPlayerInfo.SetPigBankLv(1);
        // Leaves room for two stars' diamonds but not for a third's. A change to the bank's level
        // or to what a star pays needs a new number here.
        PlayerInfoManager.instance.CurPlayerInfo.PigBankDiamond = 1850;
        yield return hand.Run(Win(hand, 3, isReady: true));
        // Calls the button's handler directly; the film then shows what follows the win panel.
        Hud.WinPanel.OnClickOk();
        yield return hand.Film("pig", 36, 0.2f);
    }

    static IEnumerator<Wait> Win(Hand hand, int stars, bool isHard = false, float wait = 2.5f, bool isReady = false)
    {
        if (!isReady)
            yield return hand.Run(Fight(isHard));
        // One, two and three stars should end at 2380, 4380 and 6380 points, each between two of
        // these limits or above the last. The standing bricks add 50 * 10 * 150 = 75000 when the
        // win is booked, so the score starts that much lower: for one star at -72620.
        BattleManager.Instance.ScoreStarList = [1000, 3000, 5000];
        // The fifty bricks that still stand pay too.
        BattleManager.Instance.score = stars * 2000 + 380 - 50 * 10 * 150;
        BattleManager.Instance.isWin = true;
        // Must follow the score and isWin, and come before Refresh, as the panel shows the booked
        // result.
        BattleManager.Instance.BookWin();
        Hud.WinPanel.Node.Active = true;
        Hud.WinPanel.Refresh();
        yield return Wait.Seconds(wait);
    }

    static IEnumerator<Wait> Fight(bool isHard)
    {
        // Fifty bricks fill cells 40 to 89, five full rows of ten, each with its cell's number as
        // hit points. Win's score counts on exactly fifty, so a change here must be made there
        // too.
        var level = new LevelData
        {
            levelConfig = new()
            {
                Number = 14, Col = 10, Row = 13, InitBallCount = 50, IsHard = isHard,
                TargetTypes = [WinConditonType.AllBrick, WinConditonType.Balloon], TargetNumbers = [0, 8],
            },
            list = [.. Enumerable.Range(40, 50).Select(static cell => new CellUnitData { CellIndex = cell, HpValue = cell })],
        };
        // Closes boxes left from an earlier step, so that none covers the battle. The list is a
        // copy, as hiding may change the tree; without a UI root there is nothing to hide.
        foreach (var box in UIManager.Ins.UIRoot?.GetAllBelow<UIBase>().ToList() ?? [])
            box.Hide(true);
        // Here hand is the local function below, not a Hand: it starts the steps as a tasklet and
        // gives a routine to wait for.
        yield return hand(BattlePlaces.Play(level));
        yield return hand(EffectDataBase.LoadEffect());
        // Sets the flag on the config that LevelManager now uses, which need not be the object
        // built above.
        LevelManager.Instance.GetLevelConfig()!.IsHard = isHard;
        (PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum, PlayerInfoManager.instance.CurPlayerInfo.Diamond) = (15, 1240);

        static Routine hand(IEnumerator<Wait> steps) => TaskletController.DoTasklet(steps)!;
    }
}
