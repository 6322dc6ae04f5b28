namespace BrickVolley;

/// <summary>How the player changes the course of a battle: props, revive, undo.</summary>
public abstract partial class BattleBase
{
    /// <summary>After a loss: the rows go up again and the player aims.</summary>
    public void MoveUp(int lines) => throw NotYet();

    /// <summary>Takes the volley back.</summary>
    public virtual void Undo() => throw NotYet();
}
