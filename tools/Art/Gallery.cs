/*
 * Gathers the pictures of each family into one sequence, in the order listed. The collection
 * expression runs each family to its end at once, so the whole gallery is built before the caller
 * sees its first picture.
 */
namespace BrickVolley.Art;

/// <summary>Everything the maker draws, one family after the other.</summary>
static class Gallery
{
    public static IEnumerable<Picture> All() =>
    [
        .. Frames.All(),
        .. Signs.All(),
        .. Icons.All(),
        .. Treasures.All(),
        .. Sparks.All(),
        .. Bricks.All(),
        .. Devices.All(),
        .. Foods.All(),
        .. Juices.All(),
        .. Crates.All(),
        .. Creatures.All(),
        .. Dwellers.All(),
        .. Vehicles.All(),
        .. Balls.All(),
        .. Scenery.All(),
        .. Skies.All(),
        .. HomeScenes.All(),
        .. Props.All(),
        .. Plates.All(),
        .. Posters.All(),
        .. RaceTrack.All(),
        .. RabbitWay.All(),
    ];
}
