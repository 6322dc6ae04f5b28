/*
 * Simulates 28 days of one player and compares what the events owe with what the statistics say
 * they paid. Each day is a series of steps: Act does one thing on the current screen, Look then
 * records the debts of each event run in owed. Reopen ends the day, adds the amounts in the log to
 * paid, checks that a restart changes no saved state, and starts the next day. After the last day
 * both sums must agree for each event.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using BrickVolley.Tests.Home;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Features;

/// <summary>
/// All live events in four weeks of one player. He looks at everything that the home screen has for him, presses what is
/// green, loses now and then, and closes the window in the middle of anything.
/// </summary>
public sealed class FourWeeksTests : StartTest
{
    const int days = 4 * 7, firstLevel = 60, levels = 200;

    /// <summary>
    /// Take the event's name and the amount out of a log line; a line that lacks either is no
    /// payment.
    /// </summary>
    static readonly Regex scene = new("\"g_get_scene\":\"(\\w+)\""), count = new("\"g_get_count\":(\\d+)");

    /// <summary>
    /// A fixed seed, like the one for the game's own Rng in the test, repeats the same four weeks
    /// on each run.
    /// </summary>
    readonly Random random = new(31);

    /// <summary>What each run of each event has to pay, and what the events have paid, by their names in the statistics.</summary>
    readonly Dictionary<(string Event, double Run), int> owed = [];
    readonly Dictionary<string, int> paid = [];

    /// <summary>Icons of the home screen that he hasn't pressed yet in this visit.</summary>
    Queue<LeftIcon> icons = [];

    /// <summary>
    /// The last box found without a green button. Meeting it again means that none is coming, so
    /// Answer leaves it.
    /// </summary>
    UIBase? lastBox;
    /// <summary>
    /// Start of the winning streak event last seen, or null while none runs; a change tells
    /// LookAtStreak that another run has begun.
    /// </summary>
    double? streakStart;
    int winsInARow, lastLevel = firstLevel;
    /// <summary>
    /// hasMissed is set by a lost level and cleared by a won one, so that the next try hits.
    /// isTired holds on the last two days, when he starts nothing new.
    /// </summary>
    bool hasMissed, isTired;

    static BattleManager Battle => BattleManager.Instance;

    [Fact]
    public void Every_event_comes_is_played_pays_what_it_owes_and_comes_again()
    {
        Rng.Seed(1);
        HasPlayed(firstLevel);
        SafeFile.Write(Path.Combine(Folder, "ver.txt"), "1.0.0,400"u8.ToArray());
        // Every fourth level has its brick in another cell. Fight uses the same rule of four to
        // decide which levels are lost first, so the two must change together.
        for (var level = firstLevel; level < firstLevel + levels; level++)
            WriteLevel(level, hits: 1, cell: level % 4 == 0 ? 10 : 70);
        foreach (var level in (int[])[.. Enumerable.Range(1, 17), .. Enumerable.Range(201, 7), .. Enumerable.Range(401, 6)])
            WriteLevel(level, hits: 1, tag: LevelMetrix.ONE_BALL_LEVEVEL);
        StartToHome();
        (Player.Name, Player.CurSurvivalLevelNum) = ("Ann", 1);
        // The clock can only be moved by a difference, so this one is computed to land on a
        // Thursday morning. The test for the cactus day, day % 7 == 0, depends on it.
        Restart(TimeHelper.Parse("2021-10-14 09:00:00") - GameHelper.GetNowUtcDateTime());
        StartToHome();

        for (var day = 0; day < days; day++)
        {
            Manager.SetUnlimitSpTime(1e5);
            Host.FrameTime = 1 / 30f;
            // With no new levels or races for two days, the steps left go to collecting what is
            // still owed.
            isTired = day >= days - 2;
            // Each restart builds a new home screen, so the icons have to be gathered again every
            // day.
            icons = new(World.Find<MainMenu>()!.Parts.OfType<LeftIcon>());
            // The cactus has only the Thursday.
            for (var act = isTired ? 40 : day % 7 == 0 ? 200 : random.Next(40, 140); act > 0; act--)
            {
                // In the middle of whatever he does, he is away for some hours.
                if (act == 15)
                    Host.Jump += TimeSpan.FromHours(6);
                Act();
                // Noting debts after each single step catches an event's last score before the
                // next run resets it.
                Look();
            }
            // Together with the 6 hours in the middle of the visit this makes a day, plus the few
            // minutes played.
            Reopen(TimeSpan.FromHours(18));
        }
        foreach (var runs in owed.GroupBy(static run => run.Key.Event, static run => run.Value))
        {
            // The name stands on both sides only so that a failure tells which event is wrong. An
            // event that paid nothing counts as 0.
            Assert.Equal((runs.Key, runs.Sum()), (runs.Key, paid.GetValueOrDefault(runs.Key)));
            Assert.True(runs.Count() > 1 || runs.Key == "active_halloween", $"{runs.Key} came only once");
        }
        // Without this, an event that neither owed nor paid anything would pass as 0 equals 0.
        Assert.All((string[])["active_one_shoot", "active_cactus", "active_daily", "active_halloween"], name => Assert.True(paid[name] > 0));
        Assert.Equal(HalloweenStageEnum.End, Settings.halloweenPlayerData!.eventStage);
        Assert.Empty(Faults);
    }

    void Act()
    {
        // The order matters: a box lies over the screen and takes the input, and while loading
        // there is nothing to press. Only then does the current screen decide.
        if (UIManager.Ins.HasBox)
            Answer();
        else if (IsLoading)
            Host.Run(0.5f);
        else
            switch (UIManager.Ins.CurUI)
            {
                case UIKey.UI_Main:
                    GoOn();
                    break;
                // If the panel can't be found yet, the case doesn't match and the default goes
                // back instead.
                case UIKey.UI_OneShot when World.Find<OneShotPanel>() is { } booth:
                    Click(isTired || !booth.btn_Join.IsActive ? booth.btn_close.Node : booth.btn_Join.Node);
                    break;
                case UIKey.UI_BattleTop or UIKey.UI_OneShotBattle:
                    Fight();
                    break;
                default:
                    UIManager.Ins.OnClickBack();
                    break;
            }
        Host.Run(1.2f);
    }

    /// <summary>He buys nothing.</summary>
    void Answer()
    {
        // Several boxes may be open at once; the one with the highest canvas order is on top and
        // gets the answer.
        var box = UIManager.Ins.UIRoot!.GetAllBelow<UIBase>().Where(static panel => UIManager.Ins.BoxIsOpened(panel.mUIKey))
            .OrderBy(static panel => panel.Node.Need<Canvas>().Order).Last();
        // Offers to buy and a one-shot box with all tickets used are left even if they have a
        // green button. So are, when he is tired, the buttons that would start a game or a race.
        var button = Green(box);
        if (box is RewardPanel)
            Host.Click(View.Size / 2);
        else if (button is null && box != lastBox)
            // Some show something first.
            lastBox = box;
        else if (button is null || box is PackBox or SubscribePanelA or OneShotEventBox { UsedTickets.Active: true }
            || isTired && button.Node.GetBelow<CLabel>()?.key is "ui_ready_play" or "event_race_start")
            UIManager.Ins.OnClickBack();
        else
            Click(button.Node);
    }

    /// <summary>
    /// Takes the first button that is shown, answers and wears the green sprite, or null if there
    /// is none.
    /// </summary>
    static Button? Green(UIBase screen) => screen.Node.GetAllBelow<Button>()
        .FirstOrDefault(static button => button is { IsActive: true, Answers: true } && button.Get<Image>()?.Sprite?.Name == "button_green");

    /// <summary>
    /// Does one thing per call: a waiting cactus gift first, then the next icon, and a level only
    /// when no icon is left. An icon with nothing to show is used up without a click.
    /// </summary>
    void GoOn()
    {
        // Of two cactus gifts that wait, both would be the larger one.
        if (UIManager.Ins.Control<CactusBoxControl>(UIKey.UI_CactusBox).NeedGetReward())
            UIManager.Ins.Show(UIKey.UI_CactusBox);
        else if (icons.TryDequeue(out var icon))
        {
            if (icon.Button.IsActive)
                Click(icon.Button.Node);
            // There are more events than room for icons. This is what its card does.
            else if (icon is OneShotHome && icon.IsDue())
                OneShotHome.Enter();
        }
        else if (!isTired)
            Click(World.Find("btn_enterGame")!);
    }

    /// <summary>Where the brick lies low he misses it the first time.</summary>
    void Fight()
    {
        // There is no BattlePanel in a one-shot battle, so null here tells the two kinds of battle
        // apart.
        var hud = World.Find<BattlePanel>();
        if (hud is { WinPanel.IsActive: true } or { LosePanel.IsActive: true })
        {
            // On level 64, for example, he misses until it is lost, which sets this; the next try
            // hits, and the win clears it again. A loss also ends the streak.
            hasMissed = hud.LosePanel.IsActive;
            if (hasMissed)
                winsInARow = 0;
            UIManager.Ins.OnClickBack();
        }
        else if (World.Find<OneShotBattlePanel>() is { btn_closeTip.IsActive: true } challenge)
            Click(challenge.btn_closeTip.Node);
        else if (Battle.CurBattleState == States.Play)
        {
            var brick = LevelManager.Instance.battleLevelController.levelGrid.unitList[0];
            // In a one-shot battle he misses about one shot in three. In a normal level it depends
            // on the number alone, so that losses come regularly.
            var misses = hud is null ? random.Next(3) == 0 : LevelManager.LevelNumberToLoad % 4 == 0 && !hasMissed;
            // A hit aims from the start of the ball at the centre of the brick, a miss goes
            // straight along the y axis.
            var way = misses ? Vector2.UnitY : Vector2.Normalize(brick.CenterPos() - Battle.startPos);
            // Only the direction counts for the aim, so the drag goes from one to two units along
            // it, converted from the world to the screen.
            Host.Drag(Battle.BattleCamera.ToScreen(Battle.startPos + way), Battle.BattleCamera.ToScreen(Battle.startPos + way * 2), 20);
        }
    }

    /// <summary>Closes the window, finds everything as it was, and comes back later.</summary>
    void Reopen(TimeSpan later)
    {
        // Leaving a level that isn't won breaks the streak just as losing does.
        if (UIManager.Ins.CurUI == UIKey.UI_BattleTop && !Battle.isWin)
            winsInARow = 0;
        Host.Close();
        Look();
        // The whole log is added each time, so it may hold only what was written since the last
        // start. It is read after closing and before the next start.
        foreach (var line in File.ReadLines(Path.Combine(Folder, "analytics.log")))
            if (scene.Match(line) is { Success: true } from && count.Match(line) is { Success: true } number)
                paid[from.Groups[1].Value] = paid.GetValueOrDefault(from.Groups[1].Value) + int.Parse(number.Groups[1].Value);
        var before = State();
        // A short restart loads the saved data and stops as soon as guideDataMgr exists, short of
        // the home screen. What was saved can thus be compared before play goes on.
        Restart(TimeSpan.FromSeconds(1));
        GameStart.Open(new ProgramSettings());
        Host.RunUntil(static () => DataCenter.Ins.guideDataMgr is not null);
        Assert.Equal(before, State());
        Restart(later);
        StartToHome();
    }

    /// <summary>
    /// Puts levels, goods and event progress into text, so that a failed comparison shows which
    /// value was lost.
    /// </summary>
    static string State() => string.Join("\n",
    [
        $"level {Player.CurrentLevelNum}, diamonds {Player.Diamond}, props {string.Join(" ", Player.PropNums)}, balls {Player.MyBalls.Count}",
        .. Player.EventDatas.Select(static run => $"{run.eventSign} {run.StartTime} {run.EnterTimes} {run.Score} {run.GettedGiftNum}"),
        $"medals {Settings.MedalRank} {Settings.MedalScore} {Settings.GoldMedalScore} {Settings.MedalGotRewardScore}",
        $"stars {Settings.RaceStar}, pumpkins {Settings.halloweenPlayerData!.tokenCount} {Settings.halloweenPlayerData.rewardGotRecord}",
    ]);

    /// <summary>Notes what the events owe by now.</summary>
    void Look()
    {
        LookAtStreak();
        var now = GameHelper.GetCurTimestamp();
        // Sets the amount instead of adding it: the key is the run, so a growing score replaces
        // its own earlier debt, and a new start time opens a new entry.
        foreach (var run in Player.EventDatas.Where(static run => run.eventSign is E_EventSign.OneShot or E_EventSign.Cactus))
            owed[(DataHelper.EventSignToAnalytic(run.eventSign), run.StartTime)] = Gifts(run.eventSign, run.Score);
        // Gifts are owed as the medals come in. The prize for the rank joins them only after the
        // end, and only for a player who has scored.
        if (Settings.MedalRank > 0)
            owed[("active_medals", Settings.MedalRankStartTime)] = Gifts(E_EventSign.MedalRank, Settings.GoldMedalScore)
                + (now < Settings.MedalRankEndTime || Settings.MedalScore == 0 ? 0
                    : Worth(MedalRankControl.PrizeOf(UIManager.Ins.Control<MedalRankControl>(UIKey.UI_MedalRank).GetMyRank())));
        if (Settings.RaceEndTime > 0 && Settings.RaceEndTime <= now)
        {
            // Only now do the rivals race to the end.
            DataCenter.Ins.raceDataMgr.RefreshRobotData(idle: true);
            // Keyed by the end of the race, so looking again later sets the same debt and adds no
            // second one.
            owed[("active_racing_car", Settings.RaceEndTime)] =
                Worth(DataHelper.GetRaceRankReward(UIManager.Ins.Control<RaceRankControl>(UIKey.UI_RaceRank).GetMyRank()));
        }
        // It may be taken the next day.
        if (UIManager.Ins.Control<DailyActiveControl>(UIKey.UI_DailyActive) is { IsComplete: true } today)
            owed[("active_daily", GameHelper.GetTomEarlyMorningTimeStamp())] = Worth(today.DailyActiveData!.rewardInfo);
        // There is one run, hence the fixed 0. The debt is the sum of all rows up to the highest
        // level that can be claimed.
        owed[("active_halloween", 0)] = ConfigManager.Instance.Get<HalloweenRewardConfig>()!.list
            .Take(DataHelper.GetPlayerCanGetHalloweenRewardMaxLevel()).Sum(static row => Worth(row.rewards));
    }

    /// <summary>Each win makes it longer by one, unless a level was lost or left before.</summary>
    void LookAtStreak()
    {
        var streak = DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly);
        var hasWon = Player.CurrentLevelNum > lastLevel;
        // In a new run the count starts from the game's own score if a level was just won,
        // otherwise from 0. Within a run each win must raise the score by exactly one over the
        // count kept here.
        if (streak?.StartTime != streakStart)
            (streakStart, winsInARow) = (streak?.StartTime, hasWon ? streak?.Score ?? 0 : 0);
        else if (hasWon && streak is not null)
            Assert.Equal(++winsInARow, streak.Score);
        // Has to come last, since a win is recognised by the level being higher than at the
        // previous look.
        lastLevel = Player.CurrentLevelNum;
    }

    static int Gifts(E_EventSign sign, int score)
    {
        var row = DataHelper.GetEventsVO(sign)!;
        // rewardIds is a flat list of pairs, an id and its amount, with one pair per target. A
        // score that reaches three targets takes the first six numbers. Worth then opens gift
        // boxes and leaves out what the statistics don't count.
        return Worth([.. row.rewardIds.Take(2 * row.giftTargets.Count(target => target <= score))]);
    }

    /// <summary>Diamonds and props, which the statistics count.</summary>
    static int Worth(IReadOnlyList<int>? rewards) => rewards?.Chunk(2).Sum(static pair => DataHelper.GetResVO(pair[0]) switch
    {
        { resType: ResType.GiftBox } box => Worth(DataHelper.GetGiftboxVO(box.id)!.items),
        { resType: ResType.Coin or ResType.Item or ResType.ReviveCard } => pair[1],
        _ => 0,
    }) ?? 0;
}
