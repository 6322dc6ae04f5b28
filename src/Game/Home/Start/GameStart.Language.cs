using System.Globalization;

namespace BrickVolley;

public sealed partial class GameStart
{
    const string languageFile = "language.txt";

    static int mLanguage = -1;

    /// <summary>The player's choice, else the device's language; see <see cref="GameLanguage"/>.</summary>
    public static int Language
    {
        get
        {
            if (mLanguage < 0)
                mLanguage = GetLanguage();
            return mLanguage;
        }
        set
        {
            if (value == Language)
                return;
            mLanguage = value;
            FileUtil.WriteAllText(Path.Combine(App.DataFolder, languageFile), value.ToString(CultureInfo.InvariantCulture));
        }
    }

    /// <summary>What a window that asks for an update shows in one language.</summary>
    /// <param name="language">See <see cref="GameLanguage.Number"/>.</param>
    public sealed record ForceLanguageStruct(int language, List<Node> objList);

    /// <summary>For whoever adds such a window; the first entry stands in for languages that aren't there.</summary>
    public List<ForceLanguageStruct> forceUpdateLanguageList { get; } = [new(GameLanguage.English.Number, [])];

    public ForceLanguageStruct GetLocalMsg(int language) =>
        forceUpdateLanguageList.Find(entry => entry.language == language) ?? forceUpdateLanguageList[0];

    static int GetLanguage()
    {
        var path = Path.Combine(App.DataFolder, languageFile);
        if (FileUtil.FileExist(path))
        {
            var text = FileUtil.ReadAllText(path);
            if (int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var chosen))
                return chosen;
            Log.Warning($"\"{languageFile}\" names no language: \"{text}\"");
        }
        return GameLanguage.Of(CultureInfo.CurrentUICulture).Number;
    }
}
