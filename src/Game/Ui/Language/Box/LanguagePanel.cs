/*
 * Builds the language box in code: a grid of LanguageTag buttons under a title, with a close
 * button in the corner. The tags carry out the choice themselves, so the panel only handles
 * closing, which plays a sound, calls for a save and sets the animator's "disappear" trigger.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The box in which the player chooses the language.</summary>
[Box(UIKey.UI_LANGUAGE, address)]
public sealed class LanguagePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Setting/LanguagePanel.prefab";

    Button btn_close = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new LanguagePanel();
        // Two tags to a row: eleven languages make six rows, the last with a single tag.
        var tags = Column(20, [.. GameLanguage.All.Select(LanguageTag.Build).Chunk(2).Select(pair => Row(22, pair))]);
        return Box(panel, BoxOrder.FromBox, 920, 1120, Tone.Blue, Words("ui_language_title", 80, 620, Tone.Blue.Letters, upper: true),
            tags.At(Align.Center, 0, -30),
            (panel.btn_close = CloseButton()).At(Align.UpperRight, 14, 120));
    }

    public override void Refresh() { }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked += Close;
    }

    void Close()
    {
        GameSoundManager.instance.playSound("button");
        Manager.SaveDataToDisk(0.1f);
        Get<Animator>()!.SetTrigger("disappear");
    }
}
