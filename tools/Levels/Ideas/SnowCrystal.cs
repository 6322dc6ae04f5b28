namespace BrickVolley.Levels;

/// <summary>Free wedges lead between the arms to one core of lightning.</summary>
sealed class SnowCrystal : Idea
{
    protected override void Draw(Sketch sketch)
    {
        var reach = sketch.Any(5, 6, 6);
        sketch.Begin(2 * reach + 1, 2 * reach + 1);
        sketch.Say("c Lighting 12");
        sketch.Invite('a');
        var colours = sketch.Any("brp", "rbp", "prb", "grb", "rgp");
        // Twigs grow outwards from the upright arms, or across from the slanting ones. An eighth of the crystal says all.
        var (slanting, straight) = (Twigs(), Twigs());
        var (arm, corner) = (sketch.Any(reach, reach, reach - 2), sketch.Any(reach, reach, reach - 1, 3));
        for (var x = -reach; x <= reach; x++)
            for (var y = -reach; y <= reach; y++)
            {
                var (far, near) = (Math.Max(Math.Abs(x), Math.Abs(y)), Math.Min(Math.Abs(x), Math.Abs(y)));
                if (near == 0 && far <= arm)
                    sketch[reach + x, reach + y] = far == arm ? 'a' : colours[0];
                else if (near == far && far > 1 && far <= corner)
                    sketch[reach + x, reach + y] = far == corner ? 'a' : colours[1];
                else if (near > 0 && near < far && far > 2 && (near <= slanting[far - near] || far - near <= straight[near]))
                    sketch[reach + x, reach + y] = colours[2];
            }
        sketch[reach, reach] = 'c';

        int[] Twigs()
        {
            var twigs = new int[reach + 1];
            for (var at = sketch.Any(2, 3); at <= reach; at += sketch.Any(2, 3))
                twigs[at] = sketch.Any(0, 1, 2, 3, 4);
            return twigs;
        }
    }
}
