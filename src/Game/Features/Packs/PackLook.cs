using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What the boxes of packs have in common: price, time, goods and the things that move.</summary>
static class PackLook
{
    /// <summary>The price and, below it, that nobody pays it here. It stands at the lower edge of a box.</summary>
    internal static Node Price(PackBox panel, bool isOnLight = false)
    {
        var note = Words("ui_pack_costs_nothing", 38, 800);
        panel.obj_costsNothing = note;
        panel.txt_cost = Text(76, 380, Tone.Green.Letters);
        panel.btn_buy = WideButton(Tone.Green, panel.txt_cost, 460, 158);
        panel.btn_buy.Node.Add(new Animator(new Animation("call", 3)
            .Zoom("", Ease.InOutSine, (0, 1), (2, 1), (2.2f, 1.06f), (2.4f, 1), (2.6f, 1.04f), (2.8f, 1), (3, 1)).Loop()));
        return Frame(800, 224, panel.btn_buy.At(Align.Upper), (isOnLight ? note.Dark() : note).At(Align.Lower));
    }

    internal static Node Ribbon(Tone tone, string title) =>
        Plate("Ui/title_" + tone.Name, 800, 186).With(Words(title, 84, 600, tone.Letters, upper: true).At(Align.Center, 0, 8));

    internal static Node Clock(out Label time)
    {
        time = Text(46, 210);
        return Plate("Ui/counter_pill", 300, 76).With(Picture("Ui/icon_clock", 88).At(Align.Left, -20), time.At(Align.Center, 22, 1));
    }

    /// <summary>Things side by side, in the middle of a fixed width.</summary>
    internal static RectNode Line(float width, float spacing, params ReadOnlySpan<Node> things) =>
        new RectNode("Line", width, 160, new RowLayout { Spacing = spacing, Align = Align.Center }).With(things);

    /// <summary>Of a seal, when all else is there.</summary>
    internal static Animation Stamp() => new Animation("come", 0.9f)
        .Zoom("", Ease.InQuad, (0.6f, 0), (0.61f, 2.2f), (0.78f, 0.92f), (0.9f, 1))
        .Turn("", Ease.OutQuad, (0.6f, 40), (0.8f, -9));

    /// <summary>Falls into its place, gives way and comes to rest.</summary>
    internal static Animation Fall(float start, float height = 500) => new Animation("come", start + 0.6f)
        .Shift("", Ease.InQuad, (0, new(0, height)), (start, new(0, height)), (start + 0.26f, default))
        .Fade("", Ease.Linear, (start, 0), (start + 0.05f, 1))
        .Scale("", Ease.OutQuad,
            (start + 0.26f, Vector2.One), (start + 0.33f, new(1.12f, 0.84f)), (start + 0.45f, new(0.95f, 1.07f)), (start + 0.6f, Vector2.One));

    /// <summary>Pops out of the middle of the picture.</summary>
    internal static Animation Pop(float start) => new Animation("come", start + 0.32f).Zoom("", Ease.OutBack, (start, 0), (start + 0.32f, 1));

    internal static Animation Breathe(float time = 2.4f, float most = 1.035f) =>
        new Animation("idle", time).Zoom("", Ease.InOutSine, (0, 1), (time / 2, most), (time, 1)).Loop();

    /// <summary>Up and down, as what hangs in the air.</summary>
    internal static Animation Float(float time, float height) =>
        new Animation("idle", time).Shift("", Ease.InOutSine, (0, default), (time / 2, new(0, height)), (time, default)).Loop();

    /// <param name="idle">Called "idle": what it does from then on.</param>
    internal static T Entering<T>(this T it, Animation come, Animation? idle = null) where T : EngineObject
    {
        var node = it as Node ?? ((Component)(EngineObject)it).Node;
        node.Add(new Fader());
        node.Add(idle is null ? new Animator(come) : new Animator(come.Then("idle"), idle));
        return it;
    }

    /// <summary>A ball as it stands in the bag, with all that belongs to it.</summary>
    internal static Node Ball(string name, bool hasBack, bool hasFront)
    {
        var ball = Frame(288, 288);
        if (hasBack)
            ball.With(Picture($"Balls/{name}_back"));
        ball.With(Picture("Balls/" + name));
        return hasFront ? ball.With(Picture($"Balls/{name}_front")) : ball;
    }
}
