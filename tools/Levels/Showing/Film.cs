namespace BrickVolley.Levels;

/// <summary>A battle as stills: the field at its beginning and after each volley.</summary>
sealed class Film(LevelData level)
{
    readonly List<(LevelData, string Name)> stills = [(level, "")];

    public static void Save(string folder, IEnumerable<PlanRow> rows, Skill skill, string pictures)
    {
        using var arena = new Arena();
        foreach (var row in rows)
        {
            var level = LevelFiles.Read(folder, row.Level);
            var film = new Film(level);
            var outcome = arena.Play(level, folder, new Bot(skill, row.Level), row.Level, film.Add);
            Console.WriteLine($"{row.Level} {row.Picture}: {outcome}");
            Sheet.Save(film.stills, Path.Combine(pictures, $"film-{row.Level}.png"));
        }
    }

    void Add(BattleBase battle, Vector2 direction)
    {
        var units = LevelManager.Instance.battleLevelController.levelGrid.unitList
            .Where(static unit => unit.GetMainCell() is not null && unit.Get<BrickBase>() is { isDie: false });
        var still = new LevelData { levelConfig = new() { Col = level.levelConfig.Col, InitBallCount = battle.BallCount } };
        foreach (var unit in units)
            still.AddCellUnitData(Left(unit));
        stills.Add((still, $"{stills.Count}: {MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI:0}°, {battle.LeftBrickCount()} left,"));
    }

    static CellUnitData Left(CellUnit unit)
    {
        var data = unit.ToCellUnitData(force: false);
        data.HpValue = unit.Node.Need<BrickBase>().hp;
        if (unit.Get<Cake>() is { } cake)
            data.list = [.. cake.brickList.Select(static (piece, i) => new CellUnitDataStruct(CellUnitDataType.CAKE_HP1 + i, piece.isDie ? 0 : piece.hp))];
        return data;
    }
}
