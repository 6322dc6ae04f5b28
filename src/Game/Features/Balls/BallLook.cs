namespace BrickVolley;

/// <summary>How texts about a ball show its rarity.</summary>
public static class BallLook
{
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

    /// <summary>The ball's model for places where it should not shine by itself.</summary>
    public static string PlainModel(BallVO ball) => ConstValue.UIBallPrefabPath
        + (ball.fxPrefab == "" ? ball.displayPrefab : ball.displayPrefab.Replace(".prefab", "_normal.prefab"));
}
