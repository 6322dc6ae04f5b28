namespace BrickVolley;

/// <summary>One kind of cell in a <see cref="FlexibleScrollView"/>, and how neighbours of that kind stand together.</summary>
[Copied]
public sealed class FiexibleData
{
    public float width;
    public float height;

    /// <summary>How many stand side by side; 0 puts all neighbours of the kind into one row.</summary>
    public int RowOrColumn = 1;

    public float SpacingVerticl;
    public float SpacingHorizontal;

    /// <summary>Copied for each cell in view; itself it is never seen.</summary>
    public required RectNode Cell;
}
