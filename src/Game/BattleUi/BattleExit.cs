namespace BrickVolley;

/// <summary>The way out of a battle, as <see cref="BattleEntry"/> is the way in.</summary>
public static class BattleExit
{
    /// <param name="place">One of <see cref="SdkConst"/>: why the player leaves.</param>
    public static void Leave(string place)
    {
        LoadingControl.Go(LevelManager.SceneAfterBattle);
        BattleBase.Running?.recycleWarning();
        SDKManager.Instance.ShowIntersititialAD(place);
    }
}
