/*
 * Receives the platform's callbacks and hands them on: purchase and product answers go to PayMgr,
 * advert ones to AdsMgr, and login results to a box and an event. The platform calls by name, so a
 * renamed method would no longer be reached. InitSDK must have set the bridges before such a
 * message arrives.
 */
using System.Globalization;

namespace BrickVolley;

/// <summary>The phone's answers. It sends them by name to the object of this component, one text with each at most.</summary>
public sealed partial class SDKManager
{
    public void OnRewaredVideoComplete()
    {
        AnalyticsCtrl.Instance.G_rv_video(AdsMgr.getPropertyByKey("rewardScene"), G_rv_video_g_act._complete);
        AdsMgr.OnRVCompleteCallback();
        // Interstitials measure their interval from this time, so a finished rewarded video puts
        // them off as well.
        PlayerInfoManager.LastPlayAdTime = Clock.Now;
    }

    /// <summary>Who asked for the video only ever hears of success.</summary>
    public void OnRewaredVideoFailed() { }

    public void OnRewaredVideoReady() { }

    public void PaySuc(string order) => PayMgr.PaySuc(order);

    public void PaySuccessCall(string order) => PayMgr.PaySuc(order);

    public void PayFailed(string error) => PayMgr.PayFailed(error);

    public void PayCanceled(string text) => PayMgr.PayCanceled(text);

    public void OnQuerySubsProduct(string subscriptions) => PayMgr.OnQuerySubsProduct(subscriptions);

    public void RetryRequestProductCallback() =>
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Reinit_Pay_Sdk_Complete);

    public void OnMorvaneServerConfigCallback(string products) => PayMgr.OnMorvaneServerConfigCallback(products);

    public void OnMorvaneServerConfigFailCallback() => PayMgr.OnMorvaneServerConfigFailCallback();

    public void OnGoogleLocalConfigCallback(string products) => PayMgr.OnGoogleLocalConfigCallback(products);

    public void ConfigConstantCallBack(string constants) => AdsMgr.ConfigConstantCallBack(constants);

    public void OnFaceBookLoginSuccess()
    {
        RemoteServerManager.instance.GetFirebaseFaceBooUserCallBack();
        EndSocialLogin(UIKey.UI_FaceBookLoginOk);
    }

    public void OnFaceBookLoginFail() => EndSocialLogin(UIKey.UI_FaceBookLoginFail);

    /// <summary>An old web view makes the home screen ask for an update.</summary>
    public void CheckWebviewVersionCallback(string version)
    {
        // Text that isn't a whole number, such as "12.3", changes nothing, and the earlier values
        // stay.
        if (!int.TryParse(version, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            return;
        GlobalValue.webviewVersion = number;
        UserPropertyCtrl.Instance.Property_g_webversion(number);
        GlobalValue.webviewInfo = version;
        // A version equal to the wanted one is new enough.
        GlobalValue.needShowUpdateWebview = number < PlayerInfoManager.instance.CurAbTestInfo.WebviewVersion;
    }

    /// <summary>
    /// Success and failure send the same event, so a listener can't tell from it whether the login
    /// worked.
    /// </summary>
    static void EndSocialLogin(string box)
    {
        UIManager.Ins.Show(box);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH);
    }
}
