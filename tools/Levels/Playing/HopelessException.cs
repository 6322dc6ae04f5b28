namespace BrickVolley.Levels;

/// <summary>The level can't be tuned.</summary>
sealed class HopelessException(string message) : Exception(message);
