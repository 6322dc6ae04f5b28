using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What offers are made of, in the shop and in the boxes that sell.</summary>
static class ShopLook
{
    /// <summary>White letters on golden cards.</summary>
    internal static readonly TextStyle OnGold = new("white_gold") { OutlineColor = Color.Hex("#8A5222"), OutlineWidth = 0.11f, Lip = 0.04f };

    internal static Button Price(Node price, float width = 290, float height = 120) => SmallButton(Tone.Green, price, width, height);

    /// <summary>So many slots for goods, side by side.</summary>
    internal static RectNode Slots(PackContents contents, int count, float size) => Row(4, Goods(contents, count, size));

    /// <summary>The same, each to be placed by itself.</summary>
    internal static Node[] Goods(PackContents contents, int count, float size, TextStyle? letters = null)
    {
        contents.img_goods = [.. Enumerable.Range(0, count).Select(_ => Blank(size, size, keepsAspect: true))];
        contents.txt_nums = [.. Enumerable.Range(0, count).Select(_ => Text(Math.Max(42, size * 0.34f), size + 4, letters))];
        return [.. contents.img_goods.Select((image, slot) => Good(image, contents.txt_nums[slot]))];
    }

    /// <summary>An amount over the lower edge of its icon.</summary>
    internal static Node Good(Image icon, Label amount) => Frame(
        Math.Max(icon.RectNode.Width, amount.RectNode.Width), icon.RectNode.Height + 36, icon.At(Align.Upper), amount.At(Align.Lower));

    /// <summary>Breathes in a soft light, with sparks on it.</summary>
    internal static Node Shining(string picture, float height)
    {
        var image = Picture(picture, height);
        image.Node.Add(new Animator(new Animation("breathe", 2.4f).Zoom("", Ease.InOutSine, (0, 1), (1.2f, 1.035f), (2.4f, 1)).Loop()));
        return Frame(image.RectNode.Width, height, Glow(height * 1.25f), image, Sparks(height * 0.9f, height * 0.6f).At(Align.Center, 0, height * 0.15f));
    }

    internal static Image Glow(float size, float strength = 0.85f) =>
        new Image(Art("Sparks/glow")) { TakesPointer = false, Color = Color.White.WithAlpha(strength) }.Framed(size, size);

    internal static Particles Sparks(float width, float height) => new Particles
    {
        Sprites = [Art("Sparks/sparkle")], Rate = 3, IsLooping = true, Field = new(width, height), Speed = 0, Size = (26, 60), Sizes = [0, 1, 0],
        Life = (0.6f, 1), Spin = (-60, 60), Colors = [Color.White],
    }.Framed(0, 0);

    /// <summary>A round seal that tells how much one saves.</summary>
    internal static RectNode Seal(Tone tone, Label words, float size)
    {
        words.Sized(size * 0.72f, size * 0.6f);
        return Picture("Events/burst_" + tone.Name, size).With(words.At(Align.Center)).RectNode.Turned(8);
    }

    /// <summary>Stands above a group of offers.</summary>
    internal static RectNode Heading(string key, params ReadOnlySpan<Node> more) =>
        Frame(ShopPart.Width, 110,
            Row(16, [Line(), Star(), Words(key, 76, 600, Tone.Blue.Letters, upper: true).Hugging(), .. more, Star(), Line()]).At(Align.Center));

    static Node Line() => new PlainFill(Color.White.WithAlpha(0.75f)) { TakesPointer = false }.Framed(76, 7);

    static Node Star() => Picture("Ui/icon_star", 34);

    /// <summary>The picture of a thing, as large as its place. A ball comes with what belongs to it.</summary>
    internal static void ShowThing(Image place, int id, string screen)
    {
        while (place.Node.ChildCount > 0)
            place.Node[0].DestroyNow();
        var ball = DataHelper.GetBallVO(id);
        place.IsCulled = ball is not null;
        if (ball is not null)
            BallFigure.Center(Assets.Get<Node>(BallLook.Model(ball)), place.Node, place.RectNode.Height);
        else if (DataHelper.GetResVO(id) is { icon.Length: > 0 } resource)
            UIHelper.Instance.SetResImgByVOWithOriSize(place, resource, screen);
        else
            place.Sprite = Art(id == ResId.SeasonPass ? "SeasonPass/gold_pass" : "Ui/icon_gift");
    }

    static RectNode Turned(this RectNode node, float angle)
    {
        node.LocalAngle = angle;
        return node;
    }
}
