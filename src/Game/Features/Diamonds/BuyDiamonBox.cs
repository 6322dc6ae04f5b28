/*
 * Runs the box in one of two modes, diamonds or revive cards, which Refresh reads from
 * BuyDiamondControl before it fills the list anew. A tap on the last diamond row calls ShowSubAll,
 * which puts the longer list in place of the short one. When the reward window closes, ShowSuccess
 * refreshes everything and starts the flight, and its landing schedules the closing. Hide also
 * announces that the box is gone and lets the battle run again.
 */
namespace BrickVolley;

/// <summary>
/// Sells diamonds, or revive cards, to a player who runs short of them in a battle. What was bought flies into the
/// counters; then the box closes by itself and the battle goes on.
/// </summary>
[Box(UIKey.UI_BuyDiamond, address)]
public sealed partial class BuyDiamonBox : UIBase
{
    /// <summary>
    /// The box and its template are tied together by this address, so both attributes must use the
    /// same one.
    /// </summary>
    const string address = "Assets/Prefabs/UI/Shop/BuyDiamondPanel.prefab";
    /// <summary>
    /// Compared letter for letter with the pack's shopItemshowName; if none matches, the short list
    /// has one pack less.
    /// </summary>
    const string bestPack = "Diamond package 4";

    /// <summary>From so many diamonds on, three cards are offered for them.</summary>
    const int priceOfThreeCards = 1200;

    BuyDiamondControl mControl = null!;

    public Button btn_Close = null!;
    public Node DiamondsTitle = null!;
    public Node RevivesTitle = null!;
    public VerticalScrollRect vsr = null!;
    public RectNode Board = null!;
    public RewardCounter Diamonds = null!;

    /// <summary>Shown while revive cards are sold.</summary>
    public RewardCounter Revives = null!;

    public RewardFlight Rewards = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = OnClickClose;
        Diamonds.Owned = static () => Player.Diamond;
        Revives.Owned = static () => Player.PropNums[(int)EPropType.Resurrection];
        // The wait lets the counter finish its flash before the box goes.
        Rewards.Landed = () => CallLater(nameof(DoClose), RewardCounter.FlashTime);
        vsr.needReduceHeight = UIManager.Ins.GetCanvasActiveSize().Y - longestList;
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseRewardUI, ShowSuccess);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseBuyDiamond, OnCloseBuyDiamond);
    }

    protected override void OnDisable()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseRewardUI, ShowSuccess);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseBuyDiamond, OnCloseBuyDiamond);
    }

    /// <summary>
    /// Runs again after a purchase, so it has to start from an empty list and must not change the
    /// mode.
    /// </summary>
    public override void Refresh()
    {
        GlobalValue.withdrawnCost = 0;
        mControl = Control<BuyDiamondControl>();
        Diamonds.Refresh();
        Revives.Refresh();
        // The diamond counter stays in both modes, since revive cards can be paid with diamonds.
        Revives.Node.Active = RevivesTitle.Active = mControl.IsReviveCard;
        DiamondsTitle.Active = !mControl.IsReviveCard;
        vsr.Init(1);
        vsr.ClearAll();
        if (mControl.IsReviveCard)
            ListReviveCards();
        else
            ListDiamonds();
        ShowList();
    }

    /// <summary>Everything that brings diamonds.</summary>
    public void ShowSubAll()
    {
        if (mControl.IsReviveCard)
            return;
        vsr.ClearAll();
        Append("SuperPack", IapProductType.SuperPack);
        if (!Player.CloseAds)
            Append("MoveAds", IapProductType.RemoveAdPack);
        if (NextLevel.Exists)
            Append("LifePack", IapProductType.LifePack);
        // Six is also the number of pack pictures DiamondItem has.
        foreach (var pack in mControl.Diamonds.Take(6))
            vsr.AppendItem("DiamondItem", pack);
        ShowList();
    }

    public override void Hide(bool isDestroy = false)
    {
        // A close can be asked for by the button, by an event or after the flight. Once the node
        // is gone, a further call must not send the event or touch the pause again.
        if (Node.IsDestroyed)
            return;
        base.Hide(isDestroy);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_HideBuyDiamond);
        BattleManager.SetPause(false);
    }

    /// <summary>
    /// By the heights that Card sets, the super pack, three diamond packs and the last row come to
    /// 426 + 600 + 128 = 1154, so the short list fits into 1220 without scrolling.
    /// </summary>
    void ListDiamonds()
    {
        Append("SuperPack", IapProductType.SuperPack);
        // The search skips the two packs that are listed anyway, so none shows twice. If nothing
        // is found, the null is filtered out by OfType.
        var best = mControl.Diamonds.Skip(2).FirstOrDefault(static pack => pack.shopItemshowName == bestPack);
        foreach (var pack in mControl.Diamonds.Take(2).Append(best).OfType<PurchaseVO>())
            vsr.AppendItem("DiamondItem", pack);
        vsr.AppendItem("MoreOffer", null);
    }

    void ListReviveCards()
    {
        if (DataCenter.Ins.weekPackDataMgr.WeekPacking())
            vsr.AppendItem("WeekPack", null);
        Append("LifePack", IapProductType.LifePack);
        // The offer for three cards appears only when the player can afford it; the single card is
        // listed regardless.
        if (Player.Diamond >= priceOfThreeCards)
            vsr.AppendItem("ReviveCardPart", null);
        vsr.AppendItem("ReviveCard", null);
    }

    void Append(string row, IapProductType type)
    {
        // Takes the first pack of the type. If there is none, the row is left out.
        if (DataHelper.GetPurchaseVOsByType(type) is [var pack, ..])
            vsr.AppendItem(row, pack);
    }

    /// <summary>The box is as high as its list, as far as the screen has room.</summary>
    void ShowList()
    {
        vsr.Refresh(VerticalScrollRect.RefreshMode.Max);
        // A content of 1154 gives a board of 1154 + 112 + 56 = 1322; from 1220 on it stays at
        // 1388.
        Board.Height = Math.Min(vsr.ContentHeight, longestList) + aboveList + belowList;
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    void OnCloseBuyDiamond(EventArgsBase? args) => Hide(true);

    /// <summary>The player has seen what was bought.</summary>
    void ShowSuccess(EventArgsBase? args)
    {
        Refresh();
        // The list is flat, an id followed by its amount, so it is cut into pairs, filtered by the
        // id and flattened again. Other event data starts no flight, and then nothing here
        // schedules the closing.
        if (args is TEventArgs<List<int>> { Data: var rewards })
            Rewards.ShowGetSomething([.. rewards.Chunk(2).Where(pair => Flies(pair[0])).SelectMany(static pair => pair)]);
    }

    /// <summary>
    /// Only what has a visible counter may fly, so cards count just in revive mode. An unknown id
    /// gives a null type, which matches neither.
    /// </summary>
    bool Flies(int id) => DataHelper.GetResVO(id)?.resType is var type && (type == ResType.Coin || mControl.IsReviveCard && type == ResType.ReviveCard);
}
