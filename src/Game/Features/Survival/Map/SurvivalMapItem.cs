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

    /// <summary>On the highest strip with levels, and on all others.</summary>
    public Node m_topNeedShow = null!, m_topNotShow = null!;

    internal static SurvivalMapItem Build(ThemeBtnOffset places)
    {
        var item = new SurvivalMapItem
        {
            m_survivalBtnList = [.. places.v2List.Select(static _ => SurvivalBtn.Build())], btn_bg = new Button { GivesWay = false },
            m_topNeedShow = Kit.Picture("Ui/icon_flag", 130), m_topNotShow = Kit.Picture("Bricks/carrot", 90),
        };
        // Where nothing of the landscape stands.
        var side = 430 * MathF.Sign(places.v2List[2].X);
        item.Framed(1080, StripHeight).With(item.btn_bg.Framed(1080, StripHeight, new TouchArea()),
            item.m_topNeedShow.At(Align.Center, side, 20), item.m_topNotShow.At(Align.Center, side, 0));
        for (var slot = 0; slot < places.v2List.Count; slot++)
            item.With(item.m_survivalBtnList[slot].At(Align.Center, places.v2List[slot].X, places.v2List[slot].Y + StripHeight / 2));
        return item;
    }

    protected override void OnInit() => btn_bg.Clicked = () => EventManager.Instance.DispatchEvent(OZKEvent.EventType.SurvivalMapCloseUnlockInfo);

    protected override void OnRefresh(int index, object? data)
    {
        if (data is not SurvivalItemData levels)
            return;
        foreach (var (button, level) in m_survivalBtnList.Zip(levels.list))
            button.SetData(level, Map.OnBtnClickLevel);
        // The last strip may have fewer.
        for (var slot = 0; slot < m_survivalBtnList.Length; slot++)
            m_survivalBtnList[slot].Node.Active = slot < levels.list.Count;
    }

    protected internal override void OnAfterPopEnd()
    {
        base.OnAfterPopEnd();
        m_topNeedShow.Active = m_data?.Index == 1;
        m_topNotShow.Active = !m_topNeedShow.Active;
    }
}
