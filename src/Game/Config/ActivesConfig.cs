/*
 * Describes a live event as a row and fills a table with a single one, the win streak event that
 * opens at level 18. The base constructor calls InitConfig, so the row is in place as soon as the
 * table exists. ConfigManager registers EventsConfig and not this table.
 */
namespace BrickVolley;

/// <summary>A live event as the first version of the event list knew it. Times are in seconds.</summary>
public sealed record ActivesVO : IConfigRow
{
    public required int id { get; init; }
    public required int type { get; init; }
    public required int unlockLevel { get; init; }
    public required string name { get; init; }
    public required string info { get; init; }
    public required string itemPrefab { get; init; }
    public int priority { get; init; }

    public int timeType { get; init; }
    public string openTime { get; init; } = ConstValue.STR_NO_VALUE;
    public List<int> openInWeek { get; init; } = [];
    public required int preTime { get; init; }
    public required int holdTime { get; init; }
    public required int spaceTime { get; init; }

    public List<int> factor { get; init; } = [];
    public List<int> rewards { get; init; } = [];
}

/// <summary>Not registered: <see cref="EventsConfig"/> has taken its place.</summary>
public sealed class ActivesConfig : BaseConfig<ActivesVO>
{
    protected override void InitConfig() => AddRange(
    [
        new()
        {
            // The spans are one day before, two days of holding and one day between, in seconds.
            // What is not set here keeps its default: timeType 0, no opening time, no weekdays and
            // no rewards.
            id = 1,
            type = 2,
            unlockLevel = 18,
            name = "streak_title",
            info = "streak_info",
            itemPrefab = "WinRepeatedlyItem.prefab",
            priority = 1,
            preTime = ConstValue.SecondsOfDay,
            holdTime = 2 * ConstValue.SecondsOfDay,
            spaceTime = ConstValue.SecondsOfDay,
            factor = [1, 2, 3],
        },
    ]);
}
