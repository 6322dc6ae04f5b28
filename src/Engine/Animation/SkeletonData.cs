/*
 * Parses skeleton files into lists that a Skeleton plays from. Read goes through bones, pictures,
 * skins and animations in that order, because pictures look up bones by name and animations look
 * up both. Names become list indexes on the way, so a wrong bone or picture name fails while
 * reading and not while playing. The lists must keep their order afterwards.
 */
using System.Numerics;
using System.Text.Json;

namespace BrickVolley.Engine;

/// <summary>
/// Bones, the pictures that hang on them, and how they move; read from a ".skeleton" file:
/// <code>
/// { "bones": [ { "name": "arm", "parent": "body", "at": [0, 40], "angle": 10 } ],
///   "pictures": [ { "name": "hand", "bone": "arm", "address": "Assets/Art/hand.png", "at": [0, 20] } ],
///   "skins": { "gold": { "hand": "Assets/Art/hand_gold.png" } },
///   "animations": { "wave": { "length": 1.2, "arm": { "turn": [[0, 0], [0.6, 30], [1.2, 0]] } } } }
/// </code>
/// Positions are in canvas units; keys are rows of a moment and its value. A bone may "move", "turn" and "scale",
/// a picture may "fade". Angles and moves come on top of the resting pose.
/// </summary>
public sealed class SkeletonData
{
    /// <summary>
    /// Parent is an index into Bones, or -1 for a bone that hangs on none.
    /// </summary>
    internal sealed record Bone(string Name, int Parent, Vector2 At, float Angle, Vector2 Scale);

    internal sealed record Picture(string Name, int Bone, string Address, Vector2 At, float Angle);

    /// <summary>
    /// A null curve means that the animation leaves this property at rest.
    /// </summary>
    internal sealed record Motion(int Bone, Curve<Vector2>? Move, Curve<float>? Turn, Curve<Vector2>? Scale);

    internal sealed record Animation(string Name, float Length, List<Motion> Motions, List<(int Picture, Curve<float> Alpha)> Fades);

    internal readonly List<Bone> Bones = [];
    internal readonly List<Picture> Pictures = [];
    internal readonly List<(string Name, Dictionary<string, string> Addresses)> Skins = [];
    internal readonly List<Animation> AnimationList = [];

    /// <summary>Names and lengths, in the order of the file.</summary>
    public IEnumerable<(string Name, float Length)> Animations => AnimationList.Select(one => (one.Name, one.Length));

    public IEnumerable<string> SkinNames => Skins.Select(skin => skin.Name);

    public static SkeletonData Read(string text)
    {
        // The document is disposed on return, so everything kept must be copied out of it before
        // then.
        using var document = JsonDocument.Parse(text, new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var root = document.RootElement;
        var data = new SkeletonData();
        // BoneOf sees only the bones read so far, so a parent must stand above its children and no
        // cycle can arise. If "body" is the first bone, an "arm" below it gets parent 0.
        // Skeleton.Pose relies on this order.
        foreach (var bone in root.GetProperty("bones").EnumerateArray())
            data.Bones.Add(new Bone(Text(bone, "name"), bone.TryGetProperty("parent", out var parent) ? data.BoneOf(parent.GetString()!) : -1,
                Point(bone, "at"), Number(bone, "angle"), Point(bone, "scale", 1)));
        foreach (var picture in root.GetProperty("pictures").EnumerateArray())
            data.Pictures.Add(new Picture(Text(picture, "name"), data.BoneOf(Text(picture, "bone")),
                Text(picture, "address"), Point(picture, "at"), Number(picture, "angle")));
        if (root.TryGetProperty("skins", out var skins))
            foreach (var skin in skins.EnumerateObject())
                data.Skins.Add((skin.Name, skin.Value.EnumerateObject().ToDictionary(one => one.Name, one => one.Value.GetString()!)));
        foreach (var animation in root.GetProperty("animations").EnumerateObject())
            data.AnimationList.Add(data.ReadAnimation(animation));
        return data;
    }

    Animation ReadAnimation(JsonProperty from)
    {
        // Without a length it is 0, which holds the animation at its first moment.
        var animation = new Animation(from.Name, Number(from.Value, "length"), [], []);
        foreach (var part in from.Value.EnumerateObject())
        {
            // The length stands among the parts, so it must not be looked up as a bone.
            if (part.Name == "length")
                continue;
            // The "fade" key decides that the name means a picture and not a bone, so the two may
            // share a name. Other keys beside it are not read.
            if (part.Value.TryGetProperty("fade", out var fade))
            {
                var picture = Pictures.FindIndex(one => one.Name == part.Name);
                animation.Fades.Add((picture >= 0 ? picture : throw new FormatException($"no picture \"{part.Name}\""),
                    Curve.Of(Ease.InOutSine, Keys(fade, Single))));
                continue;
            }
            // Curve.Of throws when a list of keys is empty or its moments go back, which ends the
            // whole reading.
            animation.Motions.Add(new Motion(BoneOf(part.Name),
                part.Value.TryGetProperty("move", out var move) ? Curve.Of(Ease.InOutSine, Keys(move, Double)) : null,
                part.Value.TryGetProperty("turn", out var turn) ? Curve.Of(Ease.InOutSine, Keys(turn, Single)) : null,
                part.Value.TryGetProperty("scale", out var scale) ? Curve.Of(Ease.InOutSine, Keys(scale, Double)) : null));
        }
        return animation;
    }

    int BoneOf(string name)
    {
        var bone = Bones.FindIndex(one => one.Name == name);
        return bone >= 0 ? bone : throw new FormatException($"no bone \"{name}\" before its use");
    }

    /// <summary>
    /// For required properties: a missing one throws, whereas Number and Point have a fallback.
    /// </summary>
    static string Text(JsonElement of, string name) => of.GetProperty(name).GetString()!;

    static float Number(JsonElement of, string name) => of.TryGetProperty(name, out var value) ? value.GetSingle() : 0;

    /// <summary>
    /// The fallback fills both axes: a bone without "scale" gets (1, 1) and keeps its size, one
    /// without "at" gets (0, 0).
    /// </summary>
    static Vector2 Point(JsonElement of, string name, float otherwise = 0) =>
        of.TryGetProperty(name, out var value) ? new Vector2(value[0].GetSingle(), value[1].GetSingle()) : new Vector2(otherwise);

    /// <summary>
    /// Builds the array at once, so no curve reads from the document after it is disposed.
    /// </summary>
    static (float, T)[] Keys<T>(JsonElement rows, Func<JsonElement, T> value) =>
        [.. rows.EnumerateArray().Select(row => (row[0].GetSingle(), value(row)))];

    static float Single(JsonElement row) => row[1].GetSingle();

    /// <summary>
    /// The moment comes first in the row: [0.6, 5, 8] is the value (5, 8) at 0.6.
    /// </summary>
    static Vector2 Double(JsonElement row) => new(row[1].GetSingle(), row[2].GetSingle());
}
