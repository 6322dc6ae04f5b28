namespace BrickVolley.Levels;

/// <summary>A picture on a sheet.</summary>
sealed record Still(LevelData Level, string Caption)
{
    /// <summary>Of balls, in cells from the lower left.</summary>
    public IReadOnlyList<List<Vector2>> Ways { get; init; } = [];
}
