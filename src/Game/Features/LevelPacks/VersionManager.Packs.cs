/*
 * Keeps the downloaded level packs in step with the host. HotFixUpdate compares the host's hash
 * with the local one and, if they differ, fetches the list of packs and their sums. FetchChanged
 * then starts a DownLoadAFile for each pack whose sum is new; these share the counters and enter
 * each installed pack in LocalDic. At the end list and hash are written, so that a part that
 * failed is tried again at the next start.
 */
namespace BrickVolley;

public sealed partial class VersionManager
{
    const string cacheFolder = "ozk_cache";
    const int tries = 2;
    /// <summary>
    /// Seconds for all packs together, not for each.
    /// </summary>
    const float longestWait = 20;

    /// <summary>
    /// Each download raises one of the last two when it is finished with its pack; FetchChanged
    /// waits until their sum reaches the first.
    /// </summary>
    int needDownLoadCount, hasDownLoadedCount, fallDownLoadCount;

    static string HashFile => Path.Combine(LocalHashDir, App.Version + ".hash");

    static string ListFile => Path.Combine(LocalHashDir, App.Version + ".list");

    public string GetHash() => ReadText(HashFile);

    public string GetLocalListStr() => ReadText(ListFile);

    /// <summary>The next start fetches those of this folder again, also if the host has nothing newer.</summary>
    internal static void ForgetPacks(string levelFolder)
    {
        if (!File.Exists(PathOf(ListFile)))
            return;
        // The hyphen keeps folders with a common beginning apart: "ab" drops "ab-1" but not
        // "abc-1".
        FileUtil.WriteAllText(PathOf(ListFile),
            string.Join('\n', ReadText(ListFile).Split('\n').Where(pack => !pack.StartsWith(levelFolder + "-", StringComparison.Ordinal))));
        // With the hash left in place, HotFixUpdate would find it equal to the host's and stop
        // before it compares the lists.
        File.Delete(PathOf(HashFile));
    }

    /// <summary>Brings the packs of a version, all at the same time.</summary>
    IEnumerator<Wait> HotFixUpdate(string host, string remoteStr)
    {
        // With both slashes: so the files are named.
        var folder = $"{host}/v_{remoteStr}/";
        HotFixDebugLog(folder + App.Version + ".hash");
        using var hash = WebRequest.Get(folder + App.Version + ".hash", 1);
        yield return hash;
        isComplete = hash.HasAnswer && hash.Text == GetHash();
        if (!hash.HasAnswer || isComplete)
        {
            HotFixDebugLog(isComplete ? "====>Local is the Latest,No need Update" : "====>Remote Version Failed Skip Updated");
            yield break;
        }
        using var list = WebRequest.Get(folder + App.Version + ".list", 2);
        yield return list;
        if (!list.HasAnswer)
        {
            HotFixDebugLog("====>Remote Version Failed Skip Updated");
            yield break;
        }
        ParaseStrToDic(GetLocalListStr(), LocalDic);
        ParaseStrToDic(list.Text, RemoteDic);
        yield return Run(FetchChanged(folder));

        // Also true when no pack had changed, 0 of 0; then the host's list and hash are simply
        // taken over.
        isComplete = hasDownLoadedCount == needDownLoadCount;
        HotFixDebugLog(isComplete ? "DownLoad Level Suc!" : "the next start goes on");
        // After a partial success LocalDic holds new sums for installed packs and old ones or none
        // for the rest, so only the rest differ next time.
        var installed = isComplete ? list.Text : ParseDicToString(LocalDic);
        // The sum comes last: it says that the list is true. That of a part never matches the host's.
        FileUtil.WriteAllText(PathOf(ListFile), installed);
        FileUtil.WriteAllText(PathOf(HashFile), isComplete ? hash.Text : VantorHelper.CreateMD5(installed));
    }

    IEnumerator<Wait> FetchChanged(string folder)
    {
        // A pack is fetched if it is missing here or has another sum. One that only the local list
        // has is left alone.
        var changed = RemoteDic.Where(pack => LocalDic.GetValueOrDefault(pack.Key) != pack.Value).Select(static pack => pack.Key).ToList();
        (needDownLoadCount, hasDownLoadedCount, fallDownLoadCount) = (changed.Count, 0, 0);
        var downloads = changed.ConvertAll(name => Run(DownLoadAFile(name, folder + name)));
        var (begin, end) = (LoadingProgress, Clock.UnscaledNow + longestWait);
        // With nothing to fetch the loop isn't entered, so the division by needDownLoadCount never
        // meets zero.
        while (hasDownLoadedCount + fallDownLoadCount < needDownLoadCount && Clock.UnscaledNow <= end)
        {
            // Downloads fill half of the loading bar: 3 of 4 packs add 0.375 to where it began.
            LoadingProgress = begin + (float)hasDownLoadedCount / needDownLoadCount * 0.5f;
            yield return Wait.Frame;
        }
        // After a timeout the rest must not go on changing LocalDic and the counters while
        // HotFixUpdate writes the files.
        foreach (var download in downloads)
            download.Stop();
        if (hasDownLoadedCount == needDownLoadCount)
            yield break;
        HotFixDebugWarning(fallDownLoadCount > 0 ? "DownLoad Failed Some Res Not Found" : "Download time out");
    }

    IEnumerator<Wait> DownLoadAFile(string name, string urlPath)
    {
        var sum = RemoteDic[name];
        // A name that isn't plain skips the loop and counts as failed without a request, as it
        // becomes part of a path here.
        for (var tried = 0; tried < tries && LevelPack.IsName(name); tried++)
        {
            var file = PathOf(Path.Combine(cacheFolder, name));
            Directory.CreateDirectory(PathOf(cacheFolder));
            using var request = WebRequest.Download(urlPath, file, most: LevelPack.Room());
            yield return request;
            if (!request.HasAnswer)
            {
                HotFixDebugWarning($"{name}: {request.Error} {request.Status}");
                continue;
            }
            // Install checks the sum and the levels, unpacks and deletes the archive. It runs as a
            // task, so the loading screen keeps drawing.
            var unpacking = Task.Run(() => LevelPack.Install(file, name, sum));
            yield return Wait.Until(() => unpacking.IsCompleted);
            // The task wraps what was thrown in an AggregateException; the inner one has the
            // useful message.
            if (unpacking.Exception is { InnerException: { } exception })
            {
                HotFixDebugWarning($"{name}: {exception.Message}");
                continue;
            }
            // Entered only after Install has succeeded, as LocalDic is what gets written as the
            // installed list.
            LocalDic[name] = sum;
            HotFixDebugLog("doooooooooownload," + name + " success!");
            hasDownLoadedCount++;
            yield break;
        }
        HotFixDebugWarning(urlPath + "==>download failed ");
        fallDownLoadCount++;
    }

    /// <summary>A line for each pack: its name, a comma, its sum.</summary>
    static void ParaseStrToDic(string dicStr, Dictionary<string, string> dic)
    {
        dic.Clear();
        HotFixDebugLog(dicStr);
        // Lines without a comma are skipped, fields after the second are ignored, and of two lines
        // with one name the later counts.
        foreach (var line in dicStr.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (line.Split(',') is [var name, var sum, ..])
                dic[name] = sum;
    }

    static string ParseDicToString(Dictionary<string, string> dic) => string.Concat(dic.Select(static pack => $"{pack.Key},{pack.Value}\n"));
}
