/*
 * Opens the boxes that the home screen offers and presses through some of them. Box does the
 * shared part: visit home at level 42, show a box by its key and wait until it stands. The daily
 * bonus does this itself, since its film must begin as the box opens.
 */
namespace BrickVolley.Pictures;

/// <summary>What the home screen offers once in a while: the bonus of the day, the club, questions.</summary>
static class OfferPlaces
{
    [Place]
    static IEnumerator<Wait> DailyBonus(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        UIManager.Ins.Show(UIKey.UI_DailyBonus);
        yield return Wait.Seconds(3);
    }

    [Place]
    static IEnumerator<Wait> DailyBonusFilm(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        UIManager.Ins.Show(UIKey.UI_DailyBonus);
        yield return hand.Film("bonus", 14, 0.12f);
        yield return hand.Click(World.Find<DailyBonusPanel>()!.Boxes[0]);
        yield return hand.Film("bonuspick", 7, 0.1f);
    }

    [Place]
    static IEnumerator<Wait> Club(Hand hand) => Box(hand, UIKey.UI_Subscribe_A);

    /// <summary>
    /// Three panels follow one another, and the next can be found only after the click before it
    /// has worked. Shorter waits would leave Find with null.
    /// </summary>
    [Place]
    static IEnumerator<Wait> ClubBought(Hand hand)
    {
        yield return hand.Run(Club(hand));
        yield return hand.Click(World.Find<SubscribePanelA>()!.btn_month);
        yield return Wait.Seconds(0.8f);
        yield return hand.Click(World.Find<FreePurchasePanel>()!.btn_Take);
        yield return Wait.Seconds(2.5f);
        yield return hand.Click(World.Find<RewardPanel>()!.btn_Close);
        yield return Wait.Seconds(1.5f);
    }

    [Place]
    static IEnumerator<Wait> Rating(Hand hand)
    {
        yield return hand.Run(Box(hand, UIKey.UI_CommentStar));
        // The panel is already open when the address is set, so Refresh is needed to make it take
        // notice. RatingWithoutMail leaves the address as it was.
        ConstValue.SupportMail = "help@example.org";
        World.Find<CommentStarBoxPanel>()!.Refresh();
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> RatingWithoutMail(Hand hand)
    {
        yield return hand.Run(Box(hand, UIKey.UI_CommentStar));
        // Counted from 0, so this is the second star.
        yield return hand.Click(World.Find<CommentStarBoxPanel>()!.btn_stars[1]);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> Feedback(Hand hand)
    {
        yield return hand.Run(Box(hand, UIKey.UI_CommentInfo));
        yield return hand.Click(World.Find<CommentInfoPanel>()!.togs[2]);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> UpdateWebView(Hand hand) => Box(hand, UIKey.UI_Update_Webview);

    static IEnumerator<Wait> Box(Hand hand, string key)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(1.6f);
    }
}
