namespace BrickVolley;

public sealed partial class MedalRankRobot
{
    /// <summary>After so long an absence a rival has won its share of the round instead of single games.</summary>
    internal const double longAbsence = 6 * ConstValue.SecondsOfHour;

    const int hoursOfDay = 24;

    /// <summary>For the save reader.</summary>
    public MedalRankRobot() { }

    /// <param name="isme">The row of the player, who needs no luck.</param>
    public MedalRankRobot(string name, int group, bool isme)
    {
        (this.name, this.isme, initTime) = (name, isme, GameHelper.GetCurTimestamp());
        if (isme || DataHelper.GetMedalRateVO(PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum) is not { } rate)
            return;
        MedalMax = new MedalMaxData();
        for (var hour = 0; hour < GameSetting.mMedalTime; hour += hoursOfDay)
        {
            MedalMax.GoldNum += Draw(rate.dailyGoldNum);
            MedalMax.SilverNum += Draw(rate.dailySilverNum);
            MedalMax.BronzeNum += Draw(rate.dailyBronzeNum);
        }
        if (DataHelper.GetMedalGroupByGroup(group) is not { } row)
            return;
        this.group = CfgGroupToNormal(row);
        MedalMax.GoldNum = Share(MedalMax.GoldNum, row.medalRatio);
        MedalMax.SilverNum = Share(MedalMax.SilverNum, row.medalRatio);
        MedalMax.BronzeNum = Share(MedalMax.BronzeNum, row.medalRatio);
    }

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    static float RoundTime => GameSetting.mMedalTime * ConstValue.SecondsOfHour;

    static float WinRate => DataHelper.GetLevelWinRate(PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum);

    /// <summary>
    /// What it may have won by now, as a share of <see cref="MedalMax"/>: one day's on its first day, two on its second,
    /// then three, so that nobody is through on the first evening.
    /// </summary>
    float Allowance => Math.Clamp((int)((GameHelper.GetCurTimestamp() - initTime) / ConstValue.SecondsOfDay) + 1, 1, 3)
        * ConstValue.SecondsOfDay / RoundTime;

    /// <summary>All begin the round with nothing.</summary>
    public void InitScore()
    {
        score = 0;
        rectifyScore();
    }

    /// <summary>Medals bring 100, 70 or 30 points: what no medals add up to is taken off.</summary>
    public void rectifyScore()
    {
        var rest = score % 100;
        if (score % 30 != 0 && score % 70 != 0 && rest % 70 != 0 && rest % 30 != 0)
            score -= rest % (rest >= 70 ? 70 : 30);
    }

    /// <summary>It plays a game while the player does.</summary>
    public void AddGameScore()
    {
        if (group is not null && WinRate * group.iWinRate > Rng.Int(0, 100))
            AddScore();
    }

    /// <summary>What it has won since the rivals were last looked after.</summary>
    public void AddIdleScore()
    {
        if (group is null)
            return;
        var away = Math.Min(GameHelper.GetCurTimestamp(), Settings.MedalRankEndTime) - Settings.MRLastAddScoreTime;
        if (away > longAbsence)
        {
            CatchUp((float)away / RoundTime);
            return;
        }
        var games = (int)(away / Math.Max(1, group.iIdleTime * ConstValue.SecondsOfMin));
        for (var game = 0; game < games; game++)
            if (WinRate * group.iIdleWinRate > Rng.Int(0, 100))
                AddScore();
    }

    /// <summary>It wins a medal, unless it has had its share of that kind.</summary>
    void AddScore()
    {
        if (group is null || MedalMax is null)
            return;
        var kind = GameHelper.Random(0, group.iGoldRate + group.iSilverRate + group.iBronzeRate);
        if (kind < group.iGoldRate)
            Win(ref goldnum, MedalMax.GoldNum, GameSetting.mMedalGold);
        else if (kind < group.iGoldRate + group.iSilverRate)
            Win(ref silvernum, MedalMax.SilverNum, GameSetting.mMedalSilver);
        else
            Win(ref bronzenum, MedalMax.BronzeNum, GameSetting.mMedalBronze);
    }

    void Win(ref int medals, int most, int points)
    {
        if (Allowance * most <= medals)
            return;
        medals++;
        score += points;
    }

    /// <param name="time">The absence as a share of the round.</param>
    void CatchUp(float time)
    {
        if (MedalMax is null)
            return;
        Gain(ref goldnum, MedalMax.GoldNum, GameSetting.mMedalGold);
        Gain(ref silvernum, MedalMax.SilverNum, GameSetting.mMedalSilver);
        Gain(ref bronzenum, MedalMax.BronzeNum, GameSetting.mMedalBronze);

        void Gain(ref int medals, int most, int points)
        {
            var gain = (int)(time * most);
            medals += Math.Min(gain, (int)(Allowance * most - medals));
            score += gain * points;
        }
    }

    static int Draw(List<int> range) => GameHelper.Random(range[0], range[1] + 1);

    static int Share(int medals, int percent) => (int)(medals * (percent * 0.01f));

    /// <summary>A copy, since it is saved with the robot and the table may change.</summary>
    static MedalGroup CfgGroupToNormal(MedalGroupVO row) => new()
    {
        iID = row.id,
        iGroup = row.group,
        groupWeight = [.. row.groupWeight],
        iWinRate = row.winRate,
        iIdleWinRate = row.idleWinRate,
        iIdleTime = row.idleTime,
        iGoldRate = row.goldRate,
        iSilverRate = row.silverRate,
        iBronzeRate = row.bronzeRate,
        iMedalRatio = row.medalRatio,
        activeValue = [.. row.activeValue],
    };
}
