using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Opened by the key that belongs to it.</summary>
static class Lock
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.LockBox, "lock_box_1", Immune) { Points = new(57, 2500), Burst = "gift", Collects = WinConditonType.Lock },
    ];
}
