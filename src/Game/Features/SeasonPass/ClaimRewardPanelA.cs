/*
 * Runs the star track page: fills it on opening, keeps it in step with claims and leaves it when
 * the season's time is over. Refresh has the control bring its data up to date, takes over its
 * unlock flag, draws progress and list, and then runs either Unlock or Guide. After that, events
 * drive it: a data change renews progress and counters, and a closed reward box renews the list
 * and sends the rewards flying. ShowProgress sets unlockMaxLv, which the rows read when they are
 * filled, so it has to come before ShowList.
 */
using static BrickVolley.G_battle_pass_g_act;

namespace BrickVolley;

/// <summary>
/// The star track: the season's levels hang on a string like kites, with a free reward on one side and a golden one on
/// the other. It opens where the player has something to do and goes on to the next such place after each claim.
/// </summary>
[Page(UIKey.UI_ClaimRewardA, address)]
public sealed partial class ClaimRewardPanelA : UIBase
{
    const string address = "Assets/Prefabs/UI/ClaimReward/ClaimRewardPanelA.prefab";

    const float glideTime = 1;

    /// <summary>So long the page can't be closed, since it often opens below the finger that pressed something else.</summary>
    const float closeDelay = 0.4f;

    const float clockPause = 60;

    /// <summary>From one padlock that falls to the next.</summary>
    const float lockPause = 0.16f;

    /// <summary>Until the first reward of a new player has reached its counter.</summary>
    const float firstFlight = 2;

    /// <summary>
    /// The row whose free reward id is one higher than this is drawn as the next to reach.
    /// </summary>
    int unlockMaxLv;
    /// <summary>
    /// Seconds since the remaining time was last written.
    /// </summary>
    float mtime;
    /// <summary>
    /// While true, the page looks as if the pass were not yet owned, so that there are padlocks for
    /// Unlock to drop.
    /// </summary>
    bool isUnlocking;

    public Button btn_Close = null!;
    public Button btn_openGoldPass = null!;
    public Button btn_Event = null!;
    public Button btn_eventMask = null!;
    public Node obj_NotGoldPass = null!;
    public Label txt_btn_goldPass = null!;
    public Label txt_title = null!;
    public Label txt_time = null!;
    public Label txt_starPercent = null!;
    public Label txt_level = null!;
    public Slider sld_star = null!;
    public ScrollArea m_scrollRect = null!;
    public GridList Scroll = null!;
    public StarString rope = null!;
    public FocusItem focusItem = null!;

    /// <summary>Tells how the season works.</summary>
    public Node m_guideObj = null!;

    public GuideBubble tip = null!;
    public Image[] img_theme = [];
    public RewardFlight Rewards = null!;
    public RewardCounter Diamonds = null!;
    public RewardCounter Revives = null!;
    public Fader Touch = null!;

    /// <summary>The ticket that opens the padlocks; it knows "fly".</summary>
    public Animator GetGoldPassAni = null!;

    static ClaimRewardControlA mControl => Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);

    protected override void OnCreate()
    {
        CanvasAdapter();
        Diamonds.Owned = static () => Player.Diamond;
        Revives.Owned = static () => Player.PropNums[(int)EPropType.Resurrection];
        btn_Close.Clicked = () =>
        {
            mControl.Report(_click_close);
            GameSoundManager.instance.playSound("button");
            Leave();
        };
        btn_openGoldPass.Clicked = OpenPass;
        // One toggle serves both buttons: the question mark opens the board, and the mask behind
        // the board closes it.
        btn_Event.Clicked = btn_eventMask.Clicked = () =>
        {
            GameSoundManager.instance.playSound("button");
            m_guideObj.Active = !m_guideObj.Active;
        };
        // Levels count from 1 and rows from 0, so level 10 scrolls to row 9.
        focusItem.Pressed = level =>
        {
            mControl.Report(_click_item);
            Scroll.ToIndex(level - 1, glideTime);
        };
        // Reads mDataList directly, so mControl.Init has to have filled it before the list is
        // shown.
        Scroll.Fill = (cell, index) =>
            cell.Need<ClaimRewardItemA>().UpdateItem(index, mControl.mDataList![index], unlockMaxLv, !Player.IsGoldPass || isUnlocking);
        // The tip points at a fixed place and would be left behind by rows that move.
        m_scrollRect.Scrolled += _ => tip.Node.Active = false;
    }

    /// <summary>
    /// Handlers builds a new array at each read, so removal relies on C# comparing delegates by
    /// target and method. A handler that captured a local variable would no longer match.
    /// </summary>
    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable() => EventManager.Instance.RemoveEvents(Handlers);

    protected override void OnDestroy() => mControl.Report(_hide);

    /// <summary>What it hears while it shows.</summary>
    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.Data_BaseDataChange, OnDataChange),
        (OZKEvent.EventType.UI_CloseRewardUI, OnReward),
        (OZKEvent.EventType.CLICKBACK, _ =>
        {
            // Going back closes the help board first and leaves the page only when the board is
            // not open.
            if (m_guideObj.Active)
                m_guideObj.Active = false;
            else
                Leave();
        }),
    ];

    public override void Refresh()
    {
        Player.ClaimRewardEnterTimes++;
        mControl.Report(_show, isOpening: true);
        mControl.EnterTime = Clock.UnscaledNow;
        Diamonds.Refresh();
        Revives.Refresh();
        ShowTime();
        // Without season data the title and the banners stay as they are.
        if (mControl.goldPass is { } season)
        {
            txt_title.Text = LanUtil.getValue(season.goldpass_title);
            foreach (var image in img_theme)
                SpriteHelper.SetImage(image, "Sprites/ClaimReward/" + season.goldpass_topshow, false);
        }
        mControl.Init();
        foreach (var level in mControl.mDataList ?? [])
        {
            OneShotBoxOfGift.Prepare(level.FreeData.reward[0]);
            OneShotBoxOfGift.Prepare(level.GoldPassData.reward[0]);
        }
        // Taken over and cleared at once, so that the padlocks fall in one opening only. It has to
        // happen before ShowProgress and ShowList, whose results depend on it.
        isUnlocking = mControl.showUnlock;
        mControl.showUnlock = false;
        ShowProgress();
        ShowList();
        // Comes after ShowList because it needs the count of the list just shown. The shared
        // glideTime lets the string grow while the list glides.
        rope.Draw(mControl.GetTheMaxLevelPlayerCanGet(), Scroll.Count, glideTime);
        Run(LetClose());
        // Just one of the two runs in an opening, so the guide does not darken the page while
        // padlocks fall.
        if (isUnlocking)
            Run(Unlock());
        else
            Run(Guide());
    }

    /// <summary>Rewards set out from here.</summary>
    public void StartFlightsAt(Component place) => Rewards.Node.Position = place.Node.Position;

    /// <param name="place">The middle of the thing that it is about.</param>
    public void ShowTip(string text, string more, Vector2 place)
    {
        // So that it pops up anew.
        tip.Node.Active = false;
        tip.Node.Active = true;
        // The place is turned into the coordinates of the tip's parent, and the bubble gets a box
        // of 120 around it to point at. An empty second text leaves out the coloured line.
        tip.Say(more == "" ? text : $"{text}\n<color=#C2410C>{more}</color>", Rect.Around(tip.Node.Parent!.ToLocal(place), new(120)));
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed)
            tip.Node.Active = false;
        // Past the end of the pass there is nothing to stay for; the return also skips the clock
        // for this frame.
        if (GameHelper.GetCurTimestamp() > Player.GoldPassTime)
        {
            Leave();
            return;
        }
        mtime += Clock.Delta;
        if (mtime >= clockPause)
            ShowTime();
    }

    static void Leave()
    {
        UIManager.Ins.Show(UIKey.UI_Main);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicIn);
    }

    void OpenPass()
    {
        mControl.Report(_click_activate);
        GameSoundManager.instance.playSound("button");
        // Only visits by players without the pass are counted.
        if (!Player.IsGoldPass)
            Player.BuyGoldPassOpenTimes++;
        Control<GoldPassControlA>(UIKey.UI_GoldPassA).SetAnalyticData(G_from._battle_pass, G_pop_type._click_show);
        UIManager.Ins.Show(UIKey.UI_GoldPassA);
    }

    void ShowTime()
    {
        // Starts the minute anew, so a call from Refresh also puts off the next one from OnFrame.
        mtime = 0;
        txt_time.Text = GameHelper.GetTime();
    }

    void OnDataChange(EventArgsBase? args)
    {
        // The rows are not filled anew here; that waits for OnReward, when the reward box has
        // closed.
        mControl.Init();
        ShowProgress();
        // What comes in flies there first.
        Diamonds.RefreshDown();
        Revives.RefreshDown();
    }

    void ShowProgress()
    {
        unlockMaxLv = mControl.GetCurMaxUnlockLV();
        obj_NotGoldPass.Active = !Player.IsGoldPass || isUnlocking;
        txt_btn_goldPass.Text = LanUtil.getValue(obj_NotGoldPass.Active ? "ui_home_bottom_gold-pass" : "popup_goldpass_button_activated");
        var next = mControl.GetTheNextLevelPlayerCanGet();
        // Zero means that no level is left to reach, so the bar is shown full.
        if (next == 0)
        {
            (sld_star.Value, txt_starPercent.Text, txt_level.Text) = (1, "1/1", LanUtil.getValue("event_one-shot_max"));
            return;
        }
        // Thresholds count from the start of the season, so the previous one is taken off. If next
        // is 3 and levels 2 and 3 ask for 30 and 50 stars, a player with 38 sees 8/20 and a bar at
        // 0.4. For level 1 nothing is taken off.
        var before = next > 1 ? mControl.mDataList![next - 2].GoldPassData.starNum : 0;
        var (stars, needed) = (Player.star - before, mControl.mDataList![next - 1].GoldPassData.starNum - before);
        sld_star.Value = (float)stars / needed;
        txt_starPercent.Text = $"{stars}/{needed}";
        txt_level.Text = next.ToString();
    }

    void ShowList()
    {
        Scroll.Show(mControl.GetMaxGoldLevel());
        // A complete track comes to rest at its last row, any other at the row the control names.
        Scroll.ToIndex(mControl.IsComplete ? Scroll.Count - 1 : mControl.GetCurIndex(), glideTime);
        focusItem.Show(mControl);
    }

    void OnReward(EventArgsBase? args)
    {
        // An event that carries no list of rewards still renews the rows but starts no flight.
        ShowList();
        if (args is TEventArgs<List<int>> { Data: { } rewards })
            Rewards.ShowGetSomething(rewards);
    }

    IEnumerator<Wait> LetClose()
    {
        btn_Close.IsInteractable = false;
        yield return Wait.Seconds(closeDelay);
        btn_Close.IsInteractable = true;
    }

    /// <summary>The ticket flies to its place, and one padlock after the other falls.</summary>
    IEnumerator<Wait> Unlock()
    {
        GetGoldPassAni.Node.Active = true;
        GameSoundManager.instance.playSound("sound_main_reward");
        yield return Wait.Seconds(GetGoldPassAni.LengthOf("fly"));
        GetGoldPassAni.Node.Active = false;
        // Indexes without a cell are passed over without a pause, so five rows on screen take 5 *
        // 0.16 = 0.8 seconds.
        for (var index = 0; index < Scroll.Count; index++)
            if (Scroll.GetItemObjByIndex(index) is { } cell)
            {
                cell.Need<ClaimRewardItemA>().gold.lockani.SetTrigger("open");
                yield return Wait.Seconds(lockPause);
            }
        yield return Wait.Seconds(0.5f);
        // Cleared only after the last padlock has fallen, since a row filled earlier would lose
        // its padlock at once. The two calls then draw the page as it is with the pass.
        isUnlocking = false;
        ShowProgress();
        ShowList();
    }

    /// <summary>Shows a new player the first reward, once the list has come to rest.</summary>
    IEnumerator<Wait> Guide()
    {
        // A little longer than the glide, because the guide marks the place of a cell and a moving
        // row would slip away from the mark.
        yield return Wait.Seconds(glideTime + 0.1f);
        // The control counts levels from 1, hence the - 1. If the list has no cell there, the
        // guide is not shown.
        if (GoldPassGuideCtrl.Instance.WantsReward && Scroll.GetItemObjByIndex(mControl.GetCurrentLevelPlayerCanGet(false) - 1) is { } cell)
            GoldPassGuideCtrl.Instance.ShowReward(cell.Need<ClaimRewardItemA>().free, m_scrollRect, () => Run(TellHowItWorks()));
    }

    IEnumerator<Wait> TellHowItWorks()
    {
        // Blocks the page during the flight, so that the board does not come up over something
        // opened in the meantime.
        Touch.IsInteractable = false;
        yield return Wait.Seconds(firstFlight);
        Touch.IsInteractable = true;
        m_guideObj.Active = true;
    }
}
