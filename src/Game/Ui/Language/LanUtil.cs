using System.Globalization;

namespace BrickVolley;

/// <summary>The texts of the chosen language, by key.</summary>
public static partial class LanUtil
{
    static readonly Dictionary<string, string> mdic_keyValue = [];

    /// <summary>The game's own texts in whose place the server's stand.</summary>
    static readonly Dictionary<string, string> replaced = [];

    /// <summary>The texts asked for last are all there.</summary>
    public static bool isInitializelang { get; private set; }

    /// <summary>The old texts stay until the new ones are there.</summary>
    public static IEnumerator<Wait> setLanData()
    {
        isInitializelang = false;
        var language = GameLanguage.Of(GameStart.Language);
        ResourceLoadManager.Ins.LoadTextAssetAsync(LanguageFiles.AddressOf(language.Folder), text =>
        {
            // The player may have chosen again in the meantime.
            if (language.Folder != getLangFolder())
                return;
            mdic_keyValue.Clear();
            replaced.Clear();
            Read(text ?? "", mdic_keyValue);
            MergeServerTexts();
            Font.Default = GameFonts.Of(language);
            isInitializelang = true;
        });
        while (!isInitializelang)
            yield return Wait.FrameEnd;
    }

    /// <summary>Remembers the player's choice and shows it in all that is open.</summary>
    public static IEnumerator<Wait> ChangeLanguage(int language)
    {
        GameStart.Language = language;
        foreach (var step in setLanData())
            yield return step;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Language_Change);
    }

    /// <summary>The key itself when the language has no text for it.</summary>
    public static string getValue(string key) => mdic_keyValue.GetValueOrDefault(key, key);

    /// <summary>With {0} and {1} filled in. A text from the server that is mistyped gives way to the game's own.</summary>
    public static string getValue(string key, params ReadOnlySpan<object?> values)
    {
        if (!mdic_keyValue.TryGetValue(key, out var text) || text == "")
            return key;
        try
        {
            return GameHelper.SbAppendFormat(text, values);
        }
        catch (FormatException exception) when (replaced.Remove(key, out var own))
        {
            Log.Warning($"The server's text for \"{key}\" can't be filled in: {exception.Message}");
            mdic_keyValue[key] = own;
            return getValue(key, values);
        }
    }

    /// <summary>The server's texts win over those that came with the game.</summary>
    public static void MergeLocalDic(IReadOnlyDictionary<string, string> texts)
    {
        foreach (var (key, text) in texts)
        {
            if (mdic_keyValue.TryGetValue(key, out var own))
                replaced.TryAdd(key, own);
            mdic_keyValue[key] = text;
        }
    }

    internal static void MergeServerTexts() => MergeLocalDic(RemoteServerManager.GetAllServerLocalDic(getLangFolder()));

    /// <summary>How the chosen language writes numbers.</summary>
    public static CultureInfo Culture => CultureInfo.GetCultureInfo(GameLanguage.Of(GameStart.Language).Culture);

    /// <summary>Whether that many things take the word for one: in French none do, too.</summary>
    public static bool IsSingular(int count) => count == 1 || count == 0 && getLangFolder() == "fr";

    public static string getLangFolder() => GameLanguage.Of(GameStart.Language).Folder;

    public static int FormatLanguage(int language) => GameLanguage.Of(language).Number;

    /// <summary>One "key=text" a line, "\n" for a line break; the first text of a key counts, other lines are remarks.</summary>
    internal static void Read(string file, Dictionary<string, string> texts)
    {
        foreach (var line in file.Trim().Replace("\r\n", "\n").Split('\n'))
        {
            var unfolded = line.Replace("\\n", "\n");
            var sign = unfolded.IndexOf('=');
            if (sign >= 0 && !string.IsNullOrWhiteSpace(unfolded))
                texts.TryAdd(unfolded[..sign], unfolded[(sign + 1)..]);
        }
    }
}
