namespace BrickVolley;

/// <summary>Nothing to see: keeps the player's hands off while rewards fly.</summary>
[Box(UIKey.UI_MaskPlayerOperate, address, ShowMask = false)]
public sealed class MaskPlayerOperatePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Public/MaskPlayerOperatePanel.prefab";

    public override void Refresh() { }

    protected override void OnCreate() { }

    [Template(address)]
    static Node Build() => Kit.Cover(new MaskPlayerOperatePanel(), BoxOrder.Waiting, new RectNode("Hands off", new TouchArea()).Filling());
}
