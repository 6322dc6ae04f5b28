using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Throws what it holds onto the field.</summary>
static class Refrigerator
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Refrigerator, "refrigerator", HoldsAim | StaysLonger) { Size = (2, 2), Points = new(69, 1500), Burst = "ice" },
    ];
}
