namespace BrickVolley.Engine;

/// <summary>
/// Plays animations by name or trigger on its node. Each activation starts the first one anew. A trigger plays the
/// animation of its own name unless <see cref="On(string, string, string?)"/> says otherwise.
/// </summary>
public sealed class Animator(params Animation[] animations) : Component
{
    sealed record Change(string? Trigger, string? Number, int Value, string Animation, string? From);

    readonly Animation[] animations = animations;
    readonly List<Change> changes = [];
    readonly List<string> triggers = [];
    readonly Dictionary<string, int> numbers = [];
    [NotCopied] Dictionary<Animation, Action<float>[]>? bound;
    Animation? current;
    [NotCopied] Action<float>[] lines = [];
    float time;
    int nextCall;

    public IReadOnlyList<Animation> Animations => animations;

    /// <summary>The running animation's name, or the last one's when it is over.</summary>
    public string State => current?.Name ?? "";

    public bool IsOver => current is null || !current.IsLooping && time >= current.Length;

    public float Speed { get; set; } = 1;

    /// <summary>Seconds; 0 when there is no animation of that name.</summary>
    public float LengthOf(string animation) => Find(animation)?.Length ?? 0;

    /// <param name="from">Only while that animation is the running one; until then the trigger is kept.</param>
    public Animator On(string trigger, string play, string? from = null)
    {
        changes.Add(new Change(trigger, null, 0, play, from));
        return this;
    }

    /// <summary>Plays when a number set with <see cref="SetNumber"/> has that value.</summary>
    public Animator OnNumber(string number, int value, string play, string? from = null)
    {
        changes.Add(new Change(null, number, value, play, from));
        return this;
    }

    /// <summary>Takes effect at the animator's next frame.</summary>
    public void SetTrigger(string trigger)
    {
        if (!changes.Exists(change => change.Trigger == trigger) && Find(trigger) is null)
            Log.Warning($"{this} knows no trigger \"{trigger}\"");
        else if (!triggers.Contains(trigger))
            triggers.Add(trigger);
    }

    public void SetNumber(string number, int value)
    {
        if (changes.Exists(change => change.Number == number))
            numbers[number] = value;
        else
            Log.Warning($"{this} knows no number \"{number}\"");
    }

    /// <summary>From its start, at once.</summary>
    public void Play(string animation)
    {
        if (Find(animation) is { } found)
            Begin(found);
        else
            Log.Warning($"{this} has no animation \"{animation}\"");
    }

    protected override void OnEnable()
    {
        triggers.Clear();
        if (animations.Length > 0)
            Begin(animations[0]);
    }

    protected override void OnFrame()
    {
        TakeChange();
        if (current is null || IsOver)
            return;
        time += Clock.Delta * Speed;
        GoOn();
    }

    Animation? Find(string name) => Array.Find(animations, animation => animation.Name == name);

    void TakeChange()
    {
        if (triggers.Count == 0 && numbers.Count == 0)
            return;
        foreach (var change in changes)
        {
            if (change.From is not null && change.From != State)
                continue;
            if (change.Trigger is not null ? !triggers.Remove(change.Trigger)
                : !numbers.TryGetValue(change.Number!, out var value) || value != change.Value || State == change.Animation)
                continue;
            Play(change.Animation);
            return;
        }
        for (var i = 0; i < triggers.Count; i++)
        {
            var trigger = triggers[i];
            if (changes.Exists(change => change.Trigger == trigger))
                continue;
            triggers.RemoveAt(i);
            Play(trigger);
            return;
        }
    }

    void Begin(Animation animation)
    {
        current = animation;
        // All at once: once one has played, the nodes need not be at rest any more.
        bound ??= animations.ToDictionary(one => one, Bind);
        lines = bound[animation];
        time = 0;
        nextCall = 0;
        Show();
        MakeCalls(animation);
    }

    Action<float>[] Bind(Animation animation)
    {
        var result = new List<Action<float>>();
        foreach (var (path, bind) in animation.Lines)
        {
            if ((path == "" ? Node : Node.Child(path)) is { } target)
                result.Add(bind(target));
            else
                Log.Error($"{this}: animation \"{animation.Name}\" moves \"{path}\", which isn't there");
        }
        return [.. result];
    }

    void GoOn()
    {
        var animation = current!;
        Show();
        MakeCalls(animation);
        if (current != animation || time < animation.Length)
            return;
        if (animation.IsLooping && animation.Length > 0)
        {
            time %= animation.Length;
            nextCall = 0;
        }
        else if (animation.Next is { } next)
            Play(next);
    }

    void Show()
    {
        var at = Math.Min(time, current!.Length);
        foreach (var line in lines)
            line(at);
    }

    /// <summary>A call may switch this animator off or start another animation.</summary>
    void MakeCalls(Animation animation)
    {
        while (current == animation && nextCall < animation.Calls.Count && time >= animation.Calls[nextCall].Time)
            Node.Send(animation.Calls[nextCall++].Method, required: true);
    }
}
