/*
 * Starts the game against a LevelHost and follows the download of level packs over one or more
 * starts. A test sets the player's level with HasPlayed, describes the host's packs with Offer,
 * calls Open and waits for a file, a level count or a hot_fix log line. Restart separates the
 * starts, while the files under Folder stay, and that is what the later starts are tested on.
 * Faults come in two kinds: Spoilt builds a bad archive and Answer sends a bad response.
 */
using System.Net;
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features.LevelPacks;

/// <summary>A player at the end of the road, and a host that has more levels.</summary>
public class LevelUpdateTests : StartTest
{
    /// <summary>
    /// The part before the dash names the folder the levels go to, here normal.
    /// </summary>
    const string sound = "normal-a.zip", faulty = "normal-b.zip";

    /// <summary>
    /// Taken from a fresh asset, because GameSetting.MaxLevelCount rises once an update is in.
    /// </summary>
    static readonly int built = new GameSettingAsset().MaxLevelCount;

    readonly LevelHost host = new();
    /// <summary>
    /// App.Version is static and one test changes it, so Dispose puts this value back.
    /// </summary>
    readonly string version = App.Version;

    [Fact]
    public void NewLevelsCanBePlayedAtOnce()
    {
        // The player stands one level past the built-in ones and has nothing to play until the
        // pack arrives.
        HasPlayed(built + 1);
        var levels = Pack(built + 1, built + 2);
        host.Offer("1.0.2", built + 2, (sound, levels), ("one_ball-a.zip", Pack(7)));
        // The first click comes before the levels do, however fast the machine is.
        using var clicked = new ManualResetEventSlim();
        host.Instead(sound, response =>
        {
            clicked.Wait();
            response.Close(levels, false);
        });
        Open();
        ClickPlay();
        // The pack is still held back, so there is no level to get ready for.
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_BattleReady));
        clicked.Set();

        Assert.True(Wait(() => GameSetting.MaxLevelCount == built + 2));
        Assert.True(File.Exists(Path.Combine(Folder, "ozk_down_levels/one_ball/7.map")));
        // Nothing may be left in the cache once the packs are installed.
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "ozk_cache")));
        // Without a level to play, the click has led to the pits.
        UIManager.Ins.Show(UIKey.UI_Main);
        Host.Run(1);
        ClickPlay();
        ClickText("Play");
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_BattleTop && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading)));
        Assert.Equal(built + 1, LevelManager.Instance.GetLevelNum());

        Restart();
        host.Fetched.Clear();
        Open();
        // The condition is never true, so this just gives an unwanted download time to show
        // itself.
        Wait(static () => false, 30);
        Assert.Equal(built + 2, GameSetting.MaxLevelCount);
        Assert.Empty(host.Fetched);
        Assert.Empty(Errors);
    }

    /// <summary>How a pack can go wrong.</summary>
    public static readonly TheoryData<string> Ways =
        ["cut short", "changed", "missing", "outside", "no level", "broken level", "empty level", "crowd", "bomb", "larger than the disk", "slow", "closed"];

    [Theory]
    [MemberData(nameof(Ways))]
    public void AFaultyPackChangesNothingAndTheNextStartGoesOn(string fault)
    {
        HasPlayed(built + 1);
        host.Offer("1.0.1", built + 1, (faulty, Pack(built + 1)));
        Open();
        Assert.True(Wait(() => GameSetting.MaxLevelCount == built + 1));
        // These bytes are the good state that the faulty update must leave alone.
        var installed = File.ReadAllBytes(FileOf(built + 1));
        Restart();

        // The faulty pack carries built + 1 again and built + 3, so a partial install would show
        // as a changed file or a higher level count.
        host.Offer("1.0.2", built + 3, (sound, Pack(built + 2)), (faulty, Spoilt(fault) ?? Pack(built + 1, built + 3)));
        if (Answer(fault) is { } answer)
            host.Instead(faulty, answer);
        Open();
        // The sound pack is installed even though its neighbour fails.
        Assert.True(Wait(() => host.Fetched.Count >= 2 && File.Exists(FileOf(built + 2))));
        // For "closed" the restart comes while the pack is still trickling in, so there is no log
        // line to wait for.
        if (fault != "closed")
        {
            // Slow is slow by the game's clock.
            Host.FrameTime = 0.25f;
            Assert.True(Wait(() => Lines.Any(static line => line == "hot_fix: the next start goes on")));
        }
        // built + 2 is already on disk, but the count rises only when the whole list is in.
        Assert.Equal(built + 1, GameSetting.MaxLevelCount);
        Assert.Equal(installed, File.ReadAllBytes(FileOf(built + 1)));
        Assert.Empty(Directory.GetFiles(Folder, "stray*", SearchOption.AllDirectories));
        Restart();

        host.Offer("1.0.2", built + 3, (sound, Pack(built + 2)), (faulty, Pack(built + 1, built + 3)));
        Open();
        Assert.True(Wait(() => GameSetting.MaxLevelCount == built + 3));
        // Closed before the list was written, the game looks at all of them again.
        Assert.Equal(fault == "closed" ? [sound, faulty] : [faulty], host.Fetched.Order());
        Assert.Empty(Errors);
    }

    /// <summary>Its pack comes again, although the host has nothing new.</summary>
    [Fact]
    public void ADamagedLevelGivesWayToTheBuiltInOne()
    {
        const int level = 12;
        HasPlayed(level);
        // The host's last level equals the built-in one, so this update only replaces a level.
        host.Offer("1.0.1", built, (sound, Pack(level)));
        Open();
        Assert.True(Wait(() => Lines.Any(static line => line.StartsWith("hot_fix: Hot fix Success"))));
        Restart();
        // Thirty zero bytes are no level, so the next read has to fall back on the built-in one.
        File.WriteAllBytes(FileOf(level), new byte[30]);

        Open();
        Assert.True(LevelDatabase.GetLevelData(level)!.list.Count > 1);
        var lives = Player.Sp;
        ClickPlay();
        ClickText("Play");
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_BattleTop && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading)));
        // The level starts normally and costs its one life.
        Assert.Equal((level, lives - 1), (LevelManager.Instance.GetLevelNum(), Player.Sp));
        Restart();

        Open();
        Assert.True(Wait(() => File.Exists(FileOf(level))));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("../../setting-a.dat")]
    [InlineData("..-a.zip")]
    [InlineData("/tmp-a.zip")]
    [InlineData("normal.zip")]
    public void APackCannotChooseItsPlace(string name)
    {
        HasPlayed(3);
        host.Offer("1.0.1", built, (name, Pack(3)));
        Open();
        Assert.True(Wait(() => Lines.Any(static line => line == "hot_fix: the next start goes on")));
        // The name is refused before any request is made, and no level folder appears.
        Assert.Empty(host.Fetched);
        Assert.False(Directory.Exists(Path.Combine(Folder, "ozk_down_levels")));
    }

    [Theory]
    [InlineData("1.0.0", 0)]
    [InlineData("1.1.0", 0)] // these levels need a newer game
    [InlineData("0.9.9", 0)]
    [InlineData("1.0./../2", 0)]
    [InlineData("1.0.99", 1)]
    public void OnlyLevelsForThisGameAreFetched(string version, int packs)
    {
        HasPlayed(3);
        host.Offer(version, built, (sound, Pack(3)));
        Open();
        // When nothing should be fetched there is no line to expect, so the wait is short and its
        // result unused.
        Wait(() => Lines.Contains("hot_fix: Hot fix Success！！！！！！！！！！"), packs > 0 ? 1000 : 30);
        Assert.Equal(packs, host.Fetched.Count);
    }

    /// <summary>What the old one had fetched, even if not all of it, would stand before levels that are newer.</summary>
    [Theory]
    [InlineData("1.0.6", true)]
    [InlineData("1.1.0", false)]
    public void ANewerGameFetchesItsLevelsAnew(string newer, bool hadAll)
    {
        HasPlayed(3);
        host.Offer("1.0.5", built, (sound, Pack(3)), (faulty, Pack(4)));
        // The old version is then left half installed, with its second pack missing.
        if (!hadAll)
            host.Instead(faulty, static response => response.StatusCode = 404);
        Open();
        Assert.True(Wait(() => Lines.Any(line => line.StartsWith(hadAll ? "hot_fix: Hot fix Success" : "hot_fix: the next start goes on"))));
        Restart();
        // Otherwise the waits below could be met by lines from the earlier start.
        Lines.Clear();

        App.Version = newer;
        // Nine hits make this level 3 differ from the old one, so the byte comparison shows which
        // is installed.
        var level = Level(3, hits: 9);
        host.Offer(newer, built, (sound, LevelHost.Zip(("3.map", level))));
        // The newer game's first attempt fails, so its levels have to arrive at a later start.
        host.Instead(sound, static response => response.StatusCode = 404);
        Open();
        Assert.True(Wait(() => Lines.Any(static line => line == "hot_fix: the next start goes on")));
        Restart();

        App.Version = newer;
        host.Offer(newer, built, (sound, LevelHost.Zip(("3.map", level))));
        Open();
        Assert.True(Wait(() => Lines.Any(static line => line.StartsWith("hot_fix: Hot fix Success"))));
        Assert.Equal(level, File.ReadAllBytes(FileOf(3)));
        Restart();

        App.Version = newer;
        host.Fetched.Clear();
        Open();
        Wait(static () => false, 30);
        // With everything installed, another start of the same version requests no pack.
        Assert.Empty(host.Fetched);
        Restart();

        // A damaged one comes again.
        App.Version = newer;
        File.WriteAllBytes(FileOf(3), new byte[30]);
        Open();
        Assert.True(Wait(() => File.Exists(FileOf(3))));
    }

    [Fact]
    public void WithoutAnAddressNobodyIsAsked()
    {
        HasPlayed(3);
        // Starts without a ResourceHost, so the update must not even write a log line.
        StartToHome();
        Host.Run(5);
        Assert.DoesNotContain(Lines, static line => line.StartsWith("hot_fix"));
    }

    public override void Dispose()
    {
        // The host goes first, so no request is served while the game is taken down.
        host.Dispose();
        App.Version = version;
        base.Dispose();
    }

    /// <summary>
    /// Null means the archive is sound and the fault lies in the answer. The others are listed with
    /// the hash of their spoilt bytes, so only a look at the contents can find them: a path leading
    /// out of the folder, a foreign file, a level cut by 20 bytes or without bricks, 20,000 extra
    /// entries, or 50 million zeros packed small.
    /// </summary>
    static byte[]? Spoilt(string fault) => fault switch
    {
        "outside" => LevelHost.Zip(($"{built + 1}.map", Level(2)), ("../../stray.map", Level(2))),
        "no level" => LevelHost.Zip(($"{built + 1}.map", Level(2)), ("stray.exe", [1, 2, 3])),
        "broken level" => LevelHost.Zip(($"{built + 1}.map", Level(2)[..^20])),
        "empty level" => LevelHost.Zip(($"{built + 1}.map", Level(2, bricks: 0))),
        "crowd" => LevelHost.Zip([($"{built + 1}.map", Level(2)), .. Enumerable.Range(1, 20_000).Select(static number => ($"{number}.hard", Array.Empty<byte>()))]),
        "bomb" => LevelHost.Zip(($"{built + 1}.map", Level(2)), ($"{built + 3}.map", new byte[50_000_000])),
        _ => null,
    };

    /// <summary>
    /// Null leaves the normal answer in place. These faults lie in the transfer, while the listed
    /// hash belongs to a sound pack.
    /// </summary>
    static Action<HttpListenerResponse>? Answer(string fault) => fault switch
    {
        "cut short" => static response =>
        {
            response.ContentLength64 = 5000;
            response.OutputStream.Write(new byte[1000]);
            response.Abort();
        },
        "changed" => static response => response.Close(Pack(built + 1), false),
        "missing" => static response => response.StatusCode = 404,
        "larger than the disk" => static response =>
        {
            // Announces 2^50 bytes, about a million gigabytes, but sends only 1000.
            response.ContentLength64 = 1L << 50;
            response.OutputStream.Write(new byte[1000]);
        },
        "slow" or "closed" => static response =>
        {
            response.ContentLength64 = 5000;
            // One byte each tenth of a second makes 100 bytes in ten seconds, far from the 5000
            // announced.
            for (var part = 0; part < 100; part++)
            {
                response.OutputStream.WriteByte(1);
                response.OutputStream.Flush();
                Thread.Sleep(100);
            }
        },
        _ => null,
    };

    /// <summary>
    /// The same levels give the same bytes, and so the same hash, which lets a pack be built again
    /// instead of kept.
    /// </summary>
    static byte[] Pack(params int[] levels) => LevelHost.Zip([.. levels.Select(static level => ($"{level}.map", Level(level)))]);

    string FileOf(int level) => Path.Combine(Folder, "ozk_down_levels/normal", $"{level}.map");

    void Open()
    {
        GameStart.Open(new ProgramSettings { ResourceHost = host.Address });
        // On failure the logged errors become the message of the assertion.
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading), string.Join("\n", Errors));
    }

    void ClickPlay()
    {
        // An open box would catch the click meant for the button.
        CloseBoxes();
        Click(World.Find<MainMenu>()!.btn_enterBattle);
        Host.Run(1);
    }
}
