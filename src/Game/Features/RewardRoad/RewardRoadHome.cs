/*
 * Shows the next level reward on the home screen, with a bar of progress and, once the level is
 * reached, a gift to claim. Build makes both looks, and refreshLevelReward chooses between them
 * from the last level taken and the level on the Play button. GetLevelReward pays the stop kept in
 * nextReward and refreshes at once, so a further reward already reached appears straight away.
 * OpenRoad leads to the whole road and leaves a flag that spares the gift its entrance afterwards.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The next reward for reaching a level, and how near it is, beside Play.</summary>
public sealed class RewardRoadHome : HomePart
{
    /// <summary>The road of rewards was opened from here: the gift needn't appear anew.</summary>
    bool toLevelreward;

    /// <summary>
    /// Set by refreshLevelReward and paid by GetLevelReward, so a claim pays the reward that was
    /// last shown.
    /// </summary>
    LevelRewardStruct? nextReward;

    public Button btn_enterLevelReward = null!;
    public Slider LevelProgress = null!;
    public Image TipIcon = null!;
    public Label nextTxt = null!;
    public Button btn_getLevelReward = null!;

    /// <summary>Stands out while a reward waits; knows "apeear" and "idle".</summary>
    public Animator obj_getLevelReward = null!;

    public override IEnumerable<Button> OffWhileStarsFly => [btn_enterLevelReward];

    protected internal override Node Build()
    {
        TipIcon = Blank(100, 100);
        LevelProgress = Progress(Tone.Green, 168, 40);
        nextTxt = Words(MainMenu.levelKey, 36, 144, Tone.Blue.Letters);
        btn_enterLevelReward = new Button().Framed(176, 190, new TouchArea()).With(
            Plate("Ui/card_gold", 164, 150).With(TipIcon.At(Align.Center, 0, 6)).At(Align.Upper),
            LevelProgress.With(nextTxt.At(Align.Center, 0, 3)).At(Align.Lower, 0, -6));
        var rays = Picture("Sparks/rays", 280);
        rays.Color = Tone.Yellow.Light;
        rays.Node.Add(new Animator(new Animation("turn", 8).Turn("", Ease.Linear, (0, 0), (8, 360)).Loop()));
        btn_getLevelReward = new Button().Framed(190, 190, new TouchArea());
        // "apeear" leads into the looping "idle". Both zoom the child named "Gift" below, so the
        // rays and the button keep their size.
        obj_getLevelReward = new Animator(
            new Animation("idle", 1.4f).Zoom("Gift", Ease.InOutSine, (0, 1), (0.7f, 1.1f), (1.4f, 1)).Loop(),
            new Animation("apeear", 0.5f).Zoom("Gift", Ease.OutBack, (0, 0), (0.5f, 1)).Then("idle"));
        // Starts hidden; refreshLevelReward shows it when a reward waits.
        var claim = new RectNode("obj_getLevelReward", 190, 190, obj_getLevelReward).Hidden()
            .With(rays, Picture("Ui/icon_gift", 170).Named("Gift"), btn_getLevelReward);
        return new RectNode("LevelReward", 190, 230).With(btn_enterLevelReward.At(Align.Center), claim.At(Align.Center, 0, 30))
            .At(Align.Lower, -411, 227);
    }

    protected override void OnCreate()
    {
        Bind(btn_getLevelReward, _click_pass_level_reward, GetLevelReward);
        Bind(btn_enterLevelReward, _click_mid_survival, OpenRoad);
    }

    /// <summary>Counts up to the level that the Play button names. After the last gift only the way to the road is left.</summary>
    public void refreshLevelReward()
    {
        var taken = Player.AlreatyGetReardLevelNum;
        nextReward = Control<LevelRewardControl>(UIKey.UI_LevelReward).GetNextLevelReward(taken);
        Menu.road.RewardLevel = nextReward.LevelNum;
        var goal = nextReward.LevelNum;
        var isOver = nextReward.type == LevelRewardControl.End;
        LevelProgress.Node.Active = !isOver;
        nextTxt.Text = LanUtil.getValue(MainMenu.levelKey, goal);
        nextTxt.Node.Need<CLabel>().SetKeyValue(MainMenu.levelKey, goal.ToString());
        // Counts from the last reward taken: with 10 taken, a goal of 20 and level 15 shown, it is
        // 5 / 10 = 0.5. The cast keeps the fraction. At the road's end the goal is 0, and Max
        // keeps the divisor at 1.
        var progress = (float)(Menu.curShowLevel - taken) / Math.Max(1, goal - taken);
        LevelProgress.Value = progress;
        // Only the first resource gives the picture. The end stop has no list, so it gets the
        // trophy.
        if (nextReward.rewardList is [var first, ..])
            UIHelper.Instance.SetResImgByID(TipIcon, first, UIKey.UI_Main, 0.9f);
        else
            (TipIcon.Sprite, TipIcon.RectNode.Size) = (Art("Ui/icon_trophy"), new(100));
        // A player past the goal has more than 1, so the test is not for equality. The end is
        // ruled out by itself, since its progress can also pass 1.
        obj_getLevelReward.Node.Active = progress >= 1 && !isOver;
        if (!obj_getLevelReward.Node.Active)
            return;
        obj_getLevelReward.SetTrigger(toLevelreward ? "idle" : "apeear");
        toLevelreward = false;
    }

    void GetLevelReward()
    {
        // The end of the road has no rewards, so a click there pays nothing.
        if (nextReward?.rewardList is not { } rewards)
            return;
        // Hands over the difference, not the level: from 10 to 20 it is 10. This comes before the
        // refresh, which would otherwise find the same reward again.
        Manager.ChangeAlreadyLevelRewardNum(nextReward.LevelNum - Player.AlreatyGetReardLevelNum);
        // Passes a copy, because the list belongs to the config table.
        PlayerInfoHelper.Instance.Reward([.. rewards], G_get_scene._level_progress, RewardUIType.FlyOnly);
        refreshLevelReward();
    }

    void OpenRoad()
    {
        toLevelreward = true;
        UIManager.Ins.Show(UIKey.UI_LevelReward, destroyOther: false);
    }
}
