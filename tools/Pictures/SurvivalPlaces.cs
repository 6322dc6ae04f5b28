/*
 * Brings the game to chosen moments of the two survival maps, and of the boxes that introduce
 * them, as steps that a Hand carries out. Open, OpenNew and Box set up a player through Prepare,
 * show one window and wait a little, so that it stands when their steps end. Places that need a
 * tap or a film add it after these helpers, or call Prepare themselves. Open puts the survival
 * progress into CurSurvivalLevelNum, while OpenNew writes it to a private field of the player
 * after Prepare has run. SurvivalRoad uses none of these helpers and goes from the box through a
 * battle to the map by input.
 */
using System.Runtime.CompilerServices;

namespace BrickVolley.Pictures;

/// <summary>The maps of both survival modes, and the boxes around them.</summary>
static class SurvivalPlaces
{
    /// <summary>In the middle of the way.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapA(Hand hand) => Open(hand, 82, 8, keys: 7, boxes: 3);

    /// <summary>
    /// No keys and no boxes, because Open takes 0 for both when they are left out.
    /// </summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapAStart(Hand hand) => Open(hand, 2, 1);

    /// <summary>The main road keeps the next level closed.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapALocked(Hand hand) => Open(hand, 33, 9, keys: 3, boxes: 1);

    [Place]
    static IEnumerator<Wait> SurvivalMapASnow(Hand hand) => Open(hand, 140, 12, keys: 5, boxes: 4);

    [Place]
    static IEnumerator<Wait> SurvivalMapAEnd(Hand hand) => Open(hand, 300, 21, keys: 19, boxes: 7);

    /// <summary>Comes back from a battle with keys that open the box.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapAFilm(Hand hand)
    {
        // The player is made first and the two global fields are set next, so that both are in
        // place when the panel is shown. Open would not do here, as it shows the panel before a
        // caller could set them.
        yield return hand.Run(Prepare(hand, 82, 8, 11, 4));
        (GlobalValue.showSurvivalUp, GlobalValue.SurvivalKeyAdd) = (true, 4);
        UIManager.Ins.Show(UIKey.UI_SurvivalMapPanelA);
        yield return hand.Film("survival_up", 32, 0.12f);
    }

    /// <summary>
    /// Level 6 is one below the 7 that OpenNew sets, so this is the preview of a level that already
    /// lies behind the player. SurvivalPreview makes the same way and taps 7 itself.
    /// </summary>
    [Place]
    static IEnumerator<Wait> SurvivalPreviewDone(Hand hand)
    {
        yield return hand.Run(OpenNew(hand, 58, 7));
        // OpenNew has waited 1.6 seconds by now, so the panel can be found. The button is chosen
        // by its levelNumber and not by its place in the tree; First throws if no button has that
        // number.
        yield return hand.Click(World.Find<SurvivalMapPanel>()!.Node.GetAllBelow<SurvivalBtn>().First(static level => level.levelNumber == 6).Node);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>The first level is won, and the second one still closed.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapAGuide(Hand hand)
    {
        // The key count of 2 equals the SurvivalKeyAdd set below, so all the keys this player has
        // are the ones just added.
        yield return hand.Run(Prepare(hand, 2, 2, 2, 0));
        (GlobalValue.showSurvivalUp, GlobalValue.SurvivalKeyAdd) = (true, 2);
        UIManager.Ins.Show(UIKey.UI_SurvivalMapPanelA);
        yield return Wait.Seconds(4);
    }

    /// <summary>
    /// Differs from SurvivalIntro only in the window's key; the player is the same, as Box makes
    /// it.
    /// </summary>
    [Place]
    static IEnumerator<Wait> SurvivalIntroA(Hand hand) => Box(hand, UIKey.UI_SurvivalOpenBoxA);

    [Place]
    static IEnumerator<Wait> SurvivalIntro(Hand hand) => Box(hand, UIKey.UI_SurvivalOpenBox);

    /// <summary>The main road keeps the next levels closed.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMap(Hand hand) => OpenNew(hand, 58, 7);

    /// <summary>
    /// Same main level as SurvivalMapFirst, but one survival level further.
    /// </summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapStart(Hand hand) => OpenNew(hand, 30, 2);

    /// <summary>Before the first trip.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapFirst(Hand hand) => OpenNew(hand, 30, 1);

    /// <summary>Among the carrots.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapField(Hand hand) => OpenNew(hand, 100, 12);

    [Place]
    static IEnumerator<Wait> SurvivalMapCorn(Hand hand) => OpenNew(hand, 140, 17);

    [Place]
    static IEnumerator<Wait> SurvivalMapEvening(Hand hand) => OpenNew(hand, 200, 22);

    [Place]
    static IEnumerator<Wait> SurvivalMapEnd(Hand hand) => OpenNew(hand, 400, 26);

    /// <summary>A tap on a closed level.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapClosed(Hand hand)
    {
        yield return hand.Run(OpenNew(hand, 58, 7));
        // Level 9 lies two above the 7 that OpenNew has set, with the main level still at 58.
        yield return hand.Click(World.Find<SurvivalMapPanel>()!.Node.GetAllBelow<SurvivalBtn>().First(static level => level.levelNumber == 9).Node);
        yield return Wait.Seconds(0.6f);
    }

    /// <summary>A tap on the level after the next.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapNotYet(Hand hand)
    {
        // Main level 100 instead of the 58 of SurvivalMapClosed, with the same survival level 7.
        // The button tapped is 8, just one above it.
        yield return hand.Run(OpenNew(hand, 100, 7));
        yield return hand.Click(World.Find<SurvivalMapPanel>()!.Node.GetAllBelow<SurvivalBtn>().First(static level => level.levelNumber == 8).Node);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> SurvivalPreview(Hand hand)
    {
        yield return hand.Run(OpenNew(hand, 58, 7));
        yield return hand.Click(World.Find<SurvivalMapPanel>()!.Node.GetAllBelow<SurvivalBtn>().First(static level => level.levelNumber == 7).Node);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>The first level is won, and the second one still closed.</summary>
    [Place]
    static IEnumerator<Wait> SurvivalMapGuide(Hand hand)
    {
        // With hasWon the map is shown with needPlaySurvivalAnimation set. The extra second comes
        // on top of the 1.6 that OpenNew waits, 2.6 in all.
        yield return hand.Run(OpenNew(hand, 8, 2, hasWon: true));
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// The level does not go through Prepare, which gets a plain 1 here with no keys or boxes. It
    /// has to be written after Prepare, since only then is the player of this place the current
    /// one, and before Show, so that the map opens with it.
    /// </summary>
    static IEnumerator<Wait> OpenNew(Hand hand, int mainLevel, int level, bool hasWon = false)
    {
        yield return hand.Run(Prepare(hand, mainLevel, 1, 0, 0));
        // NewSurvivalLevel returns a reference, so this assignment writes straight into the
        // player's private field. The accessor finds the field by the name in its attribute and by
        // its type: after a renaming the code still compiles, but this call throws a
        // MissingFieldException.
        NewSurvivalLevel(PlayerInfoManager.instance.CurPlayerInfo) = level;
        // Written for false as well, so the flag does not depend on what it held before. It is set
        // on the control before Show.
        UIManager.Ins.Control<SurvivalMapControl>(UIKey.UI_SurvivalMap).needPlaySurvivalAnimation = hasWon;
        UIManager.Ins.Show(UIKey.UI_SurvivalMap);
        yield return Wait.Seconds(1.6f);
    }

    /// <summary>
    /// The level of 0 that it passes becomes 1 in Prepare.
    /// </summary>
    static IEnumerator<Wait> Box(Hand hand, string key)
    {
        yield return hand.Run(Prepare(hand, 2, 0, 0, 0));
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(1.2f);
    }

    /// <summary>
    /// Unlike OpenNew it hands level, keys and boxes on to Prepare, so nothing is left to set
    /// between Prepare and Show.
    /// </summary>
    static IEnumerator<Wait> Open(Hand hand, int mainLevel, int level, int keys = 0, int boxes = 0)
    {
        yield return hand.Run(Prepare(hand, mainLevel, level, keys, boxes));
        UIManager.Ins.Show(UIKey.UI_SurvivalMapPanelA);
        yield return Wait.Seconds(1.6f);
    }

    /// <summary>From the call for help over the first level to the map, with levels that are won with the first volley.</summary>
    [Place(Seconds = 120)]
    static IEnumerator<Wait> SurvivalRoad(Hand hand)
    {
        const string pit = """
            900 900 900 900 900 900 900 900 900 900
            . . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . 20 20 20
            . WaterTrap4x4:1 . . . . WaterValve3X1:5 . . .
            . . . . . . . . . .
            """;
        // The same grid is stored for survival levels 1 to 5, and before the home screen is
        // visited, so it is there whichever of the five is asked for later.
        for (var level = 1; level <= 5; level++)
            BattlePlaces.Store(DevicePlaces.Draw(pit, bottom: 4), level, LevelMetrix.SURVIVAL);
        // Visits the home screen directly and not through Prepare, so no survival level, keys or
        // boxes are set for this player.
        yield return hand.Run(HomePlaces.Visit(hand, 2));
        // Recording starts only once the home screen is reached, and Stop comes after the last
        // wait, so the map is still in the film for 4.5 seconds.
        var film = hand.Record("survival_road", 20);
        UIManager.Ins.Show(UIKey.UI_SurvivalOpenBoxA);
        yield return RoadPlaces.Press(hand, static () => World.Find<SurvivalOpenBoxPanelA>()?.btn_HelpHim);
        // Goes on either when the guide is there or when the battle is already in play, so the
        // walk does not hang if no guide comes up. The tap in the middle of the screen follows in
        // both cases.
        yield return Wait.Until(static () => World.Find<GuideSurvivalPanelA>() is not null || BattleBase.Running is { CurBattleState: BattleBase.BattleStates.Play });
        yield return Wait.Seconds(1.5f);
        yield return hand.Click(View.Size / 2);
        yield return Wait.Until(static () => BattleBase.Running!.CurBattleState == BattleBase.BattleStates.Play);
        yield return Wait.Seconds(0.5f);
        // The centre of the valve brick in the world, needed as the aim of the only volley.
        var valve = World.Find<WaterValve>()!.Node.Need<BrickBase>().CenterPos();
        var battle = BattleBase.Running!;
        // Both ends of the drag lie on the line from the start of the balls to the valve. With a
        // start at (0, 0) and a valve at (2, 6) the pointer would go from (1, 3) to (2, 6). The
        // points are in the world and must go through the battle's camera, because the hand works
        // on the screen.
        yield return hand.Drag(battle.BattleCamera.ToScreen((battle.startPos + valve) / 2), battle.BattleCamera.ToScreen(valve));
        // The function gives null as long as there is no SurvivalHud, so it can be asked before
        // the battle is won.
        yield return RoadPlaces.Press(hand, static () => World.Find<SurvivalHud>()?.WinPanel.btn_Claim);
        yield return Wait.Until(static () => World.Find<SurvivalMapPanelA>() is not null);
        yield return Wait.Seconds(4.5f);
        film.Stop();
    }

    /// <summary>
    /// The changes are made in the callback that HomePlaces.Visit gets, on the player it hands
    /// over. A level below 1 is raised to 1, while keys and boxes are stored as they come.
    /// </summary>
    static IEnumerator<Wait> Prepare(Hand hand, int mainLevel, int level, int keys, int boxes)
    {
        yield return hand.Run(HomePlaces.Visit(hand, mainLevel, player =>
        {
            player.CurPlayerInfo.CurSurvivalLevelNum = Math.Max(1, level);
            (player.CurPlayerInfo.KeyNum, player.CurPlayerInfo.GotServivalBoxNum) = (keys, boxes);
        }));
    }

    /// <summary>Players of long ago have it.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "mNewSurvivalLevelNum")]
    static extern ref int NewSurvivalLevel(PlayerInfo7 player);
}
