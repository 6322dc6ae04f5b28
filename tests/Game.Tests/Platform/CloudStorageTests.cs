/*
 * Checks how level packs from the cloud's store are asked for and unpacked. Begin starts Android
 * and adds the FireBaseManager that Storage reaches through its static instance, so it has to come
 * first. The phone's answers are imitated by sending messages to the manager's node, and Receive
 * does this for a finished download.
 */
using BrickVolley.Tests.Features.LevelPacks;

namespace BrickVolley.Tests.Platform;

public class CloudStorageTests : PlatformTest
{
    static FireBaseManager Storage => FireBaseManager.instance!;

    void Begin()
    {
        Start(PlatformSet.Android);
        World.Root.Add(new Node("storage", new FireBaseManager()));
    }

    [Fact]
    public void APackFromTheCloudsStoreIsUnpacked()
    {
        Begin();
        Storage.DownLoadFromFireBase("packs/1.zip", "a", "b");
        Storage.GetDownLoadBaseUrl();
        Assert.Equal(["DownLoadFromFireStorage(packs/1.zip|a|b)", "GetFireBaseDownLoadUrl(production/ver.txt)"], Phone.Calls);

        Storage.Node.Send("GetDownLoadUrlSuc", "https://files.example", required: true);
        Assert.Equal(("https://files.example", false), (FireBaseManager.BaseDownloadUrl, FireBaseManager.IsOffeLine));
        Storage.Node.Send("GetDownLoadUrlFail", required: true);
        Assert.True(FireBaseManager.IsOffeLine);

        // Both packs hold the same path, so the second must overwrite what the first unpacked.
        foreach (var text in new[] { "old", "new" })
            Receive(LevelHost.Zip(("levels/1.map", System.Text.Encoding.UTF8.GetBytes(text))));
        Assert.Equal("new", File.ReadAllText(Path.Combine(Folder, "download_levels/levels/1.map")));
        Assert.Empty(Errors);
    }

    [Fact]
    public void OneThatLeadsElsewhereOrIsBrokenOnlyFillsTheLog()
    {
        Begin();
        // The good entry stands before the bad one, so finding no map at the end proves that a
        // pack is refused as a whole.
        Receive(LevelHost.Zip(("good.map", [1]), ("../stray.map", [1])));
        Receive([1, 2, 3]);
        // One byte more than the largest level allowed.
        Receive(LevelHost.Zip(("good.map", [1]), ("bomb.map", new byte[LevelFile.Largest + 1])));
        Storage.DownLoadSuccess("/nowhere");
        // One line each for the stray path, the bytes that are no zip, the oversized level and the
        // file that doesn't exist.
        Assert.Equal(4, Lines.Count(line => line.StartsWith("The pack from the cloud")));
        Assert.Empty(Directory.GetFiles(Folder, "*.map", SearchOption.AllDirectories));
    }

    void Receive(byte[] pack)
    {
        var file = Path.Combine(Folder, "download");
        File.WriteAllBytes(file, pack);
        Storage.Node.Send("DownLoadSuccess", file, required: true);
    }
}
