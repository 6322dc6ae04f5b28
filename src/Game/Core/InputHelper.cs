namespace BrickVolley;

/// <summary>What the player's finger does, for those who aim with it.</summary>
public static class InputHelper
{
    static double beginTouchtime, endTouchtime;
    static bool beganOnUi;

    /// <summary>The touch belongs to a screen: it lies on one, or went down there.</summary>
    public static bool isUI { get; private set; } = true;

    /// <summary>Seconds that the last touch lasted.</summary>
    public static double touchTime => endTouchtime - beginTouchtime;

    public static IReadOnlyList<Touch> GetTouches() => Input.Touches;

    /// <summary>Once a frame, from whoever wants to know of this frame's touch.</summary>
    public static void CheckIsUI()
    {
        if (Input.Touches.Count == 0)
            return;
        var now = Clock.UnscaledNow;
        var phase = Input.Touches[0].Phase;
        if (phase == TouchPhase.Ended)
        {
            endTouchtime = now;
            return;
        }
        if (phase == TouchPhase.Began)
        {
            beginTouchtime = now;
            beganOnUi = Input.IsOverUi;
        }
        isUI = beganOnUi || Input.IsOverUi;
    }
}
