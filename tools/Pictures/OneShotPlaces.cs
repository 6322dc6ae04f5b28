/*
 * Plays the one-shot challenge through, from made-up event data to a real battle. Prepare writes
 * wins, used tickets and taken gifts; Invite, Show and Film then open a panel on them. The battle
 * places form a chain, each running the one before: OneShot, OneShotLevel, OneShotAims,
 * OneShotVolley, and from there a miss or a win. A change early in the chain therefore reaches all
 * later ones.
 */
namespace BrickVolley.Pictures;

/// <summary>The one-shot challenge from its invitation to the last gift.</summary>
static class OneShotPlaces
{
    const int tickets = 5;

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    /// <summary>
    /// Found anew at each use; it is there only once UI_OneShot has been shown, as Hud is only once
    /// the battle has opened.
    /// </summary>
    static OneShotPanel Booth => World.Find<OneShotPanel>()!;

    static OneShotBattlePanel Hud => World.Find<OneShotBattlePanel>()!;

    static BattleManager Battle => BattleManager.Instance;

    [Place]
    static IEnumerator<Wait> OneShotInvitation(Hand hand) => Invite(hand, -1);

    [Place]
    static IEnumerator<Wait> OneShotAgain(Hand hand) => Invite(hand, tickets);

    [Place]
    static IEnumerator<Wait> OneShotBegins(Hand hand) => Show(hand, 0, 0, 0);

    [Place]
    internal static IEnumerator<Wait> OneShot(Hand hand) => Show(hand, 4, 1, 1);

    [Place]
    static IEnumerator<Wait> OneShotUsedUp(Hand hand) => Show(hand, 7, tickets, 2);

    /// <summary>
    /// Show cannot be used here, because the pass has to be set after Prepare and before the panel
    /// opens.
    /// </summary>
    [Place]
    static IEnumerator<Wait> OneShotUsedUpWithPass(Hand hand)
    {
        yield return hand.Run(Prepare(hand, 7, tickets, 2));
        Manager.CurPlayerInfo.IsGoldPass = true;
        UIManager.Ins.Show(UIKey.UI_OneShot);
        yield return Wait.Seconds(2);
    }

    [Place]
    static IEnumerator<Wait> OneShotAllWon(Hand hand) => Show(hand, 9, 2, 3);

    [Place]
    static IEnumerator<Wait> OneShotRules(Hand hand)
    {
        yield return hand.Run(OneShot(hand));
        yield return hand.Click(Booth.btn_info);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> OneShotGiftNeeds(Hand hand)
    {
        yield return hand.Run(OneShot(hand));
        yield return hand.Click(Booth.gifts[1].Button);
        yield return Wait.Seconds(1.5f);
    }

    [Place]
    static IEnumerator<Wait> OneShotOpens(Hand hand) => Film(hand, 4, 1, 12);

    /// <summary>Back from the sixth win: the ball hits, the number jumps, the gift opens.</summary>
    [Place]
    static IEnumerator<Wait> OneShotWinShown(Hand hand)
    {
        GlobalValue.oneshotShowUp = true;
        return Film(hand, 6, 1, 36);
    }

    [Place]
    static IEnumerator<Wait> OneShotLossShown(Hand hand)
    {
        GlobalValue.oneshotShowloss = true;
        return Film(hand, 4, 3, 24);
    }

    [Place]
    static IEnumerator<Wait> OneShotLevel(Hand hand)
    {
        yield return hand.Run(OneShot(hand));
        yield return hand.Click(Booth.btn_Join);
        // The battle panel can exist while the loading panel still covers it, so both conditions
        // are needed.
        yield return Wait.Until(static () => World.Find<OneShotBattlePanel>() is not null && World.Find<LoadingPanel>() is null);
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> OneShotAims(Hand hand)
    {
        yield return hand.Run(OneShotLevel(hand));
        // The time lies 1234 seconds ahead, 20 minutes and 34 seconds, and is set before the tip
        // closes and play begins.
        Manager.CurPlayerInfo.LimitAddAim = new LimitData { num = 1, time = GameHelper.GetCurTimestamp() + 1234 };
        yield return hand.Click(Hud.btn_closeTip);
        // OneShotVolley fires straight after this place, so play must have begun by its end.
        yield return Wait.Until(static () => Battle.CurBattleState == BattleBase.BattleStates.Play);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> OneShotPause(Hand hand)
    {
        yield return hand.Run(OneShotAims(hand));
        yield return hand.Click(Hud.btn_pause);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> OneShotVolley(Hand hand)
    {
        yield return hand.Run(OneShotAims(hand));
        Battle.doFire(new(0.2f, 1));
        yield return Wait.Seconds(1);
    }

    /// <summary>From the missed shot to the torn ticket.</summary>
    [Place]
    static IEnumerator<Wait> OneShotMissed(Hand hand)
    {
        yield return hand.Run(OneShotVolley(hand));
        yield return hand.Click(Hud.Volley.btn_recyle);
        yield return hand.Film("missed", 30, 0.15f);
    }

    /// <summary>From the last brick back to the booth.</summary>
    [Place]
    static IEnumerator<Wait> OneShotWon(Hand hand)
    {
        yield return hand.Run(OneShotVolley(hand));
        // The win is declared by call, so the picture does not depend on where the balls fly.
        Battle.doWin();
        yield return hand.Film("won", 40, 0.2f);
    }

    /// <summary>
    /// The first invitation passes -1 for used, the later one passes all the tickets.
    /// </summary>
    static IEnumerator<Wait> Invite(Hand hand, int used)
    {
        yield return hand.Run(Prepare(hand, 0, used, 0));
        UIManager.Ins.Show(UIKey.UI_OneShotEventBox, useStack: true);
        yield return Wait.Seconds(1.2f);
    }

    /// <summary>
    /// Filming starts right after Show, without a wait, so the opening is in it: 36 pictures at 0.1
    /// seconds cover 3.6 seconds.
    /// </summary>
    static IEnumerator<Wait> Film(Hand hand, int wins, int used, int pictures)
    {
        yield return hand.Run(Prepare(hand, wins, used, 1));
        UIManager.Ins.Show(UIKey.UI_OneShot);
        yield return hand.Film("booth", pictures, 0.1f);
    }

    static IEnumerator<Wait> Show(Hand hand, int wins, int used, int taken)
    {
        yield return hand.Run(Prepare(hand, wins, used, taken));
        UIManager.Ins.Show(UIKey.UI_OneShot);
        yield return Wait.Seconds(2);
    }

    static IEnumerator<Wait> Prepare(Hand hand, int wins, int used, int taken)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 45, static player => player.CurPlayerInfo.Diamond = 1350));
        var now = GameHelper.GetCurTimestamp();
        // Here used stands before wins, the other way round than in Prepare's own parameters. The
        // later time is 114130 seconds ahead, or 31 hours, 42 minutes and 10 seconds.
        Manager.SetEventData(E_EventSign.OneShot, now - 100, used, wins, now + 114130, 0, taken);
    }
}
