namespace BrickVolley;

/// <summary>Which group of a remote test the player is in, and what that test changes.</summary>
public sealed partial class PlayerABTestInfo : ISaved
{
    public string SzLastGroupName { get; set; } = "";

    /// <summary>The plan of the purchase test: "a" or "b".</summary>
    public string mSzIapGroup = "";

    public bool mBuyCoinNoAds;
    public int WebviewVersion { get; set; }
    public string mSurvival = "";

    /// <summary>Old files lack it.</summary>
    IntAdInterval? mInterAdInterval;

    public IntAdInterval InterAdInterval
    {
        get => mInterAdInterval ??= IntAdInterval.FromConfig();
        set => mInterAdInterval = value;
    }

    public void InitDefaultValue()
    {
        SzLastGroupName = "unknown_group";
        mSzIapGroup = "b";
        mBuyCoinNoAds = false;
        mSurvival = "a";
        InterAdInterval = IntAdInterval.FromConfig();
    }

    public bool IsAPlanToIapTest() => mSzIapGroup == "a";

    public void Members(SaveMembers members)
    {
        SzLastGroupName = members.Of("mSzLastGroupName", SzLastGroupName) ?? "";
        mSzIapGroup = members.Of("mSzIapGroup", mSzIapGroup) ?? "";
        mBuyCoinNoAds = members.Of("mBuyCoinNoAds", mBuyCoinNoAds);
        mInterAdInterval = members.Of("mInterAdInterval", mInterAdInterval);
        WebviewVersion = members.Of("mWebviewVersion", WebviewVersion);
        mSurvival = members.Of("mSurvival", mSurvival) ?? "";
    }
}
