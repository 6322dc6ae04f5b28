using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>
/// Each line of a drawing is a row, "#" a rock, other letters as their kinds say, and "r" a brick. What a volley breaks is
/// named by column and by row from below, a slash parting the volleys.
/// </summary>
public class RabbitTests : RandomBattleTest
{
    public RabbitTests() => NewSurvivalLevel(Player) = 2;

    protected override string Mode => LevelMetrix.SURVIVAL;

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.Rabbit, BrickType.GoldBox, BrickType.MoveTable, BrickType.SpikedWall, BrickType.Vine, BrickType.SulfuricAcid);

    [Theory]
    [InlineData("1", "....r...|..R.r...|..R.r.*.|########", "4.1 4.2", States.Win)]
    [InlineData("2", "..R.......|..R......*|..>.r....#", "4.0", States.Win)]
    [InlineData("3", ".....r...|.R...r...|.R...r..*|##rrrrrrr", "5.1 5.2", States.Win)]
    [InlineData("4", ".R.r.........|.R.r........*|####>r.....##", "3.1 3.2 / 5.0 / ", States.Win)]
    [InlineData("4b", ".R.r.........|.R.r........*|####>r.....##", "5.0 / 3.1 3.2 / / ", States.Play)]
    [InlineData("5", "..R..........|..R........*.|########w####", " / 8.0", States.Win)]
    [InlineData("6", ".R...........|.R...........|###v.........|..#r.........|..#......*...|..#.######...|..##.........", " / 3.3 / ", States.Win)]
    [InlineData("7", ".R...........|.R.........*.|####...r...<.", "7.0", States.Win)]
    [InlineData("8", "........R....|..*.....R....|###..r..<r###", "9.0 / 5.0", States.Win)]
    [InlineData("9", ".R.r...........|.R.r..{....*...|#############..", "6.1 / 3.1 3.2", States.Win)]
    [InlineData("9b", ".R.r...........|.R.r..{....*...|#############..", "3.1 3.2", States.Lose)]
    [InlineData("10", "..R..........|..R........*.|##>.r^.######", "4.0 5.0 / ", States.Win)]
    [InlineData("10b", "..R..........|..R........*.|##>.r^.######", " / / ", States.Lose)]
    [InlineData("11", ".........*...|.........v...|.........r...|.R...........|.R...........|#########....|.........r...", "9.4", States.Win)]
    [InlineData("12", "..R..........|.}Rr......*..|###########..", "3.1", States.Win)]
    [InlineData("12b", "..R..........|.}Rr......*..|###########..", "", States.Lose)]
    [InlineData("13", "........v....|........r....|..R..........|..R.r....*...|.#######.#...|........~....", "8.4 / 4.2", States.Win)]
    [InlineData("13b", "........v....|........r....|..R..........|..R.r....*...|.#######.#...|........~....", "4.2", States.Lose)]
    [InlineData("14", ".R..rrrr..H..|.R..rrrr*.H..|##rrrrrr#...H", "10.1 10.2", States.Win)]
    [InlineData("14b", ".R..rrrr..H..|.R..rrrr*.H..|##rrrrrr#...H", "12.0 / 10.1 10.2", States.Play)]
    [InlineData("15", "......v......|......r......|.R...........|.R......*....|####w#.##....|......~......", " / 6.4 / 4.1 / ", States.Win)]
    [InlineData("15b", "......v......|......r......|.R...........|.R......*....|####w#.##....|......~......", " / 4.1", States.Lose)]
    [InlineData("16", ".R.r.........|.R.r....*....|####}.###....", "3.1 3.2 / ", States.Win)]
    [InlineData("17", ".R...r.......|.R........*..|##>r....##...|..~~~~~~.....", "5.3 3.1 / ", States.Win)]
    [InlineData("17b", ".R...r.......|.R........*..|##>r....##...|..~~~~~~.....", "3.1 / 5.3 / ", States.Play)]
    [InlineData("18", ".R...r.......|.R...r.*.....|#######>r....", "5.1 5.2", States.Win)]
    [InlineData("19", ".R...........|.R...........|###v.........|..#r.........|..#.......*..|..#.>r...##..|..####.......", "3.3 / / 5.1 / ", States.Win)]
    [InlineData("20", ".....v.......|....r<.......|.R...........|.Rr....*.....|#####.##.....|.....~.......", "4.4 / 2.2 / ", States.Win)]
    [InlineData("21", ".R.r..r......|.R.r..r.*....|#####rr#.....|...V..V......", "3.0 / 6.2 6.3", States.Win)]
    [InlineData("21b", ".R.r..r......|.R.r..r.*....|#####rr#.....|...V..V......", "3.0 / 6.0 / ", States.Play)]
    [InlineData("22", "....R........|.*..R........|##rrrrrr<....", " / 2.0 3.0 4.0 5.0 6.0 7.0", States.Win)]
    [InlineData("23", ".R...........|.R......*....|###..r..<....|.#######.....", "5.1", States.Win)]
    [InlineData("24", "....R........|....R........|....v........|....r*.......|....r#.......|....r#.......|....##.......", "4.3 4.2", States.Win)]
    [InlineData("24b", "....R........|....R........|....v........|....r*.......|....r#.......|....r#.......|....##.......", "4.3 4.2 4.1", States.Play)]
    [InlineData("25", ".R...........|.R...........|###w#v.......|....#r.......|....#...v....|....#...r....|....#....*...|....#.##.#...|....##..~....", "8.3 / 3.6 / 5.5 / ", States.Win)]
    public void ItsWayDecides(string name, string drawing, string volleys, States end)
    {
        Start(Burrow(drawing), LevelMetrix.SURVIVAL);
        foreach (var volley in volleys.Split('/'))
        {
            Assert.Equal(States.Play, Battle.CurBattleState);
            // An undo brings everything back.
            Break(volley);
            Host.Run(0.2f);
            Battle.Undo();
            RunTurn();
            Break(volley);
            Battle.ReycleAllBalls(true, 0.02f);
            RunTurn();
        }
        Assert.True(end == Battle.CurBattleState, $"{name}: {Battle.CurBattleState}");
        var rabbit = Grid.unitList.Find(unit => unit.UnitPrefabKey == BrickType.Rabbit)!;
        Assert.Equal(rabbit.GetMainCell()!.Node.Position, rabbit.Node.Position);
        Assert.Empty(Errors);
    }

    const int lowest = 4;

    static LevelData Burrow(string drawing, int rounds = 8)
    {
        const int columns = 15;
        var lines = drawing.Split('|');
        var level = new LevelData();
        foreach (var (y, line) in lines.Reverse().Index())
            foreach (var (x, letter) in line.Index())
                if (letter != '.' && !(letter == 'R' && y > 0 && lines[^y][x] == 'R'))
                    level.AddCellUnitData(Unit(letter, (lowest + y) * columns + x));
        level.levelConfig = new()
        {
            Number = 1, Col = columns, Row = LevelMetrix.FindRowSizeByCol(columns), InitBallCount = 1, RoundCounter = rounds, StarScore = [100, 200, 300],
            TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0],
        };
        return level;
    }

    static CellUnitData Unit(char letter, int cell)
    {
        var (kind, part) = BrickKind.All.Where(kind => kind.Columns == 1 && kind.Rows == (letter == 'R' ? 2 : 1))
            .SelectMany(kind => kind.Letters.Select(part => (kind, part))).FirstOrDefault(pair => pair.part.Letter == letter);
        var type = kind?.Type ?? BrickType.Normal;
        return new()
        {
            PrefabIndex = BrickDataBase.GetIndex(type.ToString()), CellIndex = cell, HpValue = 50, Status = part?.Status ?? 0,
            list = [new(CellUnitDataType.ID, cell)],
        };
    }

    /// <summary>Begins a volley that breaks just these.</summary>
    void Break(string bricks)
    {
        Battle.doFire(Vector2.UnitY);
        Host.Step();
        foreach (var place in bricks.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (place.Split('.') is [var x, var y])
                BrickAt(int.Parse(x), int.Parse(y) + lowest).ReduceHp(BrickBase.SureKill, HarmType.Bomb, true);
    }

    void RunTurn() =>
        Assert.True(Host.RunUntil(() => Battle.CurBattleState is States.Play or States.Win or States.Lose, 20), Battle.CurBattleState.ToString());
}
