using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What a tutorial says. It stands above what it is about, or below where there is no room, and never leaves the screen.</summary>
public sealed class GuideBubble : Component
{
    const float widest = 620, margin = 28, tailHeight = 28, gap = 30;

    /// <summary>Around the text.</summary>
    static readonly Vector2 rims = new(88, 62);

    RectNode plate = null!, tail = null!;

    public Label text = null!;

    public static GuideBubble Build()
    {
        var bubble = new GuideBubble { text = Text(50, widest, TextStyle.Plain), tail = Picture("Ui/tip_tail").RectNode };
        bubble.text.Color = Tone.Ink;
        bubble.plate = new RectNode("Plate", 0, 0, new Image(Art("Ui/tip")) { TakesPointer = false }) { Pivot = new(0.5f, 0) };
        bubble.plate.With(bubble.tail, bubble.text.Filling(44, 34, 44, 28));
        return bubble.Framed(0, 0, new Animator(new Animation("pop", 0.3f).Zoom("", Ease.OutBack, (0, 0.3f), (0.3f, 1)))).With(bubble.plate);
    }

    /// <param name="about">In the space of the rectangle that the bubble stands in and stays in.</param>
    /// <param name="aside">How far the text stands beside the middle.</param>
    public void Say(string words, Rect about, float aside = 0)
    {
        text.Text = words;
        plate.Size = text.NarrowSize(widest) + rims;
        var room = ((RectNode)Node.Parent!).Area.Grow(-margin);
        var (middle, height) = (about.Center.X, plate.Height + tailHeight);
        var x = Math.Clamp(middle + aside, room.Min.X + plate.Width / 2, room.Max.X - plate.Width / 2);
        var (above, below) = (about.Max.Y + gap, about.Min.Y - gap);
        var isBelow = above + height > room.Max.Y && below - height >= room.Min.Y;
        Node.LocalPosition = new(middle, isBelow ? below : MathF.Min(above, room.Max.Y - height));
        plate.LocalPosition = new(x - middle, isBelow ? -height : tailHeight);
        // It reaches into the plate, over the shadow at the lower edge.
        tail.At(isBelow ? Align.Upper : Align.Lower, middle - x, (tailHeight - 7) * (isBelow ? 1 : -1));
        tail.LocalScale = new(1, isBelow ? -1 : 1);
    }
}
