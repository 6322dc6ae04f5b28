namespace BrickVolley;

public sealed partial class ClaimRewardControlA
{
    readonly Dictionary<int, int> benefits = [];

    // What the pass brings beyond the free rewards.

    public int harmNum => benefits.GetValueOrDefault(ResId.Hammer);

    public int clearlineNum => benefits.GetValueOrDefault(ResId.BoxingGlove);

    public int doubleBallNum => benefits.GetValueOrDefault(ResId.DoubleBall);

    public int rockNum => benefits.GetValueOrDefault(ResId.Rocket);

    public int reviveNum => benefits.GetValueOrDefault(ResId.ReviveCard);

    public int goldNum => benefits.GetValueOrDefault(ResId.Diamond);

    /// <summary>Minutes.</summary>
    public int unlimitSpNum => benefits.GetValueOrDefault(ResId.EndlessPower);

    /// <summary>The first reward id of the season, which belongs to its level 1.</summary>
    public int GetCurStartIndex() => goldPass?.goldpass_rewardid[0] ?? 1;

    /// <summary>The reward id of the last level reached; 1 when all are.</summary>
    public int GetCurMaxUnlockLV() => mDataList?.Find(level => level.FreeData.starNum > Player.star)?.FreeData.id - 1 ?? 1;

    /// <summary>Both tracks are taken to their ends.</summary>
    public bool IsComplete => Player.IsGoldPass && mDataList is [.., var last]
        && Math.Min(Player.AlreadyFreeRewardStarCount, Player.AlreadyClaimRewardStarCount) >= last.FreeData.starNum;

    /// <summary>The level that the player has to do with next, counted from 0.</summary>
    public int GetCurIndex()
    {
        var taken = Player.IsGoldPass
            ? Math.Min(Player.AlreadyFreeRewardStarCount, Player.AlreadyClaimRewardStarCount)
            : Player.AlreadyFreeRewardStarCount;
        return Math.Max(0, mDataList?.FindIndex(level => level.FreeData.starNum > taken) ?? 0);
    }

    public int GetMaxGoldLevel() => mDataList?.Count ?? 0;

    public int GetTheMaxLevelPlayerCanGet() => mDataList?.Count(level => level.FreeData.starNum <= Player.star) ?? 0;

    public int GetNextLevel() => GetTheMaxLevelPlayerCanGet() + 1;

    /// <summary>Counted from 1; 0 when all are reached.</summary>
    public int GetTheNextLevelPlayerCanGet() => 1 + (mDataList?.FindIndex(level => level.GoldPassData.starNum > Player.star) ?? -1);

    /// <summary>The first reached level with a reward not yet taken, counted from 1; 0 when there is none.</summary>
    public int GetCurrentLevelPlayerCanGet(bool goldPassPlayer)
    {
        var taken = goldPassPlayer ? Player.AlreadyClaimRewardStarCount : Player.AlreadyFreeRewardStarCount;
        return 1 + (mDataList?.FindIndex(level => level.FreeData.starNum <= Player.star && level.FreeData.starNum > taken) ?? -1);
    }

    void InitNewGoldPassData()
    {
        benefits.Clear();
        foreach (var level in mDataList!)
        {
            var reward = level.GoldPassData.reward;
            foreach (var pair in (DataHelper.GetGiftboxVO(reward[0])?.items ?? reward).Chunk(2))
                benefits[pair[0]] = benefits.GetValueOrDefault(pair[0]) + pair[1];
        }
    }
}
