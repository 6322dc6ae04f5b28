/*
 * Stages the ball bag and the pages of single balls as scripted scenes. Bag visits the home screen
 * with a player prepared by Give and then opens the bag; Page goes on from a half full bag to one
 * ball. Longer scenes run these scripts to their end through hand.Run before they add their own
 * steps. The waits in between give windows time to settle, so a step that searches for a panel
 * finds it open.
 */
namespace BrickVolley.Pictures;

/// <summary>The ball bag and the pages of balls.</summary>
static class BallBagPlaces
{
    [Place]
    static IEnumerator<Wait> BallsNew(Hand hand) => Bag(hand);

    /// <summary>Some owned, one lent, one just received.</summary>
    [Place]
    static IEnumerator<Wait> BallsHalf(Hand hand) => Bag(hand, Half);

    [Place]
    static IEnumerator<Wait> BallsHalfEnd(Hand hand)
    {
        yield return hand.Run(BallsHalf(hand));
        World.Find<BallBagPanel>()!.flexibleScrollView.ToIndex(26, 0);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> BallsFull(Hand hand) => Bag(hand, [.. new BallConfig().list.Select(static ball => ball.Type)]);

    /// <summary>
    /// IceBall is not in Half, so this is the page of a ball that the player doesn't own.
    /// </summary>
    [Place]
    static IEnumerator<Wait> BallIce(Hand hand) => Page(hand, BallType.IceBall);

    /// <summary>
    /// Not in Half either, but Give lends this ball to a player with few of his own.
    /// </summary>
    [Place]
    static IEnumerator<Wait> BallLent(Hand hand) => Page(hand, BallType.CrystallBall);

    [Place]
    static IEnumerator<Wait> BallCommon(Hand hand) => Page(hand, BallType.OnionBall);

    /// <summary>
    /// Of the balls in Half, this is the one that Give marks as new.
    /// </summary>
    [Place]
    static IEnumerator<Wait> BallMonster(Hand hand) => Page(hand, BallType.MinionsBall);

    [Place]
    static IEnumerator<Wait> BallInPlay(Hand hand)
    {
        yield return hand.Run(Page(hand, BallType.IceBall));
        yield return hand.Click(World.Find<BallInfoPanel>()!.tog_Preview.Node);
        yield return Wait.Seconds(1.2f);
        yield return hand.Film("flight", 6, 0.12f);
    }

    /// <summary>A ball is bought, its glass lifts, and another one is chosen.</summary>
    [Place]
    static IEnumerator<Wait> BallsFilm(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 30, Give([BallType.LavaBall])));
        // Recording runs beside the steps that follow, until Stop ends it.
        var film = hand.Record("bag", 4);
        UIManager.Ins.Show(UIKey.UI_BallBag);
        yield return Wait.Seconds(1.2f);
        yield return hand.Click(Button(static buttons => buttons.btn_buy));
        yield return Wait.Seconds(1.5f);
        yield return hand.Click(World.Find<RewardPanel>()!.btn_Close.Node);
        yield return Wait.Seconds(1.6f);
        yield return hand.Click(Button(static buttons => buttons.btn_use));
        yield return Wait.Seconds(1);
        film.Stop();
    }

    [Place]
    static IEnumerator<Wait> BallSanta(Hand hand) => HomePlaces.Tip(hand, UIKey.UI_SantaBallFreeTry, 20);

    /// <summary>All figures side by side.</summary>
    [Place]
    static IEnumerator<Wait> BallFamily(Hand hand)
    {
        yield return Scenes.Load("Kit");
        var canvas = new RectNode("Family", new Canvas { Order = 100 });
        World.Scene.With(canvas);
        canvas.With(new RectNode("Ground", 1080, 1920, new PlainFill(Color.Hex("#5A4BC4"))));
        foreach (var (i, ball) in new BallConfig().list.Index())
        {
            // Five across and centred: ball 7 is in column 2 of the second line, so at x 2 * 212 -
            // 424 = 0 and y 700 - 310 = 390.
            var place = new RectNode("Place") { LocalPosition = new(i % 5 * 212 - 424, 700 - i / 5 * 310) };
            canvas.With(place);
            BallFigure.Stand(Assets.Get<Node>(BallLook.Model(ball)), place, 230, 0.82f);
        }
        yield return Wait.Seconds(1);
    }

    static readonly BallType[] Half =
        [BallType.LavaBall, BallType.PiggyBall, BallType.OnionBall, BallType.DuckBall, BallType.MinionsBall, BallType.SkullBall];

    static IEnumerator<Wait> Bag(Hand hand, params BallType[] owned)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 30, Give(owned)));
        UIManager.Ins.Show(UIKey.UI_BallBag);
        yield return Wait.Seconds(1.4f);
    }

    static IEnumerator<Wait> Page(Hand hand, BallType type)
    {
        yield return hand.Run(Bag(hand, Half));
        // The page gets its ball before it is shown, so it opens with the right one.
        UIManager.Ins.Control<BallInfoControl>(UIKey.UI_BallInfo).SetData(new() { cfgdata = DataHelper.GetBallVOByType(type) });
        UIManager.Ins.Show(UIKey.UI_BallInfo);
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// Returns the preparation instead of doing it, for Visit to apply to its player. Diamonds are
    /// set in any case, even with no balls given.
    /// </summary>
    static Action<PlayerInfoManager> Give(BallType[] owned) => player =>
    {
        player.CurPlayerInfo.Diamond = 12650;
        // NormalBall is passed over, so a list of all types doesn't add it here.
        foreach (var type in owned)
            if (type != BallType.NormalBall)
                player.CurPlayerInfo.MyBalls.Add(new() { ballType = type, isNew = type == BallType.MinionsBall });
        if (owned.Length == 0)
            return;
        // Any list that isn't empty must contain LavaBall, because it becomes the current ball.
        player.CurPlayerInfo.SetCurBall(player.CurPlayerInfo.Owned(BallType.LavaBall));
        // The six balls of Half bring a lent one along, which has an end time; a list of ten or
        // more doesn't.
        if (owned.Length < 10)
            player.CurPlayerInfo.MyBalls.Add(new() { ballType = BallType.CrystallBall, time = GameHelper.GetCurTimestamp() + 34880 });
    };

    /// <summary>
    /// Takes the first active button of the asked kind among all balls in the bag. The bag must be
    /// open and have such a button, or First throws.
    /// </summary>
    static Node Button(Func<BallButtons, Button> of) =>
        World.Find<BallBagPanel>()!.Node.GetAllBelow<BallButtons>().Select(of).First(static button => button.IsActive).Node;
}
