/*
 * Ties the home screen's buttons to what they open. BindButtons gives each a click handler that
 * reports the click, plays the sound and then opens a screen, either by a fixed key or by a method
 * that first decides which one fits. Those decisions are made at the click and not when binding,
 * so they follow the current time, settings and level.
 */
using static BrickVolley.G_scene_home_g_act;

namespace BrickVolley;

public sealed partial class MainMenu
{
    const float tipHeight = 100;

    public Button btn_enterBattle = null!;
    public Button btn_getLevelReward = null!;
    public Button btn_setting = null!;
    public Button btn_enterLevelReward = null!;
    public Button btn_ClaimReward = null!;
    public Button btn_GetClaimReward = null!;
    public Button btn_DailyActive = null!;
    public Button btn_RepeatedWin = null!;
    public Button btn_Cactus = null!;
    public Button btn_Oneshoot = null!;
    public Button btn_novice = null!;
    public Button btn_weekPack = null!;
    public Button btn_halloWeenPack = null!;
    public Button btn_PigBank = null!;
    public Button btn_raceRank = null!;
    public Button btn_DailyBonus = null!;
    public Button btn_MedalRank = null!;
    public Button btn_Subscribe = null!;
    public Button btn_HalloWeen = null!;

    void BindButtons()
    {
        Bind(btn_enterBattle, _click_level, EnterBattleStartGame);
        Bind(btn_getLevelReward, _click_pass_level_reward, GetLevelReward);
        Bind(btn_setting, _click_setting, UIKey.UI_Setting);
        Bind(btn_enterLevelReward, _click_mid_survival, OpenLevelRoad);
        Bind(btn_GetClaimReward, _click_battle_pass, UIKey.UI_ClaimRewardA);
        Bind(btn_ClaimReward, _click_battle_pass, UIKey.UI_ClaimRewardA);
        Bind(btn_DailyActive, _click_daily_active, UIKey.UI_DailyActive);
        Bind(btn_RepeatedWin, _click_win_streak, UIKey.UI_RepeatedWin);
        Bind(btn_Cactus, _click_cactus_time, UIKey.UI_CactusBox);
        Bind(btn_Oneshoot, _click_one_shot, OpenOneShot);
        // The time is stored before the box opens, and anew with each click.
        Bind(btn_novice, _click_starter_pack, () =>
        {
            Manager.SetNoviceTime(GameHelper.GetNowLocalTimestamp());
            OpenPack(UIKey.UI_NoviceBox, G_pop_type._click_show);
        });
        Bind(btn_weekPack, _click_week_pack, () => OpenPack(UIKey.UI_WeekPack, G_pop_type._click_show));
        // Without an act nothing is reported here; the sound and the box still follow.
        Bind(btn_halloWeenPack, null, () => OpenPack(UIKey.UI_HalloWeenPackBox, G_pop_type._click_show));
        Bind(btn_PigBank, _click_pig_bank, () => OpenPack(UIKey.UI_PigBankA, G_pop_type._click_show));
        // While a race runs its ranking opens, otherwise the screen to start one.
        Bind(btn_raceRank, _click_racing_car, () =>
            UIManager.Ins.Show(Settings.RaceEndTime > GameHelper.GetCurTimestamp() ? UIKey.UI_RaceRank : UIKey.UI_RaceRankStart));
        Bind(btn_DailyBonus, _click_daily_sign, UIKey.UI_DailyBonus);
        Bind(btn_MedalRank, _click_medal_race, OpenMedalRank);
        Bind(btn_Subscribe, _click_vip, () => UIManager.Ins.Show(Manager.CurAbTestInfo.GetSubcribePanel()));
        Bind(btn_HalloWeen, "click_halloween", UIKey.UI_HalloWeenRewardPanel);
    }

    static void Bind(Button button, string act, string screen) => Bind(button, act, () => UIManager.Ins.Show(screen));

    /// <summary>
    /// Assigns the handler instead of adding to it, so binding a button twice doesn't open its
    /// screen twice.
    /// </summary>
    static void Bind(Button button, string? act, Action open) => button.Clicked = () =>
    {
        if (act is not null)
            AnalyticsCtrl.Instance.G_scene_home(act);
        GameSoundManager.instance.playSound("button");
        open();
    };

    /// <param name="popType">Whether the player asked for it, as a <see cref="G_pop_type"/>.</param>
    static bool OpenPack(string key, string popType)
    {
        // Has to come before Show, so that the pack already knows where it was opened from. The
        // key must belong to a PackControl.
        Control<PackControl>(key).SetAnalyticData(G_from._main, popType);
        return UIManager.Ins.Show(key);
    }

    void EnterBattleStartGame()
    {
        // The last level can still be played: with 100 levels, level 100 opens the box and 101
        // gets only the tip above the button.
        if (GameSetting.MaxLevelCount >= Player.CurrentLevelNum)
            UIManager.Ins.Show(UIKey.UI_BattleReady);
        else
            UIManager.Ins.ShowUpTip(btn_enterBattle, LanUtil.getValue("ui_home_reward_coming_soon"), new Vector2(0, tipHeight));
    }

    void OpenLevelRoad()
    {
        // Tells refreshLevelReward that the player has been to the level road, so that a waiting
        // reward doesn't make its entrance again.
        toLevelreward = true;
        UIManager.Ins.Show(UIKey.UI_LevelReward, destroyOther: false);
    }

    static void OpenOneShot()
    {
        // Without the event's row or its window the click opens nothing.
        if (DataHelper.GetEventsVO(E_EventSign.OneShot) is not { } row || Events.Oneshoot is not { } window)
            return;
        // The event box comes up when the count is -1 or equals the row's enterTimes, and the
        // event is then marked as old. With any other count the event's own screen opens directly.
        if (window.EnterTimes == -1 || window.EnterTimes == row.enterTimes)
        {
            Manager.SetEventOld(E_EventSign.OneShot, true);
            UIManager.Ins.Show(UIKey.UI_OneShotEventBox, useStack: true);
        }
        else
            UIManager.Ins.Show(UIKey.UI_OneShot);
    }

    static void OpenMedalRank()
    {
        // Either condition is enough: an open feature whose round has started, or a round whose
        // end hasn't passed. If neither holds, no screen opens.
        var isOpen = GameHelper.ActiveIsOpen && GameHelper.GetCurTimestamp() >= Settings.MedalRankStartTime;
        if (isOpen || GameHelper.GetNowLocalTimestamp() <= Settings.MedalRankEndTime)
            UIManager.Ins.Show(Settings.MedalRank == 1 ? UIKey.UI_MedalRankOpen : UIKey.UI_MedalRank);
    }
}
