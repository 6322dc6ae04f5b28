/*
 * Offers the player a survival mode and acts on the answer. A subclass hands its scene and text
 * keys to Build, which lays out the box and fills the fields that the other methods use. Either
 * button goes through Leave, which locks both and starts the closing animation; what follows the
 * answer waits until Hide, which reads the help flag and enters the first battle or calls Decline.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Somebody needs help, and with that survival begins: its first level starts from here.</summary>
public abstract class SurvivalIntroBox : UIBase
{
    const float untilFinger = 0.5f;

    /// <summary>The player has accepted.</summary>
    bool help;

    public Button btn_close = null!;
    public Button btn_HelpHim = null!;
    public Node obj_finger = null!;
    public Animator mAni = null!;

    private protected static Node Build(SurvivalIntroBox panel, string title, string text, RectNode scene)
    {
        panel.btn_close = CloseButton();
        panel.btn_HelpHim = WideButton(Tone.Green, "ui_survival_intro_help", 520, 176);
        panel.obj_finger = TipGuideHand.Build(160);
        var box = Box(panel, BoxOrder.Main, 940, 1240, Tone.Blue, Words(title, 92, 640, Tone.Blue.Letters, upper: true),
            scene.At(Align.Upper, 0, -92), Plate("Survival/intro_frame", 832, 632).At(Align.Upper, 0, -86),
            Words(text, 47, 800).Dark().Sized(800, 240).At(Align.Lower, 0, 246),
            panel.btn_HelpHim.At(Align.Lower, 0, 50),
            panel.btn_close.At(Align.UpperRight, 14, 130),
            panel.obj_finger.At(Align.Lower, 190, 104).Hidden());
        panel.mAni = box.Need<Animator>();
        return box;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_HelpHim.Clicked = OnClickHelpHim;
    }

    /// <summary>
    /// The finger is built hidden and appears half a second after the box is enabled.
    /// </summary>
    protected override void OnEnable() => Run(showFinger());

    IEnumerator<Wait> showFinger()
    {
        yield return Wait.Seconds(untilFinger);
        obj_finger.Active = true;
    }

    public override void Refresh()
    {
        Player.SurvivalOpenNum++;
        Manager.SaveDataToDisk(0.1f);
    }

    protected virtual void OnClickClose()
    {
        Leave();
        Player.SurvivalCloseNum++;
        Manager.SaveDataToDisk(0.1f);
    }

    protected virtual void OnClickHelpHim()
    {
        // Set before leaving, because Hide chooses by this flag alone; without it an accepted
        // offer would end in Decline.
        help = true;
        Leave();
        Manager.SaveDataToDisk(0.1f);
    }

    /// <summary>One answer is enough.</summary>
    void Leave()
    {
        btn_close.IsInteractable = btn_HelpHim.IsInteractable = false;
        GameSoundManager.instance.playSound("button");
        mAni.SetTrigger("disappear");
    }

    public override void Hide(bool isDestroy = false)
    {
        // A second call on a destroyed box ends here, so the battle or the decline does not start
        // twice.
        if (Node.IsDestroyed)
            return;
        // The box closes first, then the next screen is asked for.
        base.Hide(isDestroy);
        if (help)
            SurvivalProgress.EnterBattle(1);
        else
            Decline();
    }

    protected virtual void Decline() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
}
