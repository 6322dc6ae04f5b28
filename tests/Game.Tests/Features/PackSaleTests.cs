/*
 * Checks that packs, daily videos, the daily bonus and the piggy bank are offered at the right
 * time and paid once. The long test lives through fourteen days with two visits each, in a time
 * zone two hours ahead of UTC. ComeBack starts each visit from the files as they were before the
 * restart, so only what the game had already written counts. Every step that earns diamonds adds
 * them to paid, and each ComeBack compares that sum with the player's diamonds, which shows a lost
 * or doubled payment at the next visit.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class PackSaleTests : HomeTest
{
    /// <summary>
    /// OnSale pairs these with its flags by position, so both have to keep the same order.
    /// </summary>
    static readonly string[] packs = [UIKey.UI_NoviceBox, UIKey.UI_WeekPack, UIKey.UI_HalloWeenPackBox];

    /// <summary>Its midnight isn't that of the world's time.</summary>
    static readonly TimeZoneInfo zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(2), null, null);

    /// <summary>
    /// The diamonds that the player should own by now, beginning at 0.
    /// </summary>
    int paid;

    static DailyShopDataMgr Today => DataCenter.Ins.dailyShopDataMgr;

    static bool BonusIsDue => new DailyBonusHome().IsDue();

    /// <summary>
    /// From Monday, 25 October 2021. The player comes just after each midnight and just before the next, and every visit is torn away.
    /// Week packs begin on Fridays.
    /// </summary>
    [Fact]
    public void AFortnightBringsEverythingInItsTimeAndOnce()
    {
        Player.Diamond = 0;
        // ComeBack goes by what is on the disk, so a change that isn't saved first would be gone
        // at the next visit.
        Manager.SaveData();
        var offered = new List<string>();
        for (var day = 0; day < 14; day++)
        {
            var midnight = new DateTime(2021, 10, 25).AddDays(day);
            ComeBack(midnight.AddMinutes(1));
            // Needs the first start, since the opening time has to come from the moved clock. Both
            // files are written at once, because the next visit drops whatever is unsaved.
            if (day == 0)
            {
                Player.CurrentLevelNum = GameSetting.mWeekPackUnlockLevel;
                Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
                Manager.SaveData();
                Manager.SaveSettingDataToDisk();
            }
            offered.AddRange(BuyPacks(day, "morning"));
            TakeVideos();
            TakeBonus();
            // Taken after the day's purchases and bonus but before the lent ball, which must leave
            // none of this changed.
            var (props, power, ball) = (Player.PropNums.ToList(), Player.UnlimitSpTime, Player.CurBall.ballType);
            PlayWithALentBall(ball);

            // One minute before the next midnight, so it is still the same day for the player and
            // nothing daily may be due again.
            ComeBack(midnight.AddDays(1).AddMinutes(-1));
            Assert.Equal(props, Player.PropNums);
            Assert.Equal(power, Player.UnlimitSpTime);
            Assert.Equal((0, false), (Today.GetLeft(Video), BonusIsDue));
            Assert.Equal(ball, Player.CurBall.ballType);
            offered.AddRange(BuyPacks(day, "evening"));
        }

        // Day 4 is Friday, 29 October. At 00:01 it is still Thursday 22:01 in UTC, so the week
        // pack is missing in the morning and there in the evening; day 11 repeats this a week
        // later. Day 6 is 31 October.
        Assert.Equal(
        [
            $"0 morning: {UIKey.UI_NoviceBox}", $"0 evening: {UIKey.UI_NoviceBox}", $"1 morning: {UIKey.UI_NoviceBox}",
            // The sale of the starter pack has opened the first window of the week pack. Its days begin two hours later than the player's.
            $"1 evening: {UIKey.UI_WeekPack}", $"4 evening: {UIKey.UI_WeekPack}",
            $"6 morning: {UIKey.UI_HalloWeenPackBox}", $"11 evening: {UIKey.UI_WeekPack}",
        ], offered);
        Assert.Empty(Errors);
    }

    /// <summary>The starter pack is left for a day, the others are bought when they are first seen.</summary>
    /// <returns>What was on sale, and when.</returns>
    List<string> BuyPacks(int day, string time)
    {
        var packs = OnSale().ToList();
        // Unsold on day 0, the starter pack is listed on three visits and bought at the third, on
        // the morning of day 1.
        foreach (var pack in packs.Where(pack => day > 0 || pack != UIKey.UI_NoviceBox))
            BuyPack(pack);
        return [.. packs.Select(pack => $"{day} {time}: {pack}")];
    }

    static DailyShopVO Video => DailyShopDataMgr.Today[1]!;

    /// <summary>One more than there are.</summary>
    void TakeVideos()
    {
        Assert.Equal(Video.limitNum, Today.GetLeft(Video));
        // The loop runs one time more than the limit allows, while paid grows by the limit only.
        // With a limit of 3 there would be four tries and three payments.
        for (var time = 0; time <= Video.limitNum; time++)
            Today.BuyDailyShop(Video.type, Video);
        paid += Video.limitNum * Video.resId[1];
    }

    void TakeBonus()
    {
        Assert.True(BonusIsDue);
        var box = Show<DailyBonusPanel>(UIKey.UI_DailyBonus);
        Host.Run(1.5f);
        Click(box.Boxes[1]);
        var bonus = UIManager.Ins.Control<DailyBonusControl>(UIKey.UI_DailyBonus);
        // The bonus may be something other than diamonds, which then adds nothing to the sum.
        paid += bonus.m_dailyRewardPropId == ResId.Diamond ? bonus.m_dailyRewardPropCount : 0;
        Host.Run(1);
        World.Find<RewardPanel>()!.Hide(true);
    }

    /// <summary>The level is played to its end with the ball that it began with.</summary>
    void PlayWithALentBall(BallType own)
    {
        PlayerInfoHelper.Instance.RewardData([ResId.Ball(BallType.LavaBall), 30], "test");
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.LavaBall));
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, 1);
        Scenes.Load(LevelManager.BattleScene);
        Assert.True(Host.RunUntil(() => BattleBase.Running?.CurBattleState == BattleBase.BattleStates.Play), string.Join("\n", Errors));
        // The ball is lent for 30, and 31 minutes pass in the middle of the level.
        Host.Jump += TimeSpan.FromMinutes(31);
        Host.Run(0.5f);
        // The running battle keeps the lent ball, while the player already has the old one back.
        Assert.Equal((BallType.LavaBall, own), (BattleManager.Instance.curBallType, Player.CurBall.ballType));
    }

    /// <summary>
    /// The three flags are read at the call and not when the result is walked through, so buying a
    /// pack in between doesn't change the result.
    /// </summary>
    static IEnumerable<string> OnSale()
    {
        var data = DataCenter.Ins;
        return packs.Zip([data.noviceDataMgr.Novicing(), data.weekPackDataMgr.WeekPacking(), data.halloweenPackDataMgr.IsValid()])
            .Where(static pack => pack.Second).Select(static pack => pack.First);
    }

    void BuyPack(string pack)
    {
        var box = Show<PackBox>(pack);
        Click(box.btn_buy);
        Host.Step(3);
        paid += pack == UIKey.UI_NoviceBox ? 1000 : pack == UIKey.UI_WeekPack ? 2000 : 5000;
        Assert.False(UIManager.Ins.BoxIsOpened(pack));
        // A pack that is bought goes off sale at once, even though its window still runs.
        Assert.DoesNotContain(pack, OnSale());
        World.Find<RewardPanel>()!.Hide(true);
    }

    /// <summary>The last run was torn away, without a farewell: what it had not written by then is lost.</summary>
    void ComeBack(DateTime localTime)
    {
        // Pending writes are finished before the copy is made, so the copy holds whole files.
        SaveFile.Finish();
        var saved = Directory.GetFiles(Folder).ToDictionary(static file => file, File.ReadAllBytes);
        // Restart takes a span, so the local time is turned into UTC and the present is taken off:
        // 25 October 00:01 here is 24 October 22:01 in UTC.
        Restart(localTime - zone.BaseUtcOffset - Clock.UtcNow);
        SaveFile.Finish();
        // Undoes what the restart itself has saved. This has to come after the second Finish, or a
        // late write could replace the restored files, and before the screens start.
        foreach (var (file, content) in saved)
            File.WriteAllBytes(file, content);
        StartScreens();
        Finish(EffectDataBase.LoadEffect());
        // The zone is set again for every run, before the services start.
        Clock.Zone = zone;
        StartServices();
        var clock = new SystemTimeChecker();
        World.Root.Add(new Node("Clock", clock));
        clock.StartCheckTime();
        Assert.Equal(paid, Player.Diamond);
    }

    /// <summary>
    /// An empty bank is for sale at level 1 but not at level 3, which is for sale when full. 4000
    /// fills half of it at level 2, and 15000 fills it at level 3.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, "popup_piggy_bank_no_coins_with_ball", "2.0", true)]
    [InlineData(2, 4000, 0.5f, "popup_piggy_bank_text_not-full", "2.4", true)]
    [InlineData(3, 15000, 1, "popup_piggy_bank_text_full", null, true)]
    [InlineData(3, 0, 0, "popup_piggy_bank_no_coins", "3.0", false)]
    public void ThePiggyBankShowsHowFullItIs(int level, int saved, float bar, string text, string? value, bool isForSale)
    {
        Player.SetPigBankLv(level);
        Player.PigBankDiamond = saved;

        var box = Show<PigBankPanelA>(UIKey.UI_PigBankA);

        Assert.Equal(bar, Math.Clamp(box.sld_diamond.Value, 0, 1));
        Assert.Equal(LanUtil.getValue(text), box.txt_info.Text);
        Assert.Equal(
            value is null ? LanUtil.getValue("popup_sale_best-value") : LanUtil.getValue("popup_sale_times-value", value),
            box.txt_discount.Text);
        Assert.Equal((isForSale, !isForSale), (box.btn_buy.Node.Active, box.obj_UnBuy.Active));
    }

    /// <summary>The next offer waits until the goods have flown into the counters.</summary>
    [Fact]
    public void NothingIsOfferedOverWhatWasJustBought()
    {
        (Settings.NoviceOpenTime, Settings.AutoShowWeekPack, Player.DailyActiveFirstShowBoxed) = (GameHelper.GetCurTimestamp(), true, false);
        Player.SetPigBankLv(1);
        Player.CurSurvivalLevelNum = 1;
        Visit(GameSetting.mWeekPackUnlockLevel);
        Host.Run(1);
        Click(World.Find<NoviceBoxPanel>()!.btn_buy);
        Host.Run(3);
        // The reward is still open after three seconds, and the next offer has to wait behind it.
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_WeekPack));

        // Closing one reward may bring up another, so this goes on until none is left.
        while (World.Find<RewardPanel>() is { } reward)
        {
            reward.OnClickClose();
            Host.Run(0.1f);
        }
        Host.Run(5);
        // Five seconds after the last reward the screen is still free; the week pack follows
        // within the next three.
        Assert.False(UIManager.Ins.HasBox);
        Host.Run(3);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_WeekPack));
    }
}
