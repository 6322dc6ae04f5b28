namespace BrickVolley.Levels;

/// <summary>
/// A board that a seed decides, where one drawing wouldn't do. A class that draws one is found by itself; the plan calls
/// it by its name in small letters, as it does with pictures.
/// </summary>
abstract class Idea
{
    public static readonly Dictionary<string, Idea> All = typeof(Idea).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Idea)) && !type.IsAbstract)
        .Select(static type => (Idea)Activator.CreateInstance(type)!).ToDictionary(static idea => idea.Name);

    public string Name => GetType().Name.ToLowerInvariant();

    protected abstract void Draw(Sketch sketch);

    public Picture Draw(int seed)
    {
        var sketch = new Sketch(seed);
        Draw(sketch);
        return new($"{Name} {seed}", sketch.Finish());
    }
}
