/*
 * Supplies the background sprites under the addresses by which screens look them up. Some are
 * pictures of Frames given out again under a new path through Same; others are drawn here, several
 * by Plate, CloseCorner and Rarity from a few colours. Most of those drawn here carry a border, so
 * that their corners keep their shape when the middle is stretched.
 */
namespace BrickVolley.Art;

/// <summary>Backgrounds of boxes, rows and bars that screens change by address.</summary>
static class Plates
{
    public static IEnumerable<Picture> All()
    {
        // The key is the path without its leading "Art/Ui/", which is cut off by length and not
        // checked. Two frames with the same path would make ToDictionary throw, and an unknown
        // name fails in Same.
        var frames = Frames.All().ToDictionary(picture => picture.Path["Art/Ui/".Length..]);
        Picture Same(string frame, string address) => frames[frame] with { Path = "Prefabs/Sprites/" + address };

        yield return Same("box", "Common/main_base");
        yield return Same("box_purple", "Common/hard_bg03");
        // These two are the only pictures here without a border, and their origin is the middle.
        // The bright disc sits higher than the dark one, which leaves a dark lip of 6 units at the
        // bottom.
        yield return CloseCorner("main_base_1", Gold with { Main = "#FFD98F", Dark = "#C98B3C" });
        yield return CloseCorner("hard_bg03_1", Purple);
        yield return Plate("Common/ball_bg_04", "#DDA452", "fade(#FFF1D0 #FADFA8)");
        yield return Plate("Common/hard_bg02", "#B78BEF", "fade(#F1E4FF #DCC4FF)");
        yield return Same("button_yellow", "Common/ordinary_bg02");
        yield return Same("button_purple", "Common/hard_bg04");

        yield return Rarity("common_bg03", Blue);
        yield return Rarity("rare_bg01", Green);
        yield return Rarity("legendary_bg01", Gold);
        yield return Rarity("shop_ball", Purple);
        yield return Same("panel_white", "Shop/common_bg01");

        yield return Same("counter_pill", "MainMenu/resources_bg");
        // The inner box leaves 3 units at the sides and the top but 5 at the bottom, so the edge
        // looks thicker below. The borders leave 20 by 4 units in the middle to stretch.
        yield return new Picture("Prefabs/Sprites/MainMenu/resources_bg_01", 96, 72, Fill(Box(0, 0, 96, 72, 36), "#1D1547") +
            Fill(Box(3, 3, 90, 64, 32), "#362A75")) { Border = (38, 34, 38, 34), FromCorner = true };
        yield return Same("tab_bar", "MainMenu/btn_main_01");
        // The inner shape leaves 6 units at the sides and 8 at the top but none at the bottom,
        // where the tab stays open.
        yield return new Picture("Prefabs/Sprites/MainMenu/btn_main_02", 140, 160, Fill("M0 160V50Q0 0 50 0H90Q140 0 140 50V160Z", "#2B2263") +
            Fill("M6 160V54Q6 8 52 8H88Q134 8 134 54V160Z", "fade(#A79CFF #7C6FE6 40% #6A5DD8)") +
            Line("M14 60Q14 16 54 16H86Q126 16 126 60", "#FFFFFF", 4, .45)) { Border = (56, 60, 56, 20), FromCorner = true };
        yield return new Picture("Prefabs/Sprites/MainMenu/btn_main_hint", 120, 140, Fill(Box(0, 0, 120, 140), "#8A4B00") +
            Fill(Box(0, 10, 120, 130), "fade(#FFE06A #FFB81F 40% #E08F0A)")) { Border = (20, 30, 20, 20), FromCorner = true };

        yield return Same("panel_green", "RaceRank/race_car_bg01");
        yield return Same("panel_white", "RaceRank/race_car_bg03");
    }

    /// <summary>
    /// The face is 7 units shorter than the lip, which shows below it. Its lower curve begins 32 +
    /// 7 = 39 units above the bottom, within the border of 44. The white line fades to nothing at
    /// 45%, so only the upper edge shines.
    /// </summary>
    static Picture Plate(string address, string lip, string face) =>
        new("Prefabs/Sprites/" + address, 96, 100, Fill(Box(0, 0, 96, 100, 32), lip) + Fill(Box(0, 0, 96, 93, 32), face) +
        Line(Box(3, 3, 90, 87, 29), "fade(#FFFFFF #FFFFFF00 45% #FFFFFF00)", 3, .7)) { Border = (38, 38, 38, 44), FromCorner = true };

    /// <summary>The round ear of a box behind its close button.</summary>
    static Picture CloseCorner(string name, Tone tone) =>
        new("Prefabs/Sprites/Common/" + name, 136, 140, Fill(Disc(0, 2, 66), tone.Dark) + Fill(Disc(0, -3, 65), tone.Main) +
        Line(Disc(0, -3, 61), "fade(#FFFFFF #FFFFFF00 45% #FFFFFF00)", 4, .8));

    /// <summary>
    /// The lip is 10 units here, so the curve needs 40 + 10 = 50 units at the bottom and the border
    /// there is 64 instead of 56.
    /// </summary>
    static Picture Rarity(string name, Tone tone) =>
        new("Prefabs/Sprites/Common/" + name, 160, 170, Fill(Box(0, 0, 160, 170, 40), tone.Dark) + Fill(Box(0, 0, 160, 160, 40), $"fade({tone.Light} {tone.Main})") +
        Fill(Box(13, 13, 134, 134, 30), "#FFFFFF", .3) +
        Line(Box(4, 4, 152, 152, 36), "fade(#FFFFFF #FFFFFF00 45% #FFFFFF00)", 4, .8)) { Border = (56, 56, 56, 64), FromCorner = true };
}
