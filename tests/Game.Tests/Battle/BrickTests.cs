/*
 * Checks what a hit does to a brick: how much of it counts, when it counts, and what the battle
 * and the player notice of it. CaculateReduceHp gives the loss for a harm type, ReduceHp strikes
 * at once, and ReduceHpDelay announces a hit in willReduceHp until it lands. The tests mostly call
 * these on a level that is only loaded, where the first word of the lowest line is the brick at
 * column 0, row 2. Time passes only when a test runs the host, so delayed hits can be looked at
 * before and after they land.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

public class BrickTests : BattleTest
{
    /// <summary>
    /// Kind, harm, strength and the loss expected. A loss may be all of the strength, nothing, a
    /// single piece (40 becomes 1 for Wood3) or far more (5 becomes 99999 for the big bomb).
    /// </summary>
    [Theory]
    [InlineData("Normal", HarmType.Ball, 1, 1)]
    [InlineData("Normal", HarmType.BigBomb, 5, 99999)]
    [InlineData("Campass", HarmType.Ball, 1, 0)]
    [InlineData("Campass", HarmType.Laser, 5, 5)]
    [InlineData("Wood3", HarmType.Bomb, 40, 1)]
    [InlineData("Cage", HarmType.Missile, 40, 40)]
    [InlineData("Cage", HarmType.Item, 40, 0)]
    [InlineData("TrafficLight2x1", HarmType.Bomb, 40, 1)]
    public void AHitTakesWhatTheKindAllows(string kind, HarmType type, int strength, int taken)
    {
        Load(Level(kind + ":50"));
        Assert.Equal(taken, BrickAt(0, 2).CaculateReduceHp(strength, type));
    }

    [Fact]
    public void AnImmuneBrickStillLosesWhatComesPieceByPiece()
    {
        // Nine hits on immune bricks: the washer loses one, the plain brick none.
        Load(Level("Washer:5 . Normal:5"));
        BrickAt(0, 2).NoEnemy = BrickAt(2, 2).NoEnemy = true;
        Assert.Equal((1, 0), (BrickAt(0, 2).CaculateReduceHp(9, HarmType.Laser), BrickAt(2, 2).CaculateReduceHp(9, HarmType.Laser)));
    }

    /// <summary>For good players a level may multiply a brick's hits by ten.</summary>
    [Fact]
    public void NoBrickOutlivesWhatSurelyKills()
    {
        // Taking off the usual 99999 would leave 899991, so this harm has to kill whatever the
        // number is.
        Load(Level("Normal:999990"));
        BrickAt(0, 2).ReduceHp(1, HarmType.BigBomb, true);
        Assert.True(BrickAt(0, 2).isDie);
    }

    [Fact]
    public void ABallHurtsWhatItTouchesAndABrickDiesOnce()
    {
        Load(Level("2 9"));
        var brick = BrickAt(0, 2);
        // From 2 below, the ball reaches the brick well within 0.15 seconds. It is then removed,
        // so that it can't come back for a second hit.
        Throw(brick.CenterPos() - new Vector2(0, 2), new(0, 18));
        Host.Run(0.15f);
        World.Find("ball")!.DestroyNow();
        Assert.Equal((1, 1), (brick.hp, Battle.hitBrickCount));
        Throw(brick.CenterPos() - new Vector2(0, 2), new(0, 18));
        Host.Run(0.2f);
        Assert.True(brick.isDie);
        // The brick is dead but not yet cleared away, and another hit in that time must not count
        // it again.
        brick.ReduceHp(5, HarmType.Bomb, true);
        // The battle waits for one dying brick. After 0.6 seconds the wait is over, the brick has
        // left the grid, and only the one with 9 remains.
        Assert.Equal((1, 1, true), (Battle.killBrickCount, Battle.WaitStatusWaitCounter, Battle.KilledBrick));
        Host.Run(0.6f);
        Assert.Equal((1, 0, 1), (Grid.GetAllBrickCount(), Battle.WaitStatusWaitCounter, Battle.RemoveBrickCount));
        Assert.False(brick.Node.IsActive);
    }

    /// <summary>Nobody else aims at a brick that is as good as dead, but at one that lives on.</summary>
    [Fact]
    public void AnAnnouncedHitIsForgottenOnceItHasLanded()
    {
        Start("9 900");
        var brick = BrickAt(0, 2);
        brick.ReduceHpDelay(8, HarmType.Missile, 0.2f);
        Assert.Equal((9, 8), (brick.hp, brick.willReduceHp));
        Host.Run(0.3f);
        Assert.Equal((1, 0, true), (brick.hp, brick.willReduceHp, brick.ShouldBeTarget));
    }

    [Fact]
    public void BricksOfAGroupShareTheirColours()
    {
        Load(Level("""
            100 41 10 Normal2x2:20
            """));
        Assert.Equal([4, 2, 0, 1], Grid.unitList.Select(unit => unit.Get<BrickBase>()!.curColorIndex));
        // Leaves 10 of the 100 hits, as many as the third brick has, and the picture has to
        // follow.
        BrickAt(0, 2).ReduceHp(90, HarmType.Bomb, true);
        Assert.Equal("brick_yellow_1x1", BrickAt(0, 2).Sp!.Sprite!.Name);
    }

    /// <summary>Missiles look for somebody else as long as a brick is as good as dead, and no longer.</summary>
    [Fact]
    public void AnAnnouncedHitCountsUntilItLands()
    {
        Load(Level("10 Switch:10"));
        var (plain, changing) = (BrickAt(0, 2), BrickAt(1, 2));
        // The announced 6 and 3 add up to 9 of 10 hits, so the brick would live and stays a
        // target. The bomb's 9 brings the sum to 18, and the other brick's 10 are all spoken for,
        // so neither is one any longer.
        plain.ReduceHpDelay(6, HarmType.Missile, 0.2f);
        plain.ReduceHpDelay(3, HarmType.Missile, 0.4f);
        Assert.True(plain.ShouldBeTarget);
        plain.ReduceHpDelay(9, HarmType.Bomb, 0.1f);
        changing.ReduceHpDelay(10, HarmType.Bomb, 0.2f);
        Assert.False(plain.ShouldBeTarget || changing.ShouldBeTarget);
        // Nothing gets through any more.
        changing.BombT = plain.BombT = false;
        // Long enough for the last missile at 0.4 seconds. The missiles take 9, the bombs nothing,
        // yet the bombs' share has to leave willReduceHp too, or the bricks would never be aimed
        // at again.
        Host.Run(0.5f);
        Assert.Equal((1, 0, 10, 0), (plain.hp, plain.willReduceHp, changing.hp, changing.willReduceHp));
        Assert.True(plain.ShouldBeTarget && changing.ShouldBeTarget);
    }

    [Fact]
    public void OnlyPropsHurtAFrozenBrick()
    {
        Load(Level("Bubble:50"));
        var brick = BrickAt(0, 2);
        // Switched off before the ice comes, to show that thawing brings back the brick's own
        // settings and doesn't simply allow everything.
        brick.LaserT = false;
        UnitAt(0, 2).ChangeCellState(CellState.Ice);
        // Freezing a frozen brick must not store the frozen limits as its own, or it would stay
        // closed after the thaw.
        UnitAt(0, 2).ChangeCellState(CellState.Ice);
        Assert.Equal((0, 0, 7), (brick.CaculateReduceHp(1, HarmType.Ball), brick.CaculateReduceHp(1, HarmType.Bomb), brick.CaculateReduceHp(7, HarmType.Item)));
        Assert.False(brick.ShouldBeTarget);
        UnitAt(0, 2).ChangeCellState(CellState.Normal);
        Assert.Equal((1, 0), (brick.CaculateReduceHp(1, HarmType.Ball), brick.CaculateReduceHp(1, HarmType.Laser)));
    }

    [Fact]
    public void ACollectedBrickCountsWhenItsTrailLands()
    {
        // Two are asked for and one is there, so collecting it leaves one to go. The count still
        // stands at nothing after 0.27 seconds and changes by 0.33.
        Load(Level("Coke:1 5", (WinConditonType.Coke, 2)));
        Battle.winConditionList[0] = new(WinConditonType.Coke, 2);
        BrickAt(0, 2).ReduceHp(1, HarmType.Ball, true);
        Host.Run(0.27f);
        Assert.Equal(0, Battle.GetCollectCount(WinConditonType.Coke));
        Host.Run(0.06f);
        Assert.Equal(1, Battle.GetLeftCollectCount(WinConditonType.Coke));
        Assert.True(Battle.WaitStatusWaitCounter > 0);
    }

    /// <summary>Whatever takes many hits, the player sees each of them.</summary>
    [Theory]
    [InlineData("Normal:9")]
    [InlineData("TrafficLight3x1:5")]
    [InlineData("TrafficLight1x2:20")]
    [InlineData("Washer:40")]
    [InlineData("Toast:999")]
    [InlineData("Wood3:3")]
    public void EachHitChangesWhatOneSees(string brick)
    {
        Load(Level(brick));
        Host.Run(0.5f);
        var looks = new List<string> { Look() };
        for (var hit = 0; hit < 2; hit++)
        {
            BrickAt(0, 2).ReduceHp(1, HarmType.Ball, true);
            Host.Run(0.5f);
            looks.Add(Look());
        }
        // Holds only if the three looks all differ. Each brick has at least 3 hits, so it still
        // stands after two.
        Assert.Equal(looks.Distinct(), looks);

        // Joins the texts and picture names below the brick; a part that is neither adds an empty
        // word.
        string Look() => string.Join(' ', UnitAt(0, 2).Node.GetAllBelow<Drawable>().Select(static part => part is WorldText text ? text.Text : (part as SpriteView)?.Sprite?.Name));
    }
}
