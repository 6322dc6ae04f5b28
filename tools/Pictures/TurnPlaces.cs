/*
 * Puts a battle into a certain moment of its turn: balls under way, a prop being aimed or used, or
 * the level won. The places start BattlePlaces.Play with a level from Wall and then act on the
 * BattleManager directly or through the Hand. ClearedRow builds on ChooseRow, which leaves the
 * pointer pressed for it.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Pictures;

/// <summary>Moments of a battle's turn.</summary>
static class TurnPlaces
{
    static BattleManager Battle => BattleManager.Instance;

    /// <summary>Bricks stand just above the last row.</summary>
    [Place]
    static IEnumerator<Wait> Danger(Hand hand)
    {
        yield return hand.Run(BattlePlaces.Play(Wall(fromRow: 2)));
        yield return hand.Run(Shoot(-0.9f));
        yield return Wait.Seconds(0.6f);
    }

    /// <summary>Balls come home late and hurry.</summary>
    [Place]
    static IEnumerator<Wait> Homecoming(Hand hand)
    {
        yield return hand.Run(BattlePlaces.Play(Wall(fromRow: 6, balls: 80)));
        Battle.doFire(new(0.5f, 1));
        // Waits for the speed-up itself and not for a fixed time, since the moment depends on how
        // the 80 balls fly.
        yield return Wait.Until(() => Battle.SpeedUp.Active);
        yield return Wait.Seconds(0.35f);
    }

    [Place]
    static IEnumerator<Wait> ChooseRow(Hand hand)
    {
        yield return hand.Run(BattlePlaces.Play(Wall(fromRow: 4)));
        // The prop type is set before ChangeToInsert, so that it is known when the battle changes
        // over.
        Battle.curPropType = ItemType.BoxingGloves;
        Battle.ChangeToInsert();
        // Pressed and not let go, so the choice stays open for the picture. ClearedRow releases
        // it.
        hand.Move(Battle.BattleCamera.ToScreen(new(1, 0.5f)), isDown: true);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> ClearedRow(Hand hand)
    {
        yield return Screens.Prepare();
        // The prop is given to the player before ChooseRow starts the battle, and Screens.Prepare
        // comes before both.
        PlayerInfoManager.instance.CurPlayerInfo.ChangeProp(EPropType.CleanLine, 5);
        yield return hand.Run(ChooseRow(hand));
        hand.Release();
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> HammerStrike(Hand hand)
    {
        yield return hand.Run(BattlePlaces.Play(Wall(fromRow: 4)));
        Battle.curPropType = ItemType.Hammer;
        Battle.ChangeToInsert();
        yield return hand.Click(Battle.BattleCamera.ToScreen(new(1, 0.5f)));
        yield return Wait.Seconds(1.1f);
    }

    [Place]
    static IEnumerator<Wait> Won(Hand hand)
    {
        yield return hand.Run(BattlePlaces.Play(Wall(fromRow: 4)));
        // ToArray makes a copy, so the loop stays valid if breaking a brick takes it off the unit
        // list. The 999 is above the highest health that Wall gives, which is 99.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToArray())
            unit.Get<BrickBase>()!.ReduceHpWithOutCheck(999);
        yield return Wait.Until(() => Battle.CurBattleState == States.Win);
        yield return Wait.Seconds(0.7f);
    }

    static IEnumerator<Wait> Shoot(float x)
    {
        Battle.doFire(new(x, 1));
        yield return Wait.Until(() => Battle.CurBattleState == States.Play);
    }

    /// <summary>
    /// Fills four rows of ten cells from fromRow on and leaves out each cell whose index modulo 7
    /// is 3. With fromRow 4 these are cells 40 to 79 without 45, 52, 59, 66 and 73. Health is 20 +
    /// (cell * 7) % 80, so from 20 to 99: cell 40 gets 20 + 280 % 80 = 60.
    /// </summary>
    static LevelData Wall(int fromRow, int balls = 30) => new()
    {
        levelConfig = new() { Number = 30, Col = 10, Row = 13, InitBallCount = balls, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
        list = [.. Enumerable.Range(fromRow * 10, 40).Where(static cell => cell % 7 != 3).Select(static cell => new CellUnitData { CellIndex = cell, HpValue = 20 + cell * 7 % 80 })],
    };
}
