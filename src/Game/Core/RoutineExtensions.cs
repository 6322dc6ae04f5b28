namespace BrickVolley;

public static class RoutineExtensions
{
    /// <summary>
    /// Lets one step routine go through another with foreach, as a part of itself: an error in it ends both.
    /// </summary>
    public static IEnumerator<Wait> GetEnumerator(this IEnumerator<Wait> steps) => steps;
}
