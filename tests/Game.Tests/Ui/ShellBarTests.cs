/*
 * Tests the bar that goes with the game's main pages: its tabs, resource counters, flying rewards,
 * stamina and ball showcase. The constructor puts small test templates under the page keys, sets
 * the player's amounts, opens the main page and only then looks up the bar. A test acts through
 * clicks, events or Give, lets the host run for some frames and reads the counters or node
 * positions. The expected numbers build on a start of 1000 diamonds and 3 revive cards.
 */
using System.Numerics;

namespace BrickVolley.Tests.Ui;

public class ShellBarTests : ScreenTest
{
    sealed class TestPage : UIBase
    {
        protected override void OnCreate() => CanvasAdapter();

        public override void Refresh() { }
    }

    sealed class TestBox : UIBase
    {
        protected override void OnCreate()
        {
            CanvasAdapter();
            // Only starts the closing animation, so the box stays for a while after the click. The
            // test of taps on a closing box depends on that.
            Node.GetBelow<Button>()!.Clicked = () => Node.Need<Animator>().SetTrigger("disappear");
        }

        public override void Refresh() { }
    }

    /// <summary>
    /// Templates are found by this attribute when the constructor adds those of the assembly. The
    /// button's name matters, because the constructor looks the button up by it.
    /// </summary>
    [Template("Test/ShellPage.prefab")]
    static Node BuildPage() => Kit.Page(new TestPage(),
        new Button().Framed(400, 200, new TouchArea()).Named("btn_enterGame").At(Align.Center, 0, -300));

    /// <summary>
    /// The button has the same offset from the centre as the page's button, so one screen point
    /// hits whichever of the two is on top.
    /// </summary>
    [Template("Test/ShellBox.prefab")]
    static Node BuildBox() => Kit.PlainBox(new TestBox(), BoxOrder.Main, new RectNode("", 600, 900)
        .With(new Button().Framed(200, 100, new TouchArea()).At(Align.Center, 0, -300)));

    static readonly string[] pages =
        [UIKey.UI_Main, UIKey.UI_Shop, UIKey.UI_BallBag, UIKey.UI_Events, UIKey.UI_SurvivalMap, UIKey.UI_SurvivalMapPanelA, UIKey.UI_LevelReward];

    readonly PublicUI bar;
    readonly List<int> clicks = [];

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public ShellBarTests()
    {
        Assets.AddTemplates(typeof(ShellBarTests).Assembly);
        ConfigManager.Instance.InitConfig();
        DataCenter.Ins.InitDatas();
        Finish(EffectDataBase.LoadEffect());
        foreach (var page in pages)
            UIManager.Ins.Add(new UIData(page, "Test/ShellPage.prefab", UIType.Normal, true, false));
        foreach (var box in new[] { UIKey.UI_Setting, UIKey.UI_Reward })
            UIManager.Ins.Add(new UIData(box, "Test/ShellBox.prefab", UIType.Popup, false, true));
        // Set before the first page opens, so the counters start with these amounts instead of
        // treating them as a gain.
        Player.Diamond = 1000;
        Player.PropNums[(int)EPropType.Resurrection] = 3;
        Open(UIKey.UI_Main);
        bar = World.Find<PublicUI>()!;
        World.Find("btn_enterGame")!.Need<Button>().Clicked = () => clicks.Add(1);
        Assert.Empty(Errors);
    }

    public override void Dispose()
    {
        // Waits for saves that are still being written.
        Host.Close();
        base.Dispose();
    }

    void Open(string page)
    {
        UIManager.Ins.Show(page);
        Host.Step(30);
    }

    /// <summary>
    /// The rewards are a flat list in which an id and its amount take turns, so the count of
    /// arguments has to be even.
    /// </summary>
    static void Give(params int[] rewards) => PlayerInfoHelper.Instance.Reward([.. rewards], "test", RewardUIType.FlyOnly);

    /// <summary>
    /// Finds the effects by key anew at each call, since they come and go while rewards fly.
    /// </summary>
    static IEnumerable<Node> Effects(string key) =>
        World.Root.GetAllBelow<EffectUnit>().Where(unit => unit.Key == key).Select(unit => unit.Node);

    /// <summary>Where the diamonds are that one sees, in canvas units.</summary>
    static string Burst() => string.Join(' ',
        from effect in Effects("PaidItem_diamonds_fx")
        from piece in effect.Children
        where piece.Active
        select Vector2.Round(piece.Position * 100));

    static int Number(RewardCounter counter) => int.Parse(counter.Number.Text);

    /// <summary>
    /// The tab's tip is filled with level 2. At level 1 that is still ahead; at level 25 it is long
    /// passed, so another text has to come.
    /// </summary>
    [Theory]
    [InlineData(1, "special_ball_unlock")]
    [InlineData(25, "ui_home_reward_coming_soon")]
    public void TheSurvivalTabNamesNoLevelThatIsReached(int level, string text)
    {
        Player.CurrentLevelNum = level;
        Click(bar.btn_Survival);
        Host.Run(0.2f);
        Assert.Equal(LanUtil.getValue(text, 2), World.Find<UpTip>()!.Node.GetBelow<Label>()!.Text);
    }

    /// <summary>Also after a look back at the mountain where all is done.</summary>
    [Fact]
    public void TheSurvivalTabLeadsToWhatIsLeftToPlay()
    {
        (Player.CurrentLevelNum, Player.PitsLevelNum, Player.RabbitLevelNum, Player.IsBackAtPits) = (250, 21, 20, true);
        // Map still names panel A here, so the tab can't simply open what Map says.
        Assert.Equal(UIKey.UI_SurvivalMapPanelA, SurvivalProgress.Map);
        Click(bar.btn_Survival);
        Host.Run(0.5f);
        Assert.Equal(UIKey.UI_SurvivalMap, UIManager.Ins.curUI);
    }

    [Fact]
    public void DiamondsFlyTheSameWayEachTime()
    {
        // Seeds the generator and then notes, for each of 150 frames, the gain shown, the flash
        // and the places of the diamonds. Equal films mean that the flight depends on nothing but
        // the seed and the frames.
        List<string> Watch()
        {
            Rng.Seed(7);
            var before = Number(bar.Diamonds);
            Give(ResId.Diamond, 50);
            var film = new List<string>();
            for (var frame = 0; frame < 150; frame++)
            {
                film.Add($"{frame}: {Number(bar.Diamonds) - before} {bar.Diamonds.Flashes[0].Active} {Burst()}");
                Host.Step();
            }
            return film;
        }

        var first = Watch();
        Assert.Equal(1050, Number(bar.Diamonds));
        // A vector is written as <x, y>, so the number of '<' is the number of diamonds in sight.
        // The gain shows only on landing: nothing at frame 75, all 50 with the flash at frame 100,
        // and at the end no flash and an empty list of places.
        Assert.Equal(12, first[30].Split('<').Length - 1);
        Assert.StartsWith("75: 0 False", first[75]);
        Assert.StartsWith("100: 50 True", first[100]);
        Assert.Equal("149: 50 False ", first[149]);
        // Whole frames, so that the second one starts where the first one did.
        Host.Run(3);
        Assert.Equal(first, Watch());
        Assert.Equal(1100, Number(bar.Diamonds));
        Assert.Empty(Errors);
    }

    [Fact]
    public void ListsThatFlyTogetherLoseAndDoubleNothing()
    {
        Give(ResId.Ball(BallType.DuckBall), 1, ResId.Diamond, 50, ResId.ReviveCard, 2);
        Host.Run(0.3f);
        // Comes while the first list is still in the air and names diamonds twice. In the end
        // there have to be 1000 + 50 + 20 + 5 = 1075 diamonds and 3 + 2 = 5 cards.
        Give(ResId.Diamond, 20, ResId.Diamond, 5);
        var (diamonds, cards) = (new List<int>(), new List<int>());
        for (var frame = 0; frame < 240; frame++)
        {
            Host.Step();
            diamonds.Add(Number(bar.Diamonds));
            cards.Add(Number(bar.Revives));
            // Whatever else refreshes the counters shows nothing early.
            if (frame < 50)
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BaseDataChange);
        }
        Assert.Equal((1000, 1075), (diamonds[50], diamonds[^1]));
        Assert.Equal((3, 5), (cards[50], cards[^1]));
        // Equal to its sorted self, the counter never went down on the way.
        Assert.Equal(diamonds.Order(), diamonds);
        Assert.Empty(Errors);

        // Cut short by a change of page, the next page shows all.
        Give(ResId.Diamond, 25, ResId.ReviveCard, 1);
        Host.Step(5);
        Open(UIKey.UI_BallBag);
        // 1075 + 25 and 5 + 1 show at once. Three seconds later the numbers are checked again,
        // because a flight that went on unseen would add its gain a second time.
        Assert.Equal((1100, 6), (Number(bar.Diamonds), Number(bar.Revives)));
        Host.Run(3);
        Assert.Equal((1100, false), (Number(bar.Diamonds), bar.Diamonds.Flashes[0].Active));
    }

    [Theory]
    [InlineData(UIKey.UI_Main, 3)]
    [InlineData(UIKey.UI_Events, 1)]
    [InlineData(UIKey.UI_LevelReward, 0)]
    public void WhatNoCounterShowsFliesIntoThePlayButton(string page, int icons)
    {
        Open(page);
        Give(ResId.Hammer, 1, ResId.ReviveCard, 1, ResId.AimLine, 30);
        // Effects come from a pool, so one node can serve several icons. Its use number is kept
        // with it to count those separately.
        var seen = new HashSet<(Node, int)>();
        // The condition is never met, so the host runs the full four seconds while the effects are
        // gathered along the way.
        Host.RunUntil(() =>
        {
            foreach (var effect in Effects("PaidItemfx"))
                seen.Add((effect, effect.Need<PoolAble>().Use));
            return false;
        }, 4);
        Assert.Equal(icons, seen.Count);
    }

    [Fact]
    public void StaminaShowsItsTime()
    {
        // One below the maximum, so a countdown to the next point is running and there is a time
        // to show.
        Player.Sp = Player.SpMax - 1;
        Host.Run(1);
        Assert.Equal($"{Player.Sp}", bar.Stamina.txt_Sp.Text);
        Assert.Matches(@"^\d\d:\d\d$", bar.Stamina.txt_SpTime.Text);
        Assert.True(bar.Stamina.obj_iconAddSp.Active);

        // 2 h 5 min 7.5 s are 125 minutes and 7 seconds: hours are shown as minutes. The extra
        // half second keeps the 7 from turning into 6 before the assert.
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 2 * 3600 + 5 * 60 + 7.5;
        bar.Stamina.refreshSp();
        Assert.Equal(("125:07", ""), (bar.Stamina.txt_SpTime.Text, bar.Stamina.txt_Sp.Text));
        Give(ResId.EndlessPower, 30);
        // The 30 minutes show only when their icon lands, between 0.8 and 1 second after the gift:
        // 125 becomes 155. The seconds are left open because the clock goes on.
        Host.Run(0.8f);
        Assert.StartsWith("125:0", bar.Stamina.txt_SpTime.Text);
        Host.Run(0.2f);
        Assert.StartsWith("155:0", bar.Stamina.txt_SpTime.Text);
    }

    [Theory]
    [InlineData(UIKey.UI_Shop)]
    [InlineData(UIKey.UI_Reward)]
    public void WhereRewardsFlyAfterwardsAnIncreaseWaits(string screen)
    {
        Open(screen);
        PlayerInfoManager.instance.AddDiamond(100);
        Host.Step();
        Assert.Equal(1000, Number(bar.Diamonds));
        // The stored amount is now 1000 + 100 - 300 = 800, below the 1000 on show. A decrease
        // appears at once and takes the held increase into account.
        PlayerInfoManager.instance.AddDiamond(-300);
        Host.Step();
        Assert.Equal(800, Number(bar.Diamonds));
        PlayerInfoManager.instance.AddDiamond(60);
        // Closing the reward screen starts the flight of the 60 diamonds. The counter holds at 800
        // for another second and reaches 860 within two.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseRewardUI, new TEventArgs<List<int>>([ResId.Diamond, 60]));
        Host.Run(1);
        Assert.Equal(800, Number(bar.Diamonds));
        Host.Run(1);
        Assert.Equal(860, Number(bar.Diamonds));
    }

    [Theory]
    [InlineData(UIKey.UI_Main, "btn_Home", true, false, true, true)]
    [InlineData(UIKey.UI_Shop, "btn_Shop", true, true, false, false)]
    [InlineData(UIKey.UI_BallBag, "btn_BallBag", true, true, true, true)]
    [InlineData(UIKey.UI_Events, "btn_Active", true, true, true, true)]
    [InlineData(UIKey.UI_SurvivalMap, "btn_Survival", false, false, true, true)]
    [InlineData(UIKey.UI_SurvivalMapPanelA, "btn_Survival", false, false, true, true)]
    public void EachPageHasItsTabAndItsResourceBar(string page, string tab, bool top, bool background, bool addDiamond, bool addRevive)
    {
        // Another page comes first, so the bar has to change over to the one under test rather
        // than show its first state.
        Open(UIKey.UI_BallBag);
        Open(page);
        ShellTab[] tabs = [bar.btn_Home, bar.btn_Shop, bar.btn_BallBag, bar.btn_Active, bar.btn_Survival];
        // Only the selected tab carries a text, which is how it is told from the others.
        var selected = Assert.Single(tabs, static one => one.Label.Text != "");
        Assert.Equal((tab, 296, 368), (selected.Node.Name, selected.RectNode.Width, selected.RectNode.Height));
        // The selected tab is wider, so the others have to make room: together they fill the
        // canvas width of 1080. World units are 100 canvas units with zero in the middle, hence ×
        // 100 + 540 for the left edge.
        Assert.Equal(1080, tabs.Sum(one => one.RectNode.Width), 0.01f);
        Assert.Equal(0, tabs.Min(one => one.RectNode.WorldArea.Min.X) * 100 + 540, 0.1f);
        Assert.Equal((top, background, addDiamond, addRevive),
            (bar.topbg.Node.Parent!.IsActive, bar.topbg.Node.Active, !bar.img_AddDiamond.IsCulled, !bar.img_AddRevive.IsCulled));
    }

    [Fact]
    public void ATabOpensItsPageOnceAndStaysUsableWhenThatFails()
    {
        // Never loaded before, it comes a little later.
        var address = $"Test/{Guid.NewGuid()}.prefab";
        Assets.Add(address, typeof(Node), BuildPage);
        UIManager.Ins.Add(new UIData(UIKey.UI_BallBag, address, UIType.Normal, true, false));
        bar.OnClickBallBag();
        // The ball bag is still loading, so this click is ignored and the ball bag is the page
        // that opens.
        bar.OnClickShop();
        Host.Step(5);
        Assert.Equal(UIKey.UI_BallBag, UIManager.Ins.curUI);
        // This address has no template, so the page can't open. The click on the home tab after it
        // shows that a failed load doesn't leave the tabs locked.
        UIManager.Ins.Add(new UIData(UIKey.UI_Shop, "Test/None.prefab", UIType.Normal, true, false));
        bar.OnClickShop();
        Host.Step(5);
        Host.Click(new(540, 95));
        Host.Step(5);
        Assert.Equal(UIKey.UI_Main, UIManager.Ins.curUI);
    }

    [Fact]
    public void TheBarLeavesAndComesBackToItsPlace()
    {
        // One node from the tabs at the bottom and one from the counters at the top, since the two
        // leave in opposite directions.
        Vector2[] Places() => [bar.btn_Home.Node.Position, bar.Diamonds.Node.Position];
        var rest = Places();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicOut);
        // The tabs take no clicks while the bar moves and are enabled again once it has arrived,
        // even outside the screen.
        Assert.False(bar.btn_Home.Enabled);
        Host.Run(0.45f);
        Assert.True(bar.btn_Home.Enabled);
        Assert.True(Places()[0].Y < rest[0].Y - 2 && Places()[1].Y > rest[1].Y + 2);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicIn);
        Host.Run(0.45f);
        Assert.Equal(rest, Places());
        // Leaves the movement unfinished after 0.2 seconds. Changing pages has to bring the bar
        // back to its exact place and enable the tabs, or they would stay stuck halfway.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicOut);
        Host.Run(0.2f);
        Open(UIKey.UI_Events);
        Open(UIKey.UI_Main);
        Assert.Equal(rest, Places());
        Assert.True(bar.btn_Home.Enabled);
    }

    [Fact]
    public void TheShowcaseGoesThroughTheBallsThatAreAlwaysOnSale()
    {
        var shown = new List<string>();
        // Each ball is shown for 4 seconds. 26 and a half turns go once through the 26 balls and
        // end in the middle of the first one's second turn, which makes 27 names.
        Host.RunUntil(() =>
        {
            // Notes a name only when it differs from the last one, and skips moments in which no
            // ball is active.
            if (bar.Showcase.tran_Ball.Children.FirstOrDefault(ball => ball.Active)?.Name is { } name && name != shown.LastOrDefault())
                shown.Add(name);
            return false;
        }, 26.5f * 4);
        Assert.Equal(27, shown.Count);
        Assert.Equal(26, shown.Distinct().Count());
        Assert.Equal(("basketball_display", "rugby_display", "basketball_display"), (shown[0], shown[25], shown[26]));
        Assert.Contains("lavaball_display_normal", shown.Select(name => name));
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToBattle);
        Host.Step();
        Assert.Empty(bar.Showcase.tran_Ball.Children);
        Assert.Empty(Errors);
    }

    /// <summary>The box's button lies right above the page's.</summary>
    [Fact]
    public void ClosingABoxClicksNothingBelow()
    {
        // The middle of the canvas is at 540, 960, and both buttons lie 300 below it.
        var at = new Vector2(540, 660);
        Host.Click(at);
        Assert.Single(clicks);
        Open(UIKey.UI_Setting);
        Host.Click(at);
        Assert.True(UIManager.Ins.HasBox);
        // A second tap while the box still goes, and a finger that is down when it is gone.
        Host.Click(at);
        Host.Press(at);
        Host.Run(0.5f);
        Assert.False(UIManager.Ins.HasBox);
        // This finger went down while the box was there, so lifting it over the page's button must
        // not count as a click. Only the full click afterwards does.
        Host.Release();
        Host.Step(5);
        Assert.Single(clicks);
        Host.Click(at);
        Assert.Equal(2, clicks.Count);
    }
}
