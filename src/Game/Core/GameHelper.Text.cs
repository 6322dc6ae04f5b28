using System.Globalization;

namespace BrickVolley;

public static partial class GameHelper
{
    /// <summary>
    /// A null among the texts counts as empty.
    /// </summary>
    public static string SbAppend(params ReadOnlySpan<string?> texts) => string.Concat(texts);

    /// <summary>
    /// The invariant culture keeps 1.5 as "1.5" on every device.
    /// </summary>
    public static string SbAppendFormat(string format, params ReadOnlySpan<object?> values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);
}
