/*
 * Runs typed commands on the player's data. Run looks for entries of the table whose words are in
 * the text, takes the rest of the text as their number and calls them. Each entry changes the
 * player, the settings or the clock's offset, saves through SavePlayer or SaveSettings where there
 * is something to keep, and returns a line on the new state or null.
 */
using System.Globalization;

namespace BrickVolley;

/// <summary>Words that change the player's data, such as "add star 5", so that makers get to what they want to try.</summary>
static class TestCommands
{
    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    /// <summary>Each does something with its number, and says how things stand then.</summary>
    static readonly (string Words, Func<int, string?> Do)[] all =
    [
        ("add star", static n =>
        {
            Manager.AddStar(n);
            // No won level lets them fly into the pass.
            Manager.GetStarNum = 0;
            return SavePlayer("当前星星数：" + Player.star);
        }),
        ("set star", static n =>
        {
            Player.star = n;
            return SavePlayer("当前星星数：" + Player.star);
        }),
        ("set gold", static n =>
        {
            // AddDiamond takes a difference: with 30 diamonds, "set gold 100" adds 70, and "set
            // gold 10" adds -20.
            Manager.AddDiamond(n - Player.Diamond);
            return SavePlayer("当前金币数：" + Player.Diamond);
        }),
        ("add pig", static n =>
        {
            Player.PigBankDiamond += n;
            return SavePlayer("当前小猪存钱罐金币数：" + Player.PigBankDiamond);
        }),
        ("add race", static n =>
        {
            Settings.RaceStar += n;
            return SaveSettings("当前赛车排行星星数：" + Settings.RaceStar);
        }),
        ("add medal", static n =>
        {
            Settings.MedalScore += n;
            return SaveSettings("当前奖牌排行分数：" + Settings.MedalScore);
        }),
        ("add time", static n =>
        {
            GameHelper.ServerTimeOffset += n;
            (UIManager.Ins.GetUIControl(UIKey.UI_ClaimRewardA) as ClaimRewardControlA)?.CheckGoldPass();
            // Has to follow the change of the offset, so that a day skipped by it can count as a
            // new one.
            Manager.CheckTodayFirstLogin();
            return "当前本地时间：" + LocalTime;
        }),
        ("add halloween", static n =>
        {
            // Without Halloween data there is nothing to add to, and the number is ignored.
            if (Settings.halloweenPlayerData is { } collection)
                collection.tokenCount += n;
            return SaveSettings(null);
        }),
    ];

    /// <summary>
    /// The invariant culture keeps "/" and ":" as written; others would put in their own
    /// separators.
    /// </summary>
    public static string LocalTime => GameHelper.GetNowLocalDateTime().ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <returns>How things stand, or null if that hasn't changed.</returns>
    public static string? Run(string text)
    {
        // The table's words are in lower case and Contains heeds case, so "Add Star 5" would
        // otherwise not be found.
        text = text.ToLowerInvariant();
        string? status = null;
        foreach (var (words, act) in all.Where(command => text.Contains(command.Words)))
        {
            // "add star 5" leaves "5", and "add star -5" works too. Two commands in one text leave
            // words beside the number, so parsing fails and neither runs.
            if (!int.TryParse(text.Replace(words, "").Trim(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
                break;
            status = act(number) ?? status;
        }
        return status;
    }

    static string SavePlayer(string status)
    {
        Manager.SaveDataToDisk(0.1f);
        return status;
    }

    static string? SaveSettings(string? status)
    {
        Manager.SaveSettingDataToDisk();
        return status;
    }
}
