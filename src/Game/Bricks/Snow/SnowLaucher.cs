using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Freezes two bricks when it dies.</summary>
public sealed class SnowLaucher : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SnowLaucher, "snow_launcher", Numbered) { Burst = "snow", Template = "62_SnowLaucher/SnowLaucherInBattle" },
    ];

    /// <summary>Units that a snow shot of any launcher is on its way to.</summary>
    public static readonly List<CellUnit> currentHoldCU = [];
}
