namespace BrickVolley;

/// <summary>Where levels are made. The screen that the player left gives way to the editor's page.</summary>
sealed class EditorScene : Component
{
    [Template("Scenes/Editor")]
    static Node Build() => new("Editor", new Camera(), new MusicStarter { startKey = "bg" }, new EditorScene());

    protected override void OnStart() => Run(Open());

    static IEnumerator<Wait> Open()
    {
        foreach (var wait in BrickDataBase.LoadDataBaseInEditor())
            yield return wait;
        UIManager.Ins.Show(UIKey.UI_LevelEditor);
    }
}
