using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Spreads with each turn.</summary>
static class Virus
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Virus, "virus", Numbered | SnowTarget)
        {
            Points = new(81, 100), Burst = "juice_slime", ClearedFor = WinConditonType.Virus, Template = "49_Virus/VirusInBattle",
        },
    ];
}
