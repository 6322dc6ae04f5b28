/*
 * Opens the gift box panel for a given gift and number of missing steps, and checks what it shows
 * and pays. Each test goes through Look, which fills the control first and shows the panel
 * afterwards. Zero steps means the gift is earned and can be claimed; above zero the panel only
 * informs.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class GiftBoxTests : HomeTest
{
    GiftBoxPanel Look(int gift, int steps, string? over = null)
    {
        if (over is not null)
        {
            // Only its name counts here.
            Assets.AddTemplates(typeof(GiftBoxTests).Assembly);
            // A popup registered under the wanted key is enough, because the text depends on which
            // box is open below.
            UIManager.Ins.Add(new UIData(over, "Test/Panel.prefab", UIType.Popup, false, false));
            UIManager.Ins.Show(over);
            Host.Step();
        }
        UIManager.Ins.Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(DataHelper.GetResVO(gift)!, steps, true);
        return Show<GiftBoxPanel>(UIKey.UI_GiftBox);
    }

    [Fact]
    public void AnEarnedGiftIsGivenOnce()
    {
        Player.Diamond = 0;
        var claimed = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_ClaimGiftBox, _ => claimed++);
        var box = Look(ResId.GiftBox(6), 0);
        Assert.False(box.btn_Close.Node.Active);
        Host.Run(1.5f);

        // Three taps must still give one claim event and 100 diamonds.
        for (var tap = 0; tap < 3; tap++)
            Click(box.btn_Claim);

        Assert.Equal((100, 1), (Player.Diamond, claimed));
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_Reward));
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
    }

    [Theory]
    [InlineData(3, null, "event_progress_reward_popup_text")]
    [InlineData(1, UIKey.UI_MedalRank, "race_medal_popup_win_1_more")]
    [InlineData(3, UIKey.UI_MedalRank, "race_medal_popup_win_serveral")]
    public void AGiftToComeSaysWhatIsMissing(int steps, string? over, string text)
    {
        var box = Look(ResId.GiftBox(15), steps, over);

        // One missing step has its own wording over the medal box, hence the cases with 1 and 3.
        Assert.Equal(LanUtil.getValue(text, steps), box.txt_canGetInfo.Text);
        Assert.False(box.btn_Claim.Node.Active);
        Assert.Equal(5, box.Goods.Count(static item => item.IsActive));
        Click(box.btn_Close);
        Host.Run(0.5f);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
    }

    [Theory]
    [InlineData(ResId.RareBallChest, 5)]
    [InlineData(ResId.LegendaryBallChest, 4)]
    public void AllBallsOfAChestComeBy(int chest, int places)
    {
        var box = Look(chest, 2);
        var seen = new HashSet<BallVO>();
        // The places change their balls with time, so 24 looks, half a second apart, are gathered
        // into a set.
        for (var time = 0f; time < 12; time += 0.5f)
        {
            Host.Run(0.5f);
            seen.UnionWith(box.items.Where(static item => item.IsActive).Select(static item => item.Shown).OfType<BallVO>());
        }

        Assert.Equal(places, box.items.Count(static item => item.IsActive));
        // Both sides are sorted because a set keeps no order.
        Assert.Equal(DataHelper.GetBallGiftboxVO(chest)!.ballsId.Order(), seen.Select(static ball => ball.id).Order());
    }
}
