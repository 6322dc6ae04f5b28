/*
 * Draws the gift that the player is collecting for and the tokens on the way to it, both worked
 * out afresh by DataHelper at each Refresh. One of two buttons is shown: to take what is reached,
 * or to go on to a level. Taking pays out through DataHelper, closes the box and then lets the
 * event end if it is over. Going on sets playsOn before closing, so that HalloweenBox doesn't ask
 * the home screen for its next box.
 */
using static BrickVolley.G_halloween_active_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The next gift of the collection before the moon, and the pumpkins on the way to it.</summary>
[Box(UIKey.UI_HalloWeenRewardPanel, address)]
public sealed class HalloWeenRewardPanel : HalloweenBox
{
    const string address = "Assets/Prefabs/UI/HalloWeen/HalloWeenRewardPanel.prefab";

    /// <summary>
    /// Seconds: the bar stands empty for the first, then fills during the second.
    /// </summary>
    const float beforeFill = 0.4f, fillTime = 0.6f;

    public Slider m_slider = null!;
    public Label m_sliderTxt = null!;
    public Label m_rewardCountTxt = null!;
    public OneShotBoxOfGift m_reward = null!;

    /// <summary>Light behind a gift that can be taken.</summary>
    public Node canGetObj = null!;

    public Button m_collectBtn = null!;
    public Button m_continueBtn = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new HalloWeenRewardPanel
        {
            m_closeBtn = CloseButton(), m_leftTimeTxt = Countdown.Text(),
            m_slider = Progress(Tone.Yellow, 640, 88), m_sliderTxt = Text(58, 420),
            m_reward = OneShotBoxOfGift_Halloween.Build(UIKey.UI_HalloWeenRewardPanel, 310).Rocking(), m_rewardCountTxt = Text(96, 500, Tone.Purple.Letters),
            canGetObj = new RectNode("Light", 0, 0).With(Rays(800, Tone.Yellow.Light.WithAlpha(0.9f), 24), ShopLook.Sparks(600, 500)),
            m_collectBtn = WideButton(Tone.Green, "ui_win_claim", 556, 176), m_continueBtn = WideButton(Tone.Green, "ui_ready_play", 556, 176),
        };
        // Both wide buttons lie at the same place; RefreshRewardDisplay leaves one of them active.
        return Box(panel, BoxOrder.Main, 972, 1390, Tone.Purple, Words("event_halloween_title", 96, 700, Tone.Purple.Letters, upper: true),
            HalloweenLook.Night(panel.m_leftTimeTxt,
                new RectNode("Sky", new Clip()).Filling(8, 8, 8, 8).With(panel.canGetObj.At(Align.Center, 0, HalloweenLook.MoonHeight)),
                panel.m_reward.At(Align.Center, 0, HalloweenLook.MoonHeight + 30),
                panel.m_rewardCountTxt.At(Align.Center, 0, HalloweenLook.MoonHeight - 190),
                HalloweenLook.Hopping(190, 0.9f).At(Align.Lower, -250, 40),
                HalloweenLook.Hopping(150, 1.5f).At(Align.Lower, 240, 34)).At(Align.Upper, 0, -109),
            panel.m_slider.With(panel.m_sliderTxt.At(Align.Center, 20, 2), HalloweenLook.Pumpkin(150).At(Align.Left, -84, 8)).At(Align.Lower, 36, 374),
            Words("event_halloween_info", 48, 820).Dark().Sized(820, 100).At(Align.Lower, 0, 244),
            panel.m_collectBtn.At(Align.Lower, 0, 52), panel.m_continueBtn.At(Align.Lower, 0, 52),
            panel.m_closeBtn.At(Align.UpperRight, 14, 130));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        m_collectBtn.Clicked = TryClickCollectBtn;
        m_continueBtn.Clicked = BtnClicked_continue;
    }

    public override void Refresh()
    {
        base.Refresh();
        RefreshSlider();
        RefreshRewardDisplay();
    }

    void RefreshSlider()
    {
        // Both count from the last gift taken, not from the start of the event. With one gift
        // taken and 9 tokens that is 9 - 5 = 4 of 15 - 5 = 10, so the text is "4/10" and the bar
        // ends at 0.4. The goal is at least 1, so the division below holds; with all gifts taken
        // it reads "0/999".
        var (tokens, goal) = (DataHelper.GetHalloweenRewardMole(), DataHelper.GetHalloweenRewardDeno());
        m_sliderTxt.Text = $"{tokens}/{goal}";
        m_slider.Value = 0;
        Tween.Run(0, (float)tokens / goal, fillTime, value => m_slider.Value = value, m_slider).After(beforeFill).With(Ease.OutQuad);
    }

    void RefreshRewardDisplay()
    {
        // A gift must be exactly a resource and its count. An empty table gives an empty array,
        // which ends here too and leaves picture and buttons as they were.
        if (DataHelper.GetHalloweenRewardDisplayArray() is not [var resource, var count])
        {
            Log.Error("Halloween rewards count error");
            return;
        }
        m_reward.RefreshUI(DataHelper.GetResVO(resource));
        m_rewardCountTxt.Text = UIHelper.Instance.GetResShowTextByCount(resource, count);
        var canGet = DataHelper.HaveRewardToGet_Halloween();
        canGetObj.Active = m_collectBtn.Node.Active = canGet;
        m_continueBtn.Node.Active = !canGet;
        m_reward.Node.Need<Animator>().SetTrigger(canGet ? "active" : "rest");
    }

    /// <summary>A gift that was earned in time can still be taken.</summary>
    protected override void OnEventEnd(EventArgsBase? args)
    {
        // While a gift waits, the box stays open at the event's end, so that the collect button
        // can still be used. Otherwise the base closes it.
        if (!DataHelper.HaveRewardToGet_Halloween())
            base.OnEventEnd(args);
    }

    void TryClickCollectBtn()
    {
        Report(_click_ok);
        GameSoundManager.instance.playSound("button");
        // Taking the gifts raises rewardGotRecord, which the check for the end compares with
        // rewardMaxCanGetLevel. Were the check made first, a collection that is now complete would
        // stay on until something asks again.
        DataHelper.GetAllHalloweenRewards();
        Hide(true);
        DataHelper.EndHalloweenWhenOver();
    }

    void BtnClicked_continue()
    {
        Report(_click_ok);
        GameSoundManager.instance.playSound("button");
        BattleEntry.Offer(m_continueBtn, () =>
        {
            // Hide reads this flag, so it must be set before.
            playsOn = true;
            Hide(true);
        });
    }

    protected override void Report(string act) => AnalyticsCtrl.Instance.G_halloween_active_scene(act);
}
