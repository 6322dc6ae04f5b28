namespace BrickVolley;

/// <summary>The bar on top with the player's goods and the tabs below.</summary>
public sealed partial class PublicUI : Component
{
    /// <summary>The bar came to another page.</summary>
    public void RefreshByUIKey(string uikey) { }

    /// <summary>The page that a tab asked for can't be made.</summary>
    public void PageFailed(string uikey) { }
}
