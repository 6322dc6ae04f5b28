using System.Reflection;

namespace BrickVolley.Pictures;

/// <summary>
/// On a static method that takes a <see cref="Hand"/> and gives the steps that lead somewhere in the running game.
/// The picture is taken after the last step; its name is the method's.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class PlaceAttribute : Attribute;

sealed record Place(string Name, Func<Hand, IEnumerator<Wait>> Steps)
{
    internal static IReadOnlyList<Place> All { get; } =
    [
        .. from type in typeof(Place).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           where method.IsDefined(typeof(PlaceAttribute))
           orderby type.Name, method.MetadataToken
           select new Place(method.Name, method.CreateDelegate<Func<Hand, IEnumerator<Wait>>>()),
    ];
}
