/*
 * Sends level files and the log to the level service, and fetches levels from it. The public
 * methods are iterators: nothing happens until the caller steps through them, and a request they
 * yield has to be finished before the next step, since its answer is read there. Upload reads,
 * checks and posts one file; UploadLevels runs it over a range and then asks for a commit if
 * anything got through. Unreadable files, refused levels and failed requests are reported through
 * the error callback and end the step.
 */
namespace BrickVolley;

/// <summary>Where the makers' levels come together. Each step tells on the console what came of it.</summary>
sealed class LevelUploadService(Action<string> log, Action<string> error)
{
    /// <summary>Seconds; levels are small.</summary>
    const float patience = 20;

    /// <summary>
    /// Ends in exactly one slash, whether or not the setting has one. An empty setting gives "/",
    /// which ErrorOf explains to the user.
    /// </summary>
    static string Address => ProgramSettings.Current.LevelService.TrimEnd('/') + "/";

    static string DownloadUrl => Address;

    static string UploadUrl => Address;

    static string GitUrl => Address + "git";

    static string UploadLogUrl => Address + "uplog";

    /// <summary>As the service calls it.</summary>
    static string Tag => LevelEditor.LevelTag == LevelMetrix.SURVIVAL ? LevelMetrix.SURVIVALA : LevelEditor.LevelTag;

    /// <summary>
    /// The folder goes by the editor's own tag, while the service is told Tag, which differs for
    /// survival levels.
    /// </summary>
    static string FolderOfLevels => LevelFile.Stored(LevelMetrix.GetLevelStorePath(LevelEditor.LevelTag));

    /// <summary>
    /// One file that gets through is enough. UploadLog can set it too, but only UploadLevels sets
    /// it back.
    /// </summary>
    public bool isOneSuccess { get; private set; }

    /// <summary>Uploads what there is of the range, and asks the service to keep it.</summary>
    public IEnumerator<Wait> UploadLevels(int first, int last, string user)
    {
        isOneSuccess = false;
        for (var i = first; i <= last; i++)
        {
            var name = i + LevelFile.Ending;
            if (!File.Exists(Path.Combine(FolderOfLevels, name)))
                error("file not found:" + name);
            else
                foreach (var wait in Upload(UploadUrl, Path.Combine(FolderOfLevels, name), [new("level_tag", Tag)],
                    content => LevelFile.ReadSound(name, content, i)))
                    yield return wait;
            // Also waits after a missing file, so a range full of gaps is spread over frames
            // instead of holding up one.
            yield return Wait.FrameEnd;
        }
        // Without a new file at the service there is nothing to commit.
        if (!isOneSuccess)
            yield break;
        PlayerInfoManager.instance.CurSettingInfo.LevelEditorUserName = user;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        // Dots alone would lead to another address.
        if (user.Trim('.', ' ') == "")
        {
            error($"\"{user}\" is no name");
            error("git提交失败,请稍后重试");
            yield break;
        }
        // Escaping keeps the name a single part of the path: "a/b" becomes "a%2Fb". Dots pass
        // unescaped, hence the test above.
        using var commit = WebRequest.Get($"{GitUrl}/{Uri.EscapeDataString(user)}/{Tag}", patience);
        yield return commit;
        if (commit.HasAnswer)
        {
            log("git提交成功");
            yield break;
        }
        Tell(commit);
        error("git提交失败,请稍后重试");
    }

    public IEnumerator<Wait> UploadLog()
    {
        foreach (var wait in Upload(UploadLogUrl, Path.Combine(App.DataFolder, "log.txt"), []))
            yield return wait;
    }

    /// <summary>What can't be opened doesn't take the place of a level.</summary>
    public IEnumerator<Wait> Download(int number)
    {
        var (name, address) = (number + LevelFile.Ending, $"{DownloadUrl}{Tag}/{number}");
        using var request = WebRequest.Get(address, patience);
        yield return request;
        if (!request.HasAnswer)
        {
            error(address);
            error(ErrorOf(request));
            error($"download:{name} file read fail");
            yield break;
        }
        // The level that Read makes is dropped; only its exception matters, and the bytes are
        // stored as they came.
        if (FaultOf(request.Bytes, content => LevelFile.Read(name, content, number, isHard: false)) is { } fault)
        {
            error($"download:{name}: {fault}");
            yield break;
        }
        SafeFile.Write(Path.Combine(FolderOfLevels, name), request.Bytes);
        log(name + "下载成功!");
    }

    /// <summary>
    /// Gives the message of an InvalidDataException, or null if the content could be read. Other
    /// exceptions pass through to whoever steps the iterator.
    /// </summary>
    static string? FaultOf(byte[] content, Action<byte[]> read)
    {
        try
        {
            read(content);
            return null;
        }
        catch (InvalidDataException exception)
        {
            return exception.Message;
        }
    }

    /// <param name="check">Fails for what nobody should get.</param>
    IEnumerable<Wait> Upload(string address, string path, IEnumerable<KeyValuePair<string, string>> fields, Action<byte[]>? check = null)
    {
        var name = Path.GetFileName(path);
        byte[] content;
        try
        {
            // The log is still being written.
            using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // The length is taken once, so lines the log gains while it is being read are left
            // out.
            content = new byte[file.Length];
            file.ReadExactly(content);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            error(name + " file read fail");
            yield break;
        }
        // Comes before the request, so a level that fails the check is never sent.
        if (check is not null && FaultOf(content, check) is { } fault)
        {
            error(fault);
            yield break;
        }
        using var request = WebRequest.PostForm(address, fields, "file", name, content, patience);
        yield return request;
        if (!request.HasAnswer)
        {
            Tell(request);
            yield break;
        }
        log(name + " upload complete!");
        isOneSuccess = true;
    }

    /// <summary>
    /// First with the text of the answer, then the bare error again, so that the console's last
    /// line is short.
    /// </summary>
    void Tell(WebRequest request)
    {
        error($"{ErrorOf(request)}:{request.Text}");
        error(ErrorOf(request));
    }

    /// <summary>
    /// The empty setting is tested first, because the error that follows from it would hide the
    /// cause. An HTTP status is given only where the network itself didn't fail.
    /// </summary>
    static string ErrorOf(WebRequest request) => ProgramSettings.Current.LevelService == "" ? "no address is set for the level service"
        : request.HasNetworkError ? request.Error : $"HTTP {request.Status}";
}
