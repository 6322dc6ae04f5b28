namespace BrickVolley.Engine;

public abstract partial class Component
{
    List<Routine>? routines;

    /// <summary>
    /// Starts a step routine; its first step runs inside this call. On a sleeping node it does nothing but say so.
    /// </summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (Host is not { IsActive: true })
        {
            Log.Error($"{this} sleeps and can't start a routine");
            routine.Stop();
            return routine;
        }
        (routines ??= []).Add(routine);
        routine.Begin();
        return routine;
    }

    public void StopRoutines()
    {
        while (routines is { Count: > 0 })
            routines[^1].Stop();
    }

    /// <summary>Calls a method without parameters, found by name, after some game time; also while asleep.</summary>
    public void CallLater(string method, float seconds) => DelayedCalls.Add(this, method, seconds, 0);

    /// <summary>The first call comes after <paramref name="first"/> seconds, on the next frame at the earliest.</summary>
    public void CallEvery(string method, float first, float period) => DelayedCalls.Add(this, method, first, period);

    /// <summary>Cancels the delayed calls of that method, or all of this component.</summary>
    public void CancelCalls(string? method = null) => DelayedCalls.Cancel(this, method);

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void BecomeTwin(Node host)
    {
        Host = host;
        IsCreated = IsStarted = IsRunning = false;
        FixedSlot = FrameSlot = LateSlot = -1;
        routines = null;
    }
}
