/*
 * Counts a win towards the cactus and shows the progress on a strip after the battle. Count adds
 * the point, HasNews decides whether there is something to show, and ShowNews fills the bar over
 * the stretch between two targets. ShowNews relies on the checks in HasNews: with a score past the
 * last target it would find no stretch to show. A full bar brings out the gift, and a press on the
 * strip takes it.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Each win with a network is a point on the way to the next gift, which can be taken right there.</summary>
public sealed class CactusWin : WinPart
{
    ResVO? cactusReward;

    public Button btn_cactus = null!;
    public Slider sld_Cactus = null!;
    public Label txt_CactusPercent = null!;
    public OneShotBoxOfGift CactusReward = null!;

    static CactusBoxControl Box => UIManager.Ins.Control<CactusBoxControl>(UIKey.UI_CactusBox);

    public override int Order => 20;

    public override void Count(int stars)
    {
        // A negative EnterTimes fails the pattern as a missing event does, so wins start to count
        // when the cactus box has been opened.
        if (!WebRequest.IsReachable || DataHelper.GetRunningEvent(E_EventSign.Cactus) is not { EnterTimes: >= 0 })
            return;
        Box.AddPoint();
        Settings.CactusLevelCount++;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    protected internal override Node BuildStrip()
    {
        sld_Cactus = Progress(Tone.Green, 480, 50);
        txt_CactusPercent = Text(38, 400);
        CactusReward = OneShotBoxOfGift.Build(UIKey.UI_BattleTop, 110);
        var strip = StripOf(Picture("Events/cactus_2", 110), sld_Cactus.With(txt_CactusPercent.At(Align.Center, 0, 2)), CactusReward);
        strip.Need<Image>().TakesPointer = true;
        // The button is part of the strip itself, so switching off its node later takes the whole
        // strip away.
        btn_cactus = strip.Add(new Button());
        return strip;
    }

    protected override void OnCreate() => btn_cactus.Clicked = OnClickGetCactusReward;

    public override bool HasNews
    {
        get
        {
            var score = Events.CactusScore;
            if (!Events.OpenCactus || score <= 0)
                return false;
            Box.Init();
            var targets = DataHelper.GetEventGiftTargets(E_EventSign.Cactus)!;
            // Between targets there is progress to show; exactly on a target there is news just
            // while its gift waits. With a last target of 10, a score of 11 shows nothing.
            return score <= targets[^1] && (!targets.Contains(score) || Box.NeedGetReward());
        }
    }

    public override void ShowNews()
    {
        var targets = DataHelper.GetEventGiftTargets(E_EventSign.Cactus)!;
        // A score equal to a target still belongs to the stretch that ends there. With targets 3
        // and 8, a score of 8 shows 5/5 and a full bar, and 9 would begin the next stretch.
        var next = targets.FindIndex(static target => Events.CactusScore <= target);
        var from = next == 0 ? 0 : targets[next - 1];
        var (passed, span) = (Events.CactusScore - from, targets[next] - from);
        // Earned ones are taken in their order.
        cactusReward = DataHelper.GetResVO(DataHelper.GetEventRewardIds(E_EventSign.Cactus)![2 * Math.Min(next, Box.GettedGiftNum)]);
        btn_cactus.IsInteractable = CactusReward.Node.Active = false;
        txt_CactusPercent.Text = $"{passed}/{span}";
        var share = (float)passed / span;
        // The bar may still hold the share of an earlier stretch. If the new share is not larger,
        // it starts from empty, so that the bar still rises.
        if (share <= sld_Cactus.Value)
            sld_Cactus.Value = 0;
        Slide(sld_Cactus, share, () =>
        {
            if (passed < span)
                return;
            btn_cactus.IsInteractable = true;
            CactusReward.Node.Active = true;
            CactusReward.RefreshUI(cactusReward);
        });
    }

    void OnClickGetCactusReward()
    {
        GameWinPanel.Report(G_battle_win_scene_g_act._click_cactus_reward);
        // The gift becomes active when the bar has filled up, so earlier presses end here.
        if (!CactusReward.Node.Active || cactusReward is null)
            return;
        GameSoundManager.instance.playSound("button");
        btn_cactus.Node.Active = false;
        // CactusBoxPanel reads this flag to decide whether to play the growth. Cleared, the box
        // opens with the cactus at rest.
        GlobalValue.cactusShowUp = false;
        Box.MarkTaken();
        PlayerInfoHelper.Instance.Reward([cactusReward.id, 1], G_get_scene._active_cactus, RewardUIType.Normal);
    }
}
