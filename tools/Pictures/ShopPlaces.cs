/*
 * Opens the shop at a chosen depth and follows what a purchase does. The private Shop visits the
 * home screen, adds diamonds, shows the panel and scrolls down, and the sections differ only in
 * how far. FreePurchaseFilm continues FreePurchase, which itself starts from Shop. ShopOpens goes
 * its own way, since its film must begin before the panel has settled.
 */
namespace BrickVolley.Pictures;

/// <summary>The shop, section by section, and what happens at a press.</summary>
static class ShopPlaces
{
    static ShopPanel Page => World.Find<ShopPanel>()!;

    [Place]
    static IEnumerator<Wait> Shop(Hand hand) => Shop(hand, 0);

    [Place]
    static IEnumerator<Wait> ShopSuper(Hand hand) => Shop(hand, 780);

    [Place]
    static IEnumerator<Wait> ShopMore(Hand hand) => Shop(hand, 1600);

    /// <summary>
    /// Shop cuts a depth beyond the end down to the end, so a large number is enough.
    /// </summary>
    [Place]
    static IEnumerator<Wait> ShopEnd(Hand hand) => Shop(hand, 9000);

    /// <summary>Without what is only for levels.</summary>
    [Place]
    static IEnumerator<Wait> ShopRoadDone(Hand hand) => Shop(hand, 1500, GameSetting.MaxLevelCount + 1);

    /// <summary>A player without ads who has bought all of today.</summary>
    [Place]
    static IEnumerator<Wait> ShopSoldOut(Hand hand)
    {
        yield return hand.Run(Shop(hand, 1500));
        PlayerInfoManager.instance.CurPlayerInfo.CloseAds = true;
        // The fields are set directly, so the open page learns of the change through this event,
        // and of the records through the one below.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_RemoveAds);
        var records = PlayerInfoManager.instance.CurSettingInfo.DailyShopBuyNRecords;
        // Replaces the contents of the same list: 3 records become 6 with the bought copies behind
        // them, then the first 3 go. ConvertAll is finished before AddRange changes the list.
        records.AddRange(records.ConvertAll(static record => record with { BuyTimes = 5 }));
        records.RemoveRange(0, records.Count / 2);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshDailyShop);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> ShopOpens(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        UIManager.Ins.Show(UIKey.UI_Shop);
        yield return hand.Film("opens", 12, 0.05f);
    }

    [Place]
    static IEnumerator<Wait> FreePurchase(Hand hand)
    {
        yield return hand.Run(Shop(hand, 800));
        yield return hand.Click(World.Find<SuperPackSection>()!.Item.mbtn);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>From the question to the counters.</summary>
    [Place]
    static IEnumerator<Wait> FreePurchaseFilm(Hand hand)
    {
        yield return hand.Run(FreePurchase(hand));
        yield return hand.Click(World.Find<FreePurchasePanel>()!.btn_Take);
        yield return hand.Film("taken", 6, 0.3f);
        yield return Wait.Seconds(1.5f);
        yield return hand.Click(World.Find<RewardPanel>()!.btn_Close);
        yield return hand.Film("arrives", 10, 0.2f);
    }

    [Place]
    static IEnumerator<Wait> PurchaseFailed(Hand hand)
    {
        yield return hand.Run(Shop(hand, 0));
        UIManager.Ins.Show(UIKey.UI_ShopFail);
        yield return Wait.Seconds(0.8f);
    }

    static IEnumerator<Wait> Shop(Hand hand, float down, int level = 42)
    {
        yield return hand.Run(HomePlaces.Visit(hand, level));
        PlayerInfoManager.instance.AddDiamond(3650);
        PlayerInfoManager.instance.CurSettingInfo.ShowShopSign = false;
        UIManager.Ins.Show(UIKey.UI_Shop);
        yield return Wait.Seconds(1.2f);
        // The furthest depth is the content's height less that of the window around it. With 5000
        // and 1700 that is 3300: a wish for 780 stays 780, and 9000 becomes 3300.
        Page.Scroll.GlideTo(new(0, Math.Min(down, Page.tran_Content.Height - ((RectNode)Page.tran_Content.Parent!).Height)), 0);
        yield return Wait.Seconds(0.5f);
    }
}
