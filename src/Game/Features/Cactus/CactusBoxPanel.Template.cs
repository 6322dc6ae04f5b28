/*
 * Builds the node tree of the cactus event's box: the plant with its animations, the upright bar
 * with its marks and gifts, and the buttons below. Build creates the panel first, because Cactus,
 * Gauge and Gift write the parts they make into its fields while the tree is put together. Marks,
 * txt_tars, rewards, getteds and Gifts grow in step, so one index means the same target in each.
 * Animations find their nodes by name, so node names and animation paths must change together.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class CactusBoxPanel
{
    const float width = 972, height = 1568;

    /// <summary>In the window: where the bar begins, how long it is, and the gifts beside it.</summary>
    const float barLeft = 540, barFoot = 58, barLength = 856, giftLeft = 728;

    /// <summary>
    /// Sets how many plant pictures are loaded and how many animations are made; each size needs
    /// its own events/cactus_plant picture.
    /// </summary>
    const int sizes = 4;
    const float giftWidth = 150;

    [Template(address)]
    static Node Build()
    {
        var panel = new CactusBoxPanel
        {
            btn_close = CloseButton(), txt_time = Countdown.Text(), txt_Info = Text(50, 800).Dark(),
            btn_Claim = WideButton(Tone.Green, "ui_win_claim", 556, 176),
            btn_Continue = WideButton(Tone.Green, "ui_ready_play", 556, 176),
            btn_Ok = WideButton(Tone.Green, "event_race_ok", 556, 176),
        };
        panel.txt_Info.RectNode.Height = 150;
        // The button grows from 0.6 to full size in 0.3 seconds, then goes over to a loop of 3
        // seconds. That one rests until 2.4, swells to 1.06 at 2.6 and is back at 2.8, so it
        // repeats without a jump.
        panel.btn_Claim.Node.Add(new Animator(
            new Animation("come", 0.3f).Zoom("", Ease.OutBack, (0, 0.6f), (0.3f, 1)).Then("call"),
            new Animation("call", 3).Zoom("", Ease.InOutSine, (0, 1), (2.4f, 1), (2.6f, 1.06f), (2.8f, 1), (3, 1)).Loop()));
        // The three wide buttons share one place and size, so showing two of them would stack
        // them.
        return Box(panel, BoxOrder.Main, width, height, Tone.Green, Words("event_progress_title", 84, 700, Tone.Green.Letters, upper: true),
            Picture("Events/cactus_window").With(
                Countdown.Build(panel.txt_time).At(Align.UpperLeft, 56, -42),
                Cactus(panel).At(Align.LowerLeft, 28, 18),
                Gauge(panel)).At(Align.Upper, 0, -109),
            panel.txt_Info.At(Align.Lower, 0, 228),
            panel.btn_Claim.At(Align.Lower, 0, 52), panel.btn_Continue.At(Align.Lower, 0, 52), panel.btn_Ok.At(Align.Lower, 0, 52),
            panel.btn_close.At(Align.UpperRight, 14, 130));
    }

    static RectNode Cactus(CactusBoxPanel panel)
    {
        // It grows out of the earth, which lies below the middle of the picture.
        var plant = new RectNode("Plant", 440, 720) { Pivot = new(0.5f, 0.29f) };
        // The names "1" to "4" are the ones that Standing looks for as "Plant/1" and so on.
        for (var size = 1; size <= sizes; size++)
            plant.With(Picture("Events/cactus_plant_" + size).Named(size.ToString()));
        // Eleven animations for four sizes: four loops such as "02loop", four growths that keep
        // the size such as "02to02", and three that lead to the next such as "02to03". There is
        // none that skips a size or shrinks the plant.
        panel.FlowerAni = new Animator(
        [
            .. Enumerable.Range(1, sizes).Select(Sway),
            .. Enumerable.Range(1, sizes).Select(static size => Growth(size, size)),
            .. Enumerable.Range(1, sizes - 1).Select(static size => Growth(size, size + 1)),
        ]);
        var leaves = Fx.Shards(16, Fx.Shades(Tone.Green), Fx.Spark("leaf"), Fx.Spark("dot"));
        (leaves.Speed, leaves.Life) = ((3, 8), (0.5f, 0.9f));
        // The animator sits on this node, so "Burst", "Plant", "Pot" and "Pot/Eyes" in the
        // animations are paths from here.
        return new RectNode("Cactus", 440, 720, panel.FlowerAni).With(
            new RectNode("Burst").At(Align.Center, 0, -60).With(
                Fx.Sparks(Fx.Flash(Tone.Yellow.Light, 6, 0.35f), leaves, Fx.Twinkles(12, 2, Color.White, 0.4f))),
            plant.At(Align.Center),
            new RectNode("Pot", 440, 720) { Pivot = new(0.5f, 0.03f) }.With(
                Picture("Events/cactus_pot"), Picture("Events/cactus_eyes").Named("Eyes").At(Align.Center, 0, -252)).At(Align.Center));
    }

    /// <summary>
    /// Each track ends on the value it began with, so the loop has no jump; the eyes blink once,
    /// around 2.98. Sway and Growth set the same tracks, even where nothing moves, so that an
    /// animation cut short leaves no lean or squash behind in the next one.
    /// </summary>
    static Animation Sway(int size) => Standing(new Animation($"0{size}loop", 3.6f), size, size)
        .Turn("Plant", Ease.InOutSine, (0, 0), (0.9f, 1.6f), (2.7f, -1.6f), (3.6f, 0))
        .Scale("Plant", Ease.InOutSine, (0, Vector2.One), (1.8f, new(0.99f, 1.015f)), (3.6f, Vector2.One))
        .Scale("Pot", Ease.Linear, (0, Vector2.One))
        .Scale("Pot/Eyes", Ease.Linear, (0, Vector2.One), (2.9f, Vector2.One), (2.98f, new(1, 0.1f)), (3.06f, Vector2.One))
        .Loop();

    /// <summary>It ducks, shoots up as its next size and comes to rest.</summary>
    static Animation Growth(int from, int to) => Standing(new Animation($"0{from}to0{to}", 0.95f), from, to, 0.22f)
        .Turn("Plant", Ease.Linear, (0, 0))
        .Scale("Plant", Ease.InOutSine, (0, Vector2.One), (0.16f, new(1.16f, 0.7f)), (0.34f, new(0.84f, 1.26f)), (0.52f, new(1.07f, 0.93f)),
            (0.7f, new(0.97f, 1.04f)), (0.95f, Vector2.One))
        .Scale("Pot", Ease.InOutSine, (0, Vector2.One), (0.16f, new(1.05f, 0.93f)), (0.34f, new(0.97f, 1.04f)), (0.55f, Vector2.One))
        .Scale("Pot/Eyes", Ease.Linear,
            (0, Vector2.One), (0.1f, new(1, 0.1f)), (0.34f, new(1, 0.1f)), (0.42f, new(1.15f, 1.2f)), (0.95f, Vector2.One))
        .Then($"0{to}loop");

    /// <summary>
    /// Shows only the size "from" at the start and only "to" from the time "change" on. Growth from
    /// 2 to 3 swaps the pictures at 0.22 seconds, between the duck at 0.16 and the stretch at 0.34.
    /// With equal sizes the same picture stays throughout.
    /// </summary>
    static Animation Standing(Animation animation, int from, int to, float change = 0)
    {
        for (var size = 1; size <= sizes; size++)
            animation.Show("Plant/" + size, (0, size == from), (change, size == to));
        // The burst goes off at the moment of the swap. Sway passes no change time, so both keys
        // lie at 0 and it stays hidden.
        return animation.Show("Burst", (0, false), (change, change > 0));
    }

    /// <summary>The bar stands upright, with a mark for each gift.</summary>
    static RectNode Gauge(CactusBoxPanel panel)
    {
        // The bar is built lying down and turned by 90 degrees about the middle of its left end,
        // so its length runs upwards from there.
        var bar = Progress(Tone.Green, barLength, 62);
        bar.RectNode.Pivot = new(0, 0.5f);
        bar.Node.LocalAngle = 90;
        panel.sld_reward = bar;
        panel.Light = new RectNode("Light").With(Rays(460, Color.White.WithAlpha(0.85f), 20), Fx.Sparks(new Particles
        {
            Sprites = [Fx.Spark("sparkle")], Rate = 5, IsLooping = true, Radius = 1.1f, Speed = 0, Size = (0.25f, 0.5f), Sizes = [0, 1, 0],
            Life = (0.6f, 1), Colors = [Color.White],
        }));
        // 31 is half the bar's thickness of 62, which brings the pivot, and so the foot of the
        // upright bar, to barFoot.
        var gauge = new RectNode("Gauge").Filling().With(bar.At(Align.LowerLeft, barLeft, barFoot - 31));
        // The clip keeps the wide rays of the light 8 units inside the edges.
        gauge.With(new RectNode("Clip", new Clip()).Filling(8, 8, 8, 8).With(panel.Light));
        // Gifts are gathered in a node of their own, which joins the gauge last, after all lines
        // and marks.
        var gifts = new RectNode("Gifts").Filling();
        foreach (var percent in CactusBoxControl.tarPercent)
        {
            // The height at which the bar ends when this target is just reached, as
            // CactusBoxControl.Fill returns the same percent then. For 0.38 that is 58 + 856 *
            // 0.38, about 383; the last target, at 1, lies at 914.
            var up = barFoot + barLength * percent;
            var (mark, target) = (Picture("Events/mark_ahead"), Text(44, 72, Tone.Yellow.Letters));
            panel.Marks = [.. panel.Marks, mark];
            panel.txt_tars = [.. panel.txt_tars, target];
            // The line runs 188 units from the bar to the gift; the offsets of 4, 44 and 46 centre
            // line and mark on the target's height and on the bar.
            gauge.With(new PlainFill(Color.Hex("#A8641E")).Framed(giftLeft - barLeft, 9).At(Align.LowerLeft, barLeft, up - 4),
                mark.With(target.At(Align.Center, 0, 3)).At(Align.LowerLeft, barLeft - 44, up - 46));
            gifts.With(Gift(panel).At(Align.LowerLeft, giftLeft - giftWidth / 2, up - 58));
        }
        return gauge.With(gifts);
    }

    /// <summary>
    /// Makes one gift with its check mark and adds both, and the button around them, to the panel's
    /// arrays. It has to be called once per target and in the order of tarPercent, or the indexes
    /// no longer fit the marks.
    /// </summary>
    static Button Gift(CactusBoxPanel panel)
    {
        var gift = OneShotBoxOfGift.Build(UIKey.UI_CactusBox, giftWidth).Rocking();
        var got = Picture("Ui/icon_badge_check", 84);
        panel.rewards = [.. panel.rewards, gift];
        panel.getteds = [.. panel.getteds, got];
        var button = new Button().Framed(giftWidth, giftWidth, new TouchArea()).With(gift, got.At(Align.LowerRight, 22, -8));
        // The one that comes forward rises above its neighbour.
        button.RectNode.Pivot = new(0.5f, 0.2f);
        panel.Gifts = [.. panel.Gifts, button];
        return button;
    }
}
