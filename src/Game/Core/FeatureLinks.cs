namespace BrickVolley;

/// <summary>
/// Calls into features that aren't built yet. A feature that comes is called directly, and its line here goes.
/// Until then the log says once that it was missed.
/// </summary>
public static class FeatureLinks
{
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
