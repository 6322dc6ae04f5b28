namespace BrickVolley;

/// <summary>A bar that never looks empty once there is something: its rounded ends need room.</summary>
public sealed class SliceSlider : Slider
{
    const float nothing = 0.00001f;

    public float m_minSliderValue = 0.1f;

    protected override void Show()
    {
        base.Show();
        Fill?.Anchor(Vector2.Zero, new Vector2(Share < nothing ? 0 : Math.Max(Share, m_minSliderValue), 1));
    }
}
