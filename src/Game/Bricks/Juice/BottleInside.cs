namespace BrickVolley;

/// <summary>Where things are in a bottle. Lengths are in pictures' units, from the brick's middle.</summary>
/// <param name="Juice">Its size when the bottle is full.</param>
/// <param name="Ground">The middle of the juice's lower edge.</param>
/// <param name="Slots">In the order in which they fill.</param>
/// <param name="Zoom">Of the slots' pictures.</param>
sealed record BottleInside(Vector2 Juice, Vector2 Ground, Vector2[] Slots, float Zoom)
{
    internal static readonly BottleInside Tall = new(new(60, 101), new(0, -71), Grid([-15.5f, 15.5f], [-50, -19, 12]), 1);
    internal static readonly BottleInside Lying = new(new(120, 60), new(11, -30), Grid([-22, 12, 46], [-15.5f, 15.5f]), 1);
    internal static readonly BottleInside Large = new(new(138, 96), new(0, -70), Grid([-44, 0, 44], [-46, -2]), 1.35f);
    internal static readonly BottleInside Mixed = new(new(138, 116), new(0, -70), Grid([-29, 29], [16, -41]), 1.7f);

    static Vector2[] Grid(float[] columns, float[] rows) => [.. from y in rows from x in columns select new Vector2(x, y)];
}
