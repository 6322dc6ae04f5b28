/*
 * Sets up a field of special bricks and shows them at rest, frozen, dying and taking their turn.
 * The places for play open the same field through DevicePlaces, then strike bricks that Of picks
 * by kind. SpawnersThrow goes on into Turn, which gives each brick its turn and then kills one
 * virus. SpawnerShows needs no battle and lays out the presentation prefabs on a canvas of its
 * own.
 */
namespace BrickVolley.Pictures;

/// <summary>Bricks that throw, split or become others.</summary>
static class SpawnerPlaces
{
    /// <summary>
    /// Six rows of ten cells, parted by spaces. The places look these bricks up by kind, so a kind
    /// taken out here leaves them nothing to strike, and Turn needs at least one Virus.
    /// </summary>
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
        // Virus isn't among these kinds, because Turn needs a living one afterwards. Of is asked
        // anew for each kind, so it sees the field as the kinds before have left it.
        foreach (var kind in new[] { BrickType.Washer, BrickType.Refrigerator, BrickType.FruitBasket, BrickType.WaterMelon, BrickType.Suprise, BrickType.Variety })
            foreach (var brick in Of(kind))
                brick.ReduceHpWithOutCheck(999);
        yield return hand.Film("throw", 16, 0.08f);
        yield return hand.Run(Turn(hand));
    }

    static IEnumerator<Wait> Turn(Hand hand)
    {
        // Goes over a copy, as a turn may add or remove bricks. What is added meanwhile gets no
        // turn in this round.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            unit.Get<BrickBase>()!.DoBrickTurn();
        yield return hand.Film("turn", 12, 0.08f);
        // One dies, and the others take fright.
        Of(BrickType.Virus)[0].ReduceHpWithOutCheck(999);
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>How they are presented when they are new.</summary>
    [Place]
    static IEnumerator<Wait> SpawnerShows(Hand hand)
    {
        yield return Scenes.Load("Kit");
        var canvas = new RectNode("Shows", new Canvas { Order = 100 });
        World.Scene.With(canvas);
        canvas.With(new RectNode("Ground", 1080, 1920, new PlainFill(Color.Hex("#BEE7FF"))));
        foreach (var (i, name) in new[] { "show_Washer", "show_refrigerator", "show_fruitBasket", "show_watermellon", "show_virus", "Show_Variety" }.Index())
        {
            var frame = new RectNode("Frame", 660, 420) { Zoom = 0.8f };
            // Two columns at -265 and 265, and three rows at 600, 200 and -200: the last one, i =
            // 5, stands at (265, -200). At 0.8 zoom a frame is 528 wide and fits the 530 between
            // the columns.
            canvas.With(frame.At(Align.Center, i % 2 * 530 - 265, 600 - i / 2 * 400));
            Assets.Get<Node>($"Assets/Prefabs/UI/NewBrickGuide/{name}.prefab").Copy(frame);
        }
        yield return hand.Film("spawner_shows", 18, 0.19f);
    }

    /// <summary>
    /// Returns a new array, so callers can kill bricks while they walk through it.
    /// </summary>
    static BrickBase[] Of(BrickType kind) =>
        [.. LevelManager.Instance.battleLevelController.levelGrid.unitList.Where(unit => unit.UnitPrefabKey == kind).Select(static unit => unit.Get<BrickBase>()!)];
}
