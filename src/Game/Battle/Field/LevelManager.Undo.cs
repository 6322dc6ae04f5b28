namespace BrickVolley;

/// <summary>The field as it was when the volley began.</summary>
public sealed partial class LevelManager
{
    /// <summary>What came onto the field since then, and from where in the level.</summary>
    readonly List<(CellUnit Unit, GridCell From)> enteredUnits = [];

    int loadRowBefore;

    public void CopyUnitContent()
    {
        battleLevelController.levelGrid.CopyUnitContent();
        loadRowBefore = currentLoadRow;
        enteredUnits.Clear();
    }

    public void DoCancle()
    {
        if (!battleLevelController.levelGrid.HasCopy)
            return;
        foreach (var (unit, from) in enteredUnits)
        {
            if (!unit.Alive() || unit.ListedOn != battleLevelController.levelGrid || unit.Get<BrickBase>() is { IsLeaving: true })
                continue;
            RemoveUnitFromBattleGrid(unit);
            levelController.levelGrid.PlaceUnit(unit, from, true);
        }
        enteredUnits.Clear();
        currentLoadRow = loadRowBefore;
        battleLevelController.levelGrid.DoCancel();
        ClearDic();
    }
}
