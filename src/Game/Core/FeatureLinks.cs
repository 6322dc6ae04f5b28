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

    /// <summary>The clock can be trusted now: the season pass looks what is due.</summary>
    public static Action CheckGoldPass = Missing("the season pass");

    /// <summary>The stars of the season pass's last step; nothing while there are no steps.</summary>
    public static Func<int?> LastPassStep = () => null;

    /// <summary>The clock can be trusted now: the medal rank looks what is due.</summary>
    public static Action CheckMedalRankData = Missing("the medal rank");

    /// <summary>A rival enters the medal rank's room.</summary>
    public static Action AddMedalRobot = Missing("the medal rank's new rival");

    /// <summary>A battle is over: some rivals of the medal rank have played too.</summary>
    public static Action PlayMedalRivals = Missing("the medal rank's rivals");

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
