namespace BrickVolley.Levels;

/// <summary>The room has no door, but one stone in its wall is yellow; green ones only look like a way in.</summary>
sealed class WeakStone : Idea
{
    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(15, sketch.Any(7, 8, 9));
        sketch.Say("join 3x1 1x3 2x1", "ask:O", "O Bubble 18");
        if (sketch.Maybe(0.3f))
            for (var left = 0; left < 15; left += 8)
                Furnish(sketch, sketch.Build(left, 0, 7, sketch.Rows, "rp"), isAlone: false);
        else
        {
            var width = sketch.Any(9, 11, 13);
            Furnish(sketch, sketch.Build(sketch.Any(2, 13 - width), 0, width, sketch.Rows, sketch.Any("r", "rp", "#")), isAlone: true);
        }
    }

    static void Furnish(Sketch sketch, Room room, bool isAlone)
    {
        var decoys = isAlone ? sketch.Any(3) : 0;
        sketch.Settle(room.Inside, 'O', few: isAlone ? 8 : 4);
        // A ball gets at a side only where there is a lane beside it.
        var sides = room.Doors(1, 0).Where(static stone => stone.X > 1).Concat(room.Doors(-1, 0).Where(static stone => stone.X < 13));
        var stones = room.Doors(0, 1).Concat(isAlone ? sides : []).ToArray();
        sketch.Random.Shuffle(stones);
        foreach (var (i, (x, y)) in stones.Take(1 + decoys).Index())
            sketch[x, y] = i == 0 ? 'y' : 'g';
    }
}
