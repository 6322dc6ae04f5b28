using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Below the header of both survival maps: the way to the other one, once the rabbit's road is open.</summary>
public sealed class OtherMap : Component
{
    public Button btn_go = null!;

    /// <summary>Of the page that it leads to.</summary>
    public string Page = "";

    /// <param name="friend">Who waits there.</param>
    internal static OtherMap Build(string page, Image friend)
    {
        var way = new OtherMap { Page = page, btn_go = SmallButton(Tone.Blue, friend, 168, 168) };
        return new RectNode("OtherMap", 168, 168, way).With(way.btn_go.At(Align.Center)).Need<OtherMap>();
    }

    protected override void OnCreate() => btn_go.Clicked = () =>
    {
        GameSoundManager.instance.playSound("button");
        UIManager.Ins.Show(Page);
    };

    internal void Refresh() => Node.Active = PlayerInfoManager.instance.CurPlayerInfo.HasRabbitRoad;
}
