/*
 * Lists the ball skins as rows that the ball bag, the battle and the template builders share. Each
 * entry goes through the helper of its rarity, which fills in price and bonuses, and then through
 * Row, which makes the id and the prefab names; a "with" changes what differs for a single ball.
 * The names are more than labels: other classes build asset addresses from them, and BallLook cuts
 * the picture's name out of displayPrefab. A new ball therefore needs matching art and a BallSkin
 * of its type, or its templates can't be built.
 */
using static BrickVolley.BallType;

namespace BrickVolley;

/// <summary>A ball skin.</summary>
/// <param name="rarity">1 common, 2 rare, 3 legendary.</param>
/// <param name="sale">Price in diamonds in the ball bag.</param>
/// <param name="exBallNum">Extra balls in battle.</param>
/// <param name="exAimNum">Extra bounces of the aim line.</param>
public sealed record BallVO(
    int id,
    string name,
    int rarity,
    int sale,
    int exBallNum,
    int exAimNum,
    string showPrefab,
    string displayPrefab,
    string previewPrefab) : IConfigRow
{
    /// <summary>
    /// Undoes what Row does with ResId.Ball. It holds only while ids follow the enum's values one
    /// by one, starting from ResId.Ball(0).
    /// </summary>
    public BallType Type => (BallType)(id - ResId.Ball(0));

    /// <summary>The screen where the ball is found; empty when the ball bag sells it.</summary>
    public string UIName { get; init; } = "";

    /// <summary>
    /// Both stay empty for balls that aren't tied to an event; those that are give them as a pair.
    /// </summary>
    public string beginTime { get; init; } = "";
    public string endTime { get; init; } = "";

    /// <summary>Named when the ball shines in the ball bag.</summary>
    public string fxPrefab { get; init; } = "";
}

/// <summary>
/// Loaders and template builders make their own instance and read its list, so rows should depend
/// on nothing but constants.
/// </summary>
public sealed class BallConfig : BaseConfig<BallVO>
{
    /// <summary>
    /// UIName must equal the key of a screen, since BallButtons compares it with UIKey constants
    /// and opens the screen by it. Such a ball still carries its rarity's price, which is charged
    /// when a lent novice box ball is bought. The legendary balls name an fxPrefab, and the others
    /// leave it empty.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        Common(NormalBall, "ball_white", "ball_show", "ball_display", "whiteball") with { sale = 0 },
        Common(BasketBall, "ball_basketball", "basketball_show", "basketball_display", "basketball"),
        Common(BlueBerryBall, "ball_blueberry", "blueberryball_show", "blueberry_display", "blueberryball"),
        Common(ChocolateBall, "ball_chocolate", "chocolateball_show", "chocolate_display", "chocolateball") with { UIName = "pigBankPanelA" },
        Common(SmileyBall, "ball_smiley", "smileyball_show", "smiley_display", "smileyball") with { UIName = "noviceBoxPanel" },
        Common(PinenutsBall, "ball_pine-cone", "pinenutsball_show", "pinenuts_display", "pinenutsball"),
        Rare(MinionsBall, "ball_minion", "minionsball_show", "minions_display", "minionsball"),
        Rare(SkullBall, "ball_skull", "skullball_show", "skull_display", "skullball"),
        Rare(LadybugBall, "ball_ladybug", "ladybugball_show", "ladybug_display", "ladybugball"),
        Rare(EyeBall, "ball_eyeball", "eyeball_show", "eyeball_display", "eyeball"),
        Rare(MushroomBall, "ball_mushroom", "mushroom_show", "mushroom_display", "mushroomball"),
        Rare(PiggyBall, "ball_piggy", "piggyball_show", "piggy_display", "piggyball"),
        Rare(CactusBall, "ball_cactus", "cactusball_show", "cactus_display", "cactusball"),
        Legendary(LavaBall, "ball_lava", "lavaball_show", "lavaball_display", "lavaball") with { fxPrefab = "lavaball_display_fx" },
        Legendary(IceBall, "ball_ice", "iceball_show", "iceball_display", "iceball") with { fxPrefab = "iceball_display_fx" },
        Common(BillardBall, "ball_poolball", "pullball_show", "pullball_display", "pullball"),
        Common(OnionBall, "ball_onion", "onionball_show", "onion_display", "onionball"),
        Common(PeachBall, "ball_peach", "peachball_show", "peach_display", "peachball"),
        Common(TennisBall, "ball_tennis", "tennisball_show", "tennisball_display", "tennisball"),
        Legendary(SantaBall, "ball_santa", "santaball_show", "santa_display", "santaball") with { UIName = "shopPanel", beginTime = "2020-12-01 00:00:00", endTime = "2020-12-31 00:00:00", fxPrefab = "santaball_display_fx" },
        Rare(SnowmanBall, "ball_snowman", "snowmanball_show", "snowman_display", "snowmanball") with { UIName = "christmasBoxPanel", beginTime = "2020-12-21 00:00:00", endTime = "2020-12-27 00:00:00" },
        Legendary(LightningBall, "ball_lightning", "lightningball_show_scale", "lightning_display", "lightningball") with { fxPrefab = "lightningball_show" },
        Rare(PufferfishBall, "ball_pufferfish", "pufferfishball_show", "pufferfish_display", "pufferfishball"),
        Rare(IcecreamBall, "ball_icecream", "icecreamball_show", "icecream_display", "icecreamball"),
        Legendary(CrystallBall, "ball_glass", "crystalball_show", "crystalball_display", "crystalball") with { fxPrefab = "crystalball_fx" },
        Rare(DuckBall, "ball_duck", "duckball_show", "duckball_display", "duckball"),
        Common(RugbyBall, "ball_rugby", "rugby_show", "rugby_display", "rugby"),
        Rare(PumpkinmanBall, "ball_pumpkin", "pumpkinman_show", "pumpkinman_display", "pumpkin") with { UIName = "HalloWeenRewardPanel", beginTime = ConstantConfig.HALLOWEEN_EVENT_START_TIME, endTime = ConstantConfig.HALLOWEEN_EVENT_END_TIME },
        Legendary(GhostBall, "ball_ghost", "ghost_show", "ghost_display", "ghost") with { UIName = "HalloWeenPackBox", beginTime = ConstantConfig.HALLOWEEN_EVENT_START_TIME, endTime = ConstantConfig.HALLOWEEN_EVENT_END_TIME, fxPrefab = "ghost_display_fx" },
    ]);

    /// <summary>
    /// No bonuses in battle; only the price of 1000 is overridden, to 0 for the normal ball.
    /// </summary>
    static BallVO Common(BallType type, string name, string show, string display, string preview) =>
        Row(type, name, 1, 1000, 0, 0, show, display, preview);

    /// <summary>
    /// Gives 5 extra balls but no extra bounce of the aim line.
    /// </summary>
    static BallVO Rare(BallType type, string name, string show, string display, string preview) =>
        Row(type, name, 2, 3000, 5, 0, show, display, preview);

    /// <summary>
    /// The one rarity with an aim line bonus; BallFigure also adds sparks for its 3.
    /// </summary>
    static BallVO Legendary(BallType type, string name, string show, string display, string preview) =>
        Row(type, name, 3, 8000, 10, 1, show, display, preview);

    /// <summary>
    /// Takes names without their ending: "whiteball" becomes
    /// "Ballinfopanel_show_whiteball_fx.prefab". The display name must end in "_display", because
    /// BallLook.Art drops as many characters as "_display.prefab" has; "ball_display" thus leads to
    /// the picture "Balls/ball". Rarity must stay within 1 to 3, as it serves as an index into the
    /// rarity texts.
    /// </summary>
    static BallVO Row(BallType type, string name, int rarity, int sale, int balls, int aims, string show, string display, string preview) =>
        new(ResId.Ball(type), name, rarity, sale, balls, aims,
            show + ".prefab", display + ".prefab", $"Ballinfopanel_show_{preview}_fx.prefab");
}
