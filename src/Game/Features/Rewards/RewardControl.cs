namespace BrickVolley;

/// <summary>What the reward box shows, and how.</summary>
[Controls(UIKey.UI_Reward)]
public sealed class RewardControl(string key) : IUIControl(key)
{
    /// <summary>Rewards that came while another one was shown.</summary>
    readonly Queue<(List<int> List, ERewardShowType Type, string Title)> waiting = [];

    /// <summary>Pairs of a resource id and a count; null while the box is closed.</summary>
    public List<int>? RewardList { get; private set; }

    public ERewardShowType ShowType { get; set; }

    /// <summary>Of the views that have one.</summary>
    public string title { get; set; } = "";

    public int GiftBoxId { get; private set; }

    public int EasterId { get; private set; }

    /// <summary>Shows what was granted just now.</summary>
    public static void Open(List<int> list, ERewardShowType type, string title)
    {
        if (UIManager.Ins.GetUIControl(UIKey.UI_Reward) is RewardControl control)
            control.Show(list, type, title);
        else
            Log.Error("The reward was granted before the screens were there to show it");
    }

    public void SetRewardList(List<int> list, ERewardShowType type, int id = 0)
    {
        RewardList = [.. list];
        ShowType = type;
        if (type is ERewardShowType.Gift or ERewardShowType.Box)
            GiftBoxId = id;
        else if (type == ERewardShowType.Easter)
            EasterId = id;
    }

    /// <summary>How much of a thing is granted but not shown yet, since it waits behind the reward that is shown.</summary>
    public int WaitingOf(int resource) => waiting.Sum(reward =>
        reward.List.Chunk(2).Sum(pair => pair[0] == resource ? pair[1] : 0));

    public override void Init() { }

    public override void Release()
    {
        RewardList = null;
        title = "";
        // Later, since whoever hears that this one has closed may go on with its own.
        if (waiting.Count > 0)
            TaskletController.DelayDoAction(0, ShowNext);
    }

    void ShowNext()
    {
        if (RewardList is null && waiting.TryDequeue(out var next))
            Show(next.List, next.Type, next.Title);
    }

    void Show(List<int> list, ERewardShowType type, string caption)
    {
        if (RewardList is not null)
        {
            waiting.Enqueue((list, type, caption));
            return;
        }
        title = caption;
        SetRewardList(list, type, list[0]);
        if (!UIManager.Ins.Show(mUIKey))
            Release();
    }
}
