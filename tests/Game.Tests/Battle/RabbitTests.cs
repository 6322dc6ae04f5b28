/*
 * Plays survival battles with a rabbit and checks whether they are won, lost or still open once
 * the given bricks are broken. Burrow turns a drawing into a level, with Unit translating each
 * letter. Break opens a volley and kills the named bricks, and RunTurn waits until the battle has
 * settled. A random run over fields with the rabbit and the things that move or stop it comes from
 * the base class.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>
/// Drawings stand in one line, from the top row down. What a volley breaks is named by column and by row from below, a slash
/// parting the volleys.
/// </summary>
public class RabbitTests : RandomBattleTest
{
    /// <summary>
    /// NewSurvivalLevel hands out a reference, so the assignment writes through it. xUnit makes a
    /// new instance for each case, so each one begins with this value.
    /// </summary>
    public RabbitTests() => NewSurvivalLevel(Player) = 2;

    /// <summary>
    /// Loading uses this tag, and the random player reads it too: under it, a lost battle is not
    /// continued with MoveUp.
    /// </summary>
    protected override string Tag => LevelMetrix.SURVIVAL;

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.Rabbit, BrickType.GoldBox,
        BrickType.MoveTable, BrickType.SpikedWall, BrickType.Vine, BrickType.SulfuricAcid);

    /// <summary>
    /// In the first case the rabbit stands in column 2 and the gold box in column 6, with a wall in
    /// column 4 between them. Breaking 4.1 and 4.2 opens the two cells that the rabbit's height
    /// needs, while 4.3 may stay. An empty part is still a volley, one that breaks nothing: "" is
    /// one of them and " / / " is three.
    /// </summary>
    [Theory]
    [InlineData("....r...|..R.r...|..R.r.*.|########", "4.1 4.2", States.Win)]
    [InlineData(".R.r.........|.R.r........*|####>r.....##", "3.1 3.2 / 5.0 / ", States.Win)]
    [InlineData(".R.r.........|.R.r........*|####>r.....##", "5.0 / 3.1 3.2 / / ", States.Play)]
    [InlineData("..R..........|..R........*.|########w####", " / 8.0", States.Win)]
    [InlineData(".R...........|.R...........|###v.........|..#r.........|..#......*...|..#.######...|..##.........", " / 3.3 / ", States.Win)]
    [InlineData(".R...........|.R.........*.|####...r...<.", "7.0", States.Win)]
    [InlineData("........R....|..*.....R....|###..r..<r###", "9.0 / 5.0", States.Win)]
    [InlineData(".R.r...........|.R.r..{....*...|#############..", "3.1 3.2", States.Lose)]
    [InlineData("..R..........|..R........*.|##>.r^.######", "4.0 5.0 / ", States.Win)]
    [InlineData("..R..........|..R........*.|##>.r^.######", " / / ", States.Lose)]
    [InlineData(".........*...|.........v...|.........r...|.R...........|.R...........|#########....|.........r...", "9.4", States.Win)]
    [InlineData("..R..........|.}Rr......*..|###########..", "", States.Lose)]
    [InlineData("........v....|........r....|..R..........|..R.r....*...|.#######.#...|........~....", "8.4 / 4.2", States.Win)]
    [InlineData("........v....|........r....|..R..........|..R.r....*...|.#######.#...|........~....", "4.2", States.Lose)]
    [InlineData(".R..rrrr..H..|.R..rrrr*.H..|##rrrrrr#...H", "10.1 10.2", States.Win)]
    [InlineData("......v......|......r......|.R...........|.R......*....|####w#.##....|......~......", " / 6.4 / 4.1 / ", States.Win)]
    [InlineData("......v......|......r......|.R...........|.R......*....|####w#.##....|......~......", " / 4.1", States.Lose)]
    [InlineData(".R.r.........|.R.r....*....|####}.###....", "3.1 3.2 / ", States.Win)]
    [InlineData(".R...r.......|.R........*..|##>r....##...|..~~~~~~.....", "3.1 / 5.3 / ", States.Play)]
    [InlineData(".....v.......|....r<.......|.R...........|.Rr....*.....|#####.##.....|.....~.......", "4.4 / 2.2 / ", States.Win)]
    [InlineData("....R........|....R........|....v........|....r*.......|....r#.......|....r#.......|....##.......", "4.3 4.2 4.1", States.Play)]
    [InlineData(".R...........|.R...........|###w#v.......|....#r.......|....#...v....|....#...r....|....#....*...|....#.##.#...|....##..~....", "8.3 / 3.6 / 5.5 / ", States.Win)]
    public void ItsWayDecides(string drawing, string volleys, States end)
    {
        Start(Burrow(drawing), LevelMetrix.SURVIVAL);
        foreach (var volley in volleys.Split('/'))
        {
            // A battle that ended too early fails here, so only the last volley may bring the win
            // or the loss.
            Assert.Equal(States.Play, Battle.CurBattleState);
            // An undo brings everything back.
            Break(volley);
            Host.Run(0.2f);
            Battle.Undo();
            // The battle has to accept a shot again before the same volley is repeated. The
            // expected end is thus reached from the state that the undo restored.
            RunTurn();
            Break(volley);
            // Calling the balls home at once lets the result rest on the bricks that Break chose,
            // not on where the ball would have flown.
            Battle.ReycleAllBalls(true, 0.02f);
            RunTurn();
        }
        Assert.Equal(end, Battle.CurBattleState);
        // The rabbit must still be listed after a win or a loss, and stand exactly on its main
        // cell rather than somewhere on the way.
        var rabbit = Grid.unitList.Find(unit => unit.UnitPrefabKey == BrickType.Rabbit)!;
        Assert.Equal(rabbit.GetMainCell()!.Node.Position, rabbit.Node.Position);
        Assert.Empty(Errors);
    }

    /// <summary>A tram arrives after the volley, which may have been the last.</summary>
    [Theory]
    [InlineData("3.0", States.Win)]
    [InlineData("", States.Lose)]
    public void TheLastRoundCountsToItsEnd(string bricks, States end)
    {
        // With 3.0 gone the table can travel right until the rock in column 6, beside which the
        // rabbit finds the gold box. With nothing broken it stays shut in, and the only round is
        // used up.
        Start(Burrow("..R....|..R...*|..>r..#", rounds: 1), LevelMetrix.SURVIVAL);
        Break(bricks);
        RunTurn();
        Assert.Equal(end, Battle.CurBattleState);
    }

    /// <summary>
    /// The grid row of a drawing's bottom line. Burrow and Break both add it, so 3.1 means column
    /// 3, row 5.
    /// </summary>
    const int lowest = 4;

    static LevelData Burrow(string drawing, int rounds = 8)
    {
        const int columns = 15;
        var lines = drawing.Split('|');
        var level = new LevelData();
        // The lines are reversed so that y counts from below, which makes lines[^y] the line just
        // under y. An R with another R under it is skipped, as both draw one rabbit, placed by its
        // lower cell. The test for y > 0 keeps lines[^0] from being read. A letter at x = 3, y = 1
        // lands in cell (4 + 1) * 15 + 3 = 78.
        foreach (var (y, line) in lines.Reverse().Index())
            foreach (var (x, letter) in line.Index())
                if (letter != '.' && !(letter == 'R' && y > 0 && lines[^y][x] == 'R'))
                    level.AddCellUnitData(Unit(letter, (lowest + y) * columns + x));
        // Eight rounds are more than any drawn case plays, so its losses don't come from running
        // out of them.
        level.levelConfig = new()
        {
            Number = 1, Col = columns, Row = LevelMetrix.FindRowSizeByCol(columns), InitBallCount = 1, RoundCounter = rounds,
            StarScore = [100, 200, 300], TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0],
        };
        return level;
    }

    static CellUnitData Unit(char letter, int cell)
    {
        var (kind, way) = letter switch
        {
            'R' => (BrickType.Rabbit, Direction.Up),
            '*' => (BrickType.GoldBox, Direction.Up),
            'w' => (BrickType.Vine, Direction.Up),
            '~' => (BrickType.SulfuricAcid, Direction.Up),
            '#' => (BrickType.Rock, Direction.Up),
            'H' => (BrickType.HorizontalBomb, Direction.Up),
            '<' => (BrickType.MoveTable, Direction.Left),
            '>' => (BrickType.MoveTable, Direction.Right),
            'v' => (BrickType.MoveTable, Direction.Down),
            '{' => (BrickType.SpikedWall, Direction.Left),
            '}' => (BrickType.SpikedWall, Direction.Right),
            '^' => (BrickType.SpikedWall, Direction.Up),
            _ => (BrickType.Normal, Direction.Up),
        };
        // The direction travels as the Status number. The cell index doubles as ID, which gives
        // each unit of a drawing its own.
        return new()
        {
            PrefabIndex = BrickDataBase.GetIndex(kind.ToString()), CellIndex = cell, HpValue = 50, Status = (int)way,
            list = [new(CellUnitDataType.ID, cell)],
        };
    }

    /// <summary>Begins a volley that breaks just these.</summary>
    void Break(string bricks)
    {
        // The volley has to be under way before bricks die, so that their loss counts as part of
        // it. Blank volleys yield no entries, and an entry that isn't column.height is passed
        // over.
        Battle.doFire(Vector2.UnitY);
        Host.Step();
        foreach (var place in bricks.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (place.Split('.') is [var x, var y])
                BrickAt(int.Parse(x), int.Parse(y) + lowest).ReduceHp(BrickBase.SureKill, HarmType.Bomb, true);
    }

    void RunTurn() =>
        Assert.True(Host.RunUntil(() => Battle.CurBattleState is States.Play or States.Win or States.Lose, 20), Battle.CurBattleState.ToString());
}
