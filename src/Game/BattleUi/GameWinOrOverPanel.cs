/*
 * Runs the life of the panel: it binds the buttons once, fades in after a pause, listens for
 * events while enabled, and fills itself from the player, the level and the battle. Refresh is the
 * centre; it updates diamonds and offers, restarts the chain of closing pages, then dresses the
 * box, fills the target slots and places the box. A change of props calls it again, while a change
 * of the balance updates just the diamond label.
 */
using static BrickVolley.G_battle_revive_scene_g_act;

namespace BrickVolley;

/// <summary>
/// After a lost level: what is still missing, and the ways to play on. It lies in the screen around the field, which
/// shows it and then calls <see cref="Refresh"/>.
/// </summary>
public sealed partial class GameWinOrOverPanel : Component
{
    const float height = 1030, tallHeight = 1248;

    /// <summary>Makes room for the pack below the box.</summary>
    const float lift = 112;

    /// <summary>Seconds for a look at the brick that came through, before the box covers it.</summary>
    const float momentOfLoss = 0.6f;

    DailyActiveControl dac = null!;
    Fader content = null!;

    /// <summary>Neither while it waits for the look at the field, nor on its way out.</summary>
    internal bool Answers => content.IsInteractable;

    public Image bg = null!;
    public Image img_closeBg = null!;
    public Image tarbg = null!;
    public Image img_title = null!;
    public Button btn_BuyDiamond = null!;
    public Button btn_OpenRetry = null!;
    public Label txt_diamond = null!;

    // What is missing
    public Node targetContain = null!;
    public Label txt_tarTitle = null!;
    public Image[] img_targets = [];
    public Label[] txt = [];
    public Node[] targetComplete = [];

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    static BattleManager Battle => BattleManager.Instance;

    /// <summary>
    /// A stored number below zero counts as no card.
    /// </summary>
    static int ReviveCards => Math.Max(Player.PropNums[(int)EPropType.Resurrection], 0);

    protected override void OnCreate()
    {
        btn_BuyDiamond.Clicked = OnClickBuyDiamond;
        btn_Ad.Clicked = OnClickAd;
        btn_ReliveCard.Clicked = OnClickReviveCard;
        btn_FreeRelive.Clicked = OnClickReviveFree;
        btn_GoldRevive.Clicked = OnClickGoldRevive;
        btn_OpenRetry.Clicked = OnClickOpenRetry;
        btn_buyReviveGift.Clicked = OnClickBuyReviveGift;
    }

    /// <summary>
    /// Starts invisible and without input. The fade waits 0.5 seconds and takes 0.15, so the
    /// buttons answer about 0.65 seconds after the panel is enabled.
    /// </summary>
    protected override void OnEnable()
    {
        Report(_show);
        (content.Alpha, content.IsInteractable) = (0, false);
        Tween.Run(0, 1, 0.15f, alpha => content.Alpha = alpha, Node).After(momentOfLoss - 0.1f).Then(() => content.IsInteractable = true);
        EventManager.Instance.RegistEvents(Handlers);
    }

    /// <summary>
    /// Undoes the registration of OnEnable; otherwise a hidden panel would still react to purchases
    /// and videos.
    /// </summary>
    protected override void OnDisable()
    {
        Report(_hide);
        EventManager.Instance.RemoveEvents(Handlers);
    }

    /// <summary>
    /// Built anew at each read. Delegates for the same method on the same object compare equal, so
    /// the list for removal matches the registered one.
    /// </summary>
    IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
    [
        (OZKEvent.EventType.Data_ChangeProp, OnPropRefresh),
        (OZKEvent.EventType.Data_BaseDataChange, ShowDiamonds),
        (OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback),
        (OZKEvent.EventType.AD_Success, OnAdCallBack),
    ];

    /// <summary>
    /// A full refresh, which also takes the player back from a warning page to the targets.
    /// </summary>
    void OnPropRefresh(EventArgsBase? args) => Refresh();

    void ShowDiamonds(EventArgsBase? args = null) => txt_diamond.Text = Player.Diamond.ToString();

    public void Refresh()
    {
        // The control is looked up once and kept, but Init runs at each refresh.
        dac ??= Control<DailyActiveControl>(UIKey.UI_DailyActive);
        dac.Init();
        ShowDiamonds();
        ShowOffers();
        BeginCloseChain();
        // Without a level the offers and the first page are already up to date; look, targets,
        // pack and position keep their last state.
        if (LevelManager.Instance.GetLevelConfig() is not { } level)
            return;
        Dress(level.IsHard);
        for (var i = 0; i < img_targets.Length; i++)
            ShowTarget(i, level);
        ShowPack();
        // Has to follow ShowPack, which decides whether the pack is active.
        bg.RectNode.AnchoredPosition = new(0, obj_revive.Active ? lift : 0);
    }

    /// <summary>
    /// Sets the pictures and colours that Build left open, so it has to run before the box looks
    /// complete. The title of the targets and the text about lost rewards share one colour.
    /// </summary>
    void Dress(bool isHard)
    {
        var tone = isHard ? Tone.Purple : Tone.Blue;
        BattleLook.Dress(isHard, bg, img_closeBg, tarbg);
        BattleLook.Set(btn_BuyDiamond.Node.Need<Image>(), isHard ? "hard_bg04" : "ordinary_bg02");
        img_title.Sprite = Kit.Art("Ui/title_" + tone.Name);
        txt_Title.Style = tone.Letters;
        txt_tarTitle.Color = obj_EventReward_Loss.txt_EventsRewardInfo.Color = isHard ? Color.Hex("#903AD7") : Color.Hex("#BF5B34");
    }

    void ShowTarget(int slot, LevelConfigStruct level)
    {
        // A level may have fewer targets than there are slots; the rest count as None, and their
        // whole frame is hidden.
        var type = slot < level.TargetTypes.Length ? level.TargetTypes[slot] : WinConditonType.None;
        var image = img_targets[slot];
        image.Node.Parent!.Active = type != WinConditonType.None;
        if (type == WinConditonType.None)
            return;
        SpriteHelper.SetImage(image, GameHelper.GetBrickImgPathByWinConditionType(type), UIKey.UI_BattleTop, targetHeight);
        // A result of 3 shows "3" and no badge; zero or less shows the badge and an empty text.
        var missing = Battle.Missing(type, level.TargetNumbers[slot]);
        targetComplete[slot].Active = missing <= 0;
        txt[slot].Text = missing <= 0 ? "" : missing.ToString();
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_revive_scene(act, GameHelper.GetGameTypeEvent());

    /// <summary>
    /// Shared start of the panel's click methods: the report goes out before it is known whether
    /// the press succeeds, so refused payments are reported too.
    /// </summary>
    static void Acknowledge(string act)
    {
        Report(act);
        GameSoundManager.instance.playSound("button");
    }

    static T Control<T>(string key) where T : IUIControl => UIManager.Ins.Control<T>(key);
}
