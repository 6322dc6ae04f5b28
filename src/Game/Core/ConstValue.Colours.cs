/*
 * Shared colours, each parsed from its hex text once, when the class is initialised, and readonly
 * after that.
 */
namespace BrickVolley;

public static partial class ConstValue
{
    // Names of levels and ball rarities
    public static readonly Color BallBagBlue = Color.Hex("#67A7FF");
    public static readonly Color BallBagPurple = Color.Hex("#CF69FF");
    public static readonly Color BallBagGreen = Color.Hex("#66FF66");
    /// <summary>
    /// The two yellows differ: this one is nearer to orange, the one ending in r is paler.
    /// </summary>
    public static readonly Color BallBagYellowl = Color.Hex("#FFBF1B");
    public static readonly Color BallBagYellowr = Color.Hex("#FFF337");

    // Survival map and battle
    public static readonly Color SurvivalYellow = Color.Hex("#FCFF0C");
    public static readonly Color SurvivalWhite = Color.Hex("#FFF4EF");
    public static readonly Color SurvivalBlue = Color.Hex("#265B9E");
    public static readonly Color SurvivalBrown = Color.Hex("#58443A");
}
