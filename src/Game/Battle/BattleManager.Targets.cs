namespace BrickVolley;

public sealed partial class BattleManager
{
    /// <summary>On survival levels the rabbit decides.</summary>
    protected override void checkWin()
    {
        if (LevelManager.LevelTag != LevelMetrix.SURVIVAL)
            base.checkWin();
    }
}
