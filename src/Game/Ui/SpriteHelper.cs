namespace BrickVolley;

/// <summary>Puts pictures into images by their addresses. An image that is gone when its picture arrives is left alone.</summary>
public static class SpriteHelper
{
    static readonly Dictionary<string, Sprite> dic_wwwSp = [];
    static readonly Dictionary<string, Handle<Node>> lastTargetSpDic = [];

    /// <summary>From the built-in folder, at once.</summary>
    public static void SetImage(Image? image, string path, bool isNativeSize) =>
        Show(image, ResourceLoadManager.Ins.LoadSpriteSync(path), SizeOf(isNativeSize));

    /// <param name="dicKey">The screen that the picture is let go with.</param>
    public static void SetImage(Image? image, string path, string dicKey, bool isNativeSize) =>
        Load(image, path, dicKey, SizeOf(isNativeSize));

    /// <summary>So high, and as wide as the picture is then.</summary>
    public static void SetImage(Image? image, string path, string dickey, float height) =>
        Load(image, path, dickey, shown => shown.FitHeight(height));

    public static void SetImageWithScale(Image? image, string path, string dicKey, float mscale) =>
        Load(image, path, dicKey, shown => shown.UseNativeSize(mscale));

    /// <summary>Icons of props are drawn in different sizes and evened out here.</summary>
    public static void SetImageWithScaleNew(Image? image, string path, string dickey, float mscale) =>
        SetImageWithScale(image, path, dickey, mscale * GetImgBaseScale(path));

    /// <summary>A picture from the web; it is downloaded once.</summary>
    public static void SetImageByUrl(Image? image, string url, bool isNativeSize)
    {
        if (dic_wwwSp.TryGetValue(url, out var known))
        {
            if (image.Alive())
                image.Sprite = known;
            return;
        }
        ResourceLoadManager.Ins.LoadUrlSpriteAsync(url, sprite =>
        {
            dic_wwwSp.TryAdd(url, sprite);
            if (!image.Alive())
                return;
            image.Sprite = sprite;
            SizeOf(isNativeSize)?.Invoke(image);
        });
    }

    /// <summary>The goals of a level: screen after screen shows them, so they stay until <see cref="ClearTargetImage"/>.</summary>
    public static void SetTargetImage(Image? image, string path, bool isNativeSize) => LoadTarget(image, path, SizeOf(isNativeSize));

    public static void SetTargetImage(Image? image, string path, float height) =>
        LoadTarget(image, path, shown => shown.FitHeight(height));

    public static void ClearTargetImage()
    {
        foreach (var handle in lastTargetSpDic.Values)
            handle.Release();
        lastTargetSpDic.Clear();
    }

    /// <summary>From the built-in folder, at once.</summary>
    public static void SetSpriteRender(SpriteView? view, string path)
    {
        if (view.Alive() && ResourceLoadManager.Ins.LoadSpriteSync(path) is { } sprite)
            view.Sprite = sprite;
    }

    public static float GetImgBaseScale(string? path) => path switch
    {
        ConstValue.UIPropIconPath + "item_icon_hammer.png" => 0.41f,
        ConstValue.UIPropIconPath + "item_icon_rocket.png" => 0.42f,
        ConstValue.UIPropIconPath + "item_icon_add_ball01.png" => 0.42f,
        ConstValue.UIPropIconPath + "item_icon_eliminate.png" => 0.42f,
        ConstValue.UIPropIconPath + "item_icon_add_5_ball.png" => 0.42f,
        ConstValue.UIPropIconPath + "main_11.png" => 0.61f,
        ConstValue.UIPropIconPath + "item_icon_aim.png" => 0.65f,
        ConstValue.UIPropIconPath + "item_icon_resurrection.png" => 0.65f,
        ConstValue.UIPropIconPath + "item_icon_ps_up.png" => 0.65f,
        ConstValue.UIPropIconPath + "item_icon_ps_unlimited.png" => 0.65f,
        ConstValue.UIPropIconPath + "ads_icon.png" => 0.65f,
        _ => 1,
    };

    /// <summary>Pictures below ".../localization/LANGUAGE/" are taken from the folder that the game is set to.</summary>
    public static string formatSpritePath(string path) =>
        path.Split('/') is [_, .., "localization", var folder, _] parts && parts.Length > 3 && folder != GameSetting.mLocalization
            ? path.Replace($"/{folder}/", $"/{GameSetting.mLocalization}/")
            : path;

    static Action<Image>? SizeOf(bool isNative) => isNative ? static image => image.UseNativeSize() : null;

    static void Load(Image? image, string path, string group, Action<Image>? size) =>
        ResourceLoadManager.Ins.LoadSpriteAsync(formatSpritePath(path), group, sprite => Show(image, sprite, size));

    static void LoadTarget(Image? image, string path, Action<Image>? size)
    {
        if (lastTargetSpDic.TryGetValue(path, out var known))
        {
            Show(image, SpriteOf(known), size);
            return;
        }
        ResourceLoadManager.Ins.LoadSpriteAsync(formatSpritePath(path), handle =>
        {
            if (!image.Alive())
                return;
            lastTargetSpDic[path] = handle;
            Show(image, SpriteOf(handle), size);
        });
    }

    static Sprite? SpriteOf(Handle<Node> template) => template.Result?.Get<SpriteView>()?.Sprite;

    static void Show(Image? image, Sprite? sprite, Action<Image>? size)
    {
        if (!image.Alive() || sprite is null)
            return;
        image.Sprite = sprite;
        image.Color = Color.White;
        size?.Invoke(image);
    }
}
