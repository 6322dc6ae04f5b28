/*
 * Adds the medal to what a player is warned of losing, with a picture and a count, and takes part
 * only while the medal round runs.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The medal that this try would have earned.</summary>
public sealed class MedalLoss : LossPart
{
    public Label txt_MedalNum = null!;

    public override int Order => 20;

    public override bool IsAtStake => Settings.IsMedalRankRunning;

    protected internal override Node Build()
    {
        txt_MedalNum = Text(62, 180, Tone.Yellow.Letters);
        return this.Framed(pictureSize, pictureSize).With(Picture("Ui/icon_medal", pictureSize), txt_MedalNum.At(Align.Lower, 0, -26));
    }

    /// <summary>
    /// Read anew on each Refresh, since Build only creates the empty label.
    /// </summary>
    public override void Refresh() => txt_MedalNum.Text = Settings.MedalAtStake.ToString();

    /// <summary>
    /// The text differs when other losses are shown beside this one.
    /// </summary>
    public override string Warning(bool isAlone) => isAlone ? "back_quit_button_Settlement1" : "back_quit_button_Settlement3";
}
