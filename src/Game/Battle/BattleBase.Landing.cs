namespace BrickVolley;

/// <summary>How balls come home: the first one that lands says where the next volley starts.</summary>
public abstract partial class BattleBase
{
    /// <summary>Between the wall and a ball that lies there.</summary>
    const float wallDistance = 0.1f;

    /// <summary>A ball touched the bottom.</summary>
    public void MakeBallBack(Ball ball)
    {
        if (ball.CurState is not (Ball.BallState.Fly or Ball.BallState.AddForce))
            return;
        if (volley.Landing is null)
            SetFallPos(ball.Node.Position.X);
        ball.MoveToFallPos(fallPos);
    }

    /// <summary>A ball arrived where the next volley starts.</summary>
    public void BackInPosFinish(Ball ball)
    {
        GameSoundManager.instance.playSoundByLock("sound_ball_home", 0.12f);
        ShowBallsHome(++volley.Home);
        if (volley.Home == standing.Balls)
            EndVolley();
    }

    /// <summary>A ball hangs: pulls it home.</summary>
    public void ForceBackABall(Ball ball, float seconds)
    {
        if (ball.CurState != Ball.BallState.Fly)
            return;
        ball.ForceBack(fallPos, seconds, volley.Landing is null ? Ball.BallState.FakeIdle : Ball.BallState.Idle);
        BackInPosFinish(ball);
    }

    /// <summary>Pulls all balls home; the rest of the volley isn't shot.</summary>
    /// <param name="withChangeStatus">The player wanted it, and the turn goes on.</param>
    public void ReycleAllBalls(bool withChangeStatus, float seconds)
    {
        foreach (var ball in BallShootPosT.Children)
            ball.Need<Ball>().ForceBack(fallPos, seconds, Ball.BallState.Idle);
        volley.IsCutShort = true;
        volley.Shot = 0;
        ShowBallsHome(standing.Balls);
        ShowBallsToShoot(standing.Balls);
        if (!withChangeStatus)
            return;
        volley.IsRecalled = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_BASIC);
        Run(EndLater());

        IEnumerator<Wait> EndLater()
        {
            yield return Wait.Seconds(seconds);
            EndVolley();
        }
    }

    /// <summary>A ball touched something: the first brick of each volley is remembered.</summary>
    public void LogFirstHitObject(Node collObj)
    {
        if (volley.FirstHit is not null || collObj.Layer != Stage.BrickLayer || collObj.Parent?.Get<CellUnit>() is not { } unit)
            return;
        volley.FirstHit = new(unit.InitCol, unit.InitRow);
    }

    /// <summary>Balls that were pulled home before anybody knew where that is.</summary>
    protected void SendWaitingBallsHome()
    {
        foreach (var ball in BallShootPosT.Children)
            ball.Need<Ball>().LastToFallPos(fallPos);
    }

    void SetFallPos(float x)
    {
        var field = LevelManager.Instance.BattleRect.ToRect();
        var distance = curShootBallInfo.raidus + wallDistance;
        volley.Landing = standing.Start with { X = Math.Clamp(x, field.Min.X + distance, field.Max.X - distance) };
        volley.SinceLanding = 0;
        ShowBallsHome(1);
        ShowHomeMark();
        SendWaitingBallsHome();
    }

    void ShowHomeMark()
    {
        PlaceMark(BallFallConterTxt, fallPos, above: 0.45f);
        BallFallConterTxt.Node.Active = EndBallEffectConainter.Active = true;
        BallConterTxt.Node.Active = false;
    }

    void ShowBallsHome(int count) => BallFallConterTxt.Text = "x" + count;

    void EndVolley()
    {
        // After an undo the player aims again, and no row falls.
        if (!volley.IsUndone)
            volley.IsOver = true;
        ShowBallsToShoot(standing.Balls + standing.FoundBalls);
    }
}
