/*
 * Walks through the normal level files in order and lists which guide rows first apply in which
 * level. That list must equal the lessons that NewBrickGuideControl.DueIn names when it is told
 * how far the player has been taught.
 */
using BrickVolley.Tests.Config;

namespace BrickVolley.Tests.Road;

public class LessonRoadTests
{
    /// <summary>Who plays all levels meets each new kind of brick once, in the level that first holds it.</summary>
    [Fact]
    public void EachNewBrickIsShownOnceWhereItFirstStands()
    {
        var lessons = Tables.Get<BrickGuideConfig>().list;
        var (seen, expected, shown) = (0, new List<(int, int)>(), new List<(int, int)>());
        for (var level = 1; level <= new GameSettingAsset().MaxLevelCount; level++)
        {
            var file = File.ReadAllBytes(Path.Combine(Repository.Assets, "level_maps", "normal", $"{level}.map"));
            var kinds = LevelFile.Read($"{level}.map", file, level, false).list
                .Select(static unit => Enum.Parse<BrickType>(BrickDataBase.GetStringByIndex(unit.PrefabIndex))).ToHashSet();
            expected.AddRange(lessons.Where(row => row.kinds.Any(kinds.Contains) && !expected.Exists(first => first.Item2 == row.id)).Select(row => (level, row.id)));
            if (NewBrickGuideControl.DueIn(level, seen, row => row.kinds.Any(kinds.Contains)) is not { } lesson)
                continue;
            shown.Add((level, lesson.id));
            // Carries the shown lesson's own level into the next call, as DueIn keeps no memory
            // here. At most one lesson is taken per level.
            seen = lesson.level;
        }
        Assert.Equal(expected, shown);
    }
}
