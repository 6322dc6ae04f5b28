/*
 * Opens the lives box in one of its forms and checks buying, earning and waiting for lives. Open
 * sets the form on the control before it shows the panel. Lives and diamonds are set on Player
 * beforehand, and Host.Run moves the time that the countdowns use.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class LivesBoxTests : HomeTest
{
    SpBoxPanel Open(ESpBoxType form)
    {
        ((SpBoxControl)UIManager.Ins.GetUIControl(UIKey.UI_SpBox)!).BoxType = form;
        return Show<SpBoxPanel>(UIKey.UI_SpBox);
    }

    [Theory]
    [InlineData(100, 100, 2, UIKey.UI_Shop)]
    [InlineData(101, 1, 5, null)]
    public void ARefillTakesItsPriceButNotTheLastDiamond(int diamonds, int left, int lives, string? opened)
    {
        (Player.Diamond, Player.Sp) = (diamonds, 2);
        // The refill costs 100 but must leave a diamond: 101 buys it and keeps 1, while exactly
        // 100 leads to the shop.
        var box = Open(ESpBoxType.Normal);
        // Forgets the opening of this box, so the first entry afterwards is what the click opened.
        Shown.Clear();

        Click(box.btn_BuySp);
        Host.Run(0.5f);

        Assert.Equal((left, lives), (Player.Diamond, Player.Sp));
        Assert.Equal(opened, Shown.FirstOrDefault());
        Assert.False(UIManager.Ins.HasBox);
    }

    [Fact]
    public void AVideoGivesOneLife()
    {
        Player.Sp = 1;
        var box = Open(ESpBoxType.Normal);
        // A finished video of another kind, here for a revive, gives no life.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.AD_Success, new TEventArgs<EAdType>(EAdType.EAdType_Revive));
        Assert.Equal(1, Player.Sp);

        // The second click on the same button must not add another life.
        Click(box.btn_AdFull);
        Click(box.btn_AdFull);
        Host.Run(0.5f);

        Assert.Equal(2, Player.Sp);
        Assert.False(UIManager.Ins.HasBox);
    }

    [Fact]
    public void ANewLifeIsCountedAtOnce()
    {
        Finish(EffectDataBase.LoadEffect());
        Player.Sp = 1;
        Visit(12);
        var counter = World.Find<PublicUI>()!.Stamina;

        Click(Open(ESpBoxType.Normal).btn_AdFull);
        Host.Run(1);
        // The counter on the home screen has to follow, not only the stored number.
        Assert.Equal((2, "2"), (Player.Sp, counter.txt_Sp.Text));
    }

    [Fact]
    public void NothingIsSoldAfterTheLastLevel()
    {
        (Player.Sp, Player.CurrentLevelNum) = (2, GameSetting.MaxLevelCount + 1);
        var box = Open(ESpBoxType.Normal);
        Assert.False(box.btn_BuySp.IsActive || box.btn_AdFull.IsActive);
        Assert.True(box.NoNeed.IsActive);
    }

    [Fact]
    public void TheLastMissingLifeChangesTheForm()
    {
        Player.Sp = 4;
        var box = Open(ESpBoxType.Normal);
        Assert.Equal("4", box.txt_normal_sp.Text);
        Assert.Equal("19:59", box.txt_normal_time.Text);

        // One full recovery period brings the fifth life, and the box switches to its full form
        // while open.
        Host.Run(GameSetting.mSpReversionTime);

        Assert.False(box.obj_normal.Active);
        Assert.True(box.obj_full.Active);
        Assert.Equal("5", box.txt_full_sp.Text);
    }

    [Fact]
    public void UnlimitedLivesCountDownToNothing()
    {
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 2;
        var box = Open(ESpBoxType.Unlimit);
        Assert.Equal("00:00:01", box.txt_Unlimit_time.Text);

        Host.Run(5);

        // Three seconds past the end the display stays at zero and does not turn negative.
        Assert.Equal("00:00:00", box.txt_Unlimit_time.Text);
    }
}
