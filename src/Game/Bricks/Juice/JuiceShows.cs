/*
 * Composes two animated shows in which a fruit bursts, its drop fills a bottle's last slot, the
 * lid flies off and the contents leave for the counter. Build makes the fruit and the drop, Bottle
 * the glass, liquid and lid, and Slot each content. All of them add tracks to one Animation, which
 * finds nodes by path, so node names and paths must change together. What is visible ends as it
 * began.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>The last fruit fills a bottle, which sends off what it holds.</summary>
static class JuiceShows
{
    /// <summary>
    /// Each time hangs on the one before. The liquid has risen by lands + 0.3, so the lid only
    /// opens after that.
    /// </summary>
    const float lands = Hit + 0.6f, opens = lands + 0.4f, empties = opens + 0.5f;
    /// <summary>
    /// The bottle is invisible from 3.25 to 3.5. Liquid, lid and slots jump back to their first
    /// state between 3.3 and 3.41, where nobody sees it.
    /// </summary>
    const float breaks = 3.1f, refills = breaks + 0.2f, returns = 3.5f, length = 4.1f;
    /// <summary>
    /// The bottle is built 160 wide for two cells, thus 80 to a cell, and then zoomed to the show's
    /// cells.
    /// </summary>
    const float scale = Cell / 80;

    /// <summary>Where its juice would be counted.</summary>
    static readonly Vector2 counter = new(265, 170);

    /// <summary>
    /// Halfway between two diagonal cells, which is the middle of the two by two cells that the
    /// bottle covers.
    /// </summary>
    static readonly Vector2 place = (Place(-2, 0) + Place(-1, 1)) / 2;

    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_OrangeJuice", static () =>
            Build("orange", "#FF9A1F", "bottle_2x2", "bottle_juice", BottleInside.Large, [.. BottleInside.Large.Slots.Select(static _ => "orange")])),
        BrickPlay.Own("show_bottle", static () =>
            Build("kiwi", "#8CCB3A", "multi_bottle_2x2", "bottle_juice_mixed", BottleInside.Mixed, JuiceBottle.Fruits)),
    ];

    /// <summary>
    /// The last of the contents must be the fruit's own juice, as it is the one that arrives.
    /// </summary>
    static Node Build(string fruit, string colour, string glass, string juice, BottleInside inside, string[] contents)
    {
        var play = new Animation("play", length);
        var drop = Part("Drop", "Sparks/drop", 46, Place(0, 0));
        drop.Need<Image>().Color = Color.Hex(colour);
        // From the fruit to the last slot. The slot's place is in the bottle's own units and needs
        // the scale; the drop moves outside the bottle.
        var way = place + inside.Slots[^1] * scale - Place(0, 0);
        // Lifting the drop by 70 and 60 at 40% and 70% of its way bends the path into an arc.
        play.Zoom("Fruit", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.08f, 1.2f), (Hit + 0.16f, 0), (returns, 0), (returns + 0.3f, 1))
            .Zoom("Drop", Ease.OutQuad, (0, 0), (Hit + 0.05f, 0), (Hit + 0.2f, 1), (lands, 1), (lands + 0.05f, 0))
            .Shift("Drop", Ease.Linear, (0, default), (Hit + 0.1f, default), (Hit + 0.3f, way * 0.4f + new Vector2(0, 70)),
                (Hit + 0.45f, way * 0.7f + new Vector2(0, 60)), (lands, way));
        return Stage(play, [(1, 0), (2, 0), (0, 1), (1, 1), (2, 1)]).With(Bottle(play, glass, juice, inside, contents),
            Part("Fruit", "Bricks/" + fruit, Cell, Place(0, 0)), drop, Ball(play, Place(0, 0) - new Vector2(0, 66)), Flash(play));
    }

    static RectNode Bottle(Animation play, string glass, string juice, BottleInside inside, string[] contents)
    {
        // With its pivot at the lower edge, the liquid shrinks and grows from the ground up when
        // only its height is scaled.
        var liquid = Kit.Plate("Bricks/" + juice, inside.Juice.X, inside.Juice.Y).Named("Juice");
        (liquid.RectNode.Pivot, liquid.RectNode.AnchoredPosition) = (new(0.5f, 0), inside.Ground);
        var bottle = new RectNode("Bottle", 160, 160) { AnchoredPosition = place };
        bottle.With(Part("Glass", $"Bricks/{glass}_glass", 160, default), liquid);
        for (var i = 0; i < contents.Length; i++)
            bottle.With(Slot(play, i, contents, inside));

        // One slot is still missing at the start: six contents give a height of 5/6, four give
        // 3/4.
        Vector2 nearlyFull = new(1, 1 - 1f / contents.Length), away = new(40, 120);
        play.Zoom("Bottle", Ease.OutQuad, (0, scale), (breaks, scale), (breaks + 0.15f, 0), (returns, 0), (returns + 0.3f, scale))
            .Scale("Bottle/Juice", Ease.InOutQuad, (0, nearlyFull), (lands, nearlyFull), (lands + 0.3f, Vector2.One), (empties, Vector2.One),
                (breaks, new(1, 0)), (refills, new(1, 0)), (refills + 0.01f, nearlyFull))
            .Shift("Bottle/Lid", Ease.OutQuad, (0, default), (opens, default), (opens + 0.6f, away), (refills, away), (refills + 0.01f, default))
            .Turn("Bottle/Lid", Ease.Linear, (0, 0), (opens, 0), (opens + 0.6f, -50), (refills, -50), (refills + 0.01f, 0))
            .Fade("Bottle/Lid", Ease.Linear, (0, 1), (opens + 0.3f, 1), (opens + 0.6f, 0), (refills, 0), (refills + 0.01f, 1));
        return bottle.With(Part("Lid", $"Bricks/{glass}_lid", 160, default));
    }

    /// <summary>Only the last one isn't full yet.</summary>
    static Node Slot(Animation play, int index, string[] contents, BottleInside inside)
    {
        // Slots leave 0.1 apart, so the third starts at empties + 0.2.
        var (at, leaves, isLast) = (inside.Slots[index], empties + 0.1f * index, index == contents.Length - 1);
        // The slot moves inside the zoomed bottle, so the distance to the counter is divided by
        // the scale before its own place is taken off.
        var way = (counter - place) / scale - at;
        (float, float)[] fills = isLast ? [(0, 0), (lands, 0), (lands + 0.15f, 1.25f), (lands + 0.3f, 1)] : [(0, 1)];
        // The last slot starts at 0 and swells to 1.25 as the drop lands; the others start at 1.
        // Reusing the first value at the end restores either case.
        play.Zoom("Bottle/Slot" + index, Ease.OutQuad,
                [.. fills, (leaves + 0.4f, 1), (leaves + 0.5f, 0), (refills + 0.1f, 0), (refills + 0.11f, fills[0].Item2)])
            .Shift("Bottle/Slot" + index, Ease.InOutQuad,
                (0, default), (leaves, default), (leaves + 0.5f, way), (refills + 0.1f, way), (refills + 0.11f, default));
        return Part("Slot" + index, "Bricks/bottle_slot_" + contents[index], 32 * inside.Zoom, at);
    }
}
