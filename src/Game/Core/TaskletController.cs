namespace BrickVolley;

/// <summary>Runs actions later, and step routines for whoever has no component of its own.</summary>
public sealed class TaskletController : VantorSingleton<TaskletController>
{
    /// <summary>Game time; never within the call.</summary>
    public static void DelayDoAction(float delay, Action? action)
    {
        if (action is not null)
            Instance.Run(After(Wait.Seconds(Math.Max(0, delay)), action));
    }

    public static Routine? DelayDoActionNextFrame(Action? action) =>
        action is null ? null : Instance.Run(After(Wait.Frame, action));

    public static Routine? DoTasklet(IEnumerator<Wait>? routine) => routine is null ? null : Instance.Run(routine);

    public static void Stop(Routine? handle) => handle?.Stop();

    protected override void OnInit() => Scenes.Keep(Node);

    static IEnumerator<Wait> After(Wait wait, Action action)
    {
        yield return wait;
        action();
    }
}
