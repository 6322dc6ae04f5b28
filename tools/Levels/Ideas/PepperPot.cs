namespace BrickVolley.Levels;

/// <summary>One gets in only through the thin neck, and a gun in it scatters the balls over the whole pot.</summary>
sealed class PepperPot : Idea
{
    const int middle = 7;

    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(2 * middle + 1, 12);
        sketch.Say("ask:C", sketch.Any("C Coke 12", "C Bubble 10", "C Ninja 30", "C Wood3"), "r Normal 200", "p Normal 150", "g Normal 100");
        var (colours, most) = (sketch.Any("rp", "rg", "gp", "rrp", "rpg"), sketch.Any(4, 5, 6));

        // Half of its width, from the floor up.
        var belly = new int[sketch.Any(4, 5, 6, 7)];
        for (var y = 0; y < belly.Length; y++)
            belly[y] = y == 0 ? most - sketch.Any(2) : Math.Clamp(belly[y - 1] + sketch.Any(-3, -1, 0, 1, 2), 2, most);
        for (var y = 0; y < belly.Length; y++)
            for (var beside = -1; beside <= 1; beside++)
                sketch.Fill(middle - belly[y] - 1, y + 2 + beside, 2 * belly[y] + 3, 1, colours[(y + beside + 1) % colours.Length]);
        // The lid has a knob.
        var knob = sketch.Any(0, 1, 2);
        sketch.Fill(middle - knob, belly.Length + 3, 2 * knob + 1, sketch.Any(0, 1, 2), colours[0]);
        for (var y = 0; y < belly.Length; y++)
            sketch.Fill(middle - belly[y], y + 2, 2 * belly[y] + 1, 1, Board.Free);

        // The target stands where a straight ball never comes.
        var neck = middle + sketch.Any(-2, 0, 2);
        for (var y = 0; y < belly.Length; y++)
            for (var x = middle - belly[y]; x <= middle + belly[y]; x++)
                if (sketch[x, y + 1] is not (Board.Free or 'C') && Math.Abs(x - neck) > 1)
                    sketch[x, y + 2] = 'C';
        sketch.Stamp(neck - 1, 0, " G ", "r.r", "r.r");
    }
}
