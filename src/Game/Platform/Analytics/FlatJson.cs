/*
 * Builds a flat JSON object in one StringBuilder. Clear starts an object, each Add appends a pair
 * and returns the builder for chaining, and ToString closes it. Repeated keys are written twice,
 * not replaced.
 */
using System.Globalization;
using System.Text;

namespace BrickVolley;

/// <summary>One JSON object without depth, written exactly as the analytics service reads it, to be filled again and again.</summary>
public sealed class FlatJson
{
    readonly StringBuilder text = new("{");

    /// <summary>
    /// Keeps the opening brace, which Key relies on.
    /// </summary>
    public void Clear() => text.Length = 1;

    public FlatJson Add(string key, int value)
    {
        Key(key).Append(CultureInfo.InvariantCulture, $"{value}");
        return this;
    }

    public FlatJson Add(string key, bool value)
    {
        Key(key).Append(value ? "true" : "false");
        return this;
    }

    /// <summary>Always with a point or an exponent, so that the reader sees a real number.</summary>
    public FlatJson Add(string key, double value)
    {
        // A whole number such as 3 gives "3" and becomes 3.0; 1E+20 already has its exponent and
        // stays.
        var digits = value.ToString("G15", CultureInfo.InvariantCulture);
        Key(key).Append(digits).Append(digits.AsSpan().ContainsAny('.', 'E') ? "" : ".0");
        return this;
    }

    public FlatJson Add(string key, string? value)
    {
        Key(key);
        if (value is null)
            text.Append("null");
        else
            Quote(value);
        return this;
    }

    /// <summary>
    /// The closing brace isn't stored, so more pairs can be added afterwards.
    /// </summary>
    public override string ToString() => text + "}";

    StringBuilder Key(string key)
    {
        // A length of 1 is the brace alone, so the first pair gets no comma.
        if (text.Length > 1)
            text.Append(',');
        Quote(key);
        return text.Append(':');
    }

    void Quote(string value)
    {
        text.Append('"');
        foreach (var letter in value)
        {
            _ = letter switch
            {
                '"' or '\\' => text.Append('\\').Append(letter),
                '\b' => text.Append("\\b"),
                '\t' => text.Append("\\t"),
                '\n' => text.Append("\\n"),
                '\f' => text.Append("\\f"),
                '\r' => text.Append("\\r"),
                >= ' ' and <= '~' => text.Append(letter),
                _ => text.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:X4}"),
            };
        }
        text.Append('"');
    }
}
