namespace BrickVolley;

/// <summary>What a brick gives for a target that it isn't itself.</summary>
/// <param name="Count">How many, as the level says of the unit.</param>
public sealed record BrickStore(WinConditonType Target, Func<CellUnitData, int> Count)
{
    /// <summary>For those that never run out.</summary>
    public const int Endless = 1000;
}
