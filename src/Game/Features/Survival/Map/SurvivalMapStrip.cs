namespace BrickVolley;

/// <summary>A row of the new survival mode's map. Nearer ones lie over those behind them.</summary>
public abstract class SurvivalMapStrip : VerticalScrollRectItem
{
    protected SurvivalMapPanel Map => Node.GetAbove<SurvivalMapPanel>()!;

    protected internal override void OnAfterPopEnd()
    {
        Node.Name = $"SurvivalMapItem_{m_data!.Index}";
        Map.PutInOrder(this);
    }
}

/// <summary>Below the first level and above the last one: there the land goes on alone.</summary>
public sealed class SurvivalMapTopItem : SurvivalMapStrip;

/// <summary>Where the levels of a strip lie, from the middle of its upper edge; the first one is the lowest.</summary>
[Copied]
public sealed record ThemeBtnOffset(List<Vector2> v2List);
