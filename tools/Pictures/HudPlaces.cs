/*
 * Plays a level made in code, from the box before it through battle, props and pause to the win.
 * Level builds the data, Box stores it, visits the home screen and opens the box, Enter presses
 * the start button, and Play waits until the battle accepts play; a place picks the stage it needs
 * and goes on from there. Box resets lives, diamonds, props and lesson marks, so a place changes
 * those only after Box has run. Hud and Battle have something to give only once the battle has
 * been entered.
 */
using Goal = BrickVolley.WinConditonType;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Pictures;

/// <summary>A level from its box on the home screen to its last brick.</summary>
static class HudPlaces
{
    /// <summary>
    /// Searched for at each use, as the panel belongs to the battle and an earlier one may be gone.
    /// </summary>
    static BattlePanel Hud => World.Find<BattlePanel>()!;

    static BattleManager Battle => BattleManager.Instance;

    [Place]
    static IEnumerator<Wait> LevelStart(Hand hand) => Box(hand, Level(12, (Goal.Bubble, 6), (Goal.AllBrick, 0)));

    [Place]
    static IEnumerator<Wait> LevelStartWithBalls(Hand hand)
    {
        yield return hand.Run(LevelStart(hand));
        // Written after the box is open, so Refresh is needed to make it show the added balls.
        PlayerInfoManager.instance.CurPlayerInfo.RoundAddBallNum = ConstValue.RoundAddBallNum;
        World.Find<BattleReadyPanel>()!.Refresh();
        yield return Wait.Seconds(0.2f);
    }

    [Place]
    static IEnumerator<Wait> LevelStartHard(Hand hand) => Box(hand, Level(14, (Goal.Bubble, 6), (Goal.Balloon, 4), (Goal.Fox, 3)));

    /// <summary>
    /// Passing LevelStart(hand) starts nothing yet; its steps run when Foreign hands them to the
    /// pointer's routine.
    /// </summary>
    [Place]
    static IEnumerator<Wait> LevelStartGerman(Hand hand) => Foreign(hand, "de", LevelStart(hand));

    [Place]
    static IEnumerator<Wait> LevelStartThai(Hand hand) => Foreign(hand, "th", LevelStartHard(hand));

    [Place]
    static IEnumerator<Wait> LevelStartRussian(Hand hand) => Foreign(hand, "ru", StreakStart(hand));

    [Place]
    static IEnumerator<Wait> VolleyGerman(Hand hand) => Foreign(hand, "de", HudVolley(hand));

    [Place]
    static IEnumerator<Wait> PauseFrench(Hand hand) => Foreign(hand, "fr", Pause(hand));

    [Place]
    static IEnumerator<Wait> QuitGerman(Hand hand) => Foreign(hand, "de", PauseQuit(hand));

    [Place]
    static IEnumerator<Wait> HammerJapanese(Hand hand)
    {
        yield return hand.Run(Hud1(hand));
        // Spoken before the click, unlike in Foreign, so that the hammer's aiming view opens in
        // Japanese.
        yield return Screens.Speak("ja");
        yield return hand.Click(Hud.Props.btn_hammer);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> Opening(Hand hand)
    {
        // Enter and not Play, as Play would wait until the opening is over.
        yield return hand.Run(Enter(hand, Level(12, (Goal.Bubble, 6), (Goal.Balloon, 4), (Goal.AllBrick, 0))));
        yield return hand.Film("opening", 12, 0.2f);
    }

    [Place]
    static IEnumerator<Wait> Hud1(Hand hand) => Play(hand, Level(12, (Goal.AllBrick, 0)));

    [Place]
    static IEnumerator<Wait> Hud3(Hand hand) => Play(hand, Level(14, (Goal.Bubble, 6), (Goal.Balloon, 4), (Goal.AllBrick, 0)));

    /// <summary>Gold was found, and the aim line is longer for a while.</summary>
    [Place]
    static IEnumerator<Wait> HudBonuses(Hand hand)
    {
        yield return hand.Run(Box(hand, Level(40, (Goal.Bubble, 6), (Goal.AllBrick, 0))));
        // Aim bonus and wins are written between the box and the start button: Box must have made
        // the player ready, and the battle must find them as it begins. That is why Play is not
        // used here.
        PlayerInfoManager.instance.CurPlayerInfo.LimitAddAim = new LimitData { num = 1, time = GameHelper.GetCurTimestamp() + 1234 };
        SetStreak(9);
        yield return hand.Click(World.Find<BattleReadyPanel>()!.btn_EnterGame);
        // The battle's manager may not exist right after the click, so Alive is asked before the
        // state is read.
        yield return Wait.Until(static () => Battle.Alive() && Battle.CurBattleState == States.Play);
        Battle.AddGoldWithBrick = 3;
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>The player pulls at the window's edge while he plays.</summary>
    [Place]
    static IEnumerator<Wait> HudResized(Hand hand)
    {
        yield return hand.Run(Hud3(hand));
        // Kept to put the view back at the end. The height stays, and the width becomes the height
        // times the narrowest ratio allowed.
        var before = View.Size;
        View.Set(new(before.Y * View.Narrowest, before.Y));
        yield return hand.Film("narrow", 1, 0);
        yield return Wait.Seconds(0.3f);
        yield return hand.Film("narrow", 1, 0);
        View.Set(before);
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    internal static IEnumerator<Wait> HudVolley(Hand hand)
    {
        yield return hand.Run(Hud3(hand));
        // Fires by call, up and to the right, without the pointer. After 2.5 seconds the volley is
        // still to be seen, and UndoPaid counts on that to take it back.
        Battle.doFire(new(0.4f, 1));
        yield return Wait.Seconds(2.5f);
    }

    /// <summary>What is collected flies to the counter.</summary>
    [Place]
    static IEnumerator<Wait> Collecting(Hand hand)
    {
        yield return hand.Run(Play(hand, Level(12, (Goal.Balloon, 4), (Goal.AllBrick, 0), (Goal.Bubble, 6))));
        // Level makes a single bubble, with 5 + 2 * 4 + 9 % 7 = 15 points, so a blow of 99 is far
        // more than it has. The film starts at once to catch the flight.
        LevelManager.Instance.battleLevelController.levelGrid.unitList.Find(static unit => unit.UnitPrefabKey == BrickType.Bubble)!.Get<BrickBase>()!.ReduceHp(99, HarmType.Item, false);
        yield return hand.Film("collect", 10, 0.06f);
    }

    /// <summary>Frame by frame, from the first ball to the first rows' fall.</summary>
    [Place]
    static IEnumerator<Wait> VolleyFilm(Hand hand)
    {
        yield return hand.Run(Hud1(hand));
        // Recording starts before the shot so that the first ball is in it, with a picture for
        // each frame. It runs on until it is stopped below.
        var film = hand.Record("volley", 1);
        Battle.doFire(new(0.4f, 1));
        // Relies on doFire having taken the battle out of Play, so that its return to Play marks
        // the end of the volley.
        yield return Wait.Until(() => Battle.CurBattleState == States.Play);
        film.Stop();
    }

    [Place]
    static IEnumerator<Wait> Pause(Hand hand)
    {
        yield return hand.Run(Hud1(hand));
        yield return hand.Click(Hud.btn_pause);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> PauseQuit(Hand hand)
    {
        yield return hand.Run(Pause(hand));
        yield return hand.Click(Hud.obj_setting.btn_openQuitBox!);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>With a row of wins at stake.</summary>
    [Place]
    static IEnumerator<Wait> PauseQuitStreak(Hand hand)
    {
        yield return hand.Run(Pause(hand));
        // Set after the pause and before the click, so that the quit box finds the wins when it
        // opens. The control's own count is given the same number.
        SetStreak(3);
        ((EventsControl)UIManager.Ins.GetUIControl(UIKey.UI_Events)!).TempRepeatedWinCount = 3;
        yield return hand.Click(Hud.obj_setting.btn_openQuitBox!);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> AimHammer(Hand hand) => Press(hand, hud => hud.Props.btn_hammer);

    /// <summary>From its button to the brick.</summary>
    [Place]
    static IEnumerator<Wait> HammerFlies(Hand hand)
    {
        yield return hand.Run(AimHammer(hand));
        // The pointer works in the view's pixels, so a point of the field goes through the
        // battle's camera first.
        yield return hand.Click(Battle.BattleCamera.ToScreen(new(2.2f, 1)));
        yield return hand.Film("hammer", 10, 0.17f);
    }

    [Place]
    static IEnumerator<Wait> GlovePunches(Hand hand)
    {
        yield return hand.Run(Press(hand, hud => hud.Props.btn_cleanLine));
        yield return hand.Click(Battle.BattleCamera.ToScreen(new(2.2f, 1)));
        yield return hand.Film("glove", 8, 0.05f);
    }

    /// <summary>The finger leaves the field: letting go there shoots nothing.</summary>
    [Place]
    static IEnumerator<Wait> AimAway(Hand hand)
    {
        yield return hand.Run(Hud1(hand));
        // The pointer is held down by Move and not let go in this place, since a Click or Drag
        // would end in a release.
        hand.Move(Battle.BattleCamera.ToScreen(new(-2, 2)), isDown: true);
        yield return Wait.Seconds(0.3f);
        yield return hand.Film("aims", 1, 0);
        hand.Move(Battle.BattleCamera.ToScreen(new(-2, 8.6f)), isDown: true);
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>What an undo costs flies off.</summary>
    [Place]
    static IEnumerator<Wait> UndoPaid(Hand hand)
    {
        yield return hand.Run(HudVolley(hand));
        // Clicked while the volley is under way, which HudVolley leaves behind.
        yield return hand.Click(Hud.Volley.btn_withdrawn);
        yield return hand.Film("paid", 6, 0.15f);
    }

    /// <summary>The player has let go, but the balls leave only when the hammer has struck.</summary>
    [Place]
    static IEnumerator<Wait> ShotWaits(Hand hand)
    {
        yield return hand.Run(AimHammer(hand));
        yield return hand.Click(Battle.BattleCamera.ToScreen(new(2.2f, 1)));
        // Follows the click with no wait, so the hammer is still on its way when the aim is let
        // go.
        yield return hand.Drag(Battle.BattleCamera.ToScreen(new(0, -4)), Battle.BattleCamera.ToScreen(new(-1.5f, 2)));
        yield return hand.Film("waits", 10, 0.2f);
    }

    [Place]
    static IEnumerator<Wait> RocketsFly(Hand hand)
    {
        PlayerInfoManager.instance?.CurPlayerInfo.ChangeProp(EPropType.CleanFive, 5);
        yield return hand.Run(Play(hand, Level(20, (Goal.AllBrick, 0))));
        // Given after Play, because Box writes the first four prop counts anew on the way in.
        PlayerInfoManager.instance!.ChangeProp(EPropType.CleanFive, 5);
        yield return hand.Click(Hud.Props.btn_cleanFive);
        yield return hand.Film("rockets", 10, 0.25f);
    }

    /// <summary>From the last brick to the stars.</summary>
    [Place]
    static IEnumerator<Wait> LevelWon(Hand hand)
    {
        yield return hand.Run(Play(hand, Level(20, (Goal.Bubble, 1))));
        // Between the second and third star limits of 1500 and 2400. It is set before the goal is
        // met, so that the win finds it.
        Battle.score = 1600;
        // The level asks for one bubble, so this single count wins it without a shot.
        Battle.AddCollectCounter(Goal.Bubble, 1);
        yield return hand.Film("won", 20, 0.4f);
    }

    [Place]
    static IEnumerator<Wait> UndoLesson(Hand hand)
    {
        var level = Level(11, (Goal.AllBrick, 0));
        // Cell numbers end in column + 1, so this keeps columns 0 to 2 and clears the rest, the
        // bubble among them.
        level.list.RemoveAll(static unit => unit.CellIndex % 10 > 3);
        yield return hand.Run(Play(hand, level));
        // Box marks the undo as known; taking the mark back after Play lets the lesson appear.
        PlayerInfoManager.instance.CurPlayerInfo.Withdrawned = false;
        Battle.doFire(new(0.1f, 1));
        yield return Wait.Until(static () => Hud.Lesson.IsActive);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> MedalOpening(Hand hand) => PlayForMedals(hand, Level(20, (Goal.AllBrick, 0)), 900);

    /// <summary>A gold medal fills the bar up to the first gift.</summary>
    [Place]
    static IEnumerator<Wait> MedalWon(Hand hand)
    {
        yield return hand.Run(PlayForMedals(hand, Level(20, (Goal.Bubble, 1)), 400));
        // PlayForMedals ends when the battle panel is there, which can be before play begins, so
        // the state is awaited here.
        yield return Wait.Until(static () => Battle.CurBattleState == States.Play);
        Battle.AddCollectCounter(Goal.Bubble, 1);
        yield return Wait.Seconds(5);
        yield return hand.Film("medal", 16, 0.25f);
    }

    static IEnumerator<Wait> PlayForMedals(Hand hand, LevelData level, int gold)
    {
        yield return hand.Run(Box(hand, level));
        // Written between the box and the start button, as the battle must find the medal stage
        // when it opens. Enter leaves no room for that, so its click and wait are repeated below.
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        (settings.MedalRank, settings.MedalRankStartTime, settings.GoldMedalScore) = (MedalStage.Joined, GameHelper.GetNowLocalTimestamp(), gold);
        yield return hand.Click(World.Find<BattleReadyPanel>()!.btn_EnterGame);
        yield return Wait.Until(static () => World.Find<BattlePanel>() is not null && World.Find<LoadingPanel>() is null);
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> BuyHammer(Hand hand)
    {
        yield return hand.Run(Hud1(hand));
        // Box gives at most 3 of a prop, so taking 99 leaves no hammer, and the click asks to buy
        // one.
        PlayerInfoManager.instance.ChangeProp(EPropType.Hammer, -99);
        yield return hand.Click(Hud.Props.btn_hammer);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> Doubled(Hand hand) => Press(hand, hud => hud.Props.btn_addBall, 0.15f);

    [Place]
    static IEnumerator<Wait> Rockets(Hand hand) => Press(hand, hud => hud.Props.btn_cleanFive, 1.3f);

    /// <summary>All props one after the other, and a volley that is taken back.</summary>
    [Place]
    static IEnumerator<Wait> PropsFilm(Hand hand)
    {
        yield return hand.Run(Play(hand, Level(20, (Goal.AllBrick, 0))));
        // Box hands out 3 - slot, which is 0 for slot 3, so that one is filled here.
        PlayerInfoManager.instance.CurPlayerInfo.PropNums[3] = 2;
        var film = hand.Record("props", 2);
        foreach (var prop in new[] { Hud.Props.btn_hammer, Hud.Props.btn_cleanLine, Hud.Props.btn_addBall, Hud.Props.btn_cleanFive })
        {
            yield return hand.Click(prop.Node);
            yield return Wait.Seconds(0.6f);
            // These two props need a target. Cell 74 is row 4, column 3 of the heart, as (11 - 4)
            // * 10 + 3 + 1, and cell 94 is the bubble in row 2. The other two act on the button
            // alone.
            if (prop == Hud.Props.btn_hammer || prop == Hud.Props.btn_cleanLine)
                yield return hand.Click(Battle.BattleCamera.ToScreen(LevelManager.Instance.GetCellUnitByIndex(prop == Hud.Props.btn_hammer ? 74 : 94)!.CenterPos()));
            // The next prop waits until this one has done its work and the battle is back in Play.
            yield return Wait.Until(() => Battle.CurBattleState == States.Play);
            yield return Wait.Seconds(1.5f);
        }
        Battle.doFire(new(0.4f, 1));
        yield return Wait.Seconds(1.5f);
        yield return hand.Click(Hud.Volley.btn_withdrawn.Node);
        yield return Wait.Seconds(2);
        film.Stop();
    }

    /// <summary>A long row of wins is at stake, and more balls are offered.</summary>
    [Place]
    static IEnumerator<Wait> StreakStart(Hand hand)
    {
        yield return hand.Run(Box(hand, Level(40, (Goal.AllBrick, 0))));
        // Box has already opened the box without wins. It is hidden for a frame and shown again
        // after SetStreak, so that it opens with them.
        World.Find<BattleReadyPanel>()!.Hide(true);
        yield return Wait.Frame;
        SetStreak(3);
        UIManager.Ins.Show(UIKey.UI_BattleReady);
        yield return Wait.Seconds(0.6f);
        yield return hand.Click(World.Find<BattleReadyPanel>()!.btn_wins);
        yield return Wait.Seconds(0.4f);
    }

    [Place]
    static IEnumerator<Wait> StreakOpening(Hand hand)
    {
        yield return hand.Run(StreakStart(hand));
        yield return hand.Click(World.Find<BattleReadyPanel>()!.btn_EnterGame);
        yield return Wait.Until(() => World.Find<BattlePanel>() is not null && World.Find<LoadingPanel>() is null);
        yield return Wait.Seconds(1.6f);
        yield return hand.Film("streak", 12, 0.2f);
    }

    /// <summary>
    /// Makes a running event of wins in a row, with stamps on both sides of the present. The player
    /// must be loaded, so Visit or Box comes first.
    /// </summary>
    static void SetStreak(int wins)
    {
        var now = GameHelper.GetCurTimestamp();
        PlayerInfoManager.instance.SetEventData(E_EventSign.WinRepeatedly, now - 100, 1, wins, now + 9000, now - 200, 0);
        var events = (EventsControl)UIManager.Ins.GetUIControl(UIKey.UI_Events)!;
        // The control keeps its own reference to the event, so it is pointed at the entry just
        // written.
        events.repeatedWin = PlayerInfoManager.instance.CurPlayerInfo.EventDatas.Find(static data => data.eventSign == E_EventSign.WinRepeatedly);
    }

    /// <summary>
    /// The button comes as a function because the battle panel does not exist until Play has run.
    /// </summary>
    static IEnumerator<Wait> Press(Hand hand, Func<BattlePanel, Button> prop, float wait = 0.5f)
    {
        yield return hand.Run(Play(hand, Level(20, (Goal.AllBrick, 0))));
        yield return hand.Click(prop(Hud));
        yield return Wait.Seconds(wait);
    }

    /// <summary>
    /// Runs the way to its end and changes the language afterwards, so what is open must take on
    /// the new texts while it stands.
    /// </summary>
    internal static IEnumerator<Wait> Foreign(Hand hand, string language, IEnumerator<Wait> way)
    {
        yield return hand.Run(way);
        yield return Screens.Speak(language);
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>The box that stands before the level.</summary>
    static IEnumerator<Wait> Box(Hand hand, LevelData level)
    {
        var number = level.levelConfig!.Number;
        // Stored before anything reads the level, under the number that the player is then given.
        BattlePlaces.Store(level, number);
        // Visit works on the home screen, so a battle left by an earlier place has to be quit
        // first.
        if (Scenes.Name == "Battle")
            yield return hand.Run(GoHome());
        yield return hand.Run(HomePlaces.Visit(hand, number, player =>
        {
            var record = player.CurPlayerInfo;
            (record.GuideId, record.NewBrickGuideLevel, record.Withdrawned) = (100, int.MaxValue, true);
            (record.Sp, record.Diamond) = (5, 1350);
            // Gives 3, 2, 1 and 0 of the first four props, so slot 3 starts empty.
            for (var slot = 0; slot < 4; slot++)
                record.PropNums[slot] = 3 - slot;
        }));
        // Drops the level held under this number before loading, so that the heart just stored is
        // read and not an earlier one. The box opens only when the load is done.
        LevelDatabase.DeleteLevelData(number);
        yield return TaskletController.DoTasklet(LevelDatabase.LoadLevelData(number))!;
        UIManager.Ins.Show(UIKey.UI_BattleReady);
        yield return Wait.Seconds(0.8f);
    }

    static IEnumerator<Wait> GoHome()
    {
        // Open boxes are closed first, then the loading screen is told where to go; the way is
        // done when home is current and the loading panel gone.
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>())
            if (UIManager.Ins.BoxIsOpened(box.mUIKey))
                box.Hide(true);
        ((LoadingControl)UIManager.Ins.GetUIControl(UIKey.UI_Loading)!).ScreenName = "MainMenu";
        UIManager.Ins.Show(UIKey.UI_Loading);
        yield return Wait.Until(() => UIManager.Ins.curUI == UIKey.UI_Main && World.Find<LoadingPanel>() is null);
    }

    static IEnumerator<Wait> Enter(Hand hand, LevelData level)
    {
        yield return hand.Run(Box(hand, level));
        yield return hand.Click(World.Find<BattleReadyPanel>()!.btn_EnterGame);
        // Both are asked for, as the battle panel can exist while the loading panel still covers
        // it.
        yield return Wait.Until(() => World.Find<BattlePanel>() is not null && World.Find<LoadingPanel>() is null);
    }

    internal static IEnumerator<Wait> Play(Hand hand, LevelData level)
    {
        yield return hand.Run(Enter(hand, level));
        // The panel alone does not mean that the battle takes a shot or a prop; that is so in
        // Play.
        yield return Wait.Until(() => Battle.CurBattleState == States.Play);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>A heart of bricks.</summary>
    static LevelData Level(int number, params (WinConditonType Type, int Number)[] targets)
    {
        // Seven rows of eight signs, parted by spaces. A row must have all eight, as columns 0 to
        // 7 are read by index.
        const string heart = ".##..##. ######## ######## ######## .######. ..####.. ...##...";
        var rows = heart.Split(' ');
        return new()
        {
            levelConfig = new()
            {
                Number = number, Col = 10, Row = 13, InitBallCount = 50, StarScore = [600, 1500, 2400], IsHard = number == 14,
                TargetTypes = [.. targets.Select(target => target.Type)], TargetNumbers = [.. targets.Select(target => target.Number)],
            },
            list =
            [
                .. from row in Enumerable.Range(0, rows.Length)
                   from column in Enumerable.Range(0, 8)
                   where rows[row][column] == '#'
                   select new CellUnitData
                   {
                       // The sign at row 2, column 3 becomes the bubble, in cell (11 - 2) * 10 + 3
                       // + 1 = 94. The first row has the highest cells, 112 onwards, and the
                       // points grow by 4 with each row.
                       PrefabIndex = BrickDataBase.GetIndex(column == 3 && row == 2 ? nameof(Bubble) : nameof(BrickType.Normal)),
                       CellIndex = (11 - row) * 10 + column + 1, HpValue = 5 + row * 4 + column * 3 % 7,
                   },
            ],
        };
    }
}
