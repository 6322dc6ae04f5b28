namespace BrickVolley.Levels;

/// <summary>A narrow tube leads into the sealed room: whoever meets it empties the room with a single volley.</summary>
sealed class Tube : Idea
{
    protected override void Draw(Sketch sketch)
    {
        var (length, height) = (sketch.Any(2, 3), sketch.Any(6, 7, 8));
        sketch.Begin(15, length + height);
        sketch.Say("join 3x1 1x3 2x1", "ask:O", "O Bubble 18");
        if (sketch.Maybe(0.3f))
            for (var left = 0; left < 15; left += 8)
                Enter(sketch, sketch.Build(left, length, 7, height, "rp"), 'r', tenants: 4);
        else
        {
            var (width, walls) = (sketch.Any(9, 11, 13), sketch.Any("r", "rp", "#r"));
            Enter(sketch, sketch.Build(sketch.Any(16 - width), length, width, height, walls), walls[0], tenants: 8);
        }
        // Something to do for those who don't find the way in at once.
        if (sketch.Maybe(0.25f))
            for (var x = 0; x < 15; x += 2)
                if (Enumerable.Range(x - 1, 3).All(near => sketch[near, 0] == Board.Free))
                    sketch[x, 0] = 'O';
    }

    static void Enter(Sketch sketch, Room room, char wall, int tenants)
    {
        sketch.Settle(room.Inside, 'O', tenants);
        var holes = room.Doors(0, 1).Where(hole => hole.X is > 2 and < 12).ToArray();
        var (x, top) = sketch.Any(holes);
        for (var y = 0; y <= top; y++)
        {
            sketch[x, y] = Board.Free;
            foreach (var side in (int[])[x - 1, x + 1])
                if (!room.Inside.Contains((side, y)))
                    sketch[side, y] = wall;
        }
    }
}
