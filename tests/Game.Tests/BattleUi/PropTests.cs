/*
 * Checks the props a player can use in a battle: hammer, glove, double balls and rockets. The
 * hammer and the glove are first taken in hand, which puts the battle into Insert, and work on the
 * brick tapped next; the other two work at once. A test compares the number owned, the bricks left
 * and the battle state, since a prop must be paid for once and only when it does something. Other
 * tests cover hurried taps, wins and undos that cross a prop at work, and how props are unlocked,
 * given and sold.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class PropTests : HudTest
{
    /// <summary>
    /// The prop's numeric value is its slot in PropNums. Tests that write slot 0, 2 or 3 mean the
    /// hammer, the double balls or the rockets.
    /// </summary>
    int Owned(EPropType prop) => Player.PropNums[(int)prop];

    [Fact]
    public void TheHammerSmashesTheBrickThatIsTapped()
    {
        Begin();
        var brick = UnitAt(3, 3);
        Click(Hud.Props.btn_hammer);
        Assert.Equal(States.Insert, Battle.CurBattleState);
        Assert.True(Hud.Props.PropPanel.Active);
        // With the hammer in hand the glove doesn't answer, so the hammer stays the current prop.
        Click(Hud.Props.btn_cleanLine);
        Assert.Equal(ItemType.Hammer, Battle.curPropType);

        // Nothing stands there.
        Host.Click(OnField(0, 3));
        // A tap on an empty cell neither spends the hammer nor puts it away.
        Assert.Equal(States.Insert, Battle.CurBattleState);
        Host.Click(OnField(brick));
        Host.Run(3);

        Assert.Null(Grid.GetCell(new Point(3, 3)).Unit);
        // The neighbour stays, so just the one brick was hit.
        Assert.NotNull(Grid.GetCell(new Point(4, 3)).Unit);
        Assert.Equal(4, Owned(EPropType.Hammer));
        Assert.Equal("4", Hud.Props.btn_hammer.Count.Text);
        Assert.Equal(States.Play, Battle.CurBattleState);
        Assert.False(Hud.Props.PropPanel.Active);
        Assert.Empty(Faults);
    }

    [Fact]
    public void TheGloveClearsTheRowThatIsTapped()
    {
        Begin();
        Click(Hud.Props.btn_cleanLine);
        Host.Click(OnField(UnitAt(3, 3)));
        Host.Run(3);

        // All ten columns of row 3 are empty, while the row next to it still stands.
        Assert.All(Enumerable.Range(0, 10), column => Assert.Null(Grid.GetCell(new Point(column, 3)).Unit));
        Assert.NotNull(Grid.GetCell(new Point(3, 2)).Unit);
        Assert.Equal(4, Owned(EPropType.CleanLine));
    }

    [Fact]
    public void PressedAgainAPropIsPutAway()
    {
        Begin();
        Click(Hud.Props.btn_hammer);
        Click(Hud.Props.btn_hammer);

        Assert.Equal(States.Play, Battle.CurBattleState);
        Assert.False(Hud.Props.btn_hammer.IsAimed || Hud.Props.PropPanel.Active);
        Assert.Equal(5, Owned(EPropType.Hammer));
        Host.Run(2.3f);
        // The pause button has to answer again some time after the prop was put away.
        Assert.True(Hud.btn_pause.IsInteractable);
    }

    [Fact]
    public void BallsAreDoubledOnceForOneVolley()
    {
        Begin();
        Click(Hud.Props.btn_addBall);
        Click(Hud.Props.btn_addBall);
        // The second press in the same volley does nothing: 20 balls become 40 and not 80, and one
        // prop is spent.
        Assert.Equal((40, 4), (Battle.BallCount, Owned(EPropType.DoubleBall)));

        AimAndShoot(0.5f);
        RunTo(States.Play);
        // The doubling ends with its volley, after which the prop can be used again.
        Assert.Equal(20, Battle.BallCount);
        Host.Run(1);
        Click(Hud.Props.btn_addBall);
        Assert.Equal((40, 3), (Battle.BallCount, Owned(EPropType.DoubleBall)));
    }

    /// <summary>Double balls and rockets lie where the button was.</summary>
    [Theory]
    [InlineData(8, 0.1f)]
    [InlineData(6, 0.3f)]
    public void WhoCallsTheBallsHomeInAHurrySpendsNoProp(int taps, float seconds)
    {
        Begin();
        AimAndShoot(0.5f);
        RunTo(States.Wait);
        Host.Run(1);
        // The area is read while the button is there. The later taps go to the same place when it
        // has gone and other buttons may lie there.
        var recall = Hud.Volley.btn_recyle.RectNode.WorldArea;
        for (var tap = 0; tap < taps; tap++)
        {
            // Every other tap lands 70 percent of the way to the right edge, as a hurried finger
            // doesn't hit the same spot twice.
            Host.Click(UIManager.Ins.UICamera!.ToScreen(tap % 2 == 0 ? recall.Center : Vector2.Lerp(recall.Center, recall.Max with { Y = recall.Center.Y }, 0.7f)));
            Host.Run(seconds);
        }
        Assert.Equal((5, 5), (Owned(EPropType.DoubleBall), Owned(EPropType.CleanFive)));
        Assert.Equal(States.Play, Battle.CurBattleState);
    }

    /// <summary>Whoever sees nothing happen taps again, and faster.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2.5f)]
    public void WhoKeepsTappingAPropAfterAVolleyGetsIt(bool isRecalled, float patience)
    {
        Begin();
        AimAndShoot(0.5f);
        RunTo(States.Wait);
        Host.Run(1);
        if (isRecalled)
            Click(Hud.Volley.btn_recyle);
        RunTo(States.Fall);
        // Taps every 0.2 seconds until the patience runs out. Exactly one prop must be gone by
        // then: one tap was heard, and those after it didn't spend a second.
        for (var end = Clock.Now + patience; Clock.Now < end; Host.Run(0.2f))
            Click(Hud.Props.btn_addBall);
        Assert.Equal(4, Owned(EPropType.DoubleBall));
    }

    /// <summary>However soon the player lets go: the balls leave when the prop has worked, and an undo takes back only them.</summary>
    [Theory]
    [InlineData(ItemType.Hammer, 19)]
    [InlineData(ItemType.BoxingGloves, 10)]
    [InlineData(ItemType.Rocket, 15)]
    public void NoUndoTakesBackAProp(ItemType prop, int left)
    {
        Player.Diamond = 500;
        Begin();
        if (prop == ItemType.Rocket)
            Click(Hud.Props.btn_cleanFive);
        else
        {
            Click(prop == ItemType.Hammer ? Hud.Props.btn_hammer : Hud.Props.btn_cleanLine);
            Host.Click(OnField(UnitAt(3, 3)));
            RunTo(States.Play);
        }
        // AimAndShoot would fail here, since it expects the balls to fly at once. They may have to
        // wait for the prop, so the state is awaited instead.
        Host.Drag(OnField(0.5f, -3), OnField(0.5f, 4), 10);
        RunTo(States.Wait);
        Host.Run(0.5f);
        Click(Hud.Volley.btn_withdrawn);
        RunTo(States.Play);
        Host.Run(1);

        // Of 20 bricks the hammer takes 1, the glove 10 and the rockets 5. The undo must not bring
        // them back, neither in the count nor in the list of units.
        Assert.Equal((left, left), (Grid.GetLeftBrickCount(), Grid.unitList.Count));
        // The balls' damage, however, is taken back: each brick left has its full 60 points.
        Assert.All(Grid.unitList, static unit => Assert.Equal(60, unit.Get<BrickBase>()!.hp));
        Assert.Empty(Faults);
    }

    [Fact]
    public void EachTryAtTheLevelThatTeachesRocketsHasSomeForFree()
    {
        // The player owns no rockets, so whatever flies is the level's gift.
        Player.PropNums[3] = 0;
        Begin(number: 16);
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Assert.True(Hud.Props.btn_cleanFive.LessonMark.Active, $"Try {attempt}");
            Click(Hud.Props.btn_cleanFive);
            Host.Run(4);
            Assert.False(Hud.Props.btn_cleanFive.LessonMark.Active);
            Click(Hud.Props.btn_cleanFive);
            Host.Run(0.5f);
            // The free salvo took 5 of 20 bricks. The second click fires nothing and opens the
            // shop instead.
            Assert.Equal((15, 0), (Grid.GetLeftBrickCount(), Owned(EPropType.CleanFive)));
            World.Find<BuyPropPanel>()!.Hide(true);
            // Beginning anew takes a life, and Restart has to succeed for the second round.
            Player.Sp = 5;
            Assert.True(Battle.Restart());
            Host.Run(0.5f);
            RunTo(States.Play);
        }
    }

    /// <summary>What a prop has begun may win while the next one is aimed, or bought.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(0)]
    public void AWinPutsThePropAway(int owned)
    {
        Begin();
        Player.PropNums[0] = owned;
        Click(Hud.Props.btn_hammer);
        Host.Run(0.5f);
        // With hammers left one is in hand; with none the shop opens instead. The win has to clear
        // away either.
        Assert.Equal((owned > 0, owned == 0), (Hud.Props.PropPanel.Active, UIManager.Ins.HasBox));
        if (owned == 0)
        {
            // Without diamonds the purchase leads on to a second box, so the win finds more than
            // one step to undo.
            Player.Diamond = 0;
            Click(World.Find<BuyPropPanel>()!.btn_buy);
            Host.Run(0.3f);
            Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_BuyDiamond));
        }
        Battle.doWin();
        Host.Run(0.5f);
        Assert.False(Hud.Props.PropPanel.Active || Hud.Props.btn_hammer.IsAimed || UIManager.Ins.HasBox);
    }

    /// <summary>Only what nothing can hurt stands there, and more rows wait.</summary>
    [Fact]
    public void RocketsWithoutATargetStay()
    {
        // Twelve empty rows lie between the bricks and the laser, which keeps the bricks out of
        // the rockets' reach.
        Begin(ManyBricks + string.Concat(Enumerable.Repeat("\n. . . . . . . . . .", 12)) + "\nLaserHorizontal . . . . . . . . .");
        Click(Hud.Props.btn_cleanFive);
        Assert.Equal(5, Owned(EPropType.CleanFive));
    }

    [Fact]
    public void NoBrickIsSmashedTwice()
    {
        Begin();
        // The second round aims at the same brick one frame after the first, before the blow has
        // landed. That tap spends nothing, so one hammer is gone and the other is still in hand.
        for (var i = 0; i < 2; i++)
        {
            Click(Hud.Props.btn_hammer);
            Host.Click(OnField(UnitAt(3, 3)));
            Host.Step();
        }
        Assert.Equal((4, States.Insert), (Owned(EPropType.Hammer), Battle.CurBattleState));
    }

    [Fact]
    public void EachRocketFindsAnotherBrick()
    {
        Begin();
        Click(Hud.Props.btn_cleanFive);
        // Allows 0.3 seconds for each rocket to start and 2.5 for the last ones to arrive.
        Host.Run(GameSetting.mPropRocketNum * 0.3f + 2.5f);

        // As many bricks are gone as rockets flew, so no two chose the same one.
        Assert.Equal(20 - GameSetting.mPropRocketNum, Grid.GetLeftBrickCount());
        Assert.Equal(4, Owned(EPropType.CleanFive));
        Assert.Empty(Faults);
    }

    [Fact]
    public void ADoubleClickFiresOneSalvo()
    {
        Begin();
        for (var i = 0; i < 2; i++)
        {
            Click(Hud.Props.btn_cleanFive);
            Host.Run(0.1f);
        }
        Assert.Equal(4, Owned(EPropType.CleanFive));
        // Another one may follow while the first still flies.
        Host.Run(0.2f);
        // This click comes 0.4 seconds after the first and counts, while the one after 0.1 seconds
        // did not. Two salvos of five leave 10 of 20 bricks.
        Click(Hud.Props.btn_cleanFive);
        Host.Run(5);
        Assert.Equal((3, 10), (Owned(EPropType.CleanFive), Grid.GetLeftBrickCount()));
    }

    [Fact]
    public void ADoubleClickOnTheLastRocketOffersNoMore()
    {
        Begin();
        Player.PropNums[(int)EPropType.CleanFive] = 1;
        for (var i = 0; i < 2; i++)
        {
            Click(Hud.Props.btn_cleanFive);
            Host.Run(0.1f);
        }
        Host.Run(0.5f);
        // The second click finds no rocket left, but as part of a double click it must not open
        // the shop.
        Assert.Equal((0, false), (Owned(EPropType.CleanFive), UIManager.Ins.HasBox));
    }

    [Fact]
    public void ALockedPropSaysFromWhenOn()
    {
        Begin(number: 10);
        Click(Hud.Props.btn_cleanFive);
        Host.Step(2);
        Assert.True(Hud.Props.tip.IsActive);
        Assert.Equal("Unlocks at level 16", Hud.Props.tip.text.Text);

        // The next touch closes the tip and does nothing else.
        Host.Drag(OnField(0, -3), OnField(0.5f, 3));
        Assert.False(Hud.Props.tip.IsActive);
        // The same drag would otherwise have fired a volley. The battle is still in Play, so the
        // touch went to the tip alone.
        Assert.Equal(States.Play, Battle.CurBattleState);
        Assert.Equal(5, Owned(EPropType.CleanFive));
    }

    [Theory]
    [InlineData(1199, false)]
    [InlineData(1200, true)]
    public void AUsedUpPropIsSoldAndTakenInHand(int diamonds, bool isSold)
    {
        (Player.PropNums[0], Player.Diamond) = (0, diamonds);
        Begin();
        Assert.True(Hud.Props.btn_hammer.BuyMark.Active);
        Click(Hud.Props.btn_hammer);
        Host.Run(0.5f);
        var box = World.Find<BuyPropPanel>()!;
        Click(box.btn_buy);
        // Calls the handler directly after the click, as a second press would. The price must not
        // be taken twice, nor more than three hammers given.
        box.btn_buy.Clicked!();
        Host.Run(0.3f);

        Assert.Equal(isSold ? 0 : diamonds, Player.Diamond);
        Assert.Equal(isSold ? 3 : 0, Owned(EPropType.Hammer));
        // Three hammers cost 1200 diamonds, and after the purchase one is already in hand. One
        // diamond less leaves everything as it was and opens the box for buying diamonds.
        Assert.Equal(isSold ? States.Insert : States.Play, Battle.CurBattleState);
        Assert.Equal(!isSold, UIManager.Ins.BoxIsOpened(UIKey.UI_BuyDiamond));
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 0)]
    public void ANewPropIsHandedOverOnce(int before, int after)
    {
        Player.PropNums[2] = before;
        Begin(number: 13);
        Host.Step(3);
        // A count of -1 means that the prop was never handed over: it becomes 1 and the box
        // announces it. A count of 0 is a prop used up, which brings neither.
        Assert.Equal(after, Owned(EPropType.DoubleBall));
        Assert.Equal(before == -1, UIManager.Ins.BoxIsOpened(UIKey.UI_NewBooster));
    }
}
