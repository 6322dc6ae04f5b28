using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A slice to collect. It lies a little above its number, but in the middle of a block of ice.</summary>
public sealed class WaterMelonPiece : Freezable
{
    static readonly Vector2 aboveNumber = new(0, 0.07f);

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.WaterMelonPieces, "watermelon_piece", Numbered | SnowTarget)
        {
            Points = new(62, 100), Burst = "juice_melon", Collects = WinConditonType.WaterMelonPieces, Letters = [new('m', Strength: 0.4f)],
            Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.AddFreezable(new WaterMelonPiece(), "watermelon_piece_ice");
        brick.Picture.Node.LocalPosition += aboveNumber;
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.015f, Softness = 0.12f, Tilt = 10 });
    }

    protected override void OnFreeze() => sp.Node.LocalPosition -= aboveNumber;

    protected override void OnThaw() => sp.Node.LocalPosition += aboveNumber;
}
