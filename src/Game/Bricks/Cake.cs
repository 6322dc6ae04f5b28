namespace BrickVolley;

/// <summary>A plate with eight pieces, two in each of its cells.</summary>
public sealed partial class Cake : Component
{
    /// <summary>Pieces 0 to 7.</summary>
    public List<BrickBase> brickList = [];
}
