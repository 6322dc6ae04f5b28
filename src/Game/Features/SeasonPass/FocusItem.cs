/*
 * Shows the rewards of the next big level at the bottom of the star track and slides away when it
 * would be in the way. Show hands it the season's data, and each scroll of the list calls Follow,
 * which works out from the scroll position which level to preview and whether the strip is
 * unneeded or covers a claimable reward. OnFrame turns those two flags into movement, with a delay
 * for the second. A press on either reward passes the previewed level to Pressed.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The strip below the star track: shows what the next big level brings, and leads there.</summary>
public sealed class FocusItem : Component
{
    public const float Height = 300;

    const float m_durationTime = 0.5f;

    /// <summary>What is to be claimed may pass below it, but not stay there.</summary>
    const float patience = 0.6f;

    ClaimRewardControlA m_recordData = null!;
    Tween? slide;
    /// <summary>
    /// isUp is where the strip is heading, not where it is; the other two are set by Follow and
    /// acted on in OnFrame.
    /// </summary>
    bool isUp = true, isUnneeded, isOverClaim;
    float overClaimFor;

    public ScrollArea m_sr = null!;
    public Label m_leftTxt = null!;
    public Label m_rightTxt = null!;
    public Label m_middleTxt = null!;
    public OneShotBoxOfGift m_leftItem = null!;
    public OneShotBoxOfGift m_rightItem = null!;
    public Button m_leftFocusBtn = null!;
    public Button m_rightFocusBtn = null!;

    /// <summary>Told the level that it shows, counted from 1.</summary>
    public Action<int>? Pressed { get; set; }

    public int m_currentFocusRewardLevelRecord { get; private set; }

    internal static FocusItem Build(ScrollArea list)
    {
        var strip = new FocusItem { m_sr = list, m_middleTxt = Text(68, 140, Tone.Yellow.Letters) };
        (strip.m_leftFocusBtn, strip.m_leftItem, strip.m_leftTxt) = Reward(Color.White.WithAlpha(0.16f));
        (strip.m_rightFocusBtn, strip.m_rightItem, strip.m_rightTxt) = Reward(Tone.Yellow.Light.WithAlpha(0.42f));
        var kite = Picture("SeasonPass/kite_level_current", 206);
        // The columns match those of the rows above: 500 - 540 = -40 for the kite, -40 - 276 =
        // -316 for the free reward and 302 for the golden one.
        return new RectNode("Strip", strip).With(
            Plate("Ui/bar_bottom", 100, 100).Filling(-10, -60, -10),
            new TouchArea().Framed(10, 10).Filling(),
            strip.m_leftFocusBtn.At(Align.Center, ClaimRewardItemA.StringX - 540 - 276, -10),
            kite.At(Align.Center, ClaimRewardItemA.StringX - 540, -14)
                .With(strip.m_middleTxt.At(Align.Center, 0, 12), Picture("Ui/icon_crown", 100).At(Align.Upper, 0, 62)),
            strip.m_rightFocusBtn.At(Align.Center, 302, -10)).Need<FocusItem>();
    }

    static (Button, OneShotBoxOfGift, Label) Reward(Color light)
    {
        var gift = OneShotBoxOfGift.Build(UIKey.UI_ClaimRewardA, 190);
        var number = Text(52, 200);
        var button = new Button().Framed(330, 260, new TouchArea());
        return (button.With(
            Frame(330, 290, Rays(420, light, 20).At(Align.Center)), gift.At(Align.Center, 0, 16), number.At(Align.Center, 96, -70)), gift, number);
    }

    protected override void OnCreate()
    {
        m_leftFocusBtn.Clicked = m_rightFocusBtn.Clicked = () => Pressed?.Invoke(m_currentFocusRewardLevelRecord);
        m_sr.Scrolled += _ => Follow();
    }

    public void Show(ClaimRewardControlA season)
    {
        m_recordData = season;
        // No level is numbered 0, so this makes Follow fill in the preview anew even if the level
        // is the same as before.
        m_currentFocusRewardLevelRecord = 0;
        Follow();
    }

    protected override void OnFrame()
    {
        // Counts only while a reward stays covered and drops to zero as soon as it is free, so
        // rows that pass quickly do not move the strip.
        overClaimFor = isOverClaim ? overClaimFor + Clock.Delta : 0;
        Slide(!isUnneeded && overClaimFor < patience);
    }

    void Follow()
    {
        if (m_recordData?.mDataList is not { Count: > 0 } levels || m_sr.Content is not { } content)
            return;
        var view = ((RectNode)content.Parent!).Height;
        var scrolled = content.AnchoredPosition.Y - ClaimRewardItemA.AboveFirst;
        // The row, counted from 0 and with fractions, whose lower edge meets that of the view: 4
        // means that the fifth row is just fully in sight.
        var bottom = (scrolled + view) / ClaimRewardItemA.Height - 1;
        // Rounds down to a multiple of BigLevels and goes one step on. If BigLevels were 10, a
        // bottom of 9.5 would give 10 and one of 12.4 would give 20. Negative values count as 0.
        var level = (int)Math.Max(0, bottom) / ClaimRewardControlA.BigLevels * ClaimRewardControlA.BigLevels + ClaimRewardControlA.BigLevels;
        // Past the last big level the old preview stays; an unchanged level is not filled in
        // again.
        if (level <= levels.Count && level != m_currentFocusRewardLevelRecord)
            Preview(level, levels[level - 1]);
        // With 30 levels the strip goes once bottom passes 28.5, when half of the last row is in
        // sight.
        isUnneeded = bottom > levels.Count - 1.5f || m_recordData.IsComplete;
        // Only the first claimable level of each track is looked at; FindIndex gives -1 if there
        // is none, which Covers turns down.
        isOverClaim = Covers(levels.FindIndex(static one => one.freeCanGet)) || Covers(levels.FindIndex(static one => one.goldCanGet));

        bool Covers(int index)
        {
            // The row's lower edge, measured down from the top of the view. It is covered when it
            // reaches more than 20 into the strip while the row's top is still in sight: in a view
            // of 1500, between 1220 and 1804.
            var end = (index + 1) * ClaimRewardItemA.Height - scrolled;
            return index >= 0 && end > view - Height + 20 && end < view + ClaimRewardItemA.Height;
        }
    }

    void Preview(int level, ClaimRewardItemDataA rewards)
    {
        m_currentFocusRewardLevelRecord = level;
        m_middleTxt.Text = level.ToString();
        RewardCloud.Fill(m_leftItem, m_leftTxt, rewards.FreeData.reward);
        RewardCloud.Fill(m_rightItem, m_rightTxt, rewards.GoldPassData.reward);
    }

    void Slide(bool up)
    {
        if (up == isUp)
            return;
        isUp = up;
        // The old movement has to end first, or two tweens would pull at the same position.
        slide?.Stop();
        slide = RectNode.MoveAnchoredTo(new(0, up ? 0 : -Height - 90), m_durationTime);
    }
}
