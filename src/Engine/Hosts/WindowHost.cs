using System.Numerics;
using System.Runtime.InteropServices;

namespace BrickVolley.Engine;

/// <summary>Runs the game in a window until it is closed.</summary>
public static class WindowHost
{
    /// <param name="start">Makes the first nodes; called once the window is open.</param>
    public static void Run(HostSettings settings, Action start)
    {
        var still = settings.FirstPicture != "" ? new StillPicture(Path.Combine(settings.AssetFolder, settings.FirstPicture)) : null;
        App.AssetFolder = settings.AssetFolder;
        App.DataFolder = settings.DataFolder != "" ? settings.DataFolder : Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            settings.Title.Replace(" ", ""));
        Guard.Call(static folder => Directory.CreateDirectory(folder), App.DataFolder, "The player's folder");
        using var owner = FolderOwner.Take(App.DataFolder, out var hasAnswered);
        if (owner is null)
        {
            if (!hasAnswered)
                Sdl.Tell(settings.Title, $"{settings.Title} is already running, but it doesn't answer.");
            return;
        }
        using var log = Log.File = LogFile.Open(App.DataFolder);
        // Finding that out takes a while, and the window needn't wait for it.
        Task.Run(() => Log.Info($"{settings.Title} {App.Version} on {RuntimeInformation.OSDescription}, {RuntimeInformation.RuntimeIdentifier}, "
            + $"{RuntimeInformation.FrameworkDescription}; saves in {App.DataFolder}"));
        try
        {
            Open(settings, start, owner, still);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The program's end");
            throw;
        }
        finally
        {
            Log.File = null;
        }
    }

    static void Open(HostSettings settings, Action start, FolderOwner owner, StillPicture? still)
    {
        Sdl.Prepare();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        // The terminal in which it was started is closed.
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        using var window = new WindowLoop(settings, start, owner, still);
        if (!Sdl.HasDisplay)
        {
            Log.Error($"No display can be reached{(Environment.GetEnvironmentVariable("DISPLAY") is { } name ? $" at \"{name}\"" : "")}");
            Environment.ExitCode = 1;
            return;
        }
        try
        {
            window.Run();
        }
        finally
        {
            App.Close();
            World.Reset();
        }
    }

    /// <summary>Seconds that each frame counts, however long it takes: films are even then, on a slow machine too.</summary>
    internal static double? FrameTime { get; set; }

    /// <summary>Where the next picture that is drawn goes as a PNG file.</summary>
    internal static string? PicturePath { get; set; }

    /// <summary>With a frame time nobody watches: then only what is saved needs painting, and now and then a frame so that sprites load.</summary>
    internal static bool IsSeen => FrameTime is null || PicturePath is not null || Clock.Frame % 10 == 0;

    /// <summary>How often the last picture called the graphics card.</summary>
    internal static int Batches { get; set; }

    /// <summary>The view's upper left corner in the window.</summary>
    internal static Vector2 Corner { get; set; }

    /// <summary>Takes the mouse's place: a point in the window's pixels from its upper left corner, and the button.</summary>
    internal static (Vector2 Place, bool IsDown)? Pointer { get; set; }

    internal static Vector2 ToWindow(Vector2 view) => new(Corner.X + view.X, Corner.Y + View.Height - view.Y);

    internal static Vector2 FromWindow(Vector2 window) => new(window.X - Corner.X, View.Height - (window.Y - Corner.Y));

    /// <summary>The system's wish to end the program closes the window, so that everything is saved.</summary>
    static void Quit(PosixSignalContext context)
    {
        context.Cancel = true;
        App.Quit();
    }
}
