namespace BrickVolley;

/// <summary>Aiming, and the volley until every ball is home.</summary>
public abstract partial class BattleBase
{
    public void doFire(Vector2 direction) => throw NotYet();

    public void DefaultStartPos() => startPos = BallShootPosT.Position;

    /// <summary>For a hand that shows how to aim.</summary>
    public void ShowAimLine(Vector2 point)
    {
        if (CurBattleState == BattleStates.Play)
            aimlineController.DrawAimLine(point, startPos, curShootBallInfo);
    }

    /// <summary>Ends the danger warning.</summary>
    public void recycleWarning() => throw NotYet();
}
