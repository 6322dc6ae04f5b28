/*
 * The members carry no numbers of their own, so they count from 0 and inserting one shifts those
 * after it.
 */
namespace BrickVolley;

/// <summary>What a rewarded video pays for.</summary>
public enum EAdType
{
    EAdType_ReadyDoubleBall,
    EAdType_SpBox,
    EAdType_Revive,
    EAdType_SurvivalRevive,
    EAdType_DailyShopPush,
    EAdType_DailyShopAd,
    EAdType_DoubleReward,
    EAdType_SurvivalDoubleReward,
    EAdType_LoseRetryDoubleBall,
    EAdType_SantaBallFreeTry,
}
