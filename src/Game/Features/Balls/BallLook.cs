namespace BrickVolley;

/// <summary>How balls and texts about them look.</summary>
public static class BallLook
{
    const string ending = "_display.prefab";

    static readonly CornerColors gold = new(
        ConstValue.BallBagYellowl, ConstValue.BallBagYellowr, ConstValue.BallBagYellowl, ConstValue.BallBagYellowr);

    public static void SetInfoByRarity(int rarity, params ReadOnlySpan<Label> texts)
    {
        if (rarity is < 1 or > 3)
            return;
        foreach (var text in texts)
        {
            text.Gradient = rarity == 3 ? gold : null;
            text.Color = rarity == 2 ? ConstValue.BallBagGreen : Color.White;
        }
    }

    public static string Rarity(BallVO ball) => LanUtil.getValue(ConstantConfig.TEXT_BALL_RARITY[ball.rarity - 1]);

    public static Tone RarityTone(BallVO ball) => ball.rarity switch { 3 => Tone.Yellow, 2 => Tone.Green, _ => Tone.Blue };

    /// <summary>A dark pill with an icon that sticks out at its left, and a text.</summary>
    internal static Image Pill(string icon, Label text, float width, float height) => Kit.Plate("Ui/counter_pill", width, height)
        .With(Kit.Picture(icon, height * 1.12f).At(Align.Left, -12, 2), text.At(Align.Center, height * 0.4f, 2));

    /// <summary>The ball with all that belongs to it: a <see cref="BallFigure"/>.</summary>
    public static string Model(BallVO ball) => "Assets/Prefabs/Ball/" + ball.showPrefab;

    /// <summary>The picture of the round ball alone, below the art folder.</summary>
    public static string Art(BallVO ball) => "Balls/" + ball.displayPrefab[..^ending.Length];
}
