namespace BrickVolley;

public sealed partial class LevelManager
{
    /// <summary>
    /// Puts a new brick onto the field while the battle runs; what stands there goes. Null where it doesn't fit.
    /// </summary>
    public CellUnit? Spawn(BrickType kind, int cell, int hp)
    {
        var grid = battleLevelController.levelGrid;
        var unit = grid.CreateUnitInBattle(new() { PrefabIndex = BrickDataBase.GetIndex(kind.ToString()), CellIndex = cell, HpValue = hp });
        if (unit.GetMainCell() is null)
        {
            ObjPoolManager.Instance.Recyle(unit);
            return null;
        }
        unit.Node.LocalScale = mScaleV1;
        unit.Node.Need<BrickBase>().InitMaxHp(hp);
        SetIndex(unit);
        return unit;
    }
}
