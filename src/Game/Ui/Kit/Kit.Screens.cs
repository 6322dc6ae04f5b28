namespace BrickVolley;

public static partial class Kit
{
    /// <summary>
    /// A box on its own canvas: cream in a golden frame, a coloured title above it and room for what belongs inside.
    /// It pops in; the trigger "disappear" closes it.
    /// </summary>
    /// <param name="order">Above what it may open over; see <see cref="BoxOrder"/>.</param>
    public static Node Box(UIBase panel, int order, float width, float height, Tone tone, Node title, params ReadOnlySpan<Node> content) =>
        PlainBox(panel, order, Board(width, height, tone, title, content));

    /// <summary>What a box looks like, for those that lie inside a screen.</summary>
    public static RectNode Board(float width, float height, Tone tone, Node title, params ReadOnlySpan<Node> content)
    {
        var ribbon = Plate("Ui/title_" + tone.Name, width - 110, 186).With(title.At(Align.Center, 0, 8));
        return new RectNode("Box", width, height, new Fader(), new Image(Art("Ui/box")))
            .With(content)
            .With(ribbon.At(Align.Upper, 0, 96));
    }

    /// <summary>A box that brings its whole look.</summary>
    public static Node PlainBox(UIBase panel, int order, RectNode box)
    {
        box.Name = "Box";
        if (box.Get<Fader>() is null)
            box.Add(new Fader());
        return Screen(panel, order, BoxMotion("Content/Box"), box);
    }

    /// <summary>A box that covers the canvas, at once and without motion.</summary>
    public static Node Cover(UIBase panel, int order, params ReadOnlySpan<Node> content) => Screen(panel, order, null, content);

    /// <summary>A page: its content fills the canvas.</summary>
    public static Node Page(UIBase panel, params ReadOnlySpan<Node> content) => Screen(panel, 0, null, content);

    /// <summary>As wide as the page, at its lower (0) or upper (1) edge.</summary>
    public static RectNode Band(string name, float edge, float height, params ReadOnlySpan<Node> content)
    {
        var band = new RectNode(name) { Pivot = new(0.5f, edge) };
        band.Anchor(new(0, edge), new(1, edge));
        band.SizeDelta = new(0, height);
        return band.With(content);
    }

    /// <summary>For pages that bring their own.</summary>
    public static RectNode TopBar(float height, Node content) =>
        Band("Top", 1, height, Plate("Ui/bar_top", 100, 100).Filling(top: -80), content);

    static RectNode Screen(UIBase panel, int order, Animator? animator, params ReadOnlySpan<Node> content)
    {
        var screen = new RectNode(panel.GetType().Name, new Canvas { Order = order });
        if (animator is not null)
            screen.Add(animator);
        screen.Add(panel);
        return screen.With(new RectNode("Content").With(content).Filling());
    }

    /// <summary>Pops in with a little overshoot and goes faster than it came.</summary>
    /// <param name="after">Seconds in which the player still sees what led to the box.</param>
    public static Animator BoxMotion(string path, float after = 0) => new(
        new Animation("appear", after + 0.32f)
            .Zoom(path, Ease.OutBack, (after, 0.7f), (after + 0.32f, 1))
            .Fade(path, Ease.OutQuad, (after, 0), (after + 0.14f, 1)),
        new Animation("disappear", 0.16f)
            .Zoom(path, Ease.InQuad, (0, 1), (0.16f, 0.82f))
            .Fade(path, Ease.InQuad, (0, 1), (0.16f, 0))
            .End(nameof(UIBase.DoClose)));
}

/// <summary>Canvas orders of boxes: one that opens over another lies at least two higher.</summary>
public static class BoxOrder
{
    public const int Main = 10;
    public const int FromBox = 20;
    public const int Gift = 30;
    public const int Reward = 40;
    public const int Guide = 50;
    public const int Question = 60;
    public const int Waiting = 70;
    public const int Loading = 90;
}
