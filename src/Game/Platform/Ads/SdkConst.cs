/*
 * Counts the chances for an interstitial per place, with the numbers themselves held in static
 * fields of GlobalValue. The table of counters is built once by reflection from the public
 * constants here, and reading, adding and clearing all go through it by the place's name.
 */
using System.Reflection;

namespace BrickVolley;

/// <summary>
/// The places where a battle may give way to an interstitial. Each has a counter of the same name in
/// <see cref="GlobalValue"/>: the chances it let pass since its last one.
/// </summary>
public static class SdkConst
{
    public const string main_fail_exit = nameof(main_fail_exit);
    public const string main_fail_retry = nameof(main_fail_retry);
    public const string main_pause_exit = nameof(main_pause_exit);
    public const string main_pause_retry = nameof(main_pause_retry);
    public const string main_success_exit = nameof(main_success_exit);
    public const string challenge_fail_exit = nameof(challenge_fail_exit);
    public const string challenge_success_exit = nameof(challenge_success_exit);
    public const string challenge_fail_retry = nameof(challenge_fail_retry);
    public const string challenge_pause_retry = nameof(challenge_pause_retry);
    public const string challenge_pause_exit = nameof(challenge_pause_exit);
    public const string one_shoot_fail = nameof(one_shoot_fail);
    public const string one_shoot_success = nameof(one_shoot_success);
    public const string one_shoot_pause_exit = nameof(one_shoot_pause_exit);

    /// <summary>
    /// GetFields returns public fields only, so this private table isn't among them, but any public
    /// constant added here becomes a place. It then needs a public static int of the same name in
    /// GlobalValue, or reading its count throws.
    /// </summary>
    static readonly Dictionary<string, FieldInfo> counters = typeof(SdkConst).GetFields()
        .ToDictionary(scene => scene.Name, scene => typeof(GlobalValue).GetField(scene.Name)!);

    public static IReadOnlyCollection<string> Scenes => counters.Keys;

    public static int GetIntervalByScene(string scene) =>
        counters.TryGetValue(scene, out var counter) ? (int)counter.GetValue(null)! : 0;

    /// <summary>
    /// For an unknown place the count reads as 0 and the write is dropped, so nothing happens.
    /// </summary>
    public static void AddIntervalByScene(string scene) => SetInterval(scene, GetIntervalByScene(scene) + 1);

    public static void ClearIntervalByScene(string scene) => SetInterval(scene, 0);

    static void SetInterval(string scene, int count) => counters.GetValueOrDefault(scene)?.SetValue(null, count);
}
