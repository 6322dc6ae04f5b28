/*
 * Keeps a table of milestones, grouped by zone, and turns it into rows when the table is set up.
 * InitConfig hands the whole of Zones to LevelRewardAsset.AlongTheRoad, which calls back with the
 * values of a row, and each call adds one SubMapVO. Levels rise within a zone and from one zone to
 * the next, so a new milestone belongs between its neighbours.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A milestone of the old level road.</summary>
public sealed record SubMapVO(int id, int levelId, List<int> items, string subMap) : IConfigRow;

/// <summary>Not registered: <see cref="LevelRewardConfig"/> has taken its place.</summary>
public sealed class SubMapConfig : BaseConfig<SubMapVO>
{
    /// <summary>The milestones zone by zone: level, resource, count.</summary>
    static readonly (int, int, int)[][] Zones =
    [
        [
            (10, Diamond, 20), (20, Hammer, 1), (30, BoxingGlove, 1), (40, Diamond, 30), (50, DoubleBall, 1),
            (60, Rocket, 1), (70, Diamond, 50), (80, Hammer, 1), (90, ReviveCard, 1),
        ],
        [
            (115, Diamond, 50), (130, BoxingGlove, 1), (145, DoubleBall, 1), (160, Diamond, 70), (175, Rocket, 1),
            (190, ReviveCard, 1), (205, Diamond, 100), (220, Hammer, 1), (235, BoxingGlove, 1),
        ],
        [
            (265, Diamond, 50), (280, DoubleBall, 1), (295, Rocket, 1), (310, Diamond, 70), (325, ReviveCard, 1),
            (340, Hammer, 1), (355, Diamond, 100), (370, DoubleBall, 1), (385, Rocket, 1),
        ],
        [
            (450, Diamond, 50), (500, Hammer, 1), (550, Diamond, 50), (600, BoxingGlove, 1), (650, Diamond, 100),
            (700, Hammer, 1), (750, Diamond, 100), (800, ReviveCard, 1),
        ],
        [
            (900, Diamond, 50), (950, DoubleBall, 1), (1000, Diamond, 50), (1050, Rocket, 1), (1100, Diamond, 100),
            (1150, Hammer, 1), (1200, Diamond, 100), (1250, ReviveCard, 1),
        ],
        [
            (1350, Diamond, 50), (1400, Hammer, 1), (1450, Diamond, 50), (1500, DoubleBall, 1), (1550, Diamond, 100),
            (1600, BoxingGlove, 1), (1650, Diamond, 100), (1700, ReviveCard, 1),
        ],
        [
            (1800, Diamond, 50), (1850, BoxingGlove, 1), (1900, Diamond, 50), (1950, DoubleBall, 1), (2000, Diamond, 100),
            (2050, BoxingGlove, 1), (2100, Diamond, 100), (2150, ReviveCard, 1), (2200, Diamond, 100), (2250, Hammer, 1),
            (2300, Diamond, 100), (2350, Rocket, 1),
        ],
    ];

    /// <summary>
    /// Zones holds only level, resource and count. The id and the picture of a row come from
    /// AlongTheRoad, so a change there changes these rows too. The lambda adds what it is given,
    /// unchanged and in the order of the calls.
    /// </summary>
    protected override void InitConfig() =>
        LevelRewardAsset.AlongTheRoad(Zones, (id, level, items, picture) => Add(new(id, level, items, picture)));
}
