/*
 * Plays tweens by seeking each to the sequence's own time less its start. At takes a tween out of
 * the list in Tweens, or it would be advanced twice a step.
 */
namespace BrickVolley.Engine;

/// <summary>Tweens, calls and pauses on one time line.</summary>
public sealed class Sequence(EngineObject? owner = null) : Motion(owner)
{
    readonly List<(double Start, Tween Tween)> parts = [];
    double end, lastStart, now;

    /// <summary>After all that stands so far.</summary>
    public Sequence Then(Tween tween) => At(end, tween);

    public Sequence Then(Action call) => At(end, call);

    public Sequence Then(float pause)
    {
        end += pause;
        return this;
    }

    /// <summary>Together with the one added last.</summary>
    public Sequence With(Tween tween) => At(lastStart, tween);

    /// <summary>
    /// A call becomes a tween of no length, whose end runs it once.
    /// </summary>
    public Sequence At(double start, Action call) =>
        At(start, new Tween(null, 0, static () => static _ => { }).Then(call));

    public Sequence At(double start, Tween tween)
    {
        Tweens.Remove(tween);
        parts.Add((start, tween));
        lastStart = start;
        end = Math.Max(end, start + tween.Length);
        return this;
    }

    private protected override void GoOn(float by)
    {
        now += by;
        // A call may stop the sequence, so IsDone is asked again before each part.
        foreach (var (start, tween) in parts)
            if (now >= start && !IsDone && tween.Owner is not { IsDestroyed: true })
                tween.Seek(now - start);
        if (now >= end)
            Stop();
    }
}
