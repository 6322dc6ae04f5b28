/*
 * Compares 3000 sprites drawn by way of the scene, the draw list and the painter with as many
 * squares drawn straight from the same atlas pages. Measure opens the window, fills the scene and
 * warms up, then leaves the timing to the inherited Measure, which calls Ours and Theirs in turn.
 * Atlas, painter and batch live only within Measure, so neither of the two can run outside it.
 */
using System.Numerics;
using BrickVolley.Demo;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace BrickVolley.Bench;

/// <summary>Both are measured until the graphics card is done.</summary>
sealed class ManySprites : Comparison
{
    const int Count = 3000;

    readonly Xna.Game game = new();
    readonly DrawList list = new();
    readonly byte[] pixel = new byte[4];
    Atlas atlas = null!;
    BatchPainter painter = null!;
    SpriteBatch batch = null!;
    List<Sprite> sprites = [];

    protected override string What => $"{Count} sprites found in the tree and drawn, against the same squares drawn by the library alone";

    protected override double Bound => 1.5;

    protected override double Measure()
    {
        _ = new Xna.GraphicsDeviceManager(game) { PreferredBackBufferWidth = 540, PreferredBackBufferHeight = 960, GraphicsProfile = GraphicsProfile.HiDef };
        using (game)
        {
            game.RunOneFrame();
            var device = game.GraphicsDevice;
            World.Reset();
            View.Set(new Vector2(540, 960));
            using (atlas = new Atlas(device))
            using (painter = new BatchPainter(device, atlas))
            using (batch = new SpriteBatch(device))
            {
                atlas.SetScale(0.5f);
                Fill();
                // All pictures get their places, and old pages are forgotten.
                for (var frame = 0; frame < 300 || sprites.Exists(sprite => sprite.Spot!.Page is null); frame++)
                    Ours();
                // The loop went on until each sprite had a page, which Theirs relies on without a
                // check.
                return base.Measure();
            }
        }
    }

    void Fill()
    {
        var folder = Path.Combine(Repository.Folder, "assets");
        // Sprites with a border and wide ones are left out; Theirs draws each sprite as a single
        // rectangle.
        sprites = Directory.GetFiles(Path.Combine(folder, "Art"), "*.svg", SearchOption.AllDirectories)
            .Select(file => SvgSprite.Read(file)!).Where(sprite => sprite.Border.IsNone && sprite.Size.X < 200).ToList();
        World.Scene.Add(new Node("Camera", new Camera()));
        // The orders run 0, 7, 14 and so on below 100, so neighbours in the tree differ and the
        // list has to be sorted.
        for (var i = 0; i < Count; i++)
            World.Scene.Add(new Node("Sprite", new SpriteView(sprites[i % sprites.Count]) { Size = new Vector2(0.32f), Order = i * 7 % 100 })
            {
                LocalPosition = Place(i),
            });
    }

    /// <summary>
    /// Fifty in a row: sprite 51 lies at (-4.8, -8.7).
    /// </summary>
    static Vector2 Place(int i) => new(i % 50 * 0.2f - 5, i / 50 * 0.3f - 9);

    protected override void Ours()
    {
        // Everything moves a little, so places worked out for the last frame no longer hold.
        foreach (var node in World.Scene.Children)
            node.LocalPosition += new Vector2(0.0001f, 0);
        atlas.BeginFrame();
        painter.Begin();
        list.Paint(painter);
        painter.End();
        Finish();
    }

    protected override void Theirs()
    {
        batch.Begin();
        for (var i = 0; i < Count; i++)
        {
            // 50 pixels to a unit, from the middle of the window: sprite 0 lands at (20, 30), and
            // a size of 0.32 makes 16 pixels.
            var at = Place(i) * 50 + new Vector2(270, 480);
            var spot = sprites[i % sprites.Count].Spot!;
            var texture = spot.Page!.Texture;
            // The extent is negative in height, so adding it to the origin gives the corner with
            // the smaller Y, where the source rectangle begins.
            var corner = spot.Origin with { Y = spot.Origin.Y + spot.Extent.Y } * texture.Width;
            batch.Draw(texture, new Xna.Rectangle((int)at.X - 8, (int)at.Y - 8, 16, 16),
                new Xna.Rectangle((int)corner.X, (int)corner.Y, spot.PixelWidth, (int)(-spot.Extent.Y * texture.Height)), Xna.Color.White);
        }
        batch.End();
        Finish();
    }

    /// <summary>
    /// Reading back one pixel makes the processor wait for the graphics card.
    /// </summary>
    void Finish() => game.GraphicsDevice.GetBackBufferData(new Xna.Rectangle(0, 0, 1, 1), pixel, 0, 4);
}
