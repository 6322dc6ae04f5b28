namespace BrickVolley;

/// <summary>Adverts, and the remote configuration that comes with their service.</summary>
public abstract class IAdsMgrInterface
{
    /// <summary>The remote configuration that the game itself brings along.</summary>
    public string ConstantConfigStr = "";

    /// <summary>What the rewarded video under way pays for; <c>AD_Success</c> carries it.</summary>
    public EAdType rvType;

    public virtual void Init() { }

    public virtual void Start() { }

    public abstract bool IsRewardVideoReady();

    /// <summary>True when the video was started. Only <c>AD_Success</c> tells that it was watched.</summary>
    /// <param name="key">The place in the game, as the advert service knows it.</param>
    public abstract bool ShowRewardVideo(string key, EAdType type);

    public virtual bool IsInterstitialReady() => true;

    public virtual bool ShowInterstitial(string scene) => true;

    public virtual void ConfigConstantCallBack(string jsonStr) { }

    /// <summary>The advertising id.</summary>
    public virtual string GetIdfa() => "";

    /// <summary>Empty for a key that the configuration lacks.</summary>
    public virtual string GetConstantOfSDk(string key) => "";

    public virtual bool GetIsRecieveRemoteConfig() => true;

    public virtual string GetRemoteConfig() => "";

    /// <summary>An <see cref="E_Compaign"/>.</summary>
    public virtual int getCompaignType() => (int)E_Compaign.None;

    /// <summary>"rewardScene" is the analytics name of the last rewarded video's place.</summary>
    public virtual string? getPropertyByKey(string key) => "";

    public void OnRVCompleteCallback() =>
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.AD_Success, new TEventArgs<EAdType>(rvType));
}
