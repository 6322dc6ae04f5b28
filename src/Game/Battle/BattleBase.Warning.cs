namespace BrickVolley;

/// <summary>The row at the bottom blinks when bricks are about to reach it.</summary>
public abstract partial class BattleBase
{
    const float warningTime = 3;

    void ShowWarning()
    {
        warningfx.Active = true;
        if (EffectDataBase.GetEffect("warningfx") is { } template && battlepageControl is { } page)
        {
            var cells = LevelManager.Instance.battleLevelController.GetCellsByRow(0);
            foreach (var cell in cells)
            {
                var mark = ObjPoolManager.Instance.Get(template);
                mark.Position = cell.CenterPos();
                mark.LocalScale = LevelManager.Instance.mScaleV1;
                mark.Active = true;
                page.warings.Add(mark);
            }
            ListPool<GridCell>.Add(cells);
        }
        CallLater(nameof(recycleWarning), warningTime);
        CallEvery(nameof(playWarningSound), 0, 1);
    }

    /// <summary>Ends the danger warning.</summary>
    public void recycleWarning()
    {
        CancelCalls(nameof(playWarningSound));
        CancelCalls(nameof(recycleWarning));
        warningfx.Active = false;
        if (battlepageControl is not { } page)
            return;
        foreach (var mark in page.warings)
            ObjPoolManager.Instance.Recyle(mark);
        page.warings.Clear();
    }

    void playWarningSound() => GameSoundManager.instance.playSound("sound_leven_alert");
}
