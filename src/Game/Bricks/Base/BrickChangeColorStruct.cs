namespace BrickVolley;

/// <summary>The picture of a brick up to that share of the most hit points.</summary>
public sealed record BrickChangeColorStruct(float ratio, Sprite img);
