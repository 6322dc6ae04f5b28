/*
 * Draws one reward of the star track in its states: not reached, ready to claim, taken, and
 * locked. Build makes the nodes and animations once. Show then sets the look for a given reward
 * and state, and can be called again, since it sets both sides of each switch. It starts no
 * animation: that is left to users of motion and lockani.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A cloud of the star track that carries a reward. All of it is the button.</summary>
public sealed class RewardCloud : Component
{
    /// <summary>How much of a reward still shows when it has been taken.</summary>
    const float faint = 0.38f;

    const float liftOfReady = 34;

    public bool isGold;
    public Button btn = null!;
    public OneShotBoxOfGift gift = null!;
    /// <summary>
    /// Sits on the gift's own node, so it fades the gift without the check mark or the cloud.
    /// </summary>
    public Fader giftFader = null!;
    public Label txt_num = null!;
    public Image cloud = null!;
    public Node obj_canGet = null!;
    public Node obj_rays = null!;
    public Node obj_getted = null!;
    public Node obj_lock = null!;

    /// <summary>What a tutorial lights up.</summary>
    public RectNode place = null!;

    /// <summary>Knows "active", a shake, and "open", with which it falls off.</summary>
    public Animator lockani = null!;

    /// <summary>Knows "taken".</summary>
    public Animator motion = null!;

    internal static RewardCloud Build(bool isGold)
    {
        var cloud = new RewardCloud { isGold = isGold, btn = new Button(), giftFader = new Fader(), motion = Motion() };
        cloud.gift = OneShotBoxOfGift.Build(UIKey.UI_ClaimRewardA, 150);
        cloud.gift.Node.Add(cloud.giftFader);
        cloud.txt_num = Text(48, 190);
        cloud.cloud = Picture("SeasonPass/cloud_" + (isGold ? "gold" : "white"), 134);
        cloud.obj_rays = Rays(470, Color.White, 16);
        cloud.obj_canGet = Plate("Ui/button_green", 284, 106)
            .With(Words("ui_win_claim", 50, 236, Tone.Green.Letters, upper: true).At(Align.Center, 0, 5));
        cloud.obj_getted = Picture("Ui/icon_badge_check", 78);
        cloud.lockani = Lock();
        // The name "Picture" is the one that the animations of Lock look for, so the two have to
        // change together.
        cloud.obj_lock = new RectNode("Lock", 84, 84, cloud.lockani).With(Picture("Ui/icon_lock", 84).Named("Picture").At(Align.Center));
        // The constructor attaches the component to its node, which the With call below needs. The
        // result can be dropped, as the component gives access to it.
        _ = new RectNode("Cloud", 340, 270, cloud, cloud.btn, new TouchArea(), cloud.motion);
        // Motion finds its targets by the names "Cloud" and "Check" given here. Renaming a node
        // without its animation would leave it still.
        return cloud.With(
            cloud.place = new RectNode("Place", 310, 250),
            cloud.obj_rays.At(Align.Center, 0, 24),
            cloud.cloud.Named("Cloud").At(Align.Center, 0, -66),
            Frame(150, 150, cloud.gift.At(Align.Center)).Named("Gift").At(Align.Center, 0, 28),
            cloud.obj_canGet.Named("Claim").At(Align.Center, 0, -88),
            cloud.txt_num.At(Align.Center, 92, -28),
            cloud.obj_lock.At(Align.Center, -128, -34),
            cloud.obj_getted.Named("Check").At(Align.Center, 72, -52));
    }

    /// <summary>Shows a reward and its amount.</summary>
    internal static void Fill(OneShotBoxOfGift gift, Label number, List<int> reward)
    {
        // The list must hold a resource id and an amount; a shorter one throws.
        var resource = DataHelper.GetResVO(reward[0]);
        gift.RefreshUI(resource);
        number.Text = UIHelper.Instance.GetResShowTextByVO(resource, reward[1]);
    }

    /// <summary>
    /// In "taken", the check mark stays at size 0 until 0.12 s and then grows to 1. The cloud
    /// starts at 1.15, shrinks to 0.8 at 0.16 s and settles at 1. "rest" puts both back to full
    /// size.
    /// </summary>
    static Animator Motion() => new(
        new Animation("rest", 0).Zoom("Check", Ease.Linear, (0, 1)).Zoom("Cloud", Ease.Linear, (0, 1)),
        new Animation("taken", 0.45f)
            .Zoom("Check", Ease.OutBack, (0, 0), (0.12f, 0), (0.45f, 1))
            .Zoom("Cloud", Ease.OutBack, (0, 1.15f), (0.16f, 0.8f), (0.45f, 1)));

    /// <summary>
    /// "open" ends with the picture turned, moved away and fully faded. "rest" therefore resets
    /// turn, shift and fade, or a lock used again would stay invisible. While opening, the picture
    /// keeps its full strength until 0.3 s and fades in the second half.
    /// </summary>
    static Animator Lock() => new(
        new Animation("rest", 0)
            .Turn("Picture", Ease.Linear, (0, 0)).Shift("Picture", Ease.Linear, (0, default)).Fade("Picture", Ease.Linear, (0, 1)),
        new Animation("active", 0.45f).Turn("Picture", Ease.InOutQuad, (0, 0), (0.08f, 18), (0.2f, -16), (0.32f, 9), (0.45f, 0)),
        new Animation("open", 0.6f)
            .Turn("Picture", Ease.InQuad, (0, 0), (0.12f, 14), (0.6f, -70))
            .Shift("Picture", Ease.InQuad, (0, default), (0.12f, new(0, 16)), (0.6f, new(-30, -190)))
            .Fade("Picture", Ease.InQuad, (0, 1), (0.3f, 1), (0.6f, 0)));

    /// <param name="isLocked">The track hasn't been bought.</param>
    public void Show(StarRewardStructA reward, bool canGet, bool isTaken, bool isLocked)
    {
        Fill(gift, txt_num, reward.reward);
        // A ready gift is lifted by 34 to make room for the claim button below it.
        gift.Node.LocalPosition = new(0, canGet ? liftOfReady : 0);
        giftFader.Alpha = isTaken ? faint : 1;
        txt_num.Node.Active = !isTaken;
        // Replaces the position from Build. The number goes up with the gift, from -34 to 22, and
        // so clears the claim button.
        txt_num.RectNode.AnchoredPosition = new(104, canGet ? 22 : -34);
        cloud.Color = Color.White.WithAlpha(isTaken ? 0.55f : 1);
        obj_canGet.Active = obj_rays.Active = canGet;
        // The claim button takes the place of the cloud picture, so only one of them shows.
        cloud.Node.Active = !canGet;
        obj_getted.Active = isTaken;
        // Independent of the other states: a locked reward can look ready or taken as well, as the
        // caller decides.
        obj_lock.Active = isLocked;
    }
}
