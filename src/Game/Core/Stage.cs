/*
 * Names the sorting layers and the numbered layers, sets which of them ignore each other, and
 * registers this assembly's templates. The constants give other code the same numbers that Prepare
 * names.
 */
namespace BrickVolley;

/// <summary>The layers of the game's world; set before anything is built.</summary>
public static class Stage
{
    public const int WallLayer = 8;
    public const int BallLayer = 9;
    public const int BrickLayer = 11;

    public static void Prepare()
    {
        SortingLayers.Define(
            ["default", "line", "grid", "brick", "above_brick"],
            ["UINormal", "UIEff_Normal", "UIPopup", "above_ui"]);
        Layers.Define(5, "UI");
        Layers.Define(WallLayer, "Wall");
        Layers.Define(BallLayer, "Ball");
        Layers.Define(BrickLayer, "Brick");
        Layers.Define(12, "NoCollisionInAim");
        Layers.Define(13, "Battle");
        // Switches off touch between balls, and between balls and layer 12; no other pair is
        // changed here.
        Layers.SetTouch(BallLayer, BallLayer, false);
        Layers.SetTouch(BallLayer, 12, false);
        Assets.AddTemplates(typeof(Stage).Assembly);
    }
}
