/*
 * Answers with constants, its own and the base class's, and calls no advert service.
 */
namespace BrickVolley;

public sealed class AdsMgrIOS : IAdsMgrInterface
{
    public override bool IsRewardVideoReady() => false;

    public override bool ShowRewardVideo(string key, EAdType type) => true;
}
