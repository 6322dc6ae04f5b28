namespace BrickVolley;

/// <summary>The rabbit's road is open from the moment in which the player hears of it, whatever the answer.</summary>
[Controls(UIKey.UI_SurvivalOpenBox)]
public sealed class SurvivalOpenControl(string key) : IUIControl(key)
{
    public override void Init()
    {
        PlayerInfoManager.instance.CurPlayerInfo.OpenRabbitRoad();
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }

    public override void Release() { }
}

/// <summary>And so are the pits.</summary>
[Controls(UIKey.UI_SurvivalOpenBoxA)]
public sealed class SurvivalOpenControlA(string key) : IUIControl(key)
{
    public override void Init()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        player.CurSurvivalLevelNum = Math.Max(1, player.CurSurvivalLevelNum);
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }

    public override void Release() { }
}
