/*
 * Takes pictures of survival battles of both kinds, the pit's and the rabbit's, from the guides to
 * winning and losing. Enter prepares the player's record at the home screen and opens a level
 * through Open, and Play goes on from there until the player can aim. Places build on each other,
 * as PitRetry on PitQuit on PitPause. Battle and Hud are looked up at each use, so they always
 * mean the level now running, and need one to be there.
 */
using System.Runtime.CompilerServices;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Pictures;

/// <summary>The screens around survival battles of both kinds, from the opening to the way home.</summary>
static class SurvivalBattlePlaces
{
    static SurvivalHud Hud => World.Find<SurvivalHud>()!;

    static BattleBase Battle => BattleBase.Running!;

    /// <summary>Along the way on which the real game opens, with nothing seen before.</summary>
    /// <param name="isNew">The rabbit's levels, which only players of long ago have.</param>
    static IEnumerator<Wait> Enter(Hand hand, int number, bool isNew = false, bool isGuided = false)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 12, player =>
        {
            var (record, settings) = (player.CurPlayerInfo, player.CurSettingInfo);
            (record.Diamond, NewSurvivalLevel(record)) = (1350, isNew ? Math.Max(number, 2) : 0);
            record.CurSurvivalLevelNum = Math.Max(number, NewSurvivalLevel(record));
            (settings.SurvivalGuideStep, settings.SurvivalGuides) = (isGuided ? 0 : 2, isGuided ? [] : [.. GameSetting.mSurvivalGuideLvs]);
        }));
        yield return hand.Run(Open(number));
    }

    static IEnumerator<Wait> Open(int number)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        // Only ever raises the record: opening level 1 with a record of 2 leaves it at 2.
        player.CurSurvivalLevelNum = Math.Max(number, player.CurSurvivalLevelNum);
        SurvivalProgress.EnterBattle(number);
        // All three must hold. When one level follows another, the former one's hud may still be
        // there, and only the level's number tells that the new one has come.
        yield return Wait.Until(() => World.Find<SurvivalHud>() is not null && World.Find<LoadingPanel>() is null
            && LevelManager.Instance.GetLevelNum() == number);
    }

    static IEnumerator<Wait> Play(Hand hand, int number, bool isNew = false)
    {
        yield return hand.Run(Enter(hand, number, isNew));
        yield return hand.Run(UntilAim());
    }

    static IEnumerator<Wait> UntilAim()
    {
        // Play is the state in which the player aims; the pause after it lets the picture settle.
        yield return Wait.Until(static () => Battle.CurBattleState == States.Play);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>A picture of each level at its first aim.</summary>
    [Place(Seconds = 400)]
    static IEnumerator<Wait> PitLevels(Hand hand) => All(hand, 20, "pitlevel", isNew: false);

    [Place(Seconds = 400)]
    static IEnumerator<Wait> RabbitLevels(Hand hand) => All(hand, 25, "rabbitlevel", isNew: true);

    static IEnumerator<Wait> All(Hand hand, int last, string film, bool isNew)
    {
        // Enter has already opened level 1, so the loop opens levels only from 2 on. The last
        // level is included, and its number is added to the film's name, as in pitlevel20.
        yield return hand.Run(Enter(hand, 1, isNew));
        for (var number = 1; number <= last; number++)
        {
            if (number > 1)
                yield return hand.Run(Open(number));
            yield return hand.Run(UntilAim());
            yield return hand.Film(film + number, 1, 0);
        }
    }

    static IEnumerator<Wait> Wheel(Hand hand) => Play(hand, 1);

    [Place]
    static IEnumerator<Wait> PitOpening(Hand hand)
    {
        yield return hand.Run(Enter(hand, 1));
        yield return hand.Film("pitopening", 16, 0.22f);
    }

    [Place]
    static IEnumerator<Wait> PitHud(Hand hand) => Wheel(hand);

    [Place]
    static IEnumerator<Wait> PitHudSnow(Hand hand)
    {
        yield return hand.Run(Play(hand, 14));
        Battle.doFire(new(0.4f, 1));
        yield return Wait.Seconds(1.2f);
    }

    [Place]
    static IEnumerator<Wait> PitVolley(Hand hand)
    {
        yield return hand.Run(Wheel(hand));
        Battle.doFire(new(0.55f, 1));
        yield return Wait.Seconds(1.2f);
    }

    [Place]
    static IEnumerator<Wait> PitKey(Hand hand)
    {
        yield return hand.Run(Wheel(hand));
        Battle.doFire(new(0.27f, 1));
        // Short, so that the film begins while the volley is still on its way.
        yield return Wait.Seconds(0.5f);
        yield return hand.Film("pitkey", 12, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> PitGuide(Hand hand) => Guide(hand, 1, "pitguide");

    [Place]
    static IEnumerator<Wait> SharkGuide(Hand hand) => Guide(hand, 2, "sharkguide");

    [Place]
    static IEnumerator<Wait> RabbitGuide(Hand hand) => Guide(hand, 1, "rabbitguide", isNew: true);

    /// <summary>What comes later: trams, vines, spikes and acid.</summary>
    [Place(Seconds = 120)]
    static IEnumerator<Wait> RabbitGuides(Hand hand)
    {
        yield return hand.Run(Enter(hand, 2, isNew: true, isGuided: true));
        // Enter has already opened level 2, so only the later numbers are opened in the loop.
        foreach (var number in GameSetting.mSurvivalGuideLvs.Skip(1))
        {
            if (number > 2)
            {
                UIManager.Ins.Hide(UIKey.UI_SURIVAL_BATTLEPAGE, true);
                yield return hand.Run(Open(number));
            }
            yield return Wait.Until(static () => World.Find<SurvivalGuide>() is not null);
            yield return Wait.Seconds(1.6f);
            yield return hand.Film("rabbitguide_level" + number, 1, 0);
            yield return hand.Click(View.Size / 2);
            // Waits until the guide has given way to aiming, so that the next level isn't opened
            // in the middle of it.
            yield return hand.Run(UntilAim());
        }
    }

    static IEnumerator<Wait> Guide(Hand hand, int number, string film, bool isNew = false)
    {
        yield return hand.Run(Enter(hand, number, isNew, isGuided: true));
        for (var step = 0; step < 3; step++)
        {
            // A guide may have fewer than three steps. Play is accepted too, so that the loop
            // doesn't wait for a step that never comes; the pictures left then show the battle.
            yield return Wait.Until(static () => World.Find<SurvivalGuide>() is not null || Battle.CurBattleState == States.Play);
            yield return hand.Film(film + step, 4, 0.35f);
            yield return hand.Click(View.Size / 2);
        }
    }

    [Place]
    static IEnumerator<Wait> PitPause(Hand hand) => Pause(hand, Wheel(hand));

    [Place]
    static IEnumerator<Wait> PitPauseSnow(Hand hand) => Pause(hand, Play(hand, 14));

    /// <summary>
    /// The way is handed over unstarted: calling an iterator method runs none of its body, and only
    /// hand.Run sets it going.
    /// </summary>
    static IEnumerator<Wait> Pause(Hand hand, IEnumerator<Wait> way)
    {
        yield return hand.Run(way);
        yield return hand.Click(Hud.btn_pause);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> PitQuit(Hand hand)
    {
        yield return hand.Run(PitPause(hand));
        yield return hand.Click(Hud.btn_openQuit);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> PitRetry(Hand hand)
    {
        yield return hand.Run(PitQuit(hand));
        yield return hand.Click(Hud.btn_Quit);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> PitWon(Hand hand)
    {
        yield return hand.Run(Wheel(hand));
        Battle.doFire(new(0.3f, 1));
        yield return Wait.Seconds(0.3f);
        // Here the win isn't called with doWin. The valve's brick is killed while the volley is
        // under way, and the film, 24 pictures half a second apart, follows what the game makes of
        // it.
        World.Find<WaterValve>()!.Node.Need<BrickBase>().ReduceHpWithOutCheck(BrickBase.SureKill);
        yield return hand.Film("pitwon", 24, 0.5f);
    }

    [Place]
    static IEnumerator<Wait> PitWonTwice(Hand hand)
    {
        yield return hand.Run(Wheel(hand));
        Battle.doWin();
        // The panel comes some time after doWin, and its button can't be clicked before.
        yield return Wait.Until(static () => Hud.WinPanel.IsActive);
        yield return Wait.Seconds(1);
        yield return hand.Click(Hud.WinPanel.btn_Ad);
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> PitLost(Hand hand)
    {
        yield return hand.Run(Wheel(hand));
        Battle.doLose();
        yield return hand.Film("pitlost", 10, 0.3f);
    }

    [Place]
    static IEnumerator<Wait> RabbitHud(Hand hand) => Play(hand, 7, isNew: true);

    [Place]
    static IEnumerator<Wait> RabbitLastRound(Hand hand)
    {
        yield return hand.Run(RabbitHud(hand));
        // Uses up the rounds until one is left. Each pass fires a volley, calls the balls back
        // after 0.2 seconds and waits for the next aim, so the loop relies on GetRound going down
        // with each volley.
        while (BattleManager.Instance.GetRound() > 1)
        {
            Battle.doFire(new(-1, 0.2f));
            yield return Wait.Seconds(0.2f);
            Battle.ReycleAllBalls(true, 0.05f);
            yield return Wait.Until(static () => Battle.CurBattleState == States.Play);
        }
        yield return hand.Film("lastround", 5, 0.2f);
    }

    [Place]
    static IEnumerator<Wait> RabbitWon(Hand hand)
    {
        yield return hand.Run(RabbitHud(hand));
        Battle.doWin();
        yield return Wait.Until(static () => Hud.WinPanel.IsActive);
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> RabbitLost(Hand hand)
    {
        yield return hand.Run(RabbitHud(hand));
        Battle.doLose();
        // doLose doesn't bring the panel at once, so the pause for the picture is only counted
        // from when it is active.
        yield return Wait.Until(static () => Hud.LosePanel.IsActive);
        yield return Wait.Seconds(0.6f);
    }

    /// <summary>
    /// Reaches the field itself, so that Enter can both read and assign it. The runtime finds it by
    /// this text: if the field is renamed, the build still passes and the first call throws.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "mNewSurvivalLevelNum")]
    static extern ref int NewSurvivalLevel(PlayerInfo7 player);
}
