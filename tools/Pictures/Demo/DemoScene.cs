/*
 * Draws a sample of what the engine can do, in two templates that are loaded by name. Start
 * readies the stage, registers this assembly's templates, sets the default font and loads the
 * World scene. World places sprites, lines and particles in world units, while Screen builds a
 * scrolling box on a canvas. Small helpers find the art and place a node, returning it so that
 * calls can be nested.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

/// <summary>Shows what the engine can draw: one scene for the world, one for a screen.</summary>
public static class DemoScene
{
    /// <summary>
    /// Brick picks from these by remainder, so the order decides the pattern and the length must
    /// stay 5.
    /// </summary>
    static readonly string[] colors = ["yellow", "blue", "green", "purple", "red"];

    /// <summary>
    /// The order matters: templates must be registered before a scene is loaded by name, and the
    /// font set before labels are built.
    /// </summary>
    public static void Start()
    {
        Stage.Prepare();
        Assets.AddTemplates(typeof(DemoScene).Assembly);
        Font.Default = Assets.Get<Font>("Assets/Fonts/Fredoka-Bold.ttf");
        Scenes.Load("World");
    }

    internal static Sprite Picture(string name) => Assets.Get<Sprite>($"Assets/Art/{name}.png");

    /// <summary>
    /// Wraps around after five: row 5 and column 8 give 13, and 13 % 5 = 3 is purple. The number
    /// must not be negative.
    /// </summary>
    internal static Sprite Brick(int color) => Picture($"Bricks/brick_{colors[color % 5]}_1x1");

    [Template("Scenes/World")]
    static Node World()
    {
        var scene = new Node("World", new Camera(), new PlainBackground());
        for (var row = 0; row < 6; row++)
            for (var column = 0; column < 9; column++)
                scene.Add(At(new Node("Brick", new SpriteView(Brick(row + column)) { SortingLayer = "brick" }), (column - 4) * 1.05f, 3 + row * 1.05f));

        // The row at height 1.5 shows one change each to a plain brick: grey, glowing, half clear,
        // stretched and turning.
        scene.Add(At(new Node("Grey", new SpriteView(Brick(1)) { IsGrey = true }), -4, 1.5f));
        scene.Add(At(new Node("Bright", new SpriteView(Brick(1)) { Glow = 0.5f }), -3, 1.5f));
        scene.Add(At(new Node("Pale", new SpriteView(Brick(1)) { Color = Color.White.WithAlpha(0.4f) }), -2, 1.5f));
        scene.Add(At(new Node("Wide", new SpriteView(Picture("Ui/button_green")) { Size = new Vector2(3, 0.9f) }), 0.3f, 1.5f));
        var turned = At(new Node("Turned", new SpriteView(Brick(3)), new Turning()), 3, 1.5f);
        turned.Zoom = 1.5f;
        scene.Add(turned);

        scene.Add(new Node("Aim", Line(new LineView { Sprite = Picture("Sparks/aim_dot"), Step = 0.5f, Width = 0.2f, EndAlpha = 0.1f }, (0, -8), (-3.5f, -2), (0, 2))));
        scene.Add(new Node("Laser", Line(new LineView { Width = 0.3f, Color = Color.Hex("#F2475E"), Glow = 0.5f }, (-5, -1), (5, -1))));
        // Runs between the same two points as Laser at a third of its width, as the core of the
        // beam.
        scene.Add(new Node("Inner", Line(new LineView { Width = 0.1f }, (-5, -1), (5, -1))));
        scene.Add(new Node("Dashes", Line(new LineView { Step = 0.6f, Dash = 0.35f, Width = 0.08f, Color = Color.Hex("#FFE06A") }, (-5, -1.6f), (5, -1.6f))));
        // Narrows from 0.4 to 0.05 over two sharp bends, which shows how corners join at changing
        // width.
        scene.Add(new Node("Corner", Line(new LineView { Width = 0.4f, EndWidth = 0.05f, Color = Color.White.WithAlpha(0.5f) }, (2, -4), (4, -2.2f), (4.5f, -5), (2.5f, -5))));

        // The colours end in Clear, so each piece fades out late in its life instead of vanishing
        // at once.
        scene.Add(At(new Node("Confetti", new Particles
        {
            Sprites = [Picture("Sparks/confetti"), Picture("Sparks/star")], Rate = 60, IsLooping = true, Spread = 60, Speed = (5, 9), Size = (0.2f, 0.45f),
            Gravity = new Vector2(0, -9), Life = (1.2f, 2), Spin = (-360, 360), Angle = (0, 360), Colors = [Color.White, Color.White, Color.Clear],
            Palette = [Color.Hex("#FFB81F"), Color.Hex("#2F9BF0"), Color.Hex("#45C04A"), Color.Hex("#F2475E")],
        }), -2.5f, -8));
        // No spark lives longer than the 0.8 that one round lasts, so a burst has faded by the
        // time the next begins.
        scene.Add(At(new Node("Burst", new Particles
        {
            Sprites = [Picture("Sparks/glow")], Burst = 40, IsLooping = true, Duration = 0.8f, Speed = (2, 4), Speeds = [1, 0], Life = (0.5f, 0.8f),
            Size = (0.3f, 0.7f), Sizes = [1, 0.2f], IsLight = true, Palette = [Color.Hex("#FFB81F"), Color.Hex("#F2475E")],
        }), 2.5f, -7));
        // Circling sets the position on each frame and the trail follows it, so no start position
        // is given here.
        scene.Add(new Node("Ball", new SpriteView(Picture("Sparks/dot")), new Circling(),
            new Trail { Color = Color.Hex("#7AD3FF"), StartWidth = 0.3f, Time = 0.4f, IsLight = true }));
        return scene;
    }

    [Template("Scenes/Screen")]
    static Node Screen()
    {
        // Sixty rows of 140 with gaps of 16 come to 9344, far more than the 1000 of the window, so
        // there is something to scroll.
        var rows = new RectNode("Rows", new ColumnLayout { Spacing = 16 }, new FitContent());
        for (var row = 0; row < 60; row++)
            rows.Add(new RectNode("Row", 760, 140, new Image(Picture($"Ui/panel_{(row % 2 == 0 ? "light" : "white")}"))).With(
                Moved(new RectNode("Icon", 100, 100, new Image(Picture("Ui/icon_star")) { KeepsAspect = true }), -300, 0),
                new RectNode("Text", 400, 100, new Label { Text = $"Row {row + 1}", Size = 56, Color = Color.Hex("#2A1F4F") }),
                Moved(new RectNode("Button", 180, 96, new Image(Picture("Ui/button_small_green"))), 260, 0)));
        // The rows are both the scroll area's content and a child of the window; Clip cuts off
        // what lies outside it.
        var window = new RectNode("Window", 800, 1000, new Clip(), new ScrollArea { Content = rows }, new TouchArea()).With(rows);
        return new Node("Screen", new Camera()).With(
            new RectNode("Canvas", new Canvas { SortingLayer = "UINormal" }).With(
                new RectNode("Box", 940, 1300, new Image(Picture("Ui/box")), new Fader()).With(
                    Moved(new RectNode("Title", 620, 150, new Image(Picture("Ui/title_blue"))), 0, 620),
                    window,
                    Moved(new RectNode("Sparks", 0, 0, new Particles
                    {
                        Sprites = [Picture("Sparks/star")], Rate = 20, IsLooping = true, Radius = 300, Speed = 60, Size = (20, 60), Spin = (-90, 90),
                        Sizes = [0, 1, 0], Colors = [Color.White],
                    }), 0, 620))));
    }

    internal static Node At(Node node, float x, float y)
    {
        node.LocalPosition = new Vector2(x, y);
        return node;
    }

    /// <summary>
    /// Sets the place relative to the anchors, in canvas units, where At sets a world node's local
    /// position.
    /// </summary>
    static RectNode Moved(RectNode node, float x, float y)
    {
        node.AnchoredPosition = new Vector2(x, y);
        return node;
    }

    /// <summary>
    /// Adds to the points the view already has by handing over a longer list each time: three
    /// points mean lists of one, two and three.
    /// </summary>
    static LineView Line(LineView line, params ReadOnlySpan<(float X, float Y)> points)
    {
        foreach (var (x, y) in points)
            line.SetPoints([.. line.Points, new Vector2(x, y)]);
        return line;
    }
}
