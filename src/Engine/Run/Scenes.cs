namespace BrickVolley.Engine;

/// <summary>A scene on its way; done when its nodes are in the world.</summary>
public sealed class SceneLoad : Waitable
{
    internal SceneLoad(string name) => Name = name;

    public string Name { get; }

    /// <summary>The scene could not be built; the old one stays.</summary>
    public bool HasFailed { get; internal set; }

    internal bool IsOver;

    public override bool IsDone => IsOver;
}

/// <summary>
/// Scenes are templates with the address "Scenes/NAME". Loading one ends what the old scene holds; nodes that
/// were told to <see cref="Keep"/> stay.
/// </summary>
public static class Scenes
{
    const float soundFade = 0.3f;

    static SceneLoad? next;

    /// <summary>The running scene's name; empty before the first.</summary>
    public static string Name { get; private set; } = "";

    /// <summary>True while the old scene's nodes are being destroyed because another one comes.</summary>
    public static bool IsUnloading { get; private set; }

    /// <summary>Replaces the scene between this frame and the next.</summary>
    public static SceneLoad Load(string name)
    {
        if (next is not null)
        {
            Log.Warning($"Scene \"{next.Name}\" gives way to \"{name}\"");
            next.HasFailed = next.IsOver = true;
        }
        return next = new SceneLoad(name);
    }

    /// <summary>The node, moved to the top of the world, survives scene loads.</summary>
    public static void Keep(Node node) => node.SetParent(World.Root);

    internal static void Reset()
    {
        next = null;
        Name = "";
        IsUnloading = false;
    }

    internal static void Change()
    {
        if (next is not { } load)
            return;
        next = null;
        Node template;
        try
        {
            template = Assets.Get<Node>("Scenes/" + load.Name);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Scene \"{load.Name}\"");
            load.HasFailed = load.IsOver = true;
            return;
        }
        Audio.StopAll(soundFade);
        IsUnloading = true;
        World.Scene.DestroyNow();
        IsUnloading = false;
        Name = load.Name;
        World.NewScene(load.Name);
        var content = template.Copy(World.Scene);
        content.Name = load.Name;
        load.IsOver = true;
    }
}
