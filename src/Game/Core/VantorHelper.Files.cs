using System.Security.Cryptography;
using System.Text;

namespace BrickVolley;

public static partial class VantorHelper
{
    /// <summary>A text that came with the game, by its place in the asset folder.</summary>
    public static IEnumerator<Wait> LoadTxtFileFromeSteamingAsset(string filePath, Action<string> callBack)
    {
        var load = Assets.Load<string>("Assets/" + filePath);
        yield return load;
        callBack(load.Result ?? throw new FileNotFoundException("Level File Load Error ," + Assets.PathOf(load.Address)));
    }

    /// <summary>Of a file, in small letters.</summary>
    public static string CalculateMD5(string filename)
    {
        using var file = File.OpenRead(filename);
        return Convert.ToHexStringLower(MD5.HashData(file));
    }

    /// <summary>Of a text, in capitals; a letter outside of ASCII counts as "?".</summary>
    public static string CreateMD5(string input) => Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(input)));

    /// <summary>With all that lies in the folder; what is there already is replaced.</summary>
    public static void Copy(string sourceDirectory, string targetDirectory) => CopyAll(new(sourceDirectory), new(targetDirectory));

    public static void CopyAll(DirectoryInfo source, DirectoryInfo target)
    {
        target.Create();
        foreach (var file in source.GetFiles())
            file.CopyTo(Path.Combine(target.FullName, file.Name), true);
        foreach (var folder in source.GetDirectories())
            CopyAll(folder, target.CreateSubdirectory(folder.Name));
    }
}
