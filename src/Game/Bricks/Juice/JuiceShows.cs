using static BrickVolley.BrickShow;
using static BrickVolley.Engine.Frames;

namespace BrickVolley;

/// <summary>The last fruit fills a bottle, which sends off what it holds.</summary>
static class JuiceShows
{
    const float length = 4.1f, leaves = 0.1f, lands = Hit + 0.6f, opens = lands + 0.4f, empties = opens + 0.5f, breaks = 3.1f, returns = 3.5f;

    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_OrangeJuice", static () => Build("bottle_2x2", "bottle_juice", JuiceBottle.WideJuice, JuiceBottle.WideSlots, JuiceBottle.WideZoom,
            "orange", "#FF9A1F", static _ => "orange")),
        BrickPlay.Own("show_bottle", static () => Build("multi_bottle_2x2", "bottle_juice_mixed", JuiceBottle.MixedJuice, JuiceBottle.MixedSlots, JuiceBottle.MixedZoom,
            "kiwi", "#8CCB3A", static slot => JuiceBottle.Fruits[slot])),
    ];

    static Node Build(string glass, string juice, Vector2 size, Vector2[] slots, float zoom, string fruit, string colour, Func<int, string> contentOf)
    {
        var play = new Animation("play", length);
        var stage = Stage(play, [(1, 0), (2, 0), (0, 1), (1, 1), (2, 1)]);
        var place = (Place(-2, 0) + Place(-1, 1)) / 2;
        var scale = Cell / 80;
        var bottle = new RectNode("Bottle", 160, 160);
        (bottle.AnchoredPosition, bottle.Zoom) = (place, scale);
        play.Zoom("Bottle", Ease.OutQuad, (0, scale), (breaks, scale), (breaks + 0.15f, 0), (returns, 0), (returns + 0.3f, scale));

        var liquid = Kit.Plate("Bricks/" + juice, size.X, size.Y).Named("Juice");
        (liquid.RectNode.Pivot, liquid.RectNode.AnchoredPosition) = (new(0.5f, 0), new(0, -70));
        var last = slots.Length - 1;
        play.Scale("Bottle/Juice", Ease.InOutQuad, (0, new(1, last / (last + 1f))), (lands, new(1, last / (last + 1f))), (lands + 0.3f, Vector2.One), (empties, Vector2.One), (breaks, new(1, 0)),
            (breaks + 0.2f, new(1, 0)), (breaks + 0.21f, new(1, last / (last + 1f))));
        bottle.With(Part("Glass", $"Bricks/{glass}_glass", 160, default), liquid);
        var counter = (new Vector2(265, 170) - place) / scale;
        foreach (var (i, at) in slots.Index())
        {
            var (name, off) = ("Bottle/Slot" + i, empties + leaves * i);
            bottle.With(Part("Slot" + i, "Bricks/bottle_slot_" + contentOf(i), 32 * zoom, at));
            (float, float)[] full = i < last ? [(0, 1)] : [(0, 0), (lands, 0), (lands + 0.15f, 1.25f), (lands + 0.3f, 1)];
            play.Zoom(name, Ease.OutQuad, [.. full, (off + 0.4f, 1), (off + 0.5f, 0), (breaks + 0.3f, 0), (breaks + 0.31f, i < last ? 1 : 0)])
                .Shift(name, Ease.InOutQuad, (0, default), (off, default), (off + 0.5f, counter - at), (breaks + 0.3f, counter - at), (breaks + 0.31f, default));
        }
        bottle.With(Part("Lid", $"Bricks/{glass}_lid", 160, default));
        play.Shift("Bottle/Lid", Ease.OutQuad, (0, default), (opens, default), (opens + 0.6f, new(40, 120)), (breaks + 0.2f, new(40, 120)), (breaks + 0.21f, default))
            .Turn("Bottle/Lid", Ease.Linear, (0, 0), (opens, 0), (opens + 0.6f, -50), (breaks + 0.2f, -50), (breaks + 0.21f, 0))
            .Fade("Bottle/Lid", Ease.Linear, (0, 1), (opens + 0.3f, 1), (opens + 0.6f, 0), (breaks + 0.2f, 0), (breaks + 0.21f, 1));

        var drop = Part("Drop", "Sparks/drop", 46, Place(0, 0));
        drop.Need<Image>().Color = Color.Hex(colour);
        var goal = place + slots[last] * scale - Place(0, 0);
        play.Zoom("Fruit", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.08f, 1.2f), (Hit + 0.16f, 0), (returns, 0), (returns + 0.3f, 1))
            .Zoom("Drop", Ease.OutQuad, (0, 0), (Hit + 0.05f, 0), (Hit + 0.2f, 1), (lands, 1), (lands + 0.05f, 0))
            .Shift("Drop", Ease.Linear, (0, default), (Hit + 0.1f, default), (Hit + 0.3f, goal * 0.4f + new Vector2(0, 70)), (Hit + 0.45f, goal * 0.7f + new Vector2(0, 60)), (lands, goal));
        return stage.With(bottle, Part("Fruit", "Bricks/" + fruit, Cell, Place(0, 0)), drop, Ball(play, Place(0, 0) - new Vector2(0, 66)), Flash(play));
    }
}
