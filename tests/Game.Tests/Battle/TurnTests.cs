/*
 * Plays whole turns and checks their order and length: from Play a volley leads to Wait, then the
 * rows move in Fall, and the battle returns to Play or ends in Lose or Win. FireAndRecall makes a
 * volley short, Until runs to a state and returns the seconds it took, and Near compares these
 * with the expected length. Since Until measures from its own call, the calls have to follow the
 * phases in order. Other tests cover late and stuck balls, the ball count, wins, revival and
 * survival levels.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

public class TurnTests : BattleTest
{
    /// <summary>
    /// One brick in the left column, too strong for the volleys here to destroy.
    /// </summary>
    const string Row = "900 . . . . . . . . .";

    /// <summary>Seconds until the battle is in that state.</summary>
    float Until(States state, float atMost = 30)
    {
        var since = Clock.Now;
        // A state that is never reached fails with the one the battle is stuck in.
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == state, atMost), $"Still {Battle.CurBattleState}");
        return Clock.Now - since;
    }

    /// <summary>
    /// Being late by up to four frames is allowed, as states change only on frames; being early is
    /// not.
    /// </summary>
    void Near(float expected, float actual) => Assert.InRange(actual, expected - 0.001f, expected + 4 * Host.FrameTime);

    /// <summary>A volley that is over at once.</summary>
    void FireAndRecall()
    {
        Battle.doFire(Vector2.UnitY);
        // All balls are home after 0.2 seconds, which is then the length of Wait unless something
        // holds it open.
        Battle.ReycleAllBalls(true, 0.2f);
    }

    /// <summary>
    /// The last number is the length of Fall in seconds.
    /// </summary>
    [Theory]
    [InlineData("a usual turn", Row, 0.3f)]
    [InlineData("a cage leaves the field", "Cage 900 . . .", 1.3f)]
    [InlineData("an hourglass was hit", Row, 0.2f)]
    public void EachPhaseHasItsLength(string what, string drawing, float fall)
    {
        Start(drawing);
        // One turn beforehand brings the cage and the 900 down to row 1. The measured fall then
        // takes them to row 0, where the cage leaves and the other brick loses the level.
        if (what.Contains("cage"))
        {
            FireAndRecall();
            Until(States.Fall);
            Until(States.Play);
        }
        var row = Grid.unitList[0].GetMainCell()!.ToPoint().Y;
        FireAndRecall();
        Battle.HourGlass = what.Contains("hourglass");
        Near(0.2f, Until(States.Fall));
        Near(fall, Until(what.Contains("cage") ? States.Lose : States.Play));
        // An hourglass keeps the rows where they are for this turn. After the cage has left, the
        // first unit is the 900.
        Assert.Equal(what.Contains("hourglass") ? row : row - 1, Grid.unitList[0].GetMainCell()!.ToPoint().Y);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ABallLeavesWithEveryThirdStep()
    {
        // Makes one frame equal to one physics step, so that each Host.Step can be counted.
        Host.FrameTime = Clock.FixedStep;
        Start(Row);
        Assert.Equal(("x20", true), (Battle.BallConterTxt.Text, Battle.BallConterTxt.Node.IsActive));
        Battle.doFire(Vector2.UnitY);
        var shot = new List<int>();
        for (var step = 1; step <= 9; step++)
        {
            Host.Step();
            shot.Add(Battle.shootBallCounter);
        }
        // Balls leave at steps 3, 6 and 9, so after nine steps 17 of 20 are still to come.
        Assert.Equal([0, 0, 1, 1, 1, 2, 2, 2, 3], shot);
        Assert.Equal("x17", Battle.BallConterTxt.Text);
        Battle.IsPause = true;
        Host.Run(1);
        // The pause lasts far longer than a shot takes, and yet no ball leaves.
        Assert.Equal(3, Battle.shootBallCounter);
        Battle.IsPause = false;
        Host.RunUntil(() => Battle.shootBallCounter == 20);
        Assert.False(Battle.BallConterTxt.Node.IsActive);
    }

    [Fact]
    public void AWinCountsAlsoBallsThatHadNotLeft()
    {
        Start(Row);
        Battle.doFire(Vector2.UnitY);
        Assert.True(Host.RunUntil(() => Battle.shootBallCounter == 3));
        Battle.doWin();
        Host.Run(0.1f);
        // The three balls in flight are counted again too.
        Assert.Equal(("x20", true), (Battle.BallConterTxt.Text, Battle.BallConterTxt.Node.IsActive));
    }

    [Fact]
    public void LateBallsHurry()
    {
        var level = Level(Row);
        // So many that balls are still flying three seconds after the first has landed.
        level.levelConfig.InitBallCount = 90;
        Start(level);
        Battle.doFire(new(0.1f, 1));
        // True as soon as the first ball has landed; the hurry comes three seconds later, so it is
        // not there at 2.9 but is at 3.05.
        Host.RunUntil(() => Battle.isSetFallPos);
        Host.Run(2.9f);
        Assert.False(Battle.SpeedUp.IsActive);
        Host.Run(0.15f);
        Assert.True(Battle.SpeedUp.IsActive);
        // Twice the usual speed of 18.
        Assert.Contains(Battle.BallShootPosT.Children, ball => Math.Abs(ball.Need<Body>().Velocity.Length() - 36) < 0.1f);
        Host.Run(1);
        Assert.False(Battle.SpeedUp.IsActive);
        Until(States.Play);
    }

    /// <summary>However long it waits until another one lands.</summary>
    [Fact]
    public void ABallThatHungGoesAlongWithTheOthers()
    {
        var level = Level("900 . . . . . . . . .\n. . . . . . . . . .\n. . . . . . . . . .\n. . . . . . . . . .");
        // Slow balls and a high start of the brick give the pulled ball several seconds at home
        // before another lands.
        level.levelConfig.BallSpeed = 30;
        Start(level);
        Battle.doFire(new(0.5f, 1));
        Host.Run(0.5f);
        var hung = Battle.BallShootPosT[3];
        Battle.ForceBackABall(hung.Need<Ball>(), 0.02f);
        Host.Run(2.5f);
        // A ball that is pulled back does not decide where the next volley starts. It lies at the
        // old place until a landing sets the new one.
        Assert.Equal((false, Battle.startPos), (Battle.isSetFallPos, hung.Position));
        Until(States.Play);
        // The place has moved away from the middle, so the check below would find a ball that
        // stayed behind.
        Assert.NotEqual(default, Battle.startPos.X);
        Assert.All(Battle.BallShootPosT.Children, ball => Assert.Equal(Battle.startPos, ball.Position));
    }

    /// <summary>Also when the last one was only just pulled home.</summary>
    [Fact]
    public void FoundBallsLieWithTheOthers()
    {
        var level = Level(Row);
        level.levelConfig.InitBallCount = 1;
        Start(level);
        Battle.doFire(Vector2.UnitY);
        Host.Run(0.3f);
        Battle.AddBallCount = 2;
        Battle.ForceBackABall(Battle.BallShootPosT[0].Need<Ball>(), 0.02f);
        Until(States.Play);
        // These are the one ball that was pulled home and the two that were found.
        Assert.All(Battle.BallShootPosT.Children, ball => Assert.Equal(Battle.startPos, ball.Position));
    }

    /// <summary>A portal may lead into a closed room. But whoever still breaks something flies on, only not for ever.</summary>
    [Theory]
    [InlineData(false, 50, 65)]
    [InlineData(true, 290, 310)]
    public void BallsThatNeverLandAreCalledHome(bool doHarm, float from, float to)
    {
        Start(Row);
        var (brick, start) = (BrickAt(0, 2), Clock.Now);
        var signs = Listen(OZKEvent.EventType.BATTLE_SHOW_RECYLEGUIDE);
        Battle.doFire(Vector2.UnitY);
        // Puts each flying ball back to the same point at every poll, so none can land. With harm
        // done all the time the battle waits about 300 seconds instead of about 50 before it calls
        // them home.
        Host.RunUntil(() =>
        {
            foreach (var ball in Battle.BallShootPosT.Children)
                if (ball.Need<Ball>().CurState == Ball.BallState.Fly)
                    ball.Position = default;
            if (doHarm)
            {
                // It heals.
                brick.hp = 900;
                brick.ReduceHp(1, HarmType.Ball, true);
            }
            return Battle.CurBattleState != States.Wait;
        }, to);
        Assert.InRange(Clock.Now - start, from, to);
        Assert.Equal((States.Fall, true), (Battle.CurBattleState, Battle.secondSpeedUpfinish));
        // The hint to recall the balls comes once, however long the wait is.
        Assert.Single(signs);
    }

    [Fact]
    public void TheRecallIsHintedAtAlsoWhileManyBallsAreLate()
    {
        Start(Row);
        var signs = Listen(OZKEvent.EventType.BATTLE_SHOW_RECYLEGUIDE);
        Battle.doFire(Vector2.UnitY);
        Assert.True(Host.RunUntil(() =>
        {
            // Holds ten of the twenty balls in the air and lets the others land.
            foreach (var ball in Battle.BallShootPosT.Children.Take(10))
                if (ball.Need<Ball>().CurState == Ball.BallState.Fly)
                    ball.Position = default;
            return signs.Count > 0;
        }));
        // The hint came with just the ten free balls down, so it does not wait for the volley to
        // be nearly over.
        Assert.Equal(10, Battle.fallBallCounter);
    }

    /// <summary>Each is used up before the rows fall, and still stands there as they do.</summary>
    [Theory]
    [InlineData("LaserHorizontal")]
    [InlineData("MultiDirection")]
    public void WhatIsUsedUpLosesNoLevel(string word)
    {
        Start($"""
            900 . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . . . .
            . . . . {word} . . . . .
            """);
        FireAndRecall();
        Until(States.Fall);
        Until(States.Play);
        // One turn has brought it from row 2 to row 1, so the next fall would lose the level if it
        // still counted.
        var unit = UnitAt(4, 1);
        Battle.doFire(unit.CenterPos() - Battle.startPos);
        Host.Run(0.2f);
        Battle.ReycleAllBalls(true, 0.2f);
        Until(States.Fall);
        // Also stops at Lose, so that a lost level shows in the next check instead of running out
        // of time.
        Assert.True(Host.RunUntil(() => Battle.CurBattleState is States.Play or States.Lose, 5));
        Assert.Equal(States.Play, Battle.CurBattleState);
        Host.Run(1);
        // Just the 900 remains; the used unit has gone without ending the battle.
        Assert.Single(Grid.unitList);
    }

    [Fact]
    public void BricksMayHoldTheVolleyOpen()
    {
        Start(Row);
        FireAndRecall();
        Battle.WaitCounterPlusThenMinus(1.5f);
        // The balls are home after 0.2 seconds, but the counter keeps the state at Wait for the
        // full 1.5.
        Near(1.5f, Until(States.Fall));
    }

    [Fact]
    public void BallsJoinAndLeaveWhenTheRowsFall()
    {
        Player.RoundAddBallNum = 7;
        Start(Row);
        // The usual 20 and 7 for this round.
        Assert.Equal(27, Battle.BallCount);
        Battle.AddBallCount = 2;
        FireAndRecall();
        Until(States.Fall);
        Until(States.Play);
        // The 7 leave with the falling rows and the 2 found ones join: 27 - 7 + 2 = 22.
        Assert.Equal((22, 22, "x22"), (Battle.BallCount, Battle.BallShootPosT.ChildCount, Battle.BallConterTxt.Text));
        Assert.Equal(0, Player.RoundAddBallNum);
    }

    /// <summary>
    /// Zero stands for the usual speed of 18 and size of 1; otherwise the numbers are per cent of
    /// these, so 150 gives 27. A speed of 55 gives 9, as 50 would, and not 9.9.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 18, 1)]
    [InlineData(150, 50, 27, 0.5f)]
    [InlineData(55, 100, 9, 1)]
    public void ALevelSetsSpeedAndSizeOfTheBalls(int speed, int size, float inWorld, float zoom)
    {
        var level = Level(Row);
        (level.levelConfig.BallSpeed, level.levelConfig.BallSize) = (speed, size);
        Start(level);
        // The ball shown while aiming has to match the real ones in size.
        Assert.Equal((inWorld, zoom, zoom), (Battle.BallSpeed, Battle.BallShootPosT[0].Zoom, Battle.aimlineController.VisualBall.Zoom));
        Assert.Equal(inWorld, Battle.curShootBallInfo.speed);
    }

    [Fact]
    public void AWinPaysAndLeadsOn()
    {
        var events = Listen(OZKEvent.EventType.BATTLE_SHOW_BASIC, OZKEvent.EventType.BATTLE_SHOW_WIN);
        Player.Sp = 3;
        Start("1 . . . 50", (WinConditonType.Coke, 2));
        Battle.doFire(Vector2.UnitY);
        Host.Run(0.1f);
        Battle.AddCollectCounter(WinConditonType.Coke, 1);
        // One of two collected does not end the volley.
        Assert.Equal(States.Wait, Battle.CurBattleState);
        Battle.score = 301;
        Battle.AddCollectCounter(WinConditonType.Coke, 1);
        // At once, whatever one still gets to see: the gift of the first battle, and the reward.
        Assert.Equal((States.Win, 3, 2, ConstantConfig.INIT_COIN + ConstantConfig.LEVEL_NORMAL_COIN_REWARD),
            (Battle.CurBattleState, Player.Sp, Player.CurrentLevelNum, Player.Diamond));
        Host.Run(0.25f);
        Assert.Equal([OZKEvent.EventType.BATTLE_SHOW_BASIC, OZKEvent.EventType.BATTLE_SHOW_WIN], events);
        Assert.True(Battle.LogoEff is { IsActive: true });
        // A battle that is won can't be started over.
        Assert.False(Battle.Restart());

        var settlement = Battle.Run(Battle.DoAddEndScore());
        Assert.True(Host.RunUntil(() => settlement.IsDone));
        // The settlement also clears the field: the 50 was still standing at the win.
        Assert.Equal((3, 0), (Battle.GetStar(), Grid.unitList.Count));
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheNextLevelStartsFresh()
    {
        var next = Level(Row);
        // The follower has to be stored under number 2 before the first level is won.
        next.levelConfig.Number = 2;
        Store(next);
        Start("1 . . .", (WinConditonType.Coke, 1), (WinConditonType.Toast, 2), (WinConditonType.Lock, 3));
        Battle.AddBallCount = 5;
        Battle.AddCollectCounter(WinConditonType.Toast, 2);
        Battle.doWin();
        Host.Run(1);
        Battle.NextLevel();
        // A second call must not skip a level; the number below is still 2.
        Battle.NextLevel();
        Until(States.Init);
        Host.Step();
        Assert.Equal((2, 20, false, 0, 0), (LevelManager.LevelNumberToLoad, Battle.BallShootPosT.ChildCount, Battle.isWin, Battle.score, Battle.AddBallCount));
        // With no target of its own the level asks for all bricks, and the two other places of the
        // first level are emptied.
        Assert.Equal([WinConditonType.AllBrick, WinConditonType.None, WinConditonType.None], Battle.winConditionList.Select(target => target.type));
        Assert.Equal(0, Battle.GetCollectCount(WinConditonType.Toast));
    }

    [Fact]
    public void ALossCanBeRevived()
    {
        var events = Listen(OZKEvent.EventType.BATTLE_SHOW_LOSE);
        Start("""
            . . . . . . . . . 30
            900 . . . . . . . . .
            """);
        FireAndRecall();
        Until(States.Fall);
        Until(States.Play);
        // The 900 now stands in row 1, one fall above a loss.
        Assert.True(Battle.isWarning && Battle.warningfx.IsActive);
        var marks = ((BattleTopControl)UIManager.Ins.GetUIControl(UIKey.UI_BattleTop)!).warings;
        // One mark for each of the ten columns, at the height of the lowest row. They go after
        // about three seconds.
        Assert.Equal(10, marks.Count);
        Assert.All(marks, mark => Assert.Equal(Grid.GetCell(0).CenterPos().Y, mark.Position.Y));
        Host.Run(3.1f);
        Assert.False(Battle.warningfx.IsActive);
        Assert.Empty(marks);

        FireAndRecall();
        Until(States.Lose);
        Assert.Single(events);
        // As a rabbit does when it dies.
        Battle.Lose();
        // Neither a second loss nor a move by no rows changes anything.
        Battle.MoveUp(0);
        Assert.Equal(States.Lose, Battle.CurBattleState);
        Battle.MoveUp(3);
        // The rows go up by three, from 0 to 3 and from 1 to 4, and play goes on with the strength
        // unchanged.
        Assert.Equal((States.Play, 900, 30), (Battle.CurBattleState, BrickAt(0, 3).hp, BrickAt(9, 4).hp));
        Shoot(90);
        // The next fall brings the 900 to row 2, still clear of the bottom.
        Assert.Equal(States.Play, Battle.CurBattleState);
    }

    [Fact]
    public void ALateCountWinsALostLevelAndNoReviveUndoesThat()
    {
        Start(Row, (WinConditonType.Coke, 1));
        Battle.doLose();
        Battle.AddCollectCounter(WinConditonType.Coke, 1);
        // Neither this nor ChangeToPlay may lead out of Win.
        Battle.MoveUp(1);
        Battle.ChangeToPlay();
        Assert.Equal(States.Win, Battle.CurBattleState);
    }

    [Fact]
    public void ChocolateEatsItsWayUnlessSomeIsDestroyed()
    {
        Start("""
            . . . . . . . . . .
            9 Chocolate:40 . . . 7 . . . .
            . . . . . . . . . .
            """);
        // As if some had been destroyed in this turn. It holds the chocolate back once; in the
        // turn after that it spreads.
        Battle.isKillChocolate = true;
        FireAndRecall();
        Until(States.Fall);
        Until(States.Play);
        Host.Run(0.5f);
        Assert.Equal(1, Grid.GetLeftChocolateCount());
        FireAndRecall();
        Until(States.Fall);
        Until(States.Play);
        Host.Run(0.5f);
        // The new chocolate takes the place of the 9 beside it and has the 40 of the old one. The
        // 7 has no chocolate next to it and stays a plain brick.
        Assert.Equal((BrickType.Chocolate, 40, true), (UnitAt(0, 1).UnitPrefabKey, BrickAt(0, 1).hp, UnitAt(0, 1).Node.IsActive));
        // Cells are counted row by row, ten to a row, so number 10 is column 0 of row 1.
        Assert.Equal(Grid.GetCell(10).Node.Position, UnitAt(0, 1).Node.Position);
        Assert.Equal(BrickType.Normal, UnitAt(5, 1).UnitPrefabKey);
    }

    [Fact]
    public void IceCoversPlainBricksOnly()
    {
        Start("9 Bubble 9 . Normal2x1 . 9");
        // Asks for far more than the three that can freeze, so each of them is taken and the
        // result does not depend on chance.
        Battle.ChangeIceToRandomNormalBrick(50);
        Assert.Equal([true, false, true, false, true], Grid.unitList.Select(unit => unit.Status is >= 1 and <= 3));
        // With nothing left to freeze, the call has to end quietly.
        Battle.ChangeIceToRandomNormalBrick(1);
    }

    [Fact]
    public void SurvivalLevelsAllowSoManyVolleys()
    {
        Player.RoundAddBallNum = 50;
        NewSurvivalLevel(Player) = 2;
        var left = new List<int>();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_Survival_Step, args => left.Add(((TEventArgs<int>)args!).Data));
        var level = Level(Row);
        // Two volleys are allowed. The number left is announced at the start and after the first
        // one.
        level.levelConfig.RoundCounter = 2;
        Start(level, LevelMetrix.SURVIVAL);
        FireAndRecall();
        Near(0.2f, Until(States.Fall));
        // These levels have a turn of their own between the fall and the next aim.
        Near(0.52f, Until(States.NpcTurn));
        Near(0.84f, Until(States.Play));
        Assert.Equal([2, 1], left);
        // The warning is for the last volley, as the brick stands no lower than before.
        Assert.True(Battle.isWarning);
        FireAndRecall();
        Until(States.Lose);
        // The level is lost by the number of volleys: the brick is still in row 2, since rows
        // don't fall here.
        Assert.Equal(900, BrickAt(0, 2).hp);
        // They are for the road.
        Assert.Equal(50, Player.RoundAddBallNum);
    }
}
