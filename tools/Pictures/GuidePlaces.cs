/*
 * Opens the lesson of a booster in the battle scene. Open writes the player's level and the
 * battle's entry, loads the scene and claims the new booster, after which the guide appears. Use
 * goes on from there and clicks the booster itself.
 */
namespace BrickVolley.Pictures;

/// <summary>The lessons of the boosters, on their levels.</summary>
static class GuidePlaces
{
    [Place]
    static IEnumerator<Wait> LessonHammer(Hand hand) => Open(hand, 9);

    [Place]
    static IEnumerator<Wait> LessonHammerUse(Hand hand) => Use(hand, 9, "PropBox");

    [Place]
    static IEnumerator<Wait> LessonGlove(Hand hand) => Open(hand, 11);

    [Place]
    static IEnumerator<Wait> LessonGloveUse(Hand hand) => Use(hand, 11, "PropBox (1)");

    [Place]
    static IEnumerator<Wait> LessonDoubleBalls(Hand hand) => Open(hand, 13);

    [Place]
    static IEnumerator<Wait> LessonRockets(Hand hand) => Open(hand, 16);

    static IEnumerator<Wait> Use(Hand hand, int level, string booster)
    {
        yield return hand.Run(Open(hand, level));
        // Looked up by the node's name, which must match to the letter, as in "PropBox (1)".
        yield return hand.Click(World.Find(booster)!);
        yield return Wait.Seconds(1.2f);
    }

    /// <summary>Past all that opens the level.</summary>
    static IEnumerator<Wait> Open(Hand hand, int level)
    {
        yield return Screens.Prepare();
        UIManager.Ins.Hide(UIKey.UI_Guide, true);
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        // The level and the entry are written before CheckGuideData and the load, so that both
        // find the new values.
        player.CurrentLevelNum = player.NewBrickGuideLevel = level;
        player.PropNums = [-1, -1, -1, -1, 0];
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, level);
        GuideDataMgr.CheckGuideData();
        yield return Scenes.Load("Battle");
        // Holds until the panel exists, so the level must be one that brings a new booster.
        yield return Wait.Until(() => World.Find<NewBoosterPanel>() is not null);
        yield return Wait.Seconds(0.4f);
        yield return hand.Click(World.Find<NewBoosterPanel>()!.btn_Claim);
        yield return Wait.Until(() => World.Find<GuidePanel>() is not null);
        yield return Wait.Seconds(1.2f);
    }
}
