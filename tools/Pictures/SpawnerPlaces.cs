namespace BrickVolley.Pictures;

/// <summary>Bricks that throw, split or become others.</summary>
static class SpawnerPlaces
{
    const string field = """
        60 60 . . . . . . 60 60
        60 . . Suprise:20 . Variety:15 . Virus:9 . 60
        . . . . . . . . . 60
        Washer:12 . . Refrigerator:40:2 . . FruitBasket:35 . . 60
        . . . . . . . . . 60
        60 WaterMelon:25 . . WaterMelonPieces:18 . . Virus:12 60 60
        """;

    [Place]
    static IEnumerator<Wait> Spawners(Hand hand) => DevicePlaces.Open(field);

    [Place]
    static IEnumerator<Wait> SpawnersFrozen(Hand hand)
    {
        yield return hand.Run(Spawners(hand));
        DevicePlaces.Freeze();
        foreach (var washer in Of(BrickType.Washer))
            washer.ReduceHpWithOutCheck(9);
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>All that throw die at once, then it is the bricks' turn.</summary>
    [Place]
    static IEnumerator<Wait> SpawnersThrow(Hand hand)
    {
        yield return hand.Run(Spawners(hand));
        BattleManager.Instance.ChangeToPlay();
        yield return Wait.Seconds(0.3f);
        foreach (var kind in new[] { BrickType.Washer, BrickType.Refrigerator, BrickType.FruitBasket, BrickType.WaterMelon, BrickType.Suprise, BrickType.Variety })
            foreach (var brick in Of(kind))
                brick.ReduceHpWithOutCheck(999);
        yield return hand.Film("throw", 16, 0.08f);
        yield return hand.Run(Turn(hand));
    }

    static IEnumerator<Wait> Turn(Hand hand)
    {
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            unit.Get<BrickBase>()!.DoBrickTurn();
        yield return hand.Film("turn", 12, 0.08f);
        // One dies, and the others take fright.
        Of(BrickType.Virus)[0].ReduceHpWithOutCheck(999);
        yield return Wait.Seconds(0.3f);
    }

    static BrickBase[] Of(BrickType kind) =>
        [.. LevelManager.Instance.battleLevelController.levelGrid.unitList.Where(unit => unit.UnitPrefabKey == kind).Select(static unit => unit.Get<BrickBase>()!)];
}
