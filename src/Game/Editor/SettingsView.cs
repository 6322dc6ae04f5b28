/*
 * Shows a level's settings as a column of cards beside a preview, or an error when the editor has
 * no draft. Refresh throws the content away and builds it from the draft's header. Number boxes
 * and the switch write to that header through Change, which marks the draft as touched unless the
 * level is new. A changed level number only flags the content as old, and OnFrame rebuilds it
 * later; a new width or page count rebuilds at once through Resize. IsNew and what is stored under
 * the number decide which cards and buttons appear.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What a level is beside its bricks. A new one also gets its size here, which never changes again.</summary>
sealed class SettingsView(LevelEditor editor) : EditorView(editor)
{
    const int mostPages = 6;
    /// <summary>
    /// Both include the gap of 16 below the card, so the cards themselves are 560 and 250 high.
    /// </summary>
    const float widthHeight = 576, pagesHeight = 266;

    /// <summary>
    /// While set, changes don't touch the draft, and Back leaves for the level select without a
    /// stop at the grid.
    /// </summary>
    public bool IsNew;

    /// <summary>Of the level asked for, also when it can't be read.</summary>
    public int Number;

    /// <summary>Why it can't be read.</summary>
    public string? Error;

    RectNode content = new();
    /// <summary>
    /// wantsDelete is set by the first click on the delete button. isOld means that texts on screen
    /// no longer fit the header.
    /// </summary>
    bool wantsDelete, isOld;

    /// <summary>
    /// Types and numbers of goals belong together by slot, and StarsCard reads three scores, so
    /// these lists keep three entries each. Rounds are set just for SURVIVAL, where RoundsCard can
    /// change them.
    /// </summary>
    public static LevelData NewLevel(int number) => new()
    {
        levelConfig = new()
        {
            Number = number, StarScore = [3000, 5000, 6500], InitBallCount = LevelEditor.InitBallNum, Col = 10, Row = 13,
            RoundCounter = LevelEditor.LevelTag == LevelMetrix.SURVIVAL ? 10 : 0,
            TargetTypes = [WinConditonType.AllBrick, WinConditonType.None, WinConditonType.None], TargetNumbers = [1, 1, 1],
        },
    };

    /// <summary>
    /// Needs a draft. What is also shown for an unreadable level uses Number instead.
    /// </summary>
    LevelConfigStruct Header => Draft.Header;

    /// <summary>Built anew after each choice: few things are ever on it.</summary>
    public override void Refresh()
    {
        isOld = false;
        content.Destroy();
        content = new RectNode("Content", Canvas.Reference.X, Canvas.Reference.Y).At(Align.Center);
        Node.With(content);
        if (Editor.Draft is null)
            ShowError();
        else
            ShowLevel();
    }

    protected override void OnCreate() => AddBar("arrow_left", "Esc", Back);

    /// <summary>
    /// A changed level goes back to the grid, where the draft is still open; a new or unchanged one
    /// leaves for the level select.
    /// </summary>
    void Back()
    {
        if (Editor.Draft is { IsChanged: true } && !IsNew)
            Editor.ShowGridPanel();
        else
            Editor.BackToLevelSelect();
    }

    void ShowError()
    {
        var text = Say(Error ?? "", 34, 60, 400, 940, Align.Center);
        (text.Wraps, text.RectNode.Height) = (true, 300);
        content.With(Title($"LEVEL {Number}", 124), Panel(16, 124, 1048, 1500, Picture("Ui/icon_warning", 150).Put(449, 220, 150, 150), text),
            DeleteButton());
    }

    void ShowLevel()
    {
        content.With(Title(IsNew ? "NEW LEVEL" : $"LEVEL {Header.Number}", 124), Preview(), StarsCard());
        // The cards share the height beside the picture.
        var cards = new List<Func<float, float, Node>> { NumberCard };
        if (IsNew)
            cards.AddRange([WidthCard, PagesCard]);
        else
            cards.AddRange([SizeCard, BallSizeCard, BallSpeedCard, TagCard, StartCard]);
        cards.Add(HardCard);
        if (LevelEditor.LevelTag == LevelMetrix.SURVIVAL)
            cards.Add(RoundsCard);
        // 1306 is the column's height of 1290 plus one gap, as each card brings a gap of 16. An
        // old level outside SURVIVAL has 7 cards of about 170.6. A new one takes off 842 for width
        // and pages and shares 464 between two cards, 216 each. Either way the last card ends at
        // 1414, level with the preview.
        var (y, single) = (124f, (1306f - (IsNew ? widthHeight + pagesHeight : 0)) / (cards.Count - (IsNew ? 2 : 0)) - 16);
        foreach (var card in cards)
        {
            // Delegates are equal when method and object are the same, so the two cards of fixed
            // height can be told apart from the rest.
            var height = card == WidthCard ? widthHeight - 16 : card == PagesCard ? pagesHeight - 16 : single;
            content.With(card(y, height));
            y += height + 16;
        }
        AddButtons();
    }

    void AddButtons()
    {
        // What came with the game stays.
        if (!IsNew && IsOwn)
            content.With(DeleteButton());
        else if (IsOfTheGame)
            content.With(EditorKit.Button(724, 14, 340, 76, () => Editor.ShowCreateNewPanel(Header.Number),
                Mark("plus", 34).At(Align.Left, 20, 4), Say("Begin anew", 32, 74, 16, 250)));
        // When a new level's number is already stored, the button opens that level instead of
        // drawing over it. OnFrame makes the same choice for Enter, so the two must change
        // together.
        if (IsTaken)
            content.With(Next("OPEN LEVEL " + Header.Number, "pencil", 16, 1736, 1048, 166, () => Editor.ShowEditPanel(Header.Number), "Enter"));
        else if (IsNew)
            content.With(Next("START DRAWING", "pencil", 16, 1736, 1048, 166, Editor.ShowGridPanel, "Enter"));
        else
            content.With(Next("GO ON", "pencil", 436, 1736, 628, 166, Editor.ShowGridPanel, "Enter"),
                EditorKit.Button(16, 1736, 404, 166, Editor.SaveAndPlay, Mark("play", 54).At(Align.Left, 80, 3), Say("PLAY", 56, 160, 44, 200),
                    Say("F5", 26, 290, 108, 90, Align.Right, Soft)));
    }

    /// <summary>The whole level, page upon page.</summary>
    Node Preview()
    {
        // The largest square cell that fits both ways: 10 × 13 gives the smaller of 48.4 and about
        // 96.8, so the sheet is 484 wide and 629.2 high.
        var cell = Math.Min(484f / Header.Col, 1258f / Header.Row);
        var (width, height) = (cell * Header.Col, cell * Header.Row);
        var picture = new LevelPicture();
        picture.Show(Draft.Level, -1);
        var sheet = new RectNode("Sheet", width, height, new Surface(Well, 8)).With(
            new FieldLines { Columns = Header.Col, Rows = Header.Row, TakesPointer = false }.Framed(width, height), picture.Framed(width, height));
        for (var page = 0; page < Draft.Pages; page++)
        {
            // Offsets count upwards from the sheet's lower edge, so page 1 is at the bottom. Lines
            // are drawn between pages, not below the first.
            var tall = height / Draft.Pages;
            if (page > 0)
                sheet.With(new PlainFill(Soft.WithAlpha(0.6f)).Framed(width, 3).At(Align.Lower, 0, page * tall));
            // Page names are for an empty level; on others they would lie over the bricks.
            if (Draft.Level.list.Count == 0)
                sheet.With(Say($"Page {page + 1}", 32, 0, 0, width, Align.Center, Soft).At(Align.Lower, 0, (page + 0.5f) * tall - 20));
        }
        return Panel(16, 124, 516, 1290, sheet.At(Align.Center));
    }

    /// <summary>A row with its title, a line below it, and what sets it at the right.</summary>
    static Surface Card(float y, float height, string title, string line, Node? control, Color? color = null)
    {
        var card = Panel(548, y, 516, height, Say(title, 34, 24, height / 2 - 46, 300),
            Say(line, 25, 24, height / 2 + 4, 300, Align.Left, color ?? Soft));
        return control is null ? card : card.With(control.At(Align.Right, -20));
    }

    Node NumberCard(float y, float height)
    {
        // The number now in the header differs from the one the level was saved under.
        var isMoved = !IsNew && Header.Number != Draft.SavedAs;
        // Ownership is tested first, as it decides whether something would be overwritten. A level
        // saved as 12 and moved to 15, where the maker has a level, reads "replaces that level",
        // in yellow.
        var line = IsOwn ? isMoved ? "replaces that level" : IsNew ? "exists already" : "your own"
            : IsOfTheGame ? "from the game"
            : LevelStore.Exists(LevelEditor.LevelTag, Header.Number) ? "the game’s stays"
            : isMoved ? "the old one stays" : "still free";
        // This text, the title and the buttons all hang on the number, so a change must rebuild
        // the content.
        return Card(y, height, "Number", line, Box(Header.Number, 1, 99999, value => Header.Number = value, rebuilds: true),
            IsOwn && (isMoved || IsNew) ? Tone.Yellow.Main : null);
    }

    /// <summary>
    /// Asks about the number now in the header, not the one the level was saved under, so the
    /// answer can change with each edit.
    /// </summary>
    bool IsOwn => LevelStore.IsStored(LevelEditor.LevelTag, Header.Number);

    /// <summary>As it came, while nobody has drawn on it.</summary>
    bool IsOfTheGame => !IsNew && !IsOwn && Draft is { IsChanged: false, Level.list.Count: > 0 };

    /// <summary>A new level never goes over another of the maker's.</summary>
    bool IsTaken => IsNew && IsOwn;

    Node WidthCard(float y, float height)
    {
        var card = Panel(548, y, 516, height, Say("Width", 34, 24, 18, 200), Say("can't change later", 25, 240, 24, 252, Align.Right, Soft));
        for (var i = 0; i < LevelMetrix.PageSizeSettingCount; i++)
        {
            var (columns, rows) = (LevelMetrix.PageSizeSettingList[i, 0], LevelMetrix.PageSizeSettingList[i, 1]);
            // Keeps the page count and changes the width alone. The small field is 92 high and
            // keeps its proportions: 10 × 13 comes out about 70.8 wide.
            var button = EditorKit.Button(20 + i % 2 * 242, 76 + i / 2 * 158, 234, 150, () => Resize(columns, Draft.Pages),
                new FieldLines { Columns = columns, Rows = rows, Strength = 0.9f, TakesPointer = false }
                    .Framed(92f * columns / rows, 92).At(Align.Upper, 0, -10),
                Say($"{columns} × {rows}", 28, 0, 104, 234, Align.Center));
            button.IsChosen = columns == Header.Col;
            card.With(button);
        }
        return card;
    }

    Node PagesCard(float y, float height)
    {
        var card = Panel(548, y, 516, height, Say("Pages", 34, 24, 16, 200), Say("one is a screen full", 25, 240, 22, 252, Align.Right, Soft));
        for (var i = 0; i < mostPages; i++)
        {
            // A copy for each button, since the handler runs after the loop. With i = 4 the button
            // for 5 pages stands in the second row, in the middle.
            var pages = i + 1;
            var button = EditorKit.Button(20 + i % 3 * 160, 70 + i / 3 * 84, 152, 76, () => Resize(Header.Col, pages),
                Say(pages.ToString(), 34, 0, 12, 152, Align.Center));
            button.IsChosen = pages == Draft.Pages;
            card.With(button);
        }
        return card;
    }

    /// <summary>
    /// Rows are a whole number of pages, with the page's height taken from the width: at 13 rows a
    /// page, 2 pages make 26. Called from the cards of a new level, so the draft isn't touched.
    /// </summary>
    void Resize(int columns, int pages)
    {
        (Header.Col, Header.Row) = (columns, pages * LevelMetrix.FindRowSizeByCol(columns));
        Refresh();
    }

    Node SizeCard(float y, float height) =>
        Card(y, height, $"{Header.Col} × {Draft.PageRows}, {Pages(Draft.Pages)}", "set when it was made", Picture("Ui/icon_lock", 74));

    internal static string Pages(int count) => count == 1 ? "1 page" : $"{count} pages";

    /// <summary>
    /// The box shows a stored 0 as 100, and 100 is written back as 0; 150 stays 150 both ways.
    /// </summary>
    Node BallSizeCard(float y, float height) =>
        Card(y, height, "Ball size", "percent", Box(Usual(Header.BallSize), 10, 1000, value => Header.BallSize = value == usual ? 0 : value));

    Node BallSpeedCard(float y, float height) =>
        Card(y, height, "Ball speed", "percent", Box(Usual(Header.BallSpeed), 10, 1000, value => Header.BallSpeed = value == usual ? 0 : value));

    /// <summary>Files say 0 for it.</summary>
    const int usual = 100;

    /// <summary>
    /// The way from file to screen; the setters of both ball cards do the reverse, so the three
    /// must agree.
    /// </summary>
    static int Usual(int percent) => percent == 0 ? usual : percent;

    /// <summary>One byte of the file.</summary>
    Node TagCard(float y, float height) => Card(y, height, "Tag", "the maker’s mark", Box(Header.Tag, 0, 255, value => Header.Tag = value));

    Node StartCard(float y, float height) => Card(y, height, "Start here", $"Home offers level {Header.Number}",
        EditorKit.Button(0, 0, 100, 92, SetCurrentLevelToHere, Mark("home", 46).At(Align.Center, 0, 4)));

    Node HardCard(float y, float height)
    {
        var toggle = Switch();
        // Set before Changed is attached, so showing the stored value doesn't count as an edit.
        toggle.SetQuietly(Header.IsHard);
        toggle.Changed = value => Change(() => Header.IsHard = value);
        return Card(y, height, "Hard level", "a purple stop on the road", toggle);
    }

    Node RoundsCard(float y, float height) =>
        Card(y, height, "Rounds", "for trips only", Box(Header.RoundCounter, 1, 200, value => Header.RoundCounter = value));

    /// <summary>
    /// Moves the player's current level, not the draft, and then leaves the view as Back does.
    /// </summary>
    void SetCurrentLevelToHere()
    {
        PlayerInfoManager.instance.SetCurrentLevel(Header.Number);
        Back();
    }

    Node StarsCard()
    {
        var card = Panel(16, 1430, 1048, 290, Say("Score for one, two and three stars", 28, 0, 226, 1048, Align.Center, Soft));
        for (var i = 0; i < 3; i++)
        {
            // The box calls back after the loop, when i is 3 and past the last score.
            var slot = i;
            // Column i gets i + 1 stars, 62 apart, and each further star moves the first one 31 to
            // the left: the third column has them at 804, 866 and 928.
            for (var star = 0; star <= i; star++)
                card.With(Picture("Ui/icon_star", 62).Put(24 + i * 342 + 158 - i * 31 + star * 62, 26, 62, 62));
            card.With(Box(Header.StarScore[i], 1, 999999, value => Header.StarScore[slot] = value, width: 316).Put(24 + i * 342, 112, 316, 76));
        }
        return card;
    }

    NumberBox Box(int value, int least, int most, Action<int> set, bool rebuilds = false, float width = 230)
    {
        var box = new NumberBox(0, 0, width) { Least = least, Most = most };
        // Comes before Changed is attached, so filling the box is no change of the level.
        box.Show(value);
        box.Changed = number => Change(() => set(number), rebuilds);
        return box;
    }

    /// <summary>
    /// Doesn't rebuild by itself, as that would destroy the very box that is reporting. The flag is
    /// joined with |= so that a later change without a rebuild can't cancel one still due.
    /// </summary>
    void Change(Action set, bool rebuilds = false)
    {
        set();
        if (!IsNew)
            Draft.Touch();
        isOld |= rebuilds;
    }

    /// <summary>Asks once.</summary>
    Node DeleteButton()
    {
        // Each build makes a new button with its first text, so an earlier click must not count
        // for it.
        wantsDelete = false;
        // An unreadable level has no draft, and then the number asked for is used. The handler
        // keeps this value; a changed number brings a rebuild and with it a new handler.
        var number = Editor.Draft?.Header.Number ?? Number;
        var text = Say("Delete", 32, 74, 16, 250);
        return EditorKit.Button(724, 14, 340, 76, () =>
        {
            if (wantsDelete)
                Editor.Delete(number);
            wantsDelete = true;
            text.Text = $"Really delete {number}?";
        }, Mark("trash", 38).At(Align.Left, 20, 4), text);
    }

    protected override void OnFrame()
    {
        // Holds back the rebuild as well as the keys; isOld stays set until a later frame gets
        // past here.
        if (!HearsKeys())
            return;
        // Not under the finger that holds a button.
        if (isOld && !Input.IsHeld)
            Refresh();
        // One key acts per frame, going back first. The inner if for Enter has its own else, so
        // the F5 branch belongs to the test for Enter; without that inner else it would hang on
        // IsTaken.
        if (Input.WentBack)
            Back();
        else if (Editor.Draft is not null && Input.Pressed(Key.Enter))
            if (IsTaken)
                Editor.ShowEditPanel(Header.Number);
            else
                Editor.ShowGridPanel();
        else if (!IsNew && Editor.Draft is not null && Input.Pressed(Key.F5))
            Editor.SaveAndPlay();
    }
}
