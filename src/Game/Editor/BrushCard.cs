/*
 * Builds the editor's card for what is in the hand. Refresh compares what the card's layout
 * depends on with what it was last built from, and replaces the whole card when that differs:
 * ShowSeed fills it for the tools Seeds and Look, ShowBrush for all others. The controls hold no
 * state of the brush: they hand Board.Set a changed copy of it, or put new seed numbers on the
 * Board. What they are to show anew has to be part of the compared tuple or be updated by hand.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What is in the hand, with all that can be set of it; in the seed tools, the seed's numbers.</summary>
sealed class BrushCard : BoardPart
{
    static readonly string[] skills = ["Easy", "Normal", "Hard", "Expert"];

    /// <summary>
    /// Column and row of the box for each of Brush.Pieces, in two columns of four. Piece 0 is in
    /// the left column's second row, 1 above it, 2 to 5 run down the right column, and 6 and 7 come
    /// back up the left.
    /// </summary>
    static readonly (int Column, int Row)[] piecePlaces = [(0, 1), (0, 0), (1, 0), (1, 1), (1, 2), (1, 3), (0, 3), (0, 2)];

    Node card = new();
    BrickPicture picture = new(default);
    /// <summary>
    /// What the card on show was built from; null at first, so the first Refresh builds one.
    /// </summary>
    object? made;

    Brush Brush => Board.Brush;

    public override void Refresh()
    {
        // Comes before the comparison because a typed number doesn't rebuild the card, yet the
        // picture has to follow it.
        picture.Status = Brush.Status;
        // One may be typing it.
        var state = BrickStates.Of(Brush.Type) is { IsNumber: true } ? 0 : Brush.Status;
        // Hits, pieces, volleys and falling are left out: when hits go from 20 to 30 the card
        // stays, and with it the box in which they are being typed.
        var wanted = (Board.Tool is Tool.Seeds or Tool.Look, Brush.Type, state, Board.Seed, Board.Looked, Board.Tool, Board.ShownSkill);
        if (wanted.Equals(made))
            return;
        made = wanted;
        card.Destroy();
        card = Panel(792, 222, 272, 400);
        if (wanted.Item1)
            ShowSeed();
        else
            ShowBrush();
        Node.With(card);
    }

    void ShowBrush()
    {
        picture = new BrickPicture(Brush.Type, Brush.Status);
        card.With(Panel(Well, 12, 12, 92, 92, picture.Fitting(76, 76, 62)),
            Fitted(Palette.NameOf(Brush.Type), 30, 114, 20, 148),
            Say($"{Brush.Kind.Columns} × {Brush.Kind.Rows}", 24, 114, 62, 150, Align.Left, Soft));
        if (Brush.Type == BrickType.Cake)
            AddPieces();
        else if (Brush.Type == BrickType.InvisibleRotation)
            AddTurn();
        else
            AddHitsAndState();
    }

    void AddHitsAndState()
    {
        var y = 112f;
        if (Brush.HasHits)
        {
            // A kind without hit points of its own gets a general BrickHits, which gives the box
            // its title and upper bound.
            var hits = Brush.Kind.OwnHits ?? new BrickHits(Brush.Hits);
            card.With(Say(hits.Name, 26, 16, y, 240), Box(Brush.Hits, 12, y + 36, 248, 1, hits.Most, value => Board.Set(Brush with { Hits = value })));
            // Moves the states below the box, from 112 to 232; without hits they take its place.
            y += 120;
        }
        if (BrickStates.Of(Brush.Type) is { Choice.Length: > 0 } states)
            AddStates(states, y);
    }

    /// <summary>
    /// For names of any length: a long one may shrink down to size 16 to fit the width.
    /// </summary>
    static Label Fitted(string text, float size, float x, float y, float width, Align align = Align.Left)
    {
        var label = Say(text, size, x, y, width, align);
        label.SmallestSize = 16;
        return label;
    }

    void AddStates(BrickStates states, float y)
    {
        card.With(Say(states.Title, 26, 16, y, 240));
        // The choices share 248 with a gap of at least 2: five get buttons 47.6 wide, 49.6 apart,
        // while two stop at 60.
        var width = Math.Min(60, 248f / states.Choice.Length - 2);
        // Up to five choices become buttons. More become a number box if they run without a gap,
        // such as the rockets 1 to 6, and otherwise steps, such as a train head's, which leap from
        // 9 to 12.
        if (states.Choice.Length <= 5)
            foreach (var (i, status) in states.Choice.Index())
            {
                Node look = states.Signs is [] ? new BrickPicture(Brush.Type, status).Fitting(width - 8, 46)
                    : Picture("Bricks/" + states.Signs[i], 44).At(Align.Center);
                var face = new RectNode("Look", width, 54).With(look).Put(0, 0, width, 54);
                var button = Button(12 + i * 248f / states.Choice.Length, y + 38, width, 62, () => Board.Set(Brush with { Status = status }), face);
                // Its Show action changes nothing, so the four pictures look alike and the number
                // has to tell them apart.
                if (Brush.Type == BrickType.Refrigerator)
                    button.With(Say(status.ToString(), 28, 0, 8, width, Align.Center));
                button.IsChosen = status == Brush.Status;
                card.With(button);
            }
        else if (states.IsNumber)
            card.With(Box(Brush.Status, 12, y + 36, 248, states.Choice[0], states.Choice[^1], value => Board.Set(Brush with { Status = value })));
        else
            AddSteps(states, y);
    }

    /// <summary>Trains to both sides.</summary>
    void AddSteps(BrickStates states, float y)
    {
        // A status that isn't among the choices gives -1, which is raised to 0, so stepping starts
        // from the first choice.
        var at = Math.Max(0, Array.IndexOf(states.Choice, Brush.Status));
        card.With(Step("minus", 12, -1), Step("plus", 198, 1), Panel(Well, 80, y + 38, 112, 62,
            Say(Brush.Status > 10 ? $"← {Brush.Status - 10}" : $"{Brush.Status} →", 28, 4, 12, 104, Align.Center)));

        // The length is added because % keeps the sign of a negative number. With a train head's
        // 16 choices, minus at the first gives (0 - 1 + 16) % 16 = 15, so 2 wraps round to 19.
        Node Step(string sign, float x, int by) => Button(x, y + 38, 62, 62,
            () => Board.Set(Brush with { Status = states.Choice[(at + by + states.Choice.Length) % states.Choice.Length] }),
                Mark(sign, 24).At(Align.Center, 0, 4));
    }

    /// <summary>Clockwise from the left, each where it lies on the cake; a piece without hits is left out.</summary>
    void AddPieces()
    {
        card.With(Say("Hits of its pieces", 26, 16, 112, 240));
        for (var i = 0; i < Brush.Pieces.Length; i++)
        {
            // Copies i for the callback: a for loop has one variable for all rounds, so each box
            // would otherwise see the value after the last.
            var (piece, (column, row)) = (i, piecePlaces[i]);
            // Makes a new array instead of writing into the old one, which copies made by "with"
            // share.
            card.With(Box(Brush.Pieces[i], 12 + column * 126, 150 + row * 60, 122, 0, BrickHits.Highest, value =>
                Board.Set(Brush with { Pieces = [.. Brush.Pieces.Select((old, at) => at == piece ? value : old)] }), 54, withButtons: false));
        }
    }

    /// <summary>Where a redirector sends the balls, how long it stays, and whether it falls.</summary>
    void AddTurn()
    {
        AddRow("Hits", 116, Brush.Hits, 1, BrickHits.Highest, value => Brush with { Hits = value });
        AddRow("Angle", 184, Brush.Status, 0, byte.MaxValue, value => Brush with { Status = value });
        AddRow("Volleys", 252, Brush.Volleys, 1, 99, value => Brush with { Volleys = value });
        var falls = Switch();
        // Done before Changed is attached, so building the card doesn't set the brush.
        falls.SetQuietly(Brush.Falls);
        falls.Changed = on => Board.Set(Brush with { Falls = on });
        falls.Node.Zoom = 0.7f;
        card.With(Say("Falls", 26, 16, 334, 110), falls.At(Align.UpperRight, -4, -316));

        // The set function reads Brush when a value arrives, not when the row is built, so
        // changing the angle keeps hits that were typed just before.
        void AddRow(string name, float y, int value, int least, int most, Func<int, Brush> set) =>
            card.With(Say(name, 26, 16, y + 14, 110), Box(value, 120, y, 140, least, most, number => Board.Set(set(number)), 60, withButtons: false));
    }

    void ShowSeed()
    {
        foreach (var (i, (type, art)) in (((SeedType, string)[])[(SeedType.Hits, "hits"), (SeedType.State, "state"),
            (SeedType.Ground, "ground")]).Index())
        {
            var button = Button(12 + i * 84, 12, 80, 80, () => Board.Choose(type), Picture("Ui/icon_seed_" + art, 52).At(Align.Center, 0, 4));
            button.IsOpen = Board.Tool == Tool.Seeds || Draft.SeedAt(Board.Looked, type) is not null;
            button.IsChosen = type == Board.Seed && button.IsInteractable;
            card.With(button);
        }
        // False while the Look tool has no place picked. Then there are no boxes, and the skill
        // buttons widen from 108 to 248.
        var hasNumbers = Board is not { Tool: Tool.Look, Looked: < 0 };
        card.With(Say(!hasNumbers ? "Show all seeds for" : Board.Seed switch
        {
            SeedType.Hits => "Hits by skill, %", SeedType.State => "Special by skill", _ => "Likely by skill, %",
        }, 26, 16, 104, 250));
        for (var i = 0; i < Draft.Skills; i++)
        {
            var (skill, y, width) = (i, 146 + i * 62, hasNumbers ? 108 : 248);
            var show = Button(12, y, width, 56, () => Board.ToggleSkill(skill), Say(skills[i], 26, 0, 8, width, Align.Center));
            show.IsChosen = Board.ShownSkill == skill;
            card.With(show);
            if (hasNumbers)
                card.With(Box(Board.SeedNumbers[i], 126, y, 134, 0, Board.Seed == SeedType.State ? 1 : 1000, value => SetSeed(skill, value), 56,
                    withButtons: false));
        }
    }

    /// <summary>
    /// With the Seeds tool the numbers just stay on the Board; with Look they are also written at
    /// once to the place being looked at.
    /// </summary>
    void SetSeed(int skill, int value)
    {
        Board.SeedNumbers = [.. Board.SeedNumbers.Select((old, at) => at == skill ? value : old)];
        if (Board.Tool == Tool.Look)
            Draft.PlaceSeed(Board.Looked, Board.Seed, Board.SeedNumbers);
    }

    static NumberBox Box(int value, float x, float y, float width, int least, int most, Action<int> set, float height = 74, bool withButtons = true)
    {
        var box = new NumberBox(x, y, width, height, withButtons) { Least = least, Most = most, Changed = set };
        box.Show(value);
        return box;
    }
}
