namespace BrickVolley;

/// <summary>What the platform's answers set off elsewhere. Each system connects itself at start-up.</summary>
public static class PlatformLinks
{
    /// <summary>Turns a paid product into goods: product id, order id.</summary>
    public static Action<string, string> ProcessPurchase = (productId, _) =>
        throw new InvalidOperationException($"Nobody grants \"{productId}\"");

    /// <summary>Writes the player record to the cloud.</summary>
    public static Action UploadPlayer = () => { };

    /// <summary>Looks whether this save or the one in the cloud is further, and writes or asks.</summary>
    public static Action CompareCloudSave = () => { };

    /// <summary>The player signed in through the social login: the cloud save looks who it is.</summary>
    public static Action SocialLoginSucceeded = () => { };

    /// <summary>Whether a social account keeps the player's progress.</summary>
    public static Func<bool> IsSignedIn = () => false;

    /// <summary>Whether screens should show a button for signing in.</summary>
    public static bool OffersSignIn => SDKManager.Instance is { RemoteMgr.CanLogin: true } && !IsSignedIn();
}
