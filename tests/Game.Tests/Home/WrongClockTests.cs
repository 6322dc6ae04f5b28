/*
 * Checks that possessions, seasons, events and gifts outlast visits on a false date, are neither
 * lost nor paid twice, and still end when their real time comes. StartAt drives it: it restarts
 * the program with the clock moved to a given time. A test sets up its state at the right time,
 * often through Play, visits other dates and comes back a little later. All turns the state into
 * text, to be taken before and compared after. The order of the starts is the scenario, since
 * progress carries over from one start to the next.
 */
namespace BrickVolley.Tests.Home;

/// <summary>The whole program, started with clocks that are wrong and right again.</summary>
public sealed class WrongClockTests : StartTest
{
    /// <summary>
    /// A Saturday, at ten in the morning. Other tests count their weekdays from it: five days
    /// before is the Monday, four and five days after are the Wednesday and the Thursday in their
    /// local names.
    /// </summary>
    static readonly DateTime first = new(2026, 12, 26, 10, 0, 0);

    /// <summary>Restarts the program at that time, and stays until the home screen has paid and taken back what is due.</summary>
    /// <param name="plays">Else the player only looks at the game.</param>
    void StartAt(DateTime time, float stay = 5, bool plays = true)
    {
        Host.Step();
        Restart();
        // Adds the distance from the present reading to the wanted time, so the clock shows that
        // time whatever jumps earlier starts have left.
        Host.Jump += time - Clock.UtcNow;
        GameStart.Open(new ProgramSettings());
        // SpCheckLock is released only after the program has come up, so the wait ends when
        // Manager exists and the lock is open. A start that never releases it fails here;
        // ATimeServiceThatDoesNotAnswerTakesNothing therefore can't use this method.
        Assert.True(Host.RunUntil(() => Manager is { SpCheckLock: false }));
        UIManager.Ins.Control<EventsControl>(UIKey.UI_Events).RefreshData();
        Host.Run(stay);
        // Marks the visit as one in which something was done. What is gained on a wrong date is
        // kept after such a visit, as in WhatIsGivenOnAWrongDateIsAddedAndLastsNoLonger, and
        // dropped after a mere look, as in ALookAtAnotherDateChangesNothing.
        if (plays)
            Player.Deeds++;
    }

    /// <summary>A buyer of the pass in the middle of everything.</summary>
    void Play()
    {
        HasPlayed(60);
        // Five visits, at 31, 24, 17, 10 and 3 hours before first, so that the save has a history
        // of ordinary starts when the clock goes wrong.
        for (var hours = 31; hours > 0; hours -= 7)
            StartAt(first.AddHours(-hours));
        Manager.SetGoldPass(true);
        (Player.star, Player.AlreadyFreeRewardStarCount, Player.AlreadyClaimRewardStarCount, Player.Name) = (75, 70, 70, "Ann");
        // The list holds pairs of id and minutes: four days of the ball, three of the aim line,
        // two of the double ball. The lengths differ, so that a mixed-up end would show.
        PlayerInfoHelper.Instance.RewardData(
            [ResId.Ball(BallType.LavaBall), 4 * 24 * 60, ResId.AimLine, 3 * 24 * 60, ResId.TimedDoubleBall, 2 * 24 * 60], "test");
        // Being given a ball does not choose it, and All reports the chosen one.
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.LavaBall));
        Manager.SetUnlimitSpTime(3 * ConstValue.SecondsOfDay);
        // Only windows that have begun get a score; those still to come stay untouched.
        foreach (var window in Player.EventDatas.Where(static window => window.StartTime <= GameHelper.GetCurTimestamp()))
            window.Score = 1;
        MedalRankOpenControl.Join();
        (Settings.MedalScore, Settings.MedalRank) = (200, MedalStage.Playing);
        // Player and Settings are saved separately, and All reads from both, so both calls are
        // needed.
        Manager.SaveData();
        Manager.SaveSettingDataToDisk();
        // One more start at the right time, so that the snapshot which tests take next is of a
        // state that has already come through a restart.
        StartAt(first);
    }

    /// <summary>
    /// One text for each kind of possession, so a failed comparison shows what has changed. Windows
    /// are sorted by eventSign, and their order in the list doesn't matter. Times pass through
    /// Date, which rounds to the nearest minute: 9:59:40 and 10:00:20 both read 10:00. An aim line
    /// must have been given before, as Play does, because LimitAddAim is taken to be there.
    /// </summary>
    static string[] All() =>
    [
        $"season {Player.GoldPassId} {Player.GoldPassIndex} to {Date(Player.GoldPassTime)}, pass {Player.IsGoldPass}",
        $"stars {Player.star} {Player.AlreadyFreeRewardStarCount} {Player.AlreadyClaimRewardStarCount}",
        $"ball {Player.CurBall.ballType} to {Date(Player.CurBall.time)}, lives {Date(Player.UnlimitSpTime)}",
        $"balls {Player.AddBallNum} {Settings.GetAdd5Ball()}, aim line {Player.AddAimNum} to {Date(Player.LimitAddAim!.time)}",
        .. Player.EventDatas.OrderBy(static window => window.eventSign)
            .Select(static window => $"{window.eventSign} {Date(window.StartTime)} {Date(window.EndTime)} {window.Score} {window.GettedGiftNum}"),
        $"medals {Settings.MedalRank} {Settings.MedalScore} since {Date(Settings.MedalRankStartTime)}",
    ];

    /// <summary>Saved times lie up to some seconds before the end of a visit.</summary>
    static string Date(double time) => $"{GameHelper.TimeStampToDateTime(Math.Round(time / 60) * 60):yyyy-MM-dd HH:mm}";

    /// <summary>
    /// An entry may list several dates, separated by spaces, which are visited in turn before the
    /// clock is right again. SmallStepsAheadTakeNoTime runs the same checks with its own lists.
    /// </summary>
    [Theory]
    [InlineData("1980-01-01")]
    [InlineData("2015-06-01")]
    [InlineData("2023-12-26")]
    [InlineData("2026-11-26")]
    [InlineData("2026-12-25")]
    [InlineData("2026-12-27")]
    [InlineData("2027-01-26")]
    [InlineData("2029-12-26")]
    [InlineData("2015-01-01 2026-12-13")]
    [InlineData("2028-01-30 2026-12-16")]
    [InlineData("1980-01-01 2029-12-26 2026-12-25 2015-06-01 2027-01-26")]
    public void OneWrongDateTakesNothingForGood(string dates)
    {
        Play();
        var before = All();
        // Each date is visited at 9:00, so 2026-12-27 lies 23 hours ahead of first and 2026-12-25
        // lies 25 hours behind it.
        foreach (var date in dates.Split(' '))
            StartAt(DateTime.Parse(date).AddHours(9));
        // One hour after first nothing from Play has run out yet, so the state has to match in
        // full, ends included.
        StartAt(first.AddHours(1));
        Assert.Equal(before, All());

        // What is won from now on stays, also when a day comes that was seen before.
        Player.star = 90;
        Player.EventDatas.Find(static window => window.eventSign == E_EventSign.OneShot)!.Score = 2;
        // Thirty hours after first is 16:00 on 27 December. In the case 2026-12-27 that day was
        // already seen at 9:00, and must neither end the season nor undo the new scores.
        StartAt(first.AddHours(30));
        Assert.Equal((90, 1, 2), (Player.star, Player.GoldPassIndex, DataHelper.GetRunningEvent(E_EventSign.OneShot)!.Score));

        // Everything ends in its time.
        StartAt(first.AddDays(5));
        // The longest gift, the ball of four days, was given three hours before first. After five
        // days every gift from Play is over, while the pass still runs: time that was given back
        // must not become extra time.
        Assert.Equal((BallType.NormalBall, 0, 0, false, true),
            (Player.CurBall.ballType, Player.AddBallNum, Player.AddAimNum, Player.IsUnlimitSp, Player.IsGoldPass));
        StartAt(first.AddDays(30));
        Assert.False(Player.IsGoldPass);
        Assert.Empty(Faults);
    }

    /// <summary>The player has looked at the next season, and got what was left of this one.</summary>
    [Fact]
    public void AnEndThatWasNonePaysWhatWasReachedOnlyOnce()
    {
        // Play leaves 75 stars with 70 claimed on both rows. Lowering the claims to 50 and 30
        // leaves gifts open, so there is something to pay when the season seems to end.
        Play();
        (Player.AlreadyFreeRewardStarCount, Player.AlreadyClaimRewardStarCount) = (50, 30);
        Manager.SaveData();
        // The default stay gives the home screen time to pay by itself. One second leaves that to
        // the call of PayRest below, whose result can then be checked.
        StartAt(first.AddDays(40), stay: 1);
        Assert.NotEmpty(ClaimRewardControlA.PayRest());
        StartAt(first.AddHours(1));
        // The stars return to 75, but the claims come back as 70 and 70, not as the 50 and 30 that
        // were saved: what was paid on the wrong date counts as claimed, so the second PayRest
        // finds nothing.
        Assert.Equal((75, 70, 70), (Player.star, Player.AlreadyFreeRewardStarCount, Player.AlreadyClaimRewardStarCount));
        Assert.Empty(ClaimRewardControlA.PayRest());
    }

    /// <summary>The player looks at the last one again, in which he had got further, and gets what he had left in this one.</summary>
    [Theory]
    [InlineData("2027-01-05")]
    [InlineData("2027-01-05 2037-03-05")]
    public void ASeasonThatHasBegunGoesOn(string dates)
    {
        Play();
        StartAt(first.AddDays(32));
        // Far from the 75 stars of the season before, so that a mix-up of the two seasons shows in
        // the count.
        Player.star = 12;
        Manager.SaveData();
        // Called before the wrong dates and after them. It holds what makes up the season:
        // identity, end, stars and pass.
        static (int, int, string, int, bool) Season() =>
            (Player.GoldPassId, Player.GoldPassIndex, Date(Player.GoldPassTime), Player.star, Player.IsGoldPass);
        var season = Season();
        // 5 January lies in the season that Play began, which day 32 has left behind. The second
        // case then goes on to a date ten years ahead. The short stay again leaves the payment to
        // the test.
        foreach (var date in dates.Split(' '))
            StartAt(DateTime.Parse(date), stay: 1);
        Assert.NotEmpty(ClaimRewardControlA.PayRest());
        StartAt(first.AddDays(32).AddHours(1));
        Assert.Equal(season, Season());
        // The season goes on with its 12 stars, yet what they had earned was paid on the wrong
        // date and must not be owed again.
        Assert.Empty(ClaimRewardControlA.RestOf(Player));
    }

    /// <summary>The clock had been ahead for a moment, and had shown the season after the next one.</summary>
    [Fact]
    public void ASeasonGoesOnWhenADateComesThatWasSeen()
    {
        HasPlayed(60);
        StartAt(first);
        // Day 50 is only a glimpse. Afterwards days 35 and 51 come in earnest, and day 51 passes
        // the date that was seen.
        StartAt(first.AddDays(50));
        StartAt(first.AddHours(1));
        StartAt(first.AddDays(35));
        Player.star = 18;
        Manager.SaveData();
        var season = (Player.GoldPassIndex, Player.GoldPassId, 18);
        // The season found on day 35 must still be the running one here, with its 18 stars. Had
        // the glimpse of day 50 counted as a season of its own, index and id would differ.
        StartAt(first.AddDays(51));
        Assert.Equal(season, (Player.GoldPassIndex, Player.GoldPassId, Player.star));
    }

    /// <summary>An empty battery makes each start the same; other clocks go on from where they went wrong.</summary>
    [Theory]
    [InlineData("2015-01-01", 0)]
    [InlineData("2026-11-25", 40)]
    [InlineData("2027-01-26", 40)]
    [InlineData("2027-12-26", 40)]
    public void ManyStartsOnAWrongDateTakeNoMoreThanOne(string date, int minutesApart)
    {
        Play();
        var before = All();
        // With 0 minutes apart, all twelve starts show 10:00 of the same day. With 40 they show
        // 10:00, 10:40 and so on up to 17:20.
        for (var start = 0; start < 12; start++)
        {
            StartAt(DateTime.Parse(date).AddHours(10).AddMinutes(start * minutesApart));
            // The clock runs on by 20 to 31 minutes within the visit. With starts 40 minutes apart
            // it therefore moves only forwards, while with 0 each new start leaps back to 10:00.
            Host.Jump += TimeSpan.FromMinutes(20 + start);
            Host.Step();
        }
        // Twelve hours after first the shortest gift of Play, two days long, is still running, so
        // the snapshot must match in full.
        StartAt(first.AddHours(12));
        Assert.Equal(before, All());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void AClockThatLeapsAboutTakesNothing(int seed)
    {
        Play();
        // A race is not part of Play or of All, so it is begun here and compared on its own at the
        // end.
        RaceRankStartControl.Start();
        Settings.RaceStar = 5;
        var (before, race) = (All(), Date(Settings.RaceEndTime));
        // The seed is the test's argument, so a failing sequence of dates can be repeated exactly.
        var random = new Random(seed);
        // Mixes four kinds of leaps: always the same early date, far away, within a month, and
        // within three days. In the second, random.Next(2) * 2 - 1 gives -1 or 1, so the 30 to
        // 3999 days go back or ahead.
        for (var start = 0; start < 12; start++)
            StartAt(random.Next(4) switch
            {
                0 => new DateTime(2015, 1, 1, 10, 0, 0),
                1 => first.AddDays(random.Next(30, 4000) * (random.Next(2) * 2 - 1)),
                2 => first.AddDays(random.Next(-30, 30)),
                _ => first.AddHours(random.Next(-72, 72)),
            });
        StartAt(first.AddHours(0.5));
        Assert.Equal(before, All());
        Assert.Equal((5, race), (Settings.RaceStar, Date(Settings.RaceEndTime)));
    }

    /// <summary>Leaps of any length, also some that could be absences, and what is bought and won on the way; then back, maybe too early.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void WhateverDatesComeNothingBoughtOrWonIsLost(int seed)
    {
        var random = new Random(seed);
        Play();
        var (now, stars, hasBallToo) = (GameHelper.GetCurTimestamp(), Player.star, false);
        // The ends of the pass, the ball, the lives and the aim line, in a fixed order, so that
        // Zip can later pair each with its former value.
        double[] Ends() => [Player.GoldPassTime, Player.Owned(BallType.LavaBall).time, Player.UnlimitSpTime, Player.LimitAddAim!.time];
        var (ends, date) = (Ends(), first);
        // The number of visits is drawn once, from 2 to 8.
        for (var start = random.Next(2, 9); start > 0; start--)
        {
            // The last kind counts from the date before, not from first, so small steps of 1 to 19
            // days can add up and look like real absences.
            date = random.Next(4) switch
            {
                0 => first.AddDays(random.Next(-4000, 4000)),
                1 => first.AddHours(random.Next(-100, 100)),
                _ => date.AddDays(random.Next(1, 20)),
            };
            StartAt(date);
            // About one visit in three goes on to win stars and buy a ball; the others end here.
            if (random.Next(3) > 0)
                continue;
            // The assignment yields the new count, and stars keeps the highest one. A season that
            // starts from 0 on a wrong date reaches 4, which leaves the 75 standing, while the
            // season of Play would go to 79.
            stars = Math.Max(stars, Player.star += 4);
            PlayerInfoHelper.Instance.RewardData([ResId.TimedDoubleBall, 24 * 60], "test");
            hasBallToo = true;
            Manager.SaveData();
        }
        StartAt(first.AddMinutes(random.Next(-60, 60)));
        // How many seconds the return lies before the time at which the ends were read. A return
        // half an hour early gives about 1800; a late one gives 0.
        var early = Math.Max(0, now - GameHelper.GetCurTimestamp());
        // An end may come earlier by that time and one minute more. There is no upper limit, since
        // this test is about loss only.
        Assert.All(Ends().Zip(ends), end => Assert.InRange(end.First, end.Second - early - 60, double.MaxValue));
        Assert.Equal((true, stars, BallType.LavaBall, 200, MedalStage.Playing),
            (Player.IsGoldPass, Player.star, Player.CurBall.ballType, Settings.MedalScore, Settings.MedalRank));
        // The double ball from Play stands for at least 5 balls. If another one was bought on any
        // of the dates, at least 10 must be there.
        Assert.InRange(Player.AddBallNum, hasBallToo ? 10 : 5, 100);
    }

    /// <summary>Dates whose distances could be absences.</summary>
    [Theory]
    [InlineData("2027-01-14 2027-01-29")]
    [InlineData("2027-01-04 2027-01-12 2027-01-20 2027-01-28")]
    [InlineData("2026-12-31 2027-01-04")]
    public void SmallStepsAheadTakeNoTime(string dates) => OneWrongDateTakesNothingForGood(dates);

    /// <summary>Up to level 5 the stars count on in the next season, which pays nothing of the last one.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(60)]
    public void AGiftThatWasReachedCanStillBeTaken(int level)
    {
        HasPlayed(level);
        StartAt(first);
        Player.star = 14;
        Manager.SaveData();
        // The stay is short, so that the season seems to end without the home screen having had
        // its usual time to pay.
        StartAt(first.AddDays(41), stay: 1);
        StartAt(first.AddHours(1));
        // The 14 stars are back with nothing claimed. SeasonRest must be empty as well, or the
        // same gifts could be had once in the season and once more as its rest.
        Assert.Equal((14, 0, 0), (Player.star, Player.AlreadyFreeRewardStarCount, Player.SeasonRest.Count));
    }

    /// <summary>In older saves they have no numbers by which to tell them apart.</summary>
    [Fact]
    public void TwoGiftsOfBallsStayTwo()
    {
        HasPlayed(60);
        StartAt(first);
        PlayerInfoHelper.Instance.RewardData([ResId.TimedDoubleBall, 24 * 60, ResId.TimedDoubleBall, 24 * 60], "test");
        // Without numbers the two grants, given in one call and with the same length, have nothing
        // left to tell them apart.
        Player.AddBallLimitDatas.ForEach(static grant => grant.Number = 0);
        Manager.SaveData();
        StartAt(first.AddMinutes(-1));
        StartAt(first.AddDays(40));
        StartAt(first.AddMinutes(1));
        // Twice the count of one grant: taking the equal grants for one and the same would leave
        // half of it.
        Assert.Equal(2 * ConstantConfig.LIMIT_ADD_BALL_COUNT, Player.AddBallNum);
    }

    /// <summary>
    /// Days tell how far the wrong date lies from first, hours when the clock is right again. Here
    /// -0.05 is 72 minutes back and 0.1 is 2 hours 24 minutes ahead.
    /// </summary>
    [Theory]
    [InlineData(-30, 0.25)]
    [InlineData(-30, 5)]
    [InlineData(-0.05, 5)]
    [InlineData(0.1, 0.25)]
    [InlineData(400, 0.25)]
    public void WhatIsGivenOnAWrongDateIsAddedAndLastsNoLonger(double days, double hours)
    {
        HasPlayed(60);
        StartAt(first);
        // Ten hours of each, given once on the right date and once on the wrong one, which makes
        // 1200 minutes together.
        List<int> gifts = [ResId.EndlessPower, 600, ResId.AimLine, 600, ResId.Ball(BallType.LavaBall), 600];
        PlayerInfoHelper.Instance.RewardData(gifts, "test");
        StartAt(first.AddDays(days));
        PlayerInfoHelper.Instance.RewardData(gifts, "test");
        StartAt(first.AddHours(hours));
        // What is left and what has passed since first must add up to those 1200 minutes, give or
        // take one. Five hours after first, 900 are left and 300 have passed.
        foreach (var end in new[] { Player.UnlimitSpTime, Player.LimitAddAim!.time, Player.Owned(BallType.LavaBall).time })
            Assert.InRange((end - GameHelper.GetCurTimestamp()) / 60 + hours * 60, 1199, 1201);
    }

    [Fact]
    public void WhatBeginsAYearAgoGoesOn()
    {
        Play();
        StartAt(first.AddYears(-1));
        // A beginning that is stamped by the slow clock, a year before first.
        Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
        Settings.MedalScore += 7;
        Manager.SaveData();
        StartAt(first.AddHours(1));
        // The seven points won a year back are added to the 200 of Play. The beginning has to read
        // as first, the time at which the clock went wrong, instead of lying a year in the past.
        Assert.Equal((207, Date(GameHelper.ToTimestamp(first))), (Settings.MedalScore, Date(Settings.NoviceOpenTime)));
    }

    /// <summary>The result is seen on a wrong date, one for races or not.</summary>
    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(3, 0, true)]
    [InlineData(1, 1000, false)]
    [InlineData(3, 1000, false)]
    public void ARaceGoesOnUnlessItIsPaid(int days, int stars, bool goesOn)
    {
        var monday = first.AddDays(-5);
        HasPlayed(60);
        StartAt(monday);
        RaceRankStartControl.Start();
        Settings.RaceStar = stars;
        StartAt(monday.AddDays(days));
        var race = Box<RaceRankPanel>(UIKey.UI_RaceRank);
        // The button is there only when the race has something to pay, so the click depends on the
        // stars and on the day.
        if (race.btn_claim.IsActive)
            Click(race.btn_claim.Node);
        StartAt(monday.AddMinutes(15));
        // With 1000 stars the prize was taken on the wrong date, and the race must not come back
        // to be won twice. With 0 it is still open on Monday at 10:15.
        Assert.Equal(goesOn, Settings.RaceEndTime > GameHelper.GetCurTimestamp());
    }

    /// <summary>The next day was seen before, and the race begun still later.</summary>
    [Fact]
    public void AFinishedRaceKeepsItsStars()
    {
        var monday = first.AddDays(-5);
        HasPlayed(60);
        StartAt(monday);
        StartAt(monday.AddDays(1));
        StartAt(monday.AddDays(2));
        // Begun on the Wednesday, two days ahead of the right time. The stars are set only after
        // the return to Monday.
        RaceRankStartControl.Start();
        StartAt(monday.AddMinutes(15));
        Settings.RaceStar = 18;
        StartAt(monday.AddHours(2));
        // Tuesday comes for the second time: it was seen at 10:00 before the race began, and now
        // it is 11:00.
        StartAt(monday.AddDays(1).AddHours(1));
        Assert.Equal(18, Settings.RaceStar);
    }

    /// <summary>An earlier version of the game drops the sums and keeps the marks.</summary>
    [Fact]
    public void AGiftComesBackAlsoWithoutItsSum()
    {
        HasPlayed(60);
        StartAt(first);
        Manager.SetUnlimitSpTime(ConstValue.SecondsOfDay);
        StartAt(first.AddDays(40));
        // Drops the sums on the later date and saves that, so the return has to give back the day
        // of lives without them.
        Player.GivenTimes.Clear();
        Manager.SaveData();
        StartAt(first.AddMinutes(15));
        Assert.True(Player.IsUnlimitSp);
    }

    [Fact]
    public void ALostStreakStaysLost()
    {
        Play();
        Manager.SetEventData(E_EventSign.WinRepeatedly, score: 3);
        StartAt(first.AddMinutes(15));
        Assert.Equal(3, DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly)!.Score);
        Manager.SetEventData(E_EventSign.WinRepeatedly, score: 0);
        // The clock goes back 14 minutes, to before the loss. The 3 must not return with the
        // earlier time.
        StartAt(first.AddMinutes(1));
        Assert.Equal(0, DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly)!.Score);
        StartAt(first.AddDays(40));
        // The same after a leap far ahead: coming back restores the state after the loss, not the
        // streak before it.
        StartAt(first.AddMinutes(20));
        Assert.Equal(0, DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly)!.Score);
    }

    [Fact]
    public void AStreakGoesOnWhenTheClockReturnsSomeMinutesEarly()
    {
        HasPlayed(60);
        // An older visit, from before the streak, gives the later return a wrong state to fall
        // back on.
        StartAt(first.AddDays(-4));
        StartAt(first);
        Manager.SetEventData(E_EventSign.WinRepeatedly, score: 3);
        StartAt(first.AddDays(40));
        // Five minutes before the visit in which the streak was set. A clock is seldom set right
        // to the minute, and the streak must survive that.
        StartAt(first.AddMinutes(-5));
        Assert.Equal(3, DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly)!.Score);
    }

    /// <summary>The clock is set right while the game runs, or before it starts again. Gifts were taken meanwhile.</summary>
    [Theory]
    [InlineData("2015-01-01", false)]
    [InlineData("2015-01-01", true)]
    [InlineData("2026-12-25", true)]
    [InlineData("2026-12-27", false)]
    [InlineData("2026-12-27", true)]
    [InlineData("2027-12-26", false)]
    public void ALookAtAnotherDateChangesNothing(string date, bool isRunning)
    {
        Play();
        // Adds what a reward or a new day would change: diamonds, day, props and the time of the
        // daily bonus.
        string[] Everything() => [.. All(), $"{Player.Diamond} {Player.Day} {string.Join(" ", Player.PropNums)} {Player.DailyBonusTime}"];
        var before = Everything();
        // Three rounds, each returning 15 minutes later than the last, so that a small gain per
        // look would add up.
        for (var time = 1; time <= 3; time++)
        {
            // No deed is counted, so the reward, the claims and the save that follow all belong to
            // a look that has to leave no trace.
            StartAt(DateTime.Parse(date).AddHours(9), plays: false);
            PlayerInfoHelper.Instance.Reward([ResId.EndlessPower, 600, ConstantConfig.COIN_ID, 500], "test", RewardUIType.Normal);
            Player.AlreadyFreeRewardStarCount = 75;
            Manager.SaveData();
            var right = first.AddMinutes(15 * time);
            if (!isRunning)
                StartAt(right, stay: 0, plays: false);
            else
            {
                Host.Jump += right - Clock.UtcNow;
                Host.Step(2);
                // The reward box was opened on the wrong date. It must be gone with its reward,
                // and the home screen be back.
                Assert.Equal((UIKey.UI_Main, false), (UIManager.Ins.CurUI, UIManager.Ins.BoxIsOpened(UIKey.UI_Reward)));
            }
            Assert.Equal(before, Everything());
        }
        // That day comes like any other.
        StartAt(first.AddDays(2), plays: false);
        Assert.Equal((75, 70, 200), (Player.star, Player.AlreadyFreeRewardStarCount, Settings.MedalScore));
        Assert.Empty(Faults);
    }

    [Theory]
    [InlineData("price")]
    [InlineData("purchase")]
    [InlineData("prop")]
    [InlineData("battle")]
    public void WhatWasDoneOnAnotherDateStays(string deed)
    {
        HasPlayed(60);
        StartAt(first);
        // Gives the player something to pay with, for the case that spends 100.
        Manager.AddDiamond(500);
        // StartAt counts no deed here, so each of the cases below has to be what makes the visit
        // stay.
        StartAt(first.AddDays(9), plays: false);
        switch (deed)
        {
            case "price": Manager.Pay(100, "test"); break;
            case "purchase": SDKManager.Instance.PayMgr.Purchase(DataHelper.GetPurchaseVOsByType(IapProductType.SuperPack)[0].productId, "default"); break;
            case "prop": Manager.ChangeProp(EPropType.Hammer, -1); break;
            default:
                BattleEntry.Enter();
                Assert.True(Host.RunUntil(static () => BattleManager.Instance is { CurBattleState: BattleBase.BattleStates.Play }));
                break;
        }
        // A marker, set after the deed. It survives the return only if the progress made on the
        // other date is kept.
        Player.Gold = 7;
        Manager.SaveData();
        StartAt(first.AddMinutes(15));
        Assert.Equal(7, Player.Gold);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWinStaysAlsoWhenTheClockLeaptDuringTheBattle(bool isOneShot)
    {
        HasPlayed(60);
        StartAt(first);
        Player.PitsLevelNum = 1;
        var shot = UIManager.Ins.Control<OneShotControl>(UIKey.UI_OneShot);
        shot.Init();
        // Begun in both cases, as the final check reads the OneShot event in both.
        Assert.True(shot.Begin());
        if (isOneShot)
        {
            shot.Enter();
            LoadingControl.Go(LevelManager.BattleScene);
        }
        else
            SurvivalProgress.EnterBattle(1);
        Assert.True(Host.RunUntil(static () => BattleBase.Running is { CurBattleState: BattleBase.BattleStates.Init }));
        // The leap comes when the battle is already set up, so the win falls on a date nine days
        // ahead, and the clock is right again straight after it.
        Host.Jump += TimeSpan.FromDays(9);
        Host.Step(2);
        BattleBase.Running!.doWin();
        Host.Jump -= TimeSpan.FromDays(9);
        Host.Step(2);
        // The win has to count in its own mode alone: One Shot gives a score of 1 and leaves the
        // pit level at 1, the other battle raises the level to 2 and leaves the score at 0.
        Assert.Equal(isOneShot ? (1, 1) : (2, 0), (Player.PitsLevelNum, DataHelper.GetRunningEvent(E_EventSign.OneShot)!.Score));
    }

    /// <summary>It is set right a moment later, when the player has begun a level. Next day it passes the date that it had shown.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(8)]
    public void AClockThatIsFastAtEachStartTakesNothing(double hours)
    {
        HasPlayed(60);
        for (var day = 0; day < 5; day++)
        {
            // With 8 hours the program starts at 18:00 and the clock is then set to 10:00. The
            // next day's play passes 18:00 of the day before, a time that was already shown.
            StartAt(first.AddDays(day).AddHours(hours));
            // The race set below ends an hour after the right time, so it must be over at the next
            // start, a day later.
            Assert.True(Settings.RaceEndTime < GameHelper.GetCurTimestamp());
            Host.Jump -= TimeSpan.FromHours(hours);
            Host.Run(20);
            Manager.AddDiamond(100);
            Settings.RaceEndTime = GameHelper.GetCurTimestamp() + ConstValue.SecondsOfHour;
            Manager.SaveData();
        }
        StartAt(first.AddDays(5), plays: false);
        // Five days of 100 diamonds each. The upper limit would show a day that was counted twice
        // or more.
        Assert.InRange(Player.TotalDiamond, 500, 600);
    }

    [Fact]
    public void ARaceThatBeganOnASlowClockGoesOnWhenItIsSetRight()
    {
        HasPlayed(60);
        StartAt(first);
        // Forty minutes after first, but eight hours slow: the clock shows 2:40.
        StartAt(first.AddMinutes(40).AddHours(-8));
        RaceRankStartControl.Start();
        var left = Settings.RaceEndTime - GameHelper.GetCurTimestamp();
        Host.Jump += TimeSpan.FromHours(8);
        Host.Step(2);
        // The end has to move by the same eight hours as the clock, so the time left stays equal
        // within a minute.
        Assert.Equal(left, Settings.RaceEndTime - GameHelper.GetCurTimestamp(), 60.0);
    }

    /// <summary>However often the player looks at the game on a slow clock, and on a right one, and finds something there.</summary>
    [Fact]
    public void GiftsEndAlsoWithASlowClock()
    {
        HasPlayed(60);
        StartAt(first.AddDays(-1));
        StartAt(first);
        Manager.SetUnlimitSpTime(ConstValue.SecondsOfHour);
        // Twenty minutes at a time up to 380, and at each step first a look at the slow clock,
        // then at the right one.
        for (var minutes = 20; minutes < 400; minutes += 20)
        {
            foreach (var hours in (int[])[-8, 0])
            {
                StartAt(first.AddMinutes(minutes).AddHours(hours), plays: false);
                // Only the steps at 20 and 40 minutes give something, four times 30 minutes in
                // all. With the hour from before that is three hours at most, while more than six
                // go by.
                if (minutes < 50)
                    PlayerInfoHelper.Instance.RewardData([ResId.EndlessPower, 30], "test");
            }
        }
        Assert.False(Player.IsUnlimitSp);
    }

    [Fact]
    public void ASaveThatWasCopiedHereStays()
    {
        StartAt(first, stay: 0, plays: false);
        StartAt(first.AddHours(1), stay: 0, plays: false);
        Host.Step(2);
        Restart();
        // Changes the save between two runs, so that it carries another GUID, level 300 and a
        // SeenTime a day before first, which is older than what was seen here. The program must
        // accept it and not put its own progress in its place.
        var file = Path.Combine(Folder, "playerInfo.dat");
        var save = SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(file))!;
        (save.GUID, save.CurrentLevelNum, save.SeenTime) = ("another", 300, GameHelper.ToTimestamp(first.AddDays(-1)));
        File.WriteAllBytes(file, SaveWriter.Write(save));
        StartAt(first.AddHours(2), plays: false);
        Assert.Equal(300, Player.CurrentLevelNum);
    }

    /// <summary>Earlier versions of the game have counted nothing of what was done.</summary>
    [Fact]
    public void WhoHasOnlyLookedAtThisVersionKeepsWhatHeHad()
    {
        HasPlayed(60);
        StartAt(first, plays: false);
        Manager.SetUnlimitSpTime(ConstValue.SecondsOfDay);
        Manager.SaveData();
        // None of the starts counts a deed. Unlike what is given during a look at a wrong date,
        // the day of lives was given on the right one, and must be back after the return.
        StartAt(first.AddDays(40), plays: false);
        StartAt(first.AddMinutes(15), plays: false);
        Assert.True(Player.IsUnlimitSp);
    }

    /// <summary>The player has been on the home screen meanwhile, and closes the game.</summary>
    [Fact]
    public void ATimeServiceThatDoesNotAnswerTakesNothing()
    {
        Play();
        var before = All();
        // The server runs until the test ends, so the address stays reachable while the program
        // waits for the time.
        using var server = WebServer.Start(out var address);
        Host.Step();
        Restart();
        // Repeats by hand what StartAt does, because StartAt waits for SpCheckLock to open, and
        // here the lock stays closed. The program gets as far as the home screen on a date 40 days
        // ahead.
        Host.Jump += first.AddDays(40) - Clock.UtcNow;
        GameStart.Open(new ProgramSettings { TimeService = address });
        Assert.True(Host.RunUntil(static () => UIManager.Ins.CurUI == UIKey.UI_Main));
        Host.Run(5);
        Assert.True(Manager.SpCheckLock);
        StartAt(first.AddHours(1));
        Assert.Equal(before, All());
    }

    [Fact]
    public void ASeasonThatOnlyAWrongClockHasShownIsNotAnnounced()
    {
        Play();
        UIManager.Ins.CloseBoxes();
        UIManager.Ins.Show(UIKey.UI_Setting);
        // The two jumps cancel out: the clock is 40 days ahead for five seconds and then right
        // again, all within one run and with the settings open.
        foreach (var days in new[] { 40, -40 })
        {
            Host.Jump += TimeSpan.FromDays(days);
            Host.Run(5);
        }
        Assert.Equal(1, Player.GoldPassIndex);
        Assert.False(WasShown(UIKey.UI_NewGoldPass));
    }

    /// <summary>Each day of the week has its own. The clock is set right while the game runs, or before it starts again.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(30, false)]
    [InlineData(-4000, true)]
    public void TheDaysChallengeGoesOn(int days, bool isRunning)
    {
        HasPlayed(60);
        StartAt(first);
        var challenge = UIManager.Ins.Control<DailyActiveControl>(UIKey.UI_DailyActive);
        Player.DailyActiveFirstShowBoxed = true;
        // Two steps towards the challenge of this Saturday, valid until the coming midnight.
        Manager.AddDailyActiveTar(challenge.DailyActiveData!.dailyEventType, GameHelper.GetTomEarlyMorningTimeStamp(), 2, save: true);
        StartAt(first.AddDays(days));
        if (isRunning)
        {
            Host.Jump += first.AddMinutes(15) - Clock.UtcNow;
            Host.Run(1);
        }
        else
            StartAt(first.AddMinutes(15));
        // Fetched anew, as the control from above belongs to the run before if the program was
        // started again.
        challenge = UIManager.Ins.Control<DailyActiveControl>(UIKey.UI_DailyActive);
        Assert.Equal((first.DayOfWeek, 2, true), (challenge.DailyActiveData!.weekDay, challenge.Done, new DailyChallengeHome().IsDue()));
    }

    /// <summary>A clock that was ahead had shown the next week. When it comes, what was earned until then still waits.</summary>
    [Fact]
    public void GiftsWaitAlsoWhenADateComesThatWasSeen()
    {
        var wednesday = first.AddDays(4);
        HasPlayed(60);
        StartAt(wednesday);
        // Friday of the next week, 8 January, seen too early. What follows is earned after this
        // look but before that day comes.
        StartAt(wednesday.AddDays(9));
        StartAt(wednesday.AddMinutes(15));
        StartAt(wednesday.AddDays(1));
        Manager.SetEventData(E_EventSign.Cactus, enterTimes: 0, score: 5);
        StartAt(wednesday.AddDays(2));
        MedalRankOpenControl.Join();
        (Settings.MedalScore, Settings.GoldMedalScore, Settings.MedalRank) = (600, 600, MedalStage.Playing);
        Manager.SaveSettingDataToDisk();
        // The same Friday an hour later than it was seen. Both scores must still be there, though
        // their rounds ended in between.
        StartAt(wednesday.AddDays(9).AddHours(1));
        Assert.Equal((5, 600), (UIManager.Ins.Control<CactusBoxControl>(UIKey.UI_CactusBox).Score, Settings.MedalScore));
    }

    /// <summary>The next round was seen a week too early, and the prize of this one was taken since.</summary>
    [Fact]
    public void AMedalRoundThatWasSeenStillInvites()
    {
        HasPlayed(60);
        StartAt(first);
        // Shows the next round before the player has joined the present one.
        StartAt(first.AddDays(7));
        StartAt(first.AddMinutes(15));
        MedalRankOpenControl.Join();
        (Settings.MedalScore, Settings.MedalRank) = (200, MedalStage.Playing);
        StartAt(first.AddDays(3));
        // Closing the result ends this round three days after first, so that nothing is left of it
        // when the next one comes.
        UIManager.Ins.Control<MedalRankControl>(UIKey.UI_MedalRank).Close();
        StartAt(first.AddDays(7).AddHours(1));
        // The round that was seen early must still open, and start with no reward taken.
        Assert.Equal((MedalStage.Open, 0), (Settings.MedalRank, Settings.MedalGotRewardScore));
    }

    /// <summary>On the earlier date, another cactus was the next one.</summary>
    [Fact]
    public void GiftsWaitAlsoAfterADateBeforeThem()
    {
        var thursday = first.AddDays(5);
        HasPlayed(60);
        // 16 December is seen first. The later leap back to the 19th thus falls between two dates
        // that are known.
        StartAt(thursday.AddDays(-15));
        StartAt(thursday);
        Manager.SetEventData(E_EventSign.Cactus, enterTimes: 0, score: 5);
        StartAt(thursday.AddDays(1));
        StartAt(thursday.AddDays(-12));
        StartAt(thursday.AddDays(1).AddMinutes(15));
        Assert.True(UIManager.Ins.Control<CactusBoxControl>(UIKey.UI_CactusBox).OwesGift);
    }

    /// <summary>Each start shows the same early date first, and a round ends between two of them.</summary>
    [Fact]
    public void AnEmptyBatteryTakesNoMedals()
    {
        var battery = new DateTime(2015, 1, 1);
        HasPlayed(60);
        // The score is 200 in the first week and 201 in the second, so the result of one round
        // can't pass for that of the other.
        for (var week = 0; week < 2; week++)
        {
            StartAt(first.AddDays(7 * week));
            MedalRankOpenControl.Join();
            (Settings.MedalScore, Settings.MedalRank) = (200 + week, MedalStage.Playing);
            Manager.SaveSettingDataToDisk();
            StartAt(battery);
            // Three days later the round is over. Its result must still be owed, although the
            // early date was shown in between.
            StartAt(first.AddDays(7 * week + 3));
            var round = UIManager.Ins.Control<MedalRankControl>(UIKey.UI_MedalRank);
            Assert.Equal((200 + week, true), (Settings.MedalScore, round.OwesResult));
            round.Close();
            StartAt(battery);
        }
    }

    /// <summary>A month ahead and a month behind were seen before, and a month behind comes once more.</summary>
    [Fact]
    public void GiftsWaitAlsoWhenAWrongDateComesTwice()
    {
        var thursday = first.AddDays(5);
        HasPlayed(60);
        // The Wednesday before comes last but one, so the right time is reached only after leaps
        // of a month in both directions.
        foreach (var days in new[] { -2, 30, -30, -1, 0 })
            StartAt(thursday.AddDays(days));
        Manager.SetEventData(E_EventSign.Cactus, enterTimes: 0, score: 5);
        // Three days after the early date that was already seen. The cactus score is set by then,
        // and must still be owed on the Friday.
        StartAt(thursday.AddDays(-27));
        StartAt(thursday.AddDays(1));
        Assert.True(UIManager.Ins.Control<CactusBoxControl>(UIKey.UI_CactusBox).OwesGift);
    }

    /// <summary>The day after was seen before.</summary>
    [Fact]
    public void ACompleteChallengeIsPaidAlsoWhenADateComesThatWasSeen()
    {
        HasPlayed(60);
        StartAt(first);
        StartAt(first.AddDays(1));
        StartAt(first.AddMinutes(15));
        Player.DailyActiveFirstShowBoxed = true;
        var challenge = DataHelper.GetDailyEventsVO((int)first.DayOfWeek)!;
        // Counts the full goal at once, so the challenge is complete but not yet paid.
        Manager.AddDailyActiveTar(challenge.dailyEventType, GameHelper.GetTomEarlyMorningTimeStamp(), challenge.goalNum, save: true);
        var diamonds = Player.Diamond;
        StartAt(first.AddDays(1).AddHours(1), stay: 8);
        // The reward may have been paid already or may still wait in OwedChallenges. Either way
        // the sum is exactly one reward: paid and nothing owed, or nothing paid and one owed.
        Assert.Equal(challenge.rewardInfo[1], Player.Diamond - diamonds + Player.OwedChallenges.Count * challenge.rewardInfo[1]);
    }

    /// <summary>Before the wrong date came, or on it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AChallengeThatWasPaidIsOver(bool wasTaken)
    {
        HasPlayed(60);
        StartAt(first);
        Player.DailyActiveFirstShowBoxed = true;
        var (challenge, midnight) = (DataHelper.GetDailyEventsVO((int)first.DayOfWeek)!, GameHelper.GetTomEarlyMorningTimeStamp());
        Manager.AddDailyActiveTar(challenge.dailyEventType, midnight, challenge.goalNum, save: true);
        // Marks the reward as taken on the right date. In the other case the visit one day ahead
        // is left to pay it.
        if (wasTaken)
            Manager.SetDailyActiveTime(midnight, true);
        StartAt(first.AddDays(1));
        StartAt(first.AddMinutes(15));
        Assert.False(new DailyChallengeHome().IsDue());
    }

    [Theory]
    [InlineData("2036-12-26")]
    [InlineData("2036-12-26 2015-01-01")]
    public void TheClubPaysEachWeek(string dates)
    {
        HasPlayed(60);
        StartAt(first);
        SDKManager.Instance.PayMgr.Purchase(ConstValue.Week_Product_ID_a, "default");
        foreach (var date in dates.Split(' '))
            StartAt(DateTime.Parse(date), stay: 8);
        StartAt(first.AddMinutes(15));
        // Diamonds are read anew before each week, so every payment is checked by itself. A
        // payment brought forward by the date ten years ahead would be missing here.
        for (var week = 1; week < 4; week++)
        {
            var diamonds = Player.Diamond;
            StartAt(first.AddDays(7 * week).AddHours(1), stay: 8);
            Assert.Equal(2500, Player.Diamond - diamonds);
        }
    }

    /// <summary>
    /// The same day in the years before and after, a later day of the same autumn, and an early
    /// date that comes once or twice.
    /// </summary>
    [Theory]
    [InlineData("2015-01-01")]
    [InlineData("2026-11-02")]
    [InlineData("2027-11-20")]
    [InlineData("2028-11-02")]
    [InlineData("2015-01-01 2015-01-01")]
    public void PumpkinsStay(string dates)
    {
        var autumn = new DateTime(2027, 11, 2, 10, 0, 0);
        HasPlayed(60);
        StartAt(autumn);
        new HalloweenHome().Welcome();
        (Settings.halloweenPlayerData!.tokenCount, Settings.halloweenPlayerData.rewardGotRecord) = (12, 1);
        var end = Settings.halloweenPlayerData.endTime;
        Manager.SaveSettingDataToDisk();
        foreach (var date in dates.Split(' '))
            StartAt(DateTime.Parse(date));
        StartAt(autumn.AddMinutes(15));
        // Read again after the starts, so that the check is on the collection now in use. The end
        // must be the very one from before.
        var collection = Settings.halloweenPlayerData!;
        Assert.Equal((HalloweenStageEnum.On, 12, end), (collection.eventStage, collection.tokenCount, collection.endTime));
    }

    [Fact]
    public void HalloweenComesAlsoAfterThatOfAnotherYear()
    {
        var autumn = new DateTime(2028, 11, 1, 10, 0, 0);
        HasPlayed(60);
        // Four days before, ten years ahead, ten years back, then the real day. Welcome is called
        // at each, so a collection from a wrong year may stand in the way of the real one.
        foreach (var date in new[] { autumn.AddDays(-4), autumn.AddYears(10), autumn.AddYears(-10), autumn })
        {
            StartAt(date);
            new HalloweenHome().Welcome();
        }
        Assert.True(DataHelper.IsHalloweenEventOn());
    }

    /// <summary>Two later dates were seen before it began.</summary>
    [Fact]
    public void PumpkinsStayWhenADateComesThatWasSeen()
    {
        var autumn = new DateTime(2027, 10, 30, 10, 0, 0);
        HasPlayed(60);
        StartAt(autumn);
        // 2 November 2027, then 1 November 2037, then back to 31 October 2027, where the pumpkins
        // are collected.
        foreach (var date in new[] { autumn.AddDays(3), autumn.AddYears(10).AddDays(2), autumn.AddDays(1) })
        {
            StartAt(date);
            new HalloweenHome().Welcome();
        }
        Settings.halloweenPlayerData!.tokenCount = 12;
        Manager.SaveSettingDataToDisk();
        // 3 November, one day past the date that was seen early. The collection must go on with
        // its 12 pumpkins.
        StartAt(autumn.AddDays(4));
        Assert.Equal((HalloweenStageEnum.On, 12), (Settings.halloweenPlayerData.eventStage, Settings.halloweenPlayerData.tokenCount));
    }

    /// <summary>Also to who began on a wrong date.</summary>
    [Fact]
    public void TheRightDateBringsANewDayEachDay()
    {
        // With both times at 0 the save knows no earlier date, so the wrong year is the first one
        // it meets.
        HasPlayed(60, () => (Player.firstLoginTimeSpan, Player.SeenTime) = (0, 0));
        for (var day = 0; day < 10; day++)
            StartAt(first.AddYears(1).AddDays(day));
        // Ten days were counted a year ahead. On the right dates the day must still change at each
        // start, instead of waiting until that year is reached.
        for (var day = 0; day < 3; day++)
        {
            StartAt(first.AddDays(day));
            Assert.Equal(GameHelper.GetTodayYMD(), Player.Day);
        }
    }

    /// <summary>With an empty battery, say. Then the clock is set, at once or after a while.</summary>
    [Theory]
    [InlineData("2015-01-01", 0, 1000)]
    [InlineData("2015-01-01", 20, 1000)]
    [InlineData("2027-12-26", 20, 2500)]
    public void AWrongDateThatComesWithEachStartPaysTheClubsGoodsOnce(string date, int minutes, int most)
    {
        HasPlayed(60);
        StartAt(first);
        SDKManager.Instance.PayMgr.Purchase(ConstValue.Week_Product_ID_a, "default");
        var diamonds = Player.Diamond;
        for (var start = 1; start < 6; start++)
        {
            StartAt(DateTime.Parse(date), stay: 8);
            // The time passes minute by minute within the run, as it does while someone plays, and
            // not as one leap.
            for (var minute = 0; minute < minutes; minute++)
            {
                Host.Jump += TimeSpan.FromMinutes(1);
                Host.Step();
            }
            StartAt(first.AddMinutes(start * 40), stay: 8);
        }
        // On the right clock only 200 minutes have gone by after five rounds. If each wrong start
        // paid anew, the gain would be a multiple of the limit.
        Assert.InRange(Player.Diamond - diamonds, 0, most);
    }

    /// <summary>Two systems on one computer that take its clock for different zones.</summary>
    [Fact]
    public void AClockThatIsSetBackEveryDayCostsNothing()
    {
        Play();
        // Only the season line is compared, for after ten days the gifts of Play have run out by
        // right.
        var before = All()[0];
        for (var day = 0; day < 10; day++)
        {
            StartAt(first.AddDays(day).AddHours(1));
            // From 11:00 back to 3:30 of the same day, ten days in a row. A small shift at each
            // return would add up in the end of the season.
            StartAt(first.AddDays(day).AddHours(1.5 - 8));
        }
        StartAt(first.AddDays(10));
        Assert.Equal(before, All()[0]);
    }

    /// <summary>Its calendar counted from a day in April 2021.</summary>
    [Fact]
    public void AnOlderSaveMovesToTheRealDate()
    {
        const int weeks = 300;
        // 299 weeks are 2093 days, so the save begins on 3 April 2021, a Saturday like first.
        // Whole weeks keep every weekday in place.
        var distance = TimeSpan.FromDays((weeks - 1) * 7);
        HasPlayed(60);
        StartAt(first - distance);
        Manager.SetUnlimitSpTime(3 * ConstValue.SecondsOfDay);
        PlayerInfoHelper.Instance.RewardData([ResId.Ball(BallType.LavaBall), 24 * 60, ResId.AimLine, 30], "test");
        Player.AdReviveData.num = 1;
        Player.CalendarWeeks = Settings.CalendarWeeks = weeks;
        Manager.SaveData();
        Manager.SaveSettingDataToDisk();
        var (season, time) = (Player.GoldPassId, GameHelper.GetCurTimestamp());
        // Reads the variable time at each call. It is set to the real date further down, so the
        // same function measures the distances on both calendars.
        double[] Left() =>
        [
            Player.GoldPassTime - time, Player.UnlimitSpTime - time, Player.MyBalls.Max(static ball => ball.time) - time,
            .. Player.EventDatas.Select(window => window.EndTime - time), Settings.MedalRankStartTime - time,
        ];
        var left = Left();

        // The second start, a minute later, proves that the save is moved once and not again.
        for (var start = 0; start < 2; start++)
        {
            StartAt(first.AddMinutes(start));
            time = GameHelper.ToTimestamp(first);
            // Ten seconds are allowed, as the first reading was taken after the stay of StartAt,
            // about five seconds past the full hour.
            Assert.Equal(left, Left(), (a, b) => Math.Abs(a - b) < 10);
            Assert.Equal((season, 1, 20261226), (Player.GoldPassId, Player.AdReviveData.num, Settings.LastSignInTime));
        }
    }
}
