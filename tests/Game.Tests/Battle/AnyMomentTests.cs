using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>Players press buttons whenever they like.</summary>
public class AnyMomentTests : BattleTest
{
    /// <summary>Set BATTLES to 1000 for the long run.</summary>
    static readonly int battles = int.Parse(Environment.GetEnvironmentVariable("BATTLES") ?? "20");

    static readonly string[] fields =
    [
        """
        . 40 . Cage . 30 . AddBall . 9
        8 . Normal2x2:60 . . 12 Normal1x2:20 . . 30
        . 30 . . Chocolate:6 5 . . Washer:1 .
        . 5 7 . AddBall 4 . . . .
        """,
        """
        . 3 3 3 . . 2 1 .
        . . 4 4 4 . . . .
        """,
    ];

    /// <summary>What the screens let the player do; each leaves out what isn't possible just then.</summary>
    void Act()
    {
        var at = Battle.BattleCamera.ToScreen(new(Rng.Float(-5, 5), Rng.Float(-6.5f, 5)));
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
            case 10 or 11 when Battle.CurBattleState == States.Lose:
                Battle.MoveUp(Rng.Int(0, 2) * 2 + 1);
                break;
            case 12 when Battle.CurBattleState == States.Play:
                Battle.curPropType = (ItemType)Rng.Int(0, 2);
                Battle.ChangeToInsert();
                Host.Drag(at, at, 2);
                break;
            case 13 when Battle is { CurBattleState: States.Play, canUseDoubleBall: true }:
                Battle.DoRoundAddBalls(Battle.BallCount);
                Battle.canUseDoubleBall = false;
                break;
            case 14:
                Battle.IsPause = !Battle.IsPause;
                break;
        }
    }

    [Theory]
    [InlineData(LevelMetrix.NORMAL_LEVEL)]
    [InlineData(LevelMetrix.SURVIVAL)]
    public void ABattleNeverGetsStuck(string tag)
    {
        NewSurvivalLevel(Player) = 2;
        for (var seed = 1; seed <= battles; seed++)
        {
            Load(Level(fields[seed % fields.Length]), tag);
            Play(seed);
        }
    }

    /// <summary>Every kind that stands on the road, beside the neighbours that it has there.</summary>
    [Fact]
    public void NoLevelOfTheRoadGetsStuck()
    {
        for (var seed = 1; seed <= battles; seed++)
        {
            OpenLevel(seed * 7 % 60 + 1);
            Play(seed);
        }
    }

    void Play(int seed)
    {
        Rng.Seed(seed);
        (Player.Sp, Player.PropNums) = (100, [99, 99, 99, 99, 99]);
        for (var i = 0; i < 60 && Battle.CurBattleState != States.Win; i++)
        {
            Battle.ChangeToPlay();
            UIManager.Ins.Hide(UIKey.UI_HPUPBrickGuide, true);
            Act();
            Host.Run(Rng.Float(0, 4) * Rng.Float());
        }
        Battle.IsPause = false;
        var volleys = Battle.mstep + 2;
        Assert.True(Host.RunUntil(() => GoesOnUntil(volleys), 120), Stuck());
        Assert.True(Errors.Count == 0, $"Seed {seed}: {string.Join("\n", Errors.Take(5))}");
        Assert.Equal(Battle.BallCount, Battle.BallShootPosT.ChildCount);
        foreach (var grid in (LevelGrid[])[Grid, Waiting])
        {
            Assert.Equal(grid.unitList.Count, grid.GetAllBrickCount());
            Assert.All(grid.unitList, unit => Assert.True(unit.Alive() && unit.cells.Count > 0 && unit.cells.TrueForAll(cell => cell.Unit == unit)));
            Assert.All(grid.cellList, cell => Assert.True(cell.Unit is null || cell.Unit.ListedOn == grid));
        }
        Assert.True(Host.RunUntil(() => Battle is { CurBattleState: States.Play or States.Win or States.Lose, WaitStatusWaitCounter: 0 }, 120), Stuck());
        foreach (var unit in Grid.unitList)
            Assert.True(unit.Get<BrickBase>() is { isDie: false, hp: > 0 }, $"Seed {seed}: a ghost of {unit.UnitPrefabKey} stands at {unit.GetMainCell()?.ToPoint()}");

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
