/*
 * Stages a medal round by writing the player's settings and then opening the real panels on them.
 * Begin makes a round with robots, Table sets its stage, scores and the player's place on top of
 * that, and further places click, drag or reopen what Table shows. The order matters: Rise reads
 * the robots' scores, so it works only after Begin has filled them, and a panel is opened once the
 * settings are complete.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

/// <summary>The medal round in all its states.</summary>
static class MedalPlaces
{
    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    /// <summary>
    /// Looked up at each use, and null until UI_MedalRank has been shown, in spite of the mark.
    /// </summary>
    static MedalRankPanel Panel => World.Find<MedalRankPanel>()!;

    [Place]
    static IEnumerator<Wait> MedalInvitation(Hand hand)
    {
        yield return hand.Run(Begin(hand));
        UIManager.Ins.Show(UIKey.UI_MedalRankOpen);
        yield return Wait.Seconds(0.9f);
    }

    [Place]
    static IEnumerator<Wait> MedalTable(Hand hand) => Table(hand, 1350, 500, 3);

    [Place]
    static IEnumerator<Wait> MedalTableCalm(Hand hand) => Table(hand, 800, 500, 30);

    [Place]
    static IEnumerator<Wait> MedalTableAll(Hand hand) => Table(hand, 3100, 2500, 1);

    /// <summary>The player's own row comes to the foot when it leaves the view.</summary>
    [Place]
    static IEnumerator<Wait> MedalScrolled(Hand hand)
    {
        yield return hand.Run(MedalTable(hand));
        yield return hand.Drag(new(270, 220), new(270, 520));
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>Before the first win: the player has the last place.</summary>
    [Place]
    static IEnumerator<Wait> MedalTableEnd(Hand hand)
    {
        yield return hand.Run(Table(hand, 0, 0, 50));
        // Rows count from 0, so 49 is the row of place 50.
        Panel.Scr_Rank.ToIndex(49, 0);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> MedalOver(Hand hand) => Table(hand, 1100, 500, 2, isOver: true);

    [Place]
    static IEnumerator<Wait> MedalOverWithoutPrize(Hand hand) => Table(hand, 700, 500, 19, isOver: true);

    /// <summary>From the last look to this one the player has climbed and others have fallen.</summary>
    [Place]
    static IEnumerator<Wait> MedalGlide(Hand hand)
    {
        yield return hand.Run(Table(hand, 1350, 500, 6));
        Panel.Hide(true);
        yield return Wait.Seconds(0.5f);
        // The place changes while the panel is hidden: it was first shown with place 6 and now
        // opens with 3, which gives the rows a way to glide.
        Rise(3);
        UIManager.Ins.Show(UIKey.UI_MedalRank);
        yield return hand.Film("glide", 18, 0.08f);
    }

    [Place]
    static IEnumerator<Wait> MedalClaim(Hand hand)
    {
        yield return hand.Run(Table(hand, 1350, 500, 2, isOver: true));
        yield return hand.Click(Panel.btn_claim);
        yield return hand.Film("claim", 14, 0.25f);
    }

    /// <summary>A gift is taken while the round goes on.</summary>
    [Place]
    static IEnumerator<Wait> MedalGift(Hand hand)
    {
        yield return hand.Run(MedalTable(hand));
        yield return hand.Click(Panel.btn_claim);
        yield return Wait.Seconds(1);
        // One claim can bring several reward boxes in a row. The loop clicks until no RewardPanel
        // is found, and the wait lets a click take effect before the next look.
        while (World.Find<RewardPanel>() is not null)
        {
            yield return hand.Click(new Vector2(270, 300));
            yield return Wait.Seconds(0.8f);
        }
        yield return hand.Film("gift", 12, 0.2f);
    }

    /// <summary>
    /// MedalTable only hands over its steps here; none has run yet, so Foreign decides when they
    /// begin.
    /// </summary>
    [Place]
    static IEnumerator<Wait> MedalTableGerman(Hand hand) => HudPlaces.Foreign(hand, "de", MedalTable(hand));

    [Place]
    static IEnumerator<Wait> MedalInvitationThai(Hand hand) => HudPlaces.Foreign(hand, "th", MedalInvitation(hand));

    [Place]
    static IEnumerator<Wait> MedalInvitationRussian(Hand hand) => HudPlaces.Foreign(hand, "ru", MedalInvitation(hand));

    [Place]
    static IEnumerator<Wait> MedalOverRussian(Hand hand) => HudPlaces.Foreign(hand, "ru", MedalOver(hand));

    static IEnumerator<Wait> Table(Hand hand, int gold, int got, int place, bool isOver = false)
    {
        yield return hand.Run(Begin(hand));
        Settings.MedalRank = isOver ? MedalStage.ResultShown : MedalStage.Playing;
        (Settings.GoldMedalScore, Settings.MedalGotRewardScore) = (gold, got);
        Settings.MRLastAddScoreTime = GameHelper.GetCurTimestamp();
        // The setting counts hours and timestamps count seconds. Begin put the start a day back;
        // moving it by a whole round more makes the round end a day ago.
        if (isOver)
            Settings.MedalRankStartTime -= GameSetting.mMedalTime * 3600;
        Rise(place);
        UIManager.Ins.Show(UIKey.UI_MedalRank);
        yield return Wait.Seconds(1.4f);
    }

    /// <summary>A round with everybody in it, a day old.</summary>
    static IEnumerator<Wait> Begin(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 59, static player => player.CurPlayerInfo.Name = "Anneliese Müh"));
        // A fixed seed before InitRobots makes its random draws repeat, so pictures can be
        // compared from run to run.
        Rng.Seed(4);
        var day = GameHelper.GetCurTimestamp() - 86400;
        (Settings.MedalRankStartTime, Settings.MedalRank) = (day, MedalStage.Open);
        Settings.MedalRankRobots.Clear();
        MedalRankRobotMgr.Ins.InitRobots();
        MedalRankRobotMgr.Ins.AmendRobots(day);
        Settings.MRLastAddScoreTime = GameHelper.GetCurTimestamp() - 40000;
        MedalRankRobotMgr.Ins.OpenRankCheckRobot();
    }

    /// <summary>
    /// Gives the player a score that fits the wanted place, counted from 1. First place is the best
    /// robot plus 100, and a place beyond the number of robots gets 0. Otherwise it is 10 below the
    /// robot one place ahead: with 900, 700 and 500, place 3 gives 700 - 10 = 690. This holds while
    /// the next robot is more than 10 points lower.
    /// </summary>
    static void Rise(int place)
    {
        var scores = Settings.MedalRankRobots.Select(static robot => robot.score).OrderDescending().ToList();
        Settings.MedalScore = place == 1 ? scores[0] + 100 : place > scores.Count ? 0 : scores[place - 2] - 10;
    }
}
