/*
 * Derives the edges from center and half the side, with y growing upwards.
 */
namespace BrickVolley;

public readonly record struct Square(Vector2 center, float side)
{
    public float Top() => center.Y + side / 2;

    public float Bottom() => center.Y - side / 2;

    public float Left() => center.X - side / 2;

    public float Right() => center.X + side / 2;
}
