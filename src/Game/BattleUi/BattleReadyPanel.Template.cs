/*
 * Builds the box shown before a level and hands its widgets to the panel's fields. Build creates
 * the plain widgets in the initializer, while Stars, Hard, Goals and Streak each create a section
 * and set the fields for it as the board's arguments are evaluated. Texts, colours and visibility
 * set here are only a start: Refresh and the methods it calls overwrite many of them for the level
 * at hand. Arrays are filled in the order in which the panel later indexes them.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BattleReadyPanel
{
    const float width = 920, height = 1010;

    [Template(address)]
    static Node Build()
    {
        // Only widgets that Build places itself are set here; stars, goals and streak fields stay
        // at their defaults until their helpers run.
        var panel = new BattleReadyPanel
        {
            txt_Title = Text(92, 640, Tone.Blue.Letters),
            txt_TarTitle = Words("ui_ready_goal", 60, 430).Dark(),
            btn_Close = CloseButton(),
            btn_EnterGame = WideButton(Tone.Green, "ui_ready_play", 420, 180),
            btn_Ad = WideButton(Tone.Blue, Row(12, Picture("Ui/icon_video", 78), Text(62, 130, Tone.Blue.Letters, "+" + ConstValue.RoundAddBallNum), Picture("Ui/icon_balls", 82)), 390, 180),
            btn_save = SmallButton(Tone.Blue, Row(14, Picture("Ui/sign_person", 48), Words("ui_setting_sign_in", 42, 300, Tone.Blue.Letters).Hugging()), 420, 100),
            TipAddBallSuccess = Words("ui_ready_balls_added", 50, 680).Hugging(),
            img_closeBg = Blank(136, 140),
        };
        panel.txt_Title.UpperCase = true;
        panel.TipAddBallSuccess.Style = TextStyle.Plain;
        var board = Board(width, height, Tone.Blue, panel.txt_Title,
            Stars(panel).At(Align.Upper, 0, -104),
            panel.txt_TarTitle.At(Align.Upper, 0, -262),
            Hard(panel).At(Align.Upper, 0, -256),
            Goals(panel).At(Align.Upper, 0, -350),
            Row(10, Picture("Ui/icon_badge_check", 70), panel.TipAddBallSuccess).At(Align.Lower, 0, 318),
            panel.btn_Ad.At(Align.Lower, -215, 86),
            panel.btn_EnterGame.At(Align.Lower, 0, 86),
            panel.img_closeBg.At(Align.UpperRight, 27, 135),
            panel.btn_Close.At(Align.UpperRight, 14, 120),
            panel.btn_save.At(Align.Lower, 0, -130),
            Streak(panel));
        // Dress swaps the art of the board and of the title plate. The title's parent is looked up
        // here because the title has one only after Board has placed it.
        panel.img_bg = board.Need<Image>();
        panel.img_title = panel.txt_Title.Node.Parent!.Need<Image>();
        var screen = PlainBox(panel, BoxOrder.Main, board);
        // OnClickClose fires its trigger on this animator, so it must come from the node that
        // PlainBox returns.
        panel.mAni = screen.Need<Animator>();
        return screen;
    }

    static Node Stars(BattleReadyPanel panel)
    {
        // Left, middle and right, with the middle one larger; Dress later replaces the sprite of
        // each star.
        panel.stars = [.. new[] { 108, 148, 108 }.Select(size => Picture("Ui/icon_star_blue", size))];
        // Still to be won, they are as pale as on the result.
        return new RectNode("Stars", 420, 150, new Fader { Alpha = 0.4f }).With(panel.stars[0].At(Align.Lower, -134), panel.stars[1].At(Align.Upper), panel.stars[2].At(Align.Lower, 134));
    }

    /// <summary>
    /// It stands almost where txt_TarTitle does, at -256 against -262, so ShowTiers keeps only one
    /// of the two visible.
    /// </summary>
    static Node Hard(BattleReadyPanel panel) => panel.objHardLevel = Frame(540, 84,
        Row(16, Picture("Ui/icon_warning", 76), Words("ui_ready_hard", 58, 440, Tone.Purple.Letters, upper: true).Hugging()));

    /// <summary>A picture with its number for each thing to collect, or the sign that everything must go.</summary>
    static Node Goals(BattleReadyPanel panel)
    {
        // Three slots are the limit of what ShowTargets can show; it switches off those without a
        // picture of their own.
        panel.img_targets = [.. Enumerable.Range(0, 3).Select(static _ => Blank(170, 170))];
        panel.txt_targets = [.. panel.img_targets.Select(static _ => Text(68, 190))];
        // A starting value: ShowTargets narrows the gap to 66 for three goals, so that 3 * 170 + 2
        // * 66 = 642 fits the 760 wide plate with room at the sides.
        panel.HLG = new RowLayout { Align = Align.Center, Spacing = 100 };
        var row = new RectNode("Goals", panel.HLG).Filling(bottom: 34);
        var all = new Image(Assets.Get<Sprite>(GameHelper.GetBrickImgPathByWinConditionType(WinConditonType.AllBrick))) { TakesPointer = false, KeepsAspect = true };
        row.With(panel.obj_tarAllBrick = all.Framed(160, 160).With(Words("ui_ready_all_bricks", 62, 240).At(Align.Lower, 0, -58)));
        for (var i = 0; i < 3; i++)
            row.With(panel.img_targets[i].With(panel.txt_targets[i].At(Align.Lower, 0, -58)));
        panel.tar_bg = Plate("Ui/panel_light", 760, 290);
        return panel.tar_bg.With(row);
    }

    /// <summary>
    /// btn_wins must stay a direct child of the node returned here, since ShowStreak hides the
    /// trophy and the tiers together through the button's parent.
    /// </summary>
    static Node Streak(BattleReadyPanel panel)
    {
        panel.img_wins = Picture("Ui/icon_trophy", 150);
        panel.img_winStar = Picture("Ui/icon_star", 62);
        panel.txt_wins = Text(38, 210);
        panel.txt_wins.RectNode.Height = 92;
        panel.btn_wins = new Button().Framed(190, 240, new TouchArea()).With(
            panel.img_wins.With(panel.img_winStar.At(Align.LowerRight, 4, 0)).At(Align.Upper), panel.txt_wins.At(Align.Lower));
        return new RectNode("Streak", width, 300).With(
            panel.btn_wins.At(Align.UpperRight, -40, -92), Tiers(panel).At(Align.Upper, 0, -340)).At(Align.Upper);
    }

    /// <summary>What one, two and three steps of the streak bring.</summary>
    static Node Tiers(BattleReadyPanel panel)
    {
        panel.txt_repeatDiamond = Text(52, 90);
        panel.txt_repeatBall = Text(52, 90);
        panel.img_oks = [.. Enumerable.Range(0, 3).Select(static _ => Picture("Ui/icon_badge_check", 62))];
        panel.txt_nextwins = [.. Enumerable.Range(0, 3).Select(static _ => Words("ui_ready_next_win", 36, 220).Dark())];
        // The order is that of the tiers, as the loop below uses one index for badge, gift, tick
        // and word. With tier 2 reached, ShowStreak ticks columns 0 and 1 and shows the word in
        // column 2; with tier 3 no word is left.
        Node[] gifts =
        [
            Row(6, Picture("Ui/icon_diamond", 62), panel.txt_repeatDiamond),
            Row(6, Picture("Ui/icon_balls", 66), panel.txt_repeatBall),
            new Image(Assets.Get<Sprite>(ConstValue.UIPropIconPath + "item_icon_aim.png")) { TakesPointer = false, KeepsAspect = true }.Framed(96, 80),
        ];
        var tip = Plate("Ui/tip", 800, 310);
        for (var i = 0; i < 3; i++)
        {
            // File names count from one: index 0 loads level01.png.
            var badge = new Image(Assets.Get<Sprite>($"{ConstValue.UIEventIconPath}level0{i + 1}.png")) { TakesPointer = false, KeepsAspect = true };
            // The columns are centred at -252, 0 and 252. Being 240 wide, they leave gaps of 12
            // and reach 372 to either side, inside the plate's 400.
            tip.With(Frame(240, 290,
                badge.Framed(116, 116).With(panel.img_oks[i].At(Align.LowerRight, 12, -4)).At(Align.Upper, 0, -22),
                gifts[i].At(Align.Center, 0, -36), panel.txt_nextwins[i].At(Align.Lower, 0, 6)).At(Align.Center, (i - 1) * 252));
        }
        // Built visible; ShowStreak closes it at each Refresh, before it looks at the streak at
        // all.
        return panel.obj_RepeatWin = tip;
    }
}
