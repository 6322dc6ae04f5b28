/*
 * Shows the medal round as an icon on the home page, with the player's place or a question mark in
 * its badge. Refresh and the medal event both lead to refreshMedalRankScore, which brings the
 * robots up to date and then the badge. Offer decides which box of the round opens by itself and
 * moves the saved stage on. GlobalValue.medalLv links the parts: while it isn't 0, a won medal is
 * still to fly, and the badge waits for showMedalAni.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The medal round and the player's place in it; a medal that was just won flies there.</summary>
public sealed class MedalHome : LeftIcon
{
    const string trail = "UI_trail_medal_fx";

    /// <summary>
    /// Ordered by medalLv, which counts from 1: 1 is gold, 2 silver, 3 and above copper.
    /// </summary>
    static readonly (string Medal, string Star)[] medals = [("gold", "level03_1"), ("silver", "level02_1"), ("copper", "level01_1")];

    public Label txt_MedalRankIndex = null!;
    public Node obj_norank_medal = null!;

    /// <summary>Knows "active": a medal has landed.</summary>
    public Animator btnMedalAni = null!;

    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_Medal;

    protected override string Act => _click_medal_race;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.UI_RefreshMainMenuMedal, refreshMedalRankScore)];

    static MedalRankControl Round => Control<MedalRankControl>(UIKey.UI_MedalRank);

    static bool HasJoined => Settings.MedalRank is MedalStage.Joined or MedalStage.Playing;

    protected override Node BuildPicture()
    {
        txt_MedalRankIndex = Text(40, 60, Tone.Red.Letters);
        obj_norank_medal = Picture("Ui/sign_question", 36);
        btnMedalAni = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.5f).Zoom("", Ease.OutBack, (0, 1), (0.15f, 1.3f), (0.5f, 1)));
        return new RectNode("Medal", 130, 130, btnMedalAni).With(Picture("Ui/icon_medal", 130), Badge(txt_MedalRankIndex, obj_norank_medal));
    }

    public override void Refresh()
    {
        if (!Manager.SpCheckLock)
            refreshMedalRankScore();
    }

    public override bool IsDue()
    {
        MedalRankOpenControl.CheckOpen();
        // While the round runs, a player who hasn't joined and has no next level doesn't get the
        // icon. After its end only an unseen result or an untaken reward keeps it there.
        return GameHelper.ActiveIsOpen && (Now < Settings.MedalRankEndTime && (NextLevel.Exists || HasJoined) || Round.OwesResult);
    }

    /// <summary>
    /// The pattern tests the difference and names it in one go; at exactly 0 the round already
    /// counts as finished.
    /// </summary>
    protected override string TimeLeft() => Settings.MedalRankEndTime - Now is > 0 and var left
        ? GameHelper.FormatTimeHMS(left)
        : LanUtil.getValue("event_title_finished");

    protected override void Open()
    {
        var isOpen = GameHelper.ActiveIsOpen && Now >= Settings.MedalRankStartTime;
        if (isOpen || Now <= Settings.MedalRankEndTime)
            UIManager.Ins.Show(Settings.MedalRank == MedalStage.Open ? UIKey.UI_MedalRankOpen : UIKey.UI_MedalRank);
    }

    /// <summary>Invites to a new round while there are levels to win medals in, shows a running one once, and its result.</summary>
    public HomeStep Offer()
    {
        if (!GameHelper.ActiveIsOpen)
            return HomeStep.End;
        var isRunning = Settings.MedalRankEndTime > Now;
        if (isRunning && Settings.MedalRank == MedalStage.Open && !Control<MedalRankOpenControl>(UIKey.UI_MedalRankOpen).isOpened
            && Player.CurrentLevelNum >= GameSetting.mMedalUnlockLv && NextLevel.Exists)
            return Offer(UIKey.UI_MedalRankOpen);
        // A running round is shown when the stage is Joined, which the next lines turn into
        // Playing, so later only a gift that can be taken brings it up again. A finished one comes
        // back as long as something is owed, even with its result already shown.
        if (isRunning ? Settings.MedalRank != MedalStage.Joined && !Round.HasReward() : !Round.OwesResult)
            return HomeStep.Nothing;
        // OwesResult depends on this stage, so it may change only after the test above. It is
        // saved before the box opens, so a restart doesn't count the round as unseen.
        Settings.MedalRank = isRunning ? MedalStage.Playing : MedalStage.ResultShown;
        Manager.SaveSettingDataToDisk();
        // A running round's box that is already open isn't shown a second time.
        return isRunning && UIManager.Ins.BoxIsOpened(UIKey.UI_MedalRank) ? HomeStep.Opened : Offer(UIKey.UI_MedalRank);
    }

    /// <summary>From the Play button to here, or to the page of all events while others have this place.</summary>
    internal IEnumerator<Wait> showMedalAni()
    {
        // Needs a medalLv of at least 1, since 0 would give the index -1. It has to be read before
        // the next line clears it.
        var (medal, star) = medals[Math.Min(GlobalValue.medalLv, medals.Length) - 1];
        GlobalValue.medalLv = 0;
        var sky = Menu.tran_effParent;
        var effect = GameEffectManager.instance.PlayLocalUIEffect(trail, sky, sky.ToLocal(Menu.btn_enterBattle.Node.Position), 1.4f);
        // Without the effect the badge isn't renewed here, but medalLv is already 0, so the next
        // refreshMedalRankScore does it.
        if (effect is null)
            yield break;
        SpriteHelper.SetImage(effect[0].Get<Image>(), $"Assets/Prefabs/Sprites/MedalRank/medal_race_icon_{medal}_0.png", UIKey.UI_Main, true);
        SpriteHelper.SetImage(effect[1].Get<Image>(), $"{ConstValue.UIEventIconPath}{star}.png", UIKey.UI_Main, false);
        yield return Wait.Seconds(1);
        GameSoundManager.instance.playSound("sound_star_fly");
        effect.MoveTo((Button.IsActive ? Button.Node : World.Find<PublicUI>()!.btn_Active.Node).Position, 0.4f);
        effect.ScaleTo(0.3f, 0.4f);
        var motion = effect.Need<Animator>();
        motion.Enabled = false;
        // Shorter than the flight of 0.4, so the icon starts to pulse 0.08 seconds before the
        // medal arrives. The new place follows 0.2 seconds later.
        yield return Wait.Seconds(0.32f);
        btnMedalAni.SetTrigger("active");
        motion.Enabled = true;
        yield return Wait.Seconds(0.2f);
        refreshMedalRankIndex();
    }

    /// <summary>
    /// Serves as event handler and as a plain call, and doesn't look at the arguments. The robots
    /// are checked before the badge, because their scores decide the player's place.
    /// </summary>
    void refreshMedalRankScore(EventArgsBase? args = null)
    {
        MedalRankOpenControl.CheckOpen();
        if (!GameHelper.ActiveIsOpen)
            return;
        if (Now <= Settings.MedalRankEndTime && HasJoined)
            MedalRankRobotMgr.Ins.OpenRankCheckRobot();
        // A medal still has to land.
        if (GlobalValue.medalLv == 0)
            refreshMedalRankIndex();
    }

    void refreshMedalRankIndex()
    {
        obj_norank_medal.Active = !HasJoined;
        // GetMyRank sorts the whole table anew and replaces the control's RankDatas and Me, so it
        // is more than a read and is called only for a player who has joined.
        txt_MedalRankIndex.Text = HasJoined ? Round.GetMyRank().ToString() : "";
    }
}
