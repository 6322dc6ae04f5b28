/*
 * Builds the wall of levels once in OnCreate and fills it anew in Refresh: mode buttons, tabs, a
 * hundred tiles, and cards for the last saved level and a new one. Refresh first finds the lowest
 * free number and the last saved level, then TabBtnClick paints the tiles, whose colours depend on
 * both. Tiles and tabs stay the same objects throughout; their handlers read tab and firstTab at
 * the click. The open mode lives in LevelEditor.LevelTag, outside this view.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The wall of levels, a hundred at a time: each its own small picture. The maker's stand on green, or on red if they are
/// hard, and those that came with the game on grey.
/// </summary>
sealed class LevelsView(LevelEditor editor) : EditorView(editor)
{
    const int tabs = 7, perTab = 100, columns = 10;

    /// <summary>
    /// Refresh pairs these by position with tagButtons, which AddTag fills in the same order.
    /// </summary>
    static readonly (string Tag, string Name, BrickType Sign)[] tags =
    [
        (LevelMetrix.NORMAL_LEVEL, "Normal", BrickType.Normal), (LevelMetrix.ONE_BALL_LEVEVEL, "One ball", BrickType.AddBall),
        (LevelMetrix.SURVIVAL, "Rescue", BrickType.WaterTrap4x4),
    ];

    readonly List<(Choice Button, Label Count)> tagButtons = [];
    readonly List<(Choice Button, Label Text)> tabButtons = [];
    readonly List<Tile> tiles = [];
    Label diamonds = null!, newText = null!, lastText = null!, lastTime = null!;
    LevelPicture lastPicture = null!;
    Node lastCard = null!;
    UploadPanel developer = null!;
    /// <summary>
    /// The first two count hundreds from 0, the others are level numbers from 1. A mode without
    /// saved levels leaves last at its old value, so lastCard.Active tells whether it belongs to
    /// the open mode.
    /// </summary>
    int tab, firstTab, last, free;

    sealed record Tile(Surface Face, LevelPicture Picture, Label Number, Node Plus);

    protected override void OnCreate()
    {
        diamonds = Text(38, 150);
        AddBar("home", "Esc", Editor.GoHome, Title("LEVEL EDITOR", 124),
            Panel(Well, 810, 18, 254, 68, Picture("Ui/icon_diamond", 52).At(Align.Left, 8), diamonds.At(Align.Center)),
            Sign("globe", "Tools", 706, 10, 92, 84, () => developer.Show(last > 0 ? last : 1)),
            PictureButton("Ui/icon_plus", 56).At(Align.UpperRight, -22, -24).Named("AddDiamond"));
        Node.Child("AddDiamond")!.Need<Button>().Clicked = AddDiamond;
        for (var i = 0; i < tags.Length; i++)
            AddTag(i);
        AddTabs();
        Node.With(Panel(16, 336, 1048, 1262));
        for (var i = 0; i < perTab; i++)
            AddTile(i);
        AddCards();
        // The Tools button above reads this field only when clicked, so it can be set after the
        // bar is built.
        developer = new UploadPanel(Editor);
        var cover = new RectNode("Developer", 1080, 1920) { Active = false };
        Node.With(cover.Put(0, 0, 1080, 1920));
        cover.Add(developer);
    }

    void AddTag(int i)
    {
        var (tag, name, sign) = tags[i];
        var count = Say("", 26, 120, 60, 210, Align.Left, Soft);
        var button = EditorKit.Button(16 + i * 352, 122, 344, 112, () => SelectLevelMode(tag), Say(name, 36, 120, 14, 210), count,
            new RectNode("Sign", 80, 80).With(new BrickPicture(sign).Fitting(72, 72)).Put(20, 14, 80, 80));
        Node.With(button);
        tagButtons.Add((button, count));
    }

    void AddTabs()
    {
        Node.With(Arrow("arrow_left", 16, -1), Arrow("arrow_right", 1000, 1));
        for (var i = 0; i < tabs; i++)
        {
            // The handler needs its own copy of i: a for loop has one variable for all its rounds,
            // so every tab would otherwise open firstTab + 7. firstTab itself is meant to be read
            // at the click.
            var (place, text) = (i, Say("", 25, 0, 12, 122, Align.Center));
            var button = EditorKit.Button(88 + i * 130, 250, 122, 64, () => TabBtnClick(firstTab + place), text);
            Node.With(button);
            tabButtons.Add((button, text));
        }

        Node Arrow(string sign, float x, int by) => EditorKit.Button(x, 250, 64, 64, () =>
        {
            // Moves by a whole row of tabs and opens the first of them: from 0 forward to 7, which
            // is levels 701 to 800. Backward it stops at 0; forward there is no end.
            firstTab = Math.Max(0, firstTab + by * tabs);
            TabBtnClick(firstTab);
        }, Mark(sign, 30).At(Align.Center, 0, 4));
    }

    void AddTile(int i)
    {
        var tile = new Tile(new Surface(Well, 14), new LevelPicture(), Say("", 24, 0, 78, 96, Align.Center), Mark("plus", 34));
        var button = new Button();
        new RectNode("Level", 96, 116, tile.Face, button).Put(28 + i % columns * 103, 350 + i / columns * 124, 96, 116)
            .With(tile.Picture.Framed(80, 74).Put(8, 6, 80, 74), tile.Number, tile.Plus.At(Align.Center, 0, 12));
        // Tiles stand for places, not levels: with tab 2 open the first one means level 201. Here
        // i is a parameter, so each handler has its own.
        button.Clicked = () => editOrCreatelevel(tab * perTab + i + 1);
        Node.With(button);
        tiles.Add(tile);
    }

    void AddCards()
    {
        lastPicture = new LevelPicture();
        lastText = Text(40, 330, Tone.InkLetters);
        lastText.Align = Align.Left;
        lastTime = Say("", 25, 290, 70, 340, Align.Left, Soft);
        lastCard = Panel(16, 1614, 640, 290, Panel(Well, 16, 16, 250, 258, lastPicture.Framed(230, 238).At(Align.Center)),
            lastText.Put(290, 12, 330, 56), lastTime,
            EditorKit.Button(290, 112, 330, 76, () => Editor.ShowEditPanel(last), Mark("pencil", 34).At(Align.Left, 30, 3),
                Say("GO ON", 34, 90, 12, 220)),
            EditorKit.Button(290, 198, 330, 76, () => Editor.Play(last), Mark("play", 34).At(Align.Left, 30, 3), Say("PLAY", 34, 90, 12, 160),
                Say("F5", 24, 240, 22, 70, Align.Right, Soft)));
        Node.With(lastCard, Next("", "plus", 672, 1614, 392, 290, New, "N").Named("New"));
        newText = Text(50, 340, Tone.Green.Letters);
        Node.Child("New")!.With(newText.Sized(340, 130).At(Align.Lower, 0, 40));
        ((RectNode)Node.Child("New")!.Child("Row")!).AnchoredPosition = new(0, 70);
    }

    public override void Refresh()
    {
        diamonds.Text = PlayerInfoManager.instance.CurPlayerInfo.Diamond.ToString("N0");
        foreach (var ((tag, _, _), (button, count)) in tags.Zip(tagButtons))
        {
            button.IsChosen = tag == LevelEditor.LevelTag;
            count.Text = $"{LevelStore.Numbers(tag).Count} levels";
        }
        var numbers = LevelStore.Numbers(LevelEditor.LevelTag);
        // Of the numbers 1 to Count + 1 at least one must be missing from a list of Count, so
        // First finds one. With 1, 2 and 4 taken it is 3; with 1, 2 and 3 it is 4. Levels that
        // came with the game count as taken.
        free = Enumerable.Range(1, numbers.Count + 1).First(number => !numbers.Contains(number));
        newText.Text = $"NEW LEVEL\n{free}";
        ShowLast();
        TabBtnClick(tab);
    }

    void ShowLast()
    {
        lastCard.Active = LevelStore.Last(LevelEditor.LevelTag) is not null;
        // Without a last level the card for a new one takes over its room: 1048 wide from 16
        // instead of 392 wide from 672.
        var left = lastCard.Active ? 672 : 16;
        ((RectNode)Node.Child("New")!).Put(left, 1614, 1064 - left, 290);
        if (LevelStore.Last(LevelEditor.LevelTag) is not { } file)
            return;
        last = file.Number;
        lastText.Text = $"LEVEL {last}";
        lastTime.Text = "Saved " + (file.Time.Date == DateTime.Today ? "today, " : file.Time.ToString("d MMMM, ")) + file.Time.ToString("HH:mm");
        lastPicture.ShowDrawing(Read(last));
    }

    /// <summary>
    /// A level that can't be read gives null and a line in the log, so one bad file leaves its
    /// picture empty instead of stopping the whole wall. Other kinds of exception pass through.
    /// </summary>
    static LevelData? Read(int number)
    {
        try
        {
            return LevelStore.Read(LevelEditor.LevelTag, number);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning(exception.Message);
            return null;
        }
    }

    void SelectLevelMode(string tag)
    {
        LevelEditor.LevelTag = tag;
        (tab, firstTab) = (0, 0);
        Refresh();
    }

    /// <summary>Its hundred is open from now on.</summary>
    public void GoTo(int number)
    {
        // Numbers start at 1, so 100 still belongs to tab 0 and 101 is the first of tab 1. Only
        // the fields change here; the tiles follow at the next Refresh.
        tab = (number - 1) / perTab;
        // Whole-number division rounds down to the start of a row of tabs: tab 8 gives 7, so its
        // button is the second one shown.
        firstTab = tab / tabs * tabs;
    }

    void TabBtnClick(int index)
    {
        tab = index;
        for (var i = 0; i < tabs; i++)
        {
            var from = (firstTab + i) * perTab;
            tabButtons[i].Text.Text = $"{from + 1}–{from + perTab}";
            tabButtons[i].Button.IsChosen = firstTab + i == tab;
        }
        // Each call looks up all hundred numbers on disk again and reads every level found, so
        // calling this often is costly.
        for (var i = 0; i < perTab; i++)
            Show(tiles[i], tab * perTab + i + 1);
    }

    void Show(Tile tile, int number)
    {
        var exists = LevelStore.Exists(LevelEditor.LevelTag, number);
        var (isOwn, isHard) = (LevelStore.IsStored(LevelEditor.LevelTag, number), exists && LevelStore.IsHard(LevelEditor.LevelTag, number));
        tile.Number.Text = number.ToString();
        tile.Number.Color = isHard ? Tone.Red.Light : exists || number == free ? Color.White : Color.Hex("#7A6FBC");
        tile.Face.Lip = !exists ? null : !isOwn ? Raised : isHard ? Tone.Red.Main : Tone.Green.Main;
        tile.Face.Fill = Color.Hex(isOwn ? isHard ? "#5E2250" : "#1F5245" : exists ? "#211A48" : number == free ? "#3C5A62" : "#2E2660");
        // last may be left over from another mode, hence the look at lastCard. The white rim of
        // the last saved level goes before the green one of the free number.
        tile.Face.Rim = exists && number == last && lastCard.Active ? Color.White : number == free ? Tone.Green.Light : null;
        tile.Plus.Active = number == free;
        tile.Picture.ShowDrawing(exists ? Read(number) : null);
    }

    void editOrCreatelevel(int number)
    {
        GameSoundManager.instance.playSound("button");
        Editor.ShowEditPanel(number);
    }

    void New() => Editor.ShowCreateNewPanel(free);

    /// <summary>So that makers never lack any.</summary>
    void AddDiamond()
    {
        PlayerInfoManager.instance.AddDiamond(10000);
        Refresh();
    }

    protected override void OnFrame()
    {
        if (!HearsKeys())
            return;
        // While the tools are open they take all keys: going back closes only them, and neither N
        // nor F5 reaches the wall beneath.
        if (developer.IsActive)
        {
            if (Input.WentBack)
                developer.Close();
            return;
        }
        if (Input.WentBack)
            Editor.GoHome();
        if (Input.Pressed(Key.N))
            New();
        if (Input.Pressed(Key.F5) && lastCard.Active)
            Editor.Play(last);
    }
}
