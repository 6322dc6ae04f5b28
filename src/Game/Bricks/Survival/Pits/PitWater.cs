/*
 * Draws the water from two numbers, Height and pouring, which Stand sets at once and RiseTo and
 * RunOff change through tweens. OnFrame lays out both water pictures, the stream and the bubbles
 * anew from them, so a change of level needs no other call. Room, the pictures and the pipe must
 * be set before the first Show.
 */
namespace BrickVolley;

/// <summary>The water of a pit, with its waves, and what pours in from the pipe.</summary>
public sealed class PitWater : Component
{
    /// <summary>From the picture's upper edge to the line on which things float.</summary>
    const float crest = 0.2f;

    const float ripple = 0.05f;

    public PitRoom Room;
    public SpriteView Back = null!, Front = null!, Stream = null!, Splash = null!, LowBubbles = null!, HighBubbles = null!;
    public LineView Flow = null!;
    public Particles Drops = null!;
    public Node Pipe = null!;

    /// <summary>The surface, from the pit's middle.</summary>
    public float Height;

    /// <summary>From 1, when it pours down from the pipe, to 0.</summary>
    float pouring = 1;

    Tween? change;

    float Mouth => Pipe.LocalPosition.Y - 0.5f;

    bool IsGone => Height <= Room.Floor;

    public bool IsResting => change is not { IsDone: false };

    public void Stand(float height)
    {
        // A rise still under way would go on writing Height after this.
        change?.Stop();
        (Height, pouring) = (height, 1);
        Show();
    }

    /// <summary>
    /// WaterTrap moves the swimmers for the same time and with the same linear ease, which keeps
    /// them on the surface until their feet reach the floor.
    /// </summary>
    public void RiseTo(float height, float seconds) =>
        change = Tween.Run(Height, height, seconds, value => Height = value, this).With(Ease.Linear);

    /// <summary>
    /// If it takes 1 second, the stream dries up in the first 0.25 and the pipe shakes for 0.5,
    /// less and less. The level ends below the floor, where IsGone hides both water pictures.
    /// </summary>
    public void RunOff(float seconds)
    {
        Tween.Run(1, 0, seconds / 4, value => pouring = value, this).With(Ease.InQuad);
        Tween.Run(0, 1, seconds / 2, value => Pipe.LocalAngle = 5 * (1 - value) * MathF.Sin(value * 30), this);
        RiseTo(Room.Floor - crest, seconds);
    }

    protected override void OnFrame() => Show();

    void Show()
    {
        var sway = ripple * MathF.Sin(Clock.Now * 1.6f);
        Stretch(Back, sway, ripple / 2 * MathF.Sin(Clock.Now * 2.3f + 1));
        Stretch(Front, -sway, 0);
        Pour();
        Bubble(LowBubbles, 0, -0.45f);
        Bubble(HighBubbles, 0.5f, 0.4f);
    }

    /// <summary>Below the floor the pit's own wall hides it.</summary>
    void Stretch(SpriteView water, float x, float above)
    {
        const float below = 0.15f;
        var (top, bottom) = (Height + above + crest, Room.Floor - below);
        water.Node.Active = !IsGone;
        water.Size = new(water.Sprite!.Size.X * SpriteView.Unit, Math.Max(top - bottom, crest));
        water.Node.LocalPosition = new(x, top - water.Size.Y / 2);
    }

    void Pour()
    {
        // As pouring falls, the stream's upper end sinks from the mouth to the surface: at 0.5 it
        // is halfway.
        var (x, top) = (Pipe.LocalPosition.X, Height + (Mouth - Height) * pouring);
        var falls = top - Height > 0.1f;
        Stream.Node.Active = Flow.Node.Active = falls;
        Splash.Node.Active = Drops.Node.Active = falls && pouring > 0.5f;
        if (!falls)
            return;
        Stream.Size = new(0.56f, top - Height + 0.1f);
        Stream.Node.LocalPosition = new(x, (top + Height) / 2);
        Flow.SetPoints(new(x - 0.11f, top), new(x - 0.11f, Height));
        // The dashes repeat after each Step, so the shift can start over there unseen.
        Flow.Shift = Clock.Now * 5 % Flow.Step;
        Splash.Node.LocalPosition = Drops.Node.LocalPosition = new(x, Height + 0.06f);
        Splash.Node.LocalScale = new(1 + 0.05f * MathF.Sin(Clock.Now * 9), 1 + 0.12f * MathF.Sin(Clock.Now * 13));
    }

    /// <summary>They rise from the floor and are gone before they reach the surface.</summary>
    void Bubble(SpriteView bubbles, float delay, float side)
    {
        const float rise = 2.8f, depth = 1.2f;
        var share = (Clock.Now / rise + delay) % 1;
        var (low, high) = (Room.Floor + depth / 2, Height - depth / 2);
        // Both ends of the way keep 0.6 from floor and surface, so in water 1.2 deep or less
        // nothing is left to rise through.
        bubbles.Node.Active = high > low;
        bubbles.Node.LocalPosition = new(side * Room.Half + 0.05f * MathF.Sin(Clock.Now * 3 + delay * 9), low + (high - low) * share);
        bubbles.Color = Color.White.WithAlpha(MathF.Sin(share * MathF.PI));
    }
}
