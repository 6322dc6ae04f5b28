namespace BrickVolley;

/// <summary>Points, stars, and what the level asks for.</summary>
public abstract partial class BattleBase
{
    static LevelGrid BattleGrid => LevelManager.Instance.battleLevelController.levelGrid;

    /// <summary>The rows that are still to come.</summary>
    static LevelGrid WaitingGrid => LevelManager.Instance.levelController.levelGrid;

    public int LeftBrickCount() => BattleGrid.GetLeftBrickCount() + WaitingGrid.GetLeftBrickCount();

    public int LefthocolateBrickCount() => BattleGrid.GetLeftChocolateCount() + WaitingGrid.GetLeftChocolateCount();

    public int LeftVirusCount() => BattleGrid.GetLeftVirusCount() + WaitingGrid.GetLeftVirusCount();

    public int AllBrickCount() => BattleGrid.GetAllBrickCount() + WaitingGrid.GetAllBrickCount();

    /// <summary>What a target still takes. Some kinds must all be gone, the others are collected.</summary>
    public int Missing(WinConditonType type, int number) => type switch
    {
        WinConditonType.AllBrick => LeftBrickCount(),
        WinConditonType.Chocolate => LefthocolateBrickCount(),
        WinConditonType.Virus => LeftVirusCount(),
        _ => number - GetCollectCount(type),
    };

    public void AddCollectCounter(WinConditonType type, int n)
    {
        standing.Collected[type] = GetCollectCount(type) + n;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
        checkWin();
    }

    /// <summary>An effect in flight is going to collect it; never below 0.</summary>
    public void AddWillCollectCounter(WinConditonType type, int n) =>
        standing.Claimed[type] = Math.Max(0, GetWillCollectNum(type) + n);

    /// <summary>It is destroyed, and will be counted.</summary>
    public void AddArriving(WinConditonType type, int n) => standing.Arriving[type] = standing.Arriving.GetValueOrDefault(type) + n;

    public int GetCollectCount(WinConditonType type) => standing.Collected.GetValueOrDefault(type);

    public int GetWillCollectNum(WinConditonType type) => standing.Claimed.GetValueOrDefault(type);

    /// <summary>999999 when the level doesn't ask for it.</summary>
    public int GetLeftCollectCount(WinConditonType type) =>
        attempt.Targets.Find(target => target.type == type) is { } target ? target.number - GetCollectCount(type) : 999999;

    /// <summary>All points come this way; the bar with the stars hears of them.</summary>
    public void AddScore(int n)
    {
        // A won level has paid for all that still stood there, whatever brings it down later.
        if (attempt.IsBooked)
            return;
        standing.Score += n;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
    }

    public int GetScore() => standing.Score;

    /// <summary>How many of the level's thresholds are passed.</summary>
    public int GetStar() => attempt.Stars.FindLastIndex(threshold => threshold < standing.Score) + 1;

    public BrickScoreStruct getScoreStructByType(BrickType type) =>
        scoreDic.TryGetValue(type, out var rule) ? rule : new(type, BrickScoreType.Die, 0);

    public void AddScoreInBattle(BrickBase brick)
    {
        var rule = getScoreStructByType(brick.BrickType);
        if (rule.type == BrickScoreType.Die)
            AddScore(rule.value);
        else if (rule.type == BrickScoreType.Hit)
            AddScore((int)MathF.Ceiling(Multiplier((float)++volley.Scored / attempt.Bricks) * rule.value));
    }

    /// <summary>Grows with the share of the level's bricks that one volley removes.</summary>
    static float Multiplier(float share) => share switch
    {
        > 0.2f => 2,
        > 0.15f => 1.5f,
        > 0.1f => 1.3f,
        > 0.05f => 1.2f,
        _ => 1,
    };

    /// <summary>-1 for kinds with a colour scale of their own.</summary>
    public int GetMaxBloodTypeHp(BrickType type) => BloodDic.GetValueOrDefault(BrickDataBase.GetBloodTypeByBrickType(type), -1);

    /// <summary>Takes the measure of every group of kinds anew, and colours the bricks by it.</summary>
    public void calutateMaxHpByBricktype()
    {
        BloodDic.Clear();
        ForEachBrick((brick, unit) =>
        {
            var group = BrickDataBase.GetBloodTypeByBrickType(unit.UnitPrefabKey);
            if (group != BloodCalType.Default)
                BloodDic[group] = Math.Max(BloodDic.GetValueOrDefault(group), brick.hp);
        });
        ForEachBrick(static (brick, _) => brick.UpdateColor());
    }
}
