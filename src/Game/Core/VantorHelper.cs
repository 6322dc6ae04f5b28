using System.Globalization;

namespace BrickVolley;

/// <summary>Small tools that belong to no system.</summary>
public static partial class VantorHelper
{
    /// <summary>A point of the curve that leaves towards the control point and turns to the end.</summary>
    public static Vector2 CalculateBezierPoint(float t, Vector2 startPosition, Vector2 endPosition, Vector2 controlPoint)
    {
        var left = 1 - t;
        return left * left * startPosition + 2 * left * t * controlPoint + t * t * endPosition;
    }

    /// <param name="offsetDegree">For pictures that don't face right.</param>
    public static void TransformLookAt2D(Node t, Vector2 targetPos, float offsetDegree)
    {
        var way = targetPos - t.Position;
        t.Angle = MathUtils.Vector2ToDegree(way) + offsetDegree;
    }

    /// <summary>The first on the node or above it.</summary>
    public static T? FindInParents<T>(Node? go) where T : class => go?.GetAbove<T>();

    public static List<T> RandomSortList<T>(IReadOnlyList<T> ListT)
    {
        var sorted = new List<T>(ListT);
        sorted.ShuffleMe();
        return sorted;
    }

    /// <summary>The device's own time since 1970, in seconds or milliseconds.</summary>
    public static long GetTimeStamp(bool bflag) =>
        (long)Math.Round(GameHelper.GetCurTimestampUnFormat() * (bflag ? 1 : 1000));

    public static DateTime UnixTimeStampToDateTime(double unixTimeStamp) => GameHelper.TimeStampToDateTime(unixTimeStamp);

    /// <summary>Tells installations apart; nothing about the player can be read from it.</summary>
    public static string GetUniqueID()
    {
        var sinceEpoch = (long)Math.Round(GameHelper.GetCurTimestampUnFormat() - 8 * ConstValue.SecondsOfHour);
        var sinceStart = (long)Math.Round(Clock.UnscaledNow * 1e6);
        return $"{CultureInfo.CurrentUICulture.EnglishName}-{sinceEpoch:X}-{sinceStart:X}-{Rng.Int(0, 1000000000):X}";
    }

    /// <summary>Pours what one object shows into another: every property that both have and that fits.</summary>
    public static void CopyProperties(object? source, object? destination)
    {
        if (source is null || destination is null)
            throw new ArgumentException("Source or/and Destination Objects are null");
        foreach (var from in source.GetType().GetProperties())
            if (from.GetMethod is { IsPublic: true } && from.GetIndexParameters().Length == 0
                && destination.GetType().GetProperty(from.Name) is { SetMethod: { IsPublic: true, IsStatic: false } } to
                && to.PropertyType.IsAssignableFrom(from.PropertyType))
                to.SetValue(destination, from.GetValue(source));
    }
}
