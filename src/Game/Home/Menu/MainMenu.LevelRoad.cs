/*
 * Keeps the Play button and the reward bar in step with the player's level. ShowLevel sets the
 * button's number and has RefreshEnterGameBtn choose the normal or hard look. refreshLevelReward
 * looks up the next reward, fills the bar and offers the reward once the bar is full;
 * GetLevelReward pays it and refreshes again, which moves on to the one after.
 */
namespace BrickVolley;

/// <summary>The Play button, the level that it starts, and the next reward of the level road.</summary>
public sealed partial class MainMenu
{
    const string levelKey = "ui_home_level-popup_title";

    /// <summary>The level that the Play button names: the old one until the screen has shown the win.</summary>
    int curShowLevel;

    /// <summary>1 while that is so.</summary>
    int UpLevelNum;

    /// <summary>
    /// Stays set until a refresh finds a reward waiting.
    /// </summary>
    bool toLevelreward;
    LevelRewardStruct? nextReward;

    public Label PlayBtnTxt = null!;
    public Node obj_hard = null!;
    public Node obj_normalBattleBtn = null!;
    public Node obj_hardBattleBtn = null!;
    public Node enterBattleBtnEff = null!;
    public Animator enterGameBtnAni = null!;
    public HomeRoad road = null!;
    public Slider LevelProgress = null!;
    public Image TipIcon = null!;
    public Label nextTxt = null!;

    /// <summary>Stands out while a reward waits; knows "apeear" and "idle".</summary>
    public Animator obj_getLevelReward = null!;

    void ShowLevel(int level)
    {
        curShowLevel = level;
        PlayBtnTxt.Text = LanUtil.getValue(levelKey, level);
        PlayBtnTxt.Node.Need<CLabel>().SetKeyValue(levelKey, level.ToString());
        RefreshEnterGameBtn(LevelDatabase.GetLevelData(level));
    }

    public void RefreshEnterGameBtn(LevelData? levelData)
    {
        // Without a level's header the button keeps its former look.
        if (levelData?.levelConfig is not { } header)
            return;
        obj_normalBattleBtn.Active = !header.IsHard;
        obj_hardBattleBtn.Active = obj_hard.Active = header.IsHard;
        PlayBtnTxt.Style = (header.IsHard ? Tone.Purple : Tone.Green).Letters;
    }

    public void refreshLevelReward()
    {
        var taken = Player.AlreatyGetReardLevelNum;
        nextReward = Control<LevelRewardControl>(UIKey.UI_LevelReward).GetNextLevelReward(taken);
        road.RewardLevel = nextReward.LevelNum;
        LevelProgress.Node.Parent!.Active = nextReward.type != LevelRewardControl.End;
        if (nextReward.type == LevelRewardControl.End)
        {
            obj_getLevelReward.Node.Active = false;
            return;
        }
        nextTxt.Text = nextReward.LevelNum.ToString();
        // The share of the way from the last reward taken to the next, which must lie at a higher
        // level. With 10 taken, the next at 20 and the player at 16, a win not yet shown gives (16
        // - 1 - 10) / 10 = 0.5. UpLevelNum is then cleared, so the next refresh gives 0.6.
        var progress = (float)(Player.CurrentLevelNum - UpLevelNum - taken) / (nextReward.LevelNum - taken);
        UpLevelNum = 0;
        LevelProgress.Value = progress;
        if (nextReward.rewardList is [var first, ..])
            UIHelper.Instance.SetResImgByID(TipIcon, first, mUIKey, 0.9f);
        btn_getLevelReward.Node.Active = obj_getLevelReward.Node.Active = progress >= 1;
        if (progress < 1)
            return;
        // The node has just been made active above, before the trigger is set.
        obj_getLevelReward.SetTrigger(toLevelreward ? "idle" : "apeear");
        toLevelreward = false;
    }

    void GetLevelReward()
    {
        if (nextReward?.rewardList is not { } rewards)
            return;
        // Passes the distance and not the level: from 10 to 20 it is 10.
        Manager.ChangeAlreadyLevelRewardNum(nextReward.LevelNum - Player.AlreatyGetReardLevelNum);
        PlayerInfoHelper.Instance.Reward([.. rewards], G_get_scene._level_progress, RewardUIType.FlyOnly);
        refreshLevelReward();
    }
}
