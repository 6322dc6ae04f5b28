namespace BrickVolley.Tests.Battle;

public class AnyMomentTests : RandomBattleTest
{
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

    [Theory]
    [InlineData(LevelMetrix.NORMAL_LEVEL)]
    [InlineData(LevelMetrix.SURVIVAL)]
    public void ABattleNeverGetsStuck(string tag)
    {
        NewSurvivalLevel(Player) = 2;
        for (var seed = 1; seed <= Battles; seed++)
        {
            Load(Level(fields[seed % fields.Length]), tag);
            Play(seed);
        }
    }

    /// <summary>Every kind that stands on the road, beside the neighbours that it has there.</summary>
    [Fact]
    public void NoLevelOfTheRoadGetsStuck()
    {
        for (var seed = 1; seed <= Battles; seed++)
        {
            OpenLevel(seed * 7 % 60 + 1);
            Play(seed);
        }
    }

    /// <summary>Also in company that no level has brought together yet.</summary>
    [Fact]
    public void AllKindsGetAlongWithEachOther() => PlayFieldsOf([.. BrickKind.All.Select(static kind => kind.Type)]);
}
