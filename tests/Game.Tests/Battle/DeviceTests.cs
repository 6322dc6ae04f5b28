/*
 * Sets off devices that hurt other bricks, and checks whom they reach, when, and how much they
 * take. A test draws a level, kills or hits the device, lets time run and reads the hit points
 * left, often just before and just after the harm is due. While an effect is under way
 * WaitStatusWaitCounter stays above zero, which keeps the battle from going on, and it has to be
 * back at zero in the end. Ice and the pooled bullets are tested here as well, the latter through
 * GameEffectManager without a device.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

/// <summary>Bombs, lasers, lightning, rockets and what freezes.</summary>
public class DeviceTests : BattleTest
{
    /// <summary>
    /// Hit points by column. An empty cell gives 0, just like a brick that has died.
    /// </summary>
    static int[] Row(int row) => [.. Enumerable.Range(0, 10).Select(column => Grid.GetCell(new Point(column, row)).Unit?.Get<BrickBase>()!.hp ?? 0)];

    /// <summary>
    /// Counts each unit once, however many cells it covers.
    /// </summary>
    static int Total() => Grid.unitList.Sum(unit => unit.Get<BrickBase>()!.hp);

    /// <summary>
    /// More than any device here has, so one call is enough.
    /// </summary>
    static void Kill(BrickBase brick) => brick.ReduceHpWithOutCheck(9999);

    [Fact]
    public void ALineBombTakesItsLineUpToTheClay()
    {
        Load(Level("""
            6 6 6 6 6 6 6 6 6 6
            5 5 Clay:5 HorizontalBomb:1 5 5 VerticalBomb:1 5 5 5
            4 4 4 4 4 4 4 4 4 4
            """));
        var clay = UnitAt(2, 3).Get<Clay>()!;
        Kill(BrickAt(3, 3));
        // The bomb itself is gone, but its beam hasn't done its harm yet. The clay already shows
        // one of its four effects, for the side that was struck.
        Host.Run(0.35f);
        Assert.Equal([false, true, false, false], clay.Effects.Select(effect => effect.Active));
        Assert.Equal([5, 5, 5, 0, 5, 5, 1, 5, 5, 5], Row(3));
        // The clay dies of the beam but stops it: columns 0 and 1 keep their 5 hits.
        Host.Run(0.1f);
        Assert.Equal([5, 5, 0, 0, 0, 0, 0, 0, 0, 0], Row(3));
        Assert.Equal([4, 4, 4, 4, 4, 4, 4, 4, 4, 4], Row(2));
        // The second bomb died of the first.
        Host.Run(0.45f);
        Assert.Equal([4, 4, 4, 4, 4, 4, 0, 4, 4, 4], Row(2));
        Assert.Equal([6, 6, 6, 6, 6, 6, 0, 6, 6, 6], Row(4));
        // The field looks finished, but the battle must wait until the effects have run out.
        Assert.True(Battle.WaitStatusWaitCounter > 0);
        Host.Run(1.1f);
        Assert.Equal(0, Battle.WaitStatusWaitCounter);
        Assert.Empty(Errors);
    }

    [Fact]
    public void BeamsEndAtClayOrJustInsideTheField()
    {
        // The beam to the left ends at the near edge of the clay, two cells from the wall, and the
        // one going up at the lower edge of the clay above. To the right and down nothing stands
        // in the way, so those end 0.1 inside the field.
        Load(Level("""
            . . . . Clay .
            5 Clay . . LaserCross
            """));
        var field = Field.BattleRect.ToRect();
        var laser = UnitAt(4, 2);
        var middle = laser.CenterPos();
        (Direction, Vector2)[] ends =
        [
            (Direction.Left, middle with { X = field.Min.X + 2 * Field.itemWidth }), (Direction.Right, middle with { X = field.Max.X - 0.1f }),
            (Direction.Up, middle + new Vector2(0, Field.itemWidth / 2)), (Direction.Down, middle with { Y = field.Min.Y + 0.1f }),
        ];
        foreach (var (way, end) in ends)
            Assert.InRange(Vector2.Distance(end, Beam.End(laser, way, 0.1f)), 0, 1e-4f);
    }

    [Fact]
    public void ALargeBombTakesTheWholeField()
    {
        Load(Level("""
            9 Clay:9 . .
            9 Clay:9 Bomb2x2:2 . 9
            """));
        var bomb = UnitAt(2, 2).Get<Bomb>()!;
        // The bomb has two hits. The ball takes the first, which only makes it flash for a moment.
        Throw(bomb.Get<BrickBase>()!.CenterPos() - new Vector2(0, 2.5f), new(0, 18));
        Assert.True(Host.RunUntil(() => bomb.HitEffect!.Active, 1));
        Host.Run(0.15f);
        Assert.Equal((false, 1), (bomb.HitEffect!.Active, BrickAt(2, 2).hp));
        Kill(BrickAt(2, 2));
        // No time has passed since the kill, so the whole field is hurt at once, and clay gives no
        // shelter from it. The camera shakes from the next step on.
        Assert.Equal(0, Total());
        Host.Step();
        Assert.NotEqual(default, Battle.BattleCamera.Offset);
    }

    [Fact]
    public void ALaserHurtsItsLinesWithEveryBallAndIsGoneAfterTheVolley()
    {
        // The cross in column 4 gets hit by the volley, the one in column 9 doesn't. Clay stands
        // between the first cross and the brick in column 7.
        Start("""
            900 900 900 900 900 900 900 900 900 900
            900 . . . LaserCross . Clay:900 900 . LaserCross
            . . . . . . . . . .
            """);
        Shoot(100);
        // The rows have fallen.
        var balls = Battle.BallCount;
        // The cross that fired is gone, the one that no ball touched keeps its 10 hits.
        Assert.Equal(0, Row(2)[4]);
        Assert.Equal(10, Row(2)[9]);
        // Each ball sets the laser off once or twice, on its way up and perhaps on its way down.
        // The clay loses as much as the brick at the other end, and the brick behind it nothing.
        var hits = 900 - Row(2)[0];
        Assert.InRange(hits, balls, 2 * balls);
        Assert.Equal((900 - hits, 900), (Row(2)[6], Row(2)[7]));
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhatBallsFlyThroughSurvivesBeamsAndBolts()
    {
        var row = "LaserHorizontal:1 AddBall:1 RotationCan:1 MultiDirection:1 Portal:1 LaserCross:1 LaserVertical:1 50 LaserHorizontal:1";
        Start(row);
        foreach (var harm in new[] { HarmType.Laser, HarmType.Bomb })
            Field.DoHurtHorizontal(1, Grid.GetCell(new Point(9, 2)), null, harm, 0);
        // Two sweeps of the row take one each from the plain brick, 50 down to 48, and leave the
        // eight others at 1. The target is drawn at random, hence twenty tries below.
        Assert.Equal((8, 48), (Row(2).Count(hits => hits == 1), Row(2)[7]));
        // Lightning finds the one thing that it can hurt.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(UnitAt(7, 2), Field.GetRandomTarget()));
    }

    [Fact]
    public void ACalledHomeBallFiresNoLaser()
    {
        Start("LaserCross 900 900 900 900 900 900 900 900 900");
        var ball = Battle.BallShootPosT[0].Need<Ball>();
        // From 0.7 below the centre the ball moves 0.72 in 0.04 seconds, so it is right at the
        // laser when it is called home. On its way back it must not set the laser off.
        ball.Node.Position = BrickAt(0, 2).CenterPos() - new Vector2(0, 0.7f);
        ball.ShootByDirection(Vector2.UnitY, 18);
        Host.Run(0.04f);
        ball.ForceBack(Battle.startPos, 0.2f, Ball.BallState.Idle);
        Host.Run(0.3f);
        Assert.Equal((900, false), (Row(2)[1], UnitAt(0, 2).Get<Laser>()!.isWork));
    }

    [Fact]
    public void LightningPassesOnEveryHit()
    {
        Load(Level("50 50 Lighting:50 50 50"));
        var middle = BrickAt(2, 2).CenterPos();
        // A hit during a pause costs nothing. Without one, the ball takes 1 of the 250 at once,
        // and the bolt takes another from some brick within the next 0.6 seconds.
        foreach (var isPaused in new[] { true, false })
        {
            Battle.IsPause = isPaused;
            Throw(middle - new Vector2(0, 2), new(0, 18));
            Host.Run(0.15f);
            World.Find("ball")!.DestroyNow();
            Assert.Equal(isPaused ? 250 : 249, Total());
            Host.Run(0.6f);
        }
        Assert.Equal(248, Total());
        // 49 after the ball's hit, or 48 if the bolt chose the lightning brick itself.
        Assert.True(BrickAt(2, 2).hp is 48 or 49);
    }

    [Fact]
    public void EachRocketFindsATargetOfItsOwn()
    {
        Load(Level("""
            Missile:1 . Wood1:1 . 50
            Missile:1 . 50 . Balloon
            """));
        // Frozen ones fire too.
        UnitAt(0, 2).ChangeCellState(CellState.Ice);
        var wood = BrickAt(2, 3);
        Kill(BrickAt(0, 3));
        // The first rocket has announced its hit before it arrives, so the second one has to look
        // elsewhere.
        Assert.False(wood.ShouldBeTarget);
        Kill(BrickAt(0, 2));
        Host.Run(1.4f);
        // Nothing has landed after 1.4 seconds. By 1.55 both rockets have, on different bricks,
        // and each kills its target, even one with 50 hits.
        Assert.Equal((1, 50, 50), (wood.hp, BrickAt(2, 2).hp, BrickAt(4, 3).hp));
        Host.Run(0.15f);
        Assert.Equal((0, 0, 50), (wood.hp, BrickAt(2, 2).hp, BrickAt(4, 3).hp));
        Assert.True(Battle.WaitStatusWaitCounter >= 2);
        Host.Run(1);
        Assert.Equal(0, Battle.WaitStatusWaitCounter);
        Assert.Empty(Errors);
    }

    [Fact]
    public void WithNothingToHitARocketOnlyFlies()
    {
        Load(Level("Missile:1 Balloon"));
        Kill(BrickAt(0, 2));
        Host.Run(1.6f);
        // A balloon is no target for a rocket, so it keeps its 10 hits, while the battle still
        // waits for the flight to end.
        Assert.Equal((10, 1), (BrickAt(1, 2).hp, Battle.WaitStatusWaitCounter));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// No rocket, the last one, a few, and more than there are lamps or rounds.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(200)]
    public void ALauncherFiresWhatItHoldsAndDiesWithTheLast(int rockets)
    {
        Load(Level($"""
            9999 9999 9999 9999
            . . . .
            MissileLauncher2x2:30:{rockets} . 50 50
            """));
        var launcher = UnitAt(0, 2).Get<MissileLaucher>()!;
        var brick = BrickAt(0, 2);
        Host.Step(3);
        // One lamp for each rocket left, six at most.
        Assert.Equal(Math.Min(rockets, 6), launcher.Lights.Count(light => light.Active));
        var rounds = 0;
        // A blow of 100 on 30 hits doesn't kill a loaded launcher: it spends a rocket and stands
        // there with 30 again in the next round. With 3 rockets the lamps go 2, 1, 0. The limit of
        // four rounds ends the case with 200.
        for (; !brick.isDie && rounds < 4; rounds++)
        {
            Assert.Equal(30, brick.hp);
            brick.ReduceHp(100, HarmType.Bomb, true);
            Assert.Equal(Math.Clamp(rockets - rounds - 1, 0, 6), launcher.Lights.Count(light => light.Active));
            // While it fires, nothing hurts it.
            Assert.Equal(rockets > 0 ? 0 : 5, brick.CaculateReduceHp(5, HarmType.Ball));
            // At 1.9 seconds a launcher that fired is still there, even after its last rocket; 0.2
            // seconds later that one must be dead. An empty launcher dies at once.
            Host.Run(1.9f);
            Assert.Equal(rockets == 0, brick.isDie);
            Host.Run(0.2f);
        }
        // No rockets and one rocket both make one round, 3 make three, and 200 stop at the limit.
        Assert.Equal(Math.Clamp(rockets, 1, 4), rounds);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ALaunchersRocketStrikesBeforeTheRowsFall()
    {
        Start("MissileLauncher2x2:30:2 . . 50");
        var target = BrickAt(3, 2);
        Battle.doFire(Vector2.UnitY);
        // The rocket starts while the volley is out, and the recall then ends the volley early.
        // The battle has to wait for the rocket, or the rows would move before it strikes.
        BrickAt(0, 2).ReduceHp(100, HarmType.Ball, true);
        Battle.ReycleAllBalls(true, 0.1f);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Fall, 5));
        Assert.Equal(0, target.hp);
    }

    [Theory]
    [InlineData("Orange")]
    [InlineData("HorizontalBomb")]
    [InlineData("Missile")]
    public void IceLastsForTwoTurns(string kind)
    {
        Load(Level(kind));
        var unit = UnitAt(0, 2);
        var frozen = unit.Get<Freezable>()!;
        var look = frozen.sp.Sprite;
        unit.ChangeCellState(CellState.Ice);
        Assert.Equal((frozen.IceSprite, false), (frozen.sp.Sprite, frozen.NumberText!.Node.Active));
        unit.Get<BrickBase>()!.DoBrickTurn();
        // Freezing it again after one turn doesn't start the two turns anew: the next turn still
        // thaws it.
        unit.ChangeCellState(CellState.Ice);
        Assert.True(frozen.isIce);
        unit.Get<BrickBase>()!.DoBrickTurn();
        Assert.Equal((look, true, false), (frozen.sp.Sprite, frozen.NumberText.Node.Active, frozen.isIce));
        // A bomb also gets its second picture back and hides what covers it in the ice.
        if (frozen is Bomb bomb)
            Assert.Equal((true, false), (bomb.spSecond!.Node.Active, bomb.stateCloseList[0].Active));
    }

    [Fact]
    public void BulletsFlyToTheirTargetAndBackToThePool()
    {
        Load(Level("5"));
        var target = new Vector2(3, 4);
        // The second round is for a bullet that has been used before: it has to start at full size
        // again, although the first flight shrank it to between 0.6 and 0.8.
        for (var round = 0; round < 2; round++)
        {
            GameEffectManager.instance.ShootRocket(default, target, 1.5f);
            var rocket = World.Find<RocketBullet>()!;
            Assert.Equal(1, rocket.Node.Zoom);
            // Just short of the 1.5 seconds of flight; the next run goes just past them, to catch
            // the explosion at the target.
            Host.Run(1.45f);
            Assert.True(rocket.Picture.Active);
            Assert.InRange(rocket.Node.Zoom, 0.6f, 0.8f);
            Host.Run(0.15f);
            Assert.True(rocket.explosionEffect!.Active);
            Assert.InRange(Vector2.Distance(rocket.Node.Position, target), 0, 0.3f);
            Host.Run(0.7f);
            Assert.False(rocket.Node.IsActive);
        }

        // What follows something bursts at once when that is gone.
        var prey = World.Scene.Add(new Node("prey") { LocalPosition = new(0, 4) });
        GameEffectManager.instance.ShootSnow(default, prey, 0.5f, default);
        var snow = World.Find<BubbleBullet>()!;
        // Half of the flight time, so the snow is about halfway to the prey at height 4.
        Host.Run(0.25f);
        Assert.InRange(snow.Node.Position.Y, 1.5f, 2.5f);
        prey.DestroyNow();
        Host.Step(2);
        Assert.True(snow.explosionEffect!.Active);

        foreach (var key in new[] { "orange_juice_bullet", "bomb_bullet", "bubble" })
            GameEffectManager.instance.ShootOrangeJuice(default, target, 0.5f, key);
        // Covers half a second of flight and the explosion, after which no bullet may be left in
        // the world.
        Host.Run(1.5f);
        Assert.Empty(World.Root.GetAllBelow<Bullet>());
        Assert.Empty(Errors);
    }
}
