/*
 * Checks who is told of hits and of entered or left triggers, how often, and what happens when the
 * listeners change the world meanwhile. The tests place shapes and balls, run the host and compare
 * the records of the Listeners. Exact lists are compared, so a doubled or missing message fails as
 * well. Two further cases, copies and bodies stepped alone, must keep their touches to themselves.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class TouchTests : PhysicsTest
{
    [Fact]
    public void BothSidesAreToldOnceWithTheirColliders()
    {
        var brick = new Node("brick", new Body(), new Listener()) { LocalPosition = new(2, 0) };
        var shape = new Node("shape", new BoxCollider { Size = new(2, 2) }, new Listener()) { Tag = "Stick" };
        brick.Add(shape);
        World.Scene.Add(brick);
        var ball = Ball(default, new(10, 0));
        Host.Run(1);

        Assert.Equal(["hit shape"], Told(ball));
        Assert.Equal(["hit ball"], Told(shape));
        Assert.Equal(["hit ball"], Told(brick));
        var own = Assert.Single(brick.Need<Listener>().Contacts);
        // The body's node is told too, although the collider sits on its child; Own says which of
        // its shapes was touched.
        Assert.Equal("Stick", own.Own.Node.Tag);
        Near(new(1, 0), own.Point);
        // The normal points towards the one being told, so the two sides get opposite ones.
        Near(new(1, 0), own.Normal);
        Near(new(-1, 0), ball.Node.Need<Listener>().Contacts[0].Normal);
    }

    [Fact]
    public void AllBricksTouchedAtOnceAreHitAndEachBounceCounts()
    {
        var left = Box("left", new(-0.5f, 0), Vector2.One);
        var right = Box("right", new(0.5f, 0), Vector2.One);
        // Both tops are level, so the ball touches the two bricks at the same moment, although its
        // middle is over the right one.
        Ball(new(0.02f, 2), new(0, -10));
        var floor = Box("floor", new(10, -1), new(2, 2));
        Box("lid", new(10, 1.5f), new(2, 2));
        // 0.1 units of play: some ten bounces a step.
        Ball(new(10, 0.25f), new(0, 54));
        Host.Run(0.2f);
        Assert.Equal(["hit ball"], Told(left));
        Assert.Equal(["hit ball"], Told(right));
        // The ball flies 54 * 0.2 = 10.8 units. It reaches the floor after 0.15 and then after
        // each further 0.2, which makes 54 times.
        Assert.Equal(54, Told(floor).Count);
    }

    [Fact]
    public void TriggersAreFlownThroughHoweverFastAndThin()
    {
        var gate = Put("gate", new(1.1f, 0), new BoxCollider { Size = new(0.02f, 4), IsTrigger = true });
        var area = Put("area", new(6, 0), new CircleCollider { Radius = 1, IsTrigger = true });
        // A step covers 1.08 units, far more than the gate's 0.02. After 0.1 seconds the ball is
        // at 5.4: past the gate and inside the area, which it touches from 4.9 to 7.1.
        var ball = Ball(default, new(54, 0), radius: 0.1f);
        Host.Run(0.1f);
        Assert.Equal(["enter ball", "exit ball"], Told(gate));
        Assert.Equal(["enter ball"], Told(area));
        Host.Run(0.1f);
        Assert.Equal(["enter ball", "exit ball"], Told(area));
        Assert.Equal(["enter gate", "exit gate", "enter area", "exit area"], Told(ball));
        Near(new(54 * 0.2f, 0), ball.Position);
    }

    [Fact]
    public void EveryEnteredTriggerIsLeft()
    {
        var area = Put("area", default, new BoxCollider { Size = new(4, 4), IsTrigger = true });
        var log = Told(area);
        var ball = Ball(default, default);
        // Goes one step on and compares what came in that step. The log is the listener's own
        // list, so clearing it readies it for the next call.
        void Expect(params string[] told)
        {
            Host.Step();
            Assert.Equal(told, log);
            log.Clear();
        }

        Expect("enter ball");
        ball.Simulated = false;
        Expect("exit ball");
        ball.Simulated = true;
        Expect("enter ball");
        ball.Position = new(9, 0);
        Expect("exit ball");
        ball.Position = default;
        Expect("enter ball");
        // A frozen can is solid for a while.
        area.Need<Collider>().IsTrigger = false;
        Expect("exit ball");
        area.Need<Collider>().IsTrigger = true;
        Expect("enter ball");
        ball.Node.Destroy();
        // The destroyed ball still lives through this step, so its exit comes in the one after.
        Expect();
        Expect("exit ball");
        Assert.Empty(Errors);
    }

    [Fact]
    public void PausedBallsAreTriggersAndGoOnAfterwards()
    {
        var brick = Box("brick", new(2, 0), Vector2.One);
        var ball = Ball(default, new(10, 0));
        Host.Run(0.1f);
        var own = ball.Get<CircleCollider>()!;
        (own.IsTrigger, ball.Velocity) = (true, default);
        // As a trigger without speed the ball must stay where it is, at 1, for the whole second.
        Host.Run(1);
        Near(new(1, 0), ball.Position);
        (own.IsTrigger, ball.Velocity) = (false, new(10, 0));
        Host.Run(0.1f);
        Assert.Equal(["hit ball"], Told(brick));
        Assert.Equal(new(-10, 0), ball.Velocity);
    }

    [Theory]
    [InlineData("destroy brick")]
    [InlineData("destroy brick now")]
    [InlineData("sleep brick")]
    [InlineData("destroy ball now")]
    [InlineData("land ball")]
    [InlineData("move ball")]
    [InlineData("pierce brick")]
    [InlineData("fail")]
    public void ListenersMayDoAnything(string what)
    {
        var bricks = Enumerable.Range(0, 3).Select(i => Box($"brick{i}", new(i * 3, 0), Vector2.One)).ToList();
        // Two balls for each brick, 0.1 apart and at the same height, so that both touch its top
        // in the same step.
        var balls = bricks.SelectMany(brick => new[] { 0, 0.1f }.Select(x => Ball(brick.Position + new Vector2(x, 0.9f), new(0, -18)))).ToList();
        // The brick's listener acts on the first hit, while the second ball's hit is still waiting
        // to be told.
        foreach (var brick in bricks)
            brick.Need<Listener>().Then = contact =>
            {
                var ball = contact.Other.Get<Body>()!;
                switch (what)
                {
                    case "destroy brick": brick.Destroy(); break;
                    case "destroy brick now": brick.DestroyNow(); break;
                    case "sleep brick": brick.Active = false; break;
                    case "destroy ball now": ball.Node.DestroyNow(); break;
                    case "land ball": (ball.Kind, ball.Velocity) = (BodyKind.Kinematic, default); break;
                    case "move ball": ball.Position = new(0, 50); break;
                    case "pierce brick": brick.Need<Collider>().IsTrigger = true; break;
                    case "fail": throw new InvalidOperationException("as planned");
                }
            };
        // Fetched beforehand, because some of the cases destroy the bricks.
        var told = bricks.Select(Told).ToList();
        Host.Run(0.5f);

        // Both balls touched it before either was told.
        var tellsBoth = what is "land ball" or "move ball" or "pierce brick" or "fail" or "destroy ball now";
        // A brick that is destroyed or put to sleep by the first hit does not hear the second. In
        // the other cases it hears both, even after it has become a trigger.
        Assert.All(told, list => Assert.Equal(tellsBoth ? 2 : 1, list.Count));
        // Each ball still alive must have heard of its hit, even if the brick was gone by then.
        // Nine characters cut off the brick's number.
        foreach (var ball in balls.Where(ball => ball.Alive()))
            Assert.Equal("hit brick", Told(ball)[0][..9]);
        // Three bricks with two hits each: an error in one listener does not keep the next hit
        // from being told.
        Assert.Equal(what == "fail" ? 6 : 0, Errors.Count);
    }

    [Fact]
    public void CopiesHaveShapesAndTouchesOfTheirOwn()
    {
        var group = World.Scene.Add(new Node("group"));
        var brick = Box("brick", new(2, 0), Vector2.One);
        var area = Put("area", default, new CircleCollider { IsTrigger = true });
        var ball = Ball(default, new(10, 0));
        foreach (var node in new[] { brick, area, ball.Node })
            node.Parent = group;
        // The ball enters the area before the copy is made, so there is a touch that the copy
        // might wrongly take over.
        Host.Step();
        var copy = group.CopyAsleep();
        group.DestroyNow();
        copy.Active = true;
        Host.Run(0.4f);
        // The first entry is skipped: it is the enter that the original heard before it was
        // copied. The copy then enters anew, passes through, turns at the brick and crosses the
        // area again.
        Assert.Equal(["enter area", "exit area", "hit brick", "enter area", "exit area"], Told(copy.Child("ball")!)[1..]);
        Assert.Equal(["hit ball"], Told(copy.Child("brick")!));
        Assert.Empty(Errors);
    }

    [Fact]
    public void LayersDecideWhoTouches()
    {
        Layers.Define(3, "Ball");
        Layers.Define(4, "Ghost");
        // Set for one order of the two layers, and it holds whichever of them moves.
        Layers.SetTouch(3, 4, false);
        var ghost = Box("ghost", new(2, 0), Vector2.One);
        ghost.Layer = Layers.Of("Ghost");
        var ball = Ball(default, new(10, 0));
        ball.Node.Layer = Layers.Of("Ball");
        Host.Run(0.4f);
        // Straight through the ghost: turned back at 1.3, the ball would have ended at -1.4.
        Near(new(4, 0), ball.Position);
        Assert.Empty(Told(ghost));
    }

    [Fact]
    public void OnlyThePreviewHearsOfItsTouches()
    {
        var area = Put("area", default, new BoxCollider { Size = new(2, 2), IsTrigger = true });
        var brick = Box("brick", new(3, 0), Vector2.One);
        var other = Ball(new(0, 9), new(1, 0));
        var preview = Ball(default, new(10, 0), name: "preview");
        // Three units: out of the area it starts in and on to the brick, where it turns at 2.3.
        Physics.StepAlone(preview, 0.3f);
        Assert.Equal(["enter area", "exit area", "hit brick"], Told(preview));
        preview.Position = default;
        // Leaves the preview inside the area, so that the host's steps afterwards could tell the
        // area of it. They must not.
        Physics.StepAlone(preview, 0.02f);
        preview.Kind = BodyKind.Kinematic;
        preview.Velocity = default;
        Host.Run(0.1f);
        Assert.Empty(Told(area));
        Assert.Empty(Told(brick));
        // The other ball has moved for the host's 0.1 seconds alone, not for the 0.32 of the
        // preview.
        Near(new(0.1f, 9), other.Position);
    }
}
