/*
 * Checks cakes, the target that is eaten in eight pieces, each with its own strength. Tests hit
 * pieces through Pieces, read what remains with Left and compare it with the count of collected
 * pieces. The goal is often 99, which one cake can't reach, so that the level goes on after the
 * last piece.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

public class TargetTests : RandomBattleTest
{
    /// <summary>
    /// Looked up anew at each use, so there must be a cake on the field; without one this throws.
    /// </summary>
    static List<BrickBase> Pieces => Grid.unitList.Find(unit => unit.UnitPrefabKey == BrickType.Cake)!.Get<Cake>()!.brickList;

    /// <summary>
    /// In the order of brickList, with 0 for eaten pieces.
    /// </summary>
    static int[] Left() => [.. Pieces.Select(piece => piece.isDie ? 0 : piece.hp)];

    [Fact]
    public void BallsEatTheCakePieceByPiece()
    {
        Start("50 . . 50\n50 Cake:2 . 50", (WinConditonType.Cake, 99));
        // From below, left of the middle.
        Throw(UnitAt(1, 2).CenterPos() - new Vector2(0.3f, 2), new(0, 18));
        Host.Run(0.2f);
        // Removed before it can come back for a second hit.
        World.Find("ball")!.DestroyNow();
        Assert.Equal([2, 2, 2, 2, 2, 2, 1, 2], Left());
        Pieces[6].ReduceHpWithOutCheck(9);
        Host.Run(1);
        Assert.Equal((1, 0), (Battle.GetCollectCount(WinConditonType.Cake), Pieces[6].hp));
        // A bomb reaches all that are left, and the plate goes with the last one.
        Battle.DoHarmAll(9, HarmType.Bomb);
        Host.Run(2);
        Assert.Equal(8, Battle.GetCollectCount(WinConditonType.Cake));
        Assert.DoesNotContain(Grid.unitList, unit => unit.UnitPrefabKey == BrickType.Cake);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ACakeShowsOneNumberWhileAllPiecesAreEqual()
    {
        Start("50 . . 50\n50 Cake:22 . 50");
        Assert.Equal(["22"], Numbers());
        Pieces[3].ReduceHp(1, HarmType.Ball, true);
        Host.Run(0.2f);
        Assert.Empty(Numbers());
        // A piece shrinks as it loses strength, here at 21 of 22 beside a whole one.
        Assert.True(Pieces[3].Sp!.Node.Zoom < Pieces[2].Sp!.Node.Zoom);
        Pieces[3].ReduceHp(21, HarmType.Ball, true);
        Host.Run(0.2f);
        // The eaten piece is left out of the comparison, so the seven others are equal again and
        // the number returns.
        Assert.Equal(["22"], Numbers());

        foreach (var piece in Pieces)
            piece.InitMaxHp(5000);
        Host.Run(0.2f);
        // What is shown stops at 999, whatever the strength.
        Assert.Equal(["999"], Numbers());
        Assert.Equal(1, Pieces[0].Sp!.Node.Zoom);

        static string[] Numbers() => [.. UnitAt(1, 2).Node.GetAllBelow<WorldText>().Select(static number => number.Text)];
    }

    [Fact]
    public void AnUndoBringsBackWhatWasLeftOfTheCake()
    {
        Start("50 . . 50\n50 Cake:2 . 50", (WinConditonType.Cake, 99));
        Pieces[3].ReduceHpWithOutCheck(9);
        Host.Run(1);
        Battle.doFire(new(0.9f, 1));
        Host.Run(0.5f);
        Pieces[0].ReduceHpWithOutCheck(9);
        Host.Run(0.3f);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Play));
        // Piece 3 was eaten before the volley and stays so; piece 0 fell during it and comes back.
        Assert.Equal([2, 2, 2, 0, 2, 2, 2, 2], Left());
        Assert.Equal(1, Battle.GetCollectCount(WinConditonType.Cake));
        Battle.DoHarmAll(9, HarmType.Bomb);
        Host.Run(2);
        // Piece 0 is eaten twice but counted once, as the undo took its first count back.
        Assert.Equal(8, Battle.GetCollectCount(WinConditonType.Cake));
    }

    /// <summary>Makers can weaken bricks for some players, here to less than one hit.</summary>
    [Fact]
    public void ACakeIsNeverTooWeakToBeEaten()
    {
        var level = Level("Cake:4 .", (WinConditonType.Cake, 8));
        level.list[0].list.Add(new(CellUnitDataType.IS_HP_SEED, 1));
        // Sets the same weakening for each skill in the range, so the result does not depend on
        // the player's.
        for (var skill = CellUnitDataType.HP_SEED_EASY; skill <= CellUnitDataType.HP_SEED_CHALLENGE; skill++)
            level.list[0].list.Add(new(skill, 20));
        Load(level);
        // Each piece gets 1 instead of 4, since one with nothing left could not be eaten or
        // counted.
        Assert.Equal([1, 1, 1, 1, 1, 1, 1, 1], Left());
        Assert.All(Pieces, piece => Assert.True(piece.Node.Active));
    }

    [Fact]
    public void ARocketTakesTheFirstCellThatIsLeft()
    {
        Start("50 . . 50\n50 Cake:2 . 50", (WinConditonType.Cake, 99));
        Pieces[6].ReduceHpWithOutCheck(9);
        Pieces[7].ReduceHpWithOutCheck(9);
        Rockets.Strike(Battle, UnitAt(1, 2));
        Host.Run(2);
        // Two pieces share each of the four cells. The cell of 6 and 7 is empty, so the rocket
        // goes on to 4 and 5 and takes both.
        Assert.Equal([2, 2, 2, 2, 0, 0, 0, 0], Left());
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.Cake, BrickType.Toast, BrickType.Chocolate, BrickType.GoldCoin, BrickType.HourGlass,
        BrickType.Coke, BrickType.Cage, BrickType.Chicken, BrickType.Wood2);
}
