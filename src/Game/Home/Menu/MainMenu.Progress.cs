namespace BrickVolley;

/// <summary>
/// What a won level has brought, one after the other: stars fly into the season pass, a medal to its ranking, and the
/// road leads on to the next level.
/// </summary>
public sealed partial class MainMenu
{
    const string starTrail = "UI_default_trail_stars_fx";
    const string medalTrail = "UI_trail_medal_fx";
    const float pressTime = 0.34f;

    static readonly (string Medal, string Star)[] medals = [("gold", "level03_1"), ("silver", "level02_1"), ("copper", "level01_1")];

    Vector2[] starNorPoss = [];
    Routine? progress;

    public Node[] stars = [];
    public Animator[] starAnis = [];

    /// <summary>Seconds between two stars that appear.</summary>
    public float starTime = 1.6f;

    public float waitTofly = 0.6f;
    public float flytime = 0.26f;

    /// <summary>Between two stars that leave.</summary>
    public float waitflytime = 0.16f;

    /// <summary>By how much the goal reacts before the star has arrived.</summary>
    public float offsettime = 0.1f;

    /// <summary>From the Play button's first move to its new number.</summary>
    public float levelUptime = 0.4f;

    /// <summary>Medals fly over everything else.</summary>
    public Node tran_effParent = null!;

    void afterCloseLoading()
    {
        // The window may get its focus back in the middle of it.
        progress?.Stop();
        if (Manager.ShowUpAni)
            progress = Run(Manager.ShowAddStarAni ? showStarAni() : showUpLevelAni());
        else
        {
            Race.GetMyRank();
            setRaceRankIndex();
            enableAllBtn();
            CheckShowBox();
            checkShowNewEvents();
        }
        Run(RefreshSubscibeSign());
    }

    static void checkShowNewEvents()
    {
        if (Events.showNewObj())
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShowNewEvent);
    }

    IEnumerator<Wait> showStarAni()
    {
        Log.Debug("showStarAni:" + Manager.GetStarNum);
        disableAllBtn();
        var count = Math.Min(Manager.GetStarNum, stars.Length);
        for (var i = 0; i < count; i++)
        {
            starAnis[i].Enabled = true;
            stars[i].LocalPosition = starNorPoss[i];
            stars[i].Zoom = 1;
            stars[i].Active = true;
            GameSoundManager.instance.playSound("sound_star_appear");
            yield return Wait.Seconds(i < count - 1 ? starTime : waitTofly);
        }
        for (var i = 0; i < count; i++)
        {
            FlyStar(stars[i], starAnis[i]);
            yield return Wait.Seconds(waitflytime);
        }
        playRaceRankAni = IsRacing;
        Manager.ShowAddStarAni = false;
        yield return Run(showUpLevelAni());
    }

    void FlyStar(Node star, Animator animator)
    {
        var goal = btn_GetClaimReward.Node.Position;
        var trail = GameEffectManager.instance.PlayUIEffect(starTrail, star.Parent, star.Position, flytime + 0.5f);
        animator.Enabled = false;
        var flight = new Sequence(this).Then(star.MoveTo(goal, flytime)).With(star.ScaleTo(0.2f, flytime));
        if (trail is not null)
            flight.With(trail.MoveTo(goal, flytime));
        flight.At(flytime - offsettime, () =>
        {
            var isEnough = Player.star - Manager.GetStarNum >= getFreeRewardTarA();
            (isEnough ? GetRewardBtnAni : ClaimRewardBtnAni).SetTrigger("active");
        });
        flight.At(flytime, () =>
        {
            star.Active = false;
            Manager.GetStarNum = Math.Max(Manager.GetStarNum - 1, 0);
            refreshClaimRewardUIA();
        });
        GameSoundManager.instance.playSound("sound_star_fly");
    }

    IEnumerator<Wait> showUpLevelAni()
    {
        yield return Wait.Seconds(0.2f);
        if (GlobalValue.medalLv > 0)
        {
            yield return Run(showMedalAni());
            yield return Wait.Seconds(0.2f);
        }
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ButtonEnalbe, new TEventArgs<bool>(false));
        enterGameBtnAni.SetTrigger("active");
        road.Advance(Player.CurrentLevelNum, levelUptime);
        yield return Wait.Seconds(pressTime);
        enterBattleBtnEff.Active = true;
        yield return Wait.Seconds(levelUptime - pressTime);
        GameSoundManager.instance.playSound("sound_main_button");
        ShowLevel(Player.CurrentLevelNum);
        refreshLevelReward();
        enableAllBtn();
        checkShowNewEvents();
        ShowWeekday();
        if (refreshTheme(Player.CurrentLevelNum))
        {
            Run(showThemeUnlock());
            TaskletController.DelayDoAction(1, CallCheckShowBox);
        }
        else
            CheckShowBox();
        Manager.ShowUpAni = false;
        yield return Wait.Seconds(1.3f - levelUptime + pressTime);
        enterBattleBtnEff.Active = false;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ButtonEnalbe, new TEventArgs<bool>(true));
    }

    /// <summary>From the Play button to the medal ranking.</summary>
    IEnumerator<Wait> showMedalAni()
    {
        var (medal, star) = medals[Math.Min(GlobalValue.medalLv, medals.Length) - 1];
        GlobalValue.medalLv = 0;
        var effect = GameEffectManager.instance.PlayLocalUIEffect(medalTrail, tran_effParent, tran_effParent.ToLocal(btn_enterBattle.Node.Position), 1.4f);
        if (effect is null)
            yield break;
        SpriteHelper.SetImage(effect[0].Get<Image>(), $"Assets/Prefabs/Sprites/MedalRank/medal_race_icon_{medal}_0.png", mUIKey, true);
        SpriteHelper.SetImage(effect[1].Get<Image>(), $"{ConstValue.UIEventIconPath}{star}.png", mUIKey, false);
        yield return Wait.Seconds(1);
        GameSoundManager.instance.playSound("sound_star_fly");
        effect.MoveTo(btn_MedalRank.Node.Position, 0.4f);
        effect.ScaleTo(0.3f, 0.4f);
        var motion = effect.Need<Animator>();
        motion.Enabled = false;
        yield return Wait.Seconds(0.32f);
        btnMedalAni.SetTrigger("active");
        motion.Enabled = true;
        yield return Wait.Seconds(0.2f);
        refreshMedalRankIndex();
    }
}
