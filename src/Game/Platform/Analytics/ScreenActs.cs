/*
 * Holds the texts for the act field of screen events, one class for each screen or flow, so that
 * callers pick a constant and can't mistype the string. Each constant is its text with an
 * underscore in front, which also allows words such as try. Many texts recur between classes, yet
 * each class lists just the acts of its own event. The constants have no numbers, so their order
 * within a class means nothing and new ones can go anywhere.
 */
namespace BrickVolley;

/// <summary>What the player does on one screen, for that screen's event. The texts are what the analytics service knows.</summary>
public static class G_active_cactus_time_scene_g_act
{
    /// <summary>
    /// show and hide are the two ends of a visit, and the clicks fall between them. Most classes
    /// here follow this pattern; those that don't are pointed out.
    /// </summary>
    public const string
        _click_close = "click_close", _click_continue = "click_continue", _show = "show", _hide = "hide";
}

/// <summary>
/// Closing is the only click this screen can report.
/// </summary>
public static class G_active_daily_scene_g_act
{
    public const string
        _click_close = "click_close", _show = "show", _hide = "hide";
}

/// <summary>
/// ok and close are two texts, so confirming can be told from dismissing.
/// </summary>
public static class G_active_medal_race_scene_g_act
{
    public const string
        _click_close = "click_close", _click_ok = "click_ok", _show = "show", _hide = "hide";
}

/// <summary>
/// There is no close text; the only click is continue.
/// </summary>
public static class G_active_name_scene_g_act
{
    public const string
        _click_continue = "click_continue", _show = "show", _hide = "hide";
}

/// <summary>
/// The screen before joining. Of the two one-shot classes only this one has click_join, while
/// click_start belongs to the other.
/// </summary>
public static class G_active_one_shoot_enter_scene_g_act
{
    public const string
        _click_close = "click_close", _click_reward_info = "click_reward_info", _click_join = "click_join",
        _click_battle_pass = "click_battle_pass", _show = "show", _hide = "hide";
}

/// <summary>
/// Leaving by button is click_return here, not click_close as on the enter screen.
/// </summary>
public static class G_active_one_shoot_scene_g_act
{
    public const string
        _click_return = "click_return", _click_detail = "click_detail", _click_reward_info = "click_reward_info",
        _click_continue = "click_continue", _click_battle_pass = "click_battle_pass", _click_start = "click_start",
        _show = "show", _hide = "hide";
}

/// <summary>
/// The enter screen offers a start, the next class a claim; keep the two apart when adding acts.
/// </summary>
public static class G_active_racing_car_enter_scene_g_act
{
    public const string
        _click_close = "click_close", _click_start = "click_start", _show = "show", _hide = "hide";
}

/// <summary>
/// Has no click_close: the buttons reported are ok and claim.
/// </summary>
public static class G_active_racing_car_scene_g_act
{
    public const string
        _click_ok = "click_ok", _click_claim = "click_claim", _show = "show", _hide = "hide";
}

public static class G_active_win_streak_scene_g_act
{
    public const string
        _click_close = "click_close", _click_continue = "click_continue", _show = "show", _hide = "hide";
}

public static class G_ball_details_g_act
{
    public const string
        _click_close = "click_close", _show = "show", _hide = "hide";
}

/// <summary>
/// buy, use and get are separate, so taking a ball without buying it doesn't count as a purchase.
/// </summary>
public static class G_ball_skin_g_act
{
    public const string
        _click_detail = "click_detail", _click_buy = "click_buy", _click_use = "click_use", _click_get = "click_get",
        _show = "show", _hide = "hide";
}

/// <summary>
/// Three ways out of one question: play on, exit, or close the box.
/// </summary>
public static class G_battle_exit_scene_g_act
{
    public const string
        _click_close = "click_close", _click_play_on = "click_play_on", _click_exit = "click_exit", _show = "show",
        _hide = "hide";
}

/// <summary>
/// click_rv is the rewarded video, counted apart from a plain click_retry.
/// </summary>
public static class G_battle_lose_retry_scene_g_act
{
    public const string
        _click_close = "click_close", _click_retry = "click_retry", _click_rv = "click_rv",
        _click_exit_level = "click_exit_level", _show = "show", _hide = "hide";
}

/// <summary>
/// Lists show first and hide last, which has no effect on what is sent.
/// </summary>
public static class G_battle_pass_g_act
{
    public const string
        _show = "show", _click_info = "click_info", _click_close = "click_close", _click_activate = "click_activate",
        _click_reward = "click_reward", _click_item = "click_item", _hide = "hide";
}

/// <summary>
/// These name the button that was pressed. How the revive was paid has its own texts in G_scene,
/// where a revive card is called diamondRevive and diamonds goldRevive.
/// </summary>
public static class G_battle_revive_scene_g_act
{
    public const string
        _click_close = "click_close", _click_revive_card = "click_revive_card", _click_add_coin = "click_add_coin",
        _click_rv = "click_rv", _click_free_revive = "click_free_revive", _click_coin_revive = "click_coin_revive",
        _click_revive_pack = "click_revive_pack", _show = "show", _hide = "hide";
}

/// <summary>
/// Only clicks: the level itself has no show or hide here, so a visit can't be measured with this
/// event.
/// </summary>
public static class G_battle_scene_g_act
{
    public const string
        _click_pause = "click_pause", _click_music = "click_music", _click_effect = "click_effect",
        _click_retry = "click_retry", _click_home = "click_home", _click_collect_ball = "click_collect_ball",
        _click_close_setting = "click_close_setting", _click_withdraw = "click_withdraw";
}

/// <summary>
/// claim and rv are two texts, so rewards taken with a video can be counted apart.
/// </summary>
public static class G_battle_win_scene_g_act
{
    public const string
        _click_close = "click_close", _click_claim = "click_claim", _click_rv = "click_rv",
        _click_fb_login = "click_fb_login", _click_cactus_reward = "click_cactus_reward", _show = "show",
        _hide = "hide";
}

/// <summary>
/// The smaller of the two comment classes: it knows submit, but neither the stars nor the feedback
/// button.
/// </summary>
public static class G_comment_act
{
    public const string
        _show = "show", _hide = "hide", _click_close = "click_close", _click_submit = "click_submit";
}

/// <summary>
/// Has the four texts of G_comment_act, and click_star and click_feedback besides.
/// </summary>
public static class G_comment_feedback_scene_g_act
{
    public const string
        _click_close = "click_close", _click_submit = "click_submit", _click_star = "click_star",
        _click_feedback = "click_feedback", _show = "show", _hide = "hide";
}

public static class G_daily_sign_scene_g_act
{
    public const string
        _click_get = "click_get", _show = "show", _hide = "hide";
}

/// <summary>
/// The clicks are judged, not named: valid_click and invalid_click tell whether the player did what
/// the tip asked.
/// </summary>
public static class G_guide_tips_g_act
{
    public const string
        _show = "show", _hide = "hide", _valid_click = "valid_click", _invalid_click = "invalid_click";
}

/// <summary>
/// The same three texts as the welcome class below; only the event they are sent with tells the
/// screens apart.
/// </summary>
public static class G_halloween_active_scene_g_act
{
    public const string
        _show = "show", _hide = "hide", _click_ok = "click_ok";
}

public static class G_halloween_welcome_scene_g_act
{
    public const string
        _show = "show", _hide = "hide", _click_ok = "click_ok";
}

public static class G_iap_fail_scene_g_act
{
    public const string
        _click_close = "click_close", _click_continue = "click_continue", _show = "show", _hide = "hide";
}

/// <summary>
/// Steps of a purchase and not acts on a screen: the try, two kinds of completion and an order
/// error. There is no show or hide.
/// </summary>
public static class G_iap_g_act
{
    public const string
        _iap_try = "iap_try", _iap_complete_cache = "iap_complete_cache", _iap_complete = "iap_complete",
        _iap_order_err = "iap_order_err";
}

/// <summary>
/// No clicks, as this screen reports only its coming and going.
/// </summary>
public static class G_iap_loading_scene_g_act
{
    public const string
        _show = "show", _hide = "hide";
}

/// <summary>
/// click_event is one text for all events; it doesn't say which was clicked.
/// </summary>
public static class G_main_event_scene_g_act
{
    public const string
        _show = "show", _hide = "hide", _click_event = "click_event";
}

/// <summary>
/// Likewise, click_level doesn't tell the level.
/// </summary>
public static class G_main_survival_scene_g_act
{
    public const string
        _show = "show", _hide = "hide", _click_level = "click_level";
}

/// <summary>
/// Goes beyond G_active_medal_race_scene_g_act with click_reward_info and click_claim.
/// </summary>
public static class G_medal_race_rank_scene_g_act
{
    public const string
        _click_close = "click_close", _click_ok = "click_ok", _click_reward_info = "click_reward_info",
        _click_claim = "click_claim", _show = "show", _hide = "hide";
}

/// <summary>
/// rv and refill are the two ways to more lives, counted apart.
/// </summary>
public static class G_more_lives_scene_g_act
{
    public const string
        _click_close = "click_close", _click_rv = "click_rv", _click_refill = "click_refill", _show = "show",
        _hide = "hide";
}

public static class G_open_pigbank_scene_g_act
{
    public const string
        _show = "show", _hide = "hide", _click_go = "click_go", _click_close = "click_close";
}

/// <summary>
/// click_play starts plainly, click_rv by way of a video.
/// </summary>
public static class G_ready_scene_g_act
{
    public const string
        _click_close = "click_close", _click_play = "click_play", _click_rv = "click_rv",
        _click_fb_login = "click_fb_login", _click_repeat_win = "click_repeat_win", _show = "show", _hide = "hide";
}

public static class G_revocer_scene_g_act
{
    public const string
        _show = "show", _hide = "hide", _click_ok = "click_ok";
}

/// <summary>
/// Three points in the life of one video, and no hide. With 5 tries, 4 shows and 3 completes, one
/// video never appeared and one wasn't watched to its end.
/// </summary>
public static class G_rv_video_g_act
{
    public const string
        _try = "try", _show = "show", _complete = "complete";
}

/// <summary>
/// Agreeing is click_confirm here but click_load in the warning class, so a query over both needs
/// both texts.
/// </summary>
public static class G_save_file_confirm_scene_g_act
{
    public const string
        _click_confirm = "click_confirm", _click_cancel = "click_cancel", _click_close = "click_close",
        _show = "show", _hide = "hide";
}

/// <summary>
/// cancel and close are separate texts, as in the confirm class.
/// </summary>
public static class G_save_file_warning_scene_g_act
{
    public const string
        _click_cancel = "click_cancel", _click_load = "click_load", _click_close = "click_close", _show = "show",
        _hide = "hide";
}

/// <summary>
/// bottom, mid and top tell where a button stands: survival can be opened from
/// click_bottom_survival or click_mid_survival. The home screen has a show but no hide.
/// </summary>
public static class G_scene_home_g_act
{
    public const string
        _click_setting = "click_setting", _click_one_shot = "click_one_shot",
        _click_daily_active = "click_daily_active", _click_racing_car = "click_racing_car",
        _click_medal_race = "click_medal_race", _click_cactus_time = "click_cactus_time",
        _click_win_streak = "click_win_streak", _click_battle_pass = "click_battle_pass",
        _click_pig_bank = "click_pig_bank", _click_vip = "click_vip", _click_bottom_shop = "click_bottom_shop",
        _click_bottom_ball = "click_bottom_ball", _click_bottom_home = "click_bottom_home",
        _click_bottom_event = "click_bottom_event", _click_bottom_survival = "click_bottom_survival",
        _click_level = "click_level", _click_mid_survival = "click_mid_survival",
        _click_top_power = "click_top_power", _click_top_coin = "click_top_coin",
        _click_top_revive = "click_top_revive", _click_starter_pack = "click_starter_pack",
        _click_week_pack = "click_week_pack", _click_daily_sign = "click_daily_sign",
        _click_pass_level_reward = "click_pass_level_reward", _show = "show";
}

/// <summary>
/// Neither hide nor close: click_continue is the only text for moving on.
/// </summary>
public static class G_scene_policy_g_act
{
    public const string
        _show = "show", _click_privacy_policy = "click_privacy_policy",
        _click_terms_of_service = "click_terms_of_service", _click_continue = "click_continue";
}

/// <summary>
/// Login and logout have a text each, so the direction needn't be worked out from the player's
/// state.
/// </summary>
public static class G_setting_scene_g_act
{
    public const string
        _click_music = "click_music", _click_effect = "click_effect", _click_lang = "click_lang",
        _click_terms_of_service = "click_terms_of_service", _click_privacy_policy = "click_privacy_policy",
        _click_contact_us = "click_contact_us", _click_fb_login = "click_fb_login",
        _click_fb_logout = "click_fb_logout", _click_webview = "click_webview", _click_close = "click_close",
        _show = "show", _hide = "hide";
}

/// <summary>
/// The shop ends with close, not hide, so a count of hide misses it.
/// </summary>
public static class G_shop_g_act
{
    public const string
        _show = "show", _close = "close";
}

/// <summary>
/// Unlike the shop itself, its offers have both click_close and hide.
/// </summary>
public static class G_shop_pop_g_act
{
    public const string
        _show = "show", _click_close = "click_close", _click_buy = "click_buy", _hide = "hide";
}

/// <summary>
/// week and month are the two terms offered, each with its own click.
/// </summary>
public static class G_sub_scene_g_act
{
    public const string
        _click_close = "click_close", _click_week = "click_week", _click_month = "click_month",
        _click_privacy_policy = "click_privacy_policy", _click_terms_of_service = "click_terms_of_service",
        _click_sub_service = "click_sub_service", _show = "show", _hide = "hide";
}

public static class G_survival_guide_scene_g_act
{
    public const string
        _click_start = "click_start", _click_close = "click_close", _show = "show", _hide = "hide";
}

public static class G_webview_scene_g_act
{
    public const string
        _click_close = "click_close", _click_ok = "click_ok", _show = "show", _hide = "hide";
}

/// <summary>
/// Like G_rv_video_g_act but without complete: for these videos only the try and the show are told.
/// </summary>
public static class Inter_video_g_act
{
    public const string
        _try = "try", _show = "show";
}
