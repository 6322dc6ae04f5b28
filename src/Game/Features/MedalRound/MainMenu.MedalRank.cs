namespace BrickVolley;

public sealed partial class MainMenu
{
    /// <summary>After so long an absence all rivals have played on, otherwise only some.</summary>
    const double longAbsence = 6 * ConstValue.SecondsOfHour;

    public Label txt_MedalRankIndex = null!;
    public Node obj_norank_medal = null!;

    /// <summary>Knows "active": a medal has landed.</summary>
    public Animator btnMedalAni = null!;

    static bool HasJoinedMedalRank => Settings.MedalRank is 2 or 3;

    void refreshMedalRankScore(EventArgsBase? args = null)
    {
        MedalRankOpenControl.CheckOpen();
        if (!GameHelper.ActiveIsOpen)
            return;
        var now = GameHelper.GetNowLocalTimestamp();
        if (now <= Settings.MedalRankEndTime && HasJoinedMedalRank)
        {
            LetRivalsPlay(now);
            Settings.MRLastAddScoreTime = now;
            Manager.SaveSettingDataToDisk();
        }
        // A medal still has to land.
        if (GlobalValue.medalLv == 0)
            refreshMedalRankIndex();
    }

    static void LetRivalsPlay(double now)
    {
        var rivals = Settings.MedalRankRobots.ToArray();
        var count = rivals.Length;
        if (now - Settings.MRLastAddScoreTime <= longAbsence)
        {
            count = (int)(Rng.Int(20, 80) * 0.01f * count);
            // The first ones are drawn from all that are left.
            for (var i = 0; i < count; i++)
            {
                var drawn = Rng.Int(i, rivals.Length);
                (rivals[i], rivals[drawn]) = (rivals[drawn], rivals[i]);
            }
        }
        foreach (var rival in rivals.AsSpan(0, count))
            rival.AddIdleScore();
    }

    void refreshMedalRankIndex()
    {
        obj_norank_medal.Active = !HasJoinedMedalRank;
        txt_MedalRankIndex.Text = HasJoinedMedalRank ? Control<MedalRankControl>(UIKey.UI_MedalRank).GetMyRank().ToString() : "";
    }
}
