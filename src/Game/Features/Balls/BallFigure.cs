using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// A ball with all that belongs to it, behind and before it. It breathes, and each kind has something that never rests.
/// </summary>
public sealed class BallFigure : Component
{
    const float size = 288;

    /// <summary>So that balls side by side breathe out of step.</summary>
    static int woken;

    float phase, lift;

    public RectNode Body = null!;
    public Image? Back;
    public Image? Front;
    public BallAir Air = null!;

    [TemplateList]
    static IEnumerable<Template> Build() =>
        new BallConfig().list.Select(static ball => new Template(BallLook.Model(ball), () => Build(ball)));

    static Node Build(BallVO ball)
    {
        var figure = new BallFigure
        {
            Body = new RectNode("Body"), Air = BallAir.Of(ball.Type),
            Back = Layer(ball, "_back"), Front = Layer(ball, "_front"),
        };
        if (figure.Back is { } back)
            figure.Body.With(back);
        if (ball.rarity == 3)
            figure.Body.With(figure.Sparks());
        figure.Body.With(Picture(BallLook.Art(ball)));
        if (figure.Front is { } front)
            figure.Body.With(front);
        return figure.Framed(132, 132).Named(Path.GetFileNameWithoutExtension(ball.showPrefab)).With(figure.Body).Node;
    }

    static Image? Layer(BallVO ball, string layer) =>
        Assets.Find<Sprite>($"Assets/Art/{BallLook.Art(ball)}{layer}.png") is { } sprite
            ? new Image(sprite) { TakesPointer = false }.Framed(size, size)
            : null;

    Node Sparks() => new Particles
    {
        Sprites = [Art("Sparks/" + Air.Spark)], Rate = 5, IsLooping = true, Radius = 110, Direction = 90, Spread = 50, Speed = (14, 50),
        Size = (10, 26), Sizes = [0, 1, 0], Life = (0.8f, 1.5f), Spin = (-60, 60), Colors = [Color.White],
        Palette = Air.Spark == "flame" ? [Tone.Yellow.Light, Tone.Yellow.Main, Tone.Red.Main] : [Color.White, Air.Light],
    }.Framed(0, 0);

    /// <summary>Puts a copy below a node that stands on the ground; it is no higher than that and no larger than so many times its size.</summary>
    public static BallFigure Stand(Node template, Node ground, float height, float most)
    {
        var figure = template.Copy(ground).Need<BallFigure>();
        figure.Node.Zoom = figure.Air.ZoomFor(height, most);
        figure.Node.LocalPosition = new(0, figure.Air.Ground * figure.Node.Zoom);
        return figure;
    }

    /// <summary>Puts a copy into the middle of a place, so high with all that belongs to it.</summary>
    public static BallFigure Center(Node template, Node place, float height)
    {
        var figure = Stand(template, place, height, height / 132);
        figure.Node.LocalPosition = new(0, (figure.Air.Ground - figure.Air.Top) / 2 * figure.Node.Zoom);
        return figure;
    }

    /// <summary>Comes from above and bounces.</summary>
    public void Drop(float from, float seconds) => Tween.Run(from / Node.Zoom, 0, seconds, value => lift = value, this).With(Ease.OutBounce);

    public void Hop(float height = 60) =>
        Tween.Run(0, 1, 0.45f, value => lift = height * 4 * value * (1 - value), this).With(Ease.Linear);

    protected override void OnEnable() => phase = woken++ % 16 * 0.7f;

    protected override void OnFrame()
    {
        var time = Clock.Now + phase;
        var breath = 0.016f * MathF.Sin(time * 2.3f);
        Body.LocalScale = new(1 - breath, 1 + breath);
        // Its feet stay where they are.
        Body.LocalPosition = new(0, Air.Ground * breath + lift);
        switch (Air.Move)
        {
            case BallMove.Floats:
                Body.LocalPosition += new Vector2(0, 5 + 5 * MathF.Sin(time * 1.6f));
                Body.LocalAngle = 3 * MathF.Sin(time * 1.1f);
                break;
            case BallMove.Sways when Back is not null:
                Back.Node.LocalAngle = 3.5f * MathF.Sin(time * 1.7f);
                break;
            case BallMove.Flaps when Back is not null:
                Back.Node.LocalScale = new(0.93f + 0.07f * MathF.Sin(time * 7), 1);
                break;
            case BallMove.Flickers when Back is not null:
                Back.Node.LocalScale = new(1 + 0.03f * MathF.Sin(time * 9), 1 + 0.04f * MathF.Sin(time * 7.3f) + 0.02f * MathF.Sin(time * 17));
                Back.Glow = 0.08f + 0.08f * MathF.Sin(time * 13);
                break;
            case BallMove.Glows when Back is not null:
                Back.Glow = 0.12f + 0.12f * MathF.Sin(time * 2);
                break;
        }
    }
}
