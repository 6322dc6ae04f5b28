/*
 * Lays out and runs one cell of the ball bag. Build makes the cell; UpdateItem then fills it with
 * an entry, sets glass, stand and buttons, and has ShowModel fetch or reuse the ball's figure,
 * which Fit sizes. A lent ball counts down through refreshTick, which reports when its time is
 * over. While enabled, the cell also listens for the event that lifts the glass off a ball just
 * bought. A cell may be filled again with another ball, so late calls must check what it holds
 * now.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// A ball on its shelf. What the player owns stands free; what can still be had stands under glass, which lifts off
/// when the ball is bought.
/// </summary>
public sealed class BallBagItem : Component
{
    internal const float Width = 360, Height = 500;

    /// <summary>The shelf's board, from the top of the cell.</summary>
    internal const float Board = 326;

    const float glassTop = Board - 318;
    const float tall = 226, underGlass = 200, largestUnderGlass = 0.8f;

    /// <summary>How high the stands are, by rarity.</summary>
    static readonly float[] standHeights = [39, 51, 68];

    /// <summary>A cell keeps the models that it has shown.</summary>
    readonly Dictionary<string, BallFigure> dic_balls = [];

    BallItemData? mData;
    /// <summary>
    /// Null when the player lacks the ball; its time is above 0 only for a lent one.
    /// </summary>
    MyBallData? mMyBallData;

    public RectNode tran_ballParent = null!;
    public Node[] Stands = [];
    public RectNode Glass = null!;
    public Fader GlassFader = null!;
    public Button Shelf = null!;
    public Label txt_ballName = null!;
    public Label txt_tickTime = null!;
    public Node obj_new = null!;
    public BallButtons Buttons = null!;

    /// <summary>Where the ball is seen, in the world.</summary>
    public Vector2 BallPlace => tran_ballParent.Position;

    public static BallBagItem Build()
    {
        var light = Picture("Balls/spotlight", 330);
        light.Color = Color.White.WithAlpha(0.16f);
        var item = new BallBagItem
        {
            tran_ballParent = new RectNode("tran_ballParent"), txt_tickTime = Text(36, 170), txt_ballName = Text(35, Width - 16),
            Shelf = new Button { GivesWay = false }.Framed(Width - 20, Board + 50, new TouchArea()),
            Stands = [.. Enumerable.Range(1, 3).Select(static rarity => Picture($"Balls/ball_stand_{rarity}").Node)],
            Glass = Picture("Balls/ball_glass", 294).RectNode, GlassFader = new Fader(),
            obj_new = Picture("Ui/icon_badge_red", 66).With(Text(46, 50, Tone.Red.Letters, "!").At(Align.Center, 0, 3)).Node,
            Buttons = BallButtons.Build(272, 100),
        };
        item.Glass.Add(item.GlassFader);
        // A stand's top edge is set to its height less 330, so low and high stands alike end 4
        // below the line of the board.
        return item.Framed(Width, Height).With(light.At(Align.Upper))
            .With([.. item.Stands.Select(static stand => ((RectNode)stand).At(Align.Upper, 0, ((RectNode)stand).Height - Board - 4))])
            .With(item.tran_ballParent.At(Align.Upper), item.Glass.At(Align.Upper, 0, -glassTop),
                BallLook.Pill("Ui/icon_clock", item.txt_tickTime, 226, 60).At(Align.Upper, 0, 56 - Board),
                item.txt_ballName.At(Align.Upper, 0, -Board - 1), item.Shelf.At(Align.Upper), item.obj_new.At(Align.Upper, 108, -36),
                item.Buttons.At(Align.Upper, 0, -Board - 66));
    }

    protected override void OnCreate() => Shelf.Clicked = OnClickBallItem;

    protected override void OnEnable() => EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_ShowBuyBallFx, OnShowGetFx);

    protected override void OnDisable()
    {
        // Stops the countdown as well, which would otherwise go on for a cell out of use.
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_ShowBuyBallFx, OnShowGetFx);
        CancelCalls();
    }

    public void UpdateItem(BallItemData data)
    {
        // The divider's entry has no ball and leaves the cell as it is.
        if (data.cfgdata is not { } ball)
            return;
        // Ends the countdown of the ball shown before, so that two never run in one cell.
        CancelCalls();
        mData = data;
        mMyBallData = PlayerInfoHelper.Instance.FindMyBall(ball.id);
        txt_ballName.Text = LanUtil.getValue(ball.name);
        BallLook.SetInfoByRarity(ball.rarity, txt_ballName);
        for (var i = 0; i < Stands.Length; i++)
            Stands[i].Active = i == ball.rarity - 1;
        // Rarity counts from 1 to 3 and the heights from 0. For rarity 1 the ball's foot goes to
        // 39 - 326 = -287, the top of the lowest stand.
        tran_ballParent.AnchoredPosition = new(0, standHeights[ball.rarity - 1] - Board);
        obj_new.Active = data.isNew;
        Buttons.Show(ball);
        // A ball that was just bought gets rid of its glass before the player's eyes.
        Glass.Active = mMyBallData is null || GlobalValue.buyBalltype == ball.Type && ball.Type != default;
        (GlassFader.Alpha, Glass.AnchoredPosition) = (1, Glass.AnchoredPosition with { Y = -glassTop - Glass.Height / 2 });
        // Has to follow the glass and the buttons, because Fit reads the state of both.
        ShowModel(ball);
        refreshTick();
    }

    void ShowModel(BallVO ball)
    {
        foreach (var (name, other) in dic_balls)
            other.Node.Active = name == ball.showPrefab;
        if (dic_balls.TryGetValue(ball.showPrefab, out var known))
            Fit(known);
        else
            ResourceLoadManager.Ins.LoadAssetAsync(BallLook.Model(ball), OnLoadBallCallBack);

        void OnLoadBallCallBack(Node template)
        {
            // The cell may be gone by now, or an earlier request for the same model may have come
            // first, as when the cell changed to another ball and back during loading.
            if (!tran_ballParent.Alive() || dic_balls.ContainsKey(ball.showPrefab))
                return;
            var figure = dic_balls[ball.showPrefab] = BallFigure.Stand(template, tran_ballParent, tall, 1);
            // If the cell has moved on to another ball, the figure is kept but stays hidden.
            figure.Node.Active = mData?.cfgdata == ball;
            Fit(figure);
        }
    }

    /// <summary>Under the glass there is less room.</summary>
    void Fit(BallFigure figure)
    {
        // A figure 116 high meets the limits, 0.8 under glass and 1.12 without. One 258 high is
        // held by the room instead: 200 / 258 is about 0.78 and 226 / 258 about 0.88.
        var zoom = Glass.Active ? figure.Air.ZoomFor(underGlass, largestUnderGlass) : figure.Air.ZoomFor(tall, 1.12f);
        figure.Node.Zoom = zoom;
        // Lifts the ball's middle by its scaled ground, so that its foot rests on the parent's
        // origin, which is the top of the stand.
        figure.Node.LocalPosition = new(0, figure.Air.Ground * zoom);
        (figure.Body.Get<Fader>() ?? figure.Body.Add(new Fader())).Alpha = Buttons.obj_EventEnd.Active ? 0.5f : 1;
    }

    void refreshTick()
    {
        var left = mMyBallData is { time: > 0 } lent ? lent.time - GameHelper.GetCurTimestamp() : 0;
        // The parent is the pill, so the clock goes away together with the text.
        txt_tickTime.Node.Parent!.Active = left > 0;
        if (mMyBallData is not { time: > 0 })
            return;
        txt_tickTime.Text = GameHelper.FormatTimeHMS(Math.Max(left, 0));
        // At exactly 0 one more round follows. BallBagControl takes a ball back only when its time
        // is less than now, so an event at 0 would come too early.
        if (left >= 0)
            CallLater(nameof(refreshTick), 1);
        else
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_AllBallTimeOut);
    }

    void OnShowGetFx(EventArgsBase? args)
    {
        // The event reaches each enabled cell, and only the one with the bought ball answers.
        if (mData?.cfgdata is not { } ball || ball.Type != GlobalValue.buyBalltype)
            return;
        GameEffectManager.instance.PlayLocalUIEffect(
            ball.rarity > 2 ? "BallBagPanel_getnew_legendary_fx" : "BallBagPanel_getnew_normal_fx", tran_ballParent, new(0, 90), 0.8f);
        // The model may still be loading, and then nothing hops.
        dic_balls.GetValueOrDefault(ball.showPrefab)?.Hop();
        // UpdateItem puts the position and alpha back, so the moved glass can serve the next ball.
        Glass.MoveAnchoredTo(Glass.AnchoredPosition + new Vector2(0, 260), 0.5f).With(Ease.InQuad);
        GlassFader.FadeTo(0, 0.5f).Then(() => Glass.Active = false);
    }

    void OnClickBallItem()
    {
        if (mData is null)
            return;
        Buttons.Pressed?.Invoke(G_ball_skin_g_act._click_detail);
        GameSoundManager.instance.playSound("button");
        // The data goes in before the window is shown, so that it opens on this ball.
        UIManager.Ins.Control<BallInfoControl>(UIKey.UI_BallInfo).SetData(mData);
        UIManager.Ins.Show(UIKey.UI_BallInfo);
    }
}
