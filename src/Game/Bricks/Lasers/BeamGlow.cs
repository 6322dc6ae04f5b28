/*
 * Shows the light and sparks of a beam between two points. AddTo puts a line, a particle source
 * and this component on one node, and Flash then places and restarts both for each beam.
 */
namespace BrickVolley;

/// <summary>What a beam leaves in the air: light that fades, and sparks along its whole length.</summary>
public sealed class BeamGlow : Component
{
    const float fadeTime = 0.3f, sparksPerUnit = 3;

    LineView light = null!;
    Particles sparks = null!;

    /// <summary>
    /// Nothing is seen until Flash: the light starts with alpha 0 and the sparks don't play on
    /// enable.
    /// </summary>
    public static BeamGlow AddTo(Node node)
    {
        var glow = new BeamGlow
        {
            light = new LineView
            {
                SortingLayer = "above_brick", IsInWorld = true, IsLight = true, Sprite = Kit.Art("Sparks/beam"), Width = 1.3f, Color = Color.Hex("#FF2038").WithAlpha(0),
            },
            sparks = new Particles
            {
                SortingLayer = "above_brick", PlaysOnEnable = false, StaysInWorld = true, IsLight = true, Sprites = [Kit.Art("Sparks/sparkle"), Kit.Art("Sparks/shard_splinter")],
                Speed = (0.3f, 2), Life = (0.2f, 0.5f), Size = (0.1f, 0.32f), Sizes = [0.6f, 1, 0], Angle = (0, 360), Palette = [Color.Hex("#FFD9A0"), Color.Hex("#FF7A5A"), Tone.Red.Main],
                Colors = [Color.White],
            },
        };
        node.Add(glow.light);
        node.Add(glow.sparks);
        return node.Add(glow);
    }

    public void Flash(Vector2 from, Vector2 to)
    {
        light.SetPoints(from, to);
        // The last fade left the alpha at 0, so it is raised again before fading.
        light.Color = light.Color.WithAlpha(1);
        light.FadeTo(0, fadeTime);

        // From (0, 0) to (3, 4) the node moves to (1.5, 2), the field is 3 by 4 at scale 1, and 15
        // sparks fly. Abs keeps the field positive for beams that run left or down.
        var way = to - from;
        Node.Position = (from + to) / 2;
        sparks.Field = Vector2.Abs(way) / Node.WorldScale;
        sparks.Burst = (int)(way.Length() * sparksPerUnit);
        sparks.Play();
    }
}
