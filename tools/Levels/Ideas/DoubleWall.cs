namespace BrickVolley.Levels;

/// <summary>Two walls with a weak stone each, never in the same place: the balls run round between them until they find the second.</summary>
sealed class DoubleWall : Idea
{
    const int leastInside = 12, apart = 4;

    protected override void Draw(Sketch sketch)
    {
        sketch.Say("join 3x1 1x3 2x1", "ask:O", "O Bubble 18");
        var walls = sketch.Any("r", "rp", "pr");
        Room outer, inner;
        do
        {
            var width = sketch.Any(13, 15);
            sketch.Begin(15, sketch.Any(9, 10, 11));
            outer = sketch.Build((15 - width) / 2, 0, width, sketch.Rows, walls);
            // At one side there is more room between them.
            var lane = sketch.Any(0, 0, 2, 3, 4);
            inner = sketch.Build(new Room([.. outer.Inside]).Inside.Where(cell => cell.X < 13 - lane), walls);
        }
        while (inner.Inside.Count < leastInside);
        sketch.Settle(inner.Inside, 'O');
        var first = sketch.Any(outer.Doors(0, 1).ToArray());
        sketch[first.X, first.Y] = 'y';
        var second = inner.Doors(0, 1).Concat(inner.Doors(1, 0)).Concat(inner.Doors(-1, 0))
            .OrderBy(_ => sketch.Random.Next()).MaxBy(stone => Math.Min(apart, Math.Abs(stone.X - first.X)));
        sketch[second.X, second.Y] = 'y';
        if (sketch.Maybe())
            sketch.Turn();
    }
}
