/*
 * Times frames of a running battle: it enters a level of very tough bricks, fires one volley,
 * waits until 150 balls have been shot and takes the median of 600 frames. Afterwards it counts
 * the balls still moving and throws when there are fewer than 150, so a result stands only for a
 * full field. A subclass changes the bricks through Kinds.
 */
namespace BrickVolley.Bench;

/// <summary>A battle with all that belongs to it: the screen around the field, hits, effects and sounds.</summary>
class BattleFrame : Figure
{
    const int balls = 200, frames = 600, enoughInTheAir = 150;

    protected override string What => $"of the processor's time for a frame with {balls} balls in the air, without the drawing itself";

    protected override double Bound => 6;

    protected override string Unit => "ms";

    protected virtual BrickType[] Kinds => [BrickType.Normal];

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 30);
        // Cells 40 to 109 get 90000 hit points, so the bricks outlast the measurement. The kinds
        // are dealt out in turn: with eleven of them, brick 11 is of the first kind again.
        FullBattle.Begin(game, balls, static cell => cell is >= 40 and < 110 ? 90000 : 0, change: level =>
        {
            for (var i = 0; i < level.list.Count; i++)
                level.list[i].PrefabIndex = BrickDataBase.GetIndex(Kinds[i % Kinds.Length].ToString());
        });
        // The floor keeps them all in the air.
        World.FindTagged("BottomWall")!.Tag = "";
        BattleManager.Instance.doFire(new(0.4f, 1));
        game.RunUntil(static () => BattleManager.Instance.shootBallCounter >= enoughInTheAir);
        var time = Median([.. Enumerable.Range(0, frames).Select(_ => game.Frame())]);
        var flying = BattleManager.Instance.BallShootPosT.Children.Count(static ball => ball.Get<Ball>()?.Speed > 1);
        return flying >= enoughInTheAir ? time : throw new InvalidOperationException($"Only {flying} balls are left in the air");
    }
}
