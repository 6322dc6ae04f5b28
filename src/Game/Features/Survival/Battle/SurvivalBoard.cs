using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>How a survival level ends: a box over the dark field, behind which somebody looks out.</summary>
static class SurvivalBoard
{
    const float width = 900;

    /// <summary>Before and after it hops.</summary>
    static readonly Vector2 low = new(1.05f, 0.94f);

    /// <param name="screen">Of the component that it belongs to.</param>
    /// <param name="friend">Hops when there is reason to.</param>
    internal static T Build<T>(T screen, float height, Tone tone, Node title, Image friend, bool isWon, params ReadOnlySpan<Node> content)
        where T : Component
    {
        var stand = new RectNode("Stand", width, height, new Fader());
        if (isWon)
            stand.With(Rays(1700, Tone.Yellow.Light.WithAlpha(0.5f)).At(Align.Upper, 0, 850 + 260));
        stand.With(
            new RectNode("Friend", 10, 10, Motion(isWon)).With(friend.Named("Picture").At(Align.Lower)).At(Align.Upper, 0, 66),
            Board(width, height, tone, title, content));
        return new RectNode(typeof(T).Name, BoxMotion("Stand"), screen).Filling().With(
            new PlainFill(Color.Hex("#1B1140")).Framed(0, 0, new Animator(new Animation("come", 0.25f).Fade("", Ease.OutQuad, (0, 0), (0.25f, 0.86f))))
                .Filling(-600, -600, -600, -600),
            stand.At(Align.Center, 0, -90)).Need<T>();
    }

    static Animator Motion(bool isWon) => isWon
        ? new(new Animation("hop", 0.8f)
            .Shift("Picture", Ease.OutQuad, (0, default), (0.26f, new(0, 46)), (0.3f, new(0, 46)), (0.56f, default), (0.8f, default))
            .Scale("Picture", Ease.OutQuad, (0, low), (0.1f, new(0.98f, 1.03f)), (0.56f, new(1)), (0.66f, low), (0.8f, low)).Loop())
        : new(new Animation("worry", 2.4f)
            .Turn("Picture", Ease.InOutSine, (0, -2), (1.2f, 2), (2.4f, -2))
            .Scale("Picture", Ease.InOutSine, (0, new(1)), (1.2f, new(1.015f, 0.985f)), (2.4f, new(1))).Loop());
}
