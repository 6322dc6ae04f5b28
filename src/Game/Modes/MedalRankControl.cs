namespace BrickVolley;

[Controls(UIKey.UI_MedalRank)]
public sealed partial class MedalRankControl(string key) : IUIControl(key)
{
    /// <summary>The place found last, counted from 1.</summary>
    public int MyRank { get; private set; }

    public override void Init() { }

    public override void Release() { }

    public int GetMyRank()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        return MyRank = 1 + settings.MedalRankRobots.Count(robot => robot.score > settings.MedalScore);
    }

    /// <summary>Gold medals have reached a gift that wasn't taken yet.</summary>
    public bool HasReward()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        return DataHelper.GetEventGiftTargets(E_EventSign.MedalRank)?
            .Exists(target => settings.MedalGotRewardScore < target && target <= settings.GoldMedalScore) == true;
    }
}
