/*
 * Builds the effects shown over screens. The logo is laid out in world units; the others have a
 * RectNode as root and bring their particles onto the canvas through Fx.Sparks, which enlarges
 * them a hundredfold, while their images are measured in canvas units directly. Animators move
 * children by name, and some children are created without a picture for other code to fill in by
 * position, so both the names and the order of children matter.
 */
namespace BrickVolley;

/// <summary>Effects on screens: victory, badges, stars and medals on their way.</summary>
static class Screens
{
    [TemplateList]
    static IEnumerable<Template> All() =>
    [
        Fx.Effect("Logo_fx", Logo),
        Fx.Effect("Battlepage_timeback_fx", TimeBack),
        Fx.Effect("repeatwin_openshow_fx", Streak),
        Fx.Effect("UI_default_trail_stars_fx", StarTail),
        Fx.Effect("UI_trail_medal_fx", Medal),
        Fx.Effect("BallBagPanel_getnew_normal_fx", () => NewBall(Tone.Blue, 10)),
        Fx.Effect("BallBagPanel_getnew_legendary_fx", () => NewBall(Tone.Yellow, 26)),
    ];

    /// <summary>Waits for the trigger "active"; "trans" folds it.</summary>
    static Node Logo()
    {
        // The two cannons stand in the lower corners and lean inwards: 70 degrees from the left
        // one, 110 from the right. Each needs a node of its own below, since parts of one node
        // share its position.
        var left = Fx.Confetti(45, 15);
        (left.Direction, left.Spread, left.Delay) = (70, 50, 0.25f);
        var right = Fx.Confetti(45, 15);
        (right.Direction, right.Spread, right.Delay) = (110, 50, 0.25f);
        var ring = Fx.Ring(Tone.Yellow.Light, 9, 0.5f);
        ring.Delay = 0.2f;
        // The waiting animation has no length and only holds star and rays at size zero. The
        // active one folds them by itself at its end, so "trans" serves to end it early. It starts
        // the star from full size, which fits between 0.35 and 2.7 seconds; at other times the
        // star would jump.
        var animator = new Animator(
            new Animation("waiting", 0).Zoom("Star", Ease.Linear, (0, 0)).Zoom("Rays", Ease.Linear, (0, 0)),
            new Animation("active", 2.95f)
                .Zoom("Star", Ease.OutBack, (0, 0), (0.35f, 1), (2.7f, 1), (2.95f, 0))
                .Turn("Star", Ease.OutBack, (0, -140), (0.4f, 0))
                .Zoom("Rays", Ease.OutQuad, (0.15f, 0), (0.5f, 1), (2.6f, 1.1f), (2.9f, 0))
                .Turn("Rays", Ease.Linear, (0, 0), (2.95f, 95)),
            new Animation("trans", 0.2f).Zoom("Star", Ease.InBack, (0, 1), (0.2f, 0)).Zoom("Rays", Ease.Linear, (0, 0)));
        // The same animator goes to the node and to LogoEffRecyle, so that component holds the one
        // that really moves these children.
        return Fx.Build(Fx.OnScreen, ring, Fx.Twinkles(30, 3.5f, Tone.Yellow.Light, 1.8f), animator, new LogoEffRecyle { uiAni = animator },
            new PoolAble { RecyleInPoolTag = true }).With(
                // Behind the words that come with it.
                new Node("Rays", new SpriteView(Fx.Spark("rays")) { SortingLayer = "above_brick",
                    Size = new Vector2(11), Color = Tone.Yellow.Light.WithAlpha(0.8f), Order = 100 }),
                new Node("Star", new SpriteView(Fx.Art("Ui/icon_star")) { SortingLayer = Fx.OnScreen, Size = new Vector2(4.4f, 4.3f), Order = 2 }),
                Fx.At(Fx.Build(Fx.OnScreen, left), -5.4f, -4),
                Fx.At(Fx.Build(Fx.OnScreen, right), 5.4f, -4));
    }

    /// <summary>Everything runs back to the middle.</summary>
    static Node TimeBack()
    {
        // Shards fly outwards, so a negative speed draws these in from up to 6 units away. The
        // speed curve rises from 0.4 to 1, which makes them gather pace, and facing their flight
        // keeps the streaks pointed along it.
        var streaks = Fx.Shards(30, [Color.White, Tone.Blue.Light], Fx.Spark("streak"));
        (streaks.Radius, streaks.Speed, streaks.Speeds, streaks.Gravity, streaks.FacesFlight) = (6, (-12, -8), [0.4f, 1], default, true);
        (streaks.Life, streaks.Size, streaks.Angle, streaks.Spin) = ((0.4f, 0.6f), (1, 2), 0, 0);
        var ring = Fx.Ring(Tone.Blue.Light, 12, 0.6f);
        // Turns the usual opening ring into one that closes on the middle.
        ring.Sizes = [1, 0.6f, 0];
        // The sparks come before the sign among the children. Their 12 units make 1200 on the
        // canvas, against 330 for the sign, which makes one full turn and has faded out by the
        // end.
        return new RectNode("", new Animator(new Animation("back", 0.65f)
                .Zoom("Sign", Ease.OutBack, (0, 0.3f), (0.25f, 1), (0.5f, 1), (0.65f, 0.4f))
                .Turn("Sign", Ease.InOutQuad, (0, 0), (0.6f, 360))
                .Fade("Sign", Ease.Linear, (0, 0), (0.12f, 1), (0.45f, 1), (0.65f, 0))))
            .With(Fx.Sparks(Fx.Flash(Tone.Blue.Light.WithAlpha(0.6f), 12, 0.6f), ring, streaks), Fx.Image("Sign", Fx.Art("Ui/sign_undo"), 330));
    }

    /// <summary>The badge of a winning streak: its second child gets the picture, the one below that the star.</summary>
    static Node Streak() =>
        new RectNode("", new Animator(new Animation("open", 0.8f)
                .Zoom("Badge", Ease.OutBack, (0, 0), (0.35f, 1.15f), (0.5f, 1))
                .Turn("Badge", Ease.OutBack, (0, -40), (0.4f, 0))))
            .With(Sparkling(Tone.Yellow, 14), Fx.Image("Badge", null, 300).With(Fx.Image("Star", null, 110)));

    /// <summary>
    /// Meant to be moved: the trail follows the node, while stars and dust stay where they were
    /// born.
    /// </summary>
    static Node StarTail()
    {
        var stars = Fx.Twinkles(30, 0.3f, Tone.Yellow.Light, 0.5f);
        // Rising normally drifts upwards in a narrow fan; a spread of 360 sends the dust every
        // way, and half the usual life keeps the tail short.
        var dust = Fx.Rising(24, 0.2f, Fx.Shades(Tone.Yellow), Fx.Spark("dot"), Fx.Spark("star"));
        (dust.Spread, dust.Life) = (360, (0.3f, 0.5f));
        stars.StaysInWorld = dust.StaysInWorld = true;
        return new RectNode("").With(Fx.Sparks(new Trail { Color = Tone.Yellow.Light.WithAlpha(0.8f), StartWidth = 0.6f, Time = 0.25f }, dust, stars));
    }

    /// <summary>Code gives the first two children their pictures: the medal and its ribbon.</summary>
    static Node Medal() =>
        new RectNode("", new Animator(new Animation("show", 1)
                .Zoom("Medal", Ease.OutBack, (0, 0), (0.35f, 1.2f), (0.55f, 1))
                .Zoom("Ribbon", Ease.OutBack, (0.2f, 0), (0.5f, 1))
                .Turn("Medal", Ease.InOutSine, (0.35f, 0), (0.5f, 8), (0.7f, -6), (0.9f, 0))))
            .With(Fx.Image("Medal", null, 220), Fx.Image("Ribbon", null, 110), Sparkling(Tone.Yellow, 16));

    /// <summary>
    /// The number of stars sets the richness: half as many twinkles go with them, so 10 brings 5
    /// and 26 brings 13. An odd number is rounded down.
    /// </summary>
    static Node NewBall(Tone tone, int stars)
    {
        var burst = Fx.Shards(stars, Fx.Shades(tone), Fx.Spark("star"), Fx.Spark("dot"));
        (burst.Speed, burst.Gravity, burst.Life) = ((3, 7), new Vector2(0, -5), (0.4f, 0.75f));
        return new RectNode("").With(Fx.Sparks(Fx.Flash(tone.Light, 6, 0.4f),
            Fx.Ring(tone.Light, 5, 0.45f), burst, Fx.Twinkles(stars / 2, 1.6f, Color.White, 0.3f)));
    }

    /// <summary>A blaze behind whatever jumps out, gone within half a second.</summary>
    static Node Sparkling(Tone tone, int stars)
    {
        // A ring with another picture, so the rays open and fade as a ring does. At 60 degrees a
        // second they turn by 30 in their half second. The callers place this node so as not to
        // disturb the children that are found by position: first in the streak, whose badge must
        // be second, and last in the medal, whose pictures come first.
        var rays = Fx.Ring(tone.Light.WithAlpha(0.7f), 4.6f, 0.5f, "rays");
        rays.Spin = 60;
        return Fx.Sparks(rays, Fx.Flash(tone.Light.WithAlpha(0.8f), 3.6f, 0.4f), Fx.Twinkles(stars, 1.5f, Color.White, 0.25f));
    }
}
