/*
 * Follows a rewarded video from Sdk.ShowRewardVideo to the phone and back to the reward event. The
 * fake phone sends nothing by itself, so a test sets the readiness in Phone.Answers and delivers
 * the callbacks through Answer. Without readiness a RewardAdMaskPanel stands in the way until the
 * video is ready, its frames run out or the player closes it.
 */
namespace BrickVolley.Tests.Platform;

public class AdvertTests : PlatformTest
{
    public AdvertTests() => Start(PlatformSet.Android);

    static RewardAdMaskPanel? Mask => World.Find<RewardAdMaskPanel>();

    [Fact]
    public void AVideoPaysWhenThePhoneSaysThatItWasWatched()
    {
        EAdType? paid = null;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, args => paid = ((TEventArgs<EAdType>)args!).Data);
        // Readiness must be set before the request, or the mask would come up instead of the
        // immediate call.
        Phone.Answers["isRewardVideoReady"] = true;
        Sdk.ShowRewardVideo("5", EAdType.EAdType_DoubleReward);
        Answer("OnRewaredVideoReady");
        // Neither being ready nor failing may pay, and the failure doesn't spoil the completion
        // that follows.
        Answer("OnRewaredVideoFailed");
        Assert.Null(paid);
        Assert.Equal(["AdsBridge.ShowRewardVideo(5)"], Phone.CallsOf("ShowRewardVideo"));

        Answer("OnRewaredVideoComplete");
        Assert.Equal(EAdType.EAdType_DoubleReward, paid);
        Assert.Equal(Clock.Now, PlayerInfoManager.LastPlayAdTime);
        Assert.Equal(1, Settings.RewardVideoCount);

        // The Santa ball's trial goes by the name of the video before it.
        Sdk.ShowRewardVideo("11", EAdType.EAdType_SantaBallFreeTry);
        Assert.Equal(
        [
            "g_rv_video: win_scene_normal, try", "g_rv_video: win_scene_normal, show", "g_rv_video: win_scene_normal, complete",
            "g_rv_video: win_scene_normal, try", "g_rv_video: win_scene_normal, show",
        ],
        Reported);
    }

    [Fact]
    public void AMaskWaitsForAVideoThatIsStillLoading()
    {
        Sdk.ShowRewardVideo("3", EAdType.EAdType_Revive);
        Assert.True(Host.RunUntil(() => Mask.Alive(), 1));
        Host.Run(0.5f);
        Assert.Empty(Phone.CallsOf("ShowRewardVideo"));

        Phone.Answers["isRewardVideoReady"] = true;
        Host.Run(0.5f);
        Assert.False(Mask.Alive());
        Assert.Equal(["AdsBridge.ShowRewardVideo(3)"], Phone.CallsOf("ShowRewardVideo"));
        Assert.Equal(["g_rv_video: fail_scene, try", "g_rv_video: fail_scene, try", "g_rv_video: fail_scene, show"], Reported);
        // No completion was delivered here, so the count rises with the showing, not with the
        // watching.
        Assert.Equal(1, Settings.RewardVideoCount);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 30f)]
    public void TheMaskGivesUpAfterAFixedNumberOfFrames(float frameTime)
    {
        // Both frame times must give the same counts, which proves that frames and not seconds are
        // measured: 200 frames last about 3.3 seconds at 60 a second and 6.7 at 30.
        Host.FrameTime = frameTime;
        Sdk.ShowRewardVideo("3", EAdType.EAdType_Revive);
        while (!Mask.Alive())
            Host.Step();
        var close = Mask!.Node.GetBelow<Button>(withInactive: true)!;
        // The frame that made the mask may already have counted as its first.
        var shown = 1;
        for (; !close.Node.Active; shown++)
            Host.Step();
        // The count runs on from the frame at which the button appeared, so open - shown is the
        // time that the player has for closing.
        var open = shown;
        for (; Mask.Alive(); open++)
            Host.Step();
        Assert.InRange(shown, 51, 52);
        Assert.Equal(200, open - shown);
    }

    [Fact]
    public void ThePlayerMayCloseTheMask()
    {
        Sdk.ShowRewardVideo("3", EAdType.EAdType_Revive);
        // Long enough for the button to become active, which this lookup needs, and too short for
        // the mask to give up by itself.
        Host.Run(2);
        var close = Mask!.Node.GetBelow<Button>()!.Node;
        Host.Click(UIManager.Ins.mUICamera!.ToScreen(close.Position));
        Assert.False(Mask.Alive());
        Assert.DoesNotContain(OZKEvent.EventType.AD_Success, Events);
    }
}
