namespace BrickVolley;

/// <summary>The inside of a pit, measured from its middle in the units of templates.</summary>
/// <param name="Cells">The pit's width and height.</param>
public readonly record struct PitRoom(int Cells)
{
    const float wall = 0.25f;

    /// <summary>How high the water stands before its first step and after the last one, as shares of the room.</summary>
    const float lowest = 0.06f, highest = 0.8f;

    /// <summary>Whoever sits in pits is drawn for a room of that size.</summary>
    const float usualSize = 5.56f;

    public float Half => Cells * CellUnit.CellWidth / 2 - wall;

    public float Floor => -Half;

    public float Scale => 2 * Half / usualSize;

    /// <summary>Where the water stands after so many of its steps.</summary>
    public float Level(int step, int steps) =>
        Floor + 2 * Half * (lowest + (highest - lowest) * Math.Clamp((float)step / steps, 0, 1));
}
