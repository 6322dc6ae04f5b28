namespace BrickVolley;

/// <summary>
/// A record of the save files. Its one list of members both writes and reads it, so the two can't drift apart.
/// Names and order are part of every file ever written: add at the end, never rename.
/// </summary>
public interface ISaved
{
    void Members(SaveMembers members);
}

public abstract class SaveMembers
{
    /// <summary>
    /// Writing, stores <paramref name="value"/> and returns it; reading, returns what is stored,
    /// or 0, false or nothing where an older file lacks the member.
    /// </summary>
    [return: System.Diagnostics.CodeAnalysis.MaybeNull]
    public abstract T Of<T>(string name, T value);
}
