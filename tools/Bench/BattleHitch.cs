namespace BrickVolley.Bench;

/// <summary>Every effect, sound and number shows for the first time since the start of the program.</summary>
sealed class BattleHitch : Figure
{
    const int frames = 300;

    protected override string What => "of the processor's time for the longest frame of the first volley, which bursts many bricks at once";

    protected override double Bound => 16;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 30);
        // A large bomb in a field of weak bricks.
        FullBattle.Begin(game, 100, static cell => cell is < 40 or >= 100 || cell is not 43 && cell / 10 < 7 && cell % 10 is >= 3 and <= 5 ? 0 : 20, change: static level =>
            level.list.Find(static unit => unit.CellIndex == 43)!.PrefabIndex = BrickDataBase.GetIndex(nameof(BrickType.Bomb3x3)));
        BattleManager.Instance.doFire(new(0, 1));
        return game.LongestFrame(frames);
    }
}
