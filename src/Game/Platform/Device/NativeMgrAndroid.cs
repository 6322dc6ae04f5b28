/*
 * Passes each question to the phone's "NativeBridge" object by method name, so Init must run
 * before any other call except HasStorePage. A failed call is logged and gives 0 or, through the
 * fallbacks here, an empty text.
 */
namespace BrickVolley;

public sealed class NativeMgrAndroid : INativeMgrInterface
{
    CallMgrAndroid _call = null!;

    public void Init() => _call = new CallMgrAndroid("NativeBridge");

    public int GetBootTime() => _call.Call<int>("GetBootTime");

    public bool HasStorePage => true;

    public void JumpToGooglePlayMarket() => _call.Call("JumpToMarketPlace");

    public string GetCountryCode() => _call.Call<string>("GetSdkContry") ?? "";

    public string GetVersionName() => _call.Call<string>("GetVersionName") ?? "";

    public string getTDDistinctId() => _call.Call<string>("getTDUserDistinctID") ?? "";

    public void CheckWebviewVersion() => _call.Call("CheckWebviewVersion");

    public void JumpToMarketWithPackageName(string packageName) => _call.Call("JumpToMarketWithPackageName", packageName);
}
