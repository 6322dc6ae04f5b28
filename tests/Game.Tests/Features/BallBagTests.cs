/*
 * Checks the ball bag from the order of its list to buying, lending and seasonal offers. Tests set
 * the player's diamonds and balls directly, open the bag through the UI manager, press buttons and
 * then compare the player's data with what the page shows. The long test walks through twelve
 * months and takes what is on offer, using fresh buttons for each ball instead of the cells of the
 * bag.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class BallBagTests : HomeTest
{
    static BallBagControl Bag => UIManager.Ins.Control<BallBagControl>(UIKey.UI_BallBag);

    static BallBagPanel Page => World.Find<BallBagPanel>()!;

    /// <summary>
    /// Finds the cell by its translated name, and throws if no cell shows it.
    /// </summary>
    static BallBagItem Cell(BallType type) => Page.Node.GetAllBelow<BallBagItem>().First(cell => cell.txt_ballName.Text == Name(type));

    static string Name(BallType type) => LanUtil.getValue(DataHelper.GetBallVOByType(type)!.name);

    /// <summary>
    /// A time of 0 means owned for good and is stored as it is; any other is a number of seconds
    /// from now, stored as the moment at which the ball goes back.
    /// </summary>
    void Own(params (BallType Type, double Time)[] balls)
    {
        foreach (var (type, time) in balls)
            Player.MyBalls.Add(new() { ballType = type, time = time == 0 ? 0 : GameHelper.GetCurTimestamp() + time });
    }

    void Open(string key = UIKey.UI_BallBag)
    {
        UIManager.Ins.Show(key);
        Host.Run(0.6f);
    }

    [Fact]
    public void TheBallInUseComesFirstThenOnesOwnBallsThenTheOthers()
    {
        Own((BallType.PiggyBall, 0), (BallType.OnionBall, 0), (BallType.DuckBall, 0), (BallType.LavaBall, 0));
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.OnionBall));
        Open();
        // After the ball in use come the others in reverse order of getting them, so the normal
        // ball, owned from the start, is last.
        Assert.Equal(
            [BallType.OnionBall, BallType.LavaBall, BallType.DuckBall, BallType.PiggyBall, BallType.NormalBall],
            Bag.ballList.Take(5).Select(entry => entry.cfgdata!.Type));
        // The first 1 in the type list stands right behind the five owned balls and takes a place
        // of its own: the first ball still to be had is at index 6, and the total on the page is
        // one less than the number of entries.
        Assert.Equal(5, Bag.types.IndexOf(1));
        Assert.Equal(BallType.IceBall, Bag.ballList[6].cfgdata!.Type);
        Assert.Equal($"5/{Bag.types.Count - 1}", Page.txt_Found.Text);
    }

    [Fact]
    public void ABallIsBoughtWithTheLastDiamondAndUsed()
    {
        // Exactly the price, so having just enough must do.
        Player.Diamond = 8000;
        Open();
        Click(Cell(BallType.IceBall).Buttons.btn_buy.Node);
        Host.Run(0.5f);
        Assert.Equal((0, BallType.IceBall, 0), (Player.Diamond, Player.CurBall.ballType, Player.CurBall.time));
        Host.Run(1);
        // The purchase brings up a reward box, which is closed before the page behind it is read.
        Click(World.Find<RewardPanel>()!.btn_Close.Node);
        Host.Run(2);
        Assert.Empty(Errors);
        Assert.Equal(("+10", "+1"), (Page.txt_Additional.Text, Page.txt_AimLine.Text));
        Assert.False(Cell(BallType.IceBall).Glass.Active);

        Click(Cell(BallType.NormalBall).Buttons.btn_use.Node);
        Host.Run(0.5f);
        Assert.Equal(BallType.NormalBall, Player.CurBall.ballType);
        Assert.Equal(BallType.NormalBall, Bag.ballList[0].cfgdata!.Type);
        Assert.Empty(Errors);

        // Chosen here, a weaker one is used as well.
        Player.Diamond = 3000;
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.IceBall));
        // Calls the handler directly, so the cell need not be in view.
        Cell(BallType.MinionsBall).Buttons.btn_buy.Clicked!();
        Assert.Equal(BallType.MinionsBall, Player.CurBall.ballType);
    }

    /// <summary>Each goes at its time, also the second one while the bag is open.</summary>
    [Fact]
    public void LentBallsGoBackBeforeThePlayersEyes()
    {
        Own((BallType.LavaBall, 30), (BallType.DuckBall, 60));
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.LavaBall));
        Open();
        Assert.StartsWith("00:", Cell(BallType.LavaBall).txt_tickTime.Text);
        // With the 0.6 s of opening this passes the 30 s of the first ball, but not the 60 s of
        // the second.
        Host.Run(32);
        Assert.Equal([BallType.NormalBall, BallType.DuckBall], Player.MyBalls.Select(ball => ball.ballType));
        Assert.Equal(BallType.NormalBall, Bag.ballList[0].cfgdata!.Type);
        Assert.Empty(Errors);
        // The page falls back to the normal ball, together with its rarity.
        Assert.Equal(LanUtil.getValue("ui_ball_text_rarity_common"), Page.txt_Rarity.Text);
        Host.Run(31);
        Assert.Single(Player.MyBalls);
        // Just the normal ball is left in front of the first 1.
        Assert.Equal(1, Bag.types.IndexOf(1));
    }

    [Fact]
    public void ALentBallCanBeBoughtOnItsPage()
    {
        Player.Diamond = 9000;
        Own((BallType.CrystallBall, 600));
        Open();
        Click(Cell(BallType.CrystallBall).Shelf.Node);
        Host.Run(0.6f);
        var page = World.Find<BallInfoPanel>()!;
        // A lent ball can be used and bought at once, so both buttons show.
        Assert.Equal((true, true), (page.Buttons.btn_use.IsActive, page.Buttons.btn_buy.IsActive));
        Click(page.tog_Preview.Node);
        Host.Run(3);
        Click(page.Buttons.btn_buy.Node);
        Host.Run(0.3f);
        Assert.False(page.Alive());
        // The price of 8000 is paid, and time 0 turns the loan into a ball for good.
        Assert.Equal((1000, 0), (Player.Diamond, Player.Owned(BallType.CrystallBall).time));
        Assert.Equal(1, Player.BallPreviewTimes.Single().previewTime);
        Assert.Empty(Errors);
    }

    /// <summary>Whoever takes what is offered in its season soon lacks only those whose offer is over.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachBallOnTheShelvesCanBeHad(bool takesStarterPack)
    {
        GameHelper.HaveReceiveTimeResult = true;
        Player.Diamond = 99_999;
        Visit(GameSetting.mNoviceUnlockLevel);
        Assert.False(ButtonsOf(BallType.SmileyBall).obj_EventEnd.Active);
        Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
        for (var month = 0; month < 12; month++)
        {
            Player.CurrentLevelNum = 60;
            // Lacking returns a finished list, so buying inside the loop doesn't disturb it.
            // Without the starter pack, the balls sold in that box are passed over.
            foreach (var ball in Lacking().Where(ball => takesStarterPack || ball.UIName != UIKey.UI_NoviceBox))
            {
                var buttons = ButtonsOf(ball.Type);
                // Exactly one of the three shows: buy, get, or the notice that the offer is over.
                Assert.Equal(1, new[] { buttons.btn_buy.Node, buttons.btn_get.Node, buttons.obj_EventEnd }.Count(static one => one.Active));
                if (buttons.obj_EventEnd.Active)
                    continue;
                (buttons.btn_buy.IsActive ? buttons.btn_buy : buttons.btn_get).Clicked!();
                Host.Run(0.6f);
                TakeFromBox();
                Assert.True(PlayerInfoHelper.Instance.IsMyBallForeverById(ball.id), $"{ball.Type} in month {month}");
            }
            // To the third of the next month: Halloween is over on 7 November.
            var today = GameHelper.GetNowLocalDateTime();
            // Added to the jumps so far. On the 20th at 10:00 in a month of 30 days it is 13 days
            // and 2 hours, which leads to the 3rd at noon.
            Host.Jump += new DateTime(today.Year, today.Month, 3, 12, 0, 0).AddMonths(1) - today;
            if (DataHelper.CheckEventCanOpen_HalloWeenCollection())
                Menu.Part<HalloweenHome>().Welcome();
            // Where there is no Halloween data the assignment is skipped.
            Settings.halloweenPlayerData?.tokenCount = 5;
            Host.Run(0.5f);
            CloseAll();
        }
        BallType[] missed = [.. takesStarterPack ? (BallType[])[] : [BallType.SmileyBall], BallType.SnowmanBall, BallType.SantaBall];
        // Both sides are sorted, as the order on the shelves doesn't matter here.
        Assert.Equal(missed.Order(), Lacking().Select(static ball => ball.Type).Order());
        Assert.All(missed, static type => Assert.True(ButtonsOf(type).obj_EventEnd.Active));
        Assert.Empty(Errors);
    }

    static List<BallVO> Lacking()
    {
        // Builds the list again from the player's present balls; without this, balls got since the
        // last call would still count as lacking.
        Bag.Init();
        return [.. Bag.ballList.Where(static entry => entry.indexofMine == BallItemData.NotMine).Select(static entry => entry.cfgdata!)];
    }

    static BallButtons ButtonsOf(BallType type)
    {
        var buttons = BallButtons.Build(272, 100);
        Menu.Node.Add(buttons.Node);
        buttons.Show(DataHelper.GetBallVOByType(type)!);
        return buttons;
    }

    /// <summary>
    /// Offers open different boxes, and the steps whose box is missing do nothing. The piggy bank
    /// comes first because its button may lead to another box, which gets half a second to appear.
    /// </summary>
    void TakeFromBox()
    {
        World.Find<PigBankOpenBoxPanel>()?.btn_LetsGo.Clicked!();
        Host.Run(0.5f);
        World.Find<PackBox>()?.btn_buy.Clicked!();
        World.Find<HalloWeenRewardPanel>()?.m_collectBtn.Clicked!();
        CloseAll();
    }

    void CloseAll()
    {
        // The wait comes before the first look, so a box that is just about to open is seen too.
        // Closing one may bring up the next, hence the loop.
        for (Host.Run(0.5f); UIManager.Ins.HasBox; Host.Run(0.5f))
        {
            UIManager.Ins.CloseBoxes();
            World.Find<RewardPanel>()?.OnClickClose();
        }
    }
}
