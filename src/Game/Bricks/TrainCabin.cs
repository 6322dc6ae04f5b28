namespace BrickVolley;

/// <summary>A car of a train; its head is one too.</summary>
public sealed partial class TrainCabin : Component
{
    /// <summary>Its place in the train, from the head on.</summary>
    public int OrderOffset;
}
