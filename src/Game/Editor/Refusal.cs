namespace BrickVolley;

/// <summary>Why something can't be done, and what would do instead.</summary>
public sealed record Refusal(string Reason, string Advice = "");
