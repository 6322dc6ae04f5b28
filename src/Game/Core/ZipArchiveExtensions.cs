using System.IO.Compression;

namespace BrickVolley;

public static class ZipArchiveExtensions
{
    static readonly StringComparison caseOfPaths =
        OperatingSystem.IsWindows() || OperatingSystem.IsMacOS() ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;

    /// <summary>
    /// Unpacks a downloaded archive. One that names a file outside of the folder is refused before anything is written.
    /// </summary>
    public static void ExtractToDirectory(this ZipArchive archive, string destinationDirectoryName, bool overwrite)
    {
        if (!overwrite)
        {
            ZipFileExtensions.ExtractToDirectory(archive, destinationDirectoryName);
            return;
        }
        var folder = Path.GetFullPath(destinationDirectoryName).TrimEnd(Path.DirectorySeparatorChar) + Path.DirectorySeparatorChar;
        var files = archive.Entries.Select(entry => (Entry: entry, Path: PlaceOf(entry, folder))).ToList();
        Directory.CreateDirectory(folder);
        foreach (var (entry, path) in files)
            if (entry.Name == "")
                Directory.CreateDirectory(path);
            else
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                Replace(path, entry);
            }
    }

    static string PlaceOf(ZipArchiveEntry entry, string folder)
    {
        var path = Path.GetFullPath(Path.Combine(folder, entry.FullName));
        return path.StartsWith(folder, caseOfPaths) ? path : throw new IOException(
            $"Trying to extract file outside of destination directory. \"{entry.FullName}\" would; see https://cwe.mitre.org/data/definitions/22.html");
    }

    /// <summary>The old file stays until the new one is complete, whether the archive breaks off or the disk is full.</summary>
    static void Replace(string path, ZipArchiveEntry entry)
    {
        var fresh = path + ".new";
        try
        {
            using (var from = entry.Open())
            using (var to = File.Create(fresh))
            {
                from.CopyTo(to);
                to.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, true);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }
}
