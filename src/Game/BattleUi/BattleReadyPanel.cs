using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands before every level. So far it leads straight on into the battle.</summary>
[Box(UIKey.UI_BattleReady, address)]
public sealed class BattleReadyPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/BattleReady/BattleReadyPanel.prefab";

    [Template(address)]
    static Node Build() => PlainBox(new BattleReadyPanel(), BoxOrder.Main, new RectNode());

    protected override void OnCreate() => CanvasAdapter();

    public override void Refresh()
    {
        LevelManager.LevelPlayMode = 0;
        LevelManager.LevelNumberToLoad = PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;
        LevelManager.LevelTag = LevelMetrix.NORMAL_LEVEL;
        ((LoadingControl)UIManager.Ins.GetUIControl(UIKey.UI_Loading)!).ScreenName = "Battle";
        DoClose();
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        UIManager.Ins.Show(UIKey.UI_Loading);
    }
}
