using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Takes the ninjas beside it along when it dies.</summary>
public sealed class Candy : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Ninja, "ninja", Numbered)
        {
            Points = new(51, 500), Burst = "candy", ColourScale = BloodCalType.Ninja, Collects = WinConditonType.NinJa,
        },
    ];

    public bool KillOther = true;
}
