/*
 * Checks the paths of flying balls against places worked out by hand: bounces off thin, slanted,
 * scaled, turned and moving shapes, and the motion of kinematic bodies. Most tests set up shapes
 * with the helpers of PhysicsTest, run the host for a set time and compare place or velocity. A
 * bounce mirrors the velocity at the normal and keeps the speed, so a straight hit at x = a ends
 * at 2a minus the way flown. Here a is where the ball's middle is at the touch, one radius before
 * the surface.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class FlightTests : PhysicsTest
{
    [Theory]
    [InlineData(18)]
    [InlineData(54)]
    public void BallsBounceWhereTheyTouchAndKeepTheirSpeed(float speed)
    {
        Box("thin", new(2, 0), new(0.01f, 5));
        var ball = Ball(default, new(speed, 0));
        Host.Run(0.2f);
        // To 1.795 and back.
        Near(new(2 * 1.795f - 0.2f * speed, 0), ball.Position);
        Assert.Equal(new(-speed, 0), ball.Velocity);
    }

    [Fact]
    public void CornersAndSlopesTurnABallByTheirNormal()
    {
        // The upper left corner lies at (2.5, 0), and the ball's middle passes 0.141 above it.
        Box("corner", new(3, -0.5f), Vector2.One);
        Put("slope", new(0, 5), new PolygonCollider { Points = [new(-1, 1), new(1, 1), new(1, -1)] });
        Put("disc", new(10, 0), new CircleCollider { Radius = 1 });
        var half = 0.2f * MathF.Sqrt(0.5f);

        // Its middle passes the corner at a height where the normal points 45 degrees up.
        var atCorner = Ball(new(2, half), new(10, 0));
        // The slope's long side runs from (1, 4) to (-1, 6), so its normal points down and left
        // and turns (0, 10) into (-10, 0). The disc is hit head-on.
        var atSlope = Ball(new(0, 2), new(0, 10));
        var atDisc = Ball(new(8, 0), new(10, 0));
        Host.Run(0.4f);

        Near(new(0, 10), atCorner.Velocity, 1e-3f);
        Near(new(-10, 0), atSlope.Velocity, 1e-3f);
        Near(new(-10, 0), atDisc.Velocity, 1e-3f);
    }

    /// <summary>Bricks scaled into their cells, as close as rounding or a narrow joint lets them be.</summary>
    [Theory]
    [InlineData(0.8f, 1.35f, 0)]
    [InlineData(0.8f, 0.71f, 0)]
    [InlineData(0.78f, 1.35f, 0)]
    [InlineData(0.8f, 1.35f, 30)]
    public void AWallOfBricksIsFlat(float size, float scale, float angle)
    {
        // Size 0.8 fills the cell exactly, up to rounding; 0.78 leaves joints of 0.02 times the
        // scale.
        var cell = 0.8f * scale;
        var wall = World.Scene.Add(new Node("wall") { LocalAngle = angle });
        for (var i = 0; i < 60; i++)
            wall.Add(new Node($"brick{i}", new BoxCollider { Size = new(size), Offset = new(0.4f) }) { LocalPosition = new(i * cell, 0), Zoom = scale });
        var top = (0.4f + size / 2) * scale;
        // The wall stands at the origin, so a point turned into world space serves as a direction
        // too.
        var along = wall.ToWorld(new(1, 0));
        var up = wall.ToWorld(new(0, 1));

        foreach (var slope in new[] { 0.001f, 0.01f, 0.1f, 1, 5 })
            for (var start = 0f; start < 1; start += 0.05f)
            {
                var velocity = Vector2.Normalize(new(1, -slope)) * 18;
                // Starts 0.05 seconds before the touch, half of the time that is run. The start
                // moves along one cell in small steps, so that touches fall on joints as well as
                // on faces.
                var from = new Vector2(10 + start * cell, top + 0.2f - 0.05f * velocity.Y);
                var ball = Ball(wall.ToWorld(from), velocity.X * along + velocity.Y * up);
                Host.Run(0.1f);
                // Only the part across the wall may turn round. A ball caught by the side of a
                // brick would change its part along the wall.
                Near(velocity.X * along - velocity.Y * up, ball.Velocity, 1e-3f);
                ball.Node.DestroyNow();
            }
    }

    [Fact]
    public void ScaledAndMovedBricksAreHitWhereTheyAre()
    {
        // The offset of 0.5 is doubled too, so the box reaches from x = 4 to 6 and the ball turns
        // at 3.8. The negative height mirrors the shape, which must not upset the hit.
        var brick = new Node("brick", new Body()) { LocalPosition = new(4, 0), LocalScale = new(2, -3) };
        brick.Add(new Node("shape", new BoxCollider { Offset = new(0.5f, 0) }));
        World.Scene.Add(brick);
        var ball = Ball(default, new(10, 0));
        Host.Run(0.5f);
        Near(new(2 * 3.8f - 5, 0), ball.Position);

        brick.Position = new(5, 0);
        (ball.Position, ball.Velocity) = (default, new(10, 0));
        Host.Run(0.6f);
        Near(new(2 * 4.8f - 6, 0), ball.Position);

        // With its shape asleep the brick stops nothing, and the ball flies the full 10 units.
        brick[0].Active = false;
        (ball.Position, ball.Velocity) = (default, new(10, 0));
        Host.Run(1);
        Near(new(10, 0), ball.Position);
    }

    [Fact]
    public void BallsGetOutOfNooksAndFromUnderMovedBricks()
    {
        Put("nook", default, new EdgeCollider { Points = [new(-2, 4), new(0, 0), new(2, 4)] });
        var inNook = Ball(new(0.3f, 3), new(1, -18));
        var bar = Box("bar", new(20, 0), new(4, 0.3f));
        var atBar = Ball(new(21, 0.5f), new(0, -0.01f));
        Box("floor", new(40, -1), new(9, 2));
        var lid = Box("lid", new(40, 1.5f), new(9, 2));
        var squeezed = Ball(new(40, 0.25f), new(3, -18));
        for (var step = 0; step < 100; step++)
        {
            bar.LocalAngle += 3;
            // Ten times 0.02 narrows the gap from 0.5 to 0.3, less than the ball's width of 0.4,
            // so it can only get out sideways, past the ends at 4.5.
            if (step < 10)
                lid.LocalPosition -= new Vector2(0, 0.02f);
            Host.Step();
        }
        Assert.True(inNook.Position.Y > 10, $"{inNook.Position}");
        // The turning bar may push the ball to another place, but must not give it any speed.
        Assert.Equal(0.01f, atBar.Velocity.Length(), 5);
        Assert.True(MathF.Abs(squeezed.Position.X - 40) > 5, $"{squeezed.Position}");
    }

    [Fact]
    public void TheSameWayHoweverTimeIsCut()
    {
        Walls(new(-5, -5, 10, 10));
        for (var i = 0; i < 12; i++)
            Put($"peg{i}", new(i % 4 * 2.1f - 3, i / 4 * 2.3f - 2), new CircleCollider { Radius = 0.3f });
        Vector2 from = new(0.3f, -4.5f), velocity = Vector2.Normalize(new(0.4f, 1)) * 18;
        var preview = Ball(from, velocity, name: "preview");
        // Taken out of the simulation, so that the real ball's flight is not disturbed by it.
        preview.Kind = BodyKind.Kinematic;
        preview.Simulated = false;
        var ball = Ball(from, velocity);
        Host.Run(1);
        // A speed check that finds nothing to do.
        ball.Velocity = Vector2.Normalize(ball.Velocity) * 18;
        Host.Run(1);
        var real = Told(ball).ToList();
        // Makes sure that there are enough bounces for the comparison to mean something.
        Assert.True(real.Count > 8);

        preview.Simulated = true;
        preview.Kind = BodyKind.Dynamic;
        // 0.731 + 2 * 0.02 + 1.229 makes the same two seconds, cut at other moments than the
        // host's steps.
        Physics.StepAlone(preview, 0.731f);
        Physics.StepAlone(preview, 0.02f, 2);
        Physics.StepAlone(preview, 1.229f);

        Near(ball.Position, preview.Position, 1e-5f);
        Assert.Equal(ball.Velocity, preview.Velocity);
        Assert.Equal(real, Told(preview));
        Assert.Equal(ball.Node.Need<Listener>().Contacts.Select(c => c.Point), preview.Node.Need<Listener>().Contacts.Select(c => c.Point));
    }

    [Fact]
    public void FramesBetweenStepsShowTheBallOnItsWay()
    {
        // Shorter than a fixed step, so many frames fall between two steps and must still show the
        // exact place, also around the bounce at 2.3.
        Host.FrameTime = 0.007f;
        Box("wall", new(3, 0), new(1, 5));
        var ball = Ball(default, new(10, 0));
        for (var frame = 1; frame < 60; frame++)
        {
            Host.Step();
            var way = frame * 0.07f;
            Near(new(way < 2.3f ? way : 4.6f - way, 0), ball.Position);
        }
        var stopped = ball.Position;
        ball.Velocity = default;
        Host.Run(0.1f);
        // The ball stays where it was last shown and does not jump to the place of a step.
        Assert.Equal(stopped, ball.Position);
    }

    [Fact]
    public void KinematicBodiesGoWhereTheyAreSent()
    {
        var cloud = new Body { Kind = BodyKind.Kinematic };
        World.Scene.Add(new Node("cloud", cloud, new BoxCollider()));
        cloud.MoveTo(new(3, 0));
        // MoveTo takes effect in the next step, not at once.
        Assert.Equal(default, cloud.Position);
        Host.Step();
        Assert.Equal(new(3, 0), cloud.Position);
        var ball = Ball(default, new(10, 0));
        Host.Run(0.4f);
        Near(new(0.6f, 0), ball.Position);
        cloud.Velocity = new(0, 5);
        Host.Run(1);
        // Still at x = 3: neither the ball nor the earlier MoveTo has left it any sideways motion.
        Near(new(3, 5), cloud.Position);
    }
}
