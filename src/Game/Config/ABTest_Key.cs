/*
 * Keeps the remote configuration's keys as constants, whose spelling must match the remote side
 * exactly, mixed styles included, or a value is not found under its key.
 */
namespace BrickVolley;

/// <summary>Names of the values in the remote configuration.</summary>
public static class ABTest_Key
{
    public const string WEIGHT_GROUP = "weightGroup";
    public const string IAP_TEST = "iap_test";
    public const string SUPPORT_OLD = "support_old";
    public const string BUY_COIN_NO_ADS = "buy_coin_no_ads";
    public const string INTER_CD = "inter_interval";
    public const string WEBVIEW_VERSION = "webview_version";
    public const string SURVIVAL = "survival";
    public const string SUPPORT_REG_VERSION = "support_reg_version";
}
