using static BrickVolley.EditorKit;

namespace BrickVolley;

enum Tool { Draw, Erase, Seeds, Look }

/// <summary>
/// Where a level is drawn: the page of cells, what the brush places, and all bricks to choose from. Its parts read what
/// is chosen here, and show it anew after each change.
/// </summary>
sealed class DrawingBoard(LevelEditor editor) : EditorView(editor)
{
    BoardPart[] parts = [];
    Label title = null!, size = null!;
    Notice notice = null!;
    DrawingField field = null!;

    /// <summary>Lays lists over the bricks to choose from.</summary>
    public PaletteCard Chooser { get; } = new();

    /// <summary>The level for which page and tool were set.</summary>
    Draft? shown;

    public Brush Brush { get; private set; } = new(BrickType.Normal);

    public Tool Tool { get; private set; }

    public SeedType Seed { get; private set; } = SeedType.Hits;

    public int[] SeedNumbers { get; set; } = Draft.UsualSeed(SeedType.Hits);

    /// <summary>Counted from 1, the lowest.</summary>
    public int Page { get; private set; } = 1;

    /// <summary>All brushes so far, the last one first.</summary>
    public List<Brush> Recent { get; } = [new(BrickType.Normal)];

    public new Draft Draft => base.Draft;

    public LevelData Level => Draft.Level;

    protected override void OnCreate()
    {
        (title, size) = (Title("", 124, 6), Say("", 26, 124, 66, 300, Align.Left, Soft));
        AddBar("arrow_left", "Esc", Back, title, size,
            Sign("menu", "F2", 540, 10, 96, 84, Editor.ShowSettings), Sign("save", "Ctrl S", 644, 10, 96, 84, Save),
            Next("PLAY", "play", 752, 8, 312, 88, Editor.SaveAndPlay, "F5"));
        parts = [new HeaderRow(), field = new DrawingField(), new BrushCard(), new ToolCard(), new PageCard(), notice = new Notice(), Chooser,
            new RecentRow()];
        foreach (var part in parts)
        {
            part.Board = this;
            Node.Add(new RectNode(part.GetType().Name, Canvas.Reference.X, Canvas.Reference.Y).At(Align.Center)).Add(part);
        }
    }

    public override void Refresh()
    {
        if (Editor.Draft is null || !IsActive)
            return;
        if (shown != Draft)
        {
            (shown, Page, Tool) = (Draft, 1, Tool.Draw);
            Chooser.CloseLists();
        }
        title.Text = $"LEVEL {Draft.Header.Number}";
        size.Text = $"{Draft.Header.Col} × {Draft.PageRows} · {SettingsView.Pages(Draft.Pages)}{(Draft.IsChanged ? " · not saved" : "")}";
        foreach (var part in parts)
            part.Refresh();
    }

    public void Tell(string text) => notice.Tell(text);

    /// <summary>A broken rule: the place is ringed, and what may be missing is offered, or the way to what has to be set.</summary>
    public void Show(LevelFault fault, string before = "")
    {
        if (fault.Cell >= 0)
            ChangePageNum(fault.Cell / Draft.Header.Col / Draft.PageRows + 1);
        field.Ring(fault.Cell);
        var text = before + Palette.Say(fault);
        if (fault.Lacks is { } kind)
            notice.Tell(text, ($"TAKE: {Palette.NameOf(kind).ToUpperInvariant()}", () => Take(Palette.BrushOf(kind))));
        else if (fault.IsSetting)
            notice.Tell(text, ("SETTINGS", Editor.ShowSettings));
        else
            notice.Tell(text);
    }

    public void Take(Brush brush)
    {
        Chooser.CloseLists();
        // What is in the hand already stays as it was set.
        if (brush.Type == Brush.Type || brush.Kind.KeepsSettings)
            brush = Recent.Find(old => old.Type == brush.Type) ?? brush;
        (Brush, Tool) = (brush.HasOwnHits ? brush : brush with { Hits = UsualHits }, Tool.Draw);
        Recent.RemoveAll(old => old.Type == brush.Type);
        Recent.Insert(0, Brush);
        Refresh();
    }

    /// <summary>They go on from brick to brick.</summary>
    int UsualHits => Recent.Find(static brush => !brush.HasOwnHits)?.Hits ?? Brush.Hits;

    /// <summary>From the palette, still at the pointer.</summary>
    public void Hold(Brush brush) => Take(brush);

    public void Drop() => field.Drop();

    /// <summary>The same kind, otherwise set.</summary>
    public void Set(Brush brush)
    {
        Brush = brush;
        Recent[0] = brush;
        Refresh();
    }

    public void Choose(Tool tool)
    {
        if (tool == Tool)
            return;
        (Tool, Looked, SeedNumbers) = (tool, -1, Draft.UsualSeed(Seed));
        Refresh();
    }

    public void Choose(SeedType seed)
    {
        if (seed == Seed)
            return;
        (Seed, SeedNumbers) = (seed, Draft.SeedAt(Looked, seed) ?? Draft.UsualSeed(seed));
        Refresh();
    }

    /// <summary>The seeds of that cell, to be changed.</summary>
    public void Look(int cell)
    {
        foreach (var type in (SeedType[])[SeedType.Ground, SeedType.State, SeedType.Hits])
            if (Draft.SeedAt(cell, type) is { } numbers)
            {
                (Seed, SeedNumbers, Looked) = (type, numbers, cell);
                Refresh();
                return;
            }
        Looked = -1;
        Refresh();
    }

    /// <summary>The cell whose seeds are open; -1 for none.</summary>
    public int Looked { get; private set; } = -1;

    /// <summary>All seeds show their numbers for it; -1 for none.</summary>
    public int ShownSkill { get; private set; } = -1;

    public void ToggleSkill(int skill)
    {
        ShownSkill = ShownSkill == skill ? -1 : skill;
        Refresh();
    }

    public void ChangePageNum(int wanted)
    {
        Page = Math.Clamp(wanted, 1, Draft.Pages);
        Refresh();
    }

    /// <summary>Whoever isn't done yet learns what is missing, and stays.</summary>
    void Save()
    {
        if (!Editor.save())
            return;
        if (Draft.Finish() is { } fault)
            Show(fault, "Saved. ");
        else
            Editor.BackToLevelSelect();
    }

    void SaveAndLeave()
    {
        if (Editor.save())
            Editor.BackToLevelSelect();
    }

    void Back()
    {
        if (Draft.IsChanged)
            notice.Tell($"Level {Draft.Header.Number} isn't saved", ("SAVE", SaveAndLeave), ("THROW AWAY", Editor.ThrowAway));
        else
            Editor.BackToLevelSelect();
    }

    protected override void OnFrame()
    {
        if (!HearsKeys())
            return;
        if (Input.WentBack)
            if (Chooser.HasList)
            {
                Chooser.CloseLists();
                Refresh();
            }
            else if (Tool != Tool.Draw)
                Choose(Tool.Draw);
            else
                Back();
        else if (Input.IsDown(Key.Control) && Input.Pressed(Key.S))
            Save();
        else if (Input.Pressed(Key.F5))
            Editor.SaveAndPlay();
        else if (Input.Pressed(Key.F2))
            Editor.ShowSettings();
        else if (Input.Pressed(Key.PageUp) || Input.Pressed(Key.PageDown))
            ChangePageNum(Page + (Input.Pressed(Key.PageUp) ? 1 : -1));
        foreach (var (key, tool) in (ReadOnlySpan<(Key, Tool)>)[(Key.B, Tool.Draw), (Key.E, Tool.Erase), (Key.I, Tool.Look)])
            if (Input.Pressed(key))
                Choose(tool);
        if (Input.Pressed(Key.S) && !Input.IsDown(Key.Control))
            Choose(Tool.Seeds);
    }
}

/// <summary>A part of the drawing board that shows what is chosen there.</summary>
abstract class BoardPart : Component
{
    public DrawingBoard Board = null!;

    protected Draft Draft => Board.Draft;

    public abstract void Refresh();
}
