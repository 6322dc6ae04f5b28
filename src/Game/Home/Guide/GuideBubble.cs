using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What a tutorial says. It stands above the place that it means, and never leaves the screen.</summary>
public sealed class GuideBubble : Component
{
    const float widest = 620, margin = 28, tailHeight = 28;

    /// <summary>Around the text.</summary>
    static readonly Vector2 rims = new(88, 62);

    RectNode plate = null!, tail = null!;

    public Label text = null!;

    public static GuideBubble Build()
    {
        var bubble = new GuideBubble { text = Text(50, widest, TextStyle.Plain), tail = Picture("Ui/tip_tail").RectNode };
        bubble.text.Color = Tone.Ink;
        bubble.plate = new RectNode("Plate", 0, 0, new Image(Art("Ui/tip")) { TakesPointer = false }) { Pivot = new(0.5f, 0) };
        // The picture's own shadow lies below it.
        bubble.plate.With(bubble.tail.At(Align.Lower, 0, 7 - tailHeight), bubble.text.Filling(44, 34, 44, 28));
        return bubble.Framed(0, 0, new Animator(new Animation("pop", 0.3f).Zoom("", Ease.OutBack, (0, 0.3f), (0.3f, 1)))).With(bubble.plate);
    }

    /// <param name="place">In the space of the rectangle that the bubble stands in and stays in.</param>
    /// <param name="aside">The text may stand beside that place.</param>
    public void Say(string words, Vector2 place, float aside = 0)
    {
        text.Text = words;
        // As narrow as it gets without a further line.
        var size = text.PreferredSize(widest);
        while (text.PreferredSize(size.X - 15) is var narrower && narrower.Y <= size.Y)
            size = narrower;
        plate.Size = size + rims;
        var room = ((RectNode)Node.Parent!).Area.Grow(-margin);
        var x = Math.Clamp(place.X + aside, room.Min.X + plate.Width / 2, room.Max.X - plate.Width / 2);
        Node.LocalPosition = place with { Y = MathF.Min(place.Y, room.Max.Y - plate.Height - tailHeight) };
        plate.LocalPosition = new(x - place.X, tailHeight);
        tail.AnchoredPosition = tail.AnchoredPosition with { X = place.X - x };
    }
}
