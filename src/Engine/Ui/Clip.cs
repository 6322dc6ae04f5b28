namespace BrickVolley.Engine;

/// <summary>Shows only what lies inside its node's rectangle; nothing outside takes the pointer.</summary>
public sealed class Clip : Component;
