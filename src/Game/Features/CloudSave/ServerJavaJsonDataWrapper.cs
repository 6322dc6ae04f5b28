namespace BrickVolley;

/// <summary>A document as the cloud hands it over.</summary>
/// <param name="className">What was said in the request.</param>
/// <param name="data">The document.</param>
/// <param name="docKey">Its name.</param>
public sealed record ServerJavaJsonDataWrapper(string? className, string? data, string? docKey);
