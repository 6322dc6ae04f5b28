namespace BrickVolley;

/// <summary>What a cell holds: nothing, the lower left part of its unit, or another part.</summary>
public enum CellPlaceType { Empty, Unit, PlaceHolder }

public enum CellState { Normal, Ice }

public enum Direction { Up, Down, Left, Right }

/// <summary>Column and row of a grid.</summary>
public readonly record struct Point(int X, int Y)
{
    public override string ToString() => $"({X},{Y})";
}
