/*
 * Draws the cactus card of the events page and fills it from the event's row and Window.Score.
 * Build has to run first, because ShowProgress writes to the slider, label and gift that it makes
 * and looks up the node named "Plant". The plant holds one picture for each size, and Grow
 * switches between them.
 */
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

    /// <summary>A seedling, until the card shows another size.</summary>
    protected internal override RectNode BuildPicture(float height)
    {
        var plant = new RectNode("Plant", 440, 720, new Animator(new Animation("sway", 3.6f)
            .Turn("", Ease.InOutSine, (0, 0), (0.9f, 1.6f), (2.7f, -1.6f), (3.6f, 0)).Loop())) { Pivot = new(0.5f, 0.29f) };
        // Goes in order of size, so child i shows size i + 1. Grow relies on that, and a child
        // added ahead of these would shift the sizes.
        for (var size = 1; size <= 4; size++)
            plant.With(Picture("Events/cactus_plant_" + size));
        Grow(plant, 1);
        return Frame(height * 0.7f, height, new RectNode("Cactus", 440, 720) { Pivot = new(0.5f, 0.03f), Zoom = height / 620 }
            .With(plant.At(Align.Center), Picture("Events/cactus_pot"), Picture("Events/cactus_eyes").At(Align.Center, 0, -252)).At(Align.Lower));
    }

    static void Grow(Node plant, int size)
    {
        // Size 3 leaves just index 2 active. A size outside 1 to 4 would leave no picture at all.
        for (var i = 0; i < plant.ChildCount; i++)
            plant[i].Active = i + 1 == size;
    }

    protected override void ShowProgress()
    {
        var row = DataHelper.GetEventsVO(Sign)!;
        // One less than the targets reached, but at least 1: with none, one or two reached the
        // size is 1, with three it is 2.
        Grow(Scene[0].Child("Plant")!, Math.Max(1, row.giftTargets.Count(target => target <= Window.Score) - 1));
        // Gives -1 once no target lies above the score. The gift then hides and the last target
        // stands in: a score of 12 with a last target of 10 reads 10/10 on a full bar.
        var next = row.giftTargets.FindIndex(target => Window.Score < target);
        Gift.Node.Active = next >= 0;
        var target = next >= 0 ? row.giftTargets[next] : row.giftTargets[^1];
        sld_next.Value = Math.Min(1, (float)Window.Score / target);
        txt_next.Text = $"{Math.Min(Window.Score, target)}/{target}";
        // Each target has two entries in rewardIds, with the id first, so the target at index 2
        // reads entry 4.
        if (next >= 0)
            Gift.RefreshUI(DataHelper.GetResVO(row.rewardIds[2 * next]));
    }

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_CactusBox);
}
