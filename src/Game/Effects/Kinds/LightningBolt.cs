namespace BrickVolley;

/// <summary>
/// A jagged bolt from its node along the node's direction. How far it reaches is told by the node's scale: 0.8 for
/// each time that it is stretched sideways.
/// </summary>
sealed class LightningBolt : Component
{
    const float reach = 0.8f, life = 0.45f, flicker = 0.05f, step = 0.4f;

    /// <summary>So many shine fully; more share their light, else a storm of them is a white spot that hides the bricks.</summary>
    const float fullBolts = 25;

    static int bolts;

    readonly List<LineView> strands = [];

    /// <summary>A blaze at either end.</summary>
    readonly LineView ends = new() { Sprite = Fx.Spark("glow"), Color = Color.Hex("#7A6638"), Width = 1.3f, IsLight = true, IsInWorld = true };

    float start;
    int shape;

    internal static Node Build()
    {
        var bolt = new LightningBolt();
        bolt.Add("#2C5C9C", 0.75f, isLight: true);
        bolt.Add("#5C92C4", 0.3f, isLight: true);
        bolt.Add("#FFF7C2", 0.13f, isLight: false);
        return Fx.Build(Fx.OnGrid, [.. bolt.strands, bolt.ends, bolt]);
    }

    void Add(string color, float width, bool isLight) => strands.Add(new LineView
    {
        Sprite = isLight ? Fx.Spark("beam") : null, Color = Color.Hex(color), Width = width, IsLight = isLight, IsInWorld = true,
    });

    protected override void OnEnable()
    {
        start = Clock.Now;
        shape = -1;
        bolts++;
        OnFrame();
    }

    protected override void OnDisable() => bolts--;

    protected override void OnFrame()
    {
        var age = Clock.Now - start;
        var light = Math.Clamp(2 * (1 - age / life), 0, 1) * Math.Min(1, fullBolts / bolts);
        foreach (var strand in strands.Append(ends))
            strand.Color = strand.Color.WithAlpha(light);
        if ((int)(age / flicker) is var next && next != shape)
            Bend(shape = next);
    }

    void Bend(int toShape)
    {
        // Effects leave the game's own chance alone.
        var chance = new Random(Node.Id + toShape);
        var scale = Node.WorldScale;
        var length = reach * scale.Y / scale.X;
        var (sin, cos) = MathF.SinCos(Node.Angle * (MathF.PI / 180));
        var (along, aside) = (new Vector2(cos, sin), new Vector2(-sin, cos));
        var points = new Vector2[Math.Max(3, (int)(length / step) + 1)];
        for (var i = 0; i < points.Length; i++)
        {
            var stray = i == 0 || i == points.Length - 1 ? 0 : (chance.NextSingle() - 0.5f) * 0.55f;
            points[i] = Node.Position + along * (length * i / (points.Length - 1)) + aside * stray;
        }
        foreach (var strand in strands)
            strand.SetPoints(points);
        ends.SetPoints(points[0], points[^1]);
        ends.Step = length * 0.999f;
    }
}
