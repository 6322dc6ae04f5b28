namespace BrickVolley;

/// <summary>Freezes two bricks when it dies.</summary>
public sealed partial class SnowLaucher : Component
{
    /// <summary>Units that a snow shot of any launcher is on its way to.</summary>
    public static readonly List<CellUnit> currentHoldCU = [];
}
