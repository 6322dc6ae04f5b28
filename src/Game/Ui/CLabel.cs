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

    /// <summary>For the next language; whoever calls this shows today's text itself.</summary>
    public void SetKeyValue(string mkey, string mvalue) => (key, value) = (mkey, mvalue);

    protected override void OnCreate()
    {
        mText = Node.Need<Label>();
        Refresh();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Language_Change, Follow);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Language_Change, Follow);

    void Follow(EventArgsBase? args) => Refresh();

    void Refresh()
    {
        if (key == "")
            return;
        var text = value == "" ? LanUtil.getValue(key) : GameHelper.SbAppendFormat(LanUtil.getValue(key), value);
        mText.Text = Uper ? text.ToUpper() : text;
    }
}
