using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The next try earns a lesser medal, unless it was the least already.</summary>
public sealed class MedalLoss : LossPart
{
    public Label txt_MedalNum = null!;

    public override int Order => 20;

    public override bool IsAtStake => Settings.IsMedalRankRunning && Settings.MedalAtStake > GameSetting.mMedalBronze;

    protected internal override Node Build()
    {
        txt_MedalNum = Text(62, 180, Tone.Yellow.Letters);
        return this.Framed(pictureSize, pictureSize).With(Picture("Ui/icon_medal", pictureSize), txt_MedalNum.At(Align.Lower, 0, -26));
    }

    public override void Refresh() => txt_MedalNum.Text = Settings.MedalAtStake.ToString();

    public override string Warning(bool isAlone) => isAlone ? "back_quit_button_Settlement1" : "back_quit_button_Settlement3";
}
