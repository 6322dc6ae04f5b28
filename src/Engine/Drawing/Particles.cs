using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Many small pictures that fly and fade. Lengths are in the node's units, angles in degrees, times in seconds.
/// Where a particle is follows from its age alone, so that nothing is worked out unless somebody looks.
/// </summary>
public sealed partial class Particles : Drawable
{
    /// <summary>Each particle takes one of them; without any it is a plain square.</summary>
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

    /// <summary>They start anywhere in a disc of that radius.</summary>
    public float Radius { get; set; }

    /// <summary>They start anywhere in a rectangle of that size, which the disc's radius widens.</summary>
    public Vector2 Field { get; set; }

    /// <summary>Where they fly; 90 is up.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>How far they stray from <see cref="Direction"/>, both sides together.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>They fly away from the middle of the disc instead.</summary>
    public bool FliesApart { get; set; }

    public Between Life { get; set; } = 1;

    public Between Speed { get; set; } = 1;

    public Between Size { get; set; } = 0.2f;

    /// <summary>How they are turned when they start.</summary>
    public Between Angle { get; set; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; set; }

    /// <summary>Units by which the speed grows each second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>The picture's right side looks where the particle flies.</summary>
    public bool FacesFlight { get; set; }

    /// <summary>Adds light instead of covering what lies below.</summary>
    public bool IsLight { get; set; }

    public Color StartColor { get; set; } = Color.White;

    /// <summary>Each particle takes one of them, on top of <see cref="StartColor"/>.</summary>
    public Color[] Palette { get; set; } = [];

    /// <summary>Spread evenly over a particle's life and multiplied with what it started with, as the two below.</summary>
    public Color[] Colors { get; set; } = [Color.White, Color.Clear];

    public float[] Sizes { get; set; } = [1];

    public float[] Speeds { get; set; } = [1];

    /// <summary>Plays the same picture each time; 0 plays another one each time.</summary>
    public int Seed { get; set; }
}
