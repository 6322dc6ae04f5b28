/*
 * Closes the brick's harm flags while its unit is frozen and puts the earlier ones back when it
 * thaws. OnCellStateChange compares the unit's new state with isIce, so only the step into ice
 * records and replaces the flags.
 */
namespace BrickVolley;

/// <summary>While a brick is frozen, only props can hurt it.</summary>
public sealed partial class BrickBase
{
    public void RecordPreState()
    {
        (recordPreNoEnemy, recordPreBallT, recordPreLaserT) = (NoEnemy, BallT, LaserT);
        (recordPreBombT, recordPreLightingT, recordPreItemT) = (BombT, LightingT, ItemT);
        needRecord = true;
    }

    public void SetIceState()
    {
        NoEnemy = BallT = LaserT = BombT = LightingT = false;
        ItemT = true;
    }

    public void RecoverPreState()
    {
        // Runs on each change to a state other than ice, so without a waiting record it must leave
        // the flags alone.
        if (!needRecord)
            return;
        (NoEnemy, BallT, LaserT) = (recordPreNoEnemy, recordPreBallT, recordPreLaserT);
        (BombT, LightingT, ItemT) = (recordPreBombT, recordPreLightingT, recordPreItemT);
        needRecord = false;
    }

    void OnCellStateChange()
    {
        if (Unit is null)
            return;
        var wasIce = isIce;
        isIce = Unit.cellState == CellState.Ice;
        if (!isIce)
        {
            RecoverPreState();
        }
        else if (!wasIce)
        {
            // Recording comes first, because SetIceState overwrites the same six flags.
            RecordPreState();
            SetIceState();
        }
    }
}
