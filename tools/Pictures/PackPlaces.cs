/*
 * Shows the packs, the piggy bank and the shop as they look when their offers are running. Home
 * visits the home screen with the offer times set, lets prepare change the player and closes the
 * boxes that are open. Offer and Film then show one box, to stand still or to be filmed while it
 * opens. The clock and settings are changed and not put back, so a place counts on having the
 * process to itself.
 */
namespace BrickVolley.Pictures;

/// <summary>What is offered on the home screen for money.</summary>
static class PackPlaces
{
    [Place]
    static IEnumerator<Wait> StarterPack(Hand hand) => Offer(hand, UIKey.UI_NoviceBox);

    [Place]
    static IEnumerator<Wait> StarterPackFilm(Hand hand) => Film(hand, UIKey.UI_NoviceBox, "starter");

    [Place]
    static IEnumerator<Wait> WeekPack(Hand hand) => Offer(hand, UIKey.UI_WeekPack);

    [Place]
    static IEnumerator<Wait> WeekPackFilm(Hand hand) => Film(hand, UIKey.UI_WeekPack, "week");

    [Place]
    static IEnumerator<Wait> HalloweenPack(Hand hand) => Offer(hand, UIKey.UI_HalloWeenPackBox, GoToHalloween);

    [Place]
    static IEnumerator<Wait> HalloweenPackFilm(Hand hand) => Film(hand, UIKey.UI_HalloWeenPackBox, "halloween", GoToHalloween);

    [Place]
    static IEnumerator<Wait> NoAds(Hand hand) => Offer(hand, UIKey.UI_RemoveAdsBoxA);

    [Place]
    static IEnumerator<Wait> PiggyBankNew(Hand hand) => Offer(hand, UIKey.UI_PigBankOpen);

    [Place]
    static IEnumerator<Wait> PiggyBankEmpty(Hand hand) => PiggyBank(hand, 1, 0);

    [Place]
    static IEnumerator<Wait> PiggyBankBall(Hand hand) => PiggyBank(hand, 1, 640);

    [Place]
    static IEnumerator<Wait> PiggyBankHalf(Hand hand) => PiggyBank(hand, 2, 4000);

    [Place]
    static IEnumerator<Wait> PiggyBankFull(Hand hand) => PiggyBank(hand, 4, 30000);

    [Place]
    static IEnumerator<Wait> PiggyBankNothing(Hand hand) => PiggyBank(hand, 3, 0);

    /// <summary>From the price into the counters.</summary>
    [Place]
    static IEnumerator<Wait> PackBought(Hand hand)
    {
        yield return hand.Run(Offer(hand, UIKey.UI_WeekPack));
        // Buying brings up a RewardPanel, which the next click needs, and closing that sends the
        // goods to the counters on film.
        yield return hand.Click(World.Find<WeekBoxPanel>()!.btn_buy);
        yield return Wait.Seconds(2.5f);
        yield return hand.Click(World.Find<RewardPanel>()!.btn_Close);
        yield return hand.Film("bought", 20, 0.15f);
    }

    /// <summary>Their icons, with nothing before them.</summary>
    [Place]
    static IEnumerator<Wait> HomePacks(Hand hand)
    {
        yield return hand.Run(Home(hand, static player => player.CurrentLevelNum = 60));
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> ShopPacks(Hand hand) => Offer(hand, UIKey.UI_Shop, static player => player.CurrentLevelNum = 60);

    [Place]
    static IEnumerator<Wait> ShopHalloween(Hand hand) => Offer(hand, UIKey.UI_Shop, GoToHalloween);

    /// <summary>
    /// The level and the saved diamonds are written by prepare, before the box opens and reads
    /// them.
    /// </summary>
    static IEnumerator<Wait> PiggyBank(Hand hand, int level, int saved) => Offer(hand, UIKey.UI_PigBankA, player =>
    {
        player.SetPigBankLv(level);
        player.PigBankDiamond = saved;
    });

    static IEnumerator<Wait> Film(Hand hand, string key, string name, Action<PlayerInfo7>? prepare = null)
    {
        yield return hand.Run(Home(hand, prepare));
        UIManager.Ins.Show(key);
        yield return hand.Film(name, 18, 0.08f);
    }

    static IEnumerator<Wait> Offer(Hand hand, string key, Action<PlayerInfo7>? prepare = null)
    {
        yield return hand.Run(Home(hand, prepare));
        // The shop would begin with today's goods.
        PlayerInfoManager.instance.CurSettingInfo.ShowShopSign = false;
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(1.6f);
    }

    /// <summary>
    /// Moves the whole game's clock to a moment when the Halloween offer is on. It runs on from
    /// there, because the difference is added to the old source at each reading. The old source is
    /// kept in a variable first; a lambda that read Clock.UtcSource would call itself without end.
    /// </summary>
    static void GoToHalloween(PlayerInfo7 player)
    {
        var (source, ahead) = (Clock.UtcSource, new DateTime(2021, 11, 2, 9, 30, 0) - Clock.UtcNow);
        Clock.UtcSource = () => source() + ahead;
        player.CurrentLevelNum = 60;
        // Replaces the opening time that Home has just written, 2000 seconds ago, with one in the
        // far past.
        PlayerInfoManager.instance.CurSettingInfo.NoviceOpenTime = 1;
    }

    /// <summary>All are on sale, and none has opened by itself.</summary>
    static IEnumerator<Wait> Home(Hand hand, Action<PlayerInfo7>? prepare)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 12, player =>
        {
            var now = (int)GameHelper.GetCurTimestamp();
            player.CurSettingInfo.NoviceOpenTime = now - 2000;
            (player.CurSettingInfo.WeekPackStartTime, player.CurSettingInfo.WeekPackEndTime) = (now - 1000, now + 200_000);
            // Comes last so that it can overrule the values above; null leaves them as they are.
            prepare?.Invoke(player.CurPlayerInfo);
        }));
        // Boxes that came up during the visit would stand before the one to be shown, so those
        // open are hidden here.
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>())
            if (UIManager.Ins.BoxIsOpened(box.mUIKey))
                box.Hide(true);
    }
}
