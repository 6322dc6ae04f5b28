/*
 * Shows three daily goods with a countdown to midnight. Build makes the cards and the clock label,
 * Refresh puts today's goods into the cards in order, and OnEnable starts a repeated tick. The
 * tick rewrites the countdown and, once midnight has passed, has the login checked and takes the
 * next midnight.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Three goods that change at midnight.</summary>
public sealed class DailyShopItemGroup : ShopPart
{
    double tomEarlyMorning;

    public DailyShopItem[] items = [];
    public Label txt_tick = null!;

    public override int Order => 80;

    public override string Key => "DailyShopParent";

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.UI_RefreshDailyShop, _ => Refresh())];

    protected internal override RectNode Build()
    {
        items =
        [
            DailyShopItem.Build("Ui/card_purple", Tone.Purple.Letters),
            DailyShopItem.Build("Ui/panel_blue", Tone.Blue.Letters),
            DailyShopItem.Build("Ui/card_gold", ShopLook.OnGold),
        ];
        var goods = new RectNode("Goods", 920, 418, new RowLayout { Spacing = 14, Align = Align.Center }).With([.. items.Select(static item => item.Node)]);
        var title = Words("ui_shop_today_only", 66, 380, Tone.Red.Letters, upper: true);
        txt_tick = Text(50, 190);
        return Frame(Width, 612,
            Plate("Shop/shop_tray", Width, 572).With(goods.At(Align.Lower, 0, 34)).At(Align.Lower),
            Plate("Ui/title_red", 590, 156).With(title.At(Align.Center, 0, 10)).At(Align.UpperLeft, 62),
            Plate("Ui/counter_pill", 270, 80).With(Picture("Ui/icon_clock", 88).At(Align.Left, -12, 4), txt_tick.At(Align.Center, 30, 1))
                .At(Align.UpperRight, -44, -58));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Must come before the ticking starts: the field begins at 0, which the current time has
        // long passed, so a tick would take it for a new day.
        tomEarlyMorning = GameHelper.GetTomEarlyMorningTimeStamp();
        CallEvery(nameof(refreshTick), 0, 1);
    }

    public override void Refresh()
    {
        // Boosters, lives and cards are for levels.
        foreach (var (item, good) in items.Zip(DailyShopDataMgr.Today))
        {
            item.SetItemData(good);
            // The &= can only hide a card, never bring one back. With no next level a card stays
            // only for coins or a ball; a null good is hidden then, and && stops before its resId
            // is read.
            item.Node.Active &= NextLevel.Exists || good is not null && DataHelper.GetResVO(good.resId[0]) is { resType: ResType.Coin or ResType.Ball };
        }
    }

    void refreshTick()
    {
        if (GameHelper.GetCurTimestamp() >= tomEarlyMorning)
        {
            DataCenter.Ins.CheckFirstLogin();
            // Without a new stamp the login check would run again at each tick and the countdown
            // would fall below zero.
            tomEarlyMorning = GameHelper.GetTomEarlyMorningTimeStamp();
        }
        txt_tick.Text = GameHelper.FormatTimeHMS(tomEarlyMorning - GameHelper.GetCurTimestamp());
    }
}
