namespace BrickVolley.Levels;

/// <summary>One shaft passes all storeys, and one stream into it floods them all at once.</summary>
sealed class Stairwell : Idea
{
    const int storeyHeight = 3;

    protected override void Draw(Sketch sketch)
    {
        var (storeys, shaft, at) = (sketch.Any(2, 3, 3), sketch.Any(2, 3), sketch.Any(4, 6, 8));
        sketch.Begin(15, storeyHeight * storeys + 1);
        sketch.Say("join 5x1 4x1 3x1 2x1 1x2", "ask:O", "ask:C", "O Bubble 20", "C Coke 20");
        for (var storey = 0; storey < storeys; storey++)
        {
            // Each storey has a balcony or two, or none.
            var (left, right) = (at - sketch.Any(3, 4, at), at + shaft - 1 + sketch.Any(3, 4, 15 - at - shaft));
            var (bottom, step) = (storeyHeight * storey, sketch.Any(2, 2, 3));
            sketch.Wall(left, bottom, right - left + 1, storeyHeight + 1, storey == 0 ? 'r' : sketch.Any('r', 'p'));
            for (var x = left + 1; x < right; x++)
                if ((x < at || x >= at + shaft) && (x - left) % step > 0)
                    sketch[x, bottom + 2] = storey % 2 == 0 ? 'O' : 'C';
        }
        sketch.Fill(at, 0, shaft, storeyHeight * storeys, Board.Free);
        if (sketch.Maybe())
            sketch.Turn();
    }
}
