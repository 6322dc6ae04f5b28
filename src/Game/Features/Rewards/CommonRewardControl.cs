namespace BrickVolley;

/// <summary>A list of rewards under a title of one's own.</summary>
[Controls(UIKey.UI_CommonReward)]
public sealed class CommonRewardControl(string key) : IUIControl(key)
{
    /// <summary>Pairs of a resource id and a count.</summary>
    public List<int> rewards { get; private set; } = [];

    public string title { get; private set; } = "";

    public void SetRewards(IEnumerable<int> list) => rewards = [.. list];

    public void SetTitle(string text) => title = text;

    public override void Init() { }

    public override void Release() => rewards = [];
}
