namespace BrickVolley;

/// <summary>What a ball does by itself; the state machine finds these methods by their names.</summary>
public sealed partial class Ball
{
    const float checkTime = 0.2f;

    /// <summary>Of a cell: a ball that comes no further between two checks hangs.</summary>
    const float leastWay = 0.12f;

    /// <summary>Degrees a second.</summary>
    const float spin = 400;

    float sinceSpeedCheck;
    float lastSCheckTime;
    float tmpS;
    Vector2 positionS;

    void Idle_Enter()
    {
        Rest();
        Node.Layer = Layers.Of("NoCollisionInAim");
        sp.Node.LocalAngle = 0;
        Get<BallTrail>()?.HideTrail();
    }

    void Fly_Update()
    {
        if (GameHelper.Pausing())
            return;
        CheckSpeed();
        CheckProgress();
        sp.Node.LocalAngle += spin * Clock.Delta;
    }

    void AddForce_Enter()
    {
        historyCollisionPosition.Clear();
        mRigidbody2D.Velocity = Nudged(mRigidbody2D.Velocity, Speed);
    }

    void AddForce_Update() => fsm.ChangeState(BallState.Fly);

    void BeginChecks()
    {
        historyCollisionPosition.Clear();
        positionS = Node.Position;
        lastSCheckTime = sinceSpeedCheck = tmpS = jumps = 0;
        sentBy = null;
    }

    void CheckSpeed()
    {
        sinceSpeedCheck += Clock.Delta;
        if (sinceSpeedCheck <= checkTime)
            return;
        sinceSpeedCheck = 0;
        Head(mRigidbody2D.Velocity);
    }

    void CheckProgress()
    {
        var position = Node.Position;
        tmpS += Vector2.Distance(position, positionS);
        positionS = position;
        lastSCheckTime += Clock.Delta;
        if (lastSCheckTime < checkTime)
            return;
        var hangs = tmpS < leastWay * LevelManager.Instance.itemWidth;
        lastSCheckTime = tmpS = 0;
        if (!hangs && !IsLost(position) && !RockOutline.Encloses(position))
            return;
        log += $"{(hangs ? "hung" : "was lost")} at {position}\n";
        BattleBase.Running?.ForceBackABall(this, 0.02f);
    }

    /// <summary>A brick that moved over the ball may have pushed it through a wall; the volley would never end.</summary>
    static bool IsLost(Vector2 position) =>
        !LevelManager.Instance.BattleRect.ToRect().Grow(LevelManager.Instance.itemWidth).Contains(position);
}
