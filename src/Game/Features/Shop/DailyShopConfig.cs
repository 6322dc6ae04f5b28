/*
 * Lists the goods that the daily shop draws from, with the enums for their place and payment.
 * DailyShopDataMgr picks one row for each place, filters by unlocked and owned resources, and
 * stores the row's id in the player's settings; DailyShopItem shows the row and starts its
 * purchase. The helpers Video and Sale build the rows, so that price and way of payment always fit
 * together.
 */
using static BrickVolley.BallType;
using static BrickVolley.EDailyShopType;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>How a good of the shop is paid. Saves hold the numbers: add at the end.</summary>
public enum ECostType { Free, Money, Diamond, AD }

/// <summary>The daily shop's three places: the good it puts forward, the one for a video, the random one. Saves hold the numbers: add at the end.</summary>
public enum EDailyShopType { None, Push, Ad, Ramdom }

/// <summary>A good of the daily shop.</summary>
/// <param name="costB">Price in diamonds, -1 when a video pays.</param>
/// <param name="limitNum">How often it can be taken a day.</param>
public sealed record DailyShopVO(
    int id,
    EDailyShopType type,
    List<int> resId,
    string name,
    ECostType costType,
    int costB,
    string discount,
    int limitNum,
    string path) : IConfigRow;

/// <summary>
/// Ids are kept in the settings between sessions, so an existing id should go on meaning the same
/// good. New rows can take the next free number wherever their place is, as 37 to 41 do for Push.
/// </summary>
public sealed class DailyShopConfig : BaseConfig<DailyShopVO>
{
    /// <summary>
    /// Several rows may hold the same resource, and the draw picks evenly among the rows that fit,
    /// so a second row doubles its chance: Hammer stands twice under Push, in 10 and 18. Push needs
    /// rows of both kinds, since InitPush asks for a video or a diamond price depending on the
    /// player's diamonds. Ad needs at least one row, as InitTodayData takes the first without
    /// checking; its 50 diamonds, five times a day, make up to 250.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        Video(1, Push, Ball(BasketBall), 10, "ball_basketball", 3, "basketball_show.prefab"),
        Video(2, Push, Ball(PeachBall), 10, "ball_peach", 3, "peachball_show.prefab"),
        Video(3, Push, Ball(TennisBall), 10, "ball_tennis", 3, "tennisball_show.prefab"),
        Video(4, Push, Ball(PufferfishBall), 10, "ball_pufferfish", 3, "pufferfishball_show.prefab"),
        Video(5, Push, Ball(PiggyBall), 10, "ball_piggy", 3, "piggyball_show.prefab"),
        Video(6, Push, Ball(MinionsBall), 10, "ball_minion", 3, "minions_display.prefab"),
        Video(7, Push, AimLine, 10, "item_aim-line-bounce-plus-1-name", 3, "item_icon_aim.png"),
        Video(8, Push, EndlessPower, 10, "item_unlimited-lives_name", 3, "item_icon_ps_unlimited.png"),
        Video(9, Push, Ball(CrystallBall), 10, "ball_glass", 3, "crystalball_show.prefab"),
        Sale(10, Push, Hammer, 1, "item_hammer_name", 160, "shop_discount10", 1, "item_icon_hammer.png"),
        Sale(11, Push, BoxingGlove, 1, "item_boxing-glove_name", 210, "shop_discount10", 1, "item_icon_eliminate.png"),
        Sale(12, Push, DoubleBall, 1, "item_ball-number-x2_name", 130, "shop_discount10", 1, "item_icon_add_ball01.png"),
        Sale(13, Push, Rocket, 1, "item_rockets_name", 260, "shop_discount10", 1, "item_icon_rocket.png"),
        Sale(14, Push, ReviveCard, 1, "item_move-up-card_name", 160, "shop_discount10", 1, "item_icon_resurrection.png"),
        Sale(15, Push, Ball(SkullBall), 1, "ball_skull", 1200, "shop_discount10", 1, "skull_display_1.png"),
        Sale(16, Push, Ball(IceBall), 1, "ball_ice", 3200, "shop_discount10", 1, "iceball_display_2.png"),
        Sale(17, Push, Ball(LightningBall), 1, "ball_lightning", 3200, "shop_discount10", 1, "lightning_display.png"),
        Sale(18, Push, Hammer, 1, "item_hammer_name", 180, "shop_discount8", 1, "item_icon_hammer.png"),
        Sale(19, Push, BoxingGlove, 1, "item_boxing-glove_name", 240, "shop_discount8", 1, "item_icon_eliminate.png"),
        Sale(20, Push, DoubleBall, 1, "item_ball-number-x2_name", 150, "shop_discount8", 1, "item_icon_add_ball01.png"),
        Sale(21, Push, Rocket, 1, "item_rockets_name", 300, "shop_discount8", 1, "item_icon_rocket.png"),
        Sale(22, Push, ReviveCard, 1, "item_move-up-card_name", 180, "shop_discount8", 1, "item_icon_resurrection.png"),
        Sale(23, Push, Ball(PiggyBall), 1, "ball_piggy", 1350, "shop_discount8", 1, "piggyball_show.prefab"),
        Sale(24, Push, Ball(IceBall), 1, "ball_ice", 3600, "shop_discount8", 1, "iceball_display_2.png"),
        Sale(25, Push, Ball(LightningBall), 1, "ball_lightning", 3600, "shop_discount8", 1, "lightning_display.png"),
        Video(26, Ad, Diamond, 50, "ui_shop_category_diamond2", 5, "main_11.png"),
        Sale(27, Ramdom, Hammer, 1, "item_hammer_name", 320, "shop_discount6", 3, "item_icon_hammer.png"),
        Sale(28, Ramdom, BoxingGlove, 1, "item_boxing-glove_name", 420, "shop_discount6", 3, "item_icon_eliminate.png"),
        Sale(29, Ramdom, DoubleBall, 1, "item_ball-number-x2_name", 260, "shop_discount6", 3, "item_icon_add_ball01.png"),
        Sale(30, Ramdom, Rocket, 1, "item_rockets_name", 530, "shop_discount6", 3, "item_icon_rocket.png"),
        Sale(31, Ramdom, ReviveCard, 1, "item_move-up-card_name", 400, "shop_discount6", 3, "item_icon_resurrection.png"),
        Sale(32, Ramdom, Hammer, 1, "item_hammer_name", 280, "shop_discount9", 2, "item_icon_hammer.png"),
        Sale(33, Ramdom, BoxingGlove, 1, "item_boxing-glove_name", 370, "shop_discount9", 2, "item_icon_eliminate.png"),
        Sale(34, Ramdom, DoubleBall, 1, "item_ball-number-x2_name", 230, "shop_discount9", 2, "item_icon_add_ball01.png"),
        Sale(35, Ramdom, Rocket, 1, "item_rockets_name", 460, "shop_discount9", 2, "item_icon_rocket.png"),
        Sale(36, Ramdom, ReviveCard, 1, "item_move-up-card_name", 350, "shop_discount9", 2, "item_icon_resurrection.png"),
        Sale(37, Push, Ball(OnionBall), 1, "ball_onion", 400, "shop_discount10", 1, "onion_display_1.png"),
        Sale(38, Push, Ball(BlueBerryBall), 1, "ball_blueberry", 450, "shop_discount8", 1, "blueberry_display_1.png"),
        Sale(39, Push, Ball(PufferfishBall), 1, "ball_pufferfish", 1200, "shop_discount10", 1, "pufferfish_display.png"),
        Sale(40, Push, Ball(EyeBall), 1, "ball_eyeball", 1350, "shop_discount8", 1, "eyeball_display_1.png"),
        Sale(41, Push, Ball(CactusBall), 1, "ball_cactus", 1200, "shop_discount10", 1, "cactus_display_1.png"),
    ]);

    /// <summary>
    /// Resource and count become the two entries of resId, and a good with fewer than two is not
    /// shown. The price of -1 is never charged, because only goods of cost type Diamond are paid
    /// for, and the card hides the price row for a video.
    /// </summary>
    static DailyShopVO Video(int id, EDailyShopType type, int resource, int count, string name, int limitNum, string path) =>
        new(id, type, [resource, count], name, ECostType.AD, -1, "", limitNum, path);

    /// <summary>
    /// The discount is just the key of the text on the seal and does not enter the price: costB is
    /// charged as it stands. Row 10 costs 160 diamonds, not 160 less something. limitNum is
    /// compared with the purchases counted for the place, not for the single good.
    /// </summary>
    static DailyShopVO Sale(int id, EDailyShopType type, int resource, int count, string name, int costB, string discount, int limitNum, string path) =>
        new(id, type, [resource, count], name, ECostType.Diamond, costB, discount, limitNum, path);
}
