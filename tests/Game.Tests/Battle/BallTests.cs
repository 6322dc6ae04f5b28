/*
 * Shoots balls one by one and steps the clock to check their flight, landing and return. The balls
 * of a volley share the battle's state: the first to land fixes fallPos, each one that gets home
 * raises fallBallCounter, and shouldChangeToPlay tells that the volley is over. Tests therefore
 * run until such a flag or state comes up, or for a time just long enough for the step in
 * question. The random fields alone go through doFire and the battle's own states.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

public class BallTests : FlightTest
{
    const string Open = """
        . . . . . . . . . .
        . . . . 90 90 . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    /// <summary>
    /// Looked up at each use, so it still fits after the balls have been exchanged for another
    /// skin.
    /// </summary>
    Ball First => Balls[0].Need<Ball>();

    [Fact]
    public void BallsLandWhereTheFirstOneDidAndCountOnce()
    {
        Prepare(Open, 3);
        // The balls leave at 60, 85 and 110 degrees, about one unit of flight apart, so that they
        // don't land together.
        for (var i = 0; i < 3; i++)
        {
            Balls[i].Need<Ball>().ShootByDirection(Towards(60 + i * 25), 18);
            Host.Run(0.06f);
        }
        Assert.Equal([1, 2, 3], Balls.Select(ball => ball.Need<Ball>().Id));
        Assert.True(Host.RunUntil(() => Battle.isSetFallPos));
        // When the landing place is fixed, exactly one ball is on its way back. It isn't counted
        // yet, because counting waits until it has reached that place.
        var landed = Balls.Single(ball => ball.Need<Ball>().CurState == Ball.BallState.Back);
        Assert.Equal(0, Battle.fallBallCounter);
        Host.Run(0.3f);
        Assert.Equal(Battle.fallPos, landed.Position);
        Assert.Equal(1, Battle.fallBallCounter);

        Assert.True(Host.RunUntil(() => Battle.shouldChangeToPlay));
        Assert.Equal(3, Battle.fallBallCounter);
        Host.Step();
        Assert.All(Balls, ball => Assert.Equal((Battle.fallPos, Ball.BallState.Idle), (ball.Position, ball.Need<Ball>().CurState)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void ALandingAtTheWallLeavesRoomForTheBall()
    {
        Prepare(Open);
        // Falls straight down at -5.2, nearer to the wall than a ball may rest, so the landing
        // place is moved in to -5.1.
        Balls[0].Position = new(-5.2f, -5);
        First.ShootByDirection(-Vector2.UnitY, 18);
        Host.Run(0.5f);
        Assert.Equal(-5.1f, Battle.fallPos.X, 3);
    }

    [Fact]
    public void ABallThatHangsWaitsUntilItKnowsWhereHomeIs()
    {
        Prepare(Open, 2);
        First.ShootByDirection(Vector2.UnitY, 18);
        Host.Run(0.1f);
        // A body that isn't simulated stops moving, which is how the ball gets stuck here. With no
        // landing place known yet, it is counted as back and parked at the start position until
        // another ball has landed.
        First.mRigidbody2D.Simulated = false;
        Assert.True(Host.RunUntil(() => First.CurState == Ball.BallState.FakeIdle, 1));
        Assert.Equal(1, Battle.fallBallCounter);
        Assert.Equal(Battle.startPos, Balls[0].Position);
        // Reading the log empties it, so the second call no longer finds the word.
        Assert.Equal((true, false), (First.GetAllBallLog().Contains("hung"), First.GetAllBallLog().Contains("hung")));

        Balls[1].Need<Ball>().ShootByDirection(Towards(45), 18);
        Assert.True(Host.RunUntil(() => Battle.shouldChangeToPlay));
        // Now that the second ball has set the landing place, the parked one has to move there
        // from the start position, without being counted twice.
        Host.Step();
        Assert.Equal(2, Battle.fallBallCounter);
        Assert.Equal(Battle.fallPos, Balls[0].Position);
    }

    [Fact]
    public void SlowedAndStoppedBallsGetTheirSpeedBack()
    {
        Prepare(Open);
        First.ShootByDirection(Towards(45), 18);
        Host.Run(0.1f);
        // Setting Speed changes the body at once. A velocity of 30 written past it is put right
        // within a quarter of a second, slowed down for 18 and 5 and sped up for 36.
        foreach (var speed in new[] { 18, 5, 36 })
        {
            // Whoever wants another speed says so; the body's own is set right, slow or fast.
            First.Speed = speed;
            Assert.Equal(speed, First.mRigidbody2D.Velocity.Length(), 3);
            First.mRigidbody2D.Velocity = Vector2.Normalize(First.mRigidbody2D.Velocity) * 30;
            Host.Run(0.25f);
            Assert.Equal(speed, First.mRigidbody2D.Velocity.Length(), 3);
        }
        // A velocity of zero has no direction to scale, so the ball is sent straight up.
        First.mRigidbody2D.Velocity = default;
        First.SetSpeedUp(18);
        Assert.Equal(new(0, 18), First.mRigidbody2D.Velocity);
    }

    [Fact]
    public void ABallBetweenTwoBricksTurnsOutOfItsLoop()
    {
        Prepare("""
            . . 900 900 900 . . . . .
            . . . . . . . . . .
            . . 900 900 900 . . . . .
            """);
        // At the seam of two bricks, where each bounce touches both.
        Balls[0].Position = Grid.GetCell(new Point(3, 3)).CenterPos() + new Vector2(Field.itemWidth / 2, 0);
        First.ShootByDirection(Vector2.UnitY, 18);
        // Going straight up and down, the ball would bounce between the rows for good. It is
        // turned by 5 degrees at unchanged speed, which gives a sideways part of about 1.57.
        Assert.True(Host.RunUntil(() => First.mRigidbody2D.Velocity.X != 0, 1));
        Assert.Equal(18, First.mRigidbody2D.Velocity.Length(), 3);
        Assert.Equal(MathF.Sin(5 * MathF.PI / 180) * 18, MathF.Abs(First.mRigidbody2D.Velocity.X), 3);
        Assert.True(Host.RunUntil(() => First.CurState == Ball.BallState.Idle), "It never came home");
    }

    [Fact]
    public void APauseHoldsBallsWhereTheyAre()
    {
        Prepare(Open);
        First.ShootByDirection(Towards(80), 18);
        Host.Run(0.3f);
        var (at, velocity) = (Balls[0].Position, First.mRigidbody2D.Velocity);
        // Set twice on purpose: a second pause must not store the stopped velocity over the real
        // one, and a second release must not disturb the flight.
        Battle.IsPause = true;
        Battle.IsPause = true;
        Host.Run(1);
        Assert.Equal(at, Balls[0].Position);
        Battle.IsPause = false;
        Battle.IsPause = false;
        Assert.Equal(velocity, First.mRigidbody2D.Velocity);
        Assert.True(Host.RunUntil(() => First.CurState == Ball.BallState.Idle));
    }

    /// <summary>Balls are drawn a little ahead of where they are, and mustn't go on from there.</summary>
    [Fact]
    public void APauseChangesNoCourse()
    {
        Prepare(Open);
        Host.FrameTime = 1 / 60f;
        First.ShootByDirection(Towards(80), 18);
        Host.Step(5);
        var (from, velocity) = (Balls[0].Position, First.mRigidbody2D.Velocity);
        // Six pauses in a row, each followed by a single frame of flight. Were the ball to go on
        // from where it is drawn, the error would grow with each round, while only 0.001 is
        // allowed. At speed 18 a frame is worth 0.3.
        for (var frame = 1; frame <= 6; frame++)
        {
            Battle.IsPause = true;
            Host.Run(0.1f);
            Battle.IsPause = false;
            Host.Step();
            Assert.Equal(0, Vector2.Distance(from + velocity * frame / 60, Balls[0].Position), 0.001f);
        }
    }

    [Fact]
    public void ARecallBringsAllBallsHomeInTime()
    {
        Prepare(Open, 20);
        // Only ten of the twenty balls are shot; the others wait at the start position, and a
        // recall has to leave all of them there, idle.
        for (var i = 0; i < 10; i++)
            Balls[i].Need<Ball>().ShootByDirection(Towards(20 + 15 * i), 18);
        Host.Run(0.4f);
        Battle.ReycleAllBalls(true, 0.2f);
        // The recall was given 0.2 seconds, so this leaves a few frames to spare.
        Host.Run(0.26f);
        Assert.True(Battle is { shouldChangeToPlay: true, interRuptFire: true, recyle: true });
        Assert.All(Balls, ball => Assert.Equal((Battle.startPos, Ball.BallState.Idle), (ball.Position, ball.Need<Ball>().CurState)));
    }

    [Fact]
    public void AVolleyEndsOnAnyField()
    {
        // The seed decides both field and angle, so the number in the message is enough to repeat
        // a failure. Angles lie between 8 and 172 degrees, which keeps the shot from being nearly
        // level.
        for (var seed = 0; seed < 20; seed++)
        {
            var random = new Random(seed);
            Load(RandomField(random));
            Battle.ChangeToPlay();
            Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Play);
            Battle.doFire(Towards(8 + random.NextSingle() * 164));
            Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Fall, 120), $"Field {seed}");
            Assert.Equal(Balls.Count, Battle.fallBallCounter);
        }
    }

    [Fact]
    public void EverySkinHasItsBall()
    {
        Prepare(Open, 5);
        // Leaves out the first and the last value of the enum.
        foreach (var skin in Enum.GetValues<BallType>()[1..^1])
        {
            Battle.DoChangeBall(skin);
            Assert.Equal(skin.ToString(), BallManager.Instance.getBallStruct(skin).Name);
            // Five balls from the start, plus what the skin brings along; a skin without a data
            // entry brings none.
            Assert.Equal(5 + (DataHelper.GetBallVOByType(skin)?.exBallNum ?? 0), Balls.Count);
            Assert.Equal(Balls.Count, Battle.BallCount);
            First.ShootByDirection(Towards(70), 18);
            Balls[0].Need<BallTrail>().ShowTrail();
            Host.Run(0.1f);
        }
        Battle.ResetBalls();
        Assert.Empty(Balls);
        Assert.Empty(Errors);
    }
}
