using System.Globalization;

namespace BrickVolley;

/// <summary>A language that the game speaks.</summary>
/// <param name="Number">By which it is chosen and stored.</param>
/// <param name="Folder">Of its texts.</param>
/// <param name="FontFolder">Of the letters that its script needs.</param>
/// <param name="Culture">What devices call it.</param>
public sealed record GameLanguage(int Number, string Folder, string FontFolder, string Culture, string OwnName)
{
    public static readonly GameLanguage English = new(10, "en", "en", "en", "English");

    public static readonly IReadOnlyList<GameLanguage> All =
    [
        English,
        new(14, "fr", "en", "fr", "Français"),
        new(15, "de", "en", "de", "Deutsch"),
        new(21, "it", "en", "it", "Italiano"),
        new(22, "ja", "ja", "ja", "日本語"),
        new(23, "ko", "ko", "ko", "한국어"),
        new(28, "pt", "en", "pt", "Português"),
        new(30, "ru", "ru", "ru", "Русский"),
        new(34, "es", "en", "es", "Español"),
        new(36, "th", "th", "th", "ไทย"),
        new(41, "tw", "tw", "zh-Hant", "繁體中文"),
    ];

    /// <summary>English for every other number.</summary>
    public static GameLanguage Of(int number) => All.FirstOrDefault(language => language.Number == number) ?? English;

    /// <summary>The one that a device is set to: "fr-CA" is French, "zh-HK" is traditional Chinese.</summary>
    public static GameLanguage Of(CultureInfo device)
    {
        for (var culture = device; culture.Name != ""; culture = culture.Parent)
            if (All.FirstOrDefault(language => language.Culture == culture.Name) is { } language)
                return language;
        return English;
    }
}
