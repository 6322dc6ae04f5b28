namespace BrickVolley;

/// <summary>Knows whose page opens: whoever shows it says so before.</summary>
[Controls(UIKey.UI_BallInfo)]
public sealed class BallInfoControl(string key) : IUIControl(key)
{
    public BallItemData BallData { get; private set; } = new();

    public void SetData(BallItemData data) =>
        BallData = new() { cfgdata = data.cfgdata, isNew = data.isNew, indexofMine = data.indexofMine };

    public override void Init() { }

    public override void Release() { }
}
