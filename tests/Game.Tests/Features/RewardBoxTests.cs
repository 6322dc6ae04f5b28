/*
 * Checks the box that shows received rewards: which page comes when, what a tap does at each
 * moment, and what is reported at the end. Rewards are flat lists in which an id is followed by
 * its number. Receive grants them and gives the box a few frames to open, Tap clicks the middle of
 * the screen, and the field closed gathers the list that comes with each UI_CloseRewardUI event,
 * so it tells both how often and with what a box was closed.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class RewardBoxTests : HomeTest
{
    /// <summary>
    /// One entry per close event. The constructor copies the list out of the event, so later
    /// changes to that list can't alter what was recorded.
    /// </summary>
    readonly List<List<int>> closed = [];

    public RewardBoxTests() => EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseRewardUI,
        args => closed.Add([.. ((TEventArgs<List<int>>)args!).Data]));

    static RewardPanel Box => World.Find<RewardPanel>()!;

    static bool IsOpen => UIManager.Ins.BoxIsOpened(UIKey.UI_Reward);

    void Receive(params List<int> rewards)
    {
        PlayerInfoHelper.Instance.Reward(rewards, "test", RewardUIType.Normal);
        Host.Step(3);
    }

    void Tap()
    {
        Host.Click(View.Size / 2);
        Host.Step(2);
    }

    [Fact]
    public void ASingleRewardIsCountedUpBeforeTheBoxCloses()
    {
        Player.Diamond = 1000;
        Receive(ResId.Diamond, 100);
        Host.Run(1.2f);
        // The total still shows what the player had before the reward; the count begins later.
        Assert.Equal("1000", Box.normalReward.Total.txt_All.Text);
        Tap();
        // A tap that comes before the count is through doesn't close the box.
        Assert.True(IsOpen);

        Host.Run(0.8f);
        Assert.Equal("1100", Box.normalReward.Total.txt_All.Text);
        UIManager.Ins.OnClickBack();
        // The back key leaves the box open even now that the count is done; only the tap closes
        // it.
        Assert.True(IsOpen);
        Tap();
        Assert.False(IsOpen);
        Assert.Equal([[ResId.Diamond, 100]], closed);
    }

    /// <summary>At the same moment, or while the first one is open.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.2f)]
    public void OfTwoRewardsEachIsCountedForItself(float between)
    {
        Player.Diamond = 1000;
        Receive(ResId.Diamond, 1000);
        Host.Run(between);
        Receive(ResId.Diamond, 3000);
        Host.Run(2);
        // The total stops at 1000 + 1000, without the 3000 that were received in the meantime.
        // Those are added only on the second reward's own page, which ends at 5000.
        Assert.Equal("2000", Box.normalReward.Total.txt_All.Text);
        Tap();
        Host.Run(2.5f);
        Assert.Equal("5000", Box.normalReward.Total.txt_All.Text);
    }

    [Fact]
    public void EachBallGetsAPageOfItsOwn()
    {
        Visit(12);
        Receive(ResId.Diamond, 100, ResId.Ball(BallType.PiggyBall), 1, ResId.Hammer, 2, ResId.Ball(BallType.DuckBall), 1);
        // The diamonds and the hammers share the first page; the two balls are left out of it.
        Assert.Equal(2, Box.normalReward.Node.GetAllBelow<RewardItem>().Count());

        // The balls come in reverse order: the duck was last in the list and is shown first.
        foreach (var name in (string[])["ball_duck", "ball_piggy"])
        {
            Tap();
            Assert.Equal((true, LanUtil.getValue(name)), (Box.ballReward.IsActive, Box.ballReward.txt_name.Text));
            Tap();
            // A second tap right after the first doesn't skip the ball. The page needs the 0.4
            // seconds below before it gives way.
            Assert.Equal((LanUtil.getValue(name), 0), (Box.ballReward.txt_name.Text, closed.Count));
            Host.Run(0.4f);
        }
        Tap();
        // The report holds only what was on the common page, without the balls.
        Assert.Equal([[ResId.Diamond, 100, ResId.Hammer, 2]], closed);

        // Nor is there an empty one before a ball that comes alone, in whatever list.
        RewardControl.Open([ResId.Ball(BallType.PiggyBall), 1], ERewardShowType.Normal, "");
        Host.Run(0.5f);
        Assert.True(Box.ballReward.IsActive);
    }

    [Fact]
    public void AGiftIsOpenedThingByThing()
    {
        Player.Diamond = 1000;
        Receive(ResId.GiftBox(8), 1);
        var gift = Box.giftReward;
        // This number counts the things still in the gift: 3 before the first tap and 2 once the
        // diamonds are out.
        Assert.Equal("3", gift.txt_goodCount.Text);

        Tap();
        Assert.Equal(("2", "x300", "1000"), (gift.txt_goodCount.Text, gift.txt_num.Text, gift.Total.txt_All.Text));
        Tap();
        // The tap came while the diamonds were being counted, so nothing further is taken out.
        Assert.Equal("2", gift.txt_goodCount.Text);
        Host.Run(2.8f);
        Assert.Equal("1300", gift.Total.txt_All.Text);

        Tap();
        Host.Run(1.7f);
        // This thing is a span of time: the total shows an hour that has already begun to run
        // down.
        Assert.StartsWith("00:59:", gift.Total.txt_All.Text);
        Tap();
        Host.Run(1.7f);
        Assert.Empty(closed);
        Tap();
        // What is reported is the content of the gift, not the gift box itself.
        Assert.Equal([DataHelper.GetGiftboxVO(ResId.GiftBox(8))!.items], closed);
    }

    [Fact]
    public void AGiftOfTheDayHoldsWhatComesWithIt()
    {
        PlayerInfoHelper.Instance.DailyReward([ResId.Diamond, 20, ResId.Hammer, 1], ConstantConfig.DAILY_REWARD_GIFT_ID[1]);
        Host.Step(3);
        for (var tap = 0; tap < 3; tap++)
        {
            Tap();
            Host.Run(2.5f);
        }

        Assert.Equal([[ResId.Diamond, 20, ResId.Hammer, 1]], closed);
    }

    [Fact]
    public void ABallOwnedAlreadyTurnsIntoDiamonds()
    {
        // With each ball of the chest owned, whatever is drawn must be a duplicate, so the test
        // doesn't depend on chance.
        foreach (var ball in DataHelper.GetBallGiftboxVO(ResId.LegendaryBallChest)!.ballsId)
            PlayerInfoManager.instance.BuyBall(DataHelper.GetBallType(ball));
        Receive(ResId.LegendaryBallChest, 1);

        Assert.Equal("8000", Box.boxReward.txt_num.Text);
        Host.Step(2);
        Assert.Equal("diamond_l", Box.boxReward.ani.State);
    }

    [Fact]
    public void ALentBallShowsHowLongItStays()
    {
        Receive(ResId.Ball(BallType.LavaBall), 1440);
        Host.Run(1.5f);

        // The number of a lent ball is in minutes: 1440 are 24 hours, of which a few seconds have
        // gone by now.
        Assert.StartsWith("23:59:5", Box.ballReward.txt_tick.Text);
        Assert.True(Box.ballReward.legendbg.Active);
    }

    /// <summary>Every view, tapped without any patience.</summary>
    [Theory]
    [InlineData(1003, 100)]
    [InlineData(1003, 100, 3001, 1)]
    [InlineData(2002, 30)]
    [InlineData(GiftBoxKind, 13)]
    [InlineData(GiftBoxKind, 17)]
    [InlineData(BallKind, 1)]
    [InlineData(ChestKind, 1)]
    public void TheBoxClosesOnceHoweverItIsTapped(params int[] rewards)
    {
        var before = Player.Diamond;
        // Attributes take only constants, so the ids that are computed come in as negative markers
        // and are replaced here. Rows that begin with a real id pass through unchanged.
        rewards = rewards[0] switch
        {
            GiftBoxKind => [rewards[1] == 17 ? ResId.GoldChest : ResId.GiftBox(rewards[1]), 1],
            BallKind => [ResId.Ball(BallType.DuckBall), 1],
            ChestKind => [ResId.CommonBallChest, 1],
            _ => rewards,
        };
        Receive([.. rewards]);
        // Everything is granted by the time the box is open. The same difference at the end proves
        // that no tap paid anything again.
        var granted = Player.Diamond - before;
        var random = new Random(3);
        // The bound ends the loop after about 200 clicks if the box never closes, and the
        // assertion below then fails.
        for (var time = 0f; time < 20 && IsOpen; time += 0.1f)
        {
            Host.Click(new(random.Next((int)View.Width), random.Next((int)View.Height)));
            Host.Run(0.05f);
        }

        Assert.False(IsOpen);
        Assert.Single(closed);
        Assert.Equal(granted, Player.Diamond - before);
        Assert.Empty(Errors);
    }

    const int GiftBoxKind = -1, BallKind = -2, ChestKind = -3;

    [Fact]
    public void RewardsOfOneMomentAreShownOneAfterTheOther()
    {
        PlayerInfoHelper.Instance.Reward([ResId.Diamond, 1, ResId.Hammer, 1], "test", RewardUIType.Normal);
        PlayerInfoHelper.Instance.Reward([ResId.Hammer, 2, ResId.Rocket, 1], "test", RewardUIType.Normal);
        PlayerInfoHelper.Instance.Reward([ResId.Ball(BallType.DuckBall), 1], "test", RewardUIType.Normal);
        Host.Step(3);
        for (var tap = 0; tap < 3; tap++)
        {
            // The three rewards arrived in one moment, yet each gets a box of its own: one must be
            // open before each tap, and none after the third.
            Assert.True(IsOpen);
            Host.Run(0.4f);
            Tap();
            Host.Step(3);
        }

        Assert.Equal([[ResId.Diamond, 1, ResId.Hammer, 1], [ResId.Hammer, 2, ResId.Rocket, 1], [ResId.Ball(BallType.DuckBall), 1]], closed);
        Assert.False(IsOpen);
    }

    [Fact]
    public void TheNextRewardMayComeFromWhoeverHearsOfTheLast()
    {
        // This listener counts on the one from the constructor having added its entry already. The
        // condition lets only the first closing bring a new reward; otherwise each box would call
        // up the next without end.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseRewardUI, _ =>
        {
            if (closed.Count == 1)
                PlayerInfoHelper.Instance.Reward([ResId.Hammer, 1, ResId.Rocket, 1], "test", RewardUIType.Normal);
        });
        Receive(ResId.Diamond, 1, ResId.Hammer, 1);
        Tap();
        Host.Step(3);

        Assert.True(IsOpen);
        Tap();
        Assert.Equal(2, closed.Count);
    }
}
