using static BrickVolley.Engine.Frames;

namespace BrickVolley;

/// <summary>Shows one thing that can be won: its icon, a gift box, or a ball chest of its rarity.</summary>
public class OneShotBoxOfGift : Component
{
    const string boxPictures = "Assets/Prefabs/Sprites/GiftBox/";

    /// <summary>Pictures of gifts leave room for a lid that is lifted.</summary>
    const float withAir = 1.16f;

    /// <summary>How high icons are at their own size.</summary>
    const float iconHeight = 130;

    /// <summary>The screen that its pictures are loaded for.</summary>
    public string FromUI = "";

    public Image img_good = null!;
    public Image img_gift_case = null!;
    public Image img_gift_lid = null!;

    /// <summary>Chests, common ones first.</summary>
    public Node[] Boxs = [];

    float size;

    /// <param name="screen">The one that its pictures are loaded for.</param>
    /// <param name="size">As high as every kind of thing appears.</param>
    internal static OneShotBoxOfGift Build(string screen, float size) => new OneShotBoxOfGift().Assemble(screen, size);

    /// <summary>Calls for the player at the trigger "active", until "rest".</summary>
    internal OneShotBoxOfGift Rocking()
    {
        Node.Add(new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)).Turn("", Ease.Linear, (0, 0)),
            new Animation("active", 3)
                .Zoom("", Ease.InOutSine, (0, 1.1f), (0.3f, 1.22f), (0.7f, 1.1f), (3, 1.1f))
                .Turn("", Ease.InOutSine, (0, 0), (0.14f, 8), (0.32f, -8), (0.5f, 6), (0.66f, -3), (0.8f, 0), (3, 0)).Loop()));
        return this;
    }

    private protected OneShotBoxOfGift Assemble(string screen, float size)
    {
        (FromUI, this.size) = (screen, size);
        (img_good, img_gift_case, img_gift_lid) = (Kit.Blank(size, size), Kit.Blank(size, size), Kit.Blank(size, size));
        Boxs = [.. Enumerable.Range(1, 3).Select(BuildChest)];
        return this.Framed(size, size).With(img_good, img_gift_case, img_gift_lid).With(Boxs);
    }

    /// <summary>A gift of the rarity's colour with a ball in front of it.</summary>
    Node BuildChest(int rarity)
    {
        return Frame(size, size, Part("case"), Part("lid"), Kit.Picture("Ui/icon_ball_count", size * 0.45f).At(Align.LowerRight));

        Image Part(string name)
        {
            var part = new Image(Assets.Get<Sprite>($"{boxPictures}gift0{rarity}_{name}.png")) { TakesPointer = false }.Framed(size, size);
            part.FitHeight(size * withAir);
            return part.At(Align.Center);
        }
    }

    /// <summary>Loads the pictures of a reward now, for lists whose cells must show it at once.</summary>
    public static void Prepare(int resource)
    {
        foreach (var picture in DataHelper.GetGiftboxVO(resource) is { } box
            ? [boxPictures + box.body_resource, boxPictures + box.cover_resource]
            : DataHelper.GetResVO(resource) is { icon: not "" } thing ? new[] { ConstValue.UIPropIconPath + thing.icon } : [])
            Assets.Find<Node>(picture + ".prefab");
    }

    public virtual void RefreshUI(ResVO? resource)
    {
        if (resource is null)
            return;
        img_good.IsCulled = true;
        switch (resource.resType)
        {
            case ResType.BallGiftBox:
                if (DataHelper.GetBallGiftboxVO(resource.id) is not { } chest)
                    return;
                ShowBox(false);
                ShowChest(chest.rarity);
                break;
            case ResType.GiftBox:
                ShowChest(0);
                if (DataHelper.GetGiftboxVO(resource.id) is not { } box)
                    return;
                ShowBox(true);
                SpriteHelper.SetImage(img_gift_case, boxPictures + box.body_resource, FromUI, size * withAir);
                SpriteHelper.SetImage(img_gift_lid, boxPictures + box.cover_resource, FromUI, size * withAir);
                break;
            default:
                img_good.IsCulled = false;
                ShowBox(false);
                ShowChest(0);
                UIHelper.Instance.SetResImgByVO(img_good, resource, FromUI, size / iconHeight);
                break;
        }
    }

    private protected void ShowNothing()
    {
        img_good.IsCulled = true;
        ShowBox(false);
        ShowChest(0);
    }

    void ShowBox(bool isThere) => img_gift_case.IsCulled = img_gift_lid.IsCulled = !isThere;

    void ShowChest(int rarity)
    {
        for (var i = 0; i < Boxs.Length; i++)
            Boxs[i].Active = i + 1 == rarity;
    }
}
