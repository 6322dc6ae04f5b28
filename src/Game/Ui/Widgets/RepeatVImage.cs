namespace BrickVolley;

/// <summary>Keeps a picture at its own height and repeats it downwards as far as the rectangle reaches.</summary>
public sealed class RepeatVImage : Component
{
    public required RawImage rawImage;

    protected override void OnEnable() => OnResize();

    protected override void OnResize()
    {
        if (rawImage.Sprite is { } sprite)
            rawImage.Uv = new Rect(0, 0, 1, RectNode.Height / sprite.Size.Y);
    }
}
