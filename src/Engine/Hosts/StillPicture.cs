using Microsoft.Xna.Framework.Graphics;

namespace BrickVolley.Engine;

/// <summary>The first scene, drawn ahead: it shows in the new window while the scene itself is still being built.</summary>
sealed class StillPicture(string path) : IDisposable
{
    /// <summary>Read while the window opens.</summary>
    readonly Task<Pixels> reading = Task.Run(() => Pixels.Read(path));

    Texture2D? texture;
    SpriteBatch? batch;

    /// <summary>False when it can't be read, or when it would be distorted because the player has given the window another form.</summary>
    internal bool Show(GraphicsDevice device, Viewport view)
    {
        try
        {
            texture ??= Load(device);
            if (Math.Abs(view.Width * texture.Height / (float)texture.Width - view.Height) > 3)
                return false;
            batch ??= new SpriteBatch(device);
            device.Clear(WindowLoop.Dark);
            batch.Begin(blendState: BlendState.Opaque);
            batch.Draw(texture, view.Bounds, Microsoft.Xna.Framework.Color.White);
            batch.End();
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The picture before the first scene");
            return false;
        }
    }

    public void Dispose()
    {
        batch?.Dispose();
        texture?.Dispose();
    }

    Texture2D Load(GraphicsDevice device)
    {
        using var pixels = reading.GetAwaiter().GetResult();
        var loaded = new Texture2D(device, pixels.Width, pixels.Height);
        loaded.SetData(pixels.Bytes, 0, pixels.Width * pixels.Height * 4);
        return loaded;
    }
}
