namespace BrickVolley.Engine;

/// <summary>Nothing to see, but it takes the pointer.</summary>
public class TouchArea : Graphic
{
    protected sealed override void Draw(Painter painter, Color tint) { }
}
