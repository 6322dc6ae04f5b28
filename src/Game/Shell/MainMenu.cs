/*
 * Builds the home page and leads from it to the battle. Build puts both buttons into the panel's
 * fields while it lays out the page, and OnCreate then hooks up their clicks. Each Refresh starts
 * a short wait that ends by announcing that loading is finished. The play button stores the level
 * choice in LevelManager before it swaps this page for the loading screen.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The home screen, so far only the way into the next battle.</summary>
[Page(UIKey.UI_Main, address, ShowPublicUI = true)]
public sealed class MainMenu : UIBase
{
    const string address = "Assets/Prefabs/UI/MainMenu/MainMenu.prefab";

    Button btn_enterBattle = null!;
    Button btn_setting = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new MainMenu();
        return Page(panel,
            Plate("Scenes/scene1_sky", 1080, 1920).Filling(),
            (panel.btn_setting = PictureButton("Ui/icon_settings", 110)).At(Align.UpperRight, -40, -200),
            (panel.btn_enterBattle = WideButton(Tone.Green, "ui_home_play", 500, 170)).Named("btn_enterGame").At(Align.Lower, 0, 260));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_enterBattle.Clicked += EnterBattle;
        btn_setting.Clicked += () => UIManager.Ins.Show(UIKey.UI_Setting);
    }

    public override void Refresh() => Run(CloseLoading());

    static IEnumerator<Wait> CloseLoading()
    {
        // Half a second passes between the refresh and the event.
        yield return Wait.Seconds(0.5f);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FINISH_LOADING);
    }

    static void EnterBattle()
    {
        LevelManager.LevelPlayMode = 0;
        LevelManager.LevelNumberToLoad = PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;
        LevelManager.LevelTag = LevelMetrix.NORMAL_LEVEL;
        ((LoadingControl)UIManager.Ins.GetUIControl(UIKey.UI_Loading)!).ScreenName = "Battle";
        // The level and the loading control's ScreenName are set by now, before the loading screen
        // is shown.
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        UIManager.Ins.Show(UIKey.UI_Loading);
    }
}
