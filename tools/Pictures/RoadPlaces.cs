/*
 * Plays stretches of the game through clicks and drags and records each as one film. A place
 * brings the game to its start, opens a recording, steers to the end and stops the recording.
 * Press waits until a button can be used and then clicks it, and Win plays a level volley by
 * volley until it is won or lost. VictoryFilm and LossesFilm call doWin and doLose instead of
 * playing to the end. HomeTouches clicks without Press, since a button that is missing there is
 * skipped and not waited for.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Pictures;

/// <summary>Films of the whole road as a player takes it, from the first picture of the game on.</summary>
static class RoadPlaces
{
    static BattleManager Battle => BattleManager.Instance;

    /// <summary>
    /// Searched anew at each use and not checked for null, so the lambdas that read WinPanel or
    /// LosePanel need the battle screen to be there.
    /// </summary>
    static BattlePanel Hud => World.Find<BattlePanel>()!;

    /// <summary>A new player's first level, and the way into the second one.</summary>
    [Place(Seconds = 300)]
    static IEnumerator<Wait> FirstMinutes(Hand hand)
    {
        // The recording begins before the game is opened, so that its first picture is in the
        // film.
        var film = hand.Record("first");
        GameStart.Open(new ProgramSettings());
        // The lambda gives null until the box exists, and Press keeps asking. Last takes the last
        // button found below the box.
        yield return Press(hand, () => World.Find<PrivateAddAgreeBox>()?.Node.GetAllBelow<Button>().Last());
        yield return Win(hand);
        yield return Press(hand, () => Hud.WinPanel.btn_ok);
        // The panda can wait.
        yield return Press(hand, () => World.Find<SurvivalOpenBoxPanelA>()?.btn_close);
        yield return Press(hand, () => World.Find("btn_enterGame")?.Get<Button>());
        yield return Press(hand, () => World.Find<BattleReadyPanel>()?.btn_EnterGame);
        yield return Press(hand, () => World.Find<NewBrickGuidePanel>()?.btn_Close);
        yield return Wait.Seconds(2);
        film.Stop();
    }

    /// <summary>Plays the level that LEVEL names, from the home screen to the home screen. A picture each EVERY frames.</summary>
    [Place(Seconds = 300)]
    static IEnumerator<Wait> WholeLevel(Hand hand)
    {
        // Without LEVEL it is level 5, and without EVERY a picture each 6 frames. Text that isn't
        // a whole number throws here.
        var level = int.Parse(Environment.GetEnvironmentVariable("LEVEL") ?? "5");
        yield return hand.Run(HomePlaces.Visit(hand, level));
        PlayerInfoManager.instance.CurSettingInfo.PrivateAddAgree = true;
        var film = hand.Record($"level{level}", int.Parse(Environment.GetEnvironmentVariable("EVERY") ?? "6"));
        yield return Press(hand, () => World.Find("btn_enterGame")?.Get<Button>());
        yield return Press(hand, () => World.Find<BattleReadyPanel>()?.btn_EnterGame);
        yield return Win(hand);
        // Win also returns after a loss. Press would then wait for a victory button that doesn't
        // come, so it is only called after a win.
        if (Battle.CurBattleState == States.Win)
            yield return Press(hand, () => Hud.WinPanel.btn_ok);
        yield return Wait.Seconds(6);
        film.Stop();
    }

    /// <summary>From the last brick to the next level's box.</summary>
    [Place]
    static IEnumerator<Wait> VictoryFilm(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 7, static player => player.CurPlayerInfo.CurSurvivalLevelNum = 1));
        yield return Press(hand, () => World.Find("btn_enterGame")?.Get<Button>());
        yield return Press(hand, () => World.Find<BattleReadyPanel>()?.btn_EnterGame);
        // Alive is asked first, so that the state is only read from a battle that exists.
        yield return Wait.Until(() => Battle.Alive() && Battle.CurBattleState == States.Play);
        yield return Wait.Seconds(0.5f);
        var film = hand.Record("victory");
        // The score has to be in place before doWin ends the battle; index 2 is the third entry of
        // the star scores.
        Battle.score = Battle.ScoreStarList[2];
        // ToList makes a copy, so the loop holds even if bricks leave unitList as they lose their
        // points. Units without a BrickBase are passed over.
        foreach (var brick in LevelManager.Instance.battleLevelController.levelGrid.unitList.ToList())
            brick.Get<BrickBase>()?.ReduceHpWithOutCheck(10000);
        Battle.doWin();
        yield return Press(hand, () => Hud.WinPanel.btn_ok);
        yield return Press(hand, () => World.Find("btn_enterGame")?.Get<Button>());
        yield return Wait.Until(() => World.Find<BattleReadyPanel>() is not null);
        yield return Wait.Seconds(1);
        film.Stop();
    }

    /// <summary>A loss, the revive after it, another loss, and the way home.</summary>
    [Place]
    static IEnumerator<Wait> LossesFilm(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 7));
        yield return Press(hand, () => World.Find("btn_enterGame")?.Get<Button>());
        yield return Press(hand, () => World.Find<BattleReadyPanel>()?.btn_EnterGame);
        yield return Wait.Until(() => Battle.Alive() && Battle.CurBattleState == States.Play);
        yield return Wait.Seconds(0.5f);
        // Each of the six falls is run to its end before the next one. They come before the
        // recording and aren't in the film.
        for (var row = 0; row < 6; row++)
            yield return hand.Run(LevelManager.Instance.DoFallBricks(0.05f));
        var film = hand.Record("loss", 2);
        Battle.doLose();
        yield return Press(hand, () => Hud.LosePanel.btn_FreeRelive);
        // The second loss must wait until the revive has brought the battle back to Play.
        yield return Wait.Until(() => Battle.CurBattleState == States.Play);
        yield return Wait.Seconds(1);
        Battle.doLose();
        yield return Press(hand, () => Hud.LosePanel.btn_OpenRetry);
        yield return Press(hand, () => World.Find<LoseRetryPanel>()?.btn_retry);
        yield return Wait.Seconds(3);
        film.Stop();
    }

    /// <summary>What answers on the home screen.</summary>
    [Place]
    static IEnumerator<Wait> HomeTouches(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 12));
        var film = hand.Record("touch", 1);
        foreach (var name in (string[])["btn_Shop", "btn_BallBag", "btn_Active", "btn_Survival", "btn_DailyActive", "btn_Sp", "btn_setting"])
        {
            // A name that isn't found, or has no Button, is left out, and the film goes on with
            // the next one.
            if (World.Find(name)?.Get<Button>() is not { } button)
                continue;
            yield return hand.Click(button.Node);
            yield return Wait.Seconds(0.9f);
            // One press may leave several boxes on top of each other. Going back until none is
            // left keeps them from covering the next button.
            while (UIManager.Ins.HasBox)
            {
                UIManager.Ins.OnClickBack();
                yield return Wait.Seconds(0.4f);
            }
        }
        film.Stop();
    }

    /// <summary>Once it can be pressed, and has stood still for a moment.</summary>
    internal static Routine Press(Hand hand, Func<Button?> find) => hand.Run(Pressing(hand, find));

    static IEnumerator<Wait> Pressing(Hand hand, Func<Button?> find)
    {
        // Nothing is pressed while the GameLoading node stands, except when the agreement box is
        // there: it may need its answer before loading can go on.
        yield return Wait.Until(() => World.Find("GameLoading") is null || World.Find<PrivateAddAgreeBox>() is not null);
        // Null doesn't match the pattern, so a button that doesn't exist yet is simply asked for
        // again. A button under the open loading box doesn't count either.
        yield return Wait.Until(() => find() is { IsActive: true, Answers: true } && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading));
        yield return Wait.Seconds(0.6f);
        // The button is looked up again, as it may have been replaced during the pause; it must
        // still exist now.
        yield return hand.Click(find()!.Node);
    }

    /// <summary>Aims at one brick after the other, and closes what comes between.</summary>
    static Routine Win(Hand hand) => hand.Run(Winning(hand));

    static IEnumerator<Wait> Winning(Hand hand)
    {
        yield return Wait.Until(() => Battle.Alive());
        for (var volley = 0; Battle.CurBattleState is not (States.Win or States.Lose); volley++)
        {
            // Gets everything out of the way until the player can aim. The battle may also end in
            // here, and then the whole method is left at once, before a brick is looked for.
            while (Battle.CurBattleState != States.Play || UIManager.Ins.HasBox)
            {
                if (Battle.CurBattleState is States.Win or States.Lose)
                    yield break;
                if (World.Find<NewBrickGuidePanel>() is { } brick)
                    yield return Press(hand, () => brick.Alive() ? brick.btn_Close : null);
                else if (World.Find<NewBoosterPanel>() is { } booster)
                    yield return Press(hand, () => booster.Alive() ? booster.btn_Claim : null);
                else if (World.Find<GuidePanel>() is { Mask.TargetItem: { } target })
                    yield return hand.Click(target);
                yield return Wait.Seconds(0.5f);
            }
            yield return Wait.Seconds(0.4f);
            var bricks = LevelManager.Instance.battleLevelController.levelGrid.unitList;
            // Steps of 7 spread the aim over the list: with 10 bricks, volleys 0, 1 and 2 aim at
            // bricks 0, 7 and 4. The count is read anew for each volley because bricks vanish, and
            // at least one must be left.
            var way = Vector2.Normalize(bricks[volley * 7 % bricks.Count].CenterPos() - Battle.startPos);
            // The finger starts 20 degrees beside the brick's direction and ends right on it, so
            // the aim is seen to turn.
            yield return hand.Drag(Pixel(way, -20), Pixel(way, 0), 30);
            yield return Wait.Seconds(0.2f);
        }

        // Gives the screen point 3 units from the start of the balls, along the way turned by that
        // many degrees. For a way of (0, 1) and -20 degrees the turned way is about (0.34, 0.94),
        // so the point lies (1.03, 2.82) from the start.
        static Vector2 Pixel(Vector2 way, float turned) =>
            Battle.BattleCamera.ToScreen(Battle.startPos + 3 * Vector2.Transform(way, Matrix3x2.CreateRotation(turned * MathF.PI / 180)));
    }
}
