namespace BrickVolley;

/// <summary>
/// Behind the bricks: the hour's sky, the land in its light, and what falls from the one to the other. A long volley
/// makes the horizon glow.
/// </summary>
public sealed class FieldScenery : Component
{
    /// <summary>Hits of a volley until the glow is full.</summary>
    const float fullGlow = 300;

    const float brightest = 0.75f, glowTime = 0.6f;

    /// <summary>Lands without a sun, and lands on which snow can lie.</summary>
    const int sea = 9, space = 10;

    static readonly int[] winters = [1, 3, 7, 11];

    /// <summary>What falls in place of snow, by the theme's number.</summary>
    static readonly (string Picture, string Color)[] falls =
    [
        ("snowflake", "#FFFFFF"), ("leaf", "#7FE0C0"), ("leaf", "#9BE08A"), ("dot", "#FFC28A"), ("snowflake", "#FFFFFF"), ("confetti", "#FFC6E0"),
        ("leaf", "#FFB45E"), ("dot", "#FF8A5A"), ("ring", "#B8FFF4"), ("sparkle", "#D8C4FF"), ("star", "#FFD9F4"),
    ];

    public SpriteView Sky = null!, Land = null!, Glow = null!;
    public Particles Rain = null!, Fall = null!, Lights = null!, Embers = null!;

    float glow;

    internal static Node Build(BattleManager battle)
    {
        const float width = 10.8f, height = 14.4f;
        var scenery = new FieldScenery
        {
            Sky = new SpriteView { Order = -3 }, Glow = new SpriteView(Kit.Art("Sparks/glow")) { Order = -2, Size = new(17, 9), Color = Color.Clear },
            Land = battle.sr_CenterBg = new SpriteView { Order = -1 },
            Rain = new Particles
            {
                Sprites = [Kit.Art("Sparks/streak")], FacesFlight = true, Rate = 40, IsLooping = true, Field = new(width + 3, 1), Direction = 258, Spread = 2, Speed = (17, 21), Life = 0.9f,
                Size = (0.5f, 0.9f), StartColor = Color.Hex("#C4DCFF").WithAlpha(0.4f), Colors = [Color.White],
            },
            Fall = new Particles
            {
                Rate = 14, IsLooping = true, Field = new(width + 3, height), Direction = 262, Spread = 24, Speed = (0.5f, 1.2f), Life = (4, 6), Size = (0.1f, 0.2f),
                Sizes = [0, 1, 1, 0], Angle = (0, 360), Spin = (-40, 40), Colors = [Color.White],
            },
            Lights = new Particles
            {
                Sprites = [Kit.Art("Sparks/glow")], Rate = 3, IsLooping = true, Field = new(width, 5), Speed = (0.1f, 0.3f), Life = (3, 5), Size = (0.1f, 0.24f),
                Sizes = [0, 1, 0.4f, 1, 0], StartColor = Color.Hex("#FFE58A"), Colors = [Color.White], IsLight = true,
            },
            Embers = new Particles
            {
                Sprites = [Kit.Art("Sparks/sparkle"), Kit.Art("Sparks/glow")], Rate = 22, IsLooping = true, Field = new(width, 1), Spread = 30, Speed = (1.2f, 3.4f),
                Life = (1.2f, 2.2f), Size = (0.12f, 0.3f), Sizes = [0, 1, 0.6f, 0], StartColor = Color.Hex("#FFD98A"), Colors = [Color.White], IsLight = true,
            },
        };
        var node = new Node("Scenery", scenery);
        node.Add(BattleScene.Wide("Sky", scenery.Sky));
        node.Add(new Node("Glow", scenery.Glow) { LocalPosition = new(0, -4.2f) });
        node.Add(BattleScene.Wide("Land", scenery.Land));
        node.Add(new Node("Rain", scenery.Rain) { LocalPosition = new(1.5f, 8) });
        node.Add(new Node("Fall", scenery.Fall));
        node.Add(new Node("Embers", scenery.Embers) { LocalPosition = new(0, -6.6f) });
        node.Add(new Node("Lights", scenery.Lights) { LocalPosition = new(0, -4) });
        return node;
    }

    /// <param name="land">The theme's number.</param>
    internal void Show(int land, int level)
    {
        var hour = FieldHour.Of(level);
        var ownSky = land switch { sea => "sea", space => "space", _ => null };
        Sky.Sprite = Kit.Art("Field/sky_" + (ownSky ?? hour.Sky));
        (Sky.Color, Land.Color) = (ownSky is null ? FieldHour.TintOf(land) : hour.Light, hour.Light);
        var (picture, color) = falls[Math.Clamp(land, 1, falls.Length) - 1];
        (Fall.Sprites, Fall.StartColor) = ([Kit.Art("Sparks/" + picture)], Color.Hex(color).WithAlpha(0.65f));
        if (hour.Air == FieldAir.Snow && winters.Contains(land))
            Land.Sprite = Kit.Art($"Field/winter_{land:D2}");
        (Rain.Node.Active, Fall.Node.Active, Lights.Node.Active) = (hour.Air == FieldAir.Rain, hour.Air == FieldAir.Snow, hour.Air == FieldAir.Fireflies);
    }

    protected override void OnFrame()
    {
        var wanted = BattleBase.Running is { CurBattleState: BattleBase.BattleStates.Wait } battle ? Math.Min(1, battle.hitBrickCount / fullGlow) : 0;
        glow += (wanted - glow) * Math.Min(1, Clock.Delta / glowTime);
        Glow.Color = Color.Hex("#FFD27A").WithAlpha(glow * brightest);
        Embers.Color = Color.White.WithAlpha(glow);
        Embers.Node.Active = glow > 0.02f;
    }
}
