namespace BrickVolley;

/// <summary>Sparks in the brick's colour where a ball hits it.</summary>
public sealed class SimpleHitEffect : Component, IHitPart
{
    /// <summary>By the brick's colour.</summary>
    public static readonly Color[] DeathColors =
        [Color.Hex("#FAB212"), Color.Hex("#2BA3F8"), Color.Hex("#52D43D"), Color.Hex("#F15DFA"), Color.Hex("#FF403D")];

    public required Node FlashEffect;

    /// <summary>Of the brick, where it sparks.</summary>
    public Vector2 Middle;

    public float FlashKeepTime = 0.1f;
    public required Particles ps1;
    public required Particles ps2;

    IColoredBrick? bb;
    bool isLock;

    protected override void OnEnable()
    {
        FlashEffect.Active = false;
        isLock = false;
    }

    protected override void OnStart() => bb = Get<IColoredBrick>();

    public void OnHit(in Contact contact) => SparkAt(Node.ToWorld(Middle));

    /// <summary>For parts that reach beyond the brick.</summary>
    public void SparkAt(Vector2 place)
    {
        if (isLock || !Node.IsActive)
            return;
        FlashEffect.Position = place;
        Run(ShowSparks());
    }

    IEnumerator<Wait> ShowSparks()
    {
        isLock = true;
        FlashEffect.Active = true;
        ps1.StartColor = ps2.StartColor = bb?.CurColor ?? Color.White;
        yield return Wait.Seconds(FlashKeepTime);
        FlashEffect.Active = false;
        isLock = false;
    }

    /// <summary>Message: the brick is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => ps1.Order = ps2.Order = index + 1;
}
