namespace BrickVolley;

/// <summary>What a maker of levels sets as the hit points of a kind that has others than the bricks around it.</summary>
/// <param name="First">Until the maker changes it.</param>
/// <param name="Name">What they are to it.</param>
/// <param name="Most">More would change nothing.</param>
public sealed record BrickHits(int First, string Name = "Hits", int Most = BrickHits.Highest)
{
    /// <summary>With more, what surely kills would leave a brick standing. It shows no more than <see cref="PicNumberTxt.Most"/>.</summary>
    public const int Highest = BrickBase.SureKill;
}
