namespace BrickVolley;

/// <summary>The end of a battle.</summary>
public abstract partial class BattleBase
{
    public virtual void doWin() => throw NotYet();

    public virtual void doLose() => throw NotYet();

    public void DoSurivalModeWin()
    {
        if (!_reStart)
            doWin();
    }

    public virtual void DoSurivalModeLose() => doLose();

    public void AnalyticLevelEnd(string result) => throw NotYet();

    /// <summary>After a win: score, stars, the player's progress, and the rest of the field goes brick by brick.</summary>
    public IEnumerator<Wait> DoAddEndScore() => throw NotYet();
}
