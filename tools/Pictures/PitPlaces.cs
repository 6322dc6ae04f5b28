/*
 * Stages survival battles in a water pit for the picture tool, from two text drawings. Open turns
 * a drawing into a level and plays it until its steps end; the places then fire a volley, break a
 * valve or a stone by force and film what follows. State lives in the running battle, so Open has
 * to finish before anything is fired or broken.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Pictures;

/// <summary>The old survival battle: a cub in a pit, and how that ends.</summary>
static class PitPlaces
{
    const string green = """
        . 53 35 49 54 52 50 32 53 .
        . 33 . . . . . . 33 .
        38 52 . . . . . . 52 34
        SurivalRewardKey 32 . . . . . . WaterValve2X1:18 .
        37 51 . . . . . . 51 .
        . 38 . . . . . . 38 SurivalRewardKey
        . 23 WaterTrap6x6:2 . . . . . 23 .
        . 26 12 10 WaterValve2X1:40 . 11 9 . .
        . . 27 13 . . 14 . . .
        """;

    const string snowy = """
        . . 35 49 54 36 . . . .
        . SurivalRewardKey 27 36 . TreeStone3x1:30 . . . .
        38 52 . . . . . . . .
        34 48 . . . . . . . .
        . 35 . . . . . . . .
        . 38 . . . . . . 38 .
        36 50 . . . . . . 50 SurivalRewardKey
        SurivalRewardKey 26 StoneTrap6x6:2 . . . . . 26 .
        . 22 38 WaterValve3X1:46 . . 37 35 . .
        """;

    static BattleManagerA Battle => BattleManagerA.Instance;

    /// <summary>
    /// Takes no Hand, so it passes on PlaySurvival's waits one by one. Effects are loaded before
    /// the battle starts.
    /// </summary>
    static IEnumerator<Wait> Open(string drawing, int number)
    {
        yield return Screens.Prepare();
        yield return TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        var level = DevicePlaces.Draw(drawing, bottom: 3);
        level.levelConfig.Number = number;
        foreach (var wait in BattlePlaces.PlaySurvival(level))
            yield return wait;
    }

    [Place]
    static IEnumerator<Wait> Pit(Hand hand) => Open(green, 8);

    [Place]
    static IEnumerator<Wait> PitWithShark(Hand hand) => Open(snowy, 14);

    /// <summary>
    /// Breaks just the one T that World.Find returns; its node must also carry a BrickBase. With no
    /// T in the world this throws.
    /// </summary>
    static void Break<T>() where T : Component =>
        World.Find<T>()!.Node.Need<BrickBase>().ReduceHpWithOutCheck(BrickBase.SureKill);

    /// <summary>A volley; then the bricks fall and the water rises until the pit is full.</summary>
    [Place]
    static IEnumerator<Wait> PitFills(Hand hand)
    {
        // Only the number after the trap's name changes, from 2 to 3; the rest of the green pit
        // stays.
        yield return hand.Run(Open(green.Replace("6x6:2", "6x6:3"), 8));
        for (var volley = 0; volley < 2; volley++)
        {
            Battle.doFire(new(-1, 0.2f));
            yield return Wait.Seconds(0.4f);
            Battle.ReycleAllBalls(true, 0.2f);
            // Play or NpcTurn means the volley is over; UnInit lets the wait end as well when no
            // battle is left to take a turn.
            yield return Wait.Until(static () => Battle.CurBattleState is States.NpcTurn or States.Play or States.UnInit);
            yield return hand.Film("fills" + volley, 4, 0.25f);
        }
    }

    [Place]
    static IEnumerator<Wait> PitOpened(Hand hand)
    {
        yield return hand.Run(Open(green, 8));
        Battle.doFire(new(0.3f, 1));
        yield return Wait.Seconds(1);
        Break<WaterValve>();
        yield return hand.Film("opened", 12, 0.17f);
    }

    [Place]
    static IEnumerator<Wait> SharkHit(Hand hand)
    {
        yield return hand.Run(Open(snowy, 14));
        Battle.doFire(new(0.3f, 1));
        yield return Wait.Seconds(0.5f);
        // The stone goes first and is filmed alone, so that the second film shows only what the
        // valve adds.
        Break<TreeStone>();
        yield return hand.Film("stone", 10, 0.12f);
        Break<WaterValve>();
        yield return hand.Film("stone_opened", 8, 0.3f);
    }

    [Place]
    static IEnumerator<Wait> SharkBites(Hand hand)
    {
        yield return hand.Run(Open(snowy, 14));
        Battle.doFire(new(0.3f, 1));
        yield return Wait.Seconds(0.5f);
        Break<WaterValve>();
        yield return hand.Film("bites", 10, 0.25f);
    }
}
