namespace BrickVolley;

/// <summary>The file of one record. One that can't be read is set aside before anything takes its place.</summary>
sealed class SaveFile(string path)
{
    static Task work = Task.CompletedTask;
    static volatile Exception? failure;

    /// <summary>The newest state of what isn't on the disk yet.</summary>
    static (SaveFile File, byte[] Content)[]? waiting;

    readonly string path = path;
    readonly string older = path + ".older";

    /// <summary>What the disk holds, as far as this run knows.</summary>
    byte[]? known;

    /// <summary>This run has its record, or a copy lies beside it.</summary>
    bool mayBeReplaced;

    /// <summary>A newer version of the game wrote it. What only that one knows is in the copy that is kept.</summary>
    public bool IsNewer { get; private set; }

    static SaveFile() => Task.Run(SaveWriter.Prepare);

    public bool Exists => File.Exists(path);

    string Folder => Path.GetDirectoryName(path)!;

    /// <summary>What was found at the start could not be read, or only the copy from the start before was left.</summary>
    public bool IsUnreadable { get; private set; }

    /// <summary>That copy has taken its place.</summary>
    public bool HasOlder { get; private set; }

    /// <summary>Why the newest state isn't on the disk; nothing once it is.</summary>
    public static Exception? Failure => failure;

    /// <summary>
    /// The record, or as it was when the game was started before; nothing for a new player. An error only while the system
    /// keeps a file shut, which says nothing of what is in it.
    /// </summary>
    /// <param name="withoutShut">Such a file counts as unreadable.</param>
    public T? Load<T>(bool withoutShut = false) where T : class, ISaved, new()
    {
        Finish();
        known = Open(Newest(withoutShut), withoutShut);
        var record = Parse<T>(known, path);
        mayBeReplaced = record is not null;
        (IsUnreadable, HasOlder) = (false, false);
        if (record is not null)
        {
            var file = known!;
            InBackground(() => SafeFile.Write(older, file));
            return record;
        }
        record = Parse<T>(Open(older, withoutShut), older);
        HasOlder = record is not null;
        IsUnreadable = HasOlder || known is not null || Exists;
        return record;
    }

    string Newest(bool withoutShut)
    {
        var note = NoteIn(Folder);
        try
        {
            return SafeFile.Newest(note, path);
        }
        catch (Exception exception) when (withoutShut && exception is IOException or UnauthorizedAccessException)
        {
            File.Delete(note);
            return path;
        }
    }

    static byte[]? Open(string file, bool withoutShut)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception exception) when (withoutShut && exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning("Error: " + exception.Message);
            return null;
        }
    }

    static T? Parse<T>(byte[]? content, string path) where T : class, ISaved, new()
    {
        try
        {
            return content is null ? null : SaveReader.Read<T>(content);
        }
        catch (Exception exception)
        {
            Log.Warning($"Error: {Path.GetFileName(path)}: {exception.Message}");
            return null;
        }
    }

    public void KeepNewer() => (IsNewer, mayBeReplaced) = (true, false);

    /// <summary>The record as it is now, for <see cref="Save"/>.</summary>
    public (SaveFile, byte[]) With<T>(T record) where T : class, ISaved => (this, SaveWriter.Write(record));

    /// <summary>
    /// Stores records that belong together: after a crash all are as they were before, or all as now. The disk does its
    /// part in the background, each time with the newest state. So each call names the same files.
    /// </summary>
    public static void Save(params (SaveFile File, byte[] Content)[] records)
    {
        try
        {
            SetAside(records);
        }
        catch (Exception exception)
        {
            failure = exception;
            return;
        }
        if (Interlocked.Exchange(ref waiting, records) is null)
            InBackground(() => Write(Interlocked.Exchange(ref waiting, null)!));
    }

    /// <summary>The same before it returns; a failure is the caller's, too.</summary>
    public static void SaveNow(params (SaveFile File, byte[] Content)[] records)
    {
        Finish();
        try
        {
            SetAside(records);
            Write(records);
        }
        catch (Exception exception)
        {
            failure = exception;
            throw;
        }
    }

    static string NoteIn(string folder) => Path.Combine(folder, "saving");

    static void Write((SaveFile File, byte[] Content)[] records)
    {
        var changed = records.Where(static record => !record.File.Holds(record.Content)).ToArray();
        if (changed.Length == 0)
            return;
        SafeFile.WriteTogether(NoteIn(changed[0].File.Folder), [.. changed.Select(static record => (record.File.path, record.Content))]);
        foreach (var (file, content) in changed)
            file.known = content;
    }

    bool Holds(byte[] content) => content.AsSpan().SequenceEqual(known) && Exists;

    public void Delete()
    {
        Finish();
        known = null;
        File.Delete(path);
        File.Delete(older);
    }

    /// <summary>Waits until all saves of all files are on the disk.</summary>
    public static void Finish() => work.Wait();

    static void InBackground(Action write) => work = work.ContinueWith(_ =>
    {
        try
        {
            write();
            failure = null;
        }
        catch (Exception exception)
        {
            failure = exception;
        }
    }, TaskScheduler.Default);

    static void SetAside((SaveFile File, byte[] Content)[] records)
    {
        foreach (var (file, _) in records)
            if (!file.mayBeReplaced)
                file.SetAside();
    }

    void SetAside()
    {
        Finish();
        SafeFile.Complete(NoteIn(Folder));
        if (Exists)
            KeepCopy();
        mayBeReplaced = true;
    }

    void KeepCopy()
    {
        var (number, reason) = (1, IsNewer ? "newer" : "unreadable");
        while (File.Exists($"{path}.{reason}{number}"))
            number++;
        var copy = $"{path}.{reason}{number}";
        try
        {
            // A copy: who ends the program now still has a file here, and finds the older one again.
            File.Copy(path, copy);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // On a full disk each attempt would leave another empty one.
            File.Delete(copy);
            if (FileUtil.IsDiskFull(exception))
                throw;
            // What nobody may read can still get another name.
            File.Move(path, copy);
        }
        Log.Warning($"{Path.GetFileName(path)} {(IsNewer ? "is of a newer version" : "could not be read")} and is now {Path.GetFileName(copy)}");
    }
}
