/*
 * Shows the whole level with a frame over the current page, and changes the page by arrows or by a
 * click in the picture. Pages count from 1 at the bottom. Refresh and OnClick work out the
 * picture's height by the same formula, which must stay equal or clicks would miss the framed
 * page.
 */
using static BrickVolley.EditorKit;

namespace BrickVolley;

/// <summary>The whole level in small, with the page that one sees.</summary>
sealed class PageCard : BoardPart, IClickTarget
{
    const float height = 310;

    readonly LevelPicture picture = new();
    Surface frame = null!, well = null!;
    Label number = null!;
    Choice up = null!, down = null!;

    protected override void OnCreate()
    {
        frame = new Surface(Chosen.WithAlpha(0.45f), 8) { TakesPointer = false };
        (well, number) = (Panel(Well, 804, 882, 146, height), Say("", 30, 954, 1014, 106, Align.Center));
        Node.With(Panel(792, 870, 272, 334), well.With(frame.Framed(138, 10), picture.Framed(134, height - 8).At(Align.Center)),
            up = Button(958, 882, 98, 90, () => Board.ChangePageNum(Board.Page + 1), Mark("arrow_up", 38).At(Align.Center, 0, 4)),
            Say("Page", 24, 954, 984, 106, Align.Center, Soft), number,
            down = Button(958, 1102, 98, 90, () => Board.ChangePageNum(Board.Page - 1), Mark("arrow_down", 38).At(Align.Center, 0, 4)));
    }

    public override void Refresh()
    {
        picture.Show(Board.Level, -1);
        number.Text = $"{Board.Page} / {Draft.Pages}";
        (up.IsOpen, down.IsOpen) = (Board.Page < Draft.Pages, Board.Page > 1);
        // The picture keeps the level's form.
        var tall = Math.Min(height - 8, 134f * Draft.Header.Row / Draft.Header.Col);
        // With tall 302 and 4 pages, page 1 starts at 306 - 75.5 = 230.5 and ends at 306, the
        // picture's lower edge; page 4 starts at 4.
        frame.Put(4, (height + tall) / 2 - tall * Board.Page / Draft.Pages, 138, tall / Draft.Pages);
    }

    public void OnClick(Pointer pointer)
    {
        var tall = Math.Min(height - 8, 134f * Draft.Header.Row / Draft.Header.Col);
        // The pointer's height counts upwards from the middle of the well: with the same numbers,
        // -100 gives 51 / 302 * 4 = 0.68, so page 1.
        if (well.RectNode.Covers(pointer.Position))
            Board.ChangePageNum(1 + (int)MathF.Floor((pointer.In(well).Y + tall / 2) / tall * Draft.Pages));
    }
}
