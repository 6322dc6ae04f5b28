/*
 * Runs the opening as a chain in which each step starts the next. showTargetPanel shows the medal
 * or the targets and books CloseTargetPanel for the end of the clip. That opens the guide for a
 * new brick or goes straight on to showRepeatWinBuff, whose coroutine frees the pause button and
 * leads to Battle.ChangeToPlay. A step that doesn't hand on leaves the battle waiting.
 */
namespace BrickVolley;

/// <summary>
/// How a level opens: its targets, a kind of brick that is new, the streak at stake, a prop that is new, the lesson that
/// is due. The battle waits for the end of all that.
/// </summary>
public sealed partial class BattlePanel
{
    /// <summary>
    /// Both have to equal the clip names in Banner and Medal, because the waiting times are looked
    /// up by them.
    /// </summary>
    const string targetAnimation = "UI_BattlePage_TargetBg_Anim";
    const string medalAnimation = "UI_medal_battle_tar_Anim";
    const string commonPictures = "Assets/Prefabs/Sprites/Common/";
    const string medalPictures = "Assets/Prefabs/Sprites/MedalRank/";

    /// <summary>The targets of a hard level, and of a normal one.</summary>
    public Animator HardTargetPanel = null!;

    public Animator NormalTagetPanel = null!;

    /// <summary>The strip with the targets moves into the banner that shows.</summary>
    public Image TargetParentTrans = null!;

    public Image[] Targets = [];
    public Label[] TargetNums = [];

    /// <summary>In place of the targets while the medal rank runs: the medal at stake.</summary>
    public Animator medalAni = null!;

    public MedalRankSld medalRankSld = null!;
    public Image img_medal_tar = null!;
    public Image img_medal_star = null!;
    public Label txt_medal_score = null!;

    /// <summary>
    /// Test levels show their targets even while the medal rank runs.
    /// </summary>
    void showTargetPanel()
    {
        if (Settings.IsMedalRankRunning && !LevelManager.IsTest)
        {
            ShowMedal();
            return;
        }
        ShowTargets(Level!);
        if (Level!.IsHard)
            ShowBanner(HardTargetPanel, NormalTagetPanel, "hard_bg02.png");
        else
            ShowBanner(NormalTagetPanel, HardTargetPanel, "ball_bg_04.png");
    }

    void ShowMedal()
    {
        medalAni.Node.Active = true;
        mMedalRankControl.GetCurReward(out var index);
        medalRankSld.Refresh(mMedalRankControl, index, showani: false);
        // The first entry into the level plays for gold with three stars, the second for silver
        // with two, and any other count for copper with one.
        var (medal, star) = Settings.MedalLevelEnterTimes switch
        {
            1 => ("gold", 3),
            2 => ("silver", 2),
            _ => ("copper", 1),
        };
        txt_medal_score.Text = Settings.MedalAtStake.ToString();
        SpriteHelper.SetImage(img_medal_tar, $"{medalPictures}medal_race_icon_{medal}_0.png", mUIKey, false);
        SpriteHelper.SetImage(img_medal_star, string.Format(ConstValue.UIRepeatWinStarPath, star), mUIKey, false);
        // Only gold medals still count for the gifts on the bar.
        medalAni.SetTrigger(star == 3 && !medalRankSld.Gotted[2].Active ? "goldTar" : "normalTar");
        // Measures the gold clip even when the plain one plays.
        CallLater(nameof(CloseTargetPanel), GameHelper.GetClipLength(medalAni, medalAnimation));
    }

    void ShowTargets(LevelConfigStruct level)
    {
        for (var i = 0; i < Targets.Length; i++)
        {
            var type = i < level.TargetTypes.Length ? level.TargetTypes[i] : WinConditonType.None;
            Targets[i].Node.Active = type != WinConditonType.None;
            if (type == WinConditonType.None)
                continue;
            SpriteHelper.SetTargetImage(Targets[i], GameHelper.GetBrickImgPathByWinConditionType(type), 126);
            // For AllBrick the number is counted on the field, and the level's own number is not
            // used.
            TargetNums[i].Text = (type == WinConditonType.AllBrick ? Battle.LeftBrickCount() : level.TargetNumbers[i]).ToString();
        }
    }

    /// <summary>
    /// No trigger is set here. The banner is switched off, dressed, and switched on at the end, so
    /// that its clip starts from the beginning with the strip already in place.
    /// </summary>
    void ShowBanner(Animator banner, Animator other, string ground)
    {
        banner.Node.Active = false;
        // CloseTargetPanel left it at zoom 0 if it was shown before.
        banner.Node.Zoom = 1;
        other.Node.Zoom = 0;
        // The new parent may have come from the other banner, so zoom and position are set again
        // for this board.
        TargetParentTrans.Node.SetParent(BoardOf(banner), keepPlace: false);
        TargetParentTrans.Node.Zoom = 1;
        TargetParentTrans.Node.LocalPosition = new(0, -18);
        SpriteHelper.SetImage(TargetParentTrans, commonPictures + ground, mUIKey, false);
        banner.Node.Active = true;
        CallLater(nameof(CloseTargetPanel), GameHelper.GetClipLength(banner, targetAnimation));
    }

    /// <summary>
    /// Clears away banners and medal alike, whichever was shown. With a brick guide due the chain
    /// stops here, and showRepeatWinBuff has to be called after the guide.
    /// </summary>
    void CloseTargetPanel()
    {
        HardTargetPanel.Node.Zoom = NormalTagetPanel.Node.Zoom = 0;
        medalAni.Node.Active = false;
        if (!LevelManager.IsTest && NewBrickGuideControl.Due is not null)
            UIManager.Ins.Show(UIKey.UI_NewBrickGuide);
        else
            showRepeatWinBuff();
    }

    /// <summary>
    /// Takes event arguments it doesn't use, so that it fits as an event handler as well as a
    /// direct call.
    /// </summary>
    void showRepeatWinBuff(EventArgsBase? args = null) => Run(ShowRepeatWinBuff());

    IEnumerator<Wait> ShowRepeatWinBuff()
    {
        foreach (var wait in Streak.Open())
            yield return wait;
        // Comes after the streak has been shown, so the opening can't be paused halfway.
        btn_pause.IsInteractable = true;
        if (Bars.IsBasic)
            Run(UIAniCheckGuide());
        else
            Battle.ChangeToPlay();
    }

    IEnumerator<Wait> UIAniCheckGuide()
    {
        // The lesson gives way to a prop that is new. In a test level neither is looked at, since
        // checkNewPropGet isn't even called.
        if (!LevelManager.IsTest && !PropBar.checkNewPropGet())
        {
            yield return Wait.Seconds(0.5f);
            mControl.CheckGuide();
        }
        // The props are usable before play begins, and the offer of the free ball comes once the
        // battle has been set going.
        Props.SetPropsEnabled(true);
        Battle.ChangeToPlay();
        SantaBallFreeTryControl.OfferWhenDue();
    }

    void CheckGuide(EventArgsBase? args) => mControl.CheckGuide();
}
