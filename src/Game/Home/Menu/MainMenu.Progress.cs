namespace BrickVolley;

/// <summary>
/// What a won level has brought, one after the other: stars fly into the season pass, a medal to its round, and the
/// road leads on to the next level.
/// </summary>
public sealed partial class MainMenu
{
    const float pressTime = 0.34f;

    /// <summary>From the Play button's first move to its new number.</summary>
    const float levelUptime = 0.4f;

    Routine? progress;

    void afterCloseLoading()
    {
        // The window may get its focus back in the middle of it.
        progress?.Stop();
        if (Manager.ShowUpAni)
            progress = Run(ShowProgress());
        else
        {
            enableAllBtn();
            CheckShowBox();
            checkShowNewEvents();
        }
        foreach (var part in Parts)
            part.Arrive();
    }

    static void checkShowNewEvents()
    {
        if (Control<EventsControl>(UIKey.UI_Events).showNewObj())
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShowNewEvent);
    }

    IEnumerator<Wait> ShowProgress()
    {
        if (Manager.ShowAddStarAni)
        {
            disableAllBtn();
            yield return Run(Part<SeasonPassHome>().showStarAni());
            Part<RaceHome>().StarsHaveLanded();
            Manager.ShowAddStarAni = false;
        }
        yield return Wait.Seconds(0.2f);
        if (GlobalValue.medalLv > 0)
        {
            yield return Run(Part<MedalHome>().showMedalAni());
            yield return Wait.Seconds(0.2f);
        }
        yield return Run(showUpLevelAni());
    }

    IEnumerator<Wait> showUpLevelAni()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ButtonEnalbe, new TEventArgs<bool>(false));
        enterGameBtnAni.SetTrigger("active");
        road.Advance(Player.CurrentLevelNum, levelUptime);
        yield return Wait.Seconds(pressTime);
        enterBattleBtnEff.Active = true;
        yield return Wait.Seconds(levelUptime - pressTime);
        GameSoundManager.instance.playSound("sound_main_button");
        ShowLevel(Player.CurrentLevelNum);
        enableAllBtn();
        checkShowNewEvents();
        if (refreshTheme(Player.CurrentLevelNum))
        {
            Run(showThemeUnlock());
            CallLater(nameof(CallCheckShowBox), 1);
        }
        else
            CheckShowBox();
        Manager.ShowUpAni = false;
        yield return Wait.Seconds(1.3f - levelUptime + pressTime);
        enterBattleBtnEff.Active = false;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ButtonEnalbe, new TEventArgs<bool>(true));
    }
}
