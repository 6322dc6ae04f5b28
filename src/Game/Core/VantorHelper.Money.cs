using System.Globalization;
using System.Text.RegularExpressions;

namespace BrickVolley;

public static partial class VantorHelper
{
    /// <summary>
    /// The amount of a price, wherever it is written. A dollar has commas in one country and points in the next, but
    /// everywhere one or two last digits behind such a mark are cents, and three are thousands.
    /// </summary>
    public static decimal ParseCurrencyWithSymbol(string input)
    {
        var amount = Amount().Match(input);
        if (!amount.Success)
            throw new FormatException("Invalid number format");
        var whole = string.Concat(amount.Groups["whole"].Value.Where(char.IsAsciiDigit));
        return decimal.Parse($"{whole}.{amount.Groups["cents"].Value}0", CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"(?<whole>[0-9]([.,'’\s]?[0-9])*?)([.,](?<cents>[0-9]{1,2}))?(?![.,'’\s]?[0-9])")]
    private static partial Regex Amount();
}
