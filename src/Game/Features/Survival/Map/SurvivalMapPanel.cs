using static BrickVolley.OZKEvent.EventType;

namespace BrickVolley;

/// <summary>The map of the new survival mode: a rabbit on its way to a golden box, strip by strip with five levels each.</summary>
[Page(UIKey.UI_SurvivalMap, address, ShowPublicUI = true)]
public sealed partial class SurvivalMapPanel : UIBase
{
    public const int OneMapBtnCount = 5;

    const string address = "Assets/Prefabs/UI/Survival/SurvivalMapPanel.prefab";
    const float untilOpen = 0.5f, walkTime = 0.5f;

    /// <summary>How far the bubble's tail stands out.</summary>
    const float tailDrop = 21;

    /// <summary>Of the landscape, for the strips in turn.</summary>
    const int firstLand = 3, lands = 2;

    /// <summary>The theme of each strip, from the top.</summary>
    readonly List<int> themeList = [];

    SurvivalMapControl control = null!;
    MountainTrail trail = null!;

    /// <summary>The player's level is closed by the main road.</summary>
    bool curLevelLock;

    /// <summary>The bubble's button leads right into the next level of the main road, not home.</summary>
    bool m_guideToNextNormalLevel;

    internal TrailLandscape Land = null!;
    internal Sprite[] Beside = [];
    internal RectNode Tail = null!;

    public VerticalScrollRect m_vsr = null!;
    public List<ThemeBtnOffset> themeBtnOffsetList = [];
    public TrailCompanion Rabbit = null!;
    public RectNode rect_rabbit = null!;

    public OtherMap ToPits = null!;
    public Slider sld_way = null!;
    public Label txt_way = null!;
    public Button btn_close = null!;

    public MapPlayButton Play = null!;

    // Why a level can't be played
    public RectNode rect_lockInfo = null!, rect_layout = null!;
    public Label txt_lockInfo = null!, txt_lockBtn = null!;
    public Node obj_lockBtn = null!;
    public Button btn_lockInfo = null!;
    public RectNode m_guideTargetRect = null!;

    /// <summary>The one made last, for what points at it.</summary>
    public static SurvivalMapPanel? Instance { get; private set; }

    protected override void OnCreate()
    {
        Instance = this;
        CanvasAdapter();
        control = Control<SurvivalMapControl>(UIKey.UI_SurvivalMap);
        Build(ConfigManager.Instance.Get<ChallengeConfig>()!.list);
        btn_lockInfo.Clicked = OnLockBtnClicked;
        Play.btn_Play.Clicked = OnClickPlay;
        btn_close.Clicked = static () =>
        {
            GameSoundManager.instance.playSound("button");
            UIManager.Ins.Show(UIKey.UI_Main);
        };
        EventManager.Instance.RegistEvent(CLICKBACK, OnClickBack);
        EventManager.Instance.RegistEvent(SurvivalMapCloseUnlockInfo, OnCloseInfo);
    }

    protected override void OnDestroy()
    {
        EventManager.Instance.RemoveEvent(CLICKBACK, OnClickBack);
        EventManager.Instance.RemoveEvent(SurvivalMapCloseUnlockInfo, OnCloseInfo);
    }

    /// <summary>The highest levels lie on top.</summary>
    void Build(List<ChallengeVO> levels)
    {
        // The strips keep their size in wide windows, where the land goes on at both sides.
        m_vsr.Init(1);
        m_vsr.AppendItem(levels.Count / OneMapBtnCount % 2 == 1 ? "MapItemTop0" : "MapItemTop1", null);
        themeList.Add(0);
        var groups = levels.Chunk(OneMapBtnCount).Select(static (group, number) => (Levels: group, Theme: number % 2));
        foreach (var (group, theme) in groups.Reverse())
        {
            var strip = new SurvivalItemData();
            foreach (var level in group)
                strip.AddData(level);
            m_vsr.AppendItem("MapItem" + theme, strip);
            themeList.Add(theme);
        }
        LayTrail(levels.Count);
        m_vsr.Refresh(VerticalScrollRect.RefreshMode.Max);
        m_vsr.Scrolled += OnScrolled;
    }

    /// <summary>The bubble stays while the player is led to its button.</summary>
    void OnScrolled(Vector2 position)
    {
        if (!m_guideToNextNormalLevel)
            HideLockInfo();
    }

    void LayTrail(int levels)
    {
        var places = Enumerable.Range(1, levels).Select(level => GetBtnContentAnchorPos(level) + new Vector2(0, m_vsr.ContentHeight)).ToList();
        trail = new([new(-places[0].X, places[0].Y - SurvivalMapItem.Step), .. places, new(0, m_vsr.ContentHeight - topStrip + boxHeight)]);
        Land.Show(trail, [.. places.Select(static (_, index) => firstLand + index / OneMapBtnCount % lands)],
            [.. places.Select((_, index) => new LevelSpriteStruct("", Beside[index % Beside.Length], new(420, -30)))]);
    }

    /// <summary>From the middle of the content's upper edge.</summary>
    public Vector2 GetBtnContentAnchorPos(int levelNumber)
    {
        var rows = m_vsr.m_data.m_list;
        var row = rows.Count - 1 - (levelNumber - 1) / OneMapBtnCount;
        if (levelNumber < 1 || row < 1 || themeBtnOffsetList.ElementAtOrDefault(themeList[row]) is not { } theme)
            return default;
        var place = theme.v2List.ElementAtOrDefault((levelNumber - 1) % OneMapBtnCount);
        return place with { Y = place.Y + rows[row].AnchorPositionY };
    }

    /// <summary>A strip has come into view: lower ones lie in front, and the rabbit before them all.</summary>
    internal void PutInOrder(SurvivalMapStrip strip)
    {
        var behind = m_vsr.Content!.GetAllBelow<SurvivalMapStrip>().FindAll(other => other.m_data?.Index < strip.m_data!.Index);
        strip.Node.SiblingIndex = 1 + behind.Select(static other => other.Node.SiblingIndex).DefaultIfEmpty(0).Max();
        rect_rabbit.MoveToFront();
        rect_lockInfo.MoveToFront();
    }

    public override void Refresh()
    {
        CancelCalls();
        HideLockInfo();
        ToPits.Refresh();
        GlobalValue.showSurvivalUp = false;
        m_vsr.Refresh(VerticalScrollRect.RefreshMode.Max);
        var current = Player.CurSurvivalLevelNum;
        curLevelLock = current <= trail.Levels && !control.IsSurvivalLevelUnlock(current);
        ShowPlay(current);
        m_guideToNextNormalLevel = control.needPlaySurvivalAnimation && current == 2 && curLevelLock;
        var isLoading = UIManager.Ins.BoxIsOpened(UIKey.UI_Loading);
        if (isLoading)
            CallLater(nameof(CloseLoading), untilOpen);
        // Only who comes from a battle sees the rabbit go on.
        control.needPlaySurvivalAnimation &= isLoading && !curLevelLock;
        ShowRabbitAtLevelImmediately(control.needPlaySurvivalAnimation ? current - 1 : curLevelLock ? control.GetBiggestSurvivalLevelYouCanPlay() : current);
        AutoMoveImmediately();
        Player.SurvivalEnterNum++;
        if (!m_guideToNextNormalLevel)
            return;
        OnBtnClickLevel(current, control.GetUnlockLevelByLevelId(current));
        UIManager.Ins.Show(UIKey.UI_SurvivalMapGuidePanel);
    }

    void ShowPlay(int current)
    {
        sld_way.Value = (current - 1f) / trail.Levels;
        txt_way.Text = $"{current - 1}/{trail.Levels}";
        if (current <= trail.Levels)
            Play.Show(SurvivalProgress.TripKey, current, curLevelLock);
        else
            Play.Node.Active = false;
    }

    void OnClickPlay()
    {
        var level = Player.CurSurvivalLevelNum;
        if (curLevelLock)
            OnLockBtnClicked();
        else
            OnBtnClickLevel(level, control.GetUnlockLevelByLevelId(level));
    }

    void CloseLoading()
    {
        EventManager.Instance.DispatchEvent(FINISH_LOADING);
        CheckIfPlayRabbitAni();
    }

    void CheckIfPlayRabbitAni()
    {
        if (!control.needPlaySurvivalAnimation || curLevelLock)
            return;
        control.needPlaySurvivalAnimation = false;
        RabbitMove(Player.CurSurvivalLevelNum);
    }

    void RabbitMove(int levelNumber)
    {
        HideLockInfo();
        Rabbit.Hop(trail, PlaceOf(levelNumber), 2, walkTime, height => Land.Lit = height);
    }

    void ShowRabbitAtLevelImmediately(int levelNumber)
    {
        Rabbit.Stand(PlaceOf(levelNumber));
        Land.Lit = PlaceOf(levelNumber).Y;
    }

    /// <summary>Beyond the last level it has reached the box.</summary>
    Vector2 PlaceOf(int level) => level > trail.Levels ? trail.End - new Vector2(225, 60) : trail[Math.Max(1, level)] + new Vector2(0, 22);

    void AutoMoveImmediately()
    {
        var level = control.GetBiggestSurvivalLevelYouCanPlay();
        m_vsr.ScrollToValueImmediately(m_vsr.m_data.m_list.Count - level / OneMapBtnCount - 0.2f * (level % OneMapBtnCount));
    }

    public void OnBtnClickLevel(int level, int unlockLevel)
    {
        m_vsr.StopMovement();
        var current = Player.CurSurvivalLevelNum;
        var place = GetBtnContentAnchorPos(level);
        if (Player.CurrentLevelNum < unlockLevel)
            DisplayInfo(LanUtil.getValue("ui_ball_text_locked-ball", unlockLevel), place, withButton: true);
        else if (level > current)
            DisplayInfo(LanUtil.getValue("adventure_text_complete_previous"), place, withButton: false);
        else
        {
            control.currentSelectSurvivalLevel = level;
            UIManager.Ins.Show(UIKey.UI_SurvivalPreviewPanel);
        }
    }

    /// <summary>Above the level; its tail points there, also at the edge of the screen.</summary>
    void DisplayInfo(string words, Vector2 place, bool withButton)
    {
        const float above = 110, widest = 230, room = 34;
        obj_lockBtn.Active = withButton;
        txt_lockBtn.Text = LanUtil.getValue("ui_home_level-popup_title", Player.CurrentLevelNum);
        rect_lockInfo.Active = false;
        rect_lockInfo.Active = true;
        rect_lockInfo.AnchoredPosition = place + new Vector2(0, above);
        txt_lockInfo.Text = words;
        txt_lockInfo.RectNode.Height = txt_lockInfo.PreferredSize(txt_lockInfo.RectNode.Width).Y;
        rect_layout.Height = txt_lockInfo.RectNode.Height + 2 * room + (withButton ? 136 : 8);
        // The header would hide it: then it hangs below the level.
        var isBelow = place.Y + m_vsr.Content!.AnchoredPosition.Y + above + rect_layout.Height > -headerHeight;
        if (isBelow)
            rect_lockInfo.AnchoredPosition = place - new Vector2(0, above);
        rect_layout.Pivot = new(0.5f, isBelow ? 1 : 0);
        rect_layout.AnchoredPosition = new(Math.Clamp(place.X, -widest, widest) - place.X, 0);
        Tail.Anchor(new(0.5f, isBelow ? 1 : 0), new(0.5f, isBelow ? 1 : 0));
        Tail.LocalScale = new(1, isBelow ? -1 : 1);
        Tail.AnchoredPosition = new(-rect_layout.AnchoredPosition.X, isBelow ? tailDrop : -tailDrop);
        rect_lockInfo.MoveToFront();
    }

    void HideLockInfo() => rect_lockInfo.Active = false;

    void OnCloseInfo(EventArgsBase? args) => HideLockInfo();

    public void OnLockBtnClicked()
    {
        GameSoundManager.instance.playSound("button");
        // What was pressed here must not be clicked once more when the pointer lets go.
        HideLockInfo();
        if (m_guideToNextNormalLevel)
        {
            m_guideToNextNormalLevel = false;
            GoNextNormalLevel();
            return;
        }
        UIManager.Ins.Show(UIKey.UI_Main);
        if (NextLevel.Exists)
            UIManager.Ins.Show(UIKey.UI_BattleReady);
    }

    void GoNextNormalLevel() => NextLevel.TryEnter(leave: mUIKey);

    void OnClickBack(EventArgsBase? args)
    {
        if (!IsActive)
            return;
        if (rect_lockInfo.Active)
            HideLockInfo();
        else
            UIManager.Ins.Show(UIKey.UI_Main);
    }
}
