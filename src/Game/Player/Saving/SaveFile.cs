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

    /// <summary>The player goes on without what the system keeps shut: that counts as unreadable.</summary>
    public bool GoesWithoutShut { get; set; }

    public SaveState Found { get; private set; }

    static SaveFile() => Task.Run(SaveWriter.Prepare);

    public bool Exists => File.Exists(path);

    string Folder => Path.GetDirectoryName(path)!;

    /// <summary>Why the newest state isn't on the disk; nothing once it is.</summary>
    public static Exception? Failure => failure;

    /// <summary>
    /// The record, or as it was when the game was started before; nothing for a new player. An error only while the system
    /// keeps a file shut, which says nothing of what is in it.
    /// </summary>
    public T? Load<T>() where T : class, ISaved, new() => Load(SaveReader.Read<T>);

    public T? Load<T>(Func<byte[], T?> read) where T : class
    {
        Finish();
        known = Open(Newest());
        var record = Parse(known, path, read);
        mayBeReplaced = record is not null;
        if (record is not null)
        {
            Found = SaveState.Whole;
            var file = known!;
            InBackground(() => SafeFile.Write(older, file));
            return record;
        }
        record = Parse(Open(older), older, read);
        Found = record is not null ? SaveState.Older : known is not null || Exists ? SaveState.Lost : SaveState.None;
        return record;
    }

    string Newest()
    {
        var note = NoteIn(Folder);
        try
        {
            return SafeFile.Newest(note, path);
        }
        catch (Exception exception) when (GoesWithoutShut && exception is IOException or UnauthorizedAccessException)
        {
            File.Delete(note);
            return path;
        }
    }

    byte[]? Open(string file)
    {
        try
        {
            SafeFile.CheckLink(file);
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception exception) when (GoesWithoutShut && exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning("Error: " + exception.Message);
            return null;
        }
    }

    static T? Parse<T>(byte[]? content, string path, Func<byte[], T?> read) where T : class
    {
        try
        {
            return content is null ? null : read(content);
        }
        catch (Exception exception)
        {
            Log.Warning($"Error: {Path.GetFileName(path)}: {exception.Message}");
            return null;
        }
    }

    public void KeepNewer() => (Found, mayBeReplaced) = (SaveState.Newer, false);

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
        SafeFile.CheckLink(path);
        if (Exists)
            KeepCopy();
        mayBeReplaced = true;
    }

    void KeepCopy()
    {
        var isNewer = Found == SaveState.Newer;
        var copy = SafeFile.FreeName($"{path}.{(isNewer ? "newer" : "unreadable")}");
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
        Log.Warning($"{Path.GetFileName(path)} {(isNewer ? "is of a newer version" : "could not be read")} and is now {Path.GetFileName(copy)}");
    }
}
