namespace BrickVolley;

/// <summary>For whatever balls touch.</summary>
static class BallTouch
{
    /// <summary>Any ball, whatever it is doing.</summary>
    internal static bool IsByBall(this in Contact contact) => contact.Other.Node.Tag == "Ball";

    /// <summary>
    /// The ball that touched, entered or left something in its flight; null for anything else, also for one that was taken
    /// off the field.
    /// </summary>
    internal static Ball? Ball(this in Contact contact) =>
        contact.Other.Node is { IsActive: true } node
        && node.Get<Ball>() is { CurState: BrickVolley.Ball.BallState.Fly or BrickVolley.Ball.BallState.AddForce } ball && !GameHelper.Pausing() ? ball : null;
}
