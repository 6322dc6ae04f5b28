namespace BrickVolley;

/// <summary>
/// The landscape behind the home screen. Its layers shift against each other as the player looks around, near ones
/// more than far ones.
/// </summary>
public sealed class HomeScene : Component
{
    const float pointerShare = 0.6f, swayShare = 0.4f;

    /// <summary>How quickly the look follows, as a share of the way each second.</summary>
    const float quickness = 2.5f;

    Vector2 look;

    /// <summary>Grow with the screen's width. The sky hangs from the upper edge, the land stands on the lower one.</summary>
    public RectNode Sky = null!, Land = null!;

    /// <summary>Far ones first.</summary>
    public List<RectNode> Layers = [];

    /// <summary>By how much the nearest layer can shift.</summary>
    public Vector2 Reach = new(26, 10);

    protected override void OnEnable() => Fit();

    protected override void OnResize() => Fit();

    protected override void OnFrame()
    {
        var pointer = Vector2.Clamp(Input.Position / View.Size * 2 - Vector2.One, -Vector2.One, Vector2.One);
        var sway = new Vector2(MathF.Sin(Clock.Now * 0.23f), MathF.Sin(Clock.Now * 0.31f));
        look = Vector2.Lerp(look, pointer * pointerShare + sway * swayShare, 1 - MathF.Exp(-quickness * Clock.Delta));
        for (var i = 0; i < Layers.Count; i++)
            Layers[i].AnchoredPosition = -look * Reach * (i + 1f) / Layers.Count;
    }

    void Fit() => Sky.Zoom = Land.Zoom = RectNode.Width / Canvas.Reference.X;
}
