/*
 * Ends a lost battle: reports the loss, moves the state machine to Lose and makes the bricks in
 * row 0 blink. Fall_Enter calls doLose when a brick stands in that row after the rows have moved,
 * and MoveUp can revive the battle only from Lose.
 */
namespace BrickVolley;

/// <summary>A loss; the player may revive or try again.</summary>
public abstract partial class BattleBase
{
    public virtual void doLose()
    {
        if (!hasBegun)
            return;
        // A test reports and counts nothing, and quits by itself after testEndTime.
        if (LevelManager.IsTest)
        {
            fsm.ChangeState(BattleStates.Lose);
            ShowWhoCameThrough();
            GameSoundManager.instance.playSound("sound_game_fail");
            CallLater(nameof(QuitBattle), testEndTime);
            return;
        }
        RecordFirstResult();
        AnalyticLevelEnd(G_level_result._lose);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE);
        fsm.ChangeState(BattleStates.Lose);
        ShowWhoCameThrough();
        PlayerInfoManager.instance.addLosePlayerLevelScore();
        GameSoundManager.instance.playSound("sound_game_fail");
    }

    void ShowWhoCameThrough()
    {
        const float blink = 0.12f;
        BattleCamera.Shake(0.3f, new(0.12f), vibrato: 40);
        var units = LevelManager.Instance.GetCellUnitsByRowRange(0, 0);
        foreach (var unit in units)
            if (unit.Get<BrickBase>() is { IsLeaving: false, Sp: { } picture })
                Tween.Run(0, 0.8f, blink, glow => picture.Glow = glow, picture).With(Ease.InOutSine).Loop(4, thereAndBack: true);
        // The tweens hold the pictures, not this list, so it can go back to the pool while they
        // still run.
        ListPool<CellUnit>.Add(units);
    }

    /// <summary>For bricks that decide a survival level themselves.</summary>
    public virtual void DoSurivalModeLose() => doLose();
}
