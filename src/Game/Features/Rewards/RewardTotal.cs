namespace BrickVolley;

/// <summary>How much of a thing the player has: first without what has just come, then with it.</summary>
public sealed class RewardTotal : Component
{
    const float countTime = 0.3f;

    Tween? counting;
    ResVO? resource;

    /// <summary>What isn't shown yet.</summary>
    int withheld;

    /// <summary>Stands for "no time left".</summary>
    string none = "0";

    public Label txt_All = null!;
    public Image img_icon = null!;

    /// <summary>Knows the trigger "add".</summary>
    public Animator youhaveAni = null!;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    bool IsTime => resource is not null && UIHelper.Instance.IsTimeLimitItem(resource);

    public void ShowWithout(ResVO vo, int count, string noTime)
    {
        (resource, withheld, none) = (vo, count, noTime);
        UIHelper.Instance.SetResImgByVO(img_icon, vo, UIKey.UI_Reward, 0.9f);
        Node.Active = IsTime || Owned is not null;
        counting?.Stop();
        Refresh();
        CancelCalls();
        if (IsTime)
            CallEvery(nameof(Refresh), 1, 1);
    }

    public void Add()
    {
        var before = withheld;
        withheld = 0;
        youhaveAni.SetTrigger("add");
        if (Owned is { } owned)
            counting = Tween.Run(owned - before, owned, countTime, value => txt_All.Text = ((int)MathF.Round(value)).ToString(), txt_All);
        else
            Refresh();
    }

    protected override void OnDisable() => CancelCalls();

    void Refresh()
    {
        if (Owned is { } owned)
            txt_All.Text = Math.Max(0, owned - withheld).ToString();
        else if (IsTime)
        {
            var left = End - (withheld + Later) * ConstValue.SecondsOfMin - GameHelper.GetCurTimestamp();
            txt_All.Text = left > 0 ? GameHelper.FormatTimeHMS(left.Value) : none;
        }
    }

    /// <summary>What the next boxes will show. It may also come while this one is open.</summary>
    int Later => UIManager.Ins.Control<RewardControl>(UIKey.UI_Reward).WaitingOf(resource!.id);

    /// <summary>Of what is counted.</summary>
    int? Owned => Counted - (resource is null ? 0 : Later);

    int? Counted => resource switch
    {
        null => null,
        _ when IsTime => null,
        { resType: ResType.Coin } => Player.Diamond + TakenForUndo,
        { resType: ResType.Item or ResType.ReviveCard } => PlayerInfoHelper.Instance.GetItemOrReviveCardCountByVO(resource),
        { resType: ResType.Power, resSubType: (int)PowerType.UpperLimit } => Player.SpMax,
        _ => null,
    };

    /// <summary>Diamonds bought for an undo are spent before they are shown.</summary>
    static int TakenForUndo => UIManager.Ins.BoxIsOpened(UIKey.UI_BuyDiamond) ? GlobalValue.withdrawnCost : 0;

    double? End => resource!.resType switch
    {
        ResType.Power => Player.UnlimitSpTime,
        ResType.Aim => Player.AddAimNum > 0 ? Player.LimitAddAim!.time : null,
        _ => Player.AddBallLimitDatas.Append(PlayerInfoManager.instance.CurSettingInfo.Add5Ball).Max(static bonus => bonus?.time),
    };
}
