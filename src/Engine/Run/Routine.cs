/*
 * Runs iterators of Wait values as coroutines. Begin steps a routine at once up to its first open
 * wait; from then on World calls RunFrame, RunFixedStep and RunFrameEnd, which resume those whose
 * wait is over. Routines share one static list, where ended ones stay until RunFrame sweeps them.
 * One that waits for another is also resumed directly when that one ends by itself. Close marks
 * the end, and Discard disposes the iterator.
 */
namespace BrickVolley.Engine;

/// <summary>A running step routine. It ends with its component's node being switched off or destroyed.</summary>
[NotCopied]
public sealed class Routine : Waitable
{
    static readonly List<Routine> all = [];
    /// <summary>
    /// How many routines wait for each moment, so that the list isn't walked for nothing.
    /// StepToNextWait counts up and Leave counts down; the two must stay paired.
    /// </summary>
    static int atFrameEnd, atFixedStep;

    readonly Component owner;
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double due;
    long since;
    bool isStepping;
    bool isOver;
    readonly List<Routine> followers = [];

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        this.owner = owner;
        this.steps = steps;
    }

    /// <summary>Ended or stopped. One that failed is never done: whoever waits for it waits on.</summary>
    public override bool IsDone => isOver && !HasFailed;

    public bool HasFailed { get; private set; }

    public void Stop()
    {
        if (isOver)
            return;
        Close();
        // An iterator can't be disposed in the middle of its own step. If a routine stops itself,
        // StepToNextWait discards it once MoveNext has returned.
        if (!isStepping)
            Discard();
    }

    internal static void Reset()
    {
        all.Clear();
        atFrameEnd = atFixedStep = 0;
    }

    internal void Begin()
    {
        all.Add(this);
        GoOn();
    }

    internal static void RunFrame()
    {
        // Routines begun during this loop lie beyond the count; Begin has already given them their
        // first step. Waits comes before IsReady because it also moves the due time.
        for (int i = 0, count = all.Count; i < count; i++)
            if (all[i] is { isOver: false } routine && routine.owner.Alive() && !routine.Waits() && routine.IsReady())
                routine.GoOn();
        all.RemoveAll(static routine => routine.isOver);
    }

    internal static void RunFixedStep()
    {
        if (atFixedStep > 0)
            RunAll(Wait.Kind.FixedStep);
    }

    internal static void RunFrameEnd()
    {
        if (atFrameEnd > 0)
            RunAll(Wait.Kind.FrameEnd);
    }

    static void RunAll(Wait.Kind kind)
    {
        for (int i = 0, count = all.Count; i < count; i++)
            if (all[i] is { isOver: false } routine && routine.owner.Alive() && routine.wait.For == kind && !Node.Waits(routine.owner))
                routine.GoOn();
    }

    /// <summary>On a node that stands still, its pause grows by the time that passes for others.</summary>
    bool Waits()
    {
        if (!Node.Waits(owner))
            return false;
        // In the frame where the pause began, due was reckoned from a clock that already held this
        // Delta, so adding it would count it twice. Real seconds aren't stretched.
        if (wait.For == Wait.Kind.Seconds && Clock.Frame > since)
            due += Clock.Delta;
        return true;
    }

    /// <summary>
    /// FrameEnd and FixedStep end up at false here, as RunAll resumes those.
    /// </summary>
    bool IsReady() => Clock.Frame > since && wait.For switch
    {
        Wait.Kind.Frame => true,
        Wait.Kind.Seconds => Clock.ExactNow >= due,
        Wait.Kind.RealSeconds => Clock.ExactUnscaledNow >= due,
        Wait.Kind.Condition => Ask((Func<bool>)wait.Source!),
        Wait.Kind.Other => ((Waitable)wait.Source!).IsDone,
        _ => false,
    };

    bool Ask(Func<bool> condition)
    {
        try
        {
            return condition();
        }
        catch (Exception exception)
        {
            Fail(exception);
            return false;
        }
    }

    /// <summary>Then those go on who waited for its end, and who waited for theirs: one by one, as chains may be long.</summary>
    void GoOn()
    {
        if (!StepToNextWait() || followers.Count == 0)
            return;
        // Reversed, so that whoever began to wait first is popped first.
        var waiting = new Stack<Routine>(followers.AsEnumerable().Reverse());
        // An entry in followers isn't removed when its routine stops or moves on, so each is
        // checked again: it must still be waiting for a routine that is done.
        while (waiting.TryPop(out var next))
            if (next is { isOver: false, wait.Source: Routine { IsDone: true } } && next.StepToNextWait())
                foreach (var follower in next.followers.AsEnumerable().Reverse())
                    waiting.Push(follower);
    }

    /// <returns>Whether it came to its end by itself.</returns>
    bool StepToNextWait()
    {
        do
        {
            Leave();
            isStepping = true;
            var goesOn = false;
            try
            {
                goesOn = steps.MoveNext();
            }
            catch (Exception exception)
            {
                Fail(exception);
            }
            isStepping = false;
            // Already over means that the step stopped its own routine or threw. Only an end by
            // itself returns true and wakes the followers at once; after a Stop they find out in
            // RunFrame.
            if (isOver || !goesOn)
            {
                var hasEnded = !isOver;
                if (hasEnded)
                    Close();
                Discard();
                return hasEnded;
            }
            wait = steps.Current;
        }
        // What is there already costs no frame.
        while (wait.Source is Waitable { IsDone: true });
        since = Clock.Frame;
        switch (wait.For)
        {
            case Wait.Kind.Seconds:
                // The tiny allowance keeps rounding in the summed frame times from costing one
                // more frame.
                due = Clock.ExactNow + wait.Time - 1e-6;
                break;
            case Wait.Kind.RealSeconds:
                due = Clock.ExactUnscaledNow + wait.Time - 1e-6;
                break;
            case Wait.Kind.FrameEnd:
                atFrameEnd++;
                break;
            case Wait.Kind.FixedStep:
                atFixedStep++;
                break;
            case Wait.Kind.Other when wait.Source is Routine { isOver: false } other:
                other.followers.Add(this);
                break;
        }
        return false;
    }

    void Fail(Exception exception)
    {
        // Set before Close, or IsDone would be true for a moment and a failed routine would pass
        // for a finished one.
        HasFailed = true;
        Log.Exception(exception, $"A routine of {owner.GetType().Name} on \"{owner.Host?.Path}\"");
        Close();
    }

    void Close()
    {
        Leave();
        isOver = true;
        owner.Forget(this);
    }

    void Leave()
    {
        if (wait.For == Wait.Kind.FrameEnd)
            atFrameEnd--;
        else if (wait.For == Wait.Kind.FixedStep)
            atFixedStep--;
        // Cleared so that a second Leave, as when Close follows a step, doesn't count down twice.
        wait = default;
    }

    void Discard()
    {
        // Disposing runs the iterator's finally blocks, which are the game's code and may throw.
        try
        {
            steps.Dispose();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The end of a routine of {owner.GetType().Name}");
        }
    }
}
