/*
 * Holds the fonts and styles of all folders, so that labels can swap them by name when the
 * language changes. loadMuteLanFont takes its names from FontData, so LoadFontDataList must have
 * finished first; with empty lists it would load nothing and still set isLoadedFont.
 */
namespace BrickVolley;

public static partial class LanUtil
{
    static readonly Dictionary<string, Font> mdic_gameFont = [];
    static readonly Dictionary<string, TextStyle> mdic_fontMaterial = [];

    public static bool isLoadedFont { get; private set; }

    /// <summary>Loads the letters of every language, so that a change of language has nothing to wait for.</summary>
    public static IEnumerator<Wait> loadMuteLanFont()
    {
        // Until the loads answer, lookups give null and a CLabel keeps the font and style it has.
        mdic_gameFont.Clear();
        mdic_fontMaterial.Clear();
        var loads = new List<Waitable>();
        foreach (var folder in FontData.LocationNames)
        {
            foreach (var name in FontData.FontAssetNames)
                loads.Add(ResourceLoadManager.Ins.LoadFontAsync(GameFonts.AddressOf(folder, name), folder,
                    (font, location) => mdic_gameFont[$"{location}/{font.Name}"] = font));
            foreach (var name in FontData.FontMaterialNames)
                loads.Add(ResourceLoadManager.Ins.LoadMaterialAsync(GameFonts.AddressOf(folder, name), folder,
                    (style, location) => mdic_fontMaterial[$"{location}/{style.Name}"] = style));
        }
        // One that can't be loaded is an answer too.
        yield return Wait.Until(() => loads.TrueForAll(load => load.IsDone));
        isLoadedFont = true;
    }

    public static string GetFontAssetFoder() => GameLanguage.Of(GameStart.Language).FontFolder;

    /// <summary>
    /// In French "Bold" is looked up as "en/Bold", in Thai as "th/Bold"; null when no such font has
    /// been loaded.
    /// </summary>
    public static Font? GameFont(string name) => mdic_gameFont.GetValueOrDefault($"{GetFontAssetFoder()}/{name}");

    public static TextStyle? GetFontMaterial(string name) => mdic_fontMaterial.GetValueOrDefault($"{GetFontAssetFoder()}/{name}");
}
