namespace BrickVolley;

/// <summary>Carries a collected thing to its counter, in a curve that is never quite the same.</summary>
public sealed class CollectTrail : Component
{
    /// <summary>On what holds all counters, for things without one of their own.</summary>
    public const string AnyCounter = "TargetContainer";

    public const string GoldCounter = "GoldCounter";

    public const string KeyCounter = "KeyCounter";

    /// <summary>The counter that was found last; all trails share it.</summary>
    public static Node? Target;

    /// <summary>How far the curve may stray.</summary>
    public float Radius = 2;

    public float WaitTime = 0.3f;

    /// <summary>From waking to arriving, <see cref="WaitTime"/> included.</summary>
    public float MoveTime = 0.3f;

    public SpriteView? Sr;
    public bool isCake;
    public int cakeIndex;

    /// <summary>The slices of a cake, where they lie in the whole one.</summary>
    public List<Node> Pieces = [];

    public string TarTag = AnyCounter;

    readonly List<Vector2> PiecesOffsets = [];
    bool isStarted;

    /// <summary>The tag of the counter of such things.</summary>
    public static string CounterOf(WinConditonType type) => "Counter" + type;

    public void SetSprite(Sprite? sp)
    {
        if (Sr is not null)
            Sr.Sprite = sp;
    }

    public void Fly()
    {
        if ((World.FindTagged(TarTag) ?? World.FindTagged(AnyCounter)) is { } found)
            Target = found;
        if (Target.Alive())
            ShootToTarget(Target.Position, MoveTime);
    }

    public void ShootToTarget(Vector2 pos, float f) => Run(FlyEnu(pos, f));

    protected override void OnEnable()
    {
        if (!isStarted)
            PiecesOffsets.AddRange(Pieces.Select(piece => piece.LocalPosition));
        for (var i = 0; i < Pieces.Count; i++)
        {
            Pieces[i].Active = false;
            Pieces[i].LocalPosition = PiecesOffsets[i];
        }
        if (isStarted)
            CallLater(nameof(Fly), 0.05f);
        else
            Fly();
        isStarted = true;
    }

    protected override void OnDisable() => CancelCalls();

    IEnumerator<Wait> FlyEnu(Vector2 endpos, float f)
    {
        if (isCake)
            Pieces[cakeIndex].Active = true;
        yield return Wait.Seconds(WaitTime);
        var start = Node.Position;
        if (isCake)
        {
            start = Pieces[cakeIndex].Position;
            Pieces[cakeIndex].LocalPosition = default;
        }
        f -= WaitTime;
        var control = (start + endpos) / 2 + Rng.InDisc() * Radius;
        for (var t = 0f; t < f; t += Clock.Delta)
        {
            Node.Position = VantorHelper.CalculateBezierPoint(t / f, start, endpos, control);
            yield return Wait.FrameEnd;
        }
        Node.Active = false;
    }
}
