namespace BrickVolley;

/// <summary>
/// The longer a volley rages, the more light rises from the ground, with more and more sparks in it; each broken brick
/// stirs it up. It is deep in colour, so that white balls still stand out.
/// </summary>
public sealed class VolleyLight : Drawable
{
    /// <summary>Hits of a volley until it burns fully.</summary>
    const float fullHeat = 180;

    const float brightest = 0.8f, flare = 0.2f, heatTime = 0.6f, flareTime = 0.3f, mostSparks = 70, leastHeat = 0.02f;

    /// <summary>From the first hits to the last.</summary>
    static readonly Color[] warmth = [Color.Hex("#B8501E"), Color.Hex("#D84A1A"), Color.Hex("#D8305A"), Color.Hex("#B038D8")];

    readonly Sprite glow = Kit.Art("Sparks/glow");

    float heat, stir;
    int left;

    public Particles Sparks = null!;

    internal static Node Build()
    {
        var light = new VolleyLight
        {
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
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (heat <= leastHeat)
            return;
        var step = heat * (warmth.Length - 1.01f);
        var color = Color.Lerp(warmth[(int)step], warmth[(int)step + 1], step % 1);
        painter.AddsLight = true;
        // Only the upper half of the round glow: the rest would lie below the field.
        painter.Quad(glow, Node.WorldMatrix, new(-8, 0, 16, 1 + 1.5f * heat), new(0, 0.5f, 1, 0.5f), tint * color.WithAlpha(MathF.Sqrt(heat) * (brightest + flare * stir)));
    }
}
