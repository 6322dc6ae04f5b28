/*
 * Builds the node tree of the win streak box and fills the fields that the rest of the class works
 * with. Build makes the panel, its bar with the ball as handle, and the window, then calls Step
 * once for each entry of steps. Step appends its labels and light to the panel's arrays, so the
 * calls must run from the lowest step up for an index to mean the same step everywhere.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class RepeatWinPanel
{
    const float width = 972, height = 1500;

    /// <summary>The bar at the foot of the stairs, in the window.</summary>
    const float barLeft = 34, barWidth = 660, ground = 132, rim = 8;

    /// <summary>Of a step's label, and of each bonus above it.</summary>
    const float labelHeight = 116, bonusHeight = 134;

    /// <summary>
    /// The lowest step first. places needs one entry more than this, for the ball's start, and
    /// ShowTier pairs these steps with exactly three sets of images.
    /// </summary>
    static readonly (Tone Tone, float Width)[] steps = [(Tone.Yellow, 212), (Tone.Red, 212), (Tone.Purple, 290)];

    [Template(address)]
    static Node Build()
    {
        var panel = new RepeatWinPanel
        {
            btn_Close = CloseButton(), btn_Continue = WideButton(Tone.Green, "ui_ready_play", 556, 176), txt_time = Countdown.Text(),
            sld_win = Progress(Tone.Yellow, barWidth, 56),
        };
        var ball = Picture("Events/burning_ball", 128).At(Align.Left, -46, 12);
        // ShowTier hides and shows the ball through this handle, so it has to be set before the
        // panel is refreshed.
        panel.sld_win.Handle = ball.RectNode;
        var window = Picture("Events/streak_window").With(Countdown.Build(panel.txt_time).At(Align.UpperLeft, 56, -42));
        var stairs = new RectNode("Stairs", new Clip());
        // Centres each step over the spot where the ball stops for it. Step 0: 34 + 660 * 0.26 -
        // 212 / 2 - 8 = 91.6 within the stairs; the rim is taken off because the stairs themselves
        // begin that far inside the window.
        for (var step = 0; step < steps.Length; step++)
            stairs.With(Step(panel, step).At(Align.LowerLeft, barLeft + barWidth * places[step + 1] - steps[step].Width / 2 - rim));
        window.With(stairs.Filling(rim, ground, rim, rim), panel.sld_win.With(ball).At(Align.LowerLeft, barLeft, ground - 82));
        return Box(panel, BoxOrder.Main, width, height, Tone.Red, Words("popup_win_streak_title", 84, 700, Tone.Red.Letters, upper: true),
            window.At(Align.Upper, 0, -109),
            Words("popup_win_streak_info", 50, 850).Dark().Sized(850, 128).At(Align.Lower, 0, 244),
            panel.btn_Continue.At(Align.Lower, 0, 52),
            panel.btn_Close.At(Align.UpperRight, 14, 130));
    }

    /// <summary>A block as high as its bonuses, with its flame on top.</summary>
    static RectNode Step(RepeatWinPanel panel, int step)
    {
        var (tone, width) = steps[step];
        // The label, one row for each bonus, and 26 of spare room, 14 below the rows and 12 above:
        // 276, 410 and 544 high.
        var high = labelHeight + bonusHeight * (step + 1) + 26;
        var block = Plate("Ui/button_" + tone.Name, width, high);
        var wins = Text(40, width - 22, tone.Letters);
        wins.RectNode.Height = labelHeight;
        panel.txt_wins = [.. panel.txt_wins, wins];
        block.With(wins.At(Align.Lower, 0, 18));

        var diamonds = Text(64, 110, tone.Letters);
        panel.txt_diamonds = [.. panel.txt_diamonds, diamonds];
        Place(0, Bonus("Ui/icon_diamond", diamonds));
        if (step > 0)
        {
            var balls = Text(64, 110, tone.Letters);
            panel.txt_balls = [.. panel.txt_balls, balls];
            Place(1, Bonus("Ui/icon_balls", balls));
        }
        if (step > 1)
            Place(2, Badge(ConstValue.UIPropIconPath + "item_icon_aim.png", step, 140));

        var flame = Badge(ConstValue.UIRepeatWinIconPath, step, 204);
        var star = Badge(ConstValue.UIRepeatWinStarPath, step, 80);
        Image[] images = [flame, star];
        // The flame comes first and the star second; ShowTier greys both together.
        _ = step switch { 0 => panel.imgs1 = images, 1 => panel.imgs2 = images, _ => panel.imgs3 = images };
        var light = Rays(460, Tone.Yellow.Light.WithAlpha(0.9f), 20).Node;
        panel.lightwins = [.. panel.lightwins, light];
        // Each step starts below its place by its own height and 200 more, where the clip of the
        // stairs hides it. They follow one another 0.09 seconds apart, each rising for 0.3: the
        // last from 0.18 to 0.48.
        var rise = new Animator(new Animation("rise", 0.3f + step * 0.09f)
            .Shift("", Ease.OutBack, (step * 0.09f, new(0, -high - 200)), (0.3f + step * 0.09f, default)));
        return new RectNode("Step", width, high).With(new RectNode("Rising", width, high, rise).With(
            light.At(Align.Upper, 0, 314), block, flame.With(star.At(Align.LowerRight, 14, -4)).At(Align.Upper, 0, 186)));

        // Rows count from the bottom, starting at 0 just above the label.
        void Place(int row, Node bonus) =>
            block.With(Frame(width, bonusHeight, bonus.At(Align.Center)).At(Align.Lower, 0, labelHeight + 14 + bonusHeight * row));
    }

    static RectNode Bonus(string icon, Label count) => Row(4, Picture(icon, 98), count.Hugging());

    /// <summary>
    /// The pictures are numbered from 1, so step 0 loads number 1.
    /// </summary>
    static Image Badge(string path, int step, float size) =>
        new Image(Assets.Get<Sprite>(string.Format(path, step + 1))) { TakesPointer = false, KeepsAspect = true }.Framed(size, size);
}
