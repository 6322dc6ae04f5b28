/*
 * Checks how the four rivals collect stars while time passes, and how that places the player. The
 * rivals are not simulated live: an event such as the start of a game or the opening of the race
 * box makes them catch up from Settings.LastGameEndTime to now, but no further than
 * Settings.RaceEndTime. Begin therefore has to come first, after which the tests move the clock
 * and send events.
 */
using BrickVolley.Tests.Home;
using Xunit.Abstractions;

namespace BrickVolley.Tests.Features;

public sealed class RaceTests(ITestOutputHelper output) : HomeTest
{
    /// <summary>
    /// Half a minute passes before each game and two and a half within it, so 15 games take 45
    /// minutes.
    /// </summary>
    const int races = 100, minutesOfGame = 3;

    static int[] Stars => [.. Settings.Robots.Select(static robot => robot!.starnum)];

    /// <param name="games">During the race.</param>
    /// <param name="luck">Percent of the games that are won.</param>
    /// <param name="fewest">Stars of a won game; three are the most.</param>
    [Theory]
    [InlineData("weak", 8, 50, 1)]
    [InlineData("middling", 11, 70, 1)]
    [InlineData("strong", 15, 90, 2)]
    public void Places_follow_how_well_one_plays(string player, int games, int luck, int fewest)
    {
        Rng.Seed(7);
        Player.CurrentLevelNum = 60;
        // The index is the place: counts[0] holds the races won, counts[4] those in which all four
        // rivals were ahead.
        var counts = new int[5];
        for (var race = 0; race < races; race++)
            counts[Race(games, luck, fewest)]++;
        output.WriteLine($"{player,-9} {string.Join(" ", counts.Select(static count => $"{count,3}"))}");
        switch (player)
        {
            case "weak":
                Assert.True(counts[4] <= 20 && counts[0] < 5);
                break;
            case "middling":
                Assert.True(counts[1] + counts[2] > 60);
                break;
            default:
                Assert.InRange(counts[0], 30, 80);
                break;
        }
    }

    /// <returns>The place, counted from 0.</returns>
    int Race(int games, int luck, int fewest)
    {
        Begin(GameSetting.mRaceRankTime * 60);
        for (var game = 0; game < games; game++)
        {
            Host.Jump += TimeSpan.FromMinutes(0.5);
            Tell(OZKEvent.EventType.BATTLE_START);
            Host.Jump += TimeSpan.FromMinutes(minutesOfGame - 0.5);
            // The upper bound is exclusive: a luck of 70 wins on 0 to 69, and Rng.Int(2, 4) gives
            // 2 or 3 stars.
            if (Rng.Int(0, 100) < luck)
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_GET_STAR, new TEventArgs<int>(Rng.Int(fewest, 4)));
            else
                Tell(OZKEvent.EventType.BATTLE_SHOW_LOSE);
        }
        // The player rests for these hours, so only the rivals can still gain, and opening the box
        // makes them catch up.
        Host.Jump += TimeSpan.FromHours(5);
        Tell(OZKEvent.EventType.UI_OPEN_RACEBOX);
        // Only rivals with strictly more stars count, so a tie goes to the player: 30 stars
        // against 10, 20, 30 and 40 give 1, the second place.
        return Stars.Count(static stars => stars > Settings.RaceStar);
    }

    [Fact]
    public void Rivals_play_at_their_own_pace_until_the_end()
    {
        Begin(60);
        var start = Settings.LastGameEndTime;

        // Too short for anybody: the time goes on counting.
        Host.Jump += TimeSpan.FromSeconds(118);
        Tell(OZKEvent.EventType.UI_OPEN_RACEBOX);
        // The start mark must stay where it is when nobody finished a game. Moving it would lose
        // these 118 seconds, and frequent looks would keep the rivals at 0.
        Assert.Equal((start, 0), (Settings.LastGameEndTime, Stars.Sum()));

        // Four, three and one game, and none for the slowest.
        Host.Jump += TimeSpan.FromSeconds(7 * 60 + 10);
        Tell(OZKEvent.EventType.BATTLE_START);
        Assert.Equal(GameHelper.GetCurTimestamp(), Settings.LastGameEndTime);
        // Together 548 seconds have passed. With at most three stars a game, four, three and one
        // game allow 12, 9 and 3.
        Assert.True(Stars is [<= 12, <= 9, <= 3, 0]);

        Host.Jump += TimeSpan.FromDays(2);
        Tell(OZKEvent.EventType.UI_OPEN_RACEBOX);
        Assert.Equal(Settings.RaceEndTime, Settings.LastGameEndTime);
        var result = Stars;
        // Each rival's games of the first span are followed by those of the rest, 4 + 25, 3 + 16,
        // 1 + 10 and 0 + 5, which makes 64 games and at most 192 stars.
        Assert.InRange(result.Sum(), 1, 3 * (4 + 25 + 3 + 16 + 1 + 10 + 5));

        // A second look shows the same, and late stars don't count.
        foreach (var late in new[] { OZKEvent.EventType.UI_OPEN_RACEBOX, OZKEvent.EventType.BATTLE_SHOW_LOSE, OZKEvent.EventType.BATTLE_QUIT })
            Tell(late);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_GET_STAR, new TEventArgs<int>(3));
        Assert.Equal(result, Stars);
        Assert.Equal(0, Settings.RaceStar);
    }

    [Fact]
    public void Rivals_go_on_when_the_clock_is_set_back()
    {
        Begin(60);
        Host.Step();
        // The last mark now lies a day ahead of the clock. Rivals who waited for the clock to pass
        // it would win nothing in the next 40 minutes.
        Host.Jump -= TimeSpan.FromDays(1);
        Host.Step();
        Host.Jump += TimeSpan.FromMinutes(40);
        Tell(OZKEvent.EventType.UI_OPEN_RACEBOX);
        // Forty minutes hold at most 20, 13, 8 and 4 games, so the sum cannot exceed 135; the
        // lower bound of 1 shows that they play at all.
        Assert.InRange(Stars.Sum(), 1, 3 * (20 + 13 + 8 + 4));
    }

    static void Begin(float minutes)
    {
        // One reading serves both marks, so the race lasts exactly the given minutes.
        var now = GameHelper.GetCurTimestamp();
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, 1);
        Settings.Robots = [new(), new(), new(), new()];
        (Settings.RaceStar, Settings.LastGameEndTime, Settings.RaceEndTime) = (0, now, now + minutes * 60);
    }

    static void Tell(OZKEvent.EventType type) => EventManager.Instance.DispatchEvent(type);
}
