using System.Text;

namespace BrickVolley.Engine;

/// <summary>Writes files so that a crash leaves the old content or the new one, never a part.</summary>
public static class SafeFile
{
    const string freshEnding = ".new";
    const int attempts = 10;
    const int millisecondsBetween = 50;

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        try
        {
            WriteFresh(path, content);
            TakeFresh(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // What a full disk has taken, or another user's game has left, would be in the way of the next attempt.
            File.Delete(FreshOf(path));
            throw;
        }
    }

    /// <summary>
    /// Files of one folder that must agree: a crash leaves the old content of all or the new one of all, as soon as
    /// <see cref="Complete"/> has been called.
    /// </summary>
    /// <param name="note">A file in that folder, which is there while they take their places.</param>
    public static void WriteTogether(string note, IReadOnlyCollection<(string Path, byte[] Content)> files)
    {
        Complete(note);
        if (files.Count == 1)
        {
            var (path, content) = files.First();
            Write(path, content);
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(note)!);
        try
        {
            foreach (var (path, content) in files)
                WriteFresh(path, content);
            Write(note, Encoding.UTF8.GetBytes(string.Join('\n', files.Select(static file => Path.GetFileName(file.Path)))));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            foreach (var (path, _) in files)
                File.Delete(FreshOf(path));
            throw;
        }
        Complete(note);
    }

    /// <summary>Ends what a crash interrupted. Call it before any of the files is read.</summary>
    public static void Complete(string note)
    {
        if (!File.Exists(note))
            return;
        foreach (var name in File.ReadAllLines(note))
        {
            var path = Path.Combine(Path.GetDirectoryName(note)!, name);
            if (File.Exists(FreshOf(path)))
                TakeFresh(path);
        }
        File.Delete(note);
    }

    /// <summary>Where the newest content lies: after a crash that may be the fresh file, until <see cref="Complete"/> was possible.</summary>
    public static string Newest(string note, string path) =>
        File.Exists(note) && File.Exists(FreshOf(path)) && File.ReadAllLines(note).Contains(Path.GetFileName(path)) ? FreshOf(path) : path;

    /// <summary>An error if it is a link into a folder that isn't there now: that says nothing of what lies in it.</summary>
    public static void CheckLink(string path)
    {
        var target = Target(path);
        if (target != path && !Directory.Exists(Path.GetDirectoryName(target)))
            throw new DirectoryNotFoundException($"{target} can't be reached");
    }

    /// <summary>Virus scanners and backups hold a file for a moment; that is waited for.</summary>
    public static T Patiently<T>(Func<T> access)
    {
        for (var attempt = 1; ; attempt++)
            try
            {
                return access();
            }
            catch (Exception exception) when (attempt < attempts && (exception is UnauthorizedAccessException || IsHeldByOther(exception)))
            {
                Thread.Sleep(millisecondsBetween);
            }
    }

    /// <summary>With the first number at its end that no other file has.</summary>
    public static string FreeName(string path)
    {
        var number = 1;
        while (File.Exists(path + number))
            number++;
        return path + number;
    }

    /// <summary>The systems' own numbers for it: Windows, Linux, macOS.</summary>
    internal static bool IsHeldByOther(Exception exception) => exception is IOException
        && (exception.HResult & 0xFFFF) == (OperatingSystem.IsWindows() ? 32 : OperatingSystem.IsMacOS() ? 35 : 11);

    static void WriteFresh(string path, ReadOnlySpan<byte> content)
    {
        using var stream = new FileStream(FreshOf(path), FileMode.Create, FileAccess.Write, FileShare.None);
        stream.Write(content);
        stream.Flush(flushToDisk: true);
    }

    static void TakeFresh(string path) => File.Move(FreshOf(path), Target(path), overwrite: true);

    static string FreshOf(string path) => Target(path) + freshEnding;

    /// <summary>Who has put a link in a file's place, to a folder that others share, keeps it.</summary>
    static string Target(string path) =>
        new FileInfo(path) is { LinkTarget: not null } link ? link.ResolveLinkTarget(returnFinalTarget: true)!.FullName : path;
}
