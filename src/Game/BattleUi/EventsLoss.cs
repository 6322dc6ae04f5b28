using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Shows what the player's features would lose if the player gave up; each brings its <see cref="LossPart"/>.</summary>
public sealed class EventsLoss : Component
{
    internal LossPart[] Parts = [];

    public Label txt_EventsRewardInfo = null!;

    internal static EventsLoss Build()
    {
        var loss = new EventsLoss { txt_EventsRewardInfo = Text(50, 700).Dark(), Parts = ScreenPart.All<LossPart>() };
        loss.txt_EventsRewardInfo.RectNode.Height = 190;
        var row = new RectNode("Lost", 720, 220, new RowLayout { Spacing = 70, Align = Align.Center });
        foreach (var part in loss.Parts)
            row.With(part.Build());
        return loss.Framed(720, 450).With(row.At(Align.Upper, 0, -18), loss.txt_EventsRewardInfo.At(Align.Lower));
    }

    /// <summary>False when there is nothing to lose.</summary>
    public bool Refresh()
    {
        var lost = Parts.Where(static part => part.IsAtStake).ToList();
        foreach (var part in Parts)
            part.Node.Active = lost.Contains(part);
        foreach (var part in lost)
            part.Refresh();
        if (lost.Count > 0)
            txt_EventsRewardInfo.Text = LanUtil.getValue(lost[^1].Warning(lost.Count == 1));
        return lost.Count > 0;
    }
}
