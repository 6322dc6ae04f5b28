/*
 * Shows one page of the level in layers of ground, units, marks and ghost, and turns clicks and
 * strokes into changes of the Draft. LevelEditor hooks the board's Refresh to Draft.Changed, and
 * Refresh here lays the page out anew when the draft or page differs, then brings tiles, marks and
 * ring up to date. OnFrame separately redraws the ghost under the pointer. A drag either carries
 * the brick held in moved or paints cell by cell through Paint and Use. Cell indices count through
 * the whole level, row by row from the bottom, so drawing subtracts FirstRow.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The page of cells: what stands there, what the pointer would do, and what it does.</summary>
sealed class DrawingField : BoardPart, IClickTarget, IDragTarget
{
    const float width = 764, height = 986;

    /// <summary>
    /// Holds only units of the shown page. A tile leaves it as soon as it starts to shrink away, so
    /// a unit that comes back meanwhile gets a new tile.
    /// </summary>
    readonly Dictionary<CellUnitData, BrickTile> tiles = [];
    RectNode cells = null!, ground = null!, units = null!, marks = null!, ghost = null!;
    FieldLines lines = null!;
    (Draft, int) laidOut;
    (int Cell, Brush, Tool, int) ghostOf = (-1, null!, default, 0);
    /// <summary>
    /// The brick being dragged. It stays where it is in the draft until OnDragEnd; null during a
    /// painting stroke.
    /// </summary>
    CellUnitData? moved;
    Node? bubble;

    /// <summary>Below the brick, so that one still sees it.</summary>
    Surface? ring;

    /// <summary>Where the stroke has come to.</summary>
    Vector2 stroke;

    /// <summary>
    /// The cell that the stroke used last, -1 between strokes, and a counter that makes OnFrame see
    /// that the ghost is out of date.
    /// </summary>
    int painted = -1, changes;
    float cell;

    protected override void OnCreate()
    {
        Node.With(Panel(Well, 16, 222, width, height));
        lines = new FieldLines { TakesPointer = true };
        // The size of 100 is provisional: LayOut sets the real one from the number of columns and
        // rows.
        cells = new RectNode("Cells", 100, 100, lines, new Clip());
        (ground, units, marks, ghost) = (Layer("Ground"), Layer("Units"), Layer("Marks"), Layer("Ghost"));
        // LayOut asks for this Fader when the page turns.
        units.Add(new Fader());
        Node.With(cells);

        RectNode Layer(string name)
        {
            var layer = new RectNode(name).Filling();
            cells.Add(layer);
            return layer;
        }
    }

    /// <summary>
    /// Pages count from 1 and rows from 0: with 10 rows to a page, page 2 begins at row 10.
    /// </summary>
    int FirstRow => (Board.Page - 1) * Draft.PageRows;

    public override void Refresh()
    {
        changes++;
        if (laidOut != (Draft, Board.Page))
            LayOut();
        ShowUnits();
        ShowMarks();
        Ring(Board.Tool == Tool.Look ? Board.Looked : -1);
        // The next OnFrame finds a difference, draws the ghost again and, if the pointer is over a
        // cell, closes the bubble.
        ghostOf = (-1, null!, default, 0);
    }

    void LayOut()
    {
        // 1 towards a higher page, -1 towards a lower one, and 0 for another draft, which appears
        // without sliding.
        var goesUp = laidOut.Item1 == Draft ? Math.Sign(Board.Page - laidOut.Item2) : 0;
        laidOut = (Draft, Board.Page);
        // The smaller quotient keeps cells square and leaves a margin of at least 6 on each side.
        // With 8 columns and 10 rows it is the lesser of 752 / 8 = 94 and 974 / 10 = 97.4, so 94.
        cell = Math.Min((width - 12) / Draft.Header.Col, (height - 12) / Draft.PageRows);
        var size = cell * new Vector2(Draft.Header.Col, Draft.PageRows);
        cells.Put(16 + (width - size.X) / 2, 222 + (height - size.Y) / 2, size.X, size.Y);
        (lines.Columns, lines.Rows) = (Draft.Header.Col, Draft.PageRows);
        // Old tiles go at once instead of shrinking in ShowUnits, and the empty dictionary tells
        // ShowUnits that this is a new page.
        foreach (var old in tiles.Values)
            old.Node.DestroyNow();
        tiles.Clear();
        Empty(ground);
        for (var row = 0; row < Draft.PageRows; row++)
            if (LevelRules.StaysFree(FirstRow + row, Draft.PageRows))
                AddFreeRow(row);
        if (goesUp == 0)
            return;
        // The units start 90 off, on the side of the page being turned to, and slide into place
        // while they fade in.
        units.AnchoredPosition = new(0, 90 * goesUp);
        units.MoveAnchoredTo(default, 0.2f);
        units.Need<Fader>().Alpha = 0;
        units.Need<Fader>().FadeTo(1, 0.2f);
    }

    /// <summary>Named before one tries.</summary>
    void AddFreeRow(int row)
    {
        var hatching = new Image(Art("Ui/hatching")) { Repeats = true, TakesPointer = false, Color = Color.White.WithAlpha(0.05f) };
        ground.With(hatching.Framed(0, 0).Sized(cells.Width, cell).At(Align.LowerLeft, 0, row * cell));
        // On the first page the text in row 0 speaks for both rows, so row 1 gets hatching but no
        // words.
        var text = (FirstRow, row) switch
        {
            (0, 0) => "These two stay free: the balls come back here",
            (0, 1) => "",
            (0, _) => "The top row stays free",
            _ => "This row stays free",
        };
        ground.With(Say(text, Math.Min(25, cell * 0.5f), 0, 0, cells.Width, Align.Center, Soft.WithAlpha(0.75f))
            .At(Align.LowerLeft, 0, row * cell + cell * 0.2f));
    }

    void ShowUnits()
    {
        var colours = new LevelColours(Board.Level);
        // A unit belongs to the page of its lowest row, so one that reaches over the upper edge is
        // not shown again on the next page.
        var here = Board.Level.list.Where(unit => Board.Level.PlaceOf(unit).Y / Draft.PageRows == Board.Page - 1).ToHashSet();
        // Copied to an array, because the loop removes from the dictionary it reads.
        foreach (var (unit, tile) in tiles.Where(entry => !here.Contains(entry.Key)).ToArray())
        {
            tiles.Remove(unit);
            tile.Node.ScaleTo(0, 0.1f).Then(() => tile.Node.Destroy());
        }
        // Also true when a page had no bricks; either way the units appear without the small zoom
        // that marks a newly placed one.
        var isNewPage = tiles.Count == 0;
        foreach (var unit in here)
        {
            if (!tiles.TryGetValue(unit, out var tile))
            {
                tiles[unit] = tile = new BrickTile(unit);
                units.With(tile.Node);
                if (!isNewPage)
                    Tween.Run(0.8f, 1, 0.12f, zoom => tile.Node.Zoom = zoom, tile.Node);
            }
            // Done for known tiles too, since a moved unit keeps its tile and only its place has
            // changed.
            Lay(tile, unit);
            tile.Show(colours.Of(unit));
        }
    }

    void Lay(BrickTile tile, CellUnitData unit)
    {
        var (x, y) = Board.Level.PlaceOf(unit);
        tile.Sized(unit.Kind.Columns * cell, unit.Kind.Rows * cell).At(Align.LowerLeft, x * cell, (y - FirstRow) * cell);
    }

    /// <summary>Seeds at the corners of their cells, and lines between what belongs together.</summary>
    void ShowMarks()
    {
        Empty(marks);
        lines.Links = [.. Board.Level.list.SelectMany(LinksOf)];
        // Goes through the cells of this page only, by their index in the whole level.
        for (var at = FirstRow * Draft.Header.Col; at < (FirstRow + Draft.PageRows) * Draft.Header.Col; at++)
        {
            // Ground seeds belong to the cell, the others to the unit. A unit over several cells
            // therefore shows its seeds once, at its CellIndex. The code relies on a unit standing
            // wherever such a seed is found.
            var seeds = Enum.GetValues<SeedType>().Where(type => Draft.SeedAt(at, type) is not null
                && (type == SeedType.Ground || Draft.UnitAt(at)!.CellIndex == at)).ToArray();
            var corner = new Vector2(at % Draft.Header.Col, at / Draft.Header.Col - FirstRow) * cell;
            // With a skill chosen, the seeds share the cell as strips of equal height, the first
            // at the bottom: two seeds in a cell of 94 get 47 each. Otherwise each type has its
            // own fixed spot.
            foreach (var (i, type) in seeds.Index())
                if (Board is { ShownSkill: >= 0 and var skill, Tool: Tool.Seeds or Tool.Look })
                    ShowNumber(type, Draft.SeedAt(at, type)![skill], corner + new Vector2(0, cell * i / seeds.Length), cell / seeds.Length);
                else
                    ShowMark(type, corner);
        }
    }

    void ShowMark(SeedType type, Vector2 corner)
    {
        var (art, share, size) = type switch
        {
            SeedType.Hits => ("hits", new Vector2(0.9f, 0.9f), 0.42f), SeedType.State => ("state", new(0.1f, 0.9f), 0.42f), _ => ("ground", new(0.5f), 0.7f),
        };
        // The share is where the picture's middle lies in the cell. For hits, 0.9 - 0.42 / 2 =
        // 0.69, so the picture runs from 0.69 to 1.11 and sticks out a little over the corner.
        var place = corner + (share - new Vector2(size / 2)) * cell;
        marks.With(Picture("Ui/icon_seed_" + art, size * cell).At(Align.LowerLeft, place.X, place.Y));
    }

    /// <summary>In the colour of its seed, over the brick's own.</summary>
    void ShowNumber(SeedType type, int number, Vector2 corner, float height)
    {
        var tone = type switch { SeedType.Hits => Tone.Red, SeedType.State => Tone.Blue, _ => Tone.Green };
        // In a cell of 94, a lone seed gets 47, held by the cell's width; with two, the strip of
        // 47 allows only 37.6.
        var size = Math.Min(0.5f * cell, 0.8f * height);
        var text = Say(number.ToString(), size, 0, (height - size * 1.35f) / 2, cell - 4, Align.Center);
        text.SmallestSize = size / 2;
        marks.With(new Surface(tone.Dark, 6) { TakesPointer = false }.Framed(cell - 4, height - 4).At(Align.LowerLeft, corner.X + 2, corner.Y + 2).With(text));
    }

    IEnumerable<(Vector2, Vector2, Color)> LinksOf(CellUnitData unit)
    {
        // Only keys and portals have lines. A portal whose Status is 1 yields none itself, though
        // it can be the partner at the end of another's. Without a partner of the linked Id there
        // is no line.
        if (unit.Kind.Type is not (BrickType.BrickKey or BrickType.Portal) || unit is { Kind.Type: BrickType.Portal, Status: 1 }
            || Board.Level.list.Find(other => other.Id == unit.GetCellUnitValue(CellUnitDataType.LINKID)) is not { } partner)
            yield break;
        yield return (Middle(unit), Middle(partner), unit.Kind.Type == BrickType.Portal ? Tone.Blue.Light : Tone.Yellow.Light);

        // The middle of the unit's lower edge: two columns wide at column 3 gives 4 cells. For a
        // partner on another page, y falls outside this page and the line leads off it.
        Vector2 Middle(CellUnitData of) => Board.Level.PlaceOf(of) is var place
            ? new Vector2(place.X + of.Kind.Columns / 2f, place.Y - FirstRow) * cell : default;
    }

    static void Empty(Node layer)
    {
        // The copy keeps the loop from walking a list that changes as children are destroyed.
        foreach (var child in layer.Children.ToArray())
            child.Destroy();
    }

    /// <summary>Around the brick that a rule speaks of, or the cell whose seeds are open.</summary>
    public void Ring(int at)
    {
        // The old ring goes before the range is tested, so -1 or a cell of another page simply
        // clears it.
        ring?.Node.Destroy();
        ring = null;
        if (at < FirstRow * Draft.Header.Col || at >= (FirstRow + Draft.PageRows) * Draft.Header.Col)
            return;
        var unit = Draft.UnitAt(at);
        // A unit is ringed as a whole, whichever of its cells was named; an empty cell is ringed
        // alone.
        var (x, y) = unit is null ? new(at % Draft.Header.Col, at / Draft.Header.Col) : Board.Level.PlaceOf(unit);
        ring = new Surface(Tone.Yellow.Light, 14) { Rim = Tone.Yellow.Main, TakesPointer = false };
        ground.With(ring.Framed((unit?.Kind.Columns ?? 1) * cell, (unit?.Kind.Rows ?? 1) * cell).At(Align.LowerLeft, x * cell, (y - FirstRow) * cell));
    }

    /// <summary>-1 beside the cells.</summary>
    int CellAt(Vector2 point)
    {
        if (!cells.Covers(point))
            return -1;
        var (x, y) = LevelGrid.GetGridCoordinate(cells.ScreenToLocal(point) - cells.Area.Min, cell);
        // A point right on the upper or right edge could round to one cell too far, hence the
        // clamps. With 8 columns and FirstRow 10, row 2 and column 3 give (2 + 10) * 8 + 3 = 99.
        return (Math.Clamp(y, 0, Draft.PageRows - 1) + FirstRow) * Draft.Header.Col + Math.Clamp(x, 0, Draft.Header.Col - 1);
    }

    /// <summary>A key may close the board while a brick is in the air.</summary>
    protected override void OnDisable()
    {
        // Undoes the fading of OnDragStart. With moved null, an OnDragEnd that still comes changes
        // nothing in the draft.
        if (moved is not null && tiles.TryGetValue(moved, out var tile))
            tile.Color = Color.White;
        (moved, painted) = (null, -1);
    }

    protected override void OnFrame()
    {
        // Building the ghost anew costs nodes, so it happens only when the cell, brush, tool or
        // counter differs from last time.
        var now = (CellAt(Input.Position), Board.Brush, Board.Tool, changes);
        if (now == ghostOf)
            return;
        if (now.Item1 != ghostOf.Cell)
            CloseBubble();
        ghostOf = now;
        Empty(ghost);
        if (now.Item1 >= 0)
            ShowGhost(now.Item1);
    }

    /// <summary>What a click would do there; red where it can't.</summary>
    void ShowGhost(int at)
    {
        if (Board.Tool == Tool.Erase && Draft.UnitAt(at) is { } doomed && tiles.TryGetValue(doomed, out var target))
            ghost.With(new Surface(Tone.Red.Main.WithAlpha(0.5f), 12) { TakesPointer = false }.Framed(target.RectNode.Width, target.RectNode.Height)
                .At(Align.LowerLeft, target.RectNode.OffsetMin.X, target.RectNode.OffsetMin.Y));
        if (Board.Tool is Tool.Seeds)
            Cover(at, 1, 1, Draft.TakesSeed(at, Board.Seed) ? Tone.Green.Light : Tone.Red.Main);
        if (Board.Tool != Tool.Draw)
            return;
        // A carried brick is shown wherever the pointer is, without asking whether it may stand
        // there; Draft.Move decides that on release.
        if (moved is not null)
        {
            AddGhost(moved, at);
            return;
        }
        // Nothing would change: the ghost would only hide what is there.
        if (Draft.UnitAt(at)?.Kind.Type == Board.Brush.Type)
            return;
        // A brush may yield several units. Without a refusal they appear as pale bricks, otherwise
        // as red areas of the same size.
        var (shown, refusal) = Draft.Preview(Board.Brush, at);
        foreach (var unit in shown)
            if (refusal is null)
                AddGhost(unit, unit.CellIndex);
            else
                Cover(unit.CellIndex, unit.Kind.Columns, unit.Kind.Rows, Tone.Red.Main);
    }

    /// <summary>
    /// The cell is passed separately, because a carried unit still has the CellIndex of its old
    /// place.
    /// </summary>
    void AddGhost(CellUnitData unit, int at)
    {
        var tile = new BrickTile(unit) { Color = Color.White.WithAlpha(0.6f) };
        var (x, y) = (at % Draft.Header.Col, at / Draft.Header.Col - FirstRow);
        ghost.With(tile.Sized(unit.Kind.Columns * cell, unit.Kind.Rows * cell).At(Align.LowerLeft, x * cell, y * cell));
        tile.Show(1);
    }

    void Cover(int at, int columns, int rows, Color colour)
    {
        var (x, y) = (at % Draft.Header.Col, at / Draft.Header.Col - FirstRow);
        ghost.With(new Surface(colour.WithAlpha(0.5f), 12) { TakesPointer = false }.Framed(columns * cell, rows * cell)
            .At(Align.LowerLeft, x * cell, y * cell));
    }

    /// <summary>A seed that lies there as it would be planted is taken out again; a stroke only plants.</summary>
    public void OnClick(Pointer pointer)
    {
        if (CellAt(pointer.Position) is not (>= 0 and var at))
            return;
        // Compares all numbers: a seed with other numbers is planted over, and a missing one gives
        // null, which is not true.
        if (Board.Tool == Tool.Seeds && Draft.SeedAt(at, Board.Seed)?.SequenceEqual(Board.SeedNumbers) == true)
            Draft.RemoveSeed(at, Board.Seed);
        else
            Use(at);
    }

    /// <summary>What is in the hand, wherever it comes from.</summary>
    public void Drop()
    {
        if (CellAt(Input.Position) is >= 0 and var at)
            Use(at);
    }

    /// <summary>Does with a cell what the tool does.</summary>
    public void Use(int at)
    {
        Refusal? refusal = null;
        switch (Board.Tool)
        {
            case Tool.Draw:
                refusal = Draft.Place(Board.Brush, at);
                break;
            // A brick is taken before the ground seed beneath it, so clearing both takes two uses.
            case Tool.Erase when Draft.UnitAt(at) is { } unit:
                Draft.Remove(unit);
                break;
            case Tool.Erase:
                Draft.RemoveSeed(at, SeedType.Ground);
                break;
            case Tool.Seeds:
                refusal = Draft.PlaceSeed(at, Board.Seed, Board.SeedNumbers);
                break;
            case Tool.Look:
                Board.Look(at);
                // Looking changes nothing, so it skips the sound and the refusal.
                return;
        }
        if (refusal is null)
            GameSoundManager.instance.playSoundByLock("button", 0.08f);
        else
            Refuse(at, refusal);
    }

    /// <summary>The ghost shakes, and a bubble says why. It goes when the pointer comes to another cell.</summary>
    void Refuse(int at, Refusal refusal)
    {
        // Three full swings within 0.2 seconds, each weaker than the last, ending exactly at 0.
        Tween.Run(0, 1, 0.2f, share => ghost.AnchoredPosition = new(6 * MathF.Sin(share * MathF.PI * 6) * (1 - share), 0), ghost);
        CloseBubble();
        const float wide = 520, tall = 112;
        var (x, y) = (at % Draft.Header.Col + 0.5f, at / Draft.Header.Col - FirstRow);
        var center = cells.AnchoredPosition.X + x * cell - cells.Width / 2;
        // The middle of the cell's upper edge.
        var place = cells.OffsetMin + new Vector2(x, y + 1) * cell;
        var isAbove = y < Draft.PageRows / 2;
        // Keeps the bubble between 24 and 772: a cell at 100 would want 100 - 260 = -160 and gets
        // 24.
        var left = Math.Clamp(place.X - wide / 2, 24, 772 - wide);
        bubble = Panel(Color.White, 0, 0, wide, tall, Picture("Ui/icon_warning", 58).At(Align.Left, 22),
            Say(refusal.Reason, 29, 98, 16, 410, Align.Left, Tone.Ink),
            Say(refusal.Advice, 25, 98, 60, 410, Align.Left, Color.Hex("#6457C4")));
        // Leaves a gap of 16 to the cell, above it in the lower half of the page and below it in
        // the upper half, so the bubble doesn't hide the cell.
        Node.With(bubble.At(Align.UpperLeft, left, place.Y + (isAbove ? tall + 16 : -cell - 16)));
    }

    void CloseBubble()
    {
        bubble?.Destroy();
        bubble = null;
    }

    public void OnDragStart(Pointer pointer)
    {
        // Starts from where the button went down, as the pointer may have left that cell before
        // the drag is noticed.
        var at = CellAt(pointer.PressedAt);
        moved = Board.Tool == Tool.Draw && at >= 0 ? Draft.UnitAt(at) : null;
        stroke = pointer.PressedAt;
        if (moved is null)
            Paint(at);
        else if (tiles.TryGetValue(moved, out var tile))
            tile.Color = Color.White.WithAlpha(0.3f);
    }

    public void OnDrag(Pointer pointer)
    {
        // OnFrame lets the ghost follow, and the brick itself waits for OnDragEnd.
        if (moved is not null)
            return;
        // A quick hand skips cells from frame to frame.
        const int steps = 24;
        // The way since the last frame is sampled at 24 points, its end included. A jump of 480 is
        // tested every 20, and Paint drops repeats of the same cell.
        var from = stroke;
        stroke = pointer.Position;
        for (var step = 1; step <= steps; step++)
            Paint(CellAt(Vector2.Lerp(from, stroke, step / (float)steps)));
    }

    /// <summary>One stroke never covers what stood there.</summary>
    void Paint(int at)
    {
        if (at < 0 || at == painted)
            return;
        // Set before the cell is used, so a refused cell isn't tried again while the pointer rests
        // on it.
        painted = at;
        // Other tools act on every cell they reach. Drawing first needs a preview without refusal
        // whose units all have an empty cell at their CellIndex.
        if (Board.Tool != Tool.Draw)
            Use(at);
        else if (Draft.Preview(Board.Brush, at) is (var units, null) && units.TrueForAll(unit => Draft.UnitAt(unit.CellIndex) is null))
            Use(at);
    }

    /// <summary>Beside the cells a brick goes back, and below the field it is thrown away.</summary>
    public void OnDragEnd(Pointer pointer)
    {
        // Both are read before moved is cleared, and the counter then rises so that OnFrame drops
        // the ghost of the carried brick.
        var (unit, at) = (moved, CellAt(pointer.Position));
        (moved, painted) = (null, -1);
        changes++;
        if (unit is null)
            return;
        if (tiles.TryGetValue(unit, out var tile))
            tile.Color = Color.White;
        // Over a cell the brick is moved or the refusal is shown. Elsewhere it is removed only
        // below the panel, whose lower edge lies 222 + height under the top; beside the cells it
        // just keeps its place.
        if (at >= 0)
        {
            if (Draft.Move(unit, at) is { } refusal)
                Refuse(at, refusal);
        }
        else if (((RectNode)Node).ScreenToLocal(pointer.Position).Y < Canvas.Reference.Y / 2 - 222 - height)
            Draft.Remove(unit);
    }
}
