namespace BrickVolley;

public static class BaseExtention
{
    /// <summary>The component of that type beside this one; added when there is none.</summary>
    public static T? GetOrAddComponent<T>(this Component? component) where T : Component, new() =>
        component.Alive() ? component.Get<T>() ?? component.Node.Add<T>() : null;
}
