/*
 * Removes the player's balls that are marked as daily shop balls and have a time above 0, then
 * saves. It runs as a step of the home screen and on UI_CheckGoldPass.
 */
namespace BrickVolley;

/// <summary>Balls lent by the daily shop go back.</summary>
public sealed class LentBallsHome : HomePart
{
    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.UI_CheckGoldPass, TakeBack)];

    public HomeStep TakeBack()
    {
        TakeBack(null);
        return HomeStep.Nothing;
    }

    static void TakeBack(EventArgsBase? args)
    {
        Player.MyBalls.RemoveAll(static ball => ball is { isDailyShopBall: true, time: > 0 });
        Manager.SaveDataToDisk(0.1f);
    }
}
