/*
 * Checks what the game tells the analytics bridge: the JSON of events, user properties, milestones
 * and error reports. The constructor starts Android and fixes the running time, so that the state
 * in front of an event's own keys is known text. Tests then call AnalyticsCtrl or the helpers
 * above it and compare Phone.Calls, which holds the exact text, or Reported, a shorter form
 * without that state. The last test starts the SDK again as a desktop, where the events go to a
 * file.
 */
using System.Reflection;
using System.Text.Json;

namespace BrickVolley.Tests.Platform;

public class AnalyticsTests : PlatformTest
{
    /// <summary>
    /// The seven keys of state that open an event, without the braces. The 30.0 is the running time
    /// set in the constructor, and the number of keys is repeated in the Skip(7) further down.
    /// </summary>
    const string common =
        """
        "g_gold_remaining":0,"g_abtest_group":"abtest_group","g_game_time":30.0,"g_remove_ads_state":false,"g_gold_pass_state":false,"g_life_remaining":10,"g_max_life":5
        """;

    public AnalyticsTests()
    {
        Start(PlatformSet.Android);
        Player.TotalRunTime = 30;
    }

    static AnalyticsCtrl Analytics => AnalyticsCtrl.Instance;

    [Fact]
    public void AnEventIsThePlayersStateAndItsOwnKeysInOrder()
    {
        // Four numbers for five reported counts: the -1 is told as 0, and so is the resurrection
        // count, which lies beyond the end of the array.
        Player.PropNums = [3, -1, 0, 0];
        Analytics.G_level_start(G_level_type._continuous, 12, G_level_way._new);
        Analytics.G_shop("3", "0", G_shop_g_act._show);
        Analytics.G_item_use(G_item_type._Hammer, G_item_use_g_use_type._normal, 1, 2, 3, 4, 5);
        // A null text keeps its key and is written as a JSON null.
        Analytics.G_rv_video(null, G_rv_video_g_act._try);
        // With two dollar signs, two braces enclose an inserted value. The first of the three
        // before common is therefore literal and opens the JSON object.
        Assert.Equal(
        [
            $$"""AnalyticsBridge.sendEventPoint(g_level_start|{{{common}},"g_level_type":"continuous","g_level_id":12,"g_item_hummer_count":3,"g_item_cleanline_count":0,"g_item_doubleball_count":0,"g_item_cleanfive_count":0,"g_item_resurrection_count":0,"g_level_way":"new"})""",
            $$"""AnalyticsBridge.sendEventPoint(g_shop|{{{common}},"g_shop_enter":"3","g_stay_time":"0","g_act":"show"})""",
            $$"""AnalyticsBridge.sendEventPoint(g_item_use|{{{common}},"g_item_type":"Hammer","g_use_type":"normal","g_level_id":1,"g_use_step":2,"g_use_time":3,"g_Revive":4,"g_use_count_total":5})""",
            $$"""AnalyticsBridge.sendEventPoint(g_rv_video|{{{common}},"g_rv_scene":null,"g_act":"try"})""",
        ],
        Phone.Calls);
    }

    [Fact]
    public void TheStateIsThatOfTheMoment()
    {
        // Unlimited lives that still last a minute are told as -1 instead of a number.
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 60;
        Player.IsGoldPass = true;
        Player.Subscibetype = 1;
        // The float is widened before it is written, hence 30.1000003814697 in the expected text.
        Player.TotalRunTime = 30.1f;
        Analytics.G_active_name_scene("click_continue", "active_medals", "Zoë \"Ω\"\\\n~\u007f");
        Assert.Contains(
            """
            "g_game_time":30.1000003814697,"g_remove_ads_state":true,"g_gold_pass_state":true,"g_life_remaining":-1,"g_max_life":5,"g_act":"click_continue","g_event_name":"active_medals","g_player_name":"Zo\u00EB \"\u03A9\"\\\n~\u007F"}
            """,
            Phone.Calls[0]);
    }

    /// <summary>Each event once, with every key told apart: nothing swapped, nothing forgotten.</summary>
    [Fact]
    public void EveryEventBearsTheNamesOfItsMethodAndParameters()
    {
        // Public methods that the class itself declares count as events, except those whose names
        // start with "Analytics".
        var events = typeof(AnalyticsCtrl).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(method => !method.Name.StartsWith("Analytics")).ToArray();
        // A new event method changes this number, so it has to be raised along with it.
        Assert.Equal(59, events.Length);
        foreach (var method in events)
        {
            Phone.Calls.Clear();
            // The position is part of the value, so two swapped parameters of one type are
            // noticed: the first two texts are "text 0" and "text 1". A parameter that is not an
            // int has to accept a string, or Invoke throws.
            var values = method.GetParameters().Select((parameter, i) => parameter.ParameterType == typeof(int) ? (object)i : $"text {i}").ToArray();
            method.Invoke(Analytics, values);
            // Cuts off the prefix and the closing parenthesis, then parts name and JSON at the
            // bar. None of the values made above contains a bar.
            var parts = Assert.Single(Phone.Calls)["AnalyticsBridge.sendEventPoint(".Length..^1].Split('|');
            Assert.Equal(method.Name.ToLowerInvariant(), parts[0]);
            // Drops the seven keys of state, and the item counts such as g_item_hummer_count,
            // which an event adds without having a parameter for them.
            var own = JsonDocument.Parse(parts[1]).RootElement.EnumerateObject().Skip(7).Where(key => !key.Name.EndsWith("_count") || !key.Name.StartsWith("g_item_"));
            Assert.Equal(
                method.GetParameters().Zip(values, (parameter, value) => $"{parameter.Name}={value}"),
                own.Select(key => $"{key.Name}={key.Value}"));
        }
    }

    /// <summary>The log's listener reports every error, also the one that says that reports can't be sent.</summary>
    [Fact]
    public void AnErrorReportThatFailsIsNotReported()
    {
        Phone.Missing.Add("AnalyticsBridge");
        // The constructor has already started the SDK with the bridge present, so it must start
        // again to find it missing.
        Sdk.InitSDK();
        void Report(LogEntry entry)
        {
            // The failed sending is itself logged as an error, which brings the listener back into
            // Act_bug. Unless that circle is broken, one report would lead to the next without
            // end.
            if (entry.Level >= LogLevel.Error)
                Analytics.Act_bug(entry.Message, G_err_debug._release, 0, entry.Stack);
        }
        Log.Written += Report;
        try
        {
            Analytics.Act_bug("first", G_err_debug._release, 0, "GameLoading");
            Assert.Single(Errors);
        }
        finally
        {
            // Taken off even when the assertion fails, or the listener would go on reporting what
            // is logged later.
            Log.Written -= Report;
        }
    }

    [Fact]
    public void AnErrorWhileAnEventIsBuiltIsReportedAfterIt()
    {
        // The clock is read while g_ready_scene is being built, so Act_bug is called in the middle
        // of another event. The expected order shows that the inner report waits until the outer
        // event is out.
        GameHelper.ElapsedRealtime = () =>
        {
            Analytics.Act_bug("no clock", G_err_debug._release, 0, "");
            return 0;
        };
        Analytics.G_ready_scene(G_ready_scene_g_act._show);
        // Put back before the assertion, so that a failure can't leave the reporting clock behind.
        GameHelper.ElapsedRealtime = null;
        Assert.Equal(["g_ready_scene: show", "act_bug: no clock, release, 0, "], Reported);
    }

    [Fact]
    public void RewardsTellWhatThePlayerNowHas()
    {
        Player.PropNums = [1, 0, 0, 0, 0];
        Player.PropUseCounts = [4, 0, 0, 0, 0];
        // The list holds pairs of id and amount. One hammer and two more make 3, and with the 4
        // already used the total is 7; the season pass is told as two things, no_ads and
        // gold_pass.
        PlayerInfoHelper.Instance.RewardData([ResId.Hammer, 2, ResId.SeasonPass, 1], G_get_scene._sign);
        Assert.Equal(["g_item_get: Hammer, 2, sign", "g_res_get: no_ads", "g_res_get: gold_pass"], Reported);
        Assert.Equal(
        [
            """AnalyticsBridge.setUserProperty({"g_user_current_item_0":3})""",
            """AnalyticsBridge.setUserProperty({"g_user_current_item_0_total":7})""",
            """AnalyticsBridge.setUserProperty({"g_user_is_remove_ad":true})""",
        ],
        Phone.CallsOf("setUserProperty"));

        // Clearing the calls empties Reported too, so the comparison below sees just the diamonds.
        Phone.Calls.Clear();
        PlayerInfoHelper.Instance.RewardData([ResId.Diamond, 50], G_get_scene._iap);
        Assert.Equal(["g_coin_get: iap, 50, 50"], Reported);
        Assert.Contains("""AnalyticsBridge.setUserProperty({"g_user_current_1003":50})""", Phone.Calls);
        Assert.Contains("""AnalyticsBridge.setUserProperty({"g_user_current_1003_total":50})""", Phone.Calls);
        Assert.Empty(Errors);
    }

    [Fact]
    public void APropThatWasNeverOwnedCountsZero()
    {
        foreach (var type in new[] { G_item_type._Hammer, G_item_type._Resurrection })
        {
            AnalyticHelper.User_Current_Item(type);
            AnalyticHelper.User_Current_Item_Total(type);
        }
        // Two items with two properties each. No counts were set up for the player, and the
        // missing ones must come out as 0 rather than fail.
        Assert.Equal(4, Phone.Calls.Count);
        Assert.All(Phone.Calls, call => Assert.EndsWith("\":0})", call));
    }

    [Fact]
    public void MilestonesAreToldOnceAndOnlyToNewPlayers()
    {
        Player.firstLoginTimeSpan = GameHelper.GetCurTimestamp();
        Host.Jump = TimeSpan.FromMinutes(10);
        // A value of 1 is no milestone. The 2 counts for both the 24 and the 48 hour window, as
        // ten minutes lie within both, and its repetition sends nothing.
        GameHelper.SendAeoEvent("ad_login", 1);
        GameHelper.SendAeoEvent("ad_login", 2);
        GameHelper.SendAeoEvent("ad_login", 2);
        Host.Jump = TimeSpan.FromHours(30);
        // Past 24 hours but within 48, so just the longer window is told. The level 5 sent after
        // that is too late for both.
        GameHelper.SendAeoEvent("ad_level", 13);
        Host.Jump = TimeSpan.FromHours(49);
        GameHelper.SendAeoEvent("ad_level", 5);
        Assert.Equal(
        [
            """AnalyticsBridge.sendAeoEvent(adword_24h_login_2|{"value":2})""",
            """AnalyticsBridge.sendAeoEvent(adword_48h_login_2|{"value":2})""",
            """AnalyticsBridge.sendAeoEvent(adword_48h_level_13|{"value":13})""",
        ],
        Phone.Calls);
    }

    /// <summary>
    /// Calendar days count, not hours: five full days after the first login are too few, yet one
    /// minute more is already the sixth day and enough. The thirteenth day is the last that counts.
    /// </summary>
    [Theory]
    [InlineData("2021-04-06T23:59:00", false)]
    [InlineData("2021-04-07T00:00:00", true)]
    [InlineData("2021-04-14T23:59:00", true)]
    [InlineData("2021-04-15T00:00:00", false)]
    public void APlayerWhoIsBackAfterAWeekIsToldOnce(string now, bool isTold)
    {
        GameHelper.RetentionToken = "abc123";
        Player.firstLoginTimeSpan = GameHelper.GetUtcTimestamp("2021-04-01 23:59:00");
        // The jump is the distance from the test's present clock, so that the game's time lands on
        // the given moment.
        Host.Jump = DateTime.Parse(now) - GameHelper.GetNowUtcDateTime();
        GameHelper.SendServerRetentionEvent();
        GameHelper.SendServerRetentionEvent();
        Assert.Equal(isTold ? ["AnalyticsBridge.sendAdjustEvent(abc123|)"] : [], Phone.Calls);
    }

    [Fact]
    public void ADesktopWritesTheEventsToAFile()
    {
        Sdk.Platform = PlatformSet.Desktop;
        // The new platform takes effect with this second start.
        Sdk.InitSDK();
        Analytics.G_new_session();
        Analytics.G_guide_tips("show", "new_item", 0, "rocket");
        UserPropertyCtrl.Instance.Property_g_user_is_debug(false);
        var lines = File.ReadAllLines(Path.Combine(App.DataFolder, "analytics.log"));
        Assert.Equal("new_point key : g_new_session", lines[0]);
        Assert.Equal(" data = {" + common + "}", lines[1]);
        Assert.Equal("<color=yellow>new_point key : g_guide_tips", lines[2]);
        Assert.EndsWith("</color>", lines[3]);
        Assert.Equal("""new_user_property key : {"g_user_is_debug":false}""", lines[4]);
        // Lines is the game's log, not the file read above; the events must stay out of it.
        Assert.DoesNotContain(Lines, line => line.Contains("new_point"));
    }
}
