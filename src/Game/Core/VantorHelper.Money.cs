using System.Globalization;

namespace BrickVolley;

public static partial class VantorHelper
{
    static readonly Lazy<Dictionary<string, NumberFormatInfo>> currencies = new(static () =>
    {
        var formats = new Dictionary<string, NumberFormatInfo>();
        foreach (var culture in CultureInfo.GetCultures(CultureTypes.SpecificCultures))
            if (culture.NumberFormat.CurrencySymbol != "")
                formats.TryAdd(culture.NumberFormat.CurrencySymbol, culture.NumberFormat);
        return formats;
    });

    /// <summary>The amount of a price as people write it where its currency is used.</summary>
    public static decimal ParseCurrencyWithSymbol(string input)
    {
        foreach (var (symbol, format) in currencies.Value)
            if (input.Contains(symbol))
                return decimal.Parse(input, NumberStyles.Currency, format);
        return decimal.TryParse(input, CultureInfo.CurrentCulture, out var plain)
            ? plain
            : throw new FormatException("Invalid number format");
    }
}
