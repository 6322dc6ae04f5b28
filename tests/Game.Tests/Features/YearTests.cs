/*
 * Walks through two years, one noon at a time, and notes on which days the season pass, the winter
 * balls, Halloween and its pack are on. Each day calls the same checks that start or end these
 * events, in a fixed order, and the lists are compared with the expected dates at the end. State
 * carries over from day to day, so the days can't be checked singly.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class YearTests : HomeTest
{
    /// <summary>Day by day, in years that the tables have never heard of, one of them with a 29 February.</summary>
    [Fact]
    public void EverySeasonComesInItsTimeEachYear()
    {
        GameHelper.HaveReceiveTimeResult = true;
        Player.CurrentLevelNum = 60;
        var home = UIManager.Ins.Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);
        var begun = new List<(DateTime Day, int Season)>();
        var (santa, snowman, halloween, pack) = (new List<DateTime>(), new List<DateTime>(), new List<DateTime>(), new List<DateTime>());
        for (var day = new DateTime(2026, 12, 25); day < new DateTime(2028, 12, 25); day = day.AddDays(1))
        {
            // Adds what is missing to noon of that day, so time that has already passed on the
            // clock doesn't pile up.
            Host.Jump += day.AddHours(12) - GameHelper.GetNowLocalDateTime();
            var last = Player.GoldPassIndex;
            home.CheckGoldPass();
            Assert.True(Player.GoldPassTime >= GameHelper.GetCurTimestamp());
            // The index rises with each new pass, which marks the day on which one began.
            if (Player.GoldPassIndex > last)
                begun.Add((day, Player.GoldPassId));
            if (DataHelper.IsValidBall(ResId.Ball(BallType.SantaBall)))
                santa.Add(day);
            if (DataHelper.IsValidBall(ResId.Ball(BallType.SnowmanBall)))
                snowman.Add(day);
            DataHelper.EndHalloweenWhenOver();
            if (DataHelper.CheckEventCanOpen_HalloWeenCollection())
                new HalloweenHome().Welcome();
            if (DataHelper.IsHalloweenEventOn())
                halloween.Add(day);
            if (DataCenter.Ins.halloweenPackDataMgr.IsValid())
            {
                pack.Add(day);
                // Reports the pack as bought on its first day, which must end the offer: one day
                // in the list each year, against seven for Halloween itself.
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PurchaseSuccess,
                    new TEventArgs<string>(DataCenter.Ins.halloweenPackDataMgr.Product!.productId));
            }
        }

        // Each is that of the month in which it begins: Christmas has number 2, November 13. Some winter ones last two days longer.
        Assert.All(begun.Where(static season => season.Day.Day > 2), static season => Assert.Equal(season.Day.Month % 12 + 2, season.Season));
        foreach (var year in new[] { 2026, 2027, 2028 })
            Assert.Equal(2, begun.Last(season => season.Day <= new DateTime(year, 12, 25)).Season);
        // The walk cuts the first and the last winter short: it begins on 25 December 2026 and
        // stops after 24 December 2028, hence 24 days there and 30 in 2027.
        Assert.Equal([.. Days(2026, 12, 25, 6), .. Days(2027, 12, 1, 30), .. Days(2028, 12, 1, 24)], santa);
        Assert.Equal([.. Days(2026, 12, 25, 2), .. Days(2027, 12, 21, 6), .. Days(2028, 12, 21, 4)], snowman);
        Assert.Equal([.. Days(2027, 10, 31, 7), .. Days(2028, 10, 31, 7)], halloween);
        Assert.Equal([.. Days(2027, 10, 31, 1), .. Days(2028, 10, 31, 1)], pack);
    }

    /// <summary>
    /// Crosses the end of a month by itself: seven days from 31 October end on 6 November.
    /// </summary>
    static IEnumerable<DateTime> Days(int year, int month, int day, int count) =>
        Enumerable.Range(0, count).Select(later => new DateTime(year, month, day).AddDays(later));
}
