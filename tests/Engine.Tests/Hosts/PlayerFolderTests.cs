/*
 * Tests the data folder of a running game: who owns it, which logs stay in it and which window
 * size it remembers. A temporary folder serves as the data folder for each test.
 */
namespace BrickVolley.Tests;

/// <summary>What a window keeps beside the saves.</summary>
public sealed class PlayerFolderTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("player").FullName;

    public PlayerFolderTests() => App.DataFolder = folder;

    public override void Dispose()
    {
        base.Dispose();
        App.DataFolder = "";
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task ASecondGameCallsTheFirstAndGetsTheFolderOnlyWhenThatHasEnded()
    {
        var first = FolderOwner.Take(folder, out _)!;
        Assert.False(first.WasCalled());
        // Take waits for the owner's answer, so it runs beside the loop that gives it through
        // WasCalled. The first game answers but stays, so the second gets no folder.
        var second = Task.Run(() => (Owner: FolderOwner.Take(folder, out var hasAnswered), hasAnswered));
        while (!first.WasCalled())
            await Task.Delay(5);
        Assert.Equal((null, true), await second);

        var third = Task.Run(() => FolderOwner.Take(folder, out _));
        // Gives the third time to start waiting before the first lets go.
        await Task.Delay(100);
        first.Dispose();
        using var owner = await third;
        Assert.NotNull(owner);
        Assert.False(owner.WasCalled());
    }

    [Fact]
    public void TheLogsOfTheLastRunsAreKept()
    {
        for (var run = 1; run <= 6; run++)
            using (var file = LogFile.Open(folder)!)
                file.Add(new LogEntry(LogLevel.Warning, $"run {run}", ""));
        // The last five characters are the name of the run. Of six runs the latest four are left.
        var kept = Directory.GetFiles(folder, "log*").Select(path => File.ReadAllText(path).TrimEnd()[^5..]);
        Assert.Equal(["run 3", "run 4", "run 5", "run 6"], kept.Order());
    }

    [Fact]
    public void TheWindowComesBackAsItWasLeftIfTheDisplayStillHasRoom()
    {
        Assert.Equal(new(1032, 1836), WindowSize.Remembered(3840, 2160));
        new WindowSize(700, 1500, IsMaximized: true).Remember();
        Assert.Equal(new(700, 1500, true), WindowSize.Remembered(3840, 2160));
        // A height of 1500 has no room on this display and is reduced, but the window stays
        // maximized.
        var smaller = WindowSize.Remembered(1366, 768);
        Assert.InRange(smaller.Height, 600, 700);
        Assert.True(smaller.IsMaximized);
        // Text that can't be read and sizes that are too small count as nothing remembered.
        foreach (var useless in new[] { "1 x", "1 1 0", "900 5 0" })
        {
            Preferences.Set("window", useless);
            Assert.Equal(new(1032, 1836), WindowSize.Remembered(3840, 2160));
        }
    }
}
