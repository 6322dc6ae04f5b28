using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Carries what stands on it.</summary>
static class MoveTable
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.MoveTable, "move_table", Numbered) { Burst = "wood", Template = "64_MoveTable/MoveTableInBattle" },
    ];
}
