using System.Text.Json;

namespace BrickVolley;

/// <summary>
/// Texts from outside. What can't be read is nothing, never an error for the caller, and a text in quotes is no
/// number. The log hears what is wrong but not the text, which may hold secrets.
/// </summary>
static class PlatformJson
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Converters =
        {
            new JsonRows<IapInfo>(), new JsonRows<InAppProductInfo>(), new JsonRows<OwnProductInfo>(), new JsonRows<ServerJavaJsonDataWrapper>(),
        },
    };

    internal static T? Read<T>(string text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, options);
        }
        catch (JsonException exception)
        {
            Log.Warning($"Unreadable {typeof(T).Name} at {exception.Path ?? "its start"}, byte {exception.BytePositionInLine}");
            return null;
        }
    }

    /// <summary>A flat object whose values are all texts.</summary>
    internal static Dictionary<string, string>? ReadTexts(string text) =>
        Read<Dictionary<string, string?>>(text)?
            .Where(member => member.Value is not null)
            .ToDictionary(member => member.Key, member => member.Value!);
}
