/*
 * Throws balls at portals, guns, cans and turning bars and checks where they fly afterwards. Most
 * tests prepare a field, aim a ball at a unit with Throw, let Host run for a moment and read the
 * velocity through Course. Portals must first be paired with Link. Angles are in degrees, with 0
 * to the right and 90 upwards, and the bottom line of a drawing is row 2. Other tests let many
 * balls fly and only demand that none is caught.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

/// <summary>Portals, guns, cans and what else sends balls elsewhere.</summary>
public class RedirectorTests : FlightTest
{
    /// <summary>
    /// Starts the ball short of the unit's centre and heading for it. At speed 18 the usual 1.2
    /// units take about 0.07 s, so the short runs after a throw end just beyond the centre.
    /// </summary>
    static Ball Throw(int ball, CellUnit under, float degrees, float distance = 1.2f)
    {
        var way = Towards(degrees);
        Balls[ball].Position = under.CenterPos() - way * distance;
        Balls[ball].Need<Ball>().ShootByDirection(way, 18);
        return Balls[ball].Need<Ball>();
    }

    static Vector2 Course(Ball ball) => ball.mRigidbody2D.Velocity;

    /// <summary>
    /// The distance between the two vectors covers direction and speed at once.
    /// </summary>
    static void AssertNear(Vector2 wanted, Vector2 real, float distance = 0.001f) => Assert.InRange(Vector2.Distance(wanted, real), 0, distance);

    /// <summary>
    /// An address that no portal bears as its ID makes a portal without a partner.
    /// </summary>
    static void Link(params (CellUnit Unit, int Id, int To)[] portals)
    {
        foreach (var (unit, id, to) in portals)
        {
            unit.SetCellUnitValue(CellUnitDataType.ID, id);
            unit.SetCellUnitValue(CellUnitDataType.LINKID, to);
        }
    }

    [Fact]
    public void ABallComesOutWhereThePortalLeads()
    {
        Prepare("""
            . . . . . Portal:1:1 . .
            . . . . . . . .
            . Portal . . . . . Portal
            """, 3);
        var (entrance, exit) = (UnitAt(1, 2), UnitAt(5, 4));
        // The third leads nowhere.
        Link((entrance, 1, 2), (exit, 2, 1), (UnitAt(7, 2), 3, 9));
        var ball = Throw(0, entrance, 60);
        Assert.True(Host.RunUntil(() => ball.Node.Position.Y > exit.Node.Position.Y, 0.2f));
        // The portal moves the ball but keeps its direction and its speed.
        AssertNear(Towards(60) * 18, Course(ball));
        Assert.Equal((0.1f, 0.1f), (entrance.Get<Portal>()!.Glow.activeKeepTime, exit.Get<Portal>()!.Glow.activeKeepTime), new Near());
        Host.Run(0.2f);
        Assert.Equal(0, exit.Get<Portal>()!.Glow.activeKeepTime);

        // Exits, and portals whose partner isn't there, are only air.
        foreach (var (i, unit) in new[] { exit, UnitAt(7, 2) }.Index())
        {
            // Balls 1 and 2 are used, as ball 0 is still flying. In 0.1 s each covers 1.8 units
            // and ends 0.6 beyond the centre, still on its line if nothing moved it.
            ball = Throw(i + 1, unit, 80);
            Host.Run(0.1f);
            AssertNear(Towards(80), Vector2.Normalize(ball.Node.Position - unit.CenterPos()), 0.01f);
            AssertNear(Towards(80) * 18, Course(ball));
        }
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Counts two pairs as equal if their differences add up to less than 0.05, since the glow has
    /// already faded a little when it is read.
    /// </summary>
    sealed class Near : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.05f;

        /// <summary>
        /// Pairs that count as equal must not differ in hash, and with a tolerance only a constant
        /// ensures that.
        /// </summary>
        public int GetHashCode((float, float) pair) => 0;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void NoBallIsCaughtBetweenPortals(int statusOfUpper)
    {
        // Status 1 makes the upper portal an exit only, and 0 lets it lead back as well. The ball
        // has to get home in both cases.
        Prepare($"""
            . . . . Portal:1:{statusOfUpper} . .
            . . . . . . . .
            . . . . . . . .
            . . . . Portal . .
            """);
        Link((UnitAt(4, 5), 1, 2), (UnitAt(4, 2), 2, 1));
        // Down into the lower one, out of the upper one, and down again.
        var ball = Throw(0, UnitAt(4, 2), -90);
        Assert.True(Host.RunUntil(() => ball.CurState == Ball.BallState.Back, 10));
        Assert.Empty(Errors);
    }

    /// <summary>Each portal stands at a wall, so that a ball comes back to it and its way is a ring.</summary>
    [Theory]
    [InlineData(18)]
    [InlineData(36)]
    public void NoBallGoesRoundThroughPortalsForEver(float speed)
    {
        Prepare("""
            Portal:1:0 . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . . . Portal:1:0
            """, 24);
        var portals = (UnitAt(0, 5), UnitAt(9, 2));
        Link((portals.Item1, 1, 2), (portals.Item2, 2, 1));
        for (var i = 0; i < Balls.Count; i++)
        {
            // The first eight balls fly level to the right, in turn at the lower portal's height
            // and one unit above it. The others spread from 120.5 to 345.5 degrees, and the half
            // degree keeps them off exactly level or upright courses.
            var way = Towards(i * 15 + 0.5f);
            Balls[i].Position = new Vector2(0, portals.Item2.CenterPos().Y + i % 2);
            Balls[i].Need<Ball>().ShootByDirection(i < 8 ? Vector2.UnitX : way, speed);
        }
        Assert.True(Host.RunUntil(() => Balls.All(ball => ball.Need<Ball>().CurState == Ball.BallState.Idle), 40));
    }

    /// <summary>Fast balls cross it within one step, the more so where cells are small.</summary>
    [Theory]
    [InlineData(10, 54)]
    [InlineData(15, 36)]
    [InlineData(19, 18)]
    public void NoBallIsCaughtInACan(int columns, float speed)
    {
        var level = Level("RotationCan:10:1");
        // The drawing was laid out for another width, so the cell is worked out anew: column 4 of
        // row 6.
        level.list[0].CellIndex = 6 * columns + 4;
        (level.levelConfig!.Col, level.levelConfig.Row) = (columns, LevelMetrix.FindRowSizeByCol(columns));
        Prepare(level);
        // At speed 54 a ball covers 0.9 units in one such frame.
        Host.FrameTime = 1 / 60f;
        Balls[0].Zoom = Field.itemWidth / CellUnit.CellWidth;
        for (var i = 0; i < 100; i++)
        {
            // From all sides, and some only brush it.
            var way = Towards(i * 7.3f);
            // The start lies 1.2 to 1.8 units away and is shifted sideways by -0.5 to 0.5. As 7
            // and 11 share no factor, the pairs of distance and shift repeat only after 77 throws.
            Balls[0].Position = UnitAt(4, 6).CenterPos() - way * (1.2f + i % 7 * 0.1f) + new Vector2(-way.Y, way.X) * (i % 11 * 0.1f - 0.5f);
            Battle.hitBrickCount = 0;
            Balls[0].Need<Ball>().ShootByDirection(way, speed);
            Host.Run(0.3f);
            // A ball caught inside would go on hitting the can, so a few hits at most are allowed
            // in 0.3 s.
            Assert.InRange(Battle.hitBrickCount, 0, 3);
            Balls[0].Need<Ball>().ForceBack(Battle.startPos, 0, Ball.BallState.Idle);
            Host.Run(0.05f);
        }
    }

    [Theory]
    [InlineData(10, 1)]
    [InlineData(19, 2.5f)]
    public void AGunShootsEachBallUpwardsOnceAndGoesAfterTheVolley(int columns, float size)
    {
        var level = Level("MultiDirection MultiDirection");
        (level.list[0].CellIndex, level.list[1].CellIndex) = (6 * columns + 4, 2 * columns);
        level.levelConfig!.Col = columns;
        level.levelConfig.Row = columns == 19 ? 24 : 13;
        Prepare(level, 8);
        CellUnit[] guns = [UnitAt(4, 6), UnitAt(0, 2)];
        foreach (var node in Balls)
            node.Zoom = size;
        for (var i = 0; i < 8; i++)
        {
            // Eight throws, 45 degrees apart, reach the gun from all around. Each must add exactly
            // one hit and leave at the same speed, between 30 and 150 degrees.
            var ball = Throw(i, guns[0], 90 + i * 45);
            Host.Run(0.14f);
            Assert.Equal(i + 1, Battle.hitBrickCount);
            Assert.InRange(Course(ball).Length(), 17.99f, 18.01f);
            Assert.InRange(MathF.Atan2(Course(ball).Y, Course(ball).X) * 180 / MathF.PI, 29.9f, 150.1f);
            ball.ForceBack(Battle.startPos, 0, Ball.BallState.Idle);
        }
        // The end of the volley removes the gun that was hit. The other met no ball and has to
        // stay.
        foreach (var gun in guns)
            gun.Get<BrickBase>()!.DoEndWaitStatus();
        Assert.Equal([true, false], guns.Select(gun => gun.Get<BrickBase>()!.isDie));
        Assert.Empty(Errors);
    }

    [Fact]
    public void ARedirectorSendsEachBallOnceAVolley()
    {
        var level = Level(". . InvisibleRotation:1:30 . . InvisibleRotation:1:0 .");
        // The first unit gets a count of 2 and lasts for both volleys. The second has none and is
        // gone after the first, though no ball was aimed at it.
        level.list[0].list = [new(CellUnitDataType.INVISIBLE_COUNT, 2), new(CellUnitDataType.INVISIBLE_FALL, 1)];
        Prepare(level, 2);
        var (two, one) = (UnitAt(2, 2), UnitAt(5, 2));
        Assert.Equal((true, false), (two.ShowFall, one.ShowFall));
        for (var volley = 0; volley < 2; volley++)
        {
            foreach (var unit in Grid.unitList)
                unit.Get<BrickBase>()!.DoWaitEnter();
            // The same ball is thrown twice in a volley. The first time it is turned by 30 degrees
            // to 120, the second time it passes straight through at 90, and DoWaitEnter makes the
            // unit ready to send it again.
            foreach (var isSent in new[] { true, false })
            {
                var ball = Throw(0, two, 90);
                Host.Run(0.12f);
                AssertNear(Towards(isSent ? 120 : 90) * 18, Course(ball), 0.01f);
                ball.ForceBack(Battle.startPos, 0, Ball.BallState.Idle);
                Host.Run(0.1f);
            }
            // Works on a copy, because ending the volley can take units out of the list.
            foreach (var unit in Grid.unitList.ToArray())
                unit.Get<BrickBase>()!.DoEndWaitStatus();
            Assert.Equal(volley == 0 ? [two] : [], Grid.unitList);
        }
        Assert.Empty(Errors);
    }

    /// <summary>Or a redirector takes one for another, and lets it pass.</summary>
    [Fact]
    public void NoTwoBallsOfAVolleyHaveTheSameNumber()
    {
        Start("900 . . . .");
        // The first ones leave the row, and another one joins it.
        Battle.DoRoundAddBalls(5);
        Battle.DoRemoveRoundAddBalls();
        Battle.AddBallCount = 1;
        Battle.DoAddBalls();
        // Twenty balls, five more for the round, the same number taken away and one added for good
        // make 21. A number derived from the count of balls could repeat one still in use.
        Assert.Equal(21, Balls.Select(static ball => ball.Need<Ball>().Id).Distinct().Count());
    }

    [Fact]
    public void ACanShootsWhereItPointsAndIsABlockWhileFrozen()
    {
        Prepare(". . . . RotationCan:10:1 . . . . .");
        var can = UnitAt(4, 2).Get<RotationCan>()!;
        var brick = BrickAt(4, 2);
        var angle = can.Achtor.LocalAngle;
        Assert.InRange(angle, -100, -90);
        Host.Run(1);
        // The can turns by about 10 degrees a second, towards smaller angles.
        Assert.InRange(can.Achtor.LocalAngle, angle - 10.5f, angle - 9.5f);
        angle = can.Achtor.LocalAngle;
        var ball = Throw(0, UnitAt(4, 2), 90);
        Host.Run(0.14f);
        // At local angle 0 the can points up, hence the 90. The tolerance of 0.5 at speed 18 is
        // about 1.6 degrees, enough for the 1.4 that the can turns in 0.14 s.
        AssertNear(Towards(angle + 90) * 18, Course(ball), 0.5f);
        Assert.Equal(1, Battle.hitBrickCount);

        angle = can.Achtor.LocalAngle;
        UnitAt(4, 2).ChangeCellState(CellState.Ice);
        // The ice holds for two turns. In each the ball bounces straight back down, and the brick
        // loses no hits.
        for (var turn = 0; turn < 2; turn++)
        {
            ball.ForceBack(Battle.startPos, 0, Ball.BallState.Idle);
            Host.Run(0.1f);
            ball = Throw(0, UnitAt(4, 2), 90);
            Host.Run(0.1f);
            AssertNear(Towards(-90) * 18, Course(ball), 0.01f);
            Assert.Equal((10, 0f), (brick.hp, can.Achtor.LocalAngle));
            brick.DoBrickTurn();
        }
        // After the second turn the can has the angle it had before freezing, and balls can enter
        // it again.
        Assert.Equal(angle, can.Achtor.LocalAngle);
        Assert.True(can.collider2D.IsTrigger);
        Assert.Empty(Errors);
    }

    [Fact]
    public void BarsAndCrossesTurnWithTheirColliders()
    {
        Prepare("HorizontalRotation . CrossRotation");
        Assert.True(Grid.HaveMoveBrick());
        foreach (var column in new[] { 0, 2 })
        {
            var bar = UnitAt(column, 2).Get<RotaionBrick>()!;
            var before = bar.Sp.LocalAngle;
            Host.Run(1);
            // The bars turn by about 90 degrees a second, and the collider has to follow exactly
            // or balls would bounce off where no bar is seen.
            Assert.InRange(before - bar.Sp.LocalAngle, 89, 91);
            Assert.Equal(bar.Sp.LocalAngle, bar.collider.LocalAngle);
        }
        Grid.ClearAllUnits();
        // Clearing the units doesn't take the answer back.
        Assert.True(Grid.HaveMoveBrick());
    }
}
