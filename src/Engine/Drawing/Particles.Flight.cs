/*
 * Computes particles from their age instead of moving them frame by frame: each keeps its time of
 * birth and its starting values. Play only sets when bursts and single particles fall due. Draw
 * then lets Send bear what is due by now, drops those whose life is over and paints the rest.
 * Times are those of Clock.ExactNow, with infinity for what never comes.
 */
using System.Numerics;

namespace BrickVolley.Engine;

public sealed partial class Particles
{
    readonly record struct Particle(double Born, float Life, Vector2 Start, Vector2 Velocity, float Size, float Angle,
        float Spin, Color Color, Sprite? Sprite);

    static uint plays;

    [NotCopied] List<Particle>? flying;
    double nextBurst = double.PositiveInfinity, nextSingle = double.PositiveInfinity, end = double.NegativeInfinity;
    double lastLook;
    Vector2 lastPlace;
    uint chance;

    /// <summary>Particles are still to come or still to be seen.</summary>
    public bool IsPlaying => Clock.ExactNow < end + Life.Max;

    /// <summary>
    /// Leaves particles that still fly alone, so a second call adds to the first. With bursts only,
    /// the end is the start, and IsPlaying lasts for the longest life after it.
    /// </summary>
    public void Play()
    {
        var start = Clock.ExactNow + Delay;
        nextBurst = Burst > 0 ? start : double.PositiveInfinity;
        nextSingle = Rate > 0 ? start : double.PositiveInfinity;
        end = IsLooping ? double.PositiveInfinity : start + (Rate > 0 ? Duration : 0);
        // Makes Send begin at the node's present place, not with a trace from where an earlier
        // play left it.
        lastLook = double.NegativeInfinity;
        // The factor is odd, so a seed other than 0 stays other than 0, which Next needs: from 0
        // it would give only zeros.
        chance = (uint)(Seed != 0 ? Seed : (int)++plays) * 2654435761;
    }

    public void Play(Color color)
    {
        StartColor = color;
        Play();
    }

    /// <summary>No more come; those that fly finish.</summary>
    public void Stop()
    {
        // An earlier end is kept, so that stopping again doesn't prolong IsPlaying.
        end = Math.Min(end, Clock.ExactNow);
        nextBurst = nextSingle = double.PositiveInfinity;
    }

    /// <summary>All gone at once.</summary>
    public void Clear()
    {
        Stop();
        end = double.NegativeInfinity;
        flying?.Clear();
    }

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable() => Clear();

    protected override void Draw(Painter painter, Color tint)
    {
        var now = Clock.ExactNow;
        Send(now);
        if (flying is not { Count: > 0 })
            return;
        painter.AddsLight = IsLight;
        var place = StaysInWorld ? Matrix3x2.Identity : Node.WorldMatrix;
        var kept = 0;
        for (var i = 0; i < flying.Count; i++)
        {
            var particle = flying[i];
            if (now >= particle.Born + particle.Life)
                continue;
            // Survivors move forward in the same list; kept never passes i, so nothing unread is
            // overwritten and their order stays.
            flying[kept++] = particle;
            Draw(painter, place, particle, (float)(now - particle.Born), tint);
        }
        flying.RemoveRange(kept, flying.Count - kept);
    }

    void Draw(Painter painter, in Matrix3x2 place, in Particle particle, float age, Color tint)
    {
        var share = age / particle.Life;
        var size = particle.Size * Curve(Sizes, share);
        var color = tint * particle.Color * Curve(Colors, share);
        if (size <= 0 || color.A <= 0)
            return;
        // In the world's space no node matrix follows, so the scale has to be put in here.
        var gravity = StaysInWorld ? Gravity * Node.WorldScale.Y : Gravity;
        // Velocity times life is the full way at speed 1; Walked gives the share of it covered so
        // far.
        var at = particle.Start + particle.Velocity * (particle.Life * Walked(Speeds, share)) + gravity * (age * age / 2);
        var angle = (particle.Angle + particle.Spin * age) * (MathF.PI / 180);
        if (FacesFlight)
        {
            var flight = particle.Velocity * Curve(Speeds, share) + gravity * age;
            angle += MathF.Atan2(flight.Y, flight.X);
        }
        var (sin, cos) = MathF.SinCos(angle);
        // The longer side becomes 1: a sprite of 200 by 100 gives 1 by 0.5, so size means the
        // longer side.
        var form = particle.Sprite is { } sprite ? sprite.Size / MathF.Max(sprite.Size.X, sprite.Size.Y) : Vector2.One;
        painter.Quad(particle.Sprite, new Matrix3x2(cos, sin, -sin, cos, at.X, at.Y) * place,
            Rect.Around(default, form * size), Painter.Whole, color, Glow);
    }

    /// <summary>Sends off what is due since somebody last looked.</summary>
    void Send(double now)
    {
        if (now < nextBurst && now < nextSingle)
            return;
        flying ??= [];
        var place = Node.Position;
        if (double.IsNegativeInfinity(lastLook))
            (lastLook, lastPlace) = (now, place);
        // What would be gone by now needs no start.
        var oldest = now - Life.Max;
        // Bursts too old are stepped over without particles. With a longest life of 2 and a
        // duration of 1, a look at 10 with bursts due since 5 bears only those of 9 and 10. The
        // least step of 0.01 keeps the loop moving.
        for (; nextBurst <= now; nextBurst = IsLooping ? nextBurst + Math.Max(Duration, 0.01) : double.PositiveInfinity)
            for (var i = 0; i < Burst && nextBurst > oldest; i++)
                flying.Add(Bear(nextBurst, place));
        if (nextSingle < oldest)
            nextSingle = oldest;
        for (; nextSingle <= now; nextSingle += 1 / Rate)
        {
            if (nextSingle > end)
            {
                nextSingle = double.PositiveInfinity;
                break;
            }
            // A fast node leaves an even trace, not a heap for each frame.
            var share = now > lastLook ? Math.Clamp((nextSingle - lastLook) / (now - lastLook), 0, 1) : 1;
            // Due at 1.05 between looks at 1.0 and 1.1, it starts halfway between the two places.
            flying.Add(Bear(nextSingle, Vector2.Lerp(lastPlace, place, (float)share)));
        }
        (lastLook, lastPlace) = (now, place);
    }

    /// <summary>
    /// The order of the calls to Next decides what a seed looks like; moving or adding one changes
    /// seeded effects.
    /// </summary>
    Particle Bear(double time, Vector2 place)
    {
        var (sin, cos) = MathF.SinCos(Next() * MathF.Tau);
        // The root spreads starts evenly over the disc: a quarter of them fall within half the
        // radius, which is a quarter of the area.
        var inDisc = new Vector2(cos, sin) * (Radius * MathF.Sqrt(Next()));
        var start = inDisc + Field * new Vector2(Next() - 0.5f, Next() - 0.5f);
        var direction = (Direction + Spread * (Next() - 0.5f)) * (MathF.PI / 180);
        (sin, cos) = FliesApart ? (sin, cos) : MathF.SinCos(direction);
        var velocity = new Vector2(cos, sin) * Speed.At(Next());
        var size = Size.At(Next());
        var angle = Angle.At(Next());
        if (StaysInWorld)
        {
            var matrix = Node.WorldMatrix;
            // TransformNormal leaves out the matrix's own shift, since place, perhaps one between
            // two frames, is added instead.
            start = Vector2.TransformNormal(start, matrix) + place;
            velocity = Vector2.TransformNormal(velocity, matrix);
            size *= Node.WorldScale.Y;
            angle += Node.Angle;
        }
        var color = Palette.Length > 0 ? StartColor * Palette[(int)(Next() * Palette.Length)] : StartColor;
        var sprite = Sprites.Length > 0 ? Sprites[(int)(Next() * Sprites.Length)] : null;
        // The least life keeps the division by it in Draw from meeting 0.
        return new Particle(time, MathF.Max(Life.At(Next()), 0.001f), start, velocity, size, angle, Spin.At(Next()), color, sprite);
    }

    /// <summary>From 0 up to but not including 1. The game's own chance is left alone, so that effects change no result.</summary>
    float Next()
    {
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        // 24 bits fit a float exactly, so the result stays below 1 and an index made from it stays
        // within its array.
        return (chance >> 8) / (float)(1 << 24);
    }

    /// <summary>
    /// Values stand at even distances: 0, 1, 0 at share 0.75 gives 0.5. At least one value is
    /// needed.
    /// </summary>
    static float Curve(float[] values, float share)
    {
        var at = share * (values.Length - 1);
        var first = (int)at;
        return first + 1 >= values.Length ? values[^1] : values[first] + (values[first + 1] - values[first]) * (at - first);
    }

    static Color Curve(Color[] values, float share)
    {
        var at = share * (values.Length - 1);
        var first = (int)at;
        return first + 1 >= values.Length ? values[^1] : Color.Lerp(values[first], values[first + 1], at - first);
    }

    /// <summary>The share of its full way that a particle has behind it when its speed follows the curve.</summary>
    static float Walked(float[] speeds, float share)
    {
        if (speeds.Length == 1)
            return speeds[0] * share;
        var step = 1f / (speeds.Length - 1);
        var way = 0f;
        for (var i = 0; i + 1 < speeds.Length && share > 0; i++, share -= step)
        {
            // Adds the area below each piece of the curve, its width times the speed at its
            // middle: speeds 1, 0 give 0.375 at half the life and 0.5 at its end.
            var part = MathF.Min(share, step);
            way += part * (speeds[i] + (speeds[i + 1] - speeds[i]) * (part / step / 2));
        }
        return way;
    }
}
