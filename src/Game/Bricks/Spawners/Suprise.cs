using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Nobody knows what is in it.</summary>
static class Suprise
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Suprise, "surprise", Numbered) { Points = new(55, 200), Burst = "gift" },
    ];
}
