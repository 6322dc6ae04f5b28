namespace BrickVolley;

/// <summary>The landscape, which changes with the level.</summary>
public sealed partial class MainMenu
{
    const string themeGroup = "themePool";
    const string themeFolder = "Assets/Prefabs/UI/Theme/";

    /// <summary>From full size to nothing; coming back takes as long.</summary>
    const float shrinkTime = 0.2f;

    string prefabname = "", themePoolKey = "";
    Node? obj_theme;

    public RectNode tran_themeParent = null!;
    public Node obj_theme_up_fx = null!;

    /// <summary>Hangs in the sky of all landscapes that have no moon of their own.</summary>
    public Node obj_moon = null!;

    /// <summary>True when another landscape is on its way in.</summary>
    public bool refreshTheme(int level)
    {
        if (ConfigManager.Instance.Get<ThemeConfigConfig>()?.list.Find(row => row.themeLevelZone > level) is not { } theme)
            return false;
        prefabname = theme.themePrefab;
        themePoolKey = prefabname.Replace(".prefab", "");
        if (!obj_theme.Alive())
        {
            PlaceTheme();
            return false;
        }
        if (obj_theme.Name == themePoolKey)
            return false;
        showThemeUp();
        return true;
    }

    /// <param name="deletepool">For good, because another one comes; otherwise it is kept for the next home screen.</param>
    public void recyletheme(bool deletepool)
    {
        if (!obj_theme.Alive())
            return;
        var pools = ObjPoolManager.Instance;
        if (deletepool)
        {
            pools.DeleteAPool(obj_theme);
            obj_theme.Destroy();
            ResourceLoadManager.Ins.DeleteHandle(themeGroup);
        }
        else if (pools.ContainPool(obj_theme.Name))
            pools.Recyle(obj_theme);
        else
            pools.AllocateAPool(obj_theme, 1);
        obj_theme = null;
    }

    public void OnLoadThemeCallBack(Node? template)
    {
        // Another one may have come while this was loading.
        if (template is null || !Node.Alive() || template.Name != themePoolKey || obj_theme.Alive())
            return;
        Place(template.Copy(tran_themeParent), template.Name);
    }

    void PlaceTheme()
    {
        if (ObjPoolManager.Instance.ContainPool(themePoolKey))
        {
            var kept = ObjPoolManager.Instance.Get(themePoolKey);
            kept.SetParent(tran_themeParent, keepPlace: false);
            Place(kept, themePoolKey);
        }
        else
            ResourceLoadManager.Ins.LoadAssetAsync(themeFolder + prefabname, themeGroup, OnLoadThemeCallBack);
    }

    void Place(Node theme, string name)
    {
        obj_theme = theme;
        theme.Name = name;
        theme.LocalScale = Vector2.One;
        theme.LocalPosition = default;
        // The road runs over it.
        theme.MoveToBack();
        theme.Active = true;
        obj_moon.Active = name != "Main_SceneLevel6";
    }

    /// <summary>The old landscape shrinks away, and the new one grows in its place.</summary>
    void showThemeUp()
    {
        tran_themeParent.ScaleTo(0, shrinkTime).Loop(2, thereAndBack: true);
        new Sequence(this).Then(shrinkTime).Then(() =>
        {
            recyletheme(true);
            PlaceTheme();
        });
    }

    IEnumerator<Wait> showThemeUnlock()
    {
        yield return Wait.Seconds(0.4f);
        obj_theme_up_fx.Active = true;
        yield return Wait.Seconds(1);
        obj_theme_up_fx.Active = false;
    }
}
