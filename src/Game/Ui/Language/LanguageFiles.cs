using System.Text;

namespace BrickVolley;

/// <summary>
/// The texts of a language lie in many files, one for each part of the game; loaded, they are one text, in the order
/// of the files' names.
/// </summary>
static class LanguageFiles
{
    static readonly UTF8Encoding strict = new(false, throwOnInvalidBytes: true);

    internal static string AddressOf(string folder) => $"Assets/Localization/{folder}/lang.txt";

    [TemplateList]
    static IEnumerable<Template> Build() =>
        from language in GameLanguage.All
        let address = AddressOf(language.Folder)
        select new Template(address, typeof(string), () => Join(Path.GetDirectoryName(Assets.PathOf(address))!));

    /// <summary>A file that can't be read is told of and left out.</summary>
    internal static string Join(string folder)
    {
        var joined = new StringBuilder();
        foreach (var file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal))
            try
            {
                joined.Append(File.ReadAllText(file, strict)).Append('\n');
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or DecoderFallbackException)
            {
                Log.Error($"The texts of \"{file}\" are missing: {exception.Message}");
            }
        return joined.ToString();
    }
}
