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
                mark.Child("Sign")!.Active = !IsBehindNumber(cell.CenterPos().X);
                page.warings.Add(mark);
            }
            ListPool<GridCell>.Add(cells);
        }
        CallLater(nameof(recycleWarning), warningTime);
        CallEvery(nameof(playWarningSound), 0, 1);
    }

    /// <summary>The number of balls must stay readable.</summary>
    bool IsBehindNumber(float x)
    {
        const float halfWidth = 0.95f;
        // It begins beside the ball and is about as wide as two.
        var middle = standing.Start.X + 1.4f * (BallConterTxt.Node.Position.X - standing.Start.X);
        return MathF.Abs(x - middle) < halfWidth;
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
