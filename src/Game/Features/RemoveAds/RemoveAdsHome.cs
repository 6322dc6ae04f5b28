/*
 * Offers the pack without advertising at home while its flag is set.
 */
namespace BrickVolley;

public sealed class RemoveAdsHome : HomePart
{
    public HomeStep Offer() => GlobalValue.needShowRemoveADBox ? OfferPack(UIKey.UI_RemoveAdsBoxA, HomeStep.OpenedUncounted) : HomeStep.Nothing;
}
