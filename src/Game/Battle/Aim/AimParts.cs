/*
 * Builds the nodes used for aiming under one "Aim" node and hands them to the controller through
 * its public fields, which the controller then uses without null checks. The "Aim" node gets no
 * parent here; the caller receives only the controller.
 */
namespace BrickVolley;

/// <summary>Everything of a battle's scene that belongs to aiming.</summary>
static class AimParts
{
    public static AimLineController Build(Camera camera)
    {
        var aim = new AimLineController { mainCamera = camera };
        var node = new Node("Aim", aim);
        // The body starts outside the simulation; Fly makes it dynamic for its own steps only,
        // then puts it back.
        aim.VisualBall = node.Add(new Node("VisualBall", new VisualBall { Aim = aim },
            new Body { Kind = BodyKind.Kinematic, Simulated = false }, new CircleCollider()) { Layer = Stage.BallLayer });
        aim.Line = Line(node);
        aim.TipTextWithAlpha = Tip("Hint", "above_brick", new(0, -5.2f), 48);
        aim.TipText = Tip("Tip", "above_brick", new(0, -3.9f), 64);
        aim.aimGuide = node.Add(Guide());
        aim.m_osselAni = new OZKOsselPlayer();
        node.Add(new Node("Hand", new Skeleton(Assets.Get<SkeletonData>("Assets/Art/Guide/aim_hand.skeleton")),
            new SkeletonView { SortingLayer = "above_brick", Order = 30 }, aim.m_osselAni) { Active = false });
        return aim;

        // Tips start inactive because ShowTutorail returns before touching them on levels that
        // aren't normal ones.
        WorldText Tip(string name, string layer, Vector2 at, float size)
        {
            var text = new WorldText { SortingLayer = layer, Size = size, Style = Tone.InkLetters };
            node.Add(new Node(name, text) { LocalPosition = at, Active = false });
            return text;
        }
    }

    static DottedLine Line(Node under)
    {
        var dots = new Node("Dots", new LineView { Sprite = Kit.Art("Sparks/aim_dot"), SortingLayer = "line", IsInWorld = true });
        var outline = Kit.Art("Sparks/ring");
        // As large as a ball with the radius 1.
        var ball = new Node("HitBall", new SpriteView(outline) { SortingLayer = "line", Order = 1, Size = new(2.1f), Color = Color.White.WithAlpha(0.9f) });
        // Both nodes are templates without a parent: DottedLine copies them under its own node as
        // needed. A copy's zoom becomes the ball's radius, so 0.2 draws a ring 0.42 wide.
        var line = new DottedLine { Dots = dots, HitBall = ball };
        under.Add(new Node("Line", line));
        return line;
    }

    /// <summary>
    /// No position is set, since PlaceGuide does that before the guide matters.
    /// </summary>
    static Node Guide() => new("Guide",
        new SpriteView(Kit.Art("Ui/icon_crosshair")) { SortingLayer = "above_brick", Order = 20, Size = new(1.1f) },
        new Animator(new Animation("GuideHandAni", 1)
            .Zoom("", Ease.InOutSine, (0, 1), (0.5f, 1.25f), (1, 1))
            .Fade("", Ease.InOutSine, (0, 0.9f), (0.5f, 0.5f), (1, 0.9f)).Loop()))
    {
        Active = false,
    };
}
