/*
 * Keeps the day's challenge on the home scene as an icon made of seven stacked day pictures, of
 * which Show leaves at most one active. Refresh loads the control's data when there is none and
 * then, like Tick, lets the control check the time. Offer is the way the box comes up without a
 * tap: owed prizes go first, and today's challenge is looked at only once that list is empty.
 */
using static BrickVolley.G_scene_home_g_act;

namespace BrickVolley;

/// <summary>Its icon shows the day's challenge.</summary>
public sealed class DailyChallengeHome : LeftIcon
{
    /// <summary>Sunday first.</summary>
    public Node[] img_dailyActives = [];

    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_Daily;

    protected override string Act => _click_daily_active;

    static DailyActiveControl Challenge => Control<DailyActiveControl>(UIKey.UI_DailyActive);

    protected override Node BuildPicture()
    {
        // The place in the array is the weekday's number, 0 for Sunday, and Show relies on that.
        // All seven start hidden.
        img_dailyActives = [.. Enumerable.Range(0, 7).Select(day => (Node)DayPicture(day).Hidden())];
        return new RectNode("Day", 130, 130).With(img_dailyActives);
    }

    /// <summary>
    /// The pictures are numbered like the rows of DailyEventsConfig, so day 3 takes
    /// event_icon_3_01.png and day 0 takes event_icon_7_01.png.
    /// </summary>
    static Image DayPicture(int day)
    {
        // Sunday has the last challenge.
        var sprite = Assets.Get<Sprite>($"{ConstValue.UIDailyPath}event_icon_{(day == 0 ? 7 : day)}_01.png");
        return new Image(sprite) { TakesPointer = false, KeepsAspect = true }.Framed(130, 130);
    }

    public override void Refresh()
    {
        if (Challenge.DailyActiveData is null)
            Challenge.Init();
        Challenge.CheckTime();
    }

    /// <summary>Also while the old day has nothing to show.</summary>
    public override void Tick() => Challenge.CheckTime();

    public override bool IsDue() => Now > Player.DailyActiveTime && Player.CurrentLevelNum >= GameSetting.mDailyActiveUnlockLV && Challenge.CanBeDone;

    protected override string TimeLeft() => Challenge.GetRemainingTime();

    public override void Show()
    {
        base.Show();
        // Without data the weekday is null, which equals no day, so all seven pictures go dark.
        for (var day = 0; day < img_dailyActives.Length; day++)
            img_dailyActives[day].Active = day == (int?)Challenge.DailyActiveData?.weekDay;
    }

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_DailyActive);

    /// <summary>The first time by itself, later when the day's goal is reached. What is left from another day comes first.</summary>
    public HomeStep Offer()
    {
        // PayOwed empties this list, so the next call gets past here to today's challenge.
        if (Player.OwedChallenges.Count > 0)
        {
            PayOwed();
            // It goes on when the player has seen the prize.
            Menu.CheckShowBox();
            return HomeStep.OpenedUncounted;
        }
        if (!IsDue())
            return HomeStep.Nothing;
        // The flag is set and saved before the box opens, so this branch is taken once. From then
        // on only a completed challenge goes further.
        if (!Player.DailyActiveFirstShowBoxed)
        {
            Player.DailyActiveFirstShowBoxed = true;
            Manager.SaveDataToDisk(0.1f);
        }
        else if (!Challenge.IsComplete)
            return HomeStep.Nothing;
        Press(Act, static () => { });
        return Offer(UIKey.UI_DailyActive);
    }

    static void PayOwed()
    {
        // The ids are copied because Clear empties the list they come from. An id without a row in
        // the config is dropped and pays nothing.
        var owed = Player.OwedChallenges.ToList();
        Player.OwedChallenges.Clear();
        foreach (var id in owed)
            if (ConfigManager.Instance.Get<DailyEventsConfig>()?.GetObjectById(id) is { } challenge)
                PlayerInfoHelper.Instance.Reward([.. challenge.rewardInfo], G_get_scene._active_daily, RewardUIType.Normal, challenge.dailyEventName);
    }
}
