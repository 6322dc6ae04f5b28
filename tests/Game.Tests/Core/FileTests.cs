/*
 * Runs the file helpers against real files inside the test's Folder, and the checks read the disk
 * back with File and Directory instead of trusting the helpers' own results. Failures that return
 * false or null are also looked for in Errors, while broken archives are expected to throw. The
 * archive tests share one path: Pack writes pack.zip, and Extract unpacks it over whatever already
 * lies in "out".
 */
using System.IO.Compression;

namespace BrickVolley.Tests.Core;

public sealed class FileTests : GameTest
{
    string At(string name) => Path.Combine(Folder, name);

    [Fact]
    public void AFileIsWrittenWholeOrNotAtAll()
    {
        // Null is refused and leaves no file behind, while an empty array is valid content and
        // gives a file of zero bytes.
        Assert.False(FileUtil.WriteAllBytes(At("none"), null));
        Assert.False(File.Exists(At("none")));
        Assert.True(FileUtil.WriteAllBytes(At("empty"), []));
        Assert.Empty(File.ReadAllBytes(At("empty")));
        Assert.True(FileUtil.WriteAllText(At("text"), "ä"));
        // These two bytes are the whole file: "ä" in UTF-8, with no byte order mark in front.
        Assert.Equal([0xC3, 0xA4], File.ReadAllBytes(At("text")));
        Assert.Equal("ä", FileUtil.ReadAllText(At("text")));
        Assert.Empty(Errors);

        Assert.Null(FileUtil.ReadAllText(At("missing")));
        Assert.False(FileUtil.Copy(At("missing"), At("text"), true));
        Assert.All(Errors, error => Assert.StartsWith("FileUtil: ", error));
        Assert.Equal(2, Errors.Count);
    }

    [Fact]
    public void AFullDiskIsToldAndKeepsTheOldFile()
    {
        // Writing to /dev/full fails as on a full disk. Where the device does not exist, the test
        // ends here and passes without checking anything.
        if (!File.Exists("/dev/full"))
            return;
        var told = 0;
        FileUtil.onDiskFullErrorMessageReceived += () => told++;
        File.WriteAllText(At("save"), "old");
        // This rests on WriteAllText filling "save.new" before it touches "save". The link sends
        // those bytes to the full device, so a different temporary name would let the write
        // succeed and the test fail.
        File.CreateSymbolicLink(At("save.new"), "/dev/full");

        Assert.False(FileUtil.WriteAllText(At("save"), "new"));

        Assert.Equal("old", File.ReadAllText(At("save")));
        // The half-made "save.new", here the link itself, has to be gone too.
        Assert.Equal(["save"], Directory.GetFiles(Folder).Select(Path.GetFileName));
        Assert.Equal(1, told);
        Assert.StartsWith("FileUtil: WriteAllBytes() error! msg = ", Assert.Single(Errors));
    }

    /// <summary>Such as a save in a folder that several computers share.</summary>
    [Fact]
    public void AFileBehindALinkIsWrittenWhereItLies()
    {
        Directory.CreateDirectory(At("shared"));
        File.WriteAllText(At("shared/save"), "old");
        // Replacing "save" by a rename would turn the link into a plain file and leave shared/save
        // with the old text. The link target is therefore checked as well as the content.
        File.CreateSymbolicLink(At("save"), "shared/save");

        SafeFile.Write(At("save"), "new"u8);
        Assert.Equal("new", File.ReadAllText(At("shared/save")));
        SafeFile.WriteTogether(At("note"), [(At("save"), "newer"u8.ToArray()), (At("other"), [])]);
        Assert.Equal("newer", File.ReadAllText(At("shared/save")));
        Assert.NotNull(new FileInfo(At("save")).LinkTarget);
        // Neither "note" nor a temporary file may remain, and "other" exists although its content
        // is empty.
        Assert.Equal(["other", "save", "shared"], Directory.GetFileSystemEntries(Folder).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void AFolderIsEmptiedOrDeleted()
    {
        FileUtil.CreateDirectoryIfNeed("levels/old", underDataFolder: true);
        File.WriteAllText(At("levels/old/1.map"), "");
        File.WriteAllText(At("levels/2.map"), "");

        Assert.True(FileUtil.DeleteFolderContentRecursive(At("levels")));
        Assert.Empty(Directory.GetFileSystemEntries(At("levels")));
        Assert.True(FileUtil.DeleteFolderRecursive(At("levels")));
        Assert.False(FileUtil.DeleteFolderRecursive(At("levels")));
        // Even the folder is gone by now; the call passes by not throwing.
        FileUtil.DeleteFile(At("levels/1.map"));
    }

    [Fact]
    public void AnArchiveReplacesOldFiles()
    {
        FileUtil.CreateDirectoryIfNeed(At("out/maps"));
        // The old text is longer on purpose: overwriting without truncating would leave "newuch
        // longer old level".
        File.WriteAllText(At("out/maps/1.map"), "a much longer old level");

        Extract(("maps/", ""), ("maps/1.map", "new"), ("hard/2.map", "without a folder entry"));

        Assert.Equal("new", File.ReadAllText(At("out/maps/1.map")));
        Assert.Equal("without a folder entry", File.ReadAllText(At("out/hard/2.map")));
    }

    /// <summary>
    /// Seen from "out", the second name leads to "out.map" beside it. That path begins with the
    /// same letters as the folder, so comparing prefixes without a separator would let it through.
    /// </summary>
    [Theory]
    [InlineData("../outside/a.map")]
    [InlineData("maps/../../out.map")]
    [InlineData("/tmp/a.map")]
    public void AnArchiveThatLeavesItsFolderWritesNothing(string name)
    {
        // The good entry comes first, so the names have to be checked before anything is written;
        // not even "out" may appear.
        var error = Assert.Throws<IOException>(() => Extract(("good.map", "1"), (name, "2")));

        Assert.StartsWith("Trying to extract file outside of destination directory.", error.Message);
        Assert.Equal(["pack.zip"], Directory.GetFileSystemEntries(Folder).Select(Path.GetFileName));
    }

    [Fact]
    public void ABrokenArchiveKeepsTheOldFiles()
    {
        FileUtil.CreateDirectoryIfNeed(At("out"));
        File.WriteAllText(At("out/1.map"), "old");
        // The 18,890 digits keep the packed data long enough for the 2,000 bytes overwritten below
        // to fall inside it.
        Pack(("1.map", string.Concat(Enumerable.Range(0, 5000))));
        var bytes = File.ReadAllBytes(At("pack.zip"));

        // A zip keeps its directory at the end, so half a file already fails on opening.
        File.WriteAllBytes(At("pack.zip"), bytes[..(bytes.Length / 2)]);
        Assert.Throws<InvalidDataException>(Extract);
        // Here the directory stays intact and the damage shows only while the entry is unpacked,
        // when a careless writer would already have touched 1.map.
        bytes.AsSpan(100, 2000).Fill(0xFF);
        File.WriteAllBytes(At("pack.zip"), bytes);
        Assert.Throws<InvalidDataException>(Extract);

        Assert.Equal("old", File.ReadAllText(At("out/1.map")));
        Assert.Single(Directory.GetFiles(At("out")));
    }

    [Fact]
    public void CopiesAndDigests()
    {
        FileUtil.CreateDirectoryIfNeed(At("from/deep"));
        File.WriteAllText(At("from/deep/a"), "a?");
        VantorHelper.Copy(At("from"), At("to"));

        // The digests agree only if CreateMD5 turns "ä" into "?", as ASCII encoding does. It
        // returns capitals, hence ToUpperInvariant for the other one.
        Assert.Equal(VantorHelper.CreateMD5("aä"), VantorHelper.CalculateMD5(At("to/deep/a")).ToUpperInvariant());
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", VantorHelper.CreateMD5("abc"));
    }

    [Fact]
    public void TextsThatCameWithTheGameAreReadByTheirPlace()
    {
        var text = "";
        var read = TaskletController.DoTasklet(VantorHelper.LoadTxtFileFromeSteamingAsset("Localization/README.md", it => text = it))!;
        var fail = TaskletController.DoTasklet(VantorHelper.LoadTxtFileFromeSteamingAsset("none.txt", it => text = it))!;
        Host.Step(3);

        Assert.True(read.IsDone);
        Assert.StartsWith("# Texts", text);
        Assert.True(fail.HasFailed);
        Assert.Contains(Errors, error => error.Contains("Level File Load Error ,"));
    }

    void Extract(params (string Name, string Text)[] files)
    {
        Pack(files);
        Extract();
    }

    void Extract()
    {
        using var archive = ZipFile.OpenRead(At("pack.zip"));
        archive.ExtractToDirectory(At("out"), true);
    }

    void Pack(params (string Name, string Text)[] files)
    {
        // Create mode throws if pack.zip exists, so a test can pack only once.
        using var archive = ZipFile.Open(At("pack.zip"), ZipArchiveMode.Create);
        foreach (var (name, text) in files)
        {
            // Disposed at the end of each round, since an archive being created allows one open
            // entry at a time.
            using var writer = new StreamWriter(archive.CreateEntry(name).Open());
            writer.Write(text);
        }
    }
}
