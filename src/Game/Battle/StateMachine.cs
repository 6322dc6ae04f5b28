using System.Reflection;

namespace BrickVolley;

/// <summary>
/// Runs the methods that an owner names after its states: State_Enter, State_Update, State_FixedUpdate and
/// State_Exit. An enter method may be a step routine; a change asked for while it runs comes when it ends.
/// </summary>
[NotCopied]
public sealed class StateMachine<TOwner, TState> where TOwner : Component where TState : struct, Enum
{
    /// <summary>Bound once for each class of owners, so that a machine costs its owner next to nothing.</summary>
    sealed class Methods(string state)
    {
        public readonly Action<TOwner>? Enter = Find<Action<TOwner>>(state + "_Enter");
        public readonly Func<TOwner, IEnumerator<Wait>>? EnterRoutine = Find<Func<TOwner, IEnumerator<Wait>>>(state + "_Enter");
        public readonly Action<TOwner>? Update = Find<Action<TOwner>>(state + "_Update");
        public readonly Action<TOwner>? FixedUpdate = Find<Action<TOwner>>(state + "_FixedUpdate");
        public readonly Action<TOwner>? Exit = Find<Action<TOwner>>(state + "_Exit");
    }

    static readonly Methods[] table = [.. Enum.GetNames<TState>().Select(static name => new Methods(name))];
    static readonly TState[] states = Enum.GetValues<TState>();

    readonly TOwner owner;
    int state, next;
    int? wanted;
    bool isChanging;

    /// <summary>Begins in that state without entering it.</summary>
    public StateMachine(TOwner owner, TState first)
    {
        this.owner = owner;
        state = next = Array.IndexOf(states, first);
    }

    public TState State => states[state];

    /// <summary>The state being entered, as an exit method may want to know; otherwise the present one.</summary>
    public TState NextState => states[next];

    /// <summary>An exit or enter method runs; a routine may take its time.</summary>
    public bool IsChanging => isChanging;

    public void ChangeState(TState to)
    {
        var asked = Array.IndexOf(states, to);
        if (isChanging)
        {
            if (asked != next)
                wanted = asked;
        }
        else if (asked != state)
        {
            Change(asked);
        }
    }

    /// <summary>Once a frame, from the owner.</summary>
    public void Update()
    {
        if (!isChanging)
            table[state].Update?.Invoke(owner);
    }

    public void FixedUpdate()
    {
        if (!isChanging)
            table[state].FixedUpdate?.Invoke(owner);
    }

    void Change(int to)
    {
        isChanging = true;
        next = to;
        Call(table[state].Exit);
        state = to;
        if (table[to].EnterRoutine is { } routine && owner.Node.IsActive)
        {
            owner.Run(Enter(routine(owner)));
            return;
        }
        Call(table[to].Enter);
        Entered();
    }

    /// <summary>A routine that is stopped or fails has ended too; otherwise the machine would stand still for ever.</summary>
    IEnumerator<Wait> Enter(IEnumerator<Wait> steps)
    {
        try
        {
            while (steps.MoveNext())
                yield return steps.Current;
        }
        finally
        {
            Entered();
        }
    }

    void Entered()
    {
        isChanging = false;
        if (wanted is not { } to)
            return;
        wanted = null;
        if (to != state)
            Change(to);
    }

    void Call(Action<TOwner>? method)
    {
        try
        {
            method?.Invoke(owner);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{owner}, {NextState}");
        }
    }

    static T? Find<T>(string name) where T : Delegate
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return typeof(TOwner).GetMethod(name, own) is { } method ? Delegate.CreateDelegate(typeof(T), method, throwOnBindFailure: false) as T : null;
    }
}
