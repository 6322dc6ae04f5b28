namespace BrickVolley;

/// <summary>
/// What effects are made of. Lengths are in world units, a cell being 0.8; on a canvas multiply them by a hundred.
/// </summary>
static class Fx
{
    internal const float Cell = 0.8f;
    internal const string OnGrid = "above_brick";
    internal const string OnScreen = "UIEff_Normal";

    /// <summary>The colours of bricks, in the order of their numbers.</summary>
    internal static readonly Tone[] Candy = [Tone.Yellow, Tone.Blue, Tone.Green, Tone.Purple, Tone.Red];

    static readonly Color[] fadesLate = [Color.White, Color.White, Color.White, Color.Clear];

    internal static Template Effect(string key, Func<Node> build) => new($"Assets/Prefabs/Effects/{key}.prefab", () =>
    {
        var node = build();
        node.Name = key;
        node.Add(new EffectUnit { Key = key });
        return node;
    }, EffectDataBase.Label);

    internal static Color[] Shades(Tone tone) => [tone.Light, tone.Main, tone.Main, tone.Dark];

    internal static Sprite Spark(string name) => Art("Sparks/" + name);

    internal static Sprite Art(string name) => Kit.Art(name);

    /// <summary>One node with all parts, the later ones in front.</summary>
    internal static Node Build(string layer, params ReadOnlySpan<Component> parts)
    {
        var node = new Node();
        foreach (var part in parts)
        {
            if (part is Drawable drawable)
                drawable.SortingLayer = layer;
            node.Add(part);
        }
        return node;
    }

    /// <summary>A picture that an animation moves by this name.</summary>
    internal static Node Picture(string name, Sprite sprite, string layer = OnGrid) =>
        new(name, new SpriteView(sprite) { SortingLayer = layer, Order = 1 });

    /// <summary>The same on a canvas.</summary>
    internal static RectNode Image(string name, Sprite? sprite, float size) =>
        new(name, size, size, new Image(sprite) { SortingLayer = OnScreen, KeepsAspect = true, TakesPointer = false });

    /// <summary>Brings parts that are measured in world units onto a canvas.</summary>
    internal static Node Sparks(params ReadOnlySpan<Component> parts)
    {
        var node = Build(OnScreen, parts);
        node.Zoom = 100;
        return node;
    }

    /// <summary>Spreads what bursts from one cell over a larger brick.</summary>
    internal static Node BuildOver(int columns, int rows, Drawable[] parts)
    {
        // The largest things don't die; a screen full of particles would only be slow.
        var cells = Math.Min(columns * rows, 9);
        foreach (var part in parts.OfType<Particles>())
        {
            part.Rate *= cells;
            if (part.Burst > 1)
                part.Burst = (int)(part.Burst * MathF.Pow(cells, 0.85f));
            else
                part.Size = new Between(part.Size.Min, part.Size.Max * (0.6f + 0.4f * Math.Max(columns, rows)));
            if (part.Burst != 1)
                part.Field = new Vector2(columns - 1, rows - 1) * Cell;
        }
        return Build(OnGrid, parts);
    }

    internal static Node At(Node node, float x, float y)
    {
        node.LocalPosition = new Vector2(x, y);
        return node;
    }

    /// <summary>Pieces that fly apart, tumble and fall.</summary>
    internal static Particles Shards(int count, Color[] colors, params Sprite[] pictures) => new()
    {
        Sprites = pictures, Burst = count, Palette = colors, Radius = 0.2f, FliesApart = true, Speed = (1.5f, 4.6f), Speeds = [1, 0.5f, 0.35f],
        Gravity = new Vector2(0, -9), Life = (0.45f, 0.75f), Size = (0.13f, 0.3f), Sizes = [1, 1, 0.9f, 0], Angle = (0, 360), Spin = (-500, 500),
        Colors = [Color.White],
    };

    /// <summary>A ring that opens and is gone.</summary>
    internal static Particles Ring(Color color, float size, float life = 0.3f, string picture = "shockwave") => new()
    {
        Sprites = [Spark(picture)], Burst = 1, Speed = 0, Life = life, Size = size, Sizes = [0.25f, 0.75f, 0.95f, 1], StartColor = color,
        Colors = [Color.White, Color.White.WithAlpha(0.7f), Color.Clear],
    };

    /// <summary>A short blaze of light.</summary>
    internal static Particles Flash(Color color, float size, float life = 0.18f) => new()
    {
        Sprites = [Spark("glow")], Burst = 1, Speed = 0, Life = life, Size = size, Sizes = [0.6f, 1, 0.8f], StartColor = color, IsLight = true,
    };

    /// <summary>Little stars that light up here and there, one after another.</summary>
    internal static Particles Twinkles(int count, float radius, Color color, float duration = 0.25f) => new()
    {
        Sprites = [Spark("sparkle")], Rate = count / duration, Duration = duration, Radius = radius, Speed = (0, 0.4f), Life = (0.25f, 0.45f),
        Size = (0.25f, 0.6f), Sizes = [0, 1, 0.7f, 0], Angle = (-15, 15), Spin = (-60, 60), StartColor = color, Colors = [Color.White],
    };

    internal static Particles Smoke(int count, Color color, float size = 0.9f) => new()
    {
        Sprites = [Spark("smoke")], Burst = count, Radius = 0.2f, FliesApart = true,
        Speed = (0.6f, 1.8f), Speeds = [1, 0.2f, 0], Gravity = new Vector2(0, 0.7f),
        Life = (0.5f, 0.9f), Size = (size * 0.6f, size), Sizes = [0.5f, 1, 1.25f], Angle = (0, 360), Spin = (-40, 40), StartColor = color,
        Colors = [Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0.5f), Color.Clear],
    };

    /// <summary>Drops that splash and fall.</summary>
    internal static Particles Splash(int count, params Color[] colors) => new()
    {
        Sprites = [Spark("drop")], Burst = count, Palette = colors, Radius = 0.15f, Direction = 90,
        Spread = 230, Speed = (1.6f, 4.4f), Gravity = new Vector2(0, -11),
        Life = (0.45f, 0.75f), Size = (0.14f, 0.32f), Sizes = [0.7f, 1, 0.8f, 0], Colors = [Color.White],
    };

    /// <summary>Rises slowly and fades, as hearts, bubbles and stars do.</summary>
    internal static Particles Rising(int count, float radius, Color[] colors, params Sprite[] pictures) => new()
    {
        Sprites = pictures, Rate = count / 0.5f, Duration = 0.5f, Palette = colors, Radius = radius, Spread = 40, Speed = (0.8f, 1.8f), Life = (0.6f, 1),
        Size = (0.15f, 0.36f), Sizes = [0, 1.1f, 1, 0.9f], Angle = (-20, 20), Spin = (-50, 50), Colors = fadesLate,
    };

    internal static Particles Confetti(int count, float speed = 8) => new()
    {
        Sprites = [Spark("confetti"), Spark("star"), Spark("dot")], Burst = count, Palette = [.. Candy.Select(tone => tone.Main)], Radius = 0.3f,
        Spread = 130, Speed = (speed * 0.35f, speed), Speeds = [1, 0.45f, 0.2f, 0.1f],
        Gravity = new Vector2(0, -3), Life = (1, 1.7f), Size = (0.16f, 0.36f), Angle = (0, 360),
        Spin = (-400, 400), Colors = fadesLate,
    };
}
