/*
 * Builds small survival levels around a rabbit and a gold box, sets off one event in each and
 * films the rabbit's run. Open draws and starts the level, and Shoot ends a volley at once,
 * breaking one chosen brick on the way. The places then wait for the battle's Fall state, in which
 * the run is filmed. Drawing and shooting share the constant lowest, so a brick is addressed by
 * its column and its row counted from the bottom of the drawing.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Pictures;

/// <summary>The rabbit on its way to the gold box, and what helps or hinders it.</summary>
static class RabbitPlaces
{
    static BattleManager Battle => BattleManager.Instance;

    [Place]
    static IEnumerator<Wait> Burrow(Hand hand) => Open("""
        . 54 53 35 34 37 36 52 51 .
        . . 54 36 Bubble:20 LaserCross 37 53 . .
        . . . 37 . . 34 . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . Rabbit . 17 . . . SpikedWall:15:2 GoldBox .
        54 53 Vine:25 51 MoveTable:90:3 16 . 51 54 .
        34 37 . 35 34 . . 35 . .
        . 26 . . 27 SulfuricAcid SulfuricAcid 28 . .
        . . . . . 27 26 . . .
        """);

    /// <summary>It is caught, freed, and runs to the box.</summary>
    [Place]
    static IEnumerator<Wait> RabbitWins(Hand hand)
    {
        // The vine stands in column 2 of the bottom row, under the rabbit's path; Shoot(2, 0)
        // below refers to that spot, so moving it here means changing the call too.
        yield return hand.Run(Open("""
            . . . . . . . . . .
            . Rabbit . . . . . . GoldBox .
            Rock Rock Vine:25 Rock Rock Rock Rock Rock Rock Rock
            """));
        Shoot();
        // Waiting for Fall before Play matters: a wait for Play alone could end at once if the
        // state hasn't yet left it.
        yield return Wait.Until(() => Battle.CurBattleState == States.Fall);
        yield return Wait.Until(() => Battle.CurBattleState == States.Play);
        yield return Wait.Seconds(0.2f);
        yield return hand.Film("caught", 12, 0.1f);
        // Breaks the vine: column 2, drawn row 0, which is grid row 0 + 2 = 2.
        Shoot(2, 0);
        yield return hand.Film("freed", 10, 0.12f);
        yield return Wait.Until(() => Battle.CurBattleState == States.Fall);
        yield return hand.Film("wins", 24, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> RabbitRides(Hand hand)
    {
        yield return hand.Run(Open("""
            . . . . . . . . . .
            . Rabbit . . 15 . . SpikedWall:15:2 GoldBox .
            53 MoveTable:90:3 . 17 28 Rock . Rock Rock Rock
            54 . . . SulfuricAcid SulfuricAcid SulfuricAcid . . .
            """));
        // Column 3, second row from the bottom, holds the 17; without it the path is open beneath.
        Shoot(3, 1);
        yield return Wait.Until(() => Battle.CurBattleState == States.Fall);
        yield return hand.Film("rides", 24, 0.07f);
    }

    [Place]
    static IEnumerator<Wait> RabbitSpiked(Hand hand)
    {
        yield return hand.Run(Open("""
            . . . . . . . . . .
            . Rabbit . 16 . SpikedWall:15:2 . . GoldBox .
            Rock Rock Rock Rock Rock SpikedWall:15:0 Rock Rock Rock Rock
            """));
        yield return Wait.Seconds(0.5f);
        // Removes the 16 that stands between the rabbit and the spikes, at column 3 and grid row 1
        // + 2 = 3.
        Shoot(3, 1);
        yield return Wait.Until(() => Battle.CurBattleState == States.Fall);
        yield return hand.Film("spiked", 24, 0.06f);
    }

    [Place]
    static IEnumerator<Wait> RabbitInAcid(Hand hand)
    {
        yield return hand.Run(Open("""
            . . . . . . . . . .
            . Rabbit 17 . . . . . GoldBox .
            Rock Rock Rock Rock . Rock Rock Rock Rock Rock
            37 36 Rock . SulfuricAcid . Rock 34 37 .
            34 37 Rock SulfuricAcid SulfuricAcid SulfuricAcid Rock 35 34 .
            """));
        // Removes the 17 right beside the rabbit. Three rows lie below it, hence y = 3 and grid
        // row 5.
        Shoot(2, 3);
        yield return Wait.Until(() => Battle.CurBattleState == States.Fall);
        yield return hand.Film("acid", 24, 0.06f);
    }

    /// <summary>A tram, spikes and a vine go.</summary>
    [Place]
    static IEnumerator<Wait> BurrowBreaks(Hand hand)
    {
        yield return hand.Run(Burrow(hand));
        // Loops over a copy, because breaking a unit may take it out of unitList during the loop.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            if (unit.UnitPrefabKey is BrickType.MoveTable or BrickType.SpikedWall or BrickType.Vine)
                unit.Get<BrickBase>()!.ReduceHpWithOutCheck(999);
        yield return hand.Film("breaks", 12, 0.05f);
    }

    /// <summary>A volley that breaks just this brick, if any.</summary>
    static void Shoot(int x = -1, int y = 0)
    {
        // Balls are fired and called back right away, so none has to hit anything; the battle
        // still goes through the end of a volley. With the default x of -1 no brick is broken.
        // Otherwise the cell must hold a unit with a BrickBase, or the call throws.
        Battle.doFire(Vector2.UnitY);
        if (x >= 0)
            LevelManager.Instance.battleLevelController.levelGrid.GetCell(new Point(x, y + lowest)).Unit!.Get<BrickBase>()!.ReduceHpWithOutCheck(999);
        Battle.ReycleAllBalls(true, 0.02f);
    }

    /// <summary>
    /// Grid row of a drawing's last line. Open and Shoot must use the same value, or Shoot would
    /// hit the wrong row.
    /// </summary>
    const int lowest = 2;

    static IEnumerator<Wait> Open(string drawing)
    {
        var level = DevicePlaces.Draw(drawing, lowest);
        (level.levelConfig.Number, level.levelConfig.RoundCounter) = (5, 6);
        yield return Screens.Prepare();
        yield return TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        // The accessor returns a reference to the field, so this assignment writes into the
        // player's data. It has to come before PlaySurvival, since the number chooses the levels.
        NewSurvivalLevel(PlayerInfoManager.instance.CurPlayerInfo) = 2;
        foreach (var wait in BattlePlaces.PlaySurvival(level))
            yield return wait;
    }

    /// <summary>Players of long ago have it; it chooses the rabbit's levels.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "mNewSurvivalLevelNum")]
    static extern ref int NewSurvivalLevel(PlayerInfo7 player);
}
