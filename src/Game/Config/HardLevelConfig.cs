/*
 * Builds the list of hard levels from hand-picked numbers followed by two regular stretches.
 * InitConfig adds them in ascending order and numbers the rows from 1. DifficultLevelConfig
 * depends on that order: it skips the first row, level 14, and stops at the first level above
 * 2341.
 */
namespace BrickVolley;

/// <param name="hardLevelID">Number of the level.</param>
public sealed record HardLevelVO(int id, int hardLevelID) : IConfigRow;

/// <summary>The hard levels of the main road: they are marked, and pay double.</summary>
public sealed class HardLevelConfig : BaseConfig<HardLevelVO>
{
    static readonly int[] FirstLevels =
    [
        14, 18, 33, 52, 65, 76, 80, 87, 93, 96, 108, 112, 118, 119, 125, 129, 135, 143, 147, 148, 160, 162, 169, 170,
        174, 185, 193, 199, 212, 227, 230, 240, 243, 249, 263, 276, 293, 300, 305, 313, 321, 332, 342, 347, 357, 370,
        375, 380, 396, 407, 412, 426, 433, 441, 454, 467, 468, 477, 492, 496, 502, 513, 520, 532, 538, 552, 563, 564,
        569, 579, 591, 599, 603, 621, 626, 636, 641, 651, 658, 664, 669, 678, 679, 686, 698, 704, 716, 721, 729, 736,
        742, 748, 756, 757, 765, 771, 784, 790, 806, 807, 810, 822, 824, 832, 837, 845, 846, 856, 861, 871, 877, 888,
        897, 900, 903, 907, 918, 924, 929, 938, 947, 952, 961, 974, 983, 987, 997, 1001, 1010, 1021, 1034, 1038, 1048,
        1054, 1059, 1067, 1077, 1087, 1096, 1111, 1121, 1129, 1136, 1147, 1158, 1167, 1178, 1188, 1189, 1202, 1210,
        1217, 1222, 1229, 1239, 1244, 1251, 1256, 1267, 1275, 1284, 1295, 1303, 1318, 1328, 1334, 1345, 1359, 1365,
        1373, 1378, 1385, 1394, 1409, 1414, 1422, 1432, 1438, 1442, 1450, 1458,
    ];

    /// <summary>Behind them every eighth level is hard, in two stretches.</summary>
    static readonly (int from, int to)[] Stretches = [(1461, 2389), (2392, 2744)];

    /// <summary>
    /// One id counter runs through both loops, so the stretches continue the numbering of the
    /// picked levels.
    /// </summary>
    protected override void InitConfig()
    {
        var id = 0;
        foreach (var level in FirstLevels)
            Add(new(++id, level));
        // Both ends are hit exactly: 1461 + 116 × 8 = 2389 and 2392 + 44 × 8 = 2744. The second
        // stretch begins only 3 levels after the first ends, so a single loop with step 8 can't
        // cover both.
        foreach (var (from, to) in Stretches)
            for (var level = from; level <= to; level += 8)
                Add(new(++id, level));
    }
}
