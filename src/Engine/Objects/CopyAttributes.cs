namespace BrickVolley.Engine;

/// <summary>
/// On a class that components keep in their fields: a copied node gets objects of its own. Plain classes without
/// it are shared between original and copy, as rows of tables and managers should be.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedAttribute : Attribute;

/// <summary>On a field, or on a class wherever a field holds one: the copy starts without it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class NotCopiedAttribute : Attribute;
