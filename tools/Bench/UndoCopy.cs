namespace BrickVolley.Bench;

/// <summary>The real thing: a full field of the widest level, as the undo copies it before each volley.</summary>
sealed class UndoCopy : Figure
{
    const int columns = 19, rows = 24;

    protected override string What => $"the undo's copy of {columns * rows} bricks";

    protected override double Bound => 8;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        ConfigManager.Instance.InitConfig();
        var host = new SteppedHost();
        var folder = App.DataFolder = Directory.CreateTempSubdirectory("bench").FullName;
        App.AssetFolder = Path.GetFullPath("../../assets", Folder());
        Stage.Prepare();
        Store(Path.Combine(folder, "ozk_down_levels", "normal"));
        Scenes.Load("Battle");
        var field = () => LevelManager.Instance;
        host.RunUntil(() => field().Alive() && field().battleLevelController.levelGrid.unitList.Count == columns * rows);
        host.Run(1);
        List<double> times = [];
        for (var round = 0; round < 60; round++)
        {
            times.Add(Milliseconds(field().CopyUnitContent));
            host.Step();
        }
        Directory.Delete(folder, true);
        return Median(times[20..]);
    }

    static void Store(string folder)
    {
        var level = new LevelData
        {
            levelConfig = new() { Col = columns, Row = rows, InitBallCount = 1, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
            list = [.. Enumerable.Range(0, columns * rows).Select(static cell => new CellUnitData { CellIndex = cell, HpValue = 50 })],
        };
        Directory.CreateDirectory(folder);
        using var writer = new BinaryWriter(File.Create(Path.Combine(folder, "1.map")));
        level.Save(LevelController.MAP_FILE_VERSION, writer);
    }

    static string Folder([System.Runtime.CompilerServices.CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
