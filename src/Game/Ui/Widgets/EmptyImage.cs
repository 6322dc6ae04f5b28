namespace BrickVolley;

/// <summary>Nothing to see, but a place to touch.</summary>
public sealed class EmptyImage : TouchArea;
