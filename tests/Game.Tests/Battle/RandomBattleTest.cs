/*
 * Plays made-up levels with random button presses and then checks that the battle can still finish
 * and that its grids are consistent. PlayFieldsOf goes through the seeds, PlayOne builds and loads
 * a level for each, and Play acts, lets the battle run on and inspects what is left. The seed
 * feeds both the generator of the level and the Rng behind the presses, and failure messages name
 * it.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>
/// Players press buttons whenever they like, and every battle still comes back to waiting, won or lost. A family of
/// bricks tries itself with <see cref="PlayFieldsOf"/>.
/// </summary>
public abstract class RandomBattleTest : BattleTest
{
    /// <summary>Set BATTLES to 1000 for the long run.</summary>
    protected static int Battles { get; } = int.Parse(Environment.GetEnvironmentVariable("BATTLES") ?? "20");

    /// <summary>
    /// Hides the base class's member and asks for the running battle on each use, so nothing here
    /// holds on to one from an earlier load.
    /// </summary>
    protected static new BattleBase Battle => BattleBase.Running!;

    /// <summary>Of the levels that are made up.</summary>
    protected virtual string Tag => LevelMetrix.NORMAL_LEVEL;

    /// <summary>Fields full of these kinds, wherever they fit, in each way in which levels draw them.</summary>
    protected void PlayFieldsOf(params BrickType[] kinds)
    {
        // Seeds count up from 1, so a long run begins with the same fields as a short one.
        for (var seed = 1; seed <= Battles; seed++)
            PlayOne(seed, kinds);
    }

    protected void PlayOne(int seed, BrickType[] kinds)
    {
        // RandomLevel picks kinds by index, so changing their order in the call changes what a
        // seed draws.
        Load(RandomLevel(new Random(seed), [.. kinds.Select(BrickKind.Of)]), Tag);
        Play(seed);
    }

    static LevelData RandomLevel(Random random, BrickKind[] kinds)
    {
        const int columns = 10, rows = 18;
        // Cells already covered, needed because a brick may be larger than the cell from which it
        // is placed.
        var taken = new bool[columns, rows];
        var units = new List<(int Column, int Row, string Word)>();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                // Of ten draws, 0 to 3 give one of the wanted kinds, 4 to 6 a normal brick and 7
                // to 9 a gap. A brick that doesn't fit leaves a gap as well.
                var share = random.Next(10);
                var kind = share < 4 ? kinds[random.Next(kinds.Length)] : BrickKind.Of(BrickType.Normal);
                if (share > 6 || !Take(column, row, kind))
                    continue;
                // A kind without letters gets a made-up one whose strength leads to random hits. A
                // letter of strength 0 keeps its own hits.
                var letter = kind.Letters is [] ? new('?', Strength: 1) : kind.Letters[random.Next(kind.Letters.Length)];
                var hits = letter.Strength > 0 ? random.Next(1, 40) : letter.Hits;
                units.Add((column, row, $"{kind.Type}:{hits}:{letter.Status}"));
            }
        return Level(units, rows);

        bool Take(int left, int bottom, BrickKind kind)
        {
            // The query runs only when it is read, after the bounds have been tested, so taken is
            // never indexed outside. A two-wide brick at column 9 is refused because 9 + 2 > 10.
            var cells = from x in Enumerable.Range(left, kind.Columns) from y in Enumerable.Range(bottom, kind.Rows) select (x, y);
            // Some rows of a level never enter the field.
            if (left + kind.Columns > columns || bottom + kind.Rows > rows || cells.Any(cell => taken[cell.x, cell.y] || cell.y is 10 or 11))
                return false;
            foreach (var (x, y) in cells)
                taken[x, y] = true;
            return true;
        }
    }

    /// <summary>What the screens let the player do; each leaves out what isn't possible just then.</summary>
    void Act()
    {
        var at = Battle.BattleCamera.ToScreen(new(Rng.Float(-5, 5), Rng.Float(-6.5f, 5)));
        // Numbers 0 to 6 all shoot, which makes that the commonest act. A number whose condition
        // fails, or that has no case, does nothing this time.
        switch (Rng.Int(0, 16))
        {
            case < 7 when Battle.CurBattleState == States.Play:
                Host.Drag(at + new Vector2(0, -50), at, 15);
                break;
            case 7 when Battle.CurBattleState == States.Wait:
                Battle.ReycleAllBalls(true, 0.2f);
                break;
            case 8:
                Battle.Undo();
                break;
            case 9 when Rng.Int(0, 3) == 0:
                Battle.Restart();
                break;
            case 10 or 11 when Battle.CurBattleState == States.Lose && Tag != LevelMetrix.SURVIVAL:
                // Turns 0 into 1 and 1 into 3.
                Battle.MoveUp(Rng.Int(0, 2) * 2 + 1);
                break;
            case 12 when Battle.CurBattleState == States.Play:
                Battle.curPropType = (ItemType)Rng.Int(0, 2);
                Battle.ChangeToInsert();
                Host.Drag(at, at, 2);
                break;
            case 13 when Battle is { CurBattleState: States.Play, canUseDoubleBall: true }:
                Battle.DoRoundAddBalls(Battle.BallCount);
                // Cleared by hand, so the balls aren't doubled again until the battle allows it.
                Battle.canUseDoubleBall = false;
                break;
            case 14:
                Battle.IsPause = !Battle.IsPause;
                break;
        }
    }

    protected void Play(int seed)
    {
        // At most one prop is used per act, so 99 of each can't run out in 60 acts. A loss doesn't
        // end the loop, because undo, restart or moving up may follow it.
        Rng.Seed(seed);
        (Player.Sp, Player.PropNums) = (100, [99, 99, 99, 99, 99]);
        for (var i = 0; i < 60 && Battle.CurBattleState != States.Win; i++)
        {
            Battle.ChangeToPlay();
            UIManager.Ins.Hide(UIKey.UI_HPUPBrickGuide, true);
            Act();
            // The product of two random numbers favours short waits, so many presses fall into the
            // middle of a volley.
            Host.Run(Rng.Float(0, 4) * Rng.Float());
        }
        Battle.IsPause = false;
        var volleys = Battle.mstep + 2;
        // The condition also acts: each time it is asked, it may fire the next volley. Stuck is
        // evaluated after the wait, so it describes the state at its end.
        Assert.True(Host.RunUntil(() => GoesOnUntil(volleys), 120), Stuck());
        Assert.True(Errors.Count == 0, $"Seed {seed}: {string.Join("\n", Errors.Take(5))}");
        Assert.Equal(Battle.BallCount, Battle.BallShootPosT.ChildCount);
        foreach (var grid in (LevelGrid[])[Grid, Waiting])
        {
            Assert.Equal(grid.unitList.Count, grid.GetAllBrickCount());
            // Units and cells must point at each other, in the field as well as in the rows still
            // waiting.
            Assert.All(grid.unitList, unit => Assert.True(unit.Alive() && unit.cells.Count > 0 && unit.cells.TrueForAll(cell => cell.Unit == unit)));
            Assert.All(grid.cellList, cell => Assert.True(cell.Unit is null || cell.Unit.ListedOn == grid));
        }
        // The last volley may still be in the air, so the battle has to settle before units can be
        // judged.
        Assert.True(Host.RunUntil(() => Battle is { CurBattleState: States.Play or States.Win or States.Lose, WaitStatusWaitCounter: 0 }, 120), Stuck());
        // A dead brick may only stand here if it is one that stays on the grid. A unit without a
        // brick matches neither pattern and fails.
        foreach (var unit in Grid.unitList)
            Assert.True(unit.Get<BrickBase>() is { isDie: false, hp: > 0 } or { IsRemoveFromGrid: false }, $"Seed {seed}: a ghost of {unit.UnitPrefabKey} stands at {unit.GetMainCell()?.ToPoint()}");

        string Stuck() => $"Seed {seed}, level {Field.GetLevelNum()}: stuck in {Battle.CurBattleState}, {Battle.fallBallCounter} of {Battle.BallCount} balls home";
    }

    /// <summary>Puts props away and shoots until the battle ends or has seen so many volleys.</summary>
    static bool GoesOnUntil(int volleys)
    {
        Battle.ChangeToPlay();
        if (Battle.CurBattleState == States.Play)
            Battle.doFire(new(0.3f, 1));
        return Battle.CurBattleState is States.Lose or States.Win || Battle.mstep >= volleys;
    }
}
