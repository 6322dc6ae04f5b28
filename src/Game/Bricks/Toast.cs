namespace BrickVolley;

/// <summary>Throws out its slices when it is hit often enough.</summary>
public sealed partial class Toast : Component
{
    /// <summary>Rockets that are on their way here.</summary>
    public int WillHitCount;
}
