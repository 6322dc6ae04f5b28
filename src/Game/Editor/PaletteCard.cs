/*
 * Shows the bricks of one family as buttons and, on request, lays the choice of a goal or a count
 * of the level's bricks over them. Open, ShowGoals and ShowStatus set the state and then ask the
 * board to refresh. Refresh makes a key of what is wanted and compares it with the key of what was
 * last built; Build replaces the content node when the two differ. Marks on tabs and bricks are
 * set at each Refresh, without a rebuild. PaletteDrag sits on each brick button and passes a drag
 * on to the board.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>All bricks by family. The goals of a level, and what it consists of, lie over them while one looks at them.</summary>
sealed class PaletteCard : BoardPart
{
    const int columns = 8;
    const float top = 1394, height = 396, tileWidth = 124, tileHeight = 122;

    readonly List<Choice> tabs = [];
    /// <summary>
    /// The faces of the brick buttons in the content, so that Refresh can recolour them in place.
    /// Build clears it first, so it is empty once a list has been built.
    /// </summary>
    readonly List<(BrickType Type, Surface Face)> bricks = [];
    Node content = new();
    int family;
    /// <summary>
    /// Never true while GoalSlot is 0 or more: each method that sets one resets the other.
    /// </summary>
    bool showsStatus;

    /// <summary>What the content was made for.</summary>
    object? made;

    /// <summary>The goal that is being chosen; -1 while there are bricks to see.</summary>
    public int GoalSlot { get; private set; } = -1;

    protected override void OnCreate()
    {
        for (var i = 0; i < Palette.Families.Length; i++)
        {
            // The click handler runs long after the loop, so it needs its own copy of the index; i
            // itself would have moved on to the number of families.
            var (index, shown) = (i, Palette.Families[i]);
            var tab = Button(16 + i * 131.5f, 1286, 127, 106, () => Open(index),
                new RectNode("Sign", 127, 62).With(new BrickPicture(shown.Sign).Fitting(52, 52)).Put(0, 4, 127, 62),
                Say(shown.Name, 25, 0, 62, 127, Align.Center), Say($"{i + 1}", 20, 94, 6, 26, Align.Center, Soft));
            tabs.Add(tab);
            Node.With(tab);
        }
    }

    /// <summary>
    /// Asking for the slot that is already open closes it, so the same button opens and shuts the
    /// list.
    /// </summary>
    public void ShowGoals(int slot)
    {
        (GoalSlot, showsStatus) = (GoalSlot == slot ? -1 : slot, false);
        Board.Refresh();
    }

    public void ShowStatus()
    {
        (GoalSlot, showsStatus) = (-1, !showsStatus);
        Board.Refresh();
    }

    public bool HasList => GoalSlot >= 0 || showsStatus;

    /// <summary>
    /// Changes the state alone; what is on screen follows at the next Refresh.
    /// </summary>
    public void CloseLists() => (GoalSlot, showsStatus) = (-1, false);

    public void Open(int index)
    {
        family = index;
        CloseLists();
        Board.Refresh();
    }

    public override void Refresh()
    {
        for (var i = 0; i < tabs.Count; i++)
            tabs[i].IsChosen = i == family && !HasList;
        // Lists follow the level.
        object wanted = showsStatus ? new object()
            : GoalSlot >= 0 ? (GoalSlot, string.Join(' ', Draft.Header.TargetTypes), Board.Level.CountFor(Draft.Header.TargetTypes[GoalSlot]), Draft)
            : family;
        // Equals compares tuples and family numbers by value, so family 2 after family 2 keeps its
        // buttons. A new object equals nothing but itself, so the status is built at every
        // Refresh. The goal's number isn't part of the key: typing it leaves the number box in
        // place.
        if (!wanted.Equals(made))
        {
            made = wanted;
            Build();
        }
        // The bricks stay: one of them may be on its way to the field.
        foreach (var (type, face) in bricks)
            (face.Fill, face.Rim) = Board.Tool == Tool.Draw && Board.Brush.Type == type ? (Chosen, Color.White) : (Well, default(Color?));
    }

    void Build()
    {
        // These faces belong to the content that is destroyed next, so they must not be recoloured
        // any more.
        bricks.Clear();
        content.Destroy();
        content = Panel(16, top, 1048, height);
        if (GoalSlot >= 0)
            AddGoals();
        else if (showsStatus)
            AddStatus();
        else
            AddBricks();
        Node.With(content);
    }

    void AddBricks()
    {
        foreach (var (i, brush) in Palette.Families[family].Brushes.Index())
        {
            var (kind, picture, face) = (brush.Kind, new BrickPicture(brush.Type, brush.Status), new Surface(Well, 16));
            bricks.Add((brush.Type, face));
            var button = new Button { Clicked = () => Board.Take(brush) };
            // Click and drag are two components on the same node. Brick 9 lands in column 1, row
            // 1, at 142.5, 137; three rows end at 385 and fit the height of 396.
            new RectNode(brush.Type.ToString(), tileWidth, tileHeight, face, button, new PaletteDrag { Board = Board, Brush = brush })
                .Put(14 + i % columns * 128.5f, 11 + i / columns * 126, tileWidth, tileHeight).With(picture.Fitting(100, 92, 60));
            if (kind.Size != (1, 1))
                button.With(Say($"{kind.Columns}×{kind.Rows}", 22, 0, 90, 118, Align.Right));
            // Subtracting enum values needs the five statues to follow one another: StoneStatue3
            // lies 2 after the first and shows "× 3".
            if (brush.Type is >= BrickType.StoneStatue1 and <= BrickType.StoneStatue5)
                button.With(Say($"× {brush.Type - BrickType.StoneStatue1 + 1}", 22, 0, 90, 118, Align.Right));
            content.With(button);
        }
    }

    /// <summary>A goal already taken can't be chosen twice.</summary>
    void AddGoals()
    {
        var goals = Enum.GetValues<WinConditonType>().Where(static type => type != WinConditonType.Carrot).ToList();
        const int perRow = 10;
        foreach (var (i, type) in goals.Index())
        {
            var picture = Blank(46, 46, keepsAspect: true);
            HeaderRow.Show(type, picture);
            var name = Say(Palette.NameOf(type), 19, 0, 56, 98, Align.Center);
            var button = Button(14 + i % perRow * 102.5f, 10 + i / perRow * 94, 98, 88, () => Choose(type), picture.Put(26, 8, 46, 46), name);
            button.IsChosen = Draft.Header.TargetTypes[GoalSlot] == type;
            // None may stand in several slots. Other goals are shut while another slot holds them;
            // the slot being edited is left out of the test, or its own goal would be shut too.
            button.IsOpen = type == WinConditonType.None || !Draft.Header.TargetTypes.Where((_, slot) => slot != GoalSlot).Contains(type);
            content.With(button);
        }
        var chosen = Draft.Header.TargetTypes[GoalSlot];
        // These two have nothing to count, so they get no number box.
        if (chosen is WinConditonType.None or WinConditonType.AllBrick)
            return;
        // Three rows of goals end at 286, so up to 30 of them stay clear of this box.
        var number = new NumberBox(300, 304, 300) { Least = 1, Changed = SetNumber };
        number.Show(Draft.Header.TargetNumbers[GoalSlot]);
        content.With(Say($"{Palette.NameOf(chosen)} to collect", 28, 20, 324, 280), number,
            Say($"There are {Board.Level.CountFor(chosen)}", 28, 620, 324, 400, Align.Left, Soft));
    }

    /// <summary>
    /// Writes to the slot open at the time of the call, so GoalSlot must be 0 or more.
    /// </summary>
    void SetNumber(int number)
    {
        Draft.Header.TargetNumbers[GoalSlot] = number;
        Draft.Touch();
    }

    /// <summary>
    /// SetWinTarget decides whether the goal is taken; when it answers false, the user is told why
    /// and the list stays open.
    /// </summary>
    void Choose(WinConditonType type)
    {
        var slot = GoalSlot;
        if (Draft.SetWinTarget(slot, type))
            return;
        Board.Tell("A level needs a goal");
    }

    /// <summary>How many of each kind there are, and their hit points.</summary>
    void AddStatus()
    {
        const int perRow = 3, rowHeight = 46;
        var kinds = Board.Level.list.GroupBy(static unit => unit.Kind.Type).ToList();
        var list = Scrolling(new ScrollArea(), 1040, height - 16);
        // Adding perRow - 1 rounds the rows up: 25 kinds need 9 rows, 422 high, and scroll. 7
        // kinds need 3 rows, 146 high, and the area keeps its least height of 380.
        list.Content!.Height = Math.Max(height - 16, (kinds.Count + perRow - 1) / perRow * rowHeight + 8);
        foreach (var (i, kind) in kinds.Index())
            list.Content.With(new RectNode(kind.Key.ToString(), 340, 44).Put(12 + i % perRow * 344, 4 + i / perRow * rowHeight, 340, 44).With(
                new RectNode("Picture", 44, 44).With(new BrickPicture(kind.Key).Fitting(38, 38)).Put(0, 0, 44, 44),
                Say($"{Palette.NameOf(kind.Key)} × {kind.Count()}", 24, 54, 5, 190),
                    Say($"{kind.Sum(static unit => unit.HpValue):N0}", 24, 240, 5, 84, Align.Right, Soft)));
        content.With(list.Put(4, 8, 1040, height - 16));
    }

    protected override void OnFrame()
    {
        // While someone types, digits belong to the text and must not switch the family.
        if (TextInput.IsTyping)
            return;
        // Key D3 lies 2 after D1 and opens the family with index 2, whose tab says 3.
        for (var key = Key.D1; key <= Key.D8; key++)
            if (Input.Pressed(key))
                Open(key - Key.D1);
    }
}

/// <summary>A brick may also be drawn from the palette onto the field.</summary>
sealed class PaletteDrag : Component, IDragTarget
{
    public required DrawingBoard Board { get; init; }

    public required Brush Brush { get; init; }

    /// <summary>
    /// Nothing is kept here between start and end; the board is told which brush it holds and later
    /// that it is let go.
    /// </summary>
    public void OnDragStart(Pointer pointer) => Board.Hold(Brush);

    public void OnDragEnd(Pointer pointer) => Board.Drop();
}
