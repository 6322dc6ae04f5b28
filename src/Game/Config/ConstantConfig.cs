using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>Numbers of the economy and the events that several systems share.</summary>
public static class ConstantConfig
{
    public const int COIN_ID = Diamond;
    public const int INIT_BALL_ID = 6001;

    // Battle
    public const int INIT_COIN = 500;
    public const int LEVEL_NORMAL_COIN_REWARD = 10;
    public const int LEVEL_HARD_COIN_REWARD = 20;
    public const int WIN_REPEATEDLY_DIAMOND = 2;
    public const int WIN_REPEATEDLY_BALL = 5;
    public const int UNLOCK_ITEM_GIVE_COUNT = 1;
    public const int LIMIT_ADD_BALL_COUNT = 5;

    /// <summary>Offers for a used-up prop: resource, count, price in diamonds.</summary>
    public static readonly List<int> HARMMER_BATTLE_INFO = [Hammer, 3, 1200];
    public static readonly List<int> BOXING_BATTLE_INFO = [BoxingGlove, 3, 1200];
    public static readonly List<int> DOUBLEBALL_BATTLE_INFO = [DoubleBall, 3, 1000];
    public static readonly List<int> ROCKET_BATTLE_INFO = [Rocket, 3, 2000];

    // A prop costs nothing while its lesson runs
    public const string HAMMER_GUIDE_NAME = "PropBox";
    public const string CLEARLINE_GUIDE_NAME = "PropBox (1)";
    public const string DOUBLEBALL_GUIDE_NAME = "PropBox (2)";
    public const string CLEANFIVE_GUIDE_NAME = "PropBox (3)";

    // Boxes and balls
    public const int CHALLENGE_GOLD_CHEST_ID = 17;
    public static readonly List<int> DAILY_REWARD_GIFT_ID = [10017, 10018, 10019];
    public static readonly List<string> TEXT_BALL_RARITY =
    [
        "ui_ball_text_rarity_common",
        "ui_ball_text_rarity_rare",
        "ui_ball_text_rarity_legendary",
    ];

    /// <summary>The piggy bank's levels: diamonds in it at the start, a middle mark, room.</summary>
    public static readonly List<int> PIGBANK_COIN_ZONE =
    [
        0, 1000, 2000,
        2000, 4000, 6000,
        5000, 10000, 15000,
        10000, 20000, 30000,
    ];

    // Ranks: one reward pair for each place
    public static readonly List<int> RACE_EVENT_INSTANT_REWARD = [EndlessPower, 60];
    public const int RACE_EVENT_RANKING_NUM = 2;
    public static readonly List<int> RACE_EVENT_RANKING_REWARD = [Diamond, 200, Diamond, 100];
    public static readonly List<int> MEDAL_EVENT_RANKING_REWARD =
        [Diamond, 1000, Diamond, 500, ReviveCard, 1, EndlessPower, 60, EndlessPower, 30];

    // Halloween
    public const string HALLOWEEN_EVENT_START_TIME = "2021-10-31 00:00:00";
    public const string HALLOWEEN_EVENT_END_TIME = "2021-11-07 00:00:00";
    public const int HALLOWEEN_EVENT_START_LEVEL = 50;
    /// <summary>How many levels must still lie ahead of the player.</summary>
    public const int HALLOWEEN_EVENT_END_LEVEL = 150;
    /// <summary>Tokens for a won level by its stars, 0 to 3.</summary>
    public static readonly List<int> HALLOWEEN_EVENT_WIN_NUM = [4, 4, 5, 6];
    public const int HALLOWEEN_EVENT_WIN_BONUS = 1;

    // No rule reads these: the player record and the game settings hold the values in force
    public const int INIT_POWER = 5;
    public const int INIT_POWER_LIMIT = 5;
    public const int INIT_ADDBALL = 1;
    public const int INIT_HAMMER = 1;
    public const int INIT_GLOVE = 1;
    public const int INIT_ROCKET = 1;
    public const int INIT_REVIVE_CARD = 1;
    public const int POWER_RESUME_TIME = 20;
    public const int DAILY_SHOP_COIN = 1000;
    public const int DAILY_SHOP_PURCHASE_COIN = 2000;
    public const string DAILY_COIN_RESOURCE = "diamond_3.png";
    public const int MAINMENU_LEFTICON_COUNT_MAX = 3;
    public const int NOVICE_UNLOCK_LV = 30;
    public const int NOVICE_UNLOCK_PLAYDAY1 = 4;
    public const int NOVICE_UNLOCK_PLAYDAY2 = 7;
    public const int WEEK_PACK_UNLOCK_LV = 150;
    public const int WEEK_PACK_UNLOCK_PLAYDAY = 8;
    public const int PIGBANK_UNLOCK_LV = 60;
    public const int REVIVE_PACK_DOWN_PERIOD = 2;
    public const int SURVIVAL_STAGE_COUNT = 10;
    public const int NORMAL_STAGE_COUNT = 3000;
}
