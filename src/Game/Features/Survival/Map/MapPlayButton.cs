using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>At the foot of both survival maps: leads into the player's next level there, or into the main level that opens it.</summary>
public sealed class MapPlayButton : Component
{
    public Button btn_Play = null!;

    /// <summary>Only with a main level.</summary>
    public Image sign_play = null!;

    public Label txt_Play = null!;

    internal static MapPlayButton Build()
    {
        var play = new MapPlayButton { sign_play = Picture("Ui/sign_play", 70), txt_Play = Text(84, 560) };
        play.txt_Play.UpperCase = true;
        play.btn_Play = WideButton(Tone.Green, Row(18, play.sign_play, play.txt_Play.Hugging()), 720, 176);
        return play.btn_Play.Node.Add(play);
    }

    internal void Show(string titleKey, int level, bool isLocked)
    {
        Node.Active = !isLocked || NextLevel.Exists;
        var tone = isLocked ? Tone.Blue : Tone.Green;
        Node.Need<Image>().Sprite = Art("Ui/button_" + tone.Name);
        txt_Play.Style = tone.Letters;
        txt_Play.Text = isLocked
            ? LanUtil.getValue("ui_home_level-popup_title", PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum)
            : LanUtil.getValue(titleKey, level);
        sign_play.Node.Active = isLocked;
    }
}
