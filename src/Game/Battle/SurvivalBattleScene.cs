/*
 * Puts together the battle scene for survival levels. Build makes both landscapes at once and
 * hands them to the BattleManagerA as Green and Snow, along with a guide that ValveGuide moves.
 * Hills lays out either landscape from a picture, a kind of pine and a particle effect for the
 * air.
 */
namespace BrickVolley;

/// <summary>The scene of the old survival levels: first green hills, later snowy ones.</summary>
static class SurvivalBattleScene
{
    [Template("Scenes/SurvivalBattleA")]
    static Node Build()
    {
        var battle = new BattleManagerA();
        var background = new Node("Background");
        battle.Green = background.Add(Hills("green", "pine_dusk", Fireflies()));
        battle.Snow = background.Add(Hills("snow", "pine_snow", Snowfall()));
        battle.SurvivalGuide = Guide();
        var scene = BattleScene.Build("SurvivalBattleA", battle, background, floor: -7.23f);
        scene.Add(battle.SurvivalGuide);
        return scene;
    }

    /// <summary>A hand that taps on the valve.</summary>
    static Node Guide()
    {
        // One loop lasts 1.2: the hand reaches its place at 0.45 and rests until 0.6. The ring
        // shows and grows from that same 0.45, and has faded by 1.1, so the restart isn't seen.
        // Times changed in one track must change in the others.
        var guide = new Node("SurvivalGuide", new ValveGuide(), new Animator(new Animation("tap", 1.2f)
            .Shift("Hand", Ease.InOutSine, (0, new(0.3f, -0.3f)), (0.45f, default), (0.6f, default), (1.2f, new(0.3f, -0.3f)))
            .Zoom("Ring", Ease.OutQuad, (0, 0), (0.45f, 0.5f), (1.1f, 1.3f))
            .Fade("Ring", Ease.Linear, (0, 0), (0.44f, 0), (0.45f, 1), (1.1f, 0)).Loop()));
        var ring = new SpriteView(Kit.Art("Sparks/ring")) { Size = new(1.5f), Order = 20 };
        var hand = new SpriteView(Kit.Art("Ui/icon_hand")) { Order = 21 };
        ring.SortingLayer = hand.SortingLayer = "above_brick";
        guide.Add(new Node("Ring", ring));
        guide.Add(new Node("Hand", hand) { LocalPosition = new(0.62f, -0.72f) });
        return guide;
    }

    static Node Hills(string name, string pine, Particles air)
    {
        var hills = BattleScene.Wide(name, new SpriteView(Kit.Art("Survival/field_" + name)) { Size = new(10.8f, 26) });
        Pine(-4.7f, -4.2f, 0.9f);
        Pine(4.7f, -4.05f, 1.1f);
        Pine(3.6f, -4.3f, 0.72f);
        // In front of the pines, whose pictures have order 1.
        air.Order = 2;
        hills.Add(new Node("Air", air));
        return hills;

        void Pine(float x, float foot, float size)
        {
            // It sways about its foot.
            const float height = 1.18f;
            // The period depends on x, so the pines sway out of step: 3.6 gives 6.2, with the
            // turning point at 3.1, half of it. First and last angle are equal, or the loop would
            // jerk.
            var tree = new Node("Pine", new Animator(new Animation("sway", 5 + x / 3)
                .Turn("", Ease.InOutSine, (0, -1), (2.5f + x / 6, 1), (5 + x / 3, -1)).Loop())) { LocalPosition = new(x, foot), Zoom = size };
            tree.Add(new Node("Picture", new SpriteView(Kit.Art("Survival/" + pine)) { Order = 1 }) { LocalPosition = new(0, height) });
            hills.Add(tree);
        }
    }

    static Particles Fireflies() => new()
    {
        Sprites = [Kit.Art("Sparks/glow")], Rate = 2.5f, IsLooping = true, Field = new(10.8f, 12), Speed = (0.1f, 0.35f), Life = (3, 5),
        Size = (0.12f, 0.26f), Sizes = [0, 1, 0.5f, 1, 0], StartColor = Color.Hex("#FFF0A0"), Colors = [Color.White], IsLight = true,
    };

    /// <summary>
    /// Sizes begin and end at 0, so no flake pops in or out.
    /// </summary>
    static Particles Snowfall() => new()
    {
        Sprites = [Kit.Art("Sparks/dot")], Rate = 7, IsLooping = true, Field = new(14, 16), Direction = -95, Spread = 30, Speed = (0.5f, 1.1f),
        Life = (4, 6), Size = (0.06f, 0.16f), Sizes = [0, 1, 1, 0], StartColor = Color.White.WithAlpha(0.7f), Colors = [Color.White],
    };
}
