namespace BrickVolley;

/// <summary>Whether what looks for a target by itself should choose this brick.</summary>
public sealed partial class BrickBase
{
    public bool CanBeDestoryed => !Kind.Is(BrickTraits.NoTarget | BrickTraits.TargetForPlayer);

    public bool CanBeDestoryedByItemMissile => !Kind.Is(BrickTraits.NoTarget);

    public bool ShouldBeTarget => !isIce && CanBeDestoryed && IsWorthHitting;

    /// <summary>The player's own missiles also seek frozen bricks and missile launchers.</summary>
    public bool ShouldBeTargetByItemMissile => CanBeDestoryedByItemMissile && IsWorthHitting;

    public bool ShouldEatedByChocolate => Unit is { UnitPrefabKey: BrickType.Normal };

    public bool DieEffectShouldAffectByBall => Kind.Is(BrickTraits.BurstsForSkin);

    bool IsWorthHitting => !isDie && hp > willReduceHp && Get<BrickBehaviour>() is not { IsWorthHitting: false };

    /// <summary>The unit, also for a piece of a cake.</summary>
    public CellUnit? Whole => Unit ?? Get<CakePices>()?.cake?.Get<CellUnit>();
}
