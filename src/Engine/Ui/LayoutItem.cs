namespace BrickVolley.Engine;

/// <summary>On a child of a row or column that shall not just keep its size and stand in line.</summary>
public sealed class LayoutItem : Component
{
    float grow;
    bool isLeftOut;

    /// <summary>Its share of the space that the others leave.</summary>
    public float Grow
    {
        get => grow;
        set
        {
            grow = value;
            Changed();
        }
    }

    /// <summary>The layout passes it over, as it should a background.</summary>
    public bool IsLeftOut
    {
        get => isLeftOut;
        set
        {
            isLeftOut = value;
            Changed();
        }
    }

    void Changed()
    {
        if (Host?.Parent is { } parent)
            Layouts.Changed(parent);
    }
}
