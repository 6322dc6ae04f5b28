/*
 * Sets up a battle on a generated level so that a benchmark can step it through Host. The
 * constructor points the app at a temporary folder, writes the level there, adds a player, loads
 * the battle scene and steps until all bricks exist. Shoot then fills the field with balls, and
 * Dispose deletes the folder.
 */
using BrickVolley.Tools;

namespace BrickVolley.Bench;

/// <summary>A real battle without a window, on a level of our own.</summary>
sealed class BattleField : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("bench").FullName;

    internal SteppedHost Host { get; } = new();

    internal static LevelManager Field => LevelManager.Instance;

    /// <param name="firstRow">The rows from there on are full of bricks, up to the row before <paramref name="endRow"/>.</param>
    internal BattleField(int columns, int firstRow, int endRow, int hits)
    {
        ConfigManager.Instance.InitConfig();
        App.DataFolder = folder;
        App.AssetFolder = Path.Combine(Repository.Folder, "assets");
        Stage.Prepare();
        // Cells count row by row: 6 columns with rows 2 up to 4 give the indices 12 to 23.
        var cells = Enumerable.Range(firstRow * columns, (endRow - firstRow) * columns).ToArray();
        Store(new LevelData
        {
            levelConfig = new() { Col = columns, Row = LevelMetrix.FindRowSizeByCol(columns), InitBallCount = 200, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
            list = [.. cells.Select(cell => new CellUnitData { CellIndex = cell, HpValue = hits })],
        });
        var player = new PlayerInfoManager();
        World.Root.Add(new Node("Player", player));
        player.Run(player.InitOrLoadSaveingFile());
        Scenes.Load("Battle");
        // The scene is not complete right after loading, so the host is stepped until there is a
        // unit for each stored cell.
        Host.RunUntil(() => Field.Alive() && Field.battleLevelController.levelGrid.unitList.Count == cells.Length);
        Host.Run(1);
    }

    /// <summary>
    /// Builds a new list at each access, so a kept one does not follow later changes.
    /// </summary>
    internal List<Node> Balls => [.. BattleManager.Instance.BallShootPosT.Children];

    /// <summary>Sends so many balls off at once, each in another direction.</summary>
    internal void Shoot(int balls)
    {
        BattleManager.Instance.ResetBalls();
        BattleManager.Instance.InitBalls(balls, default, 1);
        for (var i = 0; i < balls; i++)
        {
            // The angles start at 0.3 and stay below pi - 0.3, which avoids nearly level shots.
            // Two balls get 0.3 and pi / 2.
            var (sin, cos) = MathF.SinCos(0.3f + i * (MathF.PI - 0.6f) / balls);
            Balls[i].Need<Ball>().ShootByDirection(new(cos, sin), 18);
        }
    }

    void Store(LevelData level)
    {
        var path = Path.Combine(folder, "ozk_down_levels", "normal", "1.map");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // The writer is closed on return, so the file is complete before the scene loads.
        using var writer = new BinaryWriter(File.Create(path));
        level.Save(LevelController.MAP_FILE_VERSION, writer);
    }

    public void Dispose() => Directory.Delete(folder, true);
}
