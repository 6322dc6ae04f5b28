using System.Runtime.CompilerServices;

namespace BrickVolley.Tests;

/// <summary>A fresh game without a window for each test, on a clock that only moves when told to.</summary>
public abstract class GameTest : IDisposable
{
    protected SteppedHost Host { get; private set; } = null!;

    protected readonly List<string> Errors = [];

    /// <summary>The player's own folder, empty at the start of each test.</summary>
    protected readonly string Folder = Directory.CreateTempSubdirectory("game").FullName;

    /// <summary>Players of long ago have it.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "mNewSurvivalLevelNum")]
    protected static extern ref int NewSurvivalLevel(PlayerInfo7 player);

    protected GameTest()
    {
        Begin();
        Log.Written += Listen;
    }

    /// <summary>Closes the window and starts the program again in the same folder, some time later.</summary>
    protected void Restart(TimeSpan later = default)
    {
        later += Host.Jump + TimeSpan.FromSeconds(Clock.UnscaledNow);
        Host.Close();
        Host.Dispose();
        Begin();
        Host.Jump = later;
    }

    void Begin()
    {
        StaticState.Restore();
        Host = new SteppedHost();
        App.DataFolder = Folder;
        App.AssetFolder = Repository.Assets;
        Stage.Prepare();
    }

    /// <summary>Closes what has come by itself on the home screen; one box may open the next.</summary>
    protected void CloseBoxes()
    {
        while (Host.RunUntil(static () => UIManager.Ins.HasBox, 3))
        {
            UIManager.Ins.OnClickBack();
            if (UIManager.Ins.BoxIsOpened(UIKey.UI_Reward))
                Host.Click(View.Size / 2);
            Host.Run(1);
        }
    }

    void Listen(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error)
            Errors.Add(entry.Message);
    }

    public virtual void Dispose()
    {
        Log.Written -= Listen;
        Host.Dispose();
        SaveFile.Finish();
        Directory.Delete(Folder, true);
        // For the tests that don't start from here.
        StaticState.Restore();
        GC.SuppressFinalize(this);
    }
}
