namespace BrickVolley;

/// <summary>A desktop has no adverts: a rewarded video pays at once, inside the call.</summary>
public sealed class AdsManager : IAdsMgrInterface
{
    public override bool IsRewardVideoReady() => true;

    public override bool ShowRewardVideo(string key, EAdType type)
    {
        rvType = type;
        OnRVCompleteCallback();
        return true;
    }

    public override bool IsInterstitialReady() => false;

    public override string GetIdfa() => "desktop";

    public override int getCompaignType() => (int)E_Compaign.Normal;
}
