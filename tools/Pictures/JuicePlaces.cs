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
        foreach (var unit in DevicePlaces.Of(BrickType.Orange).Skip(2).Take(3).ToArray())
            unit.ReduceHpWithOutCheck(9);
        foreach (var kind in new[] { BrickType.Kiwi, BrickType.BlackBerry })
            foreach (var unit in DevicePlaces.Of(kind))
                unit.ReduceHpWithOutCheck(9);
        yield return Wait.Seconds(1.3f);
    }

    /// <summary>Two bottles get their last drops.</summary>
    [Place]
    static IEnumerator<Wait> FullBottles(Hand hand)
    {
        yield return hand.Run(Juice(hand));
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
        yield return hand.Run(DevicePlaces.Shoot(hand, "shot", new(-0.3f, 1)));
    }
}
