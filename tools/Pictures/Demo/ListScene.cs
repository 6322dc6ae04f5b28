/*
 * Fills two long lists of 5000 entries to try scrolling and reused rows. Build makes the row and
 * cell patterns and both lists, and hands the lists to Filling, which fills them once the scene
 * starts. The names and kind numbers used there must match those given in Build.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley.Pictures;

/// <summary>The two long lists, with buttons in their rows.</summary>
static class ListScene
{
    const int rows = 5000;

    sealed class Row : VerticalScrollRectItem
    {
        public Label Name = null!;
        public Button Buy = null!;

        /// <summary>
        /// Runs whenever a row is given an entry; data is the text passed to AppendItem, so index 0
        /// reads "Chapter 1" and index 1 "Row 2".
        /// </summary>
        protected override void OnRefresh(int index, object? data)
        {
            Name.Text = $"{data} {index + 1}";
            // Assigned, not added, so a reused row keeps one handler. The name is read at the
            // click.
            Buy.Clicked = () => Log.Debug($"Bought {Name.Text}");
        }
    }

    sealed class Filling : Component
    {
        public VerticalScrollRect Rows = null!;
        public FlexibleScrollView Cells = null!;

        protected override void OnStart()
        {
            GameStart.CalcCanvasSize();
            Rows.Init(1);
            // Entries 0, 7, 14 and so on are titles; "title" and "good" are the keys of
            // m_pairList.
            for (var row = 0; row < rows; row++)
                Rows.AppendItem(row % 7 == 0 ? "title" : "good", row % 7 == 0 ? "Chapter" : "Row");
            Rows.Refresh(VerticalScrollRect.RefreshMode.Max);
            Cells.Init((cell, index) => cell.GetBelow<Label>()!.Text = $"{index + 1}");
            // The numbers point into ItemLayoutDatas: 1 is the wide line, 0 the ball. The 24 balls
            // between two lines fill six rows of four.
            Cells.ShowList([.. Enumerable.Range(0, rows).Select(index => index % 25 == 0 ? 1 : 0)]);
        }
    }

    [Template("Scenes/Lists")]
    static Node Build()
    {
        var good = GoodRow("panel_white", 150, Tone.Green);
        var title = GoodRow("panel_blue", 110, Tone.Yellow);
        var list = Scrolling(new VerticalScrollRect { needReduceHeight = 1070, m_pairList = [new("good", good), new("title", title)] }, 960, 850, good, title);

        var ball = Frame(220, 220, Plate("Ui/panel_light", 220, 220), Picture("Balls/smiley", 130), Text(44, 200).At(Align.Lower, 0, 6));
        var line = Frame(940, 80, Plate("Ui/panel_purple", 940, 76), Text(44, 800));
        // Four balls of 220 with three gaps of 20 make 940, just the width of a line.
        FiexibleData[] kinds =
        [
            new() { Cell = ball, width = 220, height = 220, RowOrColumn = 4, SpacingHorizontal = 20, SpacingVerticl = 20 },
            new() { Cell = line, width = 940, height = 80, SpacingVerticl = 16 },
        ];
        var grid = Scrolling(new ScrollArea(), 960, 850, ball, line);
        var cells = grid.Node.Add(new FlexibleScrollView { ItemLayoutDatas = kinds, m_IsClearList = true });
        return new Node("Lists", new Camera(), new Filling { Rows = list, Cells = cells }).With(
            new RectNode("Screen", new Canvas(), new PlainFill(Color.Hex("#2B2263"))).With(list.At(Align.Upper, 0, -60), grid.At(Align.Lower, 0, 60)));
    }

    static Row GoodRow(string panel, float height, Tone tone)
    {
        // The item is 14 taller than its panel, which leaves a gap between rows.
        var row = new Row { height = height + 14 };
        return row.Framed(940, height).With(
            Plate("Ui/" + panel, 940, height),
            Picture("Ui/icon_gift", height * 0.7f).At(Align.Left, 30),
            row.Name = Text(50, 420),
            row.Buy = SmallButton(tone, Text(44, 150, tone.Letters, "Buy"), 190, 90).At(Align.Right, -30));
    }
}
