/*
 * Shows the ranking of a race, running or finished, and pays the prize. Refresh takes the list
 * from the control, fills the lanes, starts the cars and picks the buttons; while the race runs,
 * Tick then renews the clock each second. At zero the box hides and asks to be shown again, and
 * that Refresh takes the finished branch. The stage in ShowRaceRank keeps a prize from being
 * offered once the race is closed.
 */
using static BrickVolley.G_active_racing_car_scene_g_act;

namespace BrickVolley;

/// <summary>The race: who has how many stars. When it is over it pays the prize of the player's place.</summary>
[Box(UIKey.UI_RaceRank, address, ShowMask = false)]
public sealed partial class RaceRankPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/RaceRank/RaceRankPanel.prefab";
    const string land = "Assets/Prefabs/Sprites/RaceRank/race_car_promotional0{0}.jpg";
    const int places = 5;

    /// <summary>From one car to the next: as they roll in, and as they cross the line.</summary>
    const float eachRoll = 0.09f, eachFinish = 0.28f;

    const float beforeFinish = 1.5f, beforeResult = 0.5f;

    /// <summary>How the sky of the landscape goes on above it, by day and in the evening.</summary>
    static readonly Color day = Color.Hex("#4FB7F5"), evening = Color.Hex("#FF9E6B");

    RaceRankControl _control = null!;
    List<Robot> mRanklist = [];
    List<int>? _reward;

    public Button btn_close = null!;
    public Button btn_claim = null!;
    public Button btn_ok = null!;
    public Label txt_time = null!;
    public Image img_race = null!;
    public PlainFill Sky = null!;

    /// <summary>One for each place.</summary>
    public RaceRankItem[] items = [];

    /// <summary>
    /// In seconds; 0 or less once the race is over.
    /// </summary>
    static double TimeLeft => Settings.RaceEndTime - GameHelper.GetCurTimestamp();

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = btn_ok.Clicked = OnClickOk;
        btn_claim.Clicked = OnClickClaim;
    }

    protected override void OnDisable() => CancelCalls();

    public override void Refresh()
    {
        _control = Control<RaceRankControl>();
        // Has to come before the reward and the report, since it is what works out myRank.
        mRanklist = _control.GetRankList();
        _reward = DataHelper.GetRaceRankReward(_control.myRank);
        Report(_show);
        var isOver = TimeLeft <= 0;
        ShowRace(isOver);
        // Some places may earn nothing, and a closed race has been paid or needed no payment.
        var canClaim = isOver && _reward is not null && Player.ShowRaceRank != RaceStage.Closed;
        btn_claim.Node.Active = canClaim;
        // While a prize waits, claiming is the only button; otherwise it is the only one missing.
        btn_ok.Node.Active = btn_close.Node.Active = !canClaim;
        items[_control.myRank - 1].Prize.SetTrigger(canClaim ? "call" : "rest");
        // A second Refresh while the box is open would otherwise leave two clocks ticking.
        CancelCalls();
        if (!isOver)
            Tick();
        else
        {
            txt_time.Text = LanUtil.getValue("event_title_finished");
            // With a prize the race stays unclosed until it is claimed. Without one, having seen
            // the result is enough to close it.
            if (canClaim)
                Player.ShowRaceRank = RaceStage.Shown;
            else if (Player.ShowRaceRank != RaceStage.Closed)
                EndDo();
        }
    }

    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(true);
    }

    /// <summary>The player knows how it ended.</summary>
    public static void EndDo() => Control<RaceRankStartControl>(UIKey.UI_RaceRankStart).Close();

    void ShowRace(bool isOver)
    {
        SpriteHelper.SetImage(img_race, GameHelper.SbAppendFormat(land, isOver ? 3 : 2), mUIKey, false);
        Sky.Color = isOver ? evening : day;
        // The list is sorted, so the first has the most stars. The 1 avoids dividing by zero when
        // nobody has any. With 8 stars in the lead, a racer with 6 gets a share of 0.75.
        var most = Math.Max(1, mRanklist[0].starnum);
        for (var place = 0; place < places; place++)
        {
            var (item, racer) = (items[place], mRanklist[place]);
            item.Refresh(racer, place);
            // The player's comes last.
            item.RollIn(racer.starnum / (float)most, (_control.LastPlaceOf(racer) ?? place) - place, eachRoll * (racer.isme ? places : place));
            // The last car has rolled in by 5 * 0.09 + 0.7 = 1.15 seconds, before the first one
            // leaves for the line at 1.5.
            if (isOver)
                item.Finish(beforeFinish + place * eachFinish);
        }
        // Keeps the player's lane above the others while cars change lanes.
        items[_control.myRank - 1].RectNode.MoveToFront();
        // Only after the loop, which still needs the places from the last look.
        _control.Remember();
    }

    void Tick()
    {
        if (TimeLeft > 0)
        {
            txt_time.Text = GameHelper.FormatTimeHMS(TimeLeft);
            CallLater(nameof(Tick), 1);
            return;
        }
        RaceRankStartControl.ShowRaceIn(beforeResult);
        Hide(true);
    }

    void OnClickOk()
    {
        Report(_click_ok);
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    void OnClickClaim()
    {
        Report(_click_claim);
        GameSoundManager.instance.playSound("button");
        // The stage is checked again and EndDo sets it to Closed before the reward is given, so
        // another click pays nothing. The prize was read in Refresh, so it holds even if closing
        // resets the race for the next one.
        if (_reward is { } prize && Player.ShowRaceRank != RaceStage.Closed)
        {
            Settings.RacesPaid++;
            EndDo();
            PlayerInfoHelper.Instance.Reward([.. prize], G_get_scene._active_racing_car, RewardUIType.FlyOnly);
        }
        Hide(true);
    }

    void Report(string act) => AnalyticsCtrl.Instance.G_active_racing_car_scene(act, _control.myRank);
}
