/*
 * Shows a short text on a plate fitted to it, then lets it rise and destroys its node. Build makes
 * the template; when a copy wakes, OnEnable sizes the plate, moves it inside the canvas and sets
 * Rise for a moment later.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A short text that rises and goes; see <see cref="UIManager.ShowUpTip"/>.</summary>
public sealed class UpTip : Component
{
    const float widest = 860;
    const float rise = 60;

    /// <summary>At least so far from the sides.</summary>
    const float edge = 20;

    static readonly Vector2 rims = new(90, 56);

    Label text = null!;

    [Template(UIManager.tipAddress)]
    static Node Build()
    {
        var tip = new UpTip { text = Text(46, widest, TextStyle.Plain) };
        tip.text.Color = Tone.Ink;
        return new RectNode(nameof(UpTip), widest, 110, new Image(Art("Ui/tip")) { TakesPointer = false }, tip).With(tip.text.Filling(45, 28, 45, 28));
    }

    protected override void OnEnable()
    {
        RectNode.Size = text.PreferredSize(widest) + rims;
        CallLater(nameof(Rise), 0.04f);
        if (Node.GetAbove<Canvas>() is not { } canvas)
            return;
        // The width has to be set by now, as the room depends on it. With a room of 200, a tip at
        // 300 moves 100 to the left.
        var (place, room) = (canvas.Node.ToLocal(Node.Position).X, (Canvas.Reference.X - RectNode.Width) / 2 - edge);
        Node.LocalPosition += new Vector2(Math.Clamp(place, -room, room) - place, 0);
    }

    void Rise() => Node.MoveLocalYTo(Node.LocalPosition.Y + rise, 1).Then(Node.Destroy);
}
