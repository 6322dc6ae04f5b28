/*
 * Checks the screen after a victory: the reward and its doubling, the stars, the piggy bank and
 * the cactus gift. Win sets a score, wins the battle and opens the panel in the state it would
 * have after waiting hidden. The tests then let time run, because stars and buttons come one after
 * another, and press what is there. Diamonds are compared with the amount before the win, since
 * the purse is paid before the counter on the panel shows it.
 */
namespace BrickVolley.Tests.BattleUi;

public sealed class WinTests : ResultTest
{
    const string bricks = "10 10 10";
    const int normal = ConstantConfig.LEVEL_NORMAL_COIN_REWARD, hard = ConstantConfig.LEVEL_HARD_COIN_REWARD;

    /// <summary>What still stands when the level is won pays too.</summary>
    const int pointsOfTheRest = 3 * 10 * 150;

    /// <summary>
    /// Uses a battle that is already running, so a test that needs its own settings calls Start and
    /// changes them first. Without one it starts a plain battle.
    /// </summary>
    GameWinPanel Win(int stars = 3)
    {
        if (!BattleManager.Instance.Alive())
            Start(bricks);
        Player.CurrentLevelNum = 2;
        Battle.ScoreStarList = [100, 200, 300];
        // The win adds 4500 for the three bricks left, so the score starts below zero. For two
        // stars it is 201 - 4500 = -4299, which ends at 201, one point past the second mark.
        Battle.score = stars * 100 + 1 - pointsOfTheRest;
        return Open(GameWinPanel.Build(), panel =>
        {
            // As if it had waited there.
            panel.Node.Active = false;
            Battle.WinParts = panel.Parts;
            // The win happens while the panel is inactive, and Refresh comes only after it is
            // active again.
            Battle.doWin();
            panel.Node.Active = true;
            panel.Refresh();
        });
    }

    [Theory]
    [InlineData(false, 0, 0, false, normal)]
    [InlineData(true, 0, 0, false, hard)]
    [InlineData(false, 0, 7, false, normal)]
    [InlineData(false, 0, 7, true, 2 * normal)]
    [InlineData(true, 20, 0, true, 2 * (hard + ConstantConfig.WIN_REPEATEDLY_DIAMOND))]
    public void AWinPaysByTheLevelAndAVideoDoublesIt(bool isHard, int streak, int fromBricks, bool withVideo, int reward)
    {
        // The video doubles the reward of the level but not what the bricks gave: with 7 from
        // bricks it is twice normal plus 7.
        var paid = reward + fromBricks;
        var shown = fromBricks == 0 ? $"{reward}" : $"{reward}  <color=#73FF00>+{fromBricks}</color>";
        Start(bricks);
        // Has to be set before Win, which settles the reward.
        Field.GetLevelConfig()!.IsHard = isHard;
        Battle.AddGoldWithBrick = fromBricks;
        if (streak > 0)
            RunStreak(streak);
        GameSetting.mAdAddBallLevel = 1;
        Player.SetPigBankLv(1);
        var before = Player.Diamond;
        var panel = Win();
        // The purse is paid on winning, before any button. Only the share of the video is still
        // missing.
        Assert.Equal(before + paid - (withVideo ? Battle.WinReward : 0), Player.Diamond);
        Host.Run(4);

        if (withVideo)
            Click(panel.btn_double);
        Host.Run(1);
        // The counter still shows the old amount although the purse has grown; it catches up after
        // the claim.
        Assert.Equal((shown, before), (panel.txt_Reward.Text, panel.Diamonds.Shown));
        Click(panel.btn_ok);
        Host.Run(3);

        Assert.Equal((before + paid, before + paid), (Player.Diamond, panel.Diamonds.Shown));
        Assert.True(Host.RunUntil(static () => UIManager.Ins.BoxIsOpened(UIKey.UI_Loading), 12));
        Assert.Equal("MainMenu", ((LoadingControl)UIManager.Ins.GetUIControl(UIKey.UI_Loading)!).ScreenName);
        Assert.Empty(Faults);
    }

    [Fact]
    public void StarsComeOneByOneAndThenTheButton()
    {
        var panel = Win(stars: 2);
        int Shown() => panel.Stars.stars.Count(star => star.Active);

        Host.Run(0.7f);
        Assert.Equal(0, Shown());
        Host.Run(0.2f);
        Assert.Equal(1, Shown());
        // Called directly because the buttons are still hidden. An early claim must neither show
        // them nor leave the level, which is why the counter below stays 0.
        panel.OnClickOk();
        Assert.False(panel.Buttons.Active);

        Host.Run(0.4f);
        Assert.Equal(2, Shown());
        Assert.True(panel.Buttons.Active);
        Assert.True(panel.btn_ok.IsInteractable);
        Assert.Equal("201", panel.txt_score.Text);
        Assert.Equal(0, PlayerInfoManager.PassLevelCounter);
    }

    /// <summary>The close button works while the stars still come; the back key means the claim.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhateverIsPressedPaysOnce(int piggyBank)
    {
        Player.SetPigBankLv(piggyBank);
        GameSetting.mAdAddBallLevel = 1;
        var before = Player.Diamond;
        var panel = Win();
        Host.Run(0.5f);

        Click(panel.btn_close);
        // Without a piggy bank there is nothing more to see.
        Assert.Equal(piggyBank > 0, panel.IsActive);
        // Each round tries a random click, the claim, the close and a finished video. None of the
        // 60 may pay a second time or double the reward.
        ClickAround(60, _ =>
        {
            panel.OnClickOk();
            panel.OnClickClose();
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.AD_Success, new TEventArgs<EAdType>(EAdType.EAdType_DoubleReward));
        });
        Assert.False(panel.Buttons.Active);
        Host.Run(8);

        Assert.Equal(normal, Player.Diamond - before);
        Assert.Equal(1, PlayerInfoManager.PassLevelCounter);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Two stars add 160 here, from 100 to 260. The bank holds 2000 at most, so 1850 stops there
    /// and a full one stays as it is, with another animation. Only a full bank asks to be opened.
    /// </summary>
    [Theory]
    [InlineData(1850, 3, 2000, "get2", true)]
    [InlineData(2000, 3, 2000, "afull3", true)]
    [InlineData(100, 2, 260, "get2", false)]
    public void StarsFillThePiggyBank(int before, int stars, int after, string animation, bool asksToOpen)
    {
        Player.SetPigBankLv(1);
        Player.PigBankDiamond = before;
        var panel = Win(stars);
        Host.Run(2);
        Click(panel.btn_ok);
        Host.Run(1.6f);

        Assert.Equal(animation, panel.Get<PiggyBankWin>()!.pigBankAnimator.State);
        Assert.True(Host.RunUntil(() => !panel.IsActive, 12));
        Assert.Equal(after, Player.PigBankDiamond);
        Assert.Equal(asksToOpen, GlobalValue.needOpenPbBox);

        // Once a day is enough.
        GlobalValue.needOpenPbBox = false;
        // On its way home, which takes some frames the first time.
        Assert.True(Host.RunUntil(static () => UIManager.Ins.BoxIsOpened(UIKey.UI_Loading), 1));
        // Taken away so that a second win can be played in the same test.
        UIManager.Ins.Hide(UIKey.UI_Loading, true);
        panel = Win(stars);
        Host.Run(2);
        Click(panel.btn_ok);
        Host.RunUntil(() => !panel.IsActive, 12);
        Assert.False(GlobalValue.needOpenPbBox);
    }

    /// <summary>The first one, also if it has waited until the next was reached.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AReachedCactusGiftIsGivenOnce(int reached)
    {
        var targets = DataHelper.GetEventGiftTargets(E_EventSign.Cactus)!;
        Start(bricks);
        // One point short, so that this win reaches the target. With reached at 1 the first target
        // is passed as well, and its gift is still waiting.
        Events.cactus = new EventData { eventSign = E_EventSign.Cactus, Score = targets[reached] - 1, EndTime = GameHelper.GetCurTimestamp() + 1000 };
        Player.EventDatas.Add(Events.cactus);
        var cactus = Win().Get<CactusWin>()!;
        Host.Run(2.5f);
        Assert.True(cactus.CactusReward.IsActive);

        Click(cactus.btn_cactus);
        Host.Step(3);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_Reward));
        Click(cactus.btn_cactus);

        // The second click must not fetch another gift, even when two targets are reached.
        Assert.Equal(1, Events.cactus.GettedGiftNum);
        Assert.Equal([DataHelper.GetEventRewardIds(E_EventSign.Cactus)![0], 1],
            ((RewardControl)UIManager.Ins.GetUIControl(UIKey.UI_Reward)!).RewardList);
    }
}
