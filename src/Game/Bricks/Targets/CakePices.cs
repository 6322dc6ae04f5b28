namespace BrickVolley;

/// <summary>A piece of a cake: a brick without a unit of its own.</summary>
public sealed class CakePices : Component
{
    public Cake? cake;
    public int CakeIndex;
}
