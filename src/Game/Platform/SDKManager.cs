using System.Globalization;

namespace BrickVolley;

/// <summary>Which set of bridges the game runs on.</summary>
public enum PlatformSet { Desktop, Android, IPhone }

/// <summary>The door to the platform's services. The bridges exist from <see cref="InitSDK"/> on, the first step of start-up.</summary>
public sealed partial class SDKManager : Component
{
    public static SDKManager Instance { get; private set; } = null!;

    public PlatformSet Platform { get; set; } =
        OperatingSystem.IsAndroid() ? PlatformSet.Android
        : OperatingSystem.IsIOS() ? PlatformSet.IPhone
        : PlatformSet.Desktop;

    public IAdsMgrInterface AdsMgr { get; private set; } = null!;

    public INativeMgrInterface NativeMgr { get; private set; } = null!;

    public IPayMgrInterface PayMgr { get; private set; } = null!;

    public IAnalyticsInterface AnalyticsMgr { get; private set; } = null!;

    public IRemoteMgrInterface RemoteMgr { get; internal set; } = null!;

    /// <summary>For those who also speak before the start-up has got that far: what they say then is lost.</summary>
    internal static IAnalyticsInterface? Analytics => Instance.Alive() ? Instance.AnalyticsMgr : null;

    public static string CountryCode => Instance.Alive() ? Instance.NativeMgr.GetCountryCode() : RegionInfo.CurrentRegion.TwoLetterISORegionName;

    /// <summary>Whether screens should show a button for signing in.</summary>
    public static bool OffersSignIn => Instance is { RemoteMgr.CanLogin: true } && !IsSignedIn;

    /// <summary>Whether a social account keeps the player's progress.</summary>
    public static bool IsSignedIn => RemoteServerManager.instance.Alive() && RemoteServerManager.instance.IsFaceBookLoginIn();

    protected override void OnCreate() => Instance = OnlyOne.Of(Instance, this);

    public void InitSDK()
    {
        switch (Platform)
        {
            case PlatformSet.Android:
                AdsMgr = new AdsMgrAndroid();
                NativeMgr = new NativeMgrAndroid();
                PayMgr = new PayMgrAndroid();
                AnalyticsMgr = new AnalyticsMgrAndroid();
                RemoteMgr = new RemoteMgrAndroid();
                break;
            case PlatformSet.IPhone:
                AdsMgr = new AdsMgrIOS();
                NativeMgr = new NativeMgrIOS();
                PayMgr = new PayMgrIOS();
                AnalyticsMgr = new AnalyticsMgrIOS();
                RemoteMgr = new RemoteMgrIOS();
                break;
            default:
                AdsMgr = new AdsManager();
                NativeMgr = new NativeManager();
                PayMgr = new PayManager();
                AnalyticsMgr = new AnalyticsManager();
                RemoteMgr = new RemoteManager();
                break;
        }
        AdsMgr.Init();
        NativeMgr.Init();
        PayMgr.Init();
        AnalyticsMgr.Init();
        RemoteMgr.Init();
    }

    /// <summary>Success is told by <c>AD_Success</c> alone, on a desktop before this returns.</summary>
    public void ShowRewardVideo(string key, EAdType eAdType) => AdsMgr.ShowRewardVideo(key, eAdType);
}
