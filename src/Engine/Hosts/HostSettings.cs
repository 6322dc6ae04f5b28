namespace BrickVolley.Engine;

/// <summary>What a host needs to know before the game starts.</summary>
public sealed record HostSettings
{
    public string Title { get; init; } = "Game";

    /// <summary>The address of the picture in the window's title and on the task bar.</summary>
    public string Icon { get; init; } = "";

    /// <summary>A file below the assets, a picture of the first scene that shows until that is built; none if empty.</summary>
    public string FirstPicture { get; init; } = "";

    /// <summary>The window's size in pixels; 0 leaves it to the player, see <see cref="WindowSize"/>.</summary>
    public int Width { get; init; }

    public int Height { get; init; }

    public string AssetFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "assets");

    public string DataFolder { get; init; } = "";
}
