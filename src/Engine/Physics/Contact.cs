using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Two colliders that began or ceased to touch, seen from <see cref="Own"/>'s side.</summary>
/// <param name="Point">World point of the touch; the other collider's place for triggers.</param>
/// <param name="Normal">Away from the other collider; zero for triggers.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Point, Vector2 Normal);
