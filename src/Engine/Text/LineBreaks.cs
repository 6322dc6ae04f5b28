using System.Buffers;

namespace BrickVolley.Engine;

/// <summary>How well a line may end before a letter.</summary>
enum Break : byte
{
    Never,
    /// <summary>Inside a word, when it is wider than the whole line.</summary>
    InWord,
    /// <summary>Between the letters of a script without spaces.</summary>
    Fair,
    /// <summary>Between words or phrases.</summary>
    Good,
}

static class LineBreaks
{
    static readonly SearchValues<char> neverFirst = SearchValues.Create(
        "!?,.:;)]}%»”’…—–、。，．・：；？！％）］｝〉》」』】〕～ーヽヾゝゞ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶๆฯะาำๅ");

    static readonly SearchValues<char> neverLast = SearchValues.Create("([{«“‘¿¡$€（［｛〈《「『【〔￥＄เแโใไ");

    /// <summary>Fills in for each letter how well a line may end before it.</summary>
    internal static void Find(ReadOnlySpan<char> text, Span<Break> breaks)
    {
        var language = "";
        for (var i = 0; i < text.Length; i++)
        {
            breaks[i] = i == 0 ? Break.Never : Between(text, i);
            if (text[i] < 'ก')
                continue;
            if (IsThai(text[i]))
                language = "th";
            else if (text[i] is >= 'ぁ' and <= 'ヿ')
                language = "ja";
            else if (language == "" && IsWide(text[i]))
                language = "zh";
        }
        if (language == "")
            return;
        var phrases = Phrases.Of(language);
        for (var i = 1; i < text.Length; i++)
            if (breaks[i] is Break.InWord or Break.Fair && (HasNoSpaces(text[i - 1]) || HasNoSpaces(text[i]))
                && phrases.StartsAt(text, i))
                breaks[i] = Break.Good;
    }

    static Break Between(ReadOnlySpan<char> text, int at)
    {
        var last = text[at - 1];
        var first = text[at];
        if (IsSpace(first) || neverFirst.Contains(first) || neverLast.Contains(last))
            return Break.Never;
        if (IsSpace(last))
            return at > 1 && text[at - 2] == '«' ? Break.Never : Break.Good;
        // A number keeps the word that counts it.
        if (char.IsAsciiDigit(last) || char.IsAsciiDigit(first))
            return Break.InWord;
        if (IsWide(last) || IsWide(first))
            return Break.Fair;
        return last is '-' or '–' or '—' && at > 1 && char.IsLetter(text[at - 2]) && char.IsLetter(first)
            ? Break.Good
            : Break.InWord;
    }

    internal static bool IsSpace(char letter) => letter is ' ' or '\t' or '\n' or '\u200b' or '\u3000';

    static bool HasNoSpaces(char letter) => IsThai(letter) || IsWide(letter);

    static bool IsThai(char letter) => letter is >= '\u0e00' and <= '\u0e7f';

    /// <summary>Chinese and Japanese signs; Korean words have spaces between them.</summary>
    static bool IsWide(char letter) =>
        letter is >= '\u2e80' and <= '\u312f' or >= '\u3190' and <= '\u9fff' or >= '\uf900' and <= '\ufaff' or >= '\uff00' and <= '\uff9f';
}
