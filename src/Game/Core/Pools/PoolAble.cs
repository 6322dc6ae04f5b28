namespace BrickVolley;

/// <summary>On templates whose copies go back to a pool.</summary>
public sealed class PoolAble : Component
{
    public string ObjTypeInPool = "";

    /// <summary>Wants the message "RecyleInPool" on its way back.</summary>
    public bool RecyleInPoolTag;

    /// <summary>Wants the message "GetInPool" when it is taken out.</summary>
    public bool GetCallBackTag;

    /// <summary>Counts how often the copy was handed out, so that an old timer can tell that it isn't its own any more.</summary>
    public int Use { get; internal set; }

    internal bool IsInPool;
}
