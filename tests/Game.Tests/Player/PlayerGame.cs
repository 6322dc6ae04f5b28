/*
 * Runs the player data on a stepped clock, with saves in a temporary folder that all runs of a
 * test share. Start replaces host and manager and loads what the last run saved; Dispose closes
 * the game before it deletes the folder.
 */
using BrickVolley.Tests.Config;

namespace BrickVolley.Tests.Player;

/// <summary>The player data on a stepped clock, with a save folder of its own. Each <see cref="Start"/> is a run of the game.</summary>
public abstract class PlayerGame : IDisposable
{
    protected readonly string Folder = Directory.CreateTempSubdirectory("saves").FullName;
    protected readonly List<string> Warnings = [];

    protected SteppedHost Host { get; private set; } = new();

    protected PlayerGame()
    {
        Tables.Get<ResConfig>();
        Log.Written += Remember;
    }

    protected static PlayerInfoManager Manager => PlayerInfoManager.instance;

    protected static PlayerInfo7 Player => Manager.CurPlayerInfo;

    protected string FileOf(string name) => Path.Combine(Folder, name);

    protected void Start(bool clockIsTrusted = true)
    {
        // Taken before the host is replaced: the time played is added to the jump, so the new run
        // goes on where the last one ended.
        var jump = Host.Jump + TimeSpan.FromSeconds(Clock.UnscaledNow);
        Host = new SteppedHost { Jump = jump };
        App.DataFolder = Folder;
        GlobalValue.saveDataException = false;
        GlobalValue.gameLoading = true;
        var manager = new PlayerInfoManager();
        World.Scene.Add(new Node("player", manager));
        manager.Run(manager.InitOrLoadSaveingFile());
        Host.Step();
        // Without trust neither the data center nor the time check is started.
        if (!clockIsTrusted)
            return;
        DataCenter.Ins.InitDatas();
        var checker = new SystemTimeChecker();
        World.Scene.Add(new Node("clock", checker));
        checker.StartCheckTime();
    }

    public virtual void Dispose()
    {
        Host.Close();
        Log.Written -= Remember;
        Host.Dispose();
        // No save may still be under way when the folder goes.
        SaveFile.Finish();
        Directory.Delete(Folder, true);
    }

    void Remember(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Warning)
            Warnings.Add(entry.Message);
    }
}
