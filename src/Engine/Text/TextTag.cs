/*
 * Splits a marked-up text into its plain letters and a list of changes. Read goes through the text
 * once; Apply opens a tag, Close ends one, and both update the state that holds from there on.
 * Each change carries the whole state and not a difference, so the last one at or before a letter
 * describes it fully.
 */
using System.Globalization;
using System.Text;

namespace BrickVolley.Engine;

/// <summary>What the tags around a letter say about it.</summary>
/// <param name="Size">A share of the text's size.</param>
/// <param name="Link">Counted in the order of the text; -1 outside of links.</param>
readonly record struct TextTag(Color? Color, float Size, int Link, bool IsUnderlined)
{
    /// <summary>
    /// Not the same as default, which would have size 0 and link 0.
    /// </summary>
    internal static readonly TextTag None = new(null, 1, -1, false);
}

/// <summary>Takes the tags out of a text. What isn't a known tag stays as it is written.</summary>
static class TextTags
{
    static readonly Dictionary<string, Color> colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = Color.Hex("#000000"), ["white"] = Color.Hex("#ffffff"), ["grey"] = Color.Hex("#808080"),
        ["red"] = Color.Hex("#ff0000"), ["orange"] = Color.Hex("#ff8000"), ["yellow"] = Color.Hex("#ffeb04"),
        ["green"] = Color.Hex("#008000"), ["blue"] = Color.Hex("#0000ff"), ["purple"] = Color.Hex("#a020f0"),
    };

    /// <summary>
    /// The state before the tag, kept so that Close can bring back what the tag changed.
    /// </summary>
    readonly record struct Open(string Name, TextTag Before);

    /// <param name="fullSize">What a size in canvas units is measured against.</param>
    /// <param name="changes">Where each tag begins to hold, in the plain text.</param>
    internal static string Read(string text, float fullSize, List<(int Start, TextTag Tag)> changes)
    {
        var plain = new StringBuilder(text.Length);
        var open = new List<Open>();
        var now = TextTag.None;
        var links = 0;
        for (var at = 0; at < text.Length; at++)
        {
            // A refused tag loses only its "<" to the plain text, and the search goes on at the
            // next character. In "a < b <u>c" the first "<" reaches to the only ">", is refused
            // and copied, and "<u>" is still found.
            var end = text[at] == '<' ? text.IndexOf('>', at) : -1;
            if (end < 0 || !Apply(text[(at + 1)..end], ref now))
            {
                plain.Append(text[at]);
                continue;
            }
            at = end;
            changes.Add((plain.Length, now));
        }
        return plain.ToString();

        bool Apply(string tag, ref TextTag now)
        {
            if (tag.StartsWith('/'))
                return Close(tag[1..].ToLowerInvariant(), ref now);
            var mark = tag.IndexOf('=');
            var name = (mark < 0 ? tag : tag[..mark]).ToLowerInvariant();
            var value = mark < 0 ? "" : tag[(mark + 1)..].Trim('"', '\'');
            // A known name with a bad value falls through to null and stays visible as written.
            // Bold and italic are taken out but change nothing.
            TextTag? then = name switch
            {
                "color" when TryColor(value, out var color) => now with { Color = color },
                "size" when TrySize(value, out var size) => now with { Size = size },
                "link" => now with { Link = links++ },
                "u" when mark < 0 => now with { IsUnderlined = true },
                "b" or "i" when mark < 0 => now,
                _ => null,
            };
            if (then is null)
                return false;
            open.Add(new(name, now));
            now = then.Value;
            return true;
        }

        bool Close(string name, ref TextTag now)
        {
            if (name is not ("color" or "size" or "link" or "u" or "b" or "i"))
                return false;
            var last = open.FindLastIndex(one => one.Name == name);
            // A closing tag without an opening one still vanishes from the text.
            if (last < 0)
                return true;
            // Tags may overlap; only what this one changed goes back.
            var before = open[last].Before;
            open.RemoveAt(last);
            // After "<color=red><size=50%>a</color>b" the b has no colour but is still half as
            // large. A later "</size>" takes only the size from its saved state, where red still
            // stands.
            now = name switch
            {
                "color" => now with { Color = before.Color },
                "size" => now with { Size = before.Size },
                "link" => now with { Link = before.Link },
                "u" => now with { IsUnderlined = before.IsUnderlined },
                _ => now,
            };
            return true;
        }

        bool TrySize(string value, out float size)
        {
            var isShare = value.EndsWith('%');
            // The range is checked on the number as written, before the division, and also turns
            // away NaN.
            if (!float.TryParse(value.AsSpan().TrimEnd('%'), CultureInfo.InvariantCulture, out size) || size is not (> 0 and < 10000))
                return false;
            // "150%" gives 1.5; "20" against a full size of 40 gives 0.5.
            size /= isShare ? 100 : fullSize;
            return true;
        }
    }

    static bool TryColor(string value, out Color color) => colors.TryGetValue(value, out color) || Color.TryHex(value, out color);
}
