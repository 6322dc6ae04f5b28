/*
 * Lists what is sold for real money and what each product brings. PurchaseManager finds a row by
 * productId and turns its items into a reward; shop screens find rows by type and show
 * priceLocale. That text starts as the dollar price, 14.99 becoming "$14.99" in any culture, and
 * can be replaced at run time on the row itself. Items and extraItems are flat lists of resource
 * id and count in turn.
 */
using System.Globalization;
using static BrickVolley.BallType;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>
/// Numbers run on from 1, so Coin is 4 and HalloWeen 13. A new kind goes at the end, since one put
/// in between would shift the numbers of those after it.
/// </summary>
public enum IapProductType
{
    SuperPack = 1,
    LifePack,
    ReviveCard,
    /// <summary>
    /// These packs bring diamonds; the subType runs from 1 to 6 with the size of the pack.
    /// </summary>
    Coin,
    GoldPass,
    NewbeePack,
    /// <summary>
    /// Buying one also moves the player to the next bank, and the savings are added to the row's
    /// own items by GoodsOf.
    /// </summary>
    PigBank,
    RevivePack,
    ChirsPack,
    /// <summary>
    /// The one kind with a shopItemcostType of 2, and the one whose order is marked as a paid
    /// period on purchase.
    /// </summary>
    Subscribe,
    RemoveAdPack,
    WeekPack,
    HalloWeen,
}

/// <summary>Something sold for real money.</summary>
/// <param name="price">In US dollars.</param>
/// <param name="extraItems">Given once, on top of a subscription's first reward.</param>
public sealed record PurchaseVO(
    int id,
    IapProductType type,
    int subType,
    string productId,
    string shopItemshowName,
    float price,
    List<int> items,
    string discountShow = "",
    List<int>? extraItems = null,
    bool status = true) : IConfigRow
{
    /// <summary>
    /// Takes the place of the nullable parameter, so readers such as GoodsOf can spread it without
    /// a null check.
    /// </summary>
    public List<int> extraItems { get; } = extraItems ?? [];

    /// <summary>The store's kind of product: 0 bought once, 2 a subscription.</summary>
    public int shopItemcostType => type == IapProductType.Subscribe ? 2 : 0;

    /// <summary>The price as buttons show it, until the store reports its own text.</summary>
    public string priceLocale { get; set; } = price.ToString("$0.00", CultureInfo.InvariantCulture);

    /// <summary>The store's own number of the product; a setting.</summary>
    public string shopItemId { get; set; } = ProgramSettings.Current.StoreNumberOf(productId);
}

public sealed class PurchaseConfig : BaseConfig<PurchaseVO>
{
    /// <summary>
    /// Paid once in each period. GetSubReward reads the monthly row whichever subscription runs, so
    /// the weekly rows must bring the same, which this shared source ensures. Each use builds a new
    /// list, so no two rows hold the same one.
    /// </summary>
    static List<int> ClubItems => [Diamond, 2000, Hammer, 1, BoxingGlove, 1, DoubleBall, 1, Rocket, 1, RemoveAds, 1];
    /// <summary>
    /// Paid only while GotSubscribeReward is false, by GoodsOf at the purchase or by GetSubReward
    /// later; both paths set the flag, so the goods are not paid twice for it.
    /// </summary>
    static List<int> ClubWelcome => [ReviveCard, 1, Diamond, 500, EndlessPower, 60, RandomProp, 1];

    /// <summary>
    /// Order matters within a type: ReviveCardItem sells the first row it finds, so for RevivePack
    /// that is row 16. Each items list needs an even length, as readers take it in pairs. Rows 13
    /// to 15 are empty because a piggy bank brings its savings: with 3000 saved, row 13 gives
    /// [COIN_ID, 3000], and row 12 adds its ball after them.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        new(1, IapProductType.SuperPack, 1, "com.tarnwick.arcade_superpack", "Super Pack", 14.99f, [Diamond, 6000, Hammer, 6, BoxingGlove, 6, DoubleBall, 6, Rocket, 6, RemoveAds, 1]),
        new(2, IapProductType.LifePack, 1, "com.tarnwick.arcade_lifepack", "Life Pack", 2.99f, [Diamond, 1000, ReviveCard, 5, EndlessPower, 60]),
        new(3, IapProductType.ReviveCard, 1, "com.tarnwick.arcade_movetoken", "1 Move-up token", 0.99f, [ReviveCard, 1]),
        new(4, IapProductType.Coin, 1, "com.tarnwick.arcade_diamond1", "Diamond package 1", 1.99f, [Diamond, 1000]),
        new(5, IapProductType.Coin, 2, "com.tarnwick.arcade_diamond2", "Diamond package 2", 4.99f, [Diamond, 3000]),
        new(6, IapProductType.Coin, 3, "com.tarnwick.arcade_diamond3", "Diamond package 3", 7.99f, [Diamond, 5000]),
        new(7, IapProductType.Coin, 4, "com.tarnwick.arcade_diamond4", "Diamond package 4", 19.99f, [Diamond, 13000]),
        new(8, IapProductType.Coin, 5, "com.tarnwick.arcade_diamond5", "Diamond package 5", 29.99f, [Diamond, 20250]),
        new(9, IapProductType.Coin, 6, "com.tarnwick.arcade_diamond6", "Diamond package 6", 59.99f, [Diamond, 42000]),
        new(10, IapProductType.GoldPass, 1, "com.tarnwick.arcade_goldpass", "Gold Pass", 9.99f, [RemoveAds, 1, SeasonPass, 1], "popup_goldpass_x3-value"),
        new(11, IapProductType.NewbeePack, 1, "com.tarnwick.arcade_newbee", "Newbee Pack", 0.99f, [Diamond, 1000, Hammer, 1, BoxingGlove, 1, DoubleBall, 1, Rocket, 1, EndlessPower, 120, Ball(SmileyBall), 1], "shop_discount4"),
        new(12, IapProductType.PigBank, 1, "com.tarnwick.arcade_piggy_bank1", "Mini Piggy Bank", 1.99f, [Ball(ChocolateBall), 1]),
        new(13, IapProductType.PigBank, 2, "com.tarnwick.arcade_piggy_bank2", "Piggy Bank", 4.99f, []),
        new(14, IapProductType.PigBank, 3, "com.tarnwick.arcade_piggy_bank3", "Super Piggy Bank", 9.99f, []),
        new(15, IapProductType.PigBank, 4, "com.tarnwick.arcade_piggy_bank4", "Mega Piggy Bank", 14.99f, []),
        new(16, IapProductType.RevivePack, 1, "com.tarnwick.arcade_revive1", "Revivie Pack", 1.99f, [Diamond, 1000, ReviveCard, 1, DoubleBall, 1, EndlessPower, 60], "revive1_discount_show"),
        new(17, IapProductType.RevivePack, 2, "com.tarnwick.arcade_revive2", "Super revive pack", 4.99f, [Diamond, 3000, ReviveCard, 3, Hammer, 3, BoxingGlove, 3], "revive2_discount_show"),
        new(18, IapProductType.RevivePack, 3, "com.tarnwick.arcade_revive3", "Mega revive pack", 7.99f, [Diamond, 5000, ReviveCard, 3, Hammer, 3, BoxingGlove, 3, DoubleBall, 3, Rocket, 4], "revive3_discount_show"),
        new(19, IapProductType.ChirsPack, 1, "com.tarnwick.arcade_free_santa_ball", "Christmas ball pack", 9.99f, [], status: false),
        new(20, IapProductType.Subscribe, 1, "com.tarnwick.subs_auto_sub_weekly_a", "Weekly VIP Club", 4.99f, ClubItems, extraItems: ClubWelcome),
        new(21, IapProductType.Subscribe, 1, "com.tarnwick.subs_auto_sub_weekly", "Weekly VIP Club", 4.99f, ClubItems, extraItems: ClubWelcome),
        new(22, IapProductType.Subscribe, 2, "com.tarnwick.subs_auto_sub_monthly", "Monthly VIP Club", 12.99f, ClubItems, "monthly_discount_show", extraItems: ClubWelcome),
        new(23, IapProductType.RemoveAdPack, 1, "com.tarnwick.arcade_noads", "No Ads Pack", 3.99f, [Diamond, 2000, RemoveAds, 1]),
        new(24, IapProductType.WeekPack, 1, "com.tarnwick.arcade_weekly_pack", "Weekly Package", 6.99f, [Diamond, 2000, Hammer, 2, BoxingGlove, 2, DoubleBall, 2, Rocket, 2, ReviveCard, 5]),
        new(25, IapProductType.HalloWeen, 1, "com.tarnwick.arcade_halloween_pack", "Halloween Package", 9.99f, [Diamond, 5000, Hammer, 5, BoxingGlove, 5, DoubleBall, 5, Rocket, 5, ReviveCard, 5, Ball(GhostBall), 1, RemoveAds, 1]),
    ]);
}
