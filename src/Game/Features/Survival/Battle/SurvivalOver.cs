/*
 * Builds the loss panel with a button to retry and one to give up, and carries out the choice. A
 * retry restarts the running battle through SurvivalHud.PlayAgain, while giving up leaves it
 * through BattleExit.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The rabbit didn't get there.</summary>
public sealed class SurvivalOver : SurvivalLoss
{
    public Button btn_retry = null!;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [];

    internal static SurvivalOver Build()
    {
        var panel = new SurvivalOver();
        return SurvivalBoard.Build(panel, 620, Tone.Blue, Words("ui_survival_again", 80, 620, Tone.Blue.Letters, upper: true),
            Picture("Bricks/rabbit", 440), isWon: false,
            Words("ui_retry_text", 56, 780).Dark().At(Align.Upper, 0, -130),
            (panel.btn_retry = WideButton(Tone.Green, "ui_retry_button", 600, 176)).At(Align.Lower, 0, 216),
            (panel.btn_giveUp = WideButton(Tone.Red, "ui_survival_give_up", 440, 126)).At(Align.Lower, 0, 64));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btn_retry.Clicked = OnClickRetry;
    }

    void OnClickRetry()
    {
        // When the restart is refused the panel stays open and nothing is saved. As the same try,
        // a PlayTimes of 3 goes back to 2, while 0 stays 0.
        if (!SurvivalHud.PlayAgain(isSameTry: true))
            return;
        GameSoundManager.instance.playSound("button");
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        Node.Active = false;
        SDKManager.Instance.ShowIntersititialAD(SdkConst.challenge_fail_retry);
    }

    public override void OnClickGiveUp()
    {
        GameSoundManager.instance.playSound("button");
        // Hidden before the battle is left, so the hud's back key no longer finds this panel
        // active.
        Node.Active = false;
        UIManager.Ins.Control<SurivalLoseAndRetryControl>(UIKey.UI_SURIVAL_LOSE_AND_RETRY).FromPanel = SdkConst.challenge_fail_retry;
        BattleExit.Leave(SdkConst.challenge_fail_exit);
    }
}
