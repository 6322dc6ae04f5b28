namespace BrickVolley;

/// <summary>Rises from where it is fired, then flies to its target in a curve that is never quite the same.</summary>
public class RocketBullet : Bullet
{
    /// <summary>From the start to where the curve begins.</summary>
    public Vector2 upOffset = new(0, 1.2f);

    public float UpTime = 0.5f;

    /// <summary>How far the curve may stray.</summary>
    public float Radius = 3;

    /// <summary>It gets smaller as it comes down.</summary>
    public bool WithScale;

    protected virtual Vector2 RisePoint => Node.Position + upOffset;

    public override void ShootToTarget(Vector2 target, float f) => Run(FlyEnu(target, f));

    void LookAt2D(Vector2 target) => VantorHelper.TransformLookAt2D(Node, target, 0);

    IEnumerator<Wait> FlyEnu(Vector2 target, float f)
    {
        var (start, top, scale) = (Node.Position, RisePoint, Node.LocalScale);
        LookAt2D(top);
        foreach (var wait in Fly(UpTime, share => Node.Position = Vector2.Lerp(start, top, share)))
            yield return wait;

        var (from, seconds, control) = (Node.Position, f - UpTime, ControlPoint(top, target, Radius));
        var small = LevelManager.Scale / 2;
        foreach (var wait in Fly(seconds, share =>
        {
            Node.Position = VantorHelper.CalculateBezierPoint(share, from, target, control);
            var next = share + Clock.Delta / seconds;
            LookAt2D(next < 1 ? VantorHelper.CalculateBezierPoint(next, from, target, control) : target);
            if (WithScale && next < 1)
                Node.LocalScale = Vector2.Lerp(scale, small, next);
        }))
            yield return wait;

        // The next one that is fired from the pool starts in full size too.
        Node.LocalScale = scale;
        foreach (var wait in Land())
            yield return wait;
    }
}
