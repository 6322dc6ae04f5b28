namespace BrickVolley;

/// <summary>What hard levels show, and what normal ones show in its place.</summary>
[Copied]
public sealed class LevelLooks
{
    readonly List<Node> hard = [], normal = [];

    public T OnlyHard<T>(T look) where T : EngineObject
    {
        hard.Add(look as Node ?? ((Component)(object)look).Node);
        return look;
    }

    /// <param name="look">The button's ground in the tone of that name.</param>
    public void Add(Button button, Func<string, Node> look)
    {
        Node blue = look("blue"), purple = look("purple").Hidden();
        normal.Add(blue);
        hard.Add(purple);
        button.With(blue.At(Align.Center), purple.At(Align.Center));
    }

    public void Show(bool isHard)
    {
        foreach (var node in hard)
            node.Active = isHard;
        foreach (var node in normal)
            node.Active = !isHard;
    }
}
