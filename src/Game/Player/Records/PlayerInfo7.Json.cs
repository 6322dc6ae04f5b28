using System.Collections;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace BrickVolley;

/// <summary>The record as a document of the cloud: every property by its name.</summary>
public sealed partial class PlayerInfo7
{
    static readonly JsonSerializerOptions json = new()
    {
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    public string ToJson() => JsonSerializer.Serialize(this, json);

    /// <summary>Takes over what the document says of the properties; the fields, this save's name among them, stay.</summary>
    public void FromJson(string jsonStr)
    {
        using var document = JsonDocument.Parse(jsonStr);
        // Whichever road CurSurvivalLevelNum is taken for, these two know better.
        foreach (var member in document.RootElement.EnumerateObject()
            .OrderBy(static member => member.Name is nameof(PitsLevelNum) or nameof(RabbitLevelNum)))
        {
            if (member.Value.ValueKind != JsonValueKind.Null
                && typeof(PlayerInfo7).GetProperty(member.Name) is { SetMethod.IsPublic: true } property)
                property.SetValue(this, Read(member.Value, property.PropertyType));
        }
        // The document holds the balls in use as copies.
        Mend();
    }

    /// <summary>Goes on from another save. What only this one has stays: the fields, its name among them.</summary>
    internal void TakeOver(PlayerInfo7 other)
    {
        // The two must not share their balls and lists.
        var copy = new PlayerInfo7();
        copy.FromJson(other.ToJson());
        if (copy.SaveFileVersion == 0)
            copy.SaveFileVersion = SaveFileVersion;
        VantorHelper.CopyProperties(copy, this);
        (PitsLevelNum, RabbitLevelNum) = (copy.PitsLevelNum, copy.RabbitLevelNum);
        // The other's cap has it in it.
        mSpMaxLimit = 0;
        // Whoever has played longer than the other would wait for the next day as long as that.
        daysHad = Math.Min(daysHad, DaysSinceFirstLogin(GameHelper.GetNowLocalDateTime()) + 1);
        Mend();
    }

    static object? Read(JsonElement value, Type type)
    {
        var read = value.Deserialize(type, json);
        return read is IList { IsFixedSize: false } list && list.Contains(null)
            ? throw new JsonException("there is a hole in a list")
            : read;
    }

    MyBallData? Entry(MyBallData? copy) => copy is null ? null : MyBalls.Find(ball => ball.ballType == copy.ballType);
}
