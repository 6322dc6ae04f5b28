/*
 * Builds and moves the backdrop of loading screens, and fades such a screen out. Scenery puts the
 * nodes together; after that OnFrame adds up time, and Show works out the whole pose from it, so
 * no error builds up from frame to frame. Sky and RayFan draw their own meshes. Leave is separate
 * from the animation: it moves a screen's children to a curtain under the UI root, which outlives
 * the screen.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The scenery of all loading screens: a ball that bounces in the gap of a wall, before turning rays.</summary>
sealed class Splash : Component
{
    const float hopTime = 0.72f, hopHeight = 190, raysPerSecond = 5;
    const float blockSize = 158, bandHeight = 176;
    const int rows = 4, columns = 5;

    static readonly string[] colors = ["yellow", "blue", "green", "purple", "red"];

    /// <summary>Blocks knocked out of the wall: where from the ball's place, how large, how far turned.</summary>
    static readonly (string Color, float X, float Y, float Size, float Angle)[] loose =
    [
        ("red", -330, 70, 126, 24), ("yellow", 335, 120, 134, -28), ("blue", -415, 310, 88, -18),
        ("green", 420, 335, 92, 16), ("purple", -205, 285, 72, -40),
    ];

    RectNode rays = null!, ball = null!, shadow = null!;
    readonly List<RectNode> blocks = [];
    float time;

    /// <summary>Fills the screen; what belongs on it comes on top.</summary>
    internal static RectNode Scenery()
    {
        var splash = new Splash();
        var ground = new RectNode("Ground", 0, 0).At(Align.Lower, 0, 760);
        ground.Add(splash.rays = new RectNode("Rays", 0, 0, new RayFan { TakesPointer = false }));
        var glow = Picture("Sparks/glow", 1150);
        glow.Color = Color.Hex("#FFF3B8").WithAlpha(0.75f);
        ground.Add(glow.Node);
        // The top row is added first, so that lower rows lie over it. Odd rows are shifted by half
        // a block. Row 0 is whole; above it, blocks near the middle are left out: 2 in row 1,
        // where the limit is 0.8 and the places -0.5 and 0.5 fall within it, then 3 and 4. Abs
        // keeps the colour index from going negative in the left columns.
        for (var row = rows - 1; row >= 0; row--)
            for (var column = -columns; column <= columns; column++)
                if (row == 0 || Math.Abs(column + row % 2 * 0.5f) > row * 0.5f + 0.3f)
                    ground.Add(Block(colors[Math.Abs(column * 2 + row * 3) % 5], blockSize,
                        (column + row % 2 * 0.5f) * blockSize, (row - 3.2f) * blockSize));
        // Show pairs blocks[i] with loose[i], so both must keep the same order and length.
        foreach (var (color, x, y, size, angle) in loose)
        {
            var block = Block(color, size, x, y);
            block.LocalAngle = angle;
            splash.blocks.Add(block);
            ground.Add(block);
        }
        ground.Add(splash.shadow = Picture("Balls/shadow", 60).At(Align.Center, 0, -295).RectNode);
        ground.Add(splash.ball = Picture("Scenes/splash_ball").RectNode);
        // Sets the pose for time 0, so that ball, shadow and rays are in place before the first
        // frame.
        splash.Show();
        return new RectNode("Splash", splash, new Sky()).With(ground,
            Plate("Ui/bar_bottom", 1500, bandHeight).At(Align.Lower)).Filling();
    }

    /// <summary>What the loading screen covered stands: its content fades away once all of that can be seen, and is in nobody's way.</summary>
    internal static void Leave(Node screen)
    {
        var fader = new Fader { TakesPointer = false };
        // Takes over Match from the screen, so that its parts keep their size on the new canvas.
        var canvas = new Canvas { Camera = UIManager.Ins.UICamera, SortingLayer = "UIPopup", Order = BoxOrder.Loading, Match = screen.Need<Canvas>().Match };
        var curtain = UIManager.Ins.UIRoot!.Add(new RectNode("Curtain", canvas, fader));
        // Goes through a copy, because SetParent changes the list of children.
        foreach (var part in screen.Children.ToArray())
            part.SetParent(curtain, keepPlace: false);
        // Runs on the curtain's own component, so that it goes on when the caller destroys or
        // hides the screen.
        fader.Run(Open());

        IEnumerator<Wait> Open()
        {
            const float fadeTime = 0.25f, patience = 1;
            // Unscaled time, so that a paused game doesn't hold the curtain up; after this moment
            // it fades even if the view isn't complete.
            var latest = Clock.UnscaledNow + patience;
            // The scene's page opens in the next frame, and is drawn at that one's end.
            yield return Wait.Frame;
            yield return Wait.Frame;
            yield return Wait.Until(() => View.IsComplete || Clock.UnscaledNow > latest);
            yield return Tween.Run(1, 0, fadeTime, alpha => fader.Alpha = alpha, curtain);
            curtain.Destroy();
        }
    }

    protected override void OnFrame()
    {
        time += Clock.UnscaledDelta;
        Show();
    }

    void Show()
    {
        rays.LocalAngle = time * raysPerSecond;
        // The part of the current hop that is over. At 1.08 s it is 0.5, which makes height 1, the
        // top of the arc; at each landing height is 0.
        var share = time / hopTime % 1;
        var height = 4 * share * (1 - share);
        // Above 0 only while height is below 0.12. On landing it is 0.132: the ball gets that much
        // wider and flatter, and sinks by about 20 units.
        var squeeze = MathF.Max(0, 0.12f - height) * 1.1f;
        ball.AnchoredPosition = new Vector2(0, -130 + height * hopHeight - squeeze * 150);
        ball.LocalScale = new Vector2(1 + squeeze, 1 - squeeze);
        // One full swing takes two hops, so the ball leans to one side in one hop and to the other
        // in the next, and is upright at each landing.
        ball.LocalAngle = 5 * MathF.Sin(time * MathF.PI / hopTime);
        shadow.Zoom = 1 - 0.45f * height;
        for (var i = 0; i < blocks.Count; i++)
        {
            // Sways about the place and angle in the table; the terms with i keep the blocks out
            // of step with each other.
            var (_, x, y, _, angle) = loose[i];
            blocks[i].AnchoredPosition = new Vector2(x, y + 16 * MathF.Sin(time * 1.7f + i * 2));
            blocks[i].LocalAngle = angle + 7 * MathF.Sin(time * 1.1f + i * 1.3f);
        }
    }

    static RectNode Block(string color, float size, float x, float y) =>
        Picture($"Bricks/brick_{color}_2x2", size).At(Align.Center, x, y).RectNode;

    /// <summary>Evening blue above, brighter towards the ground.</summary>
    sealed class Sky : MeshGraphic
    {
        /// <summary>
        /// Heights are shares of the area, from its lower edge at 0 to its upper edge at 1.
        /// </summary>
        static readonly (float Height, Color Color)[] steps =
            [(0, Color.Hex("#5CC4F5")), (0.55f, Color.Hex("#5A6BE0")), (1, Color.Hex("#3B2F9A"))];

        protected override void Build(List<Vertex> vertices, List<ushort> triangles)
        {
            var area = RectNode.Area;
            foreach (var (height, color) in steps)
            {
                var y = area.Min.Y + area.Height * height;
                vertices.Add(new(new(area.Min.X, y), default, color));
                vertices.Add(new(new(area.Max.X, y), default, color));
            }
            // Written out for three steps with two vertices each; another step needs six more
            // indices.
            triangles.AddRange([0, 1, 2, 1, 2, 3, 2, 3, 4, 3, 4, 5]);
        }
    }

    sealed class RayFan : MeshGraphic
    {
        const int count = 14;
        const float reach = 2000;

        protected override void Build(List<Vertex> vertices, List<ushort> triangles)
        {
            var (inside, outside) = (Color.White.WithAlpha(0.22f), Color.White.WithAlpha(0.04f));
            // Vertex 0 is the centre of all rays, so the rim point of a ray has the index ray + 1.
            vertices.Add(new(default, default, inside));
            for (var ray = 0; ray < count * 2; ray++)
            {
                var (sin, cos) = MathF.SinCos(ray * MathF.PI / count);
                vertices.Add(new(new Vector2(cos, sin) * reach, default, outside));
                // Only every second sector is filled, which gives 14 rays with gaps of equal
                // width. For ray 1 the triangle is 0, 1, 2: the centre and the rim points of rays
                // 0 and 1.
                if (ray % 2 == 1)
                    triangles.AddRange([0, (ushort)ray, (ushort)(ray + 1)]);
            }
        }
    }
}
