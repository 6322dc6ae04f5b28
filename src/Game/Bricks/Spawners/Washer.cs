using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Throws soap bubbles onto the field.</summary>
static class Washer
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Washer, "washer", HoldsAim | InLayers | FixedHits) { Size = (2, 2), Points = new(49, 1500), Rank = 60000 },
    ];
}
