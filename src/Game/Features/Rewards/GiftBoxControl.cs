namespace BrickVolley;

/// <summary>The box that shows what a gift holds, and opens it once it is earned.</summary>
[Controls(UIKey.UI_GiftBox)]
public sealed class GiftBoxControl(string key) : IUIControl(key)
{
    public ResVO? GiftCfg { get; private set; }

    /// <summary>How many steps are missing; none, and the gift can be taken.</summary>
    public int Needlv { get; private set; }

    /// <summary>Tells what is missing.</summary>
    public bool ShowCanGetInfo { get; private set; }

    /// <summary>Before the box is shown.</summary>
    public void SetData(ResVO data, int needlv, bool showCanGetInfo) => (GiftCfg, Needlv, ShowCanGetInfo) = (data, needlv, showCanGetInfo);

    public override void Init() { }

    public override void Release() { }
}
