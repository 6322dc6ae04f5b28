namespace BrickVolley;

/// <summary>
/// The longer a volley rages, the higher a glow climbs from the ground along both walls, with more and more sparks in
/// it, while the land darkens; each broken brick stirs it up. It is deep in colour, so that white balls still stand out.
/// </summary>
public sealed class VolleyLight : Drawable
{
    /// <summary>Hits of a volley until it burns fully.</summary>
    const float fullHeat = 120;

    const float brightest = 0.75f, flare = 0.25f, heatTime = 0.6f, flareTime = 0.3f, mostSparks = 55, leastHeat = 0.02f;

    /// <summary>How far the glow at the walls reaches into the field, and how high it stands in the end.</summary>
    const float halfWidth = 5.4f, atWall = 1.35f, highest = 12;

    /// <summary>What is left of the land's own light in the end.</summary>
    static readonly Color dimmed = Color.Hex("#A08CB4");

    /// <summary>From the first hits to the last.</summary>
    static readonly Color[] warmth = [Color.Hex("#B8501E"), Color.Hex("#D84A1A"), Color.Hex("#D8305A"), Color.Hex("#B038D8")];

    float heat, stir;
    int left;

    public Particles Sparks = null!;

    public SpriteView Land = null!;

    internal static Node Build(SpriteView land)
    {
        var light = new VolleyLight
        {
            Land = land,
            Sparks = new Particles
            {
                Sprites = [Kit.Art("Sparks/sparkle"), Kit.Art("Sparks/glow")], IsLooping = true, Field = new(10.8f, 1), Spread = 30, Speed = (1.2f, 3.4f), Life = (1.2f, 2.6f),
                Size = (0.12f, 0.3f), Sizes = [0, 1, 0.6f, 0], Palette = [Color.Hex("#FFD98A"), Color.Hex("#FFB05A"), Color.Hex("#FF9AC0")], Colors = [Color.White], IsLight = true,
            },
        };
        var node = new Node("VolleyLight", light) { LocalPosition = new(0, -7.2f) };
        node.Add(new Node("Sparks", light.Sparks) { LocalPosition = new(0, 0.4f), Active = false });
        return node;
    }

    protected override void OnFrame()
    {
        var battle = BattleBase.Running is { CurBattleState: BattleBase.BattleStates.Wait } running ? running : null;
        var bricks = battle?.LeftBrickCount() ?? 0;
        stir = battle is not null && bricks < left ? 1 : Math.Max(0, stir - Clock.Delta / flareTime);
        left = bricks;
        heat += (Math.Min(1, (battle?.hitBrickCount ?? 0) / fullHeat) - heat) * Math.Min(1, Clock.Delta / heatTime);
        Sparks.Rate = 1 + mostSparks * heat;
        Sparks.Node.Active = heat > leastHeat;
        Land.Color = Color.Lerp(Color.White, dimmed, heat);
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (heat <= leastHeat)
            return;
        var step = heat * (warmth.Length - 1.01f);
        var color = Color.Lerp(warmth[(int)step], warmth[(int)step + 1], step % 1);
        color = tint * color.WithAlpha(MathF.Sqrt(heat) * (brightest + flare * stir));
        painter.AddsLight = true;
        // Plain shapes that fade towards their far side cover half as much as pictures of a glow.
        Vector2 left = new(-halfWidth, 0), right = new(halfWidth, 0), up = new(0, 0.7f + 0.7f * heat), wall = new(0, highest * MathF.Sqrt(heat)), inward = new(atWall, 0);
        painter.Mesh(null, Node.WorldMatrix,
        [
            Bright(left), Bright(right), Clear(left + up), Clear(right + up),
            Bright(left), Clear(left + inward), Clear(left + wall), Bright(right), Clear(right - inward), Clear(right + wall),
        ], [0, 1, 2, 2, 1, 3, 4, 5, 6, 7, 8, 9], color);

        static Vertex Bright(Vector2 place) => new(place, default, Color.White);
        static Vertex Clear(Vector2 place) => new(place, default, Color.Clear);
    }
}
