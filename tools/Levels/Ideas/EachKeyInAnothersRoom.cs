namespace BrickVolley.Levels;

/// <summary>The first key hangs free, and each room holds the key to the next; in the last one is the reward.</summary>
sealed class EachKeyInAnothersRoom : Idea
{
    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(15, 12);
        sketch.Say("B Bomb2x2 60");
        var inner = sketch.Any((int[])[4, 3, 4], [3, 5, 3], [5, 3, 3], [3, 3, 5], [2, 3, 2, 3], [3, 2, 3, 2], [3, 2, 2, 3], [6, 6]);
        var (order, colours) = (Enumerable.Range(0, inner.Length).ToArray(), sketch.Any("prgp", "gprb", "rgpg", "bprg"));
        sketch.Random.Shuffle(order);
        var (left, bottom) = (0, sketch.Any(3, 4, 5));
        for (var room = 0; room < inner.Length; room++)
        {
            var (across, rows, turn) = (inner[room], sketch.Any(5, 6, 7), order[room]);
            sketch.Wall(left, bottom, across + 2, rows, colours[room]);
            var door = left + 1 + sketch.Any(across);
            sketch[door, bottom] = "KLMN"[turn];
            sketch.Say($"{"KLMN"[turn]} LockBox", $"{turn} BrickKey 8 to {"KLMN"[turn]}");
            // The key hangs in the corner that one doesn't see from the door.
            if (turn < inner.Length - 1)
                sketch[door - left > (across + 1) / 2 ? left + 1 : left + across, bottom + rows - 2] = (char)('1' + turn);
            else
                sketch.Fill(left + 1, bottom + rows - 3, across / 2 * 2, 2, 'B');
            (left, bottom) = (left + across + 1, sketch.Any(3, 4, 5));
        }
        sketch.Stamp(sketch.Any(1, 6, 11), 0, sketch.Any((string[])["b.b", "b0b"], [".b.", "b0b"], ["bbb", ".0."]));
    }
}
