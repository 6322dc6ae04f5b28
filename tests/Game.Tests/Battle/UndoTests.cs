/*
 * Checks that taking back a volley puts the battle where it stood before the shot, and when this
 * is refused or taught to the player. A test starts a drawn level, fires with doFire or Shoot,
 * lets simulated time pass on Host and calls Battle.Undo. An undo takes time, so a test has to run
 * on until the state is Play before it compares. Battle, Grid, Field and Player are shared state
 * outside the class, so expected values are read before the shot and compared after it.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

public class UndoTests : BattleTest
{
    const string Drawing = """
        . . . . . . . . . .
        . . . 40 40 40 . . . .
        . . . . . 3 . . . .
        """;

    /// <summary>
    /// Returns false when the wait runs out before the state is seen. It is content with a state
    /// that already holds, so let time pass first if the battle may still be in the old one.
    /// </summary>
    bool Reach(States state) => Host.RunUntil(() => Battle.CurBattleState == state);

    /// <summary>What an undo must bring back.</summary>
    static string Picture() => string.Join("; ",
        $"score {Battle.score}, gold {Battle.AddGoldWithBrick}, coke {Battle.GetCollectCount(WinConditonType.Coke)}",
        $"balls {Battle.BallCount} {Battle.BallShootPosT.ChildCount} {Battle.RoundAddBall} {Battle.canUseDoubleBall}, from {Battle.startPos}",
        $"next row {Field.currentLoadRow}, round {Battle.mRound}",
        string.Join(", ", Grid.unitList.Select(unit => $"{unit.GetMainCell()!.Index}:{unit.Get<BrickBase>()!.hp}").Order()));

    [Theory]
    [InlineData("balls are still leaving")]
    [InlineData("balls are home, bricks hold the volley")]
    [InlineData("balls were called back")]
    [InlineData("rows fall")]
    [InlineData("the player aims again")]
    public void TheVolleyNeverHappened(string moment)
    {
        Start(Level(Drawing, (WinConditonType.Coke, 9)));
        // A volley is played to its end first, so that the undo has to return to a battle already
        // under way and not merely to the start of the level.
        Shoot(80);
        Battle.DoRoundAddBalls(Battle.BallCount);
        Battle.canUseDoubleBall = false;
        Battle.AddCollectCounter(WinConditonType.Coke, 1);
        // The picture lists bricks as sorted text of cell and hit points, so bricks that come back
        // in another order within unitList still compare equal.
        var before = Picture();

        Battle.doFire(new(0.1f, 1));
        Host.Run(1);
        (Battle.AddBallCount, Battle.AddGoldWithBrick) = (3, 50);
        // Balls, gold and coke change during the volley so that the undo has something to revert:
        // the coke count was 1 in the picture and must drop back to 1.
        Battle.AddCollectCounter(WinConditonType.Coke, 1);
        // The branches look for a word in the test's description, so rewording an InlineData can
        // change what is tested. "balls are still leaving" matches none of them and is undone
        // right after the one second above.
        if (moment.Contains("home"))
        {
            Battle.WaitCounterPlusThenMinus(60);
            Assert.True(Host.RunUntil(() => Battle.shouldChangeToPlay));
        }
        else if (moment.Contains("called"))
            Battle.ReycleAllBalls(true, 0.2f);
        else if (moment.Contains("fall"))
        {
            Reach(States.Fall);
            Host.Run(0.1f);
        }
        else if (moment.Contains("again"))
            Reach(States.Play);
        Battle.Undo();
        // The second call comes while the first undo is still running and must not count again,
        // which is why WithDrawnCount is expected to be 1 below.
        Battle.Undo();
        // In the last case the battle was already in Play when undone, and Reach would accept that
        // old state, so a moment passes first.
        Host.Run(0.1f);
        Assert.True(Reach(States.Play));

        Assert.Equal(before, Picture());
        Assert.Equal((2, 1), (Battle.Step, Battle.WithDrawnCount));
        Assert.All(Battle.BallShootPosT.Children, ball => Assert.Equal(Battle.startPos, ball.Position));
        // With no volley since the last undo there is nothing to take back: the count stays 1 and
        // the player can still aim.
        Battle.Undo();
        Assert.Equal((1, States.Play), (Battle.WithDrawnCount, Battle.CurBattleState));
        Shoot(80);
        // Round 2 is made of the first volley and this one; the undone volley between them left no
        // trace in mRound.
        Assert.Equal((2, States.Play), (Battle.mRound, Battle.CurBattleState));
        Assert.Empty(Errors);
    }

    /// <summary>What a prop destroyed before the shot still holds for the next one.</summary>
    [Theory]
    [InlineData("HourGlass:1")]
    [InlineData("Chocolate:1")]
    [InlineData("Virus:1")]
    public void WhatAPropBeganOutlivesAnUndo(string what)
    {
        Start($"900 900 900 . {what} . . . . .");
        Assert.Equal("", Turn());
        // The prop stands in column 4 of a drawing with one line, and the last line of a drawing
        // is row 2.
        BrickAt(4, 2).ReduceHp(BrickBase.SureKill, HarmType.Item, true);
        Host.Run(1);
        var before = Turn();
        Assert.NotEqual("", before);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.5f);
        Assert.True(Battle.Undo());
        Assert.True(Reach(States.Play));
        Assert.Equal(before, Turn());
        Shoot(20);
        // The next full volley uses the effect up. The hourglass kept the rows in place, so the
        // first 900 brick is still in row 2; with the other props it has fallen to row 1.
        Assert.Equal(("", what.StartsWith("Hour") ? 2 : 1), (Turn(), Grid.unitList[0].GetMainCell()!.ToPoint().Y));

        // Gives an empty string when no effect is pending, and otherwise words that show in a
        // failed comparison which flag differs.
        static string Turn() => (Battle.HourGlass ? "rows stay" : "") + (Battle.isKillChocolate ? "no chocolate" : "") + (Battle.isKillVirus ? "no virus" : "");
    }

    /// <summary>Who counts poor volleys, or those that are left, leaves out the undone ones.</summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(20)]
    public void AnUndoneVolleyCountsForNothing(float later)
    {
        Start("900 . . . . . . . . InvisibleRotation");
        var redirector = UnitAt(9, 2).Get<InvisibleRotation>()!.UnitValue;
        Assert.True(redirector < 0, "It has no count");
        Battle.doFire(new(0.1f, 1));
        // Stops at Fall or after the given time, whichever is first: with 0.5 the undo comes early
        // in the volley, with 20 there is time for the rows to begin falling.
        Host.RunUntil(() => Battle.CurBattleState == States.Fall, later);
        Assert.True(Battle.Undo());
        Assert.True(Reach(States.Play));
        Assert.Equal((0, "", redirector), (Battle.UnKillBrickRound, Battle.szfirstHitPointList, UnitAt(9, 2).Get<InvisibleRotation>()!.UnitValue));
    }

    /// <summary>Its last brick bursts already, or what the level asks for flies to its counter.</summary>
    [Theory]
    [InlineData("1 . . . . . . . . .", WinConditonType.AllBrick, 0)]
    [InlineData("Coke:1 900 . . . . . . . .", WinConditonType.Coke, 1)]
    public void AWinIsNeverTakenBack(string drawing, WinConditonType goal, int number)
    {
        Start(Level(drawing, (goal, number)));
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.3f);
        Assert.True(Battle.CanUndo);
        // Destroying this brick meets the goal: it is the only brick in the first case, and holds
        // the one coke asked for in the second, where the 900 brick remains.
        BrickAt(0, 2).ReduceHp(BrickBase.SureKill, HarmType.Laser, true);
        Host.Run(0.1f);
        // The state is read before Undo is called, as a tuple is evaluated from left to right. The
        // win is still on its way in Wait, yet the undo is already refused.
        Assert.Equal((States.Wait, false), (Battle.CurBattleState, Battle.Undo()));
        Assert.True(Reach(States.Win));
    }

    /// <summary>Those that come next may have been destroyed in an earlier battle.</summary>
    [Fact]
    public void BricksThatStillWaitCount()
    {
        const string row = "1 1 1 1 1 1 1 1 1 .\n";
        // The pool hands out the copies that never stood anywhere first.
        for (var battle = 0; battle < 2; battle++)
        {
            Start(row + "900");
            DestroyRow(3);
        }
        // Fourteen lines put the nine weak bricks in row 2 and the 900 brick in row 15, where it
        // is not yet in Grid.unitList. The field can thus be emptied without winning, and the undo
        // must stay possible.
        Start("900\n" + string.Concat(Enumerable.Repeat(".\n", 12)) + row);
        Battle.doFire(new(1, 0.3f));
        DestroyRow(2);
        Assert.Empty(Grid.unitList);
        Assert.True(Battle.CanUndo);

        // Column 9 is left out because the drawn row is empty there. One point of damage is enough
        // for bricks drawn with 1.
        void DestroyRow(int number)
        {
            for (var column = 0; column < 9; column++)
                BrickAt(column, number).ReduceHp(1, HarmType.Laser, true);
            Host.Run(1);
        }
    }

    [Fact]
    public void HalfASecondLaterThePlayerAims()
    {
        Start(Drawing);
        Battle.doFire(new(0.1f, 1));
        Host.Run(1);
        Battle.Undo();
        // The two runs enclose the delay: still waiting after 0.47 seconds, aiming again after
        // 0.52.
        Host.Run(0.47f);
        Assert.Equal(States.Wait, Battle.CurBattleState);
        Host.Run(0.05f);
        Assert.Equal(States.Play, Battle.CurBattleState);
    }

    /// <summary>
    /// Levels 1 to 20 are the range probed: 20 still teaches and 21 does not. Having undone a shot
    /// before, or having seen the guide, each prevents the lesson on its own.
    /// </summary>
    [Theory]
    [InlineData(1, false, false, "900 . . . . . . . . .", true)]
    [InlineData(20, false, false, "900 900 900 900 900 900 900 900 900 900", true)]
    [InlineData(21, false, false, "900 . . . . . . . . .", false)]
    [InlineData(11, false, true, "900 . . . . . . . . .", false)]
    [InlineData(11, true, false, "900 . . . . . . . . .", false)]
    // A good shot, after which one level teaches it all the same.
    [InlineData(10, false, false, "900 900 900 900 900 900 900 900 900 900\n1 1 1 1 1 1 1 1 1 1", false)]
    [InlineData(11, false, false, "900 900 900 900 900 900 900 900 900 900\n1 1 1 1 1 1 1 1 1 1", true)]
    public void NewPlayersLearnOnceToTakeAShotBack(int level, bool hasUndone, bool knowsLesson, string bricks, bool isTaught)
    {
        var data = Level(bricks);
        data.levelConfig.Number = level;
        Start(data);
        (Player.Withdrawned, Player.WithDrawnGuide) = (hasUndone, knowsLesson);
        // Listening starts before the shot, since the event is sent during it. The list must then
        // hold exactly one of the two events.
        var events = Listen(OZKEvent.EventType.Guide_WithDrawn, OZKEvent.EventType.BATTLE_SHOW_BASIC);
        Shoot(90);
        Assert.Equal([isTaught ? OZKEvent.EventType.Guide_WithDrawn : OZKEvent.EventType.BATTLE_SHOW_BASIC], events);
        // The second poor shot loses, unless the first one was taken back.
        if (isTaught)
        {
            Battle.Undo();
            // One second is more than the half second an undo takes, so the next shot finds the
            // battle in Play.
            Host.Run(1);
        }
        Shoot(90);
        Assert.Equal(isTaught ? States.Play : States.Lose, Battle.CurBattleState);
    }
}
