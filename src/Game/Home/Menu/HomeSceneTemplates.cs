/*
 * Turns a table of scenes into prefab templates for the home screen's backdrop. List numbers the
 * rows, and from that number come the name, the path and the prefix of the pictures that Build
 * loads. Build sets up a HomeScene with a sky and three layers of hills, spreads the scene's four
 * things over them by one shared table of places, and adds light and air. Movement is then up to
 * what sits on the nodes: HomeScene shifts the layers, HomeThing sways or hovers, and animators
 * fade and turn.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The home screen's landscapes, one for each zone of levels.</summary>
static class HomeSceneTemplates
{
    const string folder = "Assets/Prefabs/UI/Theme/";

    /// <summary>How a thing moves.</summary>
    enum Way { Stands, Sways, Hovers, Turns }

    /// <summary>
    /// Picks the branch of AddLight: only Sun brings clouds, and Sea has nothing but beams.
    /// </summary>
    enum Light { Sun, Moon, Sea }

    /// <summary>What is in the air.</summary>
    /// <param name="rise">Units a second, down when negative.</param>
    sealed record Air(string spark, float rate, float rise, Between size, params Color[] colors);

    /// <param name="Things">How the landscape's four things move.</param>
    sealed record Scene(Light Light, Air Air, params Way[] Things);

    /// <summary>
    /// The order counts: the first row becomes Main_SceneLevel1 with pictures from "scene1_", so a
    /// row put in between renumbers those after it. A row needs four ways, as the places ask for
    /// things 0 to 3.
    /// </summary>
    static readonly Scene[] scenes =
    [
        new(Light.Sun, new("leaf", 0.8f, -46, (16, 26), Color.Hex("#FFC6E0"), Color.Hex("#FFFFFF")), Way.Sways, Way.Stands, Way.Turns, Way.Sways),
        new(Light.Sun, new("sparkle", 1.6f, 8, (12, 26), Color.Hex("#FFFFFF")), Way.Sways, Way.Sways, Way.Stands, Way.Stands),
        new(Light.Sun, new("leaf", 1.1f, -52, (18, 30), Color.Hex("#8FD06A"), Color.Hex("#D8E66A")), Way.Sways, Way.Stands, Way.Sways, Way.Stands),
        new(Light.Sun, new("dot", 2.5f, 14, (5, 11), Color.Hex("#FFE9B0")), Way.Stands, Way.Stands, Way.Hovers, Way.Stands),
        new(Light.Sun, new("snowflake", 4, -70, (12, 28), Color.Hex("#FFFFFF")), Way.Sways, Way.Stands, Way.Stands, Way.Sways),
        new(Light.Sun, new("heart", 0.9f, 34, (14, 26), Color.Hex("#FF9FD2"), Color.Hex("#FFFFFF")), Way.Sways, Way.Stands, Way.Stands, Way.Sways),
        new(Light.Sun, new("leaf", 1.8f, -64, (20, 32), Color.Hex("#F28A2B"), Color.Hex("#E2553A"), Color.Hex("#FFC933")), Way.Sways, Way.Stands, Way.Stands, Way.Turns),
        new(Light.Sun, new("dot", 4, 60, (6, 13), Color.Hex("#FFC15A"), Color.Hex("#FF7A45")), Way.Stands, Way.Sways, Way.Stands, Way.Stands),
        new(Light.Sea, new("ring", 2.2f, 90, (14, 40), Color.Hex("#FFFFFF")), Way.Sways, Way.Sways, Way.Stands, Way.Stands),
        new(Light.Moon, new("sparkle", 3, 4, (12, 32), Color.Hex("#FFF3C9"), Color.Hex("#FFFFFF")), Way.Hovers, Way.Hovers, Way.Hovers, Way.Stands),
        new(Light.Sun, new("star", 1.4f, 18, (12, 24), Color.Hex("#FFF0A3"), Color.Hex("#FFFFFF")), Way.Stands, Way.Hovers, Way.Sways, Way.Stands),
    ];

    /// <summary>Layer, thing, place from the middle of the lower edge, size.</summary>
    static readonly (int, int, float, float, float)[] places =
    [
        (0, 2, -310, 1140, 0.8f), (0, 1, 330, 1040, 0.75f), (0, 3, 60, 1075, 0.45f),
        (1, 0, 430, 950, 1.1f), (1, 0, -440, 905, 0.95f), (1, 3, -290, 830, 0.75f),
        (2, 3, 300, 560, 0.95f), (2, 1, 450, 610, 1.3f), (2, 0, -470, 590, 1.35f),
    ];

    [TemplateList]
    static IEnumerable<Template> List() => scenes.Select((scene, index) =>
    {
        var name = $"Main_SceneLevel{index + 1}";
        return new Template($"{folder}{name}.prefab", () => Build(name, $"Scenes/scene{index + 1}_", scene));
    });

    static Node Build(string name, string art, Scene scene)
    {
        // The pivots lie on the edges that the parts hang from or stand on, so HomeScene can zoom
        // them to the screen's width without pulling them off those edges.
        var view = new HomeScene
        {
            Sky = new RectNode("Sky", 1080, 1920) { Pivot = new(0.5f, 1) }.At(Align.Upper),
            Land = new RectNode("Land", 1080, 1920) { Pivot = new(0.5f, 0) }.At(Align.Lower),
        };
        AddLight(view.Sky, scene.Light);
        // Far to near, as HomeScene shifts layer i by (i + 1) / 3 of its reach: with 26 units to
        // the side that is about 8.7, 17.3 and 26. The places count the layers in the same order.
        foreach (var (hills, top) in new[] { ("far", 1215f), ("middle", 1010f), ("near", 750f) })
        {
            var layer = new RectNode(hills, 1080, 1920);
            view.Layers.Add(layer);
            view.Land.Add(layer);
            // Larger than the screen, so that it can shift.
            var picture = Picture(art + hills);
            picture.RectNode.Size *= 1.08f;
            // The tops are measured from the lower edge, so 1215 becomes -705 from the upper one.
            // The offset is the picture's, because HomeScene overwrites the layer's own position
            // in each frame.
            layer.With(picture.At(Align.Upper, 0, top - 1920));
        }
        foreach (var (layer, thing, x, y, size) in places)
            view.Layers[layer].With(Thing(art, thing, scene.Things[thing], x, y, size));
        view.Layers[2].With(AirOf(scene.Air));
        // The sky picture fills the whole node and stays outside view.Sky, so the zoom for the
        // screen's width doesn't touch it.
        return new RectNode(name, view, new PoolAble { ObjTypeInPool = name }).Filling()
            .With(Plate(art + "sky", 100, 100).Filling(), view.Sky, view.Land);
    }

    static void AddLight(RectNode sky, Light light)
    {
        switch (light)
        {
            case Light.Sea:
                sky.With(Shining("beams", 0.55f, 7).At(Align.Upper));
                return;
            case Light.Moon:
                sky.With(Shining("stars", 0.5f, 5).At(Align.Upper), Shining("moon", 0.85f, 6).At(Align.Upper, 230, -330));
                return;
        }
        sky.With(Shining("sun", 0.93f, 6).At(Align.Upper, 190, -270));
        // Bigger clouds drift faster, from size 0.8 at speed 4 to size 1.5 at speed 9.
        foreach (var (x, y, size, speed) in new[] { (-330f, -400f, 1.5f, 9f), (360, -560, 1.15f, 6), (-60, -690, 0.8f, 4), (-560, -620, 0.95f, 5) })
            sky.With(Picture("Scenes/cloud", 108 * size).Node.Add(new Drifting { Speed = speed }).At(Align.Upper, x, y));
    }

    /// <summary>Gets a little weaker and stronger again.</summary>
    static Node Shining(string art, float least, float period)
    {
        var picture = Picture("Scenes/" + art);
        // Starts and ends at full strength, so the loop has no jump. The sun goes from 1 to 0.93
        // in three seconds and is back at 1 after six.
        picture.Node.Add(new Animator(new Animation("shine", period).Fade("", Ease.InOutSine, (0, 1), (period / 2, least), (period, 1)).Loop()));
        return picture;
    }

    /// <summary>
    /// The foot holds the place and the size, and only the picture on it moves, so a shadow stays
    /// on the ground while its tree sways.
    /// </summary>
    static Node Thing(string art, int thing, Way way, float x, float y, float size)
    {
        var foot = new RectNode("Thing", 0, 0) { Zoom = size };
        if (way != Way.Hovers)
            foot.With(ShadowOf(130));
        var picture = Picture($"{art}thing{thing + 1}");
        // Swaying turns the picture about this point, 0.075 of its height above its lower edge,
        // and the next line puts the point right on the foot.
        picture.RectNode.Pivot = new(0.5f, 18 / 240f);
        picture.RectNode.AnchoredPosition = default;
        // It gives way when it is touched.
        picture.TakesPointer = true;
        picture.Node.Add(new Button());
        foot.With(picture);
        // The phase comes from the place, so that two of the same thing differ. Only its fraction
        // matters: thing 0 at (430, 950) gets 126.36 and the one at (-440, 905) gets 3.975, hence
        // 0.36 and 0.975 of a period.
        if (way is Way.Sways or Way.Hovers)
            picture.Node.Add(new HomeThing
            {
                Sway = way == Way.Sways ? 2.2f : 3, Hover = way == Way.Hovers ? 16 : 0,
                Period = way == Way.Sways ? 3.6f : 6, Phase = x * 0.137f + y * 0.071f,
            });
        // 360 and 0 degrees look the same, so the turn repeats without a jump.
        if (way == Way.Turns)
            picture.With(Picture("Scenes/sails").Node.Add(new Animator(
                new Animation("turn", 9).Turn("", Ease.Linear, (0, 360), (9, 0)).Loop())).At(Align.Lower, 0, 18 + 128 - 88));
        return foot.At(Align.Lower, x, y);
    }

    static Image ShadowOf(float width)
    {
        var shadow = Picture("Sparks/soft_shadow").Sized(width, 26);
        shadow.Color = Color.White.WithAlpha(0.55f);
        return shadow;
    }

    /// <summary>
    /// The sign of the rise only picks the direction, and its amount gives the speed, 30 percent
    /// either way: -46 falls at 32.2 to 59.8. The colours are clear at both ends, so that a spark
    /// fades in and out instead of popping.
    /// </summary>
    static Node AirOf(Air air) => new Particles
    {
        Sprites = [Art("Sparks/" + air.spark)], Rate = air.rate, IsLooping = true, Field = new(1150, 1300),
        Speed = (MathF.Abs(air.rise) * 0.7f, MathF.Abs(air.rise) * 1.3f), Direction = air.rise < 0 ? -75 : 90, Spread = 30,
        Size = air.size, Life = (5, 8), Spin = (-50, 50), Colors = [Color.Clear, Color.White, Color.White, Color.Clear], Palette = air.colors,
    }.Framed(0, 0).At(Align.Lower, 0, 900);
}
