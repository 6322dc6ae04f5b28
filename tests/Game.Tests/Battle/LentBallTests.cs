/*
 * Checks balls that the player has only for a while: one on a time limit, and Santa's, which is
 * lent for a level. Both bring ten more balls than the normal one, so each check compares ball
 * type and ball count together. The tests restart, win or start levels anew to see when the loan
 * lasts and when the normal ball returns.
 */
namespace BrickVolley.Tests.Battle;

public sealed class LentBallTests : BattleTest
{
    /// <summary>A level is played to its end with what it began with; the next try has the player's own ball.</summary>
    [Fact]
    public void ALentBallWhoseTimeEndsStaysForTheLevel()
    {
        // The loan ends two seconds from now, and three are played before the shot.
        Player.MyBalls.Add(new() { ballType = BallType.LavaBall, time = GameHelper.GetCurTimestamp() + 2 });
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.LavaBall));
        Start("900 . .");
        var balls = Battle.BallCount;
        Host.Run(3);
        Shoot(80);
        Assert.Equal((BallType.LavaBall, balls), (Battle.curBallType, Battle.BallCount));

        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 60;
        Assert.True(Battle.Restart());
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Init));
        Host.Step();
        // balls was counted with the lava ball, so the normal one has ten fewer.
        Assert.Equal((BallType.NormalBall, balls - 10), (Battle.curBallType, Battle.BallCount));
        Assert.Empty(Errors);
    }

    [Fact]
    public void SantasBallStaysForTheLevelHoweverOftenItIsTried()
    {
        // NextLevel needs a level 2 to go to after the win.
        var next = Level("900 . .");
        next.levelConfig.Number = 2;
        Store(next);
        Start("900 . .");
        var balls = Battle.BallCount;
        Battle.DoChangeBall(BallType.SantaBall);
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 60;
        for (var retry = 0; retry < 2; retry++)
        {
            Assert.True(Battle.Restart());
            Assert.Equal((BallType.SantaBall, balls + 10), Begun());
        }
        Battle.doWin();
        Host.Run(1);
        Battle.NextLevel();
        // The loan survives both retries but not the step to the next level.
        Assert.Equal((BallType.NormalBall, balls), Begun());

        (BallType, int) Begun()
        {
            // A restart isn't over at once. Ball and count are read one step after the battle has
            // reached Init.
            Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Init));
            Host.Step();
            return (Battle.curBallType, Battle.BallCount);
        }
    }

    [Fact]
    public void SantaLendsHisBallOnceForFreeAndThenForAVideo()
    {
        Start("900 . .");
        var balls = Battle.BallCount;
        // The first round takes the free offer and the second the video, so exactly one of the two
        // buttons shows each time.
        foreach (var isFree in new[] { true, false })
        {
            UIManager.Ins.Show(UIKey.UI_SantaBallFreeTry);
            Host.Run(0.6f);
            var box = World.Find<SantaBallFreeTryBoxPanel>()!;
            Assert.Equal((isFree, !isFree), (box.btn_Free.IsActive, box.btn_ad.IsActive));
            if (isFree)
                box.btn_Free.Clicked!();
            else
                foreach (var video in new[] { EAdType.EAdType_SpBox, EAdType.EAdType_SantaBallFreeTry })
                {
                    // Runs before each event. On the second pass it proves that the success of an
                    // unrelated video has left the box open.
                    Assert.True(UIManager.Ins.HasBox);
                    EventManager.Instance.DispatchEvent(OZKEvent.EventType.AD_Success, new TEventArgs<EAdType>(video));
                }
            Host.Step(2);
            Assert.Equal((BallType.SantaBall, balls + 10), (Battle.curBallType, Battle.BallCount));
            Assert.False(UIManager.Ins.HasBox);

            // Whoever leaves before the first shot finds it in the next level.
            Start("900 . .");
            SantaBallFreeTryControl.OfferWhenDue();
            Assert.Equal((BallType.SantaBall, balls + 10), (Battle.curBallType, Battle.BallCount));
            // The shot uses the loan up; without it the next round would begin with Santa's ball
            // still owed.
            Shoot(80);
        }
        Assert.Equal((2, 2, 2), (Player.FreeTrySantaBall, Player.TrySantaBallWindowOpen, Player.TrySantaBallWindowClose));
        // The loan never becomes the player's own choice of ball.
        Assert.Equal(BallType.NormalBall, Player.CurBall.ballType);
        Assert.Empty(Errors);
    }
}
