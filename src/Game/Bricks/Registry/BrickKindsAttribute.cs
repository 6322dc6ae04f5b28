namespace BrickVolley;

/// <summary>On a static property that holds the rows of one or several kinds, in the file of their component.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class BrickKindsAttribute : Attribute;
