/*
 * Shows the bricks that move or signal: at rest, over several turns, wrecked, and in the pictures
 * of their tips. VehicleTurns and VehicleWrecks first run Vehicles for its grid and then change
 * it, while TornTrain opens a smaller grid of its own. No balls are shot: Hit and the wrecking
 * loops take health from the units directly, and TakeTurn makes the units do their turn.
 * VehicleShows needs no battle and puts prefabs on a canvas.
 */
namespace BrickVolley.Pictures;

/// <summary>Trucks, trains, traffic lights and the fox in their turns.</summary>
static class VehiclePlaces
{
    [Place]
    static IEnumerator<Wait> Vehicles(Hand hand) => DevicePlaces.Open("""
        60 . . Truck5x1:125:1 . . . . . 60
        60 Truck4x1:64 . . . . . Truck2x1:9:1 . .
        . . Truck3x1:12 . . . . 30 . .
        TrainHead:12 . TrainCabin:5 TrainCabin:5 TrainCabin:5 . . . . TrafficLight1x3:2:2
        60 . . . . TrainCabin:7 TrainCabin:8 TrainHead:30 . .
        . . TrafficLight5x1:2:1 . . . . . . 30
        TrafficLight1x2:2:1 . . TrafficLight3x1:2:3 . . 5 HayStrack:20:1 HayStrack:20 HayStrack:9
        . . HayStrack:20 30 . . TrafficLight2x1:2 . HayStrack:8 .
        """);

    /// <summary>Three turns, the lights armed.</summary>
    [Place]
    static IEnumerator<Wait> VehicleTurns(Hand hand)
    {
        yield return hand.Run(Vehicles(hand));
        // In the pattern "and" binds more tightly than "or": a type from TrafficLight2x1 to
        // TrafficLight1x5, or a HayStrack. The range goes by the order of the enum, so a member
        // put between these two would be hit as well.
        Hit(static type => type is >= BrickType.TrafficLight2x1 and <= BrickType.TrafficLight1x5 or BrickType.HayStrack);
        yield return hand.Film("armed", 6, 0.08f);
        yield return Wait.Seconds(0.5f);
        // The number of the turn is part of the film's name, so the three turns do not share one.
        for (var turn = 0; turn < 3; turn++)
        {
            TakeTurn();
            yield return hand.Film($"turn{turn}", 16, 0.1f);
        }
    }

    [Place]
    static IEnumerator<Wait> VehicleWrecks(Hand hand)
    {
        yield return hand.Run(Vehicles(hand));
        // The condition reads as: moves and is no TrainHead, or is a HayStrack. The heads of the
        // trains are therefore left whole.
        foreach (var unit in Units)
            if (unit.Kind.Is(BrickTraits.Moves) && unit.UnitPrefabKey != BrickType.TrainHead || unit.UnitPrefabKey == BrickType.HayStrack)
                unit.Get<BrickBase>()!.ReduceHpWithOutCheck(999);
        yield return hand.Film("wreck", 12, 0.07f);
    }

    /// <summary>A cabin in the middle goes.</summary>
    [Place]
    static IEnumerator<Wait> TornTrain(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            60 60 60 60 60 60 60 60 60 60
            . . TrainHead:12 . TrainCabin:5 TrainCabin:1 TrainCabin:5 TrainCabin:5 . .
            """));
        // Only one cabin of this grid has a health of 1, so the value serves to find it. It has
        // one cabin on its left and two on its right, and taking 9 is more than it has.
        Units.First(static unit => unit.HpValue == 1).Get<BrickBase>()!.ReduceHpWithOutCheck(9);
        yield return Wait.Seconds(1);
        for (var turn = 0; turn < 3; turn++)
        {
            TakeTurn();
            yield return hand.Film($"torn{turn}", 8, 0.2f);
        }
    }

    /// <summary>The four plays of the new-brick tip, large.</summary>
    [Place]
    static IEnumerator<Wait> VehicleShows(Hand hand)
    {
        yield return Scenes.Load("Kit");
        var canvas = new RectNode("Shows", new Canvas { Order = 100 });
        World.Scene.With(canvas);
        canvas.With(new RectNode("Ground", 1080, 1920, new PlainFill(Color.Hex("#BEE7FF"))));
        string[] shows = ["show_truck", "show_train", "show_traffic", "show_fox"];
        foreach (var (place, show) in shows.Index())
        {
            // Four frames of 420 at steps of 460 lie at 690, 230, -230 and -690, evenly around the
            // middle with gaps of 40.
            var frame = new RectNode("Frame", 660, 420) { LocalPosition = new(0, 690 - place * 460) };
            canvas.With(frame);
            Assets.Get<Node>($"Assets/Prefabs/UI/NewBrickGuide/{show}.prefab").Copy(frame);
        }
        yield return hand.Film("show", 24, 0.25f);
    }

    /// <summary>
    /// A new list at each call, so callers may break or move units while they go through it.
    /// </summary>
    static List<CellUnit> Units => [.. LevelManager.Instance.battleLevelController.levelGrid.unitList];

    /// <summary>
    /// Takes one point of health as a hit by a ball would, through ReduceHp and not through
    /// ReduceHpWithOutCheck as the wrecking loops do.
    /// </summary>
    static void Hit(Predicate<BrickType> which)
    {
        foreach (var unit in Units)
            if (which(unit.UnitPrefabKey))
                unit.Get<BrickBase>()!.ReduceHp(1, HarmType.Ball, true);
    }

    /// <summary>
    /// The list of hay stacks without a fox is renewed before any unit takes its turn, so it shows
    /// where the foxes were at the start of the turn. Units that are no hay stack give null, which
    /// OfType drops.
    /// </summary>
    static void TakeTurn()
    {
        var stacks = Units.Select(static unit => unit.Get<HayStrack>()).OfType<HayStrack>();
        BattleManager.Instance.emptyHayStrackList = [.. stacks.Where(static hay => !hay.HasFox)];
        foreach (var unit in Units)
            unit.Get<BrickBase>()!.DoBrickTurn();
    }
}
