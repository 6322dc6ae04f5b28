/*
 * Records a battle as a row of stills that Sheet draws into one picture. Save plays the level and
 * hands this film to the arena. Keep adds a still with empty ways, and Step then extends the ways
 * of the latest one, so a Keep must come before the first Step.
 */
namespace BrickVolley.Levels;

/// <summary>Keeps what a battle looks like before each volley and at its end, and the ways that some of the balls take.</summary>
sealed class Film
{
    const int balls = 8;

    readonly List<Still> stills = [];

    /// <summary>Shows a decent player's battle.</summary>
    public static void Save(string road, int level, string path)
    {
        var film = new Film();
        using var arena = new Arena();
        Console.WriteLine(arena.Play(LevelFiles.Read(road, level), road, new Bot(Skill.Decent, seed: 1), seed: 1, film));
        Sheet.Save(film.stills, film.stills.Count > 12 ? 8 : 6, path);
    }

    public void Keep(BattleBase battle)
    {
        var field = LevelManager.Instance.battleLevelController;
        var level = new LevelData { levelConfig = new() { Col = field.levelGrid.ColCount, Row = field.levelGrid.RowCount } };
        foreach (var unit in field.levelGrid.unitList.Where(static unit => unit.GetMainCell() is not null))
        {
            var data = unit.ToCellUnitData(false);
            // Bricks show the hit points they have left; other units keep the value from their
            // data.
            data.HpValue = unit.Get<BrickBase>()?.hp ?? data.HpValue;
            level.AddCellUnitData(data);
        }
        // Outside the Play state the battle counts as over, so Keep belongs before a volley or at
        // the end.
        var moment = battle.CurBattleState == BattleBase.BattleStates.Play ? $"{battle.mRound + 1}" : battle.isWin ? "won" : "lost";
        stills.Add(new(level, $"{moment}: {battle.LeftBrickCount()} bricks, {battle.BallCount} balls")
        {
            Ways = [.. Enumerable.Range(0, Math.Min(balls, battle.BallCount)).Select(static _ => new List<Vector2>())],
        });
    }

    /// <summary>In cells, from the field's lower left corner.</summary>
    public void Step(BattleBase battle)
    {
        var field = LevelManager.Instance;
        // The ways are spread over all the balls: with 80 balls and 8 ways, it follows balls 0,
        // 10, 20 and so on.
        var (ways, all) = (stills[^1].Ways, battle.BallShootPosT.Children);
        for (var i = 0; i < ways.Count && battle.CurBattleState == BattleBase.BattleStates.Wait; i++)
            if (all[i * all.Count / ways.Count] is var ball && ball.Get<Ball>() is { CurState: Ball.BallState.Fly })
                ways[i].Add((ball.Position - field.battleLevelController.GridContainer.Position) / field.itemWidth);
    }
}
