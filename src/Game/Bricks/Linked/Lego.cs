using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A block to collect, in a colour of its own.</summary>
static class Lego
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Lego, "lego_{colour}", Numbered | OneColour | BurnsAtOnce)
        {
            Points = new(72, 200), Burst = "", Collects = WinConditonType.Lego,
        },
    ];
}
