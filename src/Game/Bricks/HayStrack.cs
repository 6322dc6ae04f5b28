namespace BrickVolley;

/// <summary>A fox may hide in it.</summary>
public sealed partial class HayStrack : Component
{
    public bool HasFox;
}
