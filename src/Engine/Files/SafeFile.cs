namespace BrickVolley.Engine;

/// <summary>Writes files so that a crash leaves the old content or the new one, never a part.</summary>
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        var fresh = path + ".new";
        try
        {
            using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
        }
        catch (IOException)
        {
            // On a full disk the part that was written would be in the way of the next attempt.
            File.Delete(fresh);
            throw;
        }
    }
}
