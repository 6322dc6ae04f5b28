/*
 * Keeps one interval per place where an interstitial may come. FromConfig fills a new object from
 * the table, matching rows to fields by name, and Members carries the values through the save.
 * PlayerABTestInfo makes one from the table when it holds none, so values that came from a save
 * stand until InitWithConfig runs again.
 */
namespace BrickVolley;

/// <summary>How many chances for an interstitial are passed over between two, by place.</summary>
public sealed class IntAdInterval : ISaved
{
    public int main_fail_exit;
    public int main_fail_retry;
    public int main_pause_exit;
    public int main_pause_retry;
    public int main_success_exit;
    public int challenge_fail_exit;
    public int challenge_success_exit;
    public int challenge_fail_retry;
    public int challenge_pause_retry;
    public int challenge_pause_exit;
    public int one_shoot_fail;
    public int one_shoot_success;
    public int one_shoot_pause_exit;

    public static IntAdInterval FromConfig()
    {
        var interval = new IntAdInterval();
        interval.InitWithConfig();
        return interval;
    }

    /// <summary>
    /// Row by row, the scene text picks the public field of exactly that name: scene main_fail_exit
    /// with interval 2 sets main_fail_exit to 2. A scene without such a field throws, so a new row
    /// needs a field here too. Fields without a row keep their value, and without a table nothing
    /// changes.
    /// </summary>
    public void InitWithConfig()
    {
        foreach (var row in ConfigManager.Instance.Get<InterADSceneIntervalConfig>()?.list ?? [])
            typeof(IntAdInterval).GetField(row.scene)!.SetValue(this, row.interval);
    }

    /// <summary>
    /// A field's name is tied to the table, its string to the save.
    /// </summary>
    public void Members(SaveMembers members)
    {
        main_fail_exit = members.Of("main_fail_exit", main_fail_exit);
        main_fail_retry = members.Of("main_fail_retry", main_fail_retry);
        main_pause_exit = members.Of("main_pause_exit", main_pause_exit);
        main_pause_retry = members.Of("main_pause_retry", main_pause_retry);
        main_success_exit = members.Of("main_success_exit", main_success_exit);
        challenge_fail_exit = members.Of("challenge_fail_exit", challenge_fail_exit);
        challenge_success_exit = members.Of("challenge_success_exit", challenge_success_exit);
        challenge_fail_retry = members.Of("challenge_fail_retry", challenge_fail_retry);
        challenge_pause_retry = members.Of("challenge_pause_retry", challenge_pause_retry);
        challenge_pause_exit = members.Of("challenge_pause_exit", challenge_pause_exit);
        one_shoot_fail = members.Of("one_shoot_fail", one_shoot_fail);
        one_shoot_success = members.Of("one_shoot_success", one_shoot_success);
        one_shoot_pause_exit = members.Of("one_shoot_pause_exit", one_shoot_pause_exit);
    }
}
