/*
 * Turns a wheel further with each ball that hits the valve and, when the valve breaks, drains one
 * pit. The pit is looked up only at that moment; its WaterdDown then runs the water off and books
 * the win if the cub is free.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Each hit turns its wheel; when the wheel comes off, the water leaves the pit.</summary>
public sealed class WaterValve : BrickBehaviour
{
    const float turn = 30, turnTime = 0.15f;

    public Node Wheel = null!;

    /// <summary>
    /// The angle the wheel is heading for, not the one it shows: two hits within 0.15 seconds make
    /// -60, though the first turn is unfinished.
    /// </summary>
    float angle;

    [BrickKinds]
    static BrickKind[] Kinds => [Valve(BrickType.WaterValve2X1, 2, '_'), Valve(BrickType.WaterValve3X1, 3, '=')];

    static BrickKind Valve(BrickType type, int columns, char letter) => new(type, $"water_valve_{columns}x1", Numbered)
    {
        Size = (columns, 1), Burst = "water", Letters = [new(letter, Strength: 0.8f)],
        Template = $"53_WaterTrap/WaterTrap/WaterValve{columns}X1InBattle", Parts = Build,
    };

    static void Build(BrickTemplate brick)
    {
        brick.Add(new WaterValve { Wheel = brick.AddDetail("water_valve_wheel", "Wheel").Node });
        brick.Number!.Node.LocalPosition = brick.Center;
    }

    protected override void OnEnable() => Wheel.LocalAngle = angle = 0;

    protected override void OnContact(in Contact contact)
    {
        if (contact.IsByBall() && !GameHelper.Pausing())
            Wheel.TurnTo(angle -= turn, turnTime).With(Ease.OutBack);
    }

    /// <summary>Message: it breaks.</summary>
    void die()
    {
        GameEffectManager.instance.PlayEffect("53_ValveWheel_fx", brick.CenterPos());
        FindWaterTrap()?.WaterdDown();
    }

    /// <summary>
    /// A pit that drains already is passed over, so the next valve to break gets another one, or
    /// null when none is left.
    /// </summary>
    static WaterTrap? FindWaterTrap() => LevelManager.Instance.battleLevelController.levelGrid.unitList
        .Select(static unit => unit.Get<WaterTrap>()).FirstOrDefault(static trap => trap is { hasWaterDown: false });
}
