namespace BrickVolley;

/// <summary>The head of a line bomb's beam: runs straight to the end of the line.</summary>
public sealed class BombBullet : Bullet
{
    public BombBullet() => RecyleTime = 0.3f;

    public override void ShootToTarget(Vector2 target, float f) => Run(FlyEnu(target, f));

    IEnumerator<Wait> FlyEnu(Vector2 target, float f)
    {
        var start = Node.Position;
        foreach (var wait in Fly(f, share => Node.Position = Vector2.Lerp(start, target, share)))
            yield return wait;
        foreach (var wait in Land())
            yield return wait;
    }
}
