/*
 * Draws a level as flat rectangles, one for each unit in view, scaled to fit the node. Show picks
 * the level and a window of rows, ShowDrawing narrows that window to the bricks in it, and Build
 * turns the window into quads. ShowDrawing narrows only after Show has marked the vertices old, so
 * it counts on Build running once it has returned. Without a level the window stays as it was and
 * Build adds nothing.
 */
namespace BrickVolley;

/// <summary>A whole level, or one page of it, as a small picture in its colours.</summary>
sealed class LevelPicture : MeshGraphic
{
    static readonly Color[] colours = [Tone.Yellow.Main, Tone.Blue.Main, Tone.Green.Main, Tone.Purple.Main, Tone.Red.Main];
    static readonly Color special = Color.Hex("#FFF1D2");

    LevelData? level;
    int firstColumn, firstRow, columns, rows;

    public LevelPicture() => TakesPointer = false;

    /// <param name="page">Counted from 0; -1 shows all of them.</param>
    public void Show(LevelData? shown, int page = 0)
    {
        level = shown;
        if (shown is not null)
        {
            var perPage = LevelMetrix.FindRowSizeByCol(shown.levelConfig.Col);
            (firstColumn, columns) = (0, shown.levelConfig.Col);
            (firstRow, rows) = page < 0 ? (0, shown.levelConfig.Row) : (page * perPage, perPage);
        }
        VerticesAreOld();
    }

    /// <summary>Only what is drawn on the first page, as large as it fits.</summary>
    public void ShowDrawing(LevelData? shown)
    {
        Show(shown);
        // FindAll runs at once, so it still sees the page's row count, which is overwritten below.
        // If the first page is empty, the window stays the whole page.
        if (shown?.list.FindAll(unit => shown.PlaceOf(unit).Y < rows) is not { Count: > 0 } units)
            return;
        var corners = units.ConvertAll(shown.PlaceOf);
        (firstColumn, firstRow) = (corners.Min(static corner => corner.X), corners.Min(static corner => corner.Y));
        // The far edge is exclusive: a brick two wide at column 3 ends at 5, which with
        // firstColumn 1 makes 4 columns.
        columns = units.Max(unit => shown.PlaceOf(unit).X + unit.Kind.Columns) - firstColumn;
        rows = units.Max(unit => shown.PlaceOf(unit).Y + unit.Kind.Rows) - firstRow;
    }

    protected override void Build(List<Vertex> vertices, List<ushort> triangles)
    {
        if (level is null)
            return;
        var (area, paint) = (RectNode.Area, new LevelColours(level));
        var cell = Math.Min(area.Width / columns, area.Height / rows);
        var corner = area.Center - new Vector2(columns, rows) * cell / 2;
        // Gaps smaller than a pixel would come and go.
        var gap = new Vector2(cell < 12 ? 0 : cell * 0.06f);
        foreach (var unit in level.list)
        {
            var (x, y) = level.PlaceOf(unit);
            // Triangle indices are ushort and can't pass 65535, so no quad is begun once there are
            // more than 60000 vertices.
            if (y < firstRow || y >= firstRow + rows || vertices.Count > 60000)
                continue;
            var colour = unit.Kind.Picture.Contains("{colour}") ? colours[paint.Of(unit)] : special;
            var from = corner + new Vector2(x - firstColumn, y - firstRow) * cell;
            AddQuad(vertices, triangles, new(from + gap, from + new Vector2(unit.Kind.Columns, unit.Kind.Rows) * cell - gap), new(), colour);
        }
    }
}
