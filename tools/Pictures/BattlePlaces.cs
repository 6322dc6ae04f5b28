/*
 * Builds levels in memory, plays them in the battle scene and waits for a state worth a picture.
 * Bricks and Burst each fill a LevelData and hand it to Play, which writes it where downloaded
 * levels are kept, names its number in LevelManager.Entry and only then loads the scene.
 * PlaySurvival takes the same path under the survival tag. Both waits end a moment after the
 * battle reaches its Play state.
 */
namespace BrickVolley.Pictures;

static class BattlePlaces
{
    /// <summary>Bricks of every size, strength and kind.</summary>
    [Place]
    static IEnumerator<Wait> Bricks(Hand hand)
    {
        const int columns = 15;
        var level = new LevelData
        {
            levelConfig = new() { Col = columns, Row = 19, InitBallCount = 50, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
        };
        // Lines of bricks of the same height, from the bottom up.
        var (x, y) = (0, 1);
        // Groups come in the order in which their heights first appear in BrickKind.All, and each
        // group starts on a fresh line.
        foreach (var line in BrickKind.All.Where(static kind => kind.Rows < 4).GroupBy(static kind => kind.Rows))
        {
            foreach (var kind in line)
            {
                // A kind that would pass the right edge starts the next line: at x = 14 a width of
                // 2 gives 16, more than 15.
                if (x + kind.Columns > columns)
                    (x, y) = (0, y + line.Key);
                // This leaves only the inner loop, but y then grows past 19, so later groups stop
                // at their first kind too.
                if (y + line.Key > 19)
                    break;
                level.AddCellUnitData(new()
                {
                    PrefabIndex = BrickDataBase.GetIndex(kind.Type.ToString()), CellIndex = y * columns + x, HpValue = 10 + level.list.Count % 5 * 20,
                });
                x += kind.Columns;
            }
            (x, y) = (0, y + line.Key);
        }
        return Play(level);
    }

    /// <summary>Two neighbours have just burst.</summary>
    [Place]
    static IEnumerator<Wait> Burst(Hand hand)
    {
        var level = new LevelData
        {
            levelConfig = new() { Col = 10, Row = 13, InitBallCount = 50, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
            list = [.. Enumerable.Range(40, 50).Select(static cell => new CellUnitData { CellIndex = cell, HpValue = cell })],
        };
        yield return hand.Run(Play(level));
        // Cells 54, 55 and 76 hold as many points as their index, so 100 is enough for each.
        foreach (var index in (int[])[54, 55, 76])
            LevelManager.Instance.GetCellUnitByIndex(index)?.Get<BrickBase>()?.ReduceHpWithOutCheck(100);
        yield return Wait.Seconds(0.15f);
    }

    /// <summary>Loads the level and goes on to the first aim.</summary>
    internal static IEnumerator<Wait> Play(LevelData level)
    {
        yield return Screens.Prepare();
        yield return TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        (player.Withdrawned, player.NewBrickGuideLevel, player.GuideId) = (true, int.MaxValue, 1000);
        // The first level would teach how to aim.
        var number = level.levelConfig.Number > 0 ? level.levelConfig.Number : 30;
        // The entry and the stored file must carry the same number before the scene loads.
        LevelManager.Entry = LevelManager.Entry with { Number = number };
        Store(level, number);
        yield return Scenes.Load("Battle");
        yield return Wait.Until(static () => BattleManager.Instance.CurBattleState == BattleBase.BattleStates.Play);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>The same for survival levels.</summary>
    internal static IEnumerator<Wait> PlaySurvival(LevelData level)
    {
        // Unlike Play there is no fallback number, so the caller has to set one.
        var number = level.levelConfig.Number;
        Store(level, number, LevelMetrix.SURVIVAL);
        LevelManager.Entry = new(LevelMetrix.SURVIVAL, number);
        PlayerInfoManager.instance.CurSettingInfo.SurvivalGuides = [.. GameSetting.mSurvivalGuideLvs];
        yield return Scenes.Load(LevelManager.BattleScene);
        // The pattern also fails while Running is null, so the wait goes on instead of throwing.
        yield return Wait.Until(static () => BattleBase.Running is { CurBattleState: BattleBase.BattleStates.Play });
        yield return Wait.Seconds(0.7f);
    }

    /// <summary>Where downloaded levels lie.</summary>
    internal static void Store(LevelData level, int number, string tag = LevelMetrix.NORMAL_LEVEL) =>
        SafeFile.Write(Path.Combine(LevelFile.Downloaded(LevelController.FolderOf(tag)), number + ".map"), level.ToBytes());
}
