using System.Collections.Concurrent;

namespace BrickVolley;

/// <summary>The file of one record. One that can't be read is set aside before anything takes its place.</summary>
sealed class SaveFile(string path)
{
    static readonly ConcurrentQueue<Exception> failures = new();
    static Task work = Task.CompletedTask;

    /// <summary>The newest state of what isn't on the disk yet.</summary>
    static (SaveFile File, byte[] Content)[]? waiting;

    readonly string path = path;
    readonly string older = path + ".older";

    /// <summary>What the disk holds, if this run wrote it.</summary>
    byte[]? written;

    bool isToSetAside;

    /// <summary>A newer version of the game wrote it. What only that one knows is in the copy that is kept.</summary>
    public bool IsNewer { get; private set; }

    static SaveFile() => Task.Run(SaveWriter.Prepare);

    public bool Exists => File.Exists(path);

    string Folder => Path.GetDirectoryName(path)!;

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

    public void KeepNewer() => isToSetAside = IsNewer = true;

    /// <summary>The record as it is now, for <see cref="Save"/>.</summary>
    public (SaveFile, byte[]) With<T>(T record) where T : class, ISaved => (this, SaveWriter.Write(record));

    /// <summary>
    /// Stores records that belong together: after a crash all are as they were before, or all as now. The disk does its
    /// part in the background, each time with the newest state. So each call names the same files.
    /// </summary>
    public static void Save(params (SaveFile File, byte[] Content)[] records)
    {
        foreach (var (file, _) in records)
            file.SetAside();
        if (Interlocked.Exchange(ref waiting, records) is null)
            InBackground(() => Write(Interlocked.Exchange(ref waiting, null)!));
    }

    /// <summary>The same before it returns; a failure is the caller's.</summary>
    public static void SaveNow(params (SaveFile File, byte[] Content)[] records)
    {
        Finish();
        foreach (var (file, _) in records)
            file.SetAside();
        Write(records);
    }

    /// <summary>Ends what a crash interrupted. Before the first record of the folder is read.</summary>
    public static void Complete(string folder) => SafeFile.Complete(NoteIn(folder));

    static string NoteIn(string folder) => Path.Combine(folder, "saving");

    static void Write((SaveFile File, byte[] Content)[] records)
    {
        var changed = records.Where(static record => !record.File.Holds(record.Content)).ToArray();
        if (changed.Length == 0)
            return;
        SafeFile.WriteTogether(NoteIn(changed[0].File.Folder), [.. changed.Select(static record => (record.File.path, record.Content))]);
        foreach (var (file, content) in changed)
            file.written = content;
    }

    bool Holds(byte[] content) => content.AsSpan().SequenceEqual(written) && Exists;

    public void Delete()
    {
        Finish();
        written = null;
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
        var (number, reason) = (1, IsNewer ? "newer" : "unreadable");
        while (File.Exists($"{path}.{reason}{number}"))
            number++;
        var copy = $"{path}.{reason}{number}";
        try
        {
            // A copy: who ends the program now still has a file here, and finds the older one again.
            File.Copy(path, copy);
        }
        catch (IOException)
        {
            // On a full disk each attempt would leave another empty one.
            File.Delete(copy);
            throw;
        }
        isToSetAside = false;
        Log.Warning($"{Path.GetFileName(path)} {(IsNewer ? "is of a newer version" : "could not be read")} and is now {Path.GetFileName(copy)}");
    }
}
