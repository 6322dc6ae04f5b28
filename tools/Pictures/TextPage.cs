/*
 * Builds one page that shows text keys in plates, cards and buttons of fixed sizes, so that a text
 * too long for its place can be seen. Build puts the parts together under a canvas of the UI
 * camera and returns it without giving it a parent, so UIManager must exist before the call and
 * the caller places the page. Card and Long hold the measures that several parts share.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley.Pictures;

/// <summary>A page of the game's texts in the places where they usually stand, the long ones among them.</summary>
static class TextPage
{
    /// <summary>
    /// The offsets follow from the heights. Cards are 210 high and 222 apart, which leaves 12
    /// between them. The lower plate ends at 260 + 230 = 490, 10 below the next at 500. Buttons 470
    /// wide with their middles 500 apart leave 30. A changed height means moving the neighbours
    /// too.
    /// </summary>
    internal static Node Build()
    {
        var page = new RectNode("Texts", new Canvas { SortingLayer = "UINormal", Camera = UIManager.Ins.UICamera });
        return page.With(
            Plate("Scenes/scene1_sky", 1080, 1920).Filling(),
            Plate("Ui/title_blue", 900, 170).With(Words("event_title_one-shot-challenge", 76, 720, Tone.Blue.Letters, upper: true).At(Align.Center, 0, 8)).At(Align.Upper, 0, -40),
            Card("item_hammer_name", "item_hammer_description", "Prop/item_icon_hammer").At(Align.Upper, 0, -230),
            Card("item_move-up-card_name", "item_move-up-card_description", "Prop/item_icon_resurrection").At(Align.Upper, 0, -452),
            Card("item_ball-number-5_name", "item_ball-number-5_limited_description", "Prop/item_icon_add_5_ball").At(Align.Upper, 0, -674),
            Card("popup_win_streak_title", "popup_win_streak_info", "GuideBrick/icon_all").At(Align.Upper, 0, -896),
            Plate("Ui/panel_white", 960, 270).With(Long("tutorial_brick_snowstorm", 46, 860, 240).At(Align.Center, 0, 4)).At(Align.Lower, 0, 500),
            Plate("Ui/panel_white", 960, 230).With(Long("event_one-shot_text_rule", 38, 860, 200).At(Align.Center, 0, 4)).At(Align.Lower, 0, 260),
            WideButton(Tone.Green, "item_life-cap-plus-1_name", 470).At(Align.Lower, -250, 90),
            WideButton(Tone.Blue, "ui_shop_purchase_successful", 470).At(Align.Lower, 250, 90));
    }

    /// <summary>
    /// The picture takes 30 to 180 from the left. The texts are 720 wide and end 30 before the
    /// right edge, so they begin at 960 - 30 - 720 = 210 and stay 30 clear of it.
    /// </summary>
    static RectNode Card(string name, string text, string picture) =>
        Frame(960, 210, Plate("Ui/panel_light", 960, 210),
            new Image(Assets.Get<Sprite>($"Assets/Prefabs/Sprites/{picture}.png")) { KeepsAspect = true }.Framed(150, 150).At(Align.Left, 30),
            Words(name, 50, 720, Tone.InkLetters).At(Align.UpperRight, -30, -8),
            Long(text, 38, 720, 106).At(Align.LowerRight, -30, 16));

    /// <summary>
    /// Bounds the height as well as the width, where Words alone is given only a width.
    /// </summary>
    static Label Long(string key, float size, float width, float height) => Words(key, size, width).Dark().Sized(width, height);
}
