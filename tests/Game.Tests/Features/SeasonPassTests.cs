/*
 * Checks the season pass from the first star to the change of season: claiming, buying the pass,
 * what is carried over, the calendar, the guide for new players and the list itself. Progress lies
 * in Player as numbers of stars: the stars won, and the star count of the last level claimed, once
 * for the free row and once for the golden one. Taken turns such a count into a level of
 * Season.mDataList. A season changes when its end time has passed and the game looks at it again,
 * so the tests move the clock and then visit a screen, run frames or call CheckGoldPass.
 */
using System.Numerics;
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class SeasonPassTests : HomeTest
{
    public SeasonPassTests() => Finish(EffectDataBase.LoadEffect());

    static ClaimRewardControlA Season => UIManager.Ins.Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);

    static ClaimRewardPanelA Page => World.Find<ClaimRewardPanelA>()!;

    [Fact]
    public void AWholeSeasonAndTheNextOne()
    {
        // Longer frames keep the number of steps for a whole month low.
        Host.FrameTime = 1 / 30f;
        Player.Diamond = 0;
        Visit(30);
        Assert.Equal((1, false), (Player.GoldPassIndex, Season.ShowOpenBox));
        var revives = Player.PropNums[(int)EPropType.Resurrection];

        // The visit falls on the first day, so 29 days stay within the season.
        for (var day = 1; day <= 29; day++)
        {
            // Ten wins with three stars make 30 stars a day.
            for (var win = 0; win < 10; win++)
                Manager.AddStar(3);
            Show<ClaimRewardPanelA>(UIKey.UI_ClaimRewardA);
            if (day == 15)
                BuyPass();
            ClaimEverything();
            Assert.Equal(Season.GetTheMaxLevelPlayerCanGet(), Taken(Player.AlreadyFreeRewardStarCount));
            // Nothing golden can be taken before the pass is bought. On day 15 the golden row
            // catches up with the free one at once, since the levels already passed count too.
            Assert.Equal(day < 15 ? 0 : Taken(Player.AlreadyFreeRewardStarCount), Taken(Player.AlreadyClaimRewardStarCount));
            // On some days all that also completes the daily challenge.
            Array.Clear(Player.DailyActiveTarDatas);
            Click(Page.btn_Close);
            Host.Run(1);
            Host.Jump += TimeSpan.FromDays(1);
        }
        Assert.Equal(40, Taken(Player.AlreadyClaimRewardStarCount));
        // 3900 free, 2000 golden, and 400 in a gift.
        Assert.Equal((6300, 46), (Player.Diamond, Player.PropNums[(int)EPropType.Resurrection] - revives));

        // Now 31 days have gone by since the start, so the season is over.
        Host.Jump += TimeSpan.FromDays(2);
        // The main screen is removed first, so that the visit below builds it anew and comes upon
        // the new season.
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        Visit(60);
        Assert.Equal((2, 0, false), (Player.GoldPassIndex, Player.star, Player.IsGoldPass));
        Assert.Equal((0, 0), (Player.AlreadyFreeRewardStarCount, Player.AlreadyClaimRewardStarCount));
        Assert.Contains(UIKey.UI_NewGoldPass, Shown);
        Click(World.Find<NewGoldPassPanel>()!.btn_Continue);
        Host.Run(0.5f);
        Assert.Equal(UIKey.UI_ClaimRewardA, UIManager.Ins.curUI);

        // Rewards are left when it ends, while the player looks at them.
        Player.star = 100;
        Page.Refresh();
        Host.Run(1.5f);
        // One reward is taken and the others are left, so there is something that must vanish when
        // the season ends.
        Claim(0, isGold: false);
        Host.Jump += TimeSpan.FromDays(30);
        Host.Run(1);
        // The page closes by itself: nothing was clicked after the clock moved.
        Assert.Equal(UIKey.UI_Main, UIManager.Ins.curUI);
        Assert.Equal((3, 0, 0), (Player.GoldPassIndex, Player.star, Player.AlreadyFreeRewardStarCount));
        // The list must belong to the new season, with nothing left to claim from the old one.
        Assert.All(Season.mDataList!, level => Assert.False(level.freeCanGet || level.goldCanGet));
        Assert.Empty(Errors);
    }

    void BuyPass()
    {
        Host.Run(1);
        Click(Page.btn_openGoldPass);
        Host.Run(1);
        Buy(World.Find<GoldPassPanelA>()!.btn_BuyGoldPass);
        Host.Run(4);
        Assert.True(Player is { IsGoldPass: true, CloseAds: true });
        // The purchase has closed its own box and whatever it brought up, so the page can be
        // clicked again.
        Assert.False(UIManager.Ins.HasBox);
    }

    void ClaimEverything()
    {
        // Takes the lowest open level each time, and its golden reward before the free one. The
        // loop ends because Claim asserts that the level was really taken.
        while (Season.mDataList!.FindIndex(level => level.freeCanGet || level.goldCanGet) is >= 0 and var index)
            Claim(index, Season.mDataList[index].goldCanGet);
    }

    /// <summary>With the pointer, twice in a hurry.</summary>
    void Claim(int index, bool isGold)
    {
        // Only levels near the window have a row, so the list is moved before the row is fetched.
        Page.Scroll.ToIndex(index, 0);
        Host.Run(0.7f);
        var row = Page.Scroll.GetItemObjByIndex(index)!.Need<ClaimRewardItemA>();
        var cloud = isGold ? row.gold : row.free;
        Assert.True(cloud.obj_canGet.Active);
        Click(cloud.btn);
        Click(cloud.btn);
        // Closes each reward box as it comes, over as many frames as it takes, until no box covers
        // the page.
        Assert.True(Host.RunUntil(() =>
        {
            World.Find<RewardPanel>()?.OnClickClose();
            return !UIManager.Ins.HasBox;
        }));
        // The level must follow directly on the last one taken, so this also fails if the second
        // click claimed another one.
        Assert.Equal(index + 1, Taken(isGold ? Player.AlreadyClaimRewardStarCount : Player.AlreadyFreeRewardStarCount));
    }

    /// <summary>The level that takes so many stars; 0 for none.</summary>
    static int Taken(int stars) => 1 + Season.mDataList!.FindIndex(level => level.FreeData.starNum == stars);

    [Theory]
    [InlineData(false, 0, 0)]
    [InlineData(true, 2, 1)]
    public void WhatWasReachedButNotTakenComesWithTheNextSeason(bool hasPass, int hammers, int balls)
    {
        Visit(30);
        (Player.star, Player.AlreadyFreeRewardStarCount, Player.IsGoldPass) = (80, 10, hasPass);
        // The values were written straight into Player and must be saved, or the restart would
        // lose them.
        Manager.SaveData();
        var before = Owned();
        // The second return, another month later, finds nothing owed: the box hides its rest and
        // the possessions stay as they were after the first.
        for (var visit = 0; visit < 2; visit++)
        {
            ComeBack(days: 31);
            var box = World.Find<NewGoldPassPanel>()!;
            Assert.Equal(visit == 0, box.Rest.Active);
            // The diamonds and revives come from the free row and are due either way; the hammers
            // and the ball need the pass.
            Assert.Equal((before.Diamonds + 100, before.Revives + 3, before.Hammers + hammers, before.Balls + balls), Owned());
            if (visit == 0)
                Assert.Contains("x100", box.txt_nums.Where(static number => number.IsActive).Select(static number => number.Text));
        }

        // A negative number means that the player never had the thing. It counts as 0, or the
        // differences would come out too small.
        static (int Diamonds, int Revives, int Hammers, int Balls) Owned() => (Player.Diamond,
            Math.Max(0, Player.PropNums[(int)EPropType.Resurrection]), Math.Max(0, Player.PropNums[(int)EPropType.Hammer]), Player.MyBalls.Count);
    }

    /// <summary>The program is started again.</summary>
    void ComeBack(int days, int level = 30)
    {
        // The frames before the restart let running work finish; after it, only what was saved is
        // left, and the clock has moved on by the given days.
        Host.Run(0.2f);
        Restart(TimeSpan.FromDays(days));
        StartScreens();
        StartServices();
        (Player.CurSurvivalLevelNum, Player.DailyActiveFirstShowBoxed) = (1, true);
        Visit(level);
        Host.Run(1);
    }

    /// <summary>The stars that he has may still bring golden gifts.</summary>
    [Fact]
    public void AfterTheLastLevelThePassGoesOn()
    {
        // This is the level a player stands at once he has finished the last one.
        var last = GameSetting.MaxLevelCount + 1;
        var season = Visit(last).Part<SeasonPassHome>();
        Assert.True(season.btn_ClaimReward.IsActive && new GoldPassItem().IsDue());
        Assert.True(Show<ClaimRewardPanelA>(UIKey.UI_ClaimRewardA).btn_openGoldPass.IsActive);
        ComeBack(days: 31, last);
        Assert.NotNull(World.Find<NewGoldPassPanel>());
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheBarFollowsTheSeasonAndTheLanguageWhileOneLooksAtIt()
    {
        var home = Visit(30).Part<SeasonPassHome>();
        (Player.star, Player.AlreadyFreeRewardStarCount) = (15, 10);
        home.Refresh();
        // The bar counts from the last claimed level: 15 stars less the 10 claimed make 5.
        Assert.Equal(("5/20", "30m"), (home.txt_ClaimPercent.Text, home.txt_nextRewardCount.Text));
        Host.Jump += TimeSpan.FromDays(31);
        Host.Run(1.2f);
        // No refresh was called after the jump, so the bar noticed the new season by itself.
        Assert.Equal("0/10", home.txt_ClaimPercent.Text);
        Finish(LanUtil.ChangeLanguage(GameLanguage.All.First(static language => language.Folder == "ru").Number));
        Assert.Equal("30мин", home.txt_nextRewardCount.Text);
    }

    /// <summary>
    /// Below level 6 the season moves on but the stars stay; from level 6 on they start at 0. The
    /// id follows the month in which the next season begins, so 29 days give 6 and one day more
    /// gives 7.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 6, 25)]
    [InlineData(15, 5, 6, 25)]
    [InlineData(29, 6, 6, 0)] // on the last day of April
    [InlineData(30, 6, 7, 0)]
    [InlineData(250, 6, 2, 0)] // Christmas again
    public void TheNextSeasonFollowsTheCalendar(int days, int level, int id, int stars)
    {
        var now = GameHelper.GetCurTimestamp();
        (Player.GoldPassId, Player.GoldPassTime, Player.CurrentLevelNum, Player.star, Player.IsGoldPass) = (5, now, level, 25, true);
        Season.CheckGoldPass();
        // The end time is this very moment, and the season still holds; it changes only once time
        // has passed beyond it.
        Assert.Equal(5, Player.GoldPassId);

        Host.Jump += TimeSpan.FromDays(days);
        Season.CheckGoldPass();

        Assert.Equal((id, stars, false), (Player.GoldPassId, Player.star, Player.IsGoldPass));
        // Stars that count on bring the free gift again. The golden one of the pass that has ended is owed either way.
        var first = new GoldPassRewardConfig().GetObjectById(ConfigManager.Instance.Get<goldpassConfig>()!.GetObjectById(5)!.goldpass_rewardid[0])!;
        Assert.Equal(stars > 0 ? first.goldpass_reward : [.. first.normal_reward, .. first.goldpass_reward], Player.SeasonRest);
    }

    /// <summary>The box was opened elsewhere, and nobody has begun the next season yet.</summary>
    [Fact]
    public void APassBoughtAsTheSeasonEndsIsGoodForTheNextOne()
    {
        Visit(30);
        var box = Show<GoldPassPanelA>(UIKey.UI_GoldPassA);
        // The season runs out while the box is open, and no screen has looked at it before the
        // purchase.
        Host.Jump += TimeSpan.FromDays(31);

        Buy(box.btn_BuyGoldPass);
        Host.Run(4);
        Visit(30);

        // The visit has begun the second season and must not take away the pass just paid for.
        Assert.Equal((2, true), (Player.GoldPassIndex, Player.IsGoldPass));
        Assert.True(Player.GoldPassTime > GameHelper.GetCurTimestamp());
    }

    [Fact]
    public void ASeasonBegunWhileTheClockWasAheadIsNoLonger()
    {
        Visit(30);
        Host.Jump += TimeSpan.FromDays(60);
        Host.Step();
        // Begins a season whose end lies about 90 days after the real date.
        Season.CheckGoldPass();
        Host.Jump -= TimeSpan.FromDays(60);
        Host.Step();

        // Once the clock is right again, the remaining time is cut to at most 30 days; otherwise
        // the season would last three times as long.
        Assert.InRange(Player.GoldPassTime - GameHelper.GetCurTimestamp(), 0, 30 * ConstValue.SecondsOfDay);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    public void ClosingTheGameAfterAClaimNeitherLosesNorDoublesIt(int frames)
    {
        Visit(30);
        (Player.star, Player.AlreadyFreeRewardStarCount, Player.Diamond) = (80, 50, 7);
        Show<ClaimRewardPanelA>(UIKey.UI_ClaimRewardA);
        Host.Run(1.5f);
        Click(Page.Scroll.GetItemObjByIndex(3)!.Need<ClaimRewardItemA>().free.btn);
        // With 0 frames the game ends right after the click, with 40 while the reward is being
        // shown. In both cases the mark and the diamonds must already be saved together.
        Host.Step(frames);

        Restart();
        StartScreens();

        Assert.Equal((70, 107), (Player.AlreadyFreeRewardStarCount, Player.Diamond));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void TheOffersGoOnAfterTheNewSeasonsBox(bool follows, int calls)
    {
        Visit(30);
        var box = Show<NewGoldPassPanel>(UIKey.UI_NewGoldPass);
        var heard = 0;
        // Registered only now, so that calls made before the box was open aren't counted.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox, _ => heard++);

        if (follows)
            Click(box.btn_Continue);
        else
            UIManager.Ins.OnClickBack();
        Host.Run(0.5f);

        // Going back home resumes the offers once. Continuing leads to the season's page instead,
        // and the offers must stay silent there.
        Assert.Equal((calls, follows ? UIKey.UI_ClaimRewardA : UIKey.UI_Main), (heard, UIManager.Ins.curUI));
    }

    [Fact]
    public void ANewPlayerIsLedToTheFirstReward()
    {
        // Enough for the first level, which takes 10.
        Player.star = 11;
        Visit(5);
        Host.Run(1);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_Gold_Guide));
        Click(Menu.Part<SeasonPassHome>().btn_GetClaimReward);
        Host.Run(2);

        var guide = World.Find<GoldGuidePanel>()!;
        // The list is locked while the guide points at the reward, so the row can't move away from
        // under it.
        Assert.False(Page.m_scrollRect.Enabled);
        Host.Click(new(5, 5));
        // A click beside the reward doesn't end the guide.
        Assert.True(guide.Alive());
        Click(Page.Scroll.GetItemObjByIndex(0)!.Need<ClaimRewardItemA>().free.btn);
        Host.Run(3);

        Assert.Equal(10, Player.AlreadyFreeRewardStarCount);
        // The lock must be lifted again, or the page would stay unusable after the guide.
        Assert.True(Page.m_guideObj.Active && Page.m_scrollRect.Enabled && Page.Touch.IsInteractable);
        // The guide has done its work and must not begin a second time.
        Assert.False(UIManager.Ins.HasBox || GoldPassGuideCtrl.Instance.CheckStart());
    }

    [Fact]
    public void AFingerOnARewardScrollsTheList()
    {
        Visit(30);
        var reward = Show<ClaimRewardPanelA>(UIKey.UI_ClaimRewardA).Scroll.GetItemObjByIndex(2)!.Need<ClaimRewardItemA>().free;
        Host.Run(1);
        // The host takes points on the screen, so the position of the node is converted by the
        // camera.
        var start = UIManager.Ins.UICamera!.ToScreen(reward.Node.Position);

        Host.Drag(start, start + new Vector2(0, 200));
        Host.Run(1);

        Assert.InRange(Page.m_scrollRect.Content!.AnchoredPosition.Y, 150, 3000);
        // A press that becomes a drag must scroll only, without opening the tip of the reward it
        // began on.
        Assert.False(Page.tip.IsActive);
    }

    [Fact]
    public void ScrollingLeavesNothingBehind()
    {
        Visit(30);
        Show<ClaimRewardPanelA>(UIKey.UI_ClaimRewardA);
        Host.Run(1);
        // Two rounds create the cells and fill whatever is kept, so that the figures below start
        // from a settled state.
        ThereAndBack();
        ThereAndBack();
        var (memory, cells) = (GC.GetTotalMemory(true), Page.m_scrollRect.Content!.ChildCount);

        for (var round = 0; round < 10; round++)
            ThereAndBack();

        Assert.Equal(cells, Page.m_scrollRect.Content!.ChildCount);
        Assert.InRange(GC.GetTotalMemory(true) - memory, long.MinValue, 200_000);

        void ThereAndBack()
        {
            for (var frame = 0; frame <= 120; frame++)
            {
                // Runs from 1 at frame 0 down to 0 at frame 60 and back to 1 at frame 120.
                Page.m_scrollRect.VerticalPosition = Math.Abs(frame - 60) / 60f;
                Host.Step();
            }
        }
    }
}
