/*
 * Checks the rules behind the survival roads without playing: which win moves the player on, which
 * level is the highest open one, and which box follows the last.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class SurvivalProgressTests : HomeTest
{
    static SurvivalMapControl Map => UIManager.Ins.Control<SurvivalMapControl>(UIKey.UI_SurvivalMap);

    [Theory]
    [InlineData(3, 3, 4)]
    [InlineData(3, 5, 5)]
    public void Only_the_level_reached_leads_on(int won, int current, int next)
    {
        Player.CurSurvivalLevelNum = current;
        // A win counts only on the level reached: 3 won at 3 leads to 4, but 3 won again at 5
        // leaves 5.
        Assert.Equal(next > current, SurvivalProgress.Pass(won));
        Assert.Equal((next, next > current), (Player.CurSurvivalLevelNum, GlobalValue.showSurvivalUp));
    }

    /// <summary>The levels of the new mode open at 7, 14, 21 … on the main road.</summary>
    [Theory]
    [InlineData(20, 9, 2)]
    [InlineData(21, 2, 2)]
    [InlineData(3, 9, 1)]
    [InlineData(500, 26, 25)]
    public void Both_roads_must_have_led_to_a_level(int mainLevel, int survivalLevel, int highest)
    {
        // The accessor returns a reference, so this writes straight into the private field.
        NewSurvivalLevel(Player) = survivalLevel;
        Player.CurrentLevelNum = mainLevel;
        // The lower of the two roads decides, kept within 1 to 25: main level 20 has opened two
        // levels, although the player's number is 9.
        Assert.Equal(highest, Map.GetBiggestSurvivalLevelYouCanPlay());
        Assert.False(Map.IsSurvivalLevelUnlock(0) || Map.IsSurvivalLevelUnlock(26));
    }

    [Fact]
    public void After_the_last_box_comes_the_first_again()
    {
        Player.GotServivalBoxNum = 9;
        Assert.Equal(1, SurvivalMapControlA.GetCurSurvival()?.index);
    }
}
