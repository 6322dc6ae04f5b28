namespace BrickVolley;

/// <summary>
/// What the player data tells and asks of the systems above it. Each connects itself at start-up; until then it
/// counts as not running.
/// </summary>
public static class PlayerLinks
{
    // Platform

    /// <summary>A user property of analytics has changed; its value is read from the player record.</summary>
    public static Action<string> ReportProperty = _ => { };

    /// <summary>A counter of the advertising milestones and its value.</summary>
    public static Action<string, int> ReportMilestone = (_, _) => { };

    public static Action<Dictionary<string, string>> SetPublicEventProperties = _ => { };

    /// <summary>Where from, how many diamonds, how many ever.</summary>
    public static Action<string, int, int> ReportCoins = (_, _, _) => { };

    /// <summary>Which prop, how many, where from; the counts held are reported with it.</summary>
    public static Action<string, int, string> ReportItem = (_, _, _) => { };

    /// <summary>A thing that is owned or not.</summary>
    public static Action<string> ReportResource = _ => { };

    public static Func<string> CountryCode = () => System.Globalization.RegionInfo.CurrentRegion.TwoLetterISORegionName;

    // Screens

    /// <summary>Opens the reward box: what, in which view, under which title.</summary>
    public static Action<List<int>, ERewardShowType, string> ShowRewards = (_, _, _) => { };

    // Live events

    /// <summary>Begins a new day of the daily challenge.</summary>
    public static Action CheckDailyActiveData = () => { };

    /// <summary>A rival enters the medal rank's room.</summary>
    public static Action AddMedalRobot = () => { };

    /// <summary>A battle is over: some rivals of the medal rank have played too.</summary>
    public static Action PlayMedalRivals = () => { };

    /// <summary>The clock can be trusted now: season pass and medal rank look what is due.</summary>
    public static Action CheckGoldPass = () => { };

    public static Action CheckMedalRankData = () => { };

    public static Action EndHalloweenWhenOver = () => { };

    /// <summary>The stars of the season pass's last step; nothing while there are no steps.</summary>
    public static Func<int?> LastPassStep = () => null;
}
