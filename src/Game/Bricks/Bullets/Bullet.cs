namespace BrickVolley;

/// <summary>What bullets have in common: they fly frame by frame, burst at the end and go back to their pool.</summary>
public abstract class Bullet : Component, IBullet
{
    /// <summary>The thing that flies.</summary>
    public Node Picture = null!;

    public Node? trailEffect;

    public Node? explosionEffect;

    /// <summary>From landing to the pool.</summary>
    public float RecyleTime = 0.7f;

    /// <summary>Shown where it lands.</summary>
    public virtual Node? LandingEffect
    {
        get => explosionEffect;
        set => explosionEffect = value;
    }

    public abstract void ShootToTarget(Vector2 target, float f);

    protected override void OnEnable()
    {
        Picture.Active = true;
        Show(trailEffect, true);
        Show(LandingEffect, false);
    }

    protected static void Show(Node? part, bool on)
    {
        if (part is not null)
            part.Active = on;
    }

    /// <param name="move">Gets the share of the time that is over.</param>
    protected static IEnumerator<Wait> Fly(float seconds, Action<float> move)
    {
        for (var t = 0f; t < seconds; t += Clock.Delta)
        {
            move(t / seconds);
            yield return Wait.FrameEnd;
        }
    }

    protected IEnumerator<Wait> Land()
    {
        // The burst stands upright, whichever way the bullet came.
        Node.LocalAngle = 0;
        Show(LandingEffect, true);
        Picture.Active = false;
        EndTrail();
        yield return Wait.Seconds(RecyleTime);
        ObjPoolManager.Instance.Recyle(Node);
    }

    /// <summary>What it has left behind may fade.</summary>
    protected void EndTrail()
    {
        foreach (var particles in trailEffect?.GetAllBelow<Particles>() ?? [])
            particles.Stop();
    }

    /// <summary>Bends a straight way somewhere to the side.</summary>
    protected static Vector2 ControlPoint(Vector2 from, Vector2 to, float radius) => (from + to) / 2 + Rng.InDisc() * radius;
}
