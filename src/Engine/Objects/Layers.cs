/*
 * Keeps 32 layers, each with a name and a row of bits: bit b of touches[a] says whether layers a
 * and b touch. SetTouch writes both rows, so Touch gives the same answer in either order.
 */
namespace BrickVolley.Engine;

/// <summary>Named layers, and which of them touch each other.</summary>
public static class Layers
{
    public const int All = -1;

    static readonly string?[] names = new string?[32];
    static readonly int[] touches = new int[32];

    static Layers() => Reset();

    public static void Define(int layer, string name) => names[layer] = name;

    public static int Of(string name)
    {
        var layer = Array.IndexOf(names, name);
        return layer >= 0 ? layer : throw new ArgumentException($"No layer is called \"{name}\"");
    }

    /// <summary>The bits of these layers together, for rays and overlaps.</summary>
    public static int Mask(params ReadOnlySpan<string> layers)
    {
        // Layers 0 and 3 give 1 | 8 = 9; an unknown name throws in Of.
        var mask = 0;
        foreach (var name in layers)
            mask |= 1 << Of(name);
        return mask;
    }

    public static void SetTouch(int a, int b, bool touch)
    {
        touches[a] = touch ? touches[a] | 1 << b : touches[a] & ~(1 << b);
        touches[b] = touch ? touches[b] | 1 << a : touches[b] & ~(1 << a);
    }

    public static bool Touch(int a, int b) => (touches[a] & 1 << b) != 0;

    /// <summary>
    /// Afterwards each layer touches all, itself included, and only layer 0 has a name.
    /// </summary>
    internal static void Reset()
    {
        Array.Clear(names);
        Array.Fill(touches, All);
        names[0] = "Default";
    }
}
