using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands above the shop's diamond packs, and says so if whoever buys one gets rid of ads too.</summary>
public sealed class DiamondTitle : Component
{
    const string key = "DiamondsTitle";

    public Node obj_removeAllAds = null!;

    [Template($"Assets/Prefabs/UI/Shop/{key}.prefab")]
    static Node Build()
    {
        var title = new DiamondTitle { obj_removeAllAds = Row(8, Picture("Ui/icon_no_ads", 70), Words("ui_shop_no_ads", 44, 260, Tone.Red.Letters).Hugging()) };
        return new RectNode(key, 992, 120, title, new PoolAble { ObjTypeInPool = key }).With(
            Row(36, Words("ui_shop_category_diamond2", 72, 560, Tone.Blue.Letters, upper: true).Hugging(), title.obj_removeAllAds).At(Align.Center));
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Data_RemoveAds, Refresh);
        Refresh();
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Data_RemoveAds, Refresh);

    void Refresh(EventArgsBase? args = null) =>
        obj_removeAllAds.Active = !PlayerInfoManager.instance.CurPlayerInfo.CloseAds && GameHelper.IsBuyCoinNoAds();
}
