/*
 * Runs the program through its start under good and bad conditions: new and returning players,
 * interrupted runs, damaged, locked or unwritable saves, and a change of day. A typical test lets
 * HasPlayed write a save, spoils or locks files in the data folder, opens the program again and
 * checks the player in memory or the files on disk. PlayOnAfter carries starts past a storage
 * warning. SaveFile.Finish comes before saves are read back, so that pending writes are done.
 * Saves that cannot be used are kept under a name ending in .unreadable1, which tests compare with
 * the old content.
 */
using System.Text;

namespace BrickVolley.Tests.Home;

public sealed class StartUpTests : StartTest
{
    [Fact]
    public void ANewPlayerComesStraightIntoTheFirstBattle()
    {
        WriteLevel(1);
        GameStart.Open(new ProgramSettings());

        Assert.True(Host.RunUntil(() => Scenes.Name == "Battle"), string.Join("\n", Errors));
        Assert.True(GlobalValue.isnew);
        Assert.True(IsLoading);
        Assert.True(Host.RunUntil(() => !IsLoading, 5));
        // A new player's start counts 19 steps, that of a returning one 18; PlayOnAfter relies on
        // both numbers.
        Assert.Equal((19, 19), (GameStart.instance!.LoadingCount, GameStart.instance.AllLoadingCount));
        Assert.NotEqual(UIKey.UI_Main, UIManager.Ins.CurUI);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_PriAddAgree));
        Assert.True(MusicStarter.IsFinishedLoading);
        Assert.Equal(1, Settings.LoginTimesCount);
    }

    [Fact]
    public void WhoHasPlayedComesHomeAfterTheSplash()
    {
        HasPlayed(level: 7);

        GameStart.Open(new ProgramSettings());
        Host.Run(3.4f);
        Assert.True(IsLoading);
        Assert.Null(UIManager.Ins.CurUI);
        Assert.True(Host.RunUntil(() => !IsLoading, 2));

        Assert.Equal((18, 18), (GameStart.instance!.LoadingCount, GameStart.instance.AllLoadingCount));
        Assert.Equal(("MainMenu", UIKey.UI_Main), (Scenes.Name, UIManager.Ins.CurUI));
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_PriAddAgree));
        Assert.False(GlobalValue.isnew);
    }

    /// <summary>In the middle of the start, and later in the middle of play.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.7f)]
    [InlineData(6)]
    public void ClosedAtAnyMomentEverythingIsAsItWas(float seconds)
    {
        HasPlayed(level: 7);
        StartToHome();
        Manager.AddDiamond(123);
        GameSoundManager.instance.musicOpen = false;
        GameStart.Language = 22;
        var (diamonds, id) = (Player.Diamond, Player.GUID);

        Restart();
        // This start is broken off after 0.1 or 0.7 seconds, while still loading, or after 6, when
        // the home screen stands. The next full start must find the same values, so a half-done
        // start may not write over the save.
        GameStart.Open(new ProgramSettings());
        Host.Run(seconds);
        Restart();
        StartToHome();

        Assert.Equal((7, diamonds, id), (Player.CurrentLevelNum, Player.Diamond, Player.GUID));
        Assert.False(GameSoundManager.instance.musicOpen);
        Assert.Equal("ja", LanUtil.getLangFolder());
        Assert.Empty(Directory.GetFiles(Folder, "*.unreadable*"));
    }

    [Fact]
    public void UnreadableFilesAreSetAsideAndTheGameStarts()
    {
        string[] saves = ["playerInfo.dat", "setting.dat", "abtest.dat"];
        foreach (var file in (string[])[.. saves, "preferences.json", "language.txt"])
            File.WriteAllBytes(Path.Combine(Folder, file), Encoding.ASCII.GetBytes("no save " + file));

        GameStart.Open(new ProgramSettings());
        PlayOnAfter("ui_save_lost");
        SaveFile.Finish();

        Assert.Equal(1, Player.CurrentLevelNum);
        foreach (var file in saves)
            Assert.Equal("no save " + file, File.ReadAllText(Path.Combine(Folder, file + ".unreadable1")));
    }

    /// <summary>As virus scanners and backups do; "saving" is what a crash in the middle of a save leaves.</summary>
    [Theory]
    [InlineData("playerInfo.dat")]
    [InlineData("setting.dat")]
    [InlineData("abtest.dat")]
    [InlineData("saving")]
    public void ASaveThatAnotherProgramHoldsIsWaitedForAndNeverReplaced(string name)
    {
        HasPlayed(level: 7);
        // Builds what a crash leaves: "saving" names the file being replaced, the good state lies
        // in .new, and the old name holds text that is no save. Level 7 later proves that .new was
        // taken.
        File.WriteAllText(Path.Combine(Folder, "saving"), "playerInfo.dat");
        File.Move(Path.Combine(Folder, "playerInfo.dat"), Path.Combine(Folder, "playerInfo.dat.new"));
        File.WriteAllText(Path.Combine(Folder, "playerInfo.dat"), "the state before");

        // The good state is in .new at this point, so for playerInfo.dat that is the file to lock.
        var holder = Hold(name == "playerInfo.dat" ? name + ".new" : name);
        GameStart.Open(new ProgramSettings());
        // Four seconds of lock are waited out and the start goes on by itself; the second half
        // keeps the lock until the warning comes.
        Host.Run(4);
        holder.Dispose();
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading);
        Assert.Equal(7, Player.CurrentLevelNum);

        Restart();
        // After the recovery there need be no "saving" left, and Hold opens existing files only,
        // so this row locks the save itself.
        holder = Hold(name == "saving" ? "playerInfo.dat" : name);
        GameStart.Open(new ProgramSettings());
        Until("a word", () => World.Find<StorageWarning>() is not null);
        holder.Dispose();
        ClickText("Try Again");
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading);
        Assert.Equal((7, null), (Player.CurrentLevelNum, Manager.TroubleWithSave));
        Assert.Empty(Directory.GetFiles(Folder, "*.unreadable*"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhoCannotOpenASaveCanLeaveItBehindUntouched()
    {
        HasPlayed(level: 7);
        var save = Path.Combine(Folder, "playerInfo.dat");
        // Without the older copy nothing is left to fall back on.
        File.Delete(save + ".older");
        var content = File.ReadAllBytes(save);
        using (Hold("playerInfo.dat"))
        {
            GameStart.Open(new ProgramSettings());
            Until("a word", () => World.Find<StorageWarning>() is not null);
            // At first trying again is the sole choice; playing without the save is offered after
            // a retry has failed.
            Assert.Single(World.Find<StorageWarning>()!.Node.GetAllBelow<Button>(), static button => button.IsActive);
            ClickText("Try Again");
            // Lets the first warning go, so the wait below meets the new one.
            Host.Run(1);
            Until("a word", () => World.Find<StorageWarning>() is not null);
            ClickText("Play Without It");
            PlayOnAfter("ui_save_lost");
        }
        // The lock is off here, so the old save can be moved aside and the new player's written in
        // its place.
        Manager.AddDiamond(5);
        Host.Run(1);
        SaveFile.Finish();
        Assert.Equal(content, File.ReadAllBytes(save + ".unreadable1"));
        Assert.Equal(5, SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(save))!.Diamond);
    }

    /// <summary>
    /// FileShare.None makes other attempts to open the file fail until the stream is disposed. A
    /// missing file throws.
    /// </summary>
    FileStream Hold(string name) => new(Path.Combine(Folder, name), FileMode.Open, FileAccess.Read, FileShare.None);

    [Fact]
    public void WithoutAFolderToWriteThePlayerIsToldAndPlays()
    {
        // A folder cannot be made below a plain file, so creating the data folder fails without
        // any change of permissions.
        var file = Path.Combine(Folder, "file");
        File.WriteAllText(file, "");
        App.DataFolder = Path.Combine(file, "BrickVolley");

        GameStart.Open(new ProgramSettings());
        PlayOnAfter("ui_not_saved");
    }

    [Fact]
    public void WithoutAFolderForLevelsProgressIsSaved()
    {
        // A plain file in the place of the levels folder blocks that folder alone, which must not
        // raise the warning about saves.
        File.WriteAllText(Path.Combine(Folder, "levels"), "");
        HasPlayed(level: 7);
        StartToHome();
        Assert.Null(World.Find<StorageWarning>());
    }

    /// <summary>Earlier versions kept it only there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASubscriptionOutlivesThePreferences(bool isOlder)
    {
        const string monthly = "com.tarnwick.subs_auto_sub_monthly";
        HasPlayed(level: 60);
        // The older case has it in the preferences before the start, the other one buys it after.
        // In both the preferences are deleted later, so the last start has to find the
        // subscription elsewhere.
        if (isOlder)
            Preferences.Set("subscription", monthly + " order 1798300000000");
        StartToHome();
        if (!isOlder)
            SDKManager.Instance.PayMgr.Purchase(monthly, "default");
        // An earlier version and an older save find it there.
        Assert.StartsWith(monthly, Preferences.GetText("subscription"));
        Restart();
        File.Delete(Path.Combine(Folder, "preferences.json"));
        StartToHome();
        Assert.True(SDKManager.Instance.PayMgr.HasSubProduct(monthly));
    }

    [Fact]
    public void AfterTheLastLevelNothingIsWrong()
    {
        // One past the last map: with 3 files the level is 4.
        HasPlayed(level: 1 + Directory.GetFiles(Path.Combine(App.AssetFolder, "level_maps", "normal"), "*.map").Length);
        StartToHome();
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhatCouldNotBeSavedIsToldAndSavedLater()
    {
        HasPlayed(level: 7);
        StartToHome();
        SaveFile.Finish();
        string[] saves = ["playerInfo.dat", "setting.dat", "abtest.dat"];
        foreach (var file in saves)
        {
            File.Delete(Path.Combine(Folder, file));
            // In the way of everything that is written there.
            Directory.CreateDirectory(Path.Combine(Folder, file + ".new"));
        }
        Manager.AddDiamond(5);
        Assert.True(Host.RunUntil(() => World.Find("StorageWarning") is not null));
        ClickText("Play Anyway");
        // The player has chosen to go on, so 25 seconds of failing saves may not leave the warning
        // standing again.
        Host.Run(25);
        Assert.Null(World.Find("StorageWarning"));

        foreach (var file in saves)
            Directory.Delete(Path.Combine(Folder, file + ".new"));
        // No call asks for a save here; the program has to try again by itself within 11 seconds.
        Host.Run(11);
        SaveFile.Finish();
        Assert.All(saves, file => Assert.True(File.Exists(Path.Combine(Folder, file)), file));
    }

    /// <summary>A full disk does the same.</summary>
    [Fact]
    public void ADamagedSaveThatCannotBeSetAsideIsToldAndKeptLater()
    {
        HasPlayed(level: 7);
        var save = Path.Combine(Folder, "playerInfo.dat");
        File.WriteAllText(save, "scratched");
        // A folder under that name keeps the damaged save from being moved there.
        Directory.CreateDirectory(save + ".unreadable1");
        GameStart.Open(new ProgramSettings());
        PlayOnAfter("ui_save_lost");
        Until("a word", () => World.Find<StorageWarning>() is not null);
        ClickText("Play Anyway");
        Manager.AddDiamond(5);
        Host.Run(5);
        // New progress waits in memory meanwhile: writing it here would destroy the damaged save
        // before it is set aside.
        Assert.Equal("scratched", File.ReadAllText(save));

        Directory.Delete(save + ".unreadable1");
        Host.Run(5);
        SaveFile.Finish();
        Assert.Equal("scratched", File.ReadAllText(save + ".unreadable1"));
        Assert.Equal(5, SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(save))!.Diamond);
    }

    /// <summary>
    /// Expects the start to stop at the warning: after five more seconds the count is still below
    /// 18. Once dismissed it must reach 19, the count of a new player, so this suits starts without
    /// a usable save.
    /// </summary>
    void PlayOnAfter(string warning)
    {
        Assert.True(Host.RunUntil(() => World.Find("StorageWarning") is not null), string.Join("\n", Errors));
        Host.Run(5);
        Assert.True(GameStart.instance!.LoadingCount < 18);
        Assert.Contains(LanUtil.getValue(warning), World.Find("StorageWarning")!.GetAllBelow<Label>().Select(label => label.Text));
        ClickText("Play Anyway");

        Assert.True(Host.RunUntil(() => GameStart.instance.LoadingCount >= 19));
        Assert.Null(World.Find("StorageWarning"));
    }

    [Theory]
    [InlineData(LevelMetrix.ONE_BALL_LEVEVEL, UIKey.UI_OneShot)]
    [InlineData(LevelMetrix.SURVIVAL, UIKey.UI_SurvivalMapPanelA)]
    [InlineData(LevelMetrix.NORMAL_LEVEL, UIKey.UI_Main)]
    public void ABattleLeadsBackToItsOwnMenu(string tag, string menu)
    {
        HasPlayed(level: 7);
        StartToHome();
        var start = GameStart.instance;
        // StartToHome has logged the home screen already; without clearing, the last row would
        // pass on that line.
        Lines.Clear();

        LevelManager.Entry = new(tag, 1);
        Scenes.Load("MainMenu");
        Host.Step(3);

        Assert.True(WasShown(menu));
        Assert.Same(start, GameStart.instance);
        Assert.Single(World.Root.GetAllBelow<GameStart>());
    }

    [Fact]
    public void EachErrorIsReportedOnceForItsPlace()
    {
        HasPlayed(level: 7);
        StartToHome();
        var log = Path.Combine(Folder, "analytics.log");

        // The three errors differ in text but come from the same statement, so just the first is
        // reported. A warning is not reported at all.
        for (var i = 0; i < 3; i++)
            Log.Error($"broken {i}");
        Log.Warning("only a warning");

        var reports = File.ReadAllLines(log).Where(line => line.Contains("broken") || line.Contains("only a warning"));
        Assert.Contains("broken 0", Assert.Single(reports));
    }

    [Fact]
    public void EachDayBringsAnotherChallengeAndAFreshCount()
    {
        HasPlayed(level: 30);
        StartToHome();
        var today = GlobalValue.todayData!;
        Player.DailyActiveFirstShowBoxed = true;
        Manager.AddDailyActiveTar(today.dailyEventType, GameHelper.GetTomEarlyMorningTimeStamp(), 3, false);
        GameStart.CheckDailyActiveData();
        Assert.Equal((3, 1), (Player.DailyActiveTarDatas[(int)today.dailyEventType]!.num, Manager.DailyActiveCount));

        // Moves the clock on a day; losing and regaining the focus then gives the program the
        // occasion to look at the date again.
        Host.Jump += TimeSpan.FromDays(1);
        Host.SetFocus(false);
        Host.SetFocus(true);

        Assert.NotEqual(today, GlobalValue.todayData);
        Assert.All(Player.DailyActiveTarDatas, Assert.Null);
        Assert.Equal(0, Manager.DailyActiveCount);
    }
}
