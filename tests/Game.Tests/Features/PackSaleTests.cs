using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class PackSaleTests : HomeTest
{
    static readonly string[] packs = [UIKey.UI_NoviceBox, UIKey.UI_WeekPack, UIKey.UI_HalloWeenPackBox];

    int paid;

    /// <summary>From Monday, 25 October 2021, at noon. Week packs begin on Fridays and change every three days.</summary>
    [Fact]
    public void InAFortnightEachPackComesInItsTimeAndIsSoldOnce()
    {
        Player.Diamond = 0;
        Manager.SaveData();
        var offered = new List<string>();
        for (var day = 0; day < 14; day++)
        {
            ComeBack(new DateTime(2021, 10, 25, 12, 0, 0).AddDays(day));
            if (day == 0)
            {
                Player.CurrentLevelNum = GameSetting.mWeekPackUnlockLevel;
                Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
                Manager.SaveData();
                Manager.SaveSettingDataToDisk();
            }
            foreach (var pack in OnSale())
                offered.Add($"{day}:{pack}");
            // The starter pack is left for a day, the others are bought when they are first seen.
            foreach (var pack in OnSale().Where(pack => day > 0 || pack != UIKey.UI_NoviceBox).ToList())
                BuyPack(pack);
        }

        Assert.Equal(
        [
            $"0:{UIKey.UI_NoviceBox}", $"1:{UIKey.UI_NoviceBox}",
            // The sale of the starter pack has opened the first window of the week pack.
            $"2:{UIKey.UI_WeekPack}", $"3:{UIKey.UI_WeekPack}", $"6:{UIKey.UI_WeekPack}",
            $"6:{UIKey.UI_HalloWeenPackBox}", $"9:{UIKey.UI_WeekPack}", $"12:{UIKey.UI_WeekPack}",
        ], offered);
    }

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
        Assert.DoesNotContain(pack, OnSale());
        World.Find<RewardPanel>()!.Hide(true);
    }

    /// <summary>The last run was torn away, without a farewell: what it had not written by then is lost.</summary>
    void ComeBack(DateTime day)
    {
        SaveFile.Finish();
        var saved = Directory.GetFiles(Folder).ToDictionary(static file => file, File.ReadAllBytes);
        Restart(day - Clock.UtcNow);
        SaveFile.Finish();
        foreach (var (file, content) in saved)
            File.WriteAllBytes(file, content);
        StartScreens();
        StartServices();
        Assert.Equal(paid, Player.Diamond);
    }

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
        (Settings.NoviceOpenTime, Settings.AutoShowWeekPack, Player.DailyActiveTime) = (GameHelper.GetCurTimestamp(), true, double.MaxValue);
        Player.SetPigBankLv(1);
        Player.CurSurvivalLevelNum = 1;
        Visit(GameSetting.mWeekPackUnlockLevel);
        Host.Run(1);
        Click(World.Find<NoviceBoxPanel>()!.btn_buy);
        Host.Run(3);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_WeekPack));

        while (World.Find<RewardPanel>() is { } reward)
        {
            reward.OnClickClose();
            Host.Run(0.1f);
        }
        Host.Run(5);
        Assert.False(UIManager.Ins.HasBox);
        Host.Run(3);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_WeekPack));
    }
}
