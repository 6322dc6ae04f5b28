/*
 * Builds and updates one gift of the challenge: a picture in a button, a glow behind it, a check
 * badge and a pill with the wins it takes. Build assembles the nodes once, and the longer Show
 * sets all of them from the gift's state, so it can be called again whenever that changes. The
 * shorter Show is for the invitation, where no run matters. Motion moves only the picture.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A gift of the challenge, and below it the wins that it takes.</summary>
public sealed class OneShotGift : Component
{
    /// <summary>
    /// The button is larger than the picture, 210 by 230, which gives fingers more room.
    /// </summary>
    const float size = 180, pillHeight = 70;

    public Button Button = null!;
    public OneShotBoxOfGift Gift = null!;

    /// <summary>Knows "rest", "next" and "active".</summary>
    public Animator Motion = null!;

    /// <summary>Behind the one that everybody looks at.</summary>
    public Node Light = null!;

    public Node getted = null!;
    public RectNode Pill = null!;
    public Image NextPill = null!;
    public Label Wins = null!;

    internal static OneShotGift Build(string screen)
    {
        // Each motion sets both zoom and turn, even where it uses one, so a gift that leaves
        // "active" in the middle of a swing stands straight again.
        var gift = new OneShotGift
        {
            Button = new Button(), Gift = OneShotBoxOfGift.Build(screen, size), getted = Picture("Ui/icon_badge_check", 92), Wins = Text(46, 180),
            NextPill = new Image(Art("Ui/button_small_yellow")) { TakesPointer = false }, Light = new RectNode("Light", 0, 0),
            Motion = new Animator(
                new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)).Turn("", Ease.Linear, (0, 0)),
                new Animation("next", 2.4f).Zoom("", Ease.InOutSine, (0, 1), (1.2f, 1.05f), (2.4f, 1)).Turn("", Ease.Linear, (0, 0)).Loop(),
                new Animation("active", 3)
                    .Zoom("", Ease.InOutSine, (0, 1), (0.3f, 1.14f), (0.7f, 1), (3, 1))
                    .Turn("", Ease.InOutSine, (0, 0), (0.14f, 8), (0.32f, -8), (0.5f, 6), (0.66f, -3), (0.8f, 0), (3, 0)).Loop()),
        };
        gift.Light.With(Rays(560, Tone.Yellow.Light.WithAlpha(0.8f), 24), Twinkle(-118, 74, 0), Twinkle(112, 92, 0.5f), Twinkle(124, -46, 1));
        // On the picture's node, so that the empty paths mean the picture, and the badge and pill
        // keep still.
        gift.Gift.Node.Add(gift.Motion);
        // The yellow image fills the purple one, so it follows when Show changes the pill's width.
        gift.Pill = new RectNode("Pill", 100, pillHeight, new Image(Art("Ui/button_small_purple")) { TakesPointer = false })
            .With(gift.NextPill.Framed(0, 0).Filling(), gift.Wins.At(Align.Center, 0, 3));
        gift.Button.Framed(size + 30, size + 50, new TouchArea()).With(gift.Gift.At(Align.Center, 0, 14), gift.getted.At(Align.Center, 66, -40));
        // The frame has no size and all is placed around its centre, so whoever moves or zooms the
        // gift does so about that point.
        return gift.Framed(0, 0).With(gift.Light.At(Align.Center), gift.Button.At(Align.Center), gift.Pill.At(Align.Center, 0, -104));
    }

    /// <summary>
    /// The spark is lit from after until after + 0.7, which must end within the loop of 1.8; the
    /// latest one here ends at 1.7.
    /// </summary>
    static Image Twinkle(float x, float y, float after)
    {
        var spark = Picture("Sparks/sparkle", 44);
        spark.Node.Add(new Animator(new Animation("twinkle", 1.8f)
            .Zoom("", Ease.InOutSine, (0, 0), (after, 0), (after + 0.35f, 1), (after + 0.7f, 0), (1.8f, 0)).Loop()));
        return spark.At(Align.Center, x, y);
    }

    /// <summary>With the wins in words, and nothing else to tell.</summary>
    public void Show(ResVO? gift, int wins)
    {
        Show(gift, wins, isTaken: false, isNext: true, isEarned: false);
        // Must follow the call above, which turns the light on for isNext.
        Light.Active = false;
    }

    /// <param name="isNext">The one that the player plays for, or can take.</param>
    public void Show(ResVO? gift, int wins, bool isTaken, bool isNext, bool isEarned)
    {
        Gift.RefreshUI(gift);
        Button.IsInteractable = !isTaken;
        getted.Active = isTaken;
        Light.Active = isNext;
        Pill.Active = !isTaken;
        NextPill.Node.Active = isNext;
        Wins.Text = isNext ? LanUtil.getValue("event_one-shot_n-win", wins) : wins.ToString();
        Pill.Width = isNext ? 230 : 100;
        Wins.Style = isNext ? Tone.Yellow.Letters : Tone.Purple.Letters;
        // Earned wins over next. With one gift taken and two targets reached, the first rests, the
        // second is "active" and the third rests; with three reached, the third is "active" too.
        Motion.SetTrigger(isEarned && !isTaken ? "active" : isNext ? "next" : "rest");
    }
}
