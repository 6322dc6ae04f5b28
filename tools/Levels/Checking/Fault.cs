namespace BrickVolley.Levels;

/// <summary>A broken rule.</summary>
/// <param name="Cell">Where; -1 for the level as a whole.</param>
sealed record Fault(string Folder, int Level, int Cell, string Rule)
{
    public override string ToString() => $"{Folder} {Level}{(Cell < 0 ? "" : $", cell {Cell}")}: {Rule}";
}
