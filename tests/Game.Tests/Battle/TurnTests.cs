using static BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

public class TurnTests : BattleTest
{
    [Fact]
    public void ABattleIsPlayedUntilItIsLost()
    {
        Start("""
            900 900 900 900 900 900 900 900 900 900
            """);
        var volleys = 0;
        for (; Battle.CurBattleState == Play; volleys++)
            Shoot(80 + volleys);
        Assert.Equal((Lose, 2), (Battle.CurBattleState, volleys));
        Assert.Empty(Errors);
    }
}
