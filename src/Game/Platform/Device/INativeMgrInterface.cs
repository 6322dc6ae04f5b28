namespace BrickVolley;

/// <summary>What only the device itself knows or does; what a platform lacks is empty or does nothing.</summary>
public interface INativeMgrInterface
{
    void Init() { }

    int GetBootTime() => 0;

    bool HasStorePage => false;

    /// <summary>Opens the game's own page in the store.</summary>
    void JumpToGooglePlayMarket() { }

    string GetCountryCode() => "";

    string GetVersionName() => "";

    /// <summary>The player's id at the analytics service.</summary>
    string getTDDistinctId() => "";

    /// <summary>Asks for the version of the system's web view; the answer comes as a message.</summary>
    void CheckWebviewVersion() { }

    void JumpToMarketWithPackageName(string packageName) { }
}
