namespace BrickVolley;

/// <summary>Marks the valve that lets the water out.</summary>
sealed class ValveGuide : Component
{
    protected override void OnLateFrame()
    {
        var valve = LevelManager.Instance.battleLevelController.levelGrid.unitList.Find(static unit => unit.Get<WaterValve>() is not null);
        // Where there is none, nobody sees the mark.
        Node.Position = valve?.CenterPos() ?? new(0, 100);
    }
}
