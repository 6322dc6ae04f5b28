using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace BrickVolley.Engine;

/// <summary>The window, and the loop that runs one frame of the game each sixtieth of a second.</summary>
sealed class WindowLoop : Game
{
    const double FrameTime = 1 / 60.0, LongestFrame = 0.1, NearlyEven = 0.004;

    /// <summary>Finer pictures are made once a new size of the window has lasted so long.</summary>
    static readonly TimeSpan settleTime = TimeSpan.FromSeconds(0.25);

    static readonly Microsoft.Xna.Framework.Color dark = new(0x15, 0x10, 0x2B);

    readonly Action start;
    readonly GraphicsDeviceManager graphics;
    readonly DrawList list = new();
    readonly WindowInput input;
    readonly double shortestFrame;
    Atlas? atlas;
    BatchPainter? painter;
    Viewport view;
    long lastFrame, lastResize;
    double owed;

    internal WindowLoop(HostSettings settings, Action start)
    {
        this.start = start;
        // The display sets the pace where that gives sixty pictures a second.
        var rate = Sdl.RefreshRate();
        var isEven = rate > 0 && (rate + 1) % 60 <= 2;
        shortestFrame = isEven ? FrameTime * 0.75 : FrameTime;
        var display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        var fit = Math.Min(1, Math.Min(display.Width / (float)settings.Width, display.Height * 0.9f / settings.Height));
        graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = (int)(settings.Width * fit),
            PreferredBackBufferHeight = (int)(settings.Height * fit),
            PreferredDepthStencilFormat = DepthFormat.None,
            SynchronizeWithVerticalRetrace = isEven,
        };
        Window.Title = settings.Title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => Resize();
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        input = new WindowInput(Window);
    }

    protected override void LoadContent()
    {
        atlas = Atlas.Current = new Atlas(GraphicsDevice);
        painter = new BatchPainter(GraphicsDevice, atlas);
        Resize();
        atlas.SetScale(Scale);
        Guard.Call(start, "The start");
        // The first scene stands before the first picture.
        World.Frame(0);
        World.EndFrame();
        lastFrame = Stopwatch.GetTimestamp();
    }

    protected override void OnActivated(object sender, EventArgs args) => App.SetActivation(true);

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        input.LetGo();
        App.SetActivation(false);
    }

    protected override void Draw(GameTime time)
    {
        var seconds = NextFrame();
        var isMinimized = Sdl.IsMinimized(Window.Handle);
        App.SetFocus(!isMinimized);
        input.Feed(IsActive);
        World.Frame((float)seconds);
        if (!isMinimized)
            Paint();
        World.EndFrame();
        if (App.WantsToQuit)
            Exit();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            Atlas.Current = null;
            painter?.Dispose();
            atlas?.Dispose();
        }
        base.Dispose(disposing);
    }

    /// <summary>Pixels to a canvas unit.</summary>
    static float Scale => Math.Max(View.Width / 1080, View.Height / 1920);

    void Resize()
    {
        var window = Window.ClientBounds;
        if (window.Width <= 0 || window.Height <= 0)
            return;
        var (corner, size) = View.Fit(new Vector2(window.Width, window.Height));
        view = new Viewport((int)corner.X, (int)corner.Y, (int)size.X, (int)size.Y);
        WindowHost.Corner = new Vector2(view.X, view.Y);
        View.Set(size);
        lastResize = Stopwatch.GetTimestamp();
    }

    void Paint()
    {
        if (Stopwatch.GetElapsedTime(lastResize) > settleTime)
            atlas!.SetScale(Scale);
        atlas!.BeginFrame();
        GraphicsDevice.Clear(dark);
        GraphicsDevice.Viewport = view;
        painter!.Begin();
        list.Paint(painter);
        painter.End();
        WindowHost.Batches = painter.Batches;
        if (WindowHost.PicturePath is { } path)
        {
            WindowHost.PicturePath = null;
            Guard.Call(Save, path, "The picture of the window");
        }
    }

    /// <summary>Waits for its time; gives the seconds since the last one, evened out where they nearly are.</summary>
    double NextFrame()
    {
        double real;
        while ((real = Stopwatch.GetElapsedTime(lastFrame).TotalSeconds) < shortestFrame)
        {
            if (shortestFrame - real > 0.002)
                Thread.Sleep(1);
            else
                Thread.SpinWait(50);
        }
        lastFrame = Stopwatch.GetTimestamp();
        owed = Math.Min(owed + real, LongestFrame);
        var seconds = Math.Abs(owed - FrameTime) < NearlyEven ? FrameTime : owed;
        owed -= seconds;
        return seconds;
    }

    void Save(string path)
    {
        var bytes = new byte[view.Width * view.Height * 4];
        GraphicsDevice.GetBackBufferData(view.Bounds, bytes, 0, bytes.Length);
        new Pixels(view.Width, view.Height, bytes).Save(path);
    }
}
