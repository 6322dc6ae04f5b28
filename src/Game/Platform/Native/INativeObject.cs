namespace BrickVolley;

/// <summary>An object of the phone's own system, called by method name. The phone's program around the game brings them.</summary>
public interface INativeObject
{
    /// <summary>Raises an error for a method that the object lacks.</summary>
    object? Invoke(string method, IReadOnlyList<string> arguments);
}
