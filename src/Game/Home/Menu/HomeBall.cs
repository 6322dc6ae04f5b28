using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The player's ball: it hops on the current level's stone, and on to the next one after a win.</summary>
public sealed class HomeBall : Component
{
    /// <summary>Above the stone's middle, so that its number stays free.</summary>
    const float stand = 38;

    const float hop = 26, period = 1.15f;

    /// <summary>Of a period, while it lies flat.</summary>
    const float rest = 0.22f;

    const float leap = 240;

    Vector2 way;
    float jumped, jumpTime;
    Action? arrived;

    /// <summary>Stands on the road; the ball moves in it.</summary>
    public RectNode Place = null!;

    public Image Picture = null!;
    public RectNode Shadow = null!;

    public static HomeBall Build()
    {
        var shadow = Picture("Sparks/soft_shadow", 26).Sized(86, 26);
        var picture = Picture("Balls/ball", 82);
        picture.RectNode.Pivot = new(0.5f, 0);
        var ball = new HomeBall { Picture = picture, Shadow = shadow.RectNode };
        ball.Place = ball.Framed(0, 0).RectNode;
        return ball.With(shadow, picture);
    }

    /// <summary>Looks like the ball that the player has chosen.</summary>
    public void Dress(BallVO? ball)
    {
        if (ball is not null)
            Picture.Sprite = Art(BallLook.Art(ball));
    }

    public void Stand() => (way, jumpTime, arrived) = (default, 0, null);

    public void Jump(Vector2 way, float seconds, Action arrived)
    {
        (this.way, jumpTime, this.arrived) = (way, seconds, arrived);
        jumped = 0;
    }

    protected override void OnFrame()
    {
        if (jumpTime > 0)
            GoOn();
        else
            Hop();
    }

    void GoOn()
    {
        jumped += Clock.Delta;
        var share = Math.Min(jumped / jumpTime, 1);
        var ground = way * share / Place.Zoom;
        Show(ground, leap * 4 * share * (1 - share), 1 + 0.1f * MathF.Sin(share * MathF.Tau));
        if (share < 1)
            return;
        var call = arrived;
        Stand();
        call?.Invoke();
    }

    void Hop()
    {
        var share = Clock.Now / period % 1;
        if (share < rest)
        {
            // Lands soft and pushes off again.
            Show(default, 0, 1 - 0.13f * MathF.Sin(share / rest * MathF.PI));
            return;
        }
        share = (share - rest) / (1 - rest);
        Show(default, hop * 4 * share * (1 - share), 1 + 0.03f * MathF.Sin(share * MathF.PI));
    }

    /// <param name="stretch">Its height; it gets as much thinner.</param>
    void Show(Vector2 ground, float up, float stretch)
    {
        Shadow.LocalPosition = ground + new Vector2(0, stand + 4);
        Shadow.Zoom = 1 - Math.Min(up / leap, 1) * 0.5f;
        Picture.Node.LocalPosition = ground + new Vector2(0, up + stand);
        Picture.Node.LocalScale = new Vector2(1 / stretch, stretch);
    }
}
