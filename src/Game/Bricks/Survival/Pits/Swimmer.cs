namespace BrickVolley;

/// <summary>Somebody in a pit, with a picture for each mood.</summary>
public abstract class Swimmer<TMood> : Component where TMood : struct, Enum
{
    const float surprise = 0.35f, calm = 1.5f;

    public SpriteView Picture = null!;

    /// <summary>By mood.</summary>
    public Sprite[] Looks = [];

    /// <summary>From the line at which the water reaches to the picture's middle.</summary>
    public Vector2 Middle;

    public float Scale = 1;

    /// <summary>From that line down to what stands on a dry floor.</summary>
    public float Feet;

    /// <summary>Where that line is, from the pit's middle.</summary>
    public Vector2 Place;

    float changed = -surprise;

    public TMood Mood { get; private set; }

    /// <summary>Seconds since the mood began.</summary>
    protected float Since => Clock.Now - changed;

    public void Feel(TMood mood)
    {
        var look = Looks[Convert.ToInt32(mood)];
        if (Picture.Sprite == look)
            return;
        (Mood, Picture.Sprite, changed) = (mood, look, Clock.Now);
    }

    /// <summary>A ball against the wall makes one start, but not each ball.</summary>
    protected override void OnContact(in Contact contact)
    {
        if (Since > calm)
            changed = Clock.Now;
    }

    /// <param name="squash">How much flatter and wider, as a share of its size.</param>
    protected void Show(Vector2 shift, float tilt, float squash)
    {
        // A new mood makes one start.
        if (Since < surprise)
            squash -= 0.14f * MathF.Sin(Since / surprise * MathF.Tau) * (1 - Since / surprise);
        var node = Picture.Node;
        (node.LocalAngle, node.LocalScale) = (tilt, Scale * new Vector2(1 + squash, 1 - squash));
        // It tilts about the water line.
        var (sin, cos) = MathF.SinCos(tilt * (MathF.PI / 180));
        var middle = Middle * node.LocalScale;
        node.LocalPosition = Place + shift + new Vector2(cos * middle.X - sin * middle.Y, sin * middle.X + cos * middle.Y);
    }
}
