namespace BrickVolley;

/// <summary>Must be knocked over, and then beaten again.</summary>
public sealed partial class Chicken : Component
{
    /// <summary>0 sits, 1 lies, 2 is open.</summary>
    public int curStatus;
}
