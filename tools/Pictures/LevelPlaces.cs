namespace BrickVolley.Pictures;

/// <summary>Levels of the main road at their first aim.</summary>
static class LevelPlaces
{
    [Place]
    static IEnumerator<Wait> WideLevel(Hand hand) => Visit(hand, 11);

    /// <summary>Its upper half is still to come.</summary>
    [Place]
    static IEnumerator<Wait> TallLevel(Hand hand) => Visit(hand, 44);

    [Place]
    static IEnumerator<Wait> LastLevel(Hand hand) => Visit(hand, GameSetting.BuiltInLevelCount);

    static IEnumerator<Wait> Visit(Hand hand, int number)
    {
        LevelData? level = null;
        yield return hand.Run(LevelController.LoadFromSteamingAsset(number, (_, read) => level = read));
        yield return hand.Run(HudPlaces.Play(hand, level!));
    }
}
