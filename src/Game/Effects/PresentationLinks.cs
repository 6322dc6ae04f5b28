namespace BrickVolley;

/// <summary>What effects ask of the running battle, which connects itself.</summary>
public static class PresentationLinks
{
    /// <summary>The size of things on the grid; effects on bricks take it over.</summary>
    public static Func<Vector2> LevelScale = () => Vector2.One;

    public static Func<bool> IsPaused = () => false;
}
