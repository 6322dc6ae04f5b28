/*
 * Shows the race on the home screen with place and time left, and opens the panel that fits.
 * RaceEndTime tells the state: 0 is no race, a time ahead a running one, a time gone by a finished
 * one. StarsHaveLanded only sets a flag; the next Show plays "win" and has the place looked up a
 * moment later. Offer brings panels up unasked and uses Player.ShowRaceRank to keep from repeating
 * itself.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The race and the player's place in it.</summary>
public sealed class RaceHome : LeftIcon
{
    /// <summary>
    /// Matches the peak of "win" at 0.2 s, so the number changes while the flag is largest.
    /// </summary>
    const float changeTime = 0.2f;

    /// <summary>The place may have changed with the stars that just landed.</summary>
    bool playRaceRankAni;

    public Label txt_raceRankIndex = null!;

    /// <summary>Knows "win", "active" and "idle".</summary>
    public Animator raceAni = null!;

    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_Race;

    protected override string Act => _click_racing_car;

    static bool IsRacing => Settings.RaceEndTime > Now;

    static RaceRankControl Race => Control<RaceRankControl>(UIKey.UI_RaceRank);

    protected override Node BuildPicture()
    {
        txt_raceRankIndex = Text(40, 60, Tone.Red.Letters);
        raceAni = new Animator(
            new Animation("idle", 0).Turn("", Ease.Linear, (0, 0)),
            new Animation("active", 2.2f).Turn("", Ease.InOutQuad, (0, 0), (0.12f, 5), (0.3f, -5), (0.48f, 3), (0.6f, 0), (2.2f, 0)).Loop(),
            new Animation("win", 0.6f).Zoom("", Ease.OutBack, (0, 1), (0.2f, 1.3f), (0.6f, 1)).Then("active"));
        return new RectNode("Flag", 130, 130, raceAni).With(Picture("Ui/icon_flag", 124), Badge(txt_raceRankIndex));
    }

    public override void Arrive()
    {
        // Looks the place up straight away only when Manager.ShowUpAni is off.
        if (!Manager.ShowUpAni)
            showRaceRankChange();
    }

    public override bool IsDue() => RaceRankStartControl.IsOpen;

    protected override string TimeLeft() => IsRacing ? GameHelper.FormatTimeHMS(Settings.RaceEndTime - Now) : LanUtil.getValue("event_title_finished");

    public override void Show()
    {
        base.Show();
        Time!.Node.Parent!.Active = Settings.RaceEndTime != 0;
        // Triggered below only if the animator is in another state, so repeated calls don't start
        // the loop over.
        var state = Settings.RaceEndTime != 0 ? "active" : "idle";
        if (playRaceRankAni)
        {
            // Cleared first, so that the next Show doesn't celebrate the same stars again.
            playRaceRankAni = false;
            raceAni.SetTrigger("win");
            CallLater(nameof(showRaceRankChange), changeTime);
        }
        else if (raceAni.State != state)
            raceAni.SetTrigger(state);
        // After a "win" this still writes the place known so far; the new one comes with the
        // delayed showRaceRankChange.
        setRaceRankIndex();
    }

    internal void StarsHaveLanded() => playRaceRankAni = IsRacing;

    /// <summary>
    /// Without a race, or while the place is still 0, the badge shows an R.
    /// </summary>
    void setRaceRankIndex() => txt_raceRankIndex.Text = Settings.RaceEndTime != 0 && Race.myRank != 0 ? Race.myRank.ToString() : "R";

    void showRaceRankChange()
    {
        Race.GetMyRank();
        setRaceRankIndex();
    }

    /// <summary>A race that has just ended still shows how.</summary>
    protected override void Open() => UIManager.Ins.Show(Settings.RaceEndTime > 0 ? UIKey.UI_RaceRank : UIKey.UI_RaceRankStart);

    /// <summary>Invites to a new race while there are levels to win stars in, shows a running one once, and its result.</summary>
    public HomeStep Offer()
    {
        if (!GameHelper.ActiveIsOpen)
            return HomeStep.End;
        if (Player.RaceRankInWeekDays is not { } days || Player.CurrentLevelNum < GameSetting.mRaceRankUnlockLV)
            return HomeStep.Nothing;
        // Not in a race: invites only on one of the player's race days, while firstSign holds and
        // a next level exists.
        if (Settings.RaceEndTime == 0)
            return days.Contains(GameHelper.GetUtcToDayInWeek()) && Control<RaceRankStartControl>(UIKey.UI_RaceRankStart).firstSign && NextLevel.Exists
                ? Offer(UIKey.UI_RaceRankStart)
                : HomeStep.Nothing;
        // A running race is shown only at the stage Won, and a finished one unless its stage is
        // Closed.
        if (IsRacing ? Player.ShowRaceRank != RaceStage.Won : Player.ShowRaceRank == RaceStage.Closed)
            return HomeStep.Nothing;
        // Leaving the stage Won keeps a running race from coming up again on the next visit. After
        // a finished one, the days for the next invitation become 1 to 3.
        if (IsRacing)
            Player.ShowRaceRank = RaceStage.Shown;
        else
            Player.RaceRankInWeekDays = [1, 2, 3];
        Manager.SaveDataToDisk(0.1f);
        return Offer(UIKey.UI_RaceRank);
    }
}
