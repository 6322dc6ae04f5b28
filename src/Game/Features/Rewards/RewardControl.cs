namespace BrickVolley;

/// <summary>What the reward box shows, and how.</summary>
[Controls(UIKey.UI_Reward)]
public sealed class RewardControl(string key) : IUIControl(key)
{
    /// <summary>Pairs of a resource id and a count.</summary>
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

    public override void Init() { }

    public override void Release()
    {
        RewardList = null;
        title = "";
    }

    void Show(List<int> list, ERewardShowType type, string caption)
    {
        title = caption;
        SetRewardList(list, type, list[0]);
        UIManager.Ins.Show(mUIKey);
    }
}
