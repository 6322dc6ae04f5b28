/*
 * Builds each event in one chain over the JSON buffer that all events share. Event clears the
 * buffer, takes the calling method's name in lower case and adds the player's state; Add stores an
 * argument under the text of its expression; Send hands the result to the analytics service. A
 * chain has to end in Send, because errors logged while one is being built wait in a queue that
 * Send empties.
 */
namespace BrickVolley;

/// <summary>
/// The events. Their names and keys on the wire are those of the methods and parameters, so renaming one here changes
/// what the analytics service receives.
/// </summary>
public sealed partial class AnalyticsCtrl
{
    // Start-up
    public void G_new_device() => Event().Send();
    /// <summary>
    /// Carries nothing but the player's state, and not even that while there is no player record.
    /// </summary>
    public void G_new_session() => Event().Send();
    /// <summary>
    /// Goes out as "g_loaded_config" with the member "g_result" beside the player's state.
    /// </summary>
    public void G_loaded_config(string g_result) => Event().Add(g_result).Send();
    public void G_loading_event(int g_process) => Event().Add(g_process).Send();

    // Levels
    public void G_level_start(string g_level_type, int g_level_id, string g_level_way) =>
        Event().Add(g_level_type).Add(g_level_id).AddProps().Add(g_level_way).Send();
    /// <summary>
    /// AddProps reads the five prop counts at the moment of the call, so props won or spent by the
    /// level show here only if the record was changed beforehand. Pass plain parameters to Add:
    /// with g_level_id + 1 that whole expression would become the key.
    /// </summary>
    public void G_level_end(string g_level_type, int g_level_id, string g_level_way, string g_level_result) =>
        Event().Add(g_level_type).Add(g_level_id).AddProps().Add(g_level_way).Add(g_level_result).Send();
    public void G_revive(string g_scene, int g_level_id) => Event().Add(g_scene).Add(g_level_id).Send();

    // Goods
    public void G_item_get(string g_item_type, int g_get_count, string g_get_scene) =>
        Event().Add(g_item_type).Add(g_get_count).Add(g_get_scene).Send();
    /// <summary>
    /// Only event names are put in lower case, so this key stays "g_Revive" with its capital. The
    /// last five parameters are all int, and two swapped arguments would compile and land under
    /// each other's keys.
    /// </summary>
    public void G_item_use(
        string g_item_type, string g_use_type, int g_level_id, int g_use_step, int g_use_time, int g_Revive, int g_use_count_total) =>
        Event().Add(g_item_type).Add(g_use_type).Add(g_level_id)
            .Add(g_use_step).Add(g_use_time).Add(g_Revive).Add(g_use_count_total).Send();
    public void G_coin_get(string g_get_scene, int g_get_count, int g_get_count_total) =>
        Event().Add(g_get_scene).Add(g_get_count).Add(g_get_count_total).Send();
    /// <summary>
    /// The last key goes out as "g_use_count_tatal", just as the parameter is spelt.
    /// </summary>
    public void G_coin_use(string g_use_type, int g_item_id, int g_use_count, int g_use_count_tatal) =>
        Event().Add(g_use_type).Add(g_item_id).Add(g_use_count).Add(g_use_count_tatal).Send();
    public void G_res_get(string g_res_name) => Event().Add(g_res_name).Send();

    // Videos and purchases
    public void G_rv_video(string? g_rv_scene, string g_act) => Event().Add(g_rv_scene).Add(g_act).Send();
    /// <summary>
    /// Goes out as "inter_video", without the "g_" that starts the other names here, and its place
    /// has the key "inter_video_scene" where G_rv_video uses "g_rv_scene".
    /// </summary>
    public void Inter_video(string inter_video_scene, string g_act) => Event().Add(inter_video_scene).Add(g_act).Send();
    public void G_iap(string g_act, string g_product_id, string g_order_id) =>
        Event().Add(g_act).Add(g_product_id).Add(g_order_id).Send();

    // Shell
    public void G_scene_home(string g_act) => Event().Add(g_act).Send();
    public void G_scene_policy(string g_act) => Event().Add(g_act).Send();
    public void G_setting_scene(string g_act, string g_io) => Event().Add(g_act).Add(g_io).Send();
    public void G_comment(string g_comment_act, int g_select, int g_star) =>
        Event().Add(g_comment_act).Add(g_select).Add(g_star).Send();
    public void G_comment_feedback_scene(string g_act, int g_select) => Event().Add(g_act).Add(g_select).Send();
    public void G_webview_scene(string g_act, int g_webview_version, string g_webview_info) =>
        Event().Add(g_act).Add(g_webview_version).Add(g_webview_info).Send();
    /// <summary>
    /// No parameter has a default, so a caller has to give both a brick type and an item name for
    /// every tip.
    /// </summary>
    public void G_guide_tips(string g_act, string g_guide_tips_type, int g_brick_type, string g_item_name) =>
        Event().Add(g_act).Add(g_guide_tips_type).Add(g_brick_type).Add(g_item_name).Send();

    // Shop
    public void G_shop(string g_shop_enter, string g_stay_time, string g_act) =>
        Event().Add(g_shop_enter).Add(g_stay_time).Add(g_act).Send();
    /// <summary>
    /// Four texts in a row: the compiler can't notice a wrong order, and each value goes under the
    /// key of the position it was passed in.
    /// </summary>
    public void G_shop_pop(string g_shop_pop_type, string g_act, string g_from, string g_pop_type) =>
        Event().Add(g_shop_pop_type).Add(g_act).Add(g_from).Add(g_pop_type).Send();
    public void G_sub_scene(string g_act) => Event().Add(g_act).Send();
    public void G_more_lives_scene(string g_act) => Event().Add(g_act).Send();
    /// <summary>
    /// The stay time is an int here but a text in G_shop; the type picks the overload of Add, while
    /// the key "g_stay_time" is the same for both.
    /// </summary>
    public void G_ball_skin(string g_act, int g_stay_time) => Event().Add(g_act).Add(g_stay_time).Send();
    public void G_ball_details(string g_act, int g_ball_id) => Event().Add(g_act).Add(g_ball_id).Send();
    public void G_daily_sign_scene(string g_act) => Event().Add(g_act).Send();
    /// <summary>
    /// Events that carry only g_act are told apart by their name alone, so merging several into a
    /// shared helper would send them all under the helper's name.
    /// </summary>
    public void G_open_pigbank_scene(string g_act) => Event().Add(g_act).Send();
    public void G_iap_loading_scene(string g_act) => Event().Add(g_act).Send();
    public void G_iap_fail_scene(string g_act) => Event().Add(g_act).Send();

    // Battle
    public void G_ready_scene(string g_act) => Event().Add(g_act).Send();
    public void G_battle_scene(string g_level_type, string g_act, string g_io) =>
        Event().Add(g_level_type).Add(g_act).Add(g_io).Send();
    /// <summary>
    /// The act comes first here and in the three methods below, whereas G_battle_scene takes the
    /// level type first. All of these are texts, so a call copied from one to the other compiles
    /// and swaps the two values.
    /// </summary>
    public void G_battle_exit_scene(string g_act, string g_level_type) => Event().Add(g_act).Add(g_level_type).Send();
    public void G_battle_revive_scene(string g_act, string g_level_type) => Event().Add(g_act).Add(g_level_type).Send();
    public void G_battle_lose_retry_scene(string g_act, string g_level_type) => Event().Add(g_act).Add(g_level_type).Send();
    public void G_battle_win_scene(string g_act, string g_level_type, int g_level_id) =>
        Event().Add(g_act).Add(g_level_type).Add(g_level_id).Send();

    // Modes and live events
    public void G_battle_pass(string g_act, int g_pass_enter, int g_stay_time) =>
        Event().Add(g_act).Add(g_pass_enter).Add(g_stay_time).Send();
    public void G_main_event_scene(string g_act, string g_event_name) => Event().Add(g_act).Add(g_event_name).Send();
    public void G_main_survival_scene(string g_act, int g_level_id) => Event().Add(g_act).Add(g_level_id).Send();
    public void G_survival_guide_scene(string g_act) => Event().Add(g_act).Send();
    public void G_active_win_streak_scene(string g_act) => Event().Add(g_act).Send();
    public void G_active_cactus_time_scene(string g_act) => Event().Add(g_act).Send();
    public void G_active_medal_race_scene(string g_act) => Event().Add(g_act).Send();
    public void G_active_name_scene(string g_act, string g_event_name, string g_player_name) =>
        Event().Add(g_act).Add(g_event_name).Add(g_player_name).Send();
    /// <summary>
    /// Rank and score are both int and follow each other, so their order at the call decides which
    /// key each one gets.
    /// </summary>
    public void G_medal_race_rank_scene(string g_act, int g_rank, int g_score) =>
        Event().Add(g_act).Add(g_rank).Add(g_score).Send();
    public void G_active_one_shoot_enter_scene(string g_act) => Event().Add(g_act).Send();
    public void G_active_one_shoot_scene(string g_act) => Event().Add(g_act).Send();
    public void G_active_daily_scene(string g_act, string g_daily_active_type) =>
        Event().Add(g_act).Add(g_daily_active_type).Send();
    public void G_active_racing_car_enter_scene(string g_act) => Event().Add(g_act).Send();
    /// <summary>
    /// Unlike the enter event above, this one also needs the rank.
    /// </summary>
    public void G_active_racing_car_scene(string g_act, int g_rank) => Event().Add(g_act).Add(g_rank).Send();
    public void G_halloween_welcome_scene(string g_act) => Event().Add(g_act).Send();
    public void G_halloween_active_scene(string g_act) => Event().Add(g_act).Send();
    /// <summary>
    /// Has no g_act, unlike the two Halloween events above: it tells two numbers and no action.
    /// </summary>
    public void G_halloween_active_data(int g_max_pumpkin_num, int g_mission_progress) =>
        Event().Add(g_max_pumpkin_num).Add(g_mission_progress).Send();

    // Saves
    public void G_save_file_warning_scene(string g_act) => Event().Add(g_act).Send();
    /// <summary>
    /// Adds the result to the act, which the warning event above doesn't have.
    /// </summary>
    public void G_save_file_confirm_scene(string g_act, string g_save_result) =>
        Event().Add(g_act).Add(g_save_result).Send();
    /// <summary>
    /// The service receives this as "g_revocer_scene", the method's spelling in lower case.
    /// </summary>
    public void G_revocer_scene(string g_act) => Event().Add(g_act).Send();
}
