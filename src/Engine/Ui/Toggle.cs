namespace BrickVolley.Engine;

/// <summary>Is on or off, and tells only when that changes.</summary>
public class Toggle : Button
{
    bool isOn;

    /// <summary>Shown while on.</summary>
    public Node? OnMark { get; set; }

    /// <summary>Shown while off.</summary>
    public Node? OffMark { get; set; }

    /// <summary>Of the toggles with one group, at most one is on.</summary>
    public ToggleGroup? Group { get; set; }

    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetQuietly(value);
            Guard.Call(Changed, isOn, this, nameof(Changed));
        }
    }

    /// <summary>Without telling.</summary>
    public void SetQuietly(bool on)
    {
        isOn = on;
        Show();
        if (on && Group.Alive())
            Group.Select(this);
    }

    public override void OnClick(Pointer pointer)
    {
        if (Answers && !(isOn && Group is { NeedsOne: true }))
            IsOn = !isOn;
        base.OnClick(pointer);
    }

    protected override void OnEnable()
    {
        Show();
        if (isOn && Group.Alive())
            Group.Select(this);
    }

    void Show()
    {
        if (OnMark.Alive())
            OnMark.Active = isOn;
        if (OffMark.Alive())
            OffMark.Active = !isOn;
    }
}
