/*
 * The home screen's icon for the collection, and the two steps that offer its boxes. Welcome
 * starts the event when DataHelper allows it and leaves a flag in GlobalValue; Reward uses that
 * flag up to offer the gift box once, even with nothing to take yet.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The time in which pumpkins are collected.</summary>
public sealed class HalloweenHome : LeftIcon
{
    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_Halloween;

    protected override string Act => "click_halloween";

    public override IEnumerable<Button> OffWhileStarsFly => [];

    protected override Node BuildPicture() => Picture("Balls/pumpkinman", 124);

    public override bool IsDue()
    {
        // An event that has run out is ended first, so the answer below rests on its present
        // stage. Gifts not yet taken keep the icon even after the end or without a next level.
        DataHelper.EndHalloweenWhenOver();
        return DataHelper.IsHalloweenEventOn() && NextLevel.Exists || DataHelper.HaveRewardToGet_Halloween();
    }

    protected override string TimeLeft() => DataHelper.GetHalloweenLeftTime_String();

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_HalloWeenRewardPanel);

    /// <summary>The time begins when the player first hears of it.</summary>
    public HomeStep Welcome()
    {
        if (!DataHelper.CheckEventCanOpen_HalloWeenCollection())
            return HomeStep.Nothing;
        var start = GameHelper.GetNowLocalTimestamp();
        // The end is kept as a timestamp: a player who starts 36 hours before the closing date
        // gets start + 129600 seconds.
        var length = (DataHelper.GetHalloweenEndDate_DT() - GameHelper.GetNowLocalDateTime()).TotalSeconds;
        Settings.CreateHalloWeenEvent(start, start + length, DataHelper.GetHalloweenMaxTokenCount(), DataHelper.GetHalloweenMaxRewardLevelCount());
        var welcome = Offer(UIKey.UI_HalloWeenWelcomePanel);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.HalloWeenEventStart);
        GlobalValue.specialOpenHalloweenReward = true;
        return welcome;
    }

    public HomeStep Reward()
    {
        // Read before it is cleared, so it counts for one call only.
        var isDue = GlobalValue.specialOpenHalloweenReward || DataHelper.HaveRewardToGet_Halloween();
        GlobalValue.specialOpenHalloweenReward = false;
        return isDue ? Offer(UIKey.UI_HalloWeenRewardPanel) : HomeStep.Nothing;
    }
}
