namespace BrickVolley.Engine;

/// <summary>Finds places for rectangles on a square, each as low as it fits on what lies there already.</summary>
sealed class Packer
{
    readonly record struct Ledge(int X, int Y, int Width);

    readonly int side;
    readonly List<Ledge> ledges;

    internal Packer(int side)
    {
        this.side = side;
        ledges = [new Ledge(0, 0, side)];
    }

    internal bool TryPlace(int width, int height, out int x, out int y)
    {
        var best = -1;
        (x, y) = (0, int.MaxValue);
        for (var i = 0; i < ledges.Count; i++)
            if (TopOver(i, width) is var top && top + height <= side && top < y)
                (best, x, y) = (i, ledges[i].X, top);
        if (best < 0)
            return false;
        Lay(best, new Ledge(x, y + height, width));
        return true;
    }

    /// <summary>How high something of that width comes to lie when it starts at a ledge's left end.</summary>
    int TopOver(int ledge, int width)
    {
        if (ledges[ledge].X + width > side)
            return side;
        var top = 0;
        for (var left = width; left > 0; left -= ledges[ledge++].Width)
            top = Math.Max(top, ledges[ledge].Y);
        return top;
    }

    void Lay(int at, Ledge ledge)
    {
        ledges.Insert(at++, ledge);
        var end = ledge.X + ledge.Width;
        while (at < ledges.Count && ledges[at].X < end)
        {
            var covered = ledges[at];
            if (covered.X + covered.Width > end)
            {
                ledges[at] = new Ledge(end, covered.Y, covered.X + covered.Width - end);
                break;
            }
            ledges.RemoveAt(at);
        }
    }
}
