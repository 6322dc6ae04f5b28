/*
 * Tests how assets are found by address, from templates and from files, and with them scenes,
 * sounds and preferences. The constructor points the asset folder at a new temporary folder and
 * registers this assembly's templates; Dispose deletes the folder. The preference tests use the
 * same folder for data and clear that setting at their end. Loads, scene changes and saves take
 * effect when the host steps, so the tests look both before and after a step.
 */
using System.Buffers.Binary;

namespace BrickVolley.Tests;

public class AssetTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("assets").FullName;

    /// <summary>
    /// Static because the template methods are. It counts over the whole run, so the test that
    /// expects 1 relies on no other test here asking for the box.
    /// </summary>
    static int built;

    [Template("Test/Box.prefab", "boxes")]
    static Node Build()
    {
        built++;
        return new Node("Box");
    }

    [Template("Test/Broken.prefab")]
    static Node BuildBroken() => throw new InvalidOperationException("no wood");

    /// <summary>
    /// One method yields three templates with the label "boxes", where the attribute on a method
    /// gives one.
    /// </summary>
    [TemplateList]
    static IEnumerable<Template> Rows() => Enumerable.Range(1, 3).Select(i => new Template($"Test/Row{i}.prefab", () => new Node($"Row{i}"), "boxes"));

    [Template("Scenes/TestHome")]
    static Node BuildHome() => new("any");

    public AssetTests()
    {
        App.AssetFolder = folder;
        Assets.AddTemplates(typeof(AssetTests).Assembly);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void TemplatesAreBuiltOnceAndFoundByAddressAndLabel()
    {
        Assert.Equal(["Test/Box.prefab", "Test/Row1.prefab", "Test/Row2.prefab", "Test/Row3.prefab"],
            Assets.AddressesOf("boxes").Order());
        var first = Assets.Get<Node>("Test/Box.prefab");
        Assert.Same(first, Assets.Get<Node>("Test/Box.prefab"));
        Assert.Equal(1, built);
        Assert.Equal("Row2", Assets.Get<Node>("Test/Row2.prefab").Copy().Name);
    }

    [Fact]
    public void LoadsEndLaterOnceAndWithTheAddressOfWhatIsMissing()
    {
        File.WriteAllText(Path.Combine(folder, "a.txt"), "hello");
        var got = new List<string?>();
        var load = Assets.Load<string>("Assets/a.txt").Then(handle => got.Add(handle.Result));
        // Even a file that is there is not loaded within the call. Once it has been loaded, a
        // second load calls back at once, which is why no step comes before the lists are
        // compared.
        Assert.False(load.IsDone);
        Host.Step();
        Assets.Load<string>("Assets/a.txt").Then(handle => got.Add(handle.Result));
        Assert.Equal(["hello", "hello"], got);

        var missing = Assets.Load<Node>("Test/None.prefab");
        // The builder's exception must not reach the caller: it ends as a failed load, with the
        // address and the exception's message in the log.
        var broken = Assets.Load<Node>("Test/Broken.prefab");
        Host.Step(2);
        Assert.Equal(LoadStatus.Failed, missing.Status);
        Assert.Equal(LoadStatus.Failed, broken.Status);
        Assert.Contains(Errors, line => line.Contains("Test/None.prefab"));
        Assert.Contains(Errors, line => line.Contains("Test/Broken.prefab") && line.Contains("no wood"));
    }

    [Fact]
    public void ASceneReplacesAllButWhatIsKept()
    {
        var kept = World.Scene.Add(new Node("kept"));
        var gone = World.Scene.Add(new Node("gone"));
        Scenes.Keep(kept);
        var load = Scenes.Load("TestHome");
        // The old scene lives until the next step, so the caller can finish its frame.
        Assert.True(gone.Alive());
        Host.Step();
        Assert.True(load.IsDone);
        Assert.Equal("TestHome", Scenes.Name);
        Assert.False(gone.Alive());
        Assert.Same(kept, World.Find("kept"));
        Assert.NotNull(World.Find("TestHome"));

        // A scene that does not exist leaves the present one and its name as they are.
        load = Scenes.Load("Nowhere");
        Host.Step();
        Assert.True(load.HasFailed);
        Assert.Equal("TestHome", Scenes.Name);
        Assert.Contains("Scenes/Nowhere", Assert.Single(Errors));
    }

    [Theory]
    [InlineData(0, 0, null)]
    [InlineData(0, 3, "neither")]
    [InlineData(34, 8, "16-bit")]
    [InlineData(40, 100, "cut off")]
    public void ASoundPlaysForItsLengthOrSaysWhatIsWrong(int at, byte value, string? error)
    {
        // A WAVE header of 44 bytes, then 8820 bytes of sound. With one channel, 16 bits and 44100
        // samples a second that is 4410 samples, or 0.1 seconds.
        var data = new byte[44 + 8820];
        "RIFF"u8.CopyTo(data);
        "WAVEfmt "u8.CopyTo(data.AsSpan(8));
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(16), 16);
        data[20] = 1;
        data[22] = 1;
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(24), 44100);
        data[34] = 16;
        "data"u8.CopyTo(data.AsSpan(36));
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(40), 8820);
        // Spoils one byte of the good file. For the length at 40 it is the third byte, so 100 adds
        // 100 × 65536 and the header promises far more than the file holds.
        if (error is not null)
            data[at + (at == 40 ? 2 : 0)] = value;
        File.WriteAllBytes(Path.Combine(folder, "beep.wav"), data);
        if (error is not null)
        {
            var exception = Assert.Throws<AssetException>(() => Assets.Get<Sound>("Assets/beep.wav"));
            Assert.Contains("Assets/beep.wav", exception.Message);
            Assert.Contains(error, exception.Message);
            return;
        }
        var sound = Assets.Get<Sound>("Assets/beep.wav");
        Assert.Equal(0.1f, sound.Length, 1e-4);
        var once = Audio.Play(sound);
        var music = Audio.Play(sound, loop: true, channel: Channel.Music);
        // Long enough for the single sound to end, while the looping one has gone round many
        // times.
        Host.Run(1.1f);
        Assert.Null(Audio.Find(once));
        // New music replaces the old, but not at once: the old is still there after 0.5 seconds
        // and gone after 1.1.
        var next = Audio.Play(sound, loop: true, channel: Channel.Music);
        Host.Run(0.5f);
        Assert.NotNull(Audio.Find(music));
        Host.Run(0.6f);
        Assert.Null(Audio.Find(music));
        Assert.True(Audio.Find(next)!.IsPlaying);
        // A minimised game is silent, and goes on where it was.
        once = Audio.Play(sound);
        Host.SetFocus(false);
        // Ten times the length of the sound, which must still be there because its time stands
        // still without focus.
        Host.Run(1);
        Assert.NotNull(Audio.Find(once));
        Host.SetFocus(true);
        Host.Run(0.2f);
        Assert.Null(Audio.Find(once));
        Audio.StopAll();
        Assert.Null(Audio.Find(next));
    }

    [Fact]
    public void PreferencesOutliveTheProgram()
    {
        App.DataFolder = folder;
        Assert.Equal(1, Preferences.GetInt("music", 1));
        Preferences.Set("music", 0);
        Preferences.Set("name", "Äpfel");
        // The step lets the values reach the disk. Reset then forgets those in memory, so the next
        // read must come from the file.
        Host.Step();
        Preferences.Reset();
        Assert.Equal(0, Preferences.GetInt("music", 1));
        Assert.Equal("Äpfel", Preferences.GetText("name"));

        // A file broken off in the middle gives the default and one error. The next save keeps its
        // text under another name instead of writing over it.
        File.WriteAllText(Path.Combine(folder, "preferences.json"), "{ \"mus");
        Preferences.Reset();
        Assert.Equal(1, Preferences.GetInt("music", 1));
        Assert.Contains("Preferences", Assert.Single(Errors));
        Preferences.Set("music", 0);
        Host.Step();
        Assert.Equal("{ \"mus", File.ReadAllText(Path.Combine(folder, "preferences.json.unreadable1")));
        App.DataFolder = "";
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void PreferencesThatAnotherProgramHoldsAreNotReplaced(bool isTakenAway, int music)
    {
        var file = Path.Combine(folder, "preferences.json");
        File.WriteAllText(file, """{"music":"0","voice":"0"}""");
        App.DataFolder = folder;
        // While the file is locked, reading gives the default and the new voice can't be saved.
        using (new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            Assert.Equal(1, Preferences.GetInt("music", 1));
            Preferences.Set("voice", 2);
            Host.Step();
        }
        if (isTakenAway)
            File.Delete(file);
        // Time enough for another try at saving. It must join the new voice with what the file
        // holds, so music is 0; if the file was deleted, only the default 1 is left.
        Host.Run(11);
        Preferences.Reset();
        Assert.Equal((music, 2), (Preferences.GetInt("music", 1), Preferences.GetInt("voice", 1)));
        App.DataFolder = "";
    }
}
