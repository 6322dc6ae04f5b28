/*
 * Lists the places for interstitials in the main, challenge and one-shot modes, each with its own
 * interval.
 */
using static BrickVolley.GlobalValue;

namespace BrickVolley;

/// <summary>A place where the game may show an interstitial.</summary>
/// <param name="interval">Chances that it lets pass between two of them.</param>
public sealed record InterADSceneIntervalVO(int id, string scene, int interval) : IConfigRow;

public sealed class InterADSceneIntervalConfig : BaseConfig<InterADSceneIntervalVO>
{
    /// <summary>
    /// The scene text is the name of the GlobalValue member, not its value, so renaming a member
    /// there changes the text in this table. The intervals are all 2 but are set row by row, so one
    /// place can be tuned alone.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        new(1, nameof(main_fail_exit), 2),
        new(2, nameof(main_fail_retry), 2),
        new(3, nameof(main_pause_exit), 2),
        new(4, nameof(main_pause_retry), 2),
        new(5, nameof(main_success_exit), 2),
        new(6, nameof(challenge_success_exit), 2),
        new(7, nameof(challenge_fail_exit), 2),
        new(8, nameof(challenge_fail_retry), 2),
        new(9, nameof(challenge_pause_retry), 2),
        new(10, nameof(challenge_pause_exit), 2),
        new(11, nameof(one_shoot_fail), 2),
        new(12, nameof(one_shoot_success), 2),
        new(13, nameof(one_shoot_pause_exit), 2),
    ]);
}
