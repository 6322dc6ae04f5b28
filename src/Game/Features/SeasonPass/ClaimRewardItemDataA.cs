/*
 * Holds both rewards of one level and whether each can be claimed, with one flag to pick the side;
 * levelType 1 brings the crown.
 */
namespace BrickVolley;

/// <summary>A level of the season pass.</summary>
public sealed class ClaimRewardItemDataA
{
    public StarRewardStructA FreeData;
    public StarRewardStructA GoldPassData;
    public bool freeCanGet;
    public bool goldCanGet;
    public int levelType;

    public StarRewardStructA RewardOf(bool isGold) => isGold ? GoldPassData : FreeData;

    public bool CanGet(bool isGold) => isGold ? goldCanGet : freeCanGet;
}
