namespace BrickVolley;

/// <summary>The ground of a zone on the level road: its hills take turns between two colours.</summary>
/// <param name="Key">The theme's, as the table has it.</param>
sealed record RoadLand(string Key, Hill Near, Hill Far)
{
    static readonly RoadLand[] lands =
    [
        new("scene1", new("#8FDD7A", "#5CC45C", "#3C9F4B"), new("#A9E784", "#74CF68", "#4FB055")),
        new("scene2", new("#FFEDBE", "#F8D690", "#E3B76C"), new("#FFF3D0", "#FBE2A8", "#EBC67E")),
        new("scene3", new("#6FC07A", "#418F58", "#2C7048"), new("#86CF88", "#52A368", "#388253")),
        new("scene4", new("#F6BE78", "#E39A50", "#C27636"), new("#FBD08E", "#EDAC62", "#D08A45")),
        new("scene5", new("#FFFFFF", "#E0F0FE", "#B7D5F0"), new("#F4FBFF", "#CFE6FA", "#A6CAE9")),
        new("scene6", new("#FFF0D9", "#FFD5B4", "#F2B194"), new("#D9F4C4", "#B4E7B8", "#8BCFA0")),
        new("scene7", new("#F3B65A", "#D98C3C", "#B56B2B"), new("#F8CC78", "#E5A048", "#C27C34")),
        new("scene8", new("#6BB076", "#3D8257", "#2A6045"), new("#C08AA0", "#97607E", "#744763")),
        new("scene9", new("#F6E8BC", "#DFC587", "#BF9F5F"), new("#7FDCCB", "#44B0A8", "#2C8F90")),
        new("scene10", new("#B8A2E8", "#8E76CE", "#6A56A8"), new("#A98AE6", "#7C59C0", "#5A3CA0")),
        new("scene11", new("#FFFFFF", "#EBDFFE", "#C6B3EE"), new("#F6E6FF", "#DCC8FB", "#B79FE8")),
    ];

    /// <summary>The second zone is a beach.</summary>
    internal static bool HasSea(int zone) => zone == 2;

    internal static RoadLand Of(string? key) => Array.Find(lands, land => land.Key == key) ?? lands[0];
}
