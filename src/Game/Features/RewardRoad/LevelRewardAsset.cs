namespace BrickVolley;

/// <summary>What stands beside one kind of stop.</summary>
/// <param name="pos">From the middle of the road, on the side that it bends away from, and from the stop's height.</param>
public sealed record LevelSpriteStruct(string key, Sprite sp, Vector2 pos);

/// <summary>The pictures beside the stops along a road of levels.</summary>
public sealed record LevelRewardAsset(params LevelSpriteStruct[] levelItemStructs)
{
    const int Zones = 11, PicturesOfZone = 4;

    static readonly Vector2 besideTheRoad = new(412, -60);

    /// <summary>The things that the home screen's landscapes have too.</summary>
    public static LevelRewardAsset Load() => new(
    [
        .. from zone in Enumerable.Range(1, Zones)
           from stop in Enumerable.Range(0, PicturesOfZone)
           select new LevelSpriteStruct(KeyOf(zone, stop), Kit.Art($"Scenes/scene{zone}_thing{stop + 1}"), besideTheRoad),
    ]);

    /// <summary>The last picture with that key.</summary>
    public LevelSpriteStruct? Find(string key) => Array.FindLast(levelItemStructs, row => row.key == key);

    /// <summary>Each zone takes its pictures in turn. Zones count from 1, stops of a zone from 0.</summary>
    public static string KeyOf(int zone, int stop) => $"Scene{zone}_0{1 + stop % PicturesOfZone}";

    /// <summary>Whose sails are a picture of their own, so that they can turn.</summary>
    public static bool IsWindmill(Sprite picture) => picture.Name is "scene1_thing3" or "scene7_thing4";

    /// <summary>Numbers the stops of a road from 1 and gives each its picture key.</summary>
    public static void AlongTheRoad(
        (int level, int resource, int count)[][] zones, Action<int, int, List<int>, string> add)
    {
        var id = 0;
        for (var zone = 0; zone < zones.Length; zone++)
            for (var stop = 0; stop < zones[zone].Length; stop++)
            {
                var (level, resource, count) = zones[zone][stop];
                add(++id, level, [resource, count], KeyOf(zone + 1, stop));
            }
    }
}
