namespace BrickVolley;

/// <summary>Rockets that find their way to the brick that matters most.</summary>
public static class Rockets
{
    public const float FlightTime = 1.5f;

    const int harm = BrickBase.SureKill;
    const float waitTime = 2.1f;

    /// <param name="shoot">Shows the flight, from where to where in how many seconds.</param>
    public static void Fire(BattleBase battle, CellUnit from, Action<Vector2, Vector2, float> shoot)
    {
        Vector2 aim;
        if (battle.GetMissileTarget() is { } target)
        {
            GameSoundManager.instance.playSound("sound_rocket_fly");
            GameSoundManager.instance.playSoundDelay("sound_rocket_boom", FlightTime);
            aim = Strike(battle, target);
        }
        else
        {
            aim = LevelManager.Instance.GetRandomCellInBattle().CenterPos();
        }
        shoot(from.CenterPos(), aim, FlightTime);
        battle.WaitCounterPlusThenMinus(waitTime);
    }

    /// <summary>Hurts the target when the rocket arrives, and says where that is.</summary>
    public static Vector2 Strike(BattleBase battle, CellUnit target)
    {
        if (target.Get<Cake>() is { } cake)
            return cake.ReuduceHpByMissileDelay(FlightTime).CenterPos();
        if (target.Get<Toast>() is { } toast && ++toast.WillHitCount == 3)
        {
            // Three hits throw out two slices.
            battle.AddWillCollectCounter(WinConditonType.Toast, 2);
            toast.WillHitCount = 0;
        }
        target.Get<BrickBase>()?.ReduceHpDelay(harm, HarmType.Missile, FlightTime);
        // What still drives has arrived by then.
        var way = target.Get<Glide>() is not null && target.GetMainCell() is { } goal ? goal.Node.Position - target.Node.Position : default;
        return target.CenterPos() + way;
    }
}
