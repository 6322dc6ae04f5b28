/*
 * Opens the level editor and brings its panels, brushes and tools into view. Nearly everything
 * starts with EditorLevels, which enters the editor from the home page or, if it is already open,
 * throws the current work away. That lets the places build on each other and lets EditorTour run
 * many of them in one session. Editor and Board look up the live objects at each use, so they may
 * be used only after the editor, or its grid, has been opened. Some places write levels into
 * LevelStore under LevelEditor.LevelTag for the editor to show.
 */
namespace BrickVolley.Pictures;

/// <summary>The level editor, as makers see it.</summary>
static class EditorPlaces
{
    static LevelEditor Editor => World.Find<LevelEditor>()!;

    static DrawingBoard Board => World.Find<DrawingBoard>()!;

    [Place]
    static IEnumerator<Wait> EditorLevels(Hand hand)
    {
        // An editor left open by an earlier place is reused: the work is thrown away and the trip
        // over the home page is skipped.
        if (World.Find<LevelEditor>() is { } open)
        {
            open.ThrowAway();
            yield break;
        }
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        LevelEditor.Enter();
        // Existing isn't enough, the editor must also be active before the places press or call
        // anything in it.
        yield return Wait.Until(static () => World.Find<LevelEditor>() is { IsActive: true });
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> EditorTools(Hand hand)
    {
        yield return hand.Run(EditorLevels(hand));
        // The order follows the way through the menus, and each label must exist by the time it is
        // pressed.
        Press("Tools");
        Press("Statistics");
        Press("DOWNLOAD");
        yield return Wait.Seconds(0.5f);

        // Finds the first label with exactly this text and calls the click handler of the button
        // above it, without moving the hand. A text that is nowhere on screen makes First throw.
        static void Press(string text) => World.Root.GetAllBelow<Label>().First(label => label.Text == text).Node.GetAbove<Button>()!.Clicked!();
    }

    /// <summary>Some of the maker's own among those of the game, one of them a hard one.</summary>
    [Place]
    static IEnumerator<Wait> EditorOwnLevels(Hand hand)
    {
        yield return hand.Run(EditorLevels(hand));
        foreach (var number in (int[])[12, 14, 1001])
        {
            // Level 23 serves as the pattern and is read again for each number before number and
            // hardness are changed; 14 becomes the hard one.
            var level = LevelStore.Read(LevelEditor.LevelTag, 23);
            (level.levelConfig.Number, level.levelConfig.IsHard) = (number, number == 14);
            LevelStore.Write(LevelEditor.LevelTag, level);
        }
        // Comes after the writes, so that the list can take up the new levels.
        Editor.BackToLevelSelect();
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> EditorNew(Hand hand)
    {
        yield return hand.Run(EditorLevels(hand));
        Editor.ShowCreateNewPanel(300);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> EditorSettings(Hand hand)
    {
        yield return hand.Run(EditorLevels(hand));
        Editor.ShowEditPanel(23);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> EditorEmpty(Hand hand)
    {
        yield return hand.Run(EditorNew(hand));
        // Takes no number: it goes on with level 300, which EditorNew has just put up for
        // creation.
        Editor.ShowGridPanel();
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> EditorBoard(Hand hand) => Open(hand, 23);

    /// <summary>Something of each family.</summary>
    [Place]
    static IEnumerator<Wait> EditorKinds(Hand hand)
    {
        yield return hand.Run(EditorLevels(hand));
        var level = SettingsView.NewLevel(301);
        (level.levelConfig.Col, level.levelConfig.Row) = (19, 24);
        // The draft places into the level it is given; that same level is written to the store
        // after the loop.
        var draft = new Draft(level);
        var (x, y, high) = (0, 2, 1);
        // Sorted by height, so that low bricks share rows and a tall one doesn't waste space above
        // its neighbours. Here x and y are the next free cell and high is the tallest brick of the
        // current row.
        foreach (var brush in Palette.Families.SelectMany(static family => family.Brushes).OrderBy(static brush => brush.Kind.Rows))
        {
            // The preview at row 5, column 3 serves only to measure: a brush may set several
            // units, whose columns are added up.
            var width = draft.Preview(brush, 5 * 19 + 3).Units.Sum(static unit => unit.Kind.Columns);
            // Wraps when the brush would pass column 19: at x 17 a width of 3 gives 20 and starts
            // a new row, while at x 16 it just fits. The new row begins above the tallest brick of
            // the old one.
            if (x + width > 19)
                (x, y, high) = (0, y + high, 1);
            high = Math.Max(high, brush.Kind.Rows);
            // Null means the brush was placed; after a refusal x stays and the next brush tries
            // the same cell. Brushes without hits of their own get a number that grows with the
            // column, from 10 at x 0 to 100 at x 18.
            if (draft.Place(brush.HasOwnHits ? brush : brush with { Hits = 10 + x * 5 }, y * 19 + x) is null)
                x += width;
        }
        LevelStore.Write(LevelEditor.LevelTag, level);
        Editor.ShowEditPanel(301);
        Editor.ShowGridPanel();
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>What that level consists of.</summary>
    [Place]
    static IEnumerator<Wait> EditorStatus(Hand hand)
    {
        yield return hand.Run(EditorKinds(hand));
        Board.Chooser.ShowStatus();
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>Those of which most can be set.</summary>
    [Place]
    static IEnumerator<Wait> EditorBrushes(Hand hand)
    {
        yield return hand.Run(Open(hand, 23));
        foreach (var type in (BrickType[])[BrickType.Washer, BrickType.WaterTrap4x4, BrickType.Toast, BrickType.InvisibleRotation, BrickType.Cake,
            BrickType.LockBox, BrickType.TrafficLight3x1])
        {
            Board.Take(Palette.BrushOf(type));
            yield return hand.Film(type.ToString(), 1, 0.3f);
        }
    }

    [Place]
    static IEnumerator<Wait> EditorFamilies(Hand hand)
    {
        yield return hand.Run(Open(hand, 23));
        for (var family = 0; family < Palette.Families.Length; family++)
        {
            // The last brush of the family is taken, so a family without brushes would throw here.
            Board.Take(Palette.Families[family].Brushes[^1]);
            Board.Chooser.Open(family);
            yield return hand.Film(Palette.Families[family].Name, 1, 0.3f);
        }
    }

    [Place]
    static IEnumerator<Wait> EditorSeeds(Hand hand)
    {
        yield return hand.Run(Open(hand, 23));
        // Ground seeds go to cells 20, 23 and so on up to 68, and the Hits seeds below to 40, 47
        // and so on up to 103. Cells 47 and 68 get both kinds.
        for (var cell = 20; cell < 70; cell += 3)
            Board.Draft.PlaceSeed(cell, SeedType.Ground, [100, 80, 60, 40]);
        for (var cell = 40; cell < 110; cell += 7)
            Board.Draft.PlaceSeed(cell, SeedType.Hits, [100, 80, 60, 40]);
        // The seeds were put straight into the draft; the tool is chosen afterwards to film them,
        // and Look is chosen last for the closing picture.
        Board.Choose(Tool.Seeds);
        yield return hand.Film("Planting", 1, 0.3f);
        Board.ToggleSkill(1);
        yield return hand.Film("SeedNumbers", 1, 0.3f);
        Board.Choose(Tool.Look);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> EditorRefused(Hand hand)
    {
        yield return hand.Run(Open(hand, 23));
        Board.Draft.Place(new(BrickType.LockBox, 2), 55);
        Board.Draft.Place(new(BrickType.BrickKey), 57);
        Editor.save();
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> EditorGoals(Hand hand)
    {
        yield return hand.Run(Open(hand, 23));
        Board.Chooser.ShowGoals(1);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>All of it, one after the other.</summary>
    [Place(Seconds = 200)]
    static IEnumerator<Wait> EditorTour(Hand hand)
    {
        // EditorLevels comes first and enters the editor; the others call it again and so begin by
        // throwing away what the place before them left.
        foreach (var place in (Func<Hand, IEnumerator<Wait>>[])[EditorLevels, EditorNew, EditorSettings, EditorEmpty, EditorBoard, EditorKinds,
            EditorSeeds, EditorRefused, EditorGoals, EditorFamilies])
        {
            yield return hand.Run(place(hand));
            // Named after the method, such as EditorNew. This works because the list holds method
            // groups; a lambda would give a generated name.
            yield return hand.Film(place.Method.Name, 1, 0.1f);
        }
    }

    /// <summary>
    /// ShowEditPanel picks the level by number, and ShowGridPanel, which takes none, then opens its
    /// board. The order can't be swapped.
    /// </summary>
    static IEnumerator<Wait> Open(Hand hand, int number)
    {
        yield return hand.Run(EditorLevels(hand));
        Editor.ShowEditPanel(number);
        Editor.ShowGridPanel();
        yield return Wait.Seconds(0.5f);
    }
}
