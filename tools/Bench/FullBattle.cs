/*
 * Puts a level made to measure in the place of the player's current one and plays the way into it.
 * It expects a game that stands on the home screen, and returns once the battle is in its Play
 * state and any open boxes are closed. The caller can then fire.
 */
namespace BrickVolley.Bench;

/// <summary>Leads the game from the home screen into a level of our own.</summary>
static class FullBattle
{
    /// <param name="hits">Hit points by cell; a cell with none stays empty.</param>
    internal static void Begin(DrawnGame game, int balls, Func<int, int> hits, int columns = 10, int rows = 13, Action<LevelData>? change = null)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        (player.GuideId, player.NewBrickGuideLevel, player.Withdrawned) = (1000, int.MaxValue, true);
        var number = player.CurrentLevelNum;
        // The function for hit points is asked twice for each filled cell, so it must give the
        // same answer both times.
        var level = new LevelData
        {
            levelConfig = new()
            {
                Number = number, Col = columns, Row = LevelMetrix.FindRowSizeByCol(columns), InitBallCount = balls, StarScore = [100, 200, 300],
                TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0],
            },
            list = [.. Enumerable.Range(0, columns * rows).Where(cell => hits(cell) > 0).Select(cell => new CellUnitData
            {
                PrefabIndex = BrickDataBase.GetIndex(nameof(BrickType.Normal)), CellIndex = cell, HpValue = hits(cell),
            })],
        };
        // The last chance to alter the level, since the bytes are written right after.
        change?.Invoke(level);
        SafeFile.Write(Path.Combine(App.DataFolder, "ozk_down_levels", LevelMetrix.NORMAL_LEVEL, number + ".map"), level.ToBytes());
        // File, deletion and entry share one number, and all three come before the battle loads,
        // so that it finds this level.
        LevelDatabase.DeleteLevelData(number);
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, number);
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        // As the button to play does.
        GC.Collect();
        LoadingControl.Go("Battle");
        // Alive is asked first, so the state is read only once there is a living manager.
        game.RunUntil(static () => BattleManager.Instance.Alive() && BattleManager.Instance.CurBattleState == BattleBase.BattleStates.Play);
        game.Run(1);
        game.CloseOffers();
    }
}
