namespace BrickVolley;

/// <summary>Survival is open from the moment in which the player hears of it, whatever the answer.</summary>
public abstract class SurvivalIntroControl(string key) : IUIControl(key)
{
    public override void Init()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        player.CurSurvivalLevelNum = Math.Max(1, player.CurSurvivalLevelNum);
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }

    public override void Release() { }
}

[Controls(UIKey.UI_SurvivalOpenBox)]
public sealed class SurvivalOpenControl(string key) : SurvivalIntroControl(key);

[Controls(UIKey.UI_SurvivalOpenBoxA)]
public sealed class SurvivalOpenControlA(string key) : SurvivalIntroControl(key);
