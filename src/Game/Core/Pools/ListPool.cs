/*
 * Get hands out an empty list, spare or new, and Add empties a list before keeping it.
 */
namespace BrickVolley;

/// <summary>Spare lists for searches that run often.</summary>
public static class ListPool<T>
{
    static readonly Stack<List<T>> stack = new();

    public static List<T> Get() => stack.TryPop(out var list) ? list : [];

    public static void Add(List<T> list)
    {
        // Stored twice, one list would go to two callers at once.
        if (stack.Contains(list))
            throw new InvalidOperationException("list already recyle");
        list.Clear();
        stack.Push(list);
    }
}
