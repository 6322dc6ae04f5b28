/*
 * Builds and runs the box that lends the Santa ball, either as a gift or for a rewarded video.
 * Refresh picks which of the two buttons shows and fills in the ball's data. Both ways meet in
 * Try, which lends the ball through SantaBallFreeTryControl and closes the box; the video gets
 * there only through the AD_Success event. The close button instead ends the offers by raising the
 * player's try count to its limit.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Offers the Santa ball for the level that is being played.</summary>
[Box(UIKey.UI_SantaBallFreeTry, address)]
public sealed class SantaBallFreeTryBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/BallBag/SantaBallFreeTry.prefab";
    /// <summary>
    /// Has to stay a constant, since OnAdCallBack matches against it in a pattern.
    /// </summary>
    const EAdType _eAdType = EAdType.EAdType_SantaBallFreeTry;

    public Button btn_close = null!;
    public Button btn_ad = null!;
    public Button btn_Free = null!;
    public BallWindow Window = null!;
    public Label txt_Rarity = null!;
    public BallPower txt_AimLine = null!;
    public BallPower txt_Additional = null!;

    [Template(address)]
    static Node Build()
    {
        var again = Words("ui_ball_try", 64, 280, Tone.Green.Letters, upper: true).Hugging();
        var panel = new SantaBallFreeTryBoxPanel
        {
            btn_close = CloseButton(), Window = BallWindow.Framed(), txt_Rarity = Text(54, 420).Hugging(),
            txt_AimLine = BallPower.AimLine(), txt_Additional = BallPower.Balls(), btn_Free = WideButton(Tone.Green, "ui_ball_try", 460, 150),
            btn_ad = WideButton(Tone.Green, Row(12, Picture("Ui/icon_video", 84), again), 460, 150),
        };
        var name = Words("ball_santa", 72, 560, Tone.Red.Letters, upper: true);
        var words = Words("ui_ball_santa_lends", 48, 800).Dark();
        words.RectNode.Height = 130;
        // The free and the video button get the same place and size, as Refresh shows just one of
        // them. The two power tiles are 402 wide each, so the frame of 820 leaves 16 between them.
        return PlainBox(panel, BoxOrder.FromBox, new RectNode("Box", 960, 1330, new Image(Art("Ui/box"))).With(
            panel.Window.At(Align.Upper, 0, -36),
            Plate("Ui/title_red", 760, 160).With(name.At(Align.Center, 0, 8)).At(Align.Upper, 0, -524),
            Row(16, Picture("Ui/icon_star", 54), panel.txt_Rarity, Picture("Ui/icon_star", 54)).At(Align.Upper, 0, -708),
            words.At(Align.Upper, 0, -782),
            Frame(820, 290, panel.txt_Additional.At(Align.Left), panel.txt_AimLine.At(Align.Right)).At(Align.Upper, 0, -926),
            panel.btn_Free.At(Align.Lower, 0, -66), panel.btn_ad.At(Align.Lower, 0, -66),
            panel.btn_close.At(Align.UpperRight, 20, 20)));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_Free.Clicked = OnClickFree;
        btn_ad.Clicked = OnClickAd;
        // Paired with the removal in OnDestroy; without that, the event manager would go on
        // calling a destroyed panel.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);

    public override void Refresh()
    {
        Player.TrySantaBallWindowOpen++;
        Manager.SaveDataToDisk(0.1f);
        // The count is 0 only before the first try of the year, so that one is free. At 1, 2 and 3
        // a video is asked for, and at 4, which is LastTry, OfferWhenDue no longer opens the box.
        btn_Free.Node.Active = Player.FreeTrySantaBall == 0;
        btn_ad.Node.Active = !btn_Free.Node.Active;
        // Without a row for the ball the buttons are already set, but rarity, powers and model
        // stay unfilled.
        if (DataHelper.GetBallVOByType(BallType.SantaBall) is not { } ball)
            return;
        txt_Rarity.Text = BallLook.Rarity(ball);
        BallLook.SetInfoByRarity(ball.rarity, txt_Rarity);
        txt_Additional.Show(ball, ball.exBallNum);
        txt_AimLine.Show(ball, ball.exAimNum);
        Window.Show(BallAir.Of(ball.Type), atOnce: true);
        ResourceLoadManager.Ins.LoadAssetAsync(BallLook.Model(ball), mUIKey,
            template => BallFigure.Stand(template, Window.Ground, 560, 2.75f).Hop(40));
    }

    /// <summary>
    /// Both Try and the close button end here, so the close counter rises whether or not the ball
    /// was taken.
    /// </summary>
    public override void Hide(bool isDestroy = false)
    {
        base.Hide(isDestroy);
        Player.TrySantaBallWindowClose++;
        Manager.SaveDataToDisk(0.1f);
    }

    void OnClickFree()
    {
        GameSoundManager.instance.playSound("button");
        Try();
    }

    /// <summary>
    /// Only starts the video. The box stays open until AD_Success arrives, so a video that brings
    /// no success lends nothing.
    /// </summary>
    void OnClickAd()
    {
        GameSoundManager.instance.playSound("button");
        SDKManager.Instance.ShowRewardVideo(VideoPlace.SantaBall, _eAdType);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // The event carries the kind of ad, and only this box's own kind counts; null arguments
        // fail the pattern too.
        if (args is TEventArgs<EAdType> { Data: _eAdType })
            Try();
    }

    /// <summary>
    /// Doesn't raise the try count itself: CountTry does so when the first volley leaves.
    /// </summary>
    void Try()
    {
        SantaBallFreeTryControl.Lend();
        Hide(true);
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        // Declining uses up all tries at once. OfferWhenDue sets the count back to 0 when the year
        // changes. It is set before Hide so that the save there includes it.
        Player.FreeTrySantaBall = SantaBallFreeTryControl.LastTry;
        Hide(true);
    }
}
