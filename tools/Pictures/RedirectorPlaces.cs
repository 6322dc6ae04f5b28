/*
 * Puts bricks that turn, carry or release balls onto drawn boards and pictures them at rest, in
 * use and after turns. DevicePlaces opens the board; where portals are drawn, Link must then
 * number and join them before balls or the aim line can pass through. Some places shoot a volley,
 * while others skip it and call a brick's damage or turn methods directly on the units of the
 * level's grid.
 */
namespace BrickVolley.Pictures;

/// <summary>Portals, guns, switches, clouds, balloons and what is collected.</summary>
static class RedirectorPlaces
{
    [Place]
    static IEnumerator<Wait> Redirectors(Hand hand)
    {
        // Four portals are drawn here, two in the top row and two in the bottom one, so Link makes
        // two pairs.
        yield return hand.Run(DevicePlaces.Open("""
            60 60 Portal:1:1 60 60 Portal:1:1 60 60 Balloon Coke:20
            Bubble:12 Bubble:8 . Wood3:3 Wood2:2 Wood1:1 . 50 50 FakeCoke:30
            Switch:20:0 Switch:20:1 InvsibleSwich:20:0 InvsibleSwich:20:1 Cage . 50 . Balloon .
            Campass:15:0 Campass:15:1 Campass:15:2 Campass:15:3 AddBall . HorizontalRotation . CrossRotation .
            . . . Cloud:30 . . . . . .
            . Portal . MultiDirection . RotationCan . InvisibleRotation:1:45 . Portal
            """));
        Link();
        yield return hand.Run(DevicePlaces.Shoot(hand, "redirectors", new(0.12f, 1)));
    }

    /// <summary>The aim line ends in the portal.</summary>
    [Place]
    static IEnumerator<Wait> AimAtPortal(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            60 60 60 60 60 60 60 60 60 60
            . . . . . . . . Portal:1:1 .
            . . . . . . . . . .
            . . Portal . . . . . . .
            . . . . . . . . . .
            """));
        Link();
        var battle = BattleManager.Instance;
        battle.ChangeToPlay();
        yield return Wait.Seconds(0.3f);
        // The portal's place in the world is turned into a point on the screen for the pointer. It
        // stays pressed, since the picture is taken after the last step and the aim line has to be
        // visible then.
        hand.Move(battle.BattleCamera.ToScreen(World.Find<Portal>()!.center.Position), isDown: true);
        yield return Wait.Seconds(0.4f);
    }

    [Place]
    static IEnumerator<Wait> FrozenTurners(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            60 Switch:20:0 Switch:20:1 InvsibleSwich:20:0 InvsibleSwich:20:1 Campass:15:1 Cloud:20 Bubble:20 RotationCan:10:1 60
            60 Switch:20:0 Switch:20:1 InvsibleSwich:20:0 InvsibleSwich:20:1 Campass:15:1 Cloud:20 Bubble:20 RotationCan:10:1 60
            """));
        DevicePlaces.Freeze();
        yield return Wait.Seconds(0.1f);
        // Both drawn rows are alike, but only units whose main cell has Y 4 take two turns. The
        // other row stays as it was, so one picture shows both for comparison.
        for (var turn = 0; turn < 2; turn++)
            foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.Where(static unit => unit.GetMainCell()!.ToPoint().Y == 4))
                unit.Get<BrickBase>()!.DoBrickTurn();
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>A stream of balls through a portal and a gun.</summary>
    [Place]
    static IEnumerator<Wait> Stream(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            60 60 60 60 60 60 60 60 60 60
            . . . Bubble:50 Bubble:50 Bubble:50 . . . .
            . . . . . . . . . .
            . . . MultiDirection . . . . . .
            . . . . . . . . . .
            . . . Portal:1:1 . . . . . .
            . . . . . . . . . .
            . . . . . Portal . . . .
            """));
        Link();
        // The direction leans a little to the right: 0.16 across for 1 upwards.
        yield return hand.Run(DevicePlaces.Shoot(hand, "stream", new(0.16f, 1)));
    }

    /// <summary>A cage opens, a balloon flies off, a volley's turn changes switches and compasses.</summary>
    [Place]
    static IEnumerator<Wait> Freed(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            60 60 60 60 60 60 60 60 60 60
            60 60 60 60 60 60 60 60 60 60
            Switch:20:0 . Switch:20:1 . Campass:15:0 . Campass:15:3 . InvsibleSwich:20:0 60
            . Toast:90 . Chicken:9 . . . . . .
            . 5 . 5 5 5 . GoldCoin:40 Carrot:10 HourGlass:5
            . Cage 5 Balloon Balloon Balloon . Bubble:1 Coke:1 .
            """));
        BattleManager.Instance.ChangeToPlay();
        yield return Wait.Seconds(0.3f);
        // Weak bricks go first: a 5 is broken by the 9 points, a 60 is left alone. The pattern
        // also passes over units without a BrickBase. Each loop here takes its own copy of
        // unitList, as breaking units may change it, and the next loop must not meet those already
        // gone.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            if (unit.Get<BrickBase>() is { hp: <= 5 } brick)
                brick.ReduceHpWithOutCheck(9);
        // These two are hit through ReduceHp as by a bomb, not through the unchecked call above,
        // so that they react to that kind of harm.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            if (unit.UnitPrefabKey is BrickType.Toast or BrickType.Chicken)
                unit.Get<BrickBase>()!.ReduceHp(9, HarmType.Bomb, true);
        yield return hand.Film("freed", 20, 0.08f);
        // Stands in for the end of a volley: the bricks still there take their turn directly. A
        // unit without a BrickBase would throw here, unlike in the first loop.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            unit.Get<BrickBase>()!.DoBrickTurn();
        yield return hand.Film("turn", 8, 0.04f);
    }

    /// <summary>Entrances below lead to the exits above.</summary>
    static void Link()
    {
        // Joins each portal with the one half the list further on. With four, the IDs 1, 2, 3, 4
        // get the links 3, 4, 1, 2; with two, 1 and 2 point at each other. This needs an even
        // count: three would form a ring, 1 to 2 to 3 to 1. Which portals pair up follows from
        // their order in unitList.
        var portals = LevelManager.Instance.battleLevelController.levelGrid.unitList.Where(static unit => unit.UnitPrefabKey == BrickType.Portal).ToList();
        for (var i = 0; i < portals.Count; i++)
        {
            portals[i].SetCellUnitValue(CellUnitDataType.ID, i + 1);
            portals[i].SetCellUnitValue(CellUnitDataType.LINKID, (i + portals.Count / 2) % portals.Count + 1);
        }
        // A second loop, because a portal's partner must have its ID before toggle is called.
        foreach (var portal in portals)
            portal.Get<Portal>()!.toggle();
    }
}
