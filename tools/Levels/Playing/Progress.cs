namespace BrickVolley.Levels;

/// <summary>Watches how a battle goes forward, volley by volley.</summary>
sealed class Progress(BattleBase battle)
{
    const int early = 3;

    /// <summary>Of all bricks: less is next to nothing.</summary>
    const float least = 0.03f;

    readonly int all = battle.LeftBrickCount();
    int volleys, idle, left = battle.LeftBrickCount(), dryNow;

    /// <summary>Some kinds multiply faster than they go: then nothing has gone.</summary>
    public float Early { get; private set; } = 1;

    public int Dry { get; private set; }

    public float Idle => idle / (float)Math.Max(1, volleys);

    public void EndVolley()
    {
        var before = left;
        left = battle.LeftBrickCount();
        if (++volleys == early)
            Early = Math.Max(0, all - left) / (float)Math.Max(1, all - LevelManager.Instance.levelController.levelGrid.GetLeftBrickCount());
        idle += before - left <= 1 ? 1 : 0;
        dryNow = before - left < least * all ? dryNow + 1 : 0;
        Dry = Math.Max(Dry, dryNow);
    }
}
