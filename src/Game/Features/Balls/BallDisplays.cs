/*
 * Builds one small template per ball from the config, and a second one without sparkles for each
 * ball that names an fxPrefab.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The round balls alone, for small places. Those that shine have a plain form too.</summary>
static class BallDisplays
{
    [TemplateList]
    static IEnumerable<Template> Build()
    {
        foreach (var ball in new BallConfig().list)
        {
            var name = ball.displayPrefab;
            var picture = BallLook.Art(ball);
            yield return Ball(name, picture, ball.fxPrefab != "");
            // For example, ghost_display.prefab sparkles and ghost_display_normal.prefab does not.
            if (ball.fxPrefab != "")
                yield return Ball(name.Replace(".prefab", "_normal.prefab"), picture, false);
        }
    }

    /// <summary>
    /// The picture is made inside the lambda, so only when the template is built; the node is named
    /// after the file without its ending.
    /// </summary>
    static Template Ball(string name, string picture, bool shines) => new(ConstValue.UIBallPrefabPath + name, () =>
    {
        var ball = Frame(132, 132, Picture(picture)).Named(Path.GetFileNameWithoutExtension(name));
        return shines ? ball.With(Shine()) : ball;
    });

    static Node Shine() => new Particles
    {
        Sprites = [Art("Sparks/sparkle"), Art("Sparks/star")], Rate = 7, IsLooping = true, Radius = 62, Speed = (10, 40),
        Size = (14, 40), Sizes = [0, 1, 0], Life = (0.5f, 1), Colors = [Color.White], Palette = [Color.Hex("#FFE06A"), Color.White],
    }.Framed(0, 0);
}
