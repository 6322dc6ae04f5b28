namespace BrickVolley;

/// <summary>Something thrown: in a curve to a place, or straight to something that moves.</summary>
public sealed class BubbleBullet : Bullet, IFollowingBullet
{
    /// <summary>How far the curve may stray.</summary>
    public float Radius = 2;

    /// <summary>How far up it is thrown: it turns over once, and is larger where it is nearer.</summary>
    public float Rise;

    public override void ShootToTarget(Vector2 target, float f)
    {
        var start = Node.Position;
        var control = ControlPoint(start, target, Radius) + new Vector2(0, Rise);
        var (scale, turn) = (Node.LocalScale, target.X < start.X ? 360 : -360);
        Run(FlyEnu(f, share =>
        {
            Node.Position = VantorHelper.CalculateBezierPoint(share, start, target, control);
            if (Rise == 0)
                return;
            Node.LocalScale = scale * (1 + 0.4f * MathF.Sin(MathF.PI * share));
            Node.LocalAngle = turn * share;
        }));
    }

    /// <summary>Bursts where it is when the target is gone.</summary>
    public void ShootToTarget(Vector2 startV3, Node trans, float f, Vector2 offset) => Run(FlyEnu(startV3, trans, f, offset));

    IEnumerator<Wait> FlyEnu(float f, Action<float> move)
    {
        foreach (var wait in Fly(f, move))
            yield return wait;
        foreach (var wait in Land())
            yield return wait;
    }

    IEnumerator<Wait> FlyEnu(Vector2 start, Node trans, float f, Vector2 offset)
    {
        for (var t = 0f; t < f && trans.Alive(); t += Clock.Delta)
        {
            Node.Position = Vector2.Lerp(start, trans.Position + offset, t / f);
            yield return Wait.Frame;
        }
        foreach (var wait in Land())
            yield return wait;
    }
}
