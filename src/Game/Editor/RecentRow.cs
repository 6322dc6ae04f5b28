/*
 * Shows up to seven recent brushes as buttons, beside a button that empties the level at its
 * second click. Refresh leaves the row alone while brushes, tool, draft and brick count are the
 * same; a rebuild also takes back a first click on "Clear all".
 */
using static BrickVolley.EditorKit;

namespace BrickVolley;

/// <summary>The last brushes, one click away, and the way to begin anew.</summary>
sealed class RecentRow : BoardPart
{
    const int places = 7;

    Node? row;
    bool wantsClear;
    object? made;

    public override void Refresh()
    {
        // A click may be under way on it.
        var brushes = Board.Recent.Take(places);
        // The brushes are joined into one text because a sequence would be compared by reference
        // and never match.
        var wanted = (string.Join(' ', brushes.Select(static brush => (brush.Type, brush.Status))), Board.Tool, Draft, Draft.Level.list.Count);
        if (wanted.Equals(made))
            return;
        made = wanted;
        row?.Destroy();
        wantsClear = false;
        row = Panel(16, 1800, 1048, 106);
        foreach (var (i, brush) in brushes.Index())
        {
            var button = Button(12 + i * 110, 8, 102, 90, () => Board.Take(brush),
                new RectNode("Brick", 102, 82).With(new BrickPicture(brush.Type, brush.Status).Fitting(66, 62, 62)).Put(0, 0, 102, 82));
            // The first place alone can be marked, and just while drawing.
            button.IsChosen = Board.Tool == Tool.Draw && i == 0;
            row.With(button);
        }
        var text = Say("Clear all", 28, 0, 24, 236, Align.Center);
        row.With(Button(798, 8, 236, 90, () =>
        {
            if (wantsClear)
            {
                Draft.ClearAllUnits();
                return;
            }
            wantsClear = true;
            text.Text = "Really all?";
        }, text));
        Node.With(row);
    }
}
