namespace BrickVolley;

[Controls(UIKey.UI_RaceRank)]
public sealed partial class RaceRankControl(string key) : IUIControl(key)
{
    /// <summary>The place found last, counted from 1; 0 before the first race.</summary>
    public int myRank { get; private set; }

    public override void Init() { }

    public override void Release() { }

    public int GetMyRank()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        return myRank = 1 + settings.Robots.Count(robot => robot?.starnum > settings.RaceStar);
    }
}
