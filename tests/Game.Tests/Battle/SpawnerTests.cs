/*
 * Checks bricks that put new bricks on the field: some throw them when destroyed, viruses and
 * variety bricks act in their turn. A test draws a field, destroys bricks with Kill or plays a
 * turn with TakeTurn, lets time pass and then counts units by kind with Of. Reserved counts the
 * cells that are claimed for something still on its way, and it has to be zero again once all has
 * landed or been undone. In drawings the bottom line is row 2 and the left column is 0.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>Bricks that throw, split or become others.</summary>
public class SpawnerTests : RandomBattleTest
{
    /// <summary>
    /// Far more than any brick drawn here has, so one call is enough.
    /// </summary>
    static void Kill(int column, int row) => BrickAt(column, row).ReduceHpWithOutCheck(9999);

    static CellUnit[] Of(BrickType kind) => [.. Grid.unitList.Where(unit => unit.UnitPrefabKey == kind)];

    /// <summary>
    /// Cells that hold no unit yet but are marked as taken.
    /// </summary>
    static int Reserved => Grid.cellList.Count(static cell => cell is { Unit: null, PlaceType: CellPlaceType.PlaceHolder });

    /// <summary>
    /// The number after the kind is the seconds from the kill to the landing. The last number of a
    /// refrigerator says how many of its three are real Cokes, so 5 gives no more than three.
    /// Bubbles get 50 whatever the washer had, the others take over its 9.
    /// </summary>
    [Theory]
    [InlineData("Washer:9", 0.5f, 50, "Bubble Bubble Bubble")]
    [InlineData("Refrigerator:9:0", 0.95f, 9, "FakeCoke FakeCoke FakeCoke")]
    [InlineData("Refrigerator:9:1", 0.95f, 9, "Coke FakeCoke FakeCoke")]
    [InlineData("Refrigerator:9:5", 0.95f, 9, "Coke Coke Coke")]
    [InlineData("FruitBasket:9", 0.95f, 9, "Kiwi BlackBerry Kiwi BlackBerry")]
    [InlineData("WaterMelon:9", 0.7f, 9, "WaterMelonPieces WaterMelonPieces")]
    [InlineData("Suprise:9", 0.85f, 9, "Bomb2x2")]
    public void WhatIsThrownLandsBeforeTheTurnGoesOn(string thrower, float after, int hp, string thrown)
    {
        Start($". . . .\n{thrower} . . 5");
        var (before, kinds) = (Grid.unitList.ToList(), thrown.Split(' '));
        Kill(0, 2);
        Host.Run(after - 0.06f);
        // Shortly before the landing the list still holds just the thrower and the 5; what flies
        // shows only in the reserved cells.
        Assert.Equal(2, Grid.unitList.Count);
        Assert.True(Reserved >= kinds.Length);
        Host.Run(0.12f);
        var landed = Grid.unitList.Except(before).ToList();
        Assert.Equal(kinds, landed.Select(static unit => unit.UnitPrefabKey.ToString()));
        Assert.All(landed, unit => Assert.Equal((hp, hp), (unit.Get<BrickBase>()!.hp, unit.Get<BrickBase>()!.MaxHp)));
        Assert.All(landed, static unit => Assert.True(unit.GetMainCell()!.ToPoint().Y >= 2));
        // The counter stays up beyond the landing and so keeps the turn from going on, but it must
        // come down by itself.
        Assert.True(Battle.WaitStatusWaitCounter > 0);
        Assert.True(Host.RunUntil(() => Battle.WaitStatusWaitCounter == 0, 2));
        // The thrower has gone, so what it threw and the 5 remain.
        Assert.Equal((0, kinds.Length + 1), (Reserved, Grid.unitList.Count));
        Assert.Equal(States.Play, Battle.CurBattleState);
        Assert.Empty(Errors);
    }

    [Fact]
    public void WithoutRoomFewerAreThrown()
    {
        Start("""
            5 5 5 5 5 5 5 5 5 5
            5 5 5 5 5 5 5 5 5 5
            5 5 5 5 5 5 5 5 5 5
            5 5 5 5 5 5 5 5 . 5
            5 5 5 5 5 5 5 5 5 5
            5 5 5 5 5 5 5 5 5 5
            5 5 5 5 . . 5 5 5 5
            5 5 5 5 Washer . 5 5 5 5
            5 5 5 5 5 5 5 5 5 5
            5 5 WaterMelon:5 5 5 5 5 5 5 5
            """);
        Kill(2, 2);
        // What it throws takes its own place.
        Kill(4, 4);
        Host.Run(1.2f);
        // One of the usual two pieces is left out. The free cells beside the washer are not used
        // for it.
        Assert.Equal([new Point(8, 8)], Of(BrickType.WaterMelonPieces).Select(static unit => unit.GetMainCell()!.ToPoint()));
        // The washer still gets its three bubbles down, one of them in its own cell at (4, 4); (5,
        // 5) stays empty.
        Assert.Equal([new(4, 4), new(5, 4), new(4, 5)], Of(BrickType.Bubble).Select(static unit => unit.GetMainCell()!.ToPoint()));
        Assert.Empty(Of(BrickType.Washer));
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheLastBrickOfALevelDoesNotWinItWhileItsBubblesFly()
    {
        Start("Washer:1 .");
        Kill(0, 2);
        Host.Run(2);
        // The field had no other brick, so without the wait for the bubbles the state would be Win
        // by now.
        Assert.Equal((States.Play, 3), (Battle.CurBattleState, Of(BrickType.Bubble).Length));
        foreach (var bubble in Of(BrickType.Bubble))
            bubble.Get<BrickBase>()!.ReduceHpWithOutCheck(99);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Win, 3));
        Assert.Empty(Errors);
    }

    /// <summary>A bomb that finds no free square comes down on bricks: they count as destroyed.</summary>
    [Fact]
    public void ABombFromABoxCrushesWhatIsInItsWay()
    {
        // The Cokes fill every other column, so each 2x2 square covers at least one of them. The
        // goal of 40 is far more than one bomb can crush, which keeps the level from being won.
        Start(string.Concat(Enumerable.Repeat("Coke:5 . Coke:5 . Coke:5 . Coke:5 . Coke:5 .\n", 9)) + "Coke:5 . Suprise:5 . Coke:5 . Coke:5 . Coke:5 .", (WinConditonType.Coke, 40));
        var before = Of(BrickType.Coke).Length;
        Kill(2, 2);
        Host.Run(2);
        Assert.Single(Of(BrickType.Bomb2x2));
        var crushed = before - Of(BrickType.Coke).Length;
        Assert.True(crushed > 0);
        Assert.Equal(crushed, Battle.GetCollectCount(WinConditonType.Coke));
        Assert.Empty(Errors);
    }

    /// <summary>The second one would set off the first, which destroys the whole field.</summary>
    [Fact]
    public void NoTwoBombsFromBoxesComeDownOnTheSamePlace()
    {
        const string full = "5 5 5 5 5 5 5 5 5 5\n";
        // The only gap is at (4, 3), which both boxes would choose.
        Start(string.Concat(Enumerable.Repeat(full, 8)) + "5 5 5 5 . 5 5 5 5 5\nSuprise:5 5 5 5 5 5 5 5 5 Suprise:5");
        Kill(0, 2);
        Kill(9, 2);
        Host.Run(2);
        // Of 99 bricks the two boxes go, three around the gap are crushed and one bomb is added:
        // 99 - 2 - 3 + 1 = 95. The second box gives nothing.
        Assert.Equal((1, 95), (Of(BrickType.Bomb2x2).Length, Grid.GetAllBrickCount()));
        Assert.Empty(Errors);
    }

    /// <summary>What they still had to give would be missing at the end.</summary>
    [Theory]
    [InlineData("Cake:9 .", ". .")]
    [InlineData("Toast:999 Toast:999", "Toast:999 Toast:999")]
    public void ABombFromABoxSparesWhatATargetComesFromInPieces(string below, string above)
    {
        // Ten columns, laid out so that each 2x2 square touches a cake, a toast or a lock box.
        // Where the lower line names a cake, the upper one leaves room for its top half.
        string Row(string two, string box) => $"{two} {box} {two} . {two} . LockBox\n";
        var lowest = Row(above, ".") + Row(below, "Suprise:5");
        Start(string.Concat(Enumerable.Repeat(Row(above, ".") + Row(below, "."), 4)) + lowest, (WinConditonType.Cake, 120));
        var before = Grid.GetAllBrickCount();
        Kill(2, 2);
        Host.Run(2);
        // Just the box itself is gone: with no square to spare it drops no bomb.
        Assert.Equal(before - 1, Grid.GetAllBrickCount());
        Assert.Empty(Of(BrickType.Bomb2x2));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AnUndoBringsTheThrowerBackAndFreesTheCells()
    {
        Start(". . . .\nFruitBasket:9 . . WaterMelon:9");
        // An undo returns to the moment before a volley, so the throwers have to be destroyed
        // during one.
        Battle.doFire(System.Numerics.Vector2.UnitY);
        Host.Run(0.3f);
        Kill(0, 2);
        Kill(3, 2);
        Host.Run(0.2f);
        // Four fruits and two pieces of melon are in the air.
        Assert.True(Reserved >= 6);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 3));
        // Long enough for anything still flying to land, if the undo had left it.
        Host.Run(2);
        Assert.Equal((0, 2, 9, 9), (Reserved, Grid.unitList.Count, BrickAt(0, 2).hp, BrickAt(3, 2).hp));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AWasherShowsHowFarItIsBroken()
    {
        Start(". .\nWasher:9");
        var washer = UnitAt(0, 2).Get<Washer>()!;
        // Strength left, and the signs of damage to be seen at it. The steps take away 1, 3 and 4.
        foreach (var (left, signs) in new[] { (9, 0), (8, 1), (5, 2), (1, 3) })
        {
            if (left < 9)
                BrickAt(0, 2).ReduceHpWithOutCheck(BrickAt(0, 2).hp - left);
            Assert.Equal(signs, washer.Effects.Count(static sign => sign.Active));
        }
    }

    void TakeTurn()
    {
        // Goes through a copy, because a turn can add units to the list.
        foreach (var unit in Grid.unitList.ToArray())
            unit.Get<BrickBase>()!.DoBrickTurn();
        Host.Run(1);
    }

    [Fact]
    public void AVirusSharesItsStrengthWithANewOne()
    {
        // The first has nowhere to go.
        Start("""
            . 5 . . . 5
            5 Virus:7 5 . 5 Virus:1
            . 5 . . . 5
            """);
        TakeTurn();
        Assert.Equal(7, BrickAt(1, 3).hp);
        // Dividing rounds up, so a virus of 1 can still make another of 1.
        Assert.Equal([7, 1, 1], Of(BrickType.Virus).Select(static unit => unit.Get<BrickBase>()!.hp));
        Kill(0, 3);
        // Gives the destroyed brick time to leave, so that its cell is free for the virus.
        Host.Run(0.6f);
        TakeTurn();
        // 7 is split into 4 and 4, both halves rounded up.
        Assert.Equal((4, 4, BrickType.Virus), (BrickAt(1, 3).hp, BrickAt(0, 3).MaxHp, UnitAt(0, 3).UnitPrefabKey));
        // Taken only now, since the weaker viruses spread in the same turn.
        var count = Of(BrickType.Virus).Length;
        // What grew out of the old ones stands alone now.
        Assert.All(Of(BrickType.Virus), static virus => Assert.False(virus.Node.Child("Arm")!.Active));

        // Frozen ones don't split, and thaw in their second turn.
        foreach (var virus in Of(BrickType.Virus))
            virus.ChangeCellState(CellState.Ice);
        TakeTurn();
        TakeTurn();
        Assert.Equal(count, Of(BrickType.Virus).Length);
        Assert.All(Of(BrickType.Virus), static virus => Assert.False(virus.Get<Virus>()!.isIce));

        // The death of one stops all, until the player has aimed again.
        Kill(0, 3);
        TakeTurn();
        Assert.Equal(count - 1, Of(BrickType.Virus).Length);
        // Does by hand what aiming would do, so that the next turn lets them grow again.
        Battle.isKillVirus = false;
        TakeTurn();
        Assert.True(Of(BrickType.Virus).Length >= count);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TwoVirusesNeverChooseTheSameCell()
    {
        Start("5 5 5 5 5\n5 Virus:4 . Virus:4 5\n5 5 5 5 5");
        TakeTurn();
        // The one free cell lies between both. One virus takes it, and the other must leave no
        // claim behind.
        Assert.Equal((3, 0), (Of(BrickType.Virus).Length, Reserved));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AVarietyBrickOpensAndBecomesAnotherInItsTurn()
    {
        Player.CurrentLevelNum = 5;
        Start("Variety:12 . Variety:8 5");
        var (first, second) = (UnitAt(0, 2).Get<Variety>()!, UnitAt(2, 2).Get<Variety>()!);
        // Each entry pairs a kind with the level from which it may appear. At level 5 the first
        // brick can only become a virus, and the second finds nothing.
        first.varietyTargetAsset = new([new(BrickType.Virus, 3), new(BrickType.Kiwi, 6)]);
        second.varietyTargetAsset = new([new(BrickType.Virus, 6)]);
        TakeTurn();
        // A turn alone does not open it; it has to be destroyed first.
        Assert.False(first.IsOpen);
        Kill(0, 2);
        Kill(2, 2);
        Host.Run(1);
        // Nothing hurts it now.
        BrickAt(0, 2).ReduceHp(5, HarmType.Item, true);
        Assert.True(first.IsOpen && BrickAt(0, 2).isDie && !BrickAt(0, 2).ShouldBeTarget);

        // An undo knows that it was open.
        Battle.doFire(System.Numerics.Vector2.UnitY);
        Host.Run(0.2f);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 3));
        Assert.True(BrickAt(0, 2).isDie);
        TakeTurn();
        // The new brick takes its strength from the 12 of the variety brick.
        Assert.Equal((BrickType.Virus, 12), (UnitAt(0, 2).UnitPrefabKey, BrickAt(0, 2).MaxHp));
        // For this player there is nothing in the other one yet.
        Assert.True(UnitAt(2, 2).Get<Variety>()!.IsOpen);
        Assert.Empty(Errors);
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.Washer, BrickType.Refrigerator, BrickType.FruitBasket, BrickType.WaterMelon,
        BrickType.WaterMelonPieces, BrickType.Suprise, BrickType.Virus, BrickType.Variety, BrickType.Cloud, BrickType.Balloon, BrickType.LockBox);
}
