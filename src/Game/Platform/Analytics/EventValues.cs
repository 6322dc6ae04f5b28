/*
 * Holds the fixed texts that event fields may carry, one class of constants for each field. Each
 * constant is named after its text with an underscore in front, so a name shows exactly what is
 * sent. Renaming a constant is harmless to the service, while changing its text starts a new value
 * there. Constants are compiled into the assemblies that use them, so those must be rebuilt after
 * a change.
 */
namespace BrickVolley;

/// <summary>What diamonds were spent on. Like all values here, the texts are what the analytics service knows.</summary>
public static class G_coin_use_g_use_type
{
    /// <summary>
    /// revive_shop and daily_shop also stand in G_get_scene: here they say where diamonds went,
    /// there where a reward came from.
    /// </summary>
    public const string
        _buy_prop = "buy_prop", _buy_power = "buy_power", _buy_ball = "buy_ball",
        _normal_withdraw = "normal_withdraw", _survival_withdraw = "survival_withdraw",
        _reset_one_ball = "reset_one_ball", _one_ball_withdraw = "one_ball_withdraw",
        _revive_one_step = "revive_one_step", _revive_shop = "revive_shop",
        _shop_purchase_revive = "shop_purchase_revive", _daily_shop = "daily_shop";
}

/// <summary>Today's task, in the order of <see cref="EDailyActive"/>.</summary>
public static class G_daily_active_type
{
    /// <summary>
    /// Constants have no index, so a mapping from the enum must name them one by one and keep this
    /// order.
    /// </summary>
    public const string
        _collect_star = "collect_star", _get_gold = "get_gold", _hard_pass = "hard_pass",
        _perfect_pass = "perfect_pass", _destroy_brick = "destroy_brick", _one_shoot_brick = "one_shoot_brick",
        _first_pass = "first_pass";
}

/// <summary>
/// The kind of build as a text, not as a bool.
/// </summary>
public static class G_err_debug
{
    public const string
        _debug = "debug", _release = "release";
}

/// <summary>
/// Five of these texts recur in G_get_scene; active_win_streak stands only here, and active_daily
/// only there.
/// </summary>
public static class G_event_name
{
    public const string
        _active_medals = "active_medals", _active_one_shoot = "active_one_shoot", _active_cactus = "active_cactus",
        _active_racing_car = "active_racing_car", _active_halloween = "active_halloween",
        _active_win_streak = "active_win_streak";
}

/// <summary>Where an offer was opened from.</summary>
public static class G_from
{
    /// <summary>
    /// one_shoot_enter and one_shoot are two screens, so an offer opened before joining can be told
    /// from one opened after.
    /// </summary>
    public const string
        _main = "main", _one_shoot_enter = "one_shoot_enter", _one_shoot = "one_shoot", _shop = "shop",
        _ball_skin = "ball_skin", _battle_pass = "battle_pass";
}

/// <summary>Where a reward came from.</summary>
public static class G_get_scene
{
    public const string
        _active_medals = "active_medals", _active_one_shoot = "active_one_shoot", _active_cactus = "active_cactus",
        _active_racing_car = "active_racing_car", _active_daily = "active_daily",
        _active_halloween = "active_halloween", _level_progress = "level_progress", _iap = "iap",
        _in_game_purchase = "in_game_purchase", _revive_shop = "revive_shop",
        _shop_coin_purchase = "shop_coin_purchase", _survival_box = "survival_box", _daily_shop = "daily_shop",
        _goldpass = "goldpass", _sign = "sign", _rv_shop = "rv_shop", _pass_level = "pass_level";
}

/// <summary>
/// Hammer and boxing glove have two steps, select and use; add_ball and rocket have only use.
/// </summary>
public static class G_guide_tips_type
{
    public const string
        _shoot_teaching_tips = "shoot_teaching_tips", _survival_shoot_pipe = "survival_shoot_pipe",
        _survival_unlock_next_lv = "survival_unlock_next_lv", _new_brick = "new_brick", _new_item = "new_item",
        _hammer_select = "hammer_select", _hammer_use = "hammer_use", _boxing_glove_select = "boxing_glove_select",
        _boxing_glove_use = "boxing_glove_use", _add_ball_use = "add_ball_use", _rocket_use = "rocket_use",
        _main_gold_pass = "main_gold_pass";
}

/// <summary>
/// Sent as quoted text: FlatJson writes "on" here, where a bool would become a bare true.
/// </summary>
public static class G_io
{
    public const string
        _on = "on", _off = "off";
}

public static class G_item_name
{
    /// <summary>
    /// Lower case with underscores, unlike G_item_type: "hammer" and "Hammer" are different values,
    /// so the two classes can't stand in for each other.
    /// </summary>
    public const string
        _boxing_glove = "boxing_glove", _add_ball = "add_ball", _rocket = "rocket", _hammer = "hammer";
}

/// <summary>In the order of <see cref="EPropType"/>; revive cards count as Resurrection.</summary>
public static class G_item_type
{
    public const string
        _Hammer = "Hammer", _CleanLine = "CleanLine", _DoubleBall = "DoubleBall", _CleanFive = "CleanFive",
        _Resurrection = "Resurrection";
}

public static class G_item_use_g_use_type
{
    /// <summary>
    /// Tells a use that the guide led to from one the player chose.
    /// </summary>
    public const string
        _guide = "guide", _normal = "normal";
}

/// <summary>Gave up at the revive offer; closed the retry box; restarted or left from the pause box.</summary>
public static class G_level_result
{
    /// <summary>
    /// Only success and lose come from playing a level to its end; the other four tell how the
    /// player left, so they shouldn't be counted as plain losses.
    /// </summary>
    public const string
        _success = "success", _lose = "lose", _giveUp = "giveUp", _close = "close", _pauseRetry = "pauseRetry",
        _pauseQuit = "pauseQuit";
}

/// <summary>Main road, one-shot, survival.</summary>
public static class G_level_type
{
    /// <summary>
    /// GameHelper.GetGameTypeEvent picks among these by the level tag, and falls back to continuous
    /// for a tag it doesn't list.
    /// </summary>
    public const string
        _continuous = "continuous", _g_one_shot = "g_one_shot", _g_challenge_level = "g_challenge_level";
}

public static class G_level_way
{
    /// <summary>
    /// The underscore is needed here, since new alone is a C# keyword.
    /// </summary>
    public const string
        _new = "new", _retry = "retry", _replay = "replay";
}

/// <summary>Opened by itself or by a button.</summary>
public static class G_pop_type
{
    public const string
        _popup_show = "popup_show", _click_show = "click_show";
}

public static class G_res_name
{
    public const string
        _no_ads = "no_ads", _gold_pass = "gold_pass";
}

/// <summary>
/// Wider than G_save_result, which knows only success and fail: a timeout is told apart from a
/// failure.
/// </summary>
public static class G_result
{
    public const string
        _fail = "fail", _success = "success", _enter_game = "enter_game", _timeout = "timeout";
}

/// <summary>What a rewarded video was asked for.</summary>
public static class G_rv_scene
{
    /// <summary>
    /// The win screen has two texts, one for normal levels and one for survival, so their videos
    /// are counted apart.
    /// </summary>
    public const string
        _ready_scene = "ready_scene", _power_scene = "power_scene", _fail_scene = "fail_scene",
        _lose_power_scene = "lose_power_scene", _win_scene_normal = "win_scene_normal",
        _shop_scene_daily_prop = "shop_scene_daily_prop", _shop_scene_get_coin = "shop_scene_get_coin",
        _lose_retry_add_ball = "lose_retry_add_ball", _win_scene_survival = "win_scene_survival",
        _survival_scene_revive = "survival_scene_revive";
}

public static class G_save_result
{
    public const string
        _success = "success", _fail = "fail";
}

/// <summary>How a revive was paid: diamondRevive is a revive card, goldRevive is diamonds.</summary>
public static class G_scene
{
    public const string
        _adRevive = "adRevive", _diamondRevive = "diamondRevive", _goldRevive = "goldRevive",
        _freeRevive = "freeRevive", _revivePack = "revivePack";
}

public static class G_shop_pop_type
{
    public const string
        _pig_bank = "pig_bank", _starter_pack = "starter_pack", _week_pack = "week_pack",
        _remove_ads_pack = "remove_ads_pack", _sub_pack = "sub_pack", _halloween_pack = "halloween_pack",
        _battle_pass_pack = "battle_pass_pack";
}

/// <summary>
/// The texts are built from the kind of level, the outcome and the way out: main_pause_retry is a
/// main level restarted from pause. One-shot levels have no retry text, and their fail and success
/// texts name no way out.
/// </summary>
public static class Inter_video_scene
{
    public const string
        _main_fail_exit = "main_fail_exit", _main_fail_retry = "main_fail_retry",
        _main_pause_exit = "main_pause_exit", _main_pause_retry = "main_pause_retry",
        _main_success_exit = "main_success_exit", _challenge_success_exit = "challenge_success_exit",
        _challenge_fail_exit = "challenge_fail_exit", _challenge_fail_retry = "challenge_fail_retry",
        _challenge_pause_retry = "challenge_pause_retry", _challenge_pause_exit = "challenge_pause_exit",
        _one_shoot_fail = "one_shoot_fail", _one_shoot_success = "one_shoot_success",
        _one_shoot_pause_exit = "one_shoot_pause_exit";
}
