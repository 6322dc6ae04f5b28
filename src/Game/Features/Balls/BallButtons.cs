/*
 * Decides which of a ball's action buttons and signs are on view, and carries out the press. Build
 * lays them out as one row, OnCreate wires the clicks, and Show must be called with a ball before
 * a press can act, because it stores the ball that the click handlers read. Each handler goes
 * through Answer, which reports and sounds the press and hands over that ball. Done follows a use
 * or an attempt to buy, but after a press on get only when the screen was really shown.
 */
using System.Diagnostics.CodeAnalysis;
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What the player can do with a ball: use it, buy it, go where it is to be had; or why nothing.</summary>
public sealed class BallButtons : Component
{
    /// <summary>
    /// Null until the first Show; as long as it is, Answer makes the handlers stop.
    /// </summary>
    BallVO? ball;

    public Button btn_use = null!;
    public Button btn_buy = null!;
    public Button btn_get = null!;
    public Node obj_use = null!;
    public Node obj_EventEnd = null!;
    public Label txt_cost = null!;

    /// <summary>Offers balls that are only lent for good.</summary>
    public bool SellsLent;

    /// <summary>Told of a press before it acts, for analytics.</summary>
    public Action<string>? Pressed { get; set; }

    /// <summary>Told when the press is done with the ball: it is used, bought, or the player is sent elsewhere.</summary>
    public Action? Done { get; set; }

    /// <summary>Told before the player is sent to the shop for diamonds.</summary>
    public Action? LacksDiamonds { get; set; }

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    static bool IsPackTaken => Manager.CurSettingInfo.GottedNoviceGift;

    public static BallButtons Build(float width, float height, bool sellsLent = false)
    {
        var size = height * 0.42f;
        var buttons = new BallButtons
        {
            SellsLent = sellsLent, txt_cost = Text(size * 1.1f, width - height - 10, Tone.Green.Letters).Hugging(),
            btn_use = SmallButton(Tone.Blue, Words("ui_ball_use", size, width - 40, Tone.Blue.Letters, upper: true), width, height),
            btn_get = SmallButton(Tone.Green, Words("ui_ball_get", size, width - 40, Tone.Green.Letters, upper: true), width, height),
            obj_use = Sign("Ui/icon_badge_check", "ui_ball_in_use"), obj_EventEnd = Sign("Ui/icon_calendar", "ui_ball_ended"),
        };
        // Made after the others because its row takes in txt_cost, which must exist by then.
        buttons.btn_buy = SmallButton(Tone.Green, Row(8, Picture("Ui/icon_diamond", height * 0.56f), buttons.txt_cost), width, height);
        buttons.obj_EventEnd.GetBelow<Image>(withInactive: true)!.IsGrey = true;
        // Room for two and the gap, such as 2 * 430 + 30 = 890. Show turns on at most one of use,
        // in use and ended, beside at most one of buy and get.
        return buttons.Framed(width * 2 + 30, height, new RowLayout { Spacing = 30, Align = Align.Center })
            .With(buttons.btn_use, buttons.btn_buy, buttons.btn_get, buttons.obj_use, buttons.obj_EventEnd);

        Node Sign(string icon, string words) => Plate("Ui/counter_pill", width, height * 0.84f)
            .With(
            Picture(icon, height * 0.62f).At(Align.Left, 10, 2),
            Words(words, size * 0.86f, width - height * 0.62f - 40).At(Align.Center, height * 0.29f, 2)).Node;
    }

    protected override void OnCreate()
    {
        btn_use.Clicked = OnClickUse;
        btn_buy.Clicked = OnClickBuy;
        btn_get.Clicked = OnClickGet;
    }

    public void Show(BallVO of)
    {
        ball = of;
        var mine = PlayerInfoHelper.Instance.FindMyBall(of.id);
        var isLent = mine is { time: > 0 };
        // A ball that is not owned is on offer, a lent one only with SellsLent, and one owned for
        // good not at all.
        var isOffered = mine is null || SellsLent && isLent;
        var isOver = mine is null && !BallSource.IsOpen(of);
        obj_use.Active = mine is not null && Player.CurBall.ballType == of.Type;
        obj_EventEnd.Active = isOver;
        // A lent ball can't be put to use once its time is reached, even if it is still found
        // among the player's balls.
        btn_use.Node.Active = mine is not null && !obj_use.Active && (!isLent || GameHelper.GetCurTimestamp() < mine.time);
        // A ball without a screen is sold right here. The novice box's ball is too, but only while
        // it is lent and the pack has been taken.
        btn_buy.Node.Active = isOffered && (of.UIName == "" || of.UIName == UIKey.UI_NoviceBox && isLent && IsPackTaken);
        // A ball not owned keeps this button even below the needed level, and OnClickGet then
        // names the level. For a lent ball the level and IsValidBall must already allow it.
        btn_get.Node.Active = isOffered && of.UIName != "" && !isOver && !btn_buy.Node.Active
            && (mine is null || Player.CurrentLevelNum >= LevelOf(of) && DataHelper.IsValidBall(of));
        txt_cost.Text = of.sale.ToString();
    }

    /// <summary>From which level on the screen opens that sells the ball.</summary>
    static int LevelOf(BallVO ball) => ball.UIName switch
    {
        UIKey.UI_PigBankA => GameSetting.mPigBankUnLockLV,
        UIKey.UI_NoviceBox => GameSetting.mNoviceUnlockLevel + 1,
        _ => 0,
    };

    void OnClickUse()
    {
        if (!Answer(G_ball_skin_g_act._click_use, out var it))
            return;
        PlayerInfoHelper.Instance.UseBall(it.id);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshBallBag);
        Done?.Invoke();
    }

    void OnClickBuy()
    {
        if (!Answer(G_ball_skin_g_act._click_buy, out var it))
            return;
        if (Manager.Pay(it.sale, G_coin_use_g_use_type._buy_ball))
            PlayerInfoHelper.Instance.Reward([it.id, 1], G_get_scene._in_game_purchase, RewardUIType.Purchase);
        else
        {
            LacksDiamonds?.Invoke();
            // Set before Show, so that the shop's control already knows the wanted section when
            // the shop opens.
            UIManager.Ins.Control<ShopControl>(UIKey.UI_Shop).ToDiamond = true;
            UIManager.Ins.Show(UIKey.UI_Shop);
        }
        Done?.Invoke();
    }

    void OnClickGet()
    {
        if (!Answer(G_ball_skin_g_act._click_get, out var it))
            return;
        // Leaves without Done, so an owner that closes on Done stays open and the tip can be read.
        if (Player.CurrentLevelNum < LevelOf(it))
        {
            UIManager.Ins.ShowUpTip(Node, LanUtil.getValue("special_ball_unlock", LevelOf(it).ToString()), new(0, RectNode.Height));
            return;
        }
        if (it.UIName == UIKey.UI_Shop)
            UIManager.Ins.Control<ShopControl>(UIKey.UI_Shop).ToSpecialTitle = true;
        if (UIManager.Ins.GetUIControl(it.UIName) is PackControl pack)
            pack.SetAnalyticData(G_from._ball_skin, G_pop_type._click_show);
        // Who comes for the piggy bank before it was handed over gets it now.
        if (UIManager.Ins.Show(it.UIName == UIKey.UI_PigBankA && Player.PigBankLv <= 0 ? UIKey.UI_PigBankOpen : it.UIName))
            Done?.Invoke();
    }

    /// <summary>
    /// Reports and sounds the press even when there is no ball; false then tells the handler to
    /// stop.
    /// </summary>
    bool Answer(string act, [NotNullWhen(true)] out BallVO? pressed)
    {
        Pressed?.Invoke(act);
        GameSoundManager.instance.playSound("button");
        pressed = ball;
        return pressed is not null;
    }
}
