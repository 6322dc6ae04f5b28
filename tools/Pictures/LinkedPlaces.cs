/*
 * Opens boards of bricks that act on one another, strikes one or more of them and films the
 * reaction. Open, Of and Shoot come from DevicePlaces through the static using, and the local Film
 * joins them: draw, strike, take pictures. Healing works by hand instead, because it needs damage
 * on the whole board and then the cure's turn.
 */
using static BrickVolley.Pictures.DevicePlaces;

namespace BrickVolley.Pictures;

/// <summary>Bricks that belong together, and what they do to each other.</summary>
static class LinkedPlaces
{
    [Place]
    static IEnumerator<Wait> Linked(Hand hand) => Open("""
        StoneStatue1:12 Lego:8 Lego:9:1 Lego:10:2 Lego:11:3 Lego:12:4 CandyHaw2:12 60 Normal:40:1 Normal:50:2
        StoneStatue1:30 Ninja:20 Ninja:25 40 CureBrick:15 40 CandyHaw2:8 60 Normal:60:3 Snow:20
        StoneStatue1:40 Ninja:30 60 BrickKey:9 40 HourGlass:20 CandyHaw2:40 Chocolate:30 60 Toast:90
        StoneStatue1:15 . . 60 BrickKey:12 GoldCoin:40 CandyHaw2:99 Chicken:20 Carrot:20 Cage
        60 Cake:12 . LockBox 60 BrickKey:5 CandyHaw2:20 60 LockBox 60
        60 . . . 60 BrickKey:9 . BrickKey:7 50 60
        """);

    /// <summary>
    /// Strikes one brick of each kind in killed, in the order given, with 999, far above any number
    /// in the drawings passed here. Last throws when a kind has no brick on the board at that
    /// moment. Nothing waits between the blows and the first picture, so the film starts with the
    /// reaction.
    /// </summary>
    static IEnumerator<Wait> Film(Hand hand, string drawing, string name, int frames, float every, params BrickType[] killed)
    {
        yield return hand.Run(Open(drawing));
        foreach (var kind in killed)
            Of(kind).Last().ReduceHpWithOutCheck(999);
        yield return hand.Film(name, frames, every);
    }

    [Place]
    static IEnumerator<Wait> Statues(Hand hand) => Film(hand, """
        60 60 StoneStatue5:20 60 60
        60 60 StoneStatue4:20 60 60
        60 60 StoneStatue3:20 60 60
        60 60 StoneStatue2:20 60 60
        """, "statues", 16, 0.07f, BrickType.StoneStatue2);

    /// <summary>
    /// The drawing holds only CandyHaw2, so a CandyHaw1 must have come onto the board by the time
    /// the second blow looks for one.
    /// </summary>
    [Place]
    static IEnumerator<Wait> Haws(Hand hand) => Film(hand, """
        60 60 CandyHaw2:20 60 CandyHaw2:20 60
        60 60 CandyHaw2:20 60 CandyHaw2:20 60
        60 60 CandyHaw2:20 60 CandyHaw2:20 60
        """, "haws", 12, 0.1f, BrickType.CandyHaw2, BrickType.CandyHaw1);

    /// <summary>
    /// Only one of the two keys is struck, the one that Of lists last; the other and the LockBox
    /// stay to react.
    /// </summary>
    [Place]
    static IEnumerator<Wait> Keys(Hand hand) => Film(hand, """
        60 60 60 60 LockBox 60
        60 60 60 60 60 60
        60 BrickKey:3 60 60 60 BrickKey:20
        """, "keys", 14, 0.09f, BrickType.BrickKey);

    /// <summary>
    /// One of seven ninjas is struck, and twelve pictures 0.05 seconds apart cover the 0.6 seconds
    /// after it.
    /// </summary>
    [Place]
    static IEnumerator<Wait> Ninjas(Hand hand) => Film(hand, """
        60 Ninja:20 Ninja:20 60 Ninja:20 60
        60 60 Ninja:20 Ninja:20 Ninja:20 60
        60 60 60 60 Ninja:20 60
        """, "ninjas", 12, 0.05f, BrickType.Ninja);

    [Place]
    static IEnumerator<Wait> Freezing(Hand hand) => Film(hand, """
        60 50 40 30 20 60
        60 50 Snow:9 30 20 60
        60 50 40 30 20 60
        """, "freezing", 12, 0.08f, BrickType.Snow);

    [Place]
    static IEnumerator<Wait> Healing(Hand hand)
    {
        yield return hand.Run(Open("""
            60 50 . . 20 60
            60 50 Cake:12 . 20 60
            60 50 CureBrick:9 30 20 60
            60 50 40 30 20 60
            """));
        // A unit with a BrickBehaviour that has a Struck list passes the blow to the bricks in it;
        // otherwise its own BrickBase takes it. The lowest number drawn is 9, which 5 brings down
        // to 4, so no brick is used up before the cure acts.
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList)
            foreach (var brick in unit.Get<BrickBehaviour>()?.Struck ?? [unit.Get<BrickBase>()!])
                brick.ReduceHpWithOutCheck(5);
        yield return Wait.Seconds(0.3f);
        // The cure's step is called directly, so no volley has to be played to reach the bricks'
        // turn.
        foreach (var cure in Of(BrickType.CureBrick))
            cure.DoBeforeBrickTurn();
        yield return hand.Film("healing", 12, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> CakeEaten(Hand hand)
    {
        yield return hand.Run(Open("""
            60 . . 60 60 60
            60 Cake:3 . . 20 60
            """));
        yield return hand.Run(Shoot(hand, "cake", new(-0.45f, 1)));
    }

    [Place]
    static IEnumerator<Wait> LinkedShows(Hand hand)
    {
        yield return hand.Run(HomePlaces.Plays(3, "show_stoneStatue.prefab", "show_sugarcoated.prefab", "show_blackcandy.prefab", "show_healpack.prefab",
            "show_pizza.prefab", "show_toast.prefab", "show_chocolate.prefab", "show_chicken.prefab", "show_hourGlass.prefab", "show_lego.prefab"));
        yield return hand.Film("linked_shows", 12, 0.33f);
    }

    [Place]
    static IEnumerator<Wait> LinkedTip(Hand hand) => HomePlaces.Tip(hand, UIKey.UI_NewBrickGuide, 351);
}
