using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace BrickVolley.Engine;

/// <summary>The window, and the loop that runs one frame of the game each sixtieth of a second.</summary>
sealed class WindowLoop : Game
{
    const float IconSide = 128;

    /// <summary>Finer pictures are made once a new size of the window has lasted so long.</summary>
    static readonly TimeSpan settleTime = TimeSpan.FromSeconds(0.25);

    internal static readonly Microsoft.Xna.Framework.Color Dark = new(0x15, 0x10, 0x2B);

    readonly HostSettings settings;
    readonly Action start;
    readonly FolderOwner owner;
    readonly GraphicsDeviceManager graphics;
    readonly DrawList list = new();
    readonly WindowInput input;
    readonly FramePace pace;
    readonly StillPicture? still;
    readonly TaskCompletionSource isShown = new(TaskCreationOptions.RunContinuationsAsynchronously);
    Atlas? atlas;
    BatchPainter? painter;
    Surround? surround;
    Task<Pixels>? icon;
    int pictures;
    Viewport view;
    long lastResize;
    WindowSize size;

    internal WindowLoop(HostSettings settings, Action start, FolderOwner owner, StillPicture? still)
    {
        (this.settings, this.start, this.owner, this.still) = (settings, start, owner, still);
        pace = new FramePace(Sdl.RefreshRate());
        var display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        size = HasGivenSize ? new(settings.Width, settings.Height) : WindowSize.Remembered(display.Width, display.Height);
        graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = size.Width,
            PreferredBackBufferHeight = size.Height,
            PreferredDepthStencilFormat = DepthFormat.None,
            SynchronizeWithVerticalRetrace = pace.FollowsDisplay,
        };
        Window.Title = settings.Title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => Resize();
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        input = new WindowInput(Window);
    }

    bool HasGivenSize => settings.Width > 0;

    protected override void LoadContent()
    {
        // The first drawing costs many times the later ones; it gets done while the first picture is shown, and not sooner,
        // as it would keep the window waiting.
        Task.Run(SvgSprite.WarmUp);
        var adapter = GraphicsDevice.Adapter;
        Log.Info($"Drawn by {adapter.Description} on a display of {adapter.CurrentDisplayMode.Width} × {adapter.CurrentDisplayMode.Height}");
        if (size.IsMaximized)
            Sdl.Maximize(Window.Handle);
        Resize();
    }

    void Begin()
    {
        // The system may have asked for the end while the window opened.
        var isOver = App.WantsToQuit;
        World.Reset();
        if (isOver)
            App.Quit();
        atlas = Atlas.Current = new Atlas(GraphicsDevice);
        painter = new BatchPainter(GraphicsDevice, atlas);
        surround = new Surround(GraphicsDevice);
        atlas.SetScale(Scale);
        // Nobody can listen to a film whose frames count as long as they like.
        if (WindowHost.FrameTime is null)
            Audio.Open(isShown.Task);
        Guard.Call(start, "The start");
        // The first scene stands before its first picture.
        World.Frame(0);
        World.EndFrame();
    }

    protected override void OnActivated(object sender, EventArgs args) => App.SetActivation(true);

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        input.LetGo();
        App.SetActivation(false);
    }

    protected override void Draw(GameTime time)
    {
        if (++pictures == 2)
            Log.Debug($"First picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:F0} ms");
        if (atlas is null)
        {
            // The window lets it be seen when this returns. Some drivers notice only with the second picture how large the
            // window has become; all else follows.
            if (pictures <= 2 && still?.Show(GraphicsDevice, view) == true)
                return;
            still?.Dispose();
            Begin();
        }
        var seconds = WindowHost.FrameTime ?? pace.Next();
        var isMinimized = Sdl.IsMinimized(Window.Handle);
        App.SetFocus(!isMinimized);
        input.Feed(IsActive);
        Guard.Call(World.Frame, (float)seconds, "A frame");
        if (!isMinimized && WindowHost.IsSeen)
            Paint();
        Guard.Call(World.EndFrame, "The end of a frame");
        AfterFirstPicture();
        if (owner.WasCalled())
            Sdl.BringForward(Window.Handle);
        if (!App.WantsToQuit)
            return;
        if (App.Trouble is { } why)
        {
            Environment.ExitCode = 1;
            Sdl.Tell(settings.Title, why);
        }
        Exit();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        if (!HasGivenSize)
            size.Remember();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            Atlas.Current = null;
            surround?.Dispose();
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
        size = Sdl.IsMaximized(Window.Handle) ? size with { IsMaximized = true } : new(window.Width, window.Height);
        var (corner, seen) = View.Fit(new Vector2(window.Width, window.Height));
        view = new Viewport((int)corner.X, (int)corner.Y, (int)seen.X, (int)seen.Y);
        WindowHost.Corner = new Vector2(view.X, view.Y);
        View.Set(seen);
        lastResize = Stopwatch.GetTimestamp();
    }

    void Paint()
    {
        if (Stopwatch.GetElapsedTime(lastResize) > settleTime)
            atlas!.SetScale(Scale);
        atlas!.BeginFrame();
        surround!.Paint(painter!, list, view, Window.ClientBounds.Width);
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

    /// <summary>The icon and the sounds can wait until the first picture is there.</summary>
    void AfterFirstPicture()
    {
        if (Clock.Frame == 10)
            isShown.TrySetResult();
        if (Clock.Frame == 10 && Assets.Find<Sprite>(settings.Icon) is { } sprite)
            icon = Task.Run(() => Pixels.Of(sprite, IconSide / sprite.Size.X));
        if (icon is not { IsCompleted: true })
            return;
        if (icon.IsCompletedSuccessfully)
            Sdl.SetIcon(Window.Handle, icon.Result);
        icon = null;
    }

    void Save(string path)
    {
        var bytes = new byte[view.Width * view.Height * 4];
        GraphicsDevice.GetBackBufferData(view.Bounds, bytes, 0, bytes.Length);
        new Pixels(view.Width, view.Height, bytes).Save(path);
    }
}
