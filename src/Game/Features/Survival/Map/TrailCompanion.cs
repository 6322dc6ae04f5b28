namespace BrickVolley;

/// <summary>Shows where the player is on a trail, and hops on from level to level. Its node stands at its feet.</summary>
public sealed class TrailCompanion : Component
{
    const float leap = 70;

    Tween? way;

    public RectNode Figure = null!;
    public Image Picture = null!;

    /// <summary>Moves on the ground while the figure is in the air.</summary>
    public Image Shade = null!;

    /// <param name="feet">Of the picture, as a share of its size from its lower left corner.</param>
    internal static TrailCompanion Build(Sprite picture, float height, Vector2 feet)
    {
        var companion = new TrailCompanion { Picture = new Image(picture) { TakesPointer = false }, Shade = Kit.Picture("Sparks/soft_shadow") };
        companion.Picture.Framed(picture.Size.X * height / picture.Size.Y, height).RectNode.Pivot = feet;
        companion.Figure = new RectNode("Figure", 0, 0).With(companion.Picture);
        companion.Picture.Node.Add(new Animator(new Animation("breathe", 1.6f)
            .Scale("", Ease.InOutSine, (0, Vector2.One), (0.8f, new(1.025f, 0.97f)), (1.6f, Vector2.One)).Loop()));
        companion.Shade.RectNode.Size = new(height * 0.8f, height * 0.2f);
        return companion.Framed(0, 0).With(new RectNode("Seen", 0, 0).With(companion.Shade, companion.Figure));
    }

    internal void Stand(Vector2 place, Sprite? mood = null)
    {
        way?.Stop();
        RectNode.AnchoredPosition = place;
        Figure.AnchoredPosition = default;
        Picture.Sprite = mood ?? Picture.Sprite;
    }

    /// <summary>Along the way, in so many hops and seconds.</summary>
    internal void Hop(MountainTrail trail, Vector2 to, int hops, float time, Action<float>? each = null, Action? then = null)
    {
        way?.Stop();
        var from = RectNode.AnchoredPosition;
        // It starts and ends where it stands, even if that is beside the way.
        Vector2 aside = from - trail.PointAt(from.Y), asideThen = to - trail.PointAt(to.Y);
        var landed = 0;
        way = Tween.Run(0, 1, time, share =>
        {
            var height = float.Lerp(from.Y, to.Y, share);
            RectNode.AnchoredPosition = trail.PointAt(height) + Vector2.Lerp(aside, asideThen, share);
            var hop = share * hops;
            Figure.AnchoredPosition = new(0, leap * MathF.Abs(MathF.Sin(hop * MathF.PI)));
            if ((int)hop > landed)
            {
                landed = (int)hop;
                GameSoundManager.instance.playSound("sound_ball_home");
            }
            each?.Invoke(height);
        }, this).With(Ease.Linear).Then(() => then?.Invoke());
    }
}
