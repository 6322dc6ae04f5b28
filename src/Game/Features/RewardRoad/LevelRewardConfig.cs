/*
 * Keeps the rewards of the level road as a fixed table, eleven zones of ten stops, and turns it
 * into config rows. InitConfig hands the zones to LevelRewardAsset.AlongTheRoad, which numbers the
 * stops, finds a picture key for each and calls back once per stop, and the callback adds the row.
 * LevelRewardControl reads the rows, leaves out those above the game's highest level and sets the
 * landscapes between them. Levels must keep rising from stop to stop, because the control takes
 * the first match in table order as the next reward.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A milestone of the level road.</summary>
/// <param name="levelNumber">The level to reach for it.</param>
/// <param name="imgSourceName">Picture key, see <see cref="LevelRewardAsset"/>.</param>
public sealed record LevelRewardVO(int id, int levelNumber, List<int> items, string imgSourceName) : IConfigRow;

/// <summary>
/// A stop's place in the arrays decides its id and its picture, so a stop put in the middle shifts
/// the ids of those after it. Pictures repeat after four: level 50, the fifth stop of the first
/// zone, gets Scene1_01 again, as level 10 does. LevelRewardAsset loads pictures for 11 zones, so a
/// twelfth zone needs that count raised too.
/// </summary>
public sealed class LevelRewardConfig : BaseConfig<LevelRewardVO>
{
    /// <summary>The milestones zone by zone: level, resource, count.</summary>
    static readonly (int, int, int)[][] Zones =
    [
        [
            (10, Diamond, 20), (20, Hammer, 1), (30, BoxingGlove, 1), (40, Diamond, 30), (50, DoubleBall, 1),
            (60, Rocket, 1), (70, Diamond, 50), (80, Hammer, 1), (90, ReviveCard, 1), (100, Diamond, 70),
        ],
        [
            (115, Diamond, 50), (130, BoxingGlove, 1), (145, DoubleBall, 1), (160, Diamond, 70), (175, Rocket, 1),
            (190, ReviveCard, 1), (205, Diamond, 100), (220, Hammer, 1), (235, BoxingGlove, 1), (250, DoubleBall, 1),
        ],
        [
            (265, Diamond, 50), (280, BoxingGlove, 1), (295, DoubleBall, 1), (310, Diamond, 70), (325, Rocket, 1),
            (340, ReviveCard, 1), (355, Diamond, 100), (370, Hammer, 1), (385, BoxingGlove, 1), (400, BoxingGlove, 1),
        ],
        [
            (415, Diamond, 50), (435, BoxingGlove, 1), (455, DoubleBall, 1), (475, Diamond, 70), (495, Rocket, 1),
            (515, ReviveCard, 1), (535, Diamond, 100), (555, Hammer, 1), (575, BoxingGlove, 1), (595, Diamond, 100),
        ],
        [
            (615, Diamond, 50), (635, BoxingGlove, 1), (655, DoubleBall, 1), (675, Diamond, 70), (695, Rocket, 1),
            (715, ReviveCard, 1), (735, Diamond, 100), (755, Hammer, 1), (775, BoxingGlove, 1), (795, Diamond, 100),
        ],
        [
            (815, Diamond, 50), (840, BoxingGlove, 1), (865, DoubleBall, 1), (890, Diamond, 70), (915, Rocket, 1),
            (940, ReviveCard, 1), (965, Diamond, 100), (990, Hammer, 1), (1015, BoxingGlove, 1), (1040, Diamond, 100),
        ],
        [
            (1065, Diamond, 70), (1090, Rocket, 1), (1115, ReviveCard, 1), (1140, Diamond, 100), (1165, Hammer, 1),
            (1190, BoxingGlove, 1), (1215, BoxingGlove, 1), (1240, Diamond, 100), (1265, BoxingGlove, 1), (1290, Diamond, 100),
        ],
        [
            (1315, DoubleBall, 1), (1345, Diamond, 100), (1375, Rocket, 1), (1405, ReviveCard, 1), (1435, Diamond, 100),
            (1465, Hammer, 1), (1495, BoxingGlove, 1), (1525, Diamond, 100), (1555, BoxingGlove, 1), (1585, ReviveCard, 1),
        ],
        [
            (1615, Diamond, 70), (1645, Rocket, 1), (1675, ReviveCard, 1), (1705, Diamond, 100), (1735, Hammer, 1),
            (1765, BoxingGlove, 1), (1795, BoxingGlove, 1), (1825, Diamond, 100), (1855, BoxingGlove, 1), (1885, Rocket, 1),
        ],
        [
            (1915, Diamond, 70), (1960, Rocket, 1), (2005, ReviveCard, 1), (2050, Diamond, 100), (2095, Hammer, 1),
            (2140, BoxingGlove, 1), (2185, BoxingGlove, 1), (2230, Diamond, 100), (2275, BoxingGlove, 1), (2320, Rocket, 1),
        ],
        [
            (2365, Diamond, 70), (2410, Rocket, 1), (2455, ReviveCard, 1), (2500, Diamond, 100), (2545, Hammer, 1),
            (2590, BoxingGlove, 1), (2635, BoxingGlove, 1), (2680, Diamond, 100), (2695, BoxingGlove, 1), (2740, Rocket, 1),
        ],
    ];

    /// <summary>
    /// Ids run on across the zones: level 100 is row 10, and level 115 is row 11 with the key
    /// Scene2_01. The items of a row are one pair, resource then count, which is the order
    /// LevelRewardItem reads them in.
    /// </summary>
    protected override void InitConfig() =>
        LevelRewardAsset.AlongTheRoad(Zones, (id, level, items, picture) => Add(new(id, level, items, picture)));
}
