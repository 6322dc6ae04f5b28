namespace BrickVolley;

/// <summary>The light, the weather and the place from which one sees the land while a level is played.</summary>
/// <param name="Sky">A picture in Art/Field.</param>
/// <param name="Light">Falls on the land.</param>
/// <param name="View">The land's picture, from 1 on.</param>
/// <param name="Air">What moves in front of the land; the lands have their own kinds of snow.</param>
sealed record FieldHour(string Sky, Color Light, int View, bool IsMirrored = false, FieldAir Air = FieldAir.None)
{
    /// <summary>Ten levels pass through them, and no two of them look the same.</summary>
    static readonly FieldHour[] day =
    [
        new("morning", Color.Hex("#F2CFD0"), 1),
        new("noon", Color.Hex("#DDE6E2"), 2),
        new("evening", Color.Hex("#E0A08E"), 3),
        new("night", Color.Hex("#6E80C4"), 4, Air: FieldAir.Fireflies),
        new("snow", Color.Hex("#C6D6F4"), 5, Air: FieldAir.Snow),
        new("gold", Color.Hex("#ECDAB8"), 2, true),
        new("rain", Color.Hex("#9FB0CC"), 4, true, FieldAir.Rain),
        new("rainbow", Color.Hex("#D2ECDC"), 1, true),
        new("dusk", Color.Hex("#C48CC4"), 5, true, FieldAir.Fireflies),
        new("aurora", Color.Hex("#8CB0C8"), 3, true),
    ];

    /// <summary>The air of each land, by the theme's number.</summary>
    static readonly Color[] lands =
    [
        Color.White, Color.Hex("#C8FFF4"), Color.Hex("#B4F4DC"), Color.Hex("#FFD4C0"), Color.Hex("#E0F4FF"), Color.Hex("#FFC4F0"),
        Color.Hex("#FFE0C4"), Color.Hex("#FFB4BA"), Color.White, Color.White, Color.Hex("#F2D4FF"),
    ];

    /// <summary>Lands without a sun, which have skies of their own, and lands on which snow can lie.</summary>
    const int sea = 9, space = 10;

    static readonly int[] winters = [1, 3, 7, 11];

    /// <summary>Each ten levels begin one hour later, or all round numbers would have the same sky.</summary>
    internal static FieldHour Of(int level)
    {
        var before = Math.Max(level, 1) - 1;
        return day[(before + before / day.Length) % day.Length];
    }

    /// <summary>Below the sea and in space.</summary>
    internal static bool IsSunless(int land) => land is sea or space;

    /// <param name="land">The theme's number.</param>
    internal LayeredSprite Paint(int land)
    {
        var isSunless = IsSunless(land);
        // There are five, each seen above two views of the land.
        var ownSky = IsMirrored ? (View + 1) % 5 + 1 : View;
        var sky = land switch { sea => "Field/sky_sea_" + ownSky, space => "Field/sky_space_" + ownSky, _ => "Field/sky_" + Sky };
        var tint = isSunless ? Color.Lerp(Color.White, Light, 0.5f) : lands[Math.Clamp(land, 1, lands.Length) - 1];
        var ground = Air == FieldAir.Snow && winters.Contains(land) ? Kit.ArtAddress($"Field/winter_{land:D2}")
            : View == 1 ? string.Format(ConstValue.BattleCenterThemePath, land)
            : Kit.ArtAddress($"Field/land_{land:D2}_{View}");
        return new($"field_{land}_{Sky}", new(Kit.ArtAddress(sky), tint, IsMirrored && isSunless), new(ground, Light, IsMirrored));
    }
}

enum FieldAir
{
    None, Rain, Snow, Fireflies,
}
