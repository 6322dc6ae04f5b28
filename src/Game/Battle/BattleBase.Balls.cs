namespace BrickVolley;

/// <summary>The row of balls below <see cref="BallShootPosT"/>; the first one is shot first.</summary>
public abstract partial class BattleBase
{
    const int mostInPool = 200;

    public void InitBalls(int count, Vector2 localPosition, float scale)
    {
        var template = BallManager.Instance.getBallStruct(curBallType);
        // Their count says nothing once the first ones have left.
        var last = BallShootPosT.ChildCount > 0 ? BallShootPosT[BallShootPosT.ChildCount - 1].Need<Ball>().Id : 0;
        for (; count > 0; count--)
        {
            var ball = ObjPoolManager.Instance.Get(template);
            ball.SetParent(BallShootPosT, keepPlace: false);
            ball.LocalPosition = localPosition;
            ball.Zoom = scale;
            ball.Need<Ball>().Id = ++last;
            ball.Active = true;
        }
        IsPause = false;
    }

    public void ResetBalls()
    {
        while (BallShootPosT.ChildCount > 0)
            RecycleBall(BallShootPosT.ChildCount - 1);
    }

    /// <summary>What was picked up joins the volley.</summary>
    public void DoAddBalls()
    {
        // The first ball may still be on its way there.
        InitBalls(standing.FoundBalls, BallShootPosT.ToLocal(fallPos), scale);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_ShowAddBall);
        GameSoundManager.instance.playSound("sound_brick_harvest");
        standing.Balls += standing.FoundBalls;
        standing.FoundBalls = 0;
        ShowBallsToShoot(standing.Balls);
    }

    /// <summary>For this round only.</summary>
    public void DoRoundAddBalls(int count)
    {
        InitBalls(count, BallShootPosT[0].LocalPosition, scale);
        standing.Balls += count;
        standing.RoundBalls += count;
        ShowBallsToShoot(standing.Balls);
    }

    /// <summary>The round is over.</summary>
    public void DoRemoveRoundAddBalls()
    {
        RecycleFirstBalls(standing.RoundBalls);
        standing.Balls -= standing.RoundBalls;
        standing.RoundBalls = 0;
        standing.CanDoubleBalls = true;
        ShowBallsToShoot(standing.Balls);
    }

    /// <summary>Lends another skin for this level, with the balls and the aim that it brings.</summary>
    public void DoChangeBall(BallType kind)
    {
        RecycleFirstBalls(standing.Balls);
        var (before, after) = (DataHelper.GetBallVOByType(curBallType), DataHelper.GetBallVOByType(kind));
        lentBall = curBallType = kind;
        CurShootBallTmp = BallManager.Instance.getBallStruct(kind);
        BallAimExtraNum = after?.exAimNum ?? 0;
        standing.Balls += (after?.exBallNum ?? 0) - (before?.exBallNum ?? 0);
        InitBalls(standing.Balls, posOffset, scale);
        ShowBallsToShoot(standing.Balls);
        ShowIdleEffects();
    }

    /// <summary>Some skins shine where the balls lie.</summary>
    protected void ShowIdleEffects()
    {
        foreach (var container in (Node[])[StartBallEffectConainter, EndBallEffectConainter])
        {
            if (container.ChildCount > 0)
                container[0].DestroyNow();
            if (CurShootBallTmp?.Get<Ball>() is not { HasIdelEffect: true, IdelTmp: { } template })
                continue;
            var effect = ObjPoolManager.Instance.Get(template);
            effect.SetParent(container, keepPlace: false);
            effect.LocalPosition = default;
            effect.Active = true;
        }
    }

    protected void ShowBallsToShoot(int count) => BallConterTxt.Text = "x" + count;

    void RecycleFirstBalls(int count)
    {
        for (; count > 0 && BallShootPosT.ChildCount > 0; count--)
            RecycleBall(0);
    }

    void RecycleBall(int index)
    {
        var ball = BallShootPosT[index];
        ObjPoolManager.Instance.Recyle(ball, maxCount: mostInPool);
        // Without room in the pool it is only destroyed at the end of the frame.
        if (ball.Parent == BallShootPosT)
            ball.DestroyNow();
    }
}
