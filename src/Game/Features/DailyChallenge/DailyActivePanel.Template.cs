/*
 * Builds the calendar leaf of DailyActivePanel and puts the nodes into the fields that ShowDay
 * later fills. Both states of the leaf are built, the bar with its clock and the claim button,
 * almost on the same spot; ShowDay shows one of them. The animator drives the leaf by node paths
 * and calls ShowDay and DoClose by name, so the names "Box" and "Leaf" must agree with the paths
 * in the clips.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class DailyActivePanel
{
    /// <summary>Of all its pictures, which lie on each other; the leaf hangs in its rings at that share of the height.</summary>
    const float width = 960, height = 1230, rings = 0.93f;

    const float barWidth = 711;

    [Template(address)]
    static Node Build()
    {
        var panel = new DailyActivePanel { btn_Close = CloseButton() };
        // In "turn" the leaf has no width from 0.2 to 0.22 seconds, and ShowDay is called at 0.21,
        // so the new day's content is swapped in unseen. In "tear" the leaf is first pulled down
        // by 26, then flies up to the left, and the panel closes at the end of the clip.
        panel.Leaf = new Animator(
            // Drops onto the rings and swings once.
            new Animation("come", 0.95f)
                .Shift("Content/Box/Leaf", Ease.InQuad, (0, new(0, 900)), (0.26f, default))
                .Fade("Content/Box/Leaf", Ease.Linear, (0, 0), (0.08f, 1))
                .Turn("Content/Box/Leaf", Ease.InOutSine, (0, 5), (0.26f, 0), (0.42f, -4), (0.62f, 2.2f), (0.8f, -0.8f), (0.95f, 0))
                .Zoom("Content/Box", Ease.OutBack, (0, 0.8f), (0.2f, 1)).Fade("Content/Box", Ease.Linear, (0, 0), (0.1f, 1)),
            new Animation("turn", 0.5f)
                .Scale("Content/Box/Leaf", Ease.InOutSine, (0, Vector2.One), (0.2f, new(1, 0)), (0.22f, new(1, 0)), (0.5f, Vector2.One))
                .Call(0.21f, nameof(ShowDay)),
            new Animation("tear", 0.5f)
                .Turn("Content/Box/Leaf", Ease.InQuad, (0, 0), (0.12f, 4), (0.5f, -24))
                .Shift("Content/Box/Leaf", Ease.InQuad, (0, default), (0.12f, new(0, -26)), (0.5f, new(-260, 1700)))
                .End(nameof(DoClose)));
        // The turns in the clips go round this pivot, about 1144 of 1230 up, so the leaf swings
        // from its rings and not about its middle.
        var leaf = new RectNode("Leaf", width, height, new Fader()) { Pivot = new(0.5f, rings) };
        // The order is the layering: the leaf lies over the pages and under the rings.
        var screen = Cover(panel, BoxOrder.Main, new RectNode("Box", width, height, new Fader()).With(
            Picture("Events/calendar_pages"), Content(panel, leaf).At(Align.Center), Picture("Events/calendar_rings"),
            panel.btn_Close.At(Align.UpperRight, 18, -26)).At(Align.Center, 0, 15));
        screen.Add(panel.Leaf);
        return screen;
    }

    static RectNode Content(DailyActivePanel panel, RectNode leaf)
    {
        panel.txt_Title = Text(88, 760, Tone.Red.Letters);
        panel.txt_Title.UpperCase = true;
        (panel.img_target, panel.img_target2) = (Blank(390, 370, keepsAspect: true), Blank(390, 370, keepsAspect: true));
        // The same picture as the target, greyed, tinted and faint. It comes before the target and
        // sits 8 to the right and 18 lower, so it shows as a shadow.
        panel.img_target2.Color = Color.Hex("#8A5A22").WithAlpha(0.2f);
        panel.img_target2.IsGrey = true;
        panel.txt_info = Text(56, 780).Dark();
        // The height for a task text that stands alone; ShowDay makes it 70 and moves it up when
        // the line about the hard level is shown.
        panel.txt_info.RectNode.Height = 130;
        panel.txt_hardLv = Text(42, 740).Dark();
        panel.txt_hardLv.Color = Tone.Purple.Dark;
        panel.Tick = Picture("Ui/icon_badge_check", 136);
        // The stamp waits until the leaf has fallen at 0.26 and swung, jumps to double size at
        // 0.66 and settles at 0.95, together with "come".
        panel.Tick.Add(new Animator(new Animation("stamp", 0.95f).Zoom("", Ease.InQuad, (0.65f, 0), (0.66f, 2), (0.82f, 0.9f), (0.95f, 1))));
        return leaf.With(
            Picture("Events/calendar_leaf"),
            panel.txt_Title.At(Align.Center, 0, 440),
            panel.img_target2.At(Align.Center, 8, 104), panel.img_target.At(Align.Center, 0, 122),
            panel.Tick.At(Align.Center, 164, -18),
            panel.txt_info.At(Align.Center, 0, -126), panel.txt_hardLv.At(Align.Center, 0, -164),
            (panel.Counting = Frame(width, 300, Bar(panel).At(Align.Center, -36, 66), Clock(panel).At(Align.Center, -196, -72)))
                .At(Align.Center, 0, -372),
            Claim(panel).At(Align.Center, 0, -350));
    }

    /// <summary>It fills towards the prize at its end.</summary>
    static Slider Bar(DailyActivePanel panel)
    {
        panel.sld_tar = Progress(Tone.Green, barWidth, 96);
        panel.txt_tarPercent = Text(58, 420);
        // ShowPrize leaves this picture alone for COIN_ID, so the diamond set here is what such a
        // prize shows; the same goes for the claim button's picture.
        panel.img_reward = Picture("Ui/icon_diamond", 136);
        panel.txt_rewardNum = Text(72, 190, Tone.Blue.Letters);
        var prize = Picture("Events/prize_disc").With(panel.img_reward.At(Align.Center, 0, 30), panel.txt_rewardNum.At(Align.Center, 0, -60));
        // Rests for 2.4 of every 3 seconds, then swells once.
        prize.Node.Add(new Animator(new Animation("call", 3).Zoom("", Ease.InOutSine, (0, 1), (2.4f, 1), (2.6f, 1.07f), (3, 1)).Loop()));
        return panel.sld_tar.With(panel.txt_tarPercent.At(Align.Center, -70, 2), prize.At(Align.Right, 76, -4));
    }

    static RectNode Clock(DailyActivePanel panel)
    {
        panel.txt_time = Text(52, 300).Dark();
        // Left-aligned, so the text keeps its start beside the clock while the digits change.
        panel.txt_time.Align = Align.Left;
        return Frame(390, 90, Picture("Ui/icon_clock", 84).At(Align.Left), panel.txt_time.At(Align.Left, 96));
    }

    static Button Claim(DailyActivePanel panel)
    {
        panel.img_claim = Picture("Ui/icon_diamond", 104);
        panel.txt_claimNum = Text(82, 170, Tone.Green.Letters).Hugging();
        panel.btn_GetReward = WideButton(Tone.Green, Row(14, Words("ui_win_claim", 82, 330, Tone.Green.Letters, upper: true).Hugging(),
            panel.img_claim, panel.txt_claimNum), 660, 196);
        // Same beat as the prize on the bar, but it swells at 1.4 seconds; the two are not shown
        // together.
        panel.btn_GetReward.Node.Add(new Animator(new Animation("call", 3)
            .Zoom("", Ease.InOutSine, (0, 1), (1.2f, 1), (1.4f, 1.06f), (1.6f, 1), (3, 1)).Loop()));
        return panel.btn_GetReward;
    }
}
