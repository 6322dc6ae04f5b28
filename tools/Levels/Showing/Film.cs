/*
 * Watches one battle and saves it as a sheet of stills for its level. Pause copies the live grid
 * into a fresh LevelData with empty tracks, and Step then adds ball positions to the tracks of the
 * newest still. So a Pause has to come before the first Step, and each battle gets its own Film.
 */
namespace BrickVolley.Levels;

/// <summary>A battle as stills: the field before each volley and at the end, and the ways that some of the balls take.</summary>
sealed class Film : IOnlooker
{
    const int balls = 8;

    readonly List<Still> stills = [];

    public static void Save(string folder, IEnumerable<PlanRow> rows, Skill skill, string pictures)
    {
        using var arena = new Arena();
        foreach (var row in rows)
        {
            var film = new Film();
            var outcome = arena.Play(LevelFiles.Read(folder, row.Level), folder, new Bot(skill, row.Level), row.Level, film);
            Console.WriteLine($"{row.Level} {row.Picture}: {outcome}");
            Sheet.Save(film.stills, film.stills.Count > 12 ? 8 : 6, Path.Combine(pictures, $"film-{row.Level}.png"));
        }
    }

    public void Pause(BattleBase battle)
    {
        var grid = LevelManager.Instance.battleLevelController.levelGrid;
        var level = new LevelData { levelConfig = new() { Col = grid.ColCount, Row = grid.RowCount } };
        // Dead bricks and units without a main cell are left out, so the still holds what is
        // standing at this moment.
        foreach (var unit in grid.unitList.Where(static unit => unit.GetMainCell() is not null && unit.Get<BrickBase>() is { isDie: false }))
            level.AddCellUnitData(Left(unit));
        var moment = battle.CurBattleState == BattleBase.BattleStates.Play ? $"{battle.mRound + 1}" : battle.isWin ? "won" : "lost";
        stills.Add(new(level, $"{moment}: {battle.LeftBrickCount()} bricks, {battle.BallCount} balls")
        {
            Ways = [.. Enumerable.Range(0, Math.Min(balls, battle.BallCount)).Select(static _ => new List<Vector2>())],
        });
    }

    static CellUnitData Left(CellUnit unit)
    {
        var data = unit.ToCellUnitData(force: true);
        // The hits left now, not those at the start. A dead piece of a cake gets 0, for which Look
        // gives no picture.
        data.HpValue = unit.Node.Need<BrickBase>().hp;
        if (unit.Get<Cake>() is { } cake)
            data.list = [.. cake.brickList.Select(static (piece, i) => new CellUnitDataStruct(CellUnitDataType.CAKE_HP1 + i, piece.isDie ? 0 : piece.hp))];
        return data;
    }

    /// <summary>In cells, from the field's lower left corner.</summary>
    public void Step(BattleBase battle)
    {
        var field = LevelManager.Instance;
        var (ways, all) = (stills[^1].Ways, battle.BallShootPosT.Children);
        // Spreads the few tracks evenly over the volley: with 50 balls and 8 tracks these are
        // balls 0, 6, 12, 18, 25, 31, 37 and 43. A ball that isn't flying adds no point.
        for (var i = 0; i < ways.Count && battle.CurBattleState == BattleBase.BattleStates.Wait; i++)
            if (all[i * all.Count / ways.Count] is var ball && ball.Get<Ball>() is { CurState: Ball.BallState.Fly })
                ways[i].Add((ball.Position - field.battleLevelController.GridContainer.Position) / field.itemWidth);
    }
}
