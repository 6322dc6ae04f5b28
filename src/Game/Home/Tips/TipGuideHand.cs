using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A hand that taps again and again. Its fingertip is where its node stands.</summary>
public sealed class TipGuideHand : Component
{
    /// <summary>From within the screen, also where a wide window has its lower edge close by.</summary>
    internal static void Point(RectNode hand, Vector2 place)
    {
        var lowest = ((RectNode)hand.Parent!).Area.Min.Y + ((RectNode)hand[0]).Height;
        hand.LocalPosition = place with { Y = MathF.Max(place.Y, lowest) };
    }

    public static Node Build(float size = 130)
    {
        var hand = Picture("Ui/icon_hand", size);
        // The fingertip lies in the picture's upper left.
        hand.RectNode.Pivot = new(0.2f, 0.96f);
        hand.RectNode.AnchoredPosition = default;
        return new RectNode("Hand", 0, 0, new TipGuideHand(), new Animator(new Animation("tap", 1)
            .Shift("Picture", Ease.InOutSine, (0, new(16, -22)), (0.35f, default), (0.5f, default), (1, new(16, -22)))
            .Zoom("Picture", Ease.InOutSine, (0, 1.08f), (0.35f, 0.92f), (0.5f, 0.92f), (1, 1.08f)).Loop()))
            .With(hand.Named("Picture"));
    }
}
