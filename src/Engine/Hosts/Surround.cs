using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace BrickVolley.Engine;

/// <summary>What a wide window shows beside the view: the colours of its edges, soft and dimmed, as if it shone on a wall.</summary>
sealed class Surround(GraphicsDevice device) : IDisposable
{
    /// <summary>Points on which the view is seen, and the few that are shown of them, so that nothing can be made out.</summary>
    const int Width = 64, Height = 96, Softness = 8;

    /// <summary>Frames from one look at the view to the next; in between the colours move there.</summary>
    const int Pause = 12;

    static readonly Microsoft.Xna.Framework.Color dim = new(0.52f, 0.52f, 0.56f), step = Microsoft.Xna.Framework.Color.White * 0.06f;

    readonly RenderTarget2D seen = Target(device, 1), shown = Target(device, Softness);
    readonly SpriteBatch batch = new(device);
    int frame;

    internal void Paint(BatchPainter painter, DrawList list, Viewport view, int window)
    {
        if (window <= view.Width)
            return;
        if (frame++ % Pause == 0)
        {
            device.SetRenderTarget(seen);
            painter.Begin(Matrix.CreateScale((float)Width / view.Width, (float)Height / view.Height, 1));
            list.Paint(painter);
            painter.End();
        }
        device.SetRenderTarget(shown);
        if (frame == 1)
            device.Clear(WindowLoop.Dark);
        Draw(seen, shown.Bounds, step);
        device.SetRenderTarget(null);
        device.Clear(WindowLoop.Dark);
        var edge = new Rectangle(0, 0, shown.Width / 8, shown.Height);
        Draw(shown, new(0, 0, view.X, view.Height), dim, edge, SpriteEffects.FlipHorizontally);
        edge.X = shown.Width - edge.Width;
        Draw(shown, new(view.X + view.Width, 0, window - view.X - view.Width, view.Height), dim, edge, SpriteEffects.FlipHorizontally);
    }

    public void Dispose()
    {
        seen.Dispose();
        shown.Dispose();
        batch.Dispose();
    }

    void Draw(Texture2D picture, Rectangle place, Microsoft.Xna.Framework.Color tint, Rectangle? part = null, SpriteEffects turn = SpriteEffects.None)
    {
        batch.Begin(samplerState: SamplerState.LinearClamp);
        batch.Draw(picture, place, part, tint, 0, default, turn, 0);
        batch.End();
    }

    static RenderTarget2D Target(GraphicsDevice device, int softness) =>
        new(device, Width / softness, Height / softness, softness == 1, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
}
