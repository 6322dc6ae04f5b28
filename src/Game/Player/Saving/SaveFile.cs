using System.Collections.Concurrent;

namespace BrickVolley;

/// <summary>The file of one record. One that can't be read is set aside before anything takes its place.</summary>
sealed class SaveFile(string path)
{
    static readonly ConcurrentQueue<string> failures = new();
    static Task work = Task.CompletedTask;

    byte[]? waiting;
    bool isUnreadable;

    static SaveFile() => Task.Run(SaveWriter.Prepare);

    public bool Exists => File.Exists(path);

    /// <summary>The record, or nothing if the file holds another one; an error if it can't be read.</summary>
    public T? Read<T>() where T : class, ISaved, new()
    {
        Finish();
        isUnreadable = true;
        var record = SaveReader.Read<T>(File.ReadAllBytes(path));
        isUnreadable = record is null;
        return record;
    }

    /// <summary>Stores the record as it is now. The disk does its part in the background, each time with the newest state.</summary>
    public void Save<T>(T record) where T : class, ISaved
    {
        var file = SaveWriter.Write(record);
        SetAside();
        if (Interlocked.Exchange(ref waiting, file) is null)
            work = work.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default);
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
    }

    /// <summary>Waits until all saves of all files are on the disk.</summary>
    public static void Finish() => work.Wait();

    /// <summary>The background has no log of its own.</summary>
    public static void TellFailures()
    {
        while (failures.TryDequeue(out var message))
            Log.Warning("Error: " + message);
    }

    void WriteWaiting()
    {
        try
        {
            SafeFile.Write(path, Interlocked.Exchange(ref waiting, null)!);
        }
        catch (Exception exception)
        {
            failures.Enqueue(exception.Message);
        }
    }

    void SetAside()
    {
        if (!isUnreadable || !Exists)
            return;
        var number = 1;
        while (File.Exists($"{path}.unreadable{number}"))
            number++;
        File.Move(path, $"{path}.unreadable{number}");
        isUnreadable = false;
        Log.Warning($"{Path.GetFileName(path)} could not be read and is now {Path.GetFileName(path)}.unreadable{number}");
    }
}
