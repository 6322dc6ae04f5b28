using static BrickVolley.G_main_survival_scene_g_act;
using static BrickVolley.OZKEvent.EventType;

namespace BrickVolley;

/// <summary>
/// The map of the old survival mode, the one that new players have: a trail up a mountain, and the box that its keys open.
/// </summary>
[Page(UIKey.UI_SurvivalMapPanelA, address, ShowPublicUI = true)]
public sealed partial class SurvivalMapPanelA : UIBase
{
    const string address = "Assets/Prefabs/UI/Survival/SurvivalMapPanelA.prefab";

    /// <summary>Until the loading screen is gone, and then until the companion goes on.</summary>
    const float untilOpen = 0.5f, untilUp = 0.8f;

    /// <summary>In which nothing else wants the player.</summary>
    const float untilRabbit = 4;

    const float untilGuide = 1.5f;

    /// <summary>The companion stops before a level that is still closed.</summary>
    const float beforeLocked = 200;

    /// <summary>Of the player's level, as a share of the view from the top.</summary>
    const float currentHeight = 0.5f;

    SurvivalMapControlA mControl = null!;
    MountainTrail trail = null!;

    /// <summary>The level that the map shows as the player's: after a win the one before, until the companion goes on.</summary>
    int shownLevel;

    internal MountainLandscape Land = null!;
    internal LevelRewardAsset Pictures = null!;
    internal Sprite Walking = null!, Worried = null!, Cheering = null!;

    public FlexibleScrollView Scroll = null!;
    public TrailCompanion Companion = null!;
    public Button btn_close = null!;
    public OtherMap ToRabbit = null!;

    public MapPlayButton Play = null!;

    static ChallengeAVO? CurrentRow => DataHelper.GetChallengeAVO(Player.CurSurvivalLevelNum);

    /// <summary>A pit that was won or begun stays open.</summary>
    internal static bool IsLocked(ChallengeAVO level) => Player.CurrentLevelNum < level.unlockLv && Player.CurSurvivalLevelNum <= level.id
        && Manager.findSuirvalLevelData(level.id) is not { PlayTimes: > 0 };

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_OpenBox.Clicked = OnClickOpenBox;
        Play.btn_Play.Clicked = OnClickPlay;
        guideMask.Resettled = PlaceGuide;
        Scroll.Init(UpdateItem);
    }

    /// <summary>What it hears while it shows.</summary>
    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (CLICKBACK, OnClickBack), (UI_Show_Survival_Guide, OnShowGuide), (Game_ClaimGiftBox, OnGetGift),
        (UI_BallInfoToShop, OnBallInfoToShop), (UI_CloseRewardUI, OnRewardClosed),
    ];

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvents(Handlers);
        guideMask.clickResult += GuideResult;
    }

    protected override void OnDisable()
    {
        HideGuide();
        (GlobalValue.SurvivalKeyAdd, GlobalValue.showSurvivalUp) = (0, false);
        lockOpenBox = false;
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
        guideMask.clickResult -= GuideResult;
    }

    public override void Refresh()
    {
        Report(_show);
        Player.SurvivalEnterNum++;
        Manager.SaveDataToDisk(0.1f);
        CancelCalls();
        StopRoutines();
        HideGuide();
        mControl = Control<SurvivalMapControlA>();
        var isUp = GlobalValue.showSurvivalUp;
        GlobalValue.showSurvivalUp = false;
        ShowTrail(isUp ? Player.CurSurvivalLevelNum - 1 : Player.CurSurvivalLevelNum);
        obj_goldboxnum.Active = false;
        ToRabbit.Refresh();
        refreshBox();
        CallLater(nameof(CloseLoading), untilOpen);
        if (isUp)
            Run(GoOn());
        if (SurvivalProgress.IsRabbitWaiting)
            Run(LeadOver());
    }

    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
    }

    void CloseLoading()
    {
        EventManager.Instance.DispatchEvent(FINISH_LOADING);
        if (GlobalValue.SurvivalKeyAdd > 0)
            Run(ShowKeyAdd());
        else
            OpenWhenFull();
    }

    void ShowTrail(int level)
    {
        shownLevel = Math.Max(1, level);
        if (mControl.DataList is not { Count: > 0 } levels)
            return;
        var rows = levels.AsEnumerable().Reverse().ToList();
        trail = new([new(SurvivalMapItemA.Side, footHeight + SurvivalMapItemA.StoneHeight - SurvivalMapItemA.Step),
            .. rows.Select(static (row, index) => new Vector2(row.id % 2 == 1 ? -SurvivalMapItemA.Side : SurvivalMapItemA.Side,
                footHeight + index * SurvivalMapItemA.Step + SurvivalMapItemA.StoneHeight)),
            new(0, footHeight + (rows.Count - 1) * SurvivalMapItemA.Step + SurvivalMapItemA.StoneHeight + untilFlag)]);
        Land.Beside = [.. rows.Select(row => Pictures.Find(row.showKey))];
        Land.Show(trail, [.. rows.Select(static row => row.theme)]);
        Scroll.ShowList([.. mControl.types]);
        if (Player.CurSurvivalLevelNum > levels.Count)
            Scroll.ToTop();
        else
            Scroll.ToIndex(levels.Count - Math.Max(1, Player.CurSurvivalLevelNum), 0.6f, currentHeight);
        var (place, mood) = PlaceOf(shownLevel);
        Companion.Stand(place, mood);
        Land.Lit = place.Y;
        Companion.Node.MoveToFront();
        ShowPlay();
    }

    void UpdateItem(Node cell, int index)
    {
        var level = mControl.DataList![index];
        cell.Need<SurvivalMapItemA>().UpdateItem(level, shownLevel, level == mControl.DataList.FindLast(IsLocked));
        Companion.Node.MoveToFront();
    }

    /// <summary>Where a level is seen, in the world, and how large.</summary>
    internal (Vector2 Place, float Size) See(int level)
    {
        Land.Look();
        var (place, size) = Land.See(trail[level]);
        return (Land.Node.ToWorld(place), size);
    }

    /// <summary>The last cub is safe. Once the companion has cheered on its summit, and all gifts are open, the rabbit calls.</summary>
    static IEnumerator<Wait> LeadOver()
    {
        for (var calm = 0f; calm < untilRabbit; calm = UIManager.Ins.HasBox ? 0 : calm + Clock.Delta)
            yield return Wait.Frame;
        UIManager.Ins.Show(UIKey.UI_SurvivalOpenBox);
    }

    SurvivalMapItemA? ItemOf(int level) =>
        Node.GetAllBelow<SurvivalMapItemA>().Find(item => item.IsActive && item.Node.Name == (mControl.DataList!.Count - level).ToString());

    /// <summary>Where the companion stands for a level, and how it looks: beyond the last one it has arrived.</summary>
    (Vector2 Place, Sprite Mood) PlaceOf(int level) =>
        level > trail.Levels ? (trail.End - new Vector2(0, 24), Cheering)
        : DataHelper.GetChallengeAVO(level) is { } row && IsLocked(row) ? (trail.PointAt(trail[level].Y - beforeLocked), Worried)
        : (trail[level] + new Vector2(0, 24), Walking);

    /// <summary>The level that was won gets its check, its lantern lights, and the companion goes on to the next one.</summary>
    IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(untilUp);
        var won = shownLevel++;
        Scroll.UpdateList();
        ItemOf(won)?.Motion.Play("done");
        GameSoundManager.instance.playSound("sound_star_appear");
        var (place, mood) = PlaceOf(shownLevel);
        Companion.Hop(trail, place, 3, 0.9f, height => Land.Lit = height, () => Companion.Stand(place, mood));
        // A new player may not know yet what the padlock means.
        if (won == 1 && SurvivalMapControlA.MaxSurvivalLv < 2)
        {
            yield return Wait.Seconds(untilGuide);
            EventManager.Instance.DispatchEvent(UI_Show_Survival_Guide, new TEventArgs<RectNode>(Play.RectNode));
        }
    }

    void ShowPlay()
    {
        if (CurrentRow is { } level)
            Play.Show(SurvivalProgress.RescueKey, level.id, IsLocked(level));
        else
            Play.Node.Active = false;
    }

    void OnClickPlay()
    {
        if (CurrentRow is not { } level)
            return;
        if (IsLocked(level))
            OnClickEnterNormalBattle();
        else
            OnClickItem(level, Play.Node.Position);
    }

    /// <param name="place">In the world.</param>
    internal void OnClickItem(ChallengeAVO level, Vector2 place)
    {
        Report(_click_level);
        GameSoundManager.instance.playSound("button");
        var current = Player.CurSurvivalLevelNum;
        if (level.id == current && !IsLocked(level))
        {
            Manager.SaveDataToDisk(0.1f);
            SurvivalProgress.EnterBattle(level.id);
            return;
        }
        var words = level.id < current ? LanUtil.getValue("adventure_text_already_finished")
            : IsLocked(level) ? LanUtil.getValue("tutorial_text_item_unlock", level.unlockLv)
            : LanUtil.getValue("adventure_text_complete_previous");
        UIManager.Ins.ShowUpTip(Node[0], words, new(0, Node[0].ToLocal(place).Y + 130));
    }

    internal void OnClickEnterNormalBattle()
    {
        GameSoundManager.instance.playSound("button");
        BattleEntry.TryEnter(leave: mUIKey);
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        UIManager.Ins.Show(UIKey.UI_Main);
    }

    void OnClickBack(EventArgsBase? args)
    {
        if (!guideMask.Node.Active)
            UIManager.Ins.Show(UIKey.UI_Main);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_main_survival_scene(act, Player.CurSurvivalLevelNum);
}
