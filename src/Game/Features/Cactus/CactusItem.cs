using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The cactus on the events page, as large as it is by now, and the way to its next gift.</summary>
public sealed class CactusItem : EventItem
{
    public Slider sld_next = null!;
    public Label txt_next = null!;
    public OneShotBoxOfGift Gift = null!;

    public override E_EventSign Sign => E_EventSign.Cactus;

    protected override Color Edge => Color.Hex("#9A4F1E");

    protected internal override RectNode Build()
    {
        sld_next = Progress(Tone.Green, 420, 58);
        txt_next = Text(42, 300);
        Gift = OneShotBoxOfGift.Build(UIKey.UI_Events, 96);
        return Card("event_cactus", 288, BuildPicture(290).At(Align.Center, 328, 26),
            Heading(620).At(Align.UpperLeft, 44, -14),
            State(620, 84, Frame(520, 84, sld_next.With(txt_next.At(Align.Center, 0, 2)).At(Align.Left), Gift.At(Align.Left, 380, 8))).At(Align.UpperLeft, 44, -102),
            Clock().At(Align.UpperLeft, 60, -200));
    }

    protected internal override RectNode BuildPicture(float height)
    {
        var cactus = Picture("Events/cactus_4", height).RectNode;
        cactus.Pivot = new(0.5f, 0);
        cactus.Add(new Animator(new Animation("sway", 3.6f).Turn("", Ease.InOutSine, (0, -2), (1.8f, 2), (3.6f, -2)).Loop()));
        return Frame(cactus.Width, height, cactus.At(Align.Lower));
    }

    protected override void ShowProgress()
    {
        var row = DataHelper.GetEventsVO(Sign)!;
        var next = row.giftTargets.FindIndex(target => Window.Score < target);
        Gift.Node.Active = next >= 0;
        var target = next >= 0 ? row.giftTargets[next] : row.giftTargets[^1];
        sld_next.Value = Math.Min(1, (float)Window.Score / target);
        txt_next.Text = $"{Math.Min(Window.Score, target)}/{target}";
        if (next >= 0)
            Gift.RefreshUI(DataHelper.GetResVO(row.rewardIds[2 * next]));
    }

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_CactusBox);
}
