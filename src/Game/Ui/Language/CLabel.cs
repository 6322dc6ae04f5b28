namespace BrickVolley;

/// <summary>Fills the label beside it from the texts of the chosen language, and follows when that changes.</summary>
public sealed class CLabel : Component
{
    /// <summary>Empty leaves the text alone.</summary>
    public string key = "";

    /// <summary>For the text's {0}.</summary>
    public string value = "";

    public bool Uper;

    Label mText = null!;
    string fontname = "";

    /// <summary>For the next language; whoever calls this shows today's text itself.</summary>
    public void SetKeyValue(string mkey, string mvalue) => (key, value) = (mkey, mvalue);

    protected override void OnCreate()
    {
        mText = Node.Need<Label>();
        fontname = (mText.Font ?? Font.Default)?.Name ?? "";
        Refresh();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Language_Change, Follow);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Language_Change, Follow);

    void Follow(EventArgsBase? args) => Refresh();

    void Refresh()
    {
        if (LanUtil.GameFont(fontname) is { } font)
            Change(font);
        mText.Style = LanUtil.GetFontMaterial(mText.Style.Name) ?? mText.Style;
        if (key == "")
            return;
        mText.UpperCase |= Uper;
        mText.Text = value == "" ? LanUtil.getValue(key) : LanUtil.getValue(key, value);
    }

    /// <summary>Lines that were moved apart or together keep their distance in the other font.</summary>
    void Change(Font font)
    {
        if (mText.LineSpacing != 0 && (mText.Font ?? Font.Default) is { } old)
            mText.LineSpacing = (mText.LineSpacing + old.LineHeight / 2) * font.PointSize / old.PointSize - font.LineHeight / 2;
        mText.Font = font;
    }
}
