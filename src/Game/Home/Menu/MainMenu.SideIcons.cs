/*
 * Decides once a second which live features stand at the side and what their icons say. TimeTick
 * first has checkLeftIcons bring the list of due features up to date, then refreshLeftIcons shows
 * the first few of it and fills in their times, and at the end it calls itself again. The list
 * _showLeftIcons is shared by both halves and must be sorted before anything asks IsShown.
 */
using static BrickVolley.ELeftIconType;

namespace BrickVolley;

/// <summary>The live features at the side, looked at once a second.</summary>
public sealed partial class MainMenu
{
    const float raceChangeTime = 0.2f;

    /// <summary>
    /// Due features without duplicates, the highest enum value first. It can hold more than there
    /// is room for.
    /// </summary>
    readonly List<ELeftIconType> _showLeftIcons = [];

    /// <summary>The place in the race may have changed with the stars that just landed.</summary>
    bool playRaceRankAni;

    public LeftIcon[] LeftIcons = [];
    public Node[] img_dailyActives = [];
    public Label txt_dailyActiveTime = null!;
    public Label txt_RepeatedTime = null!;
    public Label txt_CactusTime = null!;
    public Label txt_Oneshoot = null!;
    public Label txt_raceRank = null!;
    public Label txt_raceRankIndex = null!;
    public Label txt_MedalRankTime = null!;
    public Label txt_HalloWeenEndTime = null!;

    /// <summary>Knows "win", "active" and "idle".</summary>
    public Animator raceAni = null!;

    static double Now => GameHelper.GetCurTimestamp();

    static bool IsRacing => Settings.RaceEndTime > Now;

    static RaceRankControl Race => Control<RaceRankControl>(UIKey.UI_RaceRank);

    void TimeTick()
    {
        checkLeftIcons();
        refreshLeftIcons();
        refreshNovicetime();
        refreshWeekTime();
        refreshHalloWeenPackTime();
        // Drops a call that is still pending, so that calling TimeTick directly doesn't start a
        // second chain of ticks.
        CancelCalls(nameof(TimeTick));
        CallLater(nameof(TimeTick), 1);
    }

    void checkLeftIcons()
    {
        changeLeftIconList(ELeftIconType_Halloween, !checkHalloweenIcon());
        changeLeftIconList(ELeftIconType_Daily, !checkDailyActiveIcon());
        changeLeftIconList(ELeftIconType_RepeatWin, !(Events.OpenRepeatedWin && GameHelper.ActiveIsOpen));
        changeLeftIconList(ELeftIconType_Cactus, !(Events.OpenCactus && GameHelper.ActiveIsOpen));
        changeLeftIconList(ELeftIconType_OneShoot, !(Events.OpenOneshoot && GameHelper.ActiveIsOpen));
        changeLeftIconList(ELeftIconType_Race, !checkRaceRankIcon());
        changeLeftIconList(ELeftIconType_Medal, !checkMedalRankIcon());
        changeLeftIconList(ELeftIconType_SignIn, !checkDailyBonusIcon());
        // Falling order gives the later kinds the room: Halloween comes before SignIn, and
        // OneShoot is the first to drop out.
        _showLeftIcons.Sort(static (a, b) => b.CompareTo(a));
    }

    void changeLeftIconList(ELeftIconType type, bool remove)
    {
        if (remove)
            _showLeftIcons.Remove(type);
        else if (!_showLeftIcons.Contains(type))
            _showLeftIcons.Add(type);
    }

    bool checkHalloweenIcon()
    {
        // An event that is due to end is ended first, so that the question below sees the new
        // state.
        if (DataHelper.CheckEventNeedEnd_HalloWeenCollection())
            DataHelper.EventEnd_HalloWeenCollection();
        if (!DataHelper.IsHalloweenEventOn())
            return false;
        txt_HalloWeenEndTime.Text = DataHelper.GetHalloweenLeftTime_String();
        return true;
    }

    static bool checkDailyActiveIcon() => Now > Player.DailyActiveTime && Player.CurrentLevelNum >= GameSetting.mDailyActiveUnlockLV;

    /// <summary>
    /// A running race keeps its icon whatever the weekday or level. A new one is offered only while
    /// RaceEndTime is 0, so a race that is over but not yet reset shows no icon.
    /// </summary>
    static bool checkRaceRankIcon() => GameHelper.ActiveIsOpen && Player.RaceRankInWeekDays is { } days
        && (IsRacing || Settings.RaceEndTime == 0 && Player.CurrentLevelNum >= GameSetting.mRaceRankUnlockLV
            && days.Contains(GameHelper.GetUtcToDayInWeek()));

    static bool checkMedalRankIcon()
    {
        MedalRankOpenControl.CheckOpen();
        return GameHelper.ActiveIsOpen && Now < Settings.MedalRankEndTime;
    }

    /// <summary>
    /// Counts from the midnight before the last bonus, so the calendar day matters and not 24
    /// hours: taken at 23:00, it is due again at 00:10. The level must be above the unlock level,
    /// not just equal to it.
    /// </summary>
    static bool checkDailyBonusIcon() => Player.CurrentLevelNum > GameSetting.DailyBonusUnlockLevelCount && GameHelper.HaveReceiveTimeResult
        && (GameHelper.GetNowLocalDateTime() - GameHelper.GetDTByDoubleCount(Player.DailyBonusTime).Date).Days >= 1;

    /// <summary>The first of the list are shown, in rising order.</summary>
    void refreshLeftIcons()
    {
        foreach (var icon in LeftIcons)
            icon.Node.Active = IsShown(icon.eLeftIconType);
        // Each one goes to the very back in turn, so the last of the list ends up first:
        // Halloween, Race, OneShoot come to stand as OneShoot, Race, Halloween.
        foreach (var type in _showLeftIcons)
            foreach (var icon in LeftIcons)
                if (icon.eLeftIconType == type && icon.Node.SiblingIndex != 0)
                    icon.Node.MoveToBack();
        if (IsShown(ELeftIconType_Daily))
            refreshDailyActiveTime();
        if (IsShown(ELeftIconType_RepeatWin))
            txt_RepeatedTime.Text = Events.RepeatedTime;
        if (IsShown(ELeftIconType_Cactus))
            txt_CactusTime.Text = Events.CactusTime;
        if (IsShown(ELeftIconType_Race))
            refreshRaceRank();
        if (IsShown(ELeftIconType_Medal))
            txt_MedalRankTime.Text = GameHelper.FormatTimeHMS(Settings.MedalRankEndTime - Now);
        if (IsShown(ELeftIconType_OneShoot))
            txt_Oneshoot.Text = Events.OneshootTime;
    }

    /// <summary>
    /// A feature that isn't in the list has index -1 and fails the lower bound.
    /// </summary>
    bool IsShown(ELeftIconType type) => _showLeftIcons.IndexOf(type) is >= 0 and < ConstValue.LeftIconMax;

    void refreshDailyActiveTime()
    {
        txt_dailyActiveTime.Text = DailyActive.GetRemainingTime();
        ShowWeekday();
    }

    /// <summary>The icon shows the day's challenge.</summary>
    void ShowWeekday()
    {
        // Without data the weekday is null, which equals no day, so all the pictures are off.
        for (var day = 0; day < img_dailyActives.Length; day++)
            img_dailyActives[day].Active = day == (int?)DailyActive.DailyActiveData?.weekDay;
    }

    void refreshRaceRank()
    {
        // Before a race starts the end time is 0, so the time left is held at zero, and the next
        // line hides it.
        txt_raceRank.Text = GameHelper.FormatTimeHMS(Math.Max(Settings.RaceEndTime - Now, 0));
        txt_raceRank.Node.Parent!.Active = IsRacing;
        // Plays once for each time the flag is set. The new place is fetched a moment later by
        // showRaceRankChange; until then the number comes from the rank already known.
        if (playRaceRankAni)
        {
            playRaceRankAni = false;
            raceAni.SetTrigger("win");
            CallLater(nameof(showRaceRankChange), raceChangeTime);
        }
        else if (raceAni.State != (Settings.RaceEndTime != 0 ? "active" : "idle"))
            raceAni.SetTrigger(Settings.RaceEndTime != 0 ? "active" : "idle");
        setRaceRankIndex();
    }

    /// <summary>
    /// "R" stands in while there is no race or no rank yet.
    /// </summary>
    public void setRaceRankIndex() =>
        txt_raceRankIndex.Text = Settings.RaceEndTime != 0 && Race.myRank != 0 ? Race.myRank.ToString() : "R";

    void showRaceRankChange()
    {
        // Must run before the number is written, which reads myRank.
        Race.GetMyRank();
        setRaceRankIndex();
    }
}
