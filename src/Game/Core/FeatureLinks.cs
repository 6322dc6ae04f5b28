namespace BrickVolley;

/// <summary>
/// Calls into features that aren't built yet. A feature that comes is called directly, and its line here goes.
/// Until then the log says once that it was missed.
/// </summary>
public static class FeatureLinks
{
    // Cloud save

    public static Action UploadPlayer = Missing("the upload of the player record");

    /// <summary>Looks whether this save or the one in the cloud is further, and writes or asks.</summary>
    public static Action CompareCloudSave = Missing("the cloud save");

    /// <summary>The player signed in through the social login: the cloud save looks who it is.</summary>
    public static Action SocialLoginSucceeded = Missing("the cloud save's account");

    /// <summary>Whether a social account keeps the player's progress.</summary>
    public static Func<bool> IsSignedIn = () => false;

    // Live events

    public static Action EndHalloweenWhenOver = Missing("the end of Halloween");

    static Action Missing(string what)
    {
        var isTold = false;
        return () =>
        {
            if (!isTold)
                Log.Debug($"Still to come: {what}");
            isTold = true;
        };
    }
}
