/*
 * Checks the resting home screen and the ways out of it: the play button, reward road, piggy bank,
 * side icons, the figure's ball, navigation and allocation. A test writes the player's data, opens
 * the screen with Visit and reads the parts found through Menu. Data set after the visit reaches
 * the screen through its own updates, which some tests check by running the host further. Where a
 * box that opened by itself could cover a button, the boxes are closed before the click.
 */
namespace BrickVolley.Tests.Home;

public sealed class HomeScreenTests : HomeTest
{
    static RewardRoadHome Road => Menu.Part<RewardRoadHome>();

    [Theory]
    [InlineData(12, "Level 12", UIKey.UI_BattleReady)]
    [InlineData(100000, "Coming soon!", null)]
    public void PlayOpensTheLevelWhileThereIsOne(int level, string title, string? opened)
    {
        var menu = Visit(level);
        Assert.Equal(title, menu.PlayBtnTxt.Text);
        CloseBoxes();
        // The visit has logged its own screens, so the list is emptied to let the first entry come
        // from the click. At level 100000 nothing opens, and an empty list gives the expected
        // null.
        Shown.Clear();

        Click(menu.btn_enterBattle);

        Assert.Equal(opened, Shown.FirstOrDefault());
    }

    /// <summary>
    /// Progress runs over the ten levels after the last reward taken: level 14 with 10 taken gives
    /// (14 - 10) / 10 = 0.4, and a full 1 makes the reward ready.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0.1f, false)]
    [InlineData(9, 0, 0.9f, false)]
    [InlineData(10, 0, 1, true)]
    [InlineData(14, 10, 0.4f, false)]
    public void TheNextRewardOfTheRoadComesNearer(int level, int taken, float progress, bool isReady)
    {
        Player.AlreatyGetReardLevelNum = taken;

        var menu = Visit(level);

        Assert.Equal(progress, Road.LevelProgress.Value, 3);
        Assert.Equal(isReady, Road.btn_getLevelReward.Node.IsActive);
    }

    [Fact]
    public void ARewardOfTheRoadIsTakenOnce()
    {
        var table = ConfigManager.Instance.Get<LevelRewardConfig>()!.list[0].items;
        // A copy, since table is the configuration's own list and would change along with what it
        // is compared with.
        var before = table.ToArray();
        var menu = Visit(12);
        var (road, diamonds) = (Road, Player.Diamond);

        Click(road.btn_getLevelReward);
        // After the first click the next reward lies at level 20, out of reach at level 12, so
        // this one must add nothing to the 20 diamonds.
        Click(road.btn_getLevelReward);

        Assert.Equal(diamonds + 20, Player.Diamond);
        Assert.Equal(10, Player.AlreatyGetReardLevelNum);
        Assert.Equal("Level 20", road.nextTxt.Text);
        Assert.Equal(before, table);
    }

    [Fact]
    public void AfterItsLastRewardOnlyTheWayToTheRoadIsLeft()
    {
        Player.AlreatyGetReardLevelNum = 990;
        var road = Visit(GameSetting.MaxLevelCount + 1).Part<RewardRoadHome>();
        Assert.False(road.LevelProgress.IsActive || road.btn_getLevelReward.IsActive);
        CloseBoxes();
        Click(road.btn_enterLevelReward);
        Host.Run(1);
        Assert.Equal(UIKey.UI_LevelReward, UIManager.Ins.curUI);
    }

    [Theory]
    [InlineData(-1, 0, false, "", 0)]
    [InlineData(1, 0, true, "0", 180)]
    [InlineData(1, 350, true, "350", 257)]
    [InlineData(2, 6000, true, "ui_home_heart_full", 257)]
    public void ThePiggyBankShowsWhatItHolds(int bankLevel, int diamonds, bool isShown, string text, float height)
    {
        Player.SetPigBankLv(bankLevel);
        Player.PigBankDiamond = diamonds;

        var bank = Visit(12).Part<PiggyBankHome>();

        Assert.Equal(isShown, bank.pbAni.Node.Active);
        if (!isShown)
            return;
        // A plain number is expected back from getValue unchanged, while the key becomes a
        // translated word. With 0 diamonds the text is set but its node stays hidden.
        Assert.Equal(LanUtil.getValue(text), bank.txt_PigBank.Text);
        Assert.Equal(height, bank.tran_pigbank.Height);
        Assert.Equal(diamonds > 0, bank.txt_PigBank.Node.IsActive);
    }

    [Fact]
    public void ThreeFeaturesAreShownAtTheSide()
    {
        Player.RaceRankInWeekDays = [0, 1, 2, 3, 4, 5, 6];
        Settings.RaceEndTime = GameHelper.GetCurTimestamp() + 1000;
        Settings.MedalRankStartTime = GameHelper.GetCurTimestamp();
        GameHelper.HaveReceiveTimeResult = true;
        Player.DailyBonusTime = GameHelper.GetNowLocalTimestamp() - 2 * ConstValue.SecondsOfDay;

        var menu = Visit(70);

        // Sorted by place among the siblings, so the order on screen is compared, not that of the
        // list.
        var shown = menu.LeftIcons.Icons.Where(icon => icon.Button.IsActive).OrderBy(icon => icon.Look!.SiblingIndex).Select(icon => icon.eLeftIconType);
        Assert.Equal([ELeftIconType.ELeftIconType_RepeatWin, ELeftIconType.ELeftIconType_Daily, ELeftIconType.ELeftIconType_SignIn], shown);

        // What is taken makes room for the next one.
        Player.DailyBonusTime = GameHelper.GetNowLocalTimestamp();
        // No new visit: the open screen has to notice the taken bonus by itself within 1.1
        // seconds.
        Host.Run(1.1f);
        Assert.True(menu.Part<MedalHome>().Button.IsActive);
    }

    [Fact]
    public void TheFigureOnTheRoadIsAlwaysTheBallInUse()
    {
        // The picture is fetched once, so the later asserts prove that the same figure changes its
        // sprite without a new visit.
        var figure = Visit(12).road.Ball.Picture;
        string Shown() => figure.Sprite!.Name;
        PlayerInfoHelper.Instance.Reward([ResId.Ball(BallType.DuckBall), 1], "", RewardUIType.None);
        Assert.Equal("duckball", Shown());
        PlayerInfoHelper.Instance.Reward([ResId.Ball(BallType.LavaBall), 2], "", RewardUIType.None);
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.LavaBall));
        Assert.Equal("lavaball", Shown());
        // The lava ball's time runs out within 130 seconds, and the duck ball comes back.
        Host.Run(130);
        Assert.Equal("duckball", Shown());
    }

    [Fact]
    public void TheLandscapeIsKeptForTheNextVisit()
    {
        Visit(12);
        Host.Run(0.5f);
        var first = Menu.tran_themeParent[0].Name;
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        Host.Step(2);

        Visit(12);

        Assert.Equal("Main_SceneLevel1", first);
        Assert.Equal(first, Menu.tran_themeParent[0].Name);
        Assert.True(Menu.tran_themeParent[0].IsActive);
    }

    /// <summary>With its page, or with a word while there is none.</summary>
    [Fact]
    public void EveryButtonAnswers()
    {
        Player.AlreatyGetReardLevelNum = 10;
        Func<PublicUI, Button>[] buttons =
        [
            bar => bar.btn_Diamond, bar => bar.btn_Revive, bar => bar.btn_Shop, bar => bar.btn_BallBag, bar => bar.btn_Active,
            bar => bar.btn_Survival, _ => Road.btn_enterLevelReward,
        ];
        foreach (var button in buttons)
        {
            Visit(12);
            Host.Run(3);
            var pressed = button(World.Find<PublicUI>()!);
            // Read before the click, which may take the page and its node away.
            var path = pressed.Node.Path;
            Click(pressed);
            Host.Step(2);
            Assert.True(World.Find<UpTip>() is not null || UIManager.Ins.CurUI != UIKey.UI_Main, path);
        }
    }

    [Theory]
    [InlineData(UIKey.UI_Events, UIKey.UI_Main)]
    [InlineData(UIKey.UI_Shop, UIKey.UI_Main)]
    [InlineData(UIKey.UI_BallBag, UIKey.UI_Main)]
    [InlineData(UIKey.UI_LevelReward, UIKey.UI_Main)]
    [InlineData(UIKey.UI_ClaimRewardA, UIKey.UI_Main)]
    public void TheBackKeyLeadsFromAPageToTheOneBefore(string page, string before)
    {
        Player.GoldPassTime = GameHelper.GetCurTimestamp() + 90000;
        Visit(60);
        Host.Run(1);
        CloseBoxes();
        UIManager.Ins.Show(page);
        Host.Run(1);
        Assert.Equal(page, UIManager.Ins.curUI);

        UIManager.Ins.OnClickBack();
        Host.Step(3);
        Assert.Equal(before, UIManager.Ins.curUI);
    }

    [Fact]
    public void ARestingScreenAllocatesNothing()
    {
        Visit(12);
        Host.Run(5);
        // The least of 50 frames is taken, so a stray allocation in some frames does not fail the
        // test; one in every frame does. The counter covers this thread alone.
        long least = long.MaxValue;
        for (var i = 0; i < 50; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Host.Step();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }
}
