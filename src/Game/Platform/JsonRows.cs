using System.Text.Json;
using System.Text.Json.Serialization;

namespace BrickVolley;

/// <summary>A list from outside: a row that can't be read doesn't cost the others.</summary>
sealed class JsonRows<T> : JsonConverter<List<T>> where T : class
{
    public override List<T> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        [.. JsonSerializer.Deserialize<JsonElement[]>(ref reader)!.Select(static row => PlatformJson.Read<T>(row.GetRawText())).OfType<T>()];

    public override void Write(Utf8JsonWriter writer, List<T> rows, JsonSerializerOptions options) => throw new NotSupportedException();
}
