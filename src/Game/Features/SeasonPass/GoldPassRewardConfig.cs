/*
 * Builds the table of season rewards from one list of 40 tiers, written once and repeated for
 * eight tracks. Ids run on without a gap, while the star counts start afresh with each track.
 * TiersOf computes a track's id range from the same list length that InitConfig uses, so the two
 * agree: track 2 has the ids 41 to 80.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A tier of the pass.</summary>
/// <param name="iunlock_starnum">Stars of the season that reach it.</param>
/// <param name="goldpass_reward">For those who bought the pass.</param>
public sealed record GoldPassRewardVO(int id, int iunlock_starnum, List<int> normal_reward, List<int> goldpass_reward) : IConfigRow;

/// <summary>The same track eight times over, with ids of its own each time, so that a season can follow another.</summary>
public sealed class GoldPassRewardConfig : BaseConfig<GoldPassRewardVO>
{
    const int Tracks = 8;
    /// <summary>
    /// Tier n, counted from 0, takes FirstStars + StarsBetween * n stars: 10 for the first, 30 for
    /// the second and 790 for the fortieth.
    /// </summary>
    const int FirstStars = 10;
    const int StarsBetween = 20;

    /// <summary>
    /// Each side is a resource id followed by its amount. The order of the rows decides both the id
    /// and the stars. Adding a row also moves the ids of all later tracks: with 41 rows, track 2
    /// would start at 42 instead of 41.
    /// </summary>
    static readonly (int[] free, int[] gold)[] Track =
    [
        ([EndlessPower, 30], [CommonBallChest, 1]),
        ([AimLine, 30], [PowerLimit, 1]),
        ([ReviveCard, 3], [EndlessPower, 60]),
        ([Diamond, 100], [Hammer, 2]),
        ([Hammer, 1], [BoxingGlove, 2]),
        ([EndlessPower, 30], [ReviveCard, 4]),
        ([ReviveCard, 3], [DoubleBall, 2]),
        ([BoxingGlove, 1], [EndlessPower, 60]),
        ([Diamond, 100], [Rocket, 2]),
        ([PowerLimit, 1], [GiftBox(4), 1]),

        ([EndlessPower, 30], [Diamond, 500]),
        ([ReviveCard, 3], [PowerLimit, 1]),
        ([DoubleBall, 1], [EndlessPower, 60]),
        ([Diamond, 500], [Hammer, 2]),
        ([Rocket, 1], [BoxingGlove, 2]),
        ([EndlessPower, 30], [ReviveCard, 4]),
        ([ReviveCard, 3], [DoubleBall, 2]),
        ([Hammer, 1], [EndlessPower, 60]),
        ([Diamond, 500], [Rocket, 2]),
        ([PowerLimit, 1], [RareBallChest, 1]),

        ([EndlessPower, 30], [Diamond, 500]),
        ([ReviveCard, 3], [PowerLimit, 1]),
        ([BoxingGlove, 1], [EndlessPower, 120]),
        ([Diamond, 500], [Hammer, 3]),
        ([DoubleBall, 1], [BoxingGlove, 3]),
        ([EndlessPower, 30], [ReviveCard, 6]),
        ([ReviveCard, 3], [DoubleBall, 3]),
        ([Rocket, 1], [EndlessPower, 120]),
        ([Diamond, 500], [Rocket, 3]),
        ([PowerLimit, 1], [GiftBox(7), 1]),

        ([EndlessPower, 30], [Diamond, 1000]),
        ([ReviveCard, 3], [PowerLimit, 1]),
        ([Hammer, 1], [EndlessPower, 120]),
        ([Diamond, 500], [Hammer, 3]),
        ([BoxingGlove, 1], [ReviveCard, 6]),
        ([EndlessPower, 30], [BoxingGlove, 3]),
        ([ReviveCard, 3], [DoubleBall, 3]),
        ([DoubleBall, 1], [EndlessPower, 120]),
        ([Diamond, 1200], [Rocket, 3]),
        ([RareBallChest, 1], [LegendaryBallChest, 1]),
    ];

    protected override void InitConfig()
    {
        // Runs over 8 * 40 = 320 rows. Index 41, for example, gives tier 1 of the second track,
        // with id 42 and 30 stars.
        for (var index = 0; index < Tracks * Track.Length; index++)
        {
            var tier = index % Track.Length;
            var (free, gold) = Track[tier];
            // The spreads make new lists for each row, so the rows of different tracks don't share
            // one.
            Add(new(index + 1, FirstStars + StarsBetween * tier, [.. free], [.. gold]));
        }
    }

    /// <summary>The first and the last tier id of a track; tracks count from 1.</summary>
    public static List<int> TiersOf(int track) => [(track - 1) * Track.Length + 1, track * Track.Length];
}
