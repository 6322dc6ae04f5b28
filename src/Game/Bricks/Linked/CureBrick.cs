using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Heals its neighbours.</summary>
static class CureBrick
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.CureBrick, "cure", Numbered | SnowTarget)
        {
            Points = new(96, 300), Burst = "glass", Collects = WinConditonType.Cure, Template = "53_Cure/CureInBattle",
        },
    ];
}
