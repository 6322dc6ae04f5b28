/*
 * Decides whether an interstitial is shown at a scene and keeps the books when one is.
 * ShowIntersititialAD tests in turn whether adverts were removed, the level, the level band's
 * switch, the time since the last advert and the chances skipped at that scene. Only then does
 * PlayTheInterstitialAD ask the bridge. The last advert's time is shared with rewarded videos,
 * which set it too.
 */
namespace BrickVolley;

/// <summary>When the player leaves a battle, an interstitial may come: not too early, not too soon, not every time.</summary>
public sealed partial class SDKManager
{
    const int firstLevel = 2;

    /// <summary>One more chance for an interstitial at that place.</summary>
    /// <param name="scene">One of <see cref="SdkConst"/>.</param>
    public void ShowIntersititialAD(string scene)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        if (player.CloseAds)
        {
            Log.Debug("No interstitial: the player removed ads");
            return;
        }
        // The level just won counts, not the next one.
        var level = player.CurrentLevelNum - (scene == SdkConst.main_success_exit ? 1 : 0);
        // After a win on level 1 CurrentLevelNum is 2, so level is 1 and no advert comes.
        if (level < firstLevel)
            return;
        // A level outside the bands gives null, which passes the switch and means an interval of
        // 0.
        var band = ConfigManager.Instance.Get<InterADTimeIntervalConfig>()?.list
            .Find(row => row.startLevel <= level && level <= row.endLevel);
        if (band is { isOpen: false })
        {
            Log.Debug($"No interstitial on level {level}");
            return;
        }
        var last = PlayerInfoManager.LastPlayAdTime;
        // A last time of 0 means no advert is on record. A chance lost to the interval counts as
        // skipped too.
        if (last != 0 && Clock.Now - last < (band?.interval ?? 0))
        {
            Log.Debug($"No interstitial {Clock.Now - last:F0} s after the last advert");
            SdkConst.AddIntervalByScene(scene);
            return;
        }
        var toSkip = PlayerInfoManager.instance.CurAbTestInfo.GetInterAdSceneInterval(scene);
        var skipped = SdkConst.GetIntervalByScene(scene);
        Log.Debug($"{scene}: {skipped} of {toSkip} chances for an interstitial skipped");
        // With toSkip at 2, the chances that find 0 and 1 skipped are passed over, and the third
        // may show the advert.
        if (skipped < toSkip)
        {
            SdkConst.AddIntervalByScene(scene);
            return;
        }
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        var isSameDay = GameHelper.TimeStampToDateTime(settings.InterAdLevelEndTimeStamp).Date == Clock.UtcNow.Date;
        // The stored counter holds for one UTC day. If nothing was shown, the skip count stays, so
        // the next chance can try again.
        if (PlayTheInterstitialAD(scene, isSameDay ? settings.InterAdLevelEndCounter : 0))
            SdkConst.ClearIntervalByScene(scene);
    }

    /// <param name="alreadycounter">How many the player has seen today.</param>
    public bool PlayTheInterstitialAD(string scene, int alreadycounter)
    {
        AnalyticsCtrl.Instance.Inter_video(scene, Inter_video_g_act._try);
        if (!AdsMgr.IsInterstitialReady())
        {
            Log.Debug("No interstitial is ready");
            return false;
        }
        if (!AdsMgr.ShowInterstitial(scene))
        {
            Log.Debug("The interstitial wasn't shown");
            return false;
        }
        AnalyticsCtrl.Instance.Inter_video(scene, Inter_video_g_act._show);
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        var today = alreadycounter + 1;
        PlayerInfoManager.LastPlayAdTime = Clock.Now;
        settings.InterAdLevelEndCounter = today;
        settings.InterAdLevelEndTimeStamp = (long)GameHelper.GetCurTimestamp();
        settings.InterAdVideoCount++;
        OfferRemovingAds(today);
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        GameHelper.SendAeoEvent("ad_int", settings.InterAdVideoCount);
        return true;
    }

    /// <summary>Every few adverts the home screen offers to remove them, a few times a day.</summary>
    static void OfferRemovingAds(int today)
    {
        // With every at 3 and mRemoveAdsBoxOpenTimes at 2, the offer comes at the day's adverts 3
        // and 6, and 9 is past the limit. The zero test stands first because a remainder by 0
        // throws.
        var every = GameSetting.mRemoveAdsBoxAdPlays;
        if (every == 0 || today % every != 0 || today > every * GameSetting.mRemoveAdsBoxOpenTimes)
            return;
        GlobalValue.needShowRemoveADBox = true;
        PlayerInfoManager.instance.CurPlayerInfo.ShowRemoveAds.num++;
    }
}
