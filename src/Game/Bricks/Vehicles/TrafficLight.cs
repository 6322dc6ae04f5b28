using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A long brick with lights. Hardly anything takes more than one hit point at a time.</summary>
public sealed class TrafficLight : BrickBehaviour
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Light(BrickType.TrafficLight2x1, 88, 2, 1), Light(BrickType.TrafficLight3x1, 89, 3, 1),
        Light(BrickType.TrafficLight4x1, 90, 4, 1), Light(BrickType.TrafficLight5x1, 91, 5, 1),
        Light(BrickType.TrafficLight1x2, 92, 1, 2), Light(BrickType.TrafficLight1x3, 93, 1, 3),
        Light(BrickType.TrafficLight1x4, 94, 1, 4), Light(BrickType.TrafficLight1x5, 95, 1, 5),
    ];

    static BrickKind Light(BrickType type, int scoreId, int columns, int rows) =>
        new(type, $"traffic_light_{columns}x{rows}", KeepsItsRow)
        {
            Size = (columns, rows), Points = new(scoreId, 500), Rank = 40000,
            Template = $"52_Traffic_Light/TrafficLight{columns}x{rows}/TrafficLightInBattle{columns}x{rows}",
            Parts = static brick => brick.Add(new TrafficLight()),
        };

    public override int Taken(int taken, HarmType type) => type == HarmType.BigBomb ? taken : Math.Min(taken, 1);

    /// <summary>Not while it moves, nor for its last hit point when something else is on its way.</summary>
    public override bool IsWorthHitting => !brick.NoEnemy && !(brick.willReduceHp > 0 && brick.hp - brick.willReduceHp == 1);

    /// <summary>Row by row from the lower left.</summary>
    public override int MissileOrder(int order)
    {
        var (column, row) = unit.GetMainCell()?.ToPoint() ?? default;
        return order - column - 20 * row;
    }
}
