namespace BrickVolley.Art;

/// <summary>Everything the maker draws, one family after the other.</summary>
static class Gallery
{
    public static IEnumerable<Picture> All() =>
    [
        .. Frames.All(),
        .. Signs.All(),
        .. Icons.All(),
        .. Sparks.All(),
    ];
}
