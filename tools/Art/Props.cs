/*
 * Draws the small interface pictures: goods, gift boxes, stars, medals, daily tasks and the goals
 * of a level. All yields them through Sprite, which adds the common folder, or through Prop, which
 * also scales a drawing of about 100 units to its canvas. Most goal icons aren't drawn anew:
 * Targets puts them together from finished brick bodies, which BodyOf looks up in Parts. Parts is
 * filled from seven other galleries on the first lookup and then kept. A renamed brick in one of
 * those galleries therefore shows up here as a failed lookup.
 */
namespace BrickVolley.Art;

/// <summary>Goods, gift boxes and the small pictures that tables name by their address.</summary>
static class Props
{
    /// <summary>
    /// Sprite puts this in front of each address. Bricks that Targets borrows lie under Art/Bricks/
    /// and don't use it.
    /// </summary>
    const string Sprites = "Prefabs/Sprites/";

    /// <summary>
    /// Lazy, so the galleries behind Parts aren't drawn until the loop over Targets at the end asks
    /// for the first borrowed brick.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        // The interface shows the first five at 0.4 of their size and the others at 0.6, so that all look alike.
        yield return Prop("item_icon_hammer", 320, Hammer);
        yield return Prop("item_icon_eliminate", 320, Glove);
        yield return Prop("item_icon_add_ball01", 320, TwoBalls);
        yield return Prop("item_icon_rocket", 320, Rockets);
        yield return Prop("item_icon_add_5_ball", 320, FiveBalls);
        // From here on the canvas is 200, so Prop scales by 200 / 110, about 1.82, where 320 gave
        // about 2.91. On screen that comes to 120 against 128 units. Either way 110 drawing units
        // fit across, 5 to spare on each side of a 100 unit good.
        yield return Prop("item_icon_aim", 200, Aim);
        yield return Prop("item_icon_resurrection", 200, Icons.ReviveCard);
        yield return Prop("item_icon_ps_up", 200, HeartUp);
        yield return Prop("item_icon_ps_unlimited", 200, Icons.HeartIcon + Icons.Infinity(0, -2));
        yield return Prop("ads_icon", 200, Icons.NoAds);
        yield return Prop("main_11", 200, Icons.Diamond);
        yield return Sprite("MainMenu/main_13", 96, 90, Icons.HeartIcon);
        // Twice the size of main_13 in both directions, hence the scale of 2.
        yield return Sprite("Common/show_ps_unlimited", 192, 180, At(0, 0, Icons.HeartIcon + Icons.Infinity(0, -2), 2));

        (Tone Box, Tone Ribbon)[] boxes = [(Green, Yellow), (Blue, Red), (Purple, Gold), (Pink, White), (Cyan, Orange), (Red, Gold)];
        // The place in the list gives the number, gift01 to gift06, so new pairs belong at the
        // end. The 0 in the name is fixed text: a tenth pair would become gift010.
        for (int i = 0; i < boxes.Length; i++)
        {
            yield return Sprite($"GiftBox/gift0{i + 1}_case", 180, 190, Case(boxes[i].Box, boxes[i].Ribbon));
            yield return Sprite($"GiftBox/gift0{i + 1}_lid", 180, 190, Lid(boxes[i].Box, boxes[i].Ribbon));
        }
        yield return Sprite("GiftBox/box04_case", 180, 190, ChestCase);
        yield return Sprite("GiftBox/box04_lid01", 180, 190, ChestLid);

        yield return Sprite("Battle/ordinary_star", 100, 98, Icons.StarIcon(Blue));
        yield return Sprite("Battle/hard_star", 100, 98, Icons.StarIcon(Purple));
        yield return Sprite("MedalRank/medal_race_icon_gold_0", 84, 112, Icons.Medal(Gold));
        yield return Sprite("MedalRank/medal_race_icon_silver_0", 84, 112, Icons.Medal(Silver));
        yield return Sprite("MedalRank/medal_race_icon_copper_0", 84, 112, Icons.Medal(Copper));

        Tone[] ranks = [Copper, Silver, Gold];
        // One tier gives two pictures: the burning ball and, under _1, a star in the metal of the
        // same rank. Tier 0 is level01 with copper, tier 2 is level03 with gold.
        for (int i = 0; i < 3; i++)
        {
            yield return Sprite($"Events/level0{i + 1}", 132, 132, Streak(i));
            yield return Sprite($"Events/level0{i + 1}_1", 100, 98, Icons.StarIcon(ranks[i]));
        }
        // Only the fourth pig is golden. Coins(i) draws i + 1 diamonds, so icon 1 shows one and
        // icon 4 shows four.
        for (int i = 0; i < 4; i++)
            yield return Sprite($"PigBank/piggy_bank_main_levelicon0{i + 1}", 150, 150, At(0, 12, Icons.Piggy(i == 3 ? Gold : Pink), 1.1) + Coins(i));

        // Each entry is drawn around (0, 0) because it is used at two scales below. The order
        // fixes the file numbers: inserting in the middle would shift the picture of each later
        // task.
        string[] tasks =
        [
            At(-20, 12, Icons.StarIcon(Gold), .68, -12) + At(22, 12, Icons.StarIcon(Gold), .68, 12) + At(0, -14, Icons.StarIcon(Gold), .95),
            At(-20, 14, Icons.Diamond, .66) + At(22, 16, Icons.Diamond, .6) + At(0, -14, Icons.Diamond, .85),
            At(-20, 18, Bricks.Block(Red), .52) + At(22, 18, Bricks.Block(Blue), .52) + At(0, -22, Bricks.Block(Yellow), .52, 10) +
                At(26, -26, Fill(Star(0, 0, 16, 7, 7, 1), Orange.Main) + Fill(Star(0, 0, 9, 4, 7, 1), "#FFF6C9")),
            Toy(Soft(8, (-36, -38), (36, -38), (36, 12), (0, 42), (-36, 12)), Blue, 4, 6) + Line("M-17 -4L-4 10 20 -18", "#FFFFFF", 13),
            At(0, 2, Toy(Star(0, 0, 46, 33, 10, 5), Purple, 4, 6) + At(0, -3, Balls.Body("skull"), .5)),
            At(0, 0, Target) + At(16, 16, Icons.Ball(15, White)),
            Toy(Box(-30, -46, 9, 92, 4.5), Wood, 3, 0) + Toy("M-18 -42Q2 -52 18 -42T42 -42V2Q22 12 6 2T-18 2Z", Green, 4, 6) +
                At(12, -21, Toy(Star(0, 0, 15, 8, 5, 3), Gold, 2, 0)),
        ];
        // The badge's white disc has radius 62 and the blue one 55, which leaves a white ring of
        // 7. Its shadow lies 3 units lower than the disc. The emblem is drawn at .92 there and at
        // 1.7 when it stands alone.
        for (int i = 0; i < tasks.Length; i++)
        {
            yield return Sprite($"DailyActive/event_icon_{i + 1}", 180, 180, At(0, 0, tasks[i], 1.7));
            yield return Sprite($"DailyActive/event_icon_{i + 1}_01", 132, 132, Fill(Disc(0, 2, 62), Ink, .25) + Fill(Disc(0, -1, 62), "#FFFFFF") +
                Fill(Disc(0, -1, 55), "fade(#8FD8F7 #2F9BF0)") + At(0, -1, tasks[i], .92));
        }

        // At 1.12 a canvas of 96 shows about 86 units, so wider bodies must be scaled down inside
        // Targets.
        foreach (var (name, body) in Targets())
            yield return Sprite("GuideBrick/" + name, 96, 96, At(0, 0, body, 1.12));
    }

    static Picture Sprite(string address, double width, double height, string body) => new(Sprites + address, width, height, body);

    /// <summary>A good drawn for 100 units, at the size that the interface expects.</summary>
    static Picture Prop(string name, double size, string body) => Sprite("Prop/" + name, size, size, At(0, 0, body, size / 110));

    /// <summary>What a level asks to clear, as small as a coin in the battle's upper bar.</summary>
    static IEnumerable<(string, string)> Targets()
    {
        // Yields the bare body without its canvas size, so the caller must know how large the
        // brick was drawn. That is why the truck, the train and the cake are halved while most
        // others go in as they are.
        string Cell(string name) => BodyOf("Art/Bricks/" + name);
        yield return ("icon_all", At(-18, 18, Bricks.Block(Blue), .46) + At(18, 18, Bricks.Block(Green), .46) + At(-18, -18, Bricks.Block(Red), .46) +
            At(18, -18, Bricks.Block(Yellow), .46));
        yield return ("show_switch_on", Cell("switch_on"));
        yield return ("show_shadow_visible", Cell("ghost"));
        yield return ("show_campass_e", Cell("compass_east"));
        yield return ("show_box", Cell("wood_1"));
        yield return ("show_lock_box", Cell("lock_box_1"));
        yield return ("show_bubble01", Cell("bubble"));
        // The order is the depth: the animal has to come after the back and before the bars.
        yield return ("show_cage", Cell("cage_back") + Cell("cage_animal") + Cell("cage_bars") + Cell("cage_top"));
        yield return ("show_miniral01", Cell("coke"));
        // The slices come first so that the toaster covers their lower ends.
        yield return ("show_toast03", At(-12, -20, Cell("toast_slice"), .8, -6) + At(12, -20, Cell("toast_slice"), .8, 6) + At(0, 4, Cell("toaster"), .95));
        // The pieces are numbered 0 to 7 and lie on the plate, so the plate has to come first.
        yield return ("show_pizza01", At(0, 0, Cell("cake_plate") + string.Concat(Enumerable.Range(0, 8).Select(i => Cell($"cake_piece_{i}"))), .5));
        yield return ("show_balloon", Cell("balloon"));
        yield return ("show_chocolate", Cell("chocolate"));
        yield return ("show_blackcandy", Cell("ninja"));
        yield return ("show_watermelon_cut", Cell("watermelon_piece"));
        yield return ("show_fox", Cell("fox"));
        yield return ("show_moai", Cell("stone_statue_1"));
        // The stick is one line drawn twice, 8 wide in dark and 4 wide in light, which leaves an
        // edge of 2 on each side. The two fruits then cover its middle.
        yield return ("show_sugarcoated", Line("M0 -37V37", Wood.Dark, 8) + Line("M0 -37V37", Wood.Light, 4) + At(0, -20, Cell("candy_haw"), .48) +
            At(0, 11, Cell("candy_haw"), .48));
        yield return ("show_lego_blue", Cell("lego_blue"));
        yield return ("show_bottle", Bottle(Orange));
        yield return ("show_truck02", At(0, 0, Cell("truck_2x1"), .5));
        yield return ("show_virus", Cell("virus"));
        yield return ("show_bottle_mixed_juice", Bottle(Pink));
        yield return ("show_train", At(0, 0, Cell("train_head"), .5));
        yield return ("show_cure", Cell("cure"));
        yield return ("show_chicken", Cell("chicken"));
        yield return ("show_sunflower", Cell("sunflower"));
    }

    /// <summary>
    /// Runs once, on the first BodyOf. ToDictionary throws if two galleries use the same path.
    /// Props itself must stay out of this list: its All enumerates Targets, which would ask for
    /// Parts.Value while that value is still being made, and Lazy answers this with an exception.
    /// </summary>
    static readonly Lazy<Dictionary<string, string>> Parts = new(() =>
        ((IEnumerable<Picture>)[.. Devices.All(), .. Foods.All(), .. Juices.All(), .. Crates.All(), .. Creatures.All(), .. Dwellers.All(), .. Vehicles.All()]).ToDictionary(picture => picture.Path, picture => picture.Body));

    /// <summary>
    /// A path that none of the seven galleries draws throws KeyNotFoundException, so a misspelt
    /// name stops the run instead of leaving an icon blank.
    /// </summary>
    static string BodyOf(string path) => Parts.Value[path];

    /// <summary>
    /// The glass outline is used three times: as pale filling, as clip for the juice and as the
    /// line on top. The juice is drawn from -30 to 30, wider than the glass at 22, so the clip
    /// alone shapes its sides; its upper edge is a wave around y = 6.
    /// </summary>
    static string Bottle(Tone juice)
    {
        string glass = Soft(8, (-10, -26), (10, -26), (10, -14), (22, 0), (22, 36), (-22, 36), (-22, 0), (-10, -14));
        return Toy(Box(-12, -37, 24, 13, 4), juice, 2.5, 0) + Fill(glass, "#E9FBFF") +
            Inside(glass, Fill("M-30 6Q-12 0 0 6T30 6V40H-30Z", $"fade({juice.Light} {juice.Main})")) + Line(glass, Blue.Dark, 4) +
            Fill(Box(-16, 2, 4.5, 26, 2), "#FFFFFF", .8);
    }

    /// <summary>
    /// Drawn upright and then turned by 35 degrees as a whole. The silver caps come after the red
    /// head because they overlap its ends.
    /// </summary>
    static string Hammer =>
        At(-6, 1, Toy(Box(-7, -12, 14, 60, 7), Wood, 4, 0) + Toy(Box(-34, -42, 68, 36, 10), Red, 4, 7) +
        Toy(Box(-42, -46, 16, 44, 7) + Box(26, -46, 16, 44, 7), Silver, 4, 6) + Shine(-6, -34, 14, 3.5, 0, .6), .88, 35);

    /// <summary>
    /// Cuff, fist, thumb: each overlaps the one before it, so this order makes the thumb lie in
    /// front.
    /// </summary>
    static string Glove =>
        At(0, 1, Toy(Box(-44, -16, 24, 34, 6), White, 4, 5) + Toy("M-24 -24C-14 -42 20 -44 36 -28C48 -14 46 14 34 26C20 36 -10 34 -24 24Z", Red, 4, 7) +
        Toy("M-16 -20C-8 -36 14 -32 18 -20C20 -8 4 -6 -6 -8Z", Red, 3.5, 0) + Shine(26, -16, 5, 9, -30) + Line("M-36 -8V10", Red.Main, 5));

    /// <summary>
    /// The badge carries a slanted cross, where FiveBalls has an upright plus. It reaches 29 + 18 =
    /// 47 units from the middle, still inside Prop's half width of 55.
    /// </summary>
    static string TwoBalls =>
        At(-17, 12, Icons.Ball(26, White)) + At(18, -8, Icons.Ball(29, White)) +
        At(29, 29, Fill(Disc(0, 0, 18), "#FFFFFF") + Fill(Disc(0, 0, 14.5), Green.Main) + Line("M-5.5 -5.5L5.5 5.5M5.5 -5.500L-5.5 5.5", "#FFFFFF", 5));

    static string FiveBalls =>
        At(-24, -12, Icons.Ball(16, White)) + At(24, -12, Icons.Ball(16, White)) + At(0, -28, Icons.Ball(16, White)) + At(-14, 14, Icons.Ball(16, White)) +
        At(14, 14, Icons.Ball(16, White)) +
        At(32, 32, Fill(Disc(0, 0, 17), "#FFFFFF") + Fill(Disc(0, 0, 13.5), Green.Main) + Line("M0 -6.5V6.5M-6.5 0H6.5", "#FFFFFF", 5));

    /// <summary>
    /// The largest rocket comes last, so it lies in front of the two at its sides.
    /// </summary>
    static string Rockets => At(-20, 10, Devices.Rocket, .78, 22) + At(24, 12, Devices.Rocket, .78, 52) + At(4, -6, Devices.Rocket, 1.12, 36);

    /// <summary>
    /// The dots are a dashed line: each dash is only 0.1 long, and the round caps swell it to a dot
    /// 8 wide, one every 13.1 units. With other caps the dots would shrink to slivers. The blue
    /// line below is 13 wide and shows 2.5 on each side.
    /// </summary>
    static string Aim =>
        Line("M-40 38L2 -26 36 14", Blue.Dark, 13) +
        $"<path d=\"M-40 38L2 -26 36 14\" fill=\"none\" stroke=\"#FFFFFF\" stroke-width=\"8\" stroke-linecap=\"round\" stroke-dasharray=\"0.1 13\"/>" +
        Toy(Box(-32, -46, 68, 13, 5), Purple, 3.5, 3) + At(-36, 34, Icons.Ball(12, White)) + At(36, 22, Toy(Soft(3, (-15, 2), (15, 2), (0, 20)), Gold, 3, 0));

    static string HeartUp =>
        Icons.HeartIcon + At(24, 22, Fill(Disc(0, 0, 22), "#FFFFFF") + Fill(Disc(0, 0, 18), Green.Main) +
        Fill(Soft(3, (0, -12), (11, 0), (5, 0), (5, 11), (-5, 11), (-5, 0), (-11, 0)), "#FFFFFF"));

    /// <summary>
    /// The discs go from large to small, as each covers the middle of the one before; what stays
    /// visible are the rings.
    /// </summary>
    static string Target =>
        Toy(Disc(0, 0, 44), Red, 4, 5) + Fill(Disc(0, -2, 32), "#FFFFFF") + Fill(Disc(0, -2, 21), Red.Main) + Fill(Disc(0, -2, 9), "#FFFFFF");

    /// <summary>A ball on fire; each tier burns higher.</summary>
    static string Streak(int tier)
    {
        // Used twice: at full size in the tier's colour, and at .7 and 12 units lower as the
        // bright core.
        string flame = "M0 -62C14 -40 44 -30 44 6C44 38 24 54 0 54S-44 38 -44 6C-44 -12 -34 -22 -26 -36C-18 -26 -16 -20 -12 -14C-4 -28 -2 -44 0 -62Z";
        // Tier 0 is orange and 1 is red; any other value falls to purple, which All uses for tier
        // 2.
        Tone fire = tier switch { 0 => Orange, 1 => Red, _ => Purple };
        // The scale goes .86, .92, .98. At .98 the flame reaches about 57 units up and down,
        // within the 66 that the canvas has, so a further step needs a larger canvas.
        return At(0, 4, Toy(flame, fire, 4, 0) + At(0, 12, Fill(flame, "fade(#FFF6C9 #FFC933)"), .7) + At(0, 18, Icons.Ball(23, White)), .86 + tier * .06);
    }

    static string Coins(int count)
    {
        (double, double)[] places = [(-2, -44), (-28, -40), (26, -40), (0, -60)];
        string coins = "";
        // Inclusive, so count = 0 still draws one diamond. With four places, a count above 3 would
        // run past the array. The fourth lies highest and is painted over the others.
        for (int i = 0; i <= count; i++)
            coins += At(places[i].Item1, places[i].Item2, Icons.Diamond, .3);
        return coins;
    }

    // Case and lid have the same size, so both lie at one place and the lid opens by itself.
    static string Case(Tone tone, Tone ribbon) =>
        Fill(Oval(0, 82, 72, 10), Ink, .25) + Hollow(tone, 64) + Toy(Box(-64, -12, 128, 92, 14), tone, 5, 9) + Toy(Box(-15, -12, 30, 92), ribbon, 0, 0) +
        Fill(Box(-64, -12, 128, 16), tone.Dark, .35) + Fill(Box(-54, 10, 8, 50, 4), "#FFFFFF", .35);

    /// <summary>The inside and its far wall, which the lid covers.</summary>
    static string Hollow(Tone tone, double half) =>
        Toy(Box(-half, -38, half * 2, 50, 13), tone, 5, 0) + Fill(Box(8 - half, -30, half * 2 - 16, 40, 8), $"fade({Ink} {tone.Dark})");

    /// <summary>
    /// The bow comes first, so the lid's edge covers the lower part of its loops and the knot
    /// closes the middle. The lid is 76 wide to each side against 64 for the case, and its lower
    /// edge at -6 overlaps the case's front, which starts at -12. Keep these numbers in step with
    /// Case, or a slit shows when the box is shut.
    /// </summary>
    static string Lid(Tone tone, Tone ribbon) =>
        Toy("M0 -46C-18 -92 -62 -86 -54 -58Q-46 -42 0 -46C18 -92 62 -86 54 -58Q46 -42 0 -46Z", ribbon, 5, 5) +
        Fill("M-12 -50C-22 -68 -42 -72 -42 -60Q-38 -52 -12 -50ZM12 -50C22 -68 42 -72 42 -60Q38 -52 12 -50Z", ribbon.Dark, .45) +
        Toy(Box(-76, -46, 152, 40, 13), tone, 5, 8) + Toy(Box(-17, -46, 34, 40), ribbon, 0, 8) + Toy(Box(-13, -58, 26, 20, 8), ribbon, 4, 0) +
        Fill(Box(-66, -40, 42, 7, 3.5), "#FFFFFF", .55);

    /// <summary>
    /// The straps run from 32 to 48 on both sides, as they do on ChestLid; move them in both places
    /// or they break at the seam.
    /// </summary>
    static string ChestCase =>
        Fill(Oval(0, 82, 72, 10), Ink, .25) + Hollow(Gold, 66) + Toy(Box(-66, -6, 132, 86, 14), Gold, 5, 9) + Fill(Box(-48, -6, 16, 78) + Box(32, -6, 16, 78), Red.Main) +
        Fill(Box(-66, -6, 132, 14), Gold.Dark, .45) + Fill(Box(-60, 16, 7, 40, 3), "#FFFFFF", .45);

    /// <summary>
    /// The lid ends at y = 0, 6 below the upper edge of the case, and sticks out 6 on each side.
    /// The lock hangs down to y = 18, so it lies over the front of the closed chest and rises with
    /// the lid.
    /// </summary>
    static string ChestLid =>
        Toy("M-72 0V-22Q-72 -70 -28 -70H28Q72 -70 72 -22V0Z", Gold, 5, 8) + Fill("M-48 -8V-62L-32 -69V-8ZM48 -8V-62L32 -69V-8Z", Red.Main) +
        Toy(Box(-17, -20, 34, 38, 9), Silver, 4, 4) + Fill(Disc(0, -6, 5) + Box(-2.5, -6, 5, 13, 2), Ink) + Shine(-54, -42, 6, 12, 20);
}
