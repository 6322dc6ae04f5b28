/*
 * Shows and sells the content of the piggy bank. Product picks the purchase for the bank's level,
 * and Show derives everything else from that level, the saved diamonds and the three marks of the
 * level: the pig, the ticks, the bar, the seal and the text. The nodes it writes to are made by
 * Build, and PackBox provides the rest of the box.
 */
namespace BrickVolley;

/// <summary>Sells what the piggy bank holds, and shows how far it is from full.</summary>
[Box(UIKey.UI_PigBankA, address)]
public sealed partial class PigBankPanelA : PackBox
{
    const string address = "Assets/Prefabs/UI/PigBank/PigBankPanelA.prefab";

    /// <summary>For one dollar in the shop.</summary>
    const float diamondsOfDollar = 500;

    /// <summary>Where the amount hangs over each pig.</summary>
    static readonly Vector2[] markerPlaces = [new(-50, 272), new(-7, 378), new(-7, 378), new(-33, 355)];

    public Label txt_info = null!;
    public Label txt_discount = null!;
    public Label txt_grayCost = null!;
    public Label txt_diamond = null!;
    public Label txt_diamond2 = null!;
    public Label txt_maxDiamond = null!;
    public Label txt_curDiamond = null!;
    public Node Marker = null!;
    public Node Savings = null!;
    public Node[] obj_pigs = [];
    public Slider sld_diamond = null!;

    /// <summary>In place of the price while there is nothing to sell.</summary>
    public Node obj_UnBuy = null!;

    public Node[] diamondOk = [];
    public Node tran_ballParent = null!;

    /// <summary>
    /// Null when no row has the bank's level as its subType.
    /// </summary>
    protected override PurchaseVO? Product =>
        DataHelper.GetPurchaseVOsByType(IapProductType.PigBank).Find(static row => row.subType == Player.PigBankLv);

    protected override string PopType => G_shop_pop_type._pig_bank;

    protected override OZKEvent.EventType Closed => OZKEvent.EventType.UI_ClosePigBankPanel;

    protected override void Show(PurchaseVO product)
    {
        var (level, saved) = (Player.PigBankLv, Player.PigBankDiamond);
        // Each level has three numbers in a row: level 1 takes those at 0 to 2, level 2 those at 3
        // to 5.
        if (ConstantConfig.PIGBANK_COIN_ZONE.Slice((level - 1) * 3, 3) is not [var start, var middle, var full])
            return;
        txt_grayCost.Text = product.priceLocale;
        txt_curDiamond.Text = saved.ToString();
        Marker.Active = Savings.Active = saved > 0;
        // There are four places, so the level must lie between 1 and 4.
        Marker.LocalPosition = markerPlaces[level - 1];
        for (var pig = 0; pig < obj_pigs.Length; pig++)
            obj_pigs[pig].Active = pig == level - 1;
        foreach (var (text, tick, mark) in new[] { (txt_diamond, 0, start), (txt_diamond2, 1, middle), (txt_maxDiamond, 2, full) })
        {
            text.Text = mark.ToString();
            diamondOk[tick].Active = saved >= mark;
        }
        txt_diamond.Node.Parent!.Active = start > 0;
        // Each half of the bar has its own scale. With marks 0, 1000 and 3000, 500 saved gives
        // 0.25 and 2000 gives 0.75. The leading 0.5f makes this a float division; between whole
        // numbers it would be cut to 0.
        sld_diamond.Value = saved > middle ? 0.5f + 0.5f * (saved - middle) / (full - middle) : 0.5f * (saved - start) / (middle - start);
        tran_ballParent.Active = level == 1;
        // At level 1 a ball comes with the purchase, so even an empty bank can be bought.
        btn_buy.Node.Active = saved > 0 || level == 1;
        obj_UnBuy.Active = !btn_buy.Node.Active;
        // Measured by the full bank, not by what is saved now. The cent rounds a price such as
        // 1.99 up to 2: with 3000 diamonds that makes 3000 / 1000, three times the value.
        ShowValue(full / ((product.price + 0.01f) * diamondsOfDollar), saved >= full);
        // Level 1 also mentions the ball, and the ending is spelled with hyphens or underscores to
        // match the key: an empty bank asks for "popup_piggy_bank_no_coins_with_ball".
        txt_info.Text = LanUtil.getValue(Explanation(saved, full) + (level > 1 ? "" : saved > 0 ? "-with-ball" : "_with_ball"));
    }

    void ShowValue(float times, bool isFull)
    {
        // The seal goes when the bank is no better than the shop.
        txt_discount.Node.Parent!.Active = times > 1;
        txt_discount.Text = isFull ? LanUtil.getValue("popup_sale_best-value")
            : LanUtil.getValue("popup_sale_times-value", times.ToString("0.0", LanUtil.Culture));
    }

    static string Explanation(int saved, int full) =>
        saved >= full ? "popup_piggy_bank_text_full" : saved == 0 ? "popup_piggy_bank_no_coins" : "popup_piggy_bank_text_not-full";
}
