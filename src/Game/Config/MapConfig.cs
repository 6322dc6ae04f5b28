namespace BrickVolley;

/// <summary>A zone of the old home screen.</summary>
/// <param name="unlockLevel">The level after the zone's last.</param>
public sealed record MapVO(int id, int mapName, int unlockLevel, string mapPrefab, string levelRewardPrefab) : IConfigRow;

/// <summary>Not registered: <see cref="ThemeConfigConfig"/> has taken its place.</summary>
public sealed class MapConfig : BaseConfig<MapVO>
{
    protected override void InitConfig() => AddRange(
    [
        Zone(1, 104110, 101),
        Zone(2, 104113, 251),
        Zone(3, 104114, 401),
        Zone(4, 104115, 851),
        Zone(5, 104116, 1301),
        Zone(6, 104117, 1751),
        Zone(7, 104118, 9999),
    ]);

    static MapVO Zone(int id, int name, int end) => new(id, name, end, $"Main_SceneLevel{id}.prefab", $"scene{id}.prefab");
}
