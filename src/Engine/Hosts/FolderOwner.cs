using System.Diagnostics;

namespace BrickVolley.Engine;

/// <summary>
/// One running game owns the player's folder, since two would overwrite each other's saves. Whoever starts a second one
/// calls the first to the front.
/// </summary>
sealed class FolderOwner : IDisposable
{
    /// <summary>On a slow machine the first one may still be opening its window.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    readonly FileStream? held;
    readonly string call;

    FolderOwner(FileStream? held, string call) => (this.held, this.call) = (held, call);

    /// <summary>Null when another game has it; <paramref name="hasAnswered"/> tells whether that one came to the front.</summary>
    internal static FolderOwner? Take(string folder, out bool hasAnswered)
    {
        var call = Path.Combine(folder, "running.call");
        hasAnswered = false;
        if (Hold(folder, call) is { } owner)
            return owner;
        try
        {
            File.WriteAllBytes(call, []);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }
        var since = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(since) < patience)
        {
            Thread.Sleep(50);
            // The other one may just have been closing.
            if (Hold(folder, call) is { } late)
                return late;
            hasAnswered = !File.Exists(call);
            if (hasAnswered)
                return null;
        }
        Remove(call);
        return null;
    }

    /// <summary>Whether somebody tried to start the game again since this was last asked.</summary>
    internal bool WasCalled() => held is not null && File.Exists(call) && Remove(call);

    public void Dispose() => held?.Dispose();

    static FolderOwner? Hold(string folder, string call)
    {
        var path = Path.Combine(folder, "running.lock");
        try
        {
            var held = Open(path);
            Remove(call);
            return new FolderOwner(held, call);
        }
        catch (IOException exception) when (SafeFile.IsHeldByOther(exception))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, nothing can be overwritten either; the game tells the player.
            return new FolderOwner(null, call);
        }
    }

    static FileStream Open(string path)
    {
        try
        {
            return new(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            // It belongs to another user. Unless his game is running, it gives way if the folder is this one's.
            FailIfHeld(path);
            File.Delete(path);
            return new(path, FileMode.CreateNew, FileAccess.Write, FileShare.None);
        }
    }

    static void FailIfHeld(string path)
    {
        try
        {
            File.OpenHandle(path, FileMode.Open, FileAccess.Read, FileShare.None).Dispose();
        }
        catch (UnauthorizedAccessException)
        {
            // Nobody can tell.
        }
    }

    /// <summary>Fails while the other game is still writing it.</summary>
    static bool Remove(string call)
    {
        try
        {
            File.Delete(call);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
