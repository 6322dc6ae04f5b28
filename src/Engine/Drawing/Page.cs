using Microsoft.Xna.Framework.Graphics;

namespace BrickVolley.Engine;

/// <summary>A texture that many pictures share, or one huge picture has for itself.</summary>
sealed class Page : IDisposable
{
    /// <summary>
    /// Each picture's outermost pixels are repeated around it, so that neither smoothing nor the half-size copy of
    /// the texture, which small drawings use, mixes in a neighbour.
    /// </summary>
    internal const int Rim = 2;

    readonly Packer? packer;
    readonly float side, height;

    internal Page(GraphicsDevice device, int side)
    {
        packer = new Packer(side);
        Texture = new Texture2D(device, side, side, true, SurfaceFormat.Color);
        this.side = height = side;
        White = Put(new Pixels(2, 2, Enumerable.Repeat((byte)255, 16).ToArray()), Rim)!.Value.Center;
    }

    Page(GraphicsDevice device, Pixels only)
    {
        side = Even(only.Width);
        height = Even(only.Height);
        IsSolid = only.IsSolid;
        Texture = new Texture2D(device, (int)side, (int)height, !IsSolid, SurfaceFormat.Color);
    }

    internal Texture2D Texture { get; }

    /// <summary>A white point, so that plain areas need no texture of their own; none on a huge picture's page.</summary>
    internal System.Numerics.Vector2? White { get; }

    /// <summary>
    /// One huge picture without a transparent point, as lie behind everything. It is never shown small, and without a
    /// half-size copy to choose from, drawing in software is faster.
    /// </summary>
    internal bool IsSolid { get; }

    internal long LastUse { get; set; }

    internal bool IsGone { get; private set; }

    internal static (Page, Rect) For(GraphicsDevice device, Pixels picture)
    {
        var page = new Page(device, picture);
        page.Write(0, 0, picture, 0);
        return (page, page.AreaOf(0, 0, picture));
    }

    /// <summary>The picture's area on the texture, from 0 to 1 and top to bottom; null when it is full.</summary>
    internal Rect? Put(Pixels picture, int rim)
    {
        if (packer is null || !packer.TryPlace(Even(picture.Width) + 2 * rim, Even(picture.Height) + 2 * rim, out var x, out var y))
            return null;
        Write(x, y, picture, rim);
        return AreaOf(x + rim, y + rim, picture);
    }

    public void Dispose()
    {
        IsGone = true;
        Texture.Dispose();
    }

    static int Even(int length) => (length + 1) & ~1;

    Rect AreaOf(int x, int y, Pixels picture) =>
        new(new(x / side, y / height), new((x + picture.Width) / side, (y + picture.Height) / height));

    void Write(int x, int y, Pixels picture, int rim)
    {
        using var full = picture.WithRim(rim, Even(picture.Width) + 2 * rim, Even(picture.Height) + 2 * rim);
        Texture.SetData(0, new(x, y, full.Width, full.Height), full.Bytes, 0, full.Width * full.Height * 4);
        if (IsSolid)
            return;
        using var half = full.Halved();
        Texture.SetData(1, new(x / 2, y / 2, half.Width, half.Height), half.Bytes, 0, half.Width * half.Height * 4);
    }
}
