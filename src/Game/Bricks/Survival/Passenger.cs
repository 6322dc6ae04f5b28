namespace BrickVolley;

/// <summary>What stands on a moving table and goes where that goes.</summary>
public abstract class Passenger : BrickBehaviour
{
    const float rideTime = 0.5f;

    /// <summary>Goes with its table, as far as nothing is in the way.</summary>
    public void FollowMove(GridCell? target, Direction direction)
    {
        if (target is null || unit.GetMainCell() is not { } start)
            return;
        var goal = start;
        while (goal != target && goal.Neighbour(direction) is { } next && LevelManager.Instance.HasRoom(unit, next))
            goal = next;
        if (goal == start)
            return;
        HoldTurn(rideTime);
        Node.Need<Glide>().To(goal, rideTime, then: Arrive);
    }

    /// <summary>It may be next to the other one now.</summary>
    protected abstract void Arrive();

    /// <summary>A little longer, so that the turn hears how it ended.</summary>
    protected static void HoldTurn(float seconds) => BattleBase.Running?.WaitCounterPlusThenMinus(seconds + 0.05f);
}
