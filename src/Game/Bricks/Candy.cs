namespace BrickVolley;

/// <summary>Takes the ninjas beside it along when it dies.</summary>
public sealed partial class Candy : Component
{
    public bool KillOther = true;
}
