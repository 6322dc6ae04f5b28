/*
 * Sets up boards of fruits, bottles and meadow bricks and strikes them by code or with one shot,
 * so that pictures catch what follows. A place opens a drawing through DevicePlaces, lowers the
 * hit points of bricks found by kind, then waits or films. FullBottles plays Juice to its end and
 * goes on with the board it leaves, so a change to that drawing shows in both.
 */
namespace BrickVolley.Pictures;

/// <summary>Fruits fill bottles; sunflowers, snow launchers and clay.</summary>
static class JuicePlaces
{
    const string drawing = """
        Orange:3 Kiwi:3 BlackBerry:3 JucieWaterMelon:3 30 Orange:3 Orange:3 Orange:3 Orange:3 Orange:3
        . . 20 30 30 30 20 . . .
        JuiceBottle2x2 . 20 JuiceBottle2x1 . 20 20 JuiceBottle1x2 MultiJuiceBottle2x2 .
        30 30 20 20 Orange:3 Orange:3 Orange:3 Orange:3 Orange:3 Orange:3
        """;

    [Place]
    static IEnumerator<Wait> Juice(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open(drawing));
        // ToArray settles the three oranges before the first hit, so losing one cannot change what
        // Skip and Take choose; 9 is more than the 3 the drawing gives a fruit.
        foreach (var unit in DevicePlaces.Of(BrickType.Orange).Skip(2).Take(3).ToArray())
            unit.ReduceHpWithOutCheck(9);
        foreach (var kind in new[] { BrickType.Kiwi, BrickType.BlackBerry })
            foreach (var unit in DevicePlaces.Of(kind))
                unit.ReduceHpWithOutCheck(9);
        yield return Wait.Seconds(1.3f);
    }

    /// <summary>One orange, and where its juice goes.</summary>
    [Place]
    static IEnumerator<Wait> Drop(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            . . . . . . . . . .
            20 20 JuiceBottle1x2 20 JuiceBottle2x1 . 20 20 20 20
            . . . . . . . . . .
            Orange:3 Orange:3 Orange:3 Orange:3 Orange:3 . Orange:3 Orange:3 Orange:3 Orange:3
            """));
        // The drawing holds nine oranges. Eight go one by one, 0.4 seconds apart, which leaves one
        // for the film; with none left, First would throw.
        foreach (var brick in DevicePlaces.Of(BrickType.Orange).Take(8).ToArray())
        {
            brick.ReduceHpWithOutCheck(9);
            yield return Wait.Seconds(0.4f);
        }
        yield return Wait.Seconds(0.8f);
        DevicePlaces.Of(BrickType.Orange).First().ReduceHpWithOutCheck(9);
        yield return hand.Film("drop", 12, 0.1f);
    }

    /// <summary>Two bottles get their last drops.</summary>
    [Place]
    static IEnumerator<Wait> FullBottles(Hand hand)
    {
        yield return hand.Run(Juice(hand));
        // Juice has struck three of its twelve oranges, so nine and the JucieWaterMelon remain for
        // the bottles.
        foreach (var kind in new[] { BrickType.Orange, BrickType.JucieWaterMelon })
            foreach (var unit in DevicePlaces.Of(kind))
                unit.ReduceHpWithOutCheck(9);
        yield return hand.Film("full", 24, 0.12f);
    }

    const string meadow = """
        30 Orange:3 30 30 30 30 30 30 Clay:30 30
        30 30 SunFlower:20 30 30 Clay:30 30 SnowLaucher:5 30 Missile:9
        30 30 30 30 30 30 30 30 30 Bubble:9
        . . . . . . . . . .
        """;

    [Place]
    static IEnumerator<Wait> Meadow(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open(meadow));
        // A sunflower goes from 20 to 18 and stays, while 9 is more than the SnowLaucher's 5. The
        // 99 after the first film is what finishes the sunflowers.
        foreach (var kind in new[] { BrickType.SunFlower, BrickType.SnowLaucher })
            foreach (var unit in DevicePlaces.Of(kind))
                unit.ReduceHpWithOutCheck(kind == BrickType.SunFlower ? 2 : 9);
        yield return hand.Film("meadow", 12, 0.08f);
        foreach (var unit in DevicePlaces.Of(BrickType.SunFlower))
            unit.ReduceHpWithOutCheck(99);
        yield return hand.Film("wilted", 8, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> MeadowShot(Hand hand)
    {
        yield return hand.Run(DevicePlaces.Open("""
            SunFlower:30 Clay:30 SnowLaucher:30 SunFlower:30 Clay:30 SnowLaucher:30 SunFlower:30 Clay:30 SnowLaucher:30 SunFlower:30
            . . . . . . . . . .
            """));
        // The direction goes 0.3 back along x for 1 along y.
        yield return hand.Run(DevicePlaces.Shoot(hand, "shot", new(-0.3f, 1)));
    }

    [Place]
    static IEnumerator<Wait> NewOrange(Hand hand) => Tip(hand, 601);

    [Place]
    static IEnumerator<Wait> NewFruits(Hand hand) => Tip(hand, 901);

    [Place]
    static IEnumerator<Wait> NewClay(Hand hand) => Tip(hand, 81);

    [Place]
    static IEnumerator<Wait> NewSunFlower(Hand hand) => Tip(hand, 2151);

    [Place]
    static IEnumerator<Wait> NewSnow(Hand hand) => Tip(hand, 2751);

    /// <summary>
    /// Twelve pictures 0.3 seconds apart follow the guide for about 3.6 seconds.
    /// </summary>
    static IEnumerator<Wait> Tip(Hand hand, int level)
    {
        yield return hand.Run(HomePlaces.Tip(hand, UIKey.UI_NewBrickGuide, level));
        yield return hand.Film("tip", 12, 0.3f);
    }
}
