using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Matrix = Microsoft.Xna.Framework.Matrix;

namespace BrickVolley.Engine;

/// <summary>
/// Gathers everything as triangles in the view's pixels, a batch for each change of the texture. The graphics card gets
/// them at the end: a picture that first comes to a texture in between would have to wait for what it draws already.
/// </summary>
sealed partial class BatchPainter : Painter, IDisposable
{
    const int MostCorners = 1 << 16, MostIndices = 1 << 18;

    readonly GraphicsDevice device;
    readonly SpriteEffect effect;
    readonly Atlas atlas;
    readonly SamplerState smooth = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MaxMipLevel = 1,
        MipMapLevelOfDetailBias = -0.5f,
    };

    /// <param name="End">Of its indices; they begin where the last batch ends.</param>
    readonly record struct Batch(Page Page, int End, bool IsOpaque);

    readonly List<Batch> batches = [];
    readonly Corner[] corners = new Corner[MostCorners];
    readonly short[] indices = new short[MostIndices];
    int cornerCount, indexCount;
    /// <summary>Something gathered is faded, adds its light or may be; what lies below then shines through.</summary>
    bool isSheer;
    Page? page;

    internal BatchPainter(GraphicsDevice device, Atlas atlas)
    {
        this.device = device;
        this.atlas = atlas;
        effect = new SpriteEffect(device);
    }

    /// <summary>How often the graphics card was called in this frame.</summary>
    internal int Batches { get; private set; }

    /// <param name="fit">Onto something of another size than the view.</param>
    internal void Begin(Matrix? fit = null)
    {
        Batches = 0;
        page = null;
        effect.TransformMatrix = fit;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = smooth;
        effect.CurrentTechnique.Passes[0].Apply();
    }

    internal void End() => Flush();

    public void Dispose()
    {
        effect.Dispose();
        smooth.Dispose();
    }

    /// <summary>Where to take the picture from, with its page at hand; false while there is nothing to show.</summary>
    /// <param name="width">How many pixels wide the whole picture is shown; 0 when that doesn't tell how fine it must be.</param>
    bool Take(Sprite? sprite, float width, out Vector2 origin, out Vector2 extent)
    {
        Page from;
        if (sprite is null)
        {
            from = page?.White is null ? atlas.FirstPage : page;
            (origin, extent) = (from.White!.Value, default);
        }
        else if (atlas.Find(sprite, width) is { } spot)
        {
            from = spot.Page!;
            (origin, extent) = (spot.Origin, spot.Extent);
        }
        else
        {
            (origin, extent) = (default, default);
            return false;
        }
        if (from != page)
        {
            Close();
            page = from;
        }
        return true;
    }

    void MakeRoom(int forCorners, int forIndices)
    {
        if (cornerCount + forCorners > MostCorners || indexCount + forIndices > MostIndices)
            Flush();
    }

    /// <summary>The next triangles lie on another page.</summary>
    void Close()
    {
        // Without mixing in what lies below, a whole view is painted much faster in software.
        if (indexCount > (batches.Count > 0 ? batches[^1].End : 0))
            batches.Add(new(page!, indexCount, page!.IsSolid && !isSheer));
        isSheer = false;
    }

    void Flush()
    {
        Close();
        var start = 0;
        foreach (var batch in batches)
        {
            device.Textures[0] = batch.Page.Texture;
            device.BlendState = batch.IsOpaque ? BlendState.Opaque : BlendState.AlphaBlend;
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, corners, 0, cornerCount, indices, start, (batch.End - start) / 3);
            start = batch.End;
        }
        Batches += batches.Count;
        batches.Clear();
        cornerCount = indexCount = 0;
    }
}
