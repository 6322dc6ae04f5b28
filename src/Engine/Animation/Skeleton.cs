/*
 * Plays the animations of a SkeletonData and draws the result. Play and OnFrame set the time, Pose
 * turns it into one matrix for each bone and one alpha for each picture, and Draw, called by the
 * view on the same node, only reads these. Skins change the sprites alone and leave the pose as it
 * is.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>A skeleton's pose and what plays on it. Put it beside a view: in the world or on a canvas.</summary>
public sealed class Skeleton(SkeletonData data) : Component
{
    readonly Matrix3x2[] bones = new Matrix3x2[data.Bones.Count];
    readonly float[] alphas = new float[data.Pictures.Count];
    readonly Sprite?[] sprites = new Sprite?[data.Pictures.Count];
    SkeletonData.Animation? current;
    float time;
    bool isLooping;
    bool isOver;

    public SkeletonData Data { get; } = data;

    /// <summary>At the end of each round of the running animation.</summary>
    public event Action? Completed;

    public float Speed { get; set; } = 1;

    /// <summary>Starts at once, so that the first pose shows in this frame; false when there is no such animation.</summary>
    public bool Play(string animation, bool loop)
    {
        // An unknown name leaves no current animation, so the resting pose shows.
        current = Data.AnimationList.Find(one => one.Name == animation);
        time = 0;
        isLooping = loop;
        isOver = current is null;
        Pose();
        return current is not null;
    }

    /// <summary>Nothing plays; the pose stays.</summary>
    public void Clear() => current = null;

    /// <summary>
    /// Without a current animation Pose adds no motion and makes each picture opaque again.
    /// </summary>
    public void ToRestingPose()
    {
        Clear();
        Pose();
    }

    public bool SetSkin(string name)
    {
        var index = Data.Skins.FindIndex(skin => skin.Name == name);
        if (index < 0)
            return false;
        Dress(Data.Skins[index].Addresses);
        return true;
    }

    protected override void OnCreate()
    {
        // A skin chosen before creation has already filled the sprites and must not be replaced by
        // the default look.
        if (sprites.Length > 0 && sprites[0] is null)
            Dress([]);
        Pose();
    }

    protected override void OnFrame()
    {
        if (current is null || isOver || Speed == 0)
            return;
        time += Clock.Delta * Speed;
        var ends = time >= current.Length;
        // Keeps the overshoot, so loops don't drift: at length 1.2, time 1.3 becomes 0.1. A length
        // of zero is left out because its remainder would be NaN.
        if (ends && isLooping && current.Length > 0)
            time %= current.Length;
        isOver = ends && !isLooping;
        Pose();
        // Comes last, so a listener may call Play without its new time and pose being overwritten
        // here.
        if (ends)
            Completed?.Invoke();
    }

    /// <summary>
    /// Pictures the skin doesn't name fall back to their own address, so nothing of an earlier skin
    /// remains.
    /// </summary>
    void Dress(Dictionary<string, string> skin)
    {
        for (var i = 0; i < sprites.Length; i++)
            sprites[i] = Assets.Get<Sprite>(skin.GetValueOrDefault(Data.Pictures[i].Name, Data.Pictures[i].Address));
    }

    void Pose()
    {
        // Holds an animation that doesn't loop exactly at its end when a frame overshoots it.
        var at = Math.Min(time, current?.Length ?? 0);
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = Data.Bones[i];
            var (move, angle, scale) = (bone.At, bone.Angle, bone.Scale);
            if (current?.Motions.Find(motion => motion.Bone == i) is { } motion)
            {
                move += motion.Move?.At(at) ?? default;
                angle += motion.Turn?.At(at) ?? 0;
                scale *= motion.Scale?.At(at) ?? Vector2.One;
            }
            // Scale, then turn, then move, then the parent's matrix, which is already up to date
            // because parents precede their children in the list.
            bones[i] = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle * (MathF.PI / 180))
                * Matrix3x2.CreateTranslation(move) * (bone.Parent < 0 ? Matrix3x2.Identity : bones[bone.Parent]);
        }
        // Clears what an earlier animation faded, since only pictures with a fade are set below.
        Array.Fill(alphas, 1);
        if (current is not null)
            foreach (var (picture, alpha) in current.Fades)
                alphas[picture] = alpha.At(at);
    }

    internal void Draw(Painter painter, Matrix3x2 place, Color tint, float glow)
    {
        for (var i = 0; i < sprites.Length; i++)
        {
            if (sprites[i] is not { } sprite || alphas[i] <= 0)
                continue;
            var picture = Data.Pictures[i];
            // The quad is centred on its origin, then placed on its bone, and only then in the
            // world or canvas.
            painter.Quad(sprite,
                Matrix3x2.CreateRotation(picture.Angle * (MathF.PI / 180)) * Matrix3x2.CreateTranslation(picture.At)
                    * bones[picture.Bone] * place,
                Rect.Around(default, sprite.Size), new Rect(0, 0, 1, 1), tint with { A = tint.A * alphas[i] }, glow);
        }
    }
}

/// <summary>Shows the skeleton beside it in the world, a hundred units of its file being one world unit.</summary>
public sealed class SkeletonView : Drawable
{
    static readonly Matrix3x2 worldUnits = Matrix3x2.CreateScale(0.01f);

    protected override void Draw(Painter painter, Color tint) =>
        Node.Get<Skeleton>()?.Draw(painter, worldUnits * Node.WorldMatrix, tint, Glow);
}

/// <summary>Shows the skeleton beside it on a canvas.</summary>
public sealed class SkeletonGraphic : Graphic
{
    protected override void Draw(Painter painter, Color tint) =>
        Node.Get<Skeleton>()?.Draw(painter, Node.WorldMatrix, tint, Glow);
}
