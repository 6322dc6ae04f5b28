using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class MainMenu
{
    [Template(address)]
    static Node Build()
    {
        var menu = new MainMenu();
        return Page(menu,
            Backdrop(menu),
            SeasonPassBar(menu),
            LeftColumn(menu),
            RightColumn(menu),
            PlayArea(menu),
            Stars(menu),
            (menu.tran_effParent = new RectNode("Effects").Filling()));
    }

    /// <summary>What shows while the landscapes change, the landscape, and the road on it.</summary>
    static Node Backdrop(MainMenu menu)
    {
        var rays = Picture("Sparks/rays", 2600);
        rays.Color = Color.White.WithAlpha(0.35f);
        rays.Node.Add(new Animator(new Animation("turn", 30).Turn("", Ease.Linear, (0, 0), (30, 360)).Loop()));
        menu.road = new HomeRoad { Sprite = Art("Scenes/way"), TakesPointer = false, Ball = HomeBall.Build() };
        var road = new RectNode("Road", menu.road).Filling();
        for (var i = 0; i < HomeRoad.StonesInSight; i++)
        {
            var stone = LevelStone.Build();
            menu.road.Stones.Add(stone);
            road.With(stone);
        }
        road.With(menu.road.Ball.Place);
        var moon = Picture("Scenes/moon", 170);
        moon.Color = Color.White.WithAlpha(0.4f);
        menu.obj_moon = moon;
        menu.obj_theme_up_fx = Burst(90, 1300).Hidden().At(Align.Center);
        menu.tran_themeParent = new RectNode("Theme").Filling().With(moon.At(Align.Upper, -120, -235), road);
        return new RectNode("Backdrop").Filling().With(
            new PlainFill(Color.Hex("#6FC3F7")).Framed(10, 10).Filling(-600, -600, -600, -600), rays.At(Align.Center),
            menu.tran_themeParent, menu.obj_theme_up_fx);
    }

    static Particles Burst(int count, float reach) => new Particles
    {
        Sprites = [Art("Sparks/star"), Art("Sparks/sparkle"), Art("Sparks/confetti")], Burst = count, Radius = 60, FliesApart = true,
        Speed = (reach * 0.4f, reach * 1.4f), Speeds = [1, 0.15f], Gravity = new(0, -400), Size = (22, 62), Sizes = [0.6f, 1, 0.8f, 0],
        Life = (0.7f, 1.3f), Spin = (-260, 260), Colors = [Color.White],
        Palette = [Tone.Yellow.Light, Tone.Yellow.Main, Tone.Green.Light, Tone.Blue.Light, Tone.Red.Light, Color.White],
    }.Framed(0, 0);

    static Node SeasonPassBar(MainMenu menu)
    {
        // The circle with the season's picture begins the bar, the next reward ends it.
        menu.img_ClaimRewardBg = Blank(138, 138);
        menu.img_ClaimRewardBorder = Blank(152, 152);
        menu.txt_ClaimRewardSign = Text(34, 200);
        menu.sld_ClaimPercent = Progress(Tone.Yellow, 336, 50);
        menu.txt_ClaimPercent = Text(36, 300);
        menu.obj_star = Picture("Ui/icon_star", 62);
        menu.obj_maxStar = Picture("Ui/icon_star", 110);
        menu.txt_levelNumber = Text(34, 60, Tone.Purple.Letters);
        menu.obj_level = Picture("Ui/icon_star_purple", 74).With(menu.txt_levelNumber.At(Align.Center, 0, -2));
        menu.txt_nextRewardCount = Text(32, 120);
        menu.txt_currentRewardCount = Text(32, 120);
        menu.m_nextGift = OneShotBoxOfGift.Build(UIKey.UI_Main, 92);
        menu.obj_rewardBg = Plate("Ui/card_gold", 118, 118);

        menu.btn_ClaimReward = PassButton("btn_ClaimReward", out menu.ClaimRewardBtnAni,
            Plate("Ui/counter_pill", 560, 82).At(Align.Left, 66),
            menu.sld_ClaimPercent.With(menu.txt_ClaimPercent.At(Align.Center, 0, 2)).At(Align.Left, 184, 0),
            menu.obj_star.At(Align.Left, 152, 2),
            menu.obj_maxStar.Hidden().At(Align.Left, 300, 4),
            menu.obj_rewardBg.With(menu.m_nextGift.At(Align.Center, 0, 6), menu.txt_nextRewardCount.At(Align.Lower, 0, -14), menu.txt_currentRewardCount.At(Align.Lower, 0, -14))
                .At(Align.Left, 548, 0),
            menu.obj_level.At(Align.Left, 512, 48),
            menu.img_ClaimRewardBg.At(Align.Left, 7), menu.img_ClaimRewardBorder.At(Align.Left),
            menu.txt_ClaimRewardSign.At(Align.LowerLeft, -24, -16));

        var rays = Picture("Sparks/rays", 250);
        rays.Color = Tone.Yellow.Light.WithAlpha(0.9f);
        rays.Node.Add(new Animator(new Animation("turn", 9).Turn("", Ease.Linear, (0, 0), (9, 360)).Loop()));
        menu.btn_GetClaimReward = PassButton("btnGetReward", out menu.GetRewardBtnAni,
            rays.At(Align.Left, -24), Picture("Ui/icon_gift", 150).At(Align.Left, 26, 4),
            Words("ui_home_reward_ready", 46, 420, Tone.Yellow.Letters).At(Align.Left, 190, 2));
        return new RectNode("SeasonPass", 680, 160).With(menu.btn_ClaimReward, menu.btn_GetClaimReward).At(Align.UpperLeft, 26, -188);
    }

    static Button PassButton(string name, out Animator animator, params ReadOnlySpan<Node> content)
    {
        animator = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.3f).Zoom("", Ease.OutQuad, (0, 1), (0.09f, 1.12f), (0.3f, 1)));
        var button = new Button().Framed(680, 160, new TouchArea()).Named(name).Hidden();
        // Stars land at its pivot, which lies at the bar's own star.
        button.RectNode.Pivot = new(0.27f, 0.5f);
        return button.At(Align.Center).With(new RectNode("Look", 680, 160, animator).With(content));
    }

    /// <summary>The live features: three at most, from above.</summary>
    static Node LeftColumn(MainMenu menu)
    {
        menu.txt_dailyActiveTime = Time();
        menu.txt_RepeatedTime = Time();
        menu.txt_CactusTime = Time();
        menu.txt_Oneshoot = Time();
        menu.txt_raceRank = Time();
        menu.txt_MedalRankTime = Time();
        menu.txt_HalloWeenEndTime = Time();
        menu.img_dailyActives = [.. Enumerable.Range(0, 7).Select(day => (Node)DayPicture(day).Hidden())];
        menu.txt_raceRankIndex = Text(40, 60, Tone.Red.Letters);
        menu.txt_MedalRankIndex = Text(40, 60, Tone.Red.Letters);
        menu.obj_norank_medal = Picture("Ui/sign_question", 36);
        menu.raceAni = new Animator(
            new Animation("idle", 0).Turn("", Ease.Linear, (0, 0)),
            new Animation("active", 2.2f).Turn("", Ease.InOutQuad, (0, 0), (0.12f, 5), (0.3f, -5), (0.48f, 3), (0.6f, 0), (2.2f, 0)).Loop(),
            new Animation("win", 0.6f).Zoom("", Ease.OutBack, (0, 1), (0.2f, 1.3f), (0.6f, 1)).Then("active"));
        menu.btnMedalAni = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.5f).Zoom("", Ease.OutBack, (0, 1), (0.15f, 1.3f), (0.5f, 1)));

        var column = new RectNode("Left", 170, 560, new ColumnLayout { Spacing = 14, Align = Align.Upper });
        menu.LeftIcons =
        [
            Icon(column, ELeftIconType.ELeftIconType_OneShoot, out menu.btn_Oneshoot, Picture("Ui/icon_crosshair", 120), menu.txt_Oneshoot),
            Icon(column, ELeftIconType.ELeftIconType_Race, out menu.btn_raceRank, new RectNode("Flag", 130, 130, menu.raceAni)
                .With(Picture("Ui/icon_flag", 124), Badge(menu.txt_raceRankIndex)), menu.txt_raceRank),
            Icon(column, ELeftIconType.ELeftIconType_Cactus, out menu.btn_Cactus, Picture("Events/cactus_2", 128), menu.txt_CactusTime),
            Icon(column, ELeftIconType.ELeftIconType_Medal, out menu.btn_MedalRank, new RectNode("Medal", 130, 130, menu.btnMedalAni)
                .With(Picture("Ui/icon_medal", 130), Badge(menu.txt_MedalRankIndex, menu.obj_norank_medal)), menu.txt_MedalRankTime),
            Icon(column, ELeftIconType.ELeftIconType_RepeatWin, out menu.btn_RepeatedWin, Picture("Ui/icon_trophy", 124), menu.txt_RepeatedTime),
            Icon(column, ELeftIconType.ELeftIconType_Daily, out menu.btn_DailyActive, new RectNode("Day", 130, 130).With(menu.img_dailyActives), menu.txt_dailyActiveTime),
            Icon(column, ELeftIconType.ELeftIconType_SignIn, out menu.btn_DailyBonus, Picture("Ui/icon_calendar", 124), null),
            Icon(column, ELeftIconType.ELeftIconType_Halloween, out menu.btn_HalloWeen, Picture("Balls/pumpkinman", 124), menu.txt_HalloWeenEndTime),
        ];
        return column.At(Align.UpperLeft, 20, -384);
    }

    static Image DayPicture(int day)
    {
        // Sunday has the last challenge.
        var sprite = Assets.Get<Sprite>($"{ConstValue.UIDailyPath}event_icon_{(day == 0 ? 7 : day)}_01.png");
        var image = new Image(sprite) { TakesPointer = false, KeepsAspect = true }.Framed(130, 130);
        return image;
    }

    static Node Badge(params ReadOnlySpan<Node> content)
    {
        var badge = Picture("Ui/icon_badge_red", 62).At(Align.UpperRight, 12, 8);
        foreach (var part in content)
            badge.With(part.At(Align.Center, 0, 2));
        return badge;
    }

    static Label Time() => Text(32, 140);

    static LeftIcon Icon(Node column, ELeftIconType type, out Button button, Node picture, Label? time)
    {
        var icon = new LeftIcon { eLeftIconType = type };
        button = SideButton(picture, time);
        button.Node.Add(icon);
        column.Add(button.Node);
        return icon;
    }

    /// <summary>A picture on a round plate; what has an end shows the time left below it.</summary>
    static Button SideButton(Node picture, Label? time)
    {
        var call = new Animator(new Animation("call", 7)
            .Turn("", Ease.InOutQuad, (0, 0), (5.9f, 0), (6.05f, 7), (6.25f, -7), (6.45f, 4), (6.6f, 0), (7, 0))
            .Zoom("", Ease.InOutQuad, (0, 1), (5.9f, 1), (6.1f, 1.09f), (6.6f, 1), (7, 1)).Loop());
        var button = new Button().Framed(160, 172, new TouchArea());
        button.With(new RectNode("Look", 150, 150, call).With(picture.At(Align.Center)).At(Align.Upper));
        if (time is not null)
            button.With(Plate("Ui/counter_pill", 156, 44).With(time.At(Align.Center, 0, 1)).At(Align.Lower, 0, -2));
        return button;
    }

    static Node RightColumn(MainMenu menu)
    {
        menu.btn_setting = PictureButton("Ui/icon_settings", 112);
        menu.obj_Subscribe_sing = Picture("Ui/icon_badge_red", 54).With(Text(36, 40, Tone.Red.Letters, "!").At(Align.Center, 0, 2)).Hidden();
        menu.ani_subscribe = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 2.1f).Zoom("", Ease.InOutQuad, (0, 1), (0.3f, 1.25f), (0.6f, 1), (0.9f, 1.25f), (1.2f, 1), (2.1f, 1)));
        menu.btn_Subscribe = SideButton(new RectNode("Crown", 130, 130, menu.ani_subscribe)
            .With(Picture("Ui/icon_crown", 104), menu.obj_Subscribe_sing.At(Align.UpperRight, 10, 4)), null);
        menu.txt_novicetime = Time();
        menu.txt_weekPackTime = Time();
        menu.txt_halloWeenPack = Time();
        menu.obj_tipNovice = Picture("Ui/icon_badge_red", 54).Hidden();
        menu.btn_novice = SideButton(new RectNode("Pack", 130, 130).With(Picture("Ui/icon_gift", 128), menu.obj_tipNovice.At(Align.UpperRight)), menu.txt_novicetime);
        menu.btn_weekPack = SideButton(Picture("Ui/icon_shop", 128), menu.txt_weekPackTime);
        menu.btn_halloWeenPack = SideButton(Picture("Balls/ghost", 124), menu.txt_halloWeenPack);
        return new RectNode("Right", 170, 900, new ColumnLayout { Spacing = 14, Align = Align.Upper }).With(
            new RectNode("Settings", 160, 150).With(menu.btn_setting.At(Align.Center)),
            menu.btn_Subscribe, menu.btn_novice, menu.btn_weekPack, menu.btn_halloWeenPack).At(Align.UpperRight, -20, -192);
    }

    static Node PlayArea(MainMenu menu)
    {
        menu.PlayBtnTxt = Words(levelKey, 78, 420, Tone.Green.Letters, upper: true);
        menu.obj_normalBattleBtn = Plate("Ui/button_green", 540, 178);
        menu.obj_hardBattleBtn = Plate("Ui/button_purple", 540, 178).Hidden();
        menu.obj_hard = Picture("Ui/icon_warning", 92);
        menu.enterGameBtnAni = new Animator(
            new Animation("breathe", 2.4f).Scale("", Ease.InOutSine, (0, Vector2.One), (1.2f, new(1.035f, 1.05f)), (2.4f, Vector2.One)).Loop(),
            new Animation("active", 0.8f).Scale("", Ease.OutQuad, (0, Vector2.One), (0.3f, new(1.08f, 0.86f)), (0.42f, new(0.97f, 1.2f)),
                (0.58f, new(1.05f, 0.95f)), (0.8f, Vector2.One)).Then("breathe"));
        menu.enterBattleBtnEff = Burst(36, 520).Hidden();
        menu.btn_enterBattle = new Button().Framed(540, 178, new TouchArea(), menu.enterGameBtnAni).Named("btn_enterGame").With(
            menu.obj_normalBattleBtn, menu.obj_hardBattleBtn, menu.PlayBtnTxt.At(Align.Center, 0, 8), menu.obj_hard.At(Align.UpperRight, 18, 26));
        return new RectNode("Play", 1080, 300).With(
            menu.enterBattleBtnEff.At(Align.Center), menu.btn_enterBattle.At(Align.Center), NextReward(menu).At(Align.Left, 34, 4), PigBank(menu).At(Align.Right, -40, 4))
            .At(Align.Lower, 0, 188);
    }

    /// <summary>The next reward for reaching a level, and how near it is.</summary>
    static Node NextReward(MainMenu menu)
    {
        menu.TipIcon = Blank(100, 100);
        menu.LevelProgress = Progress(Tone.Green, 168, 40);
        menu.nextTxt = Text(40, 90, Tone.Blue.Letters);
        menu.btn_enterLevelReward = new Button().Framed(176, 190, new TouchArea()).With(
            Plate("Ui/card_gold", 164, 150).With(menu.TipIcon.At(Align.Center, 0, 6)).At(Align.Upper));
        var rays = Picture("Sparks/rays", 280);
        rays.Color = Tone.Yellow.Light;
        menu.btn_getLevelReward = new Button().Framed(190, 190, new TouchArea());
        menu.obj_getLevelReward = new Animator(
            new Animation("idle", 1.4f).Zoom("Gift", Ease.InOutSine, (0, 1), (0.7f, 1.1f), (1.4f, 1)).Loop(),
            new Animation("apeear", 0.5f).Zoom("Gift", Ease.OutBack, (0, 0), (0.5f, 1)).Then("idle"));
        rays.Node.Add(new Animator(new Animation("turn", 8).Turn("", Ease.Linear, (0, 0), (8, 360)).Loop()));
        var claim = new RectNode("obj_getLevelReward", 190, 190, menu.obj_getLevelReward).Hidden()
            .With(rays, Picture("Ui/icon_gift", 170).Named("Gift"), menu.btn_getLevelReward);
        return new RectNode("LevelReward", 190, 230).With(
            menu.btn_enterLevelReward.With(menu.LevelProgress.With(menu.nextTxt.At(Align.Center, 0, 3)).At(Align.Lower, 0, -6)).At(Align.Center), claim.At(Align.Center, 0, 30));
    }

    static Node PigBank(MainMenu menu)
    {
        menu.txt_PigBank = Words("", 38, 140);
        menu.pbAni = new Animator(
            new Animation("normal", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("full", 1.3f).Zoom("", Ease.InOutSine, (0, 1), (0.25f, 1.1f), (0.5f, 1), (1.3f, 1)).Loop());
        menu.btn_PigBank = new Button().Framed(120, 130, new Image());
        menu.btn_PigBank.Node.Zoom = 1.35f;
        menu.tran_pigbank = new RectNode("PigBank", 161, 257).With(
            Frame(161, 180, menu.btn_PigBank).At(Align.Upper),
            new RectNode("Amount", 161, 60).With(Plate("Ui/counter_pill", 161, 56).With(menu.txt_PigBank.At(Align.Center))).At(Align.Lower));
        return new RectNode("PigBankBlock", 170, 260, menu.pbAni).With(menu.tran_pigbank.At(Align.Lower));
    }

    /// <summary>The won level's stars appear above the road.</summary>
    static Node Stars(MainMenu menu)
    {
        var frame = new RectNode("Stars", 700, 260);
        menu.stars = new Node[3];
        menu.starAnis = new Animator[3];
        for (var i = 0; i < 3; i++)
        {
            menu.starAnis[i] = new Animator(new Animation("appear", 0.5f)
                .Zoom("Picture", Ease.OutBack, (0, 0), (0.32f, 1.25f), (0.5f, 1)).Turn("Picture", Ease.OutQuad, (0, -80), (0.4f, 0)));
            var size = i == 1 ? 210 : 170;
            menu.stars[i] = new RectNode("Star", size, size, menu.starAnis[i]).Hidden().With(Picture("Ui/icon_star", size).Named("Picture"))
                .At(Align.Center, (i - 1) * 215, i == 1 ? 30 : 0);
            frame.With(menu.stars[i]);
        }
        return frame.At(Align.Center, 0, 130);
    }
}
