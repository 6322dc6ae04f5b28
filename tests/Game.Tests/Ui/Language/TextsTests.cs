/*
 * Checks the language files in the repository against each other, against the keys that the game
 * names and against the fonts. The texts are read once into a static dictionary that the tests
 * share and only read. Each test gathers its faults into one list before it asserts, so a single
 * run has the whole list to report. The test for repeated keys reads the raw lines instead,
 * because the dictionary has already dropped the repeats.
 */
using System.Text.RegularExpressions;
using BrickVolley.Tests.LooseEnds;

namespace BrickVolley.Tests.Ui;

/// <summary>Whoever names a text key writes the text in all languages; see assets/Localization/README.md.</summary>
public sealed partial class TextsTests : GameTest
{
    static readonly Dictionary<string, Dictionary<string, string>> languages =
        GameLanguage.All.ToDictionary(language => language.Folder, language =>
        {
            var texts = new Dictionary<string, string>();
            LanUtil.Read(LanguageFiles.Join(FolderOf(language)), texts);
            return texts;
        });

    static string FolderOf(GameLanguage language) => Path.Combine(Repository.Assets, "Localization", language.Folder);

    [Fact]
    public void EveryKeyHasATextInEveryLanguage()
    {
        // The keys of the files themselves are added, so a key that only one language has is asked
        // of the others too. They come last because DistinctBy keeps the first: a fault then names
        // the place in the game if there is one.
        var named = NamedKeys.All().Concat(
            from texts in languages
            from key in texts.Value.Keys
            select (Key: key, By: $"the texts of \"{texts.Key}\""));
        var missing =
            from use in named.DistinctBy(use => use.Key)
            let without = languages.Keys.Where(language => string.IsNullOrWhiteSpace(languages[language].GetValueOrDefault(use.Key)))
            where without.Any()
            orderby use.Key
            select $"{use.Key} (named by {use.By}): no text in {string.Join(" ", without)}";

        Faults.AssertNone(missing);
    }

    /// <summary>{0} and tags are the same in all languages, in whatever order.</summary>
    [Fact]
    public void EveryLanguageHasThePlaceholdersOfEnglish()
    {
        // A key that a language lacks falls back to the English text and passes here; the test of
        // keys reports it.
        var different =
            from text in languages["en"]
            from language in languages
            let theirs = language.Value.GetValueOrDefault(text.Key, text.Value)
            where !Marks(text.Value).SequenceEqual(Marks(theirs))
            select $"{language.Key}: {text.Key}={theirs}   (en: {text.Value})";

        Faults.AssertNone(different);
    }

    [Fact]
    public void AKeyStandsInOneFileOnly()
    {
        // Groups by language and key, so the same key in two languages is fine. Two lines within
        // one file count as well, and then that file is named twice.
        var twice =
            from language in GameLanguage.All
            from file in Directory.GetFiles(FolderOf(language), "*.txt")
            from line in File.ReadLines(file)
            where line.Contains('=')
            group Path.GetFileName(file) by $"{language.Folder}: {line[..line.IndexOf('=')]}" into lines
            where lines.Count() > 1
            select $"{lines.Key} in {string.Join(" and ", lines)}";

        Faults.AssertNone(twice);
    }

    [Fact]
    public void TheFontsHaveEveryLetter()
    {
        var warnings = new List<string>();
        // Listens before the first label exists, because anything logged from here on counts as a
        // fault. Each language puts its texts and its own name into one label with its font.
        Log.Written += entry => warnings.Add(entry.Message);
        foreach (var language in GameLanguage.All)
        {
            var label = new Label { Font = GameFonts.Of(language), Text = string.Join(' ', languages[language.Folder].Values) + language.OwnName };
            World.Scene.Add(new RectNode(language.Folder, label));
            Assert.NotEmpty(label.PlainText);
        }

        Faults.AssertNone(warnings);
    }

    /// <summary>
    /// Sorted, so the order in the sentence is free but the number of each mark is not: "{0} of
    /// {1}" equals "{1}: {0}", while a second {0} would differ.
    /// </summary>
    static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(match => match.Value).Order();

    [GeneratedRegex(@"\{[^}]*\}|</?[a-z]+[^>]*>")]
    private static partial Regex Mark();
}
