/*
 * Registers a font and a set of letter styles for each script folder, and hands out fonts by
 * language. List publishes the names that FontData loads; LanUtil joins them with the folders into
 * the addresses that Build registers. Both draw on the same two tables, so a new entry in either
 * reaches the loader too.
 */
namespace BrickVolley;

/// <summary>The letters of the game: the same name stands for letters of one look in the script of each folder.</summary>
public static class GameFonts
{
    internal const string ListAddress = "Assets/Scriptable/FontData.asset";

    /// <summary>
    /// Each font in the table bears this name, so a label that remembers it finds the counterpart
    /// in another folder.
    /// </summary>
    const string bold = "Bold";
    const string namesAddress = "Assets/Font/Names";

    /// <summary>
    /// A language finds its font by FontFolder, so each of those needs an entry here; French,
    /// German and others share "en". The makers are functions, so filling the table reads no font.
    /// </summary>
    static readonly (string Folder, Func<Font> Make)[] fonts =
    [
        ("en", () => new(bold, Fredoka, Round, Read("NotoSansSC-Bold"))),
        ("th", () => new(bold, Fredoka, Read("Mitr-Bold"), Round) { LineHeight = 145 }),
        ("ko", () => new(bold, Fredoka, Read("Jua-Regular").Bolder(2.5f), Round) { LineHeight = 125 }),
        ("ru", () => new(bold, Fredoka, Round.Bolder(2.5f))),
        ("tw", () => new(bold, Fredoka, Read("NotoSansTC-Bold").Bolder(2), Round) { LineHeight = 130 }),
        ("ja", () => new(bold, Fredoka, Round) { LineHeight = 130 }),
    ];

    /// <summary>What labels can ask for by name.</summary>
    static readonly TextStyle[] styles =
    [
        Tone.InkLetters,
        Tone.Yellow.Letters, Tone.Blue.Letters, Tone.Green.Letters, Tone.Purple.Letters, Tone.Red.Letters, Tone.Grey.Letters,
        Tone.Yellow.Letters with { Name = "number SDF_Yellow" },
        Tone.Blue.Letters with { Name = "number SDF_Blue" },
        Tone.Purple.Letters with { Name = "number SDF_Purple" },
        Tone.Blue.Letters with { Name = "EborgITCStd Atlas Material_Blue" },
        Tone.Purple.Letters with { Name = "EborgITCStd Atlas Material_Purple" },
        Tone.InkLetters with { Name = "EborgITCStd Atlas Material_BrownIn2", OutlineColor = Tone.Brown },
    ];

    static Font Fredoka => Read("Fredoka-Bold");

    static Font Round => Read("MPLUSRounded1c-ExtraBold");

    /// <summary>For names, which come in any script whatever language is chosen.</summary>
    public static Font OfNames => Assets.Get<Font>(namesAddress);

    /// <summary>For a text in a language that need not be the chosen one.</summary>
    public static Font Of(GameLanguage language) => Assets.Get<Font>(AddressOf(language.FontFolder, bold));

    /// <summary>
    /// "th" and "Bold" give "Assets/Font/localization/th/Bold". Registering and loading both go
    /// through here, which keeps them in step.
    /// </summary>
    internal static string AddressOf(string folder, string name) => $"Assets/Font/localization/{folder}/{name}";

    [Template(ListAddress)]
    static FontDataAsset List() =>
        new([bold], [.. styles.Select(style => style.Name)], [.. fonts.Select(font => font.Folder)]);

    [TemplateList]
    static IEnumerable<Template> Build()
    {
        yield return new(namesAddress, typeof(Font), static () => new Font("Names", Fredoka, Round.Bolder(2.5f), Read("Mitr-Bold"),
            Read("Jua-Regular").Bolder(2.5f), Read("NotoSansKR-Black"), Read("NotoSansTC-Bold").Bolder(2)));
        foreach (var (folder, make) in fonts)
        {
            yield return new(AddressOf(folder, bold), typeof(Font), make);
            // A style looks the same in each folder, but LanUtil looks it up by folder and name,
            // so it is registered under all of them.
            foreach (var style in styles)
                yield return new(AddressOf(folder, style.Name), typeof(TextStyle), () => style);
        }
    }

    static Font Read(string name) => Assets.Get<Font>($"Assets/Fonts/{name}.ttf");
}
