/*
 * Checks the weekend medal race against its robots, mostly by jumping the game clock. PlayRound
 * plays one whole race and returns the player's place; the first test repeats it a hundred times
 * and judges the spread. The other tests check when a round opens, how robot scores are rounded,
 * and that time zones do not matter. The race's stage, score and robots live in the current player
 * settings, so a round goes on from what the previous one left there.
 */
using BrickVolley.Tests.Player;
using Xunit.Abstractions;

namespace BrickVolley.Tests.Features;

public class MedalRoundTests(ITestOutputHelper output) : PlayerGame
{
    const int rounds = 100;

    static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    /// <param name="visits">How often a day.</param>
    /// <param name="games">At each visit.</param>
    /// <param name="luck">Percent of the games that are won.</param>
    [Theory]
    [InlineData("weak", 2, 6, 50)]
    [InlineData("middling", 3, 8, 65)]
    [InlineData("strong", 4, 12, 85)]
    public void Places_follow_how_well_one_plays(string player, int visits, int games, int luck)
    {
        // A fixed seed makes the simulated wins repeatable.
        Rng.Seed(7);
        Begin();
        // The places are sorted, so an index reads as a rank: places[50] of the 100 is the middle
        // one.
        var places = Enumerable.Range(0, rounds).Select(_ => PlayRound(visits, games, luck)).Order().ToList();
        var (first, last, middle) = (places.Count(place => place == 1), places.Count(place => place == 50), places[rounds / 2]);
        output.WriteLine($"{player,-9} best {places[0],2}, a quarter up to {places[rounds / 4],2}, half up to {middle,2}, " +
            $"three quarters up to {places[rounds * 3 / 4],2}, worst {places[^1],2}; first {first}, last {last} times");
        switch (player)
        {
            case "weak":
                // The limits are loose on purpose of the spread: a weak player is mostly below
                // place 30 but may be last in at most 15 rounds.
                Assert.True(middle > 30 && last <= 15);
                break;
            case "middling":
                Assert.True(middle is > 10 and < 35 && first + last < 5);
                break;
            default:
                Assert.InRange(first, 25, 90);
                break;
        }
    }

    [Theory]
    [InlineData("2021-04-08 23:59", 60, null)] // a Thursday
    [InlineData("2021-04-09 00:00", 60, "2021-04-09")]
    [InlineData("2021-04-11 23:59", 60, "2021-04-09")]
    [InlineData("2021-04-12 00:00", 60, null)]
    [InlineData("2021-04-10 12:00", 59, null)]
    public void A_round_opens_from_Friday_to_Sunday(string time, int level, string? start)
    {
        Start();
        (Player.CurrentLevelNum, Settings.MedalRank, Settings.MedalScore) = (level, MedalStage.Paid, 700);
        Host.Jump += TimeHelper.Parse(time + ":00") - GameHelper.GetNowUtcDateTime();
        MedalRankOpenControl.CheckOpen();
        // Opening a round clears the 700 points of the last one; outside the weekend or below
        // level 60 both values stay.
        Assert.Equal(start is null ? (MedalStage.Paid, 700) : (MedalStage.Open, 0), (Settings.MedalRank, Settings.MedalScore));
        if (start is null)
            return;
        Assert.Equal(TimeHelper.Parse(start + " 00:00:00"), GameHelper.TimeStampToDateTime(Settings.MedalRankStartTime));
        Settings.MedalRank = MedalStage.Joined;
        // A second check within the same round must not throw a joined player back to Open.
        MedalRankOpenControl.CheckOpen();
        Assert.Equal(MedalStage.Joined, Settings.MedalRank);
    }

    [Theory]
    [InlineData(300, 300)]
    [InlineData(170, 170)]
    [InlineData(45, 30)]
    [InlineData(185, 170)]
    public void OnlyMedalsMakePoints(int score, int rectified)
    {
        var robot = new MedalRankRobot { score = score };
        // Scores are cut down to a sum that medals can make: 45 becomes 30 and 185 becomes 170,
        // while 170 and 300 already fit.
        robot.rectifyScore();
        Assert.Equal(rectified, robot.score);
    }

    /// <param name="zone">Hours ahead of UTC.</param>
    [Theory]
    [InlineData(-8)]
    [InlineData(9)]
    public void A_round_is_the_same_all_over_the_world(int zone)
    {
        Begin();
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("away", TimeSpan.FromHours(zone), "away", "away");
        // Half past midnight on Friday in UTC is still Thursday afternoon at eight hours behind,
        // and Friday morning at nine ahead.
        Host.Jump += TimeHelper.Parse("2021-04-09 00:30:00") - GameHelper.GetNowUtcDateTime();
        MedalRankRobotMgr.Ins.CheckMedalRankData();
        // With the player, 49 robots make a field of 50.
        Assert.InRange(Settings.MedalRankRobots.Count, 30, 49);

        Settings.MedalRank = MedalStage.Joined;
        MedalRankRobotMgr.Ins.AllRobotInitScore();
        Host.Jump += TimeSpan.FromHours(1);
        MedalRankRobotMgr.Ins.OpenRankCheckRobot();
        Assert.Contains(Settings.MedalRankRobots, static robot => robot.score > 0);

        // A win in the last minute of Sunday still counts; one minute later it is Monday and the
        // score must stay.
        Host.Jump += TimeHelper.Parse("2021-04-11 23:59:00") - GameHelper.GetNowUtcDateTime();
        Win();
        Assert.Equal(GameSetting.mMedalGold, Settings.MedalScore);
        Host.Jump += TimeSpan.FromMinutes(1);
        Win();
        Assert.Equal(GameSetting.mMedalGold, Settings.MedalScore);
    }

    static void Win()
    {
        // Reset before the count goes up, so each win here is made on the first entry.
        Settings.MedalLevelEnterTimes = 0;
        Settings.CurLevelEnterTimesPlus();
        new MedalWin().Count(3);
    }

    void Begin()
    {
        // The robots' names are read before the game starts.
        UserNameData.Read(File.ReadAllText(Path.Combine(Repository.Assets, "RobotName", "robotnames.txt")));
        Start();
        Player.CurrentLevelNum = 120;
    }

    int PlayRound(int visits, int games, int luck)
    {
        // The next Friday, nine in the morning.
        var now = GameHelper.GetNowUtcDateTime();
        // Monday gives (5 - 1 + 7) % 7 = 4 days; on a Friday the result is 0 and becomes 7, so a
        // new round is always reached.
        Host.Jump += now.Date.AddDays(((int)DayOfWeek.Friday - (int)now.DayOfWeek + 7) % 7 is var days and > 0 ? days : 7).AddHours(9) - now;
        MedalRankRobotMgr.Ins.CheckMedalRankData();
        Assert.Equal(MedalStage.Open, Settings.MedalRank);
        Settings.MedalRank = MedalStage.Joined;
        MedalRankRobotMgr.Ins.AllRobotInitScore();
        for (var day = 0; day < 3; day++)
        {
            for (var visit = 0; visit < visits; visit++)
            {
                MedalRankRobotMgr.Ins.CheckMedalRankData();
                MedalRankRobotMgr.Ins.OpenRankCheckRobot();
                for (var game = 0; game < games; game++)
                {
                    Settings.CurLevelEnterTimesPlus();
                    Host.Jump += TimeSpan.FromMinutes(3);
                    // A luck of 50 wins about half the games; a lost one still lets the robots
                    // move.
                    if (Rng.Int(0, 100) < luck)
                        new MedalWin().Count(3);
                    else
                        MedalRankRobotMgr.Ins.CheckGameRobot();
                    MedalRankRobotMgr.Ins.OpenRankCheckRobot();
                }
                // The visits share 13 hours of the day, less the three minutes each game took: 2
                // visits of 6 games leave 6.5 hours minus 18 minutes.
                Host.Jump += TimeSpan.FromHours(13.0 / visits) - TimeSpan.FromMinutes(3 * games);
            }
            // Together with the 13 hours of visits this makes a full day, so the next one begins
            // at nine again.
            Host.Jump += TimeSpan.FromHours(11);
        }
        // Three days after Friday at nine is Monday at nine, so the round is over when the table
        // is read.
        Host.Jump += TimeSpan.FromHours(3);
        MedalRankRobotMgr.Ins.OpenRankCheckRobot();
        var table = new MedalRankControl(UIKey.UI_MedalRank);
        table.GetCurReward(out _);
        var place = table.GetMyRank();
        table.Close();
        return place;
    }
}
