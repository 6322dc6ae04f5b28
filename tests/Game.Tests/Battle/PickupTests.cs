/*
 * Checks what pickups and special small bricks do to the volley, the score and the turn, and that
 * an undo restores them. Longer tests fire real balls with doFire and wait for a battle state with
 * RunUntil; shorter ones call ReduceHp on a brick and read the result. An undo is complete only
 * when the state is Play again, so the tests wait for that before they compare anything.
 */
using static BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>Extra balls, and small kinds that do something when they are hit or die.</summary>
public class PickupTests : BattleTest
{
    [Fact]
    public void BallsOnTheFieldJoinAfterTheVolley()
    {
        Start("""
            900 900 900 900 900 900 900 900 900 900
            . . . . . . . . . .
            . . . . . . . . . .
            . . . AddBall AddBall AddBall . . . .
            . . . . . . . . . .
            """);
        var balls = Battle.BallCount;
        Battle.doFire(new(-0.05f, 1));
        Assert.True(Host.RunUntil(() => Battle.AddBallCount > 0, 3));
        Host.Run(0.5f);
        // Depends on the bounces, so only the range is fixed. Each pickup leaves the grid at once:
        // of 13 units, 13 less the picked ones remain.
        var picked = Battle.AddBallCount;
        Assert.InRange(picked, 1, 3);
        Assert.Equal(13 - picked, Grid.GetAllBrickCount());
        Assert.True(Host.RunUntil(() => Battle.BallCount > balls, 60));
        // Counted anew, since the balls may have met more pickups since the first look. BallCount
        // grows only after the volley; until then AddBallCount holds the number.
        picked = Battle.BallCount - balls;
        Assert.Equal(picked, World.Scene.Tree(withInactive: false).Count(node => node.Name == "add_white_ball"));
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == Play, 5));
        Host.Run(1);
        // The white balls that stood for the new ones are gone by now, and the launcher holds a
        // ball for each one counted.
        Assert.Equal((balls + picked, balls + picked, 0), (Battle.BallCount, Battle.BallShootPosT.ChildCount,
            World.Scene.Tree(withInactive: false).Count(node => node.Name == "add_white_ball")));
        // The nodes of the picked units must be gone too, not just their entries in the grid.
        Assert.Equal(13 - picked, Grid.UnitsContainer.ChildCount);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AnUndoPutsAnExtraBallBack()
    {
        Start("""
            900 900 900 900 900 900 900 900 900 900
            . . . . AddBall AddBall . . . .
            """);
        var balls = Battle.BallCount;
        Battle.doFire(new(0.01f, 1));
        // Both pickups have to be taken before the undo, or it would have less to put back.
        Assert.True(Host.RunUntil(() => Battle.AddBallCount == 2, 5));
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == Play, 3));
        // Ten bricks and two pickups. Only active nodes are counted, so one that is merely
        // switched off would be missed here.
        Assert.Equal((balls, 0, 12, 12), (Battle.BallCount, Battle.AddBallCount, Grid.unitList.Count, Grid.UnitsContainer.Children.Count(node => node.Active)));
        Assert.True(UnitAt(4, 2).Get<AddBall>()!.isActive);
        Assert.Empty(Errors);
    }

    /// <summary>After each volley, and each that was taken back on its way, the field is what it was or goes on.</summary>
    [Fact]
    public void AFieldOfManyKindsLivesThroughVolleysAndUndos()
    {
        Start("""
            90 Coke:9 FakeCoke:9 Wood3:3 Wood2:2 Cage 90 90 90 Campass:9:1
            Switch:9:1 InvsibleSwich:9:0 Bubble:9 . Portal:1:1 . RotationCan:9:2 Balloon . Cloud:9
            90 90 AddBall 90 HorizontalRotation 90 CrossRotation 90 AddBall 90
            . . . . . . . . . .
            . Cloud:9 . MultiDirection . . . . Portal .
            . . . . . . . . . .
            . . . . . . . . . .
            """);
        // Joins the two portals: the first one's link and the last one's id get the same number.
        Grid.unitList.Find(unit => unit.UnitPrefabKey == BrickType.Portal)!.SetCellUnitValue(CellUnitDataType.LINKID, 7);
        Grid.unitList.FindLast(unit => unit.UnitPrefabKey == BrickType.Portal)!.SetCellUnitValue(CellUnitDataType.ID, 7);
        for (var volley = 0; volley < 3; volley++)
        {
            // The first three moments cut the volley off on its way, while 60 leaves it time to
            // reach the fall of the rows. RunUntil may run out of time here, so its result is not
            // asserted.
            foreach (var moment in new[] { 0.1f, 0.7f, 1.6f, 60 })
            {
                var before = Field();
                Battle.doFire(new(0.1f * volley - 0.15f, 1));
                Host.RunUntil(() => Battle.CurBattleState == Fall, moment);
                Battle.Undo();
                Assert.True(Host.RunUntil(() => Battle.CurBattleState == Play, 5));
                // Compared after each undo, so damage that adds up over several of them is caught
                // at the first.
                Assert.Equal(before, Field());
            }
            // This volley is not taken back, so the next round starts from a changed field.
            Shoot(75 + volley * 10);
            Assert.Equal(Play, Battle.CurBattleState);
        }
        Assert.Equal(Grid.unitList.Count, Grid.UnitsContainer.ChildCount);
        Assert.Empty(Errors);

        // One line per brick with kind, cell, hit points and what each type of harm would take, so
        // that a lost shield or status shows as well. The lines are sorted because an undo may
        // leave the list in another order. Clouds and bricks on their way out are left out.
        static string[] Field() => [.. Grid.unitList.Where(unit => unit.UnitPrefabKey != BrickType.Cloud && unit.Get<BrickBase>() is { IsLeaving: false })
            .Select(unit => $"{unit.UnitPrefabKey} {unit.GetMainCell()?.Index} {unit.Get<BrickBase>()!.hp} {string.Join(' ', Harm(unit.Get<BrickBase>()!))}").Order()];

        static IEnumerable<int> Harm(BrickBase brick) => Enum.GetValues<HarmType>().Select(type => brick.CaculateReduceHp(1, type));
    }

    [Fact]
    public void CratesShowHowManyLayersAreLeft()
    {
        Load(Level("Wood3:3 Wood2:2 Wood1:1"));
        Battle.calutateMaxHpByBricktype();
        string[] Looks() => [.. Enumerable.Range(0, 3).Select(column => BrickAt(column, 2).Sp!.Sprite!.Name)];
        Assert.Equal(["wood_3", "wood_2", "wood_1"], Looks());
        // A bomb of 40 takes a single layer, just as a ball of 1 does.
        BrickAt(0, 2).ReduceHp(40, HarmType.Bomb, true);
        BrickAt(1, 2).ReduceHp(1, HarmType.Ball, true);
        Assert.Equal(["wood_2", "wood_1", "wood_1"], Looks());
    }

    [Fact]
    public void EveryThirdHitSendsTwoSlices()
    {
        // Four slices are the goal, which two flights of two slices reach.
        Start("Toast:900 900", (WinConditonType.Toast, 4), (WinConditonType.AllBrick, 0));
        var brick = BrickAt(0, 2);
        brick.ItemT = false;
        for (var flight = 1; flight <= 2; flight++)
        {
            for (var hit = 1; hit <= 3; hit++)
            {
                brick.ReduceHp(40, HarmType.Item, true);
                // The count runs 1, 2, 0: the third hit sends the slices and starts over.
                Assert.Equal(hit % 3, brick.Get<Toast>()!.AllNum);
            }
            Host.Run(0.9f);
            // The slices count when they arrive, between 0.9 and 1.1 s after the third hit. The
            // brick dies with the second pair, although six hits of 40 make only 240 of its 900.
            Assert.Equal(2 * flight - 2, Battle.GetCollectCount(WinConditonType.Toast));
            Host.Run(0.2f);
            Assert.Equal((2 * flight, flight == 2), (Battle.GetCollectCount(WinConditonType.Toast), brick.isDie));
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void AChickenIsBeatenTwice()
    {
        Load(Level("Chicken:20"));
        var brick = BrickAt(0, 2);
        // A ball does nothing at first. The bomb then changes the status but takes no hit points,
        // and a second bomb in the same turn, even one of 50, takes none either.
        brick.ReduceHp(1, HarmType.Ball, true);
        Assert.Equal((20, 0), (brick.hp, brick.Get<Chicken>()!.curStatus));
        brick.ReduceHp(1, HarmType.Bomb, true);
        Assert.Equal((20, 1, false), (brick.hp, brick.Get<Chicken>()!.curStatus, brick.isDie));
        brick.ReduceHp(50, HarmType.Bomb, true);
        // Only after its turn is it open to harm: the ball brings it from 20 to 19, and the next
        // bomb kills it.
        brick.DoBrickTurn();
        brick.ReduceHp(1, HarmType.Ball, true);
        Assert.Equal((19, 2), (brick.hp, brick.Get<Chicken>()!.curStatus));
        brick.ReduceHp(50, HarmType.Bomb, true);
        Assert.True(brick.isDie);
        Assert.Empty(Errors);
    }

    [Fact]
    public void SomeDeathsChangeTheTurn()
    {
        Load(Level("GoldCoin:3 Chocolate:1 HourGlass:1 Carrot:1"));
        foreach (var column in Enumerable.Range(0, 4))
            BrickAt(column, 2).ReduceHp(40, HarmType.Bomb, true);
        Assert.Equal((3, true, true), (Battle.AddGoldWithBrick, Battle.isKillChocolate, Battle.HourGlass));
        // By now something still holds the turn back, although the four bricks were killed 0.65 s
        // ago.
        Host.Run(0.65f);
        Assert.True(Battle.WaitStatusWaitCounter > 0);
        Assert.Empty(Errors);
    }
}
