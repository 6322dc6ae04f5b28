/*
 * The node tree of the bar is built in code here, and each part that the rest of the class works
 * with is stored in the PublicUI component on the way. Build makes the component first, then
 * TopBar fills the upper band with three counters and TabBar the lower one with five tabs and
 * their markers. Animations find their nodes by name, and some parts are reached through their
 * parents, so names and nesting matter as much as looks.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class PublicUI
{
    const float topHeight = 182;
    const float barHeight = 190;

    [Template(ConstValue.UIPublicPath)]
    static Node Build()
    {
        // The component comes before the tree because the builders write into it. Rewards is
        // assigned among the constructor's arguments, which run before TopBar, where the counters
        // are handed to it.
        var bar = new PublicUI { ani = Slides() };
        return new RectNode("PublicUI", bar, bar.ani, bar.Rewards = new RewardFlight())
            .With(TopBar(bar), TabBar(bar));
    }

    /// <summary>Both bars leave the screen and come back. What moves lies in frames, wherever those are.</summary>
    static Animator Slides()
    {
        // These paths must match the names given to the bands and to the frames within them in
        // TopBar and TabBar.
        const string top = "Top/Slide", tabs = "Tabs/Slide";
        // 280 is more than the height of either band, 182 and 190, so both leave the view
        // entirely.
        Vector2 away = new(0, 280), below = new(0, -280);
        // Sliding out takes 0.32 seconds, less than the 0.4 that Slide waits, so the buttons come
        // back on only after the movement. Sliding in lasts exactly slideTime; a longer animation
        // would let taps through while the bar still moves.
        return new(
            new Animation("rest", 0).Shift(top, Ease.Linear, (0, default)).Shift(tabs, Ease.Linear, (0, default)),
            new Animation("settingout", 0.32f).Shift(top, Ease.InBack, (0, default), (0.32f, away)).Shift(tabs, Ease.InBack, (0, default), (0.32f, below)),
            new Animation("settingin", slideTime).Shift(top, Ease.OutBack, (0, away), (slideTime, default)).Shift(tabs, Ease.OutBack, (0, below), (slideTime, default)));
    }

    static Node TopBar(PublicUI bar)
    {
        Image stamina = ResourceBar.Pill(), diamonds = ResourceBar.Pill(), revives = ResourceBar.Pill();
        // SetUIDefault repaints these three whenever the plate behind them comes or goes.
        bar.Pills = [stamina, diamonds, revives];
        bar.btn_Sp = AddButton(stamina, "btn_Sp");
        bar.btn_Diamond = AddButton(diamonds, "btn_Diamond");
        bar.btn_Revive = AddButton(revives, "btn_Revive");
        bar.Stamina = ResourceBar.Stamina(stamina);
        bar.Diamonds = ResourceBar.Counter(diamonds, "Diamond", "Ui/icon_diamond");
        bar.Diamonds.Target = bar.Diamonds.Icon;
        bar.Revives = ResourceBar.Counter(revives, "Revive", "Ui/icon_revive_card");
        diamonds.With(bar.img_AddDiamond = ResourceBar.Plus("img_AddDiamond"));
        revives.With(bar.img_AddRevive = ResourceBar.Plus("img_AddRevive"));
        (bar.Rewards.Diamonds, bar.Rewards.Revives, bar.Rewards.Stamina) = (bar.Diamonds, bar.Revives, bar.Stamina.Rewards);
        // The negative inset stretches the plate 80 beyond the upper edge, which also covers the
        // gap while OutBack carries the bar a little too far down.
        bar.topbg = Plate("Ui/bar_top", 100, 100).Named("topbg").Filling(top: -80);

        // The plate must stay a direct child of "Resources", since SetUIDefault hides the whole
        // bar through the plate's parent. "Slide" is a node of its own, so moving the bar and
        // hiding it don't interfere.
        return Band("Top", 1, topHeight, new RectNode("Slide").Filling().With(
            new RectNode("Resources").Filling().With(
                bar.topbg, stamina.At(Align.Left, 48), diamonds.At(Align.Center, -4), revives.At(Align.Right, -56))));
    }

    static Node TabBar(PublicUI bar)
    {
        var ball = new RectNode("Showcase", 132, 132);
        // The zoom reaches zero after 0.08 seconds, the same moment as swapTime in BallShowcase.
        // Change one without the other and the exchange of the balls can be seen.
        var turning = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("change", 0.4f).Zoom("", Ease.OutBack, (0, 1), (0.08f, 0), (0.4f, 1)).Turn("", Ease.OutBack, (0, 0), (0.08f, -60), (0.4f, 0)));
        var place = new RectNode("tran_Ball", 132, 132);
        bar.Showcase = ball.Add(new BallShowcase { ballAni = turning, tran_Ball = place });
        // The animator sits on an inner node, because ShellTab sets the zoom of the outer one, its
        // icon, and the two would overwrite each other.
        ball.Add(new RectNode("Turning", 132, 132, turning).With(place));

        // The last arguments are the page keys by which RefreshByUIKey finds the tab. A key should
        // stand in one tab only, as the first match in Tabs wins.
        bar.btn_Home = Tab("btn_Home", "ui_home_bottom_home", Picture("Ui/icon_home", 132), UIKey.UI_Main);
        (bar.btn_Home.RestingZoom, bar.btn_Home.showTopBg) = (0.77f, false);
        bar.btn_Shop = Tab("btn_Shop", "ui_home_bottom_shop", Picture("Ui/icon_shop", 126), UIKey.UI_Shop);
        (bar.btn_Shop.showAddRevive, bar.btn_Shop.showAddDiamond) = (false, false);
        bar.btn_BallBag = Tab("btn_BallBag", "ui_home_bottom_ball", ball, UIKey.UI_BallBag);
        bar.btn_BallBag.Zoom = 0.9f;
        bar.btn_Active = Tab("btn_Active", "ui_home_bottom_events", Picture("Ui/icon_events", 126), UIKey.UI_Events);
        (bar.btn_Active.Rise, bar.btn_Active.RestingZoom) = (60, 0.84f);
        // Two pages share this tab, so moving between them leaves the selection as it is. Both
        // hide the resource bar.
        bar.btn_Survival = Tab("btn_Survival", "popup_adventure_x3-value", Picture("Ui/icon_map", 116), UIKey.UI_SurvivalMap, UIKey.UI_SurvivalMapPanelA);
        (bar.btn_Survival.showTopBg, bar.btn_Survival.showTop) = (false, false);
        // The markers are hung on the tabs, so these must exist by now.
        AddMarkers(bar);

        // The plain bar shows behind the selected tab's round corners.
        return Band("Tabs", 0, barHeight, new RectNode("Slide").Filling().With(
            Plate("Ui/tab_bar", 100, 100).Filling(bottom: -ShellTab.Hidden),
            new RectNode("horizon", new RowLayout { Align = Align.Lower }).Filling(bottom: -ShellTab.Hidden)
                .With(bar.btn_Shop, bar.btn_BallBag, bar.btn_Home, bar.btn_Active, bar.btn_Survival)));
    }

    static ShellTab Tab(string name, string words, Node icon, params string[] pages)
    {
        // The icon must be a RectNode, or the cast throws. The label starts empty; ShellTab.Select
        // fills it from Words and empties it again.
        var tab = new ShellTab { Words = words, Pages = pages, Icon = (RectNode)icon, Label = Words("", 44, 268) };
        // The resting size in ShellTab. Raise sets the size anew with the first Select, so a
        // change here alone has no lasting effect.
        tab.Framed(196, 354, new Image()).Named(name);
        // Heights count from the tab's lower edge, which lies Hidden below the screen: 164 + 10
        // puts the label 10 above the screen's edge.
        return tab.With(icon.At(Align.Lower), tab.Label.Named("label").At(Align.Lower, 0, ShellTab.Hidden + 10));
    }

    static void AddMarkers(PublicUI bar)
    {
        // Badge returns the number, and the picture around it is the number's parent.
        // UpdateBallData therefore shows or hides the parent, not the label.
        bar.txt_newBallNum = Badge(bar.btn_BallBag, "newBall");
        bar.txt_freeShop = Badge(bar.btn_Shop, "obj_freeShop");
        bar.obj_freeShop = bar.txt_freeShop.Node.Parent!;
        var sign = Badge(bar.btn_Active, "obj_newEvent");
        sign.Text = "!";
        bar.obj_newEvent = sign.Node.Parent!;
        // The badge pops up in 0.35 seconds and goes over into "wave", which swings for 0.55
        // seconds of each 2.4 and then rests. The trigger "shownew" comes from ShowNewEvent.
        bar.newActiveAni = bar.obj_newEvent.Add(new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("shownew", 0.35f).Zoom("", Ease.OutBack, (0, 0), (0.35f, 1)).Then("wave"),
            new Animation("wave", 2.4f).Turn("", Ease.InOutQuad, (0, 0), (0.1f, 16), (0.25f, -14), (0.4f, 9), (0.55f, 0), (2.4f, 0)).Loop()));
        bar.obj_newActiveFx = new Particles
        {
            Sprites = [Art("Sparks/sparkle"), Art("Sparks/star")], Rate = 9, IsLooping = true, Field = new(150, 120), Speed = (20, 60), Spread = 40,
            Size = (16, 40), Sizes = [0, 1, 0], Life = (0.6f, 1.1f), Colors = [Color.White], Palette = [Color.Hex("#FFE06A"), Color.White],
        }.Framed(0, 0);
        bar.btn_Active.With(bar.obj_newActiveFx.Named("obj_newActiveFx").At(Align.Lower, 0, ShellTab.Hidden + 95));
        // RefreshByUIKey decides with each page whether the lock shows.
        bar.obj_lockedEvents = Picture("Ui/icon_lock", 66);
        bar.btn_Active.With(bar.obj_lockedEvents.At(Align.Lower, 54, ShellTab.Hidden + 56));
        bar.obj_ActiveMoveLight = MovingLight(bar.btn_Active, "obj_ActiveMoveLight");
        bar.obj_ShopMoveLight = MovingLight(bar.btn_Shop, "obj_ShopMoveLight");
    }

    static Label Badge(ShellTab tab, string name)
    {
        var number = Text(38, 50, Tone.Red.Letters);
        // The number must remain a direct child of the picture, since callers take its parent for
        // the badge.
        tab.With(Picture("Ui/icon_badge_red", 64).Named(name).With(number.At(Align.Center, 0, 3))
            .At(Align.Lower, 62, ShellTab.Hidden + 108));
        return number;
    }

    /// <summary>Runs over the tab, below its icon.</summary>
    static Node MovingLight(ShellTab tab, string name)
    {
        // It takes no pointer, so that taps reach the tab beneath.
        var beam = new RectNode("Beam", 60, 460, new Image(Art("Sparks/glow")) { TakesPointer = false, Color = Color.White.WithAlpha(0.7f) }) { LocalAngle = -20 };
        // The beam crosses within 0.9 seconds, then waits at 190 until 2.4, which makes a pause of
        // 1.5 seconds between two passes. Its name is the path that the animation looks for, and
        // Clip cuts it off at the edges of the tab.
        var light = new RectNode(name, new Clip(), new Animator(new Animation("run", 2.4f)
            .Shift("Beam", Ease.InOutQuad, (0, new(-190, 0)), (0.9f, new(190, 0)), (2.4f, new(190, 0))).Loop())).Filling(top: 10).With(beam);
        tab.With(light);
        // Added last, it would otherwise cover the icon and the label.
        light.MoveToBack();
        return light;
    }

    /// <summary>
    /// The button joins the image on the pill's own node, so the whole pill can be tapped, not just
    /// the plus.
    /// </summary>
    static Button AddButton(Image pill, string name) => pill.Named(name).Node.Add(new Button());
}
