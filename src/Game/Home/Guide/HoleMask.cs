namespace BrickVolley;

/// <summary>How round the corners of a mask's hole are.</summary>
public enum GoldGuideSpriteType
{
    /// <summary>For large buttons.</summary>
    Type1,

    /// <summary>For small things.</summary>
    Type2,

    /// <summary>For rows of the field.</summary>
    Type3,
}

/// <summary>
/// Darkens the screen but for a hole with soft edges, which glides to what it shows. Only there the pointer may get
/// through to what lies beneath.
/// </summary>
public abstract class HoleMask : MeshGraphic, IPointerFilter
{
    const float veil = 0.66f, fadeTime = 0.25f;

    /// <summary>Around what the hole shows.</summary>
    const float rim = 6;

    /// <summary>How far the dark takes to grow full, at most.</summary>
    const float longestFade = 26;

    /// <summary>How much wider the hole is when it first opens.</summary>
    const float firstWidth = 420;

    const float glidePerSecond = 13;
    const int stepsPerCorner = 8;

    /// <summary>After the window has changed, bars and field need a moment too.</summary>
    const float settleTime = 0.1f;

    /// <summary>The dark goes on beyond the canvas, where other fittings may show more.</summary>
    const float beyond = 1500;

    static readonly float[] corners = [56, 34, 16];

    Rect shown;
    bool isOpen;

    /// <summary>The hole's corners in the mask's own space; the same point when there is none.</summary>
    public Vector2 targetMin { get; private set; }

    public Vector2 targetMax { get; private set; }

    public GoldGuideSpriteType SpriteType { get; private set; }

    /// <summary>Told when the window has another form and everything its new place: what stands beside the hole must follow.</summary>
    public Action? Resettled;

    protected HoleMask() => Color = Color.Hex("#0E0826").WithAlpha(0);

    public void ChangeSprite(GoldGuideSpriteType type)
    {
        SpriteType = type;
        VerticesAreOld();
    }

    public abstract bool Takes(Vector2 screenPoint, Camera? camera);

    /// <summary>Where the hole should be now.</summary>
    private protected abstract Rect FindHole();

    protected override void OnEnable() => this.FadeTo(veil, fadeTime);

    protected override void OnLateFrame() => RefreshView();

    protected override void OnResize()
    {
        base.OnResize();
        CancelCalls(nameof(TellResettled));
        CallLater(nameof(TellResettled), settleTime);
    }

    void TellResettled()
    {
        if (isOpen && Node.IsActive)
            Resettled?.Invoke();
    }

    public void RefreshView()
    {
        var hole = FindHole();
        (targetMin, targetMax) = (hole.Min, hole.Max);
        var hasHole = hole.Size != default;
        if (!isOpen || !hasHole)
            shown = hasHole ? hole.Grow(firstWidth) : hole;
        else if (shown == hole)
            return;
        isOpen = hasHole;
        var share = 1 - MathF.Exp(-glidePerSecond * Clock.UnscaledDelta);
        shown = new(Vector2.Lerp(shown.Min, hole.Min, share), Vector2.Lerp(shown.Max, hole.Max, share));
        if (Vector2.DistanceSquared(shown.Min, hole.Min) + Vector2.DistanceSquared(shown.Max, hole.Max) < 0.1f)
            shown = hole;
        VerticesAreOld();
    }

    /// <summary>Around the hole run two lines: at the inner one the dark begins, at the outer one it is full.</summary>
    protected override void Build(List<Vertex> vertices, List<ushort> triangles)
    {
        var screen = RectNode.Area.Grow(beyond);
        if (!isOpen)
        {
            AddQuad(vertices, triangles, screen, Painter.Whole, Color.White);
            return;
        }
        var side = MathF.Min(shown.Width, shown.Height);
        var fade = MathF.Min(longestFade, side * 0.3f);
        var radius = MathF.Min(corners[(int)SpriteType], side / 2) + rim;
        var hole = shown.Grow(rim - radius);
        ReadOnlySpan<Vector2> centers = [hole.Max, new(hole.Min.X, hole.Max.Y), hole.Min, new(hole.Max.X, hole.Min.Y)];
        ReadOnlySpan<Vector2> far = [screen.Max, new(screen.Min.X, screen.Max.Y), screen.Min, new(screen.Max.X, screen.Min.Y)];
        foreach (var corner in far)
            vertices.Add(new(corner, default, Color.White));
        const int perCorner = stepsPerCorner + 1, count = 4 * perCorner;
        for (var i = 0; i < count; i++)
        {
            var corner = i / perCorner;
            var (sin, cos) = MathF.SinCos((corner + i % perCorner / (float)stepsPerCorner) * (MathF.PI / 2));
            var way = new Vector2(cos, sin);
            vertices.Add(new(centers[corner] + way * radius, default, Color.White.WithAlpha(0)));
            vertices.Add(new(centers[corner] + way * (radius + fade), default, Color.White));
            var (inner, next) = (4 + 2 * i, 4 + 2 * ((i + 1) % count));
            Add(inner, inner + 1, next);
            Add(inner + 1, next + 1, next);
            Add(inner + 1, corner, next + 1);
            // Past the last point of a corner the straight side begins, and with it the next corner of the screen.
            if (i % perCorner == stepsPerCorner)
                Add(corner, (corner + 1) % 4, next + 1);
        }

        void Add(int a, int b, int c) => triangles.AddRange([(ushort)a, (ushort)b, (ushort)c]);
    }
}
