namespace BrickVolley.Engine;

/// <summary>What rows and columns share.</summary>
public abstract class LineLayout : Layout
{
    float spacing;
    bool stretches;

    private protected LineLayout(Align align) : base(align) { }

    public float Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>Rows give their children their own height, columns their own width.</summary>
    public bool Stretches
    {
        get => stretches;
        set => Set(ref stretches, value);
    }

    private protected static float GrowOf(RectNode child) => child.Get<LayoutItem>()?.Grow ?? 0;
}
