using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The air around a ball, in its colours, with what flies there.</summary>
public sealed class BallWindow : Component
{
    const float colourTime = 0.5f;

    public Image Above = null!;
    public Image Below = null!;
    public Particles Sparks = null!;

    /// <summary>Where the ball stands.</summary>
    public RectNode Ground = null!;

    /// <summary>The share of ink in the colours, for places where light words stand on them.</summary>
    public float Shade;

    /// <summary>On the page of a ball, in a golden frame.</summary>
    public static BallWindow Framed() => Build("air", 880, 552, new Vector2(0, -190), 0, Rim());

    /// <summary>Behind the stage of the ball bag.</summary>
    public static BallWindow Wall() => Build("wall", 1080, 712, new Vector2(0, -220), 0.38f);

    static BallWindow Build(string art, float width, float height, Vector2 ground, float shade, params ReadOnlySpan<Node> behind)
    {
        var window = new BallWindow
        {
            Above = Plate("Balls/" + art, width, height), Below = Plate($"Balls/{art}_light", width, height),
            Ground = new RectNode("Ground"), Shade = shade,
            Sparks = new Particles
            {
                Rate = 5, IsLooping = true, Field = new(width * 0.9f, height * 0.7f), Speed = (8, 40), Spread = 80,
                Size = (18, 52), Sizes = [0, 1, 1, 0], Angle = (-20, 20), Spin = (-30, 30), Life = (2, 4), Colors = [Color.White.WithAlpha(0.5f)],
            },
        };
        var rays = Rays(height * 1.9f, Color.White.WithAlpha(0.13f));
        return window.Framed(width, height).With(behind).With(window.Above.Filling(), window.Below.Filling(),
            new RectNode("Rays", new Clip()).Filling(8, 60, 8, 8).With(rays.At(Align.Center, 0, -20), window.Sparks.Framed(0, 0).At(Align.Center)),
            window.Ground.At(Align.Center, ground.X, ground.Y));
    }

    static Node Rim()
    {
        var rim = Plate("Balls/air", 896, 568);
        rim.Color = Color.Hex("#C98B3C");
        return rim.At(Align.Center);
    }

    public void Show(BallAir air, bool atOnce)
    {
        var (above, below) = (Color.Lerp(air.Dark, Tone.Ink, Shade), Color.Lerp(air.Light, Tone.Ink, Shade));
        Sparks.Sprites = [Art("Sparks/" + air.Spark)];
        if (atOnce)
            (Above.Color, Below.Color) = (above, below);
        else
        {
            Above.ColorTo(above, colourTime);
            Below.ColorTo(below, colourTime);
        }
    }
}
