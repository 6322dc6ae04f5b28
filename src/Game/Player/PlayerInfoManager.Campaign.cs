/*
 * Looks up the campaign settings by purchase country, campaign and user type, and keeps the result
 * until a setter here changes an input.
 */
namespace BrickVolley;

/// <summary>What the player's country, campaign and class change.</summary>
public sealed partial class PlayerInfoManager
{
    CompaignVO? _muserCfg;

    /// <summary>
    /// A null result isn't kept, so the next call looks again.
    /// </summary>
    public CompaignVO? GetUserCfg() => _muserCfg ??= DataHelper.GetCompaignVO(
        GameSetting.mPurchaseCountry.Contains(SDKManager.CountryCode), CurPlayerInfo.Compaign, CurPlayerInfo.UserType);

    public void SetUserType(E_UserType type)
    {
        Log.Debug($"SetUserType：{type}");
        CurPlayerInfo.UserType = type;
        _muserCfg = null;
        SaveDataToDisk(0.1f);
    }

    public void SetCompaign(E_Compaign type)
    {
        // None is stored as Normal.
        if (type == E_Compaign.None)
            type = E_Compaign.Normal;
        Log.Debug($"SetCompaign：{type}");
        CurPlayerInfo.Compaign = type;
        _muserCfg = null;
        SaveDataToDisk(0.1f);
    }
}
