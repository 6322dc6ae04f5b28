using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The four props. Hammer and boxing glove are aimed at the field first, double balls and rockets work at once.
/// </summary>
public sealed class PropBar : HudPart
{
    /// <summary>After a prop has worked, its effect must end before the battle can stand still.</summary>
    const float effectTime = 2.2f;

    /// <summary>
    /// So long after a volley a press is still meant for the button that calls the balls home: it lay where the last two props are.
    /// </summary>
    const float hurry = 0.8f;

    /// <summary>Who has pressed that one may go on in such steps, but not for ever: by then he means the prop.</summary>
    const float betweenPresses = 0.45f, longestHurry = 2;

    float openTime, latestOpenTime;

    public PropButton btn_hammer = null!;
    public PropButton btn_cleanLine = null!;
    public PropButton btn_addBall = null!;
    public PropButton btn_cleanFive = null!;

    /// <summary>Says what the aimed prop does.</summary>
    public Node PropPanel = null!;

    public Image img_prop = null!;
    public Label txt_propName = null!;
    public Label txt_propInfo = null!;

    /// <summary>Says from which level on a prop can be used.</summary>
    public GuideBubble tip = null!;

    /// <summary>Everywhere: the next touch closes the tip.</summary>
    public Button btn_CloseTip = null!;

    /// <summary>Darkens the bar while a prop is aimed.</summary>
    public Node Shade = null!;

    /// <summary>Told how many seconds the field needs until a prop has done its work.</summary>
    public Action<float>? Working;

    static BattleManager Battle => BattleManager.Instance;

    static BattleTopControl Control => UIManager.Ins.Control<BattleTopControl>(UIKey.UI_BattleTop);

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.BATTLE_SHOW_BASIC, OnVolleyOver),
        (OZKEvent.EventType.BATTLE_NORMAL_PROP, OnNormalProp),
        (OZKEvent.EventType.Data_ChangeProp, RefreshPropNum),
        (OZKEvent.EventType.UI_ShowHarmCannotUse, _ => ShowUpTip("ui_battle_text_boost-cannot-use")),
        (OZKEvent.EventType.UI_BuyPropSuccess, OnBuyPropSuccess),
    ];

    PropButton[] Props => [btn_hammer, btn_cleanLine, btn_addBall, btn_cleanFive];

    public static PropBar Build()
    {
        var bar = new PropBar
        {
            btn_hammer = PropButton.Build(EPropType.Hammer, ConstantConfig.HAMMER_GUIDE_NAME, "item_icon_hammer.png"),
            btn_cleanLine = PropButton.Build(EPropType.CleanLine, ConstantConfig.CLEARLINE_GUIDE_NAME, "item_icon_eliminate.png"),
            btn_addBall = PropButton.Build(EPropType.DoubleBall, ConstantConfig.DOUBLEBALL_GUIDE_NAME, "item_icon_add_ball01.png"),
            btn_cleanFive = PropButton.Build(EPropType.CleanFive, ConstantConfig.CLEANFIVE_GUIDE_NAME, "item_icon_rocket.png"),
        };
        FieldBars.Band("BottomWiget", isAbove: false, new RectNode("Slide", new RowLayout { Spacing = 34, Align = Align.Center }).Filling(top: 10)
            .With(bar.btn_hammer, bar.btn_cleanLine, bar.btn_addBall, bar.btn_cleanFive)).Add(bar);
        return bar;
    }

    /// <summary>What the aimed prop does. Over the upper bar, where it hides no brick.</summary>
    public Node BuildInfo()
    {
        img_prop = Blank(150, 150, keepsAspect: true);
        txt_propName = Text(56, 560, Tone.Purple.Letters);
        txt_propInfo = Text(40, 560);
        txt_propInfo.RectNode.Height = 100;
        foreach (var text in (Label[])[txt_propName, txt_propInfo])
            text.Align = Align.Left;
        var plate = Plate("Ui/panel_purple", 780, 216).Named("Plate");
        plate.With(img_prop.At(Align.Left, 24, 6), txt_propName.At(Align.UpperLeft, 196, -18), txt_propInfo.At(Align.UpperLeft, 196, -92));
        return PropPanel = new RectNode("PropPanel", new Animator(new Animation("appear", 0.28f)
                .Shift("Plate", Ease.OutBack, (0, new(0, 260)), (0.28f, default)))).Filling()
            .With(plate.At(Align.Upper, 134, -6)).Hidden();
    }

    public Node BuildTip() => new RectNode("Tip").Filling().With(
        btn_CloseTip = new Button().Framed(0, 0, new TouchArea()).Filling(), (tip = GuideBubble.Build()).Hidden());

    protected override void OnCreate()
    {
        btn_hammer.Clicked = () => OnClickAimedProp(btn_hammer, ConstantConfig.HARMMER_BATTLE_INFO);
        btn_cleanLine.Clicked = () => OnClickAimedProp(btn_cleanLine, ConstantConfig.BOXING_BATTLE_INFO);
        btn_addBall.Clicked = OnClickDoubleBalls;
        btn_cleanFive.Clicked = OnClickCleanFive;
        btn_CloseTip.Clicked = () => ShowTip(false);
    }

    /// <summary>Another try begins; the props answer when it has opened.</summary>
    public void Refresh()
    {
        StopRoutines();
        SetPropsEnabled(false);
        ShowTip(false);
        RefreshPropNum();
        var next = Props.Select(static prop => prop.Goods?.unlockValue ?? 0).Where(static level => level > Player.CurrentLevelNum).DefaultIfEmpty().Min();
        foreach (var prop in Props)
            prop.ShowLock(Player.CurrentLevelNum, next);
        PutAway();
    }

    public void SetPropsEnabled(bool on)
    {
        foreach (var prop in Props)
            prop.IsInteractable = on;
    }

    /// <summary>A trial from the editor costs nothing.</summary>
    void RefreshPropNum(EventArgsBase? args = null)
    {
        foreach (var prop in Props)
            prop.ShowCount(LevelManager.IsTest || Control.IsFree(prop.Node.Name));
    }

    void OnClickAimedProp(PropButton prop, List<int> offer)
    {
        if (Battle.isDrawLine)
            return;
        GameSoundManager.instance.playSound("button");
        if (prop.IsAimed && Battle.CurBattleState == BattleBase.BattleStates.Insert)
        {
            // The player aims balls again.
            PutAway();
            Battle.ChangeToPlay();
            return;
        }
        if (!IsReady(prop))
            return;
        var isLesson = Control.CheckGuide();
        if (isLesson || prop.CanUse)
            Aim(prop, isLesson);
        else
            Offer(offer);
    }

    void OnVolleyOver(EventArgsBase? args)
    {
        openTime = Clock.Now + hurry;
        latestOpenTime = Battle.recyle ? Clock.Now + longestHurry : openTime;
    }

    bool IsInHurry()
    {
        if (Clock.Now >= openTime)
            return false;
        openTime = Math.Clamp(Clock.Now + betweenPresses, openTime, latestOpenTime);
        return true;
    }

    void OnClickDoubleBalls()
    {
        if (Battle.isDrawLine)
            return;
        GameSoundManager.instance.playSound("button");
        if (IsInHurry() || Battle.CurBattleState != BattleBase.BattleStates.Play)
            return;
        if (!Battle.canUseDoubleBall)
            ShowUpTip("ui_battle_cannot_use_x2_balls");
        else if (IsReady(btn_addBall))
        {
            if (!btn_addBall.CanUse)
            {
                Offer(ConstantConfig.DOUBLEBALL_BATTLE_INFO);
                return;
            }
            Battle.UseDoubleBalls();
            RefreshPropNum();
        }
    }

    void OnClickCleanFive()
    {
        if (Battle.isDrawLine)
            return;
        GameSoundManager.instance.playSound("button");
        if (IsInHurry() || !IsReady(btn_cleanFive) || Battle.HasJustFiredRockets)
            return;
        if (!btn_cleanFive.CanUse)
        {
            Offer(ConstantConfig.ROCKET_BATTLE_INFO);
            return;
        }
        if (!Battle.UseRockets(btn_cleanFive.Node.Position))
            return;
        Working?.Invoke(BattleManager.SalvoTime);
        RefreshPropNum();
    }

    /// <summary>The player aims balls, and the prop is there; a locked one says from when on.</summary>
    bool IsReady(PropButton prop)
    {
        if (Battle.CurBattleState != BattleBase.BattleStates.Play)
            return false;
        if (prop.IsLocked)
            Run(ShowUnlockTip(prop));
        return !prop.IsLocked;
    }

    /// <param name="offer">Resource, count, price.</param>
    static void Offer(List<int> offer)
    {
        UIManager.Ins.Control<BuyPropControl>(UIKey.UI_BuyProp).setData(offer[0], offer[1], offer[2]);
        UIManager.Ins.Show(UIKey.UI_BuyProp);
    }

    /// <summary>Only the aimed prop stays bright: pressed again, it is put away.</summary>
    void Aim(PropButton aimed, bool isLesson)
    {
        GlobalValue.isGuide = isLesson && aimed == btn_cleanLine;
        Battle.curPropType = (ItemType)aimed.Slot;
        foreach (var prop in Props)
            prop.ShowAim(aimed);
        if (!isLesson)
            refreshPropPanel();
        Battle.ChangeToInsert();
    }

    void refreshPropPanel()
    {
        PropPanel.Active = Shade.Active = true;
        if (DataHelper.GetItemByType(Battle.curPropType) is not { } goods)
            return;
        SpriteHelper.SetImage(img_prop, ConstValue.UIPropIconPath + goods.icon, UIKey.UI_BattleTop, false);
        txt_propName.Text = LanUtil.getValue(goods.name);
        txt_propInfo.Text = LanUtil.getValue(goods.desc);
    }

    /// <summary>A prop has worked.</summary>
    void OnNormalProp(EventArgsBase? args)
    {
        PutAway();
        RefreshPropNum();
        Working?.Invoke(effectTime);
    }

    public void PutAway()
    {
        PropPanel.Active = Shade.Active = false;
        foreach (var prop in Props)
            prop.ShowAim(null);
    }

    void ShowUpTip(string key) => UIManager.Ins.ShowUpTip(Node.GetAbove<Canvas>()!.Node[0], LanUtil.getValue(key));

    IEnumerator<Wait> ShowUnlockTip(PropButton prop)
    {
        ShowTip(true);
        yield return Wait.Frame;
        tip.Say(LanUtil.getValue("tutorial_text_item_unlock", prop.Goods!.unlockValue), prop.RectNode.BoundsIn(tip.Node.Parent!));
    }

    void ShowTip(bool on) => tip.Node.Active = btn_CloseTip.Node.Active = on;

    /// <summary>What this level unlocks, unless the player had one before.</summary>
    static ResVO? IsNewProp()
    {
        var goods = DataHelper.GetAllItemConfig().Find(static row =>
            row.unlockType == EUnLockType.BYLEVEL && row.unlockValue == Player.CurrentLevelNum);
        return goods is not null && PlayerInfoHelper.Instance.GetItemOrReviveCardCountByVO(goods) == -1 ? goods : null;
    }

    /// <summary>Gives the player the first piece of a new prop.</summary>
    public static bool checkNewPropGet()
    {
        if (IsNewProp() is not { } goods)
            return false;
        PlayerInfoHelper.Instance.ItemChange(ConstantConfig.UNLOCK_ITEM_GIVE_COUNT, (ItemType)goods.resSubType);
        UIManager.Ins.Show(UIKey.UI_NewBooster);
        return true;
    }

    /// <summary>A prop that has to be aimed was bought to be used.</summary>
    void OnBuyPropSuccess(EventArgsBase? args)
    {
        if (args is TEventArgs<int> { Data: var slot })
            Run(ClickProp((ItemType)slot));
    }

    IEnumerator<Wait> ClickProp(ItemType type)
    {
        yield return Wait.FrameEnd;
        if (type == ItemType.Hammer)
            btn_hammer.Clicked!();
        else if (type == ItemType.BoxingGloves)
            btn_cleanLine.Clicked!();
    }
}
