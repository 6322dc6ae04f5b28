/*
 * Keeps the list of running motions and offers shortcuts that create them. A motion adds itself
 * when constructed, Step advances each by the clock's delta and then drops those that are done,
 * and a Sequence removes the tweens it drives itself. The shortcuts differ only in the value they
 * read and write; most go through Start.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>All that moves smoothly at the moment, and the usual ways to start it.</summary>
public static class Tweens
{
    static readonly List<Motion> all = [];

    public static Tween MoveTo(this Node node, Vector2 position, float seconds) =>
        Start(node, seconds, () => node.Position, position, (it, value) => it.Position = value);

    /// <summary>
    /// Only X is replaced in the position of the moment, so a tween of Y can run at the same time.
    /// </summary>
    public static Tween MoveXTo(this Node node, float x, float seconds) =>
        Start(node, seconds, () => node.Position.X, x, (it, value) => it.Position = it.Position with { X = value });

    public static Tween MoveYTo(this Node node, float y, float seconds) =>
        Start(node, seconds, () => node.Position.Y, y, (it, value) => it.Position = it.Position with { Y = value });

    public static Tween MoveLocalYTo(this Node node, float y, float seconds) =>
        Start(node, seconds, () => node.LocalPosition.Y, y, (it, value) => it.LocalPosition = it.LocalPosition with { Y = value });

    public static Tween MoveAnchoredTo(this RectNode node, Vector2 position, float seconds) =>
        Start(node, seconds, () => node.AnchoredPosition, position, (it, value) => it.AnchoredPosition = value);

    public static Tween ScaleTo(this Node node, float scale, float seconds) => node.ScaleTo(new Vector2(scale), seconds);

    public static Tween ScaleTo(this Node node, Vector2 scale, float seconds) =>
        Start(node, seconds, () => node.LocalScale, scale, (it, value) => it.LocalScale = value);

    public static Tween TurnTo(this Node node, float angle, float seconds) =>
        Start(node, seconds, () => node.LocalAngle, angle, (it, value) => it.LocalAngle = value);

    public static Tween FadeTo(this Fader fader, float alpha, float seconds) =>
        Start(fader, seconds, () => fader.Alpha, alpha, (it, value) => it.Alpha = value);

    public static Tween FadeTo(this Drawable drawable, float alpha, float seconds) =>
        Start(drawable, seconds, () => drawable.Color.A, alpha, (it, value) => it.Color = it.Color.WithAlpha(value));

    public static Tween ColorTo(this Drawable drawable, Color color, float seconds) =>
        new(drawable, seconds, () =>
        {
            var from = drawable.Color;
            return share => drawable.Color = Color.Lerp(from, color, share);
        });

    /// <summary>
    /// The starting value is read when the change begins, after any delay, and not when the tween
    /// is made. So a tween later in a sequence starts from where the one before it has left the
    /// node. From 2 to 10, a share of 0.25 sets 4.
    /// </summary>
    static Tween Start<T>(T owner, float seconds, Func<float> value, float to, Action<T, float> set) where T : EngineObject =>
        new(owner, seconds, () =>
        {
            var from = value();
            return share => set(owner, from + (to - from) * share);
        });

    static Tween Start<T>(T owner, float seconds, Func<Vector2> value, Vector2 to, Action<T, Vector2> set) where T : EngineObject =>
        new(owner, seconds, () =>
        {
            var from = value();
            return share => set(owner, from + (to - from) * share);
        });

    internal static void Add(Motion motion) => all.Add(motion);

    /// <summary>A sequence moves it from now on.</summary>
    internal static void Remove(Motion motion) => all.Remove(motion);

    /// <summary>
    /// Forgets them without stopping them or calling their ends.
    /// </summary>
    internal static void Reset() => all.Clear();

    internal static void Step()
    {
        if (all.Count == 0)
            return;
        // The count is taken beforehand, so motions added by a callback wait for the next step.
        // The second test is for callbacks that shorten the list, as building a sequence does.
        for (int i = 0, count = all.Count; i < count && i < all.Count; i++)
        {
            var motion = all[i];
            try
            {
                motion.Advance(Clock.Delta);
            }
            catch (Exception exception)
            {
                // A motion that throws ends alone; the others still get their step.
                motion.Stop();
                Log.Exception(exception, $"A tween of {motion.Owner}");
            }
        }
        // Done motions leave only after the loop, so that their removal doesn't shift the indexes
        // during it.
        all.RemoveAll(static motion => motion.IsDone);
    }
}
