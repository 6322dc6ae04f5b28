namespace BrickVolley.Tests;

/// <summary>A fresh stepped world for each test, and the errors it logged.</summary>
public abstract class WorldTest : IDisposable
{
    protected readonly SteppedHost Host = new();
    protected readonly List<string> Errors = [];

    protected WorldTest() => Log.Written += Listen;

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
