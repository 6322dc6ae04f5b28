/*
 * Checks level files from bytes to battle: what each format version keeps, which damaged files are
 * refused and how, and which stored or downloaded file a level is taken from. Write and Read turn
 * a level into bytes and back in memory, and Rich gives them a level that uses many of the
 * format's features. The later tests put files into the game's folders and go through LevelFile,
 * OpenLevel or LevelDatabase, where the folder, the chosen road and an earlier load decide what
 * comes out.
 */
namespace BrickVolley.Tests.Battle;

public class LevelFileTests : BattleTest
{
    static byte[] Write(LevelData level, int version = 4)
    {
        using var content = new MemoryStream();
        // The inner block closes the writer first, so that everything has reached the stream when
        // its bytes are taken. A closed MemoryStream still hands them out.
        using (var writer = new BinaryWriter(content))
            level.Save(version, writer);
        return content.ToArray();
    }

    /// <summary>
    /// The name matters only for refusals, which must mention it.
    /// </summary>
    static LevelData Read(byte[] file) => LevelFile.Read("1.map", file, 1, false);

    static LevelData Rich()
    {
        var level = Level("""
            . Cake . . 7 . . . . .
            . . Coke:3 . . . . . . .
            """, (WinConditonType.None, 0), (WinConditonType.AllBrick, 5), (WinConditonType.Coke, 3));
        // 70000 doesn't fit into 16 bits, and the doubled ID shows which of two entries wins.
        level.list[0].list = [new(CellUnitDataType.CAKE_HP1, 70000), new(CellUnitDataType.ID, 1), new(CellUnitDataType.ID, 2)];
        level.AddCellData(new CellData { CellIndex = 30, list = [new(CellDataType.IS_TERRIAN_SEED, 1)] });
        (level.levelConfig.Tag, level.levelConfig.BallSize, level.levelConfig.BallSpeed) = (200, 50, 150);
        return level;
    }

    /// <summary>
    /// Version 2 adds cell data, 3 the tag, and 4 the ball size and a third target slot.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 0, 0, 0)]
    [InlineData(2, 2, 1, 0, 0)]
    [InlineData(3, 2, 1, 200, 0)]
    [InlineData(4, 3, 1, 200, 50)]
    public void EachVersionKeepsWhatItKnows(int version, int slots, int cells, int tag, int ballSize)
    {
        var level = Read(Write(Rich(), version));
        Assert.Equal((slots, cells, tag, ballSize), (level.levelConfig.TargetTypes.Length, level.cellList.Count, level.levelConfig.Tag, level.levelConfig.BallSize));
        // The empty target that Rich puts first doesn't keep its place; the real ones move to the
        // front. Version 4 has a third slot, so only two are compared.
        Assert.Equal([WinConditonType.AllBrick, WinConditonType.Coke], level.levelConfig.TargetTypes[..2]);
        Assert.Equal([5, 3], level.levelConfig.TargetNumbers[..2]);
        Assert.Equal(["Cake", "Normal", "Coke"], level.list.Select(unit => BrickDataBase.GetStringByIndex(unit.PrefabIndex)));
        // The first of the two IDs is found, and a value that was never set reads as -1.
        Assert.Equal((70000, 1, -1), (level.list[0].GetCellUnitValue(CellUnitDataType.CAKE_HP1),
            level.list[0].GetCellUnitValue(CellUnitDataType.ID), level.list[0].GetCellUnitValue(CellUnitDataType.LINKID)));
    }

    [Fact]
    public void AFileWithoutTargetsAsksForNothing()
    {
        var file = Write(Rich());
        // Without its last 14 bytes the file has no targets, which the reader accepts as a level
        // that asks for nothing.
        Assert.All(Read(file[..^14]).levelConfig.TargetTypes, type => Assert.Equal(WinConditonType.None, type));
    }

    [Theory]
    [InlineData(0, 9, "version 9")]
    [InlineData(20, 0, "0 balls")]
    [InlineData(20, 2000000000, "balls")]
    [InlineData(24, 2000000000, "rows")]
    [InlineData(28, 12, "col setting not find,12")]
    [InlineData(41, 20000, "bricks")]
    [InlineData(46, 100000, "outside of the level")]
    public void ARefusalNamesFileAndReason(int at, int value, string reason)
    {
        var file = Write(Rich());
        // Overwrites four bytes in place and leaves the length alone, so each case spoils one
        // number: the version at 0, the balls at 20, the rows at 24, the columns at 28.
        BitConverter.TryWriteBytes(file.AsSpan(at), value);
        var refusal = Assert.Throws<InvalidDataException>(() => Read(file)).Message;
        Assert.Contains("1.map", refusal);
        Assert.Contains(reason, refusal);
    }

    [Fact]
    public void MangledFilesAreReadOrRefusedAtOnce()
    {
        // The fixed seed makes each run spoil the same files, so a failure can be repeated.
        var random = new Random(7);
        var good = Write(Rich());
        var refused = 0;
        for (var round = 0; round < 5000; round++)
        {
            // Keeps at least half of the file. The upper bound is exclusive, so the + 1 lets some
            // files keep their full length.
            var file = good[..random.Next(good.Length / 2, good.Length + 1)];
            for (var changes = random.Next(1, 6); changes > 0; changes--)
                file[random.Next(file.Length)] = (byte)random.Next(256);
            try
            {
                Read(file);
            }
            catch (InvalidDataException refusal)
            {
                // InvalidDataException is the only failure allowed; any other kind escapes and
                // fails the test.
                Assert.StartsWith("Level File Load Error ,1.map: ", refusal.Message);
                refused++;
            }
        }
        // With at least 3000 refusals of 5000, the damage is known to hit the checks often.
        Assert.InRange(refused, 3000, 5000);
    }

    [Fact]
    public void ALevelThatCantBePlayedLeadsHome()
    {
        // The same 2 is expected at the end, so a level that can't be played costs the player
        // nothing.
        PlayerInfoManager.instance.CurPlayerInfo.Sp = 2;
        // The game brings none with that number, which would take its place.
        Load([4, 0, 0, 0, 1], number: 99_999);
        Host.Step(2);
        Assert.Equal(("MainMenu", 2), (Scenes.Name, PlayerInfoManager.instance.CurPlayerInfo.Sp));
    }

    [Fact]
    public void TheEditorsLevelComesBackWithItsMarker()
    {
        var level = Rich();
        level.levelConfig.IsHard = true;
        LevelFile.Write(LevelFile.Stored("levels"), level);
        var stored = LevelFile.ReadStored(LevelFile.Stored("levels"), 1);
        Assert.True(stored.levelConfig.IsHard);
        Assert.Equal((3, 1), (stored.list.Count, stored.cellList.Count));
        LevelFile.Delete(LevelFile.Stored("levels"), 1);
        // The folder must be quite empty, so deleting a level also takes away whatever was stored
        // beside it to mark it as hard.
        Assert.Empty(Directory.GetFiles(Path.Combine(Folder, "levels")));
    }

    /// <summary>The road's hard levels stand in a table.</summary>
    [Theory]
    [InlineData(LevelMetrix.ONE_BALL_LEVEVEL, true)]
    [InlineData(LevelMetrix.SURVIVAL, true)]
    [InlineData(LevelMetrix.NORMAL_LEVEL, false)]
    public void ADownloadedLevelIsHardByItsMark(string tag, bool isHard)
    {
        var level = Rich();
        level.levelConfig.IsHard = true;
        LevelFile.Write(LevelFile.Downloaded(tag), level);
        Assert.Equal(isHard, LevelFile.ReadDownloaded(tag, 1)!.levelConfig.IsHard);
    }

    /// <summary>Both are open to the same player, and count from 1.</summary>
    [Fact]
    public void DownloadedPitsAndTripsKeepApart()
    {
        LevelFile.Write(LevelFile.Downloaded("survival_A"), Level("WaterTrap4x4:3"));
        LevelFile.Write(LevelFile.Downloaded("survival"), Level("Rabbit . GoldBox"));
        // Both files carry number 1, and the road alone decides: 0 opens the pit and 1 the trip.
        foreach (var (road, kind) in new[] { (0, BrickType.WaterTrap4x4), (1, BrickType.Rabbit) })
        {
            NewSurvivalLevel(Player) = road;
            OpenLevel(1, LevelMetrix.SURVIVAL);
            Assert.Equal(kind, Grid.unitList[0].UnitPrefabKey);
        }
    }

    /// <summary>An earlier game has put it where trips lie now.</summary>
    [Fact]
    public void APitAmongTheTripsIsStillAPit()
    {
        LevelFile.Write(LevelFile.Downloaded("survival"), Level("WaterTrap4x4:3"));
        OpenLevel(1, LevelMetrix.SURVIVAL);
        // On road 0 the misplaced pit is still found, with its trap as the single unit.
        Assert.Single(Grid.unitList);
        NewSurvivalLevel(Player) = 1;
        OpenLevel(1, LevelMetrix.SURVIVAL);
        // On road 1 the same file isn't taken for a trip; a level with a rabbit opens in its
        // place.
        Assert.Contains(Grid.unitList, static unit => unit.UnitPrefabKey == BrickType.Rabbit);
    }

    [Fact]
    public void ADownloadedLevelThatAnotherProgramHoldsStays()
    {
        var file = Path.Combine(LevelFile.Downloaded(LevelMetrix.NORMAL_LEVEL), "14.map");
        SafeFile.Write(file, Write(Rich()));
        // FileShare.None keeps others from opening the file while this handle lives. The read
        // gives null, and the second read shows that the file wasn't thrown away as damaged.
        using (new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Null(LevelFile.ReadDownloaded(LevelMetrix.NORMAL_LEVEL, 14));
        Assert.NotNull(LevelFile.ReadDownloaded(LevelMetrix.NORMAL_LEVEL, 14));
    }

    [Fact]
    public void ANormalLevelStaysUntilItIsDropped()
    {
        var file = Path.Combine(LevelFile.Downloaded(LevelMetrix.NORMAL_LEVEL), "14.map");
        var host = PlayerInfoManager.instance;
        Read(Rich());
        Read(Level("5"));
        // Still the three units of the first file, though the second has only one: a loaded level
        // isn't read again until DeleteLevelData drops it.
        Assert.Equal(3, LevelDatabase.GetLevelData(14)!.list.Count);
        // Rich sets no hard mark here, so this comes from the level's number.
        Assert.True(LevelDatabase.GetLevelData(14)!.levelConfig.IsHard);
        LevelDatabase.DeleteLevelData(14);
        Read(Level("5"));
        Assert.Single(LevelDatabase.GetLevelData(14)!.list);
        host.Run(LevelDatabase.LoadLevelData(99999));
        Host.Run(0.2f);
        // A number without a level is remembered as one that can't be loaded.
        Assert.Equal(99999, LevelDatabase.LevelNumberCanNotLoad);

        // Replaces the downloaded file and asks for the level again. Inside this test it hides the
        // Read that takes bytes.
        void Read(LevelData level)
        {
            SafeFile.Write(file, Write(level));
            host.Run(LevelDatabase.LoadLevelData(14));
        }
    }
}
