using System.Numerics;

namespace BrickVolley.Tests;

public class LongFlightTests : PhysicsTest
{
    const float Speed = 54, Radius = 0.18f, Cell = 1.08f;

    static readonly Rect field = new(-5.4f, -7, 10.8f, 14);

    [Fact]
    public void NoBallIsLostOrCaughtInAClosedField()
    {
        var seconds = float.Parse(Environment.GetEnvironmentVariable("SECONDS_TO_FLY") ?? "10");
        Walls(field);
        var turning = new List<Node>();
        for (var cell = 0; cell < 120; cell++)
        {
            if (Rng.Int(0, 100) < 45)
                continue;
            var at = field.Min + new Vector2(cell % 10 + 0.5f, cell / 10 + 1) * Cell;
            switch (Rng.Int(0, 8))
            {
                case < 5:
                    Box("square", at, new(0.8f)).Zoom = Cell / 0.8f;
                    break;
                case 5 or 6:
                    var corners = new Vector2[] { new(-0.4f, -0.4f), new(0.4f, -0.4f), new(0.4f, 0.4f), new(-0.4f, 0.4f) }.ToList();
                    corners.RemoveAt(Rng.Int(0, 4));
                    Put("triangle", at, new PolygonCollider { Points = [.. corners] }).Zoom = Cell / 0.8f;
                    break;
                default:
                    turning.Add(Box("bar", at, new(Cell * 1.3f, 0.2f), Rng.Float(0, 360)));
                    break;
            }
        }
        var balls = Enumerable.Range(0, 200)
            .Select(i => Ball(new(-5 + i * 0.05f, -6.7f), Speed * Vector2.Normalize(new(Rng.Float(-1, 1), Rng.Float(0.1f, 1))), Radius)).ToList();
        balls.ForEach(ball => ball.Node.Layer = 1);
        var flat = new int[balls.Count];
        var longest = 0; var inside = 0; var lastTold = new int[balls.Count]; var quiet = 0; double worst = 0;
        var hits = new List<Collider>();
        for (var step = 0; step < seconds / Clock.FixedStep; step++)
        {
            if (Environment.GetEnvironmentVariable("TURN") != null) foreach (var bar in turning) bar.LocalAngle -= 1.8f;
            Host.Step();
            for (var i = 0; i < balls.Count; i++)
            {
                var ball = balls[i];
                Assert.True(field.Grow(-Radius + 1e-3f).Contains(ball.Position), $"{ball.Position} after {step} steps");
                worst = Math.Max(worst, Math.Abs(ball.Velocity.Length() - Speed));
                flat[i] = MathF.Abs(ball.Velocity.Y) < 0.01f * Speed ? flat[i] + 1 : 0;
                if (flat[i] > longest) { longest = flat[i];  }
                if (step % 50 == 0)
                {
                    Physics.InCircle(hits, ball.Position, Radius - 1e-3f, 1);
                    if (hits.Count > 0) inside++;
                    var told = Told(ball);
                    if (told.Count == lastTold[i]) { quiet++; if (step > 0 && quiet < 300) Console.WriteLine($"quiet {step} {i} {ball.Position} {ball.Velocity} {string.Join(" ", hits.Select(h => h.Node))}"); }
                    lastTold[i] = told.Count;
                    if (told.Count > 100000) { told.Clear(); lastTold[i]=0; }
                    ball.Node.Need<Listener>().Contacts.Clear();
                }
            }
        }
        Console.WriteLine($"RESULT speed off by {worst}, flat for {longest * 0.02f} s, inside {inside}, quiet seconds {quiet}, hits {balls.Sum(b => Told(b).Count)}");
    }
}
