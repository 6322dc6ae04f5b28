using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>One of the balls that a chest can yield. It floats, and turns around to become another.</summary>
public sealed class ChestBall : Component
{
    /// <summary>Until only the ball's edge is seen.</summary>
    internal const float TurnTime = 0.15f;

    const float size = 288, zoom = 0.9f;
    const string ending = "_display.prefab";

    public BallVO? Shown { get; private set; }

    public RectNode Ball = null!;
    public Image[] Layers = [];
    public Image Light = null!;

    /// <param name="number">Neighbours float out of step.</param>
    internal static ChestBall Build(int number)
    {
        var ball = new ChestBall { Light = Picture("Sparks/glow", 290), Layers = [Blank(size, size), Blank(132, 132), Blank(size, size)] };
        var time = 2.1f + 0.37f * number;
        var floating = new RectNode("Float", new Animator(new Animation("float", time)
            .Shift("", Ease.InOutSine, (0, default), (time / 2, new(0, 14)), (time, default)).Turn("", Ease.InOutSine, (0, -3), (time / 2, 3), (time, -3)).Loop()));
        ball.Ball = new RectNode("Ball").With(ball.Layers[0], ball.Layers[1], ball.Layers[2]);
        return ball.Framed(210, 210).With(ball.Light, floating.With(ball.Ball));
    }

    public void Clear()
    {
        Shown = null;
        Ball.LocalScale = default;
        Light.Node.Active = false;
    }

    public void Show(BallVO ball)
    {
        if (Shown == ball)
            return;
        var isFirst = Shown is null;
        Shown = ball;
        if (isFirst)
        {
            Dress(ball);
            Ball.ScaleTo(zoom, 0.4f).With(Ease.OutBack);
            return;
        }
        Ball.ScaleTo(new Vector2(0, zoom), TurnTime).With(Ease.InSine).Then(() =>
        {
            Dress(ball);
            Ball.ScaleTo(zoom, 0.25f).With(Ease.OutBack);
        });
    }

    void Dress(BallVO ball)
    {
        var art = "Assets/Art/Balls/" + ball.displayPrefab[..^ending.Length];
        foreach (var (layer, part) in Layers.Zip(["_back", "", "_front"]))
        {
            layer.Sprite = Assets.Find<Sprite>($"{art}{part}.png");
            layer.Node.Active = layer.Sprite is not null;
        }
        Light.Node.Active = true;
        Light.Color = (ball.rarity switch { 3 => Tone.Yellow, 2 => Tone.Green, _ => Tone.Blue }).Light;
    }
}
