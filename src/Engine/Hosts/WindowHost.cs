using System.Runtime.InteropServices;

namespace BrickVolley.Engine;

/// <summary>Runs the game in a window until it is closed.</summary>
public static class WindowHost
{
    /// <param name="start">Makes the first nodes; called once the window is open.</param>
    public static void Run(HostSettings settings, Action start)
    {
        // The first drawing costs many times the later ones; it gets done while the window opens.
        Task.Run(SvgSprite.WarmUp);
        World.Reset();
        App.AssetFolder = settings.AssetFolder;
        App.DataFolder = settings.DataFolder != "" ? settings.DataFolder : Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
            settings.Title.Replace(" ", ""));
        Directory.CreateDirectory(App.DataFolder);

        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var window = new WindowLoop(settings, start);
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

    /// <summary>Writes the next picture that is drawn to a PNG file.</summary>
    public static void SavePicture(string path) => WindowLoop.PicturePath = path;

    /// <summary>The system's wish to end the program closes the window, so that everything is saved.</summary>
    static void Quit(PosixSignalContext context)
    {
        context.Cancel = true;
        App.Quit();
    }
}
