/*
 * Flies fast balls for a long time and checks that none gets out, gets stuck, changes its speed or
 * loses its climb. The first test fills a walled field with random bricks and bars, turns some of
 * the bars before each step, and looks at the balls' places after each step and at the rest once a
 * second. The second sends one ball up a narrow shaft, where small errors would add up over
 * thousands of bounces.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class LongFlightTests : PhysicsTest
{
    /// <summary>
    /// At 50 steps a second the ball flies 54 / 50 = 1.08 units a step, a whole cell.
    /// </summary>
    const float Speed = 54, Radius = 0.18f, Cell = 1.08f;
    const int Seconds = 5;

    static readonly Rect field = new(-5.4f, -7, 10.8f, 14);

    readonly List<Node> turning = [];

    [Fact]
    public void NoBallIsLostOrCaughtInAClosedField()
    {
        BuildField();
        var balls = new List<Body>();
        for (var i = 0; i < 200; i++)
        {
            var direction = Vector2.Normalize(new(Rng.Float(-1, 1), Rng.Float(0.1f, 1)));
            balls.Add(Ball(new(-5 + i * 0.05f, -6.7f), direction * Speed, Radius));
            // A layer of their own, so that the search for colliders below can leave the balls
            // out.
            balls[i].Node.Layer = 1;
        }
        var hits = new int[balls.Count];
        var inside = new List<Collider>();
        for (var second = 0; second < Seconds; second++)
        {
            for (var step = 0; step < 50; step++)
            {
                foreach (var bar in turning)
                    bar.LocalAngle -= 1.8f;
                Host.Step();
                // The middle must stay one radius inside the walls, give or take 0.001.
                foreach (var ball in balls)
                    Assert.True(field.Grow(1e-3f - Radius).Contains(ball.Position), $"out at {ball.Position}");
            }
            for (var i = 0; i < balls.Count; i++)
            {
                Assert.Equal(Speed, balls[i].Velocity.Length(), 1e-4f);
                Assert.NotEqual(0, balls[i].Velocity.Y);
                Assert.True(Told(balls[i]).Count > 2, $"{Told(balls[i]).Count} hits in a second at {balls[i].Position}");
                // Finds a collider only if the ball has sunk into it by more than 0.1. Lighter
                // overlaps, as from a turning bar, are let through.
                Physics.InCircle(inside, balls[i].Position, Radius - 0.1f, layers: 1);
                Assert.Empty(inside);
                // Cleared so that the count above is for one second alone.
                Told(balls[i]).Clear();
                balls[i].Node.Need<Listener>().Contacts.Clear();
            }
        }
        Assert.Empty(Errors);
    }

    /// <summary>Between upright walls a ball must neither lose nor win any of its climb.</summary>
    [Fact]
    public void AShallowBallClimbsOn()
    {
        for (var row = 0; row < 12; row++)
            foreach (var x in new[] { -1, 1 })
                Box("brick", new(x * Cell, row * Cell), new(0.8f)).Zoom = Cell / 0.8f;
        var ball = Ball(default, new(Speed, 0.2f), Radius);
        Host.Run(50);
        Near(new(ball.Position.X, 10), ball.Position, 1e-3f);
        Assert.Equal(0.2f, ball.Velocity.Y);
    }

    void BuildField()
    {
        Walls(field);
        for (var cell = 0; cell < 120; cell++)
        {
            // The remainder gives the column and the whole division the row. The squares of the
            // lowest row end at -6.46, just above the balls' starting place.
            var at = field.Min + new Vector2(cell % 10 + 0.5f, cell / 10 + 1) * Cell;
            // Draws from 9 up leave the cell empty.
            switch (Rng.Int(0, 16))
            {
                case < 5:
                    // 0.8 times this zoom is one cell, so neighbours touch without a gap.
                    Box("square", at, new(0.8f)).Zoom = Cell / 0.8f;
                    break;
                case < 7:
                    List<Vector2> corners = [new(-0.4f, -0.4f), new(0.4f, -0.4f), new(0.4f, 0.4f), new(-0.4f, 0.4f)];
                    corners.RemoveAt(Rng.Int(0, 4));
                    Put("triangle", at, new PolygonCollider { Points = [.. corners] }).Zoom = Cell / 0.8f;
                    break;
                case 7:
                    turning.Add(Box("bar", at, new(Cell * 1.3f, 0.2f), Rng.Float(0, 360)));
                    break;
                case 8:
                    Box("bar", at, new(Cell * 1.3f, 0.2f), Rng.Float(0, 360));
                    break;
            }
        }
    }
}
