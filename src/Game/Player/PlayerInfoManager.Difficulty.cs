/*
 * Wins and losses move PlayerLevelScore, but the difficulty is read from
 * ShouldUsePlayerLevelScore. A win sets both, a loss only the first, and a battle begun after a
 * long pause copies the first into the second. InitPlayerLevelList has to run before: without
 * bands no score changes and the level reads as Newbie.
 */
namespace BrickVolley;

/// <summary>Wins make the levels harder, losses easier.</summary>
public sealed partial class PlayerInfoManager
{
    const double hoursUntilRefresh = 6;

    List<PlayerLevelScoreStruct>? playerLevelScoreList;

    /// <param name="withLogTime">A battle begins: after a long pause the losses before it count too.</param>
    public void InitPlayerLevelList(bool withLogTime)
    {
        playerLevelScoreList ??= [.. (ConfigManager.Instance.Get<PlayerLevelScoreConfig>()?.list ?? []).Select(row => new PlayerLevelScoreStruct(row))];
        if (!withLogTime)
            return;
        CurPlayerInfo.Deeds++;
        var now = GameHelper.GetCurTimestamp();
        if (now - CurPlayerInfo.LastEnterBattleStamp > hoursUntilRefresh * ConstValue.SecondsOfHour)
            CurPlayerInfo.ShouldUsePlayerLevelScore = CurPlayerInfo.PlayerLevelScore;
        // Stamped at each start, so the pause runs from one battle's start to the next.
        CurPlayerInfo.LastEnterBattleStamp = now;
    }

    /// <summary>
    /// Takes the first band that reaches the current level, so rows must ascend: with bands 10 and
    /// 20, level 11 gets 20. Null beyond the last.
    /// </summary>
    public PlayerLevelScoreStruct? GetPlayerLevelScoreStruct() =>
        playerLevelScoreList?.Find(band => band.Level >= CurPlayerInfo.CurrentLevelNum);

    public PlayerLevelEnum GetCurPlayerLevelEnum() =>
        GetPlayerLevelScoreStruct()?.GetPlayerLevelByScore(CurPlayerInfo.ShouldUsePlayerLevelScore) ?? PlayerLevelEnum.Newbie;

    public void addWinPlayerLevelScore()
    {
        if (GetPlayerLevelScoreStruct() is not { } band)
        {
            Log.Debug("addWinPlayerLevelScore plss is null");
            return;
        }
        var score = CurPlayerInfo.PlayerLevelScore + band.winScore;
        CurPlayerInfo.ShouldUsePlayerLevelScore = score;
        CurPlayerInfo.PlayerLevelScore = Math.Min(score, band.GetMaxAndMinScore().Max);
        SaveDataToDisk(0.1f);
    }

    /// <summary>The next levels get easier only after a pause or with the next win.</summary>
    public void addLosePlayerLevelScore()
    {
        if (GetPlayerLevelScoreStruct() is not { } band)
        {
            Log.Debug("addLosePlayerLevelScore plss is null");
            return;
        }
        // Stays at 0 or above: score 2 with loseScore -3 gives 0.
        CurPlayerInfo.PlayerLevelScore = Math.Clamp(CurPlayerInfo.PlayerLevelScore + band.loseScore, 0, band.GetMaxAndMinScore().Max);
        SaveDataToDisk(0.1f);
    }
}
