namespace BrickVolley;

/// <summary>The light and the weather in which a level is played.</summary>
/// <param name="Sky">A picture in Art/Field.</param>
/// <param name="Light">Falls on the land.</param>
/// <param name="Air">What moves in front of the land; the lands have their own kinds of snow.</param>
sealed record FieldHour(string Sky, Color Light, FieldAir Air)
{
    /// <summary>Ten levels pass through them, and neighbours never look the same.</summary>
    static readonly FieldHour
        morning = new("morning", Color.Hex("#F2CFD0"), FieldAir.None), noon = new("noon", Color.Hex("#DDE6E2"), FieldAir.None),
        rain = new("rain", Color.Hex("#9FB0CC"), FieldAir.Rain), evening = new("evening", Color.Hex("#E0A08E"), FieldAir.None),
        night = new("night", Color.Hex("#6E80C4"), FieldAir.Fireflies), snow = new("snow", Color.Hex("#C6D6F4"), FieldAir.Snow);

    static readonly FieldHour[] day = [morning, noon, evening, night, snow, noon, rain, morning, evening, night];

    /// <summary>The air of each land, by the theme's number.</summary>
    static readonly Color[] lands =
    [
        Color.White, Color.Hex("#C8FFF4"), Color.Hex("#B4F4DC"), Color.Hex("#FFD4C0"), Color.Hex("#E0F4FF"), Color.Hex("#FFC4F0"),
        Color.Hex("#FFE0C4"), Color.Hex("#FFB4BA"), Color.White, Color.White, Color.Hex("#F2D4FF"),
    ];

    internal static FieldHour Of(int level) => day[(Math.Max(level, 1) - 1) % day.Length];

    internal static Color TintOf(int land) => lands[Math.Clamp(land, 1, lands.Length) - 1];
}

enum FieldAir
{
    None, Rain, Snow, Fireflies,
}
