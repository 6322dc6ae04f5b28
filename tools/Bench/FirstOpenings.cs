/*
 * Opens five screens one after the other in a single game and returns the longest frame of them
 * all, with a line printed for each. Between two screens it goes back to the home screen for a
 * second.
 */
namespace BrickVolley.Bench;

/// <summary>Each large screen opens once, from the home screen, as in the player's first minutes.</summary>
sealed class FirstOpenings : Figure
{
    static readonly string[] screens = [UIKey.UI_BallBag, UIKey.UI_Events, UIKey.UI_ClaimRewardA, UIKey.UI_SurvivalMap, UIKey.UI_SurvivalMapPanelA];

    protected override string What => "of the processor's time for the longest frame while one of the large screens first opens";

    protected override double Bound => 16;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 42);
        return screens.Max(screen =>
        {
            UIManager.Ins.Show(screen);
            // 120 frames are two seconds of the game, so work spread over the frames after Show
            // counts too.
            var longest = game.LongestFrame(120);
            Console.WriteLine($"       {longest,6:0.0} ms {screen}");
            UIManager.Ins.Show(UIKey.UI_Main);
            game.Run(1);
            return longest;
        });
    }
}
