namespace BrickVolley;

/// <summary>The part of the world in which balls fly.</summary>
public sealed class BattleRectArea : Component
{
    public float x, y, w, h;

    public Rect ToRect() => new(x, y, w, h);
}
