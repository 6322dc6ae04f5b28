namespace BrickVolley;

/// <summary>What the player data tells and asks of the systems above it. Start-up connects them; until then nothing happens.</summary>
public static class PlayerLinks
{
    /// <summary>A user property of analytics has changed; its value is read from the player record.</summary>
    public static Action<string> ReportProperty = _ => { };
}
