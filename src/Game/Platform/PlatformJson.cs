using System.Text.Json;

namespace BrickVolley;

/// <summary>Texts from outside: what can't be read is nothing, never an error for the caller.</summary>
static class PlatformJson
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    /// <summary>The text itself may hold secrets, so the log only hears what is wrong with it.</summary>
    internal static T? Read<T>(string text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, options);
        }
        catch (JsonException exception)
        {
            Log.Warning($"Unreadable {typeof(T).Name} at {exception.Path ?? "$"}, byte {exception.BytePositionInLine}");
            return null;
        }
    }
}
