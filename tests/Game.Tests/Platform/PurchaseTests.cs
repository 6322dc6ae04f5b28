/*
 * Plays the store's side of purchases on a fake Android phone and checks what the player gets.
 * Answer sends the message that the phone would send, the payment code grants the goods, and the
 * calls recorded by the phone show whether the order was consumed. An order is consumed only when
 * its goods are granted and saved, and a repeated one is consumed without a second grant. Each
 * diamonds order is worth 1000, so TotalDiamond counts the grants.
 */
namespace BrickVolley.Tests.Platform;

public class PurchaseTests : PlatformTest
{
    const string diamonds = "com.tarnwick.arcade_diamond1";
    const string reviveCard = "com.tarnwick.arcade_movetoken";
    const string weekly = "com.tarnwick.subs_auto_sub_weekly";
    const string monthly = "com.tarnwick.subs_auto_sub_monthly";
    const string token = "secretToken.AO-J1Oy";

    /// <summary>
    /// Beside the one complete row there is a null, a row without a product, a price that is a
    /// number and a second row for the same product without an amount. The tests expect "1,99 $"
    /// and 1.99 USD, so none of these may stop the reading or replace the good row.
    /// </summary>
    static readonly string prices =
        $$"""{"localConfig":[null,{"price":"$1"},{"productId":"odd","price":1},{"productId":"{{diamonds}}","type":"inapp","price":"1,99 $","price_amount_micros":1990000,"price_currency_code":"USD"},{"productId":"{{diamonds}}","price":"US$9","price_currency_code":"USD"}]}""";

    /// <summary>
    /// Start empties the recorded calls, events and log lines, so the counts in the tests begin at
    /// zero.
    /// </summary>
    public PurchaseTests() => Start(PlatformSet.Android);

    static string OrderText(string id, string product = diamonds) =>
        $$"""{"orderId":"{{id}}","packageName":"com.tarnwick.arcade","productId":"{{product}}","purchaseTime":1617278400000,"purchaseState":0,"developerPayload":"","purchaseToken":"{{token}}"}""";

    int Consumed => Phone.CallsOf("ConsumePurchase").Count();

    [Fact]
    public void APurchaseComesBackAsAnOrderAndIsGrantedOnce()
    {
        // The first name is the wanted one with a 0 added. The call below must carry 41, which
        // shows that the whole name is matched and not just its beginning.
        new ProgramSettings { StoreNumbers = $"{diamonds}0=40 {diamonds}=41" }.Apply();
        Sdk.PayMgr.GetPurchaseVOByProdcutID(diamonds)!.shopItemId = new PurchaseConfig().list.Find(static row => row.productId == diamonds)!.shopItemId;
        Sdk.PayMgr.Purchase(diamonds, "default");
        // The first purchase has no answer yet, so this one doesn't reach the phone.
        Sdk.PayMgr.Purchase(diamonds, "default");
        Assert.Equal(["PayBridge.PayForProduct(41|default)"], Phone.CallsOf("PayForProduct"));
        Answer("OnGoogleLocalConfigCallback", prices);

        // Both messages report the same order and give one grant; GPA.2 is a new order and gives
        // the second, which makes 2000.
        Answer("PaySuc", OrderText("GPA.1"));
        Answer("PaySuccessCall", OrderText("GPA.1"));
        Answer("PaySuc", OrderText("GPA.2"));

        Assert.Equal(2000, Player.TotalDiamond);
        Assert.Equal(2, Events.Count(heard => heard == OZKEvent.EventType.UI_PurchaseSuccess));
        Assert.Equal(2 * 1.99f, Player.TotalPay, 0.001f);
        Assert.True(Player.IsPayer);
        Assert.Equal(2, Phone.CallsOf("GetFireStoreDocument").Count());
        Assert.Equal(["AnalyticsBridge.SendPurchaseEvent(1.99|USD)", "AnalyticsBridge.SendPurchaseEvent(1.99|USD)"], Phone.CallsOf("SendPurchaseEvent"));
        // One attempt but two completions, as GPA.2 came without a purchase begun here. An attempt
        // has no order id yet, so its last value is empty.
        Assert.Equal(
            [$"g_iap: iap_try, {diamonds}, ", $"g_iap: iap_complete, {diamonds}, GPA.1", $"g_iap: iap_complete, {diamonds}, GPA.2"],
            Reported.Where(told => told.StartsWith("g_iap")));
        AssertTold("GPA.1", "GPA.2");
    }

    [Fact]
    public void OrdersThatComeWhileLoadingWaitForTheGame()
    {
        // While this flag is false, orders are put aside; once it is true, ProcessPurchaseCache
        // works them off.
        GlobalValue.gameLoading = false;
        Answer("PaySuc", OrderText("GPA.1"));
        Answer("PaySuc", OrderText("GPA.2", weekly));
        Answer("PaySuc", OrderText("GPA.1"));
        Assert.Equal(0, Player.TotalDiamond);
        Assert.Equal(0, Consumed);

        GlobalValue.gameLoading = true;
        Sdk.PayMgr.ProcessPurchaseCache();
        // The second pass must find nothing left to do.
        Sdk.PayMgr.ProcessPurchaseCache();
        Answer("PaySuc", OrderText("GPA.2", weekly));
        // GPA.1 waited twice but counts once for 1000; the weekly subscription adds 2500.
        Assert.Equal(1000 + 2500, Player.TotalDiamond);
        // Three orders from the queue and the later repeat of GPA.2: a duplicate is consumed too,
        // or the store would go on sending it.
        Assert.Equal(4, Consumed);
        Assert.DoesNotContain(OZKEvent.EventType.UI_PurchaseSuccess, Events);
        AssertTold("GPA.1", "GPA.2");
    }

    /// <summary>What isn't consumed comes again from the store, whole the next time.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("[1]")]
    [InlineData("""{"orderId":"GPA.1","productId":"com.tarnwick.arcade_diamond1","purchaseToken":"secretToken.AO-J1Oy","purchase""")]
    [InlineData("""{"orderId":"GPA.1","productId":"com.tarnwick.arcade_diamond1","purchaseToken":"secretToken.AO""")]
    [InlineData("""{"orderId":"GPA.1","purchaseTime":"soon","purchaseToken" : "secretToken.AO-J1Oy"}""")]
    [InlineData("""{\"orderId\":\"GPA.1\",\"purchaseToken\":\"secretToken.AO-J1Oy\"}""")]
    [InlineData("""{"orderId":"GPA.1","purch""")]
    public void ADamagedOrderIsNeitherGrantedNorConsumed(string text)
    {
        Answer("PaySuc", text);
        Assert.Equal(0, Player.TotalDiamond);
        Assert.Equal(0, Consumed);
        // The product is left empty in the report. The order id is still picked out of the raw
        // text wherever it can be found, even if the text is cut off behind it.
        Assert.StartsWith("g_iap: iap_order_err, , ", Assert.Single(Reported));
        if (text.Contains("GPA.1"))
            Assert.Contains("GPA.1", Reported.Single());
        AssertTold();

        // The same id arrives whole and is granted, so the damaged text must not have marked it as
        // done.
        Answer("PaySuc", OrderText("GPA.1"));
        Assert.Equal(1000, Player.TotalDiamond);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AnOrderWhoseGoodsCouldNotBeGrantedStaysWithTheStore()
    {
        var props = Player.PropNums;
        // Without the array the revive card can't be booked, which makes its grant fail.
        Player.PropNums = null!;
        Answer("PaySuc", OrderText("GPA.1", reviveCard));
        GlobalValue.gameLoading = false;
        Answer("PaySuc", OrderText("GPA.1", reviveCard));
        Answer("PaySuc", OrderText("GPA.2"));
        GlobalValue.gameLoading = true;
        // GPA.1 fails a second time, but GPA.2 behind it in the queue is still granted and is the
        // one order consumed. The two errors are the direct attempt and the queued one.
        Sdk.PayMgr.ProcessPurchaseCache();
        Assert.Equal(1000, Player.TotalDiamond);
        Assert.Equal(1, Consumed);
        Assert.Equal(2, Errors.Count);

        Player.PropNums = props;
        // Nothing has to be reset after the failures: the next delivery of the order grants the
        // card.
        Answer("PaySuc", OrderText("GPA.1", reviveCard));
        Assert.Equal((1000, 1), (Player.TotalDiamond, Player.PropNums[(int)EPropType.Resurrection]));
        AssertTold("GPA.1", "GPA.2");
    }

    [Fact]
    public void AnOrderWhoseGoodsDontReachTheDiskStaysWithTheStore()
    {
        SaveFile.Finish();
        var inTheWay = Path.Combine(Folder, "playerInfo.dat.new");
        // A folder with the name of the new save file keeps that file from being created, so
        // saving fails.
        Directory.CreateDirectory(inTheWay);
        Answer("PaySuc", OrderText("GPA.1"));
        Answer("PaySuc", OrderText("GPA.1"));
        // The goods are in memory once, although the order came twice, but it isn't consumed while
        // they are not on the disk.
        Assert.Equal((1000, 0), (Player.TotalDiamond, Consumed));

        // The program was killed: the store still has the order.
        Restart(PlatformSet.Android);
        // Nothing had been saved, so the grant is gone with the old run and the order has to count
        // as new.
        Assert.Equal(0, Player.TotalDiamond);
        Directory.Delete(inTheWay);
        Answer("PaySuc", OrderText("GPA.1"));
        Assert.Equal((1000, 2), (Player.TotalDiamond, Consumed));
    }

    /// <summary>
    /// An order with an empty id must be known again after the restart as well.
    /// </summary>
    [Theory]
    [InlineData("GPA.1")]
    [InlineData("")]
    public void AnOrderThatTheStoreRepeatsAfterARestartIsOnlyConsumed(string id)
    {
        Answer("PaySuc", OrderText(id));
        Restart(PlatformSet.Android);
        GlobalValue.gameLoading = false;
        Answer("PaySuc", OrderText(id));
        GlobalValue.gameLoading = true;
        Sdk.PayMgr.ProcessPurchaseCache();
        Answer("PaySuc", OrderText(id));
        Assert.Equal(1000, Player.TotalDiamond);
        // Restart emptied the recorded calls, so these are the queued repeat and the direct one of
        // the second run.
        Assert.Equal(2, Consumed);
        Restart(PlatformSet.Android);
        // The order is remembered across runs, yet the save must not contain the token as readable
        // text.
        Assert.DoesNotContain("secretToken", File.ReadAllText(Path.Combine(Folder, "playerInfo.dat")));
    }

    [Fact]
    public void AVoucherHasNoOrderIdButIsAPurchaseLikeAnyOther()
    {
        // With no order id the token tells orders apart: "voucher" twice is one grant and "other"
        // a second. The last two have neither, can't be recognised as repeats and count each,
        // which makes 4000.
        for (var i = 0; i < 2; i++)
            Answer("PaySuc", $$"""{"productId":"{{diamonds}}","purchaseToken":"voucher"}""");
        Answer("PaySuc", $$"""{"productId":"{{diamonds}}","purchaseToken":"other"}""");
        Answer("PaySuc", $$"""{"productId":"{{diamonds}}"}""");
        Answer("PaySuc", $$"""{"productId":"{{diamonds}}"}""");
        Assert.Equal(4000, Player.TotalDiamond);
    }

    [Fact]
    public void AnUnansweredPurchaseHoldsUpTheNextForAWhile()
    {
        Sdk.PayMgr.Purchase(diamonds, "default");
        // The wait ends between 4.9 and 5.1 seconds: the second attempt is dropped, the third goes
        // through.
        Host.Run(4.9f);
        Sdk.PayMgr.Purchase(diamonds, "default");
        Assert.Single(Phone.CallsOf("PayForProduct"));
        Host.Run(0.2f);
        Sdk.PayMgr.Purchase(diamonds, "default");
        Assert.Equal(2, Phone.CallsOf("PayForProduct").Count());

        Answer("PayCanceled", "");
        Assert.Equal(["shopFailPanel"], Shown);
        // A cancellation frees the way at once, without the wait.
        Sdk.PayMgr.Purchase(diamonds, "default");
        Assert.Equal(3, Phone.CallsOf("PayForProduct").Count());

        // Without prices the store may just not be ready.
        Answer("PayFailed", "no");
        Assert.Equal("loadingCommonPanel", Shown.Last());
        Answer("RetryRequestProductCallback");
        Assert.Equal(OZKEvent.EventType.Reinit_Pay_Sdk_Complete, Events[^1]);
        Answer("OnGoogleLocalConfigCallback", prices);
        // With prices known the same failure is final and shows the fail panel, so the reload was
        // requested just once, by the first failure.
        Answer("PayFailed", "no");
        Assert.Equal("shopFailPanel", Shown.Last());
        Assert.Single(Phone.CallsOf("RetryLoadAllPayConfig"));
    }

    [Fact]
    public void PricesAreTheStoresOwnOnceItTellsThem()
    {
        foreach (var nothing in new[] { "", """{"localConfig":}""", "{", "[]" })
            Answer("OnGoogleLocalConfigCallback", nothing);
        // Unreadable lists leave the game without prices, so this asks the store for them; until
        // then the built-in "$1.99" is shown.
        Sdk.PayMgr.CheckGoogleLocalData();
        Assert.Equal(["PayBridge.RequestGoogleLocalData()"], Phone.Calls);
        Assert.Equal("$1.99", DataHelper.GetPriceLocal(diamonds));

        Answer("OnGoogleLocalConfigCallback", prices);
        Sdk.PayMgr.CheckGoogleLocalData();
        Assert.Equal("1,99 $", DataHelper.GetPriceLocal(diamonds));
        // Once there are prices they aren't requested again; the owned products are asked for
        // instead.
        Assert.Equal(["PayBridge.RequestGoogleLocalData()", "PayBridge.GetOwnedProducts()"], Phone.Calls);
    }

    [Fact]
    public void TheStoreServiceGetsTheGamesOwnListWhenThePublisherHasNone()
    {
        Answer("OnMorvaneServerConfigFailCallback");
        // Only the first product and the end of the text are compared, so products in between can
        // change without touching this test.
        Assert.StartsWith(
            """PayBridge.SetExcelInfoToInitGooglePay({"inAppProductInfo":[{"name":"Super Pack","price":"14.99","payId":"com.tarnwick.arcade_superpack","consumable":"0","shopItemId":""},""",
            Assert.Single(Phone.Calls));
        Assert.EndsWith("""],"groupIndex":"ozk_google_play"})""", Phone.Calls[0]);
    }

    /// <summary>
    /// The number behind the order id counts the full periods since the purchase: 15 days hold two
    /// weeks, 27 days no full month, 31 days one. Diamonds are no subscription and have no period.
    /// </summary>
    [Theory]
    [InlineData(weekly, 15, SubscribeType.Week, "GPA.7_2")]
    [InlineData(monthly, 27, SubscribeType.Month, "GPA.7_0")]
    [InlineData(monthly, 31, SubscribeType.Month, "GPA.7_1")]
    [InlineData(diamonds, 31, SubscribeType.None, null)]
    public void ASubscriptionsPeriodsAreCountedFromItsPurchase(string product, int days, SubscribeType type, string? period)
    {
        // A text that isn't a list raises no event and leaves no subscription behind.
        Answer("OnQuerySubsProduct", "no list");
        Assert.DoesNotContain(OZKEvent.EventType.Data_subscribeInstant, Events);
        Assert.Null(Sdk.PayMgr.GetSubOrderId(product));

        // The store counts in milliseconds. The cast comes first so that the product is worked out
        // in long.
        var bought = ((long)GameHelper.GetCurTimestamp() - days * ConstValue.SecondsOfDay) * 1000;
        // The null and the row without a product are passed over, and the time and the renewal
        // flag are accepted as text.
        Answer("OnQuerySubsProduct", $$"""[null,{"purchaseTime":5},{"productId":"{{product}}","purchaseTime":"{{bought}}","autoRenewing":"true","orderId":"GPA.7"}]""");
        Assert.Equal(period, Sdk.PayMgr.GetSubOrderId(product));
        Assert.Equal(type, PlayerInfoHelper.Instance.GetSubType());
        Assert.True(Sdk.PayMgr.HasSubProduct(product));
        Assert.Contains(OZKEvent.EventType.Data_subscribeInstant, Events);
    }

    /// <summary>The log names the orders, but neither it nor analytics ever hold the token.</summary>
    void AssertTold(params string[] orders)
    {
        // With no orders given this passes at once, and only the check for the token remains.
        Assert.All(orders, order => Assert.Contains(Lines, line => line.Contains(order)));
        Assert.DoesNotContain(Lines.Concat(Phone.CallsOf("sendEventPoint")), line => line.Contains("secretToken"));
    }
}
