namespace BrickVolley.Levels;

/// <summary>One gets in only through the thin neck, and a gun in it scatters the balls over the whole pot.</summary>
sealed class PepperPot : Idea
{
    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(15, 11);
        sketch.Say("ask:C", sketch.Any("C Coke 12", "C Bubble 10", "C Ninja 30", "C Wood3"), "r Normal 120", "p Normal 90", "g Normal 60");
        var colours = sketch.Any("rp", "rg", "gp", "rrp", "rpg");
        if (sketch.Maybe(0.3f))
        {
            Pot(sketch, 3, 3, colours);
            Pot(sketch, 11, 3, colours);
        }
        else
            Pot(sketch, 7, sketch.Any(5, 6, 7), colours);
    }

    static void Pot(Sketch sketch, int middle, int half, string colours)
    {
        var isSmall = half < 5;
        // Half of its width, from the floor up.
        var belly = new int[sketch.Any(4, 5, 6)];
        for (var y = 0; y < belly.Length; y++)
            belly[y] = y == 0 ? half - 1 - sketch.Any(half / 2) : Math.Clamp(belly[y - 1] + sketch.Any(-3, -1, 0, 1, 2), half / 2, half - 1);
        for (var y = 0; y < belly.Length; y++)
            for (var beside = -1; beside <= 1; beside++)
                sketch.Fill(middle - belly[y] - 1, y + 2 + beside, 2 * belly[y] + 3, 1, colours[(y + beside + 1) % colours.Length]);
        // The lid has a knob.
        var knob = sketch.Any(0, 1, half / 2);
        sketch.Fill(middle - knob, belly.Length + 3, 2 * knob + 1, sketch.Any(0, 1, 2), colours[0]);
        for (var y = 0; y < belly.Length; y++)
            sketch.Fill(middle - belly[y], y + 2, 2 * belly[y] + 1, 1, Board.Free);

        // The target stands where a straight ball never comes.
        var neck = middle + (belly[0] < 4 ? 0 : sketch.Any(-2, 0, 2));
        for (var y = 0; y < (isSmall ? 1 : belly.Length); y++)
            for (var x = middle - belly[y]; x <= middle + belly[y]; x++)
                if (sketch[x, y + 1] is not (Board.Free or 'C') && Math.Abs(x - neck) > (isSmall ? 0 : 1))
                    sketch[x, y + 2] = 'C';
        sketch.Stamp(neck - 1, 0, " G ", "r.r", isSmall ? "..." : "r.r");
    }
}
