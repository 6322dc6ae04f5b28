/*
 * Declares the acid brick, builds its bubbling surface and picks its look by what lies above.
 * Build runs on the template and hands the bubble node to the component; each time the brick is
 * enabled, a coroutine compares the cell above and sets picture and bubbles together.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Whoever falls into it is lost.</summary>
public sealed class SulfuricAcid : BrickBehaviour
{
    /// <summary>What one sees of it at the surface.</summary>
    public Node Bubbles = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SulfuricAcid, "sulfuric_acid", Immune | Optional)
        {
            Burst = "juice_slime", Letters = [new('~')], Template = "63_SulfuricAcid/SulfuricAcidInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        (brick.Unit.ForRabbitStand, brick.Unit.StandDie) = (false, true);
        var bubbles = new Particles
        {
            SortingLayer = "above_brick", Sprites = [Kit.Art("Sparks/ring")], Rate = 0.7f, Duration = 10, IsLooping = true, Field = new(0.55f, 0),
            Speed = (0.15f, 0.3f), Spread = 20, Life = (0.7f, 1.1f), Size = (0.1f, 0.2f), Sizes = [0.2f, 1, 1.1f, 1.5f],
            Palette = [Color.Hex("#D9FF8A"), Color.Hex("#A6E03A")], Colors = [Color.White, Color.White, Color.Clear],
        };
        var surface = brick.AddNode("Bubbles");
        surface.LocalPosition += new Vector2(0, 0.2f);
        surface.Add(bubbles);
        brick.Add(new SulfuricAcid { Bubbles = surface });
    }

    protected override void OnEnable() => Run(ShowSurface());

    /// <summary>When what lies above it stands there too.</summary>
    IEnumerator<Wait> ShowSurface()
    {
        // The look is chosen one fixed step after enabling, not at once, so that neighbours placed
        // in the same step can be found.
        yield return Wait.FixedStep;
        // A missing cell or an empty one above gives null, which counts as surface. Of two stacked
        // acids the lower is deep and loses its bubbles, the upper keeps them.
        var isDeep = unit.GetMainCell()?.GetUpCell()?.Unit?.UnitPrefabKey == BrickType.SulfuricAcid;
        brick.Sp!.Sprite = BrickTemplate.Art(isDeep ? "sulfuric_acid_deep" : "sulfuric_acid");
        Bubbles.Active = !isDeep;
    }
}
