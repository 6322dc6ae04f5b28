/*
 * Checks when leaving a battle brings an interstitial: the level, the chances that a place lets
 * pass, the wait after another advert, and the phone's own answers. The constructor makes all of
 * these favourable, and a test then changes what it is about. Skip sets the number of chances for
 * a place, and Leave tries one exit and reads from Phone.Calls whether an advert was shown.
 */
namespace BrickVolley.Tests.Platform;

public class InterstitialTests : PlatformTest
{
    public InterstitialTests()
    {
        Start(PlatformSet.Android);
        Phone.Answers["isInterstitialReady"] = true;
        Phone.Answers["ShowInterstitialADWithScene"] = true;
        Player.CurrentLevelNum = 20;
        foreach (var scene in SdkConst.Scenes)
            Skip(scene, 0);
    }

    /// <summary>
    /// The scene's name is also the name of a public field of IntAdInterval; a scene without such a
    /// field fails here.
    /// </summary>
    static void Skip(string scene, int chances) => typeof(IntAdInterval).GetField(scene)!.SetValue(AbTest.InterAdInterval, chances);

    /// <summary>Leaves a battle at that place; whether an interstitial came.</summary>
    bool Leave(string scene)
    {
        // Empties Reported as well, so afterwards both tell of this attempt alone.
        Phone.Calls.Clear();
        Sdk.ShowIntersititialAD(scene);
        return Phone.Calls.Contains($"AdsBridge.ShowInterstitialADWithScene({scene})");
    }

    /// <summary>
    /// Adverts begin with level 16. A win has already moved the number on, so a success at 17
    /// stands for level 16 and is the first that brings one.
    /// </summary>
    [Theory]
    [InlineData(1, "main_fail_exit", false)]
    [InlineData(15, "main_fail_exit", false)]
    [InlineData(16, "main_fail_exit", true)]
    [InlineData(16, "main_success_exit", false)] // level 15 was won
    [InlineData(17, "main_success_exit", true)]
    [InlineData(10000, "main_fail_exit", true)]
    public void TheLevelDecidesWhetherThereAreAny(int level, string scene, bool comes)
    {
        Player.CurrentLevelNum = level;
        Assert.Equal(comes, Leave(scene));
        Assert.Equal(0, SdkConst.GetIntervalByScene(scene));
    }

    [Fact]
    public void EachPlaceLetsSomeChancesPass()
    {
        Skip("main_fail_exit", 2);
        // Two chances pass, the third shows the advert and sets the counter back to 0, and the
        // fourth counts as 1 again.
        Assert.Equal([false, false, true, false], Enumerable.Range(0, 4).Select(_ =>
        {
            // Longer than the wait after an advert, so that the chances alone decide.
            Host.Run(71);
            return Leave("main_fail_exit");
        }));
        Assert.Equal(1, GlobalValue.main_fail_exit);
        Assert.Equal(0, GlobalValue.main_fail_retry);
    }

    [Fact]
    public void AnAdvertMakesTheNextOneWait()
    {
        Host.Run(1);
        Answer("OnRewaredVideoComplete");
        // After 68 seconds the exit is refused but still counted as a chance; 3 seconds more are
        // enough. The counted chance then meets the limit of 1, so the advert comes and the
        // counter returns to 0.
        Host.Run(68);
        Assert.False(Leave("one_shoot_fail"));
        Assert.Equal(1, GlobalValue.one_shoot_fail);
        Host.Run(3);
        Skip("one_shoot_fail", 1);
        Assert.True(Leave("one_shoot_fail"));
        Assert.Equal(0, GlobalValue.one_shoot_fail);
    }

    [Fact]
    public void AnAdvertThatIsNotThereCountsForNothing()
    {
        // Any value but 0 will do: it shows that neither a refused nor a missing advert resets the
        // counter.
        GlobalValue.main_fail_exit = 5;
        Phone.Answers["ShowInterstitialADWithScene"] = false;
        Leave("main_fail_exit");
        Phone.Answers["isInterstitialReady"] = false;
        Assert.False(Leave("main_fail_exit"));
        Assert.Equal(5, GlobalValue.main_fail_exit);
        Assert.Equal(0, Settings.InterAdVideoCount);
        // This is the report of the second attempt, so a try is told even when no advert is ready.
        Assert.Equal(["inter_video: main_fail_exit, try"], Reported);

        Phone.Answers["isInterstitialReady"] = true;
        // A player who has removed the adverts causes no report at all, not even a try.
        Player.CloseAds = true;
        Leave("main_fail_exit");
        Assert.Empty(Phone.CallsOf("sendEventPoint"));
    }

    [Fact]
    public void AfterEveryFewAdvertsOfADayTheGameOffersToRemoveThem()
    {
        var (every, times) = (GameSetting.mRemoveAdsBoxAdPlays, GameSetting.mRemoveAdsBoxOpenTimes);
        Assert.True(every > 0 && times > 0);
        var offers = new List<int>();
        // Runs one round more than the day allows. With every at 3 and times at 2, nine adverts
        // bring offers at 3 and 6 and none at 9.
        for (var advert = 1; advert <= every * (times + 1); advert++)
        {
            Host.Run(71);
            // Lowered before each advert, so that a raised flag belongs to this one.
            GlobalValue.needShowRemoveADBox = false;
            Assert.True(Leave("main_fail_exit"));
            if (GlobalValue.needShowRemoveADBox)
                offers.Add(advert);
        }
        Assert.Equal(Enumerable.Range(1, times).Select(time => time * every), offers);
        Assert.Equal(times, Player.ShowRemoveAds.num);

        Host.Jump = TimeSpan.FromDays(1);
        Host.Run(71);
        Leave("main_fail_exit");
        // The new day starts this counter afresh, while the count of all adverts goes on, to 10 in
        // the example above.
        Assert.Equal(1, Settings.InterAdLevelEndCounter);
        Assert.Equal(every * (times + 1) + 1, Settings.InterAdVideoCount);
    }
}
