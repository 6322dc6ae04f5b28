/*
 * Checks what happens to the two save files, playerInfo.dat and setting.dat, between one start of
 * the game and the next. A test usually starts the game, changes something, closes it, treats the
 * files in Folder as an accident or another version would, and starts again. Start reads the files
 * and Host.Close writes what still waits, so files may only be changed after closing. Damaged or
 * newer files are expected to be kept under another name, and Manager.TroubleWithSave holds what
 * the player is told.
 */
namespace BrickVolley.Tests.Player;

public class SaveFileTests : PlayerGame
{
    public override void Dispose()
    {
        // This is static and would otherwise give its name to the players of later tests.
        GameHelper.DeviceIdentifier = null;
        base.Dispose();
    }

    [Fact]
    public void A_new_player_starts_ready_to_play()
    {
        Start(clockIsTrusted: false);

        // The 10 lives are a gift to a new player and stand above the cap of 5. A prop count of -1
        // marks a prop not yet touched.
        Assert.Equal((18, 1, 10, 5, 1, 2), (Player.SaveFileVersion, Player.CurrentLevelNum, Player.Sp, Player.SpMax, Player.LastChangeSpTime, Player.GuideId));
        Assert.Same(Player.MyBalls.Single(), Player.CurBall);
        Assert.Equal([-1, -1, -1, -1, -1], Player.PropNums);
        Assert.Equal((9, 1, Player.GUID), (Manager.CurSettingInfo.SaveFileVersion, Manager.CurSettingInfo.Version6to7, Manager.CurSettingInfo.SaveGuid));
        Assert.NotEmpty(Player.GUID);
        Assert.Empty(Warnings);
    }

    /// <summary>Under that name the cloud still has the save.</summary>
    [Fact]
    public void Who_installs_anew_on_a_device_with_a_name_keeps_it()
    {
        GameHelper.DeviceIdentifier = static () => "this phone";
        // Each round begins with an empty folder, so the name can only come from the device.
        for (var run = 1; run <= 2; run++)
        {
            Start();
            Assert.Equal(("this phone", "this phone"), (Player.GUID, Manager.CurSettingInfo.SaveGuid));
            Host.Close();
            // A write still under way could put a file back after it was deleted, so it has to be
            // finished first.
            SaveFile.Finish();
            foreach (var file in Directory.GetFiles(Folder))
                File.Delete(file);
        }
    }

    [Fact]
    public void Closing_the_window_keeps_what_was_still_waiting_to_be_saved()
    {
        Start();
        Manager.AddGold(7);
        Manager.BuyBall(BallType.LavaBall);
        Manager.CurSettingInfo.SetTag("seen", true);
        Manager.SaveSettingDataToDisk();
        // No save is asked for after this, so the name reaches the disk only if closing writes the
        // whole record.
        Player.Name = "Ann";
        Host.Close();

        Start();

        Assert.Equal((7, "Ann"), (Player.Gold, Player.Name));
        // After loading, the ball in use has to be the very object in the list of owned balls, not
        // an equal copy.
        Assert.Same(Player.Owned(BallType.LavaBall), Player.CurBall);
        Assert.True(Manager.CurSettingInfo.IsTagTrue("seen"));
    }

    [Fact]
    public void Files_of_other_makers_load_and_are_brought_up_to_date()
    {
        foreach (var name in new[] { "playerInfo.dat", "setting.dat" })
            File.WriteAllBytes(FileOf(name), OtherMakers.Read(name));

        Start(clockIsTrusted: false);

        Assert.Equal((18, 17, 321, "other"), (Player.SaveFileVersion, Player.CurrentLevelNum, Player.Diamond, Player.GUID));
        Assert.Equal([3, -1, 0, 2, 1], Player.PropNums);
        // The 12.5 is a moment in seconds, long past, so the loan of this ball is over and the
        // last owned ball takes its place.
        Assert.Equal((BallType.NormalBall, BallType.LavaBall, 12.5), (Player.MyBalls[0].ballType, Player.MyBalls[1].ballType, Player.MyBalls[1].time));
        Assert.Same(Player.MyBalls[0], Player.LastBall);
        Assert.Same(Player.LastBall, Player.CurBall); // the other one was only lent
        Assert.Equal((6, 99), (Player.DailyActiveTarDatas[2]!.num, Player.DailyActiveTarDatas[2]!.time));
        Assert.Equal((E_EventSign.Cactus, 4, E_Compaign.Purchase), (Player.EventDatas[0].eventSign, Player.EventDatas[0].Score, Player.Compaign));
        Assert.Equal((0, 0, ""), (Player.Gold, Player.ShopEnterTimes, Player.Name));
        Assert.Equal(-1, Player.EasterCoin);

        var settings = Manager.CurSettingInfo;
        Assert.Equal((9, 0.12f), (settings.SaveFileVersion, settings.BallSize));
        Assert.Empty(Warnings);
    }

    [Fact]
    public void The_first_versions_progress_is_taken_over_once()
    {
        // The old record wraps its player in another class, and Version6to7 at 0 says that it was
        // not taken over yet.
        var old = new PlayerInfo();
        old.Player.Diamond = 55;
        old.Player.CurrentLevelNum = 31;
        old.Player.SaveFileVersion = 11;
        old.Player.BuyBall(BallType.IceBall);
        old.Player.CurBall = old.Player.MyBalls[1];
        File.WriteAllBytes(FileOf("playerInfo.dat"), SaveWriter.Write(old));
        File.WriteAllBytes(FileOf("setting.dat"), SaveWriter.Write(new PlayerSettingInfo { Version6to7 = 0 }));

        for (var run = 1; run <= 3; run++)
        {
            // The copy beside it still knows the record of then.
            if (run == 2)
                File.Delete(FileOf("setting.dat"));
            Start();
            // The first run takes over 55 diamonds and each run adds 55 more: 55, 110, 165. Taking
            // the old record over again would break this row, even in the second run, where
            // setting.dat is gone.
            Assert.Equal((31, 55 * run, 18, 1), (Player.CurrentLevelNum, Player.Diamond, Player.SaveFileVersion, Manager.CurSettingInfo.Version6to7));
            Assert.Equal(BallType.IceBall, Player.CurBall.ballType);
            Assert.Same(Player.MyBalls[1], Player.CurBall);
            Manager.AddDiamond(55);
            Host.Close();
        }
        Assert.Empty(Warnings);
    }

    [Theory]
    [InlineData("playerInfo.dat")]
    [InlineData("setting.dat")]
    public void An_unreadable_file_is_set_aside(string name)
    {
        Start();
        Manager.AddGold(7);
        Host.Close();
        // The same GUID is expected in both files, so it has to survive the loss of either one.
        var identity = Player.GUID;
        var broken = File.ReadAllBytes(FileOf(name));
        // One flipped bit in the middle leaves the length as it was, so the damage has to be
        // noticed by the contents.
        broken[broken.Length / 2] ^= 1;
        File.WriteAllBytes(FileOf(name), broken);

        // The second run has to find a good file again. If the first had left the broken one in
        // place, it would be set aside twice and there would be an unreadable2.
        for (var run = 1; run <= 2; run++)
        {
            Start();
            // Only the damaged file loses its contents. There was no earlier start whose copy
            // could have held the 7, so the gold is back at 0.
            Assert.Equal(name == "playerInfo.dat" ? 0 : 7, Player.Gold);
            Assert.Equal((identity, identity), (Player.GUID, Manager.CurSettingInfo.SaveGuid));
            Host.Close();
        }

        Assert.Equal(broken, File.ReadAllBytes(FileOf(name + ".unreadable1")));
        Assert.False(File.Exists(FileOf(name + ".unreadable2")));
        Assert.Contains(Warnings, line => line.Contains(name + ".unreadable1"));
    }

    [Theory]
    [InlineData("broken")]
    [InlineData("another record")]
    [InlineData("gone")]
    public void In_place_of_a_lost_file_the_one_of_the_start_before_is_used(string loss)
    {
        Start();
        Manager.AddGold(7);
        Host.Close();
        // This second start is what keeps a copy with 7 gold; the 8 of this run are only in the
        // file that is lost below. Hence 7 is expected later, along with the notice that an older
        // save is in use.
        Start();
        Manager.AddGold(1);
        Host.Close();
        if (loss == "gone")
            File.Delete(FileOf("playerInfo.dat"));
        else if (loss == "broken")
            File.WriteAllText(FileOf("playerInfo.dat"), loss);
        else
            File.Copy(FileOf("setting.dat"), FileOf("playerInfo.dat"), overwrite: true);

        Start();
        Assert.Equal((7, "ui_save_older"), (Player.Gold, Manager.TroubleWithSave));
        Host.Close();
        Start();
        Assert.Equal((7, null), (Player.Gold, Manager.TroubleWithSave));
        // A file that is gone leaves nothing to set aside.
        Assert.Equal(loss != "gone", File.Exists(FileOf("playerInfo.dat.unreadable1")));
    }

    [Fact]
    public void A_file_that_another_program_holds_changes_nothing()
    {
        DataCenter.Ins.CheckFirstLogin(); // nor does a day that begins before there is a record
        Start();
        Manager.AddGold(7);
        Manager.SaveNow();
        var player = Player;
        // While the file is held it cannot be opened, which is not the same as damage: the player
        // in memory stays the same object and only the flag is raised. The next load that succeeds
        // clears it.
        using (File.Open(FileOf("playerInfo.dat"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Manager.LoadDataFromDisk();
        Assert.Same(player, Player);
        Assert.True(GlobalValue.saveDataException);
        Manager.LoadDataFromDisk();
        Assert.Equal((7, false), (Player.Gold, GlobalValue.saveDataException));
    }

    /// <summary>Such as one on another computer that is switched on later.</summary>
    [Fact]
    public void A_save_behind_a_link_is_waited_for_while_its_folder_is_away()
    {
        Start();
        Manager.AddGold(7);
        Host.Close();
        Directory.CreateDirectory(FileOf("away"));
        File.Move(FileOf("playerInfo.dat"), FileOf("away/save"));
        // The link points into a folder that does not exist yet. Taking this for a lost file would
        // start a new or older record and later overwrite the real one, so Player stays null until
        // the folder appears.
        File.CreateSymbolicLink(FileOf("playerInfo.dat"), "shared/save");

        Start(clockIsTrusted: false);
        Assert.Null(Player);
        Directory.Move(FileOf("away"), FileOf("shared"));
        Host.Run(1);
        Assert.Equal(7, Player!.Gold);
    }

    [Fact]
    public void A_save_of_a_newer_version_is_kept_once_and_told()
    {
        var newer = SaveWriter.Write(new PlayerInfo7 { SaveFileVersion = 99, Gold = 7 });
        File.WriteAllBytes(FileOf("playerInfo.dat"), newer);
        // The first start loads the gold in spite of version 99, keeps the file as it was under
        // .newer1 and tells the player. By the second start there is nothing to tell and no second
        // copy.
        foreach (var trouble in new[] { "ui_save_newer", null })
        {
            Start();
            Assert.Equal((7, trouble), (Player.Gold, Manager.TroubleWithSave));
            Host.Close();
        }
        Assert.Equal(newer, File.ReadAllBytes(FileOf("playerInfo.dat.newer1")));
        Assert.False(File.Exists(FileOf("playerInfo.dat.newer2")));
    }

    /// <summary>What no version of the game writes, but a hand may have.</summary>
    [Fact]
    public void Odd_values_are_mended()
    {
        var player = new PlayerInfo7
        {
            CurrentLevelNum = -4, Diamond = -1, PropNums = [2], PropUseCounts = [], MyBalls = [null!], DailyActiveTarDatas = [],
            CurBall = new MyBallData { ballType = BallType.LavaBall }, UnlimitSpTime = double.NaN, LastChangeSpTime = 1e300, TotalRunTime = float.NaN,
            RoundAddBallNum = int.MaxValue,
        };
        player.SetPigBankLv(99);
        var settings = new PlayerSettingInfo { DailyShopNIds = [1], CurReviveId = 50, ReviveLastUpTime = 999999999999, Robots = [] };
        File.WriteAllBytes(FileOf("playerInfo.dat"), SaveWriter.Write(player));
        File.WriteAllBytes(FileOf("setting.dat"), SaveWriter.Write(settings));

        Start();

        Assert.Equal((1, 0, BallType.NormalBall, false), (Player.CurrentLevelNum, Player.Diamond, Player.CurBall.ballType, Player.IsUnlimitSp));
        // Short lists are filled up rather than replaced: the 2 stays and four entries of -1
        // follow. LavaBall is not among the owned balls, so NormalBall is in use.
        Assert.Equal([2, -1, -1, -1, -1], Player.PropNums);
        Assert.Equal(ConstValue.RoundAddBallNum, Player.RoundAddBallNum);
        Assert.Equal((5, 7, 4), (Player.PropUseCounts.Count, Player.DailyActiveTarDatas.Length, Manager.CurSettingInfo.Robots.Length));
        Assert.True(Manager.CurSettingInfo.DailyShopNIds.All(id => DataHelper.GetDailyShopVO(id) is not null));
        Assert.NotNull(DataCenter.Ins.reviveDataMgr.reviveData);
        Host.Run(1);
        // NaN plus anything stays NaN, so about 1 after one second shows that the count began
        // again from 0.
        Assert.InRange(Player.TotalRunTime, 0.9f, 1.1f);
        Assert.Empty(Warnings);
    }

    [Fact]
    public void A_process_killed_while_saving_leaves_all_of_its_last_save_or_of_the_next()
    {
        var random = new Random(3);
        var saved = 0;
        for (var kills = 0; kills < 8; kills++)
        {
            // The process tells a number only after its save is finished, so at least that one is
            // on disk. It may be killed after the next save but before telling it: if 57 was told
            // last, 57 or 58 is right. The settings must hold the same number, as both files are
            // saved together. What was found is where the next process counts on.
            var last = SavingProcess.RunAndKill(Folder, saved, random);
            var (players, settings) = SavingProcess.FilesIn(Folder);
            saved = players.Load<PlayerInfo7>()!.Gold;
            Assert.InRange(saved, last, last + 1);
            Assert.Equal(saved, settings.Load<PlayerSettingInfo>()!.RewardVideoCount);
        }
    }
}
