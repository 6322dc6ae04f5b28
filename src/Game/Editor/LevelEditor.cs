using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The level editor: the wall of levels, a level's settings, and the drawing board, one at a time. A test play leaves it
/// and comes back to the same level. Players never see it.
/// </summary>
[Page(UIKey.UI_LevelEditor, address)]
public sealed class LevelEditor : UIBase
{
    const string address = "Assets/Prefabs/UI/Editor/LevelEditor.prefab";

    /// <summary>Balls of a new level.</summary>
    public const int InitBallNum = 50;

    /// <summary>The levels being edited: <see cref="LevelMetrix.NORMAL_LEVEL"/>, one-ball or survival ones.</summary>
    public static string LevelTag = LevelMetrix.NORMAL_LEVEL;

    /// <summary>1: comes back from the test play of <see cref="LevelManager.LevelNumberToLoad"/>.</summary>
    public static int InitMode;

    LevelsView levels = null!;
    SettingsView settings = null!;
    DrawingBoard board = null!;

    /// <summary>The level that is open.</summary>
    public Draft? Draft { get; private set; }

    [Template(address)]
    static Node Build() => Page(new LevelEditor());

    public static void Enter()
    {
        InitMode = 0;
        Scenes.Load("Editor");
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        // The screens keep their shape; a view of another form shows more of the ground.
        var frame = new RectNode("Frame", Canvas.Reference.X, Canvas.Reference.Y);
        Node[0].With(new PlainFill(EditorKit.Ground).Framed(0, 0).Filling(-600, -600, -600, -600), frame.At(Align.Center));
        levels = Add(new LevelsView(this));
        settings = Add(new SettingsView(this));
        board = Add(new DrawingBoard(this));
        App.Closing += OnClosing;

        T Add<T>(T view) where T : EditorView
        {
            frame.Add(new RectNode(typeof(T).Name, Canvas.Reference.X, Canvas.Reference.Y) { Active = false }.At(Align.Center)).Add(view);
            return view;
        }
    }

    protected override void OnDestroy()
    {
        App.Closing -= OnClosing;
        KeepWork();
    }

    public override void Refresh()
    {
        var comesBack = InitMode == 1;
        InitMode = 0;
        if (LevelStore.Unsaved() is { } work)
        {
            LevelTag = work.Tag;
            Open(new(work.Level) { IsChanged = true });
            ShowGridPanel();
            board.Tell("Your unsaved work is back");
        }
        else if (comesBack && Load(LevelManager.LevelNumberToLoad) is null)
            ShowGridPanel();
        else
            BackToLevelSelect();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FINISH_LOADING);
    }

    public void BackToLevelSelect()
    {
        if (Draft is not null)
            levels.GoTo(Draft.Header.Number);
        Open(null);
        Show(levels);
    }

    public void ShowCreateNewPanel(int number)
    {
        Open(new(SettingsView.NewLevel(number)));
        settings.IsNew = true;
        Show(settings);
    }

    /// <summary>The settings of a level that exists; without one, those of a new level.</summary>
    public void ShowEditPanel(int number)
    {
        if (!LevelStore.Exists(LevelTag, number))
        {
            ShowCreateNewPanel(number);
            return;
        }
        settings.Error = Load(number);
        settings.Number = number;
        ShowSettings();
    }

    public void ShowSettings()
    {
        settings.IsNew = false;
        Show(settings);
    }

    public void ShowGridPanel() => Show(board);

    /// <returns>Why the level can't be opened.</returns>
    string? Load(int number)
    {
        try
        {
            Open(new(LevelStore.Read(LevelTag, number)));
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning(exception.Message);
            Open(null);
            return exception.Message;
        }
    }

    void Open(Draft? draft)
    {
        Draft = draft;
        if (draft is not null)
            draft.Changed = () =>
            {
                board.Refresh();
                CancelCalls(nameof(KeepWork));
                CallLater(nameof(KeepWork), 0.5f);
            };
    }

    void OnClosing()
    {
        // The number that is being typed belongs to the work.
        TextInput.EndTyping();
        KeepWork();
    }

    /// <summary>Whatever ends the program or the editor, nothing is lost.</summary>
    void KeepWork()
    {
        if (Draft is { IsChanged: true } draft)
            LevelStore.Keep(LevelTag, draft.Level);
    }

    public void ThrowAway()
    {
        CancelCalls(nameof(KeepWork));
        LevelStore.Forget();
        BackToLevelSelect();
    }

    /// <summary>False where it can't be stored so; the board then says why. Most rules can wait until the level is played.</summary>
    public bool save()
    {
        if (Draft is not { } draft)
            return false;
        if (draft.Finish() is { CanWait: false } fault)
        {
            Show(fault);
            return false;
        }
        try
        {
            LevelStore.Write(LevelTag, draft.Level);
        }
        catch (InvalidDataException exception)
        {
            ShowGridPanel();
            board.Tell(exception.Message);
            return false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning(exception.Message);
            ShowGridPanel();
            board.Tell("The file can't be written: is there room on the disk?");
            return false;
        }
        draft.SavedAs = draft.Header.Number;
        CancelCalls(nameof(KeepWork));
        LevelStore.Forget();
        draft.IsChanged = false;
        board.Refresh();
        return true;
    }

    /// <summary>What nobody has touched is tried as it is: one of the game's levels then gets no copy.</summary>
    public void SaveAndPlay()
    {
        if (Draft is { IsChanged: false } && LevelStore.Exists(LevelTag, Draft.Header.Number) || save())
            Play(Draft!.Header.Number);
    }

    /// <summary>Plays the stored level if it keeps all rules; nothing of it counts for the player.</summary>
    public void Play(int number)
    {
        if (Draft is null && Load(number) is not null)
        {
            ShowEditPanel(number);
            return;
        }
        if (Draft!.Finish() is { } fault)
        {
            Show(fault);
            return;
        }
        LevelManager.Entry = new(LevelTag, number) { IsFree = true, IsTest = true };
        LoadingControl.Go(LevelTag == LevelMetrix.SURVIVAL ? "SurvivalBattleA" : "Battle");
    }

    public void Delete(int number)
    {
        LevelStore.Delete(LevelTag, number);
        LevelStore.Forget();
        BackToLevelSelect();
    }

    public void GoHome()
    {
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, 1);
        // The way there reads the data of the player's level, which may be another one now.
        LoadingControl.Go("MainMenu");
    }

    void Show(LevelFault fault)
    {
        ShowGridPanel();
        board.Show(fault);
    }

    void Show(EditorView view)
    {
        foreach (var other in (EditorView[])[levels, settings, board])
            other.Node.Active = other == view;
        view.Refresh();
    }
}

/// <summary>One of the editor's screens.</summary>
abstract class EditorView(LevelEditor editor) : Component
{
    protected LevelEditor Editor => editor;

    protected Draft Draft => editor.Draft!;

    public abstract void Refresh();

    /// <summary>
    /// Not on the way out. While a number is typed, letters and digits belong to it. Whatever leads on takes the number first.
    /// </summary>
    protected static bool HearsKeys()
    {
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_Loading))
            return false;
        if (!TextInput.IsTyping)
            return true;
        var leadsOn = Input.Pressed(Key.F5) || Input.Pressed(Key.F2) || Input.IsDown(Key.Control) && Input.Pressed(Key.S);
        if (leadsOn || Input.WentBack)
            TextInput.EndTyping();
        return leadsOn;
    }

    /// <summary>Its bar at the top, with the way back.</summary>
    protected void AddBar(string sign, string key, Action back, params ReadOnlySpan<Node> content) =>
        Node.With(new PlainFill(Color.Hex("#5146B8")).Framed(0, 0).Put(-600, -600, 2280, 704).Named("Bar"),
            EditorKit.Sign(sign, key, 16, 10, 84, 84, back)).With(content);

    protected static Label Title(string text, float x, float y = 21) => Left(Text(46, 500, Tone.InkLetters, text).Put(x, y, 500, 62));

    static Label Left(Label label)
    {
        (label.Align, label.Wraps) = (Align.Left, false);
        return label;
    }
}
