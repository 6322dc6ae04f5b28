/*
 * Imitates the native side at two levels. The phone's own Invoke turns a name such as
 * "getAdsBridge" into a Bridge, whose Invoke checks the method, notes the call and looks up the
 * answer. Calls and Answers belong to the phone and are shared by its bridges, so an answer is
 * found by the method's name alone.
 */
namespace BrickVolley.Tests.Platform;

/// <summary>
/// A phone that notes every call and answers what it was told to. It sends no message by itself: tests do that, late,
/// twice or never. It lacks every method that isn't in the list of its bridge.
/// </summary>
sealed class FakePhone : INativeObject
{
    /// <summary>
    /// Names must match to the letter, capitals included. A new call of the game needs its entry
    /// here, or the bridge throws.
    /// </summary>
    static readonly Dictionary<string, string[]> bridges = new()
    {
        ["AdsBridge"] =
        [
            "Start", "isRewardVideoReady", "ShowRewardVideo", "isInterstitialReady", "ShowInterstitialADWithScene",
            "GetIdfa", "GetIsRecieveRemoteConfig", "GetRemoteConfig", "getCompaignType",
        ],
        ["PayBridge"] =
        [
            "InitPaySDK", "PayForProduct", "ConsumePurchase", "GetOwnedProducts", "RetryLoadAllPayConfig",
            "ClearReinitByPayFail", "RequestGoogleLocalData", "SetExcelInfoToInitGooglePay",
        ],
        ["NativeBridge"] =
        [
            "GetBootTime", "JumpToMarketPlace", "GetSdkContry", "GetVersionName", "getTDUserDistinctID",
            "CheckWebviewVersion", "JumpToMarketWithPackageName",
        ],
        ["AnalyticsBridge"] =
        [
            "sendEventPoint", "sendAeoEvent", "sendAdjustEvent", "SendPurchaseEvent", "setUserProperty",
            "SetTDPublicEventProperties",
        ],
        ["RemoteBridge"] =
        [
            "LoginFaceBook", "LoginFireBase", "FireBaseLogout", "GetFireBaseUser", "getFireBaseUserId",
            "GetFireStoreCollection", "GetFireStoreDocument", "SetFireStoreDocument",
        ],
    };

    /// <summary>
    /// Keeps no state of its own, so a bridge fetched early still sees answers that a test sets
    /// later.
    /// </summary>
    sealed class Bridge(FakePhone phone, string name) : INativeObject
    {
        public object? Invoke(string method, IReadOnlyList<string> arguments)
        {
            // Checked before noting, so an unknown method leaves no trace in Calls.
            if (!bridges[name].Contains(method))
                throw new MissingMethodException($"no method {method}");
            phone.Calls.Add($"{name}.{method}({string.Join("|", arguments)})");
            return phone.Answers.GetValueOrDefault(method);
        }
    }

    /// <summary>"Bridge.method(argument|argument)".</summary>
    public List<string> Calls { get; } = [];

    public Dictionary<string, object> Answers { get; } = [];

    /// <summary>Bridges that this phone doesn't have.</summary>
    public HashSet<string> Missing { get; } = [];

    /// <summary>
    /// Dot and parenthesis enclose the whole name. Calls on the phone itself are noted without a
    /// dot and are not found.
    /// </summary>
    public IEnumerable<string> CallsOf(string method) => Calls.Where(call => call.Contains($".{method}("));

    public object? Invoke(string method, IReadOnlyList<string> arguments)
    {
        // The comparison heeds capitals: "getPayBridge" asks for a bridge, while
        // "GetFireBaseDownLoadUrl" is a plain call and is noted.
        if (!method.StartsWith("get"))
        {
            Calls.Add($"{method}({string.Join("|", arguments)})");
            return null;
        }
        var name = method["get".Length..];
        // Missing is consulted when a bridge is fetched; later additions don't affect one already
        // handed out.
        return Missing.Contains(name) ? null : new Bridge(this, name);
    }
}
