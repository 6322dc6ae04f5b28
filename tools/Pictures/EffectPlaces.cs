/*
 * Lays effects out as a table, with a row for each effect and a column for each age, so that one
 * picture shows how they develop. Show does the work: it loads the Effects scene defined here,
 * loads the effects and starts each copy at such a time that all reach their intended age
 * together. Most places are just a list of moments, a row height and effect keys for Show, some of
 * them picked by Keys. Flights and Skeletons run Show first to get the scene ready and then add
 * moving trails or skeletons of their own.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

/// <summary>Each row shows one effect at several moments of its life, side by side.</summary>
static class EffectPlaces
{
    /// <summary>
    /// Ages in seconds. Show needs them ascending and without repeats, because it takes the last as
    /// the longest and finds the column by value.
    /// </summary>
    static readonly float[] early = [0.04f, 0.1f, 0.2f, 0.32f, 0.48f, 0.7f, 1];

    /// <summary>
    /// Show loads this scene as "Effects", after registering the templates of this assembly.
    /// </summary>
    [Template("Scenes/Effects")]
    static Node Scene()
    {
        var background = new SpriteView(Assets.Get<Sprite>("Sprites/BattleTheme/combat_bg_01.png")) { Size = new Vector2(20, 20) };
        return new Node("Effects", new Camera(), background).With(new RectNode("Canvas", new Canvas { SortingLayer = "UINormal" }));
    }

    [Place]
    static IEnumerator<Wait> Bursts(Hand hand) => Show(early, 2.4f, "burst_1x1_yellow_fx", "burst_1x1_blue_fx", "burst_1x1_green_fx", "burst_1x1_purple_fx",
        "burst_1x1_red_fx", "burst_1x2_red_fx", "burst_2x2_blue_fx");

    /// <summary>
    /// The fourth character from the end is the one before "_fx". A digit there marks a numbered
    /// variant, which is left out: bits_wood_fx has a "d" and stays. The first 14 go here and the
    /// rest to MoreMaterials, so both must keep the same filter and count.
    /// </summary>
    [Place]
    static IEnumerator<Wait> Materials(Hand hand) => Show(early, 1.6f, [.. Keys("bits_").Where(key => !char.IsDigit(key[^4])).Take(14)]);

    [Place]
    static IEnumerator<Wait> MoreMaterials(Hand hand) => Show(early, 1.4f, [.. Keys("bits_").Where(key => !char.IsDigit(key[^4])).Skip(14)]);

    [Place]
    static IEnumerator<Wait> BallBursts(Hand hand) => Show(early, 2.4f, [.. Keys("").Where(key => key.Contains("_burst_1x1"))]);

    [Place]
    static IEnumerator<Wait> BrickMoments(Hand hand) => Show(early, 1.8f,
        "11_Wood2_fx", "11_Wood3_fx", "24_Chocolate_transform_fx", "61_Variety_fx", "cure_active_fx",
        "cure_repair_fx", "Carrotcollect_fx", "8_SwitchInvisble_disapear_fx", "44_lego_break_default_fx", "18_Toas_trail_fx");

    [Place]
    static IEnumerator<Wait> Helpers(Hand hand) => Show([0.1f, 0.3f, 0.6f, 1.15f, 1.25f, 1.4f], 2.8f, "doubleBall_fx",
        "hammer_fx", "rocketNoticeFx", "warningfx", "38_WaterMelon_break_fx", "30_Lighting_bullet_fx");

    [Place]
    static IEnumerator<Wait> Rewards(Hand hand) => Show([0.1f, 0.25f, 0.45f, 0.65f], 3,
        "PaidItemfx", "PaidItem_diamonds_fx", "repeatwin_openshow_fx", "UI_trail_medal_fx",
        "BallBagPanel_getnew_normal_fx", "BallBagPanel_getnew_legendary_fx");

    [Place]
    static IEnumerator<Wait> Flights(Hand hand)
    {
        // Run for its preparation: scene and effects are loaded when it returns.
        yield return TaskletController.DoTasklet(Show([0], 0, "warningfx"))!;
        var effects = GameEffectManager.instance;
        // Must follow Show, since loading the scene there would not keep a node added earlier.
        World.Scene.Add(new Node("Counter") { Tag = "TargetContainer", LocalPosition = new Vector2(3.5f, 8) });
        // The first round gets the pictures loaded and is given 3 more seconds to pass; the second
        // is the one to be seen.
        for (var round = 0; round < 2; round++)
        {
            string[] trails = ["59_GoldCoin_trail_fx", "Bottle_trail_fx", "50_juice_trail02_fx", "50_juice_trail03_fx", "50_juice_trail04_fx"];
            for (var i = 0; i < trails.Length; i++)
                effects.PlayTrailEffectWithDefaultSp(new Vector2(i * 2 - 4, 1), 1.25f, trails[i]);
            for (var piece = 0; piece < 8; piece++)
                effects.PlayTrailEffect(null, new Vector2(-2, 5), 1.25f + piece * 0.1f, piece, "Cake_trail_fx");
            // Flights of 1.25 seconds and more are under way when the line and the lightning
            // start. The round ends 0.22 seconds later, at 0.77, with the trails still in the air.
            yield return Wait.Seconds(0.55f);
            effects.PlayEffectScale("cleanLine_fx", new Vector2(-7.2f, -1), Vector2.One);
            effects.LightingToTargetPos(new Vector2(-4, -4), new Vector2(3, -2.5f));
            effects.LightingToTargetPos(new Vector2(-4, -6), new Vector2(-2, -8));
            yield return Wait.Seconds(0.22f);
            if (round == 0)
                yield return Wait.Seconds(3);
        }
    }

    [Place]
    static IEnumerator<Wait> HourGlass(Hand hand) => Show([0.5f], 0, "58_HourGlass_fx");

    [Place]
    static IEnumerator<Wait> TimeBack(Hand hand) => Show([0.3f], 0, "Battlepage_timeback_fx");

    [Place]
    static IEnumerator<Wait> Victory(Hand hand) => Show([0.9f], 0, "Logo_fx");

    /// <summary>Each row shows one animation, from its start to its end.</summary>
    [Place]
    static IEnumerator<Wait> Skeletons(Hand hand)
    {
        yield return TaskletController.DoTasklet(Show([0], 0, "bits_wood_fx"))!;
        const int columns = 8;
        // Counts on across both skeletons, so their animations stand below one another.
        var row = 0;
        foreach (var name in new[] { "rabbit", "gold_box" })
        {
            var data = Assets.Get<SkeletonData>($"Assets/Art/Bricks/{name}.skeleton");
            foreach (var (animation, length) in data.Animations)
            {
                for (var column = 0; column < columns; column++)
                {
                    var skeleton = new Skeleton(data);
                    World.Scene.Add(new Node("", skeleton, new SkeletonView()) { LocalPosition = new Vector2(column * 1.3f - 4.5f, 8.2f - row * 1.85f) });
                    skeleton.Play(animation, loop: false);
                    // After the one second waited below, column c has played c/7 of the animation:
                    // column 0 stands still at the start and column 7 has reached the end. With a
                    // length of 1.4, column 3 runs at 0.6. Changing that wait would shift the
                    // poses.
                    skeleton.Speed = length * column / (columns - 1);
                }
                row++;
            }
        }
        yield return Wait.Seconds(1);
    }

    static IEnumerable<string> Keys(string start)
    {
        // Needed here although Show does the same: the keys are worked out as arguments, before
        // the body of Show starts to run.
        Assets.AddTemplates(typeof(GameEffectManager).Assembly);
        return Assets.AddressesOf(EffectDataBase.Label).Select(address => Path.GetFileNameWithoutExtension(address)).Where(key => key.StartsWith(start));
    }

    static IEnumerator<Wait> Show(float[] moments, float height, params string[] keys)
    {
        Assets.AddTemplates(typeof(GameEffectManager).Assembly);
        Assets.AddTemplates(typeof(EffectPlaces).Assembly);
        // Both assemblies must have been registered by now, as the scene comes from this one.
        yield return Scenes.Load("Effects");
        yield return TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        // The second time all pictures are there.
        for (var round = 0; round < 2; round++)
        {
            var start = Clock.Now;
            // The oldest copy starts first. With the moments of early, age 1 starts at 0 seconds,
            // age 0.7 at 0.3 and age 0.04 at 0.96, so at second 1 each copy has the age of its
            // column.
            foreach (var moment in moments.Reverse())
            {
                yield return Wait.Until(() => Clock.Now >= start + moments[^1] - moment);
                var column = Array.IndexOf(moments, moment);
                for (var row = 0; row < keys.Length; row++)
                {
                    // Centres the table on the origin and spreads the columns over a width of
                    // 10.4. Seven rows of height 2.4 run from y 7.2 down to -7.2; a single moment
                    // or key lands at 0.
                    var place = new Vector2((column - (moments.Length - 1) / 2f) * 10.4f / moments.Length, ((keys.Length - 1) / 2f - row) * height);
                    // Effects built on a RectNode go below the canvas, the others stand free in
                    // the scene.
                    var parent = EffectDataBase.GetEffect(keys[row]) is RectNode ? World.Find("Canvas") : null;
                    var effect = GameEffectManager.instance.PlayUIEffect(keys[row], parent, place, 5)!;
                    // Images that normally get their sprite from the game would be empty here, so
                    // a medal fills in. Sprites already set are kept.
                    foreach (var image in effect.GetAllBelow<Image>(withInactive: true))
                        image.Sprite ??= Kit.Art("Ui/icon_medal");
                    if (keys[row] == "Logo_fx")
                        effect.Need<Animator>().SetTrigger("active");
                }
            }
            // The column of the youngest copies has now reached its age too. After the second
            // round the place ends right here, as any further wait would make the effects older
            // than intended.
            yield return Wait.Until(() => Clock.Now >= start + moments[^1]);
            if (round == 0)
                yield return Wait.Seconds(5.2f);
        }
    }
}
