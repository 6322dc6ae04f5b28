/*
 * Answers questions about levels, lessons, campaigns and challenges by searching the tables for
 * the first row that fits. A missing table and a missing row both come back as null, so callers
 * handle one case.
 */
namespace BrickVolley;

public static partial class DataHelper
{
    /// <summary>The prop that the current level brings.</summary>
    public static ResVO? GetNewUnlockItem() => GetAllItemConfig()
        .Find(row => row.unlockType == EUnLockType.BYLEVEL && row.unlockValue == PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum);

    public static GuideVO? GetGuideVOById(int id) => Get<GuideConfig>()?.GetObjectById(id);

    public static GuideVO? GetGuideVOByLevel(int level) => Get<GuideConfig>()?.list.Find(row => row.level == level);

    public static GuideVO? GetGroupFirstGuideVO(string group) => Get<GuideConfig>()?.list.Find(row => row.group == group);

    /// <summary>
    /// Reads the first row only, so the table must begin with its lowest level. Without rows it
    /// gives int.MaxValue, which no real level reaches.
    /// </summary>
    public static int GetMinGuideLevel() => Get<GuideConfig>()?.list.FirstOrDefault()?.level ?? int.MaxValue;

    /// <summary>
    /// All three values must match; CompaignConfig holds one row for each of its 24 combinations.
    /// </summary>
    public static CompaignVO? GetCompaignVO(bool isPurchase, E_Compaign compaignType, E_UserType userType) => Get<CompaignConfig>()?.list
        .Find(row => row.isPurchase == isPurchase && row.campaignType == compaignType && row.userType == userType);

    public static ChallengeAVO? GetChallengeAVO(int id) => Get<ChallengeAConfig>()?.GetObjectById(id);

    public static List<ChallengeAVO>? GetChallengeAVOs() => Get<ChallengeAConfig>()?.list;

    public static ChallengeRewardAVO? GetChallengeRewardAVOByIndex(int index) =>
        Get<ChallengeRewardAConfig>()?.list.Find(row => row.index == index);
}
