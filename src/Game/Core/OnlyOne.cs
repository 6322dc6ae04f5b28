namespace BrickVolley;

/// <summary>For components of which there is one for the whole run, whatever scenes come and go.</summary>
static class OnlyOne
{
    /// <returns>The first one, which stays. Any other goes, with its node.</returns>
    internal static T Of<T>(T? first, T other) where T : Component
    {
        if (first.Alive())
        {
            other.Node.Destroy();
            return first;
        }
        Scenes.Keep(other.Node);
        return other;
    }
}
