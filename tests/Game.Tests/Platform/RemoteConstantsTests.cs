/*
 * Checks how a remote configuration sets the player's test group and the parameters that go with
 * it. The constructor starts an Android game and puts it back into loading, because a
 * configuration is taken over only during that time. The tests then pass texts in through
 * CheckRemoteConfig, ParseRemoteGroup or a message from the phone, and compare the stored record
 * with what was told to analytics.
 */
namespace BrickVolley.Tests.Platform;

public class RemoteConstantsTests : PlatformTest
{
    public RemoteConstantsTests()
    {
        Start(PlatformSet.Android);
        // Has to follow the base constructor, which sets the flag to true; with true a
        // configuration counts as too late.
        GlobalValue.gameLoading = false;
    }

    /// <summary>
    /// Cut at the quotation marks, the call has the property's name at index 1, the colon at 2 and
    /// the group at 3.
    /// </summary>
    IEnumerable<string> GroupsTold => Phone.CallsOf("setUserProperty").Where(call => call.Contains("g_user_test_group"))
        .Select(call => call.Split('"')[3]);

    /// <summary>The group and the plan of the purchase test, before and after; what is told of it.</summary>
    [Theory]
    // The first configuration decides the group.
    [InlineData("unknown_group", """{"weightGroup":"abtest_group_b","support_reg_version":"0","iap_test":"a"}""", "abtest_group_b", "a", "abtest_group_b")]
    [InlineData("unknown_group", """{"iap_test":"a"}""", "abtest_group_default", "b", "abtest_group_default")]
    // It stays, but the parameters of later ones count.
    [InlineData("abtest_group_b", """{"weightGroup":"abtest_default","support_reg_version":"0","iap_test":"a"}""", "abtest_group_b", "a", "abtest_default")]
    // Out of the test once, out for good.
    [InlineData("abtest_group_default", """{"weightGroup":"abtest_group_b","support_reg_version":"0","iap_test":"a"}""", "abtest_group_default", "b", null)]
    // Only players who began with one of these versions take part.
    [InlineData("unknown_group", """{"weightGroup":"abtest_group_b","support_reg_version":"1.2.0,1.2.34","iap_test":"a"}""", "abtest_group_b", "a", "abtest_group_b")]
    [InlineData("unknown_group", """{"weightGroup":"abtest_group_b","support_reg_version":"1.1","iap_test":"a"}""", "abtest_group_b", "b", "abtest_group_default")]
    // Nothing came, or nothing that can be read.
    [InlineData("unknown_group", "", "abtest_group_default", "b", "abtest_group_default")]
    [InlineData("unknown_group", """{"weightGroup":{}}""", "abtest_group_default", "b", "abtest_group_default")]
    [InlineData("abtest_group_b", "{", "abtest_group_b", "b", "abtest_default")]
    public void AGroupIsDecidedOnce(string before, string text, string after, string plan, string? told)
    {
        // "0" lets this version take part, and so does "1.2.0,1.2.34", though neither entry equals
        // 1.2.3. "1.1" doesn't: the group is stored all the same, but the plan stays "b" and the
        // default group is told.
        Player.RegistVersionName = "1.2.3";
        AbTest.SzLastGroupName = before;
        Phone.Answers["GetIsRecieveRemoteConfig"] = true;
        Phone.Answers["GetRemoteConfig"] = text;
        AbTest.CheckRemoteConfig();
        // The second check must change nothing and tell nothing more, hence one report and at most
        // one group below.
        AbTest.CheckRemoteConfig();
        Assert.Equal((after, plan), (AbTest.SzLastGroupName, AbTest.mSzIapGroup));
        Assert.Equal(told is null ? [] : [told], GroupsTold);
        Assert.Single(Reported);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AConfigurationThatComesTooLateOnlyTellsSo()
    {
        // The phone has no answer prepared, so the check reports just that the game is entered.
        AbTest.CheckRemoteConfig();
        Assert.Equal(["g_loaded_config: enter_game"], Reported);
        AbTest.SzLastGroupName = "abtest_group_b";
        // From here the game counts as loaded: group c is ignored, the plan stays "b" and the
        // report is "timeout".
        GlobalValue.gameLoading = true;
        Phone.Calls.Clear();
        AbTest.ParseRemoteGroup("""{"weightGroup":"abtest_group_c","support_reg_version":"0","iap_test":"a"}""", false);
        Assert.Equal(["g_loaded_config: timeout"], Reported);
        Assert.Equal(("abtest_group_b", "b"), (AbTest.SzLastGroupName, AbTest.mSzIapGroup));
    }

    [Fact]
    public void TheGamesOwnConfigurationLeavesTheSettingsAlone()
    {
        // A value unlike the default of 2 that the other scene shows, so a reset to the defaults
        // would be noticed.
        AbTest.InterAdInterval.one_shoot_fail = 7;
        Answer("ConfigConstantCallBack", "whatever");
        Assert.Equal("unknown_group", AbTest.SzLastGroupName);
        Assert.Equal(7, AbTest.GetInterAdSceneInterval("one_shoot_fail"));
        Assert.Equal("default_name", Sdk.AdsMgr.GetConstantOfSDk("abtest_name"));
        Assert.Equal("90", Sdk.AdsMgr.GetConstantOfSDk("interstitialTimeCD"));
        // An unknown name gives an empty text.
        Assert.Equal("", Sdk.AdsMgr.GetConstantOfSDk("groupc"));

        // The intervals are JSON inside a JSON string. The scene named there changes from 7 to 3,
        // the one left out keeps its 2, and an unknown scene gives 0 in spite of the 4 sent for
        // it.
        AbTest.ParseRemoteGroup("""{"support_reg_version":"0","buy_coin_no_ads":"true","inter_interval":"{\"one_shoot_fail\":3,\"elsewhere\":4}"}""", false);
        Assert.Equal(3, AbTest.GetInterAdSceneInterval("one_shoot_fail"));
        Assert.Equal(2, AbTest.GetInterAdSceneInterval("main_fail_exit"));
        Assert.True(AbTest.mBuyCoinNoAds);
        Assert.Equal(0, AbTest.GetInterAdSceneInterval("elsewhere"));
    }

    [Fact]
    public void AnOldWebViewAsksForAnUpdate()
    {
        AbTest.ParseRemoteGroup("""{"webview_version":"92"}""", false);
        Assert.Single(Phone.CallsOf("CheckWebviewVersion"));
        // An answer that is no number doesn't ask for an update; 91 lies below the required 92 and
        // does, and 92 takes the request back.
        Answer("CheckWebviewVersionCallback", "abc");
        Assert.False(GlobalValue.needShowUpdateWebview);
        Answer("CheckWebviewVersionCallback", "91");
        Assert.True(GlobalValue.needShowUpdateWebview);
        Assert.Contains("""AnalyticsBridge.setUserProperty({"g_webversion":91})""", Phone.Calls);
        Answer("CheckWebviewVersionCallback", "92");
        Assert.False(GlobalValue.needShowUpdateWebview);

        // The player's stored version is already enough, so the phone isn't asked a second time.
        Player.WebviewVersion = 92;
        AbTest.ParseRemoteGroup("""{"webview_version":"92"}""", false);
        Assert.Single(Phone.CallsOf("CheckWebviewVersion"));
    }
}
