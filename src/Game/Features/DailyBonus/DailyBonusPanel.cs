/*
 * Lets the player pick one of three gifts, though the prize is drawn before any of them lands.
 * Build makes the tree, OnCreate ties each box to its number, and each Refresh unlocks the boxes,
 * has DailyBonusControl draw and drops the gifts one by one. The pick stamps the day, hands over
 * the drawn prize with the gift id of that box, then fades the scene and closes.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_daily_sign_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Three gifts on a stage, once a day: the player picks one.</summary>
[Box(UIKey.UI_DailyBonus, address)]
public sealed class DailyBonusPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/DailyBonus/DailyBonusPanel.prefab";

    /// <summary>Between one gift's landing and the next.</summary>
    const float nextGift = 0.22f;

    /// <summary>
    /// Longer than the 0.2 seconds in which the scene fades, so the panel closes only when it is
    /// dark.
    /// </summary>
    const float leaveTime = 0.5f;

    /// <summary>
    /// Offsets from the centre. The index here is also the one into Boxes, Gifts and
    /// DAILY_REWARD_GIFT_ID, so a further place needs a gift id too.
    /// </summary>
    static readonly (float X, float Y, float Zoom)[] places = [(-262, -165, 1.45f), (262, -165, 1.45f), (0, -174, 1.9f)];

    /// <summary>
    /// Set by the first pick and cleared only by Refresh, so one showing pays once.
    /// </summary>
    bool m_lockClick;

    public Button[] Boxes = [];
    public GiftPicture[] Gifts = [];
    public Fader Scene = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new DailyBonusPanel { Scene = new Fader() };
        panel.Gifts = [.. places.Select(static _ => GiftPicture.Build(UIKey.UI_DailyBonus))];
        // The touch area is enlarged by hand to match the zoomed gift, which lies in a node of its
        // own: at zoom 1.9 it is 342 by 380.
        panel.Boxes = [.. places.Select(place => new Button().Framed(180 * place.Zoom, 200 * place.Zoom, new TouchArea()))];
        var rays = Rays(2100, Tone.Yellow.Light.WithAlpha(0.28f));
        var title = Plate("Ui/title_yellow", 880, 190)
            .With(Words("ui_daily_bonus_title", 92, 660, Tone.Yellow.Letters, upper: true).At(Align.Center, 0, 8));
        title.Node.Add(new Animator(new Animation("come", 0.6f)
            .Shift("", Ease.OutBack, (0, new(0, 700)), (0.5f, default)).Turn("", Ease.OutBack, (0.2f, -8), (0.6f, 0))));
        var pick = Words("ui_daily_bonus_pick", 66, 900);
        pick.Node.Add(new Animator(new Animation("call", 1.5f).Zoom("", Ease.InOutSine, (0, 1), (0.75f, 1.07f), (1.5f, 1)).Loop()));
        var stage = Picture("Balls/ball_stage", 290);
        stage.Node.Add(new Animator(new Animation("rise", 0.35f).Shift("", Ease.OutBack, (0, new(0, -800)), (0.35f, default))));
        var gifts = Frame(0, 0);
        // The outer node holds the place, because Land overwrites the position of the box inside
        // it.
        foreach (var (number, (x, y, zoom)) in places.Index())
            gifts.With(new RectNode("Place")
                .With(panel.Boxes[number].With(new RectNode("Gift") { Zoom = zoom }.With(panel.Gifts[number]))).At(Align.Center, x, y));
        return Cover(panel, BoxOrder.Main, new RectNode("Scene", panel.Scene).Filling().With(
            rays.At(Align.Center, 0, -60), title.At(Align.Center, 0, 560), pick.At(Align.Center, 0, 390),
            stage.At(Align.Center, 0, -375), gifts, Glitter().At(Align.Center, 0, -60)));
    }

    static Node Glitter() => new Particles
    {
        Sprites = [Art("Sparks/sparkle"), Art("Sparks/star")], Rate = 7, IsLooping = true,
            Field = new(980, 620), Speed = 0, Size = (26, 66), Sizes = [0, 1, 0],
        Life = (0.6f, 1.2f), Spin = (-60, 60), Colors = [Color.White], Palette = [Color.White, Tone.Yellow.Light],
    }.Framed(0, 0);

    protected override void OnCreate()
    {
        CanvasAdapter();
        // Each pass has its own number, so each click keeps the right one.
        foreach (var (number, box) in Boxes.Index())
            box.Clicked = () => GetDailyReward(number);
    }

    public override void Refresh()
    {
        Report(_show);
        m_lockClick = false;
        Scene.Alpha = 1;
        Control<DailyBonusControl>().Draw();
        // A landing still under way from an earlier Refresh would otherwise hide and drop the
        // boxes along with the new one.
        StopRoutines();
        Run(Land());
    }

    /// <summary>One after the other, so that they also peep out from under their lids in turn.</summary>
    IEnumerator<Wait> Land()
    {
        // All are hidden before the first wait. They then appear at about 0.22, 0.44 and 0.66
        // seconds, and the last comes to rest at about 1.31.
        foreach (var box in Boxes)
            box.Node.Active = false;
        foreach (var (number, box) in Boxes.Index())
        {
            yield return Wait.Seconds(nextGift);
            box.Node.Active = true;
            if (DataHelper.GetGiftboxVO(ConstantConfig.DAILY_REWARD_GIFT_ID[number]) is { } look)
                Gifts[number].Show(look.body_resource, look.cover_resource, opens: false);
            Tween.Run(1100, 0, 0.65f, height => box.RectNode.AnchoredPosition = new Vector2(0, height), box).With(Ease.OutBounce);
        }
    }

    /// <summary>The gift takes over in the box that shows rewards; here the light goes out.</summary>
    void GetDailyReward(int boxId)
    {
        if (m_lockClick)
            return;
        m_lockClick = true;
        Report(_click_get);
        GameSoundManager.instance.playSound("button");
        // DailyBonusHome.IsDue reads this time, so it is set before the save is asked for.
        Player.DailyBonusTime = GameHelper.GetNowLocalTimestamp();
        var control = Control<DailyBonusControl>();
        PlayerInfoHelper.Instance.DailyReward(
            [control.m_dailyRewardPropId, control.m_dailyRewardPropCount], ConstantConfig.DAILY_REWARD_GIFT_ID[boxId]);
        Manager.SaveDataToDisk(0.1f);
        Scene.FadeTo(0, 0.2f);
        CallLater(nameof(DoClose), leaveTime);
    }

    protected override void OnDestroy() => Report(_hide);

    static void Report(string act) => AnalyticsCtrl.Instance.G_daily_sign_scene(act);
}
