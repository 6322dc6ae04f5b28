/*
 * Builds a loss panel that gives another try for a rewarded video, and lets the player buy
 * diamonds or give up. OnClickAd only asks for the video; the level restarts in OnAdCallBack, once
 * AD_Success arrives with this panel's ad type. The texts that depend on the battle are set in
 * OnEnable, so they are fresh at each showing. Closing the panel counts as giving up.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_battle_revive_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The cub is still in its pit. For a video the next try brings as many keys as this one would have.</summary>
public sealed class SurvivalOverA : SurvivalLoss
{
    /// <summary>
    /// Ties the request in OnClickAd to the answer in OnAdCallBack. It has to stay a constant,
    /// because the answer is matched against it in a pattern.
    /// </summary>
    const EAdType _eAdType = EAdType.EAdType_SurvivalRevive;

    public Button btn_ad = null!;
    public Button btn_close = null!;
    public Button btn_buyGold = null!;
    public Label txt_gold = null!;

    /// <summary>Why it is lost.</summary>
    public Label txt_why = null!;

    /// <summary>What the video is good for.</summary>
    public Label txt_keys = null!;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
        [(OZKEvent.EventType.AD_Success, OnAdCallBack), (OZKEvent.EventType.Data_BaseDataChange, ShowDiamonds)];

    internal static SurvivalOverA Build()
    {
        var panel = new SurvivalOverA { txt_gold = Text(50, 138), txt_why = Text(54, 780), txt_keys = Text(50, 560), btn_buyGold = PictureButton("Ui/icon_plus", 74) };
        panel.txt_keys.RectNode.Height = 150;
        var again = Row(18, Picture("Ui/icon_video", 90), Words("ui_retry_button", 76, 440, Tone.Green.Letters, upper: true).Hugging());
        panel.txt_why.RectNode.Height = 140;
        SurvivalBoard.Build(panel, 890, Tone.Blue, Words("ui_survival_again", 80, 600, Tone.Blue.Letters, upper: true),
            Picture("Survival/cub_worry", 440), isWon: false,
            panel.txt_why.Dark().At(Align.Upper, 0, -116),
            Frame(740, 150, Picture("Bricks/survival_key", 140).At(Align.Left), panel.txt_keys.Dark().At(Align.Right)).At(Align.Upper, 0, -276),
            (panel.btn_ad = WideButton(Tone.Green, again, 660, 180)).At(Align.Lower, 0, 216),
            (panel.btn_giveUp = WideButton(Tone.Red, "ui_survival_no_video", 440, 126)).At(Align.Lower, 0, 64),
            (panel.btn_close = CloseButton()).At(Align.UpperRight, 14, 100));
        // The diamond bar hangs on the panel itself and not on the board, so it is placed from the
        // panel's upper left corner.
        return panel.With(ResourceBar.Pill().With(Picture("Ui/icon_diamond", 96).At(Align.Left, -8), panel.txt_gold.At(Align.Center, 18, 1),
            panel.btn_buyGold.At(Align.Right, 24, 0)).At(Align.UpperLeft, 48, -49));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btn_close.Clicked = OnClickGiveUp;
        btn_ad.Clicked = OnClickAd;
        btn_buyGold.Clicked = OnClickBuyGold;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Report(_show);
        ShowDiamonds(null);
        // The reason is asked of the water trap in the world. Without a trap, or without a key
        // from it, an empty key is looked up instead of null.
        txt_why.Text = LanUtil.getValue(World.Find<WaterTrap>()?.LossKey ?? "");
        // Of a single key nothing is lost.
        txt_keys.Text = LanUtil.getValue(BattleBase.Running is BattleManagerA { LosesKeyByLeaving: true } ? "ui_survival_same_keys" : "ui_retry_text");
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Report(_hide);
    }

    /// <summary>
    /// The arguments aren't used, which is why OnEnable can call it with null to fill the label
    /// before any change is announced.
    /// </summary>
    void ShowDiamonds(EventArgsBase? args) => txt_gold.Text = Player.Diamond.ToString();

    static void OnClickAd()
    {
        GameSoundManager.instance.playSound("button");
        SDKManager.Instance.ShowRewardVideo(VideoPlace.SurvivalRevive, _eAdType);
    }

    static void OnClickBuyGold()
    {
        GameSoundManager.instance.playSound("button");
        UIManager.Ins.Show(UIKey.UI_BuyDiamond);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // The order matters: the ad type is checked first, so a video watched for something else
        // never reaches PlayAgain and can't restart the level. If the restart is refused, the
        // panel stays and nothing is counted.
        if (args is not TEventArgs<EAdType> { Data: _eAdType } || !SurvivalHud.PlayAgain(isSameTry: true))
            return;
        Node.Active = false;
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        // Raised before both the save and the event, so the first revival takes the count from 0
        // to 1 and is sent as 1.
        settings.ReliftTimeCount++;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        GameHelper.SendAeoEvent("ad_revive", settings.ReliftTimeCount);
    }

    public override void OnClickGiveUp()
    {
        // The result is reported while the battle is still at hand, before the next panel opens;
        // with no battle running the report is skipped.
        BattleBase.Running?.AnalyticLevelEnd(G_level_result._giveUp);
        GameSoundManager.instance.playSound("button");
        Node.Active = false;
        SurivalLoseRetryPanelA.Open(SdkConst.challenge_fail_retry);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_revive_scene(act, GameHelper.GetGameTypeEvent());
}
