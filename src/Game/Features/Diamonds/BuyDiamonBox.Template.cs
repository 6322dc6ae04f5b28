/*
 * Builds the box's nodes and hands the ones needed later to the panel's fields. The list is made
 * first, then the box around it, and last a layer over the whole canvas with the two counters and
 * the flight of rewards. Both titles are built into the same place, since Refresh shows only one
 * of them.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BuyDiamonBox
{
    /// <summary>
    /// The list is centred by what is left beside it: 980 less 868 gives 56 on each side.
    /// </summary>
    const float width = 980, aboveList = 112, belowList = 56;
    /// <summary>
    /// Limits the height of the visible list, not its content; what is longer scrolls.
    /// </summary>
    const float longestList = 1220;

    /// <summary>A high window has room above the battle's upper bar.</summary>
    const float aboveBar = 1000;

    [Template(address)]
    static Node Build()
    {
        var panel = new BuyDiamonBox { btn_Close = CloseButton() };
        panel.DiamondsTitle = Words("shop_diamond", 88, 640, Tone.Blue.Letters, upper: true).Node;
        panel.RevivesTitle = Words("ui_shop_revive_cards", 80, 640, Tone.Blue.Letters, upper: true).Node;
        panel.vsr = Rows();
        // Above the lives, which offer diamonds and then close.
        var screen = Box(panel, BoxOrder.FromBox + 2, width, longestList + aboveList + belowList, Tone.Blue,
            Frame(640, 120, panel.DiamondsTitle, panel.RevivesTitle),
            panel.vsr.Filling((width - rowWidth) / 2, belowList, (width - rowWidth) / 2, aboveList),
            panel.btn_Close.At(Align.UpperRight, 14, 120));
        // The board is whatever node the list was put into, so this works only after Box has
        // placed it. ShowList later changes its height.
        panel.Board = ((RectNode)panel.vsr.Node.Parent!).At(Align.Center, 0, -40);
        // Over a battle the counters would lie on others.
        screen[0].Add(new RectNode("Ground", new PlainFill(Color.Hex("#1A1440")) { TakesPointer = false })
            .Sized(2400, FieldBars.Height + aboveBar).At(Align.Center, 0, (Canvas.Reference.Y - FieldBars.Height + aboveBar) / 2));
        // Added last, the ground would cover the box, so it goes behind its siblings. Its lower
        // edge lies one bar height below the top of the reference canvas, and its upper edge 1000
        // above that top.
        screen[0][screen[0].ChildCount - 1].MoveToBack();
        return screen.With(Counters(panel));
    }

    /// <summary>Where the bar above the field has them too.</summary>
    static Node Counters(BuyDiamonBox panel)
    {
        Image diamonds = ResourceBar.Pill(), revives = ResourceBar.Pill();
        panel.Diamonds = ResourceBar.Counter(diamonds, "Diamond", "Ui/icon_diamond");
        panel.Diamonds.Target = panel.Diamonds.Icon;
        panel.Revives = ResourceBar.Counter(revives, "Revive", "Ui/icon_revive_card");
        // The flight needs both counters as its goals, so they are made before it. Its node also
        // carries their pills and spans the reference canvas.
        panel.Rewards = new RewardFlight
        {
            Diamonds = panel.Diamonds, Revives = panel.Revives, SortingLayer = "above_ui", HandleKey = UIKey.UI_BuyDiamond,
        };
        return panel.Rewards.Framed(Canvas.Reference.X, Canvas.Reference.Y).At(Align.Center).With(
            diamonds.At(Align.UpperLeft, 48, -49), revives.At(Align.UpperRight, -48, -49));
    }
}
