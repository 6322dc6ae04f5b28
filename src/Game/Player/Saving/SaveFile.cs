using System.Collections.Concurrent;

namespace BrickVolley;

/// <summary>The file of one record. One that can't be read is set aside before anything takes its place.</summary>
sealed class SaveFile(string path)
{
    static readonly ConcurrentQueue<Exception> failures = new();
    static Task work = Task.CompletedTask;

    readonly string older = path + ".older";
    byte[]? waiting;
    bool isToSetAside;

    static SaveFile() => Task.Run(SaveWriter.Prepare);

    public bool Exists => File.Exists(path);

    /// <summary>What was found at the start could not be read.</summary>
    public bool IsUnreadable { get; private set; }

    /// <summary>In its place there was a copy from the start before.</summary>
    public bool HasOlder { get; private set; }

    /// <summary>The record, or nothing if the file holds another one; an error if it can't be read.</summary>
    public T? Read<T>() where T : class, ISaved, new()
    {
        Finish();
        isToSetAside = IsUnreadable = true;
        var file = File.ReadAllBytes(path);
        var record = SaveReader.Read<T>(file);
        IsUnreadable = false;
        isToSetAside = record is null;
        if (record is not null)
            InBackground(() => SafeFile.Write(older, file));
        return record;
    }

    /// <summary>The record as it was when the game was started before, or nothing.</summary>
    public T? ReadOlder<T>() where T : class, ISaved, new()
    {
        try
        {
            var record = File.Exists(older) ? SaveReader.Read<T>(File.ReadAllBytes(older)) : null;
            HasOlder = record is not null;
            return record;
        }
        catch (Exception exception)
        {
            Log.Warning($"{Path.GetFileName(older)}: {exception.Message}");
            return null;
        }
    }

    /// <summary>Stores the record as it is now. The disk does its part in the background, each time with the newest state.</summary>
    public void Save<T>(T record) where T : class, ISaved
    {
        var file = SaveWriter.Write(record);
        SetAside();
        if (Interlocked.Exchange(ref waiting, file) is null)
            InBackground(() => SafeFile.Write(path, Interlocked.Exchange(ref waiting, null)!));
    }

    /// <summary>Stores the record before it returns; a failure is the caller's.</summary>
    public void SaveNow<T>(T record) where T : class, ISaved
    {
        Finish();
        SetAside();
        SafeFile.Write(path, SaveWriter.Write(record));
    }

    public void Delete()
    {
        Finish();
        File.Delete(path);
        File.Delete(older);
    }

    /// <summary>Waits until all saves of all files are on the disk.</summary>
    public static void Finish() => work.Wait();

    /// <summary>Why something could not be written in the background, which has no log of its own.</summary>
    public static Exception? NextFailure() => failures.TryDequeue(out var failure) ? failure : null;

    static void InBackground(Action write) => work = work.ContinueWith(_ =>
    {
        try
        {
            write();
        }
        catch (Exception exception)
        {
            failures.Enqueue(exception);
        }
    }, TaskScheduler.Default);

    void SetAside()
    {
        if (!isToSetAside || !Exists)
            return;
        var number = 1;
        while (File.Exists($"{path}.unreadable{number}"))
            number++;
        // A copy: who ends the program now still has a file here, and finds the older one again.
        File.Copy(path, $"{path}.unreadable{number}");
        isToSetAside = false;
        Log.Warning($"{Path.GetFileName(path)} could not be read and is now {Path.GetFileName(path)}.unreadable{number}");
    }
}
