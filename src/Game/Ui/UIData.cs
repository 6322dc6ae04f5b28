namespace BrickVolley;

public enum UIType
{
    /// <summary>A page: one at a time.</summary>
    Normal,

    /// <summary>A box over the page.</summary>
    Popup,
}

/// <summary>How the screen of one key behaves.</summary>
public sealed record UIData(string key, string path, UIType uitype, bool showPublicUI, bool showMask);

public sealed record UIDataAsset(IReadOnlyList<UIData> UIDatas);
