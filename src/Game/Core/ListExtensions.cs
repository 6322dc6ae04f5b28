/*
 * Shuffles a list in place, from the last position down to the second.
 */
namespace BrickVolley;

public static class ListExtensions
{
    /// <summary>Every order is equally likely.</summary>
    public static void ShuffleMe<T>(this IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            // The entry may draw its own position; without i + 1 it could never stay put.
            var other = Rng.Int(0, i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
