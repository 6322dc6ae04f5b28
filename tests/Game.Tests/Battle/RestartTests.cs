/*
 * Brings a battle into a chosen state or moment, ends it with Restart or QuitBattle and checks
 * that nothing of it reaches the new field. Player.Sp is set in each test because starting a level
 * and an accepted restart normally take one each. Time passes only through Host, so a test that
 * goes on after a restart first waits for the state to be Init again.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

public class RestartTests : BattleTest
{
    [Theory]
    [InlineData(States.Init)]
    [InlineData(States.Play)]
    [InlineData(States.Insert)]
    [InlineData(States.Wait)]
    [InlineData(States.Fall)]
    [InlineData(States.Lose)]
    public void TheLevelStartsOverFromAnyState(States state)
    {
        Player.Sp = 5;
        Load(Level("""
            . . 5 5 5 5 5 . . .
            900 . . . . . . . . .
            """));
        // The condition also does the driving: each poll that misses the wanted state pushes the
        // battle on. For Wait, Fall and Lose it fires whenever the state is Play, so volley
        // follows volley until the bricks have come down far enough.
        Host.RunUntil(() =>
        {
            if (Battle.CurBattleState == state)
                return true;
            Battle.ChangeToPlay();
            if (state == States.Insert)
                Battle.ChangeToInsert();
            else if (Battle.CurBattleState == States.Play && state != States.Play)
                Battle.doFire(new(0.2f, 1));
            return false;
        });
        Assert.Equal(state, Battle.CurBattleState);
        Host.Run(0.12f);
        // Leaves the counter above zero, so that the zero expected after the restart has to come
        // from a reset.
        Battle.WaitStatusWaitCounterPlusPlus();

        Assert.True(Battle.Restart());
        // A second call while the first is under way is refused and costs nothing: 5 less the
        // first start and one restart leaves the 3 expected below.
        Assert.False(Battle.Restart());
        Assert.Equal(G_level_way._retry, GlobalValue.levelway);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Init));
        Host.Step();
        // One for each try.
        Assert.Equal(3, Player.Sp);
        Assert.Equal((20, 0, 0, 0), (Battle.BallShootPosT.ChildCount, Battle.Step, Battle.score, Battle.WaitStatusWaitCounter));
        // Sorting makes the order of the units irrelevant; full strength shows that earlier
        // volleys left no trace.
        Assert.Equal([5, 5, 5, 5, 5, 900], Grid.unitList.Select(unit => unit.Get<BrickBase>()!.hp).Order());
        Battle.ChangeToPlay();
        Shoot(80);
        Assert.Equal((States.Play, 1), (Battle.CurBattleState, Battle.Step));
        Assert.Empty(Errors);
    }

    /// <summary>They leave the laser as they are taken away, which must not fire it at the bricks of the new field.</summary>
    [Fact]
    public void BallsInALaserDoNothingToTheNewField()
    {
        Player.Sp = 50;
        Start("""
            . . . . StoneStatue1:300
            . . . . LaserCross
            . . . . .
            """);
        // Physics and frames meet in six different ways.
        for (var frames = 0; frames < 6; frames++)
        {
            // Looked up again in each round, because the restart has replaced the field and its
            // units.
            var laser = UnitAt(4, 3);
            Battle.doFire(Vector2.Normalize(laser.CenterPos() - Battle.startPos));
            Assert.True(Host.RunUntil(() => laser.Get<Laser>()!.isWork));
            Assert.True(Host.RunUntil(() => (int)MathF.Round(Clock.Now * 60) % 6 == frames
                && Battle.BallShootPosT.Children.Any(ball => Vector2.Distance(ball.Position, laser.CenterPos()) < 0.2f)));

            Assert.True(Battle.Restart());
            Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Init));

            // The statue stands straight above the laser, in the line of its cross, so a late shot
            // would show here.
            Assert.True(BrickAt(4, 4).Sp!.Node.IsActive);
            Battle.ChangeToPlay();
            Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play));
        }
    }

    /// <summary>Rockets would fly over the new field, or over the drawing board.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsInTheAirLeavesWithTheBattle(bool isRetry)
    {
        Player.Sp = 50;
        Start("""
            60 60 60 60 60 60 60 60 60 60
            . . . Missile:1 Missile:1 Missile:1 Missile:1 . . .
            """);
        Battle.doFire(Vector2.UnitY);
        Assert.True(Host.RunUntil(static () => World.Root.GetAllBelow<RocketBullet>().Count > 2));
        // The pause is still on when the battle ends, so the rockets have to go without the battle
        // running on.
        Battle.IsPause = true;
        Host.Run(3);
        if (isRetry)
            Assert.True(Battle.Restart());
        else
            Battle.QuitBattle();
        Host.Run(0.1f);
        Assert.Empty(World.Root.GetAllBelow<RocketBullet>());
    }

    [Fact]
    public void WithoutStaminaThereIsAnOffer()
    {
        Start("900 . .");
        Player.Sp = 0;
        Assert.False(Battle.Restart());
        Assert.Equal((States.Play, "5"), (Battle.CurBattleState, GlobalValue.Purchase_scene));
        Host.Step(3);
        Assert.True(UIManager.Ins.HasBox);
        // With time left on this the restart is accepted although Sp is 0, and Sp stays 0.
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 60;
        Assert.True(Battle.Restart());
        Assert.Equal((0, true), (Player.Sp, GlobalValue.isUnlimitSpEnter));
    }
}
