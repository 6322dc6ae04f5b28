namespace BrickVolley;

/// <summary>How hard the levels are made for the player.</summary>
public enum PlayerLevelEnum { Newbie, Normal, Hard, Challange }

/// <summary>A band of main levels with its way to sort the difficulty score into classes.</summary>
public sealed class PlayerLevelScoreStruct(PlayerLevelScoreVO row)
{
    /// <summary>By class: lowest and highest score, or nothing.</summary>
    readonly List<int>[] ranges = [row.newbieRange, row.normalRange, row.hardRange, row.challengeRange];

    /// <summary>The band's last level.</summary>
    public int Level => row.level;

    public int winScore => row.winScore;

    public int loseScore => row.loseScore;

    public (int Min, int Max) GetMaxAndMinScore() => (ranges.SelectMany(range => range).Min(), ranges.SelectMany(range => range).Max());

    public PlayerLevelEnum GetPlayerLevelByScore(int score)
    {
        var (min, max) = GetMaxAndMinScore();
        score = Math.Clamp(score, min, max);
        var found = Array.FindIndex(ranges, range => range is [var first, var last] && first <= score && score <= last);
        return found >= 0
            ? (PlayerLevelEnum)found
            : throw new InvalidOperationException($"error score cfg wrong {Level},{score}");
    }
}
