/*
 * Ends a one-shot level as lost when the balls' fall begins after a volley was fired. A test level
 * only gets doLose; otherwise the loss is booked, reported and heard before the state changes.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley;

/// <summary>A one-shot level must be won by its first volley.</summary>
public sealed class OneShootBattleManager : Component
{
    static BattleManager Battle => BattleManager.Instance;

    /// <summary>Volleys fired and not taken back.</summary>
    public static int shootCount => Battle.Alive() ? Battle.mRound : 0;

    void OnFallEnter()
    {
        if (LevelManager.LevelTag != LevelMetrix.ONE_BALL_LEVEVEL || shootCount == 0)
            return;
        if (LevelManager.IsTest)
        {
            Battle.doLose();
            return;
        }
        Battle.Lose();
        Battle.AnalyticLevelEnd(G_level_result._lose);
        GameSoundManager.instance.playSound("sound_game_fail");
        Battle.fsm.ChangeState(States.Lose);
        // Comes last, so that the battle is already lost when OneShotBattlePanel shows its sign.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE);
    }
}
