/*
 * Follows juice from broken fruit into bottles and on to the collect count. Tests break fruit
 * through Break and look at FullSlots, which reads the sprites a player would see rather than the
 * bottle's own counters. A juice needs time to fly, a full bottle needs time to empty, and only
 * then is its content counted, so the checks depend on how long Host has run.
 * WaitStatusWaitCounter is back at 0 when this is over.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

public class JuiceTests : RandomBattleTest
{
    /// <summary>
    /// 99 is enough for fruit and for the bomb, while the bricks with 900 would survive it.
    /// </summary>
    static void Break(int column, int row) => BrickAt(column, row).ReduceHpWithOutCheck(99);

    /// <summary>As one sees it.</summary>
    static int FullSlots(int column, int row) => UnitAt(column, row).Node.Child("Sp")!.Children.Count(static node =>
        node is { Name: "Slot", Active: true } && node.Need<SpriteView>().Sprite!.Name is not "bottle_slot" and var art && !art.EndsWith("_empty"));

    [Fact]
    public void JuiceFillsTheFirstBottleAndThenTheNext()
    {
        // Seven oranges meet a tall bottle with six slots, so six go there and the seventh goes to
        // the wide one.
        Start("""
            Orange Orange Orange Orange Orange Orange Orange . . .
            . . . . . . . . . .
            . . . . . . JuiceBottle2x1 . . .
            . . . . . . . . . .
            . JuiceBottle1x2 . . . . . . . .
            900 . . . . . . . . .
            """, (WinConditonType.OrangeJuice, 12));
        for (var column = 0; column < 7; column++)
            Break(column, 7);
        // Nothing has arrived yet; the juice is still flying.
        Assert.Equal((0, 0), (FullSlots(1, 3), FullSlots(6, 5)));
        Host.Run(0.8f);
        Assert.Equal((6, 1), (FullSlots(1, 3), FullSlots(6, 5)));
        Host.Run(1);
        Assert.False(BrickAt(1, 3).isDie);
        Host.Run(0.2f);
        Assert.True(BrickAt(1, 3).isDie);
        // The bottle is gone before its juice is counted. The count jumps to 6 only when the
        // waiting ends, and the seventh juice stays in its unfilled bottle uncounted.
        Assert.Equal(0, Battle.GetCollectCount(WinConditonType.OrangeJuice));
        Assert.True(Host.RunUntil(() => Battle.WaitStatusWaitCounter == 0, 2));
        Assert.Equal(6, Battle.GetCollectCount(WinConditonType.OrangeJuice));
        Assert.Equal(1, FullSlots(6, 5));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The bottle takes one of each of four juices, so a second orange adds nothing: two oranges
    /// and two kiwis fill 2 slots. A full of 0 marks the complete set, which shows 4 slots at first
    /// and is then collected.
    /// </summary>
    [Theory]
    [InlineData("Orange Orange Kiwi Kiwi", 2, 0)]
    [InlineData("JucieWaterMelon BlackBerry Orange Orange", 3, 0)]
    [InlineData("JucieWaterMelon BlackBerry Orange Kiwi", 0, 4)]
    public void AMixedBottleWantsEveryJuiceOnce(string fruits, int full, int collected)
    {
        Start($"""
            . . . . . . . . . .
            {fruits} . . MultiJuiceBottle2x2 . . .
            900 . . . . . . . . .
            """, (WinConditonType.Juice, 8));
        for (var column = 0; column < 4; column++)
            Break(column, 3);
        Host.Run(0.8f);
        Assert.Equal(full == 0 ? 4 : full, FullSlots(6, 3));
        Assert.True(Host.RunUntil(() => Battle.WaitStatusWaitCounter == 0, 5));
        Assert.Equal(collected, Battle.GetCollectCount(WinConditonType.Juice));
    }

    [Fact]
    public void JuiceThatNobodyWantsHoldsNothing()
    {
        Start("""
            Kiwi . . . . . . . . .
            900 . JuiceBottle2x1 . . . . . . .
            """);
        Break(0, 3);
        Assert.Equal(0, FullSlots(2, 2));
        // No juice may take off without a slot to go to, or the battle would wait for an arrival
        // that never comes.
        Assert.Empty(World.Root.GetAllBelow<OrangeJuiceBullet>());
        Host.Run(0.7f);
        Assert.Equal(0, Battle.WaitStatusWaitCounter);
    }

    [Fact]
    public void NothingBreaksABottleThatIsNotFull()
    {
        Start("""
            . . . . . . . . . .
            Bomb2x2:1 . JuiceBottle2x2 . . . . . . .
            """);
        // The bomb fills columns 0 and 1, so its blast goes off right beside the bottle.
        Break(0, 2);
        Host.Run(1);
        Assert.False(BrickAt(2, 2).isDie);
    }

    /// <summary>The volley breaks the last oranges; an undo comes while juice flies, while the bottle empties, or when it is gone.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.2f)]
    [InlineData(1.6f)]
    [InlineData(2.6f)]
    public void AnUndoBringsTheJuiceBack(float later)
    {
        Start("""
            . . . . . Orange Orange Orange Orange Orange
            Orange 900 900 900 900 900 900 900 900 900
            900 . JuiceBottle2x1 . . . . . . .
            """, (WinConditonType.OrangeJuice, 6), (WinConditonType.AllBrick, 0));
        // One juice is in the bottle before the volley starts, and the undo must return to this
        // state, not to an empty bottle.
        Break(0, 3);
        Assert.True(Host.RunUntil(() => Battle.WaitStatusWaitCounter == 0, 2));
        Battle.doFire(new(0.2f, 1));
        Host.Run(0.1f);
        // These five join the first one and fill all six slots.
        for (var column = 5; column < 10; column++)
            Break(column, 4);
        Host.Run(later);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 5));
        Assert.Equal((1, 0, false), (FullSlots(2, 2), Battle.GetCollectCount(WinConditonType.OrangeJuice), BrickAt(2, 2).isDie));
        // Works only if the oranges came back too; a full count of 6 also proves that the bottle
        // still has its first juice.
        for (var column = 5; column < 10; column++)
            Break(column, 4);
        Assert.True(Host.RunUntil(() => Battle.GetCollectCount(WinConditonType.OrangeJuice) == 6, 5));
        Assert.Empty(Errors);
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.Orange, BrickType.Orange, BrickType.Kiwi, BrickType.BlackBerry, BrickType.JucieWaterMelon,
        BrickType.JuiceBottle1x2, BrickType.JuiceBottle2x1, BrickType.JuiceBottle2x2, BrickType.MultiJuiceBottle2x2, BrickType.SnowLaucher);
}
