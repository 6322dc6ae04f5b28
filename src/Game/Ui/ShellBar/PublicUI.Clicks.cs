/*
 * Taps on the bar's tabs and counters are turned into pages, boxes or tips here. BindButtons
 * connects each button with its handler. Most handlers first ask Answers, which refuses while a
 * page is awaited and otherwise logs the tap and plays the sound. Open sets that lock before it
 * shows a page, and RefreshByUIKey or PageFailed in the same class releases it. Home and the
 * stamina box are shown without setting the lock.
 */
using static BrickVolley.G_scene_home_g_act;

namespace BrickVolley;

public sealed partial class PublicUI
{
    /// <summary>How far above the tabs a tip starts.</summary>
    const float tipHeight = 168;

    /// <summary>A page was asked for and isn't there yet.</summary>
    bool _lockClickBtn;

    public Button btn_Sp = null!;
    public Button btn_Diamond = null!;
    public Button btn_Revive = null!;

    /// <summary>
    /// The optional argument lets the method serve both as an event handler and as a direct call,
    /// as in Slide.
    /// </summary>
    public void EnableAllBtn(EventArgsBase? args = null) => ChangeAllBtnEnable(true);

    public void DisableAllBtn(EventArgsBase? args = null) => ChangeAllBtnEnable(false);

    /// <summary>
    /// Only a bool argument that is true switches the buttons on. Null, false or arguments of
    /// another type switch them off.
    /// </summary>
    void ChangeAllBtnEnable(EventArgsBase? args) => ChangeAllBtnEnable(args is TEventArgs<bool> { Data: true });

    void ChangeAllBtnEnable(bool on)
    {
        // The five tabs and the stamina counter are switched. The diamond and revive buttons
        // aren't in the list and keep their state.
        foreach (var button in new[] { btn_Active, btn_BallBag, btn_Survival, btn_Home, btn_Shop, btn_Sp })
            button.Enabled = on;
    }

    void BindButtons()
    {
        btn_Home.Clicked = OnClickHome;
        btn_Shop.Clicked = OnClickShop;
        btn_BallBag.Clicked = OnClickBallBag;
        btn_Active.Clicked = OnClickActive;
        btn_Survival.Clicked = OnClickSurvival;
        btn_Sp.Clicked = OnClickSp;
        btn_Diamond.Clicked = OnClickDiamond;
        btn_Revive.Clicked = OnClickRevive;
    }

    public void OnClickHome()
    {
        // Show is called directly and not through Open, so going home doesn't lock the bar.
        if (Answers(_click_bottom_home))
            UIManager.Ins.Show(UIKey.UI_Main);
    }

    public void OnClickShop()
    {
        // Answers comes first, so a tap is logged and heard even when the shop is already the
        // current page.
        if (!Answers(_click_bottom_shop) || UIManager.Ins.curUI == UIKey.UI_Shop)
            return;
        // Set before the page is shown, because the control outlives a visit and could still hold
        // the value of an earlier one.
        Control<ShopControl>(UIKey.UI_Shop).ToSpecialTitle = false;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        Open(UIKey.UI_Shop);
    }

    public void OnClickBallBag()
    {
        if (Answers(_click_bottom_ball) && UIManager.Ins.curUI != UIKey.UI_BallBag)
            Open(UIKey.UI_BallBag);
    }

    public void OnClickDiamond()
    {
        if (!Answers(_click_top_coin))
            return;
        // With the shop already open there is no page to wait for. An event tells it where to go,
        // and the lock stays off; Open would set it here.
        if (UIManager.Ins.curUI == UIKey.UI_Shop)
        {
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShopDiamond);
            return;
        }
        // The wish is left on the control before Open, so that it is there when the shop appears.
        Control<ShopControl>(UIKey.UI_Shop).ToDiamond = true;
        Open(UIKey.UI_Shop);
    }

    public void OnClickRevive()
    {
        if (!Answers(_click_top_revive))
            return;
        if (UIManager.Ins.curUI == UIKey.UI_Shop)
        {
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShopRevive);
            return;
        }
        Open(UIKey.UI_Shop);
    }

    public void OnClickSp()
    {
        // Acknowledge is called without Answers, so this button also reacts while a page is
        // awaited.
        Acknowledge(_click_top_power);
        // Unlimited stamina is tested first and wins even when the count is at its maximum.
        // Exactly SpMax counts as full, as does more.
        Control<SpBoxControl>(UIKey.UI_SpBox).BoxType =
            Player.IsUnlimitSp ? ESpBoxType.Unlimit : Player.Sp >= Player.SpMax ? ESpBoxType.Full : ESpBoxType.Normal;
        GlobalValue.isMainMenuOpenSpBox = true;
        UIManager.Ins.Show(UIKey.UI_SpBox);
    }

    public void OnClickSurvival()
    {
        // The selected tab is compared instead of curUI, because this tab stands for two pages and
        // a tap on either must do nothing.
        if (!Answers(_click_bottom_survival) || lastSelect == btn_Survival)
            return;
        // Zero means that the mode hasn't been opened for the player. Any other value leads
        // straight to a map.
        if (Player.CurSurvivalLevelNum != 0)
        {
            // Whoever has looked at a finished road still wants to play.
            Open(SurvivalProgress.MapToPlay);
            return;
        }
        // The first entry of the config in use holds the last level that must be passed. With 20
        // there, a player on level 20 is told 21, and from level 21 on gets the "coming soon" tip.
        var unlock = GameHelper.IsNewSurvival()
            ? ConfigManager.Instance.Get<ChallengeConfig>()!.list[0].unlock_level_id
            : ConfigManager.Instance.Get<ChallengeAConfig>()!.list[0].unlockLv;
        // Reached, but the box that opens the mode hasn't come yet.
        if (Player.CurrentLevelNum > unlock)
            UIManager.Ins.ShowUpTip(Node, LanUtil.getValue("ui_home_reward_coming_soon"));
        else
            ShowTip(btn_Survival, LanUtil.getValue("special_ball_unlock", unlock + 1));
    }

    public void OnClickActive()
    {
        if (!Answers(_click_bottom_event) || UIManager.Ins.curUI == UIKey.UI_Events)
            return;
        var events = Control<EventsControl>(UIKey.UI_Events);
        // The order matters: too low a level is told first, then that there are no events, and
        // only then is ActiveIsOpen asked. Without events, a player of sufficient level is thus
        // told "coming soon" and not that the internet is missing.
        if (AreLocked(events))
            ShowTip(btn_Active, LanUtil.getValue("ui_ball_text_locked-ball", events.mUnlockLevel));
        else if (events.EventCount == 0)
            UIManager.Ins.ShowUpTip(Node, LanUtil.getValue("ui_home_reward_coming_soon"));
        else if (GameHelper.ActiveIsOpen)
            Open(UIKey.UI_Events);
        else
            UIManager.Ins.ShowUpTip(Node, LanUtil.getValue("text_tip_no_internet"));
    }

    /// <summary>The player is too new for any.</summary>
    static bool AreLocked(EventsControl events)
    {
        // Refreshed first, since both the count and the unlock level are read right after. A
        // player exactly on mUnlockLevel isn't locked out, so the tip names that level without
        // adding one.
        events.RefreshData();
        return events.EventCount == 0 && Player.CurrentLevelNum < events.mUnlockLevel;
    }

    /// <summary>Above its tab, and below the large button of the home screen, which it isn't about.</summary>
    void ShowTip(Button tab, string text) => UIManager.Ins.ShowUpTip(Node, text, Node.ToLocal(tab.Node.Position) + new Vector2(0, tipHeight));

    bool Answers(string act)
    {
        // A refused tap is neither logged nor heard.
        if (_lockClickBtn)
            return false;
        Acknowledge(act);
        return true;
    }

    static void Acknowledge(string act)
    {
        AnalyticsCtrl.Instance.G_scene_home(act);
        GameSoundManager.instance.playSound("button");
    }

    void Open(string page)
    {
        // Locked before Show, so that a page that arrives during the call can release the lock
        // again. Set afterwards, it would stay on and the tabs would go dead.
        _lockClickBtn = true;
        UIManager.Ins.Show(page);
    }

    static T Control<T>(string key) where T : IUIControl => UIManager.Ins.Control<T>(key);
}
