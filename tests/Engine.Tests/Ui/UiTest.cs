using System.Numerics;

namespace BrickVolley.Tests;

/// <summary>A canvas of 1080 × 1920 in a view of as many pixels, so that both count from the lower left corner.</summary>
public abstract class UiTest : WorldTest
{
    protected readonly RectNode Screen = new("Screen", new Canvas());
    protected readonly List<string> Heard = [];

    protected UiTest() => World.Scene.Add(Screen);

    /// <summary>A plain rectangle with its lower left corner at a point of its parent.</summary>
    protected static RectNode Box(Node under, string name, Rect area, params ReadOnlySpan<Component> components)
    {
        var box = new RectNode(name, components) { Pivot = Vector2.Zero };
        box.Anchor(Vector2.Zero, Vector2.Zero);
        box.AnchoredPosition = area.Min;
        box.Size = area.Size;
        under.Add(box);
        return box;
    }

    protected Button AddButton(Node under, string name, Rect area)
    {
        var button = new Button { Clicked = () => Heard.Add(name) };
        Box(under, name, area, button, new TouchArea());
        return button;
    }

    protected string Told()
    {
        var told = string.Join(", ", Heard);
        Heard.Clear();
        return told;
    }
}
