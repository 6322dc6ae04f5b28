using Microsoft.Xna.Framework.Graphics;

namespace BrickVolley.Engine;

/// <summary>The first scene, drawn ahead: it shows in the new window while the scene itself is still being built.</summary>
sealed class StillPicture(string path)
{
    /// <summary>Read while the window opens.</summary>
    readonly Task<Pixels> reading = Task.Run(() => Pixels.Read(path));

    /// <summary>False when it can't be read, or when it would be distorted because the player has given the window another form.</summary>
    internal bool Show(GraphicsDevice device, Viewport view)
    {
        try
        {
            using var pixels = reading.GetAwaiter().GetResult();
            if (Math.Abs(view.Width * pixels.Height / (float)pixels.Width - view.Height) > 3)
                return false;
            using var texture = new Texture2D(device, pixels.Width, pixels.Height);
            texture.SetData(pixels.Bytes, 0, pixels.Width * pixels.Height * 4);
            using var batch = new SpriteBatch(device);
            Draw();
            // Some drivers notice only with the second picture how large the window has become.
            device.Present();
            Draw();
            return true;

            void Draw()
            {
                device.Clear(WindowLoop.Dark);
                batch.Begin(blendState: BlendState.Opaque);
                batch.Draw(texture, view.Bounds, Microsoft.Xna.Framework.Color.White);
                batch.End();
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The picture before the first scene");
            return false;
        }
    }
}
