/*
 * Shows the medal round as a card on the events page, with three gifts that carry a mark once they
 * are taken. Build makes gifts and marks in the order of sizes, and ShowProgress fills them by the
 * same index from the event's row. Open leads to the invitation or to the table, depending on the
 * saved stage.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The medal round on the events page, with the gifts for its gold medals.</summary>
public sealed class RDItem : EventItem
{
    static readonly float[] sizes = [88, 98, 108];

    public OneShotBoxOfGift[] Gifts = [];
    public Node[] Gotted = [];

    public override E_EventSign Sign => E_EventSign.MedalRank;

    protected override Color Edge => Color.Hex("#2B2263");

    protected override bool TellsWhatItIs => ShowNew() || Settings.MedalRank == MedalStage.Open;

    /// <summary>
    /// The time is compared first, so the control is asked only after the end has passed; in the
    /// end second itself nothing is owed yet.
    /// </summary>
    protected override bool OwesResult =>
        GameHelper.GetCurTimestamp() > Settings.MedalRankEndTime && Control<MedalRankControl>(UIKey.UI_MedalRank).OwesResult;

    protected internal override RectNode Build()
    {
        Gifts = [.. sizes.Select(static size => OneShotBoxOfGift.Build(UIKey.UI_Events, size))];
        Gotted = [.. sizes.Select(static _ => (Node)Picture("Ui/icon_badge_check", 54))];
        foreach (var (gift, got) in Gifts.Zip(Gotted))
            gift.With(got.At(Align.LowerRight, 8, -6));
        return Card("event_medals", 300, BuildPicture(300).At(Align.Center, -338, 30),
            Heading(570).At(Align.UpperLeft, 308, -14),
            State(590, 84, Row(14, [.. Gifts.Select(static gift => gift.Node)])).At(Align.UpperLeft, 312, -112),
            Clock().At(Align.UpperRight, -26, -214));
    }

    protected internal override RectNode BuildPicture(float height)
    {
        var trophy = Picture("Events/trophy_laurel", height).RectNode;
        trophy.Add(new Animator(new Animation("sway", 3.2f).Turn("", Ease.InOutSine, (0, -2), (1.6f, 2), (3.2f, -2)).Loop()));
        return Frame(trophy.Width, height, trophy);
    }

    protected override void ShowProgress()
    {
        MedalRankOpenControl.CheckOpen();
        var row = DataHelper.GetEventsVO(Sign)!;
        for (var i = 0; i < Gifts.Length; i++)
        {
            // rewardIds has two entries for a gift, and the first names what is shown: the third
            // gift reads entry 4. giftTargets has one for each.
            Gifts[i].RefreshUI(DataHelper.GetResVO(row.rewardIds[2 * i]));
            Gotted[i].Active = Settings.MedalGotRewardScore >= row.giftTargets[i];
        }
    }

    /// <summary>
    /// Only an invited player gets the invitation; any other stage opens the table.
    /// </summary>
    protected override void Open() => UIManager.Ins.Show(Settings.MedalRank == MedalStage.Open ? UIKey.UI_MedalRankOpen : UIKey.UI_MedalRank);
}
