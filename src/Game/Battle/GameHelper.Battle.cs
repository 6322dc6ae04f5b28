/*
 * Answers yes-or-no questions from state held elsewhere, read anew at each call; with no battle
 * running, Pausing is false.
 */
namespace BrickVolley;

public static partial class GameHelper
{
    /// <summary>The running battle stands still.</summary>
    public static bool Pausing() => BattleBase.Running is { IsPause: true };

    /// <summary>Carrots hide in the levels.</summary>
    public static bool Eastering
    {
        get
        {
            var level = PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;
            var today = GetTodayYMD();
            // Both ends count: the first and last level and day still qualify.
            return level >= GameSetting.mEasterUnlock && level <= GameSetting.mEasterMax
                && today >= GameSetting.mEasterStartDay && today <= GameSetting.mEasterEndDay;
        }
    }
}
