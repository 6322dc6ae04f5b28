namespace BrickVolley;

[Controls(UIKey.UI_CactusBox)]
public sealed class CactusBoxControl(string key) : IUIControl(key)
{
    /// <summary>How full the bar is at each target: later ones lie further apart.</summary>
    public static readonly float[] tarPercent = [0.2f, 0.38f, 0.57f, 0.73f, 1];

    /// <summary>How far the player is; null before the first window.</summary>
    public EventData? myEventData { get; private set; }

    /// <summary>Points that earn a gift, and the gift of each: a pair of resource and count.</summary>
    public List<int> tarScores { get; private set; } = [];

    public List<int> RewardGoodIds { get; private set; } = [];

    /// <summary>How many of the targets the score has reached.</summary>
    public int canGetReward { get; private set; }

    /// <summary>Where the bar stood before the wins that the player hasn't seen on it yet.</summary>
    public float lastsldvalue { get; private set; }

    public int EnterTimes => myEventData?.EnterTimes ?? 0;

    public int GettedGiftNum => myEventData?.GettedGiftNum ?? 0;

    public int Score => myEventData?.Score ?? 0;

    /// <summary>A gift that was earned in time still waits after the window's end.</summary>
    public bool OwesGift => NeedGetReward() && myEventData!.EndTime <= GameHelper.GetCurTimestamp();

    public override void Init()
    {
        if (DataHelper.GetEventsVO(E_EventSign.Cactus) is not { } row)
            return;
        myEventData = PlayerInfoManager.instance.CurPlayerInfo.EventDatas.Find(static data => data.eventSign == E_EventSign.Cactus);
        (tarScores, RewardGoodIds) = ([.. row.giftTargets], [.. row.rewardIds]);
        canGetReward = tarScores.Count(target => Score >= target);
    }

    public override void Release() { }

    public bool NeedGetReward() => DataHelper.HasEventGift(myEventData);

    public void MarkTaken() =>
        PlayerInfoManager.instance.SetEventData(E_EventSign.Cactus, gettedGift: GettedGiftNum + 1);

    /// <summary>One more level is won in the window.</summary>
    public void AddPoint()
    {
        Init();
        if (!GlobalValue.cactusShowUp)
            lastsldvalue = Fill();
        GlobalValue.cactusShowUp = true;
        PlayerInfoManager.instance.SetEventData(E_EventSign.Cactus, score: Score + 1);
    }

    /// <summary>How full the bar is.</summary>
    public float Fill()
    {
        var (fill, before) = (0f, 0);
        for (var i = 0; i < tarScores.Count; i++)
        {
            if (Score < tarScores[i])
                return fill + (tarPercent[i] - fill) * (Score - before) / (tarScores[i] - before);
            (fill, before) = (tarPercent[i], tarScores[i]);
        }
        return fill;
    }
}
