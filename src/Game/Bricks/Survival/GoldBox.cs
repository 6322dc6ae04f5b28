namespace BrickVolley;

/// <summary>What the rabbit is after.</summary>
static class GoldBox
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.GoldBox, "gold_box") { Burst = "gold", Template = "67_GoldBox/GoldBoxInBattle" },
    ];
}
