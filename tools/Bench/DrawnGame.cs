using System.Numerics;
using System.Runtime;
using BrickVolley.Tools;
using Xna = Microsoft.Xna.Framework;

namespace BrickVolley.Bench;

/// <summary>The whole game, from the player's input to what the graphics card is told.</summary>
sealed class DrawnGame : IDisposable
{
    readonly Xna.Game window = new();
    readonly Atlas atlas;
    readonly BatchPainter painter;
    readonly DrawList list = new();
    readonly Surround surround;
    readonly int width;

    /// <param name="level">Of a player who has been here before.</param>
    /// <param name="width">Of the window; the view in it has always the same size.</param>
    internal DrawnGame(int level, int width = 540)
    {
        this.width = width;
        _ = new Xna.GraphicsDeviceManager(window) { PreferredBackBufferWidth = width, PreferredBackBufferHeight = 960, GraphicsProfile = Xna.Graphics.GraphicsProfile.HiDef };
        window.RunOneFrame();
        World.Reset();
        Audio.Open(Task.CompletedTask);
        View.Set(new Vector2(540, 960));
        App.AssetFolder = Path.Combine(Repository.Folder, "assets");
        App.DataFolder = Directory.CreateTempSubdirectory("bench").FullName;
        atlas = Atlas.Current = new Atlas(window.GraphicsDevice);
        painter = new BatchPainter(window.GraphicsDevice, atlas);
        surround = new Surround(window.GraphicsDevice);
        atlas.SetScale(0.5f);
        GameStart.Open(new ProgramSettings());
        RunUntil(static () => PlayerInfoManager.instance?.CurPlayerInfo is not null);
        PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum = level;
        RunUntil(static () => UIManager.Ins.curUI == UIKey.UI_Main && World.Find("GameLoading") is null);
        Run(2);
        CloseOffers();
    }

    /// <summary>Those of the day would lie in the middle of what is measured.</summary>
    internal void CloseOffers()
    {
        while (UIManager.Ins.HasBox)
        {
            UIManager.Ins.OnClickBack();
            Run(1);
        }
    }

    /// <summary>Milliseconds of the processor's time, without the drawing itself.</summary>
    internal double Frame()
    {
        var view = new Xna.Graphics.Viewport((width - 540) / 2, 0, 540, 960);
        var time = ProcessorTime.Milliseconds(() =>
        {
            World.Frame(1 / 60f);
            atlas.BeginFrame();
            surround.Paint(painter, list, view, width);
            window.GraphicsDevice.Viewport = view;
            painter.Begin();
            list.Paint(painter);
        });
        painter.End();
        World.EndFrame();
        return time;
    }

    /// <summary>
    /// The longest of so many frames. What was compiled on the way doesn't count: the game that players get is compiled
    /// already.
    /// </summary>
    /// <param name="before">Gets the share of the way, from 0 to 1.</param>
    internal double LongestFrame(int frames, Action<float>? before = null) => Enumerable.Range(0, frames).Max(frame =>
    {
        before?.Invoke(frame / (frames - 1f));
        var compiling = Compiling;
        return Frame() - (Compiling - compiling);
    });

    static double Compiling => JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;

    internal void Run(float seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            Frame();
    }

    internal void RunUntil(Func<bool> condition)
    {
        while (!condition())
            Frame();
    }

    public void Dispose()
    {
        // No picture was ever shown, so some may still be in the making, and software drawing that is ended then may wait for ever.
        window.GraphicsDevice.GetBackBufferData(new Xna.Rectangle(0, 0, 1, 1), new Xna.Color[1], 0, 1);
        surround.Dispose();
        painter.Dispose();
        atlas.Dispose();
        Atlas.Current = null;
        window.Dispose();
        Directory.Delete(App.DataFolder, true);
    }
}
