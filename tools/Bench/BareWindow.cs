using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace BrickVolley.Bench;

/// <summary>The least that a program of the library can do: a window in one colour. Tells when that was seen.</summary>
sealed class BareWindow : Microsoft.Xna.Framework.Game
{
    internal const string Argument = "--bare-window";

    int pictures;

    BareWindow() => _ = new GraphicsDeviceManager(this)
    {
        PreferredBackBufferWidth = 540, PreferredBackBufferHeight = 960, GraphicsProfile = GraphicsProfile.HiDef,
    };

    internal static void Show()
    {
        using var window = new BareWindow();
        window.Run();
    }

    protected override void Draw(GameTime time)
    {
        if (pictures++ == 1)
            Console.WriteLine($"First picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:F0} ms");
        GraphicsDevice.Clear(Color.CornflowerBlue);
    }
}
