namespace BrickVolley;

/// <summary>A row of the table of ball skins: how a ball looks in battle.</summary>
/// <param name="Picture">Below Art/Balls.</param>
/// <param name="Tail">The colour of the tail behind a volley's first ball.</param>
/// <param name="Burst">
/// Bricks that it destroys burst with the effects of that name, one for each size; without it, in their own colour.
/// </param>
/// <param name="Glows">Shines where it lies, and its tail adds light.</param>
public sealed partial record BallSkin(BallType Type, string Picture, string Tail, string Burst = "", bool Glows = false)
{
    /// <summary>The burst throws the ball's own picture about.</summary>
    public const string Pictures = "ball_burst";

    /// <summary>Columns and rows of the bricks that burst as the ball wants it.</summary>
    public static readonly IReadOnlyList<Point> BurstSizes =
    [
        new(1, 1), new(2, 2),
        .. Enumerable.Range(2, 6).Select(static length => new Point(length, 1)),
        .. Enumerable.Range(2, 6).Select(static length => new Point(1, length)),
    ];

    public string Address => $"Assets/Prefabs/Ball/InBattle/{Picture}.prefab";

    public static string BurstKey(string burst, Point size) => $"{burst}_{size.X}x{size.Y}_fx";

    [TemplateList]
    static IEnumerable<Template> Templates() => All.Select(static skin => new Template(skin.Address, () => BallTemplate.Build(skin)));
}
