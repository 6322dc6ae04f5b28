using System.Globalization;

namespace BrickVolley;

/// <summary>
/// New levels without a new version of the game: looks at the web host whether there are any, fetches the packs that
/// changed and remembers what is installed. Whatever goes wrong, the levels from before stay and the next start goes on.
/// </summary>
public sealed partial class VersionManager : Component
{
    public const string DownLevelDirName = "ozk_down_levels";
    public const string LocalHashDir = "ozk_hash";

    /// <summary>Of the difference between two versions: from here on levels come with a new game.</summary>
    const long newGame = 100;

    const int mostDigits = 5;

    public static VersionManager? instance;

    /// <summary>Where the files of the installed version lie.</summary>
    public static string VersionStr = "";

    /// <summary>By name, the sums of the packs that are installed, and of those that the host has.</summary>
    readonly Dictionary<string, string> LocalDic = [], RemoteDic = [];

    /// <summary>Version and last level, as the host had them.</summary>
    string[] installed = [""];

    /// <summary>All packs are there, so that the game may take up what they brought.</summary>
    bool isComplete;

    Action<float>? ProgressUpdate;

    public float LoadingProgress
    {
        get;
        private set
        {
            field = value;
            ProgressUpdate?.Invoke(value);
        }
    }

    protected override void OnCreate()
    {
        instance = OnlyOne.Of(instance, this);
        if (instance != this)
            return;
        installed = ReadText("ver.txt").Split(',');
        VersionStr = GetHost() + "v_" + GetVer();
    }

    /// <summary>While the player plays. Without a host nobody is asked.</summary>
    public void LookForLevels()
    {
        if (GetHost() != "")
            Run(CheckAndUpate(null));
    }

    /// <summary>Ends in a slash; empty when there is none.</summary>
    public static string GetHost() => GameHelper.GetHost() is { Length: > 0 } host ? host.TrimEnd('/') + "/" : "";

    /// <summary>Makers can try out versions that players don't get yet.</summary>
    public static string GetVerTxtPath() => File.Exists(PathOf("hotfix.debug")) ? "t_ver.txt" : "ver.txt";

    /// <summary>Of the levels.</summary>
    public string GetVer() => installed[0] is { Length: > 0 } version ? version : App.Version;

    /// <summary>The last level that an update brought, or -1.</summary>
    public int GetMaxLevel() =>
        installed is [_, var last, ..] && int.TryParse(last, NumberStyles.None, CultureInfo.InvariantCulture, out var level) ? level : -1;

    /// <summary>How far one version is ahead of another: 1.3.0 lies 990 after 1.2.10.</summary>
    public static long deltaOfVerString(string remoteVer, string localVer) => NumberOf(remoteVer) - NumberOf(localVer);

    /// <param name="progressUpdate">Hears numbers up to 1.</param>
    public IEnumerator<Wait> CheckAndUpate(Action<float>? progressUpdate)
    {
        ProgressUpdate = progressUpdate;
        isComplete = false;
        var host = GetHost();
        HotFixDebugLog("remote ver path:" + host + GetVerTxtPath());
        using var request = WebRequest.Get(host + GetVerTxtPath(), 2);
        yield return request;
        if (!request.HasAnswer)
        {
            GiveUp("====>Remote Version Failed Skip Updated");
            yield break;
        }
        var line = request.Text.ReplaceLineEndings("");
        HotFixDebugLog("====>Remote Version:" + line);
        if (!IsVersionLine(line, out var version, out var lastLevel))
        {
            HotFixDebugWarning("this is no version");
            yield break;
        }
        VersionStr = host + "v_" + version;
        // Levels of an earlier game may be older than this one.
        var difference = deltaOfVerString(version, App.Version);
        // But those that it has fetched stand before this one's.
        if (difference == 0 && Directory.Exists(PathOf(DownLevelDirName)))
            difference = 1;
        // Without a sum something of the installed version is missing.
        if (installed[0] != "" && GetHash() != "")
            difference = Math.Min(difference, deltaOfVerString(version, installed[0]));
        if (difference <= 0)
            GiveUp("Max Version,No Need Update");
        if (difference is <= 0 or >= newGame)
            yield break;

        LoadingProgress = 0.1f;
        HotFixDebugLog("Hot fix");
        yield return Run(HotFixUpdate(host, version));
        if (isComplete && HasLevelsUpTo(lastLevel) && FileUtil.WriteAllText(PathOf("ver.txt"), line))
        {
            installed = line.Split(',');
            yield return Run(TakeUp());
            HotFixDebugLog("Hot fix Success！！！！！！！！！！");
        }
        LoadingProgress = 1;
    }

    /// <summary>A player who waited for more levels can go on at once. What is being played stays as it is.</summary>
    static IEnumerator<Wait> TakeUp() => LevelDatabase.LoadLevelData(PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum);

    static bool HasLevelsUpTo(int last)
    {
        var folder = LevelFile.Downloaded(LevelMetrix.NORMAL_LEVEL);
        for (var level = GameSetting.BuiltInLevelCount + 1; level <= last; level++)
            if (!LevelFile.Exists(folder, level))
            {
                HotFixDebugWarning($"there are said to be {last} levels, but no pack brought {level}");
                return false;
            }
        return true;
    }

    /// <summary>Three numbers with points between them, a comma, and the last level.</summary>
    static bool IsVersionLine(string line, out string version, out int lastLevel)
    {
        var parts = line.Split(',');
        (version, lastLevel) = (parts[0], 0);
        return parts.Length > 1 && NumberOf(version) > 0
            && int.TryParse(parts[1], NumberStyles.None, CultureInfo.InvariantCulture, out lastLevel);
    }

    /// <summary>0 for anything but a version.</summary>
    static long NumberOf(string version) =>
        version.Split('.') is { Length: 3 } parts && parts.All(static part => part.Length is > 0 and <= mostDigits && part.All(char.IsAsciiDigit))
            ? long.Parse(string.Concat(parts.Select(static part => part.PadLeft(3, '0'))), CultureInfo.InvariantCulture)
            : 0;

    static string ReadText(string file) => File.Exists(PathOf(file)) ? FileUtil.ReadAllText(PathOf(file)) ?? "" : "";

    static string PathOf(string file) => Path.Combine(App.DataFolder, file);

    void GiveUp(string reason)
    {
        HotFixDebugLog(reason);
        LoadingProgress = 1;
    }

    static void HotFixDebugLog(string str) => Log.Debug("hot_fix: " + str);

    static void HotFixDebugWarning(string str) => Log.Warning("hot_fix: " + str);
}
