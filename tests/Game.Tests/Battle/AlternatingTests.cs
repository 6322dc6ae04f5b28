/*
 * Passes turns to single bricks by calling DoBrickTurn directly, so no whole volley has to be
 * played for a turn to end. Between turns a ball thrown from just below, or the harm worked out
 * for five harm types, shows what state the brick is in. Ice then has to hold that state for two
 * turns, after which the changes go on from where they stopped. One test plays a real shot
 * instead, because it needs something to undo.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

/// <summary>Switches, ghosts and compasses change with each turn.</summary>
public class AlternatingTests : FlightTest
{
    static void Turn(BrickBase brick) => brick.DoBrickTurn();

    /// <summary>How the ball flies afterwards.</summary>
    Vector2 ThrowFromBelow(BrickBase brick)
    {
        // ForceBack with no travel time sets the ball 1.2 below the brick's centre. At speed 18 it
        // covers 1.8 in the 0.1 seconds after the shot, so the velocity returned is the one after
        // any bounce: downwards if the brick was solid, still upwards if not.
        var ball = Balls[0].Need<Ball>();
        ball.ForceBack(brick.CenterPos() - new Vector2(0, 1.2f), 0, Ball.BallState.Idle);
        Host.Run(0.1f);
        ball.ShootByDirection(Vector2.UnitY, 18);
        Host.Run(0.1f);
        return ball.mRigidbody2D.Velocity;
    }

    /// <summary>
    /// The numbers come in the order of this list, which the expected arrays rely on: the last one
    /// is for props, the one before it for lightning.
    /// </summary>
    static int[] Harm(BrickBase brick) =>
        [.. new[] { HarmType.Ball, HarmType.Laser, HarmType.Bomb, HarmType.Lighting, HarmType.Item }.Select(type => brick.CaculateReduceHp(1, type))];

    [Theory]
    [InlineData("Switch:10:0", false)]
    [InlineData("Switch:10:1", true)]
    [InlineData("InvsibleSwich:10:0", true)]
    [InlineData("InvsibleSwich:10:1", false)]
    public void ASwitchIsOpenInEveryOtherTurn(string kind, bool isOn)
    {
        Prepare(kind);
        Host.Run(0.1f);
        var brick = BrickAt(0, 2);
        var one = brick.Get<NormalSwitch>()!;
        // What still hurts a switch that is on: only props, and for the invisible kind lightning
        // too.
        int[] armoured = one.Invisble ? [0, 0, 0, 1, 1] : [0, 0, 0, 0, 1];
        // Reads isOn when it is called, so flipping that variable is enough to change what is
        // expected.
        void Check()
        {
            Assert.Equal((isOn, !isOn), (one.isSwitchOn, one.NumberText!.Node.Active));
            Assert.Equal(isOn ? armoured : [1, 1, 1, 1, 1], Harm(brick));
        }

        for (var turn = 0; turn < 3; turn++)
        {
            Check();
            // A ball flies through a ghost that is away.
            Assert.Equal(one.Invisble && isOn, ThrowFromBelow(brick).Y > 0);
            Turn(brick);
            isOn = !isOn;
        }

        // Ice keeps it as it is for two turns.
        brick.Unit!.ChangeCellState(CellState.Ice);
        Assert.Equal([0, 0, 0, 0, 1], Harm(brick));
        Turn(brick);
        Turn(brick);
        Check();
        // The two frozen turns used up the ice but did not flip the switch, so the third turn is
        // the first to count.
        Turn(brick);
        isOn = !isOn;
        Check();
        Assert.Empty(Errors);
    }

    /// <summary>Else balls seem to bounce off nothing.</summary>
    [Fact]
    public void AfterAnUndoOneStillSeesAFrozenGhost()
    {
        // The ghost stands in column 0 and the plain brick in column 9, with free cells between.
        // The undo comes half a second into the volley, and another second lets the field be
        // restored.
        Start("InvsibleSwich:10:0 . . . . . . . . 900");
        UnitAt(0, 2).ChangeCellState(CellState.Ice);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.5f);
        Assert.True(Battle.Undo());
        Host.Run(1);
        Assert.Equal((CellState.Ice, 1), (UnitAt(0, 2).cellState, UnitAt(0, 2).Get<NormalSwitch>()!.lockSp.Color.A));
    }

    /// <summary>
    /// Angles run from 0 in the east to 90 in the north. The pairs sit close to the corners: 45
    /// still belongs to the east and 46 to the north, while 135 no longer does.
    /// </summary>
    [Theory]
    [InlineData(Campass.EDir.East, 45, true)]
    [InlineData(Campass.EDir.East, -46, false)]
    [InlineData(Campass.EDir.West, -135, true)]
    [InlineData(Campass.EDir.West, 134, false)]
    [InlineData(Campass.EDir.North, 46, true)]
    [InlineData(Campass.EDir.North, 135, false)]
    [InlineData(Campass.EDir.South, -90, true)]
    [InlineData(Campass.EDir.South, 90, false)]
    public void ACompassKnowsItsSide(Campass.EDir side, float angle, bool isHurt) => Assert.Equal(isHurt, Campass.IsOnSide(side, angle));

    [Fact]
    public void ACompassIsHurtOnTheSideToWhichItPoints()
    {
        Prepare(". . Campass:10:2 . .");
        Host.Run(0.1f);
        var (brick, compass) = (BrickAt(2, 2), UnitAt(2, 2).Get<Campass>()!);
        // Hit points after each throw from below. The compass starts out pointing down and loses
        // one, ignores three throws while it points elsewhere, and loses one again on the fifth,
        // when it has come full circle.
        int[] hp = [9, 9, 9, 9, 8];
        for (var turn = 0; turn < 5; turn++)
        {
            Assert.Equal([compass.mDir], Enum.GetValues<Campass.EDir>().Where(side => compass.effects[(int)side].Active));
            ThrowFromBelow(brick);
            Assert.Equal(hp[turn], brick.hp);
            Turn(brick);
        }
        // Four turns lead back to the start and the fifth goes one side further, from south to
        // west.
        Assert.Equal(Campass.EDir.West, compass.mDir);
        brick.Unit!.ChangeCellState(CellState.Ice);
        Turn(brick);
        Turn(brick);
        Assert.Equal((Campass.EDir.West, true), (compass.mDir, compass.effects[(int)Campass.EDir.West].Active));
        Assert.Empty(Errors);
    }
}
