/*
 * Draws one reward as one of three looks laid over each other in the same square: an icon, a gift
 * box of case and lid, or a ball chest. Build creates the pictures for all looks at once, and
 * RefreshUI then only switches between them by the reward's resType and loads the art needed.
 * OnRefreshUIEnd runs last, so that a subclass can add to the chosen look. Prepare stands apart
 * from this and loads the same pictures beforehand.
 */
namespace BrickVolley;

/// <summary>Shows one thing that can be won: its icon, a gift box, or a ball chest of its rarity.</summary>
public class OneShotBoxOfGift : Component
{
    /// <summary>
    /// Prepare adds ".prefab" to these paths itself, while SetImage gets them without it.
    /// </summary>
    const string boxPictures = "Assets/Prefabs/Sprites/GiftBox/";

    /// <summary>The screen that its pictures are loaded for.</summary>
    public string FromUI = "";

    public Image img_good = null!;
    public Image img_gift_case = null!;
    public Image img_gift_lid = null!;

    /// <summary>Chests, common ones first.</summary>
    public Node[] Boxs = [];

    /// <param name="screen">The one that its pictures are loaded for.</param>
    internal static OneShotBoxOfGift Build(string screen, float size)
    {
        var gift = new OneShotBoxOfGift
        {
            FromUI = screen,
            img_good = Picture(),
            img_gift_case = Picture(),
            img_gift_lid = Picture(),
            Boxs = [.. Enumerable.Range(1, 3).Select(_ => (Node)Kit.Picture("Ui/icon_gift", size))],
        };
        return gift.Framed(size, size).With(gift.img_good, gift.img_gift_case, gift.img_gift_lid).With(gift.Boxs);

        Image Picture() => Kit.Blank(size, size);
    }

    /// <summary>Loads the pictures of a reward now, for lists whose cells must show it at once.</summary>
    public static void Prepare(int resource)
    {
        // A gift box needs two pictures, any other thing its icon; an unknown id or an empty icon
        // gives an empty list, so nothing is loaded.
        foreach (var picture in DataHelper.GetGiftboxVO(resource) is { } box
            ? [boxPictures + box.body_resource, boxPictures + box.cover_resource]
            : DataHelper.GetResVO(resource) is { icon: not "" } thing ? new[] { ConstValue.UIPropIconPath + thing.icon } : [])
            Assets.Find<Node>(picture + ".prefab");
    }

    protected enum Kind { GiftBox, BallChest, Other }

    public virtual void RefreshUI(ResVO? resource, float scale)
    {
        // Null leaves the last look as it was.
        if (resource is null)
            return;
        // Hidden for every kind first; only the default case brings the icon back.
        img_good.IsCulled = true;
        switch (resource.resType)
        {
            case ResType.BallGiftBox:
                if (DataHelper.GetBallGiftboxVO(resource.id) is not { } chest)
                    return;
                ShowBox(false);
                ShowChest(chest.rarity);
                OnRefreshUIEnd(Kind.BallChest);
                break;
            case ResType.GiftBox:
                ShowChest(0);
                if (DataHelper.GetGiftboxVO(resource.id) is not { } box)
                    return;
                ShowBox(true);
                SpriteHelper.SetImage(img_gift_case, boxPictures + box.body_resource, FromUI, true);
                SpriteHelper.SetImage(img_gift_lid, boxPictures + box.cover_resource, FromUI, true);
                OnRefreshUIEnd(Kind.GiftBox);
                break;
            default:
                img_good.IsCulled = false;
                ShowBox(false);
                ShowChest(0);
                UIHelper.Instance.SetResImgByVO(img_good, resource, FromUI, 1);
                OnRefreshUIEnd(Kind.Other);
                break;
        }
    }

    /// <summary>
    /// Not reached when RefreshUI returns early.
    /// </summary>
    protected virtual void OnRefreshUIEnd(Kind kind) { }

    void ShowBox(bool isThere) => img_gift_case.IsCulled = img_gift_lid.IsCulled = !isThere;

    /// <summary>
    /// Rarity counts from 1: rarity 2 shows Boxs[1] alone, and 0 hides them all.
    /// </summary>
    void ShowChest(int rarity)
    {
        for (var i = 0; i < Boxs.Length; i++)
            Boxs[i].Active = i + 1 == rarity;
    }
}
