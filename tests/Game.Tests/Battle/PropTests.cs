/*
 * Spends hammers and gloves on small drawn fields and checks what they destroy, whether the stock
 * falls and which state the battle ends up in. Begin starts the field with a stock of two of each
 * prop, and Use picks a prop, enters insert mode and clicks a cell. The tests then let Host run on
 * and compare. The events list is shared by all steps of a test, so its count grows with each
 * refused or accepted use.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

public class PropTests : BattleTest
{
    readonly List<OZKEvent.EventType> events;

    public PropTests() => events = Listen(OZKEvent.EventType.UI_ShowHarmCannotUse, OZKEvent.EventType.BATTLE_NORMAL_PROP);

    void Begin(string drawing)
    {
        Start(drawing);
        Player.PropNums = [2, 2, 2, 2, 2];
    }

    /// <summary>
    /// The prop is chosen before insert mode begins, and the click comes last. Column and row count
    /// from zero, and the bottom line of a drawing stands in row 2.
    /// </summary>
    void Use(ItemType prop, int column, int row)
    {
        Battle.curPropType = prop;
        Battle.ChangeToInsert();
        Host.Click(Battle.BattleCamera.ToScreen(Grid.GetCell(new Point(column, row)).CenterPos()));
    }

    [Fact]
    public void TheHammerDestroysOneBrick()
    {
        Begin("900 900 LockBox . Normal2x1:900 . . .");
        Use(ItemType.Hammer, 3, 2);
        Assert.Equal((OZKEvent.EventType.UI_ShowHarmCannotUse, States.Insert), (events[^1], Battle.CurBattleState));
        Use(ItemType.Hammer, 2, 2);
        Assert.Equal((2, 2, States.Insert), (events.Count, Player.PropNums[0], Battle.CurBattleState));
        Assert.True(Battle.InsertMask.IsActive);

        // Column 5 is the right half of the two-wide brick that begins in column 4, so a click on
        // a covered cell is enough to pick it.
        Use(ItemType.Hammer, 5, 2);
        Assert.Equal((OZKEvent.EventType.BATTLE_NORMAL_PROP, States.Play, 1, 1), (events[^1], Battle.CurBattleState, Player.PropNums[0], Player.PropUseCounts[0]));
        Assert.False(Battle.InsertMask.IsActive);
        // These runs bracket the blow: the brick is untouched 1.4 s after the click and dead by
        // 1.55 s. Its unit is off the grid within another 0.6 s, which leaves two 900s and the
        // LockBox.
        Host.Run(1.4f);
        Assert.Equal(900, BrickAt(4, 2).hp);
        Host.Run(0.15f);
        Assert.True(BrickAt(4, 2).isDie);
        Host.Run(0.6f);
        Assert.Equal(3, Grid.GetAllBrickCount());
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheGloveClearsARow()
    {
        Begin("""
            7 . . 7 . . . . . 7
            900 . 900 . LockBox . . . . 900
            . . . . . . . . . .
            """);
        Use(ItemType.BoxingGloves, 5, 2);
        Assert.Equal([OZKEvent.EventType.UI_ShowHarmCannotUse], events);
        // Cell 35 is column 5 of row 3, since 3 * 10 + 5 = 35. The refused click left the battle
        // in insert mode, so the press needs no new Use.
        Host.Press(Battle.BattleCamera.ToScreen(Grid.GetCell(35).CenterPos()));
        Assert.True(Battle.ClearLineFx.IsActive);
        Assert.Equal(Grid.GetCell(35).CenterPos().Y, Battle.ClearLineFx.Position.Y, 3);
        Host.Release();
        Assert.Equal((1, States.Insert), (Player.PropNums[1], Battle.CurBattleState));
        Host.Run(0.25f);
        Assert.Equal(States.Play, Battle.CurBattleState);
        Host.Run(0.6f);
        Assert.Equal([7, 7, 7, 10], Grid.unitList.Select(unit => unit.Get<BrickBase>()!.hp).Order());

        // Rows that a laser looked at in the last volley have moved since.
        Field.GetHorizonBricks(Grid.GetCell(30), null, HarmType.Laser);
        // The 7s stood in row 4 and are expected in row 3 after this volley. A row 3 remembered
        // from the laser's look would miss them.
        Shoot(60);
        Use(ItemType.BoxingGloves, 5, 3);
        Host.Run(1);
        Assert.Equal([BrickType.LockBox], Grid.unitList.Select(unit => unit.UnitPrefabKey));
    }

    /// <summary>What it can't hurt isn't worth a prop.</summary>
    [Theory]
    [InlineData(ItemType.BoxingGloves, "Rock HorizontalRotation LockBox JuiceBottle2x1 .", false, 20, 4)]
    [InlineData(ItemType.BoxingGloves, "Portal LaserCross MultiDirection RotationCan Rock", true, 20, 1)]
    [InlineData(ItemType.BoxingGloves, "AddBall Portal 5 AddBall .", true, 20, 0)]
    [InlineData(ItemType.Hammer, "AddBall . . . .", true, 20, 0)]
    [InlineData(ItemType.Hammer, "Portal . . . .", true, 20, 0)]
    [InlineData(ItemType.Hammer, "Rock . . . .", false, 20, 1)]
    public void APropIsOnlySpentOnWhatItIsGoodFor(ItemType prop, string row, bool isSpent, int balls, int left)
    {
        // The two 900s above the tested row are never aimed at, so the final count is what is left
        // of the row plus two. In the second case only the Rock stays, which makes 1 + 2 = 3.
        Begin("900 900\n" + row);
        Use(prop, 0, 2);
        Host.Run(3);
        Assert.Equal((isSpent ? 1 : 2, balls, balls, left + 2), (Player.PropNums[(int)prop], Battle.BallCount, Battle.BallShootPosT.ChildCount, Grid.unitList.Count));
        Assert.Equal(isSpent ? States.Play : States.Insert, Battle.CurBattleState);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ALyingChickenIsNoWorkForTheHammer()
    {
        Begin("Chicken:5 900 . .");
        Use(ItemType.Hammer, 0, 2);
        Host.Run(3);
        // The first blow costs one of the two hammers. The second click must be refused, so the
        // stock stays at 1 and insert mode stays on.
        Use(ItemType.Hammer, 0, 2);
        Assert.Equal((1, States.Insert), (Player.PropNums[0], Battle.CurBattleState));
    }

    [Fact]
    public void APropIsFreeOnceInItsLesson()
    {
        Begin("900 900 . .");
        var page = (BattleTopControl)UIManager.Ins.GetUIControl(UIKey.UI_BattleTop)!;
        (page.IsGuideLevel, page.GuideObjName) = (true, ConstantConfig.HAMMER_GUIDE_NAME);
        Battle.ItemNumChange(EPropType.DoubleBall);
        Battle.ItemNumChange(EPropType.Hammer);
        Assert.Equal([2, 2, 1, 2, 2], Player.PropNums);
        // The first hammer was free but still counted as a use. This one is paid for, so the stock
        // falls from 2 to 1 while the use count reaches 2.
        Battle.ItemNumChange(EPropType.Hammer);
        Battle.ItemNumChange(EPropType.Resurrection);
        Assert.Equal([1, 2, 1, 2, 1], Player.PropNums);
        Assert.Equal([2, 0, 1, 0, 1], Player.PropUseCounts);
    }

    /// <summary>Until what it throws has landed and it is gone itself.</summary>
    [Fact]
    public void AimingWaitsForDeathsByProp()
    {
        Begin("Washer:1 . . . 900");
        Use(ItemType.Hammer, 0, 2);
        Host.Step();
        Assert.Equal((1, States.Lock), (Battle.FxLockCount, Battle.CurBattleState));
        // The hammer's blow falls about 1.5 s after the click, so the lock has to outlast it by
        // roughly a second.
        Host.Run(2.4f);
        Assert.Equal(States.Lock, Battle.CurBattleState);
        Host.Run(0.3f);
        Assert.Equal((0, States.Play), (Battle.FxLockCount, Battle.CurBattleState));
    }
}
