namespace BrickVolley.Engine;

/// <summary>
/// On a static method without parameters: what it builds is the asset of that address. A node tree is built once
/// and then copied; other classes are data.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string address, params string[] labels) : Attribute
{
    public string Address { get; } = address;

    public IReadOnlyList<string> Labels { get; } = labels;
}

/// <summary>On a static method that gives many templates at once, an IEnumerable of <see cref="Template"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateListAttribute : Attribute;

/// <summary>A row of such a list; it is only made when somebody asks for it.</summary>
public sealed record Template(string Address, Type Type, Func<object> Build, params IReadOnlyList<string> Labels)
{
    public Template(string address, Func<Node> build, params IReadOnlyList<string> labels) : this(address, typeof(Node), build, labels) { }
}
