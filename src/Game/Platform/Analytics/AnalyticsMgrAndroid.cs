/*
 * Forwards each analytics call by name to the Java side through one bridge object. Init has to run
 * first, because it creates the bridge that the sends use without a null check.
 */
namespace BrickVolley;

public sealed class AnalyticsMgrAndroid : IAnalyticsInterface
{
    CallMgrAndroid _call = null!;

    public override void Init() => _call = new CallMgrAndroid("AnalyticsBridge");

    public override void SendPoint(string key, string jsonData) => _call.Call("sendEventPoint", key, jsonData);

    public override void SendAeoPoint(string key, string jsonData) => _call.Call("sendAeoEvent", key, jsonData);

    public override void SendAdjustPoint(string key, string jsonData) => _call.Call("sendAdjustEvent", key, jsonData);

    public override void SendUserProperty(string data) => _call.Call("setUserProperty", data);

    public override void SendPurchaseEvent(string price, string currencyCode) =>
        _call.Call("SendPurchaseEvent", price, currencyCode);

    public override void SetTDPublicEventProperties(Dictionary<string, string> constantDic)
    {
        // The bridge takes text, so the dictionary becomes one JSON object; its values stay
        // strings, and "5" keeps its quotes.
        var json = new FlatJson();
        foreach (var (key, value) in constantDic)
            json.Add(key, value);
        _call.Call("SetTDPublicEventProperties", json.ToString());
    }
}
