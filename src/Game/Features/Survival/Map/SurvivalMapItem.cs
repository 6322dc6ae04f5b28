namespace BrickVolley;

/// <summary>A strip of the new survival mode's map, with up to five levels.</summary>
public sealed class SurvivalMapItem : SurvivalMapStrip
{
    /// <summary>From one level to the next, and from the strip's lower edge to its first one.</summary>
    internal const float Step = 250, FirstLevel = 120;

    internal const float StripHeight = SurvivalMapPanel.OneMapBtnCount * Step;

    public SurvivalBtn[] m_survivalBtnList = [];

    /// <summary>The ground between the levels.</summary>
    public Button btn_bg = null!;

    /// <summary>The signpost of the highest strip with levels, and that of all others.</summary>
    public Node m_topNeedShow = null!, m_topNotShow = null!;

    public RectNode Signs = null!;

    internal static SurvivalMapItem Build(TrailLandscape land)
    {
        var item = new SurvivalMapItem
        {
            btn_bg = new Button { GivesWay = false }, m_topNeedShow = Sign("sign_home"), m_topNotShow = Sign("sign"),
        };
        item.m_survivalBtnList = [.. Enumerable.Range(0, SurvivalMapPanel.OneMapBtnCount).Select(_ => SurvivalBtn.Build(land))];
        item.Framed(1080, StripHeight).With(item.btn_bg.Framed(1080, StripHeight, new TouchArea()));
        foreach (var level in item.m_survivalBtnList)
            item.With(level.Stand);
        return item.With(item.Signs = new RectNode("Signs", 0, 0, new OnTrail(land)).With(
            new RectNode("Seen", 0, 0, new Fader()).With(item.m_topNeedShow, item.m_topNotShow)));

        // Its foot stands a little above the picture's lower edge.
        static Node Sign(string name) => Kit.Picture("Rabbit/" + name).At(Align.Lower, 0, -14);
    }

    protected override void OnInit() => btn_bg.Clicked = () => EventManager.Instance.DispatchEvent(OZKEvent.EventType.SurvivalMapCloseUnlockInfo);

    protected override void OnRefresh(int index, object? data)
    {
        if (data is not SurvivalItemData levels)
            return;
        foreach (var (button, level) in m_survivalBtnList.Zip(levels.list))
        {
            button.SetData(level, Map.OnBtnClickLevel, hasRabbit: level.levelNumber == Map.RabbitLevel);
            button.Stand.At(Align.Upper).AnchoredPosition = Map.GetBtnContentAnchorPos(level.levelNumber) - new Vector2(0, m_data!.AnchorPositionY);
        }
        // Where the way comes in from below.
        Signs.At(Align.Lower).AnchoredPosition = new(Map.BesideWay(m_data!.AnchorPositionY - StripHeight), 0);
        // The last strip may have fewer.
        for (var slot = 0; slot < m_survivalBtnList.Length; slot++)
            m_survivalBtnList[slot].Node.Active = slot < levels.list.Count;
    }

    protected internal override void OnAfterPopEnd()
    {
        base.OnAfterPopEnd();
        m_topNeedShow.Active = m_data?.Index == 1;
        m_topNotShow.Active = !m_topNeedShow.Active;
        // Before the next frame shows it.
        foreach (var part in Node.GetAllBelow<OnTrail>())
            part.Place();
    }
}
