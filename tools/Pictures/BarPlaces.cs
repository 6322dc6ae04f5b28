/*
 * Stages the home screen to show its bar in several languages and in motion: sliding, changing
 * tabs, taking in rewards and showing markers. Open prepares all scenes but Lists by visiting home
 * with 1240 diamonds; the scenes in motion then trigger one change and film it. Lists loads a
 * scene of its own and measures frames instead.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

static class BarPlaces
{
    /// <summary>
    /// An empty language leaves the current one alone. Another is set when home is already there,
    /// so the bar has to follow the switch.
    /// </summary>
    static IEnumerator<Wait> Open(Hand hand, string language = "")
    {
        yield return hand.Run(HomePlaces.Visit(hand, 12, static player => player.CurPlayerInfo.Diamond = 1240));
        if (language != "")
            yield return Screens.Speak(language);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> BarHome(Hand hand) => Open(hand);

    [Place]
    static IEnumerator<Wait> BarThai(Hand hand) => Open(hand, "th");

    [Place]
    static IEnumerator<Wait> BarJapanese(Hand hand) => Open(hand, "ja");

    [Place]
    static IEnumerator<Wait> BarRussian(Hand hand) => Open(hand, "ru");

    [Place]
    static IEnumerator<Wait> BarGerman(Hand hand) => Open(hand, "de");

    [Place]
    static IEnumerator<Wait> BarSlides(Hand hand)
    {
        yield return hand.Run(Open(hand));
        // Nothing waits between the event and the film, so the film has the slide from its start.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicOut);
        yield return hand.Film("out", 8, 0.05f);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PublicIn);
        yield return hand.Film("in", 10, 0.05f);
    }

    [Place]
    static IEnumerator<Wait> BarTabs(Hand hand)
    {
        yield return hand.Run(Open(hand));
        // The click is not waited for, unlike the one in BarMarkers, so the film begins while the
        // tab is still changing.
        hand.Click(World.Find("btn_BallBag")!);
        yield return hand.Film("tab", 12, 0.05f);
    }

    /// <summary>Twice the same, as a player who opens two boxes sees it.</summary>
    [Place]
    static IEnumerator<Wait> BarRewards(Hand hand)
    {
        yield return hand.Run(Open(hand));
        for (var round = 1; round <= 2; round++)
        {
            PlayerInfoHelper.Instance.Reward([ResId.Diamond, 50], "demo", RewardUIType.FlyOnly);
            yield return hand.Film("reward" + round, 22, 0.1f);
        }
    }

    [Place]
    static IEnumerator<Wait> BarGoods(Hand hand)
    {
        yield return hand.Run(Open(hand));
        // The list goes in pairs of good and amount, here four goods in one reward.
        PlayerInfoHelper.Instance.Reward([ResId.ReviveCard, 1, ResId.EndlessPower, 30, ResId.Hammer, 2, ResId.Diamond, 100], "demo", RewardUIType.FlyOnly);
        yield return hand.Film("goods", 30, 0.15f);
    }

    [Place]
    static IEnumerator<Wait> BarMarkers(Hand hand)
    {
        yield return hand.Run(Open(hand));
        // Bought before the event goes out, so that whoever answers the event already finds the
        // new ball.
        PlayerInfoManager.instance.BuyBall(BallType.PiggyBall);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShowNewEvent);
        yield return hand.Film("markers", 12, 0.12f);
        yield return hand.Click(World.Find("btn_Survival")!);
        yield return Wait.Seconds(0.4f);
    }

    /// <summary>Flicks both lists, the upper one from a button, and says how long the frames took.</summary>
    [Place]
    static IEnumerator<Wait> Lists(Hand hand)
    {
        yield return Scenes.Load("Lists");
        yield return Wait.Seconds(1);
        // Shares of the view, so the drags fit any screen; each one covers a quarter of its
        // height.
        foreach (var (x, y) in new[] { (0.8f, 0.6f), (0.5f, 0.1f) })
        {
            yield return hand.Drag(View.Size * new Vector2(x, y), View.Size * new Vector2(x, y + 0.25f), 5);
            var frames = new List<float>();
            // Counted only after the drag has ended, so these are sixty frames of the list running
            // on by itself.
            while (frames.Count < 60)
            {
                yield return Wait.Frame;
                frames.Add(Clock.UnscaledDelta * 1000);
            }
            // Once sorted, entry 30 of the 60 is the middle one and the last is the longest.
            frames.Sort();
            Log.Debug($"Frames of {frames[30]:0.0} ms, the longest {frames[^1]:0.0} ms");
        }
    }
}
