/*
 * Runs the page of the level road. Refresh takes the stops from LevelRewardControl, lays a RoadMap
 * through them, fills the list and scrolls to the next reward, while ShowPlayer sets the marker
 * and lets the gold run. The list calls UpdateClaimRewardItem for its cells, which reads
 * rewardsList and map, so both must be set before the list is shown. After a claim,
 * ShowGetSomething redraws the cells, moves on to the new next stop and starts the flight of
 * rewards.
 */
namespace BrickVolley;

/// <summary>The level road: a reward for every few levels, from the first landscape to the last.</summary>
[Page(UIKey.UI_LevelReward, address)]
public sealed partial class LevelRewardPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/LevelReward/LevelRewardPanel.prefab";

    /// <summary>The kinds of cells, by their place in the list's layouts.</summary>
    static readonly string[] kinds = [LevelRewardControl.Normal, LevelRewardControl.Theme, LevelRewardControl.End];

    /// <summary>How far the gold runs when the road opens.</summary>
    const float run = 1100;

    /// <summary>As it is shown: the road's end first.</summary>
    List<LevelRewardStruct> rewardsList = [];

    /// <summary>
    /// Built from the stops with the lowest level first, the reverse of rewardsList.
    /// </summary>
    RoadMap map = new([]);
    Tween? running;

    internal RoadLandscape Land = null!;

    public FlexibleScrollView Lrsv = null!;
    public Button btn_Close = null!;
    public GuideBubble Tip = null!;

    /// <summary>Where the player is.</summary>
    public Image Marker = null!;

    public Label txt_curLv = null!;

    public Animator topAni = null!;
    public RewardCounter Diamonds = null!;
    public RewardCounter Revives = null!;
    public StaminaCounter Stamina = null!;
    public RewardFlight Rewards = null!;

    /// <summary>
    /// Worked out anew at each call, so it moves on as soon as a claim raises the taken level. With
    /// no reward left it is the end stop, which is index 0 in rewardsList, the top of the road.
    /// </summary>
    LevelRewardStruct Next => Control<LevelRewardControl>().GetNextLevelReward(Player.AlreatyGetReardLevelNum);

    protected override void OnCreate()
    {
        CanvasAdapter();
        Diamonds.Owned = static () => Player.Diamond;
        // A stock below zero counts as 0.
        Revives.Owned = static () => Math.Max(0, Player.PropNums[(int)EPropType.Resurrection]);
        // What no counter shows goes up and away.
        Rewards.Elsewhere = () => topAni.Node.Position;
        btn_Close.Clicked = OnClickClose;
        Lrsv.Init(UpdateClaimRewardItem);
        Lrsv.m_ScrollRect.Scrolled += _ => HideTip();
    }

    /// <summary>
    /// Each handler added here is removed in OnDisable, so a closed page doesn't answer these
    /// events.
    /// </summary>
    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseRewardUI, ShowGetSomething);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.CLICKBACK, OnClickBack);
    }

    protected override void OnDisable()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseRewardUI, ShowGetSomething);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.CLICKBACK, OnClickBack);
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed)
            HideTip();
    }

    public override void Refresh()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicOut);
        rewardsList = [.. Control<LevelRewardControl>().reversLevelRewardList];
        map = new RoadMap(Control<LevelRewardControl>().levelRewardList);
        HideTip();
        Stamina.refreshSp();
        Diamonds.Refresh();
        Revives.Refresh();
        Land.Show(map);
        // Turns each stop's type into its place in kinds, which is also the index of its cell
        // layout.
        Lrsv.ShowList([.. rewardsList.Select(static stop => Array.IndexOf(kinds, stop.type))]);
        ShowPlayer();
        Lrsv.ToIndex(rewardsList.IndexOf(Next), 1);
    }

    /// <summary>Gold runs up the road to the marker.</summary>
    void ShowPlayer()
    {
        var height = map.HeightOfLevel(Player.CurrentLevelNum);
        Marker.Node.Active = height is not null;
        txt_curLv.Text = Player.CurrentLevelNum.ToString();
        // Without a height for the player's level the marker is hidden and the gold goes to the
        // end of the way.
        var end = height ?? map.WayEnd;
        Marker.RectNode.AnchoredPosition = map.PointAt(end);
        // For an end of 3000 the gold starts at 1900; for 800 it starts at 0, not below the road.
        Land.Walked = MathF.Max(0, end - run);
        // An older run would go on writing Walked against the new one.
        running?.Stop();
        running = Tween.Run(Land.Walked, end, 1, value => Land.Walked = value, this).After(0.5f);
    }

    void UpdateClaimRewardItem(Node cell, int index)
    {
        var stop = rewardsList[index];
        // The map counts from the bottom and the list from the top: of 12 stops, index 0 is the
        // map's 11 and index 11 its 0. A cell that is neither station nor ribbon is the trophy,
        // which needs no filling.
        if (cell.Get<LevelRewardItem>() is { } item)
            item.UpdateItem(stop, Next, map.SideOf(rewardsList.Count - 1 - index));
        else if (cell.Get<RoadRibbon>() is { } ribbon)
            ribbon.Show(stop.LevelNum);
        // Keeps the marker and the flying rewards in front of the cells, whichever cell was filled
        // last.
        Marker.Node.MoveToFront();
        Rewards.Node.MoveToFront();
    }

    void ShowGetSomething(EventArgsBase? args)
    {
        // The list comes first, so that the claimed station is already drawn as such when
        // LevelRewardItem shows its box once more and plays "open".
        Lrsv.UpdateList();
        Lrsv.ToIndex(rewardsList.IndexOf(Next), 0.5f);
        if (args is TEventArgs<List<int>> rewards)
            Rewards.ShowGetSomething(rewards.Data);
    }

    /// <param name="place">In the world.</param>
    internal void showTip(string words, Vector2 place)
    {
        Tip.Node.Active = true;
        Tip.Say(words, Rect.Around(Tip.Node.Parent!.ToLocal(place), new(100)));
    }

    void HideTip() => Tip.Node.Active = false;

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        OnClickBack();
    }

    /// <summary>
    /// Serves the back event as well as the close button; the default argument lets OnClickClose
    /// call it without one.
    /// </summary>
    void OnClickBack(EventArgsBase? args = null)
    {
        UIManager.Ins.Show(UIKey.UI_Main);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicIn);
    }
}
