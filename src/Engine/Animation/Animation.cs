using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A short animation, written as it plays: each line changes one property of the animator's node ("") or of a node
/// below it ("Bar/Icon"). It holds no state and is shared by all copies of an animator.
/// </summary>
public sealed class Animation(string name, float length)
{
    internal delegate Action<float> Bind(Node target);

    internal readonly List<(string Path, Bind Bind)> Lines = [];
    internal readonly List<(float Time, string Method)> Calls = [];

    public string Name { get; } = name;

    public float Length { get; } = length;

    public bool IsLooping { get; private set; }

    internal string? Next { get; private set; }

    /// <summary>Both axes of the scale.</summary>
    public Animation Zoom(string path, Ease ease, params (float, float)[] keys) =>
        Line(path, Curve.Of(ease, keys), static (node, value) => node.Zoom = value);

    public Animation Scale(string path, Ease ease, params (float, Vector2)[] keys) =>
        Line(path, Curve.Of(ease, keys), static (node, value) => node.LocalScale = value);

    /// <summary>Degrees, counter-clockwise.</summary>
    public Animation Turn(string path, Ease ease, params (float, float)[] keys) =>
        Line(path, Curve.Of(ease, keys), static (node, value) => node.LocalAngle = value);

    /// <summary>Away from the place where the node rests when the animator first plays.</summary>
    public Animation Shift(string path, Ease ease, params (float, Vector2)[] keys)
    {
        var curve = Curve.Of(ease, keys);
        return Add(path, node =>
        {
            var rest = node.LocalPosition;
            return time => node.LocalPosition = rest + curve.At(time);
        });
    }

    /// <summary>The alpha of the node's fader, or else of its picture.</summary>
    public Animation Fade(string path, Ease ease, params (float, float)[] keys)
    {
        var curve = Curve.Of(ease, keys);
        return Add(path, node =>
        {
            if (node.Get<Fader>() is { } fader)
                return time => fader.Alpha = curve.At(time);
            var picture = node.Need<Drawable>();
            return time => picture.Color = picture.Color.WithAlpha(curve.At(time));
        });
    }

    public Animation Tint(string path, Ease ease, params (float, Color)[] keys) =>
        LineOfPicture(path, Curve.Of(ease, keys), static (picture, value) => picture.Color = value);

    public Animation Glow(string path, Ease ease, params (float, float)[] keys) =>
        LineOfPicture(path, Curve.Of(ease, keys), static (picture, value) => picture.Glow = value);

    /// <summary>Switches a node on and off.</summary>
    public Animation Show(string path, params (float, bool)[] keys) =>
        Line(path, Curve.Steps(keys), static (node, value) => node.Active = value);

    /// <summary>Sends a message to the animator's node at that moment.</summary>
    public Animation Call(float time, string method)
    {
        Calls.Add((time, method));
        return this;
    }

    /// <summary>Sends a message when it is over.</summary>
    public Animation End(string method) => Call(Length, method);

    public Animation Loop()
    {
        IsLooping = true;
        return this;
    }

    /// <summary>Goes on with another one.</summary>
    public Animation Then(string animation)
    {
        Next = animation;
        return this;
    }

    Animation Line<T>(string path, Curve<T> curve, Action<Node, T> set) =>
        Add(path, node => time => set(node, curve.At(time)));

    Animation LineOfPicture<T>(string path, Curve<T> curve, Action<Drawable, T> set) => Add(path, node =>
    {
        var picture = node.Need<Drawable>();
        return time => set(picture, curve.At(time));
    });

    Animation Add(string path, Bind bind)
    {
        Lines.Add((path, bind));
        return this;
    }
}
