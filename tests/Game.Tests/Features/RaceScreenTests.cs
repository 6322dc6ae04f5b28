/*
 * Checks the race's boxes as a player meets them: naming oneself before the start, the countdown,
 * the claim and the offer of the next race. Enter puts a won race with fixed rivals straight into
 * Player and Settings, the tests then move the host clock or click, and the panels are read back.
 * Settings.RaceEndTime carries the state throughout: it is 0 while no race is under way or waiting
 * to be settled.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class RaceScreenTests : HomeTest
{
    static RaceRankPanel? Race => World.Find<RaceRankPanel>();

    static void BeginDay() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.Time_TodayFirstSignIn_UTC);

    /// <param name="left">Seconds until it ends.</param>
    void Enter(double left, int stars)
    {
        (Player.Name, Player.CurrentLevelNum, Player.RaceRankInWeekDays) = ("Ann", 50, [0, 1, 2, 3, 4, 5, 6]);
        // The rivals have 10, 20, 30 and 40 stars, so the number passed to Enter fixes the place:
        // 45 is first, 35 second and 5 last.
        Settings.Robots = [.. Enumerable.Range(1, 4).Select(static number => new Robot { name = $"Rival {number}", starnum = number * 10 })];
        (Settings.RaceStar, Player.ShowRaceRank) = (stars, RaceStage.Won);
        // Both times are equal, which leaves the rivals no span in which they could win more
        // stars.
        Settings.LastGameEndTime = Settings.RaceEndTime = GameHelper.GetCurTimestamp() + left;
    }

    [Fact]
    public void Whoever_has_a_name_can_start()
    {
        Enter(0, 5);
        (Player.Name, Settings.RaceEndTime) = ("", 0);
        Visit(50);
        Click(Show<RaceRankStartPanel>(UIKey.UI_RaceRankStart).btn_Start);
        Host.Run(0.5f);

        var box = World.Find<EnterNamePanel>()!;
        box.ipt_name.Text = "  ";
        Click(box.btn_continue);
        // A name of blanks is refused, and the race has not begun either.
        Assert.Equal(("", 0), (Player.Name, Settings.RaceEndTime));

        // Whoever thinks twice is asked again.
        Click(box.btn_close);
        Host.Run(0.5f);
        Click(World.Find<RaceRankStartPanel>()!.btn_Start);
        Host.Run(0.5f);
        box = World.Find<EnterNamePanel>()!;
        box.ipt_name.Text = "Ann";
        Click(box.btn_continue);
        Host.Run(0.5f);

        Assert.Equal(("Ann", true, 0), (Player.Name, Player.IsUnlimitSp, Settings.RaceStar));
        Assert.All(Settings.Robots, static robot => Assert.Equal(0, robot!.starnum));
        // The race panel follows the start with a delay: it is absent after half a second and
        // there 1.6 seconds later.
        Assert.Null(Race);
        Host.Run(1.6f);
        Assert.True(Race!.btn_ok.IsActive);
    }

    [Fact]
    public void The_end_shows_itself_and_the_prize_is_paid_once()
    {
        Enter(3, 35);
        var diamonds = Player.Diamond;
        Assert.False(Show<RaceRankPanel>(UIKey.UI_RaceRank).btn_claim.IsActive);
        Host.Run(4.5f);
        Assert.Equal((true, false), (Race!.btn_claim.IsActive, Race.btn_close.IsActive));

        Click(Race.btn_claim);
        Host.Run(0.5f);
        Assert.Equal(diamonds + 100, Player.Diamond);
        // Opened again after the claim, the panel offers no second payment.
        Assert.False(Show<RaceRankPanel>(UIKey.UI_RaceRank).btn_claim.IsActive);
    }

    /// <summary>The icon still stands there, or the invitation was opened long ago.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_begins_anew_before_the_prize(bool isInvited)
    {
        Enter(3, 45);
        var home = Visit(50).Part<RaceHome>();
        Host.Run(1);
        CloseBoxes();
        Settings.RaceEndTime = GameHelper.GetCurTimestamp() - 0.1;
        home.Show();
        Assert.Equal((true, "Finished"), (home.IsDue(), home.Time!.Text));
        if (isInvited)
            Click(Show<RaceRankStartPanel>(UIKey.UI_RaceRankStart).btn_Start);
        else
            home.Button.Clicked!();
        Host.Run(1);
        // The 45 stars show that the old race was kept: a new one would have set them to 0.
        Assert.Equal((true, 45), (Race?.btn_claim.IsActive, Settings.RaceStar));
    }

    [Theory]
    [InlineData(45, 200)]
    [InlineData(5, 0)]
    public void A_result_waits_for_the_player_and_then_the_next_race_is_there(int stars, int prize)
    {
        Enter(10, stars);
        var diamonds = Player.Diamond;
        // A Monday.
        Host.Jump += TimeSpan.FromDays(4);
        BeginDay();
        // The new day must not wipe a race whose result the player hasn't seen.
        Assert.NotEqual(0, Settings.RaceEndTime);

        var home = Visit(50).Part<RaceHome>();
        Host.Run(1);
        // First place has a prize to claim, while last place has only the button that confirms.
        Click(prize > 0 ? Race!.btn_claim : Race!.btn_ok);
        Host.Run(0.5f);

        Assert.Equal((diamonds + prize, 0), (Player.Diamond, Settings.RaceEndTime));
        Assert.Equal(HomeStep.Opened, home.Offer());
        Assert.Contains(UIKey.UI_RaceRankStart, Shown);
    }
}
