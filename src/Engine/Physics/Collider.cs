namespace BrickVolley.Engine;

/// <summary>A shape that balls bounce off and rays find.</summary>
public abstract class Collider : Component
{
}
