/*
 * Shows the star race at chosen scores, and the box that asks for the player's name. Begin visits
 * the home screen with a named player; Open then writes rivals, stars and end time into the
 * player's settings and opens the ranking, which draws from them. Places that need a second look
 * or a click go on from there, so the panel they search for must already be open.
 */
namespace BrickVolley.Pictures;

/// <summary>The race in all its states, and the box that asks for a name.</summary>
static class RacePlaces
{
    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    [Place]
    static IEnumerator<Wait> RaceInvitation(Hand hand)
    {
        yield return hand.Run(Begin(hand));
        UIManager.Ins.Show(UIKey.UI_RaceRankStart);
        yield return Wait.Seconds(1.2f);
        yield return hand.Film("race", 6, 0.15f);
    }

    /// <summary>
    /// With rivals at 31, 22, 15 and 9 stars, 27 puts the player second.
    /// </summary>
    [Place]
    static IEnumerator<Wait> Race(Hand hand) => Show(hand, 27);

    /// <summary>Nobody has a star yet.</summary>
    [Place]
    static IEnumerator<Wait> RaceBegins(Hand hand) => Show(hand, 0, rivals: 0);

    /// <summary>
    /// 35 stars beat the best rival's 31.
    /// </summary>
    [Place]
    static IEnumerator<Wait> RaceWon(Hand hand) => Show(hand, 35, isOver: true);

    /// <summary>
    /// 11 stars leave three rivals ahead, at 31, 22 and 15.
    /// </summary>
    [Place]
    static IEnumerator<Wait> RaceLost(Hand hand) => Show(hand, 11, isOver: true);

    /// <summary>The widest and the oddest names, some of which no name list should have.</summary>
    [Place]
    static IEnumerator<Wait> RaceNames(Hand hand)
    {
        yield return hand.Run(Begin(hand));
        PlayerInfoManager.instance.CurPlayerInfo.Name = "ŴŴŴŴŴŴŴŴŴŴŴŴ";
        // Open pairs these with four star counts in order. The third has a line break and a colour
        // tag in it, to show what the list makes of them.
        string[] names =
            ["ณัฐธิดากี่ปั๊มน้ำที่นี่", "龍騎士凜太郎體驗戰隊鬥", "Щ\nЩЩ <color=#ff0000>Щ</color> ЩЩЩЩ ЩЩЩЩЩЩЩ", "뷁쀍한글이름열두자리야ÅÇ"];
        yield return hand.Run(Open(27, 1, isOver: false, names));
    }

    /// <summary>The player has overtaken two since the last look.</summary>
    [Place]
    static IEnumerator<Wait> RaceOvertaking(Hand hand)
    {
        yield return hand.Run(Show(hand, 11));
        World.Find<RaceRankPanel>()!.Hide(true);
        yield return Wait.Seconds(0.3f);
        // From 11 to 29 stars the player passes the rivals at 15 and 22, and rises from fourth to
        // second. The rivals stay as Show left them. The panel is hidden first, so that showing it
        // again counts as a new look.
        Settings.RaceStar = 29;
        UIManager.Ins.Show(UIKey.UI_RaceRank);
        yield return hand.Film("overtaking", 18, 0.1f);
    }

    [Place]
    static IEnumerator<Wait> RaceFinish(Hand hand)
    {
        yield return hand.Run(Begin(hand));
        // Not yielded, unlike the other films, so the next step opens the panel without waiting
        // for the film's end.
        hand.Film("finish", 24, 0.15f);
        yield return hand.Run(Open(35, 1, isOver: true));
        yield return Wait.Seconds(1);
        yield return hand.Click(World.Find<RaceRankPanel>()!.btn_claim);
        yield return hand.Film("claim", 8, 0.2f);
    }

    [Place]
    static IEnumerator<Wait> NameBox(Hand hand)
    {
        yield return hand.Run(Begin(hand));
        // Begin has just set a name; it is emptied again so that the start button leads to the
        // name box.
        PlayerInfoManager.instance.CurPlayerInfo.Name = "";
        UIManager.Ins.Show(UIKey.UI_RaceRankStart);
        yield return Wait.Seconds(0.6f);
        yield return hand.Click(World.Find<RaceRankStartPanel>()!.btn_Start);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> NameBoxFull(Hand hand)
    {
        yield return hand.Run(NameBox(hand));
        // Twelve characters, eleven of them wide, are put straight into the field instead of being
        // typed.
        World.Find<EnterNamePanel>()!.ipt_name.Text = "龍騎士凜太郎體驗戰隊鬥W";
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> NameBoxTip(Hand hand)
    {
        yield return hand.Run(NameBox(hand));
        yield return hand.Click(World.Find<EnterNamePanel>()!.btn_continue);
        yield return Wait.Seconds(0.4f);
    }

    static IEnumerator<Wait> Begin(Hand hand) => HomePlaces.Visit(hand, 55, static player => player.CurPlayerInfo.Name = "Anneliese Müh");

    static IEnumerator<Wait> Show(Hand hand, int stars, int rivals = 1, bool isOver = false)
    {
        yield return hand.Run(Begin(hand));
        yield return hand.Run(Open(stars, rivals, isOver));
    }

    /// <summary>
    /// Zip pairs names with star counts and stops at the shorter list, so a fifth name would be
    /// dropped. Since rivals multiplies the counts, 0 gives all of them no stars. An end time 5
    /// before now makes the race over, and that view gets 4 seconds instead of 2 to play out.
    /// </summary>
    static IEnumerator<Wait> Open(int stars, int rivals, bool isOver, string[]? names = null)
    {
        names ??= ["Luna", "Captain Pip", "Momo", "Otto"];
        var now = GameHelper.GetCurTimestamp();
        Settings.Robots = [.. names.Zip([31, 22, 15, 9], (name, count) => new Robot { name = name, starnum = count * rivals })];
        (Settings.RaceStar, Settings.RaceEndTime, Settings.LastGameEndTime) = (stars, now + (isOver ? -5 : 2480), now);
        PlayerInfoManager.instance.CurPlayerInfo.ShowRaceRank = RaceStage.Won;
        UIManager.Ins.Show(UIKey.UI_RaceRank);
        yield return Wait.Seconds(isOver ? 4 : 2);
    }
}
