/*
 * Lays out the medal rank: a sky behind, and before it a column with the gift slider, the table,
 * the title with countdown, and the buttons at the foot. Build creates the parts that the panel's
 * logic later fills and switches, and has Table make the scrolling list. The list's kinds of row
 * follow rowHeights, and the logic picks a kind by its index there, so the two must stay in step.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class MedalRankPanel
{
    const float tableWidth = 1000, rowWidth = 920;
    /// <summary>
    /// Kept free above and below the table, which takes the rest: a column 2000 high leaves it 920.
    /// </summary>
    const float aboveTable = 800, belowTable = 280;
    /// <summary>
    /// The player's row starts 250 from the bottom and the table 280, so the row lies over the
    /// table's lower end.
    /// </summary>
    const float mineHeight = 152, mineAbove = 250;

    /// <summary>Of the first three places, and of all others.</summary>
    static readonly float[] rowHeights = [166, 152, 140, 118];

    [Template(address)]
    static Node Build()
    {
        var panel = new MedalRankPanel
        {
            btn_close = CloseButton(), btn_claim = WideButton(Tone.Green, "ui_win_claim", 556, 190), txt_continue = Text(86, 486, Tone.Green.Letters),
            sld = MedalRankSld.Build(UIKey.UI_MedalRank, withButtons: true), txt_time = Countdown.Text(), me = MedalRankItem.BuildMine(1048, mineHeight),
        };
        // This label is made apart from its button because ShowRewards changes its text when the
        // round ends.
        panel.txt_continue.UpperCase = true;
        panel.btn_continue = WideButton(Tone.Green, panel.txt_continue, 556, 190);
        panel.me.Node.Add(new Animator(new Animation("come", 0.25f).Zoom("", Ease.OutBack, (0, 0.85f), (0.25f, 1))));
        var light = Picture("Sparks/rays", 2600);
        light.Color = Color.White.WithAlpha(0.1f);
        var sky = new Image(Art("Events/medal_sky")).Framed(10, 10, new Fader(), new Animator(new Animation("appear", 0.14f).Fade("", Ease.Linear, (0, 0), (0.14f, 1))));
        sky.With(light.At(Align.Upper, 0, 860));
        // As high as the window, but never wider than the pictures want.
        var column = new RectNode("Column");
        column.Anchor(new(0.5f, 0), new(0.5f, 1));
        column.SizeDelta = new(Canvas.Reference.X, 0);
        // Each part is found by its node's name, so Head, Gifts, Table and Foot must be named
        // alike below. The starts are staggered, and all is in place after 0.6 seconds.
        column.Add(new Animator(new Animation("appear", 0.6f)
            .Shift("Head", Ease.OutBack, (0, new(0, 330)), (0.32f, default))
            .Shift("Gifts", Ease.OutBack, (0.06f, new(0, -260)), (0.42f, default)).Fade("Gifts", Ease.Linear, (0.06f, 0), (0.16f, 1))
            .Shift("Table", Ease.OutQuad, (0.1f, new(0, -900)), (0.42f, default))
            .Zoom("Foot", Ease.OutBack, (0.34f, 0), (0.6f, 1))));
        // Claim and continue share one spot at the foot; ShowRewards activates exactly one of
        // them, and hides the close button along with continue.
        return Cover(panel, BoxOrder.Main, sky.Filling(), column.With(
            new RectNode("Gifts", new Fader()).Filling().With(panel.sld.At(Align.Upper, 8, -236)),
            new RectNode("Table").Filling().With(Table(panel).Filling(40, belowTable, 40, aboveTable), panel.me.At(Align.Lower, 0, mineAbove)),
            new RectNode("Head").Filling().With(
                Plate("Ui/title_blue", 770, 186).With(Words("race_medal_popup_title", 80, 630, Tone.Blue.Letters, upper: true).At(Align.Center, 0, 8)).At(Align.Upper, 0, -12),
                Countdown.Build(panel.txt_time).At(Align.Upper, 0, -196),
                panel.btn_close.At(Align.UpperRight, -14, -40)),
            Frame(10, 10, panel.btn_claim, panel.btn_continue).Named("Foot").At(Align.Lower, 0, 132)));
    }

    /// <summary>
    /// Besides returning the framed table it sets Scr_Rank, which OnCreate needs.
    /// </summary>
    static Image Table(MedalRankPanel panel)
    {
        // One kind per height. ShowTable gives the first three places kinds 0 to 2 and all others
        // 3, so five players yield 0, 1, 2, 3, 3 and then 4 for the end.
        var rows = rowHeights.Select(static height => new FiexibleData { width = rowWidth, height = height, Cell = MedalRankItem.Build(rowWidth, height) });
        // Room below the last row, since the player's own may lie over it.
        var end = new FiexibleData { width = rowWidth, height = mineHeight, Cell = new RectNode("End", rowWidth, mineHeight) };
        // The end must come last, since its kind is rowHeights.Length. The query builds its cells
        // as it is spread here; running through it again would build new ones.
        panel.Scr_Rank = new FlexibleScrollView { ItemLayoutDatas = [.. rows, end], m_IsClearList = true };
        var area = Scrolling(new ScrollArea(), rowWidth, 800);
        area.Node.Add(panel.Scr_Rank);
        // They take their width from the list that they hang in.
        area.With([.. panel.Scr_Rank.ItemLayoutDatas.Select(static kind => kind.Cell.Hidden())]);
        // The side margins are (1000 - 920) / 2 = 40, which leaves the list exactly one row's
        // width.
        return new Image(Art("Ui/box")).Framed(tableWidth, 840).With(area.Filling((tableWidth - rowWidth) / 2, 42, (tableWidth - rowWidth) / 2, 30));
    }
}
