namespace BrickVolley;

/// <summary>A sleeping copy of all units with everything they are, taken before each volley.</summary>
public sealed partial class LevelGrid
{
    [NotCopied] Node? CopyUnitContainer;

    public bool HasCopy => CopyUnitContainer is { ChildCount: > 0 };

    public void CopyUnitContent()
    {
        DropCopy();
        CopyUnitContainer = UnitsContainer.CopyAsleep(Node);
        CopyUnitContainer.Name = nameof(CopyUnitContainer);
        foreach (var unit in CopyUnitContainer.Children.ToArray())
            if (unit.Get<BrickBase>() is { IsLeaving: true })
                unit.DestroyNow();
    }

    void DropCopy()
    {
        CopyUnitContainer?.Destroy();
        CopyUnitContainer = null;
    }

    public void DoCancel()
    {
        if (CopyUnitContainer is not { ChildCount: > 0 } copy)
            return;
        CopyUnitContainer = null;
        ClearAllUnits();
        // Cells may have been kept free for bricks that will never come now.
        foreach (var cell in cellList)
            cell.ClearUnit();
        foreach (var node in copy.Children.ToArray())
        {
            var unit = node.Need<CellUnit>();
            PlaceUnit(unit, unit.GetMainCell(), true);
        }
        copy.Destroy();
    }
}
