namespace BrickVolley;

/// <summary>What lies in a pack. Diamonds and revive cards may have texts of their own; other things take the slots in order.</summary>
public sealed class PackContents : Component
{
    public Label? txt_Diamond;
    public Label? txt_Revive;
    public Label[] txt_nums = [];
    public Image[] img_goods = [];

    /// <param name="goods">Pairs of a resource id and a count.</param>
    /// <param name="screen">The one that the pictures are loaded for.</param>
    public void Show(List<int> goods, string screen)
    {
        var slot = 0;
        foreach (var pair in goods.Chunk(2))
        {
            // Removed ads are told by a mark, and a ball has a place of its own.
            if (DataHelper.GetResVO(pair[0]) is not { resType: not (ResType.RemoveAds or ResType.Ball) } resource)
                continue;
            var amount = UIHelper.Instance.GetResShowTextByVO(resource, pair[1]);
            if (LabelOf(resource) is { } label)
                label.Text = amount;
            else if (slot < img_goods.Length)
            {
                txt_nums[slot].Text = amount;
                UIHelper.Instance.SetResImgByVOWithOriSize(img_goods[slot++], resource, screen);
            }
        }
    }

    Label? LabelOf(ResVO resource) => resource.resType switch
    {
        ResType.Coin => txt_Diamond,
        ResType.ReviveCard => txt_Revive,
        _ => null,
    };
}
