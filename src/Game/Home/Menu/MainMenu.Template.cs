/*
 * Builds the home screen as a tree of nodes and fills the MainMenu fields that its other methods
 * switch, dress and animate. Build first lets each home part make its look; then Backdrop, Left,
 * Right and PlayArea arrange looks and pictures into regions and store what they make in the menu
 * they are given. Later children are drawn over earlier ones, so nodes are added from back to
 * front.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class MainMenu
{
    [Template(address)]
    static Node Build()
    {
        var menu = new MainMenu { Parts = ScreenPart.All<HomePart>() };
        // Looks come first, because Left and Right below read them. The right side of the
        // assignment runs before either field is set, so a part's Build can't rely on Menu yet.
        foreach (var part in menu.Parts)
            (part.Menu, part.Look) = (menu, part.Build());
        var others = menu.Parts.Where(static part => part is { Look: not null } and not SideIcon).Select(static part => part.Look!);
        menu.tran_effParent = new RectNode("Effects").Filling();
        var page = Page(menu, [Backdrop(menu), Left(menu), Right(menu), PlayArea(menu), .. others, menu.tran_effParent]);
        // Part<T>() looks parts up on the node, so each is added here, with or without a look.
        foreach (var part in menu.Parts)
            page.Add(part);
        return page;
    }

    /// <summary>What shows while the landscapes change, the landscape, and the road on it.</summary>
    static Node Backdrop(MainMenu menu)
    {
        var rays = Picture("Sparks/rays", 2600);
        rays.Color = Color.White.WithAlpha(0.35f);
        // A full turn in 30 seconds, 12 degrees a second; 360 looks like 0, so the loop has no
        // visible seam.
        rays.Node.Add(new Animator(new Animation("turn", 30).Turn("", Ease.Linear, (0, 0), (30, 360)).Loop()));
        menu.road = new HomeRoad { Sprite = Art("Scenes/way"), TakesPointer = false, Ball = HomeBall.Build() };
        var road = new RectNode("Road", menu.road).Filling();
        // Stones go in before the ball, so that it is drawn over them; the road's list and the
        // node hold the same stones.
        for (var i = 0; i < HomeRoad.StonesInSight; i++)
        {
            var stone = LevelStone.Build();
            menu.road.Stones.Add(stone);
            road.With(stone);
        }
        road.With(menu.road.Ball.Place);
        var moon = Picture("Scenes/moon_by_day", 74);
        moon.Color = Color.White.WithAlpha(0.75f);
        menu.obj_moon = moon;
        menu.obj_theme_up_fx = Burst(90, 1300).Hidden().At(Align.Center);
        // showThemeUp scales this node, so moon and road shrink and grow together with the
        // landscape that PlaceTheme hangs in it.
        menu.tran_themeParent = new RectNode("Theme").Filling().With(moon.At(Align.Upper, -60, -392), road);
        return new RectNode("Backdrop").Filling().With(
            new PlainFill(Color.Hex("#6FC3F7")).Framed(10, 10).Filling(-600, -600, -600, -600), rays.At(Align.Center),
            menu.tran_themeParent, menu.obj_theme_up_fx);
    }

    /// <summary>
    /// A reach of 1300 gives speeds from 520 to 1820, one of 520 from 208 to 728.
    /// </summary>
    static Particles Burst(int count, float reach) => new Particles
    {
        Sprites = [Art("Sparks/star"), Art("Sparks/sparkle"), Art("Sparks/confetti")], Burst = count, Radius = 60, FliesApart = true,
        Speed = (reach * 0.4f, reach * 1.4f), Speeds = [1, 0.15f], Gravity = new(0, -400), Size = (22, 62), Sizes = [0.6f, 1, 0.8f, 0],
        Life = (0.7f, 1.3f), Spin = (-260, 260), Colors = [Color.White],
        Palette = [Tone.Yellow.Light, Tone.Yellow.Main, Tone.Green.Light, Tone.Blue.Light, Tone.Red.Light, Color.White],
    }.Framed(0, 0);

    /// <summary>The live features.</summary>
    static Node Left(MainMenu menu)
    {
        menu.LeftIcons = new LeftColumn { Icons = [.. menu.Parts.OfType<LeftIcon>()] };
        return new RectNode("Left", 170, 560, new ColumnLayout { Spacing = 14, Align = Align.Upper }, menu.LeftIcons)
            .With([.. menu.LeftIcons.Icons.Select(icon => icon.Look!)]).At(Align.UpperLeft, 20, -384);
    }

    /// <summary>Settings and offers.</summary>
    static Node Right(MainMenu menu)
    {
        menu.btn_setting = PictureButton("Ui/icon_settings", 112);
        return new RectNode("Right", 170, 900, new ColumnLayout { Spacing = 14, Align = Align.Upper })
            .With(new RectNode("Settings", 160, 150).With(menu.btn_setting.At(Align.Center)))
            .With([.. menu.Parts.OfType<RightIcon>().Select(icon => icon.Look!)]).At(Align.UpperRight, -20, -192);
    }

    static Node PlayArea(MainMenu menu)
    {
        menu.PlayBtnTxt = Words(levelKey, 78, 420, Tone.Green.Letters, upper: true);
        menu.obj_normalBattleBtn = Plate("Ui/button_green", 540, 178);
        menu.obj_hardBattleBtn = Plate("Ui/button_purple", 540, 178).Hidden();
        menu.obj_hard = Picture("Ui/icon_warning", 92).Hidden();
        // Both animations begin and end at full size, so "active" hands over to "breathe" without
        // a jump.
        menu.enterGameBtnAni = new Animator(
            new Animation("breathe", 2.4f).Scale("", Ease.InOutSine, (0, Vector2.One), (1.2f, new(1.035f, 1.05f)), (2.4f, Vector2.One)).Loop(),
            new Animation("active", 0.8f).Scale("", Ease.OutQuad, (0, Vector2.One), (0.3f, new(1.08f, 0.86f)), (0.42f, new(0.97f, 1.2f)),
                (0.58f, new(1.05f, 0.95f)), (0.8f, Vector2.One)).Then("breathe"));
        menu.enterBattleBtnEff = Burst(36, 520).Hidden();
        menu.btn_enterBattle = new Button().Framed(540, 178, new TouchArea(), menu.enterGameBtnAni).Named("btn_enterGame").With(
            menu.obj_normalBattleBtn, menu.obj_hardBattleBtn, menu.PlayBtnTxt.At(Align.Center, 0, 8), menu.obj_hard.At(Align.UpperRight, 44, 44));
        // The burst is added before the button and so flies out from behind it.
        return new RectNode("Play", 1080, 300).With(
            menu.enterBattleBtnEff.At(Align.Center), menu.btn_enterBattle.At(Align.Center)).At(Align.Lower, 0, 188);
    }
}
