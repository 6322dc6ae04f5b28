using System.Numerics;
using System.Runtime.CompilerServices;

namespace BrickVolley.Pictures;

/// <summary>The rabbit on its way to the gold box, and what helps or hinders it.</summary>
static class RabbitPlaces
{
    static BattleManager Battle => BattleManager.Instance;

    [Place]
    static IEnumerator<Wait> Burrow(Hand hand) => Open("""
        .ppbbbbpp.
        ..pbO-bp..
        ...b..b...
        ..........
        ..........
        .R........
        .R.y...{*.
        ppwp>y.pp.
        bb.bb..b..
        .g..g~~g..
        .....gg...
        """);

    /// <summary>It is caught, freed, and runs to the box.</summary>
    [Place]
    static IEnumerator<Wait> RabbitWins(Hand hand)
    {
        yield return hand.Run(Open("""
            .R........
            .R......*.
            ##w#######
            """));
        Shoot();
        yield return Wait.Until(() => Battle.CurBattleState == BattleBase.BattleStates.Fall);
        yield return Wait.Until(() => Battle.CurBattleState == BattleBase.BattleStates.Play);
        yield return Wait.Seconds(0.2f);
        yield return hand.Film("caught", 12, 0.1f);
        Shoot(2, 0);
        yield return hand.Film("freed", 10, 0.12f);
        yield return Wait.Until(() => Battle.CurBattleState == BattleBase.BattleStates.Fall);
        yield return hand.Film("wins", 24, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> RabbitRides(Hand hand)
    {
        yield return hand.Run(Open("""
            .R........
            .R..y..{*.
            p>.yg#.###
            p...~~~...
            """));
        Shoot(3, 1);
        yield return Wait.Until(() => Battle.CurBattleState == BattleBase.BattleStates.Fall);
        yield return hand.Film("rides", 24, 0.07f);
    }

    [Place]
    static IEnumerator<Wait> RabbitSpiked(Hand hand)
    {
        yield return hand.Run(Open("""
            .R........
            .R.y.{..*.
            #####^####
            """));
        yield return Wait.Seconds(0.5f);
        Shoot(3, 1);
        yield return Wait.Until(() => Battle.CurBattleState == BattleBase.BattleStates.Fall);
        yield return hand.Film("spiked", 24, 0.06f);
    }

    [Place]
    static IEnumerator<Wait> RabbitInAcid(Hand hand)
    {
        yield return hand.Run(Open("""
            .R........
            .Ry.....*.
            ####.#####
            bb#.~.#bb.
            bb#~~~#bb.
            """));
        Shoot(2, 3);
        yield return Wait.Until(() => Battle.CurBattleState == BattleBase.BattleStates.Fall);
        yield return hand.Film("acid", 24, 0.06f);
    }

    /// <summary>A volley that breaks just this brick, if any.</summary>
    static void Shoot(int x = -1, int y = 0)
    {
        Battle.doFire(Vector2.UnitY);
        if (x >= 0)
            LevelManager.Instance.battleLevelController.levelGrid.GetCell(new Point(x, y + lowest)).Unit!.Get<BrickBase>()!.ReduceHpWithOutCheck(999);
        Battle.ReycleAllBalls(true, 0.02f);
    }

    const int lowest = 2, columns = 10;

    /// <summary>"#" is a rock, the letters of colours are bricks, others stand with their kinds.</summary>
    static IEnumerator<Wait> Open(string drawing)
    {
        var lines = drawing.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var level = new LevelData
        {
            levelConfig = new() { Number = 5, Col = columns, Row = 13, InitBallCount = 30, RoundCounter = 6, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
        };
        foreach (var (y, line) in lines.Reverse().Index())
            foreach (var (x, letter) in line.Index())
                if (letter != '.' && !(letter == 'R' && y > 0 && lines[^y][x] == 'R'))
                    level.AddCellUnitData(Unit(letter, (y + lowest) * columns + x));
        yield return Screens.Prepare();
        yield return TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        NewSurvivalLevel(PlayerInfoManager.instance.CurPlayerInfo) = 2;
        (LevelManager.LevelTag, LevelManager.LevelNumberToLoad) = (LevelMetrix.SURVIVAL, 5);
        BattlePlaces.Store(level, 5, LevelMetrix.SURVIVAL);
        yield return Scenes.Load("Battle");
        yield return Wait.Until(static () => Battle.CurBattleState == BattleBase.BattleStates.Init);
        yield return Wait.Seconds(0.5f);
        Battle.ChangeToPlay();
        yield return Wait.Seconds(0.8f);
    }

    static CellUnitData Unit(char letter, int cell)
    {
        var strength = "ybgpr".IndexOf(letter);
        var (kind, part) = BrickKind.All.Where(kind => kind.Columns == 1 && kind.Rows == (letter == 'R' ? 2 : 1))
            .SelectMany(kind => kind.Letters.Select(part => (kind, part))).FirstOrDefault(pair => pair.part.Letter == letter);
        return new()
        {
            PrefabIndex = BrickDataBase.GetIndex((strength < 0 ? kind!.Type : BrickType.Normal).ToString()), CellIndex = cell,
            HpValue = strength < 0 ? part.Hits : 13 + strength * 10 + cell % 4, Status = part?.Status ?? 0,
        };
    }

    /// <summary>Players of long ago have it; it chooses the rabbit's levels.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "mNewSurvivalLevelNum")]
    static extern ref int NewSurvivalLevel(PlayerInfo7 player);
}
