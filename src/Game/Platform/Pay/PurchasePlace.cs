namespace BrickVolley;

/// <summary>Where a player ran out of something that can be bought, for <see cref="GlobalValue.Purchase_scene"/>.</summary>
public static class PurchasePlace
{
    public const string Retry = "5";
    public const string SurvivalMap = "6";
    public const string OneShot = "9";
}
