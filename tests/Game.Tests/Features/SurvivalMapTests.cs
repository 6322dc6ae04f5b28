/*
 * Drives the survival map as a player meets it after a battle, and checks the keys, the boxes that
 * they buy and the ways off the map. Return writes the numbers into Player and GlobalValue and
 * opens the panel; the tests then let time run on Host, click, and compare the panel's texts with
 * the player's numbers. Time matters here, because the counter starts with the keys from before
 * the battle and a box opens only later. Some tests restart the program to see what was saved.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

/// <summary>The map that new players have.</summary>
public sealed class SurvivalMapTests : HomeTest
{
    /// <summary>
    /// Counts of boxes already taken, after which a gift or a golden chest comes next. Each of the
    /// two costs ten keys, so 12 keys become 2 and 22 become 12.
    /// </summary>
    const int giftForTen = 2, goldForTen = 3;

    /// <summary>
    /// Looked up again at each use, because a restart or a change of screen can put another panel
    /// in its place.
    /// </summary>
    static SurvivalMapPanelA Map => World.Find<SurvivalMapPanelA>()!;

    static string Keys => Map.txt_keyPercent.Text;

    /// <summary>Comes back from a won battle.</summary>
    /// <param name="keys">With those that the battle has brought.</param>
    void Return(int boxes, int keys, int won, int mainLevel = 30, int level = 4)
    {
        (Player.CurrentLevelNum, Player.CurSurvivalLevelNum) = (mainLevel, level);
        (Player.GotServivalBoxNum, Player.KeyNum) = (boxes, keys);
        (GlobalValue.SurvivalKeyAdd, GlobalValue.showSurvivalUp) = (won, won > 0);
        // The numbers have to be set before this, as the panel counts up from the keys without
        // those just won: 12 keys with 3 won begin at "9/10".
        UIManager.Ins.Show(UIKey.UI_SurvivalMapPanelA);
        Host.Step(3);
    }

    [Fact]
    public void A_gift_opens_once_the_keys_are_there_and_costs_them_when_it_is_taken()
    {
        Return(giftForTen, keys: 12, won: 3);
        Assert.Equal(("9/10", 0.9f), (Keys, Map.sld_key.Value));
        // One second is too early for the gift; it may open only when the counter has had its time
        // to rise.
        Host.Run(1);
        Assert.False(UIManager.Ins.HasBox);
        Host.Run(2);
        Assert.Equal(("12/10", 12), (Keys, Player.KeyNum));

        // Put off, it waits.
        UIManager.Ins.OnClickBack();
        Host.Run(1);
        Assert.Equal((12, giftForTen), (Player.KeyNum, Player.GotServivalBoxNum));
        Click(Map.btn_OpenBox.Node);
        Host.Run(2);
        Click(World.Find<GiftBoxPanel>()!.btn_Claim.Node);
        // Only the claim takes the ten keys and raises the count of boxes. Opening the gift and
        // putting it off left both as they were.
        Assert.Equal((2, giftForTen + 1, "2/10"), (Player.KeyNum, Player.GotServivalBoxNum, Keys));
        var cards = Player.PropNums[(int)EPropType.Resurrection];
        Restart();
        StartScreens();
        Assert.Equal((2, giftForTen + 1, cards), (Player.KeyNum, Player.GotServivalBoxNum, Player.PropNums[(int)EPropType.Resurrection]));
    }

    /// <summary>It pays at once, and the box after it opens only when its diamonds have been seen.</summary>
    [Fact]
    public void The_golden_chest_opens_by_itself()
    {
        var diamonds = Player.Diamond;
        Return(goldForTen, keys: 22, won: 14);
        Host.Run(2.6f);
        // The chest has taken ten of the 22 keys without a click. The 12 that are left already pay
        // for the next box, which must still wait for OnClickContinue.
        Assert.Equal((12, "12/10", diamonds + 100), (Player.KeyNum, Keys, Player.Diamond));
        Host.Run(3);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
        World.Find<GoldBoxReward>()!.OnClickContinue();
        Host.Run(1);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
    }

    /// <summary>And back, as often as one likes.</summary>
    [Fact]
    public void The_last_rescue_leads_over_to_the_rabbit()
    {
        Return(8, keys: 2, won: 2, mainLevel: 99, level: 21);
        Host.Run(9);
        World.Find<SurvivalOpenBoxPanel>()!.btn_close.Clicked!();
        Host.Run(1);
        Assert.Equal((UIKey.UI_SurvivalMap, 1), (UIManager.Ins.curUI, Player.CurSurvivalLevelNum));
        // CurSurvivalLevelNum goes with the road on show: 21 in the pits, 1 with the rabbit. Each
        // crossing has to bring back the number of the other road.
        Click(World.Find<SurvivalMapPanel>()!.ToPits.btn_go.Node);
        Host.Run(1);
        Assert.Equal((UIKey.UI_SurvivalMapPanelA, 21, "20/20"), (UIManager.Ins.curUI, Player.CurSurvivalLevelNum, Keys));
        Click(Map.ToRabbit.btn_go.Node);
        Host.Run(1);
        Assert.Equal((UIKey.UI_SurvivalMap, 1), (UIManager.Ins.curUI, Player.CurSurvivalLevelNum));
        Restart();
        StartScreens();
        Assert.True(Player.HasRabbitRoad);
    }

    /// <summary>A gift left alone on the map costs nothing when another one is taken somewhere else.</summary>
    [Fact]
    public void Other_gifts_cost_no_keys()
    {
        Return(giftForTen, keys: 12, won: 0);
        Host.Run(1);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
        UIManager.Ins.OnClickBack();
        UIManager.Ins.Show(UIKey.UI_Main);
        Host.Step(3);
        // Sent while the main screen is up. If the gift put off on the map still answered to it,
        // ten keys would go and the count would rise to 3.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_ClaimGiftBox);
        Assert.Equal((12, giftForTen), (Player.KeyNum, Player.GotServivalBoxNum));
    }

    /// <summary>Nothing else answers until the player has pressed the way to the main road; without stamina the map answers again.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(0)]
    public void A_new_player_is_shown_what_opens_the_second_level(int stamina)
    {
        Manager.SetSp(stamina);
        Return(0, keys: 2, won: 2, mainLevel: 2, level: 2);
        Host.Run(4);
        Assert.True(Map.guideMask.Node.Active);
        // Neither the back key nor the close button may get past the mask, so both are tried
        // before the one target that answers.
        UIManager.Ins.OnClickBack();
        Click(Map.btn_close.Node);
        Assert.True(Map.guideMask.Node.Active);

        Click(Map.guideMask.TargetItem!);
        Assert.Equal(stamina > 0 ? UIKey.UI_Loading : UIKey.UI_SpBox, Shown[^1]);
        // The mask has to be gone only where the stamina box came instead of a level; otherwise
        // the player would be stuck behind it.
        Assert.Equal(stamina == 0, Map is { guideMask.Node.Active: false });
        // Only a level that is being loaded sets the tag. Without stamina the tag is compared with
        // itself, so that case asks nothing of it.
        Assert.Equal(stamina > 0 ? LevelMetrix.NORMAL_LEVEL : LevelManager.LevelTag, LevelManager.LevelTag);
    }

    /// <param name="tapped">Level 4 is next, and the main road has opened the first five.</param>
    [Theory]
    [InlineData(3, "adventure_text_already_finished")]
    [InlineData(4, null)]
    [InlineData(5, "adventure_text_complete_previous")]
    [InlineData(6, "tutorial_text_item_unlock")]
    public void Only_the_next_level_can_be_played(int tapped, string? answer)
    {
        Return(0, keys: 0, won: 0, mainLevel: 44);
        Host.Run(1);
        Map.OnClickItem(DataHelper.GetChallengeAVO(tapped)!, default);
        Host.Step(2);
        // No answer means that the level starts, in the scene of this mode. Otherwise nothing is
        // loaded and a tip gives the reason, a different one for a level already won, one after
        // the next, and one still closed by the main road.
        if (answer is null)
            Assert.Equal((UIKey.UI_Loading, tapped, "SurvivalBattleA"), (Shown[^1], LevelManager.LevelNumberToLoad, LevelManager.BattleScene));
        else
            Assert.Equal(LanUtil.getValue(answer, 45), World.Find<UpTip>()!.Node.GetBelow<Label>()!.Text);
    }

    [Fact]
    public void The_first_closed_level_leads_to_the_main_road()
    {
        Return(0, keys: 0, won: 0, mainLevel: 25);
        Host.Run(1);
        // Single also checks that just one level on the map offers the button. It loads the
        // player's own main level, 25, and not a survival level.
        Click(Assert.Single(Map.Node.GetAllBelow<SurvivalMapItemA>(), static level => level.btn_EnterNormalBattle.IsActive).btn_EnterNormalBattle.Node);
        Assert.Equal((UIKey.UI_Loading, LevelMetrix.NORMAL_LEVEL, 25), (Shown[^1], LevelManager.LevelTag, LevelManager.LevelNumberToLoad));
    }

    /// <summary>Whatever opens it today.</summary>
    [Fact]
    public void A_level_that_was_begun_stays_open()
    {
        Return(0, keys: 0, won: 0, mainLevel: 19);
        Assert.True(Map.Play.sign_play.Node.Active);
        // One recorded try opens level 4, which stands closed at main level 19. The map is already
        // drawn, so the sign goes only with Refresh.
        Manager.AddSurivalLevelPlayTimes(4);
        Map.Refresh();
        Assert.False(Map.Play.sign_play.Node.Active);
        Map.Play.btn_Play.Clicked!();
        Host.Step(2);
        Assert.Equal((UIKey.UI_Loading, 4), (Shown[^1], LevelManager.LevelNumberToLoad));
    }
}
