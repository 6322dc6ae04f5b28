using static BrickVolley.OZKEvent.EventType;

namespace BrickVolley;

/// <summary>The map of the new survival mode: a rabbit on its way to a golden box, strip by strip with five levels each.</summary>
[Page(UIKey.UI_SurvivalMap, address, ShowPublicUI = true)]
public sealed partial class SurvivalMapPanel : UIBase
{
    public const int OneMapBtnCount = 5;

    const string address = "Assets/Prefabs/UI/Survival/SurvivalMapPanel.prefab";
    const float untilOpen = 0.5f, walkTime = 0.5f;

    /// <summary>From the bubble's edge to the middle of its tail.</summary>
    const float tailDrop = 9;

    /// <summary>Of the player's level, above the list's lower edge: the button lies below it.</summary>
    const float levelHeight = 500;

    /// <summary>With its ears.</summary>
    static readonly Vector2 rabbitSize = new(150, 410);

    /// <summary>Where the rabbit and its box stand in the end, from the way to the door.</summary>
    static readonly Vector2 beforeDoor = new(240, -110);

    /// <summary>The theme of each strip, from the top.</summary>
    readonly List<int> themeList = [];

    SurvivalMapControl control = null!;
    MountainTrail trail = null!;

    /// <summary>The player's level is closed by the main road.</summary>
    bool curLevelLock;

    /// <summary>The bubble's button leads right into the next level of the main road, not home.</summary>
    bool m_guideToNextNormalLevel;

    internal TrailLandscape Land = null!;
    internal RectNode GoldBox = null!;
    internal Sprite Walking = null!, Cheering = null!;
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
        m_vsr.AppendItem("MapTop", null);
        themeList.Add(0);
        var groups = levels.Chunk(OneMapBtnCount).ToList();
        for (var number = groups.Count - 1; number >= 0; number--)
        {
            var strip = new SurvivalItemData();
            foreach (var level in groups[number])
                strip.AddData(level);
            m_vsr.AppendItem("MapItem", strip);
            themeList.Add(number % themeBtnOffsetList.Count);
        }
        m_vsr.AppendItem("MapStart", null);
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
        var places = new Vector2[levels];
        for (var i = 0; i < levels; i++)
            places[i] = GetBtnContentAnchorPos(i + 1) + new Vector2(0, m_vsr.ContentHeight);
        trail = new([new(-places[0].X, places[0].Y - 190), .. places, new(0, m_vsr.ContentHeight - topStrip + doorHeight)]);
        Land.Show(trail, [.. Enumerable.Range(0, levels).Select(static index => 1 + index / OneMapBtnCount)]);
        GoldBox.AnchoredPosition = trail.End + beforeDoor with { X = -beforeDoor.X };
    }

    /// <summary>From the middle of the content's upper edge.</summary>
    public Vector2 GetBtnContentAnchorPos(int levelNumber)
    {
        var rows = m_vsr.m_data.m_list;
        var row = rows.Count - 2 - (levelNumber - 1) / OneMapBtnCount;
        if (levelNumber < 1 || row < 1 || themeBtnOffsetList.ElementAtOrDefault(themeList[row]) is not { } theme)
            return default;
        var place = theme.v2List.ElementAtOrDefault((levelNumber - 1) % OneMapBtnCount);
        return place with { Y = place.Y + rows[row].AnchorPositionY };
    }

    /// <summary>From the middle, at a height of the content: on the side from which the way turns there.</summary>
    internal float BesideWay(float height)
    {
        height += m_vsr.ContentHeight;
        var way = trail.PointAt(height).X;
        return way - 155 * MathF.Sign(trail.PointAt(height + 10).X - way);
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
        ShowRabbitAtLevelImmediately(control.needPlaySurvivalAnimation ? current - 1 : RabbitLevel);
        AutoMoveImmediately();
        Player.SurvivalEnterNum++;
        if (!m_guideToNextNormalLevel)
            return;
        OnBtnClickLevel(current, control.GetUnlockLevelByLevelId(current));
        UIManager.Ins.Show(UIKey.UI_SurvivalMapGuidePanel);
    }

    /// <summary>Where it waits; beyond the last level it is at home.</summary>
    internal int RabbitLevel => Player.CurSurvivalLevelNum > trail.Levels ? Player.CurSurvivalLevelNum : control.GetBiggestSurvivalLevelYouCanPlay();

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
        Rabbit.Hop(trail, PlaceOf(levelNumber), 2, walkTime, LightWay, () => ShowRabbitAtLevelImmediately(levelNumber));
    }

    void ShowRabbitAtLevelImmediately(int levelNumber)
    {
        Rabbit.Stand(PlaceOf(levelNumber), levelNumber > trail.Levels ? Cheering : Walking);
        LightWay(PlaceOf(levelNumber).Y);
    }

    /// <summary>As far as the rabbit has come, and to the door once it stands before that.</summary>
    void LightWay(float height) => Land.Lit = height < trail.End.Y + beforeDoor.Y ? height : trail.End.Y;

    /// <summary>Beyond the last level it has reached the box.</summary>
    Vector2 PlaceOf(int level) => level > trail.Levels ? trail.End + beforeDoor : trail[Math.Max(1, level)] + new Vector2(0, 22);

    void AutoMoveImmediately()
    {
        var fromTop = m_vsr.ContentHeight - PlaceOf(control.GetBiggestSurvivalLevelYouCanPlay()).Y;
        m_vsr.GlideTo(new(0, Math.Clamp(fromTop + levelHeight - m_vsr.ViewPortHeight, 0, m_vsr.ContentHeight - m_vsr.ViewPortHeight)), 0);
        m_vsr.Refresh(VerticalScrollRect.RefreshMode.Min);
    }

    public void OnBtnClickLevel(int level, int unlockLevel)
    {
        m_vsr.StopMovement();
        var current = Player.CurSurvivalLevelNum;
        if (Player.CurrentLevelNum < unlockLevel)
            DisplayInfo(LanUtil.getValue("ui_ball_text_locked-ball", unlockLevel), level, withButton: true);
        else if (level > current)
            DisplayInfo(LanUtil.getValue("adventure_text_complete_previous"), level, withButton: false);
        else
        {
            control.currentSelectSurvivalLevel = level;
            UIManager.Ins.Show(UIKey.UI_SurvivalPreviewPanel);
        }
    }

    /// <summary>Above the level; its tail points there, also at the edge of the screen.</summary>
    void DisplayInfo(string words, int level, bool withButton)
    {
        const float widest = 480, edge = 510, room = 34;
        var top = new Vector2(0, m_vsr.ContentHeight);
        var (place, size) = Land.See(GetBtnContentAnchorPos(level) + top);
        place -= top;
        var above = 100 * size;
        obj_lockBtn.Active = withButton;
        txt_lockBtn.Text = LanUtil.getValue("ui_home_level-popup_title", Player.CurrentLevelNum);
        rect_lockInfo.Active = false;
        rect_lockInfo.Active = true;
        rect_lockInfo.AnchoredPosition = place + new Vector2(0, above);
        txt_lockInfo.Text = words;
        txt_lockInfo.RectNode.Size = txt_lockInfo.NarrowSize(widest);
        txt_lockInfo.At(Align.Upper, 0, -room);
        rect_layout.Size = new(MathF.Max(txt_lockInfo.RectNode.Width, withButton ? btn_lockInfo.RectNode.Width : 0) + 80,
            txt_lockInfo.RectNode.Height + 2 * room + (withButton ? 136 : 8));
        // The header would hide it: then it hangs below the level.
        var isBelow = place.Y + m_vsr.Content!.AnchoredPosition.Y + above + rect_layout.Height > -headerHeight;
        if (isBelow)
            rect_lockInfo.AnchoredPosition = place - new Vector2(0, above);
        rect_layout.Pivot = new(0.5f, isBelow ? 1 : 0);
        var half = rect_layout.Width / 2;
        rect_layout.AnchoredPosition = new(Math.Clamp(BesideRabbit(place, half), half - edge, edge - half) - place.X, 0);
        Tail.Anchor(new(0.5f, isBelow ? 1 : 0), new(0.5f, isBelow ? 1 : 0));
        Tail.LocalScale = new(1, isBelow ? -1 : 1);
        Tail.AnchoredPosition = new(-rect_layout.AnchoredPosition.X, isBelow ? tailDrop : tailDrop - Tail.Height / 2);
        rect_lockInfo.MoveToFront();
    }

    /// <summary>Where the bubble's middle must be so that it doesn't lie on the rabbit.</summary>
    /// <param name="place">Of the level that it is about.</param>
    float BesideRabbit(Vector2 place, float half)
    {
        var (feet, size) = Land.See(rect_rabbit.AnchoredPosition);
        var reach = half + rabbitSize.X / 2 * size;
        return place.Y + m_vsr.ContentHeight > feet.Y + rabbitSize.Y * size || MathF.Abs(place.X - feet.X) > reach
            ? place.X : feet.X + reach * MathF.Sign(place.X - feet.X);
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

    void GoNextNormalLevel() => BattleEntry.TryEnter(leave: mUIKey);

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
