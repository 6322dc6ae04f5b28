/*
 * Draws the backdrop behind the bricks and the weather in front of it. Build runs once per battle
 * and makes the land view and three looping particle systems, hung under one "Scenery" node. Show
 * then picks the picture for a theme and level, and switches rain, falling things and lights on or
 * off by the air of the level's hour. Fall has no sprite or colour until Show gives it both.
 */
namespace BrickVolley;

/// <summary>Behind the bricks: the land in the level's hour, and what moves in front of it.</summary>
public sealed class FieldScenery : Component
{
    /// <summary>What falls in place of snow, by the theme's number.</summary>
    static readonly (string Picture, string Color)[] falls =
    [
        ("snowflake", "#FFFFFF"), ("leaf", "#7FE0C0"), ("leaf", "#9BE08A"), ("dot", "#FFC28A"), ("snowflake", "#FFFFFF"), ("confetti", "#FFC6E0"),
        ("leaf", "#FFB45E"), ("dot", "#FF8A5A"), ("ring", "#B8FFF4"), ("sparkle", "#D8C4FF"), ("star", "#FFD9F4"),
    ];

    (int, int) shown;

    public SpriteView Land = null!;
    public Particles Rain = null!, Fall = null!, Lights = null!;

    internal static Node Build(BattleManager battle)
    {
        const float width = 10.8f, height = 14.4f;
        // The same view goes into battle.sr_CenterBg, so a change made through either one is seen
        // by both.
        var scenery = new FieldScenery
        {
            Land = battle.sr_CenterBg = new SpriteView { Order = -1 },
            Rain = new Particles
            {
                Sprites = [Kit.Art("Sparks/streak")], FacesFlight = true, Rate = 40, IsLooping = true, Field = new(width + 3, 1), Direction = 258, Spread = 2, Speed = (17, 21), Life = 0.9f,
                Size = (0.5f, 0.9f), StartColor = Color.Hex("#C4DCFF").WithAlpha(0.4f), Colors = [Color.White],
            },
            Fall = new Particles
            {
                Rate = 14, IsLooping = true, Field = new(width + 3, height), Direction = 262, Spread = 24, Speed = (0.5f, 1.2f), Life = (4, 6), Size = (0.1f, 0.2f),
                Sizes = [0, 1, 1, 0], Angle = (0, 360), Spin = (-40, 40), Colors = [Color.White],
            },
            Lights = new Particles
            {
                Sprites = [Kit.Art("Sparks/glow")], Rate = 3, IsLooping = true, Field = new(width, 5), Speed = (0.1f, 0.3f), Life = (3, 5), Size = (0.1f, 0.24f),
                Sizes = [0, 1, 0.4f, 1, 0], StartColor = Color.Hex("#FFE58A"), Colors = [Color.White], IsLight = true,
            },
        };
        var node = new Node("Scenery", scenery);
        node.Add(BattleScene.Wide("Land", scenery.Land));
        // At 17 to 21 units a second for 0.9 seconds a streak covers about 15 to 19 units, more
        // than the field's height of 14.4.
        node.Add(new Node("Rain", scenery.Rain) { LocalPosition = new(1.5f, 8) });
        node.Add(new Node("Fall", scenery.Fall));
        node.Add(new Node("Lights", scenery.Lights) { LocalPosition = new(0, -4) });
        node.Add(VolleyLight.Build(scenery.Land));
        return node;
    }

    /// <param name="land">The theme's number.</param>
    internal void Show(int land, int level)
    {
        // Asking again for the same pair leaves the painted land and the running particles alone.
        if (shown == (land, level))
            return;
        shown = (land, level);
        var hour = FieldHour.Of(level);
        Land.Sprite = hour.Paint(land);
        // Themes count from 1: theme 2 reads entry 1, a leaf. Numbers outside 1 to 11 take the
        // nearest end, so 0 gives the snowflake and 12 the star.
        var (picture, color) = falls[Math.Clamp(land, 1, falls.Length) - 1];
        (Fall.Sprites, Fall.StartColor) = ([Kit.Art("Sparks/" + picture)], Color.Hex(color).WithAlpha(0.65f));
        // Over a sunless land a rainy hour shows Fall in place of Rain, so the two are not active
        // together.
        var rains = hour.Air == FieldAir.Rain && !FieldHour.IsSunless(land);
        (Rain.Node.Active, Fall.Node.Active, Lights.Node.Active) = (rains, hour.Air is FieldAir.Rain or FieldAir.Snow && !rains, hour.Air == FieldAir.Fireflies);
    }
}
