using System.IO.Compression;

namespace BrickVolley;

/// <summary>Fetches a pack of levels from the cloud's store of files. The phone's answers come by name to the object of this component.</summary>
public sealed class FireBaseManager : Component
{
    const string folder = "download_levels";

    public static FireBaseManager? instance;

    /// <summary>Where the store's version file lies; empty until it has said so.</summary>
    public static string BaseDownloadUrl = "";

    public static bool IsOffeLine = true;

    public iFireBaseInterFace fireBaseImpl { get; private set; } = null!;

    protected override void OnCreate()
    {
        instance = OnlyOne.Of(instance, this);
        if (instance != this)
            return;
        fireBaseImpl = SDKManager.Instance.Platform == PlatformSet.Android ? new FirebaseAndroid() : new FirebaseEditor();
        (BaseDownloadUrl, IsOffeLine) = ("", true);
    }

    public void DownLoadFromFireBase(string url, string prexfix, string suffix) => fireBaseImpl.DowLoadFrom(url, prexfix, suffix);

    public void GetDownLoadBaseUrl() => fireBaseImpl.GetBaseDownLoadUrl("production/ver.txt");

    /// <param name="path">Of the file, wherever the phone keeps it.</param>
    public void DownLoadSuccess(string path)
    {
        Log.Debug(path);
        var archive = Path.Combine(App.DataFolder, "test.zip");
        try
        {
            File.Copy(path, archive, overwrite: true);
            using var pack = ZipFile.OpenRead(archive);
            // Nothing of one that is too large is written.
            _ = LevelPack.Read(pack).Count();
            pack.ExtractToDirectory(Path.Combine(App.DataFolder, folder), overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"The pack from the cloud can't be used: {exception.Message}");
        }
    }

    public void DownLoadFailed(string path) => Log.Debug(path);

    public void GetDownLoadUrlSuc(string url) => (BaseDownloadUrl, IsOffeLine) = (url, false);

    public void GetDownLoadUrlFail() => IsOffeLine = true;
}
