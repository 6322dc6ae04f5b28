/*
 * Builds the node tree of one reward station and the three animations that move it. Build fills
 * the fields that UpdateItem later sets for each stop, then nests them in a stand on a frame that
 * also carries the animator. The animations reach their nodes by path, so the names given in Build
 * and the paths in Moves must change together.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class LevelRewardItem
{
    /// <summary>
    /// Only the start of a path: the colour's number and the part follow, so colour 4 with "lid"
    /// gives gift04_lid.png in this folder.
    /// </summary>
    const string boxFolder = "Assets/Prefabs/Sprites/GiftBox/gift0";

    /// <summary>From the gift's middle to that of its tag.</summary>
    const float tagSide = 224;

    /// <summary>
    /// Case and lid share one frame size, so the lid lies in register on the case until an
    /// animation moves it.
    /// </summary>
    const float giftWidth = 222, giftHeight = 234;

    /// <summary>How far the button and the rays reach below the station's own step.</summary>
    internal const float Overhang = 240;

    internal static LevelRewardItem Build()
    {
        // The order of the colours is the order along the road. UpdateItem takes place LevelNum /
        // 5 % 6: level 10 gives 2, so colour 2, and level 30 gives 0, so colour 4.
        var item = new LevelRewardItem
        {
            ToCome = Art("Road/stand_next"), Reached = Art("Road/stand_ready"), Done = Art("Road/stand_done"),
            Boxes = [.. new[] { 4, 3, 2, 6, 5, 1 }.Select(static color => (Picture(color, "case"), Picture(color, "lid")))],
            bg = Blank(300, 150), LevelTxt = Text(62, 170),
            Lid = Blank(giftWidth, giftHeight), Case = Blank(giftWidth, giftHeight), RewardItemImg = Blank(92, 92, keepsAspect: true), txt_rewardNum = Text(46, 112),
            RewardCanGet = WideButton(Tone.Green, "ui_win_claim", 320, 118), RewardGetted = Kit.Picture("Ui/icon_badge_check", 104),
            RewardBtn = new Button(), Motion = Moves(),
        };
        var rays = Kit.Picture("Sparks/rays", 700);
        rays.Color = Color.Hex("#FFF9D8");
        rays.Node.Add(new Animator(new Animation("turn", 16).Turn("", Ease.Linear, (0, 0), (16, 360)).Loop()));
        item.Reachfx = rays.Node;
        // The gift is whole; what is in it stands on a tag, which hides neither bow nor number.
        item.Tag = Plate("Ui/counter_pill", 196, 78);
        // UpdateItem sets the tag's own X for the side, while the animations move its parent
        // "Prize", so neither overwrites the other.
        item.Gift = new RectNode("Gift", giftWidth, giftHeight).With(
            new RectNode("Prize", 0, 0).With(
                item.Tag.With(item.RewardItemImg.At(Align.Left, -22, 2), item.txt_rewardNum.At(Align.Right, -14, 2)).At(Align.Center, tagSide, -34)),
            item.Case, item.Lid.Named("Lid"));
        item.RewardBtn.Framed(290, 320, new TouchArea()).With(item.Gift.At(Align.Center, 0, 22), item.RewardGetted.Named("Check").At(Align.Center, 0, -42));
        // UpdateItem moves this one node sideways and everything on the station follows. No
        // animation moves it, so its X stays as set.
        item.Stand = new RectNode("Stand", 300, 150).With(
            item.Reachfx.At(Align.Center, 0, 90), item.bg.Named("Plate"), item.LevelTxt.At(Align.Center, 0, -38),
            item.RewardBtn.Named("Goods").At(Align.Center, 0, 100), item.RewardCanGet.At(Align.Center, 0, -142));
        // 75 is half the stand's height of 150, which brings its middle to BendHeight above the
        // foot of the step, with the overhang below that.
        return item.Framed(1080, RoadMap.Step + Overhang, item.Motion).With(item.Stand.At(Align.Lower, 0, Overhang + RoadMap.BendHeight - 75));

        static Sprite Picture(int color, string part) => Assets.Get<Sprite>($"{boxFolder}{color}_{part}.png");
    }

    /// <summary>The lid jumps, the box is gone, and the check pops.</summary>
    static Animator Moves()
    {
        const string gift = "Stand/Goods/Gift", lid = gift + "/Lid", prize = gift + "/Prize", check = "Stand/Goods/Check", plate = "Stand/Plate";
        // "rest" takes no time and puts back what the others change, so a cell whose lid flew off
        // shows a whole gift at its next stop. "open" starts from the largest pose of "wait", gift
        // 1.12 and plate 1.16, and its end calls Opened by name.
        return new(
            new Animation("rest", 0).Zoom(gift, Ease.Linear, (0, 1)).Shift(lid, Ease.Linear, (0, default)).Turn(lid, Ease.Linear, (0, 0))
                .Shift(prize, Ease.Linear, (0, default)).Zoom(prize, Ease.Linear, (0, 1))
                .Zoom(check, Ease.Linear, (0, 1)).Zoom(plate, Ease.Linear, (0, 1)),
            new Animation("wait", 1.4f).Zoom(gift, Ease.InOutSine, (0, 1.06f), (0.7f, 1.12f), (1.4f, 1.06f))
                .Shift(lid, Ease.InOutSine, (0, default), (0.7f, new(0, 20)), (1.4f, default))
                .Turn(lid, Ease.InOutSine, (0, 0), (0.7f, -7), (1.4f, 0))
                .Shift(prize, Ease.InOutSine, (0, default), (0.7f, new(0, 5)), (1.4f, default))
                .Zoom(prize, Ease.Linear, (0, 1)).Zoom(check, Ease.Linear, (0, 1)).Zoom(plate, Ease.Linear, (0, 1.16f)).Loop(),
            new Animation("open", 0.6f).Zoom(gift, Ease.InQuad, (0, 1.12f), (0.1f, 1.2f), (0.38f, 0))
                .Shift(lid, Ease.OutQuad, (0, default), (0.3f, new(50, 190))).Turn(lid, Ease.OutQuad, (0, 0), (0.3f, -70))
                .Zoom(prize, Ease.Linear, (0, 0)).Zoom(check, Ease.OutBack, (0, 0), (0.3f, 0), (0.6f, 1))
                .Zoom(plate, Ease.OutBack, (0, 1.16f), (0.4f, 1)).End(nameof(Opened)));
    }
}
