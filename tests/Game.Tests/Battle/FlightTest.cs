/*
 * Base for tests that shoot balls at a field by hand. Prepare loads a level, puts the battle's
 * ball settings in place and creates the balls, which the tests then find in Balls and send off in
 * a direction from Towards. Log, attached to a node, records the touches, and RandomField supplies
 * varied levels.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

/// <summary>A field with balls that the test shoots itself, without the turns of a battle.</summary>
public abstract class FlightTest : BattleTest
{
    /// <summary>Notes where the middle of its ball was at each touch.</summary>
    protected sealed class Log : Component
    {
        public readonly List<Vector2> Middles = [];

        /// <summary>
        /// Going 0.2 along the normal from the touching point gives the ball's middle, as Prepare
        /// sets the radius to 0.2.
        /// </summary>
        protected override void OnContact(in Contact contact) => Middles.Add(contact.Point + contact.Normal * 0.2f);
    }

    protected static IReadOnlyList<Node> Balls => Battle.BallShootPosT.Children;

    protected void Prepare(string drawing, int balls = 1) => Prepare(Level(drawing), balls);

    protected void Prepare(LevelData level, int balls = 1)
    {
        Load(level);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
        // Each frame is exactly one physics step, so no contact falls between two looks.
        Host.FrameTime = Clock.FixedStep;
        Battle.startPos = Battle.BallShootPosT.Position;
        Battle.curShootBallInfo = new() { raidus = 0.2f, speed = 18 };
        Battle.BallCount = balls;
        Battle.ResetBalls();
        Battle.InitBalls(balls, default, 1);
    }

    /// <summary>
    /// 0 degrees points right and 90 straight up.
    /// </summary>
    protected static Vector2 Towards(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(cos, sin);
    }

    /// <summary>Of any width, sparse or dense, with bricks that last.</summary>
    protected static LevelData RandomField(Random random)
    {
        string[] kinds = ["Normal", "Normal", "Normal", "TriangleLeftTop", "TriangleRightTop", "TriangleLeftBottom", "TriangleRightBottom", "Rock"];
        var size = random.Next(LevelMetrix.PageSizeSettingCount);
        var (columns, rows) = (LevelMetrix.PageSizeSettingList[size, 0], LevelMetrix.PageSizeSettingList[size, 1]);
        var share = 0.1 + random.NextDouble() * 0.5;
        var level = Level("");
        (level.levelConfig!.Col, level.levelConfig.Row) = (columns, rows);
        // Leaves the two lowest rows and the top one free.
        for (var cell = 2 * columns; cell < (rows - 1) * columns; cell++)
            if (random.NextDouble() < share)
                level.AddCellUnitData(new() { PrefabIndex = BrickDataBase.GetIndex(kinds[random.Next(kinds.Length)]), CellIndex = cell, HpValue = 9999 });
        return level;
    }
}
