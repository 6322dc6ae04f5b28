namespace BrickVolley;

/// <summary>
/// Which tune stands behind a key of the music: each battle begins with another one than the last, as does each stay at
/// home; whoever tries a level again goes on with the same. All tunes hold the five notes on which balls and buttons sound.
/// </summary>
static class Tunes
{
    const string home = "bg", battle = "levelbg";
    const int evening = 18, morning = 6;

    /// <summary>The first is meant for the place; the second steps in when it was the last one heard.</summary>
    static readonly string[] ordinary = [battle, "levelbg_lagoon", "levelbg_jig"], hard = ["levelbg_hard", "levelbg_pit"],
        pits = ["levelbg_pit", "levelbg_hard"], cave = ["levelbg_cave", "levelbg_jig"],
        days = [home, "bg_feast"], evenings = ["bg_evening", home];

    static string homeTune = "", battleTune = "";
    static (string Tag, int Number) level;
    static bool isAtHome;

    static bool IsEvening => GameHelper.GetNowLocalDateTime().Hour is >= evening or < morning;

    internal static IEnumerable<string> All => new[] { ordinary, hard, pits, cave, days, evenings }.SelectMany(tunes => tunes).Distinct();

    /// <summary>The same for as long as the player stays where it plays.</summary>
    internal static string Of(string key)
    {
        if (key == home)
        {
            if (!isAtHome)
                homeTune = Another(IsEvening ? evenings : days, homeTune);
            isAtHome = true;
            return homeTune;
        }
        if (key != battle)
            return key;
        isAtHome = false;
        var next = (LevelManager.LevelTag, LevelManager.LevelNumberToLoad);
        if (next != level)
            battleTune = Another(Fitting(), battleTune);
        level = next;
        return battleTune;
    }

    /// <summary>What it stood for until now.</summary>
    internal static string Last(string key) => key == home ? homeTune : key == battle ? battleTune : "";

    static string[] Fitting()
    {
        var number = LevelManager.LevelNumberToLoad;
        if (LevelManager.LevelTag == LevelMetrix.SURVIVAL)
            return LevelManager.IsOldSurvival ? pits : cave;
        if (LevelDatabase.IsHard(LevelManager.LevelTag, number))
            return hard;
        // In turns by the number, so that a new day of play doesn't begin with the first again.
        var first = Math.Max(number - 1, 0) % ordinary.Length;
        return [.. ordinary[first..], .. ordinary[..first]];
    }

    static string Another(string[] tunes, string last) => tunes[0] == last ? tunes[1] : tunes[0];
}
