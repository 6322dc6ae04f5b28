using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Shows what running events would lose if the player gave up: a row of wins, a good medal.</summary>
public sealed class EventsLoss : Component
{
    const float pictureSize = 220;

    public Node obj_reapeatWin_Loss = null!;
    public Image img_repeatwin = null!;
    public Image img_repeatStar = null!;
    public Node obj_medal_loss = null!;
    public Label txt_MedalNum = null!;
    public Label txt_EventsRewardInfo = null!;

    internal static EventsLoss Build()
    {
        var loss = new EventsLoss
        {
            img_repeatwin = new Image(Assets.Get<Sprite>(ConstValue.UIEventIconPath + "level01.png")) { TakesPointer = false }.Framed(pictureSize, pictureSize),
            img_repeatStar = new Image(Assets.Get<Sprite>(ConstValue.UIEventIconPath + "level01_1.png")) { TakesPointer = false }.Framed(90, 90),
            txt_MedalNum = Text(62, 180, Tone.Yellow.Letters),
            txt_EventsRewardInfo = Text(50, 700).Dark(),
        };
        loss.obj_reapeatWin_Loss = loss.img_repeatwin.With(loss.img_repeatStar.At(Align.LowerRight, 0, 0));
        loss.obj_medal_loss = Picture("Ui/icon_medal", pictureSize).With(loss.txt_MedalNum.At(Align.Lower, 0, -26));
        loss.txt_EventsRewardInfo.RectNode.Height = 190;
        return loss.Framed(720, 450).With(
            new RectNode("Lost", 720, pictureSize, new RowLayout { Spacing = 70, Align = Align.Center })
                .With(loss.obj_reapeatWin_Loss, loss.obj_medal_loss).At(Align.Upper, 0, -18),
            loss.txt_EventsRewardInfo.At(Align.Lower));
    }

    /// <summary>False when there is nothing to lose.</summary>
    public bool Refresh()
    {
        var events = UIManager.Ins.Control<EventsControl>(UIKey.UI_Events);
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        var (hasStreak, hasMedal) = (events.OpenRepeatedWin && events.TempRepeatedWinCount > 0, settings.IsMedalRankRunning);
        obj_reapeatWin_Loss.Active = hasStreak;
        obj_medal_loss.Active = hasMedal;
        if (hasStreak && events.GetRepeatWinLv(events.TempRepeatedWinCount) is > 0 and var level)
            BattleLook.ShowStreak(level, img_repeatwin, img_repeatStar);
        txt_MedalNum.Text = settings.MedalAtStake.ToString();
        txt_EventsRewardInfo.Text = LanUtil.getValue(
            !hasMedal ? "back_quit_button_Settlement2" : hasStreak ? "back_quit_button_Settlement3" : "back_quit_button_Settlement1");
        return hasStreak || hasMedal;
    }
}
