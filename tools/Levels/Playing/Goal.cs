namespace BrickVolley.Levels;

/// <summary>What a player is after: to clear the field, and first what the level asks for.</summary>
class Goal(BattleBase battle)
{
    public static Goal Of(BattleBase battle) => battle switch
    {
        BattleManagerA => new PitGoal(battle),
        BattleManager when LevelManager.LevelTag == LevelMetrix.SURVIVAL => new BurrowGoal(battle),
        _ => new Goal(battle),
    };

    /// <summary>Of the harm that a volley does to one brick. Low ones are urgent.</summary>
    public virtual float WorthOf(CellUnit unit, float harm, bool isDead)
    {
        var row = unit.GetMainCell()!.ToPoint().Y;
        return (isDead ? harm + 5 : harm) * (1 + 12f / (row * row)) * Importance(unit.Kind);
    }

    /// <summary>Of all that is gone after it.</summary>
    public virtual float WorthOf(IReadOnlyList<CellUnit> dead) => 0;

    float Importance(BrickKind kind) => kind.Type is BrickType.Bomb2x2 or BrickType.Bomb3x3 or BrickType.BrickKey or BrickType.CureBrick
        || kind.Type is BrickType.Orange or BrickType.Kiwi or BrickType.BlackBerry or BrickType.JucieWaterMelon
        || battle.winConditionList.Exists(asked => asked.type != WinConditonType.None
            && (asked.type == kind.Collects || asked.type == kind.Holds?.Target || asked.type == kind.ClearedFor))
        ? 3 : 1;
}
