namespace BrickVolley;

/// <summary>What the screen around a pit is made of: wood on the green levels, ice on the snowy ones.</summary>
/// <param name="Beam">Lies above the field.</param>
/// <param name="Sky">Goes on above that in high windows.</param>
/// <param name="Plate">Behind the goal.</param>
/// <param name="Button">The ground of buttons.</param>
/// <param name="Letters">On the beam and on buttons.</param>
/// <param name="Counter">The ground of the keys.</param>
sealed record SurvivalTheme(string Beam, Color Sky, string Plate, string Button, TextStyle Letters, Color Counter, Color Caption, Color Goal)
{
    const string folder = "Assets/Prefabs/Sprites/Battle/";

    /// <summary>By the themes of <see cref="ChallengeAConfig"/>, which begin with 1.</summary>
    internal static readonly SurvivalTheme[] All =
    [
        new(folder + "survival_green_space_bg01.png", Color.Hex("#8A5430"), folder + "survival_battle_bg04.png", folder + "survival_battle_bg02.png",
            new("white_wood") { OutlineColor = Color.Hex("#4A2914"), OutlineWidth = 0.11f, Lip = 0.05f },
            Color.Hex("#4A2914").WithAlpha(0.55f), ConstValue.SurvivalWhite, ConstValue.SurvivalBrown),
        new(folder + "survival_snow_space_01.png", Color.Hex("#BFE6FF"), folder + "survival_battle_bg07.png", folder + "survival_battle_bg06.png",
            new("white_ice") { OutlineColor = Color.Hex("#265B9E"), OutlineWidth = 0.11f, Lip = 0.05f },
            Color.White.WithAlpha(0.65f), ConstValue.SurvivalBlue, ConstValue.SurvivalBlue),
    ];
}
