/*
 * Counts hits on a toaster and sends two slices to the collect counter with every third one.
 * DoReduceHp raises AllNum, and when it passes two, starts a flight and the tasklet Land. Land
 * books the slices when they arrive and destroys the toaster once no more toast is wanted. During
 * the flight the slices are entered as arriving, and that entry must be taken back by the same
 * number.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Each hit pushes a slice up; with the third hit two slices jump out to their counter.</summary>
public sealed class Toast : BrickBehaviour
{
    const int slicesOfAFlight = 2;
    const float flightTime = 1;

    /// <summary>Gained with each hit.</summary>
    public int AddNum = 1;

    /// <summary>
    /// Hits since the last flight, which is also the number of slices that stand out.
    /// </summary>
    public int AllNum;

    /// <summary>Rockets that are on their way here.</summary>
    public int WillHitCount;

    SpriteView[] slices = [];

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Toast, "toaster", Optional | InLayers)
        {
            // With 999 hits it is not meant to be shot to pieces; Land ends it when the goal is
            // reached.
            Points = new(54, 1500, BrickScoreType.None), Burst = "crumbs", Rank = 50000, Letters = [new('t', Hits: 999)], OwnHits = new(999),
            Holds = new(WinConditonType.Toast, static _ => BrickStore.Endless), Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        SpriteView[] slices = [brick.AddDetail("toast_slice", "Left"), brick.AddDetail("toast_slice", "Right")];
        // The left slice stands at -0.13 and leans by 6, the right one at 0.13 by -6.
        for (var i = 0; i < slices.Length; i++)
        {
            slices[i].Node.LocalPosition = new(0.26f * i - 0.13f, 0.28f);
            slices[i].Node.LocalAngle = 6 - 12 * i;
            slices[i].Node.Zoom = 0.75f;
        }
        brick.Add(new Toast { slices = slices });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.12f, Tilt = 4 });
    }

    protected override void OnEnable() => ShowSlices();

    /// <summary>Message: it is drawn at another place in the row of bricks. The slices stand behind its front.</summary>
    void IndexChange(int index)
    {
        // One below the front's order, so that they seem to stick in the toaster.
        foreach (var slice in slices)
            slice.Order = index - 1;
    }

    /// <summary>Not for slices that nobody wants.</summary>
    public override bool IsWorthHitting => BattleBase.Running is not { } battle
        || battle.GetLeftCollectCount(WinConditonType.Toast) > battle.GetWillCollectNum(WinConditonType.Toast);

    /// <summary>Message: it was hit.</summary>
    void DoReduceHp()
    {
        AllNum += AddNum;
        // With AddNum 1, the first and second hits give 1 and 2 and only show slices. The third
        // gives 3, which starts the flight and sets the count back to 0.
        if (AllNum > slicesOfAFlight && BattleBase.Running is { } battle)
        {
            AllNum = 0;
            GameEffectManager.instance.PlayToast(unit.CenterPos());
            GameSoundManager.instance.playSoundByLock("sound_brick_toast", 0.1f);
            battle.WaitCounterPlusThenMinus(flightTime);
            battle.AddArriving(WinConditonType.Toast, slicesOfAFlight);
            // Runs on the handler and not on this brick, so the slices are still counted if the
            // toaster goes away during the flight.
            TaskletHandler.instance.StartStaticTasklet(Land(battle));
        }
        ShowSlices();
    }

    IEnumerator<Wait> Land(BattleBase battle)
    {
        yield return Wait.Seconds(flightTime);
        // The battle may have ended in the meantime; then there is nothing to book.
        if (!battle.Alive())
            yield break;
        battle.AddArriving(WinConditonType.Toast, -slicesOfAFlight);
        battle.AddCollectCounter(WinConditonType.Toast, slicesOfAFlight);
        battle.AddWillCollectCounter(WinConditonType.Toast, -slicesOfAFlight);
        // Ends here while toast is still wanted, or if the toaster is already gone, for instance
        // because an earlier flight finished it.
        if (battle.GetLeftCollectCount(WinConditonType.Toast) > 0 || !this.Alive() || brick.isDie)
            yield break;
        // Nobody wants more.
        brick.IsSendReduceHp = false;
        // The message flag goes off first, so that this last blow is not taken for a hit that
        // pushes up slices.
        brick.ReduceHpWithOutCheck(BrickBase.SureKill);
    }

    void RecyleInPool()
    {
        // The brick is used again, so both the count and the flag that Land turned off must be set
        // back.
        AllNum = WillHitCount = 0;
        brick.IsSendReduceHp = true;
    }

    void ShowSlices()
    {
        // Fills from the left: a count of 1 shows only the left slice, 0 shows none.
        for (var i = 0; i < slices.Length; i++)
            slices[i].Node.Active = i < AllNum;
    }
}
