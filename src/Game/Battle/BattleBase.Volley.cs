namespace BrickVolley;

/// <summary>Aiming, and the volley until every ball is home.</summary>
public abstract partial class BattleBase
{
    public void doFire(Vector2 direction) => throw NotYet();

    /// <summary>A ball touched the bottom.</summary>
    public void MakeBallBack(Ball ball) => throw NotYet();

    /// <summary>A ball arrived where the next volley starts.</summary>
    public void BackInPosFinish(Ball ball) => throw NotYet();

    /// <summary>A ball hangs: pulls it home.</summary>
    public void ForceBackABall(Ball ball, float seconds) => throw NotYet();

    /// <summary>Pulls all balls home; the rest of the volley isn't shot.</summary>
    public void ReycleAllBalls(bool withChangeStatus, float seconds) => throw NotYet();

    /// <summary>A ball touched something: the first brick of each volley is remembered.</summary>
    public void LogFirstHitObject(Node collObj) => throw NotYet();

    public void DefaultStartPos() => startPos = BallShootPosT.Position;

    public void ShowAimLine(Vector2 point) => throw NotYet();

    public void InitBalls(int count, Vector2 localPosition, float scale) => throw NotYet();

    public void ResetBalls() => throw NotYet();

    /// <summary>What was picked up joins the volley.</summary>
    public void DoAddBalls() => throw NotYet();

    /// <summary>For this round only.</summary>
    public void DoRoundAddBalls(int count) => throw NotYet();

    public void DoChangeBall(BallType kind) => throw NotYet();

    /// <summary>Ends the danger warning.</summary>
    public void recycleWarning() => throw NotYet();
}
