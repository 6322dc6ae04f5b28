/*
 * Covers the screen while one scene gives way to another. Refresh starts LoadScene, which reads
 * the scene's name from LoadingControl, loads the battle data and only then starts the scene load;
 * OnFrame fills the bar meanwhile. The screen goes when FINISH_LOADING is heard, not when the bar
 * is full.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Covers every change of scene, until whoever arrives says that it stands.</summary>
[Box(UIKey.UI_Loading, address, ShowMask = false)]
public sealed class LoadingPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Loading/LoadingPanel.prefab";

    Label progressLabel = null!;
    Slider progressFore = null!;
    /// <summary>
    /// Null until the scene load has started; until then OnFrame leaves bar and label alone.
    /// </summary>
    SceneLoad? loadOperation;
    float loadingStartTime;
    float loadingMinTime = 0.25f;

    [Template(address)]
    static Node Build()
    {
        var panel = new LoadingPanel();
        var screen = Page(panel,
            Splash.Scenery(),
            Words("ui_loading", 76, 900).At(Align.Upper, 0, -360),
            (panel.progressFore = Progress(Tone.Yellow, 680)).At(Align.Lower, 0, 56),
            (panel.progressLabel = Text(50, 300)).At(Align.Lower, 0, 210));
        screen.Need<Canvas>().Order = BoxOrder.Loading;
        return screen;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        Tween.Run(1.1f, 1, 0.25f, zoom => Node[0].Zoom = zoom, Node);
    }

    protected override void OnEnable() => EventManager.Instance.RegistEvent(OZKEvent.EventType.FINISH_LOADING, OnSceneFinish);

    public override void Refresh()
    {
        Run(LoadScene());
        TaskletController.DoTasklet(LevelDatabase.LoadLevelData(Player.CurrentLevelNum));
    }

    protected override void OnFrame()
    {
        if (loadOperation is null)
            return;
        // Measures time, not the load itself: 0.1 s after the start it shows 40%, and from 0.25 s
        // on it stays at 100% until the screen goes.
        var progress = Math.Min((Clock.Now - loadingStartTime) / loadingMinTime, 1);
        progressLabel.Text = $"{Math.Round(progress * 100)}%";
        progressFore.Value = progress;
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.FINISH_LOADING, OnSceneFinish);

    IEnumerator<Wait> LoadScene()
    {
        // Read before the first wait, so that a later change of ScreenName doesn't redirect this
        // load.
        var scene = Control<LoadingControl>().ScreenName;
        yield return Run(BrickDataBase.LoadDataBaseInBattle());
        yield return Wait.Seconds(0.1f);
        loadingStartTime = Clock.Now;
        loadOperation = Scenes.Load(scene);
        if (scene is "Battle" or "SurvivalBattleA")
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToBattle);
        yield return loadOperation;
    }

    void OnSceneFinish(EventArgsBase? args)
    {
        // Moves the content onto a curtain of its own first, so that it can fade while this panel
        // is already hidden.
        Splash.Leave(Node);
        Hide(true);
    }
}
