using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tint = Microsoft.Xna.Framework.Color;

namespace BrickVolley.Engine;

/// <summary>What a wide window shows beside the view: its sky, land and bars go on there, soft and dimmed, without anything to see or press.</summary>
sealed class Surround(GraphicsDevice device) : IDisposable
{
    /// <summary>Points on which the view is seen, and how many of them are shown as one.</summary>
    const int Width = 96, Height = 168, Softness = 4;

    /// <summary>Frames from one look at the view to the next, and between the steps in which the colours follow.</summary>
    const int LookPause = 12, StepPause = 3;

    static readonly Tint dim = new(0.52f, 0.52f, 0.56f), step = Tint.White * 0.3f;

    readonly RenderTarget2D seen = Target(device, 1), shown = Target(device, Softness);
    readonly SpriteBatch batch = new(device);
    int frame;

    /// <summary>Begins the window's picture: what is then painted in the view lies on it.</summary>
    internal void Paint(BatchPainter painter, DrawList list, Viewport view, int window)
    {
        var isWide = window > view.Width;
        if (isWide)
            Look(painter, list, view);
        device.Viewport = new Viewport(device.PresentationParameters.Bounds);
        device.Clear(WindowLoop.Dark);
        if (!isWide)
            return;
        batch.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.LinearClamp);
        Draw(0, view.X, edge: 0);
        Draw(view.X + view.Width, window, edge: shown.Width);
        batch.End();

        // Only the outermost points go on: what lies further in, such as a lesson's lit hole, would show a second time.
        void Draw(int left, int right, int edge) =>
            batch.Draw(shown, new Rectangle(left, 0, right - left, view.Height), new Rectangle(edge, 0, 0, shown.Height), dim);
    }

    public void Dispose()
    {
        seen.Dispose();
        shown.Dispose();
        batch.Dispose();
    }

    void Look(BatchPainter painter, DrawList list, Viewport view)
    {
        if (frame % LookPause == 0)
        {
            device.SetRenderTarget(seen);
            device.Clear(WindowLoop.Dark);
            painter.Begin(Matrix.CreateScale((float)Width / view.Width, (float)Height / view.Height, 1));
            list.Paint(painter, onlyBroad: true);
            painter.End();
        }
        if (frame++ % StepPause != 0)
            return;
        device.SetRenderTarget(shown);
        batch.Begin(samplerState: SamplerState.LinearClamp);
        batch.Draw(seen, shown.Bounds, step);
        batch.End();
        device.SetRenderTarget(null);
    }

    static RenderTarget2D Target(GraphicsDevice device, int softness) =>
        new(device, Width / softness, Height / softness, softness == 1, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
}
