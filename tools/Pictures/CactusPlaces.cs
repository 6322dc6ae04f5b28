/*
 * Puts the cactus, daily challenge and winning streak boxes into chosen states for pictures. Show,
 * Day and Streak do the work: each calls Begin for a home screen with its boxes closed, writes the
 * event's data into the player and then opens the box. Most places only pass numbers to one of
 * them, while the filmed ones run such a place first and then click, add a point or move the
 * clock. Data must be written before the box is shown, and the clock is moved through
 * GameHelper.ServerTimeOffset.
 */
namespace BrickVolley.Pictures;

/// <summary>The cactus that grows, the daily challenge and the winning streak in all their states.</summary>
static class CactusPlaces
{
    /// <summary>
    /// Looked up on each use, so it follows the manager's current player.
    /// </summary>
    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static CactusBoxPanel Cactus => World.Find<CactusBoxPanel>()!;

    [Place]
    static IEnumerator<Wait> CactusBegins(Hand hand) => Show(hand, 0, 0);

    [Place]
    internal static IEnumerator<Wait> CactusOnTheWay(Hand hand) => Show(hand, 12, 3);

    /// <summary>
    /// Three gifts are taken at 15 points, so the fourth is waiting; CactusClaim starts from here.
    /// </summary>
    [Place]
    static IEnumerator<Wait> CactusGift(Hand hand) => Show(hand, 15, 3);

    [Place]
    static IEnumerator<Wait> CactusInBloom(Hand hand) => Show(hand, 27, 5);

    /// <summary>
    /// Negative hours put the end five hours before now, so the event has already run out.
    /// </summary>
    [Place]
    static IEnumerator<Wait> CactusOver(Hand hand) => Show(hand, 11, 2, hoursLeft: -5);

    /// <summary>Back from the win that reaches the fourth gift.</summary>
    [Place]
    static IEnumerator<Wait> CactusGrows(Hand hand)
    {
        yield return hand.Run(Show(hand, 14, 3));
        // The box closes at 14 points and opens again after AddPoint, so the film starts with the
        // growth from the old score to the new one.
        Cactus.Hide(true);
        yield return Wait.Seconds(0.3f);
        UIManager.Ins.Control<CactusBoxControl>(UIKey.UI_CactusBox).AddPoint();
        UIManager.Ins.Show(UIKey.UI_CactusBox);
        yield return hand.Film("grows", 24, 0.1f);
    }

    [Place]
    static IEnumerator<Wait> CactusClaim(Hand hand)
    {
        yield return hand.Run(CactusGift(hand));
        yield return hand.Click(Cactus.btn_Claim);
        yield return hand.Film("claim", 14, 0.3f);
    }

    static IEnumerator<Wait> Show(Hand hand, int score, int taken, int hoursLeft = 15)
    {
        yield return hand.Run(Begin(hand, 55));
        // Read after Begin, so the start lies 9 hours (32400 seconds) back and the end hoursLeft
        // ahead of the moment the box opens.
        var now = GameHelper.GetCurTimestamp();
        PlayerInfoManager.instance.SetEventData(E_EventSign.Cactus, now - 9 * 3600, score == 0 ? -1 : 0, score, now + hoursLeft * 3600, 0, taken);
        UIManager.Ins.Show(UIKey.UI_CactusBox);
        yield return Wait.Seconds(1.5f);
    }

    [Place]
    static IEnumerator<Wait> DailyMonday(Hand hand) => Day(hand, DayOfWeek.Monday, 4);

    [Place]
    static IEnumerator<Wait> DailyTuesday(Hand hand) => Day(hand, DayOfWeek.Tuesday, 0);

    [Place]
    static IEnumerator<Wait> DailyWednesday(Hand hand) => Day(hand, DayOfWeek.Wednesday, 124);

    [Place]
    static IEnumerator<Wait> DailyThursday(Hand hand) => Day(hand, DayOfWeek.Thursday, 2);

    [Place]
    static IEnumerator<Wait> DailyFriday(Hand hand) => Day(hand, DayOfWeek.Friday, 0);

    [Place]
    static IEnumerator<Wait> DailySaturday(Hand hand) => Day(hand, DayOfWeek.Saturday, 9);

    [Place]
    static IEnumerator<Wait> DailySunday(Hand hand) => Day(hand, DayOfWeek.Sunday, 1);

    [Place]
    static IEnumerator<Wait> DailyDone(Hand hand) => Day(hand, DayOfWeek.Wednesday, 230);

    /// <summary>
    /// Passes a wait of 0, so that filming starts while the box is still opening.
    /// </summary>
    [Place]
    static IEnumerator<Wait> DailyOpens(Hand hand)
    {
        yield return hand.Run(Day(hand, DayOfWeek.Wednesday, 124, 0));
        yield return hand.Film("opens", 16, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> DailyClaim(Hand hand)
    {
        yield return hand.Run(DailyDone(hand));
        // The panel is looked up only after DailyDone has shown it.
        yield return hand.Click(World.Find<DailyActivePanel>()!.btn_GetReward);
        yield return hand.Film("torn", 20, 0.12f);
    }

    /// <summary>Midnight comes while the player looks at the leaf.</summary>
    [Place]
    static IEnumerator<Wait> DailyTurns(Hand hand)
    {
        yield return hand.Run(DailyWednesday(hand));
        // Adds the seconds left until tomorrow's early morning: with 7200 to go the offset grows
        // by 7200, and the open box sees the day change.
        GameHelper.ServerTimeOffset += GameHelper.GetTomEarlyMorningTimeStamp() - GameHelper.GetCurTimestamp();
        yield return hand.Film("turns", 20, 0.08f);
    }

    static IEnumerator<Wait> Day(Hand hand, DayOfWeek day, int done, float wait = 1.5f)
    {
        yield return hand.Run(Begin(hand, 30));
        // Moves the clock forward to the wanted weekday, never back. From Friday (5) to Monday (1)
        // it is (1 - 5 + 7) % 7 = 3 days, or 259200 seconds; the same weekday gives 0.
        GameHelper.ServerTimeOffset += (day - GameHelper.GetNowLocalDateTime().DayOfWeek + 7) % 7 * 86400;
        var challenge = DataHelper.GetDailyEventsVO((int)day)!;
        // The time is taken after the shift, so the progress belongs to the shifted day and not to
        // the real one.
        Player.DailyActiveTarDatas[(int)challenge.dailyEventType] = new() { num = done, time = GameHelper.GetTomEarlyMorningTimeStamp() };
        UIManager.Ins.Show(UIKey.UI_DailyActive);
        yield return Wait.Seconds(wait);
    }

    [Place]
    static IEnumerator<Wait> StreakNone(Hand hand) => Streak(hand, 0);

    [Place]
    static IEnumerator<Wait> StreakOne(Hand hand) => Streak(hand, 1);

    [Place]
    static IEnumerator<Wait> StreakTwo(Hand hand) => Streak(hand, 2);

    [Place]
    static IEnumerator<Wait> StreakThree(Hand hand) => Streak(hand, 7);

    [Place]
    static IEnumerator<Wait> StreakOpens(Hand hand)
    {
        yield return hand.Run(Streak(hand, 3, 0));
        yield return hand.Film("rolls", 14, 0.1f);
    }

    static IEnumerator<Wait> Streak(Hand hand, int wins, float wait = 1.5f)
    {
        yield return hand.Run(Begin(hand, 55));
        // The wins go where the cactus passes its score; the other values are all -1.
        PlayerInfoManager.instance.SetEventData(E_EventSign.WinRepeatedly, -1, -1, wins, -1, -1, -1);
        UIManager.Ins.Show(UIKey.UI_RepeatedWin);
        yield return Wait.Seconds(wait);
    }

    /// <summary>The home screen without any box.</summary>
    internal static IEnumerator<Wait> Begin(Hand hand, int level)
    {
        yield return hand.Run(HomePlaces.Visit(hand, level, static player =>
            (player.CurPlayerInfo.DailyActiveFirstShowBoxed, player.CurPlayerInfo.CurSurvivalLevelNum) = (true, 1)));
        // Closes whatever the home screen has opened by itself, so that only the box shown next
        // lies over it.
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>())
            if (UIManager.Ins.BoxIsOpened(box.mUIKey))
                box.Hide(true);
    }
}
