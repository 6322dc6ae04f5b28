/*
 * Fixes which call of the phone belongs to which service of the SDK managers. One table pairs an
 * action of the game with the text that FakePhone notes, the phone's answer and the value that the
 * game gets from it; it is run once with working bridges and twice with broken ones. The other
 * tests cover the platforms without a bridge, iPhone and desktop, and the rule that one SDKManager
 * remains. Start has to come before a row is run, since the rows look up Sdk at that moment.
 */
namespace BrickVolley.Tests.Platform;

public class BridgeTests : PlatformTest
{
    /// <summary>What the game does, the call that the phone gets, and what the phone's answer becomes.</summary>
    static readonly (Func<object?> Does, string Call, object? Answer, object? Result)[] table =
    [
        (Do(() => Sdk.AdsMgr.Start()), "AdsBridge.Start()", null, null),
        (() => Sdk.AdsMgr.IsRewardVideoReady(), "AdsBridge.isRewardVideoReady()", true, true),
        (() => Sdk.AdsMgr.IsInterstitialReady(), "AdsBridge.isInterstitialReady()", true, true),
        (() => Sdk.AdsMgr.GetIdfa(), "AdsBridge.GetIdfa()", "idfa", "idfa"),
        (() => Sdk.AdsMgr.GetIsRecieveRemoteConfig(), "AdsBridge.GetIsRecieveRemoteConfig()", true, true),
        (() => Sdk.AdsMgr.GetRemoteConfig(), "AdsBridge.GetRemoteConfig()", "{}", "{}"),
        (() => Sdk.AdsMgr.getCompaignType(), "AdsBridge.getCompaignType()", 2, 2),

        (Do(() => Sdk.PayMgr.Start()), "PayBridge.InitPaySDK()", null, null),
        (Do(() => Sdk.PayMgr.consumePurchase("order")), "PayBridge.ConsumePurchase(order)", null, null),
        (Do(() => Sdk.PayMgr.GetOwnedProducts()), "PayBridge.GetOwnedProducts()", null, null),
        (Do(() => Sdk.PayMgr.RetryLoadAllPayConfig()), "PayBridge.RetryLoadAllPayConfig()", null, null),
        (Do(() => Sdk.PayMgr.ClearRetryByPayFlag()), "PayBridge.ClearReinitByPayFail()", null, null),
        (Do(() => Sdk.PayMgr.CheckGoogleLocalData()), "PayBridge.RequestGoogleLocalData()", null, null),

        (() => Sdk.NativeMgr.GetBootTime(), "NativeBridge.GetBootTime()", 7, 7),
        (Do(() => Sdk.NativeMgr.JumpToGooglePlayMarket()), "NativeBridge.JumpToMarketPlace()", null, null),
        (() => Sdk.NativeMgr.GetCountryCode(), "NativeBridge.GetSdkContry()", "NL", "NL"),
        (() => Sdk.NativeMgr.GetVersionName(), "NativeBridge.GetVersionName()", "1.2.3", "1.2.3"),
        (() => Sdk.NativeMgr.getTDDistinctId(), "NativeBridge.getTDUserDistinctID()", "id", "id"),
        (Do(() => Sdk.NativeMgr.CheckWebviewVersion()), "NativeBridge.CheckWebviewVersion()", null, null),
        (Do(() => Sdk.NativeMgr.JumpToMarketWithPackageName("a.b")), "NativeBridge.JumpToMarketWithPackageName(a.b)", null, null),

        (Do(() => Sdk.AnalyticsMgr.SendPoint("g_a", "{}")), "AnalyticsBridge.sendEventPoint(g_a|{})", null, null),
        (Do(() => Sdk.AnalyticsMgr.SendAeoPoint("adword", "{}")), "AnalyticsBridge.sendAeoEvent(adword|{})", null, null),
        (Do(() => Sdk.AnalyticsMgr.SendAdjustPoint("abc123", "")), "AnalyticsBridge.sendAdjustEvent(abc123|)", null, null),
        (Do(() => Sdk.AnalyticsMgr.SendPurchaseEvent("1.99", "EUR")), "AnalyticsBridge.SendPurchaseEvent(1.99|EUR)", null, null),
        (Do(() => Sdk.AnalyticsMgr.SendUserProperty("{}")), "AnalyticsBridge.setUserProperty({})", null, null),
        (Do(() => PlayerInfoManager.instance.SetTDPublicEventProperties()),
            """AnalyticsBridge.SetTDPublicEventProperties({"g_c_level_id":"1"})""", null, null),

        (Do(() => Sdk.RemoteMgr.LoginFacebook()), "RemoteBridge.LoginFaceBook()", null, null),
        (Do(() => Sdk.RemoteMgr.LoginFireBase()), "RemoteBridge.LoginFireBase()", null, null),
        (Do(() => Sdk.RemoteMgr.LogoutFireBase()), "RemoteBridge.FireBaseLogout()", null, null),
        (Do(() => Sdk.RemoteMgr.GetFireBaseUser()), "RemoteBridge.GetFireBaseUser()", null, null),
        (() => Sdk.RemoteMgr.getFirebaseUserId(), "RemoteBridge.getFireBaseUserId()", "uid", "uid"),
        (Do(() => Sdk.RemoteMgr.GetFireStoreCollection("server_locals", "ServerLocalItem")),
            "RemoteBridge.GetFireStoreCollection(server_locals|ServerLocalItem)", null, null),
        (Do(() => Sdk.RemoteMgr.GetFireStoreDoc("users", "1", "SeverUserInfo")),
            "RemoteBridge.GetFireStoreDocument(users|1|SeverUserInfo)", null, null),
        (Do(() => Sdk.RemoteMgr.SetFireStoreDoc("users", "1", "{}")), "RemoteBridge.SetFireStoreDocument(users|1|{})", null, null),
    ];

    /// <summary>
    /// Gives a call without a result the shape of the table's first column; its result is then
    /// null, like the last column of its row.
    /// </summary>
    static Func<object?> Do(Action does) => () =>
    {
        does();
        return null;
    };

    [Fact]
    public void EveryServiceIsOneCallOfThePhone()
    {
        Start(PlatformSet.Android);
        foreach (var (does, call, answer, result) in table)
        {
            // Drops the calls made by the start or by the row before, so that the comparison of
            // the whole list also catches a superfluous call.
            Phone.Calls.Clear();
            Phone.Answers.Clear();
            // The key is the text between the dot and the parenthesis: "AdsBridge.GetIdfa()" gives
            // "GetIdfa". Rows without an answer set none, and the phone then returns null.
            if (answer is not null)
                Phone.Answers[call[(call.IndexOf('.') + 1)..call.IndexOf('(')]] = answer;
            Assert.Equal(result, does());
            Assert.Equal([call], Phone.Calls);
        }
        Assert.Empty(Errors);
    }

    /// <summary>A bridge that is missing, and a bridge whose methods answer with nonsense.</summary>
    [Theory]
    [InlineData(true, "init failed")]
    [InlineData(false, "Call android failed: ")]
    public void APhoneWithoutServicesOnlyFillsTheLog(bool isMissing, string error)
    {
        // Must happen before Start, which fetches the bridges; one that was already handed out
        // would go on working.
        if (isMissing)
            Phone.Missing.UnionWith(["AdsBridge", "PayBridge", "NativeBridge", "AnalyticsBridge", "RemoteBridge"]);
        Start(PlatformSet.Android);
        foreach (var (does, call, answer, _) in table)
        {
            // With the bridges present, a call whose answer is ignored can't fail over a wrong
            // one, so there is no error to expect. With the bridges missing, these rows fail too
            // and are checked.
            if (!isMissing && answer is null)
                continue;
            // Errors of the start or of the previous row would spoil the count of exactly one for
            // this row.
            Errors.Clear();
            // A bare object is neither a bool, a number nor a text, so turning it into the
            // expected type fails.
            Phone.Answers[call[(call.IndexOf('.') + 1)..call.IndexOf('(')]] = new object();
            // The caller must still get a harmless value of its type, not an exception: null,
            // false, 0 or an empty text.
            Assert.Contains(does(), new object?[] { null, false, 0, "" });
            Assert.Contains(error, Assert.Single(Errors));
        }
    }

    [Fact]
    public void OnAnIPhoneNothingIsCalledAndNobodyWaits()
    {
        Start(PlatformSet.IPhone);
        Assert.False(Sdk.AdsMgr.IsRewardVideoReady());
        Sdk.ShowRewardVideo("1", EAdType.EAdType_Revive);
        Sdk.PayMgr.Purchase("com.tarnwick.arcade_diamond1", "default");
        Sdk.RemoteMgr.LoginFacebook();
        // The order id is asked for like the rest, but has to be a usable text even without a
        // bridge.
        Assert.Equal("GPA_0", Sdk.PayMgr.getInitOrderId("GPA"));
        // No calls means that the bridge was left alone; no events means that neither a payment
        // nor a login was announced.
        Assert.Empty(Phone.Calls);
        Assert.Empty(Events);
    }

    /// <summary>A screen may set out for the goods and be gone before the question is over.</summary>
    [Fact]
    public void ADesktopAnswersInsideTheCall()
    {
        Start(PlatformSet.Desktop);
        var heard = new List<object>();
        // The handlers must be registered before the requests, because a desktop raises the events
        // before the call returns.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, args => heard.Add(((TEventArgs<EAdType>)args!).Data));
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PurchaseSuccess, args => heard.Add(((TEventArgs<string>)args!).Data));

        Sdk.ShowRewardVideo("3", EAdType.EAdType_Revive);
        Assert.Equal([EAdType.EAdType_Revive], heard);
        // On a desktop the reward is paid without the video being counted, unlike on Android.
        Assert.Equal(0, Settings.RewardVideoCount);

        Sdk.PayMgr.Purchase("com.tarnwick.subs_auto_sub_monthly", "default");
        // Index 1, since the list already holds the reward of the video.
        Assert.Equal("com.tarnwick.subs_auto_sub_monthly", heard[1]);
        Assert.Equal(2500, Player.TotalDiamond);
        Assert.Equal(SubscribeType.Month, PlayerInfoHelper.Instance.GetSubType());
        Assert.True(Player.IsPayer);

        // A product that isn't known must leave the diamonds as they were and throw nothing.
        Sdk.PayMgr.Purchase("unknown", "default");
        Assert.Equal(2500, Player.TotalDiamond);

        Sdk.RemoteMgr.LoginFacebook();
        Assert.Contains("faceBookLoginFail", Shown);
        // The event that ends the login comes after a failure as well, so a screen that waits for
        // it is released.
        Assert.Equal(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, Events[^1]);
    }

    [Fact]
    public void OnlyTheFirstDoorStays()
    {
        Start(PlatformSet.Desktop);
        var first = Sdk;
        var second = World.Root.Add(new Node("second", new SDKManager()));
        // Gives the second manager a frame in which to take itself away; the first must still be
        // the one behind Sdk.
        Host.Step();
        Assert.Same(first, Sdk);
        Assert.False(second.Alive());
    }
}
