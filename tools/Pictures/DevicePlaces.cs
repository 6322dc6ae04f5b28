/*
 * Builds small battles from text drawings and sets their bombs, lasers, missiles and lightning off
 * for the camera. Draw turns a drawing into level data, and Open loads the effects and starts the
 * battle with it. The places then either hit chosen bricks directly, found through Of, or fire a
 * volley with Shoot, and film what follows. Most of them share the board of Devices. The battle is
 * reached through the global LevelManager and BattleManager, so a board must have been opened
 * before Of, Freeze or Shoot is used.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

/// <summary>Bombs, lasers, lightning and rockets at work.</summary>
static class DevicePlaces
{
    [Place]
    static IEnumerator<Wait> Devices(Hand hand) => Open("""
        . . . 55 60 . . 60 60 60
        . . . 55 60 MissileLauncher2x2:30:6 . 40 60 60
        Bomb3x3:40 . . 50 LaserCross 35 Clay:30 20 60 60
        . . 70 70 HorizontalBomb:20 35 35 35 Orange:8 60
        Bomb2x2:30 . 70 70 VerticalBomb:20 35 Missile:15 LaserHorizontal Kiwi:8 60
        20 LaserVertical 20 Lighting:40 20 BlackBerry:12 20 20 20 20
        """);

    [Place]
    static IEnumerator<Wait> Frozen(Hand hand)
    {
        yield return hand.Run(Devices(hand));
        Freeze();
        yield return Wait.Seconds(0.1f);
    }

    internal static void Freeze()
    {
        // Units without a Freezable part are passed over and keep their state.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList)
            if (unit.Get<Freezable>() is not null)
                unit.ChangeCellState(CellState.Ice);
    }

    /// <summary>
    /// Hits the given kinds in turn on the Devices board and films the result. Of is asked anew for
    /// each kind, so bricks that earlier hits have already taken off the list are not hit again.
    /// The 999 is far above the hit points in that drawing, the highest of which is 70.
    /// </summary>
    static IEnumerator<Wait> Act(Hand hand, string name, float every, params BrickType[] kinds)
    {
        yield return hand.Run(Devices(hand));
        foreach (var kind in kinds)
            foreach (var brick in Of(kind))
                brick.ReduceHpWithOutCheck(999);
        yield return hand.Film(name, 12, every);
    }

    [Place]
    static IEnumerator<Wait> LineBombs(Hand hand) => Act(hand, "line", 0.05f, BrickType.HorizontalBomb, BrickType.VerticalBomb);

    [Place]
    static IEnumerator<Wait> BigBomb(Hand hand)
    {
        yield return hand.Run(Open("""
            60 60 60 60 60 60 60 60 60 60
            60 60 60 40 40 . . 60 60 60
            60 60 50 40 40 Bomb2x2:30 . 60 60 60
            60 60 30 30 20 20 20 20 60 60
            60 60 . . . . . . 60 60
            """));
        // The 30 equals the hit points the drawing gives to Bomb2x2:30, so this one blow uses them
        // up.
        foreach (var bomb in Of(BrickType.Bomb2x2))
            bomb.ReduceHpWithOutCheck(30);
        yield return hand.Film("big", 12, 0.04f);
    }

    [Place]
    static IEnumerator<Wait> Missiles(Hand hand) => Act(hand, "missile", 0.2f, BrickType.Missile, BrickType.MissileLauncher2x2);

    [Place]
    static IEnumerator<Wait> Lasers(Hand hand)
    {
        yield return hand.Run(Open("""
            60 60 60 60 60 60 60 60 60 60
            60 LaserCross . . . . . . . 60
            60 . . . . . . . . 60
            60 . . LaserHorizontal . . . Clay:30 . 60
            60 . . . . . . . . 60
            """));
        yield return hand.Run(Shoot(hand, "lasers", new(-0.3f, 1)));
    }

    [Place]
    static IEnumerator<Wait> Lightning(Hand hand)
    {
        yield return hand.Run(Devices(hand));
        yield return hand.Run(Shoot(hand, "lightning", new(-0.35f, 1)));
    }

    internal static IEnumerator<Wait> Shoot(Hand hand, string name, Vector2 direction)
    {
        // Firing has to wait until the battle has really reached its Play state, which the change
        // asked for here need not bring about at once.
        BattleManager.Instance.ChangeToPlay();
        yield return Wait.Until(static () => BattleManager.Instance.CurBattleState == BattleBase.BattleStates.Play);
        // Callers may pass a direction of any length except zero: (-0.3, 1) becomes about (-0.29,
        // 0.96).
        BattleManager.Instance.doFire(Vector2.Normalize(direction));
        yield return Wait.Seconds(0.5f);
        yield return hand.Film(name, 16, 0.034f);
    }

    /// <summary>
    /// The array is a snapshot. Callers hit the bricks while looping over it, and a brick that
    /// leaves unitList during a lazy query could break the loop. A kind asked for here must have a
    /// BrickBase.
    /// </summary>
    internal static IEnumerable<BrickBase> Of(BrickType kind) =>
        LevelManager.Instance.battleLevelController.levelGrid.unitList.Where(unit => unit.UnitPrefabKey == kind).Select(static unit => unit.Get<BrickBase>()!).ToArray();

    /// <summary>Everything that is thrown, side by side.</summary>
    [Place]
    static IEnumerator<Wait> Thrown(Hand hand)
    {
        yield return hand.Run(Open("60 . . . . . . . . ."));
        string[] keys = ["rocket", "laucher_rocket", "shake_rocket", "bubble", "coke_bullet", "fruit_basket_bullet", "snowLaucher", "orange_juice_bullet", "kiwi_juice_bullet", "bomb_bullet"];
        // Ten keys give i from 0 to 9, so the throws start at x from -4.5 to 4.5, one unit apart
        // and centred. Another key would need a new offset.
        foreach (var (i, key) in keys.Index())
            GameEffectManager.instance.ShootOrangeJuice(new(i - 4.5f, -5), new(i - 4.5f, 4), 1, key);
        yield return hand.Film("thrown", 12, 0.12f);
    }

    /// <summary>Drawn from the top row down; a kind may be followed by its hit points and status.</summary>
    internal static IEnumerator<Wait> Open(string drawing)
    {
        // Effects are loaded before the battle starts, so that they are there when the first brick
        // needs one.
        yield return TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        foreach (var wait in BattlePlaces.Play(Draw(drawing)))
            yield return wait;
    }

    /// <param name="bottom">The row of the last line.</param>
    internal static LevelData Draw(string drawing, int bottom = 4, int columns = 10)
    {
        var level = new LevelData
        {
            levelConfig = new() { Number = 30, Col = columns, Row = LevelMetrix.FindRowSizeByCol(columns), InitBallCount = 30, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
        };
        // Trimming removes the indentation and a possible carriage return. Within a line, words
        // must be parted by exactly one space, as a second one would yield an empty word that
        // counts as a column and isn't a dot.
        var lines = drawing.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        // Reversed, because rows are counted from the bottom: the last line gets row 0 and lands
        // on the row given by bottom. With 10 columns and bottom 4, its first word has cell 40 and
        // the first word of the line above has cell 50.
        foreach (var (row, line) in lines.Reverse().Index())
            foreach (var (column, word) in line.Split(' ').Index())
                if (word != "." && word.Split(':') is var parts)
                {
                    // A bare number is a Normal brick with that many hits. Otherwise the word is
                    // kind:hits:status, so MissileLauncher2x2:30:6 has 30 hits and status 6, while
                    // LaserCross alone gets 10 hits and status 0. In the drawings, a large brick
                    // is written at its lower left cell, with dots for the others it covers.
                    var isNumber = int.TryParse(word, out var hits);
                    level.AddCellUnitData(new()
                    {
                        PrefabIndex = BrickDataBase.GetIndex(isNumber ? "Normal" : parts[0]),
                        CellIndex = (row + bottom) * columns + column,
                        HpValue = isNumber ? hits : parts.Length > 1 ? int.Parse(parts[1]) : 10,
                        Status = parts.Length > 2 ? (byte)int.Parse(parts[2]) : (byte)0,
                        list = [new(CellUnitDataType.ID, level.list.Count + 1)],
                    });
                }
        // Comes after the loop, when the units of the whole drawing are in the level.
        level.TieUnits();
        return level;
    }
}
