/*
 * Brings today's task into what the player sees after a win. Count books what the battle added to
 * several kinds of task, whichever of them is today's, and Refresh has the control load its state
 * again. HasNews then decides whether the strip is worth showing, and ShowNews fills the widgets
 * that BuildStrip made. ShowNews takes the data as present, so it may run only after HasNews was
 * true.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>How far today's task is. While Halloween runs, that has its place.</summary>
public sealed class DailyChallengeWin : WinPart
{
    public Slider sld_dailyActive = null!;
    public Image img_dailyIcon = null!;
    public Node obj_dailyActiveComplete = null!;
    public Label txt_dailyActive = null!;
    public Label txt_dailyActiveName = null!;

    static DailyActiveControl Today => UIManager.Ins.Control<DailyActiveControl>(UIKey.UI_DailyActive);

    public override int Order => 40;

    public override void Count(int stars)
    {
        // All tasks booked here get the same end, the coming midnight. Bricks count by their
        // number, a hard level or a first pass by one.
        var midnight = GameHelper.GetTomEarlyMorningTimeStamp();
        Add(EDailyActive.DestroyBrick, BattleManager.Instance.killBrickCount);
        if (LevelManager.IsHard)
            Add(EDailyActive.HardPass, 1);
        // Only a level won on its first entry counts as a first pass; after a second try the
        // number is 2 and nothing is added.
        if (Player.CurLevelEnterTimes == 1)
            Add(EDailyActive.FirstPass, 1);

        void Add(EDailyActive task, int n) => Manager.AddDailyActiveTar(task, midnight, n, false);
    }

    public override void Refresh() => Today.Init();

    protected internal override Node BuildStrip()
    {
        img_dailyIcon = Badge(110);
        txt_dailyActiveName = Text(34, 540);
        txt_dailyActive = Text(34, 400);
        obj_dailyActiveComplete = Done();
        sld_dailyActive = Progress(Tone.Blue, 480, 44);
        return StripOf(img_dailyIcon,
            Column(0, txt_dailyActiveName, sld_dailyActive.With(txt_dailyActive.At(Align.Center, 0, 2))), obj_dailyActiveComplete);
    }

    /// <summary>The task that every win advances shows always, others when this battle did.</summary>
    public override bool HasNews => !DataHelper.IsHalloweenEventOn()
        && Today.DailyActiveData?.dailyEventType is { } task && GameHelper.GetCurTimestamp() >= Player.DailyActiveTime
        && (task == EDailyActive.GetGold && Player.CurrentLevelNum > GameSetting.mDailyActiveUnlockLV || Player.DailyActiveChangeValue[(int)task]);

    public override void ShowNews()
    {
        var challenge = Today.DailyActiveData!;
        txt_dailyActiveName.Text = LanUtil.getValue(challenge.dailyEventName);
        // The suffix goes in front of the last four characters, so event_icon_3.png becomes
        // event_icon_3_01.png. That holds only for endings as long as ".png".
        SpriteHelper.SetImage(img_dailyIcon, ConstValue.UIDailyPath + challenge.iconResource.Insert(challenge.iconResource.Length - 4, "_01"),
            UIKey.UI_BattleTop, img_dailyIcon.RectNode.Height);
        ShowProgress(Today.Done, challenge.goalNum, txt_dailyActive, sld_dailyActive, obj_dailyActiveComplete);
    }
}
