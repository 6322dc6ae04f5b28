namespace BrickVolley;

/// <summary>What the boxes of all packs report: from where they were opened, and whether the player asked for them.</summary>
public abstract class PackControl(string key) : IUIControl(key)
{
    public string from { get; private set; } = "";

    public string popType { get; private set; } = "";

    /// <summary>Just before the box is opened.</summary>
    public void SetAnalyticData(string from, string popType) => (this.from, this.popType) = (from, popType);

    public override void Init() { }

    public override void Release() => SetAnalyticData("", "");
}
