namespace BrickVolley;

/// <summary>What there was of a record when it was loaded.</summary>
enum SaveState
{
    None,
    Whole,

    /// <summary>A newer version of the game wrote it. What only that one knows is in the copy that is kept.</summary>
    Newer,

    /// <summary>Only the copy from the start before was left, and has taken its place.</summary>
    Older,

    /// <summary>It could not be read.</summary>
    Lost,
}
