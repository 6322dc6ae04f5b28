/*
 * Checks the road of level rewards: claiming in order, the tips, the scrolling list and the
 * player's marker. Open brings the player to a level, sets how far he has claimed and shows the
 * road; Station then finds a cell by the number written on it. Player.AlreatyGetReardLevelNum is
 * the one mark of progress, shared by the road and the home screen. The scrolling tests compare
 * the cells with RoadMap, which works out from the control's list where each stop lies.
 */
using System.Numerics;
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class RewardRoadTests : HomeTest
{
    static readonly int lastLevel = GameSetting.MaxLevelCount;

    /// <summary>
    /// Rows of the table beyond the last level are left out, since nobody can reach them.
    /// </summary>
    static List<LevelRewardVO> Stations => ConfigManager.Instance.Get<LevelRewardConfig>()!.list.FindAll(static row => row.levelNumber <= lastLevel);

    LevelRewardPanel Open(int level, int claimed = 0)
    {
        Visit(level);
        CloseBoxes();
        // The progress is set before the road is shown, so that the cells are built from it.
        Player.AlreatyGetReardLevelNum = claimed;
        UIManager.Ins.Show(UIKey.UI_LevelReward, destroyOther: false);
        Host.Run(2);
        return World.Find<LevelRewardPanel>()!;
    }

    /// <summary>
    /// Searches only the cells that exist now, so the result is null for a station that no cell
    /// shows.
    /// </summary>
    static LevelRewardItem? Station(LevelRewardPanel road, int level) =>
        road.Node.GetAllBelow<LevelRewardItem>().Find(item => item.LevelTxt.Text == level.ToString());

    [Fact]
    public void ThePlayerClaimsTheWholeRoadInOrder()
    {
        var road = Open(lastLevel);
        // Less than none means that the player never had one.
        var (diamonds, cards, hammers) = (Player.Diamond, Math.Max(0, Props(EPropType.Resurrection)), Math.Max(0, Props(EPropType.Hammer)));
        foreach (var station in Stations)
        {
            // Exactly one station may be ready at a time, and it must be the next in the table:
            // this is what enforces the order.
            var ready = Assert.Single(road.Node.GetAllBelow<LevelRewardItem>(), static item => item.RewardCanGet.Node.Active);
            Assert.Equal(station.levelNumber.ToString(), ready.LevelTxt.Text);
            Click(ready.RewardCanGet.Node);
            Assert.Equal(station.levelNumber, Player.AlreatyGetReardLevelNum);
            // The claim needs this time before the next station offers itself.
            Host.Run(0.6f);
        }
        Host.Run(3);

        Assert.Equal(diamonds + Sum(ResId.Diamond), Player.Diamond);
        Assert.Equal(cards + Sum(ResId.ReviveCard), Props(EPropType.Resurrection));
        Assert.Equal(hammers + Sum(ResId.Hammer), Props(EPropType.Hammer));
        Assert.Equal(Player.Diamond.ToString(), road.Diamonds.Number.Text);
        Assert.DoesNotContain(road.Node.GetAllBelow<LevelRewardItem>(), static item => item.RewardCanGet.Node.Active);
        // At position 0 the window's upper edge meets the top of the content, so the road has
        // followed the claims to its end.
        Assert.Equal(0, road.Lrsv.Content.AnchoredPosition.Y, 1f);

        static int Props(EPropType type) => Player.PropNums[(int)type];

        // Counts only the first id and number of each row.
        static int Sum(int resource) => Stations.Where(row => row.items[0] == resource).Sum(static row => row.items[1]);
    }

    /// <summary>On the road and at home, each as fast as can be.</summary>
    [Fact]
    public void NothingIsPaidTwiceBetweenTheRoadAndHome()
    {
        var road = Open(47, 10);
        var paid = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseRewardUI, _ => paid++);
        // With 10 claimed at level 47, the stations 20, 30 and 40 are owed. The road pays the
        // first of them, and home the other two.
        Click(Station(road, 20)!.RewardCanGet.Node);
        // A second click in the same frame must not pay station 20 again.
        Click(Station(road, 20)!.RewardBtn.Node);
        UIManager.Ins.OnClickBack();
        Host.Step(2);
        var gift = Menu.Part<RewardRoadHome>().btn_getLevelReward;
        // Eight taps for two remaining rewards: the surplus ones must do nothing.
        for (var tap = 0; tap < 8; tap++)
            Click(gift.Node);

        Assert.Equal((40, 3), (Player.AlreatyGetReardLevelNum, paid));
        Restart();
        StartScreens();
        // The progress also survives a restart.
        Assert.Equal(40, Player.AlreatyGetReardLevelNum);
    }

    /// <summary>
    /// Station 50 is not reached yet, 40 has to wait for 30 when only 20 is claimed, and in the
    /// last row 40 is claimed already.
    /// </summary>
    [Theory]
    [InlineData(47, 40, 50)]
    [InlineData(47, 20, 40)]
    [InlineData(47, 40, 40)]
    public void WhatCannotBeClaimedOnlySaysWhatItIs(int level, int claimed, int tapped)
    {
        var road = Open(level, claimed);

        Click(Station(road, tapped)!.RewardBtn.Node);

        Assert.Equal(claimed, Player.AlreatyGetReardLevelNum);
        Assert.True(road.Tip.IsActive);
        Assert.NotEqual("", road.Tip.text.Text);

        // A press anywhere, here in the corner, puts the tip away.
        Host.Press(new(5, 5));
        Assert.False(road.Tip.IsActive);
    }

    /// <summary>Drags, flings and jumps: in every frame each station in the window has a cell, and it is the right one.</summary>
    [Fact]
    public void NoCellComesLateOrShowsAnotherStation()
    {
        var road = Open(1200, 1190);
        var map = new RoadMap(UIManager.Ins.Control<LevelRewardControl>(UIKey.UI_LevelReward).levelRewardList);
        // Three flings one way and three back, twice over.
        for (var turn = 0; turn < 12; turn++)
        {
            var way = View.Height * (turn % 6 < 3 ? 0.6f : -0.6f);
            // The drag is centred: it starts 0.3 of the height on one side of the middle and ends
            // as far on the other, so it never leaves the screen.
            var from = new Vector2(View.Width / 2, View.Height / 2 - way / 2);
            var before = road.Lrsv.Content.AnchoredPosition.Y;
            Host.Press(from);
            for (var frame = 1; frame <= 4; frame++)
                Move(() => Host.Move(from + new Vector2(0, way * frame / 4)));
            Move(Host.Release);
            for (var frame = 0; frame < 40; frame++)
                Move(() => Host.Step());
            // The sign of the way makes both directions positive. The least of 900 shows that the
            // list was moved at all.
            Assert.InRange((road.Lrsv.Content.AnchoredPosition.Y - before) * MathF.Sign(way), 900, 20000);
        }
        for (var share = 0f; share <= 1; share += 0.01f)
        {
            road.Lrsv.m_ScrollRect.VerticalPosition = share;
            Move(() => Host.Step());
        }

        void Move(Action step)
        {
            step();
            var content = road.Lrsv.Content;
            // Heights count from the bottom of the content. With a height of 10000 and a position
            // of 3000 the window reaches from 7000 down to 5080, and a stop counts as seen as soon
            // as its strip overlaps that range.
            var top = content.Height - content.AnchoredPosition.Y;
            var seen = map.Stops.Where(stop => stop.Stop.type == LevelRewardControl.Normal
                && stop.Edge < top && stop.Edge + RoadMap.Step > top - 1920).Select(static stop => stop.Stop.LevelNum.ToString());
            // Cells beyond the window are allowed; a station seen without its cell is not. The
            // check runs after each single frame, so a cell that is one frame late fails.
            Assert.Subset(road.Node.GetAllBelow<LevelRewardItem>().Select(static item => item.LevelTxt.Text).ToHashSet(), seen.ToHashSet());
        }
    }

    [Fact]
    public void ScrollingLeavesNothingBehind()
    {
        var road = Open(1200, 1190);
        // The first pass creates whatever is made once and kept. Only what grows after it counts
        // as left behind.
        ScrollThrough();
        var (nodes, memory) = (road.Node.Tree().Count(), GC.GetTotalMemory(forceFullCollection: true));
        for (var time = 0; time < 5; time++)
            ScrollThrough();

        Assert.Equal(nodes, road.Node.Tree().Count());
        // Memory may shrink by any amount but may grow by no more than 200,000 bytes over five
        // passes.
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - memory, long.MinValue, 200_000);

        void ScrollThrough()
        {
            for (var share = 0f; share <= 1; share += 0.004f)
            {
                road.Lrsv.m_ScrollRect.VerticalPosition = share;
                Host.Step();
            }
        }
    }

    [Fact]
    public void TheMarkerClimbsWithEachLevel()
    {
        // The road is never shown here, so the control is initialised by hand before its list is
        // read.
        UIManager.Ins.Control<LevelRewardControl>(UIKey.UI_LevelReward).Init();
        var map = new RoadMap(UIManager.Ins.Control<LevelRewardControl>(UIKey.UI_LevelReward).levelRewardList);
        // A level without a height counts as 0, which breaks the strict rise checked below once
        // the levels before it stand higher.
        var heights = Enumerable.Range(1, lastLevel).Select(level => map.HeightOfLevel(level) ?? 0).ToList();

        Assert.All(heights.Zip(heights.Skip(1)), static pair => Assert.True(pair.First < pair.Second));
        foreach (var (stop, edge) in map.Stops.Where(static stop => stop.Stop.type == LevelRewardControl.Normal))
            Assert.InRange(heights[stop.LevelNum - 1], edge + RoadMap.BendHeight, edge + RoadMap.Step);
    }

    [Fact]
    public void TheBackKeyLeadsHome()
    {
        Open(47);
        UIManager.Ins.OnClickBack();
        Host.Run(1);
        Assert.Equal(UIKey.UI_Main, UIManager.Ins.curUI);
    }
}
