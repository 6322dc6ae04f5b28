/*
 * Checks how the home screen plays out progress: the level counter and figure after a win, stars
 * flying into the season pass, its reward button, and the change of landscape. Tests set up the
 * player's data first, because the visit that follows shows the screen from it and steps three
 * frames. Host.Run then moves the animations on before the next assertion.
 */
namespace BrickVolley.Tests.Home;

public sealed class HomeProgressTests : HomeTest
{
    static SeasonPassHome Season => Menu.Part<SeasonPassHome>();

    void BeginSeason(int taken = 10)
    {
        (Player.GoldPassTime, Player.GoldPassId, Player.HaveGuideGoldPass) = (GameHelper.GetCurTimestamp() + 90000, 6, true);
        Player.AlreadyFreeRewardStarCount = taken;
    }

    [Fact]
    public void AWinFirstShowsTheOldLevel()
    {
        var menu = VisitAfterWin(13);
        Assert.Equal("Level 12", menu.PlayBtnTxt.Text);
        Assert.Equal(12, menu.road.Position);

        Host.Run(0.7f);
        Assert.Equal("Level 13", menu.PlayBtnTxt.Text);
        Assert.False(Manager.ShowUpAni);

        Host.Run(1.5f);
        Assert.Equal(13, menu.road.Position);
        Assert.Equal(13, menu.road.Current);
    }

    [Fact]
    public void StarsFlyIntoTheSeasonPassOneByOne()
    {
        BeginSeason();
        Player.star = 14;
        // VisitAfterWin adds the 3 stars to the 14 before the screen opens, yet the bar starts
        // without them: 14 - 10 taken = 4 of the 20 between 10 and 30.
        var menu = VisitAfterWin(13, stars: 3);
        Assert.Equal("4/20", Season.txt_ClaimPercent.Text);
        Assert.False(menu.btn_enterBattle.Enabled);

        var seen = new List<string>();
        Assert.True(Host.RunUntil(() =>
        {
            // Notes the text just when it changes; the null of the empty list lets the first one
            // in.
            if (seen.LastOrDefault() != Season.txt_ClaimPercent.Text)
                seen.Add(Season.txt_ClaimPercent.Text);
            return menu.btn_enterBattle.Enabled;
        }));

        Assert.Equal(["4/20", "5/20", "6/20", "7/20"], seen);
        Assert.Equal("Level 13", menu.PlayBtnTxt.Text);
        Assert.False(Manager.ShowAddStarAni);
    }

    /// <summary>The window gets its focus back while the stars are on their way.</summary>
    [Fact]
    public void AnInterruptedShowIsNotShownTwiceAtOnce()
    {
        BeginSeason();
        VisitAfterWin(13, stars: 2);
        Host.Run(2);

        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FocusOn);
        Host.Run(8);

        Assert.Equal(0, Manager.GetStarNum);
        Assert.Equal("Level 13", Menu.PlayBtnTxt.Text);
        Assert.All(Season.stars, star => Assert.False(star.Active));
    }

    /// <summary>
    /// The target is compared with 0 alone, which stands for no further reward: 790 stars with 790
    /// taken shows obj_maxStar.
    /// </summary>
    [Theory]
    [InlineData(12, 10, 30, false, true)]
    [InlineData(30, 10, 30, true, false)]
    [InlineData(790, 790, 0, false, true)]
    public void AReachedRewardLightsTheSeasonButton(int stars, int taken, int target, bool isReady, bool isOnTheWay)
    {
        BeginSeason(taken);
        Player.star = stars;

        var menu = Visit(12);

        Assert.Equal((isReady, isOnTheWay), (Season.btn_GetClaimReward.IsActive, Season.btn_ClaimReward.IsActive));
        Assert.Equal(target == 0, Season.obj_maxStar.Active);
    }

    [Theory]
    [InlineData(100, 101, "Main_SceneLevel2")]
    [InlineData(20, 2360, "Main_SceneLevel11")]
    [InlineData(20, 21, "Main_SceneLevel1")]
    public void TheLandscapeChangesWithTheLevel(int from, int to, string expected)
    {
        Visit(from);
        Host.Run(0.5f);

        Menu.refreshTheme(to);
        Host.Run(0.6f);

        Assert.Equal(expected, Menu.tran_themeParent[0].Name);
        Assert.Equal(1, Menu.tran_themeParent.Zoom, 3);
        // The old landscape has to be gone by now, not merely covered.
        Assert.Single(Menu.tran_themeParent.Children, child => child.Name.StartsWith("Main_Scene"));
    }
}
