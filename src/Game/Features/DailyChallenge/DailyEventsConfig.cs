using static BrickVolley.EDailyActive;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>The challenge of a day of the week.</summary>
/// <param name="goalNum">How much of the task completes it.</param>
/// <param name="dailyEventDesc">Text key; the text names the goal in {0}.</param>
/// <param name="iconResource">A second picture with "_01" in its name belongs to it.</param>
public sealed record DailyEventsVO(
    int id,
    DayOfWeek weekDay,
    EDailyActive dailyEventType,
    int goalNum,
    List<int> rewardInfo,
    string dailyEventName,
    string dailyEventDesc,
    string iconResource) : IConfigRow;

public sealed class DailyEventsConfig : BaseConfig<DailyEventsVO>
{
    protected override void InitConfig() => AddRange(
    [
        Challenge(1, DayOfWeek.Monday, CollectStar, 15, [Diamond, 50]),
        Challenge(2, DayOfWeek.Tuesday, GetGold, 200, [Diamond, 50]),
        Challenge(3, DayOfWeek.Wednesday, DestroyBrick, 200, [Diamond, 50]),
        Challenge(4, DayOfWeek.Thursday, PerfectPass, 5, [Diamond, 50]),
        Challenge(5, DayOfWeek.Friday, HardPass, 1, [Diamond, 50]),
        Challenge(6, DayOfWeek.Saturday, OneShootBrick, 10, [Diamond, 50]),
        Challenge(7, DayOfWeek.Sunday, FirstPass, 3, [Diamond, 50]),
    ]);

    static DailyEventsVO Challenge(int id, DayOfWeek day, EDailyActive task, int goal, List<int> reward)
    {
        var name = day.ToString().ToLowerInvariant();
        return new(id, day, task, goal, reward,
            $"daily_challenge_title_{name}", $"daily_challenge_text_{name}", $"event_icon_{id}.png");
    }
}
