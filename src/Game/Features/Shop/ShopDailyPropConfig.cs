/*
 * Lists daily goods that are taken for watching an ad or bought with diamonds at a discount. The
 * table is written through two helpers, Video and Sale, which fix the way of paying, so a row
 * states only what differs. The type groups the rows: Push holds both ways of paying, Ad one video
 * row and Ramdom only sales.
 */
using static BrickVolley.BallType;
using static BrickVolley.EDailyShopType;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A good of the old daily shop.</summary>
/// <param name="price">In diamonds.</param>
/// <param name="discount">In percent.</param>
/// <param name="limitTime">How often it can be taken a day.</param>
public sealed record ShopDailyPropVO(
    int id,
    EDailyShopType type,
    List<int> items,
    ECostType payType,
    int price,
    int discount,
    int limitTime) : IConfigRow;

/// <summary>Not registered: <see cref="DailyShopConfig"/> has taken its place.</summary>
public sealed class ShopDailyPropConfig : BaseConfig<ShopDailyPropVO>
{
    /// <summary>
    /// Items are a resource id and an amount. The same ball can stand in both kinds of row with
    /// different amounts: PiggyBall has 600 in video row 5 and 1 in sale row 23. Among the sales,
    /// Push rows can be taken once a day at 60 or 55 percent off, and Ramdom rows twice at 20 or
    /// three times at 30. Ids must stay unique, as rows are told apart by them.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        Video(1, Push, [Ball(BasketBall), 600], 3),
        Video(2, Push, [Ball(PeachBall), 600], 3),
        Video(3, Push, [Ball(TennisBall), 600], 3),
        Video(4, Push, [Ball(PufferfishBall), 600], 3),
        Video(5, Push, [Ball(PiggyBall), 600], 3),
        Video(6, Push, [Ball(MinionsBall), 600], 3),
        Video(7, Push, [AimLine, 600], 3),
        Video(8, Push, [EndlessPower, 600], 3),
        Video(9, Push, [FiveBalls, 600], 3),
        Sale(10, Push, [Hammer, 1], 160, 60, 1),
        Sale(11, Push, [BoxingGlove, 1], 210, 60, 1),
        Sale(12, Push, [DoubleBall, 2], 130, 60, 1),
        Sale(13, Push, [Rocket, 2], 260, 60, 1),
        Sale(14, Push, [ReviveCard, 1], 160, 60, 1),
        Sale(15, Push, [Ball(SkullBall), 1], 1200, 60, 1),
        Sale(16, Push, [Ball(IcecreamBall), 1], 3200, 60, 1),
        Sale(17, Push, [Ball(LightningBall), 1], 3200, 60, 1),
        Sale(18, Push, [Hammer, 1], 180, 55, 1),
        Sale(19, Push, [BoxingGlove, 1], 240, 55, 1),
        Sale(20, Push, [DoubleBall, 2], 150, 55, 1),
        Sale(21, Push, [Rocket, 2], 300, 55, 1),
        Sale(22, Push, [ReviveCard, 1], 180, 55, 1),
        Sale(23, Push, [Ball(PiggyBall), 1], 1350, 55, 1),
        Sale(24, Push, [Ball(IcecreamBall), 1], 3600, 55, 1),
        Sale(25, Push, [Ball(LightningBall), 1], 3600, 55, 1),
        Video(26, Ad, [Diamond, 50], 5),
        Sale(27, Ramdom, [Hammer, 1], 320, 20, 2),
        Sale(28, Ramdom, [BoxingGlove, 1], 420, 20, 2),
        Sale(29, Ramdom, [DoubleBall, 2], 260, 20, 2),
        Sale(30, Ramdom, [Rocket, 2], 530, 20, 2),
        Sale(31, Ramdom, [ReviveCard, 1], 400, 20, 2),
        Sale(32, Ramdom, [Hammer, 1], 280, 30, 3),
        Sale(33, Ramdom, [BoxingGlove, 1], 370, 30, 3),
        Sale(34, Ramdom, [DoubleBall, 2], 230, 30, 3),
        Sale(35, Ramdom, [Rocket, 2], 460, 30, 3),
        Sale(36, Ramdom, [ReviveCard, 1], 350, 30, 3),
        Sale(37, Push, [Ball(OnionBall), 1], 400, 60, 1),
        Sale(38, Push, [Ball(BlueBerryBall), 1], 450, 55, 1),
        Sale(39, Push, [Ball(PufferfishBall), 1], 1200, 60, 1),
        Sale(40, Push, [Ball(EyeBall), 1], 1350, 55, 1),
        Sale(41, Push, [Ball(CactusBall), 1], 1200, 60, 1),
    ]);

    /// <summary>
    /// Price and discount are 0 because an ad pays. ECostType.AD is the way of paying and not the
    /// group EDailyShopType.Ad: rows 1 to 9 are paid by ad but belong to Push.
    /// </summary>
    static ShopDailyPropVO Video(int id, EDailyShopType type, List<int> items, int limitTime) =>
        new(id, type, items, ECostType.AD, 0, 0, limitTime);

    /// <summary>
    /// The price already has the discount taken off. A Hammer costs 160 at 60 percent, 180 at 55,
    /// 280 at 30 and 320 at 20, all from a full price of 400, so a changed discount needs a changed
    /// price too.
    /// </summary>
    static ShopDailyPropVO Sale(int id, EDailyShopType type, List<int> items, int price, int discount, int limitTime) =>
        new(id, type, items, ECostType.Diamond, price, discount, limitTime);
}
