namespace BrickVolley;

/// <summary>Rewards and revives of a class of players.</summary>
/// <param name="isPurchase">Whether the player's country is one of the purchase campaign.</param>
/// <param name="adRevive">Revives by video a day.</param>
/// <param name="initCoin">Diamonds at the end of the first level.</param>
/// <param name="winCoin">Diamonds for a won level.</param>
/// <param name="hardWinCoin">Diamonds for a won hard level.</param>
public sealed record CompaignVO(
    int id,
    bool isPurchase,
    E_Compaign campaignType,
    E_UserType userType,
    int adRevive,
    int initCoin = ConstantConfig.INIT_COIN,
    int winCoin = ConstantConfig.LEVEL_NORMAL_COIN_REWARD,
    int hardWinCoin = ConstantConfig.LEVEL_HARD_COIN_REWARD) : IConfigRow;

/// <summary>A row for every country, campaign and user class.</summary>
public sealed class CompaignConfig : BaseConfig<CompaignVO>
{
    /// <summary>Revives by video for each user class: none yet, free, SR, SSR.</summary>
    static readonly (bool, E_Compaign, int[])[] Revives =
    [
        (true, E_Compaign.None, [1, 1, 1, 1]),
        (true, E_Compaign.Normal, [1, 3, 1, 1]),
        (true, E_Compaign.Purchase, [1, 1, 1, 1]),
        (false, E_Compaign.None, [1, 1, 1, 1]),
        (false, E_Compaign.Normal, [1, 3, 1, 1]),
        (false, E_Compaign.Purchase, [1, 3, 2, 1]),
    ];

    protected override void InitConfig()
    {
        var id = 0;
        foreach (var (isPurchase, campaign, revives) in Revives)
            for (var userType = E_UserType.None; userType <= E_UserType.SSR; userType++)
                Add(new(++id, isPurchase, campaign, userType, revives[(int)userType]));
    }
}
