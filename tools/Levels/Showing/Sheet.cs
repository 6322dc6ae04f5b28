/*
 * Lays stills out in lines on one PNG, each with its field, ball tracks and caption. Both Save
 * methods end in the same Draw, which measures the lines first to size the bitmap, then moves the
 * canvas to each still, so that the other drawing methods count from the still's own upper left
 * corner. Levels count rows from the bottom but pixels run from the top, so bricks and tracks are
 * turned over on the way. An instance lives for one sheet and holds its field width, typeface and
 * loaded pictures.
 */
using SkiaSharp;
using Svg.Skia;

namespace BrickVolley.Levels;

/// <summary>A picture of every level on one sheet, drawn from the game's own bricks.</summary>
sealed class Sheet : IDisposable
{
    const int gap = 14, caption = 22;
    static readonly string[] colours = ["yellow", "blue", "green", "purple", "red"];
    static readonly SKColor field = SKColor.Parse("#3B3A8F"), paper = SKColor.Parse("#2B2263");

    readonly string assets = Path.Combine(Repository.Folder, "assets");
    /// <summary>
    /// By file name. A picture is loaded at its first use and shared by all bricks of the sheet,
    /// until Dispose frees it.
    /// </summary>
    readonly Dictionary<string, SKSvg> pictures = [];
    readonly SKTypeface letters;
    readonly int width;

    /// <param name="width">Of one level, in pixels.</param>
    Sheet(int width)
    {
        this.width = width;
        letters = SKTypeface.FromFile(Path.Combine(assets, "Fonts/Fredoka-SemiBold.ttf"));
    }

    public static void Save(IReadOnlyList<(LevelData Level, string Name)> levels, string path) =>
        Save([.. levels.Select(static one => new Still(one.Level, $"{one.Name}   {one.Level.levelConfig.InitBallCount} balls{Asked(one.Level.levelConfig)}"))],
            levels.Count > 20 ? 10 : 5, path);

    public static void Save(IReadOnlyList<Still> stills, int across, string path)
    {
        // With more than six across, fields are narrower, which keeps the bitmap from growing with
        // the number of columns alone.
        using var sheet = new Sheet(across > 6 ? 200 : 320);
        sheet.Draw(stills, across, path);
    }

    void Draw(IReadOnlyList<Still> stills, int across, string path)
    {
        var lines = stills.Chunk(across).ToArray();
        // The tallest still sets the height of its whole line.
        var heights = lines.Select(line => line.Max(one => Height(one.Level)) + caption + gap).ToArray();
        using var bitmap = new SKBitmap(across * (width + gap) + gap, heights.Sum() + gap);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(paper);
        float y = gap;
        for (var i = 0; i < lines.Length; i++)
        {
            for (var column = 0; column < lines[i].Length; column++)
            {
                var still = lines[i][column];
                var level = still.Level;
                canvas.Save();
                // A shorter field is pushed down by what it lacks, so all captions of a line stand
                // at the same height.
                canvas.Translate(gap + column * (width + gap), y + heights[i] - caption - gap - Height(level));
                Draw(canvas, level);
                Draw(canvas, still.Ways, Height(level), Cell(level));
                WriteCaption(canvas, still.Caption, Height(level) + 16);
                canvas.Restore();
            }
            y += heights[i];
        }
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
    }

    /// <summary>What is to be collected.</summary>
    static string Asked(LevelConfigStruct config) => string.Concat(config.TargetTypes.Zip(config.TargetNumbers)
        .Where(static target => target.First is not (WinConditonType.AllBrick or WinConditonType.None)).Select(static target => $", {target.Second} {target.First}"));

    int Height(LevelData level) => (int)(Rows(level) * Cell(level));

    /// <summary>
    /// The columns always fill the width: 10 columns on 320 pixels make cells of 32.
    /// </summary>
    float Cell(LevelData level) => width / (float)level.levelConfig.Col;

    /// <summary>The field, and whatever enters it later.</summary>
    static int Rows(LevelData level) =>
        Math.Max(LevelMetrix.FindRowSizeByCol(level.levelConfig.Col), level.list.Select(unit => Place(level, unit).Y + unit.Kind.Rows).DefaultIfEmpty().Max());

    /// <summary>Without the rows that never enter.</summary>
    static (int X, int Y) Place(LevelData level, CellUnitData unit)
    {
        // Rows of the first page stay, later ones close up over the gaps. With a page of 12, row
        // 11 stays 11, row 14 becomes 14 - 1 - 1 = 12, and row 25 becomes 25 - 1 - 2 = 22, right
        // after row 23 at 21.
        var columns = level.levelConfig.Col;
        var (row, page) = (unit.CellIndex / columns, LevelMetrix.FindRowSizeByCol(columns));
        return (unit.CellIndex % columns, row < page ? row : row - 1 - row / page);
    }

    void Draw(SKCanvas canvas, LevelData level)
    {
        var (cell, rows, columns) = (Cell(level), Rows(level), level.levelConfig.Col);
        using var fill = new SKPaint { Color = field };
        canvas.DrawRoundRect(0, 0, width, rows * cell, 6, 6, fill);
        fill.Color = paper;
        // The rows above the first page, which enter later; a thin line parts them from the field.
        var entry = rows - LevelMetrix.FindRowSizeByCol(columns);
        if (entry > 0)
            canvas.DrawRect(0, entry * cell, width, 1.5f, fill);
        var paint = new Paint(level);
        foreach (var unit in level.list)
        {
            var kind = unit.Kind;
            var (x, y) = Place(level, unit);
            // A unit's cell is its lower left one, but the rectangle starts at the top: among 13
            // rows, a unit 2 rows high at y 3 begins 13 - 3 - 2 = 8 cells down.
            var area = SKRect.Create(x * cell, (rows - y - kind.Rows) * cell, kind.Columns * cell, kind.Rows * cell);
            canvas.Save();
            // Skia turns clockwise for positive angles, so the minus makes the status count
            // degrees the other way.
            if (kind.Type == BrickType.InvisibleRotation)
                canvas.RotateDegrees(-unit.Status, area.MidX, area.MidY);
            foreach (var picture in Look.Of(unit, level))
                DrawPicture(canvas, picture.Replace("{colour}", colours[Colour(unit, paint)]), area);
            // Restored before the number is drawn, so that the number stays upright on a turned
            // brick.
            canvas.Restore();
            if (kind.Is(BrickTraits.Numbered))
                DrawNumber(canvas, kind, unit.HpValue, area, cell);
        }
    }

    /// <summary>Blocks of toys have the colour that their status says, all others follow their hits.</summary>
    static int Colour(CellUnitData unit, Paint paint) => unit.Kind.Type == BrickType.Lego ? unit.Status : Board.Colours.IndexOf(paint.Of(unit));

    /// <summary>From white for the first ball to orange for the last.</summary>
    static void Draw(SKCanvas canvas, IReadOnlyList<List<Vector2>> ways, float height, float cell)
    {
        using var paint = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1.5f, IsAntialias = true };
        // Drawn from last to first, so the first ball's track lies on top. Of 8 tracks, the first
        // has the colour 255, 255, 255 and the last 255, 168, 32.
        foreach (var (i, way) in ways.Index().Reverse())
        {
            paint.Color = new(255, (byte)(255 - 100 * i / ways.Count), (byte)(255 - 255 * i / ways.Count), 170);
            canvas.DrawPoints(SKPointMode.Polygon, [.. way.Select(point => new SKPoint(point.X * cell, height - point.Y * cell))], paint);
        }
    }

    void DrawPicture(SKCanvas canvas, string name, SKRect area)
    {
        if (!pictures.TryGetValue(name, out var svg))
        {
            pictures[name] = svg = new SKSvg();
            svg.Load(Path.Combine(assets, "Art/Bricks", name + ".svg"));
        }
        // The bounds of an SVG need not start at zero. Of the steps below, the last acts first on
        // the picture: its corner goes to zero, then it is stretched to the area, each side by its
        // own factor, and then moved into place.
        var size = svg.Picture!.CullRect;
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / size.Width, area.Height / size.Height);
        canvas.Translate(-size.Left, -size.Top);
        canvas.DrawPicture(svg.Picture);
        canvas.Restore();
    }

    void DrawNumber(SKCanvas canvas, BrickKind kind, int hits, SKRect area, float cell)
    {
        // A brick with a corner shape has its number moved towards that corner by a sixth of the
        // area, and written smaller: LeftTop moves it left and up.
        var shift = kind.Shape switch
        {
            BrickShape.LeftTop => (-1, -1),
            BrickShape.RightTop => (1, -1),
            BrickShape.LeftBottom => (-1, 1),
            BrickShape.RightBottom => (1, 1),
            _ => (0, 0),
        };
        var size = cell * (shift == (0, 0) ? 0.42f : 0.32f) * Math.Min(kind.Columns, kind.Rows);
        Write(canvas, hits.ToString(), area.MidX + shift.Item1 * area.Width / 6, area.MidY + shift.Item2 * area.Height / 6 + size * 0.35f, size, SKTextAlign.Center);
    }

    /// <summary>Smaller where it would run into the next one.</summary>
    void WriteCaption(SKCanvas canvas, string text, float y)
    {
        const float size = 14, left = 4;
        // Measured at full size, then shrunk by what is too much: in a field of 200 pixels, a text
        // 392 wide gets the size 14 * 196 / 392 = 7.
        using var font = new SKFont(letters, size);
        Write(canvas, text, left, y, size * Math.Min(1, (width - left) / font.MeasureText(text)), SKTextAlign.Left);
    }

    void Write(SKCanvas canvas, string text, float x, float y, float size, SKTextAlign align)
    {
        // The dark outline goes first and the white letters over it, since the stroke also reaches
        // inwards and would thin them if drawn last.
        using var font = new SKFont(letters, size);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#2A1F4F"), Style = SKPaintStyle.Stroke, StrokeWidth = size * 0.2f, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawText(text, x, y, align, font, paint);
        (paint.Style, paint.Color) = (SKPaintStyle.Fill, SKColors.White);
        canvas.DrawText(text, x, y, align, font, paint);
    }

    public void Dispose()
    {
        foreach (var svg in pictures.Values)
            svg.Dispose();
        letters.Dispose();
    }
}
