namespace BrickVolley.Pictures;

static class ShopPlaces
{
    [Place]
    static IEnumerator<Wait> Shop(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        UIManager.Ins.Show(UIKey.UI_Shop);
        yield return Wait.Seconds(2);
    }
}
