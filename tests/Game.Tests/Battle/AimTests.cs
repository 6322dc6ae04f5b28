/*
 * Checks the aim line of a battle: which angles it allows, how it reacts to pointer and tutorial,
 * where it ends, and whether a ball really flies along it. Rows and Marks read the line back from
 * its active child nodes, so they show only what was drawn for the current frame. Show draws the
 * line for an angle, while other tests go through Host's pointer. The last test draws a line,
 * fires a ball with Shoot, and measures how far the dots and marks are from the bounces it logged.
 */
using System.Numerics;
using Xunit.Abstractions;

namespace BrickVolley.Tests.Battle;

public class AimTests(ITestOutputHelper output) : FlightTest
{
    AimLineController Aim => Battle.aimlineController;

    /// <summary>The rows of dots, from the ball on; where there is no room for dots, a row is empty.</summary>
    List<IReadOnlyList<Vector2>> Rows =>
        [.. Aim.Line.Node.Children.Where(child => child.Active).Select(child => child.Get<LineView>()?.Points).OfType<IReadOnlyList<Vector2>>()];

    /// <summary>
    /// Children without a LineView stand where the drawn ball would be at the end of a stretch.
    /// </summary>
    List<Vector2> Marks =>
        [.. Aim.Line.Node.Children.Where(child => child.Active && child.Get<LineView>() is null).Select(child => child.Position)];

    void Show(float degrees)
    {
        // The pointer is put 3 units from the start, so only the angle matters. The step after it
        // brings the line into the nodes that Rows and Marks read.
        Aim.DrawAimLine(Battle.startPos + Towards(degrees) * 3, Battle.startPos, Battle.curShootBallInfo);
        Host.Step();
    }

    [Theory]
    [InlineData(90, 90)]
    [InlineData(8, 8)]
    [InlineData(3, 8)]
    [InlineData(-15, 8)]
    [InlineData(-25, null)]
    [InlineData(-90, null)]
    [InlineData(-170, null)]
    [InlineData(-175, 172)]
    [InlineData(176, 172)]
    public void AimsAreKeptSteep(float pointer, int? aim)
    {
        // 3° and -15° are raised to the lower limit of 8°, and -175°, which is 185°, is brought
        // back to 172°. Between them, further down, there is no aim at all, and the direction is
        // zero. The degree handed out is always that of the pointer, not the limited one.
        var direction = AimLineController.checkCursorAngleInLimit(Towards(pointer), 8, 172, out var degree);
        Assert.Equal(pointer, degree, 2);
        if (aim is { } expected)
            Assert.Equal(expected, MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI, 2);
        else
            Assert.Equal(default, direction);
    }

    [Fact]
    public void TheLineShowsAsManyStretchesAsThePlayerHas()
    {
        Prepare("");
        Aim.PositionCount = 4;
        Show(20);
        // At 20° the ball goes from wall to wall, so the marks change sides at the same distance
        // from the middle.
        Assert.Equal([5.2f, -5.2f, 5.2f], Marks.Select(mark => MathF.Round(mark.X, 3)));
        Assert.Equal(4, Rows.Count);
        // Dots and ball keep apart.
        Assert.Equal(0.3f, Vector2.Distance(Rows[1][0], Marks[0]), 3);
        Assert.Equal(0.3f, Vector2.Distance(Rows[1][1], Marks[1]), 3);
        Assert.Equal(6.7f, Vector2.Distance(Rows[3][1], Marks[2]), 3);
        Aim.PositionCount = 1;
        Show(20);
        Assert.Equal((1, 1), (Rows.Count, Marks.Count));
        // The line lasts for one frame: a step without a new DrawAimLine clears it.
        Host.Step();
        Assert.Equal((0, 0), (Rows.Count, Marks.Count));
    }

    [Fact]
    public void TheLineFollowsThePointerAndLettingGoFires()
    {
        Start(". . . . . . . . . 900");
        // Puts the guide of the first level away, so that it plays no part here.
        Aim.ShowTutorail(2, Battle.startPos);
        Vector2 goal = new(3, 1), beside = new(3.01f, 1);
        // Ends straight below the start, where no aim is allowed, so letting go must not fire.
        Host.Drag(Pixel(goal), Pixel(Battle.startPos - new Vector2(0, 2)));
        Assert.Equal(BattleBase.BattleStates.Play, Battle.CurBattleState);
        // A press up here gives no aim either: the line has to be idle before the release, and the
        // battle stays in Play after it.
        Host.Press(Pixel(new(0, 9)));
        Host.Run(0.2f);
        Assert.True(Aim.Line.IsIdle, "The line promises a shot");
        Host.Release();
        Assert.Equal(BattleBase.BattleStates.Play, Battle.CurBattleState);

        Host.Press(Pixel(new(-2, -2)));
        Host.Move(Pixel(goal));
        // The direction runs from the ball's start to the pointer; where the press began does not
        // matter.
        Near(Vector2.Normalize(goal - Battle.startPos), Aim.ShootDirection);
        Near(Marks[0], Battle.startPos + Aim.ShootDirection * Vector2.Distance(Marks[0], Battle.startPos));
        Host.Run(0.1f);
        // A shift of just 0.01 after a rest must still turn the aim, or the shot would miss the
        // point last shown.
        Host.Move(Pixel(beside));
        Near(Vector2.Normalize(beside - Battle.startPos), Aim.ShootDirection);
        Assert.Equal(BattleBase.BattleStates.Play, Battle.CurBattleState);
        Host.Release();
        Assert.Equal(BattleBase.BattleStates.Wait, Battle.CurBattleState);
        // The shot takes exactly the direction shown last, and the line is gone with it.
        Assert.Equal(Aim.ShootDirection, Battle.fireV);
        Assert.Empty(Rows);
    }

    [Fact]
    public void TheFirstLevelShowsHowToAimAndAgainAfterAWrongTap()
    {
        Start(". . . . . . . . . 900");
        Assert.True(Aim is { IsInToturail: true, TipText.IsActive: true, aimGuide.IsActive: true, m_osselAni.IsActive: true });
        Host.Press(Pixel(new(1, 1)));
        Host.Run(0.2f);
        // Holding the press swaps the first hint for the paler one, while the guide stays until
        // the pointer reaches it.
        Assert.True(Aim is { IsInToturail: false, TipText.IsActive: false, m_osselAni.IsActive: false, TipTextWithAlpha.IsActive: true });
        Assert.True(Aim.aimGuide.IsActive);
        Host.Move(Pixel(Aim.aimGuide.Position));
        Assert.False(Aim.aimGuide.IsActive, "The player has found the way");
        // Letting go down here fires no shot, so the battle is still in Play for the tap that
        // follows.
        Host.Move(Pixel(new(0, -9)));
        Host.Release();

        // A short tap instead of a held press brings the tutorial back, and it fires nothing
        // either.
        Host.Click(Pixel(new(1, 1)));
        Assert.True(Aim.IsInToturail);
        Assert.Equal(BattleBase.BattleStates.Play, Battle.CurBattleState);
        Aim.ShowTutorail(2, Battle.startPos);
        Assert.False(Aim.IsInToturail || Aim.aimGuide.Active || Aim.TipTextWithAlpha.Node.Active);
    }

    /// <summary>Beyond it the line would show a way that no ball takes.</summary>
    [Theory]
    [InlineData("Portal:1:0 . . Portal:1:1", 0, true)]
    [InlineData("Portal:1:0 . . Portal:1:1", 3, false)]
    [InlineData("RotationCan", 0, true)]
    [InlineData("MultiDirection", 0, true)]
    [InlineData("InvisibleRotation", 0, true)]
    [InlineData("AddBall", 0, false)]
    [InlineData("LaserVertical", 0, false)]
    public void TheLineEndsAtWhateverCatchesTheBall(string row, int column, bool isCaught)
    {
        Prepare("900 900 900 900\n. . . .\n" + row);
        // Aims 0.1 beside the centre of the unit in the last row of the text, so the first mark
        // shows whether the line stops there or only near it.
        var goal = UnitAt(column, 2).CenterPos() + new Vector2(0.1f, 0);
        var way = Vector2.Normalize(goal - Battle.startPos);
        Aim.DrawAimLine(goal, Battle.startPos, Battle.curShootBallInfo);
        Host.Step();
        // A line that is caught has a single stretch; otherwise it goes on, and there is no mark
        // at the unit to check.
        Assert.Equal(isCaught, Rows.Count == 1);
        if (!isCaught)
            return;
        Assert.InRange(Vector2.Distance(Marks[0], goal), 0, 0.2f);
        Near(way, Vector2.Normalize(Marks[0] - Battle.startPos));
    }

    static Vector2 Pixel(Vector2 world) => Battle.BattleCamera.ToScreen(world);

    static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1e-3f, $"{expected} expected, but {actual}");

    /// <summary>Set AIM_FIELDS to 1000 for the long run.</summary>
    [Fact]
    public void TheFirstBallGoesJustWhereTheLineShows()
    {
        var fields = int.Parse(Environment.GetEnvironmentVariable("AIM_FIELDS") ?? "20");
        var (worst, bounces) = (0f, 0);
        for (var seed = 0; seed < fields; seed++)
        {
            // The seed is the number of the field, so a failure can be repeated from its message.
            var random = new Random(seed);
            Prepare(RandomField(random));
            RockOutline.Rebuild(Battle.EdgeColliderContainer);
            Aim.PositionCount = 5;
            // The second shot starts where the first one landed.
            for (var shot = 0; shot < 2; shot++)
            {
                // From 8° to just under 172°, all within the limits, so the ball is fired at the
                // angle asked for.
                var degrees = 8 + random.NextSingle() * 164;
                Show(degrees);
                // Taken before Shoot, because its steps clear the line and the start moves to
                // where the ball lands.
                var (rows, marks, start) = (Rows, Marks, Battle.startPos);
                // With the start in front, stretch i runs from flown[i] to flown[i + 1], which
                // takes at least one bounce for each row.
                List<Vector2> flown = [start, .. Shoot(rows.Count)];
                // A dot is measured against its own stretch, a mark against the nearest of the
                // bounces that the rows cover.
                var distances = rows.SelectMany((row, i) => row.Select(dot => DistanceToStretch(dot, flown[i], flown[i + 1])))
                    .Concat(marks.Select(mark => flown.Skip(1).Take(rows.Count).Min(bounce => Vector2.Distance(mark, bounce))));
                worst = Math.Max(worst, distances.Max());
                // The worst distance is kept over all fields and must stay below a tenth of a
                // cell's width.
                Assert.True(worst < Field.itemWidth / 10, $"Field {seed}, shot {shot} at {degrees}°: {worst} off");
                bounces += marks.Count;
            }
        }
        output.WriteLine($"{fields} fields, {bounces} bounces, at worst {worst} off");
    }

    /// <summary>Where the ball really bounces; it ends where the next volley starts.</summary>
    List<Vector2> Shoot(int bounces)
    {
        var ball = Balls[0].Need<Ball>();
        var log = Balls[0].Add(new Log());
        // Cleared first, or the landing of an earlier shot would end the wait below at once.
        Battle.isSetFallPos = false;
        ball.ShootByDirection(Aim.ShootDirection, Battle.curShootBallInfo.speed);
        // Waits for enough bounces together with the landing, or for a ball that is idle again;
        // reaching neither fails the test.
        Assert.True(Host.RunUntil(() => log.Middles.Count >= bounces && Battle.isSetFallPos || ball.CurState == Ball.BallState.Idle, 300));
        // Removed before the ball is put back, so that only the flight itself is in the log.
        log.Destroy();
        // The ball is moved to where it landed, and the next line is drawn from there.
        Battle.startPos = Battle.fallPos;
        ball.ForceBack(Battle.startPos, 0, Ball.BallState.Idle);
        Host.Step(2);
        return log.Middles;
    }

    static float DistanceToStretch(Vector2 point, Vector2 from, Vector2 to)
    {
        var way = to - from;
        // Places the point along the stretch, from 0 to 1, and holds it at the ends: from (0, 0)
        // to (4, 0), the point (5, 0) gives 20 / 16 = 1.25, cut to 1, and so a distance of 1. The
        // two ends must differ, as their distance is the divisor.
        var share = Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + way * share);
    }
}
