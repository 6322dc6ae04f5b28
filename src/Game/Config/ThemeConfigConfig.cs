namespace BrickVolley;

/// <summary>The look of a zone of levels, at home and in battle.</summary>
/// <param name="id">Number of the battle's background pictures.</param>
/// <param name="themeLevelZone">The level after the zone's last.</param>
/// <param name="themePrefab">Template of the home screen's scene.</param>
/// <param name="themeResource">The key of its land on the level road.</param>
public sealed record ThemeConfigVO(int id, int themeLevelZone, string themePrefab, string themeResource) : IConfigRow;

public sealed class ThemeConfigConfig : BaseConfig<ThemeConfigVO>
{
    static readonly int[] ZoneEnds = [101, 251, 401, 601, 801, 1051, 1301, 1601, 1901, 2351, 9999];

    protected override void InitConfig()
    {
        for (var id = 1; id <= ZoneEnds.Length; id++)
            Add(new(id, ZoneEnds[id - 1], $"Main_SceneLevel{id}.prefab", $"scene{id}"));
    }
}
