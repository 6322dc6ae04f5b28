namespace BrickVolley;

/// <summary>A drop of juice on its way from a fruit to a bottle.</summary>
public sealed class OrangeJuiceBullet : Bullet
{
    /// <summary>Where it lands; the first one shows where it leaves.</summary>
    public Node? explosionEffect2;

    /// <summary>How far the curve may stray.</summary>
    public float Radius = 2;

    public float WaitTime;

    public override Node? LandingEffect
    {
        get => explosionEffect2;
        set => explosionEffect2 = value;
    }

    public override void ShootToTarget(Vector2 target, float f) => Run(FlyEnu(target, f));

    protected override void OnEnable()
    {
        base.OnEnable();
        Show(explosionEffect, false);
        Show(trailEffect, false);
    }

    IEnumerator<Wait> FlyEnu(Vector2 target, float f)
    {
        yield return Wait.Seconds(WaitTime);
        Show(explosionEffect, true);
        yield return Wait.Seconds(0.05f);
        Show(trailEffect, true);
        var start = Node.Position;
        var control = ControlPoint(start, target, Radius);
        foreach (var wait in Fly(f, share => Node.Position = VantorHelper.CalculateBezierPoint(share, start, target, control)))
            yield return wait;
        yield return Wait.FrameEnd;
        foreach (var wait in Land())
            yield return wait;
    }
}
