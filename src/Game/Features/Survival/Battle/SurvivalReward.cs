/*
 * Shows what a won level earned and lets the player add the same amount once more by watching a
 * video. Subclasses hand their picture and words to Build and supply the amount, the title and the
 * way of paying. The hud activates the panel and then calls Refresh, which writes the texts and
 * places the buttons. After that either OnClickClaim leaves the battle, or AD_Success brings the
 * second portion through OnAdCallBack and the panel waits for the claim.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// What a won survival level brought, and twice as much for a video.
/// </summary>
public abstract class SurvivalReward : HudPart
{
    const EAdType _eAdType = EAdType.EAdType_SurvivalDoubleReward;

    /// <summary>OK is on the left, as after a level of the road.</summary>
    const float beside = -205;

    /// <summary>
    /// Set by the first claim. The button and the hud's back key both lead to OnClickClaim, so this
    /// keeps the battle from being left twice, and it also turns away a video that answers late.
    /// </summary>
    bool isLeaving;

    /// <summary>What the video brought.</summary>
    int adAddKey;

    public Button btn_Claim = null!;
    public Button btn_Ad = null!;
    public Label txt_level = null!;
    public Label txt_Reward = null!;

    /// <summary>Makes the amount jump at the trigger "active".</summary>
    public Animator obj_doublefx = null!;

    /// <summary>The battle has paid it.</summary>
    protected abstract int Earned { get; }

    /// <summary>
    /// With 2 earned it is 2 before the video and 4 after it.
    /// </summary>
    int Total => Earned + adAddKey;

    /// <summary>There is nothing to double where nothing is won.</summary>
    protected virtual bool OffersVideo => Earned > 0;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.AD_Success, OnAdCallBack)];

    /// <summary>
    /// Generic so that a subclass gets its own type back. The labels and buttons have to be made
    /// first, since the board below takes them as its content.
    /// </summary>
    protected static T Build<T>(T panel, Node thing, Image friend, string words) where T : SurvivalReward
    {
        panel.txt_level = Text(84, 620, Tone.Green.Letters);
        panel.txt_level.UpperCase = true;
        panel.txt_Reward = Text(130, 300);
        panel.obj_doublefx = new Animator(new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.5f).Zoom("", Ease.OutBack, (0, 1), (0.1f, 1.5f), (0.5f, 1))
                .Glow("", Ease.OutQuad, (0, 0), (0.1f, 0.8f), (0.5f, 0)));
        panel.txt_Reward.Node.Add(panel.obj_doublefx);
        panel.btn_Claim = WideButton(Tone.Green, "ui_win_claim", 390, 166);
        panel.btn_Ad = WideButton(Tone.Blue, Row(14, Picture("Ui/icon_video", 82), Text(86, 140, Tone.Blue.Letters, "x2")), 390, 166);
        SurvivalBoard.Build(panel, 700, Tone.Green, panel.txt_level, friend, isWon: true,
            Words(words, 54, 780).Dark().At(Align.Upper, 0, -112),
            Ground().With(Row(20, thing, panel.txt_Reward.Hugging()).At(Align.Center, 0, 4)).At(Align.Center, 0, 26),
            panel.btn_Claim.At(Align.Lower, beside, 64),
            panel.btn_Ad.At(Align.Lower, -beside, 64));
        panel.With(BattleLook.Confetti());
        return panel;
    }

    static Image Ground() => new Image(Assets.Get<Sprite>("Assets/Prefabs/Sprites/Common/ball_bg_04.png")) { TakesPointer = false }.Framed(660, 220);

    /// <summary>What a level is called here.</summary>
    protected abstract string TitleKey { get; }

    protected override void OnCreate()
    {
        btn_Claim.Clicked = OnClickClaim;
        btn_Ad.Clicked = OnClickAdNormal;
    }

    /// <summary>Shows it.</summary>
    public virtual void Refresh()
    {
        txt_level.Text = LanUtil.getValue(TitleKey, LevelManager.Instance.GetLevelNum());
        txt_Reward.Text = Total.ToString();
        OfferVideo(OffersVideo);
    }

    void OfferVideo(bool isOffered)
    {
        btn_Ad.Node.Active = isOffered;
        // Only X changes, so the button keeps its height above the board's edge: at -205 it leaves
        // room for the video button, at 0 it stands in the middle alone.
        btn_Claim.RectNode.AnchoredPosition = btn_Claim.RectNode.AnchoredPosition with { X = isOffered ? beside : 0 };
    }

    protected virtual void OnClickAdNormal()
    {
        GameSoundManager.instance.playSound("button");
        SDKManager.Instance.ShowRewardVideo(VideoPlace.SurvivalWin, _eAdType);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // Answers to other videos are ignored, and once a portion has been added a repeated answer
        // can't pay again.
        if (args is not TEventArgs<EAdType> { Data: _eAdType } || isLeaving || adAddKey > 0)
            return;
        OfferVideo(false);
        // Only the extra portion is given, as the first is already paid. It has to be stored
        // before the label is written, because Total reads it: 20 earned now shows 40.
        adAddKey = Earned;
        Give(adAddKey);
        txt_Reward.Text = Total.ToString();
        obj_doublefx.SetTrigger("active");
        GameSoundManager.instance.playSound("sound_main_reward");
    }

    public virtual void OnClickClaim()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        GameSoundManager.instance.playSound("button");
        Node.Active = false;
        BattleExit.Leave(SdkConst.challenge_success_exit);
    }

    protected abstract void Give(int amount);
}
