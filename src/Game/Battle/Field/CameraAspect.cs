namespace BrickVolley;

/// <summary>Fits the battle's camera to the view: wide ones see less height, narrow ones the whole width of the field.</summary>
public sealed class CameraAspect : Component
{
    const float usualHalfHeight = 9.6f;

    /// <summary>World units that must stay in sight across.</summary>
    public float devWidth = 10.8f;

    protected override void OnEnable()
    {
        View.Changed += Fit;
        Fit();
    }

    protected override void OnDisable() => View.Changed -= Fit;

    void Fit()
    {
        var camera = Node.Need<Camera>();
        camera.HalfHeight = Math.Max(usualHalfHeight * GameHelper.FieldShare, devWidth * View.Height / (2 * View.Width));
    }
}
