using System.Globalization;
using System.IO.Compression;
using System.Text.RegularExpressions;

namespace BrickVolley;

/// <summary>
/// An archive of levels from the web. None of it takes the place of an installed level before all of it was found to be
/// what the host promised, and to be playable.
/// </summary>
static partial class LevelPack
{
    /// <summary>Bytes, far above any real one.</summary>
    const long largestPack = 200_000_000;
    const int mostEntries = 10_000;

    /// <summary>What a download must leave for saves and everybody else.</summary>
    const long reserve = 100_000_000;

    /// <summary>Its first part names the folder of its levels, so it must not lead elsewhere.</summary>
    internal static bool IsName(string name) => PlainName().IsMatch(name);

    /// <summary>Bytes that may come.</summary>
    internal static long Room()
    {
        try
        {
            return Math.Clamp(new DriveInfo(App.DataFolder).AvailableFreeSpace - reserve, 0, largestPack);
        }
        catch (ArgumentException)
        {
            // The folder lies on another machine, which doesn't say.
            return largestPack;
        }
    }

    /// <param name="sum">Of the whole file, as the host's list has it.</param>
    internal static void Install(string file, string name, string sum)
    {
        try
        {
            if (!VantorHelper.CalculateMD5(file).Equals(sum, StringComparison.OrdinalIgnoreCase))
                throw new InvalidDataException("it isn't the file that the list names");
            using var archive = ZipFile.OpenRead(file);
            Check(archive);
            archive.ExtractToDirectory(LevelFile.Downloaded(name[..name.IndexOf('-')]), overwrite: true);
        }
        finally
        {
            File.Delete(file);
        }
    }

    static void Check(ZipArchive archive)
    {
        foreach (var (entry, content) in Read(archive))
        {
            if (LevelName().Match(entry.FullName) is not { Success: true } match)
                throw new InvalidDataException($"\"{entry.FullName}\" is no level");
            if (entry.Name.EndsWith(LevelFile.Ending))
                LevelFile.ReadSound(entry.Name, content, int.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture));
        }
    }

    /// <summary>An error if it holds more than a pack of levels can, or than there is room for.</summary>
    internal static IEnumerable<(ZipArchiveEntry Entry, byte[] Content)> Read(ZipArchive archive)
    {
        var (content, room) = (new byte[LevelFile.Largest + 1], Room());
        if (archive.Entries.Count > mostEntries)
            throw new InvalidDataException($"{archive.Entries.Count} files are too many");
        foreach (var entry in archive.Entries)
        {
            using var stream = entry.Open();
            // How long it says to be may be a lie.
            var length = stream.ReadAtLeast(content, content.Length, throwOnEndOfStream: false);
            room -= length;
            if (length > LevelFile.Largest || room < 0)
                throw new InvalidDataException($"\"{entry.FullName}\" is too large");
            yield return (entry, content[..length]);
        }
    }

    [GeneratedRegex(@"^[A-Za-z0-9_]+-[A-Za-z0-9_.-]*\z")]
    private static partial Regex PlainName();

    /// <summary>Beside a level, its mark that it is a hard one.</summary>
    [GeneratedRegex(@"^([1-9][0-9]{0,5})\.(map|hard)\z")]
    private static partial Regex LevelName();
}
