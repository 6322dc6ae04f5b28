using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

static class HalloweenLook
{
    /// <summary>The middle of the moon, seen from the middle of the window.</summary>
    internal const float MoonHeight = 70;

    /// <summary>The ball of the event, with its hat.</summary>
    internal static RectNode Pumpkin(float height)
    {
        var pumpkin = Frame(132, 132, Picture("Balls/pumpkinman_back"), Picture("Balls/pumpkinman"), Picture("Balls/pumpkinman_front"));
        pumpkin.Zoom = height / 170;
        return Frame(height, height, pumpkin);
    }

    /// <summary>A window into the night, with the time that is left.</summary>
    internal static Node Night(Label time, params ReadOnlySpan<Node> content) =>
        Picture("Events/halloween_window").With(
            Bat(96, 9, new(-330, 40), new(60, 250)), Bat(130, 7, new(300, 190), new(-170, 300)), Bat(74, 11, new(360, -20), new(180, 120)))
            .With(content)
            .With(Countdown.Build(time).At(Align.UpperLeft, 56, -42));

    /// <summary>To and fro between two places.</summary>
    static Node Bat(float width, float time, Vector2 from, Vector2 to)
    {
        const float beat = 0.36f;
        var wings = Picture("Events/halloween_bat");
        wings.Node.Add(new Animator(new Animation("beat", beat).Scale("", Ease.InOutSine, (0, Vector2.One), (beat / 2, new(0.9f, 0.4f)), (beat, Vector2.One)).Loop()));
        var way = new Animator(new Animation("fly", 2 * time).Shift("", Ease.InOutSine, (0, from), (time, to), (2 * time, from)).Loop());
        return new RectNode("Bat", 0, 0, way).With(new RectNode("Size", 0, 0) { Zoom = width / 130 }.With(wings));
    }

    /// <summary>Hops on the ground from time to time.</summary>
    internal static Node Hopping(float height, float after)
    {
        var hop = new Animator(new Animation("hop", 3.2f)
            .Shift("", Ease.OutQuad, (0, default), (after, default), (after + 0.2f, new(0, 46)), (after + 0.4f, default), (3.2f, default))
            .Scale("", Ease.InOutSine, (0, Vector2.One), (after, Vector2.One), (after + 0.1f, new(0.92f, 1.1f)), (after + 0.42f, new(1.14f, 0.84f)),
                (after + 0.6f, Vector2.One), (3.2f, Vector2.One)));
        var pumpkin = Pumpkin(height);
        pumpkin.Pivot = new(0.5f, 0.1f);
        pumpkin.Add(hop);
        return new RectNode("Place", height, height).With(pumpkin.At(Align.Lower));
    }
}
