using System.Reflection;

namespace BrickVolley.Pictures;

/// <summary>
/// On a static method that takes a <see cref="Hand"/> and gives the steps that lead somewhere in the running game.
/// The picture is taken after the last step; its name is the method's.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class PlaceAttribute : Attribute
{
    /// <summary>How long the way may take, by the game's clock.</summary>
    public int Seconds { get; init; } = 60;
}

sealed record Place(string Name, int Seconds, Func<Hand, IEnumerator<Wait>> Steps)
{
    internal static IReadOnlyList<Place> All { get; } =
    [
        .. from type in typeof(Place).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           let place = method.GetCustomAttribute<PlaceAttribute>()
           where place is not null
           orderby type.Name, method.MetadataToken
           select new Place(method.Name, place.Seconds, method.CreateDelegate<Func<Hand, IEnumerator<Wait>>>()),
    ];
}
