namespace BrickVolley;

/// <summary>What the box that sells a used-up prop offers; set by whoever opens it.</summary>
[Controls(UIKey.UI_BuyProp)]
public sealed class BuyPropControl(string key) : IUIControl(key)
{
    public ResVO? mData { get; private set; }

    public int Cost { get; private set; }

    public int Num { get; private set; }

    public void setData(int id, int num, int cost) => (mData, Num, Cost) = (DataHelper.GetResVO(id), num, cost);

    public override void Init() { }

    public override void Release() => mData = null;
}
