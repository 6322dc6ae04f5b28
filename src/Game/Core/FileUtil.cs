/*
 * Reads, writes and copies files, turning an exception into a log line and a result of null or
 * false. Text and pictures are first made into bytes and end in WriteAllBytes, which also raises
 * the event for a full disk. Reading and copying go through Try. The methods that delete or create
 * folders and files catch nothing, so their exceptions reach the caller.
 */
using System.Text;

namespace BrickVolley;

/// <summary>Files that may fail: a failure is told in the log and by the result.</summary>
public static class FileUtil
{
    const int noSpaceOnUnix = 28;
    /// <summary>
    /// The hex value is too large for an int, so the constant cast needs unchecked; the result is
    /// negative, as such an HResult is.
    /// </summary>
    const int noSpaceOnWindows = unchecked((int)0x80070070);

    /// <summary>
    /// Raised within the failing write, after the log line and before false is returned. Being
    /// static, it holds its listeners until they are removed.
    /// </summary>
    public static event Action? onDiskFullErrorMessageReceived;

    /// <summary>All of it or nothing: a file that was there before stays until the new one is complete.</summary>
    public static bool WriteAllBytes(string path, byte[]? bytes)
    {
        // Null fails without a log line; an empty array is written as an empty file.
        if (bytes is null)
            return false;
        try
        {
            // True is reached only when SafeFile.Write has not thrown.
            return SafeFile.Patiently(() =>
            {
                SafeFile.Write(path, bytes);
                return true;
            });
        }
        catch (Exception exception)
        {
            Report(nameof(WriteAllBytes), exception);
            if (IsDiskFull(exception))
                onDiskFullErrorMessageReceived?.Invoke();
            return false;
        }
    }

    /// <summary>
    /// Looks at the exception's own HResult only, not at an inner exception's.
    /// </summary>
    public static bool IsDiskFull(Exception exception) => exception.HResult is noSpaceOnUnix or noSpaceOnWindows;

    public static bool WriteAllText(string path, string? contents) => WriteAllText(path, contents, EncodingUtil.UTF8);

    /// <summary>
    /// GetBytes puts no byte order mark in front, whichever encoding is passed. Null contents give
    /// false and leave the disk untouched.
    /// </summary>
    public static bool WriteAllText(string path, string? contents, Encoding? encoding) =>
        contents is not null && encoding is not null && WriteAllBytes(path, encoding.GetBytes(contents));

    public static string? ReadAllText(string path) => ReadAllText(path, EncodingUtil.UTF8);

    /// <summary>
    /// Null means failure; an empty file gives an empty string.
    /// </summary>
    public static string? ReadAllText(string path, Encoding encoding) =>
        Try(nameof(ReadAllText), () => SafeFile.Patiently(() => File.ReadAllText(path, encoding)));

    public static byte[]? ReadAllBytes(string path) => Try(nameof(ReadAllBytes), () => SafeFile.Patiently(() => File.ReadAllBytes(path)));

    /// <summary>
    /// Try reports failure as null, so the path is returned merely as something that isn't null.
    /// With overwrite false, an existing target makes File.Copy throw, which is logged and gives
    /// false.
    /// </summary>
    public static bool Copy(string srcFilePath, string destFilePath, bool overwrite) =>
        Try(nameof(Copy), () =>
        {
            File.Copy(srcFilePath, destFilePath, overwrite);
            return destFilePath;
        }) is not null;

    public static void DeleteFile(string filePath)
    {
        if (File.Exists(filePath))
            File.Delete(filePath);
    }

    public static bool FileExist(string path) => File.Exists(path);

    /// <summary>With the folders above it.</summary>
    public static void CreateDirectoryIfNeed(string folderPath, bool underDataFolder = false)
    {
        // An empty path would make CreateDirectory throw. A folder that exists already is no
        // error.
        if (folderPath != "")
            Directory.CreateDirectory(underDataFolder ? Path.Combine(App.DataFolder, folderPath) : folderPath);
    }

    public static bool DeleteFolderRecursive(string folderPath)
    {
        if (!Directory.Exists(folderPath))
            return false;
        Directory.Delete(folderPath, true);
        return true;
    }

    /// <summary>The folder itself stays.</summary>
    public static bool DeleteFolderContentRecursive(string folderPath)
    {
        // Entries go one by one, so an exception midway leaves the folder partly emptied.
        if (!Directory.Exists(folderPath))
            return false;
        foreach (var file in Directory.GetFiles(folderPath))
            File.Delete(file);
        foreach (var folder in Directory.GetDirectories(folderPath))
            Directory.Delete(folder, true);
        return true;
    }

    /// <summary>Where the files that came with the game lie, as web requests name it.</summary>
    public static string GetStreamingAssetsPathForWWW() => new Uri(Path.GetFullPath(App.AssetFolder) + "/").AbsoluteUri;

    public static bool SaveJPG(string path, Sprite? picture, int quality) => Save(path, picture, sprite => sprite.ToJpeg(quality));

    public static bool SavePng(string path, Sprite? picture) => Save(path, picture, static sprite => sprite.ToPng());

    static bool Save(string path, Sprite? picture, Func<Sprite, byte[]> encode)
    {
        if (picture is null || path == "")
            return false;
        try
        {
            // Encoding runs inside this try, as it may throw; WriteAllBytes reports its own
            // failures and just returns false.
            return WriteAllBytes(path, encode(picture));
        }
        catch (Exception exception)
        {
            Log.Error("!!!!" + exception.Message);
            return false;
        }
    }

    /// <summary>
    /// The class constraint lets null stand for failure.
    /// </summary>
    static T? Try<T>(string what, Func<T> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception exception)
        {
            Report(what, exception);
            return null;
        }
    }

    static void Report(string what, Exception exception) => Log.Error($"FileUtil: {what}() error! msg = {exception.Message}");
}
