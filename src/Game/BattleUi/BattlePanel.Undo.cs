namespace BrickVolley;

/// <summary>Takes the last volley back, for diamonds; the first time is free on early levels.</summary>
public sealed partial class BattlePanel
{
    const int firstLevelThatSellsUndo = 15;
    const int lastLevelWithUndoLesson = 20;
    const string undoEffect = "Battlepage_timeback_fx";

    /// <summary>The player went to buy diamonds for it.</summary>
    bool havePurchaseSuccessAndNeedUndo;

    public Button btn_withdrawn = null!;
    public Fader UndoFader = null!;
    public Node obj_withdrawnFree = null!;

    /// <summary>Its parent is the price with the diamond.</summary>
    public Label txt_withdrawnCost = null!;

    /// <summary>Lets a new player touch nothing but this button.</summary>
    public GuideMask withDrawnMask = null!;

    public GuideBubble txt_withDrawnGuide = null!;
    public RectNode UndoHand = null!;

    void SetUndoEnabled(bool on)
    {
        btn_withdrawn.IsInteractable = on;
        UndoFader.Alpha = on ? 1 : 0.55f;
    }

    void ShowUndoPrice(bool isFree)
    {
        obj_withdrawnFree.Active = isFree;
        txt_withdrawnCost.Node.Parent!.Active = !isFree;
        txt_withdrawnCost.Text = GameSetting.mWithdrawnCost.ToString();
    }

    void OnClickUndo()
    {
        Report(G_battle_scene_g_act._click_withdraw);
        GameSoundManager.instance.playSound("button");
        SetUndoEnabled(false);
        if (withDrawnMask.Node.Active)
        {
            withDrawnMask.Node.Active = false;
            Battle.DefaultStartPos();
            Manager.SetWithDrawnGuided();
            OnBattleShowBasic();
        }
        if (CanPayUndo)
        {
            Undo();
            return;
        }
        if (!UIManager.Ins.Show(UIKey.UI_BuyDiamond))
            return;
        Battle.IsPause = true;
        havePurchaseSuccessAndNeedUndo = true;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_HideBuyDiamond, OnHideBuyDiamond);
    }

    bool CanPayUndo => obj_withdrawnFree.Active || Player.Diamond >= GameSetting.mWithdrawnCost;

    void Undo()
    {
        // Nothing is taken back any more, so nothing is paid.
        if (Battle.isWin || Battle.isUseWithdrawn)
            return;
        SetUndoEnabled(false);
        TaskletHandler.instance.StopAllTasklet();
        GameEffectManager.instance.PlayLocalUIEffect(undoEffect, Node, default, 0.7f);
        Battle.Undo();
        if (obj_withdrawnFree.Active)
        {
            if (Level!.Number >= firstLevelThatSellsUndo || Player.Withdrawned)
                ShowUndoPrice(isFree: false);
            return;
        }
        Manager.AddDiamond(-GameSetting.mWithdrawnCost);
        AnalyticsCtrl.Instance.G_coin_use(G_coin_use_g_use_type._normal_withdraw, 0, GameSetting.mWithdrawnCost, Player.TotalDiamond - Player.Diamond);
    }

    /// <summary>The player comes back from buying diamonds, or from not buying any.</summary>
    void OnHideBuyDiamond(EventArgsBase? args)
    {
        var isWanted = havePurchaseSuccessAndNeedUndo;
        StopWaitingForDiamonds();
        SetUndoEnabled(true);
        Battle.IsPause = false;
        if (!isWanted || !CanPayUndo)
            return;
        // The diamond box still counts up what was bought, from before this payment.
        if (!obj_withdrawnFree.Active)
            GlobalValue.withdrawnCost = GameSetting.mWithdrawnCost;
        Undo();
    }

    void StopWaitingForDiamonds()
    {
        havePurchaseSuccessAndNeedUndo = false;
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_HideBuyDiamond, OnHideBuyDiamond);
    }

    /// <summary>The first volley was a bad one, which is when a player learns that it can be taken back.</summary>
    void checkWithDrawnGuide(EventArgsBase? args)
    {
        if (!Player.WithDrawnGuide)
            ShowUndoPrice(isFree: true);
        obj_recyleGuide.Active = withDrawnMask.IsGuideUp = false;
        withDrawnMask.Node.Active = true;
        if (Level!.Number <= lastLevelWithUndoLesson)
            GameHelper.AnalyticsWithdrawnGuide();
        var button = btn_withdrawn.RectNode.BoundsIn(withDrawnMask.Node);
        UndoHand.LocalPosition = button.Center;
        txt_withDrawnGuide.Say(LanUtil.getValue("tutorial_withdraw_normal"), new(button.Center.X, button.Max.Y + 30));
    }
}
