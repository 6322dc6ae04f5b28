namespace BrickVolley;

/// <summary>Marks the valve that lets the water out.</summary>
sealed class ValveGuide : Component
{
    static readonly Vector2 outOfSight = new(0, 100);

    protected override void OnLateFrame()
    {
        // Only when it can be shot at.
        if (BattleBase.Running is not { CurBattleState: BattleBase.BattleStates.Play })
        {
            Node.Position = outOfSight;
            return;
        }
        var valve = LevelManager.Instance.battleLevelController.levelGrid.unitList.Find(static unit => unit.Get<WaterValve>() is not null);
        Node.Position = valve?.CenterPos() ?? outOfSight;
    }
}
