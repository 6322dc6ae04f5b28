/*
 * Runs the program from its start to the home screen against a fake phone. Begin puts the phone
 * and an Android SDK node in place, then opens the game until the A/B record exists; ComeHome
 * waits until the loading is over. What a test feeds in between the two arrives in the middle of
 * the start, so that order matters.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Platform;

/// <summary>The whole start of the program on a phone.</summary>
public sealed class PhoneStartTests : StartTest
{
    readonly FakePhone phone = new();

    public PhoneStartTests() => HasPlayed(level: 7);

    /// <summary>Until there is a player.</summary>
    void Begin(ProgramSettings? settings = null)
    {
        CallMgrAndroid.currentActivityJO = phone;
        // The start-up keeps the platform that is already there.
        World.Root.Add(new Node("SDKManager", new SDKManager { Platform = PlatformSet.Android }));
        GameStart.Open(settings ?? new ProgramSettings());
        Assert.True(Host.RunUntil(() => Manager?.CurAbTestInfo is not null));
    }

    void ComeHome() => Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading);

    /// <summary>
    /// The level is the one argument of the text. An unclosed brace, an index of 1 and a format
    /// letter that numbers don't have can't be formatted, so the built-in "Level 7" shows instead
    /// and no error is logged.
    /// </summary>
    [Theory]
    [InlineData("Stage {0}", "Stage 7")]
    [InlineData("Stage {0", "Level 7")]
    [InlineData("Stage {1}", "Level 7")]
    [InlineData("Stage {0:Q}", "Level 7")]
    public void AMistypedTextFromTheCloudGivesWayToTheGamesOwn(string text, string shown)
    {
        Begin();
        RemoteServerManager.instance.GetFirebaseCollectionCallBack($$"""
            [null, {"className":"ServerLocalItem","docKey":"1","data":"{\"szKey\":\"ui_home_level-popup_title\",\"szEn\":\"{{text}}\"}"}]
            """);
        ComeHome();
        Assert.Contains(shown, UIManager.Ins.UIRoot!.GetAllBelow<Label>().Select(label => label.Text));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheRemoteConfigurationTakesEffectHoweverItArrives(bool isTold)
    {
        const string remote = """{"weightGroup":"abtest_group_b","support_reg_version":"0","iap_test":"a","buy_coin_no_ads":"true"}""";
        Begin();
        // The configuration is either pushed by the callback or left with the phone for the game
        // to fetch; both must end in the same values.
        if (isTold)
            SDKManager.Instance.ConfigConstantCallBack(remote);
        else
            (phone.Answers["GetIsRecieveRemoteConfig"], phone.Answers["GetRemoteConfig"]) = (true, remote);
        ComeHome();
        Assert.Equal(("abtest_group_b", "a", true), Taken());

        // Without a network the next time: the game's own counts, and the group stays.
        phone.Answers.Clear();
        Restart();
        Begin();
        ComeHome();
        Assert.Equal(("abtest_group_b", "b", false), Taken());

        // Reads Manager at the moment of the call, so the second check sees the record of the
        // restarted game.
        static (string, string, bool) Taken() =>
            (Manager.CurAbTestInfo.SzLastGroupName, Manager.CurAbTestInfo.mSzIapGroup, Manager.CurAbTestInfo.mBuyCoinNoAds);
    }

    [Fact]
    public void TheSubscriptionLeadsToItsPages()
    {
        Begin(new ProgramSettings { PolicySite = "https://a.example", SubscriptionHelp = "https://store.example/help" });
        ComeHome();
        var opened = new List<string>();
        Links.Opener = address => opened.Add(address.AbsoluteUri);
        var area = Box<SubscribePanelA>(UIKey.UI_Subscribe_A).txt_info.RectNode.WorldArea;
        // Clicks 25 points from 2% to 98% of the width, a quarter of the way up the text area,
        // because the links' exact places aren't known. Several clicks may hit one link, hence
        // Distinct, which keeps the order of the first hits.
        for (var share = 0.02f; share < 1; share += 0.04f)
            Host.Click(UIManager.Ins.UICamera!.ToScreen(area.Min + area.Size * new System.Numerics.Vector2(share, 0.25f)));
        Assert.Equal(["https://a.example/privacy", "https://a.example/terms", "https://store.example/help"], opened.Distinct());
    }
}
