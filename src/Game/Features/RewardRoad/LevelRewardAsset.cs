namespace BrickVolley;

/// <summary>The picture of one kind of stop, and where it stands.</summary>
public sealed record LevelSpriteStruct(string key, Sprite sp, Vector2 pos);

/// <summary>The pictures of the stops along a road of levels.</summary>
public sealed record LevelRewardAsset(params LevelSpriteStruct[] levelItemStructs)
{
    const int PicturesOfZone = 4;

    /// <summary>The last picture with that key; none hides the stop's background.</summary>
    public LevelSpriteStruct? Find(string key) => Array.FindLast(levelItemStructs, row => row.key == key);

    /// <summary>Each zone takes its pictures in turn. Zones count from 1, stops of a zone from 0.</summary>
    public static string KeyOf(int zone, int stop) => $"Scene{zone}_0{1 + stop % PicturesOfZone}";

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
