using System.Numerics;
using BrickVolley.Demo;
using Xna = Microsoft.Xna.Framework;

namespace BrickVolley.Bench;

/// <summary>From the player's input to what the graphics card is told.</summary>
sealed class HomeFrame : Figure
{
    const int Frames = 600;

    protected override string What => "of the processor's time for a frame of the home screen, without the drawing itself";

    protected override double Bound => 6;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new Xna.Game();
        _ = new Xna.GraphicsDeviceManager(game) { PreferredBackBufferWidth = 540, PreferredBackBufferHeight = 960, GraphicsProfile = Xna.Graphics.GraphicsProfile.HiDef };
        game.RunOneFrame();
        World.Reset();
        View.Set(new Vector2(540, 960));
        App.AssetFolder = Path.Combine(Repository.Folder, "assets");
        App.DataFolder = Directory.CreateTempSubdirectory("bench").FullName;
        using var atlas = Atlas.Current = new Atlas(game.GraphicsDevice);
        using var painter = new BatchPainter(game.GraphicsDevice, atlas);
        atlas.SetScale(0.5f);
        var list = new DrawList();
        GameStart.Open(new ProgramSettings());

        var times = new List<double>();
        // The start, the loading screen and all pictures lie in the first seconds.
        for (var frame = 0; times.Count < Frames; frame++)
        {
            if (PlayerInfoManager.instance?.CurPlayerInfo is { } player)
                player.CurrentLevelNum = 12;
            var isHome = frame > 900 && UIManager.Ins.curUI == UIKey.UI_Main;
            var time = Milliseconds(() =>
            {
                World.Frame(1 / 60f);
                atlas.BeginFrame();
                painter.Begin();
                list.Paint(painter);
            });
            if (isHome)
                times.Add(time);
            painter.End();
            World.EndFrame();
        }
        Directory.Delete(App.DataFolder, true);
        return Median(times);
    }
}
