/*
 * Drives the editor's UploadPanel by clicks against a small HTTP server on this machine, whose
 * answers the test chooses. OpenPanel goes from game start to the open panel, Do presses a button
 * and waits for the console's answer, and the tests then compare stored level files and the
 * requests the server recorded. The last two tests skip the panel and run TestCommands on the
 * player instead.
 */
using System.Net;
using System.Text;
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Making;

/// <summary>Makers exchange levels, with a service that does all it can to spoil them.</summary>
public sealed class DeveloperPanelTests : StartTest
{
    /// <summary>Answers by path, and remembers what was asked for.</summary>
    sealed class Service : IDisposable
    {
        readonly HttpListener listener;

        public Service()
        {
            listener = WebServer.Start(out var address);
            Address = address;
            // The loop's task is dropped on purpose: closing the listener ends the pending wait
            // with an exception that nobody needs to see.
            _ = Serve();
        }

        public string Address { get; }

        /// <summary>
        /// Returned bytes are sent as the body. Null means the function has finished or aborted the
        /// response itself.
        /// </summary>
        public Func<string, HttpListenerResponse, byte[]?> Answer { get; set; } = (_, _) => [];

        public List<(string Path, string Form)> Asked { get; } = [];

        public void Dispose() => listener.Close();

        async Task Serve()
        {
            while (listener.IsListening)
            {
                var context = await listener.GetContextAsync();
                // Latin1 maps each byte to one character, so a form with binary level data is read
                // without loss and can be searched for names.
                using var reader = new StreamReader(context.Request.InputStream, Encoding.Latin1);
                var form = await reader.ReadToEndAsync();
                lock (Asked)
                    Asked.Add((context.Request.RawUrl!, form));
                if (Answer(context.Request.RawUrl!, context.Response) is { } answer)
                    context.Response.Close(answer, false);
            }
        }
    }

    static UploadPanel Panel => World.Find<UploadPanel>()!;

    static string ConsoleText => Panel.Node.Child("Window")!.GetBelow<Label>()!.Text;

    string Store(int number) => Path.Combine(Folder, "levels", number + ".map");

    void OpenPanel(string address)
    {
        HasPlayed(41);
        StartToHome();
        CloseBoxes();
        // An empty address means that no level service is set.
        new ProgramSettings { IsForDevelopers = true, LevelService = address }.Apply();
        LevelEditor.Enter();
        Until("the editor", static () => World.Find<LevelEditor>() is { IsActive: true });
        Host.Run(0.3f);
        ClickText("Tools");
        Until("the panel", static () => World.Find<UploadPanel>() is { IsActive: true });
    }

    /// <summary>Until the console says something new.</summary>
    void Do(string button, string until)
    {
        // Taken before the click. Only what follows this text counts as new, so an earlier success
        // message can't satisfy the wait; if the console no longer begins with it, the whole text
        // counts.
        var before = ConsoleText;
        ClickText(button);
        Assert.True(Wait(() => New().Contains(until)), $"Never said \"{until}\", but {New()}");

        string New() => ConsoleText.StartsWith(before) ? ConsoleText[before.Length..] : ConsoleText;
    }

    static byte[] Level(Action<LevelData>? change = null)
    {
        // A playable level with a single brick of 5 hits. Callers use change to spoil one thing in
        // it.
        var level = SettingsView.NewLevel(1);
        level.AddCellUnitData(new() { PrefabIndex = 0, CellIndex = 60, HpValue = 5, list = [new(CellUnitDataType.ID, 1)] });
        change?.Invoke(level);
        return level.ToBytes();
    }

    [Fact]
    public void OnlyLevelsThatCanBeOpenedTakeThePlaceOfOthers()
    {
        using var service = new Service();
        OpenPanel(service.Address);
        var good = Level();
        // A good level is stored first, so that each bad answer below has something to destroy.
        service.Answer = (_, _) => good;
        Do("DOWNLOAD", "1.map下载成功!");
        Assert.Equal(good, File.ReadAllBytes(Store(1)));
        var files = Files();

        // The spoiled answers are an error status, a connection dropped after 20 of 500 promised
        // bytes, a level three bytes short, a web page, and a readable level without balls whose
        // header suggests a path outside the store.
        foreach (var (answer, error) in new (Func<string, HttpListenerResponse, byte[]?>, string)[]
        {
            ((_, response) => { response.StatusCode = 404; return []; }, "HTTP 404"),
            ((_, response) => { response.ContentLength64 = 500; response.OutputStream.Write(good, 0, 20); response.Abort(); return null; }, "1.map file read fail"),
            ((_, _) => good[..^3], "the file is cut off"),
            ((_, _) => Encoding.UTF8.GetBytes("<html><color=red>Not a level at all"), "Level File Load Error"),
            ((_, response) => { response.AddHeader("Content-Disposition", "attachment; filename=../../start.map"); return Level(static level => level.levelConfig.InitBallCount = 0); }, "0 balls can't be played"),
        })
        {
            service.Answer = answer;
            Do("DOWNLOAD", error);
            Assert.Equal(good, File.ReadAllBytes(Store(1)));
        }
        // Comparing the list of maps shows that no spoiled download left a map under another name,
        // such as the one in the header.
        Assert.Equal(files, Files());

        // Somebody's unfinished work can be fetched, but it goes to nobody else.
        service.Answer = (_, _) => Level(static level => level.list[0].CellIndex = 3);
        // Cell 3 lies in the lowest row, which a finished level must leave empty. Downloading
        // accepts that, uploading refuses it.
        Do("DOWNLOAD", "1.map下载成功!");
        Do("UPLOAD", "must stay free");
        Assert.Empty(Faults);

        string[] Files() => [.. Directory.EnumerateFiles(Folder, "*.map", SearchOption.AllDirectories).Order()];
    }

    [Fact]
    public void ANameStaysAName()
    {
        using var service = new Service();
        OpenPanel(service.Address);
        Do("UPLOAD", "file not found:1.map");
        // Gives a request that was sent by mistake time to arrive before the list is checked.
        Host.Run(0.5f);
        Assert.Empty(service.Asked);

        Directory.CreateDirectory(Path.GetDirectoryName(Store(1))!);
        File.WriteAllBytes(Store(1), Level());
        Panel.Node.GetAllBelow<TextInput>().First(static input => !input.IsNumber).Text = "../ann?x=1#";
        Do("UPLOAD", "git提交成功");
        // The name must stay one path segment: "/" becomes %2F, "?" %3F, "=" %3D and "#" %23.
        // Unescaped, it would climb out of /git and cut off "/normal". The setting keeps the name
        // as typed.
        Assert.Equal(["/", "/git/..%2Fann%3Fx%3D1%23/normal"], service.Asked.Select(static asked => asked.Path));
        Assert.Contains("1.map", service.Asked[0].Form);
        Assert.Contains("level_tag", service.Asked[0].Form);
        Assert.Equal("../ann?x=1#", Settings.LevelEditorUserName);
    }

    [Fact]
    public void KeysBelongToThePanelAndALevelIsDeletedAfterAQuestion()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Store(1))!);
        File.WriteAllBytes(Store(1), Level());
        OpenPanel("");
        Host.Tap(Key.N);
        Assert.True(Panel.IsActive);
        // The first click only turns into a question, and the file goes with the second.
        ClickText("Delete");
        Assert.True(File.Exists(Store(1)));
        ClickText("Really 1?");
        Assert.False(File.Exists(Store(1)));
        ClickText("Tools");
        Host.Tap(Key.Escape);
        Assert.Null(World.Find<UploadPanel>());
    }

    [Fact]
    public void NothingIsAskedWithoutAnAddress()
    {
        OpenPanel("");
        Do("DOWNLOAD", "no address is set for the level service");
        Do("Scores", "MyPath.txt");
        Assert.Contains("Bomb2x2,Hit,150\n", File.ReadAllText(Path.Combine(Folder, "MyPath.txt")));
    }

    /// <summary>
    /// Capitals don't matter. A missing number, two commands in one line or too large an amount
    /// changes nothing, so the starting values of 100 and 0 remain.
    /// </summary>
    [Theory]
    [InlineData("SET GOLD 900", 900, 0)]
    [InlineData("add pig 7", 100, 7)]
    [InlineData("add pig", 100, 0)]
    [InlineData("set gold 5 add pig 7", 100, 0)]
    [InlineData("set gold 100100", 100, 0)]
    public void WordsChangeThePlayer(string words, int diamonds, int pig)
    {
        HasPlayed(41);
        StartToHome();
        (Player.Diamond, Player.PigBankDiamond) = (100, 0);
        TestCommands.Run(words);
        Assert.Equal((diamonds, pig), (Player.Diamond, Player.PigBankDiamond));
    }

    [Fact]
    public void StarsThatWereAddedCountAtOnce()
    {
        HasPlayed(41);
        StartToHome();
        (Player.GoldPassTime, Player.GoldPassId) = (GameHelper.GetCurTimestamp() + 90000, 6);
        (Player.star, Player.AlreadyFreeRewardStarCount) = (12, 10);
        // 12 stars plus 5 make 17, and 10 of them were already rewarded, which leaves the 7 shown.
        TestCommands.Run("add star 5");
        var season = World.Find<SeasonPassHome>()!;
        season.Refresh();
        Assert.Equal("7/20", season.txt_ClaimPercent.Text);
    }
}
