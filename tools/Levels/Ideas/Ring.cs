namespace BrickVolley.Levels;

/// <summary>Balls that enter the shaft fly in a circle, and each round burns all rows once more.</summary>
sealed class Ring : Idea
{
    protected override void Draw(Sketch sketch)
    {
        var (rows, hasTwo) = (sketch.Any(6, 7, 8), sketch.Maybe(0.35f));
        sketch.Begin(15, rows + 3);
        // Of two shafts the one may lead into the other's foot.
        var (first, second) = hasTwo && sketch.Maybe() ? (4, 2) : (2, 4);
        sketch.Say("i InvisibleRotation status 0 INVISIBLE_COUNT 50 INVISIBLE_FALL 1",
            $"1 Portal status 0 to {first}", $"{first} Portal status 1 to 1", $"3 Portal status 0 to {second}", $"{second} Portal status 1 to 3");
        sketch.Invite('a');
        if (hasTwo)
        {
            Shaft(sketch, 3, 3, rows, "12");
            Shaft(sketch, 11, 3, rows, "34");
        }
        else
            Shaft(sketch, sketch.Any(4, 7, 7, 9), 7, rows, "12");
    }

    /// <param name="most">Bricks on each side.</param>
    static void Shaft(Sketch sketch, int middle, int most, int rows, string portals)
    {
        var (reach, colours, rest, burnt) = (sketch.Any(2, 3, most), sketch.Any("rpgp", "rgp", "rg", "rpg"), sketch.Any(2, 3, 9), 0);
        for (var y = 2; y < rows + 2; y++)
        {
            // What no laser burns is soft.
            var isBurnt = y % rest != 1;
            sketch.Fill(middle - reach, y, 2 * reach + 1, 1, isBurnt ? colours[burnt++ % colours.Length] : 'y');
            (sketch[middle - reach, y], sketch[middle, y], sketch[middle + reach, y]) = isBurnt ? ('a', '-', 'a') : ('y', '.', 'y');
            reach = Math.Clamp(reach + sketch.Any(-2, -1, 1, 2), 2, most);
        }
        (sketch[middle, rows + 2], sketch[middle, 1], sketch[middle, 0]) = (portals[0], portals[1], 'i');
    }
}
