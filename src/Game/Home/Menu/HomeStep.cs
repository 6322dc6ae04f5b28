namespace BrickVolley;

/// <summary>What a step of <see cref="MainMenu.CheckShowBox"/> has done.</summary>
public enum HomeStep
{
    Nothing,
    Opened,

    /// <summary>A box that doesn't use up the few of a visit.</summary>
    OpenedUncounted,

    /// <summary>No further step is to follow now.</summary>
    End,
}
