namespace BrickVolley;

/// <summary>From the built level to the first aim; retry, next level, pause.</summary>
public abstract partial class BattleBase
{
    /// <summary>What the scene shows for this kind of level, when the battle's component is created.</summary>
    protected virtual void SetUpScene() { }

    /// <summary>Starts the battle once the field stands.</summary>
    public virtual void Begin() => throw NotYet();

    /// <summary>Plays the level again; false when it is won or stamina is lacking.</summary>
    public virtual bool Restart() => throw NotYet();

    public void NextLevel() => throw NotYet();

    public void QuitBattle() => LevelManager.Instance.QuitBattle();

    public bool IsPause
    {
        get => _isPause;
        set
        {
            _isPause = value;
            if (!BallShootPosT.Alive())
                return;
            foreach (var node in BallShootPosT.Children)
                if (value)
                    node.Get<Ball>()?.Pause();
                else
                    node.Get<Ball>()?.Resume();
        }
    }

    static NotImplementedException NotYet() => new("The turns of a battle aren't built yet");
}
