namespace BrickVolley;

/// <summary>What the battle tells a ball to do. An order that doesn't fit its state is ignored.</summary>
public sealed partial class Ball
{
    public void ShootByDirection(Vector2 dir, float speed) => throw NotYet();

    /// <summary>After it touched the bottom; counts as home when it arrives.</summary>
    public void MoveToFallPos(Vector2 fallPos) => throw NotYet();

    /// <summary>Glides there through everything.</summary>
    public void ForceBack(Vector2 pos, float time, BallState finishState) => throw NotYet();

    /// <summary>For a ball that waits, already counted, in FakeIdle.</summary>
    public void LastToFallPos(Vector2 fallPos) => throw NotYet();

    public void SetSpeedUp(float speed) => throw NotYet();

    /// <summary>Turns the course a little, out of a loop of bounces.</summary>
    public void ChangeToAddForceAndBack(Vector2 force, float power) => throw NotYet();

    public void Pause() => throw NotYet();

    public void Resume() => throw NotYet();

    static NotImplementedException NotYet() => new("Balls aren't built yet");
}
