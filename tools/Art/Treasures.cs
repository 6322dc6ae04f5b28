/*
 * Composes the shop pictures on a canvas of 240 by 200 around its middle, from gems, icons and a
 * few vessels. Each vessel is a string of shapes painted from back to front: shadow, what lies
 * inside, then the front that hides the lower part of it. All numbers the six diamond packs by
 * their place in an array and then adds four special packs, which reuse the same vessels and
 * icons.
 */
namespace BrickVolley.Art;

/// <summary>What packs are sold with: ever more diamonds in ever richer vessels.</summary>
static class Treasures
{
    /// <summary>
    /// Pouch paints the sack. Of the second tone only its darkest colour is used, for the keyhole.
    /// </summary>
    static readonly Tone Pouch = new("#E0A8FF", "#A45BEE", "#5E2496"), Dark = new("#7A4A20", "#5A3214", "#3A1E0A");

    public static IEnumerable<Picture> All()
    {
        // The order is the naming: Handful becomes diamonds_1 and Hoard diamonds_6. Inserting a
        // pack in between renames all that follow.
        string[] packs = [Handful, Heap, Sack, Crate, Chest(Red, Gold), Hoard];
        for (int i = 0; i < packs.Length; i++)
            yield return Treasure($"diamonds_{i + 1}", packs[i]);
        yield return Treasure("pack_super", At(0, 1, Chest(Purple, Gold)) + Gems((-82, 62, .5, -16), (84, 64, .46, 14), (-54, 74, .4, 8)));
        // The basket's handle is painted first, then cards, gift and gems, then the woven front,
        // so the contents stand between the two.
        yield return Treasure("pack_week", At(0, 2, Basket));
        // Heart and infinity sign are joined before they are placed, so they move, grow and tilt
        // as one.
        yield return Treasure("pack_life", At(-34, 8, Icons.ReviveCard, 1.35, -12) + At(38, 4, Icons.HeartIcon + Icons.Infinity(0, -2), 1.4, 8) + Gems((-4, 56, .6, 0)));
        // The middle card comes last and is larger, so it lies on top of the two beside it.
        yield return Treasure("pack_cards", At(-50, 8, Icons.ReviveCard, 1.25, -16) + At(50, 8, Icons.ReviveCard, 1.25, 14) + At(0, -2, Icons.ReviveCard, 1.5, -5));
    }

    static Picture Treasure(string name, string body) => new("Art/Ui/" + name, 240, 200, body);

    /// <summary>Those behind come first.</summary>
    static string Gems(params (double X, double Y, double Size, double Turn)[] gems) =>
        string.Concat(gems.Select(gem => At(gem.X, gem.Y, Icons.Diamond, gem.Size, gem.Turn)));

    static string Handful => Shadow(0, 62, 84, 12) + Gems((0, -16, 1.15, 0), (-44, 26, .95, -14), (42, 28, .95, 14));

    /// <summary>
    /// The gems run roughly from the top row to the bottom one, so the lower ones overlap those
    /// behind.
    /// </summary>
    static string Heap => Shadow(0, 68, 100, 13) +
        Gems((0, -46, .85, 0), (-38, -12, .9, -16), (38, -12, .9, 16), (-68, 34, .8, -22), (68, 34, .8, 20), (0, 2, 1, 4), (-28, 36, .9, -4), (30, 38, .9, 8));

    /// <summary>
    /// The bag is painted over the gems, then the ruffled collar over the bag's upper edge and the
    /// gold band over the collar's lower one. The last gem comes after the bag because it lies in
    /// front.
    /// </summary>
    static string Sack =>
        Shadow(0, 78, 84, 12) + Gems((-34, -42, .85, -22), (36, -42, .85, 20), (0, -54, 1, 0), (-16, -26, .7, -8), (20, -24, .7, 12)) +
        Toy("M-46 -18H46C56 -2 78 18 76 46C74 70 56 76 0 76S-74 70 -76 46C-78 18 -56 -2 -46 -18Z", Pouch, 5, 9) +
        Toy("M-54 -26Q-40 -14 -27 -24Q-13 -12 0 -23Q13 -12 27 -24Q40 -14 54 -26L46 -4H-46Z", Pouch, 5, 0) + Toy(Box(-48, -9, 96, 14, 7), Gold, 4, 3) +
        At(0, 36, Fill(Disc(0, 0, 25), Pouch.Dark, .35) + At(0, 1, Icons.Diamond, .42)) + Shine(-52, 26, 7, 14, 14, .5) + Gems((78, 62, .5, 18));

    /// <summary>
    /// The top board reaches from -16 to 4 and covers the joint between gems and crate. The rivets
    /// sit in the middle of the steel bands: a band from -72 that is 18 wide has its middle at -63.
    /// </summary>
    static string Crate =>
        Shadow(0, 80, 100, 12) + Gems((-54, -24, .85, -18), (54, -24, .85, 18), (0, -60, .95, 0), (-28, -38, .95, -10), (30, -38, .95, 12), (0, -20, .95, 0)) +
        Toy(Soft(8, (-92, -8), (92, -8), (80, 78), (-80, 78)), Wood, 5, 8) +
        Line("M-86 20H86M-82 48H82", Wood.Dark, 4, .55) + Toy(Box(-72, -10, 18, 84, 5) + Box(54, -10, 18, 84, 5), Steel, 3, 0) + Toy(Box(-98, -16, 196, 20, 8), Wood, 4, 5) +
        Fill(Disc(-63, 6, 3) + Disc(63, 6, 3) + Disc(-63, 62, 3) + Disc(63, 62, 3), "#FFFFFF", .8) + Gems((-92, 68, .5, -14), (94, 70, .46, 16));

    /// <summary>Open, and too small for what lies in it.</summary>
    static string Chest(Tone wood, Tone metal)
    {
        // The lid stands open behind everything but the shadow. Its lining is a smaller outline of
        // the same form, so a changed lid needs the lining and the metal edge changed too.
        string lid = "M-84 -14L-88 -50Q-86 -92 -46 -92H46Q86 -92 88 -50L84 -14Z";
        return Shadow(0, 82, 100, 12) + Toy(lid, wood, 5, 0) + Fill("M-70 -14L-73 -48Q-72 -78 -42 -78H42Q72 -78 73 -48L70 -14Z", "fade(#3A1E56 #7A4A9E)") +
            Line("M-80 -18L-82 -50Q-80 -86 -46 -86H46Q80 -86 82 -50L80 -18", metal.Main, 7) +
            Gems((-48, -30, .8, -18), (48, -30, .8, 18), (-22, -50, .85, -8), (26, -48, .85, 10), (0, -24, 1, 0), (-66, -8, .62, -24), (66, -8, .62, 22)) +
            Toy(Box(-90, -4, 180, 84, 14), wood, 5, 9) + Toy(Box(-66, -4, 20, 80, 4) + Box(46, -4, 20, 80, 4), metal, 3, 0) + Toy(Box(-94, -12, 188, 20, 8), metal, 4, 5) +
            Toy(Box(-19, -6, 38, 42, 11), metal, 4, 5) + Fill(Disc(0, 11, 5.5) + Box(-2.75, 11, 5.5, 14, 2.5), Dark.Dark) + Fill(Box(-82, 18, 8, 38, 4), "#FFFFFF", .4);
    }

    /// <summary>
    /// Shrunk to .92 and raised by 10, the chest still has its lid top at about -95, inside the
    /// canvas edge at -100. The gold piece above it peaks at -94.
    /// </summary>
    static string Hoard =>
        Shadow(0, 84, 108, 12) + At(0, -10, Chest(Purple, Gold), .92) +
        Gems((-86, 22, .6, -20), (86, 22, .6, 18), (-74, 56, .85, -16), (74, 56, .85, 16), (-46, 66, .72, 6), (46, 66, .72, -6), (0, 66, .8, 0)) +
        At(0, -74, Toy(Soft(4, (-26, 20), (-30, -12), (-14, 0), (0, -20), (14, 0), (30, -12), (26, 20)), Gold, 4, 4) + Toy(Disc(0, 8, 5), Red, 2, 0));

    /// <summary>Something of everything.</summary>
    static string Basket =>
        Shadow(0, 80, 96, 12) + Line("M-76 4C-76 -118 76 -118 76 4", Wood.Dark, 19) + Line("M-76 4C-76 -118 76 -118 76 4", Wood.Main, 10) +
        At(-52, -38, Icons.ReviveCard, 1, -16) + At(52, -34, Icons.GiftIcon, .9, 12) + Gems((0, -34, .95, 0), (-22, -14, .75, -12), (24, -12, .75, 14)) +
        Toy(Soft(14, (-92, -2), (92, -2), (72, 78), (-72, 78)), Wood, 5, 9) +
        Line("M-80 24H80M-76 48H76", Wood.Dark, 5, .5) + Line("M-54 0L-46 70M-18 0L-16 70M18 0L16 70M54 0L46 70", Wood.Dark, 5, .5) +
        Toy(Box(-98, -12, 196, 22, 11), Wood, 4, 4) + Toy("M0 18C-12 -2 -42 0 -34 18Q-26 28 0 18C12 -2 42 0 34 18Q26 28 0 18Z", Red, 4, 3) + Toy(Disc(0, 18, 9), Red, 3, 0);
}
