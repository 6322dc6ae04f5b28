/*
 * Draws a gift box from a glow, a case and a lid, and moves them with a single Animator. Build
 * creates the nodes with blank images; Show then loads both pictures for FromUI and sets the
 * trigger. "closed" loops with a hop that lets the light peep out, while "open" runs once and
 * passes on to "opened", which loops. The animations find their parts by the node names "Lid" and
 * "Light", with "" for the whole picture, so the names given in Build must stay in step with them.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A gift that one would like to open: it peeps out from under its lid, or lifts it off.</summary>
public sealed class GiftPicture : Component
{
    const string pictures = "Assets/Prefabs/Sprites/GiftBox/";
    const float width = 180, height = 190;

    public string FromUI = "";
    public Image img_giftcase = null!;
    public Image img_giftlid = null!;
    public Node Light = null!;

    /// <summary>Knows "closed" and "open".</summary>
    public Animator Motion = null!;

    internal static GiftPicture Build(string screen)
    {
        var light = Picture("Sparks/glow", 230);
        light.Color = Tone.Yellow.Light;
        var gift = new GiftPicture
        {
            FromUI = screen, Light = light.Named("Light").Node,
                img_giftcase = Blank(width, height).Named("Case"), img_giftlid = Blank(width, height).Named("Lid"),
            Motion = new Animator(Closed(), Open(), Opened()),
        };
        // The light goes in first so that the case and the lid cover it.
        return gift.Framed(width, height, gift.Motion).With(gift.Light, gift.img_giftcase, gift.img_giftlid);
    }

    public void Show(string body, string cover, bool opens)
    {
        SpriteHelper.SetImage(img_giftcase, pictures + body, FromUI, true);
        SpriteHelper.SetImage(img_giftlid, pictures + cover, FromUI, true);
        Motion.SetTrigger(opens ? "open" : "closed");
    }

    /// <summary>
    /// The lid hops between 1.6 and 2.4 s. First and last keys match, so the loop restarts without
    /// a jump.
    /// </summary>
    static Animation Closed() => new Animation("closed", 2.8f)
        .Scale("", Ease.InOutSine, (0, Vector2.One), (0.7f, new(1.02f, 0.98f)), (1.4f, Vector2.One),
            (1.6f, new(1.05f, 0.93f)), (1.78f, new(0.97f, 1.05f)), (2, Vector2.One), (2.8f, Vector2.One))
        .Turn("", Ease.InOutSine, (0, 0))
        .Shift("Lid", Ease.InOutSine, (0, default), (1.6f, default), (1.8f, new(0, 20)), (2.15f, new(0, 16)), (2.4f, default), (2.8f, default))
        .Turn("Lid", Ease.InOutSine, (0, 0), (1.6f, 0), (1.85f, 7), (2.1f, -4), (2.4f, 0), (2.8f, 0))
        .Zoom("Light", Ease.InOutSine, (0, 0), (1.6f, 0), (1.9f, 1), (2.15f, 1), (2.4f, 0), (2.8f, 0))
        .Loop();

    /// <summary>
    /// Shakes until 0.56 s, squashes, then throws the lid off from 0.62 s. The last keys of lid and
    /// light (lifted, tilt, zoom 1.5) are the first ones of Opened, so change them in both or the
    /// handover jumps.
    /// </summary>
    static Animation Open() => new Animation("open", 1.1f)
        .Turn("", Ease.InOutSine, (0, 0), (0.08f, 4), (0.18f, -5), (0.28f, 6), (0.38f, -7), (0.48f, 5), (0.56f, 0))
        .Scale("", Ease.InOutSine, (0, Vector2.One), (0.5f, Vector2.One), (0.6f, new(1.12f, 0.82f)), (0.74f, new(0.92f, 1.14f)), (0.95f, Vector2.One))
        .Shift("Lid", Ease.OutBack, (0, default), (0.62f, default), (0.95f, lifted))
        .Turn("Lid", Ease.OutBack, (0, 0), (0.62f, 0), (0.95f, tilt))
        .Zoom("Light", Ease.OutBack, (0, 0), (0.6f, 0), (0.9f, 1.5f))
        .Then("opened");

    static Animation Opened() => new Animation("opened", 2.4f)
        .Shift("Lid", Ease.InOutSine, (0, lifted), (1.2f, lifted + new Vector2(0, 8)), (2.4f, lifted))
        .Turn("Lid", Ease.InOutSine, (0, tilt), (1.2f, tilt + 4), (2.4f, tilt))
        .Zoom("Light", Ease.InOutSine, (0, 1.5f), (1.2f, 1.35f), (2.4f, 1.5f))
        .Loop();

    static readonly Vector2 lifted = new(34, 46);
    const float tilt = -16;
}
