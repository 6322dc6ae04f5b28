using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Many small pictures that fly and fade. Lengths are in the node's units, angles in degrees, times in seconds.
/// Their chance is their own: they never touch the game's.
/// </summary>
public sealed partial class Particles : Drawable
{
    /// <summary>Each particle takes one of them.</summary>
    public Sprite[] Sprites { get; set; } = [];

    /// <summary>How many come at once when it starts, and again at each round.</summary>
    public int Burst { get; set; }

    /// <summary>How many come each second.</summary>
    public float Rate { get; set; }

    /// <summary>One round; streams end with it unless it loops.</summary>
    public float Duration { get; set; } = 1;

    public bool IsLooping { get; set; }

    public float Delay { get; set; }

    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Particles stay behind in the world when the node moves.</summary>
    public bool StaysInWorld { get; set; }

    /// <summary>They start anywhere in a disc of that radius, or on a straight strip when <see cref="Strip"/> is set.</summary>
    public float Radius { get; set; }

    public Vector2 Strip { get; set; }

    /// <summary>Where they fly; 90 is up.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>How far they stray from <see cref="Direction"/>, both sides together.</summary>
    public float Spread { get; set; } = 360;

    public Between Life { get; set; } = 1;

    public Between Speed { get; set; } = 1;

    public Between Size { get; set; } = 0.2f;

    /// <summary>How they are turned when they start.</summary>
    public Between Angle { get; set; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; set; }

    public Vector2 Gravity { get; set; }

    /// <summary>The share of its speed that a particle loses in a second.</summary>
    public float Drag { get; set; }

    /// <summary>The picture's upper side looks where the particle flies.</summary>
    public bool FacesFlight { get; set; }

    /// <summary>Adds light instead of covering what lies below.</summary>
    public bool IsLight { get; set; }

    public Color StartColor { get; set; } = Color.White;

    /// <summary>Values spread evenly over a particle's life, multiplied with what it started with.</summary>
    public Color[] Colors { get; set; } = [Color.White, Color.Clear];

    public float[] Sizes { get; set; } = [1];

    public float[] Speeds { get; set; } = [1];

    /// <summary>The same number plays the same picture again.</summary>
    public int Seed { get; set; } = 1;

    /// <summary>Particles are still to come or still to be seen.</summary>
    public bool IsPlaying => false;

    public void Play() { }

    public void Play(Color color)
    {
        StartColor = color;
        Play();
    }

    /// <summary>No more come; those that fly finish.</summary>
    public void Stop() { }

    /// <summary>All gone at once.</summary>
    public void Clear() { }

    protected override void Draw(Painter painter, Color tint) { }
}
