/*
 * Runs purchases straight through PurchaseManager and checks what the player then owns. Diamonds
 * and piggy bank state are read from Player, while Received reads the list behind the reward box,
 * whose first entry is a resource id. Subscription payments are told apart by the order id.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class FulfilmentTests : HomeTest
{
    const string bank = "com.tarnwick.arcade_piggy_bank", weekly = "com.tarnwick.subs_auto_sub_weekly";

    static List<int>? Received => ((RewardControl)UIManager.Ins.GetUIControl(UIKey.UI_Reward)!).RewardList;

    [Theory]
    [InlineData(1, 1500, 2, 2000, 1500)]
    [InlineData(3, 0, 4, 10000, 0)]
    [InlineData(4, 700, 4, 700, 700)]
    public void APiggyBankPaysOutAndGrows(int level, int saved, int nextLevel, int nextSaved, int paid)
    {
        Player.SetPigBankLv(level);
        (Player.PigBankDiamond, Player.Diamond, Player.ShowFull.num) = (saved, 0, 1);

        PurchaseManager.Instance.ProcessPurchase(bank + level, "order");

        // A level 1 bank with 1500 saved pays 1500 and becomes level 2 with 2000; level 4 pays 700
        // and stays as it was.
        Assert.Equal((nextLevel, nextSaved, paid, 0), (Player.PigBankLv, Player.PigBankDiamond, Player.Diamond, Player.ShowFull.num));
        Assert.Equal(paid > 0 ? ResId.Diamond : null, Received?[0]);
    }

    [Fact]
    public void ASubscriptionPaysEachPeriodAndEachDayOnce()
    {
        Player.Diamond = 0;
        PurchaseManager.Instance.ProcessPurchase(weekly, "order");
        Assert.Equal(2500, Player.Diamond);

        // The purchase already paid this period's 2000 and the day's 500.
        PurchaseManager.Instance.GetSubReward("order_0");
        Assert.Equal(2500, Player.Diamond);

        Player.GotSubscribeReward = false;
        PurchaseManager.Instance.GetSubReward("order_0");
        Assert.Equal(3000, Player.Diamond);
        // A new order id pays 2000 although the day's 500 is taken.
        PurchaseManager.Instance.GetSubReward("order_1");
        Assert.Equal(5000, Player.Diamond);
    }

    [Fact]
    public void AnUnknownProductGrantsNothing()
    {
        PurchaseManager.Instance.ProcessPurchase("com.tarnwick.arcade_DIAMOND1", "order");
        Assert.Null(Received);
    }
}
