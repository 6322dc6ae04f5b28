namespace BrickVolley;

/// <summary>The names of all fonts and letter styles, each of which there is once for every folder.</summary>
public sealed record FontDataAsset(string[] FontAssetNames, string[] FontMaterialNames, string[] LocationNames);

public static class FontData
{
    static FontDataAsset? list;

    public static IReadOnlyList<string> FontAssetNames => list?.FontAssetNames ?? [];

    public static IReadOnlyList<string> FontMaterialNames => list?.FontMaterialNames ?? [];

    public static IReadOnlyList<string> LocationNames => list?.LocationNames ?? [];

    /// <summary>From here on texts have letters.</summary>
    public static IEnumerator<Wait> LoadFontDataList()
    {
        var load = Assets.Load<FontDataAsset>(GameFonts.ListAddress);
        yield return load;
        list = load.Result;
        Font.Default = GameFonts.Of(GameLanguage.Of(GameStart.Language));
    }
}
