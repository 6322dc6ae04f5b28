namespace BrickVolley;

/// <summary>Whether what looks for a target by itself should choose this brick.</summary>
public sealed partial class BrickBase
{
    public bool CanBeDestoryed => CanBeDestoryedByItemMissile && KindOfWhole() != BrickType.MissileLauncher2x2;

    public bool CanBeDestoryedByItemMissile => KindOfWhole() is not (BrickType.HorizontalRotation or BrickType.CrossRotation or BrickType.MultiDirection
        or BrickType.Balloon or BrickType.LaserHorizontal or BrickType.LaserVertical or BrickType.Cage or BrickType.RotationCan or BrickType.AddBall
        or BrickType.Portal or BrickType.JuiceBottle1x2 or BrickType.JuiceBottle2x1 or BrickType.JuiceBottle2x2 or BrickType.MultiJuiceBottle2x2);

    public bool ShouldBeTarget => !isIce && CanBeDestoryed && IsWorthHitting();

    /// <summary>The player's own missiles also seek frozen bricks and missile launchers.</summary>
    public bool ShouldBeTargetByItemMissile => CanBeDestoryedByItemMissile && IsWorthHitting();

    public bool ShouldEatedByChocolate => Unit is { UnitPrefabKey: BrickType.Normal };

    /// <summary>Plain shapes burst as the ball's skin wants.</summary>
    public bool DieEffectShouldAffectByBall =>
        KindOfWhole() is >= BrickType.Normal and <= BrickType.Normal7x1 and not BrickType.TriangleLeftTop2x2;

    bool IsWorthHitting()
    {
        var left = hp - willReduceHp;
        if (isDie || left <= 0)
            return false;
        if (Unit is null)
            return true;
        return BrickType switch
        {
            BrickType.Toast => BattleBase.Running is not { } battle
                || battle.GetLeftCollectCount(WinConditonType.Toast) > battle.GetWillCollectNum(WinConditonType.Toast),
            var kind when kind.IsTrafficLight() => !NoEnemy && !(willReduceHp > 0 && left == 1),
            BrickType.Chicken => !NoEnemy,
            _ => true,
        };
    }

    /// <summary>The unit of the cake that this is a piece of.</summary>
    CellUnit? WholeUnit() => Get<CakePices>()?.cake?.Get<CellUnit>();

    BrickType? KindOfWhole() => (Unit ?? WholeUnit())?.UnitPrefabKey;
}
