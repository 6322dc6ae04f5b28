/*
 * Holds pending calls in one list, measured against game time. Add finds the method by name and
 * stores its handler; Run, called in each running frame, makes the calls that are due. Cancel only
 * marks entries, and Run takes marked ones out after its loop, so indexes stay valid while
 * handlers cancel.
 */
namespace BrickVolley.Engine;

/// <summary>Calls of methods by name after some game time, once or again and again.</summary>
static class DelayedCalls
{
    sealed class Call(Component component, string name, Messages.Handler handler, double due, float period)
    {
        internal readonly Component Component = component;
        internal readonly string Name = name;
        internal readonly Messages.Handler Handler = handler;
        internal readonly float Period = period;
        /// <summary>
        /// Run waits for a later frame than this one, so even a delay of 0 isn't called at once.
        /// </summary>
        internal readonly long Since = Clock.Frame;
        internal double Due = due;
        internal bool IsOver;
    }

    static readonly List<Call> all = [];

    internal static void Reset() => all.Clear();

    internal static void Add(Component component, string name, float seconds, float period)
    {
        if (component.IsDestroyed)
            return;
        if (Messages.Find(component.GetType(), name, 0) is { } handler)
            all.Add(new Call(component, name, handler, Clock.ExactNow + seconds - 1e-6, period));
        else
            Log.Error($"{component} has no method \"{name}\" to call later");
    }

    internal static void Cancel(Component component, string? name)
    {
        foreach (var call in all)
            if (call.Component == component && (name is null || call.Name == name))
                call.IsOver = true;
    }

    internal static void Run()
    {
        if (all.Count == 0)
            return;
        // The count is fixed first: calls added by a handler wait for the next run.
        for (int i = 0, count = all.Count; i < count; i++)
        {
            var call = all[i];
            // Until the frame ends it is still there, but no longer whole.
            call.IsOver |= call.Component.IsDestroyed;
            if (!call.IsOver && Clock.Frame > call.Since && Node.Waits(call.Component))
            {
                // Due moves along with the clock, so the time still to wait stays the same.
                call.Due += Clock.Delta;
                continue;
            }
            if (call.IsOver || Clock.Frame <= call.Since || Clock.ExactNow < call.Due)
                continue;
            // With period 1 and due 5, a call at 5.01 sets 6 and keeps the rhythm; at 8 it sets 8,
            // so missed calls shrink to one in the next frame.
            if (call.Period > 0)
                call.Due = Math.Max(call.Due + call.Period, Clock.ExactNow);
            else
                call.IsOver = true;
            call.Handler.Call(call.Component);
        }
        all.RemoveAll(static call => call.IsOver);
    }
}
