/*
 * Brings the game to its home screen in a chosen state and opens tips and boxes over it; two
 * places lay out prefabs in the "Kit" scene instead. Visit is the way in for the home places, and
 * for other classes too: it starts the game or hides the home screen, changes the player's data,
 * then waits until the home screen stands. Tip, LivesBox and In build on it. The player's data is
 * shared and outlives a place, so a place sets what it depends on.
 */
namespace BrickVolley.Pictures;

static class HomePlaces
{
    /// <summary>All landscapes side by side.</summary>
    [Place]
    static IEnumerator<Wait> Landscapes(Hand hand)
    {
        yield return Scenes.Load("Kit");
        var canvas = new RectNode("Landscapes", new Canvas { Order = 100 });
        World.Scene.With(canvas);
        for (var number = 1; number <= 11; number++)
        {
            // A quarter of 1080 by 1920 is 270 by 480, the steps used below, so four frames fill a
            // row of 1080.
            var frame = new RectNode("Frame", 1080, 1920, new Clip()) { Pivot = new(0, 1), Zoom = 0.25f };
            canvas.With(frame);
            frame.Anchor(new(0, 1), new(0, 1));
            // The anchor is the upper left corner, so y runs downwards as a negative number.
            // Number 11 gives column 10 % 4 = 2 and row 10 / 4 = 2, hence (540, -960).
            frame.AnchoredPosition = new((number - 1) % 4 * 270, -((number - 1) / 4) * 480);
            Assets.Get<Node>($"Assets/Prefabs/UI/Theme/Main_SceneLevel{number}.prefab").Copy(frame);
        }
        yield return Wait.Seconds(4);
    }

    /// <summary>The plays of all new bricks, in the middle of their act.</summary>
    [Place]
    static IEnumerator<Wait> NewBricks(Hand hand)
    {
        // One play for each row of the guide's list, five to a line.
        yield return hand.Run(Plays(5, [.. new BrickGuideConfig().list.Select(static row => row.prefabName)]));
        // Plays does not wait after making its copies, so this alone decides which moment of the
        // act is seen.
        yield return Wait.Seconds(0.87f);
    }

    /// <summary>Plays of new bricks side by side, for a film of them.</summary>
    internal static IEnumerator<Wait> Plays(int columns, params string[] files)
    {
        yield return Scenes.Load("Kit");
        var canvas = new RectNode("Shows", new Canvas { Order = 100 });
        World.Scene.With(canvas);
        canvas.With(new RectNode("Ground", 1080, 1920, new PlainFill(Color.Hex("#6FA8E8"))));
        // Must be given at least one column, as i % columns throws on zero. Five columns give a
        // width of 216.
        var width = 1080f / columns;
        for (var i = 0; i < files.Length; i++)
        {
            // Dividing by 675 instead of the frame's 660 leaves a gap: at five columns the zoom is
            // 0.32 and a frame is 211.2 wide in its 216.
            var frame = new RectNode("Frame", 660, 420) { Pivot = new(0, 1), Zoom = width / 675 };
            canvas.With(frame);
            frame.Anchor(new(0, 1), new(0, 1));
            // At five columns, i = 7 falls in column 2 of the second line: x = 432 and y = -205.2
            // - 20 = -225.2.
            frame.AnchoredPosition = new(i % columns * width, -(i / columns) * width * 0.95f - 20);
            Assets.Get<Node>("Assets/Prefabs/UI/NewBrickGuide/" + files[i]).Copy(frame);
        }
    }

    [Place]
    static IEnumerator<Wait> NewBrick(Hand hand)
    {
        yield return hand.Run(Tip(hand, UIKey.UI_NewBrickGuide, 2));
        yield return hand.Film("play", 9, 0.4f);
    }

    [Place]
    static IEnumerator<Wait> NewBrickAlone(Hand hand) => Tip(hand, UIKey.UI_NewBrickGuide, 3);

    [Place]
    static IEnumerator<Wait> NewBooster(Hand hand) => Tip(hand, UIKey.UI_NewBooster, 9);

    [Place]
    static IEnumerator<Wait> ShootingTip(Hand hand) => Tip(hand, UIKey.UI_HPUPBrickGuide, 5);

    [Place]
    static IEnumerator<Wait> ShootingTipEnd(Hand hand)
    {
        yield return hand.Run(ShootingTip(hand));
        yield return hand.Click(World.Find<HpUpBoxPanel>()!.btn_Close);
        yield return Wait.Seconds(1.6f);
    }

    /// <summary>
    /// Shows one tip alone. The boxes that Visit leaves open are hidden first, or the tip would
    /// stand over them.
    /// </summary>
    internal static IEnumerator<Wait> Tip(Hand hand, string key, int level)
    {
        yield return hand.Run(Visit(hand, level));
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>())
            if (UIManager.Ins.BoxIsOpened(box.mUIKey))
                box.Hide(true);
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(1.5f);
    }

    [Place]
    static IEnumerator<Wait> HomeFresh(Hand hand) => Visit(hand, 2);

    [Place]
    static IEnumerator<Wait> HomeLevel12(Hand hand) => Visit(hand, 12);

    /// <summary>
    /// The same scene as the next place, caught at 1.05 seconds instead of 2.2. The flag is set in
    /// prepare because the home screen must find it when it is shown.
    /// </summary>
    [Place]
    static IEnumerator<Wait> HomeAfterWin(Hand hand) => Visit(hand, 13, player => player.ShowUpAni = true, 1.05f);

    [Place]
    static IEnumerator<Wait> HomeAfterWinEnd(Hand hand) => Visit(hand, 13, player => player.ShowUpAni = true, 2.2f);

    /// <summary>Three stars on their way into the season pass.</summary>
    [Place]
    static IEnumerator<Wait> HomeStars(Hand hand) => Visit(hand, 13, player =>
    {
        (player.ShowUpAni, player.ShowAddStarAni, player.GetStarNum) = (true, true, 3);
        BeginSeason(player.CurPlayerInfo);
    }, 4.05f);

    /// <summary>All that the season pass has is claimed.</summary>
    [Place]
    static IEnumerator<Wait> HomeSeasonFull(Hand hand) => Visit(hand, 45, player =>
    {
        // Has to come first: BeginSeason writes 17 stars and a count of 10, which the next line
        // raises to 790 each.
        BeginSeason(player.CurPlayerInfo);
        (player.CurPlayerInfo.star, player.CurPlayerInfo.AlreadyFreeRewardStarCount) = (790, 790);
    });

    /// <summary>
    /// In gets the place as a function and calls it after the language is set, so the texts are in
    /// that language from the start.
    /// </summary>
    [Place]
    static IEnumerator<Wait> HomeGerman(Hand hand) => In(15, HomeBusy, hand);

    [Place]
    static IEnumerator<Wait> HomeThai(Hand hand) => In(36, HomeBusy, hand);

    [Place]
    static IEnumerator<Wait> LivesGerman(Hand hand) => In(15, Lives, hand);

    [Place]
    static IEnumerator<Wait> LivesThai(Hand hand) => In(36, Lives, hand);

    [Place]
    static IEnumerator<Wait> TipGerman(Hand hand) => In(15, NewBrickAlone, hand);

    [Place]
    static IEnumerator<Wait> TipThai(Hand hand) => In(36, ShootingTip, hand);

    [Place]
    static IEnumerator<Wait> TipJapanese(Hand hand) => In(22, NewBooster, hand);

    [Place]
    static IEnumerator<Wait> HomeChangesTheme(Hand hand) => Visit(hand, 101, player => player.ShowUpAni = true, 1.9f);

    [Place]
    static IEnumerator<Wait> HomeHardLevel(Hand hand)
    {
        yield return hand.Run(Visit(hand, 14));
        // The button is given level data made on the spot, with nothing but IsHard filled in, so
        // no stored level is needed for it.
        World.Find<MainMenu>()!.RefreshEnterGameBtn(new LevelData { levelConfig = new() { IsHard = true } });
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>Between the old landscape and the new one.</summary>
    [Place]
    static IEnumerator<Wait> HomeChangingTheme(Hand hand)
    {
        yield return hand.Run(Visit(hand, 100));
        // Starts the change by hand from landscape 100 to 101, so that the short wait below
        // catches it halfway.
        World.Find<MainMenu>()!.refreshTheme(101);
        yield return Wait.Seconds(0.12f);
    }

    /// <summary>All levels are won, and a season is on.</summary>
    [Place]
    static IEnumerator<Wait> HomeRoadDone(Hand hand) => Visit(hand, GameSetting.MaxLevelCount + 1, static player =>
    {
        BeginSeason(player.CurPlayerInfo);
        player.CurPlayerInfo.CurSurvivalLevelNum = 12;
    });

    /// <summary>With a season, packs, a piggy bank and as many events as fit.</summary>
    [Place]
    static IEnumerator<Wait> HomeBusy(Hand hand) => Visit(hand, 55, player =>
    {
        var record = player.CurPlayerInfo;
        // Times are set from the present stamp here and below, so the season and the race are
        // still running whenever the place is visited.
        BeginSeason(record);
        record.SetPigBankLv(1);
        (record.PigBankDiamond, record.AlreatyGetReardLevelNum, record.RaceRankInWeekDays) = (350, 50, [0, 1, 2, 3, 4, 5, 6]);
        player.CurSettingInfo.NoviceOpenTime = GameHelper.GetCurTimestamp() - 3600;
        (player.CurSettingInfo.RaceEndTime, record.ShowRaceRank) = (GameHelper.GetCurTimestamp() + 2900, RaceStage.Shown);
    }, 3);

    static void BeginSeason(PlayerInfo7 player) =>
        (player.GoldPassTime, player.GoldPassId, player.star, player.AlreadyFreeRewardStarCount) = (GameHelper.GetCurTimestamp() + 90000, 5, 17, 10);

    [Place]
    static IEnumerator<Wait> Lives(Hand hand) => LivesBox(hand, ESpBoxType.Normal);

    [Place]
    static IEnumerator<Wait> LivesFull(Hand hand) => LivesBox(hand, ESpBoxType.Full);

    [Place]
    static IEnumerator<Wait> LivesUnlimited(Hand hand) => LivesBox(hand, ESpBoxType.Unlimit);

    /// <summary>After the last level.</summary>
    [Place]
    static IEnumerator<Wait> LivesNotNeeded(Hand hand) => LivesBox(hand, ESpBoxType.Normal, GameSetting.MaxLevelCount + 1);

    /// <summary>
    /// Opens the lives box in one of its forms. Normal gets 2 lives and the others 5, with the last
    /// change stamped as now; Unlimit also gets a time that ends 4000 after the present stamp.
    /// </summary>
    static IEnumerator<Wait> LivesBox(Hand hand, ESpBoxType form, int level = 12)
    {
        yield return hand.Run(Visit(hand, level, player =>
        {
            (player.CurPlayerInfo.Sp, player.CurPlayerInfo.LastChangeSpTime) = (form == ESpBoxType.Normal ? 2 : 5, GameHelper.GetCurTimestamp());
            if (form == ESpBoxType.Unlimit)
                player.CurPlayerInfo.UnlimitSpTime = GameHelper.GetCurTimestamp() + 4000;
        }));
        ((SpBoxControl)UIManager.Ins.GetUIControl(UIKey.UI_SpBox)!).BoxType = form;
        // Hidden first and shown again after BoxType is set, so that a box left open by an earlier
        // place does not keep its old form.
        UIManager.Ins.Hide(UIKey.UI_SpBox, true);
        UIManager.Ins.Show(UIKey.UI_SpBox);
        yield return Wait.Seconds(0.8f);
    }

    static IEnumerator<Wait> In(int language, Func<Hand, IEnumerator<Wait>> place, Hand hand)
    {
        // Set before the place runs: if the game has not started yet, Visit starts it with this
        // language. If it is running, the texts are loaded again and the event tells the open
        // screens.
        GameStart.Language = language;
        if (GameStart.instance is not null)
        {
            yield return hand.Run(LanUtil.setLanData());
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Language_Change);
        }
        yield return hand.Run(place(hand));
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>Starts the game as a player of that level, or shows the home screen anew. Nothing opens there by itself.</summary>
    internal static IEnumerator<Wait> Visit(Hand hand, int level, Action<PlayerInfoManager>? prepare = null, float wait = 1.2f)
    {
        // The first visit starts the game. Later ones hide the home screen, so that it can be
        // shown anew with the changed data.
        if (GameStart.instance is null)
            GameStart.Open(new ProgramSettings());
        else
            UIManager.Ins.Hide(UIKey.UI_Main, true);
        // On a fresh start the player's record comes later, and nothing below may touch it before.
        yield return Wait.Until(() => PlayerInfoManager.instance.Alive() && PlayerInfoManager.instance.CurPlayerInfo is not null);
        var player = PlayerInfoManager.instance;
        player.CurPlayerInfo.CurrentLevelNum = level;
        player.CurPlayerInfo.FreeTrySantaBall = SantaBallFreeTryControl.LastTry;
        // Runs after the level is set and before the home screen is shown here, so it can overrule
        // both lines above.
        prepare?.Invoke(player);
        if (UIManager.Ins.curUI == "")
            UIManager.Ins.Show(UIKey.UI_Main);
        yield return Wait.Until(static () => World.Find<MainMenu>() is not null);
        // Can be set only once the menu exists. It uses up the count of boxes, which keeps the
        // menu from opening one by itself.
        World.Find<MainMenu>()!.showBoxNum = MainMenu.MostBoxes;
        // Finding the menu is not enough: the home screen must be the current one and the loading
        // node gone before the wait starts to count.
        yield return Wait.Until(() => UIManager.Ins.curUI == UIKey.UI_Main && World.Find("GameLoading") is null);
        yield return Wait.Seconds(wait);
    }
}
