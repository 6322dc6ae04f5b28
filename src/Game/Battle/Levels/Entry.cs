namespace BrickVolley;

/// <summary>How a battle was entered. Each entrance makes a new one, so that nothing of the last battle lives on in it.</summary>
/// <param name="Tag">The kind of level, one of <see cref="LevelMetrix"/>.</param>
public sealed record Entry(string Tag, int Number)
{
    /// <summary>The event whose level it is.</summary>
    public E_EventSign Event { get; init; }

    /// <summary>For reports.</summary>
    public string Way { get; init; } = G_level_way._new;

    /// <summary>Without paying a life: they were unlimited, or it is the player's first battle.</summary>
    public bool IsFree { get; init; }

    /// <summary>A maker tries a level: nothing of it counts for the player.</summary>
    public bool IsTest { get; init; }
}
