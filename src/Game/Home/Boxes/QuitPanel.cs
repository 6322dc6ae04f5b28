/*
 * Asks before the game is left. Build creates the two buttons and OnCreate gives each its answer:
 * one quits at once, the other only starts the closing animation.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The back key on the home screen asks whether to leave the game.</summary>
[Box(UIKey.UI_Quit, address)]
public sealed class QuitPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Setting/QuitPanel.prefab";

    Button btn_cancle = null!;
    Button btn_quit = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new QuitPanel();
        return Box(panel, BoxOrder.Question, 880, 640, Tone.Red, Words("ui_quit_title", 80, 640, Tone.Red.Letters, upper: true),
            Words("ui_quit_text", 56, 720).Dark().At(Align.Center, 0, 60),
            (panel.btn_quit = WideButton(Tone.Red, "ui_quit_leave", 350)).At(Align.Lower, -190, 80),
            (panel.btn_cancle = WideButton(Tone.Green, "ui_quit_stay", 350)).At(Align.Lower, 190, 80));
    }

    /// <summary>
    /// Texts and buttons are the same at each showing, so nothing has to be brought up to date.
    /// </summary>
    public override void Refresh() { }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_cancle.Clicked += () =>
        {
            GameSoundManager.instance.playSound("button");
            // Hide isn't called here: the closing is left to what this trigger starts.
            Node.Need<Animator>().SetTrigger("disappear");
        };
        btn_quit.Clicked += () =>
        {
            GameSoundManager.instance.playSound("button");
            App.Quit();
        };
    }
}
