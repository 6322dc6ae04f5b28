using System.Text.Json;
using System.Text.Json.Serialization;

namespace BrickVolley;

public sealed partial class PlayerInfo7
{
    static readonly JsonSerializerOptions json = new()
    {
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
    };

    /// <summary>Takes over what the document says of the properties; the fields, this save's name among them, stay.</summary>
    public void FromJson(string jsonStr)
    {
        using var document = JsonDocument.Parse(jsonStr);
        foreach (var member in document.RootElement.EnumerateObject())
        {
            if (member.Value.ValueKind != JsonValueKind.Null
                && typeof(PlayerInfo7).GetProperty(member.Name) is { SetMethod.IsPublic: true } property)
                property.SetValue(this, member.Value.Deserialize(property.PropertyType, json));
        }
        // The document holds the balls in use as copies.
        mCurBall = Entry(mCurBall);
        LastBall = Entry(LastBall);
    }

    MyBallData? Entry(MyBallData? copy) => copy is null ? null : MyBalls.Find(ball => ball.ballType == copy.ballType);
}
