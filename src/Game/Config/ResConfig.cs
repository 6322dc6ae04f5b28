/*
 * Builds the table of resources that DataHelper searches by id, by type and by item type. Single
 * rows take their ids from the constants of ResId, while Skin and Boxes compute those of balls and
 * numbered boxes. A sub type means something only together with its type, so a search has to
 * compare both. Rows are given in the order written here, and a search with Find returns the first
 * that fits.
 */
using static BrickVolley.BallType;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A thing that the player can own or receive.</summary>
/// <param name="resSubType">A <see cref="PowerType"/>, <see cref="ItemType"/> or <see cref="BallType"/>, or the number of a box.</param>
/// <param name="unlockValue">The level from which a resource unlocked by level is there.</param>
/// <param name="price">Diamonds given for a ball that the player already owns for good.</param>
public sealed record ResVO(
    int id,
    ResType resType,
    int resSubType = 0,
    string name = "",
    string desc = "",
    string icon = "",
    EUnLockType unlockType = EUnLockType.NONE,
    int unlockValue = 0,
    int price = 0) : IConfigRow;

/// <summary>
/// Reward lists refer to these rows by id, so each id must stay unique and keep its meaning. A new
/// ball or box must also stay clear of the ids in use: boxes count up from 10000, where GoldChest
/// already holds 10020.
/// </summary>
public sealed class ResConfig : BaseConfig<ResVO>
{
    /// <summary>
    /// What a row leaves out falls back to the defaults of ResVO: plain Power has no name or icon,
    /// and a row without an unlock type has NONE. The four props unlocked by level open at 9, 11,
    /// 13 and 16, the levels on which GuideConfig teaches them, so change both tables together.
    /// FiveBalls has the type None and so turns up in no search for items. The price isn't for
    /// balls alone, as ReviveCard has 400.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        new(Diamond, ResType.Coin, 0, "shop_diamond", "item_diamond_description", "main_11.png"),

        new(Power, ResType.Power, (int)PowerType.Normal),
        new(EndlessPower, ResType.Power, (int)PowerType.Infinite, "item_unlimited-lives_name", "item_infinite-lives_description", "item_icon_ps_unlimited.png"),
        new(PowerLimit, ResType.Power, (int)PowerType.UpperLimit, "item_life-cap-plus-1_name", "item_life-cap-plus-1_description", "item_icon_ps_up.png"),

        new(Hammer, ResType.Item, (int)ItemType.Hammer, "item_hammer_name", "item_hammer_description", "item_icon_hammer.png", EUnLockType.BYLEVEL, 9),
        new(BoxingGlove, ResType.Item, (int)ItemType.BoxingGloves, "item_boxing-glove_name", "item_boxing-glove_description", "item_icon_eliminate.png", EUnLockType.BYLEVEL, 11),
        new(DoubleBall, ResType.Item, (int)ItemType.AddBall, "item_ball-number-x2_name", "item_ball-number-x2_description", "item_icon_add_ball01.png", EUnLockType.BYLEVEL, 13),
        new(Rocket, ResType.Item, (int)ItemType.Rocket, "item_rockets_name", "item_rockets_description", "item_icon_rocket.png", EUnLockType.BYLEVEL, 16),
        new(TimedDoubleBall, ResType.Item, (int)ItemType.AddBallTimeLimit, "shop_x2_balls", "item_ball-number-x2_name_time", "item_icon_add_ball01.png"),
        new(RandomProp, ResType.Item, (int)ItemType.RandomItem, "sub_reward_4"),

        new(ReviveCard, ResType.ReviveCard, 0, "item_move-up-card_name", "item_move-up-card_description", "item_icon_resurrection.png", price: 400),
        new(AimLine, ResType.Aim, 0, "item_aim-line-bounce-plus-1-name", "item_aim-line-bonuce-plus-1-limited_description", "item_icon_aim.png"),
        new(FiveBalls, ResType.None, 0, "item_ball-number-5_name", "item_ball-number-5_limited_description", "item_icon_add_5_ball.png"),

        Skin(NormalBall, "ball_white", 0),
        Skin(BasketBall, "ball_basketball", 1000),
        Skin(BlueBerryBall, "ball_blueberry", 1000),
        Skin(ChocolateBall, "ball_chocolate", 1000),
        Skin(SmileyBall, "ball_smiley", 1000),
        Skin(PinenutsBall, "ball_pine-cone", 1000),
        Skin(MinionsBall, "ball_minion", 3000),
        Skin(SkullBall, "ball_skull", 3000),
        Skin(LadybugBall, "ball_ladybug", 3000),
        Skin(EyeBall, "ball_eyeball", 3000),
        Skin(MushroomBall, "ball_mushroom", 3000),
        Skin(PiggyBall, "ball_piggy", 3000),
        Skin(CactusBall, "ball_cactus", 3000),
        Skin(LavaBall, "ball_lava", 8000),
        Skin(IceBall, "ball_ice", 8000),
        Skin(BillardBall, "ball_poolball", 1000),
        Skin(OnionBall, "ball_onion", 1000),
        Skin(PeachBall, "ball_peach", 1000),
        Skin(TennisBall, "ball_tennis", 1000),
        Skin(SantaBall, "ball_santa", 8000),
        Skin(SnowmanBall, "ball_snowman", 3000),
        Skin(LightningBall, "ball_lightning", 8000),
        Skin(PufferfishBall, "ball_pufferfish", 3000),
        Skin(IcecreamBall, "ball_icecream", 3000),
        Skin(CrystallBall, "ball_glass", 8000),
        Skin(DuckBall, "ball_duck", 3000),
        Skin(RugbyBall, "ball_rugby", 0),
        Skin(PumpkinmanBall, "ball_pumpkin", 3000),
        Skin(GhostBall, "ball_ghost", 8000),

        new(ResId.SurvivalKey, ResType.SurKey, 1),
        new(RemoveAds, ResType.RemoveAds, 1, icon: "ads_icon.png"),
        new(SeasonPass, ResType.GoldPass, 1),

        .. Boxes(1, 6, "gift_box_small"),
        .. Boxes(7, 11, "gift_box_large"),
        .. Boxes(12, 16, "gift_box_mega"),
        new(GoldChest, ResType.GiftBox, ConstantConfig.CHALLENGE_GOLD_CHEST_ID),

        new(CommonBallChest, ResType.BallGiftBox, 1, "chest_ball_common"),
        new(RareBallChest, ResType.BallGiftBox, 2, "chest_ball_rare"),
        new(LegendaryBallChest, ResType.BallGiftBox, 3, "chest_ball_legendary"),
    ]);

    /// <summary>
    /// Id and sub type come from the same enum value, so they can't drift apart: a type numbered 5
    /// gets id 6005 and sub type 5. Skins carry no description, icon or unlock rule.
    /// </summary>
    static ResVO Skin(BallType type, string name, int price) =>
        new(Ball(type), ResType.Ball, (int)type, name, price: price);

    /// <summary>
    /// Makes one row per box number, all under the same name. Boxes(7, 11, "gift_box_large") gives
    /// five rows with ids 10007 to 10011 and sub types 7 to 11. The three calls above join without
    /// gap or overlap, which keeps the ids from 10001 to 10016 unique.
    /// </summary>
    static IEnumerable<ResVO> Boxes(int first, int last, string name)
    {
        // The last number is included; a first above the last would give no rows.
        for (var number = first; number <= last; number++)
            yield return new(GiftBox(number), ResType.GiftBox, number, name);
    }
}
