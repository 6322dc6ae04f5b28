namespace BrickVolley;

[Controls(UIKey.UI_CactusBox)]
public sealed partial class CactusBoxControl(string key) : IUIControl(key)
{
    /// <summary>How far the player is; null before the first window.</summary>
    public EventData? myEventData { get; private set; }

    /// <summary>How many of the targets the score has reached.</summary>
    public int canGetReward { get; private set; }

    public int EnterTimes => myEventData?.EnterTimes ?? 0;

    public override void Init()
    {
        if (DataHelper.GetEventsVO(E_EventSign.Cactus) is not { } row)
            return;
        myEventData = PlayerInfoManager.instance.CurPlayerInfo.EventDatas.Find(data => data.eventSign == E_EventSign.Cactus);
        canGetReward = row.giftTargets.Count(target => myEventData?.Score >= target);
    }

    public override void Release() { }

    public bool NeedGetReward() => myEventData?.GettedGiftNum < canGetReward;
}
