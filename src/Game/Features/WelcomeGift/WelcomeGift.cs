namespace BrickVolley;

/// <summary>
/// Diamonds for the first battle. They are owned at once, but the counters show them only when they have been handed
/// over: on the result, or at home when there was none.
/// </summary>
public static class WelcomeGift
{
    static int waiting;

    public static bool IsWaiting => waiting > 0;

    /// <summary>What a counter of the player's diamonds shows.</summary>
    public static int DiamondsInSight => Math.Max(0, PlayerInfoManager.instance.CurPlayerInfo.Diamond - waiting);

    public static void Give(int diamonds)
    {
        waiting = diamonds;
        PlayerInfoManager.instance.AddDiamond(diamonds);
    }

    /// <summary>For the flight into a counter.</summary>
    public static List<int> HandOver()
    {
        List<int> gift = [ConstantConfig.COIN_ID, waiting];
        waiting = 0;
        return gift;
    }
}
