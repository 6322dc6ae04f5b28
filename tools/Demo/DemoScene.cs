/*
 * Registers the sorting layers and this assembly's templates, then loads the scene that Build
 * makes: an eight by eight field of bricks under a camera.
 */
using System.Numerics;

namespace BrickVolley.Demo;

/// <summary>Shows what the engine can draw.</summary>
public static class DemoScene
{
    public static void Start()
    {
        SortingLayers.Define("default", "line", "grid", "brick", "above_brick");
        Assets.AddTemplates(typeof(DemoScene).Assembly);
        Scenes.Load("Demo");
    }

    [Template("Scenes/Demo")]
    static Node Build()
    {
        var scene = new Node("Demo", new Camera());
        string[] colors = ["yellow", "blue", "green", "purple", "red"];
        for (var row = 0; row < 8; row++)
            for (var column = 0; column < 8; column++)
            {
                var brick = new Node("Brick", new SpriteView(Picture($"Bricks/brick_{colors[(row + column) % 5]}_1x1")) { SortingLayer = "brick" });
                // Columns run from -3.85 to 3.85, centred on zero, and rows from -1.1 to 6.6; the
                // factor 1.1 spaces them.
                brick.LocalPosition = new Vector2(column - 3.5f, row - 1) * 1.1f;
                scene.Add(brick);
            }
        return scene;
    }

    static Sprite Picture(string name) => Assets.Get<Sprite>($"Assets/Art/{name}.png");
}
