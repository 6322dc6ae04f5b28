namespace BrickVolley;

[Controls(UIKey.UI_RaceRank)]
public sealed class RaceRankControl(string key) : IUIControl(key)
{
    /// <summary>For rivals who have none yet.</summary>
    string[]? names;

    /// <summary>Where everybody was when the player last looked, counted from 0.</summary>
    readonly Dictionary<(string Name, bool IsMe), int> lastPlaces = [];

    /// <summary>The place found last, counted from 1; 0 before the first look.</summary>
    public int myRank { get; private set; }

    /// <summary>All five, best first.</summary>
    public List<Robot> robots { get; private set; } = [];

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    public override void Init()
    {
        // Showing it again while it is open ends here too.
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.DATA_RACE_ROBOT_REFRESH, OnRivalsHavePlayed);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.DATA_RACE_ROBOT_REFRESH, OnRivalsHavePlayed);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_OPEN_RACEBOX);
    }

    public override void Release()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.DATA_RACE_ROBOT_REFRESH, OnRivalsHavePlayed);
        names = null;
    }

    void OnRivalsHavePlayed(EventArgsBase? args) => GetMyRank();

    public int GetMyRank()
    {
        GetRankList();
        return myRank;
    }

    public List<Robot> GetRankList()
    {
        for (var k = 0; k < Settings.Robots.Length; k++)
            Settings.Robots[k] ??= new Robot { name = (names ??= UserNameData.GetRobotNames())[k] };
        var me = new Robot { name = PlayerInfoManager.instance.CurPlayerInfo.Name, starnum = Settings.RaceStar, isme = true };
        robots = [.. Settings.Robots.OfType<Robot>().Append(me)
            .OrderByDescending(static racer => racer.starnum).ThenBy(static racer => racer.name, StringComparer.CurrentCulture)];
        myRank = robots.IndexOf(me) + 1;
        return robots;
    }

    /// <summary>The player has seen the race as it is now.</summary>
    public void Remember()
    {
        lastPlaces.Clear();
        for (var place = 0; place < robots.Count; place++)
            lastPlaces[(robots[place].name, robots[place].isme)] = place;
    }

    public int? LastPlaceOf(Robot racer) => lastPlaces.TryGetValue((racer.name, racer.isme), out var place) ? place : null;
}
