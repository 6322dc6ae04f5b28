namespace BrickVolley.Bench;

/// <summary>Tests and the makers of levels play whole battles, so a volley must take them far less than its time.</summary>
sealed class VolleyPace : Figure
{
    const int volleys = 4;

    protected override string What => "a volley of 200 balls without a window, for each second in the game";

    /// <summary>Twenty times faster than it is played.</summary>
    protected override double Bound => 50;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var field = new BattleField(10, 4, 11, hits: 30);
        var battle = BattleManager.Instance;
        List<double> paces = [];
        for (var volley = 0; volley < volleys; volley++)
        {
            battle.ChangeToPlay();
            field.Host.RunUntil(() => battle.CurBattleState == BattleBase.BattleStates.Play);
            var start = Clock.Now;
            battle.doFire(new(0.3f + volley * 0.1f, 1));
            var time = Milliseconds(() => field.Host.RunUntil(() => battle.CurBattleState != BattleBase.BattleStates.Wait, 120));
            paces.Add(time / (Clock.Now - start));
        }
        return Median(paces);
    }
}
