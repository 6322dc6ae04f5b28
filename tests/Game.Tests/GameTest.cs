namespace BrickVolley.Tests;

/// <summary>A fresh game without a window for each test, on a clock that only moves when told to.</summary>
public abstract class GameTest : IDisposable
{
    protected readonly SteppedHost Host;
    protected readonly List<string> Errors = [];

    protected GameTest()
    {
        StaticState.Restore();
        Host = new SteppedHost();
        Stage.Prepare();
        Log.Written += Listen;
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
        GC.SuppressFinalize(this);
    }
}
